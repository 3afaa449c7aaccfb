import { isMissing, isRecord } from "../../core/fields.ts";
import { counted } from "../../core/text.ts";
import { yearText } from "../../questions/visuals/time/years.ts";
import { formatFigureAmount, formatFigureNumber, numberOr } from "./figureNumbers.ts";
import { tenFrameCount } from "./validateFigure.ts";

type Params = Record<string, unknown>;

interface FigureDescription {
  title: string;
  desc: string;
}

function listOf(value: unknown): unknown[] {
  return Array.isArray(value) ? value : [];
}

function labelled(label: unknown): string {
  return label ? `, labelled ${label}` : "";
}

function numberLine({ min, max, step, mark, marks, band, jumps, group }: Params) {
  const n = (value: unknown) => formatFigureNumber(value, group !== false);
  const single = isMissing(mark) ? [] : [{ at: mark }];
  const points: Params[] = [...single, ...listOf(marks).filter(isRecord)];
  const sentences = [
    `A number line from ${n(min)} to ${n(max)}${step ? `, marked every ${n(step)}` : ""}`,
    ...points.map(({ at, open, label }) => {
      const point = open
        ? "An open circle, meaning that value is not included, sits at"
        : "A point is marked at";
      return `${point} ${n(at)}${labelled(label)}`;
    }),
  ];
  if (isRecord(band)) {
    const from = `${band.openFrom ? "just above " : ""}${n(band.from)}`;
    const to = `${band.openTo ? "just below " : ""}${n(band.to)}`;
    sentences.push(`The stretch from ${from} to ${to} is shaded${labelled(band.label)}`);
  }
  for (const { from, to, label } of listOf(jumps).filter(isRecord)) {
    sentences.push(`An arrow jumps from ${n(from)} to ${n(to)}${labelled(label)}`);
  }
  return { title: `Number line from ${n(min)} to ${n(max)}`, desc: `${sentences.join(". ")}.` };
}

/** A bar in equal parts; `worth` is the value of the whole bar. */
function partsBar({ parts, shaded, sym, group }: Params, worth: unknown, ratio = "") {
  const amount = (value: unknown) => formatFigureAmount(value, sym, group !== false);
  const hasWorth = !isMissing(worth);
  const each = numberOr(worth) / numberOr(parts, 1);
  const bar = `A bar${hasWorth ? ` worth ${amount(worth)}` : ""}`;
  const values = ` Each part is ${amount(each)}, so the shaded part is ${amount(each * numberOr(shaded))}.`;
  return `${bar} cut into ${parts} equal parts, with ${shaded} of them shaded${ratio}.${hasWorth ? values : ""}`;
}

function barModel(params: Params) {
  const { op, parts, shaded, total, sym, group, unknown } = params;
  const amount = (value: unknown) => formatFigureAmount(value, sym, group !== false);
  const [x, y] = [numberOr(params.x), numberOr(params.y)];
  switch (op) {
    case "add":
      return {
        title: `Bar model: ${amount(x)} and ${amount(y)} joined`,
        desc: `Two bars end to end. The first is ${amount(x)}, the second is ${amount(y)}. Together they make ${unknown === "total" ? "the total being asked for" : amount(x + y)}.`,
      };
    case "sub":
      return {
        title: `Bar model: ${amount(y)} taken from ${amount(x)}`,
        desc: `A whole bar of ${amount(x)}. A part of ${amount(y)} is cut off it, leaving ${unknown === "rem" ? "the amount being asked for" : amount(x - y)}.`,
      };
    case "compare":
      return {
        title: `Bar model comparing ${amount(x)} and ${amount(y)}`,
        desc: `Two bars lined up at the left. The longer is ${amount(Math.max(x, y))}, the shorter is ${amount(Math.min(x, y))}. The gap between their ends is ${unknown === "diff" ? "what the question asks for" : amount(Math.abs(x - y))}.`,
      };
    default:
      return {
        title: `Bar model: ${shaded} out of ${parts} equal parts`,
        desc: partsBar(params, total),
      };
  }
}

function fractionBar(params: Params) {
  const { parts, shaded, of } = params;
  return {
    title: `Fraction bar: ${shaded} of ${parts} parts shaded`,
    desc: partsBar(params, of, ` — ${shaded} out of ${parts}`),
  };
}

function arrayGrid({ rows, cols }: Params) {
  const [r, c] = [numberOr(rows), numberOr(cols)];
  return {
    title: `Array of ${counted(r, "row")} by ${counted(c, "column")}`,
    desc: `${counted(r, "row")} of counters with ${c} in every row, ${r * c} altogether.`,
  };
}

