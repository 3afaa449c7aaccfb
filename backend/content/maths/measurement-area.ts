import { pick, randInt } from "../../../src/core/random.ts";
import type { VisualSpec } from "../../../src/questions/types.ts";
import { taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../types.ts";
import { askPicture, dashes, outline, type Picture, text } from "./geometry-pictures.ts";
import { askNumber, measured, type Rule } from "./number-makers.ts";
import { grouped, tidy } from "./number-words.ts";

/** An area or a volume: nobody has to find the raised figure on the keyboard. */
export function powerOf(unit: string, index: 2 | 3) {
  const { show, also } = measured(unit + (index === 2 ? "²" : "³"));
  return {
    show,
    also: (value: number) => [
      ...also(value),
      `${value} ${unit}${index}`,
      `${value}${unit}${index}`,
    ],
  };
}

const PLACES = [
  { place: "A rabbit run", unit: "m" },
  { place: "A vegetable bed", unit: "m" },
  { place: "A playground", unit: "m" },
  { place: "A poster", unit: "cm" },
  { place: "A photo", unit: "cm" },
  { place: "A birthday card", unit: "cm" },
  { place: "A bedroom floor", unit: "m" },
  { place: "A flag", unit: "cm" },
];

function rectangle(level: Level, random: Random) {
  const { place, unit } = pick(PLACES, random);
  const w = level === 0 ? randInt(4, 9, random) : randInt(7, 15, random);
  const h = level === 0 ? randInt(2, w - 1, random) : randInt(3, w - 2, random);
  return { place, unit, w, h };
}

function figure(w: number, h: number, unit: string, unknown = false) {
  const height = unknown ? "?" : `${h} ${unit}`;
  return {
    type: "rectangle",
    w,
    h,
    labels: { w: `${w} ${unit}`, h: height },
    alt: `A rectangle, ${w} ${unit} long and ${unknown ? "of unknown width" : `${h} ${unit} wide`}`,
  };
}

const ALL_THE_WAY_ROUND: Rule = {
  ruleId: "perimeter",
  rule: "The perimeter is the distance all the way round: add every side.",
  concept: "Opposite sides of a rectangle match, so you can add two sides and double.",
};

function rectanglePerimeter(level: Level, random: Random): MadeQuestion {
  const { place, unit, w, h } = rectangle(level, random);
  const perimeter = 2 * (w + h);
  const visual: VisualSpec = { kind: "area-rect", params: { base: w, height: h, unit } };
  if (level === 2) {
    return askNumber(
      `${place} is a rectangle with a perimeter of ${perimeter} ${unit}. It is ${w} ${unit} long. How wide is it?`,
      h,
      [
        [perimeter - w, "You took off only one side. There are two of that length."],
        [perimeter - 2 * w, "That is what the two short sides make together. Halve it."],
        [perimeter / 2, "That is one long and one short side together."],
      ],
      level,
      random,
      {
        writing: measured(unit),
        figure: figure(w, h, unit, true),
        hint: "How much of the perimeter do the two long sides use up?",
        ...taught({
          ...ALL_THE_WAY_ROUND,
          steps: [
            { say: "Find one long and one short side.", expr: `${perimeter} ÷ 2`, value: w + h },
            { say: "Take off the long side.", expr: `${w + h} − ${w}`, value: h },
          ],
          visual,
          exam: {
            archetype: "A missing side from the perimeter",
            trap: "Taking off only one of the two long sides.",
            check: "Add up all four sides: do you get the perimeter?",
            marks: 2,
            earns: ["Halving the perimeter", "The right width"],
          },
        }),
      },
    );
  }
  return askNumber(
    `${place} is ${w} ${unit} long and ${h} ${unit} wide. What is its perimeter?`,
    perimeter,
    [
      [w + h, "That is only half way round. There are four sides."],
      [w * h, "That is the area inside. The perimeter is the distance round the edge."],
      [perimeter - h, "You added only three sides."],
      [perimeter - w, "You added only three sides."],
    ],
    level,
    random,
    {
      writing: measured(unit),
      figure: figure(w, h, unit),
      hint: "Walk round the edge with your finger. How many sides do you pass?",
      ...taught({
        ...ALL_THE_WAY_ROUND,
        steps: [
          { say: "Add one long and one short side.", expr: `${w} + ${h}`, value: w + h },
          {
            say: "Double it.",
            expr: `2 × ${w + h}`,
            value: perimeter,
            why: "The other two sides are just as long.",
          },
        ],
        visual,
      }),
    },
  );
}

const ROWS_OF_SQUARES: Rule = {
  ruleId: "area-of-rectangle",
  rule: "Area of a rectangle = length × width.",
  concept: "The area counts the squares inside: so many in each row, and so many rows.",
};

function rectangleArea(level: Level, random: Random): MadeQuestion {
  const { place, unit, w, h } = rectangle(level, random);
  const area = w * h;
  const visual: VisualSpec = { kind: "area-rect", params: { base: w, height: h, unit } };
  if (level === 2) {
    return askNumber(
      `${place} is a rectangle with an area of ${area} ${unit}². It is ${w} ${unit} long. How wide is it?`,
      h,
      [
        [area - w, "Area comes from multiplying, so undo it by dividing, not by taking away."],
        [area / 2 - w, "That would be right for a perimeter. This is an area."],
        [h + 1, `${w} × ${h + 1} is more than ${area}.`],
        [h - 1, `${w} × ${h - 1} is less than ${area}.`],
      ],
      level,
      random,
      {
        writing: measured(unit),
        figure: figure(w, h, unit, true),
        hint: `${w} times what makes ${area}?`,
        ...taught({
          ...ROWS_OF_SQUARES,
          steps: [
            { say: `Length × width = area, so ${w} × ? = ${area}.` },
            { say: "Divide to find the missing side.", expr: `${area} ÷ ${w}`, value: h },
          ],
          visual,
          exam: {
            archetype: "A missing side from the area",
            trap: "Halving or taking away, as if it were a perimeter.",
            check: "Length times your width must give the area.",
            marks: 1,
          },
        }),
      },
    );
  }
  return askNumber(
    `${place} is ${w} ${unit} long and ${h} ${unit} wide. What is its area?`,
    area,
    [
      [2 * (w + h), "That is the perimeter: the distance round the edge."],
      [w + h, "You added. To count the squares inside, multiply."],
      [area + w, `That is one row too many. There are ${h} rows of ${w}.`],
      [area - w, `That is one row too few. There are ${h} rows of ${w}.`],
    ],
    level,
    random,
    {
      writing: powerOf(unit, 2),
      figure: figure(w, h, unit),
      hint: `Think of rows of squares: ${w} in each row. How many rows?`,
      ...taught({
        ...ROWS_OF_SQUARES,
        steps: [
          { say: `There are ${w} squares in a row and ${h} rows.` },
          { say: "Multiply.", expr: `${w} × ${h}`, valueText: `${area} ${unit}²` },
        ],
        visual,
      }),
    },
  );
}

interface LShape {
  /** The whole box, and the piece that is missing at its top right. */
  w: number;
  h: number;
  gapW: number;
  gapH: number;
}

/** An L-shape to scale; the inner sides are named only on request. */
function lShapePicture({ w, h, gapW, gapH }: LShape, unit: string, inner: boolean, cut: boolean) {
  const scale = Math.min(170 / w, 120 / h);
  const x = (units: number) => Math.round(40 + units * scale);
  const y = (units: number) => Math.round(24 + units * scale);
  const shape = outline(
    [
      [x(0), y(0)],
      [x(w - gapW), y(0)],
      [x(w - gapW), y(gapH)],
      [x(w), y(gapH)],
      [x(w), y(h)],
      [x(0), y(h)],
    ],
    "#bfdbfe",
  );
  const size = (length: number) => `${length} ${unit}`;
  const picture: Picture = {
    w: 270,
    h: y(h) + 28,
    draw: [
      shape,
      text(size(w - gapW), [x((w - gapW) / 2), y(0) - 8], 12),
      text(size(w), [x(w / 2), y(h) + 18], 12),
      { ...text(size(h), [x(0) - 5, y(h / 2) + 4], 12), anchor: "end" },
      { ...text(size(h - gapH), [x(w) + 5, y((gapH + h) / 2) + 4], 12), anchor: "start" },
    ],
  };
  if (cut) picture.draw.push(...dashes([x(0), y(gapH)], [x(w - gapW), y(gapH)]));
  if (inner) {
    picture.draw.push(
      { ...text(size(gapH), [x(w - gapW) + 5, y(gapH / 2) + 4], 12), anchor: "start" },
      text(size(gapW), [x(w - gapW / 2), y(gapH) - 6], 12),
    );
  }
  return picture;
}

const CUT_AND_ADD: Rule = {
  ruleId: "compound-shapes",
  rule: "Cut the shape into rectangles, find each area, then add them.",
  concept:
    "Cutting moves no square away: the pieces together cover just what the whole shape covers.",
};

function compoundArea(level: Level, random: Random): MadeQuestion {
  const unit = pick(["m", "cm"], random);
  const gapW = randInt(3, level === 0 ? 4 : 6, random);
  const gapH = randInt(2, level === 0 ? 3 : 5, random);
  const w = gapW + randInt(2, level === 0 ? 4 : 6, random);
  const h = gapH + randInt(2, level === 0 ? 3 : 6, random);
  const lower = w * (h - gapH);
  const upper = (w - gapW) * gapH;
  const area = lower + upper;
  const show = (value: number) => `${value} ${unit}²`;
  return askPicture(
    "What is the area of the whole shape?",
    lShapePicture({ w, h, gapW, gapH }, unit, level < 2, level === 0),
    show(area),
    [
      [show(w * h), "That counts the missing corner as well."],
      [
        show(lower + (w - gapW) * h),
        "The two rectangles you used overlap, so one corner is counted twice.",
      ],
      [show(2 * (w + h)), "That is the distance round the edge, not the area."],
      [show(lower), "That is only the lower rectangle. Add the upper one."],
      [show(upper), "That is only the upper rectangle. Add the lower one."],
    ],
    random,
    {
      hint:
        level === 2
          ? "Cut it into two rectangles. Take away to find the side that has no number."
          : "Cut it into two rectangles. What are the sides of each one?",
      ...taught({
        ...CUT_AND_ADD,
        steps: [
          { say: "Cut the shape straight across." },
          { say: "Find the lower rectangle.", expr: `${w} × ${h - gapH}`, value: lower },
          ...(level === 2
            ? [{ say: "Find the missing height.", expr: `${h} − ${h - gapH}`, value: gapH }]
            : []),
          { say: "Find the upper rectangle.", expr: `${w - gapW} × ${gapH}`, value: upper },
          { say: "Add them.", expr: `${lower} + ${upper}`, valueText: show(area) },
        ],
        visual: {
          kind: "area-rect",
          params: { base: w, height: h - gapH, unit },
          caption: `The lower rectangle covers ${show(lower)}.`,
        },
        exam: {
          archetype: "The area of a shape made of rectangles",
          trap: "Using a whole side for a piece that is shorter.",
          check: `It must be less than the whole box, ${show(w * h)}.`,
          marks: 2,
          earns: ["Two correct rectangles", "The right total"],
        },
      }),
    },
  );
}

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
          say: z === 0 ? "Count the bottom layer." : `Count layer ${z + 1}.`,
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
        [volume / d, "That is length × height. Divide by the length as well."],
        [volume - w * d, "Volume comes from multiplying, so undo it by dividing."],
        [h + size, `Check: ${w} × ${d} × ${h + size} is too much.`],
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
    `An open box has no lid. Its base is ${w} cm by ${d} cm and it is ${h} cm high. How much card makes the box?`,
  ][level]!;
  return askNumber(
    question,
    answer,
    [
      [w * d * h, "That is the volume: the space inside."],
      ...(level === 2 ? ([[all, "This box has no lid. Leave out one face."]] as const) : []),
      [top + front + side, "Each of these faces has a twin on the other side."],
      ...(level === 0
        ? ([
            [4 * top, "A cube has 6 faces, not 4."],
            [5 * top, "One face is missing: the one it stands on."],
          ] as const)
        : []),
      [all - 2 * top, "The top and the bottom are missing."],
      [all - 2 * front, "The front and the back are missing."],
    ],
    level,
    random,
    {
      writing: powerOf("cm", 2),
      hint:
        level === 0
          ? "How many faces has a cube?"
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
          params: { solid: "triangular-prism", unit: "cm" },
          caption: "The two triangles are the ends of the prism.",
        },
      }),
    },
  );
}

export const areaTopic: Topic = {
  id: "perimeter-and-area",
  title: "Perimeter and area",
  year: 5,
  emoji: "🟩",
  intro:
    "How much fence for the rabbits, how much grass inside? Two questions, two different sums.",
  skills: [
    {
      id: "rectangle-perimeter",
      label: "Perimeter of a rectangle",
      year: 4,
      emoji: "🚧",
      needs: ["ruler-lengths"],
      make: rectanglePerimeter,
    },
    {
      id: "rectangle-area",
      label: "Area of a rectangle",
      year: 5,
      emoji: "🟩",
      needs: ["rectangle-perimeter"],
      make: rectangleArea,
    },
    {
      id: "compound-area",
      label: "Area of L-shapes",
      year: 5,
      emoji: "🧩",
      needs: ["rectangle-area"],
      make: compoundArea,
    },
  ],
};

export const volumeTopic: Topic = {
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
