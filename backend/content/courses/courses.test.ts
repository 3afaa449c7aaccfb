import { expect, test } from "vitest";
import { CHAPTERS } from "./chapters/all.ts";
import { coursesOf } from "./courses.ts";

/** Numbers, signs and brackets, with at least one equals sign between them. */
const SUMS = /(?:\d|\(|−\d)[\d.,()+−×÷/= ]*=[\d.,()+−×÷/= ]*\d/g;
/** What makes the numbers beside it a part of something else: 2x, 5², √3, 90°, 50 − ? */
const MORE_BEFORE = /[\p{L}\p{No}√π)]$|[√π+−×÷/=] ?$/u;
const MORE_AFTER = /^[\p{L}\p{No}√π°%)]|^ [+−×÷]/u;

function worthOf(side: string): number {
  const plain = side
    .replaceAll(",", "")
    .replace(/(\d) (\d+)\/(\d+)/g, "$1+$2/$3")
    .replaceAll("−", "-")
    .replaceAll("×", "*")
    .replaceAll("÷", "/");
  return Number(new Function(`return (${plain})`)());
}

function wrongSums(text: string): string[] {
  return [...text.matchAll(SUMS)].flatMap(({ 0: sum, index }) => {
    if (MORE_BEFORE.test(text.slice(0, index))) return [];
    if (MORE_AFTER.test(text.slice(index + sum.length))) return [];
    const [first, ...others] = sum.split("=").map(worthOf);
    const isRight = others.every((value) => Math.abs(value - (first as number)) < 1e-9);
    return isRight ? [] : [sum];
  });
}

test("every sum that a chapter shows as right is right", () => {
  expect(wrongSums("So 2 + 3 = 6, but 2 × (3 + 4) = 14.")).toEqual(["2 + 3 = 6"]);
  const wrong = [...CHAPTERS].flatMap(([id, { overview, sections, examples, keyIdeas }]) => {
    const texts = [
      ...overview,
      ...sections.flatMap(({ body }) => body),
      ...examples.flatMap(({ working }) => working),
      ...keyIdeas,
    ];
    return texts.flatMap(wrongSums).map((sum) => `${id}: ${sum}`);
  });
  expect(wrong).toEqual([]);
});

test("a chapter has all its parts, and a course that teaches it", () => {
  const taught = new Set(
    [...coursesOf("uk"), ...coursesOf("in")].flatMap(({ units }) => units.map(({ id }) => id)),
  );
  const faulty = [...CHAPTERS].filter(([id, chapter]) => {
    const isEmpty = Object.values(chapter).some((part) => part.length === 0);
    return isEmpty || !taught.has(id);
  });
  expect(faulty.map(([id]) => id)).toEqual([]);
});
