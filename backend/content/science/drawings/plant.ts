import type { Picture } from "../makers/pictures.ts";

const GREEN = "#2f8f46";
const PETAL = "#f2a0c0";

/** A whole flowering plant, half of it under the ground. */
export const plant: Picture = {
  w: 200,
  h: 240,
  draw: [
    { t: "rect", x: 0, y: 168, w: 200, h: 72, fill: "#d9b98c", stroke: "#b08a55", sw: 1 },
    { t: "path", d: "M100 168 C92 190 70 196 52 224", stroke: "#7a5a30", w: 4 },
    { t: "path", d: "M100 168 C104 196 98 210 102 234", stroke: "#7a5a30", w: 4 },
    { t: "path", d: "M100 168 C112 190 132 196 150 222", stroke: "#7a5a30", w: 4 },
    { t: "path", d: "M100 170 C102 130 98 90 100 50", stroke: GREEN, w: 7 },
    {
      t: "path",
      d: "M100 128 C70 128 44 116 34 92 C64 86 92 100 100 128 Z",
      fill: "#7cc47f",
      stroke: GREEN,
    },
    {
      t: "path",
      d: "M100 142 C130 142 156 130 166 106 C136 100 108 114 100 142 Z",
      fill: "#7cc47f",
      stroke: GREEN,
    },
    ...[0, 60, 120, 180, 240, 300].map((degrees) => ({
      t: "ellipse" as const,
      cx: Math.round(100 + 19 * Math.cos((degrees * Math.PI) / 180)),
      cy: Math.round(42 + 19 * Math.sin((degrees * Math.PI) / 180)),
      rx: 15,
      ry: 9,
      rot: degrees,
      fill: PETAL,
      stroke: "#c2557f",
    })),
    { t: "circle", cx: 100, cy: 42, r: 10, fill: "#ffd25e", stroke: "#b98a12" },
  ],
  parts: [
    { name: "flower", x: 100, y: 42, about: "The flower makes the seeds." },
    {
      name: "stem",
      x: 100,
      y: 96,
      about: "The stem holds the plant up and carries water to the leaves.",
    },
    {
      name: "leaf",
      x: 148,
      y: 116,
      about: "The leaf catches sunlight to make food for the plant.",
    },
    {
      name: "roots",
      x: 102,
      y: 206,
      about: "The roots hold the plant in the ground and take in water.",
    },
  ],
};
