import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import type { VisualSpec } from "../../../../src/questions/types.ts";
import { choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule } from "../numberTools/makers.ts";
import { besides, child, simplest, tidy } from "../numberTools/words.ts";
import { wholeSlips } from "../shapeTools/answers.ts";

const WANTED_OVER_ALL: Rule = {
  ruleId: "probability",
  rule: "Probability = outcomes you want ÷ all outcomes, if all are equally likely.",
  concept: "0 means impossible and 1 means certain. All the probabilities together make 1.",
};

const COLOURS = ["red", "blue", "green", "yellow"];
const LOTS = ["balls", "counters", "beads", "marbles", "buttons"];

/** A fraction and, if it has one, its simpler form: "2/8 = 1/4". */
function simplified(top: number, bottom: number): string {
  const simple = simplest(top, bottom);
  return simple === `${top}/${bottom}` ? simple : `${top}/${bottom} = ${simple}`;
}

function chances(level: Level, random: Random): MadeQuestion {
  const [wanted, other] = shuffled(COLOURS, random) as [string, string];
  const lots = pick(LOTS, random);
  const one = lots.slice(0, -1);
  if (level === 0) {
    const tenths = randInt(0, 10, random);
    const rest = 10 - tenths;
    return {
      type: "number-line",
      question: `A bag holds ${tenths || "no"} ${wanted} and ${rest || "no"} ${other} ${lots}. You take one without looking. Show how likely it is to be ${wanted}.`,
      answer: tidy(tenths / 10),
      payload: { min: 0, max: 1, step: 0.1, leftLabel: "impossible", rightLabel: "certain" },
      hint: `How many of the 10 ${lots} are ${wanted}?`,
      ...taught({
        ...WANTED_OVER_ALL,
        steps: [
          {
            say: `${tenths} of 10 ${lots} are ${wanted}.`,
            expr: `${tenths} ÷ 10`,
            value: tidy(tenths / 10),
          },
          {
            say:
              tenths === 0
                ? "None is: impossible."
                : tenths === 10
                  ? "All are: certain."
                  : `It is ${tenths === 5 ? "an even chance" : tenths > 5 ? "likely" : "unlikely"}.`,
          },
        ],
        visual: {
          kind: "number-line",
          params: { min: 0, max: 1, mark: tidy(tenths / 10), step: 0.1 },
        },
      }),
    };
  }
  const want = randInt(2, 7, random);
  const rest = randInt(2, 8, random) + (level === 2 ? 1 : 0);
  const all = want + rest;
  const visual: VisualSpec = { kind: "fraction-bar", params: { parts: all, shaded: want } };
  if (level === 1) {
    return choice(
      `A bag holds ${want} ${wanted} and ${rest} ${other} ${lots}. You take one without looking. What is the probability that it is ${wanted}?`,
      simplest(want, all),
      [
        [simplest(want, rest), `Divide by all ${all} ${lots}, not just by the ${other} ones.`],
        [simplest(rest, all), `That is the probability of a ${other} ${one}.`],
        [simplest(1, all), `There is more than one ${wanted} ${one}.`],
        ["1/2", "Two colours do not make an even chance. Count them."],
      ],
      random,
      {
        hint: `How many ${lots} are there in all?`,
        ...taught({
          ...WANTED_OVER_ALL,
          steps: [
            { say: "Count them all.", expr: `${want} + ${rest}`, value: all },
            {
              say: `Put the ${wanted} ones over all.`,
              expr: simplified(want, all),
            },
          ],
          visual,
        }),
      },
    );
  }
  const hundredths = 5 * randInt(3, 17, random);
  const tries = 20 * randInt(2, 10, random);
  const expected = (tries * hundredths) / 100;
  const not = random() < 0.4;
  const p = hundredths / 100;
  if (not) {
    return askNumber(
      `The probability that it rains tomorrow is ${p}. What is the probability that it does not rain?`,
      tidy(1 - p),
      [
        [p, "That is the probability that it rains."],
        [tidy(10 - p), "All probabilities together make 1, not 10."],
        [tidy(1.1 - p), `Add ${p} and ${tidy(1.1 - p)}: that is more than 1.`],
        [tidy(0.9 - p > 0 ? 0.9 - p : 1.2 - p), "Both together must make exactly 1."],
      ],
      level,
      random,
      {
        step: 0.1,
        hint: "It rains or it does not. What do the two make together?",
        ...taught({
          ...WANTED_OVER_ALL,
          steps: [
            { say: "One of the two is certain to happen." },
            { say: "Take it from 1.", expr: `1 − ${p}`, value: tidy(1 - p) },
          ],
          visual: { kind: "number-line", params: { min: 0, max: 1, mark: p, step: 0.1 } },
        }),
      },
    );
  }
  return askNumber(
    `A spinner lands on ${wanted} with probability ${p}. ${child(random)} spins it ${tries} times. How often should it land on ${wanted}?`,
    expected,
    wholeSlips(
      [tries - expected, `That is how often it should not land on ${wanted}.`],
      [hundredths, `That would be right for 100 spins. Here there are ${tries}.`],
      [tries / 2, "It is not an even chance."],
      [tidy(tries / p), "You divided. Take that part of the spins."],
    ),
    level,
    random,
    {
      hint: `What is ${p} of ${tries}?`,
      ...taught({
        ...WANTED_OVER_ALL,
        steps: [
          {
            say: "Multiply the spins by the probability.",
            expr: `${tries} × ${p}`,
            value: expected,
          },
          {
            say: "It may come out a little different.",
            why: "Chance only evens out over many spins.",
          },
        ],
        visual: { kind: "percent-grid", params: { pct: hundredths } },
        exam: {
          archetype: "How often something is expected",
          trap: "Dividing by the probability.",
          check: "The answer must be less than the number of tries.",
          marks: 2,
          commandWord: "Work out an estimate",
          earns: ["Probability × number of tries", "The right number"],
        },
      }),
    },
  );
}

