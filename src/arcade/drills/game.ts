import { unasked } from "../../core/unasked.ts";
import type { Asking, Outcome, Question, QuestionDrill, Setting } from "./types.ts";

/** A game of questions, told without a clock. */
export interface Game<Q extends Question = Question> {
  round: number;
  score: number;
  /** How each question ended that is done with. */
  results: readonly boolean[];
  question: Q;
  /** What was asked in this game, the latest last. */
  asked: readonly string[];
  /** What the drill dealt for this game. */
  dealt: unknown;
  outcome: Outcome | null;
  /** False while the outcome of the last answer shows, and after the last question. */
  isOpen: boolean;
  isOver: boolean;
}

/** Tells questions apart: the same one may come with other answers to choose from. */
const nameOf = (question: Question) =>
  JSON.stringify(question, (field, value) => (field === "from" ? undefined : value));

/** Asks for what this game has not asked yet, as long as the drill has anything else. */
function askNew<Q extends Question>(
  drill: QuestionDrill<Q>,
  asking: Asking,
  asked: readonly string[],
): Pick<Game<Q>, "question" | "asked"> {
  const question = unasked(() => drill.ask(asking), nameOf, asked);
  return { question, asked: [...asked, nameOf(question)] };
}

export function beginGame<Q extends Question>(drill: QuestionDrill<Q>, setting: Setting): Game<Q> {
  const game = drill.deal?.(setting);
  const first = askNew(drill, { ...setting, round: 0, game }, []);
  const fresh = { round: 0, score: 0, results: [], outcome: null, isOpen: true, isOver: false };
  return { ...fresh, ...first, dealt: game };
}

function nextQuestion<Q extends Question>(
  drill: QuestionDrill<Q>,
  game: Game<Q>,
  setting: Setting,
): Game<Q> {
  const round = game.round + 1;
  const asking: Asking = { ...setting, round, game: game.dealt };
  return { ...game, round, ...askNew(drill, asking, game.asked), isOpen: true };
}

function isLast({ length }: QuestionDrill, round: number, score: number): boolean {
  if ("rounds" in length) return round + 1 >= length.rounds;
  return length.maxScore !== undefined && score >= length.maxScore;
}

/** The game after an answer; the very same game where no answer is taken, as after a second tap. */
export function answered<Q extends Question>(
  drill: QuestionDrill<Q>,
  game: Game<Q>,
  outcome: Outcome,
  setting: Setting,
): Game<Q> {
  if (!game.isOpen) return game;
  const stays = !outcome.right && drill.staysWhenWrong;
  const score = game.score + (outcome.right ? 1 : 0);
  const results = stays ? game.results : [...game.results, outcome.right];
  const judged = { ...game, score, results, outcome };
  if (!stays && isLast(drill, game.round, score)) return { ...judged, isOpen: false, isOver: true };
  if (drill.delay !== undefined) return { ...judged, isOpen: false };
  return stays ? judged : nextQuestion(drill, judged, setting);
}

/** The game when the outcome has shown long enough. */
export function movedOn<Q extends Question>(
  drill: QuestionDrill<Q>,
  game: Game<Q>,
  setting: Setting,
): Game<Q> {
  const quiet = { ...game, outcome: null };
  if (game.isOver || game.isOpen) return quiet;
  if (game.outcome && !game.outcome.right && drill.staysWhenWrong)
    return { ...quiet, isOpen: true };
  return nextQuestion(drill, quiet, setting);
}

export function skipped<Q extends Question>(
  drill: QuestionDrill<Q>,
  game: Game<Q>,
  setting: Setting,
): Game<Q> {
  return game.isOpen ? nextQuestion(drill, { ...game, outcome: null }, setting) : game;
}

/** How long the outcome shows before `movedOn`, or before the done card. */
export function pauseAfter(drill: QuestionDrill, { outcome, isOver }: Game): number {
  const { delay, endDelay, flash = 150 } = drill;
  const both = typeof delay === "number" ? [delay, delay] : delay;
  const pause = both?.[outcome?.right ? 0 : 1];
  return isOver ? (endDelay ?? pause ?? 120) : (pause ?? flash);
}

/** The score that levels up. A game of rounds never asks for a perfect one. */
export function targetOf({ length }: QuestionDrill, level: number, year?: number): number {
  if (length.target) return length.target(level, year);
  const { rounds, base = rounds } = length as { rounds: number; base?: number };
  return Math.min(rounds - 1, base + Math.floor(level / 2));
}
