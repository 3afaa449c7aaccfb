import type { QuestionLevel } from "../served/fetchGameQuestion.ts";

const LIVES = 3;

/** The game has the colours of the sprint, but no clock to beat. */
export const BLURB = "How far can you climb?";

export interface Climb {
  lives: number;
  /** Right answers so far: only they lead higher. */
  round: number;
  points: number;
}

export const START: Climb = { lives: LIVES, round: 0, points: 0 };

export function levelOf(round: number): QuestionLevel {
  if (round < 3) return 0;
  return round < 7 ? 1 : 2;
}

export const LEVEL_WORDS = ["Easy", "Medium", "Hard"];

/** What is said after an answer, and for how long. */
export interface Feedback {
  isRight: boolean;
  words: string;
  ms: number;
}

export function afterAnswer(climb: Climb, isRight: boolean): { climb: Climb; feedback: Feedback } {
  const { lives, round, points } = climb;
  if (isRight) {
    const gain = (round + 1) * 5;
    return {
      climb: { lives, round: round + 1, points: points + gain },
      feedback: { isRight, words: `✅ +${gain} points!`, ms: 650 },
    };
  }
  return {
    climb: { ...climb, lives: lives - 1 },
    feedback: { isRight, words: "💔 Lost a life!", ms: lives > 1 ? 950 : 850 },
  };
}

/** One heart for each life, red while the child has it. */
export function heartsOf({ lives }: Climb): string {
  return "❤️".repeat(lives) + "🖤".repeat(LIVES - lives);
}
