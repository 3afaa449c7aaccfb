import { PerspectiveCamera, Vector3 } from "three";
import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { createInput } from "./input.ts";
import { RoadSigns } from "./roadSigns.ts";
import { questionSign, textSprite } from "./signs.ts";
import { createStage } from "./stage.ts";
import { giveBackContext } from "./webgl.ts";

const key = (type: "keydown" | "keyup", code: string, more: KeyboardEventInit = {}) =>
  window.dispatchEvent(new KeyboardEvent(type, { code, cancelable: true, ...more }));

function finger(type: string, x: number, y = 0, identifier = 1, on: EventTarget = document.body) {
  const touch = new Touch({ identifier, target: on, clientX: x, clientY: y });
  on.dispatchEvent(new TouchEvent(type, { changedTouches: [touch], bubbles: true }));
}

test("keys and a finger are one hand: what one holds the other does not let go", () => {
  const onKey = vi.fn();
  const input = createInput(window, { onKey });
  key("keydown", "Space");
  key("keydown", "Space", { repeat: true });
  key("keydown", "KeyR", { ctrlKey: true });
  key("keyup", "Space");
  expect(onKey.mock.calls).toEqual([
    ["action", true],
    ["action", false],
  ]);

  finger("touchstart", 100, 100);
  finger("touchmove", 130, 10);
  expect([input.x, input.y]).toEqual([0.5, 1]);
  finger("touchend", 0, 0, 2);
  expect(input.x).toBe(0.5);
  key("keydown", "ArrowLeft");
  finger("touchend", 130);
  expect([input.x, input.y]).toEqual([-1, 0]);
  key("keydown", "ArrowRight");
  expect(input.x).toBe(0);
  window.dispatchEvent(new Event("blur"));
  expect(input.pressed("right")).toBe(false);

  key("keydown", "Digit3");
  expect(input.state.pick).toBe(2);
  input.dispose();
  key("keydown", "ArrowUp");
  expect(input.pressed("up")).toBe(false);
});

test("a finger on the pad is no drag, and a button that was reached with Tab keeps its Space", async () => {
  const input = createInput();
  const button = document.body.appendChild(document.createElement("button"));
  const click = vi.fn();
  button.addEventListener("click", click);
  finger("touchstart", 100, 100, 1, button);
  finger("touchmove", 160, 100, 1, button);
  expect(input.x).toBe(0);
  await userEvent.tab();
  expect(document.activeElement).toBe(button);
  await userEvent.keyboard(" ");
  expect(click).toHaveBeenCalledOnce();
  expect(input.pressed("action")).toBe(false);
  button.remove();
  input.dispose();
});

test("the same canvas carries one world after another, and an upright one sees as far to its sides", () => {
  const box = document.body.appendChild(document.createElement("div"));
  box.style.cssText = "width: 200px; height: 400px";
  const canvas = box.appendChild(document.createElement("canvas"));
  for (let i = 0; i < 3; i++) {
    const stage = createStage(canvas, { shadowMap: 0, capture: true });
    const { camera, lib, scene } = stage;
    const sign = questionSign(lib);
    expect(sign.ndc(camera)).toBeNull();
    sign.set("7 × 8 = ?");
    scene.add(sign.group, textSprite(lib, "56"));
    stage.render();
    expect(sign.ndc(camera)).toMatchObject({ x: 0, on: true });
    const edge = new Vector3(Math.tan((24 * Math.PI) / 180) * (4 / 3) * 0.99, 0, -1);
    expect(edge.applyMatrix4(camera.projectionMatrix).x).toBeLessThan(1);
    expect(stage.renderer.info.render.calls).toBeGreaterThan(2);
    stage.dispose();
    expect(stage.renderer.info.memory).toMatchObject({ geometries: 0, textures: 0 });
  }
  giveBackContext(canvas);
  box.remove();
});

test.each([
  ["a swimmer reads the answers until the gate", 2, 1, true],
  ["before a car they are gone in time", 30, 5, false],
] as const)("%s", (_, speed, last, isShown) => {
  const signs = new RoadSigns({ inks: ["#f00"] });
  const camera = new PerspectiveCamera();
  signs.ask("7 × 8 = ?", ["56"]);
  const at = (ahead: number, across: number, into: Vector3) => into.set(across, 0, -ahead);
  for (let left = 3 * speed; left > last; left -= speed / 60)
    signs.update({ left, lanes: [0], at }, camera, 1 / 60);
  expect(signs.group.visible).toBe(isShown);
});

test("on a phone on its side the answers hang below all that lies over the picture's top", () => {
  const signs = new RoadSigns({ inks: ["#f00"] });
  const camera = new PerspectiveCamera(50, 2.4);
  camera.position.set(0, 4, 8);
  camera.lookAt(0, 3, -12);
  camera.updateMatrixWorld();
  signs.ask("7 × 8 = ?", ["56"]);
  const at = (ahead: number, across: number, into: Vector3) => into.set(across, 0, -ahead);
  const top = new Vector3();
  for (const covered of [0.2, 0.3]) {
    camera.userData.covered = covered;
    for (let i = 0; i < 120; i++) signs.update({ left: 60, lanes: [0], at }, camera, 1 / 60);
    signs.group.updateMatrixWorld();
    signs.group.localToWorld(top.set(0, 6.65, 0)).project(camera);
    expect(top.y).toBeCloseTo(1 - 2 * covered, 1);
  }
});
