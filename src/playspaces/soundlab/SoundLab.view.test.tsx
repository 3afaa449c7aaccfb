import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { solveTasks } from "../../../tests/solveTasks.ts";
import { show, unmountAll } from "../../../tests/view.tsx";
import { SpaceShell } from "../frame/SpaceShell.tsx";
import { SoundLab } from "./SoundLab.tsx";

const open = () =>
  show(
    <SpaceShell space="soundlab">
      <SoundLab />
    </SpaceShell>,
  );
const button = (name: string) => page.getByRole("button", { name, exact: true });
const tune = (name: string, hertz: number) =>
  page.getByRole("slider", { name, exact: true }).fill(String(hertz));

/** What a child does for each task, with both tones on. */
const SOLUTIONS = [
  async () => {
    await tune("Tone 1", 439);
    await button("Tone 1 1 hertz higher").click();
  },
  async () => {
    await button("low C").click();
    await userEvent.keyboard("k");
  },
  async () => tune("Tone 1", 250),
  async () => tune("Tone 2", 500),
  async () => tune("Tone 1", 343),
  async () => {
    await tune("Tone 1", 400);
    await tune("Tone 2", 600);
  },
  async () => tune("Tone 2", 404),
  async () => {
    await button("▶ Mystery tone").click();
    await tune("Tone 1", 375);
  },
];

test("a child solves every task", { timeout: 180_000 }, async () => {
  // The mystery tone lies in the middle of what it can be.
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  open();
  await button("Check").click();
  await expect.element(page.getByText("Tone 1 is silent.")).toBeVisible();
  await button("Play tone 1").click();
  await button("Play tone 2").click();
  await solveTasks(SOLUTIONS);
});

test.each(["stops before it comes", "stops", "leaves"])(
  "the microphone is closed when the child %s",
  async (ending) => {
    const { stream } = new AudioContext().createMediaStreamDestination();
    const [track] = stream.getTracks();
    let arrive = () => {};
    const coming = new Promise<MediaStream>((resolve) => {
      arrive = () => resolve(stream);
    });
    vi.spyOn(navigator.mediaDevices, "getUserMedia").mockReturnValue(coming);
    const listen = vi.spyOn(AudioContext.prototype, "createMediaStreamSource").mockClear();
    open();
    await button("🎤 My own sounds").click();
    await expect.element(button("🎤 Stop listening")).toBeVisible();
    if (ending !== "stops before it comes") {
      arrive();
      await vi.waitFor(() => expect(listen).toHaveBeenCalledOnce());
    }
    expect(track!.readyState).toBe("live");
    if (ending === "leaves") unmountAll();
    else await button("🎤 Stop listening").click();
    arrive();
    await vi.waitFor(() => expect(track!.readyState).toBe("ended"));
  },
);

test("a child is told when the microphone is not open to the page", async () => {
  vi.spyOn(navigator.mediaDevices, "getUserMedia").mockRejectedValue(new Error("denied"));
  open();
  await button("🎤 My own sounds").click();
  await expect.element(page.getByText("The microphone is not open to this page.")).toBeVisible();
  await expect.element(button("🎤 My own sounds")).toBeVisible();
});
