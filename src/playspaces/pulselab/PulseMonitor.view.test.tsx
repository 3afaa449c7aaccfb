import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { solveTasks } from "../../../tests/solveTasks.ts";
import { show } from "../../../tests/view.tsx";
import { SpaceShell } from "../frame/SpaceShell.tsx";
import { PulseMonitor } from "./PulseMonitor.tsx";

const press = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).click();
const slide = (name: string, to: number) => page.getByRole("slider", { name }).fill(String(to));
const write = (answer: string) => page.getByRole("textbox").fill(answer);

/** Waits until the heart beats as fast as the pattern says. */
const beats = (pulse: RegExp) =>
  expect.element(page.getByRole("img", { name: pulse }), { timeout: 40_000 }).toBeVisible();

const SOLUTIONS: (() => Promise<unknown>)[] = [
  async () => {
    await press("Running");
    await beats(/Running: .* 1[3-9]\d times/);
  },
  async () => {
    for (let i = 0; i < 10; i++) {
      await press(/My heart/);
      await new Promise((wait) => setTimeout(wait, 300));
    }
  },
  async () => {
    await press("Print 15 seconds");
    const rows = page.getByRole("img", { name: /^Seconds/ }).elements();
    const spikes = rows.map(
      (row) => /(\d+) spikes/.exec(row.getAttribute("aria-label") ?? "")?.[1],
    );
    expect(rows).toHaveLength(3);
    await write(String(4 * spikes.reduce((sum, count) => sum + Number(count), 0)));
  },
  async () => {
    await press("Sitting");
    await slide("Age", 30);
    await slide("Fitness", 100);
    await beats(/Sitting: .* 5[0-4] times/);
  },
  async () => {
    await press("Fit and unfit");
    const slider = page.getByRole("slider", { name: "Read the chart at" });
    await expect.element(slider, { timeout: 30_000 }).toBeVisible();
    await slider.fill("240");
    const reading = page.getByText("Unfit", { exact: true }).element().nextElementSibling;
    await write(reading?.textContent ?? "");
  },
  async () => {
    await press("Sprinting");
    await slide("Age", 40);
    await beats(/Sprinting: .* 180 times/);
    await write("40");
  },
  () => write("100,800"),
  async () => {
    await slide("Age", 20);
    await slide("Fitness", 100);
    await press("Stairs");
    await beats(/Stairs: .* 11\d times/);
  },
];

test("a child changes, counts and compares pulses until every task is done", {
  timeout: 180_000,
}, async () => {
  show(
    <SpaceShell space="pulselab">
      <PulseMonitor />
    </SpaceShell>,
  );
  await solveTasks(SOLUTIONS);
});