const HOBBIES = [
  ["play chess", "play tennis"],
  ["sing in the choir", "play in the band"],
  ["learn French", "learn Spanish"],
  ["run", "cycle"],
  ["swim", "dance"],
] as const;

const COUNT_ONCE: Rule = {
  ruleId: "venn-diagrams",
  rule: "Fill a Venn diagram from the middle: first those in both, then those in only one.",
  concept: "Whoever is in both sets is part of each total, so adding the totals counts them twice.",
};

function vennDiagrams(level: Level, random: Random): MadeQuestion {
  const [a, b] = pick(HOBBIES, random);
  const both = randInt(2, 8, random);
  const onlyA = randInt(3, 12, random);
  const onlyB = randInt(3, 12, random);
  const neither = randInt(1, 7, random);
  const inA = onlyA + both;
  const inB = onlyB + both;
  const all = onlyA + onlyB + both + neither;
  const visual: VisualSpec = {
    kind: "venn",
    params: { a, b, onlyA, onlyB, both, neither },
  };
  if (level === 0) {
    return askNumber(
      `In a class, ${onlyA} only ${a}, ${onlyB} only ${b}, and ${both} do both. How many ${a}?`,
      inA,
      [
        [onlyA, `The ${both} who do both ${a} as well.`],
        [onlyA + onlyB + both, "That is everybody in either circle."],
        [both, "Those are the ones who do both."],
        [inB, `That is how many ${b}.`],
      ],
      level,
      random,
      {
        hint: "Which parts of the diagram lie inside that circle?",
        ...taught({
          ...COUNT_ONCE,
          steps: [
            { say: "The circle has two parts: only, and both." },
            { say: "Add them.", expr: `${onlyA} + ${both}`, value: inA },
          ],
          visual,
        }),
      },
    );
  }
  if (level === 1) {
    return askNumber(
      `Of ${all} students, ${inA} ${a} and ${inB} ${b}. ${both} do both. How many do neither?`,
      neither,
      wholeSlips(
        [
          Math.abs(all - inA - inB),
          `The ${both} who do both are in each number. You counted them twice.`,
        ],
        [onlyA + onlyB + both, "Those do at least one of the two."],
        [all - inA, `Some of these ${b}.`],
        [both, "Those do both."],
      ),
      level,
      random,
      {
        hint: "How many are in at least one circle? Count those in both only once.",
        ...taught({
          ...COUNT_ONCE,
          steps: [
            { say: `Those who only ${a}.`, expr: `${inA} − ${both}`, value: onlyA },
            { say: `Those who only ${b}.`, expr: `${inB} − ${both}`, value: onlyB },
            {
              say: "Take all three parts from the total.",
              expr: `${all} − ${onlyA} − ${onlyB} − ${both}`,
              value: neither,
            },
          ],
          visual,
          exam: {
            archetype: "Numbers in overlapping groups",
            trap: "Counting those in both groups twice.",
            check: "Do the four parts add up to everybody?",
            marks: 3,
            earns: ["The middle filled in first", "The two “only” parts", "The answer"],
          },
        }),
      },
    );
  }
  return choice(
    `Of ${all} students, ${inA} ${a} and ${inB} ${b}. ${both} do both. One of those who ${a} is chosen. What is the probability that this student also ${third(b)}?`,
    simplest(both, inA),
    [
      [simplest(both, all), `Choose only from the ${inA} who ${a}.`],
      [simplest(both, inB), `You chose from those who ${b}.`],
      [simplest(inB, all), `That is for any student. Here only those who ${a} count.`],
      [simplest(both, onlyA), `The ${both} belong to those who ${a}, too.`],
    ],
    random,
    {
      hint: `How many students ${a}? Only they count here.`,
      ...taught({
        ...COUNT_ONCE,
        steps: [
          { say: `Look only at the ${inA} who ${a}.` },
          { say: `${both} of them do both.`, expr: simplified(both, inA) },
        ],
        visual,
      }),
    },
  );
}

