import { typed } from "../content/make.ts";
import type { MadeQuestion } from "../content/types.ts";
import { isMaths } from "./sameMaths.ts";

/** Such a question has many answers, of which its options hold one. */
const NEEDS_OPTIONS =
  /\bwhich (?!number (?:is missing|comes next)|term|x\b)|\banother way\b|^about\b/i;

/** How to write what few keyboards have. It stands there for the wrong options, too, and so tells nothing. */
const WAYS: [sign: RegExp, way: string][] = [
  [/^[−-]?(?:\d+ )?\d+\/\d+$/, "Write fractions like 99/100."],
  // In units plain digits will do: "480 cm3".
  [/(?<! [ckm]?m)[²³⁴-⁹⁻]/, "You can write x² as x^2."],
  [/√/, "You can write √ as root."],
  [/ˣ/, "You can write e³ˣ as e^(3x)."],
  [/θ/, "You can write θ as theta."],
  [/π/, "You can write π as pi."],
  [/[≤≥]/, "You can write ≤ as <=."],
  [/^y = /, "Begin with y =."],
];

/**
 * The question with nothing to choose from, where its answer can be typed; the same question for all others.
 * `isSameMaths` knows what else is right.
 */
export function asTyped(made: MadeQuestion): MadeQuestion {
  const { type, question, answer, options = [], ...rest } = made;
  const isOnlyAnswer =
    type === "numeric" ||
    (type === "mcq" &&
      made.subject === "maths" &&
      isMaths(String(answer)) &&
      !NEEDS_OPTIONS.test(question));
  if (!isOnlyAnswer) return made;
  const ways = WAYS.flatMap(([sign, way]) => (options.some((text) => sign.test(text)) ? way : []));
  return typed([question, ...ways].join(" "), answer, rest);
}
