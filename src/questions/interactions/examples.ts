import type { QuestionRecord, QuestionResponse, QuestionType } from "../types.ts";

interface AnswerExample {
  question: QuestionRecord & { answer: string | number };
  right: QuestionResponse;
  /** A mistake that children make, or an answer that is only half done. */
  wrong: QuestionResponse;
}

const INK = "#1f2937";

/** A flower with its roots in the soil. */
const PLANT = [
  { t: "rect", x: 0, y: 0, w: 300, h: 150, fill: "#e0f2fe", stroke: "none" },
  { t: "rect", x: 0, y: 150, w: 300, h: 70, fill: "#d6b48a", stroke: "none" },
  { t: "line", x1: 150, y1: 152, x2: 150, y2: 70, stroke: "#15803d", w: 6 },
  { t: "ellipse", cx: 126, cy: 112, rx: 24, ry: 10, rot: 28, fill: "#4ade80", stroke: "#15803d" },
  {
    t: "path",
    d: "M150 152 L150 204 M150 162 L122 190 M150 162 L178 190",
    stroke: "#78350f",
    w: 4,
  },
  ...[0, 72, 144, 216, 288].map((degrees) => ({
    t: "circle",
    cx: Math.round(150 + 17 * Math.sin((degrees * Math.PI) / 180)),
    cy: Math.round(50 - 17 * Math.cos((degrees * Math.PI) / 180)),
    r: 12,
    fill: "#f9a8d4",
    stroke: "#be185d",
  })),
  { t: "circle", cx: 150, cy: 50, r: 10, fill: "#fde047", stroke: "#a16207" },
];

const COMPASS = [
  { t: "circle", cx: 120, cy: 110, r: 74, fill: "#fef9c3", stroke: "#a16207", w: 3 },
  { t: "line", x1: 120, y1: 50, x2: 120, y2: 170, stroke: "#a16207" },
  { t: "line", x1: 60, y1: 110, x2: 180, y2: 110, stroke: "#a16207" },
  { t: "poly", points: "120,44 110,74 130,74", fill: "#be123c", stroke: "#be123c" },
  { t: "text", x: 120, y: 26, s: "N", size: 22, stroke: INK },
];

/** A sheet of four by four cells with holes in some of them. */
function sheet(...holes: string[]): boolean[][] {
  return [0, 1, 2, 3].map((row) => [0, 1, 2, 3].map((column) => holes.includes(`${row}${column}`)));
}

