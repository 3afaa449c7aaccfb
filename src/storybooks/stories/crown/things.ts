import { blend, P } from "../../../core/design/toyPalette.ts";
import { oval } from "../../../toyworld/cast/brush.ts";
import { box, made, WOOD } from "../../things/shapes.ts";

export const throne = made(150, 190, (brush) => {
  brush.solid("M-46 -6L-50 -150Q-30 -180 0 -182Q30 -180 50 -150L46 -6Z", P.honey);
  brush.small("M-34 -50L-36 -142Q-20 -164 0 -165Q20 -164 36 -142L34 -50Z", P.red);
  brush.small("M-60 -66L-40 -66L-38 2L-56 2ZM60 -66L40 -66L38 2L56 2Z", P.honey);
  brush.solid("M-42 -58Q0 -66 42 -58L44 -38Q0 -30 -44 -38Z", P.coral);
  brush.small(box(-44, -36, 88, 36), P.honey);
});

export const iceBlock = made(110, 90, (brush) => {
  brush.solid("M-44 0L-46 -56Q0 -64 46 -56L44 0Q0 5 -44 0Z", P.ice);
  brush.flat("M-34 -48L-14 -50L-26 -14Z", P.white);
});

export const bowl = made(90, 50, (brush) => {
  brush.small("M-34 -30Q-28 0 0 0Q28 0 34 -30Z", P.sky);
  brush.small(oval(0, -30, 34, 7), P.white, 2);
  brush.line("M10 -30L38 -46", P.stone, 4);
  brush.flat(oval(-12, -29, 8, 2.6), P.rose);
});

/** The map of the kingdom. */
export const wallMap = made(180, 130, (brush) => {
  brush.small(box(-80, -118, 160, 112), P.cream);
  brush.flat(
    "M-56 -30Q-70 -70 -40 -90Q0 -108 30 -92Q66 -84 54 -48Q30 -16 -10 -26Q-30 -14 -56 -30Z",
    P.mint,
  );
  brush.line("M-44 -84Q-10 -60 -18 -28", P.sky, 4);
  brush.dots([14, -70, -36, -52, 34, -52], 4, P.red);
  brush.small(box(-88, -124, 176, 8), WOOD);
  brush.small(box(-88, -8, 176, 8), WOOD);
});

export const coach = made(270, 170, (brush) => {
  brush.solid("M-86 -54Q-96 -112 -66 -128Q0 -142 66 -128Q96 -112 86 -54Q0 -30 -86 -54Z", P.honey);
  brush.small("M-30 -112Q0 -120 30 -112L28 -70Q0 -64 -28 -70Z", P.sky);
  brush.small("M-16 -138L-14 -154L-6 -146L0 -158L6 -146L14 -154L16 -138Z", P.straw);
  for (const x of [-72, 74]) {
    brush.line(oval(x, -28, 26), P.red, 7);
    brush.line(
      `M${x - 26} -28L${x + 26} -28M${x} -54L${x} -2M${x - 18} -46L${x + 18} -10M${x + 18} -46L${x - 18} -10`,
      P.red,
      3,
    );
    brush.small(oval(x, -28, 6), P.straw);
  }
});

export const stainedWindow = made(110, 190, (brush) => {
  const glass = "M-36 -4L-36 -120Q-32 -166 0 -176Q32 -166 36 -120L36 -4Z";
  brush.small("M-44 2L-44 -122Q-40 -172 0 -184Q40 -172 44 -122L44 2Z", P.stone);
  brush.inside(glass, () => {
    [P.coral, P.sky, P.straw, P.mint, P.lilac, P.rose].forEach((colour, i) => {
      brush.flat(
        box(i % 2 ? 0 : -40, -190 + 62 * Math.floor(i / 2), 42, 64),
        blend(colour, P.white, 0.2),
      );
    });
    brush.line("M0 -190L0 0M-40 -128L40 -128M-40 -66L40 -66", P.iron, 3);
  });
});

export const perchPole = made(70, 120, (brush) => {
  brush.limb("M0 0L0 -96M-24 -96L24 -96", WOOD, 6);
});

export const curtain = made(120, 330, (brush) => {
  const cloth = "M-44 8Q-30 -60 -44 -190L44 -190Q36 -60 50 8Q30 0 16 8Q2 0 -12 8Q-28 0 -44 8Z";
  brush.solid(cloth, P.red);
  brush.line("M-18 -186Q-8 -80 -14 0M14 -186Q18 -80 18 0", blend(P.red, P.ink, 0.4), 4);
});
