import { HERO_POWER_BY_ID } from "../../src/town/data/heroes.ts";
import type { VillainWeek } from "../content/heroes/villains/parseWeeks.ts";
import { WEEKS } from "../content/heroes/villains/weeks.ts";
import { badRequest } from "../core/http.ts";
import type { Call } from "../core/router.ts";
import { type Child, sharedRecords } from "../core/store.ts";
import { DAY_MS, dayOf, recordsBy } from "../learner/days.ts";
import { earnStudyPoints } from "../rewards/studyPoints.ts";
import { hero } from "./hero.ts";

/** For a clue. Two siblings who solve a little more than half of all clues save a city. */
const POINTS = 3;
const CLUES_EACH = 10;
/** Last week goes on where it is still Sunday, and for what arrives late; elsewhere the next has begun. */
const WEEKS_KEPT = 3;
const WEEK_MS = 7 * DAY_MS;
/** The first week's Monday. */
const FIRST = Date.UTC(2026, 0, 5);

type Caller = Pick<Call, "store" | "region" | "child" | "now">;

interface Shield {
  monday: string;
  target: number;
  solves: number;
  players: number;
  /** Power → clues solved by those who had chosen it. */
  squads: Record<string, number>;
}

const shields = sharedRecords("heroWeeks", (): Shield[] => []);

/** How many weeks after the first one it is, on the child's own clocks. */
const weekOf = (child: Child, time: number) =>
  Math.floor((Date.parse(dayOf(child, time)) - FIRST) / WEEK_MS);

const mondayOf = (child: Child, time: number) =>
  new Date(FIRST + weekOf(child, time) * WEEK_MS).toISOString().slice(0, 10);

const solvedClues = recordsBy("monday", mondayOf)("heroClues", () => ({
  solved: [] as { mystery: number; clue: number }[],
}));

function villainOf({ child, now }: Caller): VillainWeek {
  const place = weekOf(child, now) % WEEKS.length;
  return WEEKS.at(place)!;
}

/** The week in which the call's time lies. */
function open(call: Caller) {
  const { monday, solved } = solvedClues(call.child, call.now);
  const all = shields(call);
  let shield = all.find((one) => one.monday === monday);
  if (!shield) {
    const children = Object.keys(call.store.region(call.region).children).length;
    const target = CLUES_EACH * Math.max(1, children);
    shield = { monday, target, solves: 0, players: 0, squads: {} };
    all.push(shield);
    all.sort((a, b) => (a.monday < b.monday ? -1 : 1));
    all.splice(0, all.length - WEEKS_KEPT);
  }
  return { villain: villainOf(call), shield, solved };
}

const standing = ({ solves, target }: Shield) => ({
  shield: solves,
  target,
  saved: solves >= target,
});

/** The week in short. */
export function weekStatus(call: Caller) {
  const { villain, shield, solved } = open(call);
  const { city, name, line } = villain;
  return { city, villain: { name, line }, ...standing(shield), mySolves: solved.length };
}

const nameOf = (power: string) => HERO_POWER_BY_ID.get(power)!.name;

/** The week with its cases. Those who have chosen the same power are a squad. */
export function wholeWeek(call: Caller) {
  const { villain, shield, solved } = open(call);
  const { city, name, line, cases } = villain;
  const { power } = hero(call.child);
  const squads = Object.entries(shield.squads).map(([id, solves]) => ({
    name: nameOf(id),
    solves,
  }));
  return {
    city,
    villain: { name, line },
    ...standing(shield),
    players: shield.players,
    squads: squads.sort((a, b) => b.solves - a.solves),
    mySquad: power && nameOf(power),
    solved,
    mysteries: cases,
  };
}

/** An answer to a clue. It strengthens the shield once for each child. */
export function solveClue(
  call: Caller,
  { mystery, clue, ok }: { mystery: number; clue: number; ok: boolean },
) {
  const { child, now } = call;
  const { villain, shield, solved } = open(call);
  if (!villain.cases[mystery - 1]?.clues[clue - 1]) throw badRequest("There is no such clue");
  const isKnown = solved.some((old) => old.mystery === mystery && old.clue === clue);
  const counted = ok && !isKnown;
  let awarded = 0;
  if (counted) {
    if (solved.length === 0) shield.players += 1;
    solved.push({ mystery, clue });
    shield.solves += 1;
    const { power } = hero(child);
    if (power) shield.squads[power] = (shield.squads[power] ?? 0) + 1;
    awarded = earnStudyPoints(child, POINTS, "Solved a clue", now);
  }
  return { ...standing(shield), counted, awarded };
}
