/** Where a child stands on a unit of the learning path. Any other status counts as "upcoming". */
type JourneyStatus = "mastered" | "current" | "upcoming" | "locked";

export interface JourneyUnit {
  /** The id of its topic. */
  id: string;
  title: string;
  emoji?: string;
  status: JourneyStatus | string;
  /** In percent. */
  accuracy?: number;
  attempts?: number;
  /** The skill that practice starts on. */
  firstSkill: string;
  mastered?: boolean;
}

/** The child's path through a subject. */
export interface JourneyReply {
  /** Nobody has said which school year the child is in. */
  needYear?: boolean;
  subject?: string;
  total?: number;
  /** How many units are mastered. */
  mastered?: number;
  units?: JourneyUnit[];
}

export interface MockPack {
  id: string;
  /** The heading that it is listed under. */
  group: string;
  emoji?: string;
  label: string;
  tier?: string;
  board?: string;
  sublabel?: string;
  questions: number;
  marks: number;
  durationMin: number;
  /** A calculator is allowed. */
  calc?: boolean;
  /** The first and the last school year that it is meant for. */
  years?: number[];
  negative?: {
    /** The marks that a wrong answer takes; the sign does not matter. */
    wrong: number;
  };
  /** Small print. */
  note?: string;
}

export interface NcertChapter {
  n: number;
  name: string;
  /** How many skills it has. */
  count: number;
  skillIds?: string[];
  /** The topic whose lesson teaches the chapter. */
  macroId?: string;
}
