import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { show } from "../../tests/view.tsx";
import { learnAllWords, told } from "./ownWords.ts";
import { setRegion, updateKid } from "./session.ts";

const inRegion = async (region: string) => {
  setRegion(region);
  await learnAllWords();
};

afterEach(() => inRegion("uk"));

function Room({ count = 15 }) {
  return (
    <main aria-label="Room">
      <button type="button" aria-label="Colour by block">
        🎨
      </button>
      <p>Put {count} litres into the paddling pool.</p>
      <p>Hi Autumn, it is autumn!</p>
      <p translate={false}>Harbour</p>
      <p lang="en-GB">Mum has a jumper.</p>
      <pre>setcolour grey</pre>
    </main>
  );
}

test("all that is drawn is in the words of the child's region, but names, programs and lessons on words", async () => {
  updateKid({ name: "Autumn Grey" });
  await inRegion("us");
  const again = show(<Room />);
  // Before anything is painted: nobody sees the other words.
  await Promise.resolve();
  const room = page.getByRole("main").element();
  const american = [
    "🎨Put 15 liters into the wading pool.",
    "Hi Autumn, it is fall!",
    "HarbourMum has a jumper.setcolour grey",
  ].join("");
  expect(room).toHaveTextContent(american);
  await expect.element(page.getByRole("button", { name: "Color by block" })).toBeVisible();
  again(<Room count={16} />);
  await expect.element(page.getByText("Put 16 liters into the wading pool.")).toBeVisible();

  // What others write into the page passes, too, and what is painted is measured as it is painted.
  room.append("The theatre");
  await vi.waitFor(() => expect(room).toHaveTextContent(/The theater$/));
  const pen = document.createElement("canvas").getContext("2d")!;
  expect(pen.measureText("ladybird").width).toBe(pen.measureText("ladybug").width);
});

test("who signs in next reads the words of their own region", async () => {
  await inRegion("in");
  expect(told("100,000 people in Year 5")).toBe("1,00,000 people in Class 4");
  await inRegion("uk");
  expect(told("100,000 people in Year 5")).toBe("100,000 people in Year 5");
});
