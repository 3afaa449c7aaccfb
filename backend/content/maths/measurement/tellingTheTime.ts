import { pick, randInt } from "../../../../src/core/random.ts";
import type { VisualSpec } from "../../../../src/questions/types.ts";
import { taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { byLevel, type Rule } from "../numberTools/makers.ts";
import { count } from "../numberTools/words.ts";
import { askPicture, type Extras, line, type Picture, text } from "../shapeTools/pictures.ts";
import { MINUTE, next, spoken, twoDigits } from "./timeWords.ts";

function clockPicture(hour: number, minute: number): Picture {
  const at = (turn: number, length: number) =>
    [
      Math.round(85 + length * Math.sin(2 * Math.PI * turn)),
      Math.round(85 - length * Math.cos(2 * Math.PI * turn)),
    ] as const;
  return {
    w: 170,
    h: 170,
    draw: [
      { t: "circle", cx: 85, cy: 85, r: 80, fill: "#ffffff", w: 3 },
      ...Array.from({ length: 12 }, (_, i) => {
        const [x, y] = at((i + 1) / 12, 66);
        return text(i + 1, [x, y + 5], 14);
      }),
      line([85, 85], at((hour + minute / 60) / 12, 36), 6),
      { ...line([85, 85], at(minute / 60, 54), 3), stroke: "#1d4ed8" },
      { t: "circle", cx: 85, cy: 85, r: 4, fill: "#1e293b" },
    ],
  };
}

function clockFace(hour: number, minute: number): VisualSpec {
  return { kind: "clock", params: { hour, minute }, caption: spoken(hour, minute) };
}

const CLOCK_HANDS: Rule = {
  ruleId: "clock-hands",
  rule: "The short hand tells the hour. The long hand tells the minutes.",
  concept:
    "While the long hand goes all the way round, the short hand creeps from one number to the next.",
};

const DAILY = [
  "The show starts",
  "The train arrives",
  "The film starts",
  "The game starts",
  "The party begins",
  "Swimming ends",
  "The bus leaves",
  "The music lesson ends",
];

function setClock(
  hour: number,
  minute: number,
  minuteStep: number,
  random: Random,
  extras: Extras,
): MadeQuestion {
  return {
    type: "clock",
    question: `${pick(DAILY, random)} at ${spoken(hour, minute)}. Set the clock.`,
    answer: `${hour}:${twoDigits(minute)}`,
    payload: { minuteStep },
    ...extras,
  };
}

function hoursOnTheClock(level: Level, random: Random): MadeQuestion {
  const hour = randInt(1, 12, random);
  const minute = byLevel(level, 0, 30, pick([0, 30], random));
  const teaching = taught({
    ...CLOCK_HANDS,
    steps: [
      ...(minute === 0
        ? [
            { say: "The long hand points straight up to 12.", why: "That means o'clock." },
            { say: `The short hand points to ${hour}.` },
          ]
        : [
            { say: "The long hand points straight down to 6.", why: "It is half way round." },
            { say: `The short hand is half way between ${hour} and ${next(hour)}.` },
          ]),
      { say: `It is ${spoken(hour, minute)}.` },
    ],
    visual: clockFace(hour, minute),
  });
  if (level < 2) {
    return setClock(hour, minute, 30, random, {
      hint:
        minute === 0
          ? "At o'clock the long hand points straight up."
          : "At half past the long hand points straight down.",
      ...teaching,
    });
  }
  return askPicture(
    "What time does the clock show?",
    clockPicture(hour, minute),
    spoken(hour, minute),
    [
      minute === 0
        ? [spoken(hour, 30), "The long hand points up to 12, so it is o'clock."]
        : [spoken(next(hour), 30), `The short hand has not reached ${next(hour)} yet.`],
      minute === 0
        ? [spoken(12, 0), "The short hand tells the hour, not the long one."]
        : [spoken(6, 0), "The long hand points to 6. The short hand tells the hour."],
      minute === 0
        ? [spoken(next(hour), 0), `Look at the short hand again: it points to ${hour}.`]
        : [spoken(hour, 0), "The long hand points down to 6, so it is half past."],
      [spoken(next(next(hour)), minute), "Look at the short hand again."],
    ],
    random,
    { hint: "Look at the long hand first. Does it point up or down?", ...teaching },
  );
}

function minutesOnTheClock(level: Level, random: Random): MadeQuestion {
  const hour = randInt(1, 12, random);
  const minute = byLevel(
    level,
    pick([15, 45], random),
    5 * pick([1, 2, 4, 5, 7, 8, 10, 11], random),
    5 * pick([1, 2, 4, 5, 7, 8, 10, 11], random),
  );
  const past = minute < 30;
  const teaching = taught({
    ...CLOCK_HANDS,
    steps: [
      past
        ? { say: `It is past ${hour}, so the long hand is on the right side.` }
        : { say: `It is before ${next(hour)}, so the long hand is on the left side.` },
      {
        say: `Count in fives ${past ? "on from" : "back from"} 12.`,
        expr: `${(past ? minute : 60 - minute) / 5} × 5`,
        value: past ? minute : 60 - minute,
      },
      {
        say: `The short hand is ${past ? `just after ${hour}` : `nearly at ${next(hour)}`}.`,
        why: "It moves on slowly all through the hour.",
      },
      { say: `It is ${spoken(hour, minute)}.` },
    ],
    visual: clockFace(hour, minute),
  });
  if (level < 2) {
    return setClock(hour, minute, 5, random, {
      hint: past
        ? "“Past” times are on the right half of the clock."
        : `“To” times are on the left half. The hour is not ${next(hour)} yet.`,
      ...teaching,
    });
  }
  return askPicture(
    "What time does the clock show?",
    clockPicture(hour, minute),
    spoken(hour, minute),
    [
      past
        ? [spoken(next(hour), minute), `The short hand has passed ${hour}, not ${next(hour)}.`]
        : [spoken(next(hour), minute), `The short hand is nearly at ${next(hour)}, not past it.`],
      [spoken(minute / 5, (hour * 5) % 60), "You swapped the hands. The short one tells the hour."],
      [
        `${count(past ? minute / 5 : 12 - minute / 5, MINUTE)} ${past ? `past ${hour}` : `to ${next(hour)}`}`,
        "Each number on the clock stands for 5 minutes.",
      ],
      [spoken(hour, 60 - minute), "Is the long hand on the “past” side or on the “to” side?"],
    ],
    random,
    { hint: "Look at the long hand and count in fives from 12.", ...teaching },
  );
}

export const tellingTheTime: Topic = {
  id: "telling-the-time",
  title: "Telling the time",
  year: 2,
  emoji: "🕒",
  intro: "Two hands and twelve numbers tell you when the fun begins. Learn to read them.",
  skills: [
    {
      id: "clock-hours",
      label: "O'clock and half past",
      year: 1,
      emoji: "🕐",
      make: hoursOnTheClock,
    },
    {
      id: "clock-minutes",
      label: "Quarters and minutes",
      year: 2,
      emoji: "🕓",
      needs: ["clock-hours"],
      make: minutesOnTheClock,
    },
  ],
};
