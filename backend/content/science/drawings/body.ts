import type { Picture, Shape } from "../makers/pictures.ts";

const SKIN = "#e8b48c";
const LINE = "#8a5a3c";

function limb(d: string, colour: string): Shape[] {
  return [
    { t: "path", d, stroke: LINE, w: 20 },
    { t: "path", d, stroke: colour, w: 16 },
  ];
}

/** A child standing with open arms. */
export const body: Picture = {
  w: 220,
  h: 280,
  draw: [
    ...limb("M84 92 L50 118 L28 162", SKIN),
    ...limb("M136 92 L170 118 L192 162", SKIN),
    ...limb("M94 160 L84 208 L82 256", SKIN),
    ...limb("M126 160 L136 208 L138 256", SKIN),
    { t: "ellipse", cx: 74, cy: 262, rx: 17, ry: 9, fill: "#4b6cb7", stroke: "#2b3f73" },
    { t: "ellipse", cx: 146, cy: 262, rx: 17, ry: 9, fill: "#4b6cb7", stroke: "#2b3f73" },
    { t: "circle", cx: 27, cy: 166, r: 11, fill: SKIN, stroke: LINE },
    { t: "circle", cx: 193, cy: 166, r: 11, fill: SKIN, stroke: LINE },
    { t: "rect", x: 78, y: 78, w: 64, h: 72, rx: 16, fill: "#ffcf5c", stroke: "#b98a12" },
    { t: "rect", x: 78, y: 138, w: 64, h: 36, rx: 10, fill: "#4b6cb7", stroke: "#2b3f73" },
    { t: "rect", x: 102, y: 60, w: 16, h: 22, fill: SKIN, stroke: SKIN },
    { t: "circle", cx: 110, cy: 42, r: 28, fill: SKIN, stroke: LINE },
    {
      t: "path",
      d: "M82 40 C84 4 136 4 138 40 C124 26 98 24 82 40 Z",
      fill: "#5b3a24",
      stroke: "#5b3a24",
    },
    { t: "circle", cx: 100, cy: 44, r: 3, fill: "#1f2937", stroke: "#1f2937" },
    { t: "circle", cx: 120, cy: 44, r: 3, fill: "#1f2937", stroke: "#1f2937" },
    { t: "path", d: "M100 56 C106 62 114 62 120 56", stroke: LINE },
  ],
  parts: [
    {
      name: "head",
      x: 110,
      y: 36,
      about: "Your head sits on your neck and holds your eyes, ears, nose and mouth.",
    },
    { name: "elbow", x: 50, y: 118, about: "Your elbow is where your arm bends." },
    {
      name: "hand",
      x: 190,
      y: 166,
      about: "Your hand is at the end of your arm. It holds things.",
    },
    { name: "tummy", x: 110, y: 122, about: "Your tummy is in the middle of your body." },
    { name: "knee", x: 136, y: 206, about: "Your knee is where your leg bends." },
    { name: "foot", x: 78, y: 256, about: "Your foot is at the end of your leg. You stand on it." },
  ],
};
