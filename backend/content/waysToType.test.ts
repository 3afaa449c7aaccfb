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
  ["A town has 6,213 people. Round this to the nearest 10.", "6,210", ["6,210 people"], ["6210 m"]],
  ["A road of 4,728 metres. What is 10 more?", "4,738", ["4,738 metres", "4738 m"], ["4738 cm"]],
  [
    "A city has this many people: 47,159. What is 10 less?",
    "47,149",
    ["47149 people"],
    ["47,149 m"],
  ],
  ["Minutes on some rides: 6, 15, 12. What is the mean?", 11, ["11 minutes", "11 min"], ["11 h"]],
  ["Minutes of work:\n0 to 20: 9 girls\nEstimate the mean.", 28, ["28 minutes"], ["28 girls"]],
  ["Write in digits: 75 lakh 33.", "75,00,033", ["7500033"], ["75,00,033 lakh"]],
  ["It takes 2 hours and 30 minutes. How long is that?", 150, ["150"], ["150 hours"]],
  ["They double every 20 minutes. How many are there after 1 hour?", 40, ["40"], ["40 minutes"]],
  ["How many minutes are 2 hours?", 120, ["120 minutes"], ["120 hours", "120 are"]],
  ["A room is 3 m by 4 m. What is its area?", 12, ["12"], ["12 m"]],
  ["What is its volume?", "40 cm³", ["40 cm3", "40cm3", "40 cm^3"], ["40 cm2", "403"]],
  ["What is its density?", "1.5 g/cm³", ["1.5 g/cm3", "1.5g/cm^3"], ["1.53"]],
  ["What is its area in m²?", 0.6, ["0.6 m2", "0.6m2"], ["0.6 m3"]],
  ["Square 3m.", "9m²", ["9m²"], ["9m2"]],
  ["What does it cost?", "£21", ["21 pounds"], ["21 pence", "21p"]],
  ["How much is one, in £?", 7, ["£7", "7 pounds"], ["7p"]],
  ["Write 21/5 as a mixed number.", "4 1/5", ["4 and 1/5", "4⅕"], ["41/5", "4 and 5"]],
  ["Which of these is it?", "cat", ["Cat"], [""]],
])("%s %s may be typed as %j, not as %j", (text, answer, right, wrong) => {
  const question = typed(text, answer);
  expect(right.filter((given) => !isAnswerCorrect(question, given))).toEqual([]);
  expect(wrong.filter((given) => isAnswerCorrect(question, given))).toEqual([]);
});
