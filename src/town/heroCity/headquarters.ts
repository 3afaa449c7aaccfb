import { apiRequest } from "../../core/api.ts";
import type { TownBuilding, TownContext, TownRoom } from "../context.ts";
import { HERO_POWERS, type HeroHall, type HeroPower } from "../data/heroes.ts";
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

/** Where a hero chooses a power, and reads how it stands with it. */
export function openHeadquarters(town: TownContext, city: HeroCity) {
  const { calls, interior, settings } = town;
  const headerOf = (part = "") => [settings.name, "Hero HQ", part].filter(Boolean).join(" · ");
  const tell = (part: string, title: string, text: string) =>
    calls.paintScreen?.({ kind: "text", header: headerOf(part), title, text });
  const chosenPower = () => city.status?.powers.find(({ chosen }) => chosen);

  /** The dojo of the chosen power, until the child has been there. */
  const ownDojo = () => {
    const id = chosenPower()?.id;
    const isOwn = ({ topic }: TownBuilding) => !!id && (topic as HeroHall).power?.id === id;
    return town.buildings.find((house) => isOwn(house) && !house.opened) ?? null;
  };
  calls.goal = ownDojo;

  const showMenu = () => {
    const own = chosenPower();
    const rooms = [
      { id: "hq:powers", label: "My powers", hq: "powers" },
      { id: "hq:instruments", label: "My instruments", hq: "instruments" },
      { id: "hq:week", label: "This week", hq: "week" },
      { id: "hq:choose", label: own ? "Change power" : "Choose my power", hq: "choose" },
    ];
    calls.paintScreen?.({
      ...{ kind: "list", isMenu: true, header: headerOf() },
      title: own ? `${own.emoji} ${own.name} · level ${own.level} of 10` : "Choose your superpower",
      items: rooms.map(({ label }) => label),
      footer: "step onto a numbered pad",
    });
    calls.showRoomPads?.(rooms);
  };

  town.buildingKinds.hq = async (building) => {
    calls.setRoomKind?.("classroom");
    calls.stepInside?.(building);
    interior.mode = "hq";
    tell("", "Hero HQ", "");
    const { visit } = town;
    await city.fetchStatus();
    if (town.disposed || town.visit !== visit) return;
    const own = chosenPower();
    const back = `Welcome back, ${own?.name}. Level ${own?.level} of 10. The dojos hone your power; the workshops your instruments; the Landing Zone is where we fight.`;
    const first =
      "Welcome to Hero HQ. Choose one superpower to begin — its dojo will hone it, ten rungs to Master.";
    calls.teacherLine?.(own ? back : first, 9, "wave");
    showMenu();
  };
  town.modes.hq = { hint: () => null };

  /** What its dojo is about here: not every power's own subject is taught everywhere. */
  const asTaught = (power: HeroPower) =>
    (town.halls as HeroHall[]).find((hall) => hall.power?.id === power.id)?.power ?? power;

  const showChoice = (page: number) => {
    // What was said before would lie over the last of them on a phone.
    calls.teacherLine?.("Which one is yours?", 2);
    const first = page * PAGE;
    const powers = HERO_POWERS.slice(first, first + PAGE).map(asTaught);
    const more = `More powers (${page + 1}/${PAGES})`;
    calls.paintScreen?.({
      ...{
        kind: "list",
        isMenu: true,
        header: headerOf("choose"),
        title: "Choose your superpower",
      },
      items: [...powers.map(({ emoji, name, topic }) => `${emoji} ${name} — ${topic}`), more],
      footer: "step onto the pad of the power you want",
    });
    calls.showRoomPads?.([
      ...powers.map((power) => {
        const { id, emoji, name } = power;
        return { id: `pick:${id}`, label: `${emoji} ${name}`, hq: "pick", power };
      }),
      { id: "hq:more", label: more, hq: "more", page: (page + 1) % PAGES },
    ]);
  };

  const choose = async ({ id, name, mystery }: HeroPower) => {
    const { visit } = town;
    const isHere = () => !town.disposed && town.visit === visit;
    try {
      await apiRequest("POST", "/hero/choose", { powerId: id });
    } catch {
      const text = "Your choice could not be kept just now. Step onto the pad again in a moment.";
      if (isHere()) tell("choose", "That did not work", text);
      return;
    }
    await city.fetchStatus();
    if (!isHere()) return;
    const line = `${name} it is. It ${mystery}. Find the ${name} dojo — the signs are pink.`;
    const light = ownDojo() ? " A white light stands over it." : "";
    calls.teacherLine?.(line + light, 8, "wave");
    showMenu();
  };

  const showWeek = ({ week }: HeroStatus) => {
    if (!week) return tell("this week", "No villain this week.", "");
    const { villain, city: name, shield, target, saved, mySolves } = week;
    const state = `Shield ${shield} of ${target}${saved ? " — the city is SAFE." : "."}`;
    const own = `You have solved ${mySolves} clue${mySolves === 1 ? "" : "s"}.`;
    const text = `${villain.line} ${state} ${own} The Landing Zone has the cases.`;
    tell("this week", `${villain.name} attacks ${name}`, text);
  };

  const pads: Record<string, (status: HeroStatus, room: TownRoom) => unknown> = {
    powers: (status) => tell("powers", "My powers", powersText(status)),
    instruments({ instruments }) {
      const rows = instruments.map(
        ({ emoji, instrument, level }) => `${emoji} ${instrument} ${level}/3`,
      );
      tell("instruments", "My instruments", rows.join(" · "));
    },
    week: showWeek,
    choose: () => showChoice(0),
    more: (_, { page }) => showChoice(Number(page)),
    pick: (_, { power }) => choose(power as HeroPower),
  };
  town.roomFields.hq = (room) => {
    if (city.status) pads[String(room.hq)]?.(city.status, room);
  };
}
