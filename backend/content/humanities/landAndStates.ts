import type { VisualSpec } from "../../../src/questions/types.ts";
import type { Level, MadeQuestion, Random } from "../types.ts";
import {
  askFact,
  type Claim,
  type Fact,
  type Lesson,
  matchFacts,
  type Reasoned,
  sortInto,
  trueOrFalse,
} from "./facts.ts";

/** The land of a country: its mountains, rivers and neighbours. */
interface Land {
  claims: readonly Claim[];
  /** "the Thar Desert", "a hot, dry land of sand". */
  places: readonly (readonly [name: string, is: string])[];
  lesson: Pick<Lesson, "concept" | "visual">;
}

/** "The Great Plains are a huge, flat land." */
function placeFact([name, is]: Land["places"][number]): Fact {
  const verb = /^the .*s$/.test(name) ? "are" : "is";
  return [name, is, `${name.replace(/^the /, "The ")} ${verb} ${is}.`];
}

export function landOf({ claims, places: named, lesson: own }: Land) {
  const places = named.map(placeFact);
  const lesson: Lesson = {
    hint: "Picture the map. What lies in the north, and what lies at the sea?",
    method: "Picture the map, with north at the top.",
    rule: "Mountains, rivers and seas give a country its shape.",
    ruleId: "land-gives-shape",
    ...own,
  };
  return (level: Level, random: Random): MadeQuestion => {
    if (level === 0) return trueOrFalse(claims, lesson, random);
    if (level === 1) return askFact(places, 0, (is) => `Which of these is ${is}?`, lesson, random);
    return matchFacts("Match each place with what it is.", places, 4, lesson, random);
  };
}

/** The states of a country, by the part that they lie in and with their capitals. */
export interface States {
  /** Where a state lies → states. */
  parts: Readonly<Record<string, string>>;
  /** "Texas = Austin", one a line. */
  capitals: string;
  visual: VisualSpec;
}

export function statesOf({ parts, capitals, visual }: States) {
  const lesson: Lesson = {
    hint: "Which states touch the one that you live in? Go on from there.",
    method: "Start from the states that you know.",
    rule: "Every state has a capital, where its own government works.",
    ruleId: "states-have-capitals",
    concept: "A large country shares the work: some laws are made for all, others by each state.",
    visual,
  };
  const groups = Object.fromEntries(
    Object.entries(parts).map(([part, states]): [string, Reasoned[]] => [
      part,
      states.split(", ").map((state) => [state, `${state} lies in the ${part}.`]),
    ]),
  );
  const facts = capitals
    .trim()
    .split("\n")
    .map((line): Fact => {
      const [state = "", capital = ""] = line.trim().split(" = ");
      return [state, capital, `${capital} is the capital of ${state}.`];
    });
  return (level: Level, random: Random): MadeQuestion => {
    if (level === 0) {
      return sortInto("In which part of the country is each state?", groups, 5, lesson, random);
    }
    if (level === 1) {
      return askFact(facts, 1, (state) => `What is the capital of ${state}?`, lesson, random);
    }
    return matchFacts("Match each state with its capital.", facts, 4, lesson, random);
  };
}
