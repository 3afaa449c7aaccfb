import { closeEnough, numbersIn, usesOnlyOperands } from "../problemNumbers.ts";
import { currencyIn, type Detector } from "./phrases.ts";

const TOGETHER = /\b(?:altogether|in total|in all|combined|total)\b/i;
const FOR_EACH = /\b(?:each|every|per)\b/i;
const COMPARING = new RegExp(
  String.raw`\bhow (?:many|much) (?:more|fewer|less|heavier|lighter|bigger|smaller|taller|shorter|longer|older|younger|deeper|faster)\b` +
    String.raw`|\bdifference\b|\bhow many years\b|\b(?:older|younger|taller|shorter|longer|heavier|lighter) than\b`,
  "i",
);
const GIVING_UP = new RegExp(
  String.raw`\bhow (?:much|many)(?: is| are)? left\b|\bleft over\b|\bchange\b|\b(?:spends?|spent|eats?|ate|loses?|lost|sells?|sold|breaks?|broke)\b` +
    String.raw`|\b(?:gives?|gave|takes?|took) away\b|\buses? up\b`,
  "i",
);

/** A story about two numbers that never says which sum it asks for. */
export const worded: Detector = ({ text, answer }) => {
  if (/[+×÷*=%]|\d[-−–]\d|\bratio\b/i.test(text)) return null;
  const numbers = numbersIn(text);
  if (numbers.length !== 2 || !usesOnlyOperands(text, "", numbers)) return null;
  const [x, y] = numbers as [number, number];
  const [small, big] = x < y ? [x, y] : [y, x];
  if (small <= 0 || big > 1000) return null;
  const sym = currencyIn(text);
  if (TOGETHER.test(text) && !FOR_EACH.test(text) && x + y !== x * y) {
    if (closeEnough(answer.v, x + y)) return { kind: "add", x, y, sym };
  }
  if (small === big || !closeEnough(answer.v, big - small)) return null;
  if (COMPARING.test(text)) return { kind: "compare", big, small };
  return GIVING_UP.test(text) ? { kind: "sub", x: big, y: small, sym } : null;
};
