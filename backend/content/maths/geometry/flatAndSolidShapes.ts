import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { byLevel, matchPairs, type Rule } from "../numberTools/makers.ts";
import { count } from "../numberTools/words.ts";
import {
  askPicture,
  corners,
  outline,
  PAINTS,
  type Picture,
  type Point,
  type Stroke,
  tapPicture,
} from "../shapeTools/pictures.ts";
import { an } from "../shapeTools/words.ts";

interface FlatShape {
  name: string;
  sides: number;
  draw: (centre: Point, radius: number, turn: number, fill: string) => Stroke;
}

function polygon(sides: number, flat: number): FlatShape["draw"] {
  return (centre, radius, turn, fill) => outline(corners(sides, centre, radius, flat + turn), fill);
}

const FLAT_SHAPES: FlatShape[] = [
  {
    name: "circle",
    sides: 1,
    draw: ([cx, cy], radius, _turn, fill) => ({ t: "circle", cx, cy, r: radius * 0.9, fill }),
  },
  { name: "triangle", sides: 3, draw: polygon(3, 0) },
  { name: "square", sides: 4, draw: polygon(4, 45) },
  {
    name: "rectangle",
    sides: 4,
    draw: (centre, radius, turn, fill) => {
      // Two corners near each end of a long diagonal make the long sides.
      const [a, , b] = corners(4, centre, radius, turn + 62) as [Point, Point, Point, Point];
      const [c, , d] = corners(4, centre, radius, turn + 118) as [Point, Point, Point, Point];
      return outline([a, c, b, d], fill);
    },
  },
  { name: "pentagon", sides: 5, draw: polygon(5, 0) },
  { name: "hexagon", sides: 6, draw: polygon(6, 30) },
  { name: "octagon", sides: 8, draw: polygon(8, 22.5) },
];

const COUNT_THE_SIDES: Rule = {
  ruleId: "count-the-sides",
  rule: "Count the straight sides to name a shape: 3 for a triangle, 4 for a square or a rectangle.",
  concept:
    "Turning a shape or making it bigger changes nothing: its sides stay the same in number.",
};

function nameFlatShapes(level: Level, random: Random): MadeQuestion {
  const paints = shuffled(Object.values(PAINTS), random);
  const known = FLAT_SHAPES.slice(0, byLevel(level, 4, 4, 7));
  const shapes = shuffled(known, random);
  // Corners can be counted on every shape but the circle.
  const shape = (level === 2 ? shapes.find(({ sides }) => sides > 2) : shapes[0]) as FlatShape;
  const turn = level === 0 ? 0 : 15 * randInt(0, 5, random);
  const teaching = taught({
    ...COUNT_THE_SIDES,
    steps: [
      { say: "Run your finger round the edge." },
      shape.sides === 1
        ? {
            say: "It is round all the way. There is no corner.",
            why: "Only a circle is like that.",
          }
        : { say: `Count the straight sides: ${shape.sides}.`, value: shape.sides },
      ...(shape.sides === 4
        ? [
            {
              say:
                shape.name === "square"
                  ? "All four sides are the same length."
                  : "Two sides are long and two are short.",
            },
          ]
        : []),
      { say: `It is ${an(shape.name)}.` },
    ],
    // Every other shape is in the question itself, as long and as wide as it is there.
    ...(shape.sides === 1 && {
      visual: {
        kind: "labelled-diagram",
        params: { parts: ["no corners"], xs: [90], ys: [70], shape: "oval" },
      },
    }),
    ...(shape.sides === 3 && {
      visual: {
        kind: "labelled-diagram",
        params: {
          parts: ["corner 1", "corner 2", "corner 3"],
          xs: [50, 2, 98],
          ys: [98, 3, 3],
          shape: "triangle",
        },
      },
    }),
  });
  if (level === 0) {
    const spots = shapes.map(({ name, draw }, i) => {
      const x = 120 * (i % 2);
      const y = 100 * Math.floor(i / 2);
      return {
        stroke: draw([x + 60, y + 50], randInt(28, 42, random), 0, paints[i]!),
        spot: { id: name, x: x + 6, y: y + 4, w: 108, h: 92, says: `That is ${an(name)}.` },
      };
    });
    return tapPicture(
      `Tap the ${shape.name}.`,
      { w: 240, h: 200, draw: spots.map(({ stroke }) => stroke) },
      spots.map(({ spot }) => spot),
      shape.name,
      {
        hint:
          shape.sides === 1
            ? "It is round like a wheel."
            : shape.sides === 3
              ? "It has three corners."
              : shape.name === "square"
                ? "It has four sides, all the same."
                : "It looks like a door: two long sides and two short ones.",
        ...teaching,
      },
    );
  }
  const picture: Picture = {
    w: 160,
    h: 130,
    draw: [shape.draw([80, 65], randInt(40, 56, random), turn, paints[0]!)],
  };
  if (level === 1) {
    // A square is a rectangle too.
    const others = shapes.filter(
      ({ name }) => name !== shape.name && !(shape.name === "square" && name === "rectangle"),
    );
    const offered = known.filter((one) => one === shape || others.slice(0, 2).includes(one));
    const [first, second, third] = offered.map(({ name }) => an(name));
    return askPicture(
      // Names that a child cannot read yet can be heard in the question.
      `Is this ${first}, ${second} or ${third}?`,
      picture,
      shape.name,
      others
        .slice(0, 2)
        .map(({ name, sides }) => [
          name,
          sides === shape.sides
            ? "Look at the sides: are they all the same length?"
            : sides === 1
              ? "A circle is round and has no corners."
              : `${capitalise(an(name))} has ${sides} sides. Count these.`,
        ]),
      random,
      { hint: "Count the corners. The shape may be turned.", ...teaching },
    );
  }
  return askPicture(
    `How many ${pick(["corners", "sides"], random)} does this shape have?`,
    picture,
    String(shape.sides),
    [
      [String(shape.sides + 1), "You counted one of them twice. Mark where you start."],
      [String(shape.sides - 1), "One is missing. Mark where you start, and go all the way round."],
      [String(shape.sides + 2), "Go round slowly and touch each one once."],
    ],
    random,
    { hint: "Put a finger on the first one, then go round and count.", ...teaching },
  );
}

