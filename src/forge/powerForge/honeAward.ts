/** What is told of a run in which a skill was mastered. */
export interface HoneCompletion {
  skillId: string;
  correct: number;
  subject: string;
  seconds: number;
}

/** What honing a skill has earned. */
export interface HoneAward {
  awarded?: number;
  /** Nothing, as the day has no more to give. */
  isFull?: boolean;
  /** Days in a row on which something was honed. */
  streak?: number;
  milestone?: boolean;
  bonus?: number;
}
