import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { serveApi, show } from "../../../../tests/view.tsx";
import { DrillFrame } from "../DrillFrame.tsx";
import type { DrawingProps, Ordering, Picking, Question, QuestionDrill } from "../types.ts";

const DRILL = { length: { rounds: 3, base: 1 }, delay: 200, ruleSentence: "" };

async function play(departure: Pick<QuestionDrill, "ask" | "Drawing">) {
  serveApi({});
  show(<DrillFrame id="arc-test" drill={{ ...DRILL, ...departure }} year={3} />);
  await page.getByRole("button", { name: "▶ Start" }).click();
}

const tap = (name: string) => page.getByRole("button", { name }).click();

test("a written order can be cleared, and is judged when it is complete", async () => {
  const ordering: Ordering = {
    by: "ordering",
    from: [{ key: "cat" }, { key: "ant" }, { key: "bee" }],
    right: ["ant", "bee", "cat"],
    shows: "list",
  };
  await play({ ask: ({ round }) => ({ words: `Order ${round}`, answer: { ...ordering } }) });
  await tap("cat");
  await expect.element(page.getByText("1. cat", { exact: true })).toBeVisible();
  await tap("Clear");
  await expect.element(page.getByText("your order appears here…")).toBeVisible();
  await tap("ant");
  await tap("bee");
  await tap("cat");
  await expect.element(page.getByText("Score 1")).toBeVisible();
  await expect.element(page.getByText("your order appears here…")).toBeVisible();
});

const LINE: Picking = {
  by: "picking",
  right: { column: 3, row: 0 },
  columns: 11,
  rows: 1,
  view: { width: 100, height: 30 },
  lattice: { left: 6, right: 94, top: 15, bottom: 15 },
  home: { column: 0, row: 0 },
  label: "Number line from 0 to 10",
  name: ({ column }) => String(column),
};

function Dots({ cursor, picked, place }: DrawingProps<Question>) {
  const spot = picked ?? cursor;
  return spot && <circle cx={place(spot).x} cy={place(spot).y} r={picked ? 4 : 2} />;
}

test("a spot is picked with the keys or by a tap near it", async () => {
  await play({
    ask: ({ round }) => ({ words: `Find 3 (${round})`, answer: { ...LINE } }),
    Drawing: Dots,
  });
  const line = page.getByRole("slider", { name: "Number line from 0 to 10" });
  (line.element() as SVGElement).focus();
  await userEvent.keyboard("{ArrowRight}{ArrowUp}{ArrowRight}{Enter}");
  await expect.element(page.getByText("Score 1")).toBeVisible();
  await expect.element(page.getByText("Find 3 (1)")).toBeVisible();
  const { width, height } = line.element().getBoundingClientRect();
  await line.click({ position: { x: width * 0.33, y: height / 2 } });
  await expect.element(page.getByText("Score 2")).toBeVisible();
});

test("a finger that came down beside the spot may slide to it", async () => {
  await play({ ask: () => ({ words: "Find 3", answer: { ...LINE } }), Drawing: Dots });
  const line = page.getByRole("slider").element();
  const { left, top, width } = line.getBoundingClientRect();
  const touch = (kind: string, part: number, buttons: number) => {
    const at = { clientX: left + part * width, clientY: top + 20, buttons, bubbles: true };
    line.dispatchEvent(new PointerEvent(kind, at));
  };
  touch("pointerdown", 0.5, 1);
  touch("pointermove", 0.42, 1);
  await expect.element(page.getByRole("slider")).toHaveAttribute("aria-valuenow", "4");
  touch("pointermove", 0.33, 1);
  touch("pointerup", 0.33, 0);
  await expect.element(page.getByText("Score 1")).toBeVisible();
});
