import type { WritingFeedback, WritingMarks } from "./writingRecords.ts";

/** What a child has written to one prompt, and what came of it. */
export interface Piece {
  text: string;
  /** Ticked rows of the checklist. */
  ticks: readonly string[];
  message: string;
  /** A check is under way. */
  isChecking: boolean;
  feedback: WritingMarks | null;
  /** The score of the draft before. */
  previousScore: number | null;
  /** How many checks have succeeded. */
  drafts: number;
  /** The text that was handed in, until the child goes on with it. */
  handedIn: string | null;
}

export const NEW_PIECE: Piece = {
  text: "",
  ticks: [],
  message: "",
  isChecking: false,
  feedback: null,
  previousScore: null,
  drafts: 0,
  handedIn: null,
};

/** What would be lost if the child left now: what was handed in is finished. */
export const unfinished = ({ text, handedIn }: Piece) => (text === handedIn ? "" : text);

export function withTick(piece: Piece, item: string): Piece {
  const { ticks } = piece;
  return {
    ...piece,
    ticks: ticks.includes(item) ? ticks.filter((one) => one !== item) : [...ticks, item],
  };
}

export function checked(piece: Piece, { awarded, words, feedback }: WritingFeedback): Piece {
  const drafts = piece.drafts + 1;
  const message =
    drafts === 1 ? `Lovely writing! +${awarded}⭐ (${words} words)` : `Draft ${drafts} checked!`;
  return { ...piece, isChecking: false, drafts, message, feedback: feedback ?? null };
}

/** The text stays: the child goes on writing, and sees later what it changed. */
export function revised(piece: Piece): Piece {
  const previousScore = piece.feedback?.score ?? piece.previousScore;
  return { ...piece, previousScore, feedback: null, message: "", handedIn: null };
}

/** "▲ +12", "▼ -5", or null when there is nothing to compare or no difference. */
export function changeMark(score: number, previous: number | null): string | null {
  if (previous === null || score === previous) return null;
  return score > previous ? `▲ +${score - previous}` : `▼ ${score - previous}`;
}
