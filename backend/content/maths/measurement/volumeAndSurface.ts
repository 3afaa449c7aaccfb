import { pick, randInt } from "../../../../src/core/random.ts";
import type { VisualSpec } from "../../../../src/questions/types.ts";
import { taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule } from "../numberTools/makers.ts";
import { grouped, tidy } from "../numberTools/words.ts";
import { measured, powerOf } from "../shapeTools/answers.ts";

const LAYERS: Rule = {
  ruleId: "volume-in-layers",
  rule: "Volume = area of one layer × number of layers.",
  concept: "Equal layers hold equal numbers of cubes, so multiplying counts them all.",
};

/** How many cubes of a pile show at least one face to somebody looking from the front corner. */
function visibleCubes(heights: number[][]): number {
  let seen = 0;
  heights.forEach((row, r) => {
    row.forEach((height, c) => {
      const hiddenUpTo = Math.min(heights[r + 1]?.[c] ?? 0, row[c + 1] ?? 0, height - 1);
      seen += height - Math.max(0, hiddenUpTo);
    });
  });
  return seen;
}

function countingCubes(level: Level, random: Random): MadeQuestion {
  const [rows, cols, top] = [
    [2, 2, 2],
    [2, 3, 3],
    [3, 3, 4],
  ][level] as [number, number, number];
  // Towards the viewer the piles never rise: every pile can be seen from above.
  const heights: number[][] = [];
  for (let r = 0; r < rows; r++) {
    const row: number[] = [];
    for (let c = 0; c < cols; c++) {
      const most = Math.min(heights[r - 1]?.[c] ?? top, row[c - 1] ?? top);
      row.push(
        r + c === 0
          ? top
          : randInt(Math.max(r + c === rows + cols - 2 ? 0 : 1, most - 1), most, random),
      );
    }
    heights.push(row);
  }
  const total = heights.flat().reduce((sum, height) => sum + height, 0);
  const piles = heights.flat().filter((height) => height > 0).length;
  const layers = Array.from(
    { length: top },
    (_, z) => heights.flat().filter((height) => height > z).length,
  );
  const slips = new Map<number, string>([
    [piles, "You counted only the tops. Some cubes are below others."],
    [visibleCubes(heights), "Some cubes are hidden behind or below the ones you can see."],
    [total + 1, "That is one too many. Count layer by layer."],
    [total - 1, "That is one too few. Count layer by layer."],
    [total + 2, "That is too many. Count layer by layer."],
  ]);
  slips.delete(total);
  const options = [total, ...[...slips.keys()].slice(0, 3)].sort((a, b) => a - b);
  return {
    type: "cube-count",
    question: pick(
      [
        "How many cubes are in this pile? No cube floats in the air.",
        "Each cube is 1 cm³. What is the volume in cm³? No cube floats in the air.",
      ],
      random,
    ),
    answer: String(options.indexOf(total)),
    payload: { heights, options },
    feedback: Object.fromEntries(
      options.flatMap((option, i) => (option === total ? [] : [[String(i), slips.get(option)!]])),
    ),
    hint: "Count the bottom layer first, also the cubes that you cannot see.",
    ...taught({
      ...LAYERS,
      steps: [
        ...layers.map((cubes, z) => ({
          say: z === 0 ? "Count the bottom layer." : "Count the next layer up.",
          value: cubes,
        })),
        { say: "Add the layers.", expr: layers.join(" + "), value: total },
      ],
      visual: { kind: "bar-model", params: { op: "add", x: layers[0], y: total - layers[0]! } },
    }),
  };
}

/** Boxes whose edges are a few times `size` long. */
const BOXES = [
  { box: "A matchbox", unit: "cm", size: 1 },
  { box: "A storeroom", unit: "m", size: 1 },
  { box: "A soap box", unit: "cm", size: 1 },
  { box: "A shipping container", unit: "m", size: 1 },
  { box: "A shoe box", unit: "cm", size: 5 },
  { box: "A fish tank", unit: "cm", size: 10 },
  { box: "A suitcase", unit: "cm", size: 10 },
];

