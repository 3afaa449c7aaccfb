import { pick, randInt } from "../../../src/core/random.ts";
import type { RegionId } from "../../../src/core/region.ts";
import { choice, type Mistake, taught } from "../make.ts";
import { amPm, digital, lasting } from "../maths/measurement/timeWords.ts";
import { HOMES } from "../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../types.ts";

const HOUR = 60;

interface HomeCity {
  name: string;
  /** Minutes ahead of the home city, and about how many hours the flight takes. */
  others: readonly (readonly [city: string, ahead: number, inTheAir: number])[];
  write: (minutes: number) => string;
  concept: string;
}

const HOME_CITIES: Record<RegionId, HomeCity> = {
  uk: {
    name: "London",
    others: [
      ["New York", -5 * HOUR, 8],
      ["Rio de Janeiro", -3 * HOUR, 12],
      ["Chicago", -6 * HOUR, 9],
      ["Los Angeles", -8 * HOUR, 11],
      ["Cairo", 2 * HOUR, 5],
      ["Dubai", 4 * HOUR, 7],
      ["Beijing", 8 * HOUR, 11],
      ["Tokyo", 9 * HOUR, 14],
      ["Nairobi", 3 * HOUR, 9],
    ],
    write: digital,
    concept:
      "The Earth turns towards the east. When the sun is high in London, it has already set in Tokyo, and New York is having breakfast.",
  },
  us: {
    name: "New York",
    others: [
      ["Chicago", -1 * HOUR, 3],
      ["Denver", -2 * HOUR, 4],
      ["Los Angeles", -3 * HOUR, 6],
      ["Anchorage", -4 * HOUR, 8],
      ["London", 5 * HOUR, 7],
      ["Paris", 6 * HOUR, 7],
      ["Athens", 7 * HOUR, 10],
    ],
    write: amPm,
    concept:
      "The Earth turns towards the east. When New York is having lunch, California is still having breakfast, and in London it is getting dark.",
  },
  in: {
    name: "New Delhi",
    others: [
      ["Dubai", -1.5 * HOUR, 4],
      ["Nairobi", -2.5 * HOUR, 8],
      ["Dhaka", 0.5 * HOUR, 2],
      ["Bangkok", 1.5 * HOUR, 4],
      ["Singapore", 2.5 * HOUR, 6],
      ["Tokyo", 3.5 * HOUR, 8],
    ],
    write: digital,
    concept:
      "The Earth turns towards the east. All of India keeps one time, which lies half-way between two of the world's zones.",
  },
};

export function timeZones(level: Level, random: Random, { region } = HOMES.uk): MadeQuestion {
  const { name: home, others, write, concept } = HOME_CITIES[region];
  const [city, ahead, inTheAir] = pick(
    others.filter(([, minutes]) => level > 0 || minutes > 0),
    random,
  );
  const show = (minutes: number) => write(minutes + 24 * HOUR);
  const isAhead = ahead > 0;
  const difference = lasting(Math.abs(ahead));
  const gap = `${difference} ${isAhead ? "ahead of" : "behind"} ${home}`;
  const start = (level === 0 ? randInt(6, 13, random) : randInt(8, 20, random)) * HOUR;
  const landing = level === 2 ? start + inTheAir * HOUR : start;
  const answer = landing + ahead;
  const mistakes: Mistake[] = [
    [
      show(landing - ahead),
      `${city} is ${isAhead ? "ahead, so add" : "behind, so take away"} the difference.`,
    ],
    ...(level === 2
      ? ([
          [show(landing), `This is the time in ${home} when the plane lands.`],
          [show(start + ahead), `This is the time in ${city} when the plane takes off.`],
        ] as const)
      : ([
          [show(start), `That is the time in ${home}.`],
          [show(answer + HOUR), "Nearly. Count the hours one at a time."],
        ] as const)),
    [show(answer - HOUR), "Nearly. Count the hours one at a time."],
  ];
  return choice(
    level === 2
      ? `${city} is ${gap}. A plane leaves ${home} at ${show(start)} and flies for ${inTheAir} hours. What time is it in ${city} when it lands?`
      : `${city} is ${gap}. It is ${show(start)} in ${home}. What time is it in ${city}?`,
    show(answer),
    mistakes,
    random,
    {
      hint: "Places to the east see the sun earlier, so their clocks are ahead.",
      ...taught({
        steps: [
          ...(level === 2
            ? [
                {
                  say: `Find the time in ${home} at the end of the flight.`,
                  expr: `${show(start)} + ${inTheAir} h`,
                  value: show(landing),
                },
              ]
            : []),
          {
            say: `${city} is ${isAhead ? "ahead: add" : "behind: take away"} the difference. At midnight a new day begins.`,
            expr: `${show(landing)} ${isAhead ? "+" : "−"} ${difference}`,
            value: show(answer),
          },
        ],
        rule: "Going east, add the hours. Going west, take them away.",
        ruleId: "east-add-west-take-away",
        concept,
        visual: {
          kind: "clock",
          params: {
            hour: (landing / HOUR) % 24,
            minute: 0,
            plus: ahead,
            label: `${home}, and the other city`,
          },
          caption: `${show(landing)} in ${home} is ${show(answer)} in ${city}.`,
        },
      }),
    },
  );
}
