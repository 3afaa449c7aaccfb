import { expect, test } from "vitest";
import { seededRandom } from "../../src/core/random.ts";
import { IN_WORDS } from "../content/inWords/allInWords.ts";
import type { MadeQuestion } from "../content/types.ts";
import { asChoice } from "./asChoice.ts";
import { findSkill, skillsOf } from "./bank.ts";
import { gameQuestion } from "./gameQuestion.ts";

const made = (question: Partial<MadeQuestion>) => question as MadeQuestion;

test.each<[string, Partial<MadeQuestion>, RegExp, RegExp]>([
  [
    "a typed number",
    { type: "fill", question: "What is 7 × 8?", answer: "56", feedback: { "15": "You added." } },
    /^What is 7 × 8\?$/,
    /^56$/,
  ],
  [
    "a typed number with a mistake that has no end",
    { type: "fill", question: "Per cent?", answer: "75", feedback: { "133.3333333": "Turn it." } },
    /Per cent/,
    /^75$/,
  ],
  ["a typed price", { type: "fill", question: "Cost?", answer: "£2.30" }, /Cost/, /^£2\.30$/],
  ["a fraction", { type: "fill", question: "2/3 + 3/5?", answer: "19/15" }, /2\/3/, /^19\/15$/],
  [
    "one thing to sort",
    {
      type: "categorize",
      question: "What kind of angle is each of these turns?",
      answer: "265°::reflex",
      payload: { items: ["265°"], bins: ["acute", "obtuse", "reflex"] },
    },
    /^What kind of angle is this turn: 265°\?$/,
    /^reflex$/,
  ],
  [
    "one of many to sort",
    {
      type: "categorize",
      question: "Sort the rocks.",
      answer: "marble::metamorphic",
      payload: { items: ["marble"], bins: ["igneous", "sedimentary", "metamorphic"] },
    },
    /^Where does this belong: marble\?$/,
    /^metamorphic$/,
  ],
  [
    "the one thing that belongs to a group",
    {
      type: "categorize",
      question: "Does it have a backbone?",
      answer: "snake::has a backbone|crab::has none|spider::has none",
      payload: { items: ["snake", "crab", "spider"], bins: ["has a backbone", "has none"] },
    },
    /^Which of these has a backbone\?$/,
    /^snake$/,
  ],
  [
    "one word and its meaning",
    {
      type: "matching",
      question: "Match each word to its meaning.",
      answer: "replay::play again|preview::see before|undo::take back",
      payload: {},
    },
    /^(replay|preview|undo): what is its meaning\?$/,
    /again|before|back/,
  ],
  [
    "one pair",
    {
      type: "matching",
      question: "Match the opposites.",
      answer: "hot::cold|hot::cold|hot::cold",
      payload: {},
    },
    /never/,
    /never/,
  ],
  [
    "a pair that no clue tells",
    {
      type: "matching",
      question: "Who has what?\nMei has a cat.\nTom does not have a dog.",
      answer: "Mei::a cat|Tom::a fish|Ben::a dog",
      payload: {},
    },
    /(Tom|Ben)\?$/,
    /^a (fish|dog)$/,
  ],
  [
    "one end of a row",
    {
      type: "drag-order",
      question: "Put them in order.",
      answer: "1|2|3",
      payload: { leftLabel: "smallest", rightLabel: "greatest" },
    },
    /which is the (smallest|greatest)\?$/,
    /^[13]$/,
  ],
  [
    "one end of a row that says where to begin",
    {
      type: "drag-order",
      question: "Put the numbers in order, smallest first.",
      answer: "1|2|3",
      payload: { leftLabel: "smallest", rightLabel: "greatest" },
    },
    /^Which is the (smallest|greatest)\?$/,
    /^[13]$/,
  ],
])("%s becomes a question to choose from", (_, question, prompt, answer) => {
  const random = seededRandom(4);
  const choice = asChoice(made(question), "uk", random);
  if (prompt.source === "never") {
    // Only one text is there to choose: that is no question.
    expect(choice).toBeNull();
    return;
  }
  expect(choice?.prompt).toMatch(prompt);
  expect(choice?.options[choice.correct]).toMatch(answer);
  expect(new Set(choice?.options).size).toBeGreaterThanOrEqual(3);
  expect(choice?.options.filter((option) => /\.\d{4}/.test(option))).toEqual([]);
});

test("prices to choose from are written alike", () => {
  const price = {
    type: "fill",
    question: "?",
    answer: "£108",
    feedback: { "£52": "", "£52.00": "" },
  };
  expect(asChoice(made(price as never), "uk", seededRandom(4))?.options).toContain("£52");
});

test("two options, a picture or a text to read are no question for a game", () => {
  const random = seededRandom(1);
  const two = { type: "mcq", question: "?", answer: "a", options: ["a", "b"] };
  const seen = { ...two, options: ["a", "b", "c"], figure: { kind: "dots" } };
  expect([two, seen].map((one) => asChoice(made(one as never), "uk", random))).toEqual([
    null,
    null,
  ]);
});

test("what is written in words alone belongs to a skill, and has three wrong answers", () => {
  const faults = [...IN_WORDS].flatMap(([id, questions]) => [
    ...(findSkill(id) ? [] : [`${id}: no such skill`]),
    ...(questions.length < 8 ? [`${id}: only ${questions.length}`] : []),
    ...questions
      .filter(({ answer, wrong }) => new Set([answer, ...wrong]).size !== 4)
      .map(({ question }) => `${id}: ${question}`),
  ]);
  expect(faults).toEqual([]);
  // A child who always presses the longest answer does not get far.
  const all = [...IN_WORDS.values()].flat();
  const longest = all.filter(({ answer, wrong }) =>
    wrong.every((other) => other.length < answer.length),
  );
  expect(longest.length / all.length).toBeLessThan(0.4);
});

test.each(["uk", "us", "in"] as const)("in %s a game can ask about every skill", (region) => {
  const random = seededRandom(2);
  const silent = skillsOf(region).filter(
    (skill) => !gameQuestion({ region, random }, skill, 1, "any"),
  );
  // Pictures are all that these are about.
  expect(silent.map(({ id }) => id).filter((id) => !id.startsWith("non-verbal-"))).toEqual([]);
});

test.each(["uk", "in"] as const)("a sum with another child's name is the same (%s)", (region) => {
  const random = seededRandom(3);
  const skill = findSkill("length-units")!;
  const shapes = new Map<string, Set<string>>();
  for (let i = 0; i < 300; i++) {
    const { prompt, shape } = gameQuestion({ region, random }, skill, 1, "detailed")!;
    const [, sum] = /^\w+ (cuts a ribbon.*)/.exec(prompt) ?? [];
    if (sum) shapes.set(sum, (shapes.get(sum) ?? new Set()).add(shape));
  }
  expect(shapes.size).toBeGreaterThan(3);
  expect([...shapes].filter(([, { size }]) => size > 1)).toEqual([]);
});