interface Solid {
  name: string;
  things: string[];
  /** The shape it leaves when it is dipped in paint and pressed on paper. */
  print: string;
  /** Which of the things stands on that shape and is small enough to press. */
  stamps: string[];
  rolls: string;
}

const SOLIDS: Solid[] = [
  {
    name: "sphere",
    things: ["tennis ball", "marble", "orange"],
    print: "just a dot",
    stamps: [],
    rolls: "It rolls every way and has no flat face.",
  },
  {
    name: "cube",
    things: ["dice", "sugar lump", "ice cube"],
    print: "square",
    stamps: ["dice", "sugar lump"],
    rolls: "It has 6 faces that are all the same square.",
  },
  {
    name: "cylinder",
    things: ["tin of beans", "drum", "candle"],
    print: "circle",
    stamps: ["tin of beans", "drum", "jam jar"],
    rolls: "It rolls on its side and has a circle at each end.",
  },
  {
    name: "cone",
    things: ["party hat", "funnel", "wizard's hat"],
    print: "circle",
    stamps: ["party hat"],
    rolls: "It has one point and one circle.",
  },
  {
    name: "cuboid",
    things: ["brick", "cereal box", "fridge"],
    print: "rectangle",
    stamps: ["brick", "cereal box", "matchbox"],
    rolls: "It has 6 faces, and not all of them are squares.",
  },
  {
    name: "pyramid",
    things: ["square tent with one pole"],
    print: "square",
    stamps: [],
    rolls: "Its sides are triangles that meet in one point.",
  },
];

const FLAT_OR_CURVED: Rule = {
  ruleId: "flat-or-curved",
  rule: "To name a solid shape, look at its faces: are they flat or curved, and what shape are they?",
  concept: "Flat faces let a solid stand still. Curved ones let it roll.",
};

function nameSolidShapes(level: Level, random: Random): MadeQuestion {
  const solids = shuffled(SOLIDS, random);
  const solid = solids[0]!;
  const thing = pick(solid.things, random);
  const steps = [
    { say: "Think of holding it. Which faces are flat, which are curved?" },
    { say: solid.rolls },
    { say: `So it is a ${solid.name}.` },
  ];
  const visual =
    solid.name === "cube" || solid.name === "cuboid"
      ? { kind: "net", params: { solid: solid.name } }
      : solid.name === "pyramid"
        ? { kind: "net", params: { solid: "square-pyramid" } }
        : {
            kind: "labelled-diagram",
            params: { parts: ["curved face"], xs: [85], ys: [75], shape: "oval" },
          };
  const teaching = taught({ ...FLAT_OR_CURVED, steps, visual });
  if (level === 0) {
    return choice(
      `What shape is ${an(thing)}?`,
      solid.name,
      solids.slice(1).map(({ name, rolls }) => [name, `Think of a ${name}. ${rolls}`]),
      random,
      { hint: "Would it roll or stand still? What shape is its bottom?", ...teaching },
    );
  }
  if (level === 1) {
    const four = solids.slice(0, 4);
    return matchPairs(
      "Match each thing to its shape.",
      four.map(({ name, things }) => [pick(things, random), name]),
      random,
      {
        hint: "Start with the one you are sure of.",
        ...taught({
          ...FLAT_OR_CURVED,
          steps: four.map(({ name, rolls }) => ({ say: `A ${name}: ${rolls.toLowerCase()}` })),
          visual,
        }),
      },
    );
  }
  if (random() < 0.5) {
    return choice(
      `${solid.rolls} What is it?`,
      solid.name,
      solids.slice(1).map(({ name, rolls }) => [name, `Not a ${name}. ${rolls}`]),
      random,
      { hint: `Think of ${an(thing)}.`, ...teaching },
    );
  }
  const stamp = solids.find(({ stamps }) => stamps.length > 0)!;
  const used = pick(stamp.stamps, random);
  return choice(
    `You dip the bottom of ${an(used)} in paint and press it on paper. What shape do you see?`,
    stamp.print,
    ["circle", "square", "rectangle", "triangle"]
      .filter((print) => print !== stamp.print)
      .map((print) => [
        print,
        print === "square" && stamp.print === "rectangle"
          ? "Two of its sides are longer than the others."
          : `The ${used} has no face that is a ${print}.`,
      ]),
    random,
    {
      hint: "Turn it over in your mind. What does the bottom look like?",
      ...taught({
        ...FLAT_OR_CURVED,
        steps: [
          { say: `The ${used} is a ${stamp.name}.` },
          { say: `The face at its bottom is a ${stamp.print}.` },
        ],
        visual:
          stamp.print === "circle"
            ? {
                kind: "labelled-diagram",
                params: { parts: ["this face: circle"], xs: [80], ys: [50], shape: "oval" },
              }
            : { kind: "net", params: { solid: stamp.name } },
      }),
    },
  );
}

