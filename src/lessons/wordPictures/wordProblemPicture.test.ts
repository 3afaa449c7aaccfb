import { expect, test } from "vitest";
import { parseAnswerValue } from "./problemNumbers.ts";
import { wordProblemPicture } from "./wordProblemPicture.ts";

const NO_SIGN = { sym: "" };

test.each<[question: string, answer: string | number, picture: object]>([
  ["What is 20% of £40?", "£8", { kind: "percent", pct: 20, of: 40 }],
  ["A £40 coat is 20% off. How much is taken off?", 8, { kind: "percent", pct: 20, of: 40 }],
  ["What is 3/4 of 20?", 15, { kind: "fraction", n: 3, d: 4, of: 20 }],
  ["Ann ate 3/4 of her 20 sweets. How many?", "15", { kind: "fraction", n: 3, d: 4, of: 20 }],
  ["Write three quarters as a decimal", "0.75", { kind: "fraction", n: 3, d: 4, of: null }],
  ["Write three quarters as a percentage", "75%", { kind: "fraction", n: 3, d: 4, of: null }],
  ["What per cent is 3/4?", 75, { kind: "fraction", n: 3, d: 4, of: null }],
  ["Find two-thirds of 12.", 8, { kind: "fraction", n: 2, d: 3, of: 12 }],
  [
    "Red and blue are in the ratio 2:3. There are 20 beads. How many are blue?",
    12,
    { kind: "ratio", x: 2, y: 3, unit: 4 },
  ],
  ["Round 347 to the nearest 10", 350, { kind: "roundline", v: 347, lo: 340, hi: 350 }],
  ["What is 345 rounded to the nearest 10?", 350, { kind: "roundline", v: 345, lo: 340, hi: 350 }],
  ["Find the difference between 8 and 15.", 7, { kind: "compare", big: 15, small: 8 }],
  ["Al has 9 pens, Bo has 4. How many more has Al?", 5, { kind: "compare", big: 9, small: 4 }],
  ["What is 6 × 7?", 42, { kind: "array", r: 6, c: 7 }],
  ["How many are in 6 rows of 7?", 42, { kind: "array", r: 6, c: 7 }],
  ["There are 4 rows with 5 chairs in each row. How many?", 20, { kind: "array", r: 4, c: 5 }],
  ["5 + 5 + 5", 15, { kind: "array", r: 3, c: 5 }],
  ["Ed is 6. Jo is 3 times as old. How old is Jo?", 18, { kind: "array", r: 3, c: 6 }],
  ["Share 24 sweets equally between 4 friends.", 6, { kind: "divide", total: 24, groups: 4 }],
  [
    "24 children are put into 4 teams. How many in each?",
    6,
    { kind: "divide", total: 24, groups: 4 },
  ],
  ["What is £3.50 + £2?", "£5.50", { kind: "add", x: 3.5, y: 2, sym: "£" }],
  ["What is 5 more than 1,200?", "1,205", { kind: "add", x: 5, y: 1200, ...NO_SIGN }],
  ["What is 12 − 5?", 7, { kind: "sub", x: 12, y: 5, ...NO_SIGN }],
  ["Subtract 5 from 12.", 7, { kind: "sub", x: 12, y: 5, ...NO_SIGN }],
  ["Sam has 12 sweets and eats 5. How many are left?", 7, { kind: "sub", x: 12, y: 5, ...NO_SIGN }],
  ["A pen is £3, a book £7. What is the total?", 10, { kind: "add", x: 3, y: 7, sym: "£" }],
  ["Ann is 12, Bob is 9. How much older is Ann?", 3, { kind: "compare", big: 12, small: 9 }],
  [
    "Sam has 12 sweets (e.g. 5 mints) and eats 5. How many are left?",
    7,
    { kind: "sub", x: 12, y: 5, ...NO_SIGN },
  ],
])("%s (%s) → %j", (question, answer, picture) => {
  expect(wordProblemPicture(question, answer)).toMatchObject(picture);
});

test.each<[why: string, question: string | null, answer: string | number | null]>([
  ["the answer is another sum's", "Sam has 12 sweets and eats 5. How many are left?", 17],
  ["a number is left over", "20% of 40 plus 3", 8],
  ["two steps are needed", "20% of 40 plus 3", 11],
  ["the fraction is ruled out", "Which is not three quarters?", 0.75],
  ["the ratio has three parts", "Share 20 in the ratio 2:3:5. What is the smallest share?", 4],
  ["a ratio that scales", "A recipe in the ratio 2:3 is scaled up from 20. How much?", 30],
  ["there is nothing to round", "Round 350 to the nearest 10", 350],
  ["there are too many dots", "11 × 11", 121],
  ["there are too many to share", "Share 64 sweets between 4 friends.", 16],
  ["there are too many groups", "Share 22 sweets between 11 friends.", 2],
  ["groups of a size are named", "16 pens are put into 4 groups of 4. How many each?", 4],
  ["part of a number is no number", "What is 2.5 × 4?", 20],
  ["sum and product are the same", "2 and 2 altogether", 4],
  ["it is about each", "3 bags hold 4 apples each. How many in total?", 7],
  ["it uses a power", "What is 2² + 3?", 5],
  ["its power looks like a fraction", "What is 4 to the power 1/2?", 2],
  ["it is about surds", "Simplify the surd. What is 4 + 3?", 7],
  ["there are several answers", "What are 5 + 5?", "5|5"],
  ["there is a list of answers", "What is 30 + 5?", "3, 5"],
  ["there is no answer", "What is 2 + 3?", null],
  ["there is no question", null, 5],
  ["the text is too long", `${"Read this. ".repeat(30)}What is 2 + 3?`, 5],
])("draws nothing when %s", (_, question, answer) => {
  expect(wordProblemPicture(question, answer)).toBeNull();
});

test.each([
  ["£1,250.50", 1250.5, null],
  ["−3", -3, null],
  ["3 / 4", 0.75, null],
  ["1 1/2", 1.5, null],
  ["3/0", null, null],
  ["25 %", null, 0.25],
  ["7 sweets", null, null],
])("reads the answer %s", (answer, v, pct) => {
  expect(parseAnswerValue(answer)).toMatchObject({ v, pct, multi: false });
});