/** "play chess" as it is said of one student: "plays chess". */
function third(does: string): string {
  const [verb, ...rest] = does.split(" ") as [string, ...string[]];
  return [`${verb}s`, ...rest].join(" ");
}

const MULTIPLY_ALONG: Rule = {
  ruleId: "combined-events",
  rule: "On a tree diagram, multiply along the branches and add between them.",
  concept:
    "Only a part of the first outcomes goes on to the second, and a part of a part is a product.",
};

const product = (a: readonly [number, number], b: readonly [number, number]) =>
  [a[0] * b[0], a[1] * b[1]] as const;
const written = ([top, bottom]: readonly [number, number]) => simplest(top, bottom);

function combinedEvents(level: Level, random: Random): MadeQuestion {
  const [wanted, other] = shuffled(COLOURS, random) as [string, string];
  const lots = pick(LOTS, random);
  const want = randInt(2, 6, random);
  const rest = randInt(2, 6, random) + (level === 0 ? 1 : 0);
  const all = want + rest;
  const exam = {
    archetype: "Two events, one after the other",
    trap: "Leaving the second fraction as it was when nothing is put back.",
    check: "Two things together are less likely than one alone.",
    marks: 3,
    commandWord: "Work out",
    earns: ["The two probabilities", "Multiplying along the branch", "The simplest form"],
  };
  // Only what is put back can come up again.
  const second = level === 0 ? all : all - 1;
  const visual: VisualSpec = {
    kind: "area-rect",
    params: { base: all, height: second },
    caption: `All the pairs that can come up: ${all} × ${second}`,
  };
  if (level === 0) {
    const answer = product([want, all], [want, all]);
    return choice(
      `A bag holds ${want} ${wanted} and ${rest} ${other} ${lots}. You take one, put it back, and take another. What is the probability that both are ${wanted}?`,
      written(answer),
      [
        [simplest(2 * want, all), "You added. Two in a row is less likely than one, so multiply."],
        [simplest(want, all), "That is the probability for the first one alone."],
        [
          written(product([want, all], [want - 1, all - 1])),
          "The first one was put back, so nothing changes.",
        ],
        [written(product([rest, all], [rest, all])), `That is for two ${other} ones.`],
        ...besides(want * want, all * all).map(
          (wrong): Mistake => [wrong, "The bottom is right. Multiply the tops again."],
        ),
      ],
      random,
      {
        hint: "Is it more or less likely than getting one?",
        ...taught({
          ...MULTIPLY_ALONG,
          steps: [
            { say: "Each time the probability is the same.", expr: `${want}/${all}` },
            {
              say: "Multiply.",
              expr: `${want}/${all} × ${want}/${all}`,
              valueText: written(answer),
            },
          ],
          visual,
          exam,
        }),
      },
    );
  }
  const same = product([want, all], [want - 1, all - 1]);
  if (level === 1) {
    return choice(
      `A bag holds ${want} ${wanted} and ${rest} ${other} ${lots}. You take two, one after the other, and keep both. What is the probability that both are ${wanted}?`,
      written(same),
      [
        [
          written(product([want, all], [want, all])),
          "After the first one, there is one less in the bag.",
        ],
        [
          written(product([want, all], [want - 1, all])),
          "There is one less in the bag altogether as well.",
        ],
        [simplest(want, all), "That is the probability for the first one alone."],
        [written(product([want, all], [want, all - 1])), `There is also one fewer ${wanted} one.`],
      ],
      random,
      {
        hint: "What is left in the bag after the first one?",
        ...taught({
          ...MULTIPLY_ALONG,
          steps: [
            { say: "First one.", expr: `${want}/${all}` },
            { say: "Second one: both numbers are 1 less.", expr: `${want - 1}/${all - 1}` },
            {
              say: "Multiply.",
              expr: `${want}/${all} × ${want - 1}/${all - 1}`,
              valueText: written(same),
            },
          ],
          visual,
          exam,
        }),
      },
    );
  }
  const mixed = [2 * want * rest, all * (all - 1)] as const;
  return choice(
    `A bag holds ${want} ${wanted} and ${rest} ${other} ${lots}. You take two, one after the other, and keep both. What is the probability of one of each colour?`,
    written(mixed),
    [
      [
        simplest(want * rest, all * (all - 1)),
        `That is ${wanted} first. It can also be ${other} first.`,
      ],
      [simplest(2 * want * rest, all * all), "After the first one, there is one less in the bag."],
      [written(same), `That is for two ${wanted} ones.`],
      ["1/2", "The ways are not equally likely. Draw the tree."],
    ],
    random,
    {
      hint: "In which two orders can it happen?",
      ...taught({
        ...MULTIPLY_ALONG,
        steps: [
          {
            say: `${capitalise(wanted)}, then ${other}.`,
            expr: `${want}/${all} × ${rest}/${all - 1}`,
          },
          {
            say: `${capitalise(other)}, then ${wanted}.`,
            expr: `${rest}/${all} × ${want}/${all - 1}`,
          },
          {
            say: "Add the two branches.",
            expr: `2 × ${want * rest}/${all * (all - 1)}`,
            valueText: written(mixed),
          },
        ],
        visual,
        exam,
      }),
    },
  );
}

export const probability: Topic = {
  id: "probability",
  title: "Probability",
  year: 8,
  emoji: "🎲",
  intro: "Will it rain, will the dice help you? Put a number on luck.",
  skills: [
    { id: "chances", label: "How likely is it?", year: 7, emoji: "🎲", make: chances },
    {
      id: "venn-diagrams",
      label: "Venn diagrams",
      year: 8,
      emoji: "⭕",
      needs: ["chances"],
      make: vennDiagrams,
    },
    {
      id: "combined-events",
      label: "Probability of two events in a row",
      year: 10,
      tier: "both",
      emoji: "🌳",
      needs: ["chances"],
      make: combinedEvents,
    },
  ],
};
