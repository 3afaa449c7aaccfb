import { expect, test } from "vitest";
import { toUsSpelling } from "./usSpelling.ts";

test.each([
  ["The Colour of HONOUR, favourite centre", "The Color of HONOR, favorite center"],
  ["Maths, colour's, litres", "Math, color's, liters"],
  ["Visualise how the organisers analyse it", "Visualize how the organizers analyze it"],
  [
    "a defence of the catalogue, travelling by aeroplane",
    "a defense of the catalog, traveling by airplane",
  ],
  ["The foetus, the oesophagus, the kerb", "The fetus, the esophagus, the curb"],
  ["constructor toString humorous analysis", "constructor toString humorous analysis"],
])("%s", (british, american) => {
  expect(toUsSpelling(british)).toBe(american);
});
