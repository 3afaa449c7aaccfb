import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { listen, serveApi, show } from "../../../tests/view.tsx";
import { COUNTRY_TABLE } from "../../core/facts/countryTable.ts";
import { Geography } from "./Geography.tsx";
import { MAP_QUIZ_NAMES, mapDisplayName } from "./mapNames.ts";
import { US_STATES } from "./states.ts";

const button = (name: string | RegExp) => page.getByRole("button", { name });
const exactly = (name: string) => page.getByRole("button", { name, exact: true });
const posts = { "POST /kid/learn-attempt": {}, "POST /kid/learn-complete": { awarded: 2 } };

afterEach(() => sessionStorage.removeItem("hub_region"));

/** The rest of the line that begins with these words. */
function wordsAfter(start: string): string {
  const line = [...document.querySelectorAll("section p, section h2, section div")]
    .map(({ textContent }) => textContent ?? "")
    .findLast((text) => text.startsWith(start));
  return line!.slice(start.length);
}

test("the capitals of one continent: six countries make a round of six", async () => {
  const sent = serveApi(posts);
  show(<Geography back={vi.fn()} />);
  await expect.element(button("US states")).not.toBeInTheDocument();
  await button("Capitals").click();
  await button("Oceania").click();
  for (let i = 1; i <= 6; i++) {
    await expect.element(page.getByText(`${i}/6`)).toBeVisible();
    const name = wordsAfter("What is the capital of ").replace("?", "");
    await exactly(COUNTRY_TABLE.find((country) => country.name === name)!.capital).click();
    await button(i < 6 ? "Next →" : "Finish").click();
  }
  await expect.element(page.getByText("6/6")).toBeVisible();
  await expect.poll(() => sent.length).toBe(2);
  expect(sent[0]!.body).toEqual({
    subject: "Geography",
    items: Array(6).fill({ topic: "Capitals", correct: true }),
  });
  await button("Explore again →").click();
  await expect.element(page.getByText("1/6")).toBeVisible();
});

test("who cannot read hears the question with its answers, and what was right", async () => {
  const said = listen();
  serveApi(posts);
  show(<Geography back={vi.fn()} />);
  await button("Capitals").click();
  await button("Oceania").click();
  await expect.element(page.getByText("1/6")).toBeVisible();
  const prompt = `What is the capital of ${wordsAfter("What is the capital of ")}`;
  const { capital } = COUNTRY_TABLE.find(({ name }) => prompt.endsWith(` ${name}?`))!;
  const options = [...document.querySelectorAll("section button")].map((one) => one.textContent!);
  const told = () => said.map(({ text }) => text);
  await expect.poll(told).toContain([prompt, ...options].join("\n"));
  await exactly(options.find((option) => option !== capital)!).click();
  await expect.poll(told).toContain(`It was ${capital}`);
});

test("an American child is asked for the capitals of the states", async () => {
  sessionStorage.setItem("hub_region", "us");
  const sent = serveApi(posts);
  show(<Geography back={vi.fn()} />);
  await expect.element(page.getByText("Name the state capital · 50 states")).toBeVisible();
  await button("US states").click();
  for (let i = 1; i <= 10; i++) {
    await expect.element(page.getByText(`${i}/10`)).toBeVisible();
    const name = wordsAfter("What is the capital of").replace("?", "");
    const { capital } = US_STATES.find((state) => state.name === name)!;
    await exactly(capital).click();
    await button(i < 10 ? "Next →" : "Finish 🏁").click();
  }
  await expect.element(page.getByText("capitals correct")).toBeVisible();
  await expect.poll(() => sent[0]?.body.subject).toBe("humanities");
  await button("Done").click();
  await expect.element(button("Find it on the map")).toBeVisible();
});

test("a country is found by keyboard or by mouse, and the same ones come again", async () => {
  const sent = serveApi(posts);
  show(<Geography back={vi.fn()} />);
  await button("Find it on the map").click();
  const play = async () => {
    const asked: string[] = [];
    for (let i = 1; i <= 8; i++) {
      await expect.element(page.getByText(`${i}/8`)).toBeVisible();
      const shown = wordsAfter("Find ").replace(" — tap it on the map.", "");
      const name = MAP_QUIZ_NAMES.find((each) => mapDisplayName(each) === shown)!;
      asked.push(name);
      const land = document.querySelector<SVGElement>(
        `path[aria-label="${i === 1 ? "Peru" : name}"]`,
      )!;
      land.dispatchEvent(new KeyboardEvent("keydown", { key: "Enter", bubbles: true }));
      const isRight = i > 1 || name === "Peru";
      await expect
        .element(page.getByText(isRight ? "✓ Correct!" : "✗ That was Peru."))
        .toBeVisible();
      expect(land.getAttribute("tabindex")).toBe("-1");
      await button(i < 8 ? "Next →" : "Finish").click();
    }
    return asked;
  };
  const first = await play();
  await button("Play again →").click();
  expect(await play()).toEqual(first);
  await expect.poll(() => sent.length).toBe(4);
  expect(sent[2]!.body.items).toHaveLength(8);
});

test("a click on a large country picks it; among small ones the map grows first", async () => {
  serveApi(posts);
  show(<Geography back={vi.fn()} />);
  await button("Find it on the map").click();
  const map = page.getByRole("group", { name: "World map" });
  const { width, height } = map.element().getBoundingClientRect();
  // The second click of a double one would pick what has only just come under it.
  await map.dblClick({ position: { x: 0.52 * width, y: 0.36 * height } });
  await expect.element(button("🌍 Whole map")).toBeVisible();
  await expect.element(button("Next →")).not.toBeInTheDocument();
  await button("🌍 Whole map").click();
  await map.click({ position: { x: 0.85 * width, y: 0.79 * height } });
  await expect.element(page.getByText(/That was Australia|✓ Correct!/)).toBeVisible();
});
