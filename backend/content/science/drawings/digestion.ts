import type { Picture } from "../makers/pictures.ts";

const LINE = "#9a4d4d";

/** The way of food through the body, from the mouth down. */
export const digestion: Picture = {
  w: 220,
  h: 290,
  draw: [
    {
      t: "path",
      d: "M76 40 C76 6 140 4 144 36 L152 52 L144 56 C144 72 136 76 126 76 L128 92 C170 96 188 110 190 150 L186 284 L34 284 L30 150 C32 110 50 96 90 92 L90 70 C80 62 76 52 76 40 Z",
      fill: "#fbe7d6",
      stroke: "#c39a7c",
    },
    { t: "path", d: "M144 56 C130 54 118 56 110 64 C106 76 108 110 110 140", stroke: LINE, w: 9 },
    {
      t: "path",
      d: "M144 56 C130 54 118 56 110 64 C106 76 108 110 110 140",
      stroke: "#f4b6a6",
      w: 5,
    },
    {
      t: "path",
      d: "M106 138 C114 130 120 136 124 140 C150 126 166 150 152 172 C138 190 112 184 102 176 C114 170 118 158 106 138 Z",
      fill: "#f08a7c",
      stroke: LINE,
    },
    {
      t: "path",
      d: "M60 258 L60 200 C60 190 66 188 74 188 L150 188 C158 188 160 194 160 202 L160 262",
      stroke: LINE,
      w: 17,
    },
    {
      t: "path",
      d: "M60 258 L60 200 C60 190 66 188 74 188 L150 188 C158 188 160 194 160 202 L160 262",
      stroke: "#d9a06b",
      w: 13,
    },
    {
      t: "path",
      d: "M84 212 C100 204 126 204 138 212 C146 222 84 218 82 228 C84 238 140 230 140 242 C138 252 86 244 84 254 C90 264 126 262 138 258",
      stroke: LINE,
      w: 10,
    },
    {
      t: "path",
      d: "M84 212 C100 204 126 204 138 212 C146 222 84 218 82 228 C84 238 140 230 140 242 C138 252 86 244 84 254 C90 264 126 262 138 258",
      stroke: "#f4b6a6",
      w: 6,
    },
  ],
  parts: [
    {
      name: "mouth",
      x: 138,
      y: 56,
      about: "In the mouth, teeth break up the food and spit makes it soft.",
    },
    {
      name: "gullet",
      x: 108,
      y: 104,
      about: "The gullet is the tube that pushes food down to the stomach.",
    },
    {
      name: "stomach",
      x: 140,
      y: 156,
      about: "The stomach churns the food and mixes it with acid and juices.",
    },
    {
      name: "small intestine",
      x: 110,
      y: 232,
      about: "In the small intestine, the goodness of the food passes into the blood.",
    },
    {
      name: "large intestine",
      x: 60,
      y: 214,
      about: "The large intestine takes the water back out of what is left.",
    },
  ],
};
