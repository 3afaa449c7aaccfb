import type { SpaceTask } from "../frame/tasks.ts";
import type { Bench } from "./bench.ts";
import type { ExperimentName, PlanetName } from "./experiments.ts";

interface LabState {
  name: ExperimentName;
  planet: PlanetName;
  dials: readonly number[];
  bench: Bench;
}

const number = (answer: string) => Number.parseFloat(answer.replace(",", "."));

export const TASKS: readonly SpaceTask<LabState>[] = [
  {
    prompt: "Falling: drop both balls on the Moon. Does the heavy one win?",
    check: ({ name, planet, bench: { facts } }) => {
      if (name !== "falling" || planet !== "moon") return "Pick Falling, and then the Moon.";
      return !!(facts.heavyFell && facts.lightFell) || "Press Start and wait until both are down.";
    },
  },
  {
    prompt:
      "My own: throw the ball faster than 5 metres a second. Drag it, and let go while your hand is moving.",
    check: ({ name, bench: { facts } }) => {
      if (name !== "own") return "Pick “My own” first.";
      return (facts.thrown ?? 0) > 5 || "Not fast enough yet.";
    },
  },
  {
    prompt: "Balance: move the 2 kg until the beam hangs level.",
    check: ({ name, bench: { facts, time } }) => {
      if (name !== "balance") return "Pick Balance first.";
      if (time < 1) return "Press Start, and see whether it holds.";
      return Math.abs(facts.tilt ?? 90) < 1.5 || "It tilts.";
    },
  },
  {
    prompt:
      "My own, on Earth: build so that a box rests more than 1 metre above the floor, and nobody holds it.",
    check: ({ name, planet, bench: { things } }) => {
      if (name !== "own" || planet !== "earth") return "Pick “My own”, and the Earth.";
      const isUp = things.some(
        ({ shape, width, height, body, still }) =>
          shape === "box" && width === height && still > 1 && body.getPosition().y - height / 2 > 1,
      );
      return isUp || "No box rests that high. Press Start: it must stand for a second.";
    },
  },
  {
    prompt: "Cannon: hit the red mat.",
    check: ({ name, bench: { facts } }) => {
      if (name !== "cannon") return "Pick Cannon first.";
      if (facts.range === undefined) return "Fire, and see where the ball comes down.";
      return facts.hasHit || (facts.range > 3 ? "Too far." : "Too short.");
    },
  },
  {
    prompt: "Crash: make the left trolley stop dead and hand all its speed to the right one.",
    check: ({ name, bench: { facts } }) => {
      if (name !== "crash") return "Pick Crash first.";
      if (facts.leftAfter === undefined) return "Press Start and wait for the crash.";
      return (
        (Math.abs(facts.leftAfter) < 0.05 && (facts.rightAfter ?? 0) > 1.4) ||
        "Not all of it. What if they were alike, and bounced better?"
      );
    },
  },
  {
    prompt: "Pendulum, on Earth: which length makes one swing, there and back, last 2 seconds?",
    check: ({ name, planet, bench: { facts } }) => {
      if (name !== "pendulum" || planet !== "earth") return "Pick Pendulum, and the Earth.";
      if (!facts.period) return "Press Start and wait for a whole swing.";
      return (
        Math.abs(facts.period - 2) < 0.05 || `This one takes ${facts.period.toFixed(2)} seconds.`
      );
    },
  },
  {
    prompt: "Ramp: set the friction to 0.8. From how many degrees on does the box slide?",
    asks: "Degrees",
    // The box holds as long as the slope, its rise over its run, is no more than the friction.
    check: (_, answer = "") =>
      Math.round(number(answer)) === 39 ||
      "Make the ramp steeper by one degree at a time, and press Start.",
  },
];
