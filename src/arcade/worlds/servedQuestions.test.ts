import { beforeEach, expect, test, vi } from "vitest";
import { startSession } from "../../core/session.ts";
import type { MechanicQuestion } from "../kit/types.ts";
import type { QuestionBank } from "./banks.ts";
import {
  feedStateFor,
  fillServerQuestions,
  findBankSkills,
  withServerQuestions,
} from "./servedQuestions.ts";
import { skillKeywords } from "./skillKeywords.ts";

type Reply = { status?: number; [field: string]: unknown };

const skill = (id: string, label = id) => ({ id, label, year: 3 });
const catalogue = (skills: unknown[], strand = "Addition") => ({
  subjects: [{ subject: "Maths", strands: [{ strand, skills }] }],
});

let replies: Record<string, (asked: string) => Reply>;
let sent: { path: string; body?: Record<string, unknown> }[];
let made = 0;

const question = (fields: Reply = {}): Reply => ({
  prompt: `Served ${++made}`,
  options: ["1", "2", "3"],
  correct: 1,
  shape: `shape ${made}`,
  ...fields,
});

beforeEach(() => {
  vi.stubGlobal("window", new EventTarget());
  // Another child: nothing is left of the last one's questions.
  startSession({ token: "t", kid: {} });
  sent = [];
  replies = {
    "/catalog": () => catalogue([skill("a"), skill("b")]),
    "/kid/recommendations": () => ({}),
    "/kid/hone-question": () => question(),
  };
  vi.stubGlobal("fetch", async (address: string, init: RequestInit) => {
    const path = address.replace(/^.*?\/api(?=\/)/, "");
    sent.push({ path, body: init.body ? JSON.parse(String(init.body)) : undefined });
    const found = Object.keys(replies).find((start) => path.startsWith(start));
    const { status = 200, ...reply } = found ? replies[found]!(path) : {};
    return Response.json(reply, { status });
  });
});

const bank: QuestionBank = {
  id: "add-facts",
  label: "Addition facts",
  years: [1, 4],
  kind: "mcq",
  gen: () => ({ prompt: "Own", options: [1], answer: 1 }),
};

const fill = (tries?: number) => fillServerQuestions(bank, feedStateFor(bank), tries);
const askedSkills = () => sent.flatMap(({ path }) => /hone-question\/(.+)/.exec(path)?.[1] ?? []);

test("games ask served questions first, the oldest first, and their own when there is none", async () => {
  const source = withServerQuestions(bank);
  expect(source.live?.()).toBe(false);
  await fill();
  expect(source.live?.()).toBe(true);
  expect(askedSkills()).toEqual(["a", "b", "a"]);
  await fill();
  expect(feedStateFor(bank).buf.length).toBe(5);
  replies["/kid/hone-question"] = () => ({ status: 500 });
  const prompts = Array.from({ length: 6 }, () => (source.gen(1) as MechanicQuestion).prompt);
  expect(prompts[5]).toBe("Own");
  expect(prompts.slice(0, 5).map(String)).toEqual([1, 2, 3, 4, 5].map((n) => `Served ${n}`));
});

test.each([
  ["no options", { options: undefined }],
  ["no right answer", { correct: undefined }],
  ["a right answer that is no option", { correct: 3 }],
  ["a text to read", { passage: { text: "Once upon a time" } }],
  ["an answer that no stage has room for", { options: ["1", "because of ".repeat(9)] }],
  ["more words than a game gives time for", { prompt: "How many are there now? ".repeat(4) }],
])("a question with %s is dropped", async (_, fault) => {
  replies["/kid/hone-question"] = () => question(fault);
  await fill();
  expect(feedStateFor(bank).buf).toEqual([]);
  expect(feedStateFor(bank).dead).toBe(false);
});

test("who has just learnt to read is asked short questions only", async () => {
  const prompt = "Tom has 5 grapes and eats 1 of them. How many has he left?";
  for (const [yearGroup, buffered] of [
    [0, 0],
    [3, 1],
  ]) {
    startSession({ token: `${yearGroup}`, kid: { yearGroup } });
    replies["/kid/hone-question"] = () => question({ prompt, shape: "the same" });
    await fill();
    expect(feedStateFor(bank).buf.length, `Year ${yearGroup}`).toBe(buffered);
  }
});

test("a question that was buffered before does not come again", async () => {
  replies["/kid/hone-question"] = () => question({ shape: "the same" });
  await fill();
  expect(feedStateFor(bank).buf.length).toBe(1);
});

