import { counted } from "../../core/text.ts";
import { formatFigureAmount, formatFigureNumber } from "../figures/figureNumbers.ts";
import { closeEnough } from "./problemNumbers.ts";
import type { ProblemModel, ProblemPicture } from "./types.ts";

/** The end of the line that a number rounds to; halfway rounds up. */
export function roundsTo({ v, lo, hi }: { v: number; lo: number; hi: number }): number {
  return (v - lo) * 2 >= hi - lo ? hi : lo;
}

/** What the calculation of a picture gives; null where only the question tells what is asked. */
function workedOut(model: ProblemModel): number | null {
  switch (model.kind) {
    case "add":
      return model.x + model.y;
    case "sub":
      return model.x - model.y;
    case "compare":
      return model.big - model.small;
    case "roundline":
      return roundsTo(model);
    case "array":
      return model.r * model.c;
    case "divide":
      return model.total / model.groups;
    default:
      return null;
  }
}

/** The answer as the picture writes it, or "?" while the child is still to find it. */
export function resultText(picture: ProblemPicture, revealed: boolean): string {
  if (!revealed) return "?";
  const { kind, a, aText } = picture;
  if (kind === "fraction" || kind === "percent") return aText || "?";
  const sym = kind === "add" || kind === "sub" ? picture.sym : "";
  return formatFigureAmount(a ?? workedOut(picture), sym);
}

/** The line under a picture. */
export function captionOf(picture: ProblemPicture, revealed: boolean): string {
  const result = resultText(picture, revealed);
  const n = (value: number) => formatFigureNumber(value);
  switch (picture.kind) {
    case "add":
    case "sub": {
      const { kind, sym } = picture;
      const [x, y] = [picture.x, picture.y].map((value) => formatFigureAmount(value, sym));
      return kind === "add"
        ? `${x} and ${y} join to make one whole bar`
        : `Take ${y} away from ${x} — what's left?`;
    }
    case "compare":
      return `Line the bars up — the gap between ${n(picture.small)} and ${n(picture.big)} is the difference`;
    case "ratio": {
      const { x, y, unit, a } = picture;
      const parts = `${counted(x, "part")} : ${counted(y, "part")} — ${x + y} equal parts in total`;
      // One part may be the very thing that is asked for.
      const givesAway = !revealed && closeEnough(unit, a);
      return givesAway ? parts : `${parts} · each part is ${n(unit)}`;
    }
    case "roundline": {
      const side = roundsTo(picture) === picture.hi ? "past" : "before";
      return `${n(picture.v)} sits ${side} halfway — it rounds to ${result}`;
    }
    case "array":
      return `${picture.r} rows of ${picture.c} — count them: ${result}`;
    case "divide":
      return `${picture.total} shared into ${picture.groups} equal groups → ${result} each`;
    case "fraction": {
      const { n: shaded, d, of } = picture;
      const whole = of === null ? "" : ` · so ${shaded}/${d} of ${n(of)} = ${result}`;
      return `${shaded} of ${d} equal parts shaded = ${shaded}/${d}${whole}`;
    }
    case "percent":
      return `${picture.pct} of 100 squares = ${picture.pct}% · ${picture.pct}% of ${n(picture.of)} = ${result}`;
  }
}
