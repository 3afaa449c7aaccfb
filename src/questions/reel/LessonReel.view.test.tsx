import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { show } from "../../../tests/view.tsx";
import { Dialog } from "../../core/access/Dialog.tsx";
import { LessonReel } from "./LessonReel.tsx";
import type { ReelManifest } from "./manifest.ts";

const TEXTS = ["Count the groups.", "Three groups of 4.", "It is 12."];
const KINDS = ["rule", "step", "answer"];

/** Three slides of four seconds each. */
const REEL: ReelManifest = {
  title: "Times tables",
  slides: TEXTS.map((text, i) => ({
    kind: KINDS[i],
    head: `Slide ${i + 1}`,
    lines: [`Shown: ${text}`],
    t: 4000 * i,
    end: 4000 * (i + 1),
  })),
  cues: TEXTS.map((text, i) => ({ start: 4000 * i, end: 4000 * (i + 1), text })),
  durationMs: 12_000,
  lang: "hinglish",
};

/** What was heard: texts that the device said, and addresses of recordings. */
let heard: string[];
let canPlay: boolean;
/** The time of day, in milliseconds. It stands still unless a test moves it. */
let now: number;

beforeEach(() => {
  heard = [];
  canPlay = true;
  now = 1_000_000;
  vi.spyOn(Date, "now").mockImplementation(() => now);
  vi.spyOn(speechSynthesis, "speak").mockImplementation(({ text, lang }) => {
    heard.push(`${text} (${lang})`);
  });
  vi.spyOn(HTMLMediaElement.prototype, "play").mockImplementation(async function (
    this: HTMLMediaElement,
  ) {
    if (!canPlay) throw new Error("Not allowed");
    heard.push(this.src);
  });
});
afterEach(() => {
  vi.restoreAllMocks();
});

const button = (name: string) => page.getByRole("button", { name, exact: true });
const slide = (text: string | undefined) => page.getByText(`Shown: ${text}`);
const said = (...texts: string[]) => expect.poll(() => heard).toEqual(texts);

test("a film tells its slides in time, ends, and starts again", async () => {
  const onClose = vi.fn();
  show(<LessonReel manifest={REEL} onClose={onClose} />);
  await expect.element(slide(TEXTS[0])).toBeVisible();
  await said("Count the groups. (hi-IN)");
  now += 3900;
  await expect.element(page.getByRole("slider", { name: "Seek" })).toHaveValue("3900");
  await expect.element(slide(TEXTS[0])).toBeVisible();
  now += 100;
  await expect.element(slide(TEXTS[1])).toBeVisible();
  await said("Count the groups. (hi-IN)", "Three groups of 4. (hi-IN)");
  now += 8600;
  await expect.element(slide(TEXTS[2])).toBeVisible();
  await expect.element(button("↻ Replay")).toBeVisible();
  await button("Close").click();
  expect(onClose).toHaveBeenCalledExactlyOnceWith(13, { slidesViewed: 3, completed: true });
  await button("↻ Replay").click();
  await expect.element(slide(TEXTS[0])).toBeVisible();
});

test("a child pauses, steps and seeks with the buttons or the keys", async () => {
  show(<LessonReel manifest={REEL} onClose={() => {}} />);
  await expect.element(button("Previous slide")).toBeDisabled();
  await said("Count the groups. (hi-IN)");
  await button("⏸ Pause").click();
  now += 60_000;
  await userEvent.keyboard(" ");
  await expect.element(button("⏸ Pause")).toBeVisible();
  await expect.element(slide(TEXTS[0])).toBeVisible();
  // The slide is told again from its beginning.
  await said("Count the groups. (hi-IN)", "Count the groups. (hi-IN)");

  await button("Next slide").click();
  await expect.element(slide(TEXTS[1])).toBeVisible();
  await userEvent.keyboard("{ArrowRight}");
  await expect.element(slide(TEXTS[2])).toBeVisible();
  await expect.element(button("Next slide")).toBeDisabled();
  await userEvent.keyboard("{ArrowLeft}");
  await expect.element(slide(TEXTS[1])).toBeVisible();

  const seek = page.getByRole("slider", { name: "Seek" });
  (seek.element() as HTMLElement).focus();
  await userEvent.keyboard("{ArrowUp}");
  await expect.element(seek).toHaveValue("5000");
  await userEvent.keyboard("{Shift>}{ArrowDown}{/Shift}");
  await expect.element(seek).toHaveValue("0");
  await userEvent.keyboard("{End}");
  await expect.element(button("↻ Replay")).toBeVisible();
  await seek.fill("4200");
  await expect.element(slide(TEXTS[1])).toBeVisible();
  await expect.element(button("▶ Play")).toBeVisible();
});

test("a recording is played, and said by the device where it cannot be", async () => {
  const audio = [{ url: "https://example.org/1.mp3" }, { url: "javascript:alert(1)" }, null];
  show(<LessonReel manifest={{ ...REEL, speechLang: "en-IN", audio }} onClose={() => {}} />);
  await said("https://example.org/1.mp3");
  await button("Next slide").click();
  await said("https://example.org/1.mp3", "Three groups of 4. (en-IN)");
  canPlay = false;
  heard = [];
  await button("Previous slide").click();
  await said("Count the groups. (en-IN)");
});

test("the captions go when they are not wanted, and can be taken along", async () => {
  show(<LessonReel manifest={REEL} onClose={() => {}} />);
  const caption = page.getByText(TEXTS[0]!, { exact: true });
  await expect.element(caption).toBeVisible();
  await button("CC").click();
  await expect.element(caption).not.toBeInTheDocument();
  const link = page.getByRole("link", { name: "captions .vtt" }).element() as HTMLAnchorElement;
  expect(link.download).toBe("reel-lesson-hinglish.vtt");
  expect(await (await fetch(link.href)).text()).toContain(TEXTS[2]);
});

test("Escape closes the film, and not what lies under it", async () => {
  const closed: string[] = [];
  const closeLesson = () => closed.push("lesson");
  const redraw = show(<Dialog label="Lesson" onClose={closeLesson} children="Slide" />);
  await expect.element(page.getByRole("dialog", { name: "Lesson" })).toBeVisible();
  redraw(
    <Dialog label="Lesson" onClose={closeLesson}>
      <LessonReel manifest={REEL} onClose={() => closed.push("film")} />
    </Dialog>,
  );
  await said("Count the groups. (hi-IN)");
  await userEvent.keyboard("{Escape}");
  expect(closed).toEqual(["film"]);
});

test("a film that cannot be played says so, and closes", async () => {
  const onClose = vi.fn();
  show(<LessonReel manifest={{ ...REEL, cues: [] }} onClose={onClose} />);
  await expect.element(page.getByText("This film can't be played right now.")).toBeVisible();
  await button("Close").click();
  expect(onClose).toHaveBeenCalledOnce();
});
