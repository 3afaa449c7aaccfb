import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { show } from "../../../tests/view.tsx";
import { lazyPicture, usePicture } from "./lazyPicture.tsx";
import type { Picture } from "./types.ts";

test("a drawing that another card fetched in the same moment is shown", async () => {
  const picture: Picture = () => <b>The graph</b>;
  const lazy = lazyPicture(async () => picture);
  const Card = () => <p>{usePicture(lazy)?.({ params: {}, accent: "#000000" })}</p>;
  const Arrival = () => {
    lazy.arrived = picture;
    return null;
  };
  show(
    <>
      <Card />
      <Arrival />
    </>,
  );
  await expect.element(page.getByText("The graph")).toBeVisible();
});
