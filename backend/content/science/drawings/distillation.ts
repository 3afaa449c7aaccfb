import type { Picture } from "../makers/pictures.ts";

const GLASS = "#e8f2fa";
const WATER = "#8cc4ee";

/** Salt water is boiled, and the steam is cooled back into pure water. */
export const distillation: Picture = {
  w: 270,
  h: 240,
  draw: [
    {
      t: "path",
      d: "M58 96 L58 66 L82 66 L82 96 C112 108 112 168 70 168 C28 168 28 108 58 96 Z",
      fill: GLASS,
    },
    {
      t: "path",
      d: "M36 138 L104 138 C100 158 88 167 70 167 C52 167 40 158 36 138 Z",
      fill: WATER,
      stroke: "#2f78b5",
    },
    { t: "line", x1: 70, y1: 22, x2: 70, y2: 92, stroke: "#b91c1c", w: 4 },
    { t: "path", d: "M80 76 L214 150", w: 9 },
    { t: "path", d: "M80 76 L214 150", stroke: GLASS, w: 5 },
    { t: "path", d: "M112 78 L196 124 L184 146 L100 100 Z", stroke: "#2f78b5", w: 3 },
    { t: "path", d: "M192 172 L196 222 L240 222 L244 172", fill: GLASS },
    { t: "rect", x: 196, y: 202, w: 44, h: 19, fill: WATER, stroke: WATER },
    {
      t: "path",
      d: "M70 178 C84 198 82 214 70 218 C58 214 56 198 70 178 Z",
      fill: "#f7a13c",
      stroke: "#e0703a",
    },
  ],
  parts: [
    {
      name: "thermometer",
      x: 70,
      y: 34,
      about: "The thermometer shows the temperature of the vapour.",
    },
    { name: "flask", x: 70, y: 134, about: "The mixture boils in the flask." },
    {
      name: "condenser",
      x: 150,
      y: 114,
      about: "The condenser has cold water round it, so the vapour turns back into a liquid.",
    },
    { name: "beaker", x: 218, y: 204, about: "The beaker collects the pure liquid." },
  ],
};
