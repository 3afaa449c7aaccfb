import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { listen, serveApi, show } from "../../tests/view.tsx";
import { SESSION_END_EVENT } from "../core/progress.ts";
import { BillSim } from "./civics/BillSim.tsx";
import { billStepsOf } from "./civics/billSteps.ts";
import { LifeSkillsDeck } from "./decks/LifeSkillsDeck.tsx";
import type { DeckCard } from "./decks/types.ts";
import { CompareWriting } from "./judging/CompareWriting.tsx";
import { WRITING_PAIRS } from "./judging/writingPairs.ts";

const button = (name: string | RegExp) => page.getByRole("button", { name });
const textOf = ({ textContent }: Element) => textContent ?? "";
const heading = () => document.querySelector("h2")?.textContent ?? "";

function hearSpeech(): string[] {
  const said: string[] = [];
  vi.stubGlobal("speechSynthesis", {
    cancel: () => {},
    speak: ({ text }: SpeechSynthesisUtterance) => said.push(text),
  });
  return said;
}

const DECK: DeckCard[] = [
  { type: "info", band: "ks1", title: "Coins", body: "Coins are money." },
  {
    type: "q",
    band: "ks1",
    prompt: "Which is round?",
    options: ["A note", "A card", "A purse"],
    answer: "A coin",
    why: "Notes and cards have corners.",
  },
  {
    type: "scenario",
    band: "ks1",
    title: "A lost purse",
    steps: [
      { text: "You find a purse.", choices: [{ label: "Open it", to: 1 }] },
      {
        text: "There is a name in it.",
        choices: [
          { label: "Keep it", outcome: "Somebody misses it." },
          { label: "Bring it back", outcome: "She is so glad.", good: true },
        ],
      },
    ],
  },
];

/** Plays a round, answering as told; gives the headings in their order. */
async function playRound(option: string, ending: string): Promise<string[]> {
  const seen: string[] = [];
  for (const at of [1, 2, 3]) {
    await expect.element(page.getByText(`${at}/3`)).toBeVisible();
    seen.push(heading());
    if (heading().includes("Coins")) await button("Got it →").click();
    else {
      if (heading().includes("purse")) {
        await button("Open it").click();
        await button(ending).click();
      } else await button(option).click();
      await button(at < 3 ? "Next →" : "Finish 🏁").click();
    }
  }
  return seen;
}

test("a round is read, answered and decided; played again, it keeps its cards and forgets the score", async () => {
  const sent = serveApi({ "POST /kid/learn-complete": {} });
  const said = hearSpeech();
  show(<LifeSkillsDeck back={vi.fn()} title="💷 Money" deck={DECK} intro="Be wise" />);
  await expect.element(page.getByText("Be wise")).toBeVisible();
  const first = await playRound("A card", "Keep it");
  await expect.element(page.getByText("0/2")).toBeVisible();
  expect([...said].sort()).toEqual(["Notes and cards have corners.", "Somebody misses it."]);

  await button("Go again ↻").click();
  expect(await playRound("A coin", "Bring it back")).toEqual(first);
  await expect.element(page.getByText("2/2")).toBeVisible();
  await expect.element(page.getByText("🏆")).toBeVisible();
  expect(said).toHaveLength(2);
  await expect
    .poll(() => sent.map(({ body }) => body))
    .toEqual([{ kind: "game" }, { kind: "game" }]);
});

test("who cannot read yet hears a card with all its answers, then each word to its end", async () => {
  serveApi({});
  const said = listen();
  show(<LifeSkillsDeck back={vi.fn()} title="Money" deck={DECK.slice(0, 2)} />);
  await expect.poll(() => said.at(-1)?.text).toBe("Coins\nCoins are money.\nGot it");
  await button("Got it →").click();
  const options = () => [...document.querySelectorAll("section button span")].map(textOf);
  await expect.poll(options).toContain("A card");
  const shown = options().filter(Boolean).join("\n");
  await expect.poll(() => said.at(-1)?.text).toBe(`Which is round?\n${shown}`);
  said.length = 0;
  // Also while the rest is still being read.
  await button("A card").click();
  const heard = ["A card", "Notes and cards have corners."].map((text) => ({
    text,
    isWhole: true,
  }));
  await expect.poll(() => said).toEqual(heard);
});

test("a deck without cards says so", async () => {
  show(<LifeSkillsDeck back={vi.fn()} title="Soon" deck={[]} />);
  await expect.element(page.getByText("Coming soon for this year group.")).toBeVisible();
});

test("the stronger sample is shown whatever was picked, and only the first pick counts", async () => {
  serveApi({});
  sessionStorage.setItem("hub_region", "us");
  show(<CompareWriting back={vi.fn()} />);
  await expect.element(page.getByText("1/80")).toBeVisible();
  const shownText = (letter: string) => button(`Sample ${letter}`).element().textContent ?? "";
  const pair = WRITING_PAIRS.find(
    ({ a, b }) => shownText("A").endsWith(a) && shownText("B").endsWith(b),
  )!;
  // Schools in this region count their years in another way.
  expect(heading()).not.toContain("(Year");
  const [right, wrong] = pair.better === "a" ? ["A", "B"] : ["B", "A"];
  await button(`Sample ${wrong}`).click();
  await button(`Sample ${right}`).click({ force: true });
  await expect.element(page.getByText("Not quite — here's the stronger one:")).toBeVisible();
  await expect.element(page.getByText(pair.why)).toBeVisible();
  await expect.element(button(`Sample ${right}`)).toHaveTextContent("⭐ stronger");
  await button("Next pair →").click();
  await expect.element(page.getByText("2/80")).toBeVisible();
});

test("a bill becomes law at once; its points show when they were given", async () => {
  let pay = (_: unknown) => {};
  const sent = serveApi({
    "POST /study/points": () =>
      new Promise((resolve) => {
        pay = resolve;
      }),
  });
  const ended = vi.fn();
  window.addEventListener(SESSION_END_EVENT, ended, { once: true });
  // As on a small phone, where the options fill the screen.
  await page.viewport(360, 480);
  show(<BillSim back={vi.fn()} />);
  const [, ...steps] = billStepsOf("uk");
  const options = [...document.querySelectorAll<HTMLElement>("section button")];
  // Pressed by itself: the click of a test would scroll.
  options.find(({ textContent }) => textContent !== steps[0])!.click();
  await expect.element(page.getByText(/That's not the next step/)).toBeInViewport({ ratio: 1 });
  for (const step of steps) await button(step).click();
  await expect.element(page.getByText("Your bill is now law!")).toBeVisible();
  await expect.element(page.getByText("⭐")).not.toBeInTheDocument();
  await expect.poll(() => sent).toHaveLength(1);
  pay({ awarded: 2 });
  await expect.element(page.getByText("Your bill is now law! +2⭐")).toBeVisible();
  expect(ended).toHaveBeenCalledOnce();
  expect(sent.map(({ body }) => body)).toEqual([
    { points: 3, reason: "How a law is made", source: "hub", topic: "civics-bill" },
  ]);

  await button("Make another law →").click();
  for (const step of steps) await button(step).click();
  await expect.element(page.getByText("Your bill is now law!")).toBeVisible();
  await expect.element(page.getByText("⭐")).not.toBeInTheDocument();
  await expect.poll(() => sent).toHaveLength(2);
});
