import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { refuse, serveApi, show } from "../../../tests/view.tsx";
import type { QuestionRecord } from "../types.ts";
import { TeachStepLine } from "./TeachStepLine.tsx";
import { WorkedSolution } from "./WorkedSolution.tsx";

vi.mock("../reel/LessonReel.tsx", () => ({
  LessonReel: ({ manifest, onClose }: { manifest: { title: string }; onClose: () => void }) => (
    <button type="button" onClick={onClose}>
      Close {manifest.title}
    </button>
  ),
}));

const Q: QuestionRecord = {
  type: "mcq",
  question: "What is 3 × 4?",
  answer: "12",
  hint: "Think of groups.",
  feedback: { "7": "You added." },
  skillId: "times",
  teach: {
    teachTier: "declared",
    steps: [
      { say: "Make three groups of 4." },
      { say: "Count them.", expr: "4 + 4 + 4", value: 12 },
    ],
    exam: { archetype: "Times tables", trap: "Adding.", check: "Is it even?", marks: 1 },
  },
};

const button = (name: string) => page.getByRole("button", { name });

test("the method comes one step at a time, then a fresh example and the exam notes", async () => {
  let served = 0;
  const sent = serveApi({
    "GET /practice/example/times": () =>
      ++served < 3 ? { question: `Example ${served}`, answer: "8" } : refuse(503, "Busy"),
  });
  show(<WorkedSolution q={Q} wrong chosen="7" />);
  await expect.element(page.getByText("💡 You added.")).toBeVisible();
  expect(page.getByRole("listitem").elements()).toHaveLength(0);
  await button("Show me how →").click();
  await expect.element(page.getByRole("listitem")).toHaveTextContent("Make three groups of 4.");
  expect(page.getByText("In the exam", { exact: false }).elements()).toHaveLength(0);
  await button("Next step (1/2) →").click();
  await expect.element(page.getByRole("img", { name: "4 + 4 + 4 = 12" })).toHaveTextContent("12");
  await expect.element(page.getByText("In the exam · 1 mark")).toBeVisible();

  await button("Show me another example →").click();
  await expect.element(page.getByText("Example 1")).toBeVisible();
  await button("One more example →").click();
  await expect.element(page.getByText("Example 2")).toBeVisible();
  await button("One more example →").click();
  await expect.element(page.getByText("No more examples right now.")).toBeVisible();
  await expect.element(page.getByText("Example 2")).toBeVisible();
  expect(sent[0]?.path).toBe("/practice/example/times?level=1");
});

test("an example whose words are not enough shows what it is about", async () => {
  const question = {
    type: "hottext",
    question: "Click the verb.",
    payload: { tokens: ["Frogs", "jump."], nCorrect: 1 },
    answer: "1",
    passage: { text: "All about frogs" },
  };
  serveApi({ "GET /practice/example/times": { question, answer: "1" } });
  show(<WorkedSolution q={{ ...Q, teach: null }} wrong chosen="7" />);
  await button("Show me another example →").click();
  await expect.element(page.getByText("All about frogs")).toBeVisible();
  await expect.element(page.getByText("Frogs", { exact: true })).toBeVisible();
});

test("a whole sentence in a step stays inside the card", async () => {
  const expr = "The pupils’ council asked for ten more minutes of break a day. ".repeat(3);
  const teach = { ...Q.teach, steps: [{ say: "Read it.", expr }] };
  show(
    <div style={{ width: 300 }}>
      <WorkedSolution q={{ ...Q, teach }} wrong chosen="7" />
    </div>,
  );
  await button("Show me how →").click();
  const step = page.getByRole("listitem");
  await expect.element(step).toBeVisible();
  expect(step.element().scrollWidth).toBeLessThanOrEqual(300);
});

test.each<[string, () => Promise<string>, string]>([
  ["answers", async () => "Four and four\nand four.", "🦸 Four and four"],
  ["says nothing", async () => "", "Look at the worked steps below"],
  ["cannot be reached", () => Promise.reject(new Error("x")), "Couldn’t reach your Coach just now"],
])("a Coach who %s is asked once", async (_what, reply, text) => {
  const askWhy = vi.fn(reply);
  show(<WorkedSolution q={Q} wrong chosen="7" askWhy={askWhy} />);
  const offer = button("🤔 Stuck? Ask your Coach why").element() as HTMLElement;
  offer.click();
  offer.click();
  await expect.element(page.getByText(text, { exact: false })).toBeVisible();
  expect(askWhy.mock.calls).toEqual([
    [
      {
        questionText: Q.question,
        yourAnswer: "7",
        correctAnswer: "12",
        feedback: "You added.",
        workingSteps: [],
        misconceptionId: null,
        subject: null,
        skillLabel: null,
        topicLabel: null,
      },
    ],
  ]);
});

test("a reply of the Coach to the last question does not appear under the next", async () => {
  let answer = (_text: string) => {};
  const askWhy = () => new Promise<string>((resolve) => (answer = resolve));
  const draw = show(<WorkedSolution q={Q} wrong chosen="7" askWhy={askWhy} />);
  await button("🤔 Stuck? Ask your Coach why").click();
  await expect.element(button("Thinking… 🤔")).toBeDisabled();
  const next = { ...Q, question: "What is 5 × 5?" };
  draw(<WorkedSolution q={next} wrong chosen="10" askWhy={askWhy} struggling />);
  await expect.element(button("🤔 Yes — talk me through it")).toBeVisible();
  answer("Late");
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(page.getByText("Late", { exact: false }).elements()).toHaveLength(0);
});

test("a film opens on request and gives its button back; one that fails to come says so", async () => {
  let served = 0;
  const sent = serveApi({
    "GET /exam-question/e1/explain": () => (++served < 2 ? { title: "film" } : refuse(404, "None")),
  });
  const q = { ...Q, teachTier: "declared", teach: { ...Q.teach, rule: "Times means groups of." } };
  show(<WorkedSolution q={q} wrong chosen="7" practiceId="p1" examQuestionId="e1" />);
  await button("▶ Watch this explained").click();
  await button("Close film").click();
  await expect.element(button("▶ Watch this explained")).toHaveFocus();
  await button("▶ Watch this explained").click();
  await expect.element(page.getByText("No film for this one right now.")).toBeVisible();
  expect(sent[0]?.path).toBe("/exam-question/e1/explain?lang=en&chosen=7");
});

test("a right answer with nothing to add draws nothing", async () => {
  show(<WorkedSolution q={{ ...Q, teach: null, skillId: undefined }} wrong={false} chosen="12" />);
  show(<p>drawn</p>);
  await expect.element(page.getByText("drawn")).toBeVisible();
  expect(document.querySelector("section")).toBeNull();
});

test("the reason behind the current step waits until it is asked for", async () => {
  const step = { body: "Make groups.", calc: "3 × 4", why: "Times means groups of." };
  const draw = show(<TeachStepLine step={step} current col="#ea580c" />);
  await expect.element(page.getByText("Make groups.")).toBeVisible();
  expect(page.getByText(step.why).elements()).toHaveLength(0);
  await button("💡 Why?").click();
  await expect.element(page.getByText(step.why)).toBeVisible();
  draw(<TeachStepLine step={step} current={false} col="#ea580c" />);
  await expect.element(page.getByText(step.why)).toBeVisible();
});
