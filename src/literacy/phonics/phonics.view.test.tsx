import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { countConfetti, serveApi, show, unmountAll } from "../../../tests/view.tsx";
import { startSession } from "../../core/session.ts";
import { BLEND_WORDS } from "./blending.ts";
import { Phonics } from "./Phonics.tsx";
import { PLACEMENT_PASSAGES } from "./readingLevel.ts";

const button = (name: string, exact = false) => page.getByRole("button", { name, exact });
const press = (name: string, exact = false) => button(name, exact).first().click();

function hearSpeech(): string[] {
  const said: string[] = [];
  vi.stubGlobal("speechSynthesis", {
    cancel: () => {},
    speak: ({ text }: SpeechSynthesisUtterance) => said.push(text),
  });
  return said;
}

/** The word whose tiles are on the screen. */
function shownWord(): string {
  const tiles = [...document.querySelectorAll("section button")].map((tile) => tile.textContent);
  return BLEND_WORDS.find(({ g }) => g.every((grapheme, i) => tiles[i] === grapheme))!.w;
}

test("a round of words is heard, blended and picked; its end is celebrated and sent", async () => {
  const sent = serveApi({ "POST /kid/learn-complete": {} });
  const said = hearSpeech();
  const confetti = countConfetti();
  show(<Phonics back={vi.fn()} />);
  await press("Phase 5 — split digraphs");
  for (const at of [1, 2, 3, 4, 5, 6]) {
    await expect.element(page.getByText(`${at}/6`)).toBeVisible();
    const word = shownWord();
    await press(BLEND_WORDS.find(({ w }) => w === word)!.g[0]!, true);
    await expect.element(page.getByText("Which word did you blend?")).not.toBeInTheDocument();
    await press("🔊 Blend the sounds");
    const wrong = [...document.querySelectorAll("section h2 + div button")].find(
      (option) => option.textContent !== word,
    )!.textContent!;
    await press(at === 1 ? wrong : word, true);
    await expect.element(button(word, true).last()).toBeDisabled();
    if (at > 1) await vi.waitFor(() => expect(said.at(-1)).toBe(word));
    await press(at < 6 ? "Next →" : "Finish");
  }
  await expect.element(page.getByText("5/6")).toBeVisible();
  await expect.poll(confetti).toBe(1);
  await expect
    .poll(() => sent.map(({ body }) => body))
    .toEqual([{ kind: "spelling", ref: "phonics-p5" }]);
  await press("Play again →");
  await expect.element(page.getByText("1/6")).toBeVisible();
});

test("a book that was read closes at once, though its completion never arrives", async () => {
  const sent = serveApi({ "POST /kid/learn-complete": () => new Promise(() => {}) });
  const said = hearSpeech();
  show(<Phonics back={vi.fn()} />);
  await press("Phase 3 · 74");
  await press("The Fox at Night");
  await press('Hear "jam!"');
  expect(said).toEqual(["jam"]);
  await press("🔊 Read it to me");
  expect(said.at(-1)).toMatch(/^The moon is high/);
  await expect.element(page.getByText("follow the highlight")).toBeVisible();
  await press("✓ I read it!");
  await expect.element(button("The Fox at Night")).toHaveFocus();
  await expect.poll(() => sent.map(({ body }) => body)).toEqual([{ kind: "game" }]);
});

async function answerPassages(rights: number) {
  for (const [i, { q, opts, answer }] of PLACEMENT_PASSAGES.slice(0, rights + 2).entries()) {
    await expect.element(page.getByRole("heading", { name: q })).toBeVisible();
    await press(opts[i < rights ? answer : (answer + 1) % 4]!, true);
  }
  await expect.element(button("Show my books →")).toBeVisible();
}

test("the level check stops where the child does, and chooses the shelf only when asked to", async () => {
  startSession({ token: "t", kid: { id: "zara" } });
  localStorage.setItem("zq_reading_level", '{"level":9,"phase":"x"}');
  show(<Phonics back={vi.fn()} />);
  await expect.element(button("Phase 2 · 39")).toHaveAttribute("aria-pressed", "true");
  await expect.element(page.getByText("📍")).not.toBeInTheDocument();
  await press("Find my reading level");
  await answerPassages(3);
  await expect.element(page.getByText("About Year 2 level")).toBeVisible();
  await press("Back");
  await expect.element(page.getByText("about Year 2 — starting at Phase 5")).toBeVisible();
  await expect.element(button("Phase 2 · 39")).toHaveAttribute("aria-pressed", "true");
  await press("Find my reading level");
  await answerPassages(2);
  await press("Show my books →");
  await expect.element(button("Phase 3 · 74")).toHaveAttribute("aria-pressed", "true");
  await expect.element(button("Jin and the Jam")).toHaveFocus();

  unmountAll();
  startSession({ token: "t", kid: { id: "milo" } });
  show(<Phonics back={vi.fn()} />);
  await expect.element(button("Phase 2 · 39")).toHaveAttribute("aria-pressed", "true");
});
