import { rounded } from "../../core/numbers.ts";
import { PERF_GROUPS, type PerfGroup, type TownContext } from "../context.ts";
import type { TownDebug } from "../handle.ts";
import { NO_HEROES } from "../heroCity/records.ts";
import type { Spot, TownSolid } from "../rules/solids.ts";
import { useCar } from "./driving.ts";
import { weigh } from "./gpuLoad.ts";
import { enterBuilding } from "./keys.ts";
import { putPlayer } from "./place.ts";

/** For scripted play and for measuring. Nothing in the app calls them. */
export const debugMethods = (town: TownContext): TownDebug => ({
  ...movingAbout(town),
  ...inBuildings(town),
  ...withQuestions(town),
  ...inHeroCity(town),
  ...looking(town),
  ...measuring(town),
});

/** Down from above, at once. */
function land(town: TownContext) {
  town.above = 0;
  town.isMapOpen = false;
}

function movingAbout(town: TownContext) {
  const { player, buildings, input, car } = town;
  /** In front of something, so far, and looking at it. */
  const standBefore = (place: Required<Spot> | undefined, far: number) => {
    if (!place || town.isInside) return;
    land(town);
    const { x, z, turn } = place;
    putPlayer(town, x + far * Math.sin(turn), z + far * Math.cos(turn), turn + Math.PI);
  };
  return {
    debugMove: (dx, dz) => putPlayer(town, player.x + dx, player.z + dz),
    debugGoto: (x, z) => putPlayer(town, x, z),
    debugGoTo: (index) => standBefore(buildings[index]?.door, 1.4),
    debugVisit: (index) => standBefore(buildings[index]?.plinth, 2.4),
    debugPress(name, down) {
      Object.assign(input.state, { [name]: down });
    },
    debugDrive(on = true) {
      if (!car || car.on === on) return !!car;
      if (on) putPlayer(town, car.x + 2, car.z);
      return useCar(town);
    },
  } satisfies Partial<TownDebug>;
}

function inBuildings(town: TownContext) {
  const { buildings, pads, calls } = town;
  const enter = (index: number) => {
    land(town);
    const building = buildings[index];
    if (building) enterBuilding(town, building);
    return !!building;
  };
  const open = (k: number, isWanted = true) => {
    const room = pads.rooms[k]?.room;
    if (!room || !isWanted) return false;
    calls.openRoom(room);
    return true;
  };
  return {
    debugEnter: enter,
    debugStudyHall: () => enter(buildings.findIndex(({ kind }) => kind === "study")),
    debugPad: (k = 0) => open(k),
    debugSheet: (k = 0) => open(k, !!pads.rooms[k]?.room?.sheet),
    debugClose: () => calls.leaveBuilding(),
  } satisfies Partial<TownDebug>;
}

function withQuestions(town: TownContext) {
  const { interior, calls, pads } = town;
  return {
    debugNext() {
      if (interior.mode === "lecture") calls.nextSlide();
      return interior.slide;
    },
    debugSlide(delta) {
      const last = (interior.slides?.length ?? 0) - 1;
      interior.slide = Math.max(0, Math.min(last, interior.slide + delta));
      if (interior.mode === "lecture") calls.showSlide();
    },
    debugTab(tab) {
      if (tab === "try") void calls.startQuiz();
      else if (interior.room) void calls.startLecture(interior.room);
    },
    debugAsk() {
      if (interior.mode === "worksheet") void calls.nextSheetQuestion();
      else void calls.startQuiz();
    },
    debugAnswer(right = true) {
      const { quiz, mode } = interior;
      const { correct = -1 } = quiz ?? {};
      if (!quiz?.q || correct < 0) return false;
      const index = right ? correct : (correct + 1) % Math.min(4, quiz.q.opts.length);
      const pad = pads.answers[index];
      if (pad && mode !== "worksheet") putPlayer(town, pad.x, pad.z);
      calls.answerOption(index);
      return true;
    },
    debugUnstick: () => calls.fetchUnstickHint(),
    debugTimeUp() {
      if (interior.sheet?.deadline) interior.sheet.deadline = Date.now() - 1;
    },
  } satisfies Partial<TownDebug>;
}

/** What the page of a hero's game offers to who tests it. */
interface GamePage {
  learn?: { debugSolve?(ok: boolean): boolean };
}

function inHeroCity({ calls, host }: TownContext) {
  return {
    debugHero: () => calls.heroCityStatus?.() ?? NO_HEROES,
    debugChoosePower: async (id) => calls.choosePower?.(id),
    debugGameSolve(ok = true) {
      if (!calls.heroCityStatus?.().game) return false;
      const page = host.querySelector("iframe")?.contentWindow as GamePage | null | undefined;
      return page?.learn?.debugSolve?.(ok) ?? false;
    },
    debugGameEnd: () => calls.endHeroGame?.(true),
    debugUseInstrument: () => calls.useInstrument?.(),
  } satisfies Partial<TownDebug>;
}

function looking(town: TownContext) {
  const { calls } = town;
  return {
    debugVoice: (on) => calls.setVoice(on),
    debugAvatar: (id) => calls.switchAvatar(id),
    debugOverview(on) {
      land(town);
      town.isMapOpen = on;
    },
    debugCamera(pos, look, seconds = 4) {
      land(town);
      town.debugCamera = pos && look ? { pos, look, until: town.seconds + seconds } : null;
    },
  } satisfies Partial<TownDebug>;
}

const sizeOf = (solid: TownSolid) => ("r" in solid ? solid.r : Math.max(solid.wide, solid.deep));

function measuring(town: TownContext) {
  const { buildings, solids, movers, scene, layout, perfGroups } = town;
  return {
    debugPlinths: () =>
      buildings
        .filter(({ exhibit }) => exhibit.id)
        .map(({ plinth: { x, z }, exhibit: { label } }) => {
          return { x: rounded(x, 1), z: rounded(z, 1), label };
        }),
    debugSolidsNear: (x, z, r = 3) =>
      (town.isInside ? solids.inside : solids.street)
        .map((solid) => ({ solid, far: Math.hypot(solid.x - x, solid.z - z) }))
        .filter(({ solid, far }) => far < r + sizeOf(solid))
        .map(({ solid, far }) => ({ ...solid, dist: rounded(far, 1) })),
    debugMovers: () =>
      movers.map(({ loop, s, len, kit }, i) => {
        const { x, z, turn } = loop(s);
        const at = { x: rounded(x, 2), z: rounded(z, 2), heading: rounded(turn, 3) };
        // All toys look along their own z.
        return { i, ...at, len, longZ: true, kit };
      }),
    debugScene: () => scene,
    debugGpu() {
      const { lamps, bins, benches, hydrants, bicycles } = layout;
      return weigh(scene, [lamps, bins, benches, hydrants, bicycles].flat().length);
    },
    debugPerf(name, on) {
      if (!PERF_GROUPS.includes(name as PerfGroup)) return false;
      for (const show of perfGroups[name as PerfGroup]) show(on);
      return true;
    },
  } satisfies Partial<TownDebug>;
}
