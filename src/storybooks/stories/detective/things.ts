import { blend, P } from "../../../core/design/toyPalette.ts";
import { oval } from "../../../toyworld/cast/brush.ts";
import { pigeonOf } from "../../things/creatures.ts";
import { box, made, WOOD } from "../../things/shapes.ts";

/** With dust on its cloth, and a clean spot in the dust. */
export const glassCase = made(200, 170, (brush) => {
  brush.solid(box(-76, -60, 152, 60), WOOD);
  brush.small("M-70 -62L70 -62L60 -84L-60 -84Z", blend(P.blue, P.stone, 0.45));
  brush.flat(oval(-6, -72, 17, 6), P.blue);
  brush.flat("M-76 -60L-76 -140L76 -140L76 -60Z", "rgba(213,236,245,.28)");
  brush.line("M-76 -60L-76 -140L76 -140L76 -60", P.ice, 4);
  brush.line("M-58 -128L-40 -96M-44 -130L-34 -112", "rgba(255,255,255,.8)", 4);
});

export const medal = made(50, 70, (brush) => {
  brush.small("M-11 -60L11 -60L8 -30L-8 -30Z", P.blue);
  brush.line("M0 -60L0 -30", P.cream, 4);
  brush.small(oval(0, -18, 14), P.honey);
  brush.flat("M0 -27L3 -21L9 -20L4 -16L6 -10L0 -14L-6 -10L-4 -16L-9 -20L-3 -21Z", P.cream);
});

export const cage = made(150, 170, (brush) => {
  for (let x = -50; x <= 50; x += 20) {
    brush.line(`M${x} -8L${x} ${-106 - 0.4 * (50 - Math.abs(x))}`, P.straw, 3);
  }
  brush.line("M-52 -106Q-50 -150 0 -152Q50 -150 52 -106M-52 -106L52 -106", P.honey, 4);
  brush.line(oval(0, -158, 6), P.honey, 3.4);
  brush.small(box(-60, -12, 120, 14), P.honey);
});

export const spoon = made(90, 40, (brush) => {
  brush.line("M-36 -8L10 -8", P.stone, 5);
  brush.small(oval(22, -9, 16, 8), P.ice);
  brush.flat(oval(18, -12, 6, 2.4), P.white);
});

export const nut = made(40, 40, (brush) => {
  brush.solid(oval(0, -12, 11, 13), P.chestnut);
  brush.small("M-12 -17Q0 -30 12 -17Q0 -12 -12 -17Z", P.walnut, 1.8);
});

const grey = pigeonOf("#9aa2b8");
export const pigeon = grey;

/** A loft with its front open. */
export const loft = made(330, 210, (brush) => {
  brush.solid(box(-140, -150, 280, 150), "#7fa07a");
  brush.solid("M-158 -146L-130 -190L130 -190L158 -146Z", P.brick);
  for (const y of [-136, -92, -48]) {
    for (let n = 0; n < 5; n++) {
      const x = -126 + 52 * n;
      brush.flat(box(x, y, 44, 38), "#3d4a44");
      if ((n * 3 + Math.round(y / 44)) % 4 === 0) continue;
      brush.at(x + 22, y + 38, 0, () => grey.paint(brush), 0.72);
    }
  }
});

export const boxes = made(230, 170, (brush) => {
  const shades = ["#c9a06c", "#b98d5c", "#d6b27e"];
  for (let row = 0; row < 4; row++) {
    for (let n = 0; n < 3; n++) {
      const x = -104 + 70 * n + (row % 2) * 6;
      const y = -38 * (row + 1);
      brush.small(box(x, y, 64, 36), shades[(row + n) % 3]!);
      brush.small(box(x + 18, y + 11, 28, 12), P.cream, 1.2);
    }
  }
});

export const photograph = made(150, 110, (brush) => {
  brush.small(box(-66, -98, 132, 96), P.white);
  brush.flat(box(-58, -90, 116, 80), "#b7b2a8");
  brush.flat(box(-58, -44, 116, 34), "#8f8c88");
  brush.small("M-38 -38Q0 -28 40 -38Q34 -20 20 -18L-20 -18Q-34 -20 -38 -38Z", "#6b6868", 1.4);
  for (const x of [-24, -8, 8, 24]) brush.small(oval(x, -48, 7), "#dcd6cc", 1.2);
  brush.small(box(20, -80, 18, 14), "#6b6868", 1.2);
  brush.line("M24 -52L28 -66", "#dcd6cc", 3);
});
