import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { listen, serveApi, show } from "../../../tests/view.tsx";
import { MusicNotes } from "./MusicNotes.tsx";
import { bassLetter } from "./theory.ts";

const button = (name: string | RegExp) => page.getByRole("button", { name });
const posts = { "POST /kid/learn-attempt": {}, "POST /kid/learn-complete": { awarded: 2 } };

/** On a button that says it is off, where a child may press all the same. */
const pressAnyway = (name: string) => (button(name).element() as HTMLButtonElement).click();

/** The letter of the note that is drawn, read from its height over the bottom line. */
function shownLetter(): string {
  const staff = document.querySelector("svg[aria-label^='A note']")!;
  const bottom = Number(staff.querySelector("line")!.getAttribute("y1"));
  const note = Number(staff.querySelector(":scope > svg circle")!.getAttribute("cy"));
  return "EFGABCD"[Math.round((bottom - note) / 12) % 7]!;
}

test("a child reads eight notes, and the game is told once", async () => {
  const sent = serveApi(posts);
  show(<MusicNotes back={vi.fn()} />);
  await button("Read the staff").click();
  await button("Bass").click();
  for (let i = 1; i <= 8; i++) {
    await expect.element(page.getByText(`${i}/8`)).toBeVisible();
    await expect.element(page.getByText("Which note is shown on the bass staff?")).toBeVisible();
    const letter = page.getByRole("button", { name: bassLetter(shownLetter()), exact: true });
    await letter.click();
    await expect.element(page.getByText(/^Bass clef: the lines/)).toBeVisible();
    // The letters can still be pressed, and no longer count.
    await letter.click();
    // Between an answer and the next question the clef stays.
    pressAnyway("Treble");
    expect(sent).toEqual([]);
    await button(i < 8 ? "Next →" : "Finish").click();
  }
  await expect.element(page.getByText("8/8")).toBeVisible();
  await expect.element(page.getByText("🎶")).toBeVisible();
  await expect.poll(() => sent.length).toBe(2);
  expect(sent[0]).toMatchObject({ path: "/kid/learn-attempt", body: { subject: "Music" } });
  expect(sent[0]!.body.items).toEqual(
    Array(8).fill({ topic: "Note reading (bass)", correct: true }),
  );
  expect(sent[1]).toMatchObject({ path: "/kid/learn-complete", body: { kind: "game" } });
});

test("a question is heard by itself, unless another takes its place", async () => {
  const tone = vi.spyOn(AudioContext.prototype, "createOscillator");
  serveApi(posts);
  show(<MusicNotes back={vi.fn()} />);
  await button("Hear chords").click();
  await expect.poll(() => tone.mock.calls.length).toBe(3);
  tone.mockClear();
  const level = button("Easier").element() as HTMLButtonElement;
  level.click();
  // Drawn at once. Any longer wait would let the harder chord be heard on a slow machine.
  await Promise.resolve();
  expect(level.textContent).toBe("Harder ✓");
  level.click();
  await expect.element(button("Easier")).toBeVisible();
  await expect.poll(() => tone.mock.calls.length).toBeGreaterThan(0);
  await new Promise((done) => setTimeout(done, 300));
  expect(tone.mock.calls.length, "one easy chord").toBe(3);

  await button("Major").click();
  await expect.element(button("Major ✓").or(button("Minor ✓"))).toBeVisible();
  pressAnyway("Easier");
  await expect.element(button("Next →")).toBeVisible();
  await expect.element(button("Easier")).toBeVisible();
});

test("who cannot read hears the question first, and then the notes alone", async () => {
  const said = listen();
  const tone = vi.spyOn(AudioContext.prototype, "createOscillator").mockClear();
  serveApi(posts);
  show(<MusicNotes back={vi.fn()} />);
  await button("Hear chords").click();
  await expect.poll(() => tone.mock.calls.length).toBe(3);
  // Notes cut a voice off that is still talking.
  const text = expect.stringContaining("Listen — what kind of chord?");
  expect(said).toContainEqual({ text, isWhole: true });
  const before = said.length;
  await button("Play the chord").click();
  await expect.poll(() => tone.mock.calls.length).toBe(6);
  expect(said).toHaveLength(before);
});

test("leaving a drill tells nothing", async () => {
  const sent = serveApi(posts);
  show(<MusicNotes back={vi.fn()} />);
  await button("Time signatures").click();
  await button(/^4$/).click();
  await button("Back").click();
  await expect.element(button("Read rhythm")).toBeVisible();
  expect(sent).toEqual([]);
});
