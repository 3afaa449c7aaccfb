import type { Picture, Shape } from "../makers/pictures.ts";

function tooth(cx: number, cy: number, rx: number, ry: number, rot: number): Shape {
  return { t: "ellipse", cx, cy, rx, ry, rot, fill: "#fffdf5", stroke: "#8b8368" };
}

/** The teeth of the upper jaw, seen from below. */
export const teeth: Picture = {
  w: 240,
  h: 220,
  draw: [
    {
      t: "path",
      d: "M22 214 C14 60 60 8 120 8 C180 8 226 60 218 214 L164 214 C170 110 160 74 120 74 C80 74 70 110 76 214 Z",
      fill: "#f2a3a3",
      stroke: "#b85c5c",
    },
    tooth(107, 38, 13, 9, -8),
    tooth(133, 38, 13, 9, 8),
    tooth(83, 46, 11, 9, -28),
    tooth(157, 46, 11, 9, 28),
    { t: "poly", points: "52,68 70,56 72,78", fill: "#fffdf5", stroke: "#8b8368" },
    { t: "poly", points: "188,68 170,56 168,78", fill: "#fffdf5", stroke: "#8b8368" },
    tooth(53, 98, 14, 11, 10),
    tooth(187, 98, 14, 11, -10),
    tooth(48, 126, 15, 12, 5),
    tooth(192, 126, 15, 12, -5),
    { t: "rect", x: 30, y: 144, w: 34, h: 30, rx: 9, fill: "#fffdf5", stroke: "#8b8368" },
    { t: "rect", x: 176, y: 144, w: 34, h: 30, rx: 9, fill: "#fffdf5", stroke: "#8b8368" },
    { t: "rect", x: 30, y: 178, w: 34, h: 30, rx: 9, fill: "#fffdf5", stroke: "#8b8368" },
    { t: "rect", x: 176, y: 178, w: 34, h: 30, rx: 9, fill: "#fffdf5", stroke: "#8b8368" },
  ],
  parts: [
    {
      name: "incisor",
      x: 108,
      y: 38,
      about: "The incisors are the flat front teeth. They bite and cut.",
    },
    { name: "canine", x: 176, y: 66, about: "The canines are pointed. They grip and tear." },
    {
      name: "premolar",
      x: 50,
      y: 112,
      about: "The premolars stand behind the canines. They hold and crush.",
    },
    {
      name: "molar",
      x: 194,
      y: 176,
      about: "The molars are the wide teeth at the back. They grind food.",
    },
  ],
};
