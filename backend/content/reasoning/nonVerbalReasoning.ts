import { pick, randInt, shuffled } from "../../../src/core/random.ts";
import type { ExamTeach, TeachStep, VisualSpec } from "../../../src/questions/types.ts";
import { taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import { pickOne, unlike, type WrongPick } from "./puzzles/pickOne.ts";
import {
  ARROW,
  aShape,
  CIRCLE,
  HANDED,
  look,
  mirrored,
  ROOMY,
  type Shape,
  shapeName,
} from "./puzzles/shapes.ts";
import {
  MIRROR,
  SAME_CHANGE,
  SAME_LINK,
  SAME_MEANING,
  TURN_OR_FLIP,
  WHOLE_MINUS_PART,
} from "./rules.ts";

/** What to look at, in the order in which it is quickest to see. */
function checklist(things: string[]): VisualSpec {
  return {
    kind: "cycle",
    params: { linear: true, stages: things },
    caption: "Check one thing at a time.",
  };
}

function plural(count: number, thing: string): string {
  return `${count} ${thing}${count === 1 ? "" : "s"}`;
}

/** Shapes without dots may be triangles too. */
const PLAIN = [3, 4, 5, 6, CIRCLE];

/** One thing that changes along a series, and the slips children make with the next term. */
interface Track {
  at: (place: number) => Shape;
  says: string;
  why: string;
  slips: (next: number) => WrongPick<Shape>[];
}

function dotsTrack(step: number, shown: number, random: Random): Track {
  const change = step * shown;
  const start =
    step > 0 ? randInt(1, Math.max(1, 6 - change), random) : randInt(1 - change, 6, random);
  const dots = (place: number) => start + step * place;
  const way = step > 0 ? "more" : "fewer";
  const size = Math.abs(step);
  return {
    at: (place) => ({ dots: dots(place) }),
    says: `Count the dots: ${Array.from({ length: shown }, (_, i) => dots(i)).join(", ")}.`,
    why: `There ${size === 1 ? "is" : "are"} ${plural(size, "dot")} ${way} each time, so ${dots(shown)} comes next.`,
    slips: (next) => [
      [{ dots: dots(next - 1) }, `Count the dots again. Each shape has ${size} ${way}.`],
      [
        { dots: dots(next) + Math.sign(step) },
        `The dots change by ${size} each time. You went one dot too far.`,
      ],
      [
        { dots: dots(next - 2) },
        "The number of dots keeps going the same way. It does not go back.",
      ],
    ],
  };
}

function sidesTrack(step: 1 | -1, fewest: 3 | 4, random: Random): Track {
  const start = step > 0 ? randInt(fewest, 4, random) : randInt(fewest + 4, 8, random);
  const sides = (place: number) => start + step * place;
  return {
    at: (place) => ({ sides: sides(place) }),
    says: `Count the sides: ${[0, 1, 2, 3].map(sides).join(", ")}.`,
    why: `Each shape has one side ${step > 0 ? "more" : "fewer"}, so ${aShape(sides(4))} comes next, with ${sides(4)} sides.`,
    slips: (next) => [
      [{ sides: sides(next - 1) }, "Count the sides of the last shape, then take the next step."],
      [
        { sides: sides(next - 2) },
        "The number of sides keeps going the same way. It does not go back.",
      ],
    ],
  };
}

function fillTrack(random: Random): Track {
  const first = random() < 0.5 ? 0 : 1;
  const fill = (place: number) => ((place + first) % 2 === 0 ? "solid" : "outline");
  return {
    at: (place) => ({ fill: fill(place) }),
    says: "Look at the shading: the shapes take turns, filled and empty.",
    why: `So the next one is ${fill(4) === "solid" ? "filled" : "empty"}.`,
    slips: (next) => [
      [{ fill: fill(next + 1) }, "Look at the shading. Filled and empty take turns."],
    ],
  };
}

function shapesTrack(length: 2 | 3, shapes: readonly number[], random: Random): Track {
  const cycle = shuffled(shapes, random).slice(0, length + 1);
  const sides = (place: number) => cycle[place % length] as number;
  const names = cycle.slice(0, length).map(shapeName).join(", ");
  return {
    at: (place) => ({ sides: sides(place) }),
    says: `Say the shapes aloud: ${names}, then ${shapeName(sides(0))} again.`,
    why: `The same ${length} shapes keep coming round, so the next one is ${aShape(sides(4))}.`,
    slips: (next) => [
      [{ sides: sides(next + 1) }, "Say the names of the shapes in order and listen for the beat."],
      [{ sides: sides(next + 2) }, "Start from the first shape and see where it comes back."],
      [{ sides: cycle[length] }, "This shape is not in the pattern at all."],
    ],
  };
}

function turnTrack(angle: 45 | 90, random: Random): Track {
  const step = random() < 0.5 ? angle : -angle;
  const start = 90 * randInt(0, 3, random);
  const rot = (place: number) => (((start + step * place) % 360) + 360) % 360;
  const way = step > 0 ? "clockwise" : "anticlockwise";
  const turn = angle === 90 ? "a quarter turn" : "half of a quarter turn";
  return {
    at: (place) => ({ kind: "poly", points: ARROW, rot: rot(place) }),
    says: `Follow the tip of the arrow: it makes ${turn} ${way} each time.`,
    why: `Make one more ${way} turn of the same size from the last arrow.`,
    slips: (next) => [
      [{ rot: rot(next - 1) }, `The arrow has not turned. It makes ${turn} each time.`],
      [{ rot: rot(next + 1) }, "That is one turn too many."],
      [{ rot: rot(next + 2) }, `Turn ${way}, and only by ${turn}.`],
    ],
  };
}

interface SeriesNotes {
  hint: string;
  shown?: number;
  exam?: ExamTeach;
}

/** A row of shapes in which every track changes by its own rule, and `still` never changes. */
function series(tracks: Track[], still: Shape, random: Random, notes: SeriesNotes): MadeQuestion {
  const shown = notes.shown ?? 4;
  const at = (place: number): Shape =>
    Object.assign({}, still, ...tracks.map((track) => track.at(place)));
  const right = at(shown);
  const slips = tracks.map((track) => track.slips(shown));
  const nothingRight: Shape = Object.assign({}, right, ...slips.map((list) => list[0]?.[0]));
  const wrong: WrongPick<Shape>[] = [
    // One slip of every track first, so that no single change gives the answer away.
    ...slips.flatMap((list) => list.slice(0, 1)),
    [nothingRight, "More than one thing changes here. Check each of them."],
    ...slips.flatMap((list) => list.slice(1)),
    [
      { fill: right.fill === "solid" ? "outline" : "solid" },
      "The shading does not change in this series.",
    ],
  ];
  return pickOne(
    "shape-series",
    "Which shape comes next?",
    right,
    unlike(
      right,
      wrong.map(([slip, says]) => [{ ...right, ...slip }, says]),
      look,
    ),
    random,
    {
      payload: { sequence: Array.from({ length: shown }, (_, place) => at(place)) },
      hint: notes.hint,
      ...taught({
        steps: tracks.map(({ says, why }) => ({ say: says, why })),
        ...SAME_CHANGE,
        concept:
          "A series follows a rule that never stops. If the rule fits every step you can see, it gives the next step too.",
        visual: checklist(["Shape", "Shading", "Dots", "Turning"]),
        exam: notes.exam,
      }),
    },
  );
}

function oneChange(level: Level, random: Random): MadeQuestion {
  const notes = { hint: "Put your finger on each shape in turn and say what is new." };
  const fill = pick(["solid", "outline"] as const, random);
  const shape = { sides: pick(ROOMY, random), fill };
  if (level === 0) {
    return random() < 0.5
      ? series([dotsTrack(1, 4, random)], shape, random, notes)
      : series([shapesTrack(2, PLAIN, random)], { fill }, random, notes);
  }
  if (level === 1) {
    return random() < 0.5
      ? series([turnTrack(90, random)], { fill }, random, notes)
      : series([dotsTrack(-1, 4, random)], shape, random, notes);
  }
  const kind = randInt(0, 3, random);
  if (kind === 0) {
    return series([dotsTrack(2, 3, random)], shape, random, { ...notes, shown: 3 });
  }
  if (kind === 1) return series([turnTrack(45, random)], { fill }, random, notes);
  if (kind === 2) return series([shapesTrack(3, PLAIN, random)], { fill }, random, notes);
  return series([sidesTrack(pick([1, -1] as const, random), 3, random)], { fill }, random, notes);
}

function severalChanges(level: Level, random: Random): MadeQuestion {
  const notes: SeriesNotes = {
    hint: "Follow one thing at a time: first the shape, then the shading, then the dots.",
    exam: {
      archetype: "Series with several rules at once",
      trap: "Stopping after the first rule. Two or three options usually fit that one.",
      check: "Test your choice against every rule, not only the one you saw first.",
      marks: 1,
    },
  };
  const upOrDown = pick([1, -1] as const, random);
  if (level === 0) {
    const still = { sides: pick(ROOMY, random) };
    return series([dotsTrack(upOrDown, 4, random), fillTrack(random)], still, random, notes);
  }
  if (level === 1) {
    const kind = randInt(0, 2, random);
    if (kind === 0) {
      return series([turnTrack(90, random), fillTrack(random)], {}, random, notes);
    }
    if (kind === 1)
      return series([sidesTrack(upOrDown, 3, random), fillTrack(random)], {}, random, notes);
    const tracks = [
      shapesTrack(pick([2, 3] as const, random), ROOMY, random),
      dotsTrack(upOrDown, 4, random),
    ];
    return series(tracks, { fill: "outline" }, random, notes);
  }
  const tracks = [
    random() < 0.5 ? sidesTrack(upOrDown, 4, random) : shapesTrack(3, ROOMY, random),
    dotsTrack(pick([1, -1], random), 4, random),
    fillTrack(random),
  ];
  return series(tracks, {}, random, notes);
}

/** Four shapes that share something and one that does not; nothing else singles one out. */
interface OddPuzzle {
  keepers: Shape[];
  odd: Shape;
  /** What the four have in common, after "Four shapes …". */
  share: string;
  /** How the odd one differs, after "The odd one …". */
  differs: string;
}

function oddPuzzle(level: Level, random: Random): OddPuzzle {
  const [common = 4, last = 5] = shuffled(ROOMY, random);
  const [lone, ...rest] = shuffled([...ROOMY, 8], random);
  const fill = pick(["solid", "outline"] as const, random);
  const other = fill === "solid" ? "outline" : "solid";
  const shading = { solid: "filled in", outline: "empty inside" };
  const kind = randInt(0, 1, random);
  if (level === 0 && kind === 0) {
    return {
      keepers: rest.map((sides) => ({ sides, fill })),
      odd: { sides: lone, fill: other },
      share: `are ${shading[fill]}`,
      differs: `is ${shading[other]}`,
    };
  }
  if (level === 0) {
    const dots = randInt(2, 4, random);
    const stray = dots + pick([1, -1], random);
    return {
      keepers: rest.map((sides) => ({ sides, fill, dots })),
      odd: { sides: lone, fill, dots: stray },
      share: `have ${dots} dots`,
      differs: `has ${plural(stray, "dot")}`,
    };
  }
  if (level === 1 && kind === 0) {
    // All dots differ and both shadings stand at least twice, so only the shape tells.
    const dots = shuffled([1, 2, 3, 4, 5], random);
    const fills = [fill, fill, other, other, fill] as const;
    const shapes = dots.map(
      (n, i): Shape => ({ sides: i ? common : last, dots: n, fill: fills[i] }),
    );
    return {
      keepers: shapes.slice(1),
      odd: shapes[0] as Shape,
      share: `are ${shapeName(common)}s, whatever their dots and shading`,
      differs: `is ${aShape(last)}`,
    };
  }
  if (level === 1) {
    const even = random() < 0.5;
    const stray = even ? pick([3, 5, 7], random) : pick([2, 4, 6], random);
    return {
      keepers: (even ? [2, 4, 6, 8] : [1, 3, 5, 7]).map((dots) => ({ sides: last, dots, fill })),
      odd: { sides: last, dots: stray, fill },
      share: `have an ${even ? "even" : "odd"} number of dots`,
      differs: `has ${stray} dots, which is an ${even ? "odd" : "even"} number`,
    };
  }
  const fewer = randInt(0, 1, random);
  const stray = randInt(1, 4, random);
  const strayDots = pick([1, 2], random);
  const shapes = [0, 1, 2, 3, 4].map((i): Shape => {
    const sides = 3 + fewer + i;
    return { sides, dots: i === stray ? strayDots : sides - fewer, fill };
  });
  return {
    keepers: shapes.filter((_, i) => i !== stray),
    odd: shapes[stray] as Shape,
    share: fewer ? "have one dot fewer than they have sides" : "have as many dots as sides",
    differs: `has ${shapes[stray]?.sides} sides and ${plural(strayDots, "dot")}`,
  };
}

function oddOneOut(level: Level, random: Random): MadeQuestion {
  const { keepers, odd, share, differs } = oddPuzzle(level, random);
  return pickOne(
    "shape-odd",
    "Which shape is the odd one out?",
    odd,
    keepers.map((shape) => [shape, `Four shapes ${share}. This is one of the four.`]),
    random,
    {
      hint: "Find something that four of the shapes have in common.",
      ...taught({
        steps: [
          { say: "Look for what most of the shapes share.", why: `Four shapes ${share}.` },
          { say: "Find the one that does not.", why: `The odd one ${differs}.` },
        ],
        rule: "Four shapes share something. The odd one out is the shape that does not.",
        ruleId: "four-share-one-breaks",
        concept:
          "Shapes can differ in many ways that do not matter. Only something that four of them share can make the fifth one odd.",
        visual: checklist(["Shape", "Shading", "Dots", "Dots and sides"]),
        exam: {
          archetype: "Odd one out among five shapes",
          trap: "Choosing a shape because it looks unusual, without anything that the other four share.",
          check: "Say aloud what four of them share, and test it on each of the four.",
          marks: 1,
        },
      }),
    },
  );
}

function analogy(level: Level, random: Random): MadeQuestion {
  const [first = 4, second = 5] = shuffled(ROOMY, random);
  const turning = level > 0 && random() < 0.5;
  const from: Shape = turning
    ? { kind: "poly", fill: "outline", rot: 90 * randInt(0, 3, random) }
    : { fill: pick(["solid", "outline"], random), dots: randInt(1, 3, random) };
  const angle = pick([90, -90], random);
  const extra = randInt(1, 2, random);
  const flipped = from.fill === "solid" ? "outline" : "solid";
  const changes: { to: Shape; says: string; miss: string }[] = [];
  if (turning) {
    changes.push({
      to: { rot: (from.rot ?? 0) + angle },
      says: `It makes a quarter turn ${angle > 0 ? "clockwise" : "anticlockwise"}.`,
      miss: "The first shape turns. Turn this one in the same way.",
    });
  }
  if (!turning && (level > 0 || random() < 0.5)) {
    changes.push({
      to: { dots: (from.dots ?? 0) + extra },
      says: `It gets ${plural(extra, "more dot")}.`,
      miss: "Count the dots in the top row, before and after the change.",
    });
  }
  if (level === 2 || changes.length === 0 || (level === 1 && random() < 0.5)) {
    changes.push({
      to: { fill: flipped },
      says: `It becomes ${flipped === "solid" ? "filled in" : "empty inside"}.`,
      miss: "Look at the shading in the top row, before and after the change.",
    });
  }
  const top: Shape = turning ? { points: ARROW } : { sides: first };
  const bottom: Shape = turning ? { points: pick(HANDED, random) } : { sides: second };
  const after: Shape = Object.assign({}, from, ...changes.map((change) => change.to));
  const right = { ...after, ...bottom };
  const wrong: WrongPick<Shape>[] = [
    ...changes.map(
      (change): WrongPick<Shape> => [
        {
          ...right,
          ...Object.fromEntries(
            Object.keys(change.to).map((key) => [key, from[key as keyof Shape]]),
          ),
        },
        change.miss,
      ],
    ),
    [{ ...after, ...top }, "That is the changed shape of the top row. Change the lower shape."],
    [{ ...from, ...bottom }, "Nothing has changed here yet. Make the change of the top row."],
    [
      { ...right, fill: right.fill === "solid" ? "outline" : "solid" },
      "Compare the shading before and after in the top row.",
    ],
    turning
      ? [{ ...right, rot: (right.rot ?? 0) + 180 }, "It turned the other way in the top row."]
      : [{ ...right, dots: (right.dots ?? 0) + 1 }, "Count the dots in the top row once more."],
  ];
  return pickOne(
    "shape-matrix",
    "The top row shows a change. Make the same change in the bottom row. Which shape goes in the empty box?",
    right,
    unlike(right, wrong, look),
    random,
    {
      payload: {
        grid: [
          [
            { ...from, ...top },
            { ...after, ...top },
          ],
          [{ ...from, ...bottom }, null],
        ],
      },
      hint: "Say what happens to the first shape, as if you were telling a friend on the phone.",
      ...taught({
        steps: [
          { say: `Say what happens in the top row. ${changes.map((c) => c.says).join(" ")}` },
          {
            say: "Do exactly the same to the lower shape.",
            why: "The kind of shape stays as it is; only what changed above may change below.",
          },
        ],
        ...SAME_LINK,
        concept: "The change is what the two rows share, not the shapes themselves.",
        visual: checklist(["First shape", "What changes?", "New shape", "Same change"]),
      }),
    },
  );
}

function matrix(level: Level, random: Random): MadeQuestion {
  const size = level === 0 ? 2 : 3;
  const shapes = shuffled(ROOMY, random);
  const firstDots = randInt(1, 3, random);
  const fill = pick(["solid", "outline"] as const, random);
  const diagonal = level === 2;
  const cell = (row: number, column: number): Shape => ({
    sides: shapes[diagonal ? (row + column) % 3 : column],
    dots: firstDots + (diagonal ? (row + 2 * column) % 3 : row),
    fill,
  });
  const row = randInt(0, size - 1, random);
  const column = randInt(0, size - 1, random);
  const right = cell(row, column);
  const otherSides = shapes[(shapes.indexOf(right.sides as number) + 1) % size];
  const otherDots = firstDots + (((right.dots ?? 0) - firstDots + 1) % size);
  const grid = Array.from({ length: size }, (_, r) =>
    Array.from({ length: size }, (_, c) => (r === row && c === column ? null : cell(r, c))),
  );
  const rowShapes = diagonal
    ? "Each row has every shape once. See which shape its row still needs."
    : "Look down the columns: each column has one kind of shape.";
  const rowDots = diagonal
    ? "Each row also has every number of dots once. See which number is missing."
    : "Look along the rows: each row has one number of dots.";
  return pickOne(
    "shape-matrix",
    "Which shape belongs in the empty box?",
    right,
    [
      [{ ...right, dots: otherDots }, rowDots],
      [{ ...right, sides: otherSides }, rowShapes],
      [{ ...right, sides: otherSides, dots: otherDots }, "Check both the shape and the dots."],
    ],
    random,
    {
      payload: { grid },
      hint: "Look along the rows first. Then look down the columns.",
      ...taught({
        steps: [
          { say: rowShapes, why: `So the empty box needs a ${shapeName(right.sides as number)}.` },
          { say: rowDots, why: `So it needs ${plural(right.dots as number, "dot")}.` },
        ],
        rule: "Find one rule for the rows and one for the columns. The missing shape keeps both.",
        ruleId: "rows-and-columns",
        concept:
          "A grid works like a times table: where a row and a column meet, both of their rules hold.",
        visual: checklist(["Rows", "Columns", "Both rules", "Choose"]),
        exam: {
          archetype: "Missing cell of a grid",
          trap: "Using the rule of the row and forgetting the column.",
          check: "Cover the options, describe the missing shape in words, then look for it.",
          marks: 1,
        },
      }),
    },
  );
}

function shapeCode(level: Level, random: Random): MadeQuestion {
  const letters = shuffled([..."ABCDFGHJKLMNPRSTVWXYZ"], random);
  const fills = shuffled(["solid", "outline"] as const, random);
  const dots = shuffled([1, 2, 3, 4], random);
  const sides = shuffled(ROOMY, random);
  // Each row lists which shape, shading and number of dots a key has. No two columns go the same
  // way, so a child can tell which letter stands for what.
  const keys =
    level === 0
      ? [
          [0, 0],
          [1, 0],
          [0, 1],
        ]
      : level === 1
        ? [
            [0, 0],
            [1, 0],
            [2, 1],
            [0, 1],
          ]
        : [
            [0, 0, 0],
            [1, 0, 1],
            [0, 1, 1],
            [1, 1, 0],
          ];
  const target = pick(
    level === 0
      ? [[1, 1]]
      : level === 1
        ? [
            [1, 1],
            [2, 0],
          ]
        : [
            [0, 0, 1],
            [0, 1, 0],
            [1, 0, 0],
            [1, 1, 1],
          ],
    random,
  );
  const shapeOf = (row: number[]): Shape => ({
    sides: sides[row[0] ?? 0],
    fill: fills[row[1] ?? 0],
    ...(row.length > 2 ? { dots: dots[row[2] ?? 0] } : {}),
  });
  const codeOf = (row: number[]) => row.map((value, i) => letters[3 * i + value]).join("");
  const stands = ["shape", "shading", "number of dots"];
  const places = ["first", "second", "third"];
  const wrong = target.flatMap((value, i): WrongPick<string>[] => {
    const others = [0, 1, 2].filter((n) => n !== value && keys.some((key) => key[i] === n));
    return others.map((n) => [
      codeOf(target.map((kept, j) => (i === j ? n : kept))),
      `Check the ${places[i]} letter: it stands for the ${stands[i]}.`,
    ]);
  });
  const right = codeOf(target);
  return pickOne(
    "shape-code",
    "Each letter of a code tells one thing about its shape. Work out what the letters mean.",
    right,
    unlike(right, [
      ...wrong,
      [[...right].reverse().join(""), "These are the right letters in the wrong order."],
    ]),
    random,
    {
      payload: {
        keys: keys.map((row) => ({ spec: shapeOf(row), code: codeOf(row) })),
        target: shapeOf(target),
      },
      hint: "Find two shapes whose codes share a letter. What do these shapes have in common?",
      ...taught({
        steps: target.map((value, i): TeachStep => {
          const same = keys.filter((key) => key[i] === value);
          return {
            say: `The ${places[i]} letter stands for the ${stands[i]}. Find a shape with the same ${stands[i]} as the new one: its ${places[i]} letter is ${codeOf(same[0] as number[])[i]}.`,
          };
        }),
        ...SAME_MEANING,
        concept:
          "A code is a short description. Comparing two shapes that differ in only one way shows which letter tells about it.",
        visual: checklist(["Same letter?", "Same what?", "Next letter", "Build code"]),
        exam: {
          archetype: "Codes for shapes",
          trap: "Guessing what a letter means from one shape alone.",
          check: "Read your code back: does each letter fit every shape that carries it?",
          marks: 1,
        },
      }),
    },
  );
}

const TURNS = [
  { angle: 90, name: "a quarter turn clockwise" },
  { angle: -90, name: "a quarter turn anticlockwise" },
  { angle: 180, name: "a half turn" },
  { angle: 45, name: "half of a quarter turn clockwise" },
  { angle: -45, name: "half of a quarter turn anticlockwise" },
];

function rotation(level: Level, random: Random): MadeQuestion {
  const turn = pick(
    level === 0 ? TURNS.slice(0, 1) : level === 1 ? TURNS.slice(1, 3) : TURNS.slice(3),
    random,
  );
  const start: Shape = {
    kind: "poly",
    points: pick(HANDED, random),
    fill: pick(["solid", "outline"], random),
    rot: level === 0 ? 0 : 90 * randInt(0, 3, random),
  };
  const turned = (angle: number): Shape => ({ ...start, rot: (start.rot ?? 0) + angle });
  const right = turned(turn.angle);
  return pickOne(
    "shape-matrix",
    `The shape makes ${turn.name}. Which picture shows it afterwards?`,
    right,
    unlike(
      right,
      [
        [turned(-turn.angle), "It has turned by the right amount, but the wrong way round."],
        [mirrored(right), "This is a mirror image. A turn never flips a shape over."],
        [turned(180), "This is a half turn. Look again at how far the shape should go."],
        [turned(90), "This is a quarter turn clockwise."],
        [turned(-90), "This is a quarter turn anticlockwise."],
      ],
      look,
    ),
    random,
    {
      payload: { grid: [[start, null]] },
      hint: "Turn your head, or the page, instead of the shape.",
      ...taught({
        steps: [
          { say: "Choose one part that is easy to follow, such as a tip or a corner." },
          {
            say: `Move that part through ${turn.name}.`,
            why: "Clockwise is the way the hands of a clock go. A quarter turn takes 12 to 3.",
          },
          { say: "Check that the rest of the shape has come along without being flipped." },
        ],
        ...TURN_OR_FLIP,
        concept:
          "Turning a card on the table keeps its face up. Turning it over shows the mirror image, and no turn on the table brings that back.",
        visual: {
          kind: "angle",
          params: { degrees: Math.abs(turn.angle), label: "How far it turns" },
        },
      }),
    },
  );
}

function reflection(level: Level, random: Random): MadeQuestion {
  const below = level === 2;
  const start: Shape = {
    kind: "poly",
    points: pick(HANDED, random),
    fill: pick(["solid", "outline"], random),
    rot: level === 0 ? 0 : 90 * randInt(level === 1 ? 1 : 0, 3, random),
  };
  const beside = mirrored(start);
  const upsideDown: Shape = { ...beside, rot: (beside.rot ?? 0) + 180 };
  const [right, other] = below ? [upsideDown, beside] : [beside, upsideDown];
  return pickOne(
    "shape-matrix",
    below
      ? "A mirror lies flat between the two boxes, like still water. What does the shape look like in it?"
      : "A mirror stands upright between the two boxes. What does the shape look like in it?",
    right,
    unlike(
      right,
      [
        [start, "This is the shape itself. A mirror swaps the side that is nearer to it."],
        [{ ...start, rot: (start.rot ?? 0) + 180 }, "This shape has been turned, not reflected."],
        [other, `This is the picture in a mirror ${below ? "beside" : "below"} the shape.`],
      ],
      look,
    ),
    random,
    {
      payload: { grid: below ? [[start], [null]] : [[start, null]] },
      hint: "The part that is nearest to the mirror stays nearest to the mirror.",
      ...taught({
        steps: [
          { say: "Find the part of the shape that is nearest to the mirror." },
          {
            say: "In the mirror this part is nearest too, so it faces the shape.",
            why: below
              ? "With a mirror below, top and bottom change places; left and right stay."
              : "With a mirror beside it, left and right change places; top and bottom stay.",
          },
        ],
        ...MIRROR,
        concept:
          "Fold the page along the mirror: the shape and its reflection land exactly on each other.",
        visual: checklist(["Mirror line", "Nearest part", "Same distance", "Swap sides"]),
      }),
    },
  );
}

function flippedOne(level: Level, random: Random): MadeQuestion {
  const shape: Shape = {
    kind: "poly",
    points: HANDED[level === 0 ? randInt(0, 1, random) : randInt(0, HANDED.length - 1, random)],
    fill: pick(["solid", "outline"], random),
  };
  const turns = shuffled(
    level === 2 ? [0, 45, 90, 135, 180, 225, 270, 315] : [0, 90, 180, 270],
    random,
  );
  const odd = mirrored({ ...shape, rot: -(turns[level === 2 ? 4 : 0] as number) });
  return pickOne(
    "shape-odd",
    "Four of these are the same shape, only turned. Which one has been flipped over?",
    odd,
    turns
      .slice(0, 4)
      .map((rot) => [{ ...shape, rot }, "This one can be turned until it matches three others."]),
    random,
    {
      hint: "Turn each shape in your head until it stands upright.",
      ...taught({
        steps: [
          { say: "Turn one shape in your head until it stands upright, and remember it." },
          { say: "Do the same with the next one. Does it match?" },
          {
            say: "The flipped one faces the other way when it stands upright.",
            why: "No turn can undo a flip.",
          },
        ],
        ...TURN_OR_FLIP,
        concept:
          "Your left hand turned round is still a left hand. Only a mirror makes it look like the right one.",
        visual: checklist(["Stand it up", "Compare", "Next shape", "Find the flip"]),
        exam: {
          archetype: "Turned or flipped",
          trap: "Choosing a shape because it lies at an unusual angle.",
          check: "Name the way the upright shape faces, left or right, for every option.",
          marks: 1,
        },
      }),
    },
  );
}

type Hole = readonly [row: number, column: number];

function foldAndPunch(level: Level, random: Random): MadeQuestion {
  const size = 4;
  const foldAxes = level === 2 ? ["v", "h"] : [pick(["v", "h"], random)];
  const [across, down] = [foldAxes.includes("v"), foldAxes.includes("h")];
  const rows = down ? size / 2 : size;
  const cols = across ? size / 2 : size;
  const cells = Array.from(
    { length: rows * cols },
    (_, i): Hole => [Math.floor(i / cols), i % cols],
  );
  const punches = shuffled(cells, random).slice(
    0,
    level === 1 ? 2 : level === 2 ? randInt(1, 2, random) : 1,
  );

  const sheet = (holes: Hole[]) =>
    Array.from({ length: size }, (_, r) =>
      Array.from({ length: size }, (_, c) => holes.some((hole) => hole[0] === r && hole[1] === c)),
    );
  const openAcross = (holes: Hole[]) => [
    ...holes,
    ...holes.map(([r, c]): Hole => [r, size - 1 - c]),
  ];
  const openDown = (holes: Hole[]) => [...holes, ...holes.map(([r, c]): Hole => [size - 1 - r, c])];
  const slid = punches.flatMap(([r, c]): Hole[] => [
    [r, c],
    ...(across ? [[r, c + cols] as const] : []),
    ...(down ? [[r + rows, c] as const] : []),
    ...(across && down ? [[r + rows, c + cols] as const] : []),
  ]);
  const opened = (down ? openDown : (h: Hole[]) => h)(across ? openAcross(punches) : punches);
  const right = sheet(opened);
  const wrongFold = across ? openDown(punches) : openAcross(punches);
  const says = [
    ...(across ? ["its right half is folded over onto its left half"] : []),
    ...(down ? ["its bottom half is folded up onto its top half"] : []),
  ].join(", then ");
  return pickOne(
    "fold-punch",
    `A square sheet is folded: ${says}. Then it is punched. Where are the holes when it is opened again?`,
    right,
    unlike(right, [
      [
        sheet(slid),
        "These holes have been copied across. Unfolding works like a mirror: near the fold stays near the fold.",
      ],
      [
        sheet(wrongFold),
        level === 2
          ? "You opened only one fold. There are two."
          : "You opened the sheet along the wrong line.",
      ],
      [sheet(punches), "The punch goes through every layer, so there are more holes than this."],
      [
        sheet(openAcross(openDown(punches))),
        "That would need two folds. This sheet was folded only once.",
      ],
      [sheet(opened.slice(1)), "One hole is missing. Count the layers."],
    ]),
    random,
    {
      payload: { g: size, foldAxes, folded: { rows, cols, punches } },
      hint: "Open the sheet in your head one fold at a time. Each fold line is a mirror.",
      ...taught({
        steps: [
          {
            say: `Count the layers: ${level === 2 ? "two folds make four layers" : "one fold makes two layers"}.`,
            expr: `${plural(punches.length, "punch").replace("punchs", "punches")} × ${level === 2 ? 4 : 2} layers`,
            value: opened.length,
            valueText: `${opened.length} holes`,
          },
          {
            say: "Open one fold at a time and mirror every hole in the fold line.",
            why: "A hole next to the fold has its partner next to the fold on the other side.",
          },
        ],
        ...MIRROR,
        concept:
          "The punch goes through all layers at one spot. Opening the paper moves these spots apart, equally far from the fold.",
        visual: checklist(["Count layers", "Open a fold", "Mirror holes", "Next fold"]),
        exam: {
          archetype: "Fold and punch",
          trap: "Copying the holes across instead of mirroring them.",
          check: "Count first: punches times layers gives the number of holes.",
          marks: 1,
        },
      }),
    },
  );
}

/** Stacks that never grow towards the viewer, so that no stack hides behind another. */
function stacks(level: Level, random: Random): number[][] {
  const [rows, cols, top] = (
    [
      [2, 3, 2],
      [2, 3, 3],
      [3, 3, 3],
    ] as const
  )[level];
  const heights: number[][] = [];
  for (let r = 0; r < rows; r++) {
    const row: number[] = [];
    for (let c = 0; c < cols; c++) {
      const most = Math.min(heights[r - 1]?.[c] ?? top, row[c - 1] ?? top);
      row.push(r + c === 0 ? top : Math.max(r + c < 2 ? 1 : 0, most - randInt(0, 1, random)));
    }
    heights.push(row);
  }
  return heights;
}

function seenCubes(heights: number[][]): number {
  let seen = 0;
  heights.forEach((row, r) => {
    row.forEach((height, c) => {
      const hidden = Math.min(heights[r + 1]?.[c] ?? 0, row[c + 1] ?? 0, height - 1);
      seen += height - Math.max(0, hidden);
    });
  });
  return seen;
}

/** An option says what it counts: a bare 3 could also be the third option. */
function cubes(count: number): string {
  return count === 1 ? "1 cube" : `${count} cubes`;
}

function cubeCount(level: Level, random: Random): MadeQuestion {
  const heights = stacks(level, random);
  const stackList = heights.flat().filter((height) => height > 0);
  const total = stackList.reduce((sum, height) => sum + height, 0);
  const seen = seenCubes(heights);
  const top = Math.max(...stackList);
  const layers = Array.from({ length: top }, (_, z) => stackList.filter((h) => h > z).length);
  return pickOne(
    "cube-count",
    "How many cubes are there altogether? Every cube that is not on the ground rests on another one.",
    cubes(total),
    unlike(cubes(total), [
      [
        cubes(seen),
        "You counted the cubes you can see. Some cubes are hidden under or behind others.",
      ],
      [
        cubes(stackList.length),
        "That is the number of stacks. Some stacks are more than one cube high.",
      ],
      [cubes(total + 1), "Nearly. Count each stack once and add them up."],
      [cubes(total - 1), "Nearly. One cube is still missing."],
      [cubes(total + 2), "That is too many. Count the cubes one layer at a time."],
    ]),
    random,
    {
      payload: { heights },
      hint: "Count one stack at a time. What must be under the top cube?",
      ...taught({
        steps: [
          {
            say: "Count the cubes layer by layer, from the ground up.",
            expr: layers.join(" + "),
            value: total,
            why: "Each layer has one cube for every stack that is at least that high.",
          },
        ],
        rule: "Count layer by layer: a cube you cannot see still holds up the one above it.",
        ruleId: "count-by-layers",
        concept: "Cubes cannot float, so the height of a stack tells how many cubes are in it.",
        visual: {
          kind: "graph",
          params: {
            kind: "bar",
            xs: layers.map((_, z) => z + 1),
            ys: layers,
            categories: layers.map((_, z) => `layer ${z + 1}`),
            yLabel: "cubes",
            title: "Cubes in each layer",
          },
        },
      }),
    },
  );
}

function fillTheBox(level: Level, random: Random): MadeQuestion {
  const heights = stacks(level, random);
  const rows = heights.length;
  const cols = (heights[0] as number[]).length;
  const top = (heights[0] as number[])[0] as number;
  const there = heights.flat().reduce((sum, height) => sum + height, 0);
  const whole = rows * cols * top;
  const missing = whole - there;
  if (missing === 0) return fillTheBox(level, random);
  const gaps = rows * cols - heights.flat().filter((height) => height === top).length;
  return pickOne(
    "cube-count",
    `How many more cubes turn this into a solid block, ${cols} cubes wide, ${rows} cubes deep and ${top} cubes high?`,
    cubes(missing),
    unlike(cubes(missing), [
      [cubes(there), "That is how many cubes are there already."],
      [cubes(whole), "That is the whole block. Take away the cubes that are there already."],
      [cubes(gaps), "You filled one cube into each gap. Some gaps are deeper than that."],
      [cubes(missing + 1), "Nearly. Count the cubes that are there once more."],
      [
        cubes(missing + 2),
        "Count the cubes that are there once more: there are more than you think.",
      ],
    ]),
    random,
    {
      payload: { heights },
      hint: "How many cubes does the whole block have? How many are there already?",
      ...taught({
        steps: [
          {
            say: "Work out the whole block: width times depth times height.",
            expr: `${cols} × ${rows} × ${top}`,
            value: whole,
          },
          {
            say: "Count the cubes that are there.",
            expr: heights.flat().join(" + "),
            value: there,
          },
          { say: "The rest is missing.", expr: `${whole} − ${there}`, value: missing },
        ],
        ...WHOLE_MINUS_PART,
        concept: "Counting what is there is easier than counting empty space.",
        visual: {
          kind: "part-whole",
          params: { whole, parts: [there, missing], labels: ["there", "missing"], missing: 1 },
        },
        exam: {
          archetype: "Cubes needed to complete a block",
          trap: "Counting only the gaps that can be seen.",
          check: "Cubes there plus cubes missing must make the whole block.",
          marks: 1,
        },
      }),
    },
  );
}

export const nonVerbalReasoningStrand: Strand = {
  strand: "Non-verbal reasoning",
  topics: [
    {
      id: "non-verbal-series-and-sets",
      title: "Series and odd ones out",
      year: 4,
      emoji: "🔶",
      intro:
        "Shapes can follow rules, just as numbers do. Find the rule, and you know what comes next and what does not belong.",
      skills: [
        {
          id: "non-verbal-series-one-change",
          label: "Shape series: one change",
          year: 3,
          emoji: "➡️",
          make: oneChange,
        },
        {
          id: "non-verbal-odd-one-out",
          label: "Odd one out: shapes",
          year: 4,
          emoji: "🧐",
          needs: ["non-verbal-series-one-change"],
          make: oddOneOut,
        },
        {
          id: "non-verbal-series-several-changes",
          label: "Shape series: several changes",
          year: 5,
          emoji: "⏩",
          needs: ["non-verbal-series-one-change"],
          make: severalChanges,
        },
      ],
    },
    {
      id: "non-verbal-grids-and-codes",
      title: "Grids and shape codes",
      year: 5,
      emoji: "🔲",
      intro:
        "In a grid two rules meet in every box. In a code every letter tells one thing. Both give way when you take them one step at a time.",
      skills: [
        {
          id: "non-verbal-shape-analogies",
          label: "Shape pairs: the same change",
          year: 4,
          emoji: "🔁",
          needs: ["non-verbal-series-one-change"],
          make: analogy,
        },
        {
          id: "non-verbal-matrices",
          label: "Missing shape in a grid",
          year: 5,
          emoji: "🔳",
          needs: ["non-verbal-shape-analogies"],
          make: matrix,
        },
        {
          id: "non-verbal-shape-codes",
          label: "Codes for shapes",
          year: 5,
          emoji: "🔐",
          needs: ["non-verbal-odd-one-out"],
          make: shapeCode,
        },
      ],
    },
    {
      id: "non-verbal-turns-and-mirrors",
      title: "Turns and mirrors",
      year: 5,
      emoji: "🪞",
      intro:
        "Pilots, builders and designers turn things in their heads before they touch them. You can learn it too, one corner at a time.",
      skills: [
        {
          id: "non-verbal-rotation",
          label: "Turning shapes",
          year: 4,
          emoji: "🔄",
          make: rotation,
        },
        {
          id: "non-verbal-reflection",
          label: "Shapes in a mirror",
          year: 4,
          emoji: "🪞",
          make: reflection,
        },
        {
          id: "non-verbal-turned-or-flipped",
          label: "Turned or flipped?",
          year: 6,
          emoji: "🙃",
          needs: ["non-verbal-rotation", "non-verbal-reflection"],
          make: flippedOne,
        },
      ],
    },
    {
      id: "non-verbal-paper-and-cubes",
      title: "Folded paper and cubes",
      year: 5,
      emoji: "🧊",
      intro:
        "Some things are hidden: a hole behind a fold, a cube under a cube. Clear thinking finds them without looking.",
      skills: [
        {
          id: "non-verbal-counting-cubes",
          label: "Counting cubes in a stack",
          year: 3,
          emoji: "🧊",
          make: cubeCount,
        },
        {
          id: "non-verbal-fold-and-punch",
          label: "Folding and punching paper",
          year: 5,
          emoji: "📄",
          needs: ["non-verbal-reflection"],
          make: foldAndPunch,
        },
        {
          id: "non-verbal-completing-blocks",
          label: "Completing a block of cubes",
          year: 6,
          emoji: "📦",
          needs: ["non-verbal-counting-cubes"],
          make: fillTheBox,
        },
      ],
    },
  ],
};
