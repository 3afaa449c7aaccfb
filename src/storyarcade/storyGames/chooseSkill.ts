import type { ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { type ArcadeFitMap, isArcadeFit } from "../../arcade/feed/skillLanes.ts";
import { yearName } from "../../core/region.ts";
import type { LaunchedSkill } from "../../stage3d/contract.ts";
import type { WorldEntry } from "../catalogue/types.ts";
import type { WorldRunner } from "../runner/types.ts";

/** Stands for a skill as long as nobody knows the child's. */
export const NO_SKILL = "warmup";

/** What the child's games choose from. */
export interface Shelf {
  /** The child's skills: those advised, then the others. */
  skills: readonly ArcadeSkill[];
  /** By profile: which skills have questions for it. */
  fits: ReadonlyMap<string, ArcadeFitMap>;
  /** The subject asked for; without one all skills will do. */
  subject?: string;
  /** The one skill asked for. */
  skillId?: string;
  /** Skills of subjects that have games of their own. */
  ofSubject: ReadonlyMap<string, readonly ArcadeSkill[]>;
}

/** The skill that a world will play. */
export interface SkillChoice {
  skill: ArcadeSkill;
  /** What was asked for, where the game cannot carry it. */
  fallback?: string;
  /** Nothing that was asked for has questions of the game's kind. */
  unbanked: boolean;
  /** Skills to go on with. */
  alternates: ArcadeSkill[];
}

export const profileOf = ({ questions = "quick" }: Pick<WorldRunner, "questions">) => questions;

type Fitting = Pick<Shelf, "fits">;

/** Whether a game of this profile can ask about a skill, if need be with letters for answers. */
function fits({ fits }: Fitting, profile: string, { id }: ArcadeSkill): boolean {
  const map = fits.get(profile);
  if (!map || isArcadeFit(map.get(id))) return true;
  return (
    profile !== "detailed" && !!fits.get("lettered") && isArcadeFit(fits.get("lettered")!.get(id))
  );
}

/** Whether a skill's answers have to ride as letters in a game of this profile. */
export function ridesAsLetters({ fits }: Fitting, profile: string, { id }: ArcadeSkill): boolean {
  const own = fits.get(profile)?.get(id);
  const lettered = fits.get("lettered")?.get(id);
  return (
    profile !== "detailed" && !!own && !isArcadeFit(own) && !!lettered && isArcadeFit(lettered)
  );
}

const inTurn = <T>(list: readonly T[], index: number): T | undefined => list[index % list.length];
const without = (list: readonly ArcadeSkill[], { id }: ArcadeSkill) =>
  list.filter((skill) => skill.id !== id);

/** A game of one subject asks about nothing else. */
function pickOfSubject(shelf: Shelf, profile: string, index: number, subject: string): SkillChoice {
  const skills = shelf.ofSubject.get(subject) ?? [];
  const fitting = skills.filter((skill) => fits(shelf, profile, skill));
  const skill = inTurn(fitting.length > 0 ? fitting : skills, index);
  if (skill) return { skill, unbanked: fitting.length === 0, alternates: without(skills, skill) };
  const label = `${subject} skills are loading…`;
  return {
    skill: { id: NO_SKILL, label, subject, lane: "subject" },
    unbanked: true,
    alternates: [],
  };
}

/** Which skill the game on the card at `index` of its section plays: the cards take turns. */
export function pickWorldSkill(
  shelf: Shelf,
  runner: Pick<WorldRunner, "questions">,
  index: number,
  ownSubject?: string,
): SkillChoice {
  const profile = profileOf(runner);
  if (ownSubject) return pickOfSubject(shelf, profile, index, ownSubject);

  const { skills, subject, skillId } = shelf;
  const isWished = (skill: ArcadeSkill) => !subject || skill.subject === subject;
  const fitting = skills.filter((skill) => fits(shelf, profile, skill));
  const unbanked = fitting.length === 0;
  const able = unbanked ? skills : fitting;
  const wished = able.filter(isWished);
  const others = able.filter((skill) => !isWished(skill));

  const asked = skillId ? skills.find(({ id }) => id === skillId) : undefined;
  const isAskedAble = !!asked && wished.includes(asked);
  const skill: ArcadeSkill = (isAskedAble ? asked : undefined) ??
    inTurn(wished, index) ??
    inTurn(others, index) ?? { id: NO_SKILL, label: "Warm-up", subject: "", lane: "explore" };
  const fallback = isAskedAble
    ? undefined
    : (asked?.label ?? (subject && !unbanked && wished.length === 0 ? subject : undefined));
  return { skill, fallback, unbanked, alternates: without([...wished, ...others], skill) };
}

/** What stands on the card of a world that asks nothing by itself. */
export function worldSkill({ title, subject }: WorldEntry, { town }: WorldRunner): ArcadeSkill {
  if (town) {
    const about = title.replace(/ Town$/, "").toLowerCase();
    // "year", "grade" or "class".
    const [year] = yearName(5).toLowerCase().split(" ");
    const label = `every ${about} topic of your ${year}`;
    return { id: "town", label, subject: "", lane: "explore" };
  }
  const label = subject ? `learn ${subject} by doing` : "no questions — a world to explore";
  return { id: "world", label, subject: subject ?? "", lane: "explore" };
}

/** The skill of a launched world, and those to go on with: what it came with before the child's others. */
export function launchedSkills(
  skills: readonly ArcadeSkill[],
  { alternates: given = [], ...asked }: LaunchedSkill,
): Pick<SkillChoice, "skill" | "alternates"> {
  const { subject } = asked;
  // Answers are filed under a skill's own subject, not under the town's.
  const known = (one: Pick<ArcadeSkill, "id" | "label">): ArcadeSkill =>
    skills.find(({ id }) => id === one.id) ?? {
      id: one.id,
      label: one.label,
      subject,
      lane: "subject",
    };
  const first = given.map(known);
  const others = skills.filter(({ id }) => !first.some((one) => one.id === id));
  const skill = known(asked);
  return { skill, alternates: without([...first, ...others], skill) };
}

/** One map of two: a skill has the first entry that fits. */
export function mergeFitMaps(a?: ArcadeFitMap, b?: ArcadeFitMap): ArcadeFitMap | undefined {
  if (!a || !b) return a ?? b;
  const ids = new Set([...a.keys(), ...b.keys()]);
  return new Map(
    [...ids].map((id) => [id, (isArcadeFit(a.get(id)) ? a.get(id) : b.get(id)) ?? null]),
  );
}

const SUBJECT_ORDER = ["maths", "english", "science", "humanities", "computing", "hindi", "11plus"];
const ALWAYS_SHOWN = 6;

/** The subjects to choose from: those in front, and the others. */
export function subjectChips(skills: readonly ArcadeSkill[]): { front: string[]; more: string[] } {
  const counts = new Map<string, number>();
  const advised = new Set<string>();
  for (const { subject, lane } of skills) {
    if (!subject) continue;
    counts.set(subject, (counts.get(subject) ?? 0) + 1);
    if (lane !== "explore") advised.add(subject);
  }
  const place = (subject: string) => SUBJECT_ORDER.indexOf(subject) + 1 || SUBJECT_ORDER.length + 1;
  const all = [...counts.keys()].sort(
    (a, b) => place(a) - place(b) || counts.get(b)! - counts.get(a)! || a.localeCompare(b),
  );
  const isFront = (subject: string) =>
    advised.has(subject) || SUBJECT_ORDER.includes(subject) || all.indexOf(subject) < ALWAYS_SHOWN;
  return { front: all.filter(isFront), more: all.filter((subject) => !isFront(subject)) };
}
