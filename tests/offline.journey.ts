import { readFileSync, renameSync, rmSync } from "node:fs";
import { fileURLToPath } from "node:url";
import type { Page } from "playwright";
import { afterAll, beforeEach, expect, test } from "vitest";
import { SUBJECTS } from "../backend/content/subjects.ts";
import type { SubjectContent } from "../backend/content/types.ts";
import { DEMO_CHILDREN } from "../backend/core/settings.ts";
import { attempts } from "../backend/routes/offline.ts";
import { buildApp } from "../scripts/build.ts";
import { type RunningApp, signIn, startApp } from "./app.ts";

/** A folder of its own, because these journeys put a new release in the place of the old one. */
const dist = fileURLToPath(new URL("../dist-offline", import.meta.url));
const release = { first: "tests/offlineEntry.tsx", second: "src/main.tsx" };

const SUMS: SubjectContent = {
  subject: "maths",
  strands: [
    {
      strand: "Number",
      topics: [
        {
          id: "sums",
          title: "Sums",
          year: 5,
          emoji: "➕",
          intro: "",
          skills: [
            {
              id: "sums-to-10",
              label: "Sums to 10",
              year: 5,
              emoji: "➕",
              make: (level) => ({
                type: "mcq",
                question: `${level} + 1?`,
                options: [String(level + 1), "9"],
                answer: String(level + 1),
              }),
            },
          ],
        },
      ],
    },
  ],
};

let app: RunningApp;
beforeEach(async () => {
  await buildApp(dist, release.first);
  app = await startApp({ dist });
  return () => app.close();
});
afterAll(() => rmSync(dist, { recursive: true, force: true }));

interface Build {
  entry: string;
  chunks: string[];
}

function served(): Build & { last: string[] } {
  const { entry, chunks, last } = JSON.parse(readFileSync(`${dist}/assets.json`, "utf8"));
  return { entry, chunks: [...chunks, ...last], last };
}

/** What the worker keeps: the entry script that its page asks for, and all modules. */
function kept(page: Page): Promise<Build> {
  return page.evaluate(async () => {
    const cache = await caches.open("zq-shell-v7");
    const paths = (await cache.keys()).map(({ url }) => new URL(url).pathname);
    const html = (await (await cache.match("/"))?.text()) ?? "";
    return {
      entry: /\/app\.js\?v=\w+/.exec(html)?.[0] ?? "",
      chunks: paths.filter((path) => path.startsWith("/chunk-")).sort(),
    };
  });
}

/** Waits until the worker keeps exactly the release that is served now. */
async function untilKept(page: Page) {
  const { entry, chunks } = served();
  await expect
    .poll(() => kept(page), { timeout: 30_000 })
    .toEqual({ entry, chunks: chunks.sort() });
}

/** The screens that an address opens, each a module of its own that this child has never opened. */
const LAZY_SCREENS = ["/", "/?screen=licences", "/?gift=GIFT-1"];

test("after one visit the app works without a network, and what was done arrives later", async () => {
  SUBJECTS.push(SUMS);
  const { page, errors } = await app.open();
  await signIn(page, app, "Amber");
  await page.getByRole("button", { name: "Save for offline" }).click();
  await page.getByText(/^Saved \d+ questions/).waitFor();
  await untilKept(page);

  await page.context().setOffline(true);
  for (const address of LAZY_SCREENS) {
    await page.goto(app.address + address);
    const heading = page.locator("#root").getByRole("heading").first();
    await heading.waitFor();
    expect(await heading.textContent()).not.toContain("didn't download");
  }
  await page.goto(app.address);
  await page.getByText("You're offline.").waitFor();
  await page.getByRole("button", { name: /^Practise offline/ }).click();
  const card = page.getByRole("region", { name: "Offline practice" });
  const reveal = card.getByRole("button", { name: "Reveal answer" });
  for (let n = 1; n <= 3; n++) {
    await card.getByText(`Offline practice · ${n}/`).waitFor();
    if (await reveal.isVisible()) {
      await reveal.click();
      await card.getByRole("button", { name: "I got it right" }).click();
    } else {
      await card.getByRole("button").first().click();
      await card.getByRole("button", { name: "Next →" }).click();
    }
  }
  await page.getByText("You're offline — 3 answers saved").waitFor();

  const amber = app.store.region("uk").children["kid-amber"]!;
  expect(attempts(amber)).toEqual([]);
  await page.context().setOffline(false);
  await expect.poll(() => attempts(amber).length, { timeout: 10_000 }).toBe(3);
  await page.getByText("You're offline").waitFor({ state: "detached" });
  expect(errors).toEqual([]);
});

