import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { listen, serveApi, show, unmountAll } from "../../../tests/view.tsx";
import { DrillFrame } from "./DrillFrame.tsx";
import type { Choosing, QuestionDrill } from "./types.ts";

const LEVEL = "/kid/activity-level/arc-test";

function serveLevel(level: number, next = level) {
  return serveApi({
    [`GET ${LEVEL}`]: { level, best: 2, plays: 5 },
    [`POST ${LEVEL}`]: { level: next, best: 3, plays: 6 },
    "POST /kid/learn-complete": {},
  });
}

const button = (name: string) => page.getByRole("button", { name, exact: true });
const recorded = (sent: { method: string; path: string; body: unknown }[]) =>
  sent.filter(({ method, path }) => method === "POST" && path === LEVEL).map(({ body }) => body);

/** Asks for 1, then for 2, then for 3. */
const typing: QuestionDrill = {
  length: { rounds: 3, base: 2 },
  // Long enough to see the verdict on a busy machine.
  delay: 900,
  ruleSentence: "Type the number. {rounds} rounds — get {target} right to level up!",
  scoreStyle: "small",
  ask: ({ round }) => ({
    words: `Type ${round + 1}`,
    reveal: `Answer: ${round + 1}`,
    answer: { by: "typing", right: round + 1, lockInput: true },
  }),
};

const choosing: QuestionDrill = {
  ...typing,
  delay: 150,
  ask: ({ round }) => {
    const answer: Choosing = { by: "choosing", right: "yes", from: ["yes", "no"] };
    return { words: `Question ${round + 1}`, answer };
  },
};

test("a whole game is played on the keyboard, recorded once, and names the new level", async () => {
  const sent = serveLevel(1, 2);
  show(<DrillFrame id="arc-test" drill={typing} year={3} />);
  await expect.element(page.getByText("Level 1 · best 2 · tier 2")).toBeVisible();
  await expect.element(page.getByText("Type the number. 3 rounds — get 2 right")).toBeVisible();
  await button("▶ Start").click();
  // An empty field is no answer, and the focus never leaves it.
  await userEvent.keyboard("{Enter}");
  await userEvent.keyboard("x1{Enter}");
  await expect.element(page.getByText("Type 2")).toBeVisible();
  await userEvent.keyboard("7{Enter}9{Enter}");
  await expect.element(page.getByText("Answer: 2")).toBeVisible();
  await expect.element(page.getByRole("status").getByText("Not quite.")).toBeInTheDocument();
  await expect.element(page.getByRole("textbox")).toHaveValue("7");
  await expect.element(page.getByText("Type 3")).toBeVisible();
  await userEvent.keyboard("03{Enter}");
  await expect.element(page.getByText("Levelled up! → Level 2")).toBeVisible();
  await expect.element(page.getByText("2 / 3")).toBeVisible();
  await expect.poll(() => recorded(sent)).toEqual([{ score: 2, levelUp: true }]);
  await button("Play again ↻").click();
  await expect.element(page.getByText("Type 1")).toBeVisible();
});

test("of two quick taps only the first counts, and the focus stays on its button", async () => {
  serveLevel(1);
  show(<DrillFrame id="arc-test" drill={choosing} year={3} />);
  await button("▶ Start").click();
  const yes = button("yes").element() as HTMLElement;
  yes.focus();
  yes.click();
  yes.click();
  await expect.element(page.getByText("Question 2")).toBeVisible();
  await expect.element(page.getByText("Score 1")).toBeVisible();
  expect(document.activeElement).toBe(yes);
});

test.each([
  { reveal: "It would have been yes, of course.", told: "It would have been yes, of course." },
  { reveal: undefined, told: "It was yes" },
])("who cannot read yet hears “$told” before the next question", async ({ reveal, told }) => {
  serveLevel(1);
  const said = listen();
  const drill = {
    ...choosing,
    ask: (asking: Parameters<typeof choosing.ask>[0]) => ({ ...choosing.ask(asking), reveal }),
  };
  show(<DrillFrame id="arc-test" drill={drill} year={3} />);
  await button("▶ Start").click();
  await expect.poll(() => said.at(-1)?.text).toBe("Question 1\nyes\nno");
  said.length = 0;
  await button("no").click();
  await expect.poll(() => said).toHaveLength(3);
  expect(said).toEqual([
    { text: "no", isWhole: true },
    { text: told, isWhole: true },
    { text: "Question 2\nyes\nno", isWhole: false },
  ]);
});

test("the second tap of a double tap on Start answers nothing", async () => {
  serveLevel(1);
  show(<DrillFrame id="arc-test" drill={choosing} year={3} />);
  const now = performance.now();
  const tap = async (name: string, after: number) => {
    await expect.element(button(name)).toBeVisible();
    const press = new PointerEvent("click", {
      bubbles: true,
      cancelable: true,
      pointerType: "touch",
    });
    button(name)
      .element()
      .dispatchEvent(Object.defineProperty(press, "timeStamp", { value: now + after }));
  };
  await tap("▶ Start", 1000);
  await tap("yes", 1200);
  await tap("no", 2000);
  // Had the second tap counted, the score would be 1.
  await expect.element(page.getByText("Question 2")).toBeVisible();
  await expect.element(page.getByText("Score 0")).toBeVisible();
});

test("a game that is left counts only after its last answer", async () => {
  const sent = serveLevel(1);
  const drill = { ...choosing, length: { rounds: 2, base: 1 } };
  const answerOne = async () => {
    show(<DrillFrame id="arc-test" drill={drill} year={3} />);
    await button("▶ Start").click();
    await button("no").click();
  };
  await answerOne();
  unmountAll();
  await new Promise((done) => setTimeout(done, 300));
  expect(recorded(sent)).toEqual([]);
  await answerOne();
  await expect.element(page.getByText("Question 2")).toBeVisible();
  await button("no").click();
  unmountAll();
  await vi.waitFor(() => expect(recorded(sent)).toEqual([{ score: 0, levelUp: false }]));
});

test("a race ends with its clock, and what is not sent is not judged", async () => {
  const sent = serveLevel(1);
  const race: QuestionDrill = {
    ...typing,
    length: { seconds: 1, target: () => 5 },
    delay: undefined,
  };
  show(<DrillFrame id="arc-test" drill={race} year={3} />);
  await button("▶ Start").click();
  await userEvent.keyboard("1");
  await expect.element(page.getByText("So close — try again to level up!")).toBeVisible();
  await expect.poll(() => recorded(sent)).toEqual([{ score: 0, levelUp: false }]);
});
