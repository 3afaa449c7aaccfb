import { expect, test, vi } from "vitest";
import { setMuted } from "../../core/media/sound.ts";
import type { TownContext } from "../context.ts";
import { Talk } from "./talk.ts";

test("a town speaks with sound and voices on, and can always be read", () => {
  const spoken = vi.spyOn(speechSynthesis, "speak").mockImplementation(() => {});
  const stopped = vi.spyOn(speechSynthesis, "cancel");
  const ends: (() => void)[] = [];
  const frames: (() => void)[] = [];
  const host = document.body.appendChild(document.createElement("div"));
  const notes = host.appendChild(document.createElement("div"));
  const town = { host, notes, ends, frames: { always: frames }, seconds: 0, above: 0 };
  const talk = new Talk(town as unknown as TownContext);
  const pip = { name: "Pip", voice: { pitch: 1.6, rate: 1.05 }, body: null, high: 1 };
  const say = (text: string) => {
    talk.say(pip, text, 4);
    for (const frame of frames) frame();
    expect(notes.textContent).toBe(`Pip${text}`);
  };

  say("One *two*");
  expect(spoken.mock.lastCall![0]).toMatchObject({ text: "One two", lang: "en-GB" });
  expect(spoken.mock.lastCall![0].pitch).toBeCloseTo(1.6);
  // Who hears a working must not hear one long sum.
  say("6 + 8 = 14\n2 × 14 = 28");
  expect(spoken.mock.lastCall![0].text).toBe("6 + 8 = 14.\n2 × 14 = 28");
  setMuted(true);
  say("Three");
  setMuted(false);
  talk.voice = false;
  say("Four");
  expect(spoken).toHaveBeenCalledTimes(2);

  talk.voice = true;
  say("Five");
  stopped.mockClear();
  town.seconds = 4;
  for (const frame of frames) frame();
  expect(notes.textContent).toBe("");
  // Nobody goes on talking after the child has left.
  for (const end of ends) end();
  expect(stopped).toHaveBeenCalled();
  host.remove();
});
