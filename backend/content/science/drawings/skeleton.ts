import type { Picture, Shape } from "../makers/pictures.ts";

const BONE = "#fdf6e3";
const LINE = "#7d6b4a";

function bone(x1: number, y1: number, x2: number, y2: number): Shape[] {
  return [
    { t: "line", x1, y1, x2, y2, stroke: LINE, w: 11 },
    { t: "line", x1, y1, x2, y2, stroke: BONE, w: 8 },
  ];
}

export const skeleton: Picture = {
  w: 220,
  h: 290,
  draw: [
    ...bone(74, 84, 50, 130),
    ...bone(48, 136, 36, 178),
    ...bone(146, 84, 170, 130),
    ...bone(172, 136, 184, 178),
    ...bone(92, 184, 82, 228),
    ...bone(82, 235, 80, 276),
    ...bone(128, 184, 138, 228),
    ...bone(138, 235, 140, 276),
    ...[72, 86, 100, 114, 128, 142, 156].map((y) => ({
      t: "rect" as const,
      x: 103,
      y,
      w: 14,
      h: 11,
      rx: 3,
      fill: BONE,
      stroke: LINE,
      sw: 1.5,
    })),
    ...[0, 1, 2, 3].map((i) => ({
      t: "ellipse" as const,
      cx: 110,
      cy: 88 + i * 13,
      rx: 34 - Math.abs(i - 1.5) * 2,
      ry: 9,
      stroke: LINE,
      w: 4,
    })),
    {
      t: "path",
      d: "M78 164 C90 176 130 176 142 164 C146 184 130 196 110 192 C90 196 74 184 78 164 Z",
      fill: BONE,
      stroke: LINE,
    },
    {
      t: "path",
      d: "M84 34 C84 2 136 2 136 34 C136 48 126 50 124 62 L96 62 C94 50 84 48 84 34 Z",
      fill: BONE,
      stroke: LINE,
    },
    { t: "circle", cx: 99, cy: 36, r: 6, fill: LINE, stroke: LINE },
    { t: "circle", cx: 121, cy: 36, r: 6, fill: LINE, stroke: LINE },
    { t: "line", x1: 101, y1: 56, x2: 119, y2: 56, stroke: LINE, w: 1.5 },
  ],
  parts: [
    { name: "skull", x: 110, y: 32, about: "The skull is the hard case round the brain." },
    { name: "ribs", x: 128, y: 96, about: "The ribs are a cage round the heart and the lungs." },
    {
      name: "spine",
      x: 110,
      y: 146,
      about: "The spine is the row of small bones down your back. It lets you bend.",
    },
    {
      name: "upper arm bone",
      x: 56,
      y: 116,
      about: "The upper arm bone joins your shoulder to your elbow.",
    },
    {
      name: "thigh bone",
      x: 134,
      y: 206,
      about: "The thigh bone is the longest bone of the body. It joins the hip to the knee.",
    },
    {
      name: "shin bone",
      x: 80,
      y: 256,
      about: "The shin bone is in the lower leg, between the knee and the ankle.",
    },
  ],
};
