import type { SpaceTask } from "../frame/tasks.ts";
import { arcOf, type Body, PLANETS, timeOf } from "./orbits.ts";

interface SkyState {
  /** Counted from the start of 2000. */
  day: number;
  /** The day on which the space was opened. */
  today: number;
  isRunning: boolean;
  isTrue: boolean;
  chosen: string;
  own: Body | null;
}

const [MERCURY, VENUS, EARTH, MARS, JUPITER, SATURN] = PLANETS as [
  Body,
  Body,
  Body,
  Body,
  Body,
  Body,
];

/** Asks to stop the time when planets stand within so many degrees, on another day than today. */
const gather =
  (planets: readonly Body[], degrees: number) =>
  ({ day, today, isRunning }: SkyState): true | string => {
    if (isRunning) return "Pause the time first.";
    const arc = arcOf(planets, day);
    if (arc > degrees) return `They are ${Math.ceil(arc)}° apart, seen from the Sun.`;
    return Math.abs(day - today) > 60 || "They stand so these days. Find another time.";
  };

const isAbout = (answer: string, low: number, high: number) => {
  const number = Number(answer.replace(",", "."));
  return answer !== "" && number >= low && number <= high;
};

export const TASKS: readonly SpaceTask<SkyState>[] = [
  {
    prompt: "Let the time run. Which planet is the fastest? Press it.",
    check: ({ chosen }) => chosen === MERCURY.name || `${chosen} is slower than another one.`,
  },
  {
    prompt:
      "The planets are really much further apart. Show true distances and press Neptune. Where is the Earth now?",
    check({ isTrue, chosen }) {
      if (!isTrue) return "The distances are still drawn alike.";
      return chosen === "Neptune" || "Now press Neptune, in the picture or in the table.";
    },
  },
  {
    prompt:
      "Turn the planets back to July 1969, when people first stood on the Moon. Pull a slow planet to go far, a fast one to go gently.",
    check({ day }) {
      const date = new Date(timeOf(day));
      const months = (date.getFullYear() - 1969) * 12 + date.getMonth() - 6;
      if (months === 0) return true;
      return months > 0 ? "That is too late. Pull them backwards." : "That is too early.";
    },
  },
  {
    prompt:
      "Probes fly to Mars when it is near: in line with the Earth, on the same side of the Sun. Pause at such a time.",
    check: gather([EARTH, MARS], 8),
  },
  {
    prompt: "You are 12 years old. How many years old would you be in years of Mercury?",
    asks: "Years of Mercury",
    check: (_, answer = "") =>
      isAbout(answer, 49, 50) || "How often does a year of Mercury fit into one of ours?",
  },
  {
    prompt: "Add a planet of your own, and give it a year that lasts exactly 8 of ours.",
    check({ own }) {
      if (!own) return "There is no planet of your own yet.";
      return Math.abs(own.year - 8) < 0.05 || `Its year lasts ${own.year.toFixed(1)} of ours.`;
    },
  },
  {
    prompt:
      "Add a comet of your own that comes closer to the Sun than Mercury and flies out further than Saturn.",
    check({ own }) {
      if (!own) return "There is no comet yet: add it below.";
      if (own.distance * (1 - own.stretch) >= MERCURY.distance * (1 - MERCURY.stretch))
        return "It does not come close enough to the Sun.";
      return (
        own.distance * (1 + own.stretch) > SATURN.distance * (1 + SATURN.stretch) ||
        "It turns back before Saturn's path."
      );
    },
  },
  {
    prompt:
      "Jupiter and Saturn meet every 20 years. Pause when both stand in line, on the same side of the Sun.",
    check: gather([JUPITER, SATURN], 3),
  },
  {
    prompt:
      "A world is found 36 times as far from the Sun as the Earth. How many of our years does one of its years last?",
    asks: "Years",
    check: (_, answer = "") =>
      isAbout(answer, 215.5, 216.5) ||
      "Look at D³ and Y² in the table. What do they have to do with each other?",
  },
  {
    prompt:
      "Gather Mercury, Venus, Earth and Mars in one quarter of the sky round the Sun, and pause there.",
    check: gather([MERCURY, VENUS, EARTH, MARS], 90),
  },
];
