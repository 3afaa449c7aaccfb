import type { BrowserContextOptions, Page } from "playwright";
import { afterAll, beforeAll, beforeEach, expect } from "vitest";
import { type DemoName, type RunningApp, signIn, startApp } from "./app.ts";

/** For the journeys of one file: each begins on Today, on a phone of its own, and may bring no error. */
export function signedIn(
  name: DemoName,
  options?: BrowserContextOptions,
): { app: RunningApp; page: Page } {
  const at = {} as { app: RunningApp; page: Page };
  beforeAll(async () => {
    at.app = await startApp();
  });
  afterAll(() => at.app.close());
  beforeEach(async () => {
    const { page, errors } = await at.app.open(options);
    at.page = page;
    await signIn(page, at.app, name);
    return async () => {
      await page.context().close();
      expect(errors).toEqual([]);
    };
  });
  return at;
}
