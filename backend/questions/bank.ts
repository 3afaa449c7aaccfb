import { seededRandom } from "../../src/core/random.ts";
import type { RegionId } from "../../src/core/region.ts";
import { CHESS } from "../content/chess/chess.ts";
import { makeClearly } from "../content/make.ts";
import { gettingStartedStrand } from "../content/maths/gettingStarted.ts";
import { HOMES } from "../content/moneyAndRulers.ts";
import { isTaughtIn, SUBJECTS } from "../content/subjects.ts";
import type { Level, MadeQuestion, Skill, SubjectContent, Topic } from "../content/types.ts";
import { notFound } from "../core/http.ts";

/** A skill with the places that it stands in. */
export interface TaughtSkill extends Skill {
  subject: SubjectContent["subject"];
  strand: string;
  topic: Topic;
}

function taughtIn(region: RegionId): SubjectContent[] {
  return SUBJECTS.flatMap(({ subject, strands }) => {
    const own = strands.flatMap((strand) => {
      const topics = strand.topics
        .filter((topic) => isTaughtIn(region, topic))
        .map((topic) => ({
          ...topic,
          skills: topic.skills.filter((skill) => isTaughtIn(region, skill)),
        }));
      return topics.length > 0 ? [{ ...strand, topics }] : [];
    });
    return own.length > 0 ? [{ subject, strands: own }] : [];
  });
}

const curricula: Record<RegionId, SubjectContent[]> = {
  uk: taughtIn("uk"),
  us: taughtIn("us"),
  in: taughtIn("in"),
};

/** What the children of a region are taught. */
export function subjectsOf(region: RegionId): SubjectContent[] {
  return curricula[region];
}

const allSkills = new Map<string, TaughtSkill>();
const allTopics = new Map<string, Topic & { subject: string; strand: string }>();
for (const { subject, strands } of [...SUBJECTS, CHESS]) {
  for (const { strand, topics } of strands) {
    for (const topic of topics) {
      allTopics.set(topic.id, { ...topic, subject, strand });
      for (const skill of topic.skills) {
        allSkills.set(skill.id, { ...skill, subject, strand, topic });
      }
    }
  }
}

export function findSkill(id: string): TaughtSkill | undefined {
  return allSkills.get(id);
}

/** The same for what belongs to school, and so to its catalogue, its tests and its advice. */
export function findSchoolSkill(id: string): TaughtSkill | undefined {
  const skill = allSkills.get(id);
  return skill?.subject === CHESS.subject ? undefined : skill;
}

/** The skill of an id that a request names, or a refusal. */
export function needSkill(id: string): TaughtSkill {
  const skill = allSkills.get(id);
  if (!skill) throw notFound("This skill");
  return skill;
}

export function findTopic(id: string) {
  return allTopics.get(id);
}

export function skillsOf(region: RegionId): TaughtSkill[] {
  return [...allSkills.values()].filter(
    (skill) =>
      skill.subject !== CHESS.subject &&
      isTaughtIn(region, skill) &&
      isTaughtIn(region, skill.topic),
  );
}

/** What a test may ask about. The ways to answer are there to be tried out, and of any subject. */
export function testedSkillsOf(region: RegionId): TaughtSkill[] {
  return skillsOf(region).filter(({ strand }) => strand !== gettingStartedStrand.strand);
}

export const FIRST_SECONDARY_YEAR = 7;

export const LEVEL_NAMES = ["easy", "medium", "hard"] as const;

export function isLevel(value: unknown): value is Level {
  return value === 0 || value === 1 || value === 2;
}

/**
 * A question of a skill with the names that the app's screens use. The same seed in the same region
 * gives the same question.
 */
export function makeQuestion(
  region: RegionId,
  skill: TaughtSkill,
  level: Level,
  seed: number,
): MadeQuestion {
  return {
    difficulty: LEVEL_NAMES[level],
    skillId: skill.id,
    skillLabel: skill.label,
    topicLabel: skill.topic.title,
    subject: skill.subject,
    ...makeClearly(skill, level, seededRandom(seed), HOMES[region]),
  };
}
