import { useState } from "react";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { listen, show } from "../../../tests/view.tsx";
import { sayTouchedInSilence } from "./audioFirst.ts";

function Card() {
  const [isTurned, turn] = useState(false);
  return (
    <button type="button" onClick={() => turn(!isTurned)}>
      {isTurned ? "cold ❄️" : "hot ☀️"}
    </button>
  );
}

test("what a press changes is said as it stands then, and no story is interrupted", async () => {
  const said = listen();
  document.addEventListener("click", sayTouchedInSilence, true);
  show(<Card />);
  await page.getByRole("button").click();
  await expect.poll(() => said).toEqual([{ text: "cold", isWhole: true }]);
  speechSynthesis.speak(
    new SpeechSynthesisUtterance("Once upon a time there was a bear. ".repeat(9)),
  );
  await page.getByRole("button").click();
  await expect.element(page.getByText("hot")).toBeVisible();
  document.removeEventListener("click", sayTouchedInSilence, true);
  expect(said).toHaveLength(2);
});
