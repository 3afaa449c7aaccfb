import type { SpaceTask } from "../frame/tasks.ts";

export interface Tone {
  hertz: number;
  isOn: boolean;
}

/** What can be heard. */
interface Heard {
  tones: readonly [Tone, Tone];
  /** The keys that were struck last, the latest at the end. */
  keys: readonly string[];
  /** The hertz that the child is to find out; null before the tone was heard. */
  mystery: number | null;
}

const one = (check: (hertz: number) => true | string) => (heard: Heard) => {
  const [{ hertz, isOn }] = heard.tones;
  return isOn ? check(hertz) : "Tone 1 is silent.";
};

/** Both tones, the lower one first. */
const two = (check: (low: number, high: number) => true | string) => (heard: Heard) => {
  const [a, b] = heard.tones;
  if (!a.isOn || !b.isOn) return "Let tone 1 and tone 2 sound together.";
  return check(Math.min(a.hertz, b.hertz), Math.max(a.hertz, b.hertz));
};

const ratio = (wanted: number) =>
  two((low, high) => {
    if (Math.abs(high / low / wanted - 1) < 0.004) return true;
    return `${high} ÷ ${low} is ${(high / low).toFixed(2)}.`;
  });

export const TASKS: readonly SpaceTask<Heard>[] = [
  {
    prompt: "Orchestras tune to an A of 440 hertz. Let tone 1 sound with it.",
    check: one((hertz) => hertz === 440 || `It swings ${hertz} times a second.`),
  },
  {
    prompt:
      "Strike the lowest C on the keys, then the highest. Count the waves on the screen: how do they differ?",
    check: ({ keys }) =>
      keys.slice(-2).join() === "low C,high C" ||
      "The last two keys must be the lowest C and the highest C.",
  },
  {
    prompt: "Make a tone whose waves last exactly 4 thousandths of a second each.",
    check: one(
      (hertz) => hertz === 250 || `Now ${hertz} waves fit into a second. How many would of 4 ms?`,
    ),
  },
  {
    prompt: "An octave: let both tones sound, one with twice as many hertz as the other.",
    check: ratio(2),
  },
  {
    prompt: "Make a tone whose waves are one metre long in the air.",
    check: one(
      (hertz) =>
        Math.abs(hertz - 343) <= 2 ||
        (hertz > 343 ? "Its waves are too short." : "Its waves are too long."),
    ),
  },
  {
    prompt: "A fifth: let both tones sound, with hertz that are as 3 to 2.",
    check: ratio(1.5),
  },
  {
    prompt:
      "Two tones that are nearly the same beat: they grow loud and soft. Let them beat 4 times a second.",
    check: two(
      (low, high) =>
        high - low === 4 ||
        (high - low > 20 ? "They are too far apart to beat." : "Listen: is that four a second?"),
    ),
  },
  {
    prompt:
      "Play the mystery tone. Find its hertz with tone 1: count waves on the screen, or listen until both sound the same.",
    check(heard) {
      const { mystery } = heard;
      if (mystery === null) return "You have not heard the mystery tone yet.";
      return one((hertz) => {
        if (Math.abs(hertz - mystery) <= 3) return true;
        return Math.abs(hertz - mystery) < 25 ? "Very near!" : "Tone 1 is not the same yet.";
      })(heard);
    },
  },
];
