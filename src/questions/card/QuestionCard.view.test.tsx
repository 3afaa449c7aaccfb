import { useState } from "react";
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { serveApi, show } from "../../../tests/view.tsx";
import { COLORS } from "../../core/design/tokens.ts";
import type { QuestionRecord, QuestionResponse } from "../types.ts";
import { AnswerField } from "./AnswerField.tsx";
import { ChartDiagram } from "./ChartDiagram.tsx";
import { QuestionCard, type QuestionCardProps } from "./QuestionCard.tsx";

const COLOUR: QuestionRecord = {
  type: "mcq",
  question: "Which colour is the sky?",
  options: ["red", "blue"],
};

function Answering(
  props: Partial<QuestionCardProps> & { onAnswer?: (r: QuestionResponse) => void },
) {
  const [value, setValue] = useState<QuestionResponse>(null);
  const onChange = (response: QuestionResponse) => {
    setValue(response);
    props.onAnswer?.(response);
  };
  return <QuestionCard q={COLOUR} revealed={false} value={value} onChange={onChange} {...props} />;
}

const option = (name: string) => page.getByRole("button", { name: `Option ${name}` });

test.each(["practice", "quiz", "sprint"])(
  "on a %s card a child chooses, then sees",
  async (flavor) => {
    const onAnswer = vi.fn();
    const draw = show(<Answering flavor={flavor} onAnswer={onAnswer} />);
    await option("A: red").click();
    expect(onAnswer).toHaveBeenLastCalledWith("red");
    await expect.element(option("A: red")).toHaveAttribute("aria-pressed", "true");

    draw(<Answering flavor={flavor} onAnswer={onAnswer} revealed correctAnswer="blue" />);
    await expect.element(page.getByRole("status")).toHaveTextContent("Correct answer: blue");
    await expect.element(option("A: red")).toHaveClass("zq-shake");
    await expect.element(option("B: blue")).toHaveClass("zq-pop");
    option("B: blue")
      .element()
      .dispatchEvent(new MouseEvent("click", { bubbles: true }));
    expect(onAnswer).toHaveBeenCalledTimes(1);
  },
);

test("a typed answer is told right, and cannot be changed any more", async () => {
  const q = { type: "fill", question: "What do bees make?" };
  const draw = show(<Answering q={q} />);
  const field = page.getByRole("textbox");
  await field.fill("Honey ");
  draw(<Answering q={q} revealed correctAnswer="honey" />);
  await expect.element(page.getByRole("status")).toHaveTextContent("Correct! Nice one.");
  await expect.element(field).toHaveAttribute("readonly");
});

test("without an answer to show, nothing is called right or wrong", async () => {
  show(<QuestionCard q={COLOUR} value="red" onChange={() => {}} revealed correctAnswer={null} />);
  await expect.element(option("A: red")).toHaveClass("zq-opt", { exact: true });
  expect(page.getByRole("status").elements()).toHaveLength(0);
});

test("a refused character leaves the answer field", async () => {
  function Digits() {
    const [text, setText] = useState("");
    return (
      <AnswerField value={text} onChange={(t) => /^\d*$/.test(t) && setText(t)} label="Number" />
    );
  }
  show(<Digits />);
  await page.getByLabelText("Number").click();
  await userEvent.keyboard("4x2y");
  await expect.element(page.getByLabelText("Number")).toHaveValue("42");
});

test.each([
  { ...COLOUR, type: "riddle" },
  // What a damaged reply may hold: it cannot even be turned into a text.
  { ...COLOUR, options: [{ toString: 1, valueOf: 1 }] as unknown as string[] },
])("a question that cannot be drawn says so, and the next one is there", async (q) => {
  const draw = show(<Answering q={q} />);
  await expect.element(page.getByText(`Unsupported question type: ${q.type}`)).toBeVisible();
  await expect.element(page.getByText(q.question)).toBeVisible();
  draw(<Answering />);
  await expect.element(option("B: blue")).toBeVisible();
});

test("who wants to hear questions hears each once, every answer touched, and how it went", async () => {
  localStorage.setItem("a11y", JSON.stringify({ audioFirst: true }));
  const speak = vi.spyOn(speechSynthesis, "speak").mockImplementation(() => {});
  const draw = show(<Answering />);
  await vi.waitFor(() => expect(speak).toHaveBeenCalledTimes(1));
  const said = () => speak.mock.lastCall?.[0].text;
  await option("A: red").click();
  await vi.waitFor(() => expect(said()).toBe("Option A: red"));
  draw(<Answering revealed correctAnswer="blue" />);
  await vi.waitFor(() => expect(said()).toMatch(/^Correct answer: blue/));
  draw(<Answering q={{ ...COLOUR, question: "And the grass?" }} />);
  await vi.waitFor(() => expect(said()).toBe("And the grass?. Option A. red. Option B. blue"));
  expect(speak).toHaveBeenCalledTimes(4);
});

test("a faulty question is reported once, and the next one can be reported too", async () => {
  const sent = serveApi({});
  const draw = show(<Answering flavor="exam" practiceId="p1" />);
  const link = page.getByRole("button", { name: "Report a problem with this question" });
  await link.click();
  await page.getByRole("button", { name: "Something looks broken" }).click();
  await expect.element(page.getByText("Thanks for telling us", { exact: false })).toBeVisible();
  await expect
    .poll(() => sent.map(({ path, body }) => [path, body]))
    .toEqual([
      [
        "/question-report",
        {
          practiceId: "p1",
          skillId: null,
          questionText: COLOUR.question,
          answerGiven: null,
          reason: "looks-broken",
          surface: "exam",
        },
      ],
    ]);
  draw(<Answering q={{ ...COLOUR, question: "And the grass?" }} />);
  await expect.element(link).toBeVisible();
});

test("a bar below zero hangs under the zero line", async () => {
  const data = [
    { label: "Oslo", value: -2 },
    { label: "Rome", value: 3 },
  ];
  show(<ChartDiagram diagram={{ kind: "bar", caption: "°C", data }} colors={COLORS} />);
  const chart = page.getByRole("img", { name: "°C: Oslo −2, Rome 3" });
  await expect.element(chart.getByText("0", { exact: true })).toBeVisible();
  const [oslo, rome] = [...chart.element().querySelectorAll("rect")].map((bar) =>
    bar.getBoundingClientRect(),
  );
  expect(oslo?.top).toBeCloseTo(rome?.bottom ?? 0, 0);
});