test("a skill without such questions is left alone; without any skill the bank asks its own", async () => {
  const none = { status: 404, error: "404: no arcade-friendly question for this skill" };
  replies["/kid/hone-question"] = (path) => (path.endsWith("a") ? none : question());
  await fill();
  expect(askedSkills()).toEqual(["a", "b", "b"]);
  replies["/kid/hone-question"] = () => none;
  await fill();
  expect(feedStateFor(bank)).toMatchObject({ dead: true, pool: [] });
});

test("without the curriculum the next game tries again; without the advice there is just no order", async () => {
  replies["/catalog"] = () => ({ status: 503 });
  replies["/kid/recommendations"] = () => ({ status: 503 });
  await fill();
  expect(feedStateFor(bank)).toMatchObject({ dead: false, busy: false, pool: null });
  replies["/catalog"] = () => catalogue([skill("a")]);
  await fill();
  expect(feedStateFor(bank).buf.length).toBe(3);
});

test("skills that the child should work on come first, eight in all", async () => {
  const ids = ["a", "b", "c", "d", "e", "f", "g", "h", "i", "j"];
  replies["/catalog"] = () => catalogue(ids.map((id) => skill(id)));
  replies["/kid/recommendations"] = () => ({
    review: [{ skillId: "j" }],
    stretch: [{ skillId: "c" }],
  });
  const found = await findBankSkills(bank);
  expect(found.map(({ id }) => id)).toEqual(["c", "j", "a", "b", "d", "e", "f", "g"]);
});

test("nobody is asked what is taught in later years, unless they are advised to try it", async () => {
  startSession({ token: "t", kid: { yearGroup: 3 } });
  const later = (id: string) => ({ ...skill(id), year: 8 });
  replies["/catalog"] = () => catalogue([later("a"), skill("b"), later("c")]);
  replies["/kid/recommendations"] = () => ({ stretch: [{ skillId: "c" }] });
  expect((await findBankSkills(bank)).map(({ id }) => id)).toEqual(["c", "b"]);
});

test.each([
  [5, "1 3", "3"],
  [5, "1", "1"],
  // The bank's own questions grow with the child.
  [10, "1 3", ""],
])(
  "a child of year %s is not asked what they learnt long ago",
  async (yearGroup, taught, asked) => {
    startSession({ token: "t", kid: { yearGroup } });
    const years = taught.split(" ");
    replies["/catalog"] = () => catalogue(years.map((id) => ({ ...skill(id), year: Number(id) })));
    expect((await findBankSkills(bank)).map(({ id }) => id).join(" ")).toBe(asked);
  },
);

test("another child begins without this one's questions", async () => {
  const source = withServerQuestions(bank);
  await fill();
  startSession({ token: "u", kid: {} });
  expect(source.live?.()).toBe(false);
  expect((source.gen(1) as MechanicQuestion).prompt).toBe("Own");
});

test("only answers to served questions are reported", async () => {
  const source = withServerQuestions(bank);
  await fill();
  source.report?.(source.gen(1), true);
  source.report?.(bank.gen(1), true);
  const attempts = sent.filter(({ path }) => path === "/study/attempt");
  expect(attempts.map(({ body }) => body)).toMatchObject([
    {
      source: "hub",
      subject: "Maths",
      topic: "a",
      subtopic: "a",
      difficulty: "medium",
      correct: true,
      questionFormat: "mcq",
      answerGiven: "correct",
    },
  ]);
});

test("a bank that no skill belongs to stays as it is", () => {
  const flags = { ...bank, id: "flags" };
  expect(withServerQuestions(flags)).toBe(flags);
});

test.each([
  ["add-facts", "Adding to 20", true],
  ["add-facts", "Add and subtract fractions", false],
  ["add-facts", "Snakes and ladders", false],
  ["add-facts", "Summer words", false],
  ["add-facts", "Find the sum", true],
  ["doubles-halves", "Doubling", true],
  ["doubles-halves", "Behalf", false],
  ["verb-tense", "Adverbs and prepositions", false],
])("%s is about “%s”: %s", (id, label, isAbout) => {
  expect(skillKeywords.get(id)!.words.test(label)).toBe(isAbout);
});

test("a strand is asked whole only where none of its skills says what is sought", async () => {
  const found = async () => (await findBankSkills(bank)).map(({ id }) => id).join("");
  replies["/catalog"] = () => catalogue([skill("a", "Adding to 20"), skill("b"), skill("c")]);
  expect(await found()).toBe("a");
  startSession({ token: "u", kid: {} });
  replies["/catalog"] = () => catalogue([skill("b"), skill("c")]);
  expect(await found()).toBe("bc");
});
