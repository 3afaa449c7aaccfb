import { expect, test } from "vitest";
import { isAnswerCorrect } from "../../src/questions/answers.ts";
import { typed } from "./make.ts";

test.each([
  ["What is 7 + 5?", 12, [" 12 ", "twelve", "Twelve"], ["12 grapes", "one two"]],
  ["What number is 4 tens and 5 ones?", 45, ["forty-five", "forty five"], ["four five"]],
  ["Write this number in digits: forty-five.", 45, ["45"], ["forty-five"]],
  ["How many cherry tomatoes are there?", 8, ["8 cherry tomatoes", "8 tomatoes"], ["8 grapes"]],
  ["How many metres long is one side?", "1,300", ["1300 metres", "1300m"], ["1300 cm"]],
  ["What is the upper bound of its length, in cm?", 26, ["26 cm", "26cm"], ["26 m"]],
  ["How many pounds do 26 tickets cost?", "2,054", ["£2,054", "£2054"], ["2054p"]],
  ["What do 58 tickets cost, in pounds? Round first.", 600, ["£600", "600 pounds"], ["600 cm"]],
  ["How many wheels do 5 cars have?", 20, ["20 wheels"], ["20 5", "205"]],
  ["Solve 5x − 3 = −8.", "−1", ["x = −1", "x=-1", "X = -1"], ["x = 1", "y = −1"]],
  ["The angles marked x are equal. How big is x?", "61°", ["x = 61", "x = 61°"], ["x = 60"]],
  ["Work out 8.9 + 2.5.", 11.4, ["11.40"], ["11.04"]],
  ["Round 4.87 to 1 decimal place.", 4.9, ["4.9"], ["4.90"]],
  ["Work out 3 − 8.", -5, ["-5", "−5"], ["5"]],
  ["What is the probability of rain?", 0.5, [".5", "0.5"], ["5"]],
  ["Write 2/4 in its simplest form.", "1/2", ["½", "1 / 2"], ["2/4"]],
  ["Write 13/4 as a mixed number.", "3 1/4", ["3¼", "3 ¼"], ["31/4"]],
  ["How big is angle A?", "80°", ["80 degrees", "80 °"], ["80 cm"]],
  ["What percentage is that?", "15%", ["15 %", "15 per cent", "15 percent"], ["0.15"]],
  ["Simplify 5a + 7a.", "12a", ["12a"], ["12"]],
  ["Which of these is it?", "cat", ["Cat"], [""]],
])("%s %s may be typed as %j, not as %j", (text, answer, right, wrong) => {
  const question = typed(text, answer);
  expect(right.filter((given) => !isAnswerCorrect(question, given))).toEqual([]);
  expect(wrong.filter((given) => isAnswerCorrect(question, given))).toEqual([]);
});
