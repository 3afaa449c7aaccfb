import { expect, test } from "vitest";
import { isSameMaths } from "./sameMaths.ts";

test.each<[question: string, answer: string, right: string[], wrong: string[]]>([
  ["Work out 1/3 − 1/6.", "1/6", ["1/6", "2/12", "⅙"], ["1/3-1/6", "6", "0.17"]],
  ["How many litres is that?", "13/12", ["1 1/12", "26/24"], ["13", "12/13"]],
  ["Write 18/48 in its simplest form.", "3/8", ["3/8"], ["6/16", "0.375"]],
  ["Write 0.4 as a fraction.", "2/5", ["2/5"], ["0.4"]],
  ["What is the probability of green?", "2/9", ["0.22", "22.2%", "4/18"], ["0.2", "0.23", "2"]],
  [
    "What is its area?",
    "36 m²",
    ["36", "36m2", "36 m^2", "36.0 square metres"],
    ["36 m", "36 cm²"],
  ],
  ["How much money is that?", "£2.80", ["2.80", "2.8", "280p", "£2.80"], ["280", "£28"]],
  ["How much money is that?", "8p", ["8", "£0.08", "8p"], ["£8"]],
  ["What is its area, to 1 decimal place?", "1,321.0 cm²", ["1321", "1321.0cm2"], ["1321.4"]],
  ["Round 4.87 to 1 decimal place.", "4.9", ["4.9"], ["4.90", "4.87"]],
  ["What is the chance?", "2 in 4", ["1/2", "2 in 4", "50%", "0.5"], ["2", "1/4"]],
  ["Simplify 5x + 2y + 5x + y.", "10x + 3y", ["3y+10x", "10x+3y"], ["5x+2y+5x+y", "13xy", "10x"]],
  ["Simplify 5a + 7a.", "12a", ["12a", "a*12"], ["12", "5a+7a"]],
  ["Expand (x + 4)(x + 3).", "x² + 7x + 12", ["12+7x+x^2", "x2+7x+12"], ["(x+3)(x+4)", "x2+7x"]],
  ["Factorise 12x² + 3x fully.", "3x(4x + 1)", ["(1+4x)3x", "3x(4x+1)"], ["3(4x2+x)", "12x2+3x"]],
  ["Factorise x² − 2x − 3.", "(x + 1)(x − 3)", ["(x-3)(x+1)"], ["(x-1)(x+3)", "x^2-2x-3"]],
  ["Write 54 as a product of prime factors.", "2 × 3³", ["2x3x3x3", "3^3 x 2"], ["2x27", "54"]],
  ["Write 0.0036 in standard form.", "3.6 × 10⁻³", ["3.6x10^-3", "3.6 * 10^(-3)"], ["36x10^-4"]],
  ["Simplify √48 + √75.", "9√3", ["9 root 3", "9sqrt(3)", "√3 x 9"], ["√243", "√48+√75"]],
  ["What is the circumference in terms of π?", "12π", ["12pi", "π12", "12 x pi"], ["12", "37.7"]],
  ["Solve x² + 2x − 3 = 0.", "x = −3 or x = 1", ["1, -3", "x=1 and x=-3"], ["3, 1", "x=1"]],
  ["Solve the equations.", "x = 3, y = 5", ["3, 5", "y=5 x=3", "(3,5)"], ["5, 3", "x=5, y=3"]],
  ["Solve 2x + 8 > 12.", "x > 2", ["x>2", "2 < x"], ["x<2", "x>=2", "2x>4", "2"]],
  ["Which interval is it?", "6.05 ≤ x < 6.15", ["6.15 > x >= 6.05"], ["6.05 < x < 6.15"]],
  ["Where is its turning point?", "(0, −1)", ["0,-1", "( 0 , -1 )"], ["(-1, 0)"]],
  ["What is the equation of the line?", "y = −2x", ["y=-2x", "-2x = y"], ["y=2x", "-2x+1=y"]],
  ["What is dy/dx?", "9(3x + 1)²", ["9(3x+1)^2", "dy/dx = 81x^2+54x+9"], ["9(3x+1)"]],
  ["What is dy/dx?", "18cos 3x", ["18cos(3x)", "cos3x * 18"], ["18cosx", "18sin3x"]],
  ["Simplify 3 − 3sin²θ.", "3cos²θ", ["3cos^2 theta", "3(cosθ)^2"], ["3-3sin^2θ", "3cosθ"]],
  ["What is the temperature range?", "6 °C", ["6", "6°C"], ["6 °F"]],
  ["What is ∫ (3x² + 2x − 2) dx?", "x³ + x² − 2x + c", ["x3+x2-2x+C"], ["x^3+x^2-2x"]],
])("%s %s", (question, answer, right, wrong) => {
  const isRight = (given: string) => isSameMaths(question, answer, given);
  expect([...right, answer].filter((given) => !isRight(given))).toEqual([]);
  expect([...wrong, "", "?", "1 1", "(("].filter(isRight)).toEqual([]);
});
