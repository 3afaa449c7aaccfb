import { expect, test } from "vitest";
import { captionOf, resultText } from "./pictureTexts.ts";
import { wordProblemPicture } from "./wordProblemPicture.ts";

test.each([
  ["What is £3.50 + £2?", "£5.50", "£5.50", "£3.50 and £2 join to make one whole bar"],
  ["What is 12 − 5?", 7, "7", "Take 5 away from 12 — what's left?"],
  [
    "The difference between 8 and 15?",
    7,
    "7",
    "Line the bars up — the gap between 8 and 15 is the difference",
  ],
  [
    "Share 20 beads in the ratio 1:4. What is the bigger share?",
    16,
    "16",
    "1 part : 4 parts — 5 equal parts in total · each part is 4",
  ],
  ["Round 345 to the nearest 10", 350, "350", "345 sits past halfway — it rounds to ?"],
  [
    "Round 1,234 to the nearest 100",
    "1,200",
    "1,200",
    "1,234 sits before halfway — it rounds to ?",
  ],
  ["What is 6 × 7?", 42, "42", "6 rows of 7 — count them: ?"],
  ["What is 24 ÷ 4?", 6, "6", "24 shared into 4 equal groups → ? each"],
  ["What is 3/4 of 20?", 15, "15", "3 of 4 equal parts shaded = 3/4 · so 3/4 of 20 = ?"],
  ["Write 3/4 as a percentage", "75%", "75%", "3 of 4 equal parts shaded = 3/4"],
  ["What is 20% of £40?", "£8", "£8", "20 of 100 squares = 20% · 20% of 40 = ?"],
])("%s", (question, answer, result, caption) => {
  const picture = wordProblemPicture(question, answer)!;
  expect(resultText(picture, false)).toBe("?");
  expect(resultText(picture, true)).toBe(result);
  expect(captionOf(picture, false)).toBe(caption);
  expect(captionOf(picture, true)).toBe(
    caption.replace("?", caption.endsWith("left?") ? "?" : result),
  );
});

test("does not tell what one part is worth when that is the question", () => {
  const picture = wordProblemPicture("Share 20 in the ratio 1:4. What is the smaller share?", 4)!;
  expect(captionOf(picture, false)).toBe("1 part : 4 parts — 5 equal parts in total");
  expect(captionOf(picture, true)).toContain("each part is 4");
});