/** One good question for every type, with answers to it. */
export const ANSWER_EXAMPLES: Record<QuestionType, AnswerExample> = {
  mcq: {
    question: {
      type: "mcq",
      question: "Which planet is closest to the Sun?",
      options: ["Venus", "Mercury", "Earth", "Mars"],
      answer: "Mercury",
      feedback: {
        Venus: "Venus is the hottest planet, but it is second in line.",
        Mars: "Mars is further from the Sun than we are.",
      },
      hint: "It is also the smallest planet.",
      workingSteps: ["From the Sun outwards: Mercury, Venus, Earth, Mars.", "Mercury comes first."],
    },
    right: "Mercury",
    wrong: "Venus",
  },
  numeric: {
    question: {
      type: "numeric",
      question: "A spider has 8 legs. How many legs do 6 spiders have?",
      options: ["14", "42", "48", "56"],
      answer: "48",
      feedback: {
        "14": "That is 8 + 6. Each of the 6 spiders brings 8 legs of its own.",
        "56": "That is 7 × 8: one spider too many.",
      },
      hint: "You know 5 × 8. Add one more spider.",
      workingSteps: ["5 spiders: 5 × 8 = 40", "One more spider: 40 + 8 = 48"],
    },
    right: "48",
    wrong: "14",
  },
  fill: {
    question: {
      type: "fill",
      question: "A young frog has a tail and lives under water. What is it called?",
      answer: "tadpole",
      accept: ["a tadpole", "tadpoles"],
      hint: "It starts with “tad”.",
      workingSteps: [
        "A frog lays eggs in water.",
        "A tadpole hatches from each egg. Later it grows legs and loses its tail.",
      ],
    },
    right: "tadpole",
    wrong: "fish",
  },
  "multi-select": {
    question: {
      type: "multi-select",
      question: "Which of these numbers are in the 3 times table?",
      payload: { options: ["9", "14", "21", "25", "30"] },
      answer: "21|30|9",
      hint: "Add the digits of a number. If the sum is in the 3 times table, so is the number.",
      workingSteps: [
        "9 = 3 × 3, 21 = 3 × 7 and 30 = 3 × 10",
        "14 and 25 cannot be shared by 3 without something left over.",
      ],
    },
    right: ["9", "21", "30"],
    wrong: ["9", "21"],
  },
  "drag-order": {
    question: {
      type: "drag-order",
      question: "Put the life of a butterfly in order.",
      payload: {
        items: ["caterpillar", "egg", "butterfly", "chrysalis"],
        leftLabel: "starts as",
        rightLabel: "ends as",
      },
      answer: "egg|caterpillar|chrysalis|butterfly",
      hint: "The caterpillar eats and eats. Then it rests inside a hard case.",
      workingSteps: [
        "A butterfly lays an egg, and a caterpillar hatches from it.",
        "The caterpillar turns into a chrysalis, and a butterfly comes out.",
      ],
    },
    right: ["egg", "caterpillar", "chrysalis", "butterfly"],
    wrong: ["egg", "caterpillar", "butterfly", "chrysalis"],
  },
  "number-line": {
    question: {
      type: "number-line",
      question: "Where is three quarters on this line?",
      payload: { min: 0, max: 1, step: 0.25 },
      answer: "0.75",
      hint: "The line from 0 to 1 is cut into four equal parts.",
      workingSteps: [
        "Four equal parts: each one is a quarter.",
        "Three quarters is three parts from 0. It is also written 0.75.",
      ],
    },
    right: 0.75,
    wrong: 0.25,
  },
  "point-plot": {
    question: {
      type: "point-plot",
      question: "A square has corners at (1, 1), (4, 1) and (4, 4). Plot the missing corner.",
      payload: {
        xMin: 0,
        xMax: 6,
        yMin: 0,
        yMax: 6,
        xStep: 1,
        yStep: 1,
        nPoints: 1,
        xLabel: "across",
      },
      answer: "1,4",
      hint: "The first number goes across, the second goes up.",
      workingSteps: [
        "The missing corner is straight above (1, 1), so it is 1 across.",
        "It is level with (4, 4), so it is 4 up: (1, 4).",
      ],
    },
    right: ["1,4"],
    wrong: ["4,1"],
  },
  "table-fill": {
    question: {
      type: "table-fill",
      question: "Every ant has 6 legs. Fill in the gaps.",
      payload: {
        table: {
          headers: ["Ants", "Legs"],
          rows: [
            [{ v: 1 }, { v: 6 }],
            [{ v: 2 }, { blank: true, val: 12 }],
            [{ v: 5 }, { blank: true, val: 30 }],
            [{ blank: true, val: 10 }, { v: 60 }],
          ],
        },
      },
      answer: "12|30|10",
      hint: "Legs are ants times 6. Which way do you go in the last row?",
      workingSteps: ["2 × 6 = 12", "5 × 6 = 30", "60 ÷ 6 = 10"],
    },
    right: ["12", "30", "10"],
    wrong: ["12", "30", "360"],
  },
  categorize: {
    question: {
      type: "categorize",
      question: "Solid, liquid or gas?",
      payload: { items: ["ice cube", "milk", "air"], bins: ["solid", "liquid", "gas"] },
      answer: "ice cube::solid|milk::liquid|air::gas",
      hint: "A solid keeps its shape. A liquid can be poured. A gas fills all the room it has.",
      workingSteps: [
        "An ice cube keeps its shape: solid.",
        "Milk can be poured: liquid.",
        "Air fills the whole room: gas.",
      ],
    },
    right: { "ice cube": "solid", milk: "liquid", air: "gas" },
    wrong: { "ice cube": "liquid", milk: "liquid", air: "gas" },
  },
  matching: {
    question: {
      type: "matching",
      question: "Match each country to its capital city.",
      payload: { left: ["France", "Japan", "Egypt"], right: ["Cairo", "Paris", "Tokyo"] },
      answer: "France::Paris|Japan::Tokyo|Egypt::Cairo",
      hint: "The Eiffel Tower stands in Paris. The pyramids are close to Cairo.",
      workingSteps: ["France: Paris", "Japan: Tokyo", "Egypt: Cairo"],
    },
    right: { France: "Paris", Japan: "Tokyo", Egypt: "Cairo" },
    wrong: { France: "Paris", Japan: "Cairo", Egypt: "Tokyo" },
  },
  "shape-series": {
    question: {
      type: "shape-series",
      question: "Which shape comes next?",
      payload: {
        sequence: [{ sides: 3 }, { sides: 4, rot: 45 }, { sides: 5 }],
        options: [{ sides: 5 }, { sides: 8 }, { sides: 6 }, { sides: 3 }],
      },
      answer: "2",
      hint: "Count the sides of each shape.",
      workingSteps: [
        "The shapes have 3, 4 and 5 sides: one more each time.",
        "6 comes next. That is a hexagon.",
      ],
    },
    right: "2",
    wrong: "0",
  },
  "shape-odd": {
    question: {
      type: "shape-odd",
      question: "Which shape is the odd one out?",
      payload: {
        options: [
          { kind: "rect", w: 3, h: 2 },
          { sides: 4 },
          {
            kind: "poly",
            points: [
              [0.25, 0.2],
              [0.75, 0.2],
              [1, 0.8],
              [0, 0.8],
            ],
          },
          { sides: 5 },
          {
            kind: "poly",
            points: [
              [0.25, 0.2],
              [1, 0.2],
              [0.75, 0.8],
              [0, 0.8],
            ],
          },
        ],
      },
      answer: "3",
      hint: "Four of the shapes have the same number of sides.",
      workingSteps: [
        "Count the sides: 4, 4, 4, 5 and 4.",
        "The pentagon has 5 sides, so it is the odd one out.",
      ],
    },
    right: "3",
    wrong: "1",
  },
  "shape-matrix": {
    question: {
      type: "shape-matrix",
      question: "Which shape belongs in the empty place?",
      payload: {
        grid: [
          [{ sides: 3 }, { sides: 3, fill: "solid" }],
          [{ sides: 6 }, null],
        ],
        options: [
          { sides: 6 },
          { sides: 6, fill: "solid" },
          { sides: 3, fill: "solid" },
          { sides: 5, fill: "solid" },
        ],
      },
      answer: "1",
      hint: "What changes from left to right? What stays the same?",
      workingSteps: [
        "In the top row the shape stays the same and is filled in.",
        "The bottom row does the same: the hexagon is filled in.",
      ],
    },
    right: "1",
    wrong: "0",
  },
  "shape-code": {
    question: {
      type: "shape-code",
      question: "Each letter of a code stands for one thing about the shape. Crack the code.",
      payload: {
        keys: [
          { spec: { sides: 3, fill: "solid" }, code: "KP" },
          { spec: { sides: 3 }, code: "KR" },
          { spec: { sides: 20, fill: "solid" }, code: "MP" },
        ],
        target: { sides: 20 },
        options: ["KR", "MR", "MP", "RM"],
      },
      answer: "1",
      hint: "Both triangles have a K. What do the two shapes with a P have in common?",
      workingSteps: [
        "The first letter is the shape: K is a triangle, M is a circle.",
        "The second letter is the filling: P is filled in, R is empty.",
        "An empty circle is MR.",
      ],
    },
    right: "1",
    wrong: "2",
  },
  "fold-punch": {
    question: {
      type: "fold-punch",
      question:
        "The right half of a sheet is folded over onto the left half. Then a hole is punched. Where are the holes when the sheet is opened again?",
      payload: {
        g: 4,
        foldAxes: ["v"],
        folded: { rows: 4, cols: 2, punches: [[1, 0]] },
        options: [sheet("10"), sheet("10", "12"), sheet("10", "20"), sheet("10", "13")],
      },
      answer: "3",
      hint: "The fold line is a mirror.",
      workingSteps: [
        "The punch goes through two layers, so there are two holes.",
        "The first hole is at the left edge, so its partner is at the right edge.",
      ],
    },
    right: "3",
    wrong: "1",
  },
  "cube-count": {
    question: {
      type: "cube-count",
      question: "How many cubes are there? Count the hidden ones as well.",
      payload: {
        heights: [
          [3, 1],
          [1, 1],
        ],
        options: ["4", "5", "6", "7"],
      },
      answer: "2",
      hint: "What holds up the cube at the top?",
      workingSteps: [
        "The tall stack has 3 cubes.",
        "The other stacks have 1 each: 3 + 1 + 1 + 1 = 6",
      ],
    },
    right: "2",
    wrong: "1",
  },
  "label-pick": {
    question: {
      type: "label-pick",
      question: "The red arrow points north. Which direction is marked?",
      payload: {
        diagram: { w: 240, h: 200, draw: COMPASS, parts: [{ x: 176, y: 110 }] },
        highlight: 0,
        options: ["north", "east", "south", "west"],
      },
      answer: "1",
      hint: "Never Eat Soggy Waffles: go round the way a clock does.",
      workingSteps: ["Start at north and go round like a clock.", "The first stop is east."],
    },
    right: "1",
    wrong: "3",
  },
  clock: {
    question: {
      type: "clock",
      question: "School ends at half past three. Show it on the clock.",
      payload: { minuteStep: 15 },
      answer: "3:30",
      hint: "At half past, the minute hand has gone half-way round.",
      workingSteps: [
        "Half past is 30 minutes, so the minute hand points to the 6.",
        "The hour hand is half-way between the 3 and the 4.",
      ],
    },
    right: { h: 3, m: 30 },
    wrong: { h: 3, m: 15 },
  },
  "fraction-bar": {
    question: {
      type: "fraction-bar",
      question: "Shade three quarters of the bar.",
      payload: { parts: 8 },
      answer: "6",
      hint: "How many parts make one quarter of the whole bar?",
      workingSteps: ["8 parts ÷ 4 = 2 parts in each quarter", "Three quarters: 3 × 2 = 6 parts"],
    },
    right: [0, 1, 2, 3, 4, 5],
    wrong: [0, 1, 2],
  },
  "base-ten": {
    question: {
      type: "base-ten",
      question: "Build the number that is ten less than 42.",
      payload: { cols: ["t", "o"] },
      answer: "32",
      hint: "Ten less: one tens block fewer. The ones stay as they are.",
      workingSteps: ["42 is 4 tens and 2 ones.", "Take away 1 ten: 3 tens and 2 ones make 32."],
    },
    right: { h: 0, t: 3, o: 2 },
    wrong: { h: 0, t: 2, o: 3 },
  },
  balance: {
    question: {
      type: "balance",
      question:
        "Two bags hold the same number of marbles. With 1 more marble they balance 9 marbles. How many marbles are in each bag?",
      payload: { coeff: 2, leftConst: 1, rightConst: 9, maxX: 10 },
      answer: "4",
      hint: "Take 1 marble away on both sides first.",
      workingSteps: ["Without the single marble: 9 − 1 = 8 in both bags", "One bag: 8 ÷ 2 = 4"],
    },
    right: 4,
    wrong: 5,
  },
  hottext: {
    question: {
      type: "hottext",
      question: "Find the two adjectives.",
      payload: {
        tokens: ["The", "tiny", "mouse", "ran", "under", "the", "wooden", "table."],
        nCorrect: 2,
      },
      answer: "1|6",
      hint: "An adjective tells you what something is like.",
      workingSteps: ["What is the mouse like? Tiny.", "What is the table like? Wooden."],
    },
    right: ["1", "6"],
    wrong: ["1", "3"],
  },
  "gap-match": {
    question: {
      type: "gap-match",
      question: "Who travels round whom?",
      payload: {
        parts: [
          "The Earth takes a year to go round the",
          ". The Moon takes a month to go round the",
          ".",
        ],
        blanks: 2,
        choices: ["Earth", "Mars", "Sun"],
      },
      answer: "Sun|Earth",
      hint: "The Moon is our nearest neighbour in space.",
      workingSteps: [
        "The Earth and the other planets go round the Sun.",
        "The Moon goes round the Earth.",
      ],
    },
    right: ["Sun", "Earth"],
    wrong: ["Sun", "Mars"],
  },
  binary: {
    question: {
      type: "binary",
      question: "True or false? Every square is also a rectangle.",
      options: ["True", "False"],
      answer: "True",
      feedback: { False: "What does a shape need to be a rectangle? A square has all of it." },
      hint: "A rectangle is a shape with four right angles.",
      workingSteps: [
        "A rectangle has four right angles.",
        "A square has four right angles too. Its sides just happen to be equally long.",
      ],
    },
    right: "True",
    wrong: "False",
  },
  hotspot: {
    question: {
      type: "hotspot",
      question: "Which part of the plant takes in water from the soil?",
      payload: {
        diagram: { w: 300, h: 220, draw: PLANT },
        regions: [
          { id: "flower", x: 37, y: 5, w: 26, h: 33 },
          { id: "leaf", x: 32, y: 41, w: 17, h: 22 },
          { id: "roots", x: 37, y: 70, w: 26, h: 27 },
        ],
      },
      answer: "roots",
      feedback: {
        flower: "The flower makes seeds.",
        leaf: "The leaf catches the sunlight and makes food.",
      },
      hint: "Which part touches the soil?",
      workingSteps: [
        "The roots grow down into the soil.",
        "They take in water, and hold the plant.",
      ],
    },
    right: "roots",
    wrong: "leaf",
  },
  "graphic-gap-match": {
    question: {
      type: "graphic-gap-match",
      question: "Label the plant.",
      payload: {
        diagram: {
          w: 300,
          h: 220,
          draw: [
            ...PLANT,
            { t: "line", x1: 166, y1: 48, x2: 200, y2: 42, stroke: INK },
            { t: "line", x1: 100, y1: 98, x2: 116, y2: 106, stroke: INK },
            { t: "line", x1: 172, y1: 184, x2: 200, y2: 187, stroke: INK },
          ],
        },
        regions: [
          { id: "a", x: 66, y: 9, w: 33, h: 20 },
          { id: "b", x: 1, y: 34, w: 33, h: 20 },
          { id: "c", x: 66, y: 75, w: 33, h: 20 },
        ],
        choices: ["flower", "leaf", "roots", "stem"],
      },
      answer: "a::flower|b::leaf|c::roots",
      hint: "The stem holds up the flower. Is it one of the marked parts?",
      workingSteps: [
        "The flower is at the top.",
        "The leaf grows out of the stem.",
        "The roots are under the ground.",
      ],
    },
    right: { a: "flower", b: "leaf", c: "roots" },
    wrong: { a: "flower", b: "stem", c: "roots" },
  },
  "draw-line": {
    question: {
      type: "draw-line",
      question:
        "On this line, y is always double x. Choose two points that it goes through. One square is 1.",
      payload: {
        grid: { xMin: 0, xMax: 5, yMin: 0, yMax: 10, xStep: 1, yStep: 1 },
        target: { m: 2, c: 0 },
      },
      answer: "y = 2x",
      hint: "x goes across, y goes up. When x is 1, what is y?",
      workingSteps: [
        "When x is 0, y is 2 × 0 = 0: the point (0, 0).",
        "When x is 3, y is 2 × 3 = 6: the point (3, 6).",
        "The line goes through both.",
      ],
    },
    right: [
      [0, 0],
      [3, 6],
    ],
    wrong: [
      [0, 0],
      [4, 2],
    ],
  },
  "counter-grid": {
    question: {
      type: "counter-grid",
      question: "There are 5 counters in the frame. Put in more until there are 8.",
      payload: { rows: 2, cols: 5, given: 5, frame: true },
      answer: "8",
      hint: "Count on from 5: 6, 7, 8.",
      workingSteps: ["5 are there already.", "8 − 5 = 3, so 3 more are needed."],
    },
    right: [5, 6, 7],
    wrong: [5, 6],
  },
  "free-text": {
    question: {
      type: "free-text",
      question: "Why do you see lightning before you hear the thunder?",
      payload: {
        marks: 2,
        points: 2,
        minWords: 5,
        maxWords: 60,
        guidance: "Write one or two whole sentences.",
        shows: [
          { id: "names", label: "Say what reaches your eyes and what reaches your ears", marks: 1 },
          { id: "speed", label: "Compare how they travel", marks: 1 },
        ],
        rows: 4,
      },
      answer:
        "Light travels much faster than sound, so the light of the lightning reaches your eyes before the sound of the thunder reaches your ears.",
      _markScheme: {
        marks: 2,
        minWords: 5,
        maxWords: 60,
        wrong:
          "sound/noise/thunder faster/quicker/first | light/lightning slower/slow/slowly | both very/fast | lightning happens/strikes/comes_out first/before | thunder starts/begins/made later/after",
        criteria: [
          {
            id: "names",
            label: "Names light and sound",
            says: "Lightning is light and thunder is sound. Write about both.",
            marks: 1,
            detect: {
              kind: "meaning",
              terms: ["?light/flash/lightning/sound/noise/bang/rumble/thunder"],
            },
          },
          {
            id: "speed",
            label: "Says that light is faster",
            says: "Which one is faster, light or sound?",
            marks: 1,
            detect: {
              kind: "meaning",
              terms: [
                "light/flash/lightning faster/speed/straight/instantly/no_time | light/flash/lightning travel/get/go/reach/arrive/come/zoom first/before/sooner/faster/at_once/immediately | speed_of_light & slower/slow/more_slowly | sound slower/slow_one | sound/noise/thunder lag/behind/drag/trail | see light/flash/lightning at_once/immediately/straight_away | sound/noise/bang/rumble/thunder + slower/longer/time/second/later/after/still | light travel km/million/miles & sound",
              ],
            },
          },
        ],
      },
      hint: "Both start at the same moment. Which one wins the race to you?",
      workingSteps: [
        "The flash and the bang start at the same time.",
        "Light is almost a million times faster than sound, so you see the flash first.",
      ],
    },
    right: "Because light travels faster than sound, the flash gets to you first.",
    wrong: "Because the thunder is so loud.",
  },
};
