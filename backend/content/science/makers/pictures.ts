import { pick, shuffled } from "../../../../src/core/random.ts";
import { explained, type Form, type Idea, limited, some, ways } from "./forms.ts";

/** One shape of a drawing. Paths use capital letters only: M, L, C, Q and Z. */
export type Shape =
  | { t: "line"; x1: number; y1: number; x2: number; y2: number; stroke?: string; w?: number }
  | { t: "circle"; cx: number; cy: number; r: number; fill?: string; stroke?: string; w?: number }
  | {
      t: "ellipse";
      cx: number;
      cy: number;
      rx: number;
      ry: number;
      rot?: number;
      fill?: string;
      stroke?: string;
      w?: number;
    }
  | {
      t: "rect";
      x: number;
      y: number;
      w: number;
      h: number;
      rx?: number;
      fill?: string;
      stroke?: string;
      sw?: number;
    }
  | { t: "poly"; points: string; fill?: string; stroke?: string; w?: number }
  | { t: "path"; d: string; fill?: string; stroke?: string; w?: number }
  | { t: "text"; x: number; y: number; s: string; size?: number; stroke?: string };

interface Part {
  name: string;
  x: number;
  y: number;
  /** A sentence about the part: what it is or does. */
  about: string;
}

/** A drawing whose parts can be named, found and labelled. Parts lie at least 46 apart. */
export interface Picture {
  w: number;
  h: number;
  draw: readonly Shape[];
  parts: readonly Part[];
}

/** What the child's device needs of a picture: not the names. */
function drawn({ w, h, draw, parts }: Picture) {
  return { w, h, draw, parts: parts.map(({ x, y }) => ({ x, y })) };
}

/** Which part is marked? */
export function nameThePart(idea: Idea, picture: Picture, ask = "Which part is marked?"): Form {
  return limited(picture.parts.length, (random) => {
    const highlight = Math.floor(random() * picture.parts.length);
    const part = picture.parts[highlight] as Part;
    const others = picture.parts.filter((other) => other.name !== part.name);
    const options = shuffled([part, ...some(others, 3, random)], random);
    return {
      type: "label-pick",
      question: ask,
      payload: { diagram: drawn(picture), highlight, options: options.map(({ name }) => name) },
      answer: String(options.indexOf(part)),
      feedback: Object.fromEntries(
        options.flatMap((option, i) => (option === part ? [] : [[String(i), option.about]])),
      ),
      ...explained(idea, [part.about]),
    };
  });
}

/** Parts are pressed on a square around their point, big enough for a finger. */
const PRESS = 46;

/** Press the part that is asked for. */
export function findThePart(
  idea: Idea,
  picture: Picture,
  ask: (part: Part) => string = ({ name }) => `Press the ${name} in the picture.`,
): Form {
  return limited(picture.parts.length, (random) => {
    const part = pick(picture.parts, random);
    const id = ({ name }: Part) => name.replace(/[^A-Za-z]+/g, "-");
    const percent = (value: number, of: number) => Math.round((value / of) * 1000) / 10;
    return {
      type: "hotspot",
      question: ask(part),
      payload: {
        diagram: drawn(picture),
        regions: picture.parts.map((one) => ({
          id: id(one),
          x: percent(one.x - PRESS / 2, picture.w),
          y: percent(one.y - PRESS / 2, picture.h),
          w: percent(PRESS, picture.w),
          h: percent(PRESS, picture.h),
        })),
      },
      answer: id(part),
      feedback: Object.fromEntries(
        picture.parts.filter((other) => other !== part).map((other) => [id(other), other.about]),
      ),
      ...explained(idea, [part.about]),
    };
  });
}

/** Labels stand in two columns, with the drawing made smaller between them. */
const LABEL = { w: 100, h: 48 };
const MIDDLE = 156;

const ACROSS = ["x", "x1", "x2", "cx"];
const DOWN = ["y", "y1", "y2", "cy"];
const LENGTHS = ["r", "rx", "ry", "w", "h", "sw", "size"];

/** The shape at another size, moved across and down. */
function resized(shape: Shape, size: number, across: number, down: number): Shape {
  const entries = Object.entries(shape).map(([key, value]) => {
    if (ACROSS.includes(key)) return [key, Number(value) * size + across];
    if (DOWN.includes(key)) return [key, Number(value) * size + down];
    if (LENGTHS.includes(key)) return [key, Number(value) * size];
    if (key !== "d" && key !== "points") return [key, value];
    let isAcross = false;
    const moved = String(value).replace(/-?\d+(\.\d+)?/g, (number) => {
      isAcross = !isAcross;
      return (Number(number) * size + (isAcross ? across : down)).toFixed(1);
    });
    return [key, moved];
  });
  return Object.fromEntries(entries) as Shape;
}

/** Choose a label for each of some parts; the labels stand beside the picture. */
export function labelTheParts(
  idea: Idea,
  picture: Picture,
  count: number,
  ask = "Label the picture.",
): Form {
  return limited(ways(count, picture.parts.length), (random) => {
    const chosen = some(picture.parts, count, random).sort((one, other) => one.x - other.x);
    const onLeft = chosen.slice(0, Math.ceil(count / 2));
    const columns = [onLeft, chosen.slice(onLeft.length)];
    const size = MIDDLE / picture.w;
    const width = MIDDLE + 2 * (LABEL.w + 4);
    const height = Math.max(picture.h * size, onLeft.length * (LABEL.h + 12));
    const [across, down] = [LABEL.w + 4, (height - picture.h * size) / 2];
    const boxes = columns.flatMap((column, side) =>
      [...column]
        .sort((one, other) => one.y - other.y)
        .map((part, row) => ({
          part,
          x: side === 0 ? 0 : width - LABEL.w,
          y: (height / column.length) * (row + 0.5) - LABEL.h / 2,
          edge: side === 0 ? LABEL.w : width - LABEL.w,
        })),
    );
    const draw: Shape[] = [
      ...picture.draw.map((shape) => resized(shape, size, across, down)),
      ...boxes.flatMap(({ part, y, edge }): Shape[] => {
        const at = { x: part.x * size + across, y: part.y * size + down };
        return [
          { t: "line", x1: edge, y1: y + LABEL.h / 2, x2: at.x, y2: at.y, w: 1.5 },
          { t: "circle", cx: at.x, cy: at.y, r: 3.5, fill: "#be123c", stroke: "#be123c" },
        ];
      }),
    ];
    const extra = some(
      picture.parts.filter((part) => !chosen.includes(part)),
      1,
      random,
    );
    return {
      type: "graphic-gap-match",
      question: ask,
      payload: {
        diagram: { w: width, h: height, draw, parts: [] },
        regions: boxes.map(({ x, y }, i) => ({
          id: `label-${i + 1}`,
          x: (x / width) * 100,
          y: (y / height) * 100,
          w: (LABEL.w / width) * 100,
          h: (LABEL.h / height) * 100,
        })),
        choices: shuffled(
          [...chosen, ...extra].map(({ name }) => name),
          random,
        ),
      },
      answer: boxes.map(({ part }, i) => `label-${i + 1}::${part.name}`).join("|"),
      ...explained(
        idea,
        chosen.map(({ about }) => about),
      ),
    };
  });
}
