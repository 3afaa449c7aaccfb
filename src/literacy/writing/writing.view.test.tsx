import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { refuse, serveApi, show, unmountAll } from "../../../tests/view.tsx";
import { openDrafts } from "./drafts.ts";
import { Writing } from "./Writing.tsx";

const button = (name: string | RegExp) => page.getByRole("button", { name });
const box = () => page.getByRole("textbox");
const STORM = "Describe a storm using all five senses.";
const TEN = "one two three four five six seven eight nine ten";

const marks = (score: number) => ({ score, mode: "rules", criteria: [], tip: "Add a smell." });
const grade = {
  awarded: 0,
  pointsWhy: "",
  counted: true,
  forChild: {
    awarded: 1,
    markable: 2,
    points: [
      { id: "a", label: "Half of it", says: "The rest.", earned: 1, marks: 2, status: "partial" },
      { id: "b", label: "A reason", says: "Say why.", earned: 0, marks: 1, status: "missed" },
      { id: "c", label: "Style", says: null, earned: 0, marks: 1, status: "needs-human" },
    ],
    waitingForTeacher: true,
    unresolved: 1,
  },
};

let sent: ReturnType<typeof serveApi>;
let replies: unknown[];

beforeEach(() => {
  replies = [marks(60), marks(75)].map((feedback) => ({ awarded: 6, words: 10, feedback }));
  sent = serveApi({
    "POST /kid/writing": () => {
      const reply = replies.shift();
      if (reply instanceof Error) throw reply;
      return reply;
    },
    "POST /free-text/next": {
      practiceId: "p1",
      question: { question: "Why is the sky blue?", marks: 4, minWords: 8 },
    },
    "POST /free-text/grade": grade,
  });
  show(<Writing back={vi.fn()} />);
});

test("a piece is checked, mended and checked again, and a look at the menu loses nothing", async () => {
  await button(STORM).click();
  await box().fill("only nine words are far too few for this");
  await expect.element(button("Submit my writing ✓")).toBeDisabled();
  await box().fill(` ${TEN}`);
  await button("Submit my writing ✓").click();
  await expect.element(page.getByText("Lovely writing! +6⭐ (10 words)")).toBeVisible();
  await expect.element(button("Submit my writing ✓")).toBeDisabled();
  expect(sent.at(-1)!.body).toEqual({ prompt: STORM, body: ` ${TEN}` });

  await button("Back").click();
  await button("Describe a perfect day out.").click();
  await expect.element(box()).toHaveValue("");
  await button("Back").click();
  await button(STORM).click();
  await expect.element(box()).toHaveValue(` ${TEN}`);
  await button(/Revise/).click();
  await button("Submit my writing ✓").click();
  await expect.element(page.getByText("📝 Writing feedback · draft 2")).toBeVisible();
  await expect.element(page.getByText("▲ +15")).toBeVisible();
});

test("a failed check keeps the text, and can be tried again", async () => {
  replies.unshift(new TypeError("Failed to fetch"), refuse(500, "The coach is asleep"));
  await button(STORM).click();
  await box().fill(TEN);
  await button("Submit my writing ✓").click();
  await expect.element(page.getByText(/Your writing is safe on this device/)).toBeVisible();
  await expect.element(button("Submit my writing ✓")).toHaveAttribute("aria-busy", "false");
  await button("Submit my writing ✓").click();
  await expect.element(page.getByText("The coach is asleep", { exact: true })).toBeVisible();
  await expect.element(box()).toHaveValue(TEN);
  await vi.waitFor(() => expect(button("Submit my writing ✓").element()).toBeEnabled());
});

test("an exam answer is marked point by point; what waits for a person is left out", async () => {
  await button(/exam-style question/).click();
  await box().fill("only four words here");
  await expect.element(button("Submit my answer ✓")).toBeDisabled();
  await box().fill("these are five words now");
  await button("Submit my answer ✓").click();
  await expect.element(page.getByText("1/2").first()).toBeVisible();
  const rows = page.getByRole("listitem").elements();
  expect(rows.map(({ textContent }) => textContent)).toEqual([
    "✅Half of it1/2",
    "⬜A reason — Say why.0/1",
    "🕓Style0/1",
  ]);
  await expect.element(page.getByText(/1 mark need a person/)).toBeVisible();
  expect(sent.at(-1)!.body).toEqual({ practiceId: "p1", response: "these are five words now" });
});

test("what was begun is there again after another screen, and what was handed in is not", async () => {
  const reopen = () => {
    unmountAll();
    show(<Writing back={vi.fn()} />);
  };
  await button(STORM).click();
  await box().fill(TEN);
  reopen();
  await button(STORM).click();
  await expect.element(box()).toHaveValue(TEN);
  await button("Submit my writing ✓").click();
  await expect.element(page.getByText(/Lovely writing/)).toBeVisible();
  reopen();
  await button(STORM).click();
  await expect.element(box()).toHaveValue("");

  await button("Back").click();
  await button(/exam-style question/).click();
  await box().fill("these are five words now");
  reopen();
  await button(/exam-style question/).click();
  await expect.element(box()).toHaveValue("these are five words now");
  expect(sent.filter(({ path }) => path === "/free-text/next")).toHaveLength(1);
  await button("Submit my answer ✓").click();
  await expect.element(page.getByText("1/2").first()).toBeVisible();
  reopen();
  await button(/exam-style question/).click();
  await expect.element(box()).toHaveValue("");
});

test("an older tab goes on with the newer text, and writes over no other story", async () => {
  const other = openDrafts();
  await button(STORM).click();
  await box().fill("It rains");
  other.keep(STORM, "It rains on the roof");
  window.dispatchEvent(new StorageEvent("storage"));
  await expect.element(box()).toHaveValue("It rains on the roof");
  const day = "Describe a perfect day out.";
  other.keep(day, "We went to the sea");
  await box().fill("It rains on the roof, drip");
  expect([STORM, day].map(other.read)).toEqual([
    "It rains on the roof, drip",
    "We went to the sea",
  ]);
});

test("a full device says that it does not keep the text, until it has room again", async () => {
  const full = vi.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
    throw new DOMException("Full", "QuotaExceededError");
  });
  for (const name of [STORM, /exam-style question/]) {
    await button(name).click();
    await box().fill("some words");
    await expect.element(page.getByText(/not saved: this device has no room/)).toBeVisible();
    await button("Back").click();
  }
  full.mockRestore();
  await button(STORM).click();
  await box().fill("some more words");
  await expect.element(box()).toHaveValue("some more words");
  expect(page.getByText(/not saved/).query()).toBeNull();
});
