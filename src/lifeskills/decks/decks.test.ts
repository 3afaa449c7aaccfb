import { expect, test } from "vitest";
import { toUsSpelling } from "../../core/usSpelling.ts";
import { CAREERS_DECK } from "./careersDeck.ts";
import { EXAM_DECK } from "./examDeck.ts";
import { commandWordCards, examTechDeck } from "./examTechDeck.ts";
import { MONEY_DECK } from "./moneyDeck.ts";
import { ORACY_DECK } from "./oracyDeck.ts";
import type { DeckCard, QuestionCard } from "./types.ts";
import { WELLBEING_DECK } from "./wellbeingDeck.ts";

const DECKS = [MONEY_DECK, WELLBEING_DECK, ORACY_DECK, CAREERS_DECK, EXAM_DECK];
const CARDS = [...DECKS.flat(), ...["uk", "us", "in"].flatMap((id) => commandWordCards(id))];
const QUESTIONS = CARDS.filter((card): card is QuestionCard => card.type === "q");

/** Cards to read, questions and scenarios of each band. */
function counts(deck: DeckCard[]): string {
  return ["ks1", "ks2l", "ks2u", "ks3", "ks4"]
    .map((band) =>
      ["info", "q", "scenario"]
        .map((type) => deck.filter((card) => card.band === band && card.type === type).length)
        .join("/"),
    )
    .join(" ");
}

test("every age has its cards, and every region the same number for its exams", () => {
  expect(DECKS.map(counts)).toEqual([
    "2/5/0 2/5/0 2/5/1 2/6/1 2/8/0",
    "2/6/0 2/6/0 2/6/1 3/5/1 2/6/0",
    "0/0/0 3/5/0 2/7/0 3/7/0 2/8/0",
    "0/0/0 2/7/0 2/7/0 3/7/0 2/8/0",
    "0/0/0 0/0/0 4/8/0 4/10/0 9/27/0",
  ]);
  for (const region of ["uk", "us", "in"]) {
    const own = EXAM_DECK.filter(({ regions }) => regions?.join() === region);
    expect(counts(own)).toBe("0/0/0 0/0/0 0/0/0 0/1/0 3/8/0");
  }
});

test("each question has four different options and says why", () => {
  const faulty = QUESTIONS.filter(
    ({ options, answer, why }) => new Set([...options, answer]).size !== 4 || !why,
  );
  expect(faulty).toEqual([]);
});

test("the length of an option tells nothing about whether it is right", () => {
  const ranks = [0, 0, 0, 0];
  for (const { options, answer } of QUESTIONS) {
    const shorter = options.filter(({ length }) => length < answer.length).length;
    const same = options.filter(({ length }) => length === answer.length).length;
    for (let rank = shorter; rank <= shorter + same; rank++) ranks[rank]! += 1 / (same + 1);
  }
  expect(Math.max(...ranks) / QUESTIONS.length).toBeLessThan(0.33);
});

test("a scenario leads from three choices to three endings, of which one is to be thought about", () => {
  for (const card of CARDS) {
    if (card.type !== "scenario") continue;
    const [opening, ...endings] = card.steps;
    expect(opening?.choices.map(({ to }) => to).sort()).toEqual([1, 2, 3]);
    expect(endings.map(({ choices }) => choices.map(({ good }) => good === true))).toEqual([
      [false],
      [true],
      [true],
    ]);
    expect(endings.every(({ choices }) => choices[0]?.outcome)).toBe(true);
  }
});

test("cards for every region hold everywhere: spelling, money and telephone numbers", () => {
  const shared = [...DECKS.flat(), ...commandWordCards("us")]
    .filter(({ regions }) => !regions)
    .map((card) => JSON.stringify(card));
  const local = shared.filter(
    (text) => /[£$€₹]|\b\d{3,}[ -]\d{3,}/.test(text) || toUsSpelling(text) !== text,
  );
  expect(local).toEqual([]);
});

test("cards may tell about one country, but no question is asked that only its children can answer", () => {
  const local = QUESTIONS.filter(({ regions }) => !regions)
    .map(({ prompt, options, answer }) => [prompt, answer, ...options].join(" "))
    .filter((text) => /\b(UK|England|India|GCSE|ISA|[AT]-level|National Insurance)\b/.test(text));
  expect(local).toEqual([]);
});

test.each([
  ["uk", 57, "Analyse"],
  ["us", 53, "Analyze"],
  ["in", 55, "Differentiate"],
  ["constructor", 27, "first word"],
])("the exam deck of %s has %i cards, spelt as on its papers", (region, count, word) => {
  const deck = examTechDeck(region);
  expect(deck).toHaveLength(count);
  expect(JSON.stringify(deck)).toContain(word);
  // Another list would be dealt as another round after every answer.
  expect(examTechDeck(region)).toBe(deck);
});

test("a command word is told from the one that it is taken for", () => {
  expect(examTechDeck("")).toBe(examTechDeck("uk"));
  const cards = commandWordCards("us").filter((card) => card.type === "q");
  expect(cards.find(({ prompt }) => prompt.includes('"Compare"'))).toMatchObject({
    band: "ks4",
    options: [
      'What "Contrast" wants: Only the differences, in pairs',
      "As much as you can write in the time",
      "The answer with no working or reasons",
    ],
    why: expect.stringContaining(" You have done it right when: "),
  });
  // Who names or describes a thing rightly gives no reasons: that must not be marked wrong.
  const unfair = cards.filter(
    ({ prompt, options }) =>
      /"(Name|Identify|Define|Describe)"/.test(prompt) &&
      options.includes("The answer with no working or reasons"),
  );
  expect(unfair).toEqual([]);
});
