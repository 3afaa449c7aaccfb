import { expect, test, vi } from "vitest";
import { SUBJECTS } from "../../../backend/content/subjects.ts";
import { findPictureFaults } from "../../../tests/look/pictureFaults.ts";
import { show } from "../../../tests/view.tsx";
import { seededRandom } from "../../core/random.ts";
import { printVisual } from "./drawings/printVisual.ts";
import { openPrintPack } from "./printPack.ts";
import { VISUAL_STYLES } from "./stylesheet.ts";

const LESSON = { title: "Adding", examples: [{ question: "3 + 5?", answer: 8 }] };
const frames = () =>
  [...document.querySelectorAll("iframe")].filter((one) => one.title === "print");

/** Stands in for the browser's printing, which begins a moment after the frame has loaded. */
function onPrint(print: (sheets: Window) => void): void {
  const [frame] = frames();
  frame!.addEventListener("load", () => {
    const sheets = frame!.contentWindow!;
    sheets.print = () => print(sheets);
  });
}

test("prints the sheets from a frame that is gone afterwards", async () => {
  const printed = vi.fn();
  expect(openPrintPack(LESSON)).toMatchObject({ title: "Adding" });
  onPrint((sheets) => {
    printed(sheets.document.body.textContent);
    sheets.dispatchEvent(new Event("afterprint"));
  });
  await expect.poll(() => printed.mock.calls[0]?.[0]).toContain("3 + 5?");
  await expect.poll(frames).toEqual([]);
});

test("says so when there is nothing to print, or the browser refuses", async () => {
  const said = vi.spyOn(window, "alert").mockImplementation(() => {});
  expect(openPrintPack({})).toBe(false);
  expect(said).toHaveBeenLastCalledWith("There is nothing to print in this lesson yet.");
  openPrintPack(LESSON);
  onPrint(() => {
    throw new Error("Blocked");
  });
  await expect.poll(() => said.mock.lastCall?.[0]).toContain("did not let this page print");
  expect(frames()).toEqual([]);
});

test("the words of every printed picture have their own room", () => {
  const pictures = SUBJECTS.flatMap(({ strands }) => strands)
    .flatMap(({ topics }) => topics)
    .flatMap(({ skills }) => skills)
    .flatMap(({ make }) => [make(0, seededRandom(1)), make(2, seededRandom(2))])
    .flatMap(({ teach }) => (teach?.visual ? [printVisual(teach.visual)] : []));
  expect(pictures).not.toContain(null);
  show(
    <>
      <style>{VISUAL_STYLES}</style>
      {pictures.map((picture, i) => (
        <figure
          key={i}
          style={{ width: 620, margin: 0 }}
          dangerouslySetInnerHTML={{ __html: picture!.source }}
        />
      ))}
    </>,
  );
  expect(findPictureFaults()).toEqual([]);
});
