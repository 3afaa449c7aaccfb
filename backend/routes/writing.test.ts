import { expect, test } from "vitest";
import { inWordsOf } from "../../src/core/wording.ts";
import { WRITING_PROMPTS } from "../../src/literacy/writing/writingPrompts.ts";
import { EXAM_QUESTIONS } from "../content/writing/examQuestions.ts";
import { WRITING_TASKS } from "../content/writing/writingTasks.ts";
import { startTestApi } from "../testClient.ts";

const PROMPT = "Write about your favourite animal and why you like it.";
const ROUGH = "my favourite animal is a dog and i like dogs becuase they run";
const MENDED =
  "My favourite animal is a dog, because dogs are loyal and playful. When I come home, mine runs to the door like a rocket. At night he snores so loudly that the windows rattle. I would not swap him for anything.";

test("every prompt of the studio is marked for what it asks", () => {
  const prompts = WRITING_PROMPTS.flatMap((band) => band.prompts);
  expect([...WRITING_TASKS.keys()]).toEqual(prompts);
});

test("a better draft scores more and pays the difference; the same draft again pays nothing", async () => {
  const amber = await (await startTestApi()).signIn("Amber");
  const check = (body: string) => amber.post("/kid/writing", { prompt: PROMPT, body });
  const rough = await check(ROUGH);
  expect(rough.words).toBe(13);
  expect(rough.feedback.fixes).toEqual([
    { quote: "my favourite", suggestion: "My favourite" },
    { quote: "i like", suggestion: "I like" },
    { quote: "becuase", suggestion: "because" },
    { quote: "they run", suggestion: "they run." },
  ]);
  const mended = await check(MENDED);
  expect(mended.feedback).toMatchObject({ score: 100, fixes: [] });
  expect(mended.feedback.strength).toContain("like a rocket");
  expect(rough.awarded + mended.awarded).toBe(10);
  expect(await check(MENDED)).toMatchObject({ awarded: 0 });
});

test.each([
  [
    PROMPT,
    "I like dogs becos they are soft and my dog is called Max.",
    "my dog is called Max",
    "Look at this again",
  ],
  [
    "Describe a storm using all five senses.",
    "It rained so hard that I got wet becuase I had no coat. I was scared.",
    "I was scared",
    "Add what you see.",
  ],
  [
    "Describe a perfect day out.",
    "We went to the beach then we swam then we ate then we slept then we went home and it was fun.",
    "You kept going",
    "goes on and on",
  ],
])("on “%s” a child hears what was good and what to mend: %s", async (prompt, body, good, mend) => {
  const amber = await (await startTestApi()).signIn("Amber");
  const { feedback } = await amber.post("/kid/writing", { prompt, body });
  expect(feedback.strength).toContain(good);
  expect(feedback.tip).toContain(mend);
});

test.each([
  "dog dog dog dog dog dog dog dog dog dog dog dog",
  "favourite, animal, like, dog, because, loyal, playful, furry, brown, big, small, fast",
  "Write about your favourite animal and why you like it, animal like favourite.",
])("“%s” is no piece of writing", async (body) => {
  const amber = await (await startTestApi()).signIn("Amber");
  const { awarded, feedback } = await amber.post("/kid/writing", { prompt: PROMPT, body });
  expect(awarded).toBe(0);
  expect(feedback.score).toBeLessThan(10);
});

test.each([
  ["us", "mum gave tom a biscit", "Mum gave", "biscuit", "My favorite"],
  ["in", "tom gave mum a biscit", "Tom gave", "biscuit", "My favourite"],
] as const)(
  "in %s every prompt is taken as it was shown, and a slip is mended in its own word",
  async (region, body, start, treat, spelled) => {
    const amber = await (await startTestApi(region)).signIn("Amber");
    const suggestions = async (prompt: string, text: string) => {
      const { feedback } = await amber.post("/kid/writing", { prompt, body: text });
      return feedback.fixes.map(({ suggestion }: { suggestion: string }) => suggestion);
    };
    for (const prompt of inWordsOf(region, [...WRITING_TASKS.keys()])) {
      const found = await suggestions(prompt, `${body} and we ate it in the garden with our dog.`);
      expect(found).toEqual(expect.arrayContaining([start, treat]));
    }
    const said = await suggestions(PROMPT, "my favrite animal is a dog because dogs are loyal.");
    expect(said).toContain(spelled);
  },
);

test("an exam answer is marked once, a Glowbit a mark, and no question comes back at once", async () => {
  const amber = await (await startTestApi()).signIn("Amber");
  const { practiceId, question } = await amber.post("/free-text/next", {});
  expect(JSON.stringify(question)).not.toContain("terms");
  const exam = EXAM_QUESTIONS.find((one) => one.question === question.question)!;
  const grade = () => amber.post("/free-text/grade", { practiceId, response: exam.model });
  const first = await grade();
  expect(first).toMatchObject({
    awarded: question.marks,
    counted: true,
    forChild: { awarded: question.marks, markable: question.marks, waitingForTeacher: false },
  });
  const before = await amber.get("/kid/wallet");
  expect(await grade()).toEqual(first);
  expect(await amber.get("/kid/wallet")).toEqual(before);
  const next = await amber.post("/free-text/next", {});
  expect(next.question.question).not.toBe(question.question);
  const lost = { practiceId: "constructor", response: "five words are enough here" };
  await expect(amber.post("/free-text/grade", lost)).rejects.toMatchObject({ status: 404 });
});
