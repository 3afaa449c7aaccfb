import { expect, test } from "vitest";
import { withSounds } from "./soundNames.ts";

test.each([
  [
    "Blend the sounds: w\u00a0–\u00a0e\u00a0–\u00a0b. Which picture?",
    "Blend the sounds: wuh, eh, buh. Which picture?",
  ],
  ["Which one starts with the sound m?", "Which one starts with the sound mmm?"],
  ["Which sound?. banana. b. d", "Which sound?. banana. buh. duh"],
  ["Correct answer: banana → b\nduck → d", "Correct answer: banana: buh\nduck: duh"],
  ["What sound does it make?", "What sound does it make?"],
  ["so__. Which letters are missing?", "so… . Which letters are missing?"],
  ["It – a cat – makes the sound a bell makes.", "It – a cat – makes the sound a bell makes."],
])("“%s” is said as “%s”", (text, said) => {
  expect(withSounds(text)).toBe(said);
});
