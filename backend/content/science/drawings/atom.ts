import type { Picture } from "../makers/pictures.ts";

const PROTON = { fill: "#f29a9a", stroke: "#b91c1c" };
const NEUTRON = { fill: "#cbd5e1", stroke: "#475569" };
const ELECTRON = { r: 8, fill: "#7fb3f5", stroke: "#1d4ed8" };

/** A helium atom. The nucleus is drawn far larger than it is. */
export const atom: Picture = {
  w: 260,
  h: 240,
  draw: [
    { t: "circle", cx: 130, cy: 120, r: 100, stroke: "#64748b", w: 2 },
    { t: "circle", cx: 130, cy: 96, r: 24, ...NEUTRON },
    { t: "circle", cx: 130, cy: 144, r: 24, ...PROTON },
    { t: "circle", cx: 106, cy: 120, r: 24, ...PROTON },
    { t: "circle", cx: 154, cy: 120, r: 24, ...NEUTRON },
    { t: "text", x: 106, y: 127, s: "+", size: 20 },
    { t: "text", x: 130, y: 151, s: "+", size: 20 },
    { t: "circle", cx: 30, cy: 120, ...ELECTRON },
    { t: "circle", cx: 230, cy: 120, ...ELECTRON },
    { t: "text", x: 30, y: 125, s: "–", size: 14 },
    { t: "text", x: 230, y: 125, s: "–", size: 14 },
  ],
  parts: [
    {
      name: "proton",
      x: 104,
      y: 122,
      about: "A proton has a charge of +1 and sits in the nucleus.",
    },
    { name: "neutron", x: 156, y: 118, about: "A neutron has no charge and sits in the nucleus." },
    {
      name: "electron",
      x: 230,
      y: 120,
      about: "An electron has a charge of −1 and moves round the nucleus.",
    },
    {
      name: "shell",
      x: 59,
      y: 49,
      about: "A shell is where electrons of about the same energy are found.",
    },
  ],
};
