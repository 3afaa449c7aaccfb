import type { Picture } from "../makers/pictures.ts";

/** The planets in their order from the Sun; neither sizes nor distances are true to scale. */
const order = [
  {
    name: "Mercury",
    r: 7,
    fill: "#a8a29e",
    about: "Mercury is the nearest planet to the Sun and the smallest.",
  },
  { name: "Venus", r: 11, fill: "#f0cf8a", about: "Venus is the second planet and the hottest." },
  {
    name: "Earth",
    r: 12,
    fill: "#5aa9e6",
    about: "Earth is the third planet from the Sun. We live on it.",
  },
  { name: "Mars", r: 9, fill: "#d9603b", about: "Mars is the fourth planet: the red one." },
  {
    name: "Jupiter",
    r: 22,
    fill: "#d9a679",
    about: "Jupiter is the fifth planet and the largest.",
  },
  {
    name: "Saturn",
    r: 18,
    fill: "#ecd9a0",
    about: "Saturn is the sixth planet. It has wide, bright rings.",
  },
  {
    name: "Uranus",
    r: 15,
    fill: "#a5e3e0",
    about: "Uranus is the seventh planet. It rolls round the Sun on its side.",
  },
  {
    name: "Neptune",
    r: 15,
    fill: "#4b6cd9",
    about: "Neptune is the eighth planet, the farthest from the Sun.",
  },
];

const places = order.map((planet, i) => ({
  ...planet,
  x: 56 + i * 34,
  y: i % 2 === 0 ? 62 : 134,
}));

export const planets: Picture = {
  w: 330,
  h: 196,
  draw: [
    { t: "rect", x: 0, y: 0, w: 330, h: 196, fill: "#111a33", stroke: "#111a33" },
    { t: "ellipse", cx: 0, cy: 98, rx: 30, ry: 90, fill: "#ffd25e", stroke: "#f7a13c" },
    ...places.map(({ x }) => ({
      t: "line" as const,
      x1: x,
      y1: 8,
      x2: x,
      y2: 188,
      stroke: "#33415f",
      w: 1,
    })),
    ...places.map(({ x, y, r, fill }) => ({
      t: "circle" as const,
      cx: x,
      cy: y,
      r,
      fill,
      stroke: fill,
    })),
    { t: "ellipse", cx: 226, cy: 134, rx: 30, ry: 7, rot: -14, stroke: "#d9c07a", w: 3 },
  ],
  parts: places.map(({ name, x, y, about }) => ({ name, x, y, about })),
};
