import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import type { VisualSpec } from "../../../../src/questions/types.ts";
import { choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, fillTable, gap, putInOrder, type Rule } from "../numberTools/makers.ts";
import { child, count, type Thing } from "../numberTools/words.ts";
import { amPm, digital, HOUR, lasting, MINUTE } from "./timeWords.ts";

const ADD_TWELVE: Rule = {
  ruleId: "24-hour-clock",
  rule: "After midday, add 12 to the hour to get the 24-hour time.",
  concept:
    "A day has 24 hours. The 24-hour clock keeps counting after 12 instead of starting again.",
};

function twentyFourHourClock(level: Level, random: Random): MadeQuestion {
  const hour = randInt(13, 22, random);
  const minute = 5 * randInt(1, 11, random);
  const time = 60 * hour + minute;
  const teaching = taught({
    ...ADD_TWELVE,
    steps: [
      { say: `${amPm(time)} is after midday.` },
      level === 1
        ? { say: "Take 12 off the hour.", expr: `${hour} − 12`, value: hour - 12 }
        : { say: "Add 12 to the hour.", expr: `${hour - 12} + 12`, value: hour },
      { say: `So ${amPm(time)} and ${digital(time)} are the same time.` },
    ],
    visual: {
      kind: "clock",
      params: { hour, minute },
      caption: `${amPm(time)} is ${digital(time)}`,
    },
  });
  if (level === 0) {
    return choice(
      `How is ${amPm(time)} written on a 24-hour clock?`,
      digital(time),
      [
        [digital(time - 720), "That is in the morning. Afternoon hours go on after 12."],
        [digital(time - 120), "You added 10 to the hour. Add 12."],
        [digital(time + 60), "That is one hour too late. Add exactly 12."],
      ],
      random,
      { hint: "1 pm is 13:00 and 2 pm is 14:00. Keep going.", ...teaching },
    );
  }
  if (level === 1) {
    const name = child(random);
    return choice(
      `${name}'s train leaves at ${digital(time)}. What time is that on a 12-hour clock?`,
      amPm(time),
      [
        [amPm(time - 720), "13:00 and later are after midday, so they are pm."],
        [amPm(time - 600), "You took 10 off the hour. Take off 12."],
        [amPm(time + 60), "Take exactly 12 off the hour."],
      ],
      random,
      { hint: "Take 12 off the hour. Is it morning or afternoon?", ...teaching },
    );
  }
  const hours = [randInt(7, 9, random), randInt(10, 11, random), hour - 1, hour];
  const times = hours.map((h) => 60 * h + 5 * randInt(0, 11, random));
  // Half of them on each kind of clock, so that the numbers alone do not give the order away.
  const show = shuffled([amPm, amPm, digital, digital], random);
  const ordered = times.map((t, i) => show[i]!(t));
  return putInOrder(
    "Put these times of one day in order, earliest first.",
    ordered,
    ["earliest", "latest"],
    random,
    {
      hint: "Write them all as 24-hour times first.",
      ...taught({
        ...ADD_TWELVE,
        steps: [
          { say: "Write every time on the 24-hour clock." },
          { say: "Now compare the hours, then the minutes.", expr: times.map(digital).join(" < ") },
        ],
        visual: { kind: "clock", params: { hour, minute: times[3]! % 60 } },
      }),
    },
  );
}

const HOP_TO_THE_HOUR: Rule = {
  ruleId: "hop-to-the-hour",
  rule: "To find how long something takes, hop to the next full hour, then on to the end.",
  concept:
    "An hour has 60 minutes, not 100, so taking one time from the other like a number fails.",
};

const EVENTS = [
  "A film",
  "A football match",
  "A swimming lesson",
  "A train journey",
  "A school play",
  "A birthday party",
  "A bike ride",
  "A cookery class",
];

