import { blend, P } from "../../core/design/toyPalette.ts";
import { type Brush, oval } from "../../toyworld/cast/brush.ts";
import type { ThingLook } from "../painting/picture.ts";
import { box, GLOW, made, WOOD } from "./shapes.ts";

/** A rowing boat from the side: who sits in it stands behind. */
export const rowboatOf = (colour: string): ThingLook =>
  made(230, 70, (brush) => {
    brush.solid("M-106 -42Q0 -28 108 -46Q94 -6 66 6L-66 6Q-94 -4 -106 -42Z", colour);
    brush.line("M-100 -34Q0 -20 102 -38", P.cream, 5);
    brush.line("M-112 7Q0 14 112 6", "rgba(255,255,255,.7)", 4);
  });

export const sailingShipOf = (colour: string): ThingLook =>
  made(260, 230, (brush) => {
    brush.limb("M-20 -50L-20 -210M52 -50L52 -170", WOOD, 6);
    brush.solid(
      "M-70 -70Q-60 -130 -66 -196Q-20 -206 22 -194Q34 -130 24 -70Q-20 -82 -70 -70Z",
      P.cream,
    );
    brush.solid("M30 -76Q38 -120 32 -158Q60 -164 84 -156Q92 -116 84 -76Q56 -84 30 -76Z", P.cream);
    brush.small("M-20 -212L14 -206L-20 -198Z", P.red, 2);
    brush.solid("M-112 -60Q0 -42 116 -66Q106 -14 76 8L-74 8Q-104 -10 -112 -60Z", colour);
    brush.line("M-106 -48Q0 -32 110 -54", P.straw, 5);
    brush.dots([-56, -22, -26, -18, 4, -17, 34, -19], 5, blend(colour, P.ink, 0.6));
  });

export const statue = made(120, 220, (brush) => {
  const bronze = "#7d8f6a";
  brush.solid(box(-42, -50, 84, 50), P.stone);
  brush.small(box(-50, -58, 100, 12), blend(P.stone, P.white, 0.3));
  brush.limb("M-9 -60L-9 -96M9 -60L9 -96", bronze, 13);
  brush.solid("M-21 -94Q-26 -140 -14 -148L14 -148Q26 -140 21 -94Q0 -88 -21 -94Z", bronze);
  brush.limb("M-20 -138Q-32 -118 -22 -104M20 -138Q34 -146 38 -164", bronze, 9);
  brush.solid(oval(0, -164, 15, 16), bronze);
  brush.solid(
    "M-20 -168Q-18 -186 0 -186Q18 -186 20 -168Q0 -174 -20 -168Z",
    blend(bronze, P.ink, 0.2),
  );
  brush.line("M-6 -162L-3 -162M4 -162L7 -162M-5 -155Q1 -152 6 -156", blend(bronze, P.ink, 0.6), 2);
});

/** The face of a tower clock. */
export const clockFaceOf = (hour: number, minute: number): ThingLook =>
  made(190, 190, (brush) => {
    brush.solid(oval(0, -90, 84), P.navy);
    brush.small(oval(0, -90, 72), P.cream);
    for (let n = 0; n < 12; n++) {
      const [x, y] = [Math.sin(n * 0.5236), -Math.cos(n * 0.5236)];
      brush.line(`M${62 * x} ${62 * y - 90}L${54 * x} ${54 * y - 90}`, P.ink, n % 3 ? 3 : 6);
    }
    const hand = (turn: number, far: number, wide: number) =>
      brush.line(`M0 -90L${far * Math.sin(turn)} ${-90 - far * Math.cos(turn)}`, P.red, wide);
    hand(((hour + minute / 60) * Math.PI) / 6, 34, 7);
    hand((minute * Math.PI) / 30, 54, 5);
    brush.small(oval(0, -90, 6), P.straw);
  });

