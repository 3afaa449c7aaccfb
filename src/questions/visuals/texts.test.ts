import { expect, test } from "vitest";
import { formatNumber, withUnit, wrapLabel } from "./texts.ts";

test.each([
  [12, "12"],
  ["12", "12"],
  [1.1, "1.1"],
  [2.004, "2"],
  [3.456, "3.46"],
  [-0.001, "0"],
  [-5.5, "−5.5"],
  [undefined, "?"],
])("%s is written %s", (value, text) => {
  expect(formatNumber(value)).toBe(text);
});

test.each([
  [5, "£", "£5"],
  [12.3, "£", "£12.30"],
  [-5, "£", "−£5"],
  [2.5, "kg", "2.5 kg"],
  [5, "USD", "5 USD"],
  [5, undefined, "5"],
])("%s with the unit %s is written %s", (value, unit, text) => {
  expect(withUnit(value, unit)).toBe(text);
});

test.each([
  ["The water evaporates from the sea", 17, 2, ["The water", "evaporates from…"]],
  ["The Great Fire  of London ", 17, 2, ["The Great Fire of", "London"]],
  ["Water vapour condenses into clouds", 11, 3, ["Water", "vapour", "condenses…"]],
  ["Photosynthesis", 11, 2, ["Photosynthesis"]],
  ["", 11, 2, []],
])("%j in lines of %s, at most %s", (text, longest, most, lines) => {
  expect(wrapLabel(text, longest, most)).toEqual(lines);
});