function timeGaps(level: Level, random: Random): MadeQuestion {
  if (level === 2) return timetable(random);
  const hour = randInt(9, 17, random);
  const startMinute = 5 * (level === 0 ? randInt(1, 5, random) : randInt(6, 11, random));
  const start = 60 * hour + startMinute;
  const length =
    level === 0
      ? 5 * randInt(3, 11 - startMinute / 5, random)
      : 60 - startMinute + 5 * randInt(2, 6, random) + 60 * randInt(0, 1, random);
  const end = start + length;
  const nextHour = 60 * (hour + 1);
  const steps =
    level === 0
      ? [
          { say: "Both times are in the same hour, so take away the minutes." },
          {
            say: "Find the difference.",
            expr: `${end % 60} − ${startMinute}`,
            valueText: lasting(length),
          },
        ]
      : [
          {
            say: `From ${amPm(start)} to ${amPm(nextHour)} is ${lasting(nextHour - start)}.`,
            why: "It is easy to go on from a full hour.",
          },
          { say: `From ${amPm(nextHour)} to ${amPm(end)} is ${lasting(end - nextHour)}.` },
          { say: `Together that is ${lasting(length)}.` },
        ];
  // What comes out when the times are taken away as if they were ordinary numbers.
  const asNumbers =
    100 * Math.floor(end / 60) + (end % 60) - 100 * Math.floor(start / 60) - startMinute;
  const mistakes: Mistake[] = [
    [lasting(length + 60), "That is an hour too long. Count the hours again."],
    [lasting(length + 10), "Count the minutes once more in fives."],
    [lasting(length - 10), "You stopped 10 minutes too early."],
  ];
  if (level === 1) {
    mistakes.unshift([
      asNumbers < 100
        ? count(asNumbers, MINUTE)
        : `${count(Math.floor(asNumbers / 100), HOUR)} ${count(asNumbers % 100, MINUTE)}`,
      "An hour has 60 minutes, not 100. Hop to the next full hour instead.",
    ]);
  }
  return choice(
    `${pick(EVENTS, random)} starts at ${amPm(start)} and ends at ${amPm(end)}. How long does it last?`,
    lasting(length),
    mistakes,
    random,
    {
      hint:
        level === 0
          ? "The hour stays the same. How many minutes go by?"
          : `How long is it until ${amPm(nextHour)}? And from there?`,
      ...taught({
        ...HOP_TO_THE_HOUR,
        steps,
        visual: {
          kind: "clock",
          params: { hour, minute: startMinute, plus: length },
          caption: `${lasting(length)} later it is ${amPm(end)}.`,
        },
        exam: {
          archetype: "How long between two times",
          trap: "Taking the times away like ordinary numbers.",
          check: "Start at the first time and add your answer: do you get to the end?",
          marks: 1,
        },
      }),
    },
  );
}

const STOPS = ["School", "Library", "Market", "Station", "Park", "Harbour", "Museum", "Zoo"];

/** A bus timetable in which every bus takes the same time, with three times missing. */
function timetable(random: Random): MadeQuestion {
  const stops = shuffled(STOPS, random).slice(0, 3);
  const first = randInt(5, 15, random);
  const second = randInt(16, 28, random);
  // Between 10:00 and 12:59 a time looks the same on a 12-hour and a 24-hour clock.
  const buses = [
    60 * 10 + 5 * randInt(3, 9, random),
    60 * 11 + 5 * randInt(5, 9, random),
    60 * 12 + 5 * randInt(0, 3, random),
  ];
  const time = (bus: number, stop: number) =>
    digital(buses[bus]! + (stop === 0 ? 0 : stop === 1 ? first : first + second));
  const rows = stops.map((name, stop) => [name, ...buses.map((_, bus) => time(bus, stop))]);
  const cell = (stop: number, bus: number) => gap(time(bus, stop));
  return fillTable(
    "Every bus takes the same time from stop to stop. Fill in the missing times.",
    ["Stop", "Bus 1", "Bus 2", "Bus 3"],
    [
      rows[0]!,
      [stops[1]!, time(0, 1), cell(1, 1), time(2, 1)],
      [stops[2]!, time(0, 2), cell(2, 1), cell(2, 2)],
    ],
    {
      hint: "Bus 1 has all its times. How long does it take from one stop to the next?",
      ...taught({
        ...HOP_TO_THE_HOUR,
        steps: [
          { say: `${stops[0]} to ${stops[1]} takes Bus 1 ${count(first, MINUTE)}.` },
          { say: `${stops[1]} to ${stops[2]} takes it ${count(second, MINUTE)}.` },
          {
            say: `Bus 2 leaves at ${time(1, 0)}, so it is at the ${stops[1]} stop at ${time(1, 1)} and at the ${stops[2]} stop at ${time(1, 2)}.`,
            why: "60 minutes make the next hour.",
          },
          { say: `Bus 3 is at the last stop at ${time(2, 2)}.` },
        ],
        visual: {
          kind: "clock",
          params: {
            hour: Math.floor(buses[1]! / 60),
            minute: buses[1]! % 60,
            plus: first + second,
          },
        },
      }),
    },
  );
}

