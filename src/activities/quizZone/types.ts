/** A quiz, as the list names it. */
export interface QuizEntry {
  id: string;
  emoji: string;
  topic: string;
  /** How many a paper has. */
  questions: number;
}

/** A paper of a quiz: the seed says which questions it asks, and in which order. */
export interface ServerQuiz {
  id: string;
  emoji: string;
  topic: string;
  seed: number;
  questions: { q: string; options: string[] }[];
}

interface QuizReview {
  q: string;
  correct: boolean;
  /** The right answer. */
  answer: string;
  /** The child's answer. */
  your?: string;
}

export interface QuizGrade {
  score: number;
  total: number;
  awarded: number;
  review: QuizReview[];
}
