import type { Picture } from "../makers/pictures.ts";

const LINE = "#a3545f";

/** The chest from the front, with one bunch of air sacs drawn large. */
export const lungs: Picture = {
  w: 240,
  h: 240,
  draw: [
    {
      t: "path",
      d: "M108 76 C70 60 30 120 30 190 C60 186 92 186 106 180 Z",
      fill: "#f6b3b8",
      stroke: LINE,
    },
    {
      t: "path",
      d: "M132 76 C170 60 210 120 210 190 C180 186 148 186 134 180 Z",
      fill: "#f6b3b8",
      stroke: LINE,
    },
    { t: "path", d: "M120 10 L120 84", stroke: LINE, w: 18 },
    { t: "path", d: "M120 10 L120 84", stroke: "#dfeaf5", w: 13 },
    { t: "path", d: "M120 82 C110 100 92 108 78 116", stroke: LINE, w: 11 },
    { t: "path", d: "M120 82 C130 100 148 108 162 116", stroke: LINE, w: 11 },
    { t: "path", d: "M120 80 C110 100 92 108 78 116", stroke: "#dfeaf5", w: 7 },
    { t: "path", d: "M120 80 C130 100 148 108 162 116", stroke: "#dfeaf5", w: 7 },
    ...[
      [170, 140],
      [184, 148],
      [176, 160],
      [160, 152],
      [190, 164],
    ].map(([cx, cy]) => ({
      t: "circle" as const,
      cx: cx as number,
      cy: cy as number,
      r: 8,
      fill: "#fde4e6",
      stroke: LINE,
      w: 1.5,
    })),
    { t: "path", d: "M22 214 C60 190 180 190 218 214", stroke: "#7a4a2a", w: 7 },
  ],
  parts: [
    {
      name: "windpipe",
      x: 120,
      y: 36,
      about: "The windpipe (trachea) leads air down from the throat.",
    },
    {
      name: "bronchus",
      x: 94,
      y: 106,
      about: "A bronchus is a branch of the windpipe: one leads into each lung.",
    },
    {
      name: "alveoli",
      x: 175,
      y: 152,
      about: "The alveoli are tiny air sacs, where oxygen passes into the blood.",
    },
    {
      name: "diaphragm",
      x: 104,
      y: 198,
      about: "The diaphragm is the muscle under the lungs. It flattens when you breathe in.",
    },
  ],
};