function cuboidVolume(level: Level, random: Random): MadeQuestion {
  const { box, unit, size } = pick(level === 0 ? BOXES.slice(0, 4) : BOXES, random);
  const h = size * randInt(2, 4, random);
  const d = size * randInt(2, 5, random);
  const w = d + size * randInt(1, 3, random);
  const volume = w * d * h;
  const visual: VisualSpec = {
    kind: "net",
    params: { solid: "cuboid", w, d, h, unit },
    caption: "Folded up, these faces close in the volume.",
  };
  if (level === 2) {
    return askNumber(
      `${box} is ${w} ${unit} long and ${d} ${unit} wide. Its volume is ${grouped(volume)} ${unit}³. How high is it?`,
      h,
      [
        [volume / w, "That is width × height. Divide by the width as well."],
        [h + size, `Check: ${w} × ${d} × ${h + size} is too much.`],
        [h - size, `Check: ${w} × ${d} × ${h - size} is too little.`],
        [volume / d, "That is length × height. Divide by the length as well."],
        [volume - w * d, "Volume comes from multiplying, so undo it by dividing."],
      ],
      level,
      random,
      {
        writing: measured(unit),
        hint: "What is the area of the bottom? How many such layers make the volume?",
        ...taught({
          ...LAYERS,
          steps: [
            { say: "Find the area of one layer.", expr: `${w} × ${d}`, valueText: grouped(w * d) },
            {
              say: "Divide the volume by it.",
              expr: `${grouped(volume)} ÷ ${grouped(w * d)}`,
              value: h,
            },
          ],
          visual,
          exam: {
            archetype: "A missing edge from the volume",
            trap: "Dividing by only one of the edges.",
            check: "Multiply all three edges: do you get the volume?",
            marks: 2,
            earns: ["The area of the bottom", "The right height"],
          },
        }),
      },
    );
  }
  return askNumber(
    `${box} is ${w} ${unit} long, ${d} ${unit} wide and ${h} ${unit} high. What is its volume?`,
    volume,
    [
      [w + d + h, "You added the edges. Multiply them to count the cubes."],
      [w * d, "That is only the bottom layer."],
      [w * h, "That is only the front face. How far does the box go back?"],
      [2 * (w * d + w * h + d * h), "That is the area of all the faces, not the space inside."],
    ],
    level,
    random,
    {
      writing: powerOf(unit, 3),
      hint: "How many cubes cover the bottom? How many layers are there?",
      ...taught({
        ...LAYERS,
        steps: [
          { say: "Find the area of the bottom.", expr: `${w} × ${d}`, valueText: grouped(w * d) },
          {
            say: "Multiply by the height.",
            expr: `${grouped(w * d)} × ${h}`,
            valueText: `${grouped(volume)} ${unit}³`,
          },
        ],
        visual,
      }),
    },
  );
}

const EVERY_FACE: Rule = {
  ruleId: "surface-area",
  rule: "The surface area is the area of all the faces together.",
  concept:
    "Unfold the solid into its net: nothing is hidden, and every face is there to be counted.",
};

function surfaceArea(level: Level, random: Random): MadeQuestion {
  const h = randInt(2, level === 0 ? 9 : 6, random);
  const w = level === 0 ? h : h + randInt(2, 5, random);
  const d = level === 0 ? h : h + 1;
  const [top, front, side] = [w * d, w * h, d * h];
  const all = 2 * (top + front + side);
  const answer = level === 2 ? all - top : all;
  const visual: VisualSpec = {
    kind: "net",
    params: { solid: level === 0 ? "cube" : "cuboid", w, d, h, unit: "cm" },
  };
  const question = [
    `${pick(["A wooden block", "A candle", "A paper lantern"], random)} is a cube with edges of ${h} cm. What is its surface area?`,
    `A present is a cuboid, ${w} cm by ${d} cm by ${h} cm. How much paper covers it exactly, with no overlap?`,
    `An open box has no lid. Its base is ${w} cm by ${d} cm and it is ${h} cm high. How much cardboard makes the box?`,
  ][level]!;
  return askNumber(
    question,
    answer,
    [
      [w * d * h, "That is the volume: the space inside."],
      ...(level === 2 ? ([[all, "This box has no lid. Leave out one face."]] as const) : []),
      [
        top + front + side,
        level === 2
          ? "Each side has a twin opposite it. Only the bottom has none."
          : "Each of these faces has a twin on the other side.",
      ],
      ...(level === 0
        ? ([
            [4 * top, "A cube has 6 faces, not 4."],
            [5 * top, "One face is missing: the one it stands on."],
          ] as const)
        : []),
      [
        all - 2 * top,
        level === 2
          ? "The bottom is missing. Only the lid is left out."
          : "The top and the bottom are missing.",
      ],
      [answer - 2 * front, "The front and the back are missing."],
    ],
    level,
    random,
    {
      writing: powerOf("cm", 2),
      hint:
        level === 0
          ? "How many faces does a cube have?"
          : "Opposite faces match. Find three of them first.",
      ...taught({
        ...EVERY_FACE,
        steps:
          level === 0
            ? [
                { say: "Find the area of one face.", expr: `${h} × ${h}`, value: top },
                { say: "A cube has 6 equal faces.", expr: `6 × ${top}`, valueText: `${all} cm²` },
              ]
            : [
                {
                  say: "Find three different faces.",
                  expr: `${w} × ${d} = ${top}, ${w} × ${h} = ${front}, ${d} × ${h} = ${side}`,
                },
                {
                  say: "Each one comes twice.",
                  expr: `2 × (${top} + ${front} + ${side})`,
                  value: all,
                },
                ...(level === 2
                  ? [{ say: "Take off the lid.", expr: `${all} − ${top}`, value: answer }]
                  : []),
              ],
        visual,
        exam: {
          archetype: "The surface area of a solid",
          trap: "Forgetting the faces at the back and below.",
          check: "Count the faces in your sum: is it as many as the solid has?",
          marks: 3,
          earns: ["The area of one face", "All faces counted", "The right total with its unit"],
        },
      }),
    },
  );
}

