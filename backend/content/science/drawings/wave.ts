import type { Picture, Shape } from "../makers/pictures.ts";

function arrow(x1: number, y1: number, x2: number, y2: number): Shape[] {
  const level = y1 === y2;
  const head = (x: number, y: number, way: number): Shape => ({
    t: "poly",
    points: level
      ? `${x},${y} ${x + way * 8},${y - 5} ${x + way * 8},${y + 5}`
      : `${x},${y} ${x - 5},${y + way * 8} ${x + 5},${y + way * 8}`,
    fill: "#b45309",
    stroke: "#b45309",
  });
  return [
    { t: "line", x1, y1, x2, y2, stroke: "#b45309", w: 2.5 },
    head(x1, y1, 1),
    head(x2, y2, -1),
  ];
}

/** Two waves of a transverse wave along its line of rest. */
export const wave: Picture = {
  w: 300,
  h: 220,
  draw: [
    { t: "line", x1: 10, y1: 110, x2: 290, y2: 110, stroke: "#94a3b8", w: 1.5 },
    {
      t: "path",
      d: "M14 110 C37 38 60 38 82 110 C105 182 128 182 150 110 C173 38 196 38 218 110 C241 182 264 182 286 110",
      stroke: "#1d4ed8",
      w: 3.5,
    },
    ...arrow(48, 30, 184, 30),
    ...arrow(184, 62, 184, 108),
  ],
  parts: [
    {
      name: "wavelength",
      x: 116,
      y: 30,
      about: "The wavelength is the distance from one crest to the next.",
    },
    {
      name: "amplitude",
      x: 184,
      y: 92,
      about: "The amplitude is the height from the line of rest to a crest.",
    },
    { name: "crest", x: 48, y: 62, about: "A crest is the highest point of the wave." },
    { name: "trough", x: 252, y: 160, about: "A trough is the lowest point of the wave." },
  ],
};
