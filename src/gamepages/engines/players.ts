import { pick, type Random, seededRandom } from "../../core/random.ts";
import { makeSum } from "../../playspaces/frame/sums.ts";
import { type Hand, still } from "../frame/hands.ts";
import { Quiz } from "../frame/quiz.ts";

/** Rules as a child meets them. */
export interface Rules {
  step(hand: Hand, dt: number): void;
  readonly isOver: boolean;
  reachFor(option: string): Partial<Hand>;
}

interface Played {
  won: boolean;
  /** How long the round took. */
  seconds: number;
  right: number;
}

export type PlayerName = "thinks" | "guesses" | "presses everything" | "sleeps";

const STEP = 1 / 60;
/** Nobody plays longer; a game that waits for whoever sleeps ends here. */
const LONGEST = 420;
const KEYS = ["Space", "ArrowLeft", "ArrowRight", "ArrowUp", "ArrowDown", "KeyW"];

/**
 * Plays a round. Who thinks reads for 5 s, 4 s from level 5 on, and now and then slips; who guesses takes
 * whatever comes first.
 */
export function playRound(
  make: (quiz: Quiz, level: number, random: Random) => Rules,
  player: PlayerName,
  level: number,
  seed: number,
  of?: number,
): Played {
  const random = seededRandom(seed);
  const quiz = new Quiz({ ask: () => makeSum(level, random), of });
  const rules = make(quiz, level, random);
  const thinks = level < 5 ? 5 : 4;
  let [seconds, since, slip] = [0, 0, 0];
  let asked = quiz.current;
  let wanted = "";
  while (!rules.isOver && seconds < LONGEST) {
    seconds += STEP;
    since += STEP;
    if (quiz.current !== asked) {
      asked = quiz.current;
      since = 0;
      const isRead = player === "thinks" && random() > 0.04;
      wanted = asked ? (isRead ? asked.ans : pick(quiz.options, random)) : "";
    }
    let hand = still();
    if (player === "thinks" || player === "guesses") {
      const waits = since < (player === "thinks" ? thinks : 0.6);
      hand = { ...hand, ...rules.reachFor(waits ? "" : wanted) };
      slip = Math.max(0, slip - STEP);
      if (random() < 0.15 * STEP) slip = 0.3;
      if (slip > 0) hand = { ...hand, x: -hand.x, fresh: new Set() };
    } else if (player === "presses everything") {
      const turn = Math.floor(seconds * 2.5);
      const [x, y] = [((turn * 7) % 3) - 1, ((turn * 5) % 3) - 1];
      const fresh = new Set(random() < 8 * STEP ? [pick(KEYS, random)] : []);
      hand = { ...hand, x, y, go: turn % 2 > 0, drives: true, fresh };
    }
    rules.step(hand, STEP);
  }
  return { won: rules.isOver && quiz.won, seconds, right: quiz.right };
}
