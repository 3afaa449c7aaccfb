import { afterEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import type { ScreenCard } from "../records.ts";
import { makePanel } from "./panel.ts";

afterEach(() => {
  vi.restoreAllMocks();
  document.body.replaceChildren();
});

const ASKED: ScreenCard = {
  kind: "question",
  prompt: "2 + 3?",
  opts: [4, 5, 6],
  correct: 1,
  keys: true,
  picked: null,
  eliminated: 2,
};
const clock = (seconds: number) => ({ text: `0:0${seconds}`, warn: false });

test("an answer is reached and pressed by keys, while the clock goes on", async () => {
  const now = vi.spyOn(performance, "now").mockReturnValue(0);
  const answer = vi.fn();
  const { panel, show } = makePanel(vi.fn(), answer);
  document.body.append(panel);
  show({ ...ASKED, clock: clock(9) });
  await userEvent.tab();
  await userEvent.tab();
  await userEvent.tab();
  const five = page.getByRole("button", { name: "2 5" });
  await expect.element(five).toHaveFocus();
  show({ ...ASKED, clock: clock(8) });
  await expect.element(page.getByText("0:08")).toBeVisible();
  await expect.element(five).toHaveFocus();
  // What an instrument has ruled out is no answer any more.
  expect(page.getByRole("button").elements()).toHaveLength(2);

  // At once it could be the second half of a double tap.
  await userEvent.keyboard("{Enter}");
  expect(answer).not.toHaveBeenCalled();
  now.mockReturnValue(1000);
  await userEvent.keyboard("{Enter}");
  expect(answer).toHaveBeenCalledExactlyOnceWith(1);
  show({ ...ASKED, picked: 1 });
  expect(page.getByRole("button").elements()).toEqual([]);
  await expect.element(page.getByRole("region", { name: "The screen" })).toHaveFocus();
});
