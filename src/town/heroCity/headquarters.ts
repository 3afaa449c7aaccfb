import { apiRequest } from "../../core/api.ts";
import type { HeroCalls } from "../calls.ts";
import type { TownContext } from "../context.ts";
import { HERO_POWERS, type HeroPower } from "../data/heroes.ts";
import type { HQPad, TownBuilding, TownRoom } from "../records.ts";
import type { HeroCity, HeroStatus } from "./records.ts";

const PAGE = 5;
const PAGES = Math.ceil(HERO_POWERS.length / PAGE);
const SHOWN = 8;

/** The strongest powers in a line. */
export function powersText({ powers }: HeroStatus): string {
  const best = powers.toSorted((a, b) => b.level - a.level).slice(0, SHOWN);
  const row = best.map(
    ({ emoji, name, level, chosen }) => `${emoji} ${name} ${level}/10${chosen ? " ★" : ""}`,
  );
  const isNew = powers.every(({ level }) => level === 0);
  return row.join(" · ") + (isNew ? " — none honed yet: pick one and find its dojo." : "");
}

const instrumentsText = ({ instruments }: HeroStatus) =>
  instruments
    .map(({ emoji, instrument, level }) => `${emoji} ${instrument} ${level}/3`)
    .join(" · ");

const chosenPower = ({ heroStatus }: HeroCity) => heroStatus?.powers.find(({ chosen }) => chosen);

const headerOf = ({ settings }: TownContext, part = "") =>
  [settings.name, "Hero HQ", part].filter(Boolean).join(" · ");

const tell = (town: TownContext, part: string, title: string, text: string) =>
  town.calls.paintScreen({ kind: "text", header: headerOf(town, part), title, text });

/** The dojo of the chosen power, until the child has been there. */
function ownDojo({ buildings }: TownContext, city: HeroCity): TownBuilding | null {
  const id = chosenPower(city)?.id;
  return buildings.find(({ topic, opened }) => id && topic.power?.id === id && !opened) ?? null;
}

/** Where a hero chooses a power, and reads how it stands with it. */
export function openHeadquarters(
  town: TownContext,
  city: HeroCity,
): Pick<HeroCalls, "goal" | "choosePower"> {
  town.buildingKinds.hq = (building) => void enterHeroHQ(town, city, building);
  town.roomFields.hq = ({ hq }) => heroHQPad(town, city, hq);
  return {
    goal: () => ownDojo(town, city),
    async choosePower(powerId) {
      await apiRequest("POST", "/hero/choose", { powerId });
      await city.fetchHeroStatus();
    },
  };
}

async function enterHeroHQ(town: TownContext, city: HeroCity, building: TownBuilding) {
  const { calls } = town;
  calls.setRoomKind("classroom");
  calls.stepInside(building);
  town.interior.mode = "hq";
  tell(town, "", "Hero HQ", "");
  const { visit } = town;
  await city.fetchHeroStatus();
  if (town.disposed || town.visit !== visit) return;
  const own = chosenPower(city);
  const back = `Welcome back, ${own?.name}. Level ${own?.level} of 10. The dojos hone your power; the workshops your instruments; the Landing Zone is where we fight.`;
  const first =
    "Welcome to Hero HQ. Choose one superpower to begin — its dojo will hone it, ten rungs to Master.";
  calls.teacherLine(own ? back : first, 9, "wave");
  showMenu(town, city);
}

function showMenu(town: TownContext, city: HeroCity) {
  const own = chosenPower(city);
  const rooms: TownRoom[] = [
    { id: "hq:powers", label: "My powers", hq: { shows: "powers" } },
    { id: "hq:instruments", label: "My instruments", hq: { shows: "instruments" } },
    { id: "hq:week", label: "This week", hq: { shows: "week" } },
    {
      id: "hq:choose",
      label: own ? "Change power" : "Choose my power",
      hq: { shows: "choice", page: 0 },
    },
  ];
  town.calls.paintScreen({
    kind: "list",
    isMenu: true,
    header: headerOf(town),
    title: own ? `${own.emoji} ${own.name} · level ${own.level} of 10` : "Choose your superpower",
    items: rooms.map(({ label }) => label),
    footer: "step onto a numbered pad",
  });
  town.calls.showRoomPads(rooms);
}

function heroHQPad(town: TownContext, city: HeroCity, pad: HQPad) {
  const { heroStatus } = city;
  if (!heroStatus) return;
  switch (pad.shows) {
    case "powers":
      return tell(town, "powers", "My powers", powersText(heroStatus));
    case "instruments":
      return tell(town, "instruments", "My instruments", instrumentsText(heroStatus));
    case "week":
      return showWeek(town, heroStatus);
    case "choice":
      return showChoice(town, pad.page);
    case "power":
      return void choose(town, city, pad.power);
  }
}

function showWeek(town: TownContext, { week }: HeroStatus) {
  if (!week) return tell(town, "this week", "No villain this week.", "");
  const { villain, city: name, shield, target, saved, mySolves } = week;
  const state = `Shield ${shield} of ${target}${saved ? " — the city is SAFE." : "."}`;
  const own = `You have solved ${mySolves} clue${mySolves === 1 ? "" : "s"}.`;
  const text = `${villain.line} ${state} ${own} The Landing Zone has the cases.`;
  tell(town, "this week", `${villain.name} attacks ${name}`, text);
}

function showChoice(town: TownContext, page: number) {
  const { calls, halls } = town;
  // What was said before would lie over the last of them on a phone.
  calls.teacherLine("Which one is yours?", 2);
  /** What its dojo is about here: not every power's own subject is taught everywhere. */
  const asTaught = (power: HeroPower) =>
    halls.find((hall) => hall.power?.id === power.id)?.power ?? power;
  const first = page * PAGE;
  const powers = HERO_POWERS.slice(first, first + PAGE).map(asTaught);
  const more = `More powers (${page + 1}/${PAGES})`;
  calls.paintScreen({
    kind: "list",
    isMenu: true,
    title: "Choose your superpower",
    header: headerOf(town, "choose"),
    items: [...powers.map(({ emoji, name, topic }) => `${emoji} ${name} — ${topic}`), more],
    footer: "step onto the pad of the power you want",
  });
  calls.showRoomPads([
    ...powers.map((power): TownRoom => {
      const { id, emoji, name } = power;
      return { id: `pick:${id}`, label: `${emoji} ${name}`, hq: { shows: "power", power } };
    }),
    { id: "hq:more", label: more, hq: { shows: "choice", page: (page + 1) % PAGES } },
  ]);
}

async function choose(town: TownContext, city: HeroCity, { id, name, mystery }: HeroPower) {
  const { calls, visit } = town;
  const isHere = () => !town.disposed && town.visit === visit;
  try {
    await calls.choosePower?.(id);
  } catch {
    const text = "Your choice could not be kept just now. Step onto the pad again in a moment.";
    if (isHere()) tell(town, "choose", "That did not work", text);
    return;
  }
  if (!isHere()) return;
  const line = `${name} it is. It ${mystery}. Find the ${name} dojo — the signs are pink.`;
  const light = ownDojo(town, city) ? " A white light stands over it." : "";
  calls.teacherLine(line + light, 8, "wave");
  showMenu(town, city);
}
