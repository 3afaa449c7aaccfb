import type { Page } from "playwright";
import type { HoneQuestion } from "../src/arcade/feed/honeQuestion.ts";
import type { RunningApp } from "./app.ts";

/** Opens a story game from its card, and has it play. */
export async function openWorld(page: Page, card: RegExp): Promise<void> {
  await page.getByRole("button", { name: "Play", exact: true }).tap();
  await page.getByRole("button", { name: /^Story Arcade/ }).tap();
  await page.getByRole("button", { name: /^3D Story Games/ }).tap();
  await page.getByRole("button", { name: card }).tap();
  await page.getByRole("button", { name: "▶ Play" }).tap();
  await page.waitForFunction("window.__arcade3d", null, { timeout: 120_000 });
}

/** Answers with the network lost. It comes back as soon as an answer was lost with it. */
export async function answerInTunnel(page: Page, answer: () => Promise<unknown>): Promise<void> {
  const context = page.context();
  await context.setOffline(true);
  const isAnswer = (request: { url(): string }) => request.url().endsWith("/study/attempt");
  const lost = page.waitForEvent("requestfailed", { predicate: isAnswer, timeout: 60_000 });
  await Promise.all([answer(), lost.then(() => context.setOffline(false))]);
}

export const squeezed = (text: string) => text.replace(/\s+/g, " ").trim();

/** The right answers to what games were asked, by question: several may ask in the same words. */
export function overhear(page: Page): Map<string, string[]> {
  const answers = new Map<string, string[]>();
  page.on("response", async (reply) => {
    if (!reply.url().includes("/kid/hone-question/") || !reply.ok()) return;
    const { prompt, options, correct }: HoneQuestion = await reply.json();
    const words = squeezed(prompt);
    answers.set(words, [options[correct]!, ...(answers.get(words) ?? [])]);
  });
  return answers;
}

export const amberOf = ({ store }: RunningApp) => store.region("uk").children["kid-amber"]!;
