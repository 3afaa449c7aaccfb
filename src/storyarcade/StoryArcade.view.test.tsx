import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { serveApi, show } from "../../tests/view.tsx";
import { StoryArcade } from "./StoryArcade.tsx";

let asked = 0;
const sum = () => {
  asked += 1;
  return { prompt: `${asked} + 1`, options: [`${asked + 1}`, "0"], correct: 0, shape: `${asked}` };
};

test("a child builds a bridge plank by plank, loses one, and finds the same shelf afterwards", async () => {
  const skill = { skillId: "adding", label: "Adding", subject: "maths" };
  const sent = serveApi({
    "GET /kid/recommendations": { focus: [skill] },
    "GET /kid/hone-question/adding": sum,
    "POST /study/attempt": {},
  });
  await show(<StoryArcade back={() => {}} year={3} />);
  const card = page.getByRole("button", { name: /^Sir's Bridge Builder/ });
  await card.click();
  await page.getByRole("button", { name: "▶ Play" }).click();
  const bar = page.getByRole("region", { name: "Question" });
  const answer = async (isRight: boolean) => {
    const prompt = bar.getByText(/\d \+ 1/);
    const before = prompt.element().textContent!;
    const option = isRight ? `${Number.parseInt(before, 10) + 1}` : "0";
    // What has just come takes no press.
    await new Promise((resolve) => setTimeout(resolve, 450));
    await bar.getByRole("button", { name: option, exact: true }).click();
    await expect
      .element(bar.getByRole("button", { name: "0", exact: true }))
      .toHaveAttribute("aria-disabled", "true");
    await expect.element(prompt, { timeout: 3000 }).not.toHaveTextContent(before);
  };
  await answer(true);
  await answer(false);
  const attempts = sent.filter(({ path }) => path.startsWith("/study/attempt"));
  expect(attempts.map(({ body }) => (body as { correct: boolean }).correct)).toEqual([true, false]);
  // In a tunnel the game waits for the network, until it is left.
  vi.spyOn(navigator, "onLine", "get").mockReturnValue(false);
  await answer(true);
  await page.getByRole("button", { name: "← Exit" }).click();
  await expect.element(card).toHaveFocus();
  expect(sent.filter(({ path }) => path === "/kid/recommendations")).toHaveLength(1);
});
