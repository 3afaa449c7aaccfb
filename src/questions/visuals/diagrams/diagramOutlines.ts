import { DIAGRAM_PALETTE } from "../palette.ts";

const { organic, organicFill } = DIAGRAM_PALETTE;

/** One shape of a sketch, white with a dark outline unless it says otherwise. */
export interface Stroke {
  d: string;
  /** "none" for a line. */
  fill?: string;
  /** The colour of its line; "none" for a shape without an outline. */
  line?: string;
  width?: number;
}

function oval(x: number, y: number, rx: number, ry = rx): string {
  return `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;
}

/** A wall that ends in battlements. */
function wall(left: number, top: number, right: number, bottom: number, teeth: number): string {
  const step = (right - left) / (2 * teeth - 1);
  const battlements = Array.from({ length: teeth }, (_, i) =>
    i === 0 ? `h${step}` : `v4h${step}v-4h${step}`,
  );
  return `M${left} ${bottom}V${top}${battlements.join("")}V${bottom}Z`;
}

const [SKIN, BONE, MUSCLE] = ["#f6d3b3", "#fffaf0", "#e58b85"];
const [STONE, FAR_STONE] = ["#dcd8d0", "#c6c0b5"];
const [GREEN, WATER, EARTH] = ["#7fb069", "#b9d9f0", "#c69c6d"];

/** One half of a row of teeth, from the front to the back: middle and radii of each. */
const TEETH = [
  [44, 10, 5, 7],
  [33, 14, 5, 6],
  [24, 22, 5, 6],
  [18, 34, 7, 6],
  [15, 47, 8, 7],
  [15, 64, 9, 9],
  [15, 84, 9, 10],
] as const;

/**
 * What labelled diagrams point at, from the back to the front, in a box of 100 by 100. The first
 * ones are plain outlines for anything; the others show what they are called.
 */
export const DIAGRAM_OUTLINES = new Map<string, Stroke[]>([
  ["oval", [{ d: oval(50, 50, 50) }]],
  ["rect", [{ d: "M3 0H97Q100 0 100 3V97Q100 100 97 100H3Q0 100 0 97V3Q0 0 3 0Z" }]],
  ["blob", [{ d: "M55 1C85 0 104 28 97 55C91 85 70 104 42 98C14 93 -5 68 4 40C12 14 30 2 55 1Z" }]],
  ["leaf", [{ d: "M50 0C100 30 100 75 50 100C0 75 0 30 50 0Z", fill: organicFill, line: organic }]],
  ["triangle", [{ d: "M50 0L100 100H0Z" }]],
  ["arch", [{ d: "M0 100V45A50 45 0 0 1 100 45V100Z" }]],
  ["none", []],
  [
    "arm",
    [
      {
        d: "M12 0C6 28 8 56 12 78C15 93 28 98 44 94L84 86C97 85 101 76 98 69C95 62 88 61 80 64L52 69C57 48 56 22 52 0Z",
        fill: SKIN,
      },
      { d: "M20 2C10 24 11 54 23 78C28 56 28 24 20 2Z", fill: MUSCLE },
      { d: "M42 2C56 20 56 46 40 74C33 54 33 24 42 2Z", fill: MUSCLE },
      { d: "M28 0H34L34 70C38 74 37 79 33 81C28 82 24 78 27 71Z", fill: BONE },
      { d: "M31 81C36 76 41 79 43 81L82 72L84 78L44 88C39 91 31 89 31 81Z", fill: BONE },
    ],
  ],
  [
    "pencil",
    [
      { d: "M37 14V6Q37 0 43 0H57Q63 0 63 6V14Z", fill: "#f2a0a8" },
      { d: "M36 13H64V24H36ZM36 16.5H64M36 20.5H64", fill: "#d5d9de" },
      { d: "M37 24H63V72H37ZM45.5 24V72M54.5 24V72", fill: "#f6c945" },
      { d: "M37 72Q41 77 45.5 72Q50 77 54.5 72Q59 77 63 72L50 100Z", fill: "#eccfa4" },
      { d: "M46 91.5L50 100L54 91.5Z", fill: "#3a3a3a" },
    ],
  ],
  [
    "castle",
    [
      { d: wall(33, 12, 67, 70, 4), fill: FAR_STONE },
      { d: "M50 12V0L62 4L50 8", fill: "#d9534f" },
      { d: "M42 27v8M58 27v8M50 24v8", fill: "none", width: 3 },
      { d: wall(8, 50, 92, 88, 10), fill: STONE },
      { d: wall(0, 38, 18, 90, 3), fill: STONE },
      { d: wall(82, 38, 100, 90, 3), fill: STONE },
      { d: "M9 54v8M91 54v8", fill: "none", width: 3 },
      { d: wall(36, 42, 64, 90, 4), fill: STONE },
      { d: "M43 90V72A7 8 0 0 1 57 72V90Z", fill: "#7a5230" },
      { d: "M0 89Q12 86 25 89T50 89T75 89T100 89V100H0Z", fill: WATER },
      { d: "M43 87H57L60 98H40Z", fill: "#a97c50" },
    ],
  ],
  [
    "earth-layers",
    [
      { d: oval(50, 50, 50), fill: "#9c7350" },
      { d: oval(50, 50, 47), fill: "#ee9f6b", width: 1 },
      { d: oval(50, 50, 27), fill: "#f7c65b", width: 1 },
      { d: oval(50, 50, 11), fill: "#fff3bf", width: 1 },
    ],
  ],
  [
    "plant",
    [
      { d: "M0 76H100V100H0Z", fill: EARTH, line: "none" },
      {
        d: "M50 76V98M50 80L34 92M50 80L66 92M50 86L42 97M50 86L58 97",
        fill: "none",
        line: "#7a5230",
        width: 3,
      },
      { d: "M50 78V20", fill: "none", line: "#3f7d3a", width: 5 },
      { d: "M51 60C58 42 76 38 90 42C84 58 68 66 51 60Z", fill: GREEN },
      { d: "M49 70C42 54 26 50 12 54C18 68 34 76 49 70Z", fill: GREEN },
      ...[0, 60, 120, 180, 240, 300].map((turn): Stroke => {
        const angle = (turn * Math.PI) / 180;
        const [x, y] = [50 + 11 * Math.sin(angle), 18 - 11 * Math.cos(angle)];
        return { d: oval(Math.round(x), Math.round(y), 7), fill: "#f4a6c0", width: 1.5 };
      }),
      { d: oval(50, 18, 7), fill: "#f7d154", width: 1.5 },
    ],
  ],
  [
    "face",
    [
      { d: oval(10, 52, 8, 11), fill: SKIN },
      { d: oval(90, 52, 8, 11), fill: SKIN },
      { d: oval(50, 52, 40, 46), fill: SKIN },
      {
        d: "M10 46C6 14 30 0 50 0C70 0 94 14 90 46C82 30 66 24 50 26C34 24 18 30 10 46Z",
        fill: "#7a5230",
      },
      { d: oval(34, 46, 7, 5), fill: "#fff" },
      { d: oval(66, 46, 7, 5), fill: "#fff" },
      { d: `${oval(34, 46, 2.5)}${oval(66, 46, 2.5)}`, fill: "#3a3a3a" },
      { d: "M50 48C48 56 44 60 47 62Q50 64 53 62", fill: "none" },
      { d: "M33 72Q50 76 67 72Q62 88 50 88Q38 88 33 72Z", fill: "#8c3b3b" },
      { d: "M41 84Q50 74 59 84Q50 91 41 84Z", fill: "#f08a8a", width: 1 },
    ],
  ],
  [
    "child",
    [
      { d: "M37 62H49V92H37ZM51 62H63V92H51Z", fill: "#5b7db8" },
      { d: "M49 91V97H32Q32 91 39 91ZM51 91V97H68Q68 91 61 91Z", fill: "#8c5a3c" },
      { d: "M36 34L12 50L16 56L38 46ZM64 34L88 50L84 56L62 46Z", fill: "#f2b84b" },
      { d: `${oval(10, 55, 5)}${oval(90, 55, 5)}`, fill: SKIN },
      { d: "M37 30H63L65 66H35Z", fill: "#f2b84b" },
      { d: oval(50, 15, 14), fill: SKIN },
      { d: "M36 14C36 2 64 2 64 14C56 8 44 8 36 14Z", fill: "#7a5230" },
      { d: `${oval(45, 16, 1.3)}${oval(55, 16, 1.3)}`, fill: "#3a3a3a" },
      { d: "M45 21Q50 25 55 21", fill: "none" },
    ],
  ],
  [
    "volcano",
    [
      { d: "M0 86L38 16Q50 22 62 16L100 86V100H0Z", fill: EARTH },
      { d: oval(50, 88, 26, 10), fill: "#e4572e" },
      { d: "M46 82L47 19Q50 20 53 19L54 82Z", fill: "#e4572e", line: "none" },
      {
        d: "M53 19Q58 19 62 16L82 51Q84 60 78 60Q73 60 73 52Q66 40 60 34Q56 28 53 19Z",
        fill: "#f2803a",
      },
      {
        d: "M50 14Q44 8 50 0M42 12Q34 8 38 2M58 12Q66 8 62 2",
        fill: "none",
        line: "#8a8580",
        width: 3,
      },
    ],
  ],
  [
    "teeth",
    [
      {
        d: "M2 100V58C2 20 22 0 50 0C78 0 98 20 98 58V100H72V62C72 42 64 32 50 32C36 32 28 42 28 62V100Z",
        fill: "#f0a3a0",
      },
      ...TEETH.flatMap(([x, y, rx, ry]): Stroke[] =>
        [x, 100 - x].map((at) => ({ d: oval(at, y, rx, ry), fill: "#fff", width: 1.5 })),
      ),
    ],
  ],
  [
    "torch-and-shadow",
    [
      { d: "M18 46L92 12V88L18 54Z", fill: "#fff0ad", line: "none" },
      { d: "M46 42L92 29V71L46 58Z", fill: "#d8cfc0", line: "none" },
      { d: "M92 4H100V96H92Z", fill: STONE },
      { d: "M92 29H100V71H92Z", fill: "#5b5550" },
      { d: "M0 44H10L18 37V63L10 56H0Z", fill: "#d9534f" },
      { d: oval(48, 50, 8), fill: "#5b7db8" },
    ],
  ],
  [
    "tub",
    [
      { d: "M5 34H95V90Q95 97 88 97H12Q5 97 5 90Z", fill: WATER, line: "none" },
      { d: "M18 25H46Q52 25 52 33T46 41H18Q12 41 12 33T18 25Z", fill: "#a97c50" },
      { d: "M62 96Q58 84 68 81Q80 76 86 86Q90 96 84 96Z", fill: "#a5a29c" },
      { d: "M5 14V90Q5 97 12 97H88Q95 97 95 90V14", fill: "none", width: 3 },
    ],
  ],
]);
