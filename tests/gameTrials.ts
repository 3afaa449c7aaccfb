import { expect, test, vi } from "vitest";
import {
  fingersOn,
  type Heard,
  PLAIN_THEME,
  scriptedSource,
} from "../src/arcade/kit/hands/gear.ts";
import type { Fingers } from "../src/arcade/kit/hands/hand.ts";
import { frame, newGame } from "../src/arcade/kit/play.ts";
import { isWon } from "../src/arcade/kit/roundRules.ts";
import { hideStage, type Size, showStage } from "../src/arcade/kit/shape.ts";
import type { GameEntry, GameQuestion, Twist } from "../src/arcade/kit/types.ts";
import { randInt, seededRandom } from "../src/core/random.ts";
import { loadPlayer } from "./players.ts";

const FRAMES_A_SECOND = 60;
const LONGEST_GAME = 300;
/** Seconds that a child needs to read a short question and find its answer. */
const THINKING = 1.5;

/**
 * One who tries answer after answer takes a wrong one first, and ends with the right one. One who wants
 * wrong answers takes the right one only where nothing else would ever end the round.
 */
type Player = "right" | "wrong" | "trying" | "guessing" | "idle";
const GIVES_UP = 12;

/** Touches the stage here and there, unread. */
function pressAnywhere({ tap, hold, letGo, choose }: Fingers): void {
  const [x, y] = [randInt(20, 460), randInt(50, 300)];
  const press = [() => tap(x, y), () => hold(x, y), () => letGo(x, y), () => choose(randInt(0, 5))];
  press[randInt(0, 3)]!();
}

export interface Setting {
  tier: number;
  stage: number;
  seed?: number;
  /** What the questions say that they take, in seconds. */
  needed?: number;
  /** Seconds until the child does anything. */
  thinking?: number;
  year?: number;
  twist?: Twist;
  /** What the stage fills: in a narrow one, long answers take more of it. */
  screen?: Size;
}

/** Plays a whole game without a screen. */
export async function playGame(entry: GameEntry, player: Player, setting: Setting) {
  const { tier, stage, seed = 1, needed, thinking = THINKING, screen, year, twist } = setting;
  if (screen) showStage(screen, {});
  vi.spyOn(Math, "random").mockImplementation(seededRandom(seed * 7919 + tier));
  const { rules, hand } = await loadPlayer(entry);
  const source = scriptedSource(entry.kind, needed);
  const game = newGame(rules, {
    theme: PLAIN_THEME,
    content: source.content,
    tier,
    stage,
    year,
    twist,
  });
  const fingers = fingersOn(game);
  let frames = 0;
  let asked = { q: game.q, at: 0 };
  for (; !game.over && frames < LONGEST_GAME * FRAMES_A_SECOND; frames++) {
    if (asked.q !== game.q) asked = { q: game.q, at: frames };
    const hasThought = frames - asked.at > thinking * FRAMES_A_SECOND;
    if (hasThought && frames % 6 === 0) {
      const hasTried = game.wrongs > (rules.forgives ?? 0);
      const isStuck = hasTried && frames - asked.at > GIVES_UP * FRAMES_A_SECOND;
      if (player === "guessing") pressAnywhere(fingers);
      else if (player !== "idle") {
        const wantsRight = player === "right" || (player === "trying" ? hasTried : isStuck);
        hand.play(game, wantsRight, fingers);
      }
    }
    frame(game, 1 / FRAMES_A_SECOND);
  }
  vi.restoreAllMocks();
  hideStage();
  return { game, ...source, seconds: frames / FRAMES_A_SECOND };
}

/** The source hears of each question once, in their order. A race may end while one is open. */
function expectReported(given: GameQuestion[], heard: Heard[]): void {
  expect(heard.length).toBeGreaterThanOrEqual(given.length - 1);
  const isInOrder = heard.every(({ question }, i) => question === given[i]);
  expect(isInOrder, `${given.length} asked, ${heard.length} reported`).toBe(true);
}

/** Proves that a child who knows the answers wins each of these games, and that others do not. */
export function tryGames(entries: GameEntry[], settings: Setting[]): void {
  test.each(entries)(
    "$id is won by a child who knows the answers, at every level",
    async (entry) => {
      for (const setting of settings) {
        const { game, given, heard } = await playGame(entry, "right", setting);
        const seen = `${JSON.stringify(setting)}: ${game.result} of ${game.rounds}, over: ${game.over}`;
        expect(game.over, seen).toBe(true);
        // At the hardest level something may come between a child and an answer, not more often than once.
        expect(game.result, seen).toBeGreaterThanOrEqual(game.rounds - 1);
        expect(heard.filter(({ correct }) => !correct).length, seen).toBeLessThanOrEqual(1);
        expectReported(given, heard);
      }
    },
  );

  test.each(entries)(
    "$id is won by a child who needs time to think, in every year",
    async (entry) => {
      for (const [year, thinking, tier, stage] of [
        [1, 5, 1, 1],
        [4, 5, 4, 3],
        [5, 4, 5, 5],
        [13, 4, 8, 5],
      ] as const) {
        const twist = { speed: 1.24, options: year === 1 ? 3 : undefined };
        const { game } = await playGame(entry, "right", { tier, stage, year, thinking, twist });
        const seen = `tier ${tier}: ${game.result} of ${game.rounds}`;
        expect(isWon(game.result, game.rounds, 13), seen).toBe(true);
      }
    },
  );

  test.each(entries)("$id is lost by one who takes wrong answers", async (entry) => {
    for (const setting of settings) {
      const { game, given, heard } = await playGame(entry, "wrong", setting);
      const seen = `${JSON.stringify(setting)}: ${game.result} of ${game.rounds}`;
      expect(game.over, seen).toBe(true);
      // A ball may glance off something into the right answer.
      expect(game.result, seen).toBeLessThanOrEqual(1);
      expect(heard.filter(({ correct }) => correct).length, seen).toBeLessThanOrEqual(1);
      expectReported(given, heard);
    }
  });

  test.each(entries)("$id is lost by one who tries answer after answer", async (entry) => {
    for (const setting of settings) {
      const { game, heard } = await playGame(entry, "trying", setting);
      const seen = `${JSON.stringify(setting)}: ${game.result} of ${game.rounds}`;
      expect(game.result, seen).toBeLessThanOrEqual(1);
      expect(heard.filter(({ correct }) => correct).length, seen).toBeLessThanOrEqual(1);
    }
  });

  test.each(entries)("$id is as hard to guess as its questions are", async (entry) => {
    const { tier, stage } = settings[Math.floor(settings.length / 2)]!;
    let score = 0;
    for (let seed = 1; seed <= 6; seed++) {
      const { game } = await playGame(entry, "guessing", { tier, stage, seed });
      score += game.result / game.rounds / 6;
    }
    // Some have two answers to choose from.
    expect(score).toBeLessThan(0.62);
  });

  test.each(entries)("$id ends by itself, or waits for ever", async (entry) => {
    const { game, given } = await playGame(entry, "idle", { tier: 1, stage: 5 });
    expect(game.over).toBe(!game.rules.waits);
    if (game.rules.waits) expect(given.length).toBeLessThanOrEqual(2);
  });
}
