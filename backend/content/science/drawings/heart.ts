import type { Picture } from "../makers/pictures.ts";

const BLUE = "#9db7ea";
const RED = "#f19a9a";
const LINE = "#5b2333";

/** A plan of the heart seen from the front: the body's right side is on the left. */
export const heart: Picture = {
  w: 240,
  h: 240,
  draw: [
    { t: "path", d: "M120 60 C130 20 170 10 186 34", stroke: LINE, w: 22 },
    { t: "path", d: "M120 60 C130 20 170 10 186 34", stroke: RED, w: 17 },
    { t: "path", d: "M62 70 L62 14", stroke: LINE, w: 20 },
    { t: "path", d: "M62 70 L62 14", stroke: BLUE, w: 15 },
    { t: "path", d: "M116 74 C70 44 34 62 32 102 L116 102 Z", fill: BLUE, stroke: LINE },
    { t: "path", d: "M124 74 C170 44 206 62 208 102 L124 102 Z", fill: RED, stroke: LINE },
    { t: "path", d: "M34 110 L116 110 L116 216 C70 196 40 160 34 110 Z", fill: BLUE, stroke: LINE },
    { t: "path", d: "M124 110 L206 110 C200 160 170 200 124 222 Z", fill: RED, stroke: LINE, w: 5 },
  ],
  parts: [
    {
      name: "right atrium",
      x: 78,
      y: 84,
      about: "The right atrium takes in blood that comes back from the body.",
    },
    {
      name: "left atrium",
      x: 164,
      y: 84,
      about: "The left atrium takes in blood that comes back from the lungs.",
    },
    {
      name: "right ventricle",
      x: 84,
      y: 146,
      about: "The right ventricle pumps blood to the lungs.",
    },
    {
      name: "left ventricle",
      x: 158,
      y: 146,
      about: "The left ventricle pumps blood round the whole body, so its wall is the thickest.",
    },
    {
      name: "aorta",
      x: 146,
      y: 30,
      about: "The aorta is the big artery that carries blood from the heart to the body.",
    },
  ],
};
