import { apiRequest } from "../../core/api.ts";
import type { HeroCalls } from "../calls.ts";
import type { TownContext } from "../context.ts";
import { setInterior } from "../inside/rooms.ts";
import type { TownBuilding, TownRoom } from "../records.ts";
import { endCase, hurryClue, settleClue, startCase, stepCase, useInstrument } from "./cases.ts";
import type { HeroCase, HeroCity, HeroWeek } from "./records.ts";

const POLL_MS = 15_000;
const PADS = 5;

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

/** Where the week's villain is fought, case by case and clue by clue. */
export function openLandingZone(
  town: TownContext,
  city: HeroCity,
): Pick<HeroCalls, "instrument" | "useInstrument" | "settleClue" | "hurryClue"> {
  const poll = weekPoll(town, city);
  town.buildingKinds.landing = async (building) => {
    if (await enterLandingZone(town, city, building)) poll();
  };
  town.roomFields.mystery = ({ mystery }) => startCase(town, city, mystery);
  town.steps.inside.push(() => stepCase(town, city));
  return {
    instrument: () => {
      const { heroCase, heroHelp } = city;
      return heroCase && heroHelp && !heroHelp.used ? heroHelp.instrument : null;
    },
    useInstrument: () => useInstrument(town, city),
    settleClue: (ok) => settleClue(town, city, ok),
    hurryClue: () => hurryClue(town, city),
  };
}

const readWeek = () => apiRequest<HeroWeek | null>("GET", "/hero/week").catch(() => null);

const roomsOf = ({ mysteries }: HeroWeek): TownRoom[] =>
  mysteries.slice(0, PADS).map((mystery) => {
    const { index } = mystery;
    return { id: `case:${index}`, label: `Case ${index}`, mystery };
  });

/** Tells whether the child is still there when all is known. */
async function enterLandingZone(town: TownContext, city: HeroCity, building: TownBuilding) {
  const { calls, settings } = town;
  calls.setRoomKind("auditorium");
  calls.stepInside(building);
  endCase(city);
  setInterior(town, { mode: "landing" });
  const header = `${settings.name} · Landing Zone`;
  calls.paintScreen({ kind: "text", header, title: "Landing Zone", text: "" });
  const { visit } = town;
  const [week] = await Promise.all([readWeek(), city.fetchHeroStatus()]);
  if (town.disposed || town.visit !== visit) return false;
  city.heroWeek = week;
  paintZone(town, week);
  calls.teacherLine(greeting(week), 9, "wave");
  calls.showRoomPads(week ? roomsOf(week) : [], "🕵️ ");
  return true;
}

function paintZone({ calls, settings }: TownContext, week: HeroWeek | null) {
  const header = `${settings.name} · Landing Zone`;
  const card = { kind: "list", isMenu: true, header } as const;
  if (!week) return calls.paintScreen({ ...card, title: "The zone is quiet", items: [] });
  const { city, villain, saved, mysteries } = week;
  calls.paintScreen({
    ...card,
    title: saved
      ? `${city} is SAVED — ${villain.name} is beaten`
      : `${villain.name} attacks ${city}`,
    items: mysteries.map((own) => caseRow(own, week)),
    footer: weekFooter(week),
  });
}

/** Goes on reading while the list is shown. */
function weekPoll(town: TownContext, city: HeroCity): () => void {
  const { interior } = town;
  let landingPoll: ReturnType<typeof setInterval> | undefined;
  const stop = () => clearInterval(landingPoll);
  town.ends.push(stop);
  const isListed = () => !town.disposed && town.isInside && interior.mode === "landing";
  return () => {
    stop();
    landingPoll = setInterval(async () => {
      if (!isListed()) return stop();
      const week = await readWeek();
      if (!week || !isListed()) return;
      city.heroWeek = week;
      interior.rooms?.forEach((room, i) => {
        room.mystery = week.mysteries[i] ?? room.mystery;
      });
      if (!city.heroCase) paintZone(town, week);
    }, POLL_MS);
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
