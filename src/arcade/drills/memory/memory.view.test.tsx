import { afterEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { serveApi, show } from "../../../../tests/view.tsx";
import { DrillFrame } from "../DrillFrame.tsx";
import { drills } from "./drills.ts";
import { memoryDeck } from "./memoryDeck.ts";

/** Chance that always falls in the middle: decks and patterns are known. */
const middle = () => 0.5;

afterEach(() => vi.restoreAllMocks());

async function start(id: string) {
  vi.spyOn(Math, "random").mockImplementation(middle);
  const path = `/kid/activity-level/${id}`;
  const sent = serveApi({
    [`GET ${path}`]: { level: 1 },
    [`POST ${path}`]: { level: 2, plays: 1 },
  });
  show(<DrillFrame id={id} drill={drills[id]!} year={1} />);
  await page.getByRole("button", { name: "▶ Start" }).click();
  return () => sent.find(({ method }) => method === "POST")?.body;
}

const button = (name: string | RegExp) => page.getByRole("button", { name });

test("all pairs are found in a few moves, and the pairs are what is recorded", async () => {
  const recorded = await start("arc-memory-grid");
  const faces = memoryDeck(4, middle).map(({ face }) => face);
  const turn = (place: number) => button(new RegExp(`^Card ${place + 1}\\b`)).click();
  const isOther = (face: string) => face !== faces[0];
  await turn(0);
  await turn(faces.findIndex(isOther));
  await expect.element(page.getByText("Moves 1 / 15")).toBeVisible();
  await expect.element(button("Card 1")).toHaveAccessibleName("Card 1");
  for (const [i, face] of [...new Set(faces)].entries()) {
    await turn(faces.indexOf(face));
    await turn(faces.lastIndexOf(face));
    if (i < 3) await expect.element(page.getByText(`Pairs ${i + 1} / 4`)).toBeVisible();
  }
  await expect.element(page.getByText("5 moves")).toBeVisible();
  await expect.element(page.getByText("all 4 pairs found · target ≤15")).toBeVisible();
  await expect.poll(() => recorded()).toMatchObject({ score: 4 });
});

test("a pattern is watched, repeated and grows, until a wrong pad ends the game", async () => {
  const recorded = await start("arc-pattern-pop");
  // No tap is taken yet. At once: on a busy machine a played click would come after the pattern.
  (button("Green").element() as HTMLElement).click();
  await expect.element(page.getByText("👆 Your turn!")).toBeVisible();
  await button("Red").click();
  await expect.element(page.getByText("Length 2")).toBeVisible();
  await expect.element(page.getByText("👆 Your turn!")).toBeVisible();
  await button("Red").click();
  await button("Green").click();
  await expect.element(page.getByText("So close — go one longer to level up!")).toBeVisible();
  await expect.poll(() => recorded()).toMatchObject({ score: 1 });
});

test("a wrong anagram keeps the word and what was typed; a skip brings another", async () => {
  await start("arc-anagram-race");
  await userEvent.keyboard("zzz{Enter}");
  await expect.element(page.getByRole("textbox")).toHaveValue("zzz");
  await button("Skip ⤳").click();
  await expect.element(page.getByRole("textbox")).toHaveValue("");
  await expect.element(page.getByText("Solved 0")).toBeVisible();
});

test("a child who cannot spell the word sends an empty field and sees it", async () => {
  await start("arc-spelling-bee");
  await userEvent.keyboard("{Enter}");
  await expect.element(page.getByText(/^It was “\w+”$/)).toBeVisible();
  await expect.element(page.getByText("Word 2/8")).toBeVisible();
});
