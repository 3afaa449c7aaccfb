import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { show } from "../../tests/view.tsx";
import { lazyScreen } from "./lazyScreen.tsx";

test("a screen whose module arrives right after its first draw does not wait for ever", async () => {
  const Screen = lazyScreen(async () => () => <h1>Here it is</h1>);
  Screen.preload();
  show(<Screen />);
  await expect.element(page.getByText("Here it is")).toBeVisible();
});