test("a release takes the place of the old one as soon as all of it is there", async () => {
  const { page } = await app.open();
  await page.goto(app.address);
  await untilKept(page);
  const old = served();

  await buildApp(dist, release.second);
  const late = served().chunks.find((path) => !old.chunks.includes(path));
  renameSync(`${dist}${late}`, `${dist}${late}.late`);
  await page.reload();
  const { chunks, last } = served();
  // The 3D worlds' modules wait until all else is there.
  const arrived = chunks.filter((path) => path !== late && !last.includes(path));
  await expect
    .poll(async () => (await kept(page)).chunks, { timeout: 30_000 })
    .toEqual(expect.arrayContaining(arrived));
  // The worker has all that it can get: it would put the new page in place right now.
  await page.waitForTimeout(500);
  await page.context().setOffline(true);
  await page.reload();
  await page.getByLabel("Your ID").waitFor();
  expect(await kept(page)).toMatchObject({ entry: old.entry });

  renameSync(`${dist}${late}.late`, `${dist}${late}`);
  await page.context().setOffline(false);
  await page.reload();
  await untilKept(page);
  await page.context().setOffline(true);
  await page.reload();
  await page.getByLabel("Your ID").waitFor();
});

test("what a lost network left out of the kept app comes with the next network", async () => {
  const { page } = await app.open();
  await page.goto(app.address);
  await untilKept(page);
  await page.evaluate(async (path) => {
    await (await caches.open("zq-shell-v7")).delete(path);
  }, served().chunks[0]!);
  await page.context().setOffline(true);
  await page.getByText("You're offline.").waitFor();
  await page.context().setOffline(false);
  await untilKept(page);
});

test("without a network the app stands in for whole pages only", async () => {
  const { page } = await app.open();
  await page.goto(app.address);
  await untilKept(page);
  await page.context().setOffline(true);
  const results = await page.evaluate(async () => {
    const load = (element: HTMLIFrameElement | HTMLImageElement, src: string) =>
      new Promise<string>((done) => {
        for (const type of ["load", "error"]) element.addEventListener(type, () => done(type));
        element.src = src;
        document.body.append(element);
      });
    const get = (path: string) =>
      fetch(path).then(
        ({ status }) => status,
        () => "network error",
      );
    const frame = document.createElement("iframe");
    await load(frame, "/lab.html");
    return {
      appInFrame: !!frame.contentDocument?.getElementById("root"),
      picture: await load(new Image(), "/picture.png"),
      unknownData: await get("/data/none.json"),
      data: await get("/data/courses.json"),
      config: await get("/config.js?v=another"),
      backEnd: await get("/api/config"),
    };
  });
  expect(results).toEqual({
    appInFrame: false,
    picture: "error",
    unknownData: "network error",
    data: 200,
    config: 200,
    backEnd: "network error",
  });
});

test("a page left open across a release gets its screens back by one reload", async () => {
  const { page } = await app.open({ serviceWorkers: "block" });
  await page.goto(app.address);
  await page.waitForLoadState("networkidle");
  await buildApp(dist, release.second);
  // Modules that are the same in both releases would still be there.
  await page.route("**/chunk-*", (route) => route.fulfill({ status: 404 }));
  const { kidId, pin } = DEMO_CHILDREN[0]!;
  await page.getByLabel("Your ID").fill(kidId);
  await page.getByLabel("PIN").fill(pin);
  await page.getByRole("button", { name: "Log in" }).click();
  // Today has arrived while the child signed in; the tabs' screens come after it.
  await page.getByRole("button", { name: "Learn", exact: true }).click();
  await page.getByText("This bit didn't download").waitFor();
  await page.unroute("**/chunk-*");
  await page.getByRole("button", { name: "Try again" }).click();
  await page.locator(`script[src="${served().entry}"]`).waitFor({ state: "attached" });
  await page.locator("#zq-main").getByRole("heading").first().waitFor();
  expect(await page.getByText("This bit didn't download").count()).toBe(0);
});
