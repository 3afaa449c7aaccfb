import { expect, test, vi } from "vitest";
import { makeTown } from "./makeTown.ts";

const press = (code: string, type = "keydown") =>
  window.dispatchEvent(new KeyboardEvent(type, { code, key: code.replace("Key", "") }));

test("a child walks off by keys; without the curriculum the fixed buildings stand", async () => {
  const box = document.body.appendChild(document.createElement("div"));
  box.style.cssText = "width: 120px; height: 90px";
  const canvas = box.appendChild(document.createElement("canvas"));
  vi.spyOn(window, "fetch").mockImplementation(async (url, init) =>
    (url instanceof Request ? url.url : String(url)).includes("/art3d/")
      ? realFetch(url, init)
      : Promise.reject(new Error("offline")),
  );
  const town = await makeTown(canvas, { subject: "maths", year: 5 });
  const { renderer } = town._stage;
  expect(town.status()).toMatchObject({
    town: "Maths Town",
    buildings: 8,
    houses: 72,
    firstHall: -1,
  });
  expect(town.status().dataError).toBeTruthy();

  press("ArrowUp");
  await vi.waitFor(() => expect(town.status().pos.z).toBeLessThan(23.5), 30_000);
  press("ArrowUp", "keyup");

  // Whoever measures can leave something out.
  const { triangles } = town.status().gpu;
  expect([town.debugPerf("buildings", false), town.debugPerf("nothing", false)]).toEqual([
    true,
    false,
  ]);
  await vi.waitFor(() => expect(town.status().gpu.triangles).toBeLessThan(triangles / 2), 30_000);

  // A page over the hall has the keys, and its button gives them back.
  const onClose = vi.fn();
  const page = { id: "lens", url: "about:blank", title: "Lenses", backLabel: "close the bench" };
  town._town.calls.openFrame({ ...page, onClose });
  const { z } = town.status().pos;
  press("ArrowUp");
  await new Promise((done) => setTimeout(done, 300));
  expect(town.status()).toMatchObject({ bench: "lens", pos: { z } });
  press("ArrowUp", "keyup");
  box.querySelector<HTMLElement>('[aria-label="close the bench"]')!.click();
  expect(onClose).toHaveBeenCalledExactlyOnceWith(true);
  expect(town.status().bench).toBeNull();

  // Whoever opens another world leaves this one in the middle of a step.
  town._town.steps.always.push(() => town.dispose());
  await vi.waitFor(() => expect(town._town.disposed).toBe(true), 30_000);
  const { frame } = renderer.info.render;
  await new Promise((done) => setTimeout(done, 200));
  expect(renderer.info.render.frame).toBe(frame);
  expect(renderer.info.memory).toMatchObject({ geometries: 0, textures: 0 });
  expect(box.children).toHaveLength(1);
  box.remove();
});

const realFetch = window.fetch.bind(window);
