import { blend, P } from "../../../core/design/toyPalette.ts";
import { oval } from "../../../toyworld/cast/brush.ts";
import { box, made, WOOD } from "../../things/shapes.ts";

/** All that one sees of Mr Prentice. */
export const cardigan = made(100, 120, (brush) => {
  brush.limb("M-24 -84Q-40 -60 -34 -34M24 -84Q40 -60 34 -34", P.moss, 13);
  brush.solid("M-26 -92Q-12 -100 -8 -94L0 -70L8 -94Q12 -100 26 -92L27 -20Q0 -12 -27 -20Z", P.moss);
  brush.line("M0 -70L0 -18", blend(P.moss, P.ink, 0.4), 2.4);
  brush.dots([5, -58, 5, -44, 5, -30], 2.8, P.cream);
});

export const domino = made(140, 50, (brush) => {
  const piece = (x: number, y: number, turn: number, dots: number[]) =>
    brush.at(x, y, turn, () => {
      brush.small("M-18 -9L18 -9L18 9L-18 9Z", P.white);
      brush.line("M0 -9L0 9", P.stone, 1.4);
      brush.dots(dots, 1.9, P.ink);
    });
  piece(-40, -12, 0.1, [-9, -4, -9, 4, 9, 0]);
  piece(0, -12, -0.04, [-12, -4, -6, 4, 6, -4, 12, 4]);
  piece(40, -14, 0.12, [-9, 0, 6, -4, 12, 4, 9, 0]);
});

/** The lift, with its floor so far above the ground. */
export const liftAt = (gap: number) =>
  made(190, 210, (brush) => {
    brush.small(box(-82, -200, 164, 202), P.slate);
    brush.flat(box(-70, -190, 140, 190), "#231d33");
    brush.flat(box(-70, -190, 140, 190 - gap), "#ffe6b0");
    brush.small(box(-72, -gap - 4, 144, 9), P.iron);
    brush.small(box(90, -110, 12, 20), P.stone, 1.6);
    brush.dots([96, -104, 96, -95], 2.4, P.coral);
  });

export const generator = made(210, 120, (brush) => {
  brush.small(box(-84, -10, 168, 12), P.iron);
  brush.solid("M-74 -10L-74 -66Q-70 -78 -50 -78L40 -78Q62 -78 66 -60L70 -10Z", P.moss);
  brush.solid(oval(44, -40, 27), P.slate);
  brush.small(oval(44, -40, 10), P.iron);
  brush.limb("M-50 -78L-50 -100L-30 -100", P.iron, 9);
  brush.line("M-60 -56L-14 -56M-60 -44L-14 -44M-60 -32L-14 -32", blend(P.moss, P.ink, 0.45), 4);
});

export const flash = made(
  230,
  230,
  (brush) => {
    const bolt = "M-16 -200L20 -200L4 -128L34 -128L-22 -10L-6 -98L-34 -98Z";
    brush.line(bolt, "rgba(255,255,255,.6)", 12);
    brush.small(bolt, "#ffe45c");
  },
  { light: { at: [0, -100], far: 190, colour: "#fff3a0" } },
);

/** Two drips, four tins, and wires that cross. */
export const drips = made(
  260,
  200,
  (brush) => {
    brush.limb("M-110 -184L86 -184L86 -170M-66 -184L-66 -170", P.stone, 9);
    for (const [x, colour] of [
      [-66, P.red],
      [86, P.blue],
    ] as const) {
      brush.small(`M${x - 20} -128L${x + 20} -128L${x + 20} -96L${x - 20} -96Z`, colour);
      brush.small(`M${x - 24} -40L${x + 24} -40L${x + 22} 0L${x - 22} 0Z`, colour);
      brush.flat(oval(x, -152, 3.4, 5), "#7cc4ea");
      brush.flat(oval(x, -70, 3.4, 5), "#7cc4ea");
    }
    brush.line("M-46 -112Q10 -100 62 -26M66 -112Q10 -100 -42 -26", P.honey, 3);
    brush.small("M6 -62L16 -62L11 -52L19 -52L5 -34L9 -48L2 -48Z", "#8fe0ff", 1.4);
  },
  { light: { at: [10, -50], far: 60, colour: "#9fe4ff" } },
);

export const hotBottle = made(70, 90, (brush) => {
  brush.solid(
    "M-20 0Q-26 -4 -24 -40Q-24 -56 -8 -58L-8 -68L8 -68L8 -58Q24 -56 24 -40Q26 -4 20 0Q0 4 -20 0Z",
    P.coral,
  );
  brush.line("M-12 -44L-12 -10M0 -46L0 -8M12 -44L12 -10", blend(P.coral, P.ink, 0.25), 2.4);
});

export const portrait = made(90, 110, (brush) => {
  brush.small(box(-38, -104, 76, 98), P.honey);
  brush.flat(box(-30, -96, 60, 82), "#5d6b72");
  brush.small("M-24 -14Q-22 -38 0 -40Q22 -38 24 -14Z", P.iron, 1.6);
  brush.small(oval(0, -62, 14, 16), P.skin1, 1.6);
  brush.small("M-14 -60Q-12 -34 0 -32Q12 -34 14 -60Q6 -52 0 -52Q-6 -52 -14 -60Z", P.white, 1.6);
});

export const armchairOf = (colour: string) =>
  made(150, 150, (brush) => {
    brush.solid("M-44 -20L-48 -112Q-40 -130 0 -132Q40 -130 48 -112L44 -20Z", colour);
    brush.solid("M-62 2L-62 -58Q-50 -70 -40 -58L-38 -26L38 -26L40 -58Q50 -70 62 -58L62 2Z", colour);
    brush.small(box(-54, 0, 12, 8), WOOD);
    brush.small(box(42, 0, 12, 8), WOOD);
  });
