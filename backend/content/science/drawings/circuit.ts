import type { Picture } from "../makers/pictures.ts";

/** A series circuit in circuit symbols. */
export const circuit: Picture = {
  w: 240,
  h: 200,
  draw: [
    { t: "path", d: "M112 160 L40 160 L40 40 L92 40", w: 3 },
    { t: "path", d: "M148 40 L200 40 L200 84", w: 3 },
    { t: "path", d: "M200 116 L200 160 L126 160", w: 3 },
    { t: "line", x1: 112, y1: 140, x2: 112, y2: 180, w: 3 },
    { t: "line", x1: 126, y1: 149, x2: 126, y2: 171, w: 7 },
    { t: "circle", cx: 92, cy: 40, r: 4, fill: "#1f2937" },
    { t: "circle", cx: 148, cy: 40, r: 4, fill: "#1f2937" },
    { t: "line", x1: 92, y1: 40, x2: 142, y2: 18, w: 3 },
    { t: "circle", cx: 200, cy: 100, r: 17, fill: "#ffe9a8", w: 3 },
    { t: "line", x1: 188, y1: 88, x2: 212, y2: 112, w: 2.5 },
    { t: "line", x1: 212, y1: 88, x2: 188, y2: 112, w: 2.5 },
    { t: "circle", cx: 40, cy: 100, r: 17, fill: "#e4ecf7", w: 3 },
    { t: "text", x: 40, y: 106, s: "M", size: 17 },
  ],
  parts: [
    {
      name: "cell",
      x: 119,
      y: 160,
      about:
        "The cell pushes the current round. Its symbol is a long thin line and a short thick one.",
    },
    {
      name: "switch",
      x: 120,
      y: 34,
      about: "The switch opens and closes the circuit. Its symbol is a gap with a lever.",
    },
    {
      name: "bulb",
      x: 200,
      y: 100,
      about: "The bulb turns electricity into light. Its symbol is a circle with a cross.",
    },
    {
      name: "motor",
      x: 40,
      y: 100,
      about: "The motor turns when current flows. Its symbol is a circle with an M.",
    },
  ],
};
