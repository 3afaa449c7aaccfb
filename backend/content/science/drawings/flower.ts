import type { Picture } from "../makers/pictures.ts";

const GREEN = "#2f8f46";

/** A flower cut in half, so that the parts inside can be seen. */
export const flower: Picture = {
  w: 240,
  h: 230,
  draw: [
    { t: "path", d: "M120 228 C120 214 120 206 120 196", stroke: GREEN, w: 9 },
    {
      t: "path",
      d: "M106 190 C60 180 20 130 24 60 C64 70 104 120 108 186 Z",
      fill: "#f7b6cf",
      stroke: "#c2557f",
    },
    {
      t: "path",
      d: "M134 190 C180 180 220 130 216 60 C176 70 136 120 132 186 Z",
      fill: "#f7b6cf",
      stroke: "#c2557f",
    },
    {
      t: "path",
      d: "M110 196 C84 200 62 190 52 168 C78 166 98 176 112 192 Z",
      fill: "#8fce8f",
      stroke: GREEN,
    },
    {
      t: "path",
      d: "M130 196 C156 200 178 190 188 168 C162 166 142 176 128 192 Z",
      fill: "#8fce8f",
      stroke: GREEN,
    },
    { t: "path", d: "M108 180 C92 140 76 100 68 70", stroke: "#8a8a2c", w: 3 },
    { t: "path", d: "M132 180 C148 140 164 100 172 70", stroke: "#8a8a2c", w: 3 },
    { t: "ellipse", cx: 66, cy: 58, rx: 8, ry: 14, fill: "#ffd25e", stroke: "#b98a12" },
    { t: "ellipse", cx: 174, cy: 58, rx: 8, ry: 14, fill: "#ffd25e", stroke: "#b98a12" },
    {
      t: "path",
      d: "M114 150 C116 110 116 70 112 44 C118 36 124 36 128 44 C124 70 124 110 126 150 Z",
      fill: "#cfe8b0",
      stroke: GREEN,
    },
    { t: "ellipse", cx: 120, cy: 168, rx: 17, ry: 24, fill: "#cfe8b0", stroke: GREEN },
    { t: "circle", cx: 115, cy: 162, r: 4, fill: "#ffffff", stroke: GREEN },
    { t: "circle", cx: 125, cy: 170, r: 4, fill: "#ffffff", stroke: GREEN },
    { t: "circle", cx: 116, cy: 179, r: 4, fill: "#ffffff", stroke: GREEN },
  ],
  parts: [
    { name: "stigma", x: 120, y: 40, about: "The stigma is sticky: pollen lands on it." },
    { name: "anther", x: 174, y: 56, about: "The anther makes pollen." },
    {
      name: "petal",
      x: 42,
      y: 102,
      about: "The petal is bright, so that insects find the flower.",
    },
    {
      name: "ovary",
      x: 120,
      y: 168,
      about: "The ovary holds the egg cells, which grow into seeds.",
    },
    { name: "sepal", x: 66, y: 176, about: "The sepal covered the bud before the flower opened." },
  ],
};
