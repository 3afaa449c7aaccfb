import { rounded } from "../core/numbers.ts";
import type { TownContext } from "./context.ts";
import type { PanelStatus, TownStatus } from "./handle.ts";
import { NO_HEROES } from "./heroCity/records.ts";
import { sheetClock } from "./inside/worksheetsAndTests.ts";
import { DOWN } from "./life/camera.ts";
import { insideSolid, type Spot } from "./rules/solids.ts";

/** A fresh record of how the town stands. */
export function statusOf(town: TownContext): TownStatus {
  const { options, settings, subject, year, theme, sky, interior, calls } = town;
  const { asked, right, wrong, mode, seated, world: bench, sheets, sheet } = interior;
  const isTimed = mode === "worksheet" && !!sheet?.deadline;
  return {
    level: Number(options.level) || 1,
    finished: null,
    world: true,
    layout: "district",
    town: settings.name,
    subject,
    year,
    theme,
    sky,
    ...streetStatus(town),
    ...childStatus(town),
    ...calls.peopleStatus(),
    inside: town.isInside,
    mode,
    bench,
    seated,
    asked,
    right,
    wrong,
    sheets,
    panel: panelStatus(town),
    sheetClock: isTimed ? sheetClock(sheet.deadline, Date.now()).text : null,
    sheetTotal: sheet?.total ?? null,
    hero: calls.heroCityStatus?.() ?? NO_HEROES,
    ...workStatus(town),
  };
}

function streetStatus({ layout, buildings, podiums, exhibits, manifest, ...town }: TownContext) {
  const placeOf = (wanted: string) => buildings.findIndex(({ kind }) => kind === wanted);
  const { murals = [], posters = [], cards = {} } = manifest?.images ?? {};
  return {
    houses: layout.houses.length - buildings.length,
    buildings: buildings.length,
    kinds: buildings.map(({ kind }) => kind),
    firstHall: placeOf("hall"),
    studyHall: placeOf("study"),
    signs: buildings.map(({ topic }) => topic.display),
    roomsPerBuilding: buildings.map(({ topic }) =>
      topic.id.startsWith("__") ? -1 : topic.skills.length,
    ),
    exhibits: [...exhibits],
    guides: podiums.length,
    podiums: podiums.map(({ topic }) => topic.display),
    homework: town.homework.length,
    dataError: town.dataError,
    realPeople: manifest?.characters.length ?? 0,
    realClips: manifest?.clips.length ?? 0,
    murals: murals.length,
    posters: posters.length,
    cards: Object.keys(cards).length,
  };
}

function childStatus(town: TownContext) {
  const { player, companion, car, nearDoor, camera, above, isMapOpen, solids } = town;
  const here = town.isInside ? solids.inside : solids.street;
  const isIn = (spot: Spot | null) => !!spot && insideSolid(spot, here);
  const isOnWay = isMapOpen || above > 0;
  return {
    seconds: town.seconds,
    pos: { x: rounded(player.x, 1), z: rounded(player.z, 1) },
    speed: rounded(player.speed, 2),
    clip: player.body?.state ?? null,
    clipsReady: player.body?.actions.size ?? 0,
    nearDoor: nearDoor?.topic.display ?? null,
    driving: car && {
      on: car.on,
      speed: rounded(car.speed, 1),
      x: rounded(car.x, 1),
      z: rounded(car.z, 1),
      heading: rounded(car.turn, 2),
      driven: rounded(car.driven, 1),
    },
    collision: {
      solids: here.length,
      penetrating: isIn(player),
      tutorPenetrating: isIn(companion),
      cameraPenetrating: !isOnWay && isIn(camera.position),
    },
    overview: isMapOpen,
    intro: rounded(isMapOpen ? 0 : DOWN * above, 1),
  };
}

function panelStatus({ isInside, interior, lastBuilding }: TownContext): PanelStatus {
  const { mode, room, rooms, slides, slide, chapter, lessonError, quiz, sheet } = interior;
  const { unit } = lastBuilding?.topic ?? {};
  const isAsking = mode === "quiz" || mode === "worksheet";
  const count = slides?.length ?? 0;
  const unitOf = room?.chapter ?? null;
  return {
    open: isInside,
    topic: lastBuilding?.topic.display ?? null,
    tab: mode === "lecture" ? "learn" : isAsking ? "try" : "rooms",
    rooms: rooms?.length ?? null,
    room: room?.label ?? null,
    lesson: !!slides && !chapter && !lessonError,
    slides: count,
    slide,
    chapter: chapter &&
      unitOf && {
        title: chapter.title ?? "",
        unit: unitOf.unitTitle,
        course: unitOf.courseTitle,
        slides: count,
        slideTitle: slides?.[slide]?.title ?? null,
      },
    hallUnit: unit
      ? { unit: unit.unitTitle, hasChapter: unit.hasChapter, held: !!unit.chapterHeld }
      : null,
    lessonError,
    quiz: quiz?.q
      ? {
          prompt: quiz.q.prompt.slice(0, 80),
          opts: quiz.q.opts.length,
          picked: quiz.picked ?? null,
          ok: quiz.ok ?? null,
          eliminated: quiz.eliminated ?? null,
        }
      : quiz,
    unstick: interior.unstick?.length ?? null,
    sheet: sheet && { done: sheet.done, total: sheet.total, right: sheet.right },
  };
}

/** What it costs. */
function workStatus({ timing, stage, isPhone, perf }: TownContext) {
  const { simMs, sims, animMs, renderMs, frames } = timing;
  const { render, memory, programs } = stage.renderer.info;
  const each = (sum: number, count: number) => rounded(sum / Math.max(1, count), 2);
  return {
    timing: {
      simMsPerStep: each(simMs, sims),
      simsPerFrame: each(sims, frames),
      animMsPerFrame: each(animMs, frames),
      renderMsPerFrame: each(renderMs, frames),
      frames,
    },
    gpu: {
      calls: render.calls,
      triangles: render.triangles,
      textures: memory.textures,
      geometries: memory.geometries,
      programs: programs?.length ?? 0,
    },
    mobile: isPhone,
    perf: [...perf],
  };
}
