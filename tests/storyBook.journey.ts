import { expect, test } from "vitest";
import { gameLevels } from "../backend/learner/gameLevels.ts";
import { attempts } from "../backend/routes/offline.ts";
import { signedIn } from "./signedIn.ts";
import { amberOf, answerInTunnel, openWorld, overhear, squeezed } from "./worldPlayer.ts";

const at = signedIn("Amber", { hasTouch: true, isMobile: true });

test("a child reads a story book to its end, and loses the network in the middle", async () => {
  const { app, page } = at;
  const amber = amberOf(app);
  const before = attempts(amber).length;
  const answers = overhear(page);
  await openWorld(page, /^The Dragon's Ledger/);

  const book = page.frameLocator('iframe[title="story"]');
  const question = book.locator(".question");
  const reply = book.getByRole("region", { name: "What follows" });
  const end = book.getByRole("button", { name: "Close the book" });
  /** Turns pages until somebody asks, or the story is over. */
  const readOn = () =>
    expect
      .poll(
        async () => {
          if ((await question.isVisible()) || (await end.isVisible())) return true;
          await book
            .locator(".leaf")
            .press("ArrowRight", { timeout: 1000 })
            .catch(() => {});
          return false;
        },
        { timeout: 60_000, interval: 50 },
      )
      .toBe(true);
  const answer = async () => {
    // Several may ask in the same words, and differ in what there is to choose.
    const said = await book.locator(".answers button").allInnerTexts();
    const known = answers.get(squeezed(await question.innerText()))!;
    const right = known.find((one) => said.some((words) => squeezed(words) === squeezed(one)))!;
    await book.getByRole("button", { name: right, exact: true }).press("Enter");
    await reply.waitFor();
  };

  let chapters = 0;
  for (await readOn(); !(await end.isVisible()); await readOn()) {
    chapters += 1;
    await (chapters === 3 ? answerInTunnel(page, answer) : answer());
  }
  // The last page is read in a tunnel as well.
  await page.context().setOffline(true);
  await end.tap();
  await page.getByText("You made it").waitFor();
  const all = `${chapters} of ${chapters}`;
  await page.getByText(`The story reached its ending — ${all} choices right.`).waitFor();
  await page.context().setOffline(false);
  await expect
    .poll(() => gameLevels(amber)["arcade3d-story-dragon"])
    .toMatchObject({ level: 2, plays: 1 });
  const right = () =>
    attempts(amber)
      .slice(before)
      .filter(({ correct }) => correct);
  await expect.poll(right).toHaveLength(chapters);
});
