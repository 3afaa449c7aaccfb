import type { Locator, Page } from "playwright";
import { expect } from "vitest";
import { answerInTunnel, overhear, squeezed } from "./worldPlayer.ts";

/** A child who knows the answers of a hone run, and presses them by keyboard. */
export function makeHoner(page: Page) {
  const answers = overhear(page);
  // The sum that bridges a slow start is never served.
  answers.set("Warm-up: 2 + 2 = ?", ["4"]);
  const game = page.getByRole("region", { name: "Game" });
  const question = game.locator(".arcade-question");

  /** Answers what is asked until the story has come to something else. */
  const playUntil = (next: Locator) =>
    expect
      .poll(
        async () => {
          for (const right of answers.get(squeezed(await question.innerText())) ?? []) {
            const answer = game.getByRole("button", { name: right, exact: true });
            if ((await answer.count()) === 0 || (await next.isVisible())) continue;
            await answer.press("Enter", { timeout: 500 }).catch(() => {});
            break;
          }
          return next.isVisible();
        },
        { timeout: 30_000, interval: 700 },
      )
      .toBe(true);

  return {
    game,
    /** Through every beat of the story; the network is lost in the middle. */
    async master() {
      for (const beat of ["The trials", "The ambush", "The showdown"]) {
        const story = game.getByRole("button", { name: new RegExp(`^${beat}\\. `) });
        if (beat === "The ambush") await answerInTunnel(page, () => playUntil(story));
        else await playUntil(story);
        await story.click();
        await story.waitFor({ state: "detached" });
      }
      await playUntil(game.getByRole("button", { name: /^Triumph\. / }));
    },
  };
}
