import { postDone } from "../../core/progress.ts";
import type { TownContext } from "../context.ts";
import { HERO_POWER_BY_ID } from "../data/heroes.ts";
import { setInterior } from "../inside/rooms.ts";
import type { TownRoom } from "../records.ts";
import { areOrIs, doing } from "./instrumentWords.ts";
import type { HeroCase, HeroCity, HeroClue, HeroWeek, RunningCase, WeekSolve } from "./records.ts";

/** Seconds from the opening card, and from an answer, to the next clue. */
const PAUSE = 2.6;

/** Whatever clue is on, or on its way, is over. */
export function endCase(city: HeroCity) {
  city.heroCase = null;
  city.heroHelp = null;
}

/** The case that the child is at: who has gone out, or opened something else, has left it. */
function caseHere(town: TownContext, city: HeroCity): RunningCase | null {
  if (city.heroCase && city.heroCase.visit !== town.visit) endCase(city);
  return city.heroCase;
}

export function startCase(town: TownContext, city: HeroCity, mystery: HeroCase) {
  const { calls, settings, visit } = town;
  const { title, place, move, scene, clues } = mystery;
  endCase(city);
  city.heroCase = { mystery, clue: 0, right: 0, nextAt: town.seconds + PAUSE, visit };
  setInterior(town, { mode: "landing", room: null, quiz: null });
  const told = [move, scene].filter(Boolean).join(" ").trim();
  calls.paintScreen({
    kind: "text",
    header: `${settings.name} · ${title}`,
    title: place ? `At ${place}` : title,
    text: told || `${clues.length} clues.`,
  });
  calls.teacherLine([move || title, scene].filter(Boolean).join(" ").trim(), 10, "wave");
}

/** The next clue comes by itself. */
export function stepCase(town: TownContext, city: HeroCity) {
  const own = caseHere(town, city);
  if (!own || own.nextAt === null || town.seconds < own.nextAt) return;
  own.nextAt = null;
  nextClue(town, city, own);
}

/** Who is in a hurry has it at once, and not another question of this one. */
export function hurryClue(town: TownContext, city: HeroCity): boolean {
  const own = caseHere(town, city);
  if (!own || own.nextAt === null) return false;
  own.nextAt = town.seconds;
  return true;
}

function nextClue(town: TownContext, city: HeroCity, own: RunningCase) {
  const { clues } = own.mystery;
  for (; own.clue < clues.length; own.clue++) {
    const room = roomOf(town, city, own);
    if (!room) continue;
    setInterior(town, { room, quiz: null });
    void town.calls.startQuiz();
    return;
  }
  closeCase(town, city, own);
}

function closeCase(town: TownContext, city: HeroCity, { mystery, right }: RunningCase) {
  const { calls, settings } = town;
  const { index, clues, reveal } = mystery;
  endCase(city);
  setInterior(town, { mode: "landing", room: null, quiz: null });
  const isWhole = right === clues.length;
  const more = "The rest are still out there — pick the case again.";
  calls.paintScreen({
    kind: "text",
    header: `${settings.name} · Landing Zone`,
    title: `Case ${index} closed`,
    text: `${right} of ${clues.length} clues solved. ${isWhole ? reveal || "Airtight." : more}`,
    footer: "all cases wait on the pads by the door",
  });
  const solved = reveal || "Case closed. The shield is stronger.";
  calls.teacherLine(isWhole ? solved : `${right} clues. Try the case again for the rest.`, 8);
}

/** Where a clue is asked: with the skills of its power's dojo. Null where nobody could ask it. */
function roomOf(town: TownContext, city: HeroCity, { mystery, clue }: RunningCase) {
  const { power: powerId, index } = mystery.clues[clue]!;
  const power = HERO_POWER_BY_ID.get(powerId);
  const dojo = town.halls.find((hall) => hall.power?.id === powerId);
  const [first, ...alternates] = dojo?.skills ?? [];
  if (!power || !first) return null;
  const label = `${power.emoji} ${power.name} · clue ${index} of ${mystery.clues.length}`;
  const lead = leadOf(town, city, mystery.clues[clue]!, power.name);
  return { id: first.id, label, lead, alternates } satisfies TownRoom;
}

/** What the clue says, and whether the child's instrument helps with it. */
function leadOf(
  { hasPad }: TownContext,
  city: HeroCity,
  { category, categoryName, lead }: HeroClue,
  powerName: string,
): string {
  const own = city.heroStatus?.instruments.find(({ id }) => id === category);
  const name = own?.instrument ?? categoryName.toLowerCase();
  const isHoned = !!own && own.level >= 1;
  city.heroHelp = isHoned ? { instrument: name, category, help: own.help, used: false } : null;
  const told = (lead || `${powerName} sees it; ${categoryName} helps.`).replaceAll(
    "{instrument}",
    () => name,
  );
  if (!own) return told;
  const are = areOrIs(name);
  if (!isHoned) return `${told} Your ${name} ${are} not honed yet, so this one is on you.`;
  const key = hasPad ? "tap H" : "press H";
  return `${told} Your ${name} ${are} honed — ${key} to use ${are === "are" ? "them" : "it"}.`;
}

/** After every answer: it counts for the case, and for the week of all heroes. */
export function settleClue(town: TownContext, city: HeroCity, ok: boolean) {
  const own = caseHere(town, city);
  if (!own) return;
  if (ok) own.right += 1;
  const { index: mystery } = own.mystery;
  const { index: clue } = own.mystery.clues[own.clue]!;
  own.clue += 1;
  own.nextAt = town.seconds + PAUSE;
  postDone<WeekSolve>("/hero/week/solve", { mystery, clue, ok }).then(
    (reply) => reply && raiseShield(city, reply, { mystery, clue }),
    // The clue goes on, whoever was to be told.
    () => {},
  );
}

function raiseShield(
  { heroStatus, heroWeek }: HeroCity,
  { shield, target, saved, counted: isNew }: WeekSolve,
  clue: HeroWeek["solved"][number],
) {
  if (shield === undefined) return;
  const told = {
    shield,
    ...(target !== undefined && { target }),
    ...(saved !== undefined && { saved }),
  };
  if (heroStatus?.week) Object.assign(heroStatus.week, told);
  if (!heroWeek) return;
  Object.assign(heroWeek, told);
  if (isNew) heroWeek.solved.push(clue);
}

/** Rules out a wrong answer, once for each clue. */
export function useInstrument({ interior, calls }: TownContext, { heroCase, heroHelp }: HeroCity) {
  const { quiz } = interior;
  if (!heroCase || !heroHelp || heroHelp.used || !quiz?.q || quiz.picked !== null) return;
  const { q, correct, eliminated } = quiz;
  if (eliminated !== undefined) return;
  const out = correct === 0 ? 1 : 0;
  quiz.eliminated = out;
  heroHelp.used = true;
  const { instrument, help } = heroHelp;
  calls.paintQuestion(`your ${instrument} rules out ${"AB"[out]} · walk onto the rest`);
  const line = `Your ${instrument} ${doing(instrument, help)}: it is not ${q.opts[out]}.`;
  calls.teacherLine(line, 6, "wave");
}
