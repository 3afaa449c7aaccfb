import { blend, P } from "../../core/design/toyPalette.ts";
import { type Brush, oval } from "../../toyworld/cast/brush.ts";
import type { ThingLook } from "../painting/picture.ts";
import { made } from "./shapes.ts";

function eyes(brush: Brush, x: number, y: number, apart: number, size: number) {
  for (const side of [-1, 1]) {
    brush.flat(oval(x + side * apart, y, 0.8 * size, size), P.ink);
    brush.flat(oval(x + side * apart + 0.3, y - 0.4 * size, 0.3 * size, 0.34 * size), P.white);
  }
}

/** A cat that sits and looks. */
export const catOf = (colour: string): ThingLook =>
  made(70, 80, (brush) => {
    brush.limb("M16 -6Q34 -6 30 -26", colour, 7);
    brush.solid("M-18 0Q-22 -40 0 -42Q22 -40 18 0Q0 4 -18 0Z", colour);
    brush.small("M-15 -50L-16 -68L-4 -60ZM15 -50L16 -68L4 -60Z", colour);
    brush.solid(oval(0, -49, 17, 14), colour);
    brush.flat(oval(0, -14, 9, 12), blend(colour, P.cream, 0.5));
    eyes(brush, 0, -50, 6.5, 3.2);
    brush.flat("M-2 -45L2 -45L0 -42.5Z", P.rose);
    brush.line(
      "M-8 -43L-20 -45M-8 -41L-19 -39M8 -43L20 -45M8 -41L19 -39",
      blend(colour, P.ink, 0.5),
      1,
    );
  });

export const goose = made(100, 110, (brush) => {
  brush.limb("M-8 -14L-8 0M8 -14L8 0", P.orange, 4);
  brush.limb("M18 -34Q30 -50 22 -74", P.white, 13);
  brush.solid("M-40 -34Q-34 -8 4 -8Q32 -10 30 -34Q22 -50 -8 -46Q-26 -44 -40 -50Z", P.white);
  brush.small("M-26 -36Q0 -46 14 -32Q2 -16 -26 -26Z", blend(P.white, P.stone, 0.3), 2);
  brush.small(oval(22, -80, 12, 11), P.white, 2.4);
  brush.small("M31 -84L46 -78L31 -74Z", P.orange, 2);
  eyes(brush, 24, -82, 3.6, 2.2);
});

export const hen = made(70, 70, (brush) => {
  brush.limb("M-4 -10L-4 0M6 -10L6 0", P.honey, 3);
  brush.solid("M-28 -34Q-24 -6 4 -8Q24 -10 20 -34L20 -48Q12 -56 6 -46Q0 -28 -28 -34Z", "#c8794a");
  brush.small("M8 -50Q8 -60 12 -56Q15 -62 17 -55Q22 -56 19 -48Z", P.red, 1.6);
  brush.small("M21 -44L30 -41L21 -38Z", P.honey, 1.6);
  brush.flat(oval(15, -44, 2, 2.6), P.ink);
});

export const pigeonOf = (colour: string): ThingLook =>
  made(60, 56, (brush) => {
    brush.limb("M-2 -8L-2 0M5 -8L5 0", P.coral, 2.4);
    brush.solid(
      "M-28 -16Q-12 -8 4 -6Q20 -8 18 -26Q22 -42 12 -42Q4 -42 2 -30Q-8 -30 -28 -16Z",
      colour,
    );
    brush.line("M-20 -15Q-6 -20 6 -16", blend(colour, P.ink, 0.4), 3);
    brush.flat("M4 -32Q12 -26 18 -30L17 -24Q10 -22 4 -27Z", P.teal);
    brush.small("M19 -37L26 -35L19 -32Z", P.slate, 1.4);
    brush.flat(oval(14, -36, 1.8, 2.3), P.ink);
  });

export const snail = made(90, 70, (brush) => {
  const skin = "#d9b98a";
  brush.limb("M26 -16L30 -40M32 -14L42 -34", skin, 3.6);
  brush.small(oval(30, -41, 3.6), P.ink, 1);
  brush.small(oval(42, -35, 3.6), P.ink, 1);
  brush.solid("M-40 0Q-30 -10 0 -10Q16 -10 22 -18Q32 -26 38 -14Q38 0 22 2Q-10 4 -40 0Z", skin);
  brush.solid(oval(-4, -28, 23), "#b8693c");
  brush.line("M-4 -28Q4 -32 5 -24Q3 -14 -8 -16Q-20 -22 -14 -36Q-4 -46 10 -38", P.cream, 3.4);
  brush.line("M28 -6Q32 -3 35 -7", P.ink, 1.5);
});
