import { apiRequest } from "../../core/api.ts";
import type { HeroCalls } from "../calls.ts";
import type { TownContext } from "../context.ts";
import { openHeadquarters } from "./headquarters.ts";
import { endHeroGame } from "./heroGame.ts";
import { openLandingZone } from "./landingZone.ts";
import type { HeroCity, HeroCityStatus, HeroStatus } from "./records.ts";
import { openTraining } from "./training.ts";

/** The buildings that only the heroes' city has. */
export function installHeroCity(town: TownContext): HeroCalls {
  const city: HeroCity = {
    async fetchHeroStatus() {
      city.heroStatus = await apiRequest<HeroStatus>("GET", "/hero/me").catch(() => null);
      return city.heroStatus;
    },
    heroStatus: null,
    heroPower: null,
    heroGame: null,
    heroLast: null,
    heroCase: null,
    heroHelp: null,
    heroWeek: null,
  };
  openTraining(town, city);
  // What the child has chosen stands over the town from the start.
  void city.fetchHeroStatus();
  return {
    ...openHeadquarters(town, city),
    ...openLandingZone(town, city),
    endHeroGame: (report) => endHeroGame(town, city, report),
    heroCityStatus: () => heroCityStatus(city),
  };
}

function heroCityStatus(city: HeroCity): HeroCityStatus {
  const { heroStatus, heroPower, heroGame, heroLast, heroCase, heroHelp, heroWeek } = city;
  const own = heroPower && heroStatus?.powers.find(({ id }) => id === heroPower.id);
  return {
    city: true,
    chosen: heroStatus?.chosen ?? null,
    level: own?.level ?? null,
    game: heroGame && { ...heroGame },
    last: heroLast,
    week: heroStatus?.week ?? null,
    kase: heroCase && {
      mystery: heroCase.mystery.index,
      clue: heroCase.clue,
      right: heroCase.right,
      frame: heroCase.mystery.frame ?? null,
      title: heroCase.mystery.title,
    },
    help: heroHelp && {
      instrument: heroHelp.instrument,
      category: heroHelp.category,
      used: heroHelp.used,
    },
    landing: heroWeek && {
      shield: heroWeek.shield,
      target: heroWeek.target,
      players: heroWeek.players,
      saved: !!heroWeek.saved,
      squads: heroWeek.squads.length,
      mySquad: heroWeek.mySquad ?? null,
    },
  };
}
