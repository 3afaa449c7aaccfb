import type { SpaceTask } from "../frame/tasks.ts";
import { EXPERIMENTS, type ExperimentName, type Slices } from "./experiments.ts";
import { readChance, type Tally } from "./tally.ts";

interface ChanceState {
  name: ExperimentName;
  tally: Tally;
  slices: Slices;
}

const share = (slices: Slices, colour: number) =>
  (slices[colour] ?? 0) / slices.reduce((all, n) => all + n, 0);

/** Whether the answer is a chance; two decimal places are near enough. */
function isChance(answer: string, wanted: number, hint: string): true | string {
  const chance = readChance(answer);
  if (chance === null) return "Write a chance: 1/4, 0.25 or 25%.";
  return Math.abs(chance - wanted) < 0.0051 || hint;
}

export const TASKS: readonly SpaceTask<ChanceState>[] = [
  {
    prompt: "Throw the coin 100 times or more. Does one side win, or do they stay close?",
    check: ({ name, tally }) => {
      if (name !== "coin") return "Pick the coin first.";
      return tally.total >= 100 || `That makes ${tally.total} so far.`;
    },
  },
  {
    prompt:
      "Build a spinner that stops on red in half of all spins, and on other colours in the other half.",
    check: ({ name, slices }) => {
      if (name !== "spinner") return "Pick the spinner first.";
      return share(slices, 0) === 0.5 || "Red has not one half of the slices.";
    },
  },
  {
    prompt: "A coin remembers nothing, and yet: catch the same side 8 times in a row.",
    check: ({ name, tally }) => {
      if (name !== "coin") return "Pick the coin first.";
      return (
        tally.longestRun >= 8 ||
        `The longest run so far is ${tally.longestRun}. More throws, more luck.`
      );
    },
  },
  {
    prompt:
      "Build a spinner with red and blue only, on which blue comes three times as often as red.",
    check: ({ name, slices: [red = 0, blue = 0, ...others] }) => {
      if (name !== "spinner") return "Pick the spinner first.";
      if (others.some((n) => n > 0)) return "There are other colours on it.";
      return (red > 0 && blue === 3 * red) || "Blue needs three slices for each slice of red.";
    },
  },
  {
    prompt:
      "Throw one dice until each number has its theory, to within 1%. Few throws won't do: how many does it take?",
    check: ({ name, tally: { counts, total } }) => {
      if (name !== "die") return "Pick the single dice first.";
      if (total < 100) return "A few throws are luck. Go on.";
      const off = counts.filter((n) => Math.abs(n / total - 1 / 6) > 0.01).length;
      return off === 0 || `${off} of the 6 numbers ${off === 1 ? "is" : "are"} still further off.`;
    },
  },
  {
    prompt:
      "You throw two dice 3600 times. How often do you expect a total of 7? Work it out, then try it.",
    asks: "How often",
    check: (_, answer = "") =>
      Number(answer.replace(/[\s,]/g, "")) === 600 ||
      "Of all 36 ways in which two dice can fall, how many make 7? 1 and 6, 2 and 5 …",
  },
  {
    prompt: "Three coins are thrown. What is the chance of three heads?",
    asks: "Chance, such as 1/4",
    check: (_, answer = "") =>
      isChance(
        answer,
        EXPERIMENTS.coins.chances[0] as number,
        "Each coin halves the chance of the one before.",
      ),
  },
  {
    prompt: "Build a spinner with these chances: red 1/2, blue 1/4, yellow 1/8 and green 1/8.",
    check: ({ name, slices }) => {
      if (name !== "spinner") return "Pick the spinner first.";
      const isRight = [1 / 2, 1 / 4, 1 / 8, 1 / 8].every(
        (part, colour) => share(slices, colour) === part,
      );
      return isRight || "Not yet. With 8 slices in all, how many are a half of them?";
    },
  },
  {
    prompt: "At a stall you win when two dice make 10 or more. What is your chance?",
    asks: "Chance, such as 1/4",
    check: (_, answer = "") =>
      isChance(answer, 1 / 6, "Count the ways to make 10, 11 and 12, out of 36."),
  },
];
