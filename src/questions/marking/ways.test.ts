import { expect, test } from "vitest";
import { findStatement, findWay, wordsOf } from "./ways.ts";

const says = (answer: string, term: string) => findWay(wordsOf(answer), term) !== null;

test.each<[answer: string, term: string, isSaid: boolean]>([
  ["Sound is much slower than light.", "sound slower/later", true],
  ["Light is slower than sound.", "sound slower/later", false],
  ["The sound is loud. Light is slower.", "sound slower", false],
  ["First it dissolves. Then I filtered it.", "filter & dissolve", true],
  ["You seperate them with a seive.", "separate | sieve", true],
  ["I think it has fur.", "thick", false],
  ["It does not carry any pollen.", "carry pollen", false],
  ["It is not heavy, so it can carry pollen.", "carry pollen", true],
  ["Its big feet don't sink.", "~sink", true],
  ["Because the ice is melting.", "melting + ice", true],
  ["Many people had lost their jobs.", "@no jobs", true],
  ["Nobody could find work.", "@no work", true],
  ["Nobody was sad, and everybody had work.", "@no work", false],
  ["We use less coal.", "use coal", false],
  ["It has a work of art and a function.", "work_function", false],
  ["The wall is one cell thick.", "wall thin/one_cell", true],
  ["One wall of the cell is thick.", "wall thin/one_cell", false],
  ["The leaves were blown off.", "blow off", true],
  ["The planet gets food.", "plant food", false],
  ["You can stop the rust by painting it.", "paint", true],
  ["It does not only carry oxygen.", "carry oxygen", true],
  ["वह आलसी नहीं है।", "आलसी", false],
  ["वह दयालु है।", "समझदार/दयालु", true],
  ["constructor", "__proto__ | constructor", true],
])("“%s” says “%s”: %s", (answer, term, isSaid) => {
  expect(says(answer, term)).toBe(isSaid);
});

test("a hint is a way, but no statement", () => {
  const words = wordsOf("Because of the blood.");
  expect(findWay(words, "heart pumps | ?blood")).toBe("?blood");
  expect(findStatement(words, "heart pumps | ?blood")).toBeNull();
});

test("a false statement counts only where its words belong together", () => {
  const words = wordsOf("Both have a nucleus, and the plant has a wall.");
  expect(findWay(words, "both wall")).toBeNull();
  expect(findWay(wordsOf("Both have a wall."), "both wall", "clause")).toBe("both wall");
  expect(findWay(wordsOf("Both are small, a wall is there."), "both wall", "clause")).toBeNull();
});
