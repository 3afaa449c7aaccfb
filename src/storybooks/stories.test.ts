import { expect, test } from "vitest";
import { STORY_CARDS, type StoryName } from "./cards.ts";
import { paragraphsOf } from "./reader/paragraphs.ts";
import { answer, begin, type Run, turn } from "./reader/run.ts";
import { STORIES } from "./stories.ts";
import type { Story } from "./story.ts";

const BOOKS = Object.keys(STORY_CARDS) as StoryName[];

const wordsIn = (text: string) => text.split(/\s+/).filter((word) => /\w/.test(word)).length;
const sentenceLength = (text: string) =>
  wordsIn(text) / paragraphsOf(text).flatMap(({ sentences }) => sentences).length;

/** Reads a book to its end by somebody who is right where `knows` says so. */
function read(story: Story, knows: (chapter: number) => boolean): Run {
  let run = begin(story);
  while (run.leaf !== "end") {
    run =
      run.leaf === "question"
        ? answer(run, knows(run.chapter) ? "yes" : "no", "yes")
        : turn(run, story);
  }
  return run;
}

test.each(BOOKS)("%s is read to its end, well and badly", async (name) => {
  const { story } = await STORIES[name]();
  const { chapters, hearts, choices, fallen } = story;
  expect(story.title).toBe(STORY_CARDS[name].title);
  expect(chapters).toHaveLength(8);
  expect(choices).toBe(hearts === 3 ? 3 : undefined);
  expect(STORY_CARDS[name]!.pressure.startsWith("three hearts")).toBe(hearts === 3);

  expect(read(story, () => true)).toMatchObject({ right: 8, wrong: 0, hearts });
  for (let last = hearts - 1; last < 8; last++) {
    const end = read(story, (chapter) => chapter <= last - hearts || chapter > last);
    expect(end).toMatchObject({ chapter: last, hearts: 0 });
    // Whoever falls here finds an ending that fits.
    expect(fallen.some(({ until }) => last < until)).toBe(true);
  }
});

test.each(BOOKS)("%s is as long as an evening, and set as the page expects it", async (name) => {
  const { story } = await STORIES[name]();
  const faults = story.chapters.flatMap(({ title, young, older, asked = "", right, wrong }) => {
    const found: string[] = [];
    for (const text of [young, older]) {
      const length = wordsIn(text);
      if (length < 60 || length > 140) found.push(`${title}: ${length} words`);
    }
    if (sentenceLength(young) > sentenceLength(older)) {
      found.push(`${title}: the younger ones get the longer sentences`);
    }
    if (!/^[^{}]*: \{answer\}(\n\n[^{}]*)?$/.test(wrong))
      found.push(`${title}: where is the answer?`);
    for (const text of [young, older, asked, right, wrong]) {
      for (const paragraph of text.split("\n\n")) {
        if ((paragraph.match(/"/g) ?? []).length % 2 > 0) found.push(`${title}: ${paragraph}`);
      }
      if (/[“”‘’*]|\n(?!\n)[^\n]*(?<!\n)\n(?!\n)/.test(text))
        found.push(`${title}: marks or line breaks`);
    }
    return found;
  });
  expect(faults).toEqual([]);
});