const TURNS: Rule = {
  ruleId: "quarter-turns",
  rule: "A whole turn is 4 quarter turns. Clockwise goes the way the hands of a clock go.",
  concept: "After a whole turn you face the same way again, so 4 quarters bring you back.",
};

/** The places round a child, clockwise from the front. */
const ARROWS = ["⬆️", "➡️", "⬇️", "⬅️"];
const PLACES = ["the swings", "the slide", "the gate", "the pond", "the tree", "the sandpit"];
const WHO = ["a robot", "a penguin", "a toy soldier", "a guide dog", "a scarecrow"];

function turning(level: Level, random: Random): MadeQuestion {
  const places = shuffled(PLACES, random).slice(0, 4) as [string, string, string, string];
  const who = pick(WHO, random);
  const start = randInt(0, 3, random);
  const map = ARROWS.map((arrow, i) => `${arrow} ${places[i]}`).join("\n");
  const turn = (quarters: number, clockwise: boolean) =>
    `${["", "quarter", "half", "three-quarter"][quarters]} turn${quarters === 2 ? "" : clockwise ? " clockwise" : " anticlockwise"}`;
  const first = level === 0 ? randInt(1, 2, random) : randInt(1, 3, random);
  // Half a turn ends the same way round in both directions.
  const forward = level === 0 || first === 2 || random() < 0.5;
  const second = level === 2 ? randInt(1, 2, random) : 0;
  const quarters = (forward ? first : -first) + second;
  const at = (steps: number) => places[(((start + steps) % 4) + 4) % 4]!;
  const again = second === first && forward;
  const then = second > 0 ? `, then ${again ? "another" : "a"} ${turn(second, true)}` : "";
  const end = at(quarters);
  const name = who.replace(/^an? /, "");
  const mistakes = [
    [at(0), `That is where the ${name} looked before it turned.`],
    ...(second > 0
      ? ([
          [at(forward ? first : -first), "That is where it looks after the first turn only."],
        ] as const)
      : []),
    [at(second - (forward ? first : -first)), "You turned the wrong way. Think of a clock."],
    [at(quarters + 2), "That is the opposite way. Count the quarters one by one."],
    [at(quarters + 1), "You went one quarter turn too far."],
    [at(quarters - 1), "You stopped one quarter turn too early."],
  ] as const;
  return choice(
    `${map}\nIn the middle stands ${who}, looking at ${places[start]}. The ${name} makes a ${turn(first, forward)}${then}. What does it look at now?`,
    end,
    mistakes,
    random,
    {
      hint: "Stand up and try it yourself, one quarter turn at a time.",
      ...taught({
        ...TURNS,
        steps: [
          { say: `It starts by looking at ${places[start]}.` },
          {
            say: `${count(first, ["quarter", "quarters"])} ${forward ? "clockwise" : "anticlockwise"}: it looks at ${at(forward ? first : -first)}.`,
          },
          ...(second > 0
            ? [{ say: `${count(second, ["quarter", "quarters"])} more clockwise: ${end}.` }]
            : []),
        ],
        visual: {
          kind: "angle",
          params: { degrees: 90 * first, rotate: 90 },
          caption: `A ${["", "quarter", "half", "three-quarter"][first]} turn`,
        },
      }),
    },
  );
}

export const flatAndSolidShapes: Topic = {
  id: "shapes-around-us",
  title: "Shapes around us",
  year: 1,
  emoji: "🔺",
  intro: "Wheels, bricks, party hats: shapes are hiding everywhere. Go and find them!",
  skills: [
    {
      id: "flat-shapes",
      label: "Circles, triangles and squares",
      year: 0,
      emoji: "🔺",
      make: nameFlatShapes,
    },
    {
      id: "solid-shapes",
      label: "Solid shapes",
      year: 1,
      emoji: "🧱",
      needs: ["flat-shapes"],
      make: nameSolidShapes,
    },
    { id: "turns", label: "Turning round", year: 2, emoji: "🔄", make: turning },
  ],
};
