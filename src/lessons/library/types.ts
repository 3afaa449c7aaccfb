/** One topic of the curriculum, as the back-end lists it. */
export interface Macroskill {
  id: string;
  subject: string;
  /** A plain title, or "area · topic · school year". */
  title: string;
  year: number | string;
  emoji?: string;
  skillCount: number;
  strand?: string;
}

export interface TopicSkill {
  id: string;
  label: string;
  emoji?: string;
}

/** Skill id → how well the child knows it: 2 is strong, 1 getting there, 0 started. */
export type SkillLevels = Record<string, number>;

export interface WorkingLevel {
  /** From 0 to 100. */
  level: number;
  /** "Mastery", "Secure", "Developing" or "Foundation". */
  band: string;
}

/** How the child stands in the areas of their subjects. */
export interface WorkingLevels {
  subjects?: { subject: string; strands?: ({ strand: string } & WorkingLevel)[] }[];
}

/** Why something that was pressed on a topic's card did not work. */
export interface TopicFailure {
  topicId: string;
  text: string;
}
