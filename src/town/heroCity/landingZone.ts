import { apiRequest } from "../../core/api.ts";
import { postDone } from "../../core/progress.ts";
import type { TownContext, TownRoom } from "../context.ts";
import { HERO_POWER_BY_ID, type HeroHall } from "../data/heroes.ts";
import { areOrIs, doing } from "./instrumentWords.ts";
import type { HeroCase, HeroCity, HeroClue, HeroWeek, WeekSolve } from "./records.ts";

const POLL_MS = 15_000;
const PADS = 5;
/** Seconds from the opening card, and from an answer, to the next clue. */
const PAUSE = 2.6;

/** A case's row in the list: its powers, and how far the child has come. */
export function caseRow({ index, title, clues }: HeroCase, { solved }: HeroWeek): string {
  const done = solved.filter(({ mystery }) => mystery === index).length;
  const powers = clues.map(({ powerName }) => powerName).join(", ");
  return `${title} — ${powers}${done > 0 ? ` · ${done}/${clues.length} solved` : ""}`;
}

/** How the week stands, for all heroes and for this one. */
export function weekFooter(week: HeroWeek): string {
  const { shield, target, players, solved, mySquad, squads } = week;
  const heroes = `${players} hero${players === 1 ? "" : "es"} this week`;
  const own = `you ${solved.length}${mySquad ? ` (${mySquad})` : ""}`;
  const best = squads.slice(0, 3).map(({ name, solves }) => `${name} ${solves}`);
  const others = best.length > 0 ? [`squads: ${best.join(", ")}`] : [];
  return [`shield ${shield} / ${target}`, heroes, own, ...others].join(" · ");
}

interface Running {
  mystery: HeroCase;
  /** The place of the clue that is next. */
  clue: number;
  right: number;
}

interface Help {
  instrument: string;
  category: string;
  help: string;
  used: boolean;
}