export const lantern = made(
  50,
  80,
  (brush) => {
    brush.line("M0 -66L0 -56", P.iron, 3);
    brush.small("M-14 -50L14 -50L10 -58L-10 -58Z", P.iron);
    brush.small(box(-12, -50, 24, 38), "#ffe6a0");
    brush.small(box(-15, -14, 30, 8), P.iron);
  },
  { light: { at: [0, -30], far: 90, colour: GLOW } },
);

const house = (brush: Brush, wall: string, roof: string) => {
  brush.solid(box(-52, -110, 104, 112), wall);
  brush.solid("M-64 -106L-8 -164Q0 -170 8 -164L64 -106Z", roof);
  brush.small(box(-36, -94, 26, 28), "#ffe09a");
  brush.small(box(10, -94, 26, 28), "#ffe09a");
  brush.small("M-14 2L-14 -38Q0 -50 14 -38L14 2Z", WOOD);
};

export const houseOf = (wall: string, roof: string): ThingLook =>
  made(150, 180, (brush) => house(brush, wall, roof));

export const tower = made(150, 260, (brush) => {
  brush.solid("M-50 4L-44 -190L44 -190L50 4Z", P.stone);
  brush.solid("M-58 -186Q-20 -212 0 -246Q20 -212 58 -186Z", P.brick);
  brush.line(
    "M-40 -40L-20 -40M10 -60L34 -60M-36 -80L-14 -80M8 -24L30 -24",
    blend(P.stone, P.ink, 0.25),
    3,
  );
  brush.small("M-14 4L-14 -34Q0 -48 14 -34L14 4Z", WOOD);
});

/** Steps that lead down to water. */
export const steps = made(360, 120, (brush) => {
  [0, 1, 2, 3].forEach((n) => {
    const [wide, y] = [120 + 16 * n, -92 + 24 * n];
    brush.small(box(-wide, y, 2 * wide, 26), blend("#e3d6bd", P.stone, 0.1 * n), 2);
  });
});

export const parasol = made(150, 170, (brush) => {
  brush.limb("M0 0L0 -130", WOOD, 5);
  const roof =
    "M-66 -112Q-56 -158 0 -160Q56 -158 66 -112Q44 -122 22 -112Q0 -122 -22 -112Q-44 -122 -66 -112Z";
  brush.solid(roof, P.coral);
  brush.inside(roof, () =>
    brush.flat(
      "M-22 -100L-6 -170L6 -170L22 -100ZM-70 -100L-34 -170L-20 -170L-46 -100ZM70 -100L34 -170L20 -170L46 -100Z",
      P.cream,
    ),
  );
});

export const columnOf = (colour: string): ThingLook =>
  made(70, 200, (brush) => {
    brush.solid(box(-17, -176, 34, 170), colour);
    brush.line("M-8 -170L-8 -12M0 -170L0 -12M8 -170L8 -12", blend(colour, P.ink, 0.18), 2);
    brush.small(box(-25, -188, 50, 14), colour);
    brush.small(box(-25, -10, 50, 12), colour);
  });

export const melon = made(80, 60, (brush) => {
  brush.solid(oval(0, -24, 34, 25), P.moss);
  brush.line(
    "M-22 -42Q-30 -24 -22 -5M-8 -48Q-13 -24 -8 0M8 -48Q13 -24 8 0M22 -42Q30 -24 22 -5",
    P.lime,
    3.4,
  );
});

/** A pond, seen across a lawn. */
export const pond = made(130, 30, (brush) => {
  brush.small(oval(0, -6, 54, 11), "#6a4a36");
  brush.flat(oval(0, -5, 48, 8), "#4f9cc0");
  brush.line("M-26 -6Q-14 -9 -2 -6M10 -3Q20 -6 30 -3", "rgba(255,255,255,.6)", 2);
});

export const flagOf = (colour: string): ThingLook =>
  made(110, 150, (brush) => {
    brush.limb("M-20 0L-20 -134", WOOD, 4.5);
    brush.solid("M-18 -132Q10 -142 44 -130Q36 -114 42 -96Q10 -106 -18 -96Z", colour);
  });
