import type { SpaceName } from "../../src/core/facts/spaces.ts";
import type { RunningApp } from "../app.ts";
import { SIZES, type Size } from "./sizes.ts";
import { takePicture } from "./takePicture.ts";

interface SpaceLook {
  space: SpaceName;
  size: Size;
  /** Names of what is pressed before the picture is taken. */
  press: string[];
  pageClasses: string[];
}

/** Takes a picture of a play space. Gives its faults. */
export async function lookAtSpace(app: RunningApp, look: SpaceLook): Promise<string[]> {
  const { space, size, press, pageClasses } = look;
  const { page, errors } = await app.open({ viewport: SIZES[size] });
  await page.addInitScript(
    (stored) => localStorage.setItem("a11y", stored),
    JSON.stringify(Object.fromEntries(pageClasses.map((name) => [name, true]))),
  );
  await page.goto(`${app.address}/games/${space}/`);
  await page.getByRole("heading", { level: 1 }).waitFor();
  for (const name of press) {
    const target = page.getByRole("button", { name }).or(page.getByRole("link", { name }));
    await target.first().click({ timeout: 5000 });
  }
  // Languages and engines arrive after the page, and things that move have begun to.
  await page.waitForTimeout(1500);
  return takePicture({ page, errors }, ["space", space, size, ...pageClasses], press);
}