/** Where the week's villain is fought, case by case and clue by clue. */
export function openLandingZone(town: TownContext, city: HeroCity) {
  const { calls, interior, settings, halls } = town;
  const zone = `${settings.name} · Landing Zone`;
  let week: HeroWeek | null = null;
  let running: Running | null = null;
  let help: Help | null = null;
  let poll: ReturnType<typeof setInterval> | undefined;
  /** When the next clue comes by itself, on the town's clock. */
  let nextAt: number | null = null;

  const stopPoll = () => clearInterval(poll);
  town.ends.push(stopPoll);
  const readWeek = () => apiRequest<HeroWeek | null>("GET", "/hero/week").catch(() => null);

  const paint = () => {
    const header = { kind: "list", isMenu: true, header: zone } as const;
    if (!week) {
      calls.paintScreen?.({ ...header, title: "The zone is quiet", items: [] });
      return;
    }
    const { city: name, villain, saved, mysteries } = week;
    calls.paintScreen?.({
      ...header,
      title: saved
        ? `${name} is SAVED — ${villain.name} is beaten`
        : `${villain.name} attacks ${name}`,
      items: mysteries.map((own) => caseRow(own, week!)),
      footer: weekFooter(week),
    });
  };

  const roomsOf = ({ mysteries }: HeroWeek): TownRoom[] =>
    mysteries.slice(0, PADS).map((mystery) => {
      const { index } = mystery;
      return { id: `case:${index}`, label: `Case ${index}`, mystery };
    });

  /** Goes on reading while the list is shown. */
  const startPoll = () => {
    stopPoll();
    const isListed = () => !town.disposed && town.isInside && interior.mode === "landing";
    poll = setInterval(async () => {
      if (!isListed()) return stopPoll();
      const fresh = await readWeek();
      if (!fresh || !isListed()) return;
      week = fresh;
      interior.rooms?.forEach((room, i) => {
        room.mystery = fresh.mysteries[i] ?? room.mystery;
      });
      if (!running) paint();
    }, POLL_MS);
  };

  town.buildingKinds.landing = async (building) => {
    calls.setRoomKind?.("auditorium");
    calls.stepInside?.(building);
    interior.mode = "landing";
    help = null;
    calls.paintScreen?.({ kind: "text", header: zone, title: "Landing Zone", text: "" });
    const { visit } = town;
    const [fresh] = await Promise.all([readWeek(), city.fetchStatus()]);
    if (town.disposed || town.visit !== visit) return;
    week = fresh;
    paint();
    calls.teacherLine?.(greeting(week), 9, "wave");
    calls.showRoomPads?.(week ? roomsOf(week) : [], "🕵️ ");
    startPoll();
  };
  town.modes.landing = { hint: () => null };

  /** Whatever clue is on, or on its way, is over. */
  const dropClue = () => {
    nextAt = null;
    running = null;
    help = null;
    interior.quiz = null;
  };
  const leave = calls.leaveBuilding;
  calls.leaveBuilding = () => {
    if (running) dropClue();
    leave?.();
  };

  town.roomFields.mystery = (room) => {
    dropClue();
    const mystery = room.mystery as HeroCase;
    const { title, place, move, scene, clues } = mystery;
    running = { mystery, clue: 0, right: 0 };
    Object.assign(interior, { mode: "landing", room: null });
    const told = [move, scene].filter(Boolean).join(" ").trim();
    calls.paintScreen?.({
      ...{ kind: "text", header: `${settings.name} · ${title}` },
      ...{ title: place ? `At ${place}` : title, text: told || `${clues.length} clues.` },
    });
    calls.teacherLine?.([move || title, scene].filter(Boolean).join(" ").trim(), 10, "wave");
    nextAt = town.seconds + PAUSE;
  };
  town.steps.inside.push(() => {
    if (nextAt === null || town.seconds < nextAt) return;
    nextAt = null;
    nextClue();
  });

  // The next clue comes by itself; who is in a hurry has it at once, and not another question of this one.
  const quizMode = town.modes.quiz!;
  const { act } = quizMode;
  quizMode.act = () => {
    if (running && nextAt !== null) nextAt = town.seconds;
    else act?.();
  };

  const closeCase = ({ mystery, right }: Running) => {
    const { index, clues, reveal } = mystery;
    dropClue();
    Object.assign(interior, { mode: "landing", room: null });
    const isWhole = right === clues.length;
    const more = "The rest are still out there — pick the case again.";
    calls.paintScreen?.({
      ...{ kind: "text", header: zone, title: `Case ${index} closed` },
      text: `${right} of ${clues.length} clues solved. ${isWhole ? reveal || "Airtight." : more}`,
      footer: "all cases wait on the pads by the door",
    });
    const solved = reveal || "Case closed. The shield is stronger.";
    calls.teacherLine?.(isWhole ? solved : `${right} clues. Try the case again for the rest.`, 8);
  };

  const roomOf = (clue: HeroClue, { mystery }: Running): TownRoom | null => {
    const power = HERO_POWER_BY_ID.get(clue.power);
    const dojo = (halls as HeroHall[]).find((hall) => hall.power?.id === clue.power);
    const [first, ...alternates] = dojo?.skills ?? [];
    if (!power || !first) return null;
    const { category, categoryName, index, lead } = clue;
    const own = city.status?.instruments.find(({ id }) => id === category);
    const name = own?.instrument ?? categoryName.toLowerCase();
    const isHoned = !!own && own.level >= 1;
    help = isHoned ? { instrument: name, category, help: own.help, used: false } : null;
    const told = (lead || `${power.name} sees it; ${categoryName} helps.`).replaceAll(
      "{instrument}",
      () => name,
    );
    const key = town.hasPad ? "tap H" : "press H";
    const usable = ` Your ${name} ${areOrIs(name)} honed — ${key} to use ${areOrIs(name) === "are" ? "them" : "it"}.`;
    const blunt = own ? ` Your ${name} ${areOrIs(name)} not honed yet, so this one is on you.` : "";
    return {
      id: first.id,
      label: `${power.emoji} ${power.name} · clue ${index} of ${mystery.clues.length}`,
      lead: told + (isHoned ? usable : blunt),
      alternates,
    };
  };

  const nextClue = () => {
    if (!running) return;
    const { clues } = running.mystery;
    for (; running.clue < clues.length; running.clue++) {
      const room = roomOf(clues[running.clue]!, running);
      if (!room) continue;
      Object.assign(interior, { room, quiz: null });
      calls.startQuiz?.();
      return;
    }
    closeCase(running);
  };

  calls.answered = (ok) => {
    if (!running) return;
    const own = running;
    if (ok) own.right += 1;
    const { index: mystery } = own.mystery;
    const { index: clue } = own.mystery.clues[own.clue]!;
    own.clue += 1;
    nextAt = town.seconds + PAUSE;
    postDone<WeekSolve>("/hero/week/solve", { mystery, clue, ok }).then(
      (reply) => reply && settle(reply, { mystery, clue }),
      // The clue goes on, whoever was to be told.
      () => {},
    );
  };
  const settle = (reply: WeekSolve, clue: HeroWeek["solved"][number]) => {
    const { shield, target, saved, counted: isNew } = reply;
    if (shield === undefined) return;
    const told = {
      shield,
      ...(target !== undefined && { target }),
      ...(saved !== undefined && { saved }),
    };
    if (city.status?.week) Object.assign(city.status.week, told);
    if (!week) return;
    Object.assign(week, told);
    if (isNew) week.solved.push(clue);
  };

  calls.instrument = () => (running && help && !help.used ? help.instrument : null);
  calls.useInstrument = () => {
    const { quiz } = interior;
    if (!running || !help || help.used || !quiz?.q || quiz.picked !== null) return;
    const { q, correct, eliminated } = quiz;
    if (eliminated !== undefined) return;
    const out = correct === 0 ? 1 : 0;
    quiz.eliminated = out;
    help.used = true;
    const { instrument, help: does } = help;
    calls.paintQuestion?.(`your ${instrument} rules out ${"AB"[out]} · walk onto the rest`);
    calls.teacherLine?.(
      `Your ${instrument} ${doing(instrument, does)}: it is not ${q.opts[out]}.`,
      6,
      "wave",
    );
  };

  return {
    status: () => ({
      kase: running && {
        ...{ mystery: running.mystery.index, clue: running.clue, right: running.right },
        ...{ frame: running.mystery.frame ?? null, title: running.mystery.title },
      },
      help: help && { instrument: help.instrument, category: help.category, used: help.used },
      landing: week && {
        ...{ shield: week.shield, target: week.target, players: week.players },
        ...{ saved: !!week.saved, squads: week.squads.length, mySquad: week.mySquad ?? null },
      },
    }),
  };
}

function greeting(week: HeroWeek | null): string {
  if (!week) return "No villain this week.";
  const { city, villain, saved } = week;
  if (saved) {
    return `${city} is saved this week — ${villain.name} is beaten. Keep solving: every clue still counts for your squad.`;
  }
  return `${villain.name} is attacking ${city}. ${villain.line} Pick a case on the pads — every clue you solve adds one to the shield.`;
}