const TIME_UNITS = [
  { big: HOUR, small: MINUTE, each: 60 },
  { big: MINUTE, small: ["second", "seconds"], each: 60 },
  { big: ["week", "weeks"], small: ["day", "days"], each: 7 },
  { big: ["day", "days"], small: HOUR, each: 24 },
  { big: ["year", "years"], small: ["month", "months"], each: 12 },
] as const satisfies { big: Thing; small: Thing; each: number }[];

function unitsOfTime(level: Level, random: Random): MadeQuestion {
  const { big, small, each } = pick(level === 0 ? TIME_UNITS.slice(0, 3) : TIME_UNITS, random);
  const many = randInt(2, level === 0 ? 5 : 4, random);
  const rest = level === 0 ? 0 : randInt(2, each - 1, random);
  const total = many * each + rest;
  const rule: Rule = {
    ruleId: "units-of-time",
    rule: "60 seconds make a minute, 60 minutes an hour, 24 hours a day, 7 days a week and 12 months a year.",
    concept: "Time is not counted in tens, so find out how many small units fit into one big unit.",
  };
  const visual: VisualSpec = {
    kind: "number-line",
    params: { min: 0, max: (many + 1) * each, mark: total, step: each },
    caption: `Each step is 1 ${big[0]}, or ${count(each, small)}.`,
  };
  if (level === 2) {
    const wrongRest = total % 10;
    return choice(
      `How long is ${count(total, small)} in ${big[1]} and ${small[1]}?`,
      `${count(many, big)} ${count(rest, small)}`,
      [
        [
          `${count(Math.floor(total / 10), big)} ${count(wrongRest, small)}`,
          `One ${big[0]} is ${count(each, small)}, not 10.`,
        ],
        [`${count(many - 1, big)} ${count(rest, small)}`, `One more whole ${big[0]} fits in.`],
        [
          `${count(many, big)} ${count(each - rest === rest ? rest - 1 : each - rest, small)}`,
          `How many ${small[1]} are left after ${count(many * each, small)}?`,
        ],
        [`${count(many + 1, big)} ${count(rest, small)}`, `That is one ${big[0]} too many.`],
      ],
      random,
      {
        hint: `How many times does ${each} fit into ${total}? What is left over?`,
        ...taught({
          ...rule,
          steps: [
            { say: `One ${big[0]} is ${count(each, small)}.` },
            { say: "Take out the whole ones.", expr: `${many} × ${each}`, value: many * each },
            { say: "See what is left.", expr: `${total} − ${many * each}`, value: rest },
            { say: `So it is ${count(many, big)} ${count(rest, small)}.` },
          ],
          visual,
        }),
      },
    );
  }
  const amount = rest > 0 ? `${count(many, big)} and ${count(rest, small)}` : count(many, big);
  return askNumber(
    `How many ${small[1]} are there in ${amount}?`,
    total,
    [
      [many * 10 + rest, `One ${big[0]} is not 10 ${small[1]}. How many is it?`],
      rest > 0
        ? [many * each, `You forgot the ${count(rest, small)} at the end.`]
        : [each, `That is just one ${big[0]}.`],
      [many * 100 + rest, `One ${big[0]} is not 100 ${small[1]}. How many is it?`],
      [total + each, `That is one ${big[0]} too many.`],
    ],
    level,
    random,
    {
      hint: `How many ${small[1]} make one ${big[0]}?`,
      ...taught({
        ...rule,
        steps: [
          { say: `One ${big[0]} is ${count(each, small)}.` },
          { say: "Multiply.", expr: `${many} × ${each}`, value: many * each },
          ...(rest > 0
            ? [{ say: "Add the rest.", expr: `${many * each} + ${rest}`, value: total }]
            : []),
        ],
        visual,
      }),
    },
  );
}

export const planningWithTime: Topic = {
  id: "planning-with-time",
  title: "Planning with time",
  year: 4,
  emoji: "🚌",
  intro:
    "Catch the bus, bake the cake and never miss the start of the film: plan your day in minutes.",
  skills: [
    {
      id: "24-hour-clock",
      label: "The 24-hour clock",
      year: 4,
      emoji: "🌙",
      regions: ["uk", "in"],
      needs: ["clock-minutes"],
      make: twentyFourHourClock,
    },
    {
      id: "units-of-time",
      label: "Seconds to years",
      year: 4,
      emoji: "⏳",
      make: unitsOfTime,
    },
    {
      id: "time-gaps",
      label: "How long does it take?",
      year: 4,
      emoji: "⏱️",
      needs: ["clock-minutes", "units-of-time"],
      make: timeGaps,
    },
  ],
};
