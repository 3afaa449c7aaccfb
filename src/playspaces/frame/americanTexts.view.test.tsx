import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { show } from "../../../tests/view.tsx";
import { writeAmerican } from "./americanTexts.ts";

test("a space speaks as American children do, but keeps a program as it was written", async () => {
  writeAmerican();
  show(
    <>
      <button type="button" aria-label="Colour by block">
        🎨
      </button>
      <p>Fill the pond with {15} litres.</p>
      <pre>
        <code>setcolour grey</code>
      </pre>
    </>,
  );
  await expect.element(page.getByRole("button", { name: "Color by block" })).toBeVisible();
  await expect.element(page.getByText("Fill the pond with 15 liters.")).toBeVisible();
  await expect.element(page.getByText("setcolour grey")).toBeVisible();
});