const CROSS_SECTION: Rule = {
  ruleId: "volume-of-prism",
  rule: "Volume of a prism = area of the cross-section × length.",
  concept:
    "A prism is the same all the way through, so each centimetre of length adds the same slice.",
};

function prismVolume(level: Level, random: Random): MadeQuestion {
  const length = randInt(level === 0 ? 3 : 5, 12, random);
  if (level === 2) {
    const radius = randInt(3, 6, random);
    const square = radius * radius;
    const volume = tidy(Math.PI * square * length, 0);
    return askNumber(
      `A tin is a cylinder with a radius of ${radius} cm and a height of ${length} cm. What is its volume, to the nearest whole number?`,
      volume,
      [
        [
          tidy(2 * Math.PI * radius * length, 0),
          "You used the distance round the circle. Use the area of the circle, πr².",
        ],
        [square * length, "You left out π."],
        [
          tidy(Math.PI * 4 * square * length, 0),
          "You used the diameter. The radius is half of it.",
        ],
      ],
      level,
      random,
      {
        writing: powerOf("cm", 3),
        hint: "The cross-section is a circle. What is its area?",
        ...taught({
          ...CROSS_SECTION,
          steps: [
            {
              say: "Find the area of the circle.",
              expr: `π × ${radius}²`,
              valueText: String(tidy(Math.PI * square, 2)),
            },
            {
              say: "Multiply by the height.",
              expr: `π × ${square} × ${length}`,
              valueText: `${grouped(volume)} cm³`,
              why: "Round only at the very end.",
            },
          ],
          visual: {
            kind: "formula-triangle",
            params: { top: "volume", left: "area", right: "height", solveFor: "top", unit: "cm³" },
          },
          exam: {
            archetype: "The volume of a cylinder",
            trap: "Using the diameter in place of the radius.",
            check: `A square box round the tin holds ${grouped(4 * square * length)} cm³. Yours must be less.`,
            marks: 2,
            commandWord: "Work out",
            earns: ["The area of the circle", "The rounded volume"],
          },
        }),
      },
    );
  }
  const base = 2 * randInt(2, 5, random);
  const height = randInt(3, 8, random);
  const area = (base * height) / 2;
  const volume = area * length;
  const question =
    level === 0
      ? `The end of a prism has an area of ${area} cm². The prism is ${length} cm long. What is its volume?`
      : `The roof of a barn is a triangular prism. The triangle at its front is ${base} m wide and ${height} m high. The roof is ${length} m long. What is its volume?`;
  return askNumber(
    question,
    volume,
    level === 0
      ? [
          [area + length, "You added. Multiply the area by the length."],
          [volume / 2, "The area is given already, so there is nothing to halve."],
          [2 * volume, "There is nothing to double: multiply the area by the length."],
        ]
      : [
          [2 * volume, "The area of a triangle is half of base × height."],
          [area, "That is only the area of the triangle."],
          [base * length, "That is the area of the floor. How high is the roof?"],
          [base + height + length, "You added the lengths. Find the area of the triangle first."],
        ],
    level,
    random,
    {
      writing: powerOf(level === 0 ? "cm" : "m", 3),
      hint:
        level === 0
          ? "Think of the prism as slices, each 1 cm thick."
          : "Start with the area of the triangle.",
      ...taught({
        ...CROSS_SECTION,
        steps: [
          level === 0
            ? { say: `The cross-section is ${area} cm².` }
            : {
                say: "Find the area of the triangle.",
                expr: `${base} × ${height} ÷ 2`,
                value: area,
              },
          { say: "Multiply by the length.", expr: `${area} × ${length}`, value: volume },
        ],
        visual: {
          kind: "net",
          params: { solid: "triangular-prism", unit: level === 0 ? "cm" : "m" },
          caption: "The two triangles are the ends of the prism.",
        },
      }),
    },
  );
}

export const volumeAndSurface: Topic = {
  id: "volume-and-surface",
  title: "Volume and surface",
  year: 6,
  emoji: "📦",
  intro: "How much fits into the box, and how much paper wraps it? Think in layers and in faces.",
  skills: [
    {
      id: "counting-cubes",
      label: "Counting cubes",
      year: 5,
      emoji: "🧊",
      make: countingCubes,
    },
    {
      id: "cuboid-volume",
      label: "Volume of a cuboid",
      year: 6,
      emoji: "📦",
      needs: ["counting-cubes", "rectangle-area"],
      make: cuboidVolume,
    },
    {
      id: "surface-area",
      label: "Surface area",
      year: 8,
      emoji: "🎁",
      needs: ["rectangle-area"],
      make: surfaceArea,
    },
    {
      id: "prism-volume",
      label: "Prisms and cylinders",
      year: 9,
      emoji: "⛺",
      needs: ["cuboid-volume"],
      make: prismVolume,
    },
  ],
};
