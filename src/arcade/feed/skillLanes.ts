import { apiRequest } from "../../core/api.ts";
import { getCatalog } from "../../core/cachedReads.ts";
import { type GameSkill, gameSkills, isInPictures, skillsInReach } from "../../core/gameSkills.ts";
import { clearOnChildChange, readKid } from "../../core/session.ts";
import { readOnce } from "../../core/useApiData.ts";
import type { ArcadeSkill } from "./arcadeQuestion.ts";

const LANES = ["focus", "review", "levelUp", "stretch"] as const;
type Recommendations = Partial<
  Record<(typeof LANES)[number], { skillId?: string; label: string; subject?: string }[]>
>;

interface SkillLanes {
  /** What the child is advised to work on. */
  lanes: ArcadeSkill[];
  /** The rest of what the child can have met, nearest first. */
  pool: ArcadeSkill[];
}

/** The own year first, then the years before it, last what comes next: else all new children get the same. */
function nearestFirst(skills: GameSkill[], year: number | undefined): GameSkill[] {
  if (year === undefined) return skills;
  const distance = (skill: GameSkill) =>
    skill.year > year ? Number.POSITIVE_INFINITY : year - skill.year;
  return skillsInReach(skills, year).sort((a, b) => distance(a) - distance(b));
}

/** The child's skills, sorted for the screens that choose among them. Never fails. */
export async function loadSkillLanes(): Promise<SkillLanes> {
  const [advice, catalog] = await Promise.all([
    readOnce<Recommendations>("/kid/recommendations").catch(() => null),
    getCatalog().catch(() => null),
  ]);
  const advised = new Map<string, ArcadeSkill>();
  for (const lane of LANES) {
    for (const { skillId: id, label, subject = "" } of advice?.[lane] ?? []) {
      if (id && !advised.has(id) && !isInPictures(id))
        advised.set(id, { id, label, subject, lane });
    }
  }
  const others = gameSkills(catalog ?? {}).filter(
    ({ id }) => !advised.has(id) && !isInPictures(id),
  );
  const pool = nearestFirst(others, readKid()?.yearGroup).map(
    ({ id, label, subject }): ArcadeSkill => ({ id, label, subject, lane: "explore" }),
  );
  return { lanes: [...advised.values()], pool };
}

/** How many questions of each kind a skill has; null when the back-end said nothing of it. */
type ArcadeFitEntry = Record<string, number> | null;
export type ArcadeFitMap = ReadonlyMap<string, ArcadeFitEntry>;

const MOST_AT_ONCE = 500;
type KnownFit = Map<string, ArcadeFitEntry>;
const fits = new Map<string, KnownFit>();
/** By profile: what another screen has asked for and not heard yet. */
const underWay = new Map<string, Promise<void>>();
clearOnChildChange(() => {
  fits.clear();
  underWay.clear();
});

async function askFit(profile: string, missing: string[], known: KnownFit): Promise<void> {
  for (let from = 0; from < missing.length; from += MOST_AT_ONCE) {
    const skillIds = missing.slice(from, from + MOST_AT_ONCE);
    const reply = await apiRequest<{ fit?: Record<string, ArcadeFitEntry> }>(
      "POST",
      "/kid/arcade-fit",
      { profile, skillIds },
    ).catch(() => null);
    const fit = new Map(Object.entries(reply?.fit ?? {}));
    for (const id of skillIds) known.set(id, fit.get(id) ?? null);
  }
}

/** Which skills have questions that a game of this profile can ask. What was asked for once is kept. */
export async function fetchArcadeFit(
  profile: string,
  skills: readonly Pick<ArcadeSkill, "id">[],
): Promise<ArcadeFitMap> {
  const known: KnownFit = fits.get(profile) ?? new Map();
  fits.set(profile, known);
  const ids = [...new Set(skills.map(({ id }) => id))].filter(Boolean);
  for (;;) {
    const missing = ids.filter((id) => !known.has(id));
    if (missing.length === 0) return known;
    const before = underWay.get(profile);
    const asked = before ?? askFit(profile, missing, known);
    underWay.set(profile, asked);
    await asked;
    if (!before) underWay.delete(profile);
  }
}

/** The cards of games take turns with the child's nearest skills: what can be asked of these is known first. */
export const NEAREST = 100;

/** Nothing known counts as fitting. */
export const isArcadeFit = (entry: ArcadeFitEntry | undefined): boolean =>
  !entry || Object.values(entry).some((count) => count > 0);
