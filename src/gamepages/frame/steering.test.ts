import { beforeEach, expect, test, vi } from "vitest";
import { createInput } from "../../stage3d/kit/input.ts";
import { Hands } from "./hands.ts";

beforeEach(() => {
  const page = new EventTarget();
  vi.stubGlobal("window", page);
  vi.stubGlobal("document", page);
  vi.stubGlobal("Element", class {});
  vi.stubGlobal("HTMLButtonElement", class {});
  vi.stubGlobal("matchMedia", () => ({ matches: false }));
});

/** What steers the game pages, and the worlds and towns. */
const STEERED = {
  "a game page": () => {
    const canvas = Object.assign(new EventTarget(), { style: {} });
    const hands = new Hands(canvas as unknown as HTMLCanvasElement);
    return () => hands.take();
  },
  "a world": () => {
    const { state } = createInput();
    return () => state;
  },
};

test.each(Object.entries(STEERED))("in %s keys lead where they point", (_, begin) => {
  const look = begin();
  const led = [
    "ArrowRight",
    "KeyD",
    "ArrowLeft",
    "KeyA",
    "ArrowUp",
    "KeyW",
    "ArrowDown",
    "KeyS",
  ].map((code) => {
    const press = (type: string) =>
      window.dispatchEvent(Object.assign(new Event(type, { cancelable: true }), { code }));
    press("keydown");
    const { x, y } = look();
    press("keyup");
    return [code, x, y];
  });
  expect(led).toEqual([
    ["ArrowRight", 1, 0],
    ["KeyD", 1, 0],
    ["ArrowLeft", -1, 0],
    ["KeyA", -1, 0],
    ["ArrowUp", 0, 1],
    ["KeyW", 0, 1],
    ["ArrowDown", 0, -1],
    ["KeyS", 0, -1],
  ]);
});
