import { blend, P } from "../../core/design/toyPalette.ts";
import { oval } from "../../toyworld/cast/brush.ts";
import type { ThingLook } from "../painting/picture.ts";
import { box, made } from "./shapes.ts";

export const openBook = made(250, 110, (brush) => {
  brush.solid(
    "M-112 2L-104 -72Q-50 -84 0 -70Q50 -84 104 -72L112 2Q50 -10 0 4Q-50 -10 -112 2Z",
    P.brick,
  );
  brush.solid("M-102 -8L-96 -78Q-48 -90 0 -74L0 -4Q-50 -18 -102 -8Z", P.cream, 1.8);
  brush.solid("M102 -8L96 -78Q48 -90 0 -74L0 -4Q50 -18 102 -8Z", P.cream, 1.8);
  for (let n = 0; n < 6; n++) {
    const y = -68 + 10 * n;
    brush.line(
      `M${-84 - n} ${y - 4}Q-48 ${y - 10} -12 ${y}M12 ${y}Q48 ${y - 10} ${84 + n} ${y - 4}`,
      "#a08a78",
      2,
    );
  }
});

export const closedBookOf = (colour: string): ThingLook =>
  made(110, 40, (brush) => {
    brush.small(box(-44, -18, 90, 14), P.cream, 1.6);
    brush.small("M-48 -22L48 -22L48 -17L-42 -17L-42 -5L48 -5L48 0L-48 0Z", colour);
  });

/** A sheet with words on it, seen from the front. */
export const noteOf = (...words: string[]): ThingLook =>
  made(150, 100, (brush) => {
    const { ctx } = brush;
    brush.small("M-62 -84Q0 -88 62 -82L64 -4Q0 2 -64 -2Z", P.cream);
    ctx.fillStyle = "#4a3340";
    ctx.textAlign = "center";
    ctx.textBaseline = "middle";
    const size = Math.min(34, 190 / Math.max(...words.map((word) => word.length)));
    ctx.font = `700 ${size}px Georgia, "Noto Serif", serif`;
    words.forEach((word, i) => {
      ctx.fillText(word, 0, -43 + (i - (words.length - 1) / 2) * size * 1.25);
    });
  });

export const letters = made(120, 80, (brush) => {
  for (const [x, y, turn] of [
    [-16, -10, -0.2],
    [18, -14, 0.16],
    [0, -26, -0.05],
  ] as const) {
    brush.at(x, y, turn, () => {
      brush.small("M-30 -18L30 -18L30 18L-30 18Z", blend(P.cream, P.white, 0.5));
      brush.line("M-30 -18L0 4L30 -18", P.stone, 2);
    });
  }
  brush.small(oval(6, -26, 4), P.red, 1.2);
});

export const pencil = made(40, 110, (brush) => {
  brush.small("M-6 -16L-6 -84L6 -84L6 -16L0 0Z", P.straw, 1.8);
  brush.flat("M-3 -7L3 -7L0 0Z", P.ink);
  brush.small("M-6 -84L-6 -96L6 -96L6 -84Z", P.coral, 1.4);
});

export const feather = made(40, 90, (brush) => {
  brush.small("M0 -4Q-18 -30 -6 -74Q14 -50 0 -4Z", "#a9aec0", 2);
  brush.line("M0 0Q-4 -30 -4 -66", P.white, 2);
});

export const inkOf = (colour: string): ThingLook =>
  made(50, 60, (brush) => {
    brush.solid("M-18 0Q-22 -26 -9 -30L9 -30Q22 -26 18 0Z", colour);
    brush.small(box(-8, -40, 16, 11), P.bark, 1.8);
    brush.flat(oval(-8, -16, 3, 7), blend(colour, P.white, 0.5));
  });
