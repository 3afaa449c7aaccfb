import { QUESTION_PROFILES, type QuestionProfile } from "../../src/arcade/feed/profiles.ts";
import { seededRandom } from "../../src/core/random.ts";
import type { RegionId } from "../../src/core/region.ts";
import type { Level } from "../content/types.ts";
import { type LEVEL_NAMES, skillsOf, type TaughtSkill } from "./bank.ts";
import { drawChoice, hasRoom, shapeOf } from "./gameQuestion.ts";

/** How many different questions a game could ask, out of all that were drawn, by how hard they are. */
type GameFit = Record<(typeof LEVEL_NAMES)[number], number>;

const DRAWN = 40;
/** With fewer different ones a game would ask the same again and again. */
const FEWEST = 8;
const NONE: GameFit = { easy: 0, medium: 0, hard: 0 };
/** From the last of these on, nobody reads faster. */
const YEARS = Array.from({ length: 11 }, (_, year) => year);
/** Nobody who waits for something else must notice. */
const SLICE_MS = 8;

/** What games have room for; "stage" is a mini-game's. */
type Profile = QuestionProfile | "lettered" | "stage";
const PROFILES = [...Object.keys(QUESTION_PROFILES), "lettered", "stage"] as Profile[];
/** By profile, then by the child's school year. */
type SkillFit = Record<Profile, GameFit[]>;
const counted = new Map<string, SkillFit>();
const keyOf = (region: RegionId, id: string) => `${region}/${id}`;

function countSkill(region: RegionId, skill: TaughtSkill): SkillFit {
  const random = seededRandom(1);
  /** Of each different question: how hard it is, and the first year that has time to read it. */
  const found = new Map(PROFILES.map((one) => [one, new Map<string, [Level, number]>()]));
  for (const level of [0, 1, 2] as const) {
    for (let i = 0; i < DRAWN; i++) {
      const choice = drawChoice({ region, random }, skill, level, i);
      if (!choice) continue;
      const shape = shapeOf(choice);
      for (const [profile, shapes] of found) {
        const room = profile === "stage" ? null : profile;
        const year = YEARS.find((one) => hasRoom(room, choice, skill, one));
        const [, before = Number.POSITIVE_INFINITY] = shapes.get(shape) ?? [];
        if (year !== undefined && year < before) shapes.set(shape, [level, year]);
      }
    }
  }
  const fitOf = (shapes: Map<string, [Level, number]>, year: number): GameFit => {
    const levels = [...shapes.values()].flatMap(([level, first]) => (first <= year ? [level] : []));
    if (levels.length < FEWEST) return NONE;
    const count = (level: Level) => levels.filter((one) => one === level).length;
    return { easy: count(0), medium: count(1), hard: count(2) };
  };
  return Object.fromEntries(
    [...found].map(([profile, shapes]) => [profile, YEARS.map((year) => fitOf(shapes, year))]),
  ) as SkillFit;
}

/** Counts some skills, beside everything else. */
async function countSkills(region: RegionId, skills: readonly TaughtSkill[]): Promise<void> {
  let since = performance.now();
  for (const skill of skills) {
    const key = keyOf(region, skill.id);
    if (counted.has(key)) continue;
    counted.set(key, countSkill(region, skill));
    if (performance.now() - since < SLICE_MS) continue;
    await new Promise((resolve) => setImmediate(resolve));
    since = performance.now();
  }
}

/** Counts, before anybody asks, which skills have questions for games: it takes some seconds. */
export const countGameFit = (region: RegionId) => countSkills(region, skillsOf(region));

/**
 * Which skills have questions for a game that a child of this school year plays. Just after the start those that
 * are asked about are counted first.
 */
export async function gameFit(
  region: RegionId,
  profile: string,
  ids: readonly string[],
  year: number,
): Promise<Record<string, GameFit>> {
  if (!PROFILES.includes(profile as Profile)) return {};
  const wanted = new Set(ids);
  const skills = skillsOf(region).filter(({ id }) => wanted.has(id));
  await countSkills(region, skills);
  const place = Math.min(year, YEARS.length - 1);
  return Object.fromEntries(
    skills.map(({ id }) => {
      const fit = counted.get(keyOf(region, id))!;
      return [id, fit[profile as Profile][place]!];
    }),
  );
}
