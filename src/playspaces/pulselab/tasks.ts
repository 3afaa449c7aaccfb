import type { SpaceTask } from "../frame/tasks.ts";
import type { Run } from "./experiments.ts";
import type { Activity } from "./heart.ts";

interface PulseState {
  pulse: number;
  litres: number;
  activity: Activity;
  /** How many beats of their own heart the child has pressed in a row. */
  taps: number;
  /** In the 15 seconds of paper on view. */
  strangersBeats: number | null;
  /** The experiment on view, once it is over. */
  run: Run | null;
}

const numberIn = (answer: string) =>
  Number(/^\s*(\d[\d\s,]*)/.exec(answer)?.[1]?.replace(/[\s,]/g, "") ?? Number.NaN);

/** In "Fit and unfit", one minute after both have sat down. */
const AFTER_A_MINUTE = 240;

export const TASKS: readonly SpaceTask<PulseState>[] = [
  {
    prompt: "Make this heart beat more than 120 times a minute.",
    check: ({ pulse }) => pulse > 120 || `It beats ${Math.round(pulse)} times. What is hard work?`,
  },
  {
    prompt:
      "Find your own pulse, at your neck or at your wrist below the thumb. Press “My heart” at each beat, ten times in a row.",
    check: ({ taps }) => taps >= 10 || `You have pressed ${taps} beats in a row.`,
  },
  {
    prompt:
      "Print a stranger's heart: 15 seconds on paper. Count the high spikes. How many beats does it make in a minute?",
    asks: "Beats a minute",
    check({ strangersBeats }, answer = "") {
      if (!strangersBeats) return "Print a stranger's heart first.";
      const beats = numberIn(answer);
      if (beats === strangersBeats) return "Those are the beats in 15 seconds. And in a minute?";
      return beats === 4 * strangersBeats || "Count once more: all three rows belong together.";
    },
  },
  {
    prompt:
      "Somebody sits, wide awake, and their heart beats fewer than 55 times a minute. Who could that be? Use the sliders.",
    check({ pulse, activity }) {
      if (activity !== "sit") return "They should be sitting.";
      return (
        pulse < 55 || `This heart beats ${Math.round(pulse)} times. What makes a heart strong?`
      );
    },
  },
  {
    prompt:
      "Try “Fit and unfit”. Both sit down after 3 minutes. How fast does the unfit heart still beat at 4 minutes?",
    asks: "Beats a minute",
    check({ run }, answer = "") {
      if (run?.name !== "fitness") return "Let the experiment “Fit and unfit” run to its end.";
      const wanted = run.curves[1]?.pulses[AFTER_A_MINUTE] ?? 0;
      return Math.abs(numberIn(answer) - wanted) <= 3 || "Read the chart at 4:00 minutes.";
    },
  },
  {
    prompt:
      "However hard you run, no heart beats faster than its limit. At what age does that limit fall to 180 beats?",
    asks: "Age in years",
    check: (_, answer = "") =>
      Math.abs(numberIn(answer) - 40) <= 1 || "Let somebody sprint, and move the slider for age.",
  },
  {
    prompt: "A heart beats 70 times a minute. How many times does it beat in a whole day?",
    asks: "Beats a day",
    check: (_, answer = "") =>
      Math.abs(numberIn(answer) / 100_800 - 1) < 0.01 ||
      "How many minutes has an hour, and how many hours has a day?",
  },
  {
    prompt: "Pump 15 litres of blood a minute or more, with fewer than 130 beats.",
    check({ pulse, litres }) {
      if (litres < 15) return `This heart pumps ${litres.toFixed(1)} litres a minute.`;
      return pulse < 130 || `It needs ${Math.round(pulse)} beats for it. Whose beats are larger?`;
    },
  },
];