function tenFrame(params: Params) {
  const frames = tenFrameCount(params);
  const [counters, add] = [numberOr(params.counters), numberOr(params.add)];
  const total = counters + add;
  const empty = frames * 10 - total;
  const added = `, then ${counted(add, "more counter")} added in a second colour, making ${total} in all`;
  return {
    title: `Ten frame showing ${total}`,
    desc: `${counted(frames, "frame")} of ten squares, ${counters} of them filled with a counter${add ? added : ""}. ${empty} ${empty === 1 ? "square is" : "squares are"} still empty.`,
  };
}

function partWhole({ parts, labels, whole, missing, sym, group }: Params) {
  const amount = (value: unknown) => formatFigureAmount(value, sym, group !== false);
  const values = listOf(parts).map((part) => numberOr(part));
  const total = numberOr(whole ?? undefined, sum(values));
  const items = values.map((value, i) => {
    const label = listOf(labels)[i];
    return `${i === missing ? "an unknown part" : amount(value)}${label ? ` (${label})` : ""}`;
  });
  const left = total - sum(values.filter((_, i) => i !== missing));
  const blank = ` The blank part is what the question asks for — ${amount(left)}.`;
  return {
    title: `Part–whole model of ${amount(total)}`,
    desc: `A whole of ${amount(total)} sits above its ${values.length} parts: ${items.join(", ")}.${isMissing(missing) ? "" : blank}`,
  };
}

function sum(values: number[]): number {
  return values.reduce((total, value) => total + value, 0);
}

function timeline({ start, end, years, events, era, bandFrom, bandTo, bandLabel }: Params) {
  const year = (value: unknown) => yearText(value, era);
  const dates = listOf(years);
  const items = dates.map((date, i) => `${year(date)}, ${listOf(events)[i]}`);
  const band = ` The stretch from ${year(bandFrom)} to ${year(bandTo)} is shaded${labelled(bandLabel)}.`;
  return {
    title: `Timeline from ${year(start)} to ${year(end)}`,
    desc: `A dated line running from ${year(start)} to ${year(end)}, with ${counted(dates.length, "event")} plotted on it: ${items.join("; ")}.${isMissing(bandFrom) ? "" : band}`,
  };
}

function cycle({ stages, pick, linear, title }: Params) {
  const names = listOf(stages).map(String);
  const count = counted(names.length, "stage");
  const end = linear ? "." : `, and then back to ${names[0]}.`;
  const picked = typeof pick === "number" ? names[pick] : undefined;
  return {
    title: title ? String(title) : `${linear ? "Chain" : "Cycle"} of ${count}`,
    desc: `${count} arranged in ${linear ? "a chain" : "a ring"}, each with an arrow to the next: ${names.join(" → ")}${end}${picked ? ` The stage being asked about, ${picked}, is highlighted.` : ""}`,
  };
}

const CHARTS = new Map<unknown, string>([
  ["bar", "A bar chart"],
  ["points", "A scatter of points"],
]);

const MOST_TOLD = 12;

function graph({ xs, ys, kind, categories, markX, markY, title, xLabel, yLabel, group }: Params) {
  const n = (value: unknown) => formatFigureNumber(value, group !== false);
  const chart = CHARTS.get(kind) ?? "A line graph";
  const [across, up] = [xLabel || "x", yLabel || "y"];
  const names = Array.isArray(categories) ? categories : null;
  const items = listOf(ys).map((y, i) =>
    names ? `${names[i]}: ${n(y)}` : `(${n(listOf(xs)[i])}, ${n(y)})`,
  );
  // Nobody wants to hear every point of a curve.
  const told =
    items.length > MOST_TOLD
      ? `The curve runs from ${items[0]} to ${items.at(-1)}.`
      : `The ${names ? "bars" : "points"} are ${items.join(", ")}.`;
  const reading = ` A reading is marked at ${n(markX)} on the ${across} axis, giving ${n(markY)}.`;
  return {
    title: title ? String(title) : `${chart.replace(/^A /, "")} of ${up} against ${across}`,
    desc: `${chart} with ${across} across the bottom and ${up} up the side. ${told}${isMissing(markY) ? "" : reading}`,
  };
}

const DESCRIPTIONS = new Map<string, (params: Params) => FigureDescription>([
  ["number-line", numberLine],
  ["bar-model", barModel],
  ["array-grid", arrayGrid],
  ["fraction-bar", fractionBar],
  ["ten-frame", tenFrame],
  ["part-whole", partWhole],
  ["timeline", timeline],
  ["cycle", cycle],
  ["graph", graph],
]);

/** A valid figure in words: for a screen reader, and to be said on its slide. */
export function describeFigure(kind: string, params: Params = {}): FigureDescription {
  return DESCRIPTIONS.get(kind)?.(params) ?? { title: "Figure", desc: "" };
}
