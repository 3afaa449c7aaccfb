import { HERO_ANSWERS, HERO_CLEARED } from "../../core/heroGame.ts";
import type { TownContext } from "../context.ts";
import type { TownBuilding } from "../records.ts";
import { openHeroGame } from "./heroGame.ts";
import { doing, withArticle } from "./instrumentWords.ts";
import { menuOf, nextLevel, offerLevel, offerRung, PAD_MARKS } from "./offers.ts";
import type { HeroCity } from "./records.ts";

/** A title that asks has its mark already. */
const ended = (title: string) => (/[?!…]$/.test(title) ? title : `${title}.`);

/** Dojos and workshops: a game of ten answers clears a rung of a power, or a level of an instrument. */
export function openTraining(town: TownContext, city: HeroCity) {
  town.buildingKinds.dojo = (building) => void enterDojo(town, city, building);
  town.buildingKinds.workshop = (building) => void enterWorkshop(town, city, building);
  town.roomFields.training = ({ training }) => openHeroGame(town, city, training);
}

/** Gives whether the child is still in there. */
function enter(town: TownContext, building: TownBuilding, mode: "dojo" | "workshop") {
  const { calls, settings, interior } = town;
  calls.setRoomKind(mode === "dojo" ? "auditorium" : "classroom");
  calls.stepInside(building);
  interior.mode = mode;
  const { display: title } = building.topic;
  calls.paintScreen({ kind: "text", header: `${settings.name} · ${title}`, title, text: "" });
  const { visit } = town;
  return () => !town.disposed && town.visit === visit;
}

async function enterDojo(town: TownContext, city: HeroCity, building: TownBuilding) {
  const { calls, settings } = town;
  const isHere = enter(town, building, "dojo");
  const { power, skills } = building.topic;
  if (!power) return;
  city.heroPower = power;
  const { name, emoji, mystery, gameName } = power;
  const [status, { rung, room }] = await Promise.all([
    city.fetchHeroStatus(),
    offerRung(town, power, skills),
  ]);
  if (!isHere()) return;
  const level = status?.powers.find((own) => own.id === power.id)?.level ?? 0;
  const told = rung ? ` Rung ${rung.index}: ${ended(rung.title)}` : "";
  calls.paintScreen({
    kind: "text",
    header: `${settings.name} · ${name} dojo`,
    title: `${emoji} ${name} · level ${level} of 10`,
    text: `${name} ${mystery}.${told} Pad 1 opens ${gameName}; ${HERO_CLEARED} right of ${HERO_ANSWERS} clears the rung.`,
    ...menuOf(room?.label),
  });
  const next = rung ? ` Rung ${rung.index} — ${ended(rung.title)}` : "";
  calls.teacherLine(`The ${name} dojo.${next} Step onto pad 1 for ${gameName}.`, 8, "wave");
  calls.showRoomPads(room ? [room] : [], PAD_MARKS.dojo);
}

async function enterWorkshop(town: TownContext, city: HeroCity, building: TownBuilding) {
  const { calls, settings } = town;
  const isHere = enter(town, building, "workshop");
  const { category, skills } = building.topic;
  if (!category) return;
  const { id, name, emoji, help, instruments, gameName } = category;
  const status = await city.fetchHeroStatus();
  if (!isHere()) return;
  const own = status?.instruments.find((other) => other.id === id);
  const level = own?.level ?? 0;
  const instrument = own?.instrument ?? instruments[0]!;
  const does = doing(instrument, help);
  const room = offerLevel(town, category, { skills, level });
  calls.paintScreen({
    kind: "text",
    header: `${settings.name} · ${name} workshop`,
    title: `${emoji} ${instrument} · level ${level} of 3`,
    text: `${withArticle(instrument)} ${does}. Pad 1 opens ${gameName} at level ${nextLevel(level)}; ${HERO_CLEARED} right of ${HERO_ANSWERS} hones it.`,
    ...menuOf(room?.label),
  });
  const line = `The ${name} workshop. Your ${instrument} ${does}. Pad 1 opens ${gameName}.`;
  calls.teacherLine(line, 8, "wave");
  calls.showRoomPads(room ? [room] : [], PAD_MARKS.workshop);
}
