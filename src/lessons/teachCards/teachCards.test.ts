import { expect, test } from "vitest";
import type { TeachBlock } from "../../questions/types.ts";
import type { LessonExample, MacroskillLesson } from "../types.ts";
import { buildTeachCards } from "./teachCards.ts";

const RULE = "To find a fraction of an amount, divide by the bottom and multiply by the top.";

function example(more: Partial<LessonExample> = {}, teach?: TeachBlock): LessonExample {
  return {
    question: "What is 3/4 of 20?",
    answer: 15,
    skillId: "fr-1",
    skill: "Fractions of amounts",
    teachTier: "declared",
    teach: {
      rule: RULE,
      ruleId: "fraction-of",
      concept: "The bottom says how many equal parts there are.",
      steps: [{ say: "Find one quarter.", expr: "20 ÷ 4", value: 5, why: "4 parts." }],
      ...teach,
    },
    ...more,
  };
}

function cardsOf(...examples: LessonExample[]) {
  return buildTeachCards({ id: "m1", examples }).cards;
}

const idsOf = (...examples: LessonExample[]) => cardsOf(...examples).map(({ id }) => id);

test("makes cards from what an example teaches", () => {
  const deck = buildTeachCards({ id: " m1 ", title: "Fractions", examples: [example()] });
  expect(deck).toMatchObject({ id: "m1", topic: "Fractions", ruleId: "fraction-of" });
  expect(deck.summary).toMatchObject({ rule: RULE, skill: "Fractions of amounts" });
  expect(deck.cards.map(({ id, front, back }) => [id, front, back])).toEqual([
    ["rule:fraction-of", "What is 3/4 of 20?", RULE],
    ["concept:fraction-of", RULE, "The bottom says how many equal parts there are."],
    ["step:fraction-of:s1", "20 ÷ 4", "5"],
    ["worked:fr-1", "What is 3/4 of 20?", "15"],
  ]);
  expect(deck.cards[2]).toMatchObject({ frontSub: "What is 3/4 of 20?", note: "4 parts." });
  expect(deck.cards[3]!.steps).toMatchObject([{ say: "Find one quarter.", value: "5" }]);
});

test.each<[string, Partial<LessonExample>]>([
  ["teaching that was not written for the example", { teachTier: "derived" }],
  ["promoted teaching", { teach: { ...example().teach, promoted: true } }],
  ["steps that say nothing", { teach: { rule: RULE, steps: [{ expr: "1 + 1", value: 2 }] } }],
  ["a blank rule", { teach: { ...example().teach, rule: " " } }],
])("makes no cards from %s", (_, more) => {
  const deck = buildTeachCards({ examples: [example(more)] });
  expect(deck).toMatchObject({ cards: [], declaredExamples: 0, totalExamples: 1 });
  expect(deck.summary).toBeUndefined();
});

test("asks a question alone only when it can be understood alone", () => {
  const cards = cardsOf(example({ passage: "Long ago…" }));
  expect(cards.map(({ kind }) => kind)).toEqual(["concept", "step"]);
  expect(cards[1]!.frontSub).toBeUndefined();
});

test("keeps the first of the cards that examples share", () => {
  const second = example({ question: "What is 2/3 of 9?", answer: 6, skillId: "fr-2" });
  expect(cardsOf(example(), second).map(({ id, front }) => [id, front])).toEqual([
    ["rule:fraction-of", "What is 3/4 of 20?"],
    ["concept:fraction-of", RULE],
    ["step:fraction-of:s1", "20 ÷ 4"],
    ["worked:fr-1", "What is 3/4 of 20?"],
    ["worked:fr-2", "What is 2/3 of 9?"],
  ]);
});

test("numbers only the steps that ask for something", () => {
  const steps = [
    { say: "Read the question." },
    { say: "Divide.", expr: "20 ÷ 4", value: 5 },
    { say: "No value.", expr: "5 × 3", valueText: "15" },
    { say: "Multiply.", expr: "5 × 3", value: 15 },
  ];
  expect(idsOf(example({}, { steps })).filter((id) => id.startsWith("step"))).toEqual([
    "step:fraction-of:s1",
    "step:fraction-of:s2",
  ]);
});

test("drops a card whose front gives its back away", () => {
  const question = `${RULE.toUpperCase()} What is 3/4 of 20?`;
  const ids = idsOf(
    example({ question, answer: question }, { steps: [{ say: "Say", expr: "7", value: 7 }] }),
  );
  expect(ids).toEqual(["concept:fraction-of", "worked:fr-1"]);
});

test("asks for the other rule that a step leans on", () => {
  const steps = [
    { say: "Share it out.", ruleRef: "Equal Parts", why: "Parts are equal." },
    { say: "Check.", ruleRef: "no-such-rule" },
  ];
  const rule = "Equal parts are all the same size.";
  const other = example({}, { ruleId: "equal-parts", rule });
  const links = cardsOf(example({}, { steps }), other).filter(({ kind }) => kind === "link");
  expect(links).toMatchObject([
    {
      id: "link:equal-parts:share-it-out",
      ruleId: "Equal Parts",
      back: rule,
      note: "Parts are equal.",
    },
  ]);
});

test("sums up the lesson's own rule, else the first", () => {
  const examples = [example(), example({}, { ruleId: "other" })];
  expect(buildTeachCards({ ruleId: "other", examples }).summary?.ruleId).toBe("other");
  expect(buildTeachCards({ ruleId: "unknown", examples }).ruleId).toBe("fraction-of");
});

test("tells rules in other scripts apart", () => {
  const hindi = (rule: string) => example({ teach: { rule, steps: [{ say: "देखो।" }] } });
  const ids = idsOf(hindi("संज्ञा किसी का नाम है।"), hindi("क्रिया काम बताती है।"));
  expect(ids.filter((id) => id.startsWith("rule:"))).toHaveLength(2);
});

test("takes odd records as they come", () => {
  const odd = { examples: [null, 7, { teach: 3 }] } as unknown as MacroskillLesson;
  expect(buildTeachCards(odd)).toMatchObject({ cards: [], totalExamples: 3 });
  expect(buildTeachCards(null).cards).toEqual([]);
});
