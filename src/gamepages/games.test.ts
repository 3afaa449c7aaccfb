import { expect, test } from "vitest";
import { allLegalMoves } from "../clubs/chess/rules/chessRules.ts";
import { thinkThrough } from "../clubs/chess/rules/thinking.ts";
import { pick, type Random, seededRandom } from "../core/random.ts";
import { makeSum } from "../playspaces/frame/sums.ts";
import { Defence } from "./engines/boards/defence.ts";
import { Jewels } from "./engines/boards/jewels.ts";
import { Match } from "./engines/boards/match.ts";
import { Plots } from "./engines/boards/plots.ts";
import { Pool } from "./engines/boards/pool.ts";
import { DRIVES } from "./engines/gates/drives.ts";
import { Park } from "./engines/gates/park.ts";
import { Run } from "./engines/gates/rules.ts";
import { Deliveries } from "./engines/platforms/deliveries.ts";
import { Field } from "./engines/platforms/field.ts";
import { Hillside } from "./engines/platforms/hillside.ts";
import { Islands } from "./engines/platforms/islands.ts";
import { Theatre } from "./engines/platforms/theatre.ts";
import { type PlayerName, playRound, type Rules } from "./engines/players.ts";
import { Belt } from "./engines/shooting/belt.ts";
import { Creatures } from "./engines/shooting/creatures.ts";
import { Raiders } from "./engines/shooting/raiders.ts";
import { Range } from "./engines/shooting/range.ts";
import { still } from "./frame/hands.ts";
import { Quiz } from "./frame/quiz.ts";
import { GAMES, type GameName } from "./games.ts";

type Make = (quiz: Quiz, level: number, random: Random) => Rules;

const drive =
  (name: keyof typeof DRIVES): Make =>
  (quiz, level, random) =>
    new Run(quiz, DRIVES[name], level, random);

/** Every game by its rules. */
const RULES: Record<Exclude<GameName, "chess">, Make> = {
  hexgl: drive("hexgl"),
  "kenney-platformer": (quiz, level) => new Islands(quiz, level),
  ablast: (quiz, level) => new Creatures(quiz, level),
  racing: drive("racing"),
  "kenney-racing": drive("kenney-racing"),
  trucktown: drive("trucktown"),
  aviator: drive("aviator"),
  folio: (quiz, level, random) => new Park(quiz, level, random),
  sketchbook: (quiz, level) => new Deliveries(quiz, level),
  "godot-platformer": (quiz, level) => new Theatre(quiz, level),
  "squash-the-creeps": (quiz, level, random) => new Field(quiz, level, random),
  summerfestival: (quiz, level) => new Hillside(quiz, level),
  threefps: (quiz, level, random) => new Range(quiz, level, random),
  spacepirates: (quiz, level, random) => new Raiders(quiz, level, random),
  spacegame: (quiz, level, random) => new Belt(quiz, level, random),
  pool: (quiz, level, random) => new Pool(quiz, level, random),
  "kenney-match3": (quiz, level, random) => new Jewels(quiz, level, random),
  "kenney-citybuilder": (quiz, level, random) => new Plots(quiz, level, random),
  towerdefense: (quiz, level) => new Defence(quiz, level),
};

/** Who sleeps does the same in every round, until the game gives up waiting. */
const ROUNDS = { thinks: 8, guesses: 8, "presses everything": 8, sleeps: 2 };

/** Which share of the rounds at a level is won, and how long they take. */
function rounds(name: keyof typeof RULES, player: PlayerName, level: number) {
  const length = ROUNDS[player];
  const all = Array.from({ length }, (_, i) =>
    playRound(RULES[name], player, level, 31 * i + level, GAMES[name].questions),
  );
  const mean = all.reduce((sum, { seconds }) => sum + seconds, 0) / length;
  return { won: all.filter(({ won }) => won).length / length, seconds: Math.round(mean) };
}

test.each(Object.keys(RULES) as (keyof typeof RULES)[])(
  "%s is won by who knows, and by nobody else",
  (name) => {
    for (const level of [1, 8]) {
      const thinks = rounds(name, "thinks", level);
      const others = (["guesses", "presses everything", "sleeps"] as const).map(
        (player) => [player, rounds(name, player, level)] as const,
      );
      if (process.env.TELL) console.log(name, level, JSON.stringify([thinks, ...others]));
      expect(thinks.won, `level ${level}`).toBeGreaterThan(0.8);
      // Children read more slowly than this one.
      expect(thinks.seconds).toBeGreaterThan(80);
      expect(thinks.seconds).toBeLessThan(240);
      for (const [player, { won }] of others)
        expect(won, `who ${player}, at level ${level}`).toBeLessThan(0.13);
    }
  },
);

test("whoever taps a rock shoots at that one, wherever the ship is", () => {
  const quiz = new Quiz({ ask: () => makeSum(1) });
  const belt = new Belt(quiz, 1);
  while (!quiz.current) belt.step(still(), 1 / 60);
  const rock = belt.rocks.find(({ option }) => option === quiz.current!.ans)!;
  belt.x = rock.x > 0 ? -9 : 9;
  const at = { x: 0, y: 0 };
  belt.step({ ...still(), at, tap: at }, 1 / 60, rock.x);
  for (let i = 0; i < 120; i++) belt.step({ ...still(), at }, 1 / 60, rock.x);
  expect(quiz).toMatchObject({ right: 1, wrong: 0 });
});

test("a chess game is won by who answers and heeds the hints, and lost on time by who sleeps", () => {
  for (const level of [1, 8]) {
    const all = [1, 2, 3, 4].map((seed) => playMatch(level, seed));
    if (process.env.TELL) console.log("chess", level, JSON.stringify(all));
    expect(all.filter(({ won }) => won).length).toBeGreaterThan(2);
  }
  const match = new Match(new Quiz({ ask: () => null }), 1);
  for (let i = 0; i < 250 * 60 && !match.isOver; i++) match.step(still(), 1 / 60);
  expect([match.reason, match.won]).toEqual(["clock", false]);
});

/** Reads for 5 s, then answers; looks for 4 s, then moves. */
function playMatch(level: number, seed: number) {
  const random = seededRandom(seed);
  const quiz = new Quiz({ ask: () => makeSum(level, random), of: 40 });
  const match = new Match(quiz, level, random);
  // An older child plays better chess.
  const skill = level < 5 ? 0.5 : 0.9;
  let told = 0;
  for (let i = 0; i < 900 && !match.isOver; i++) {
    for (let k = 0; k < 4 * 20; k++) match.step(still(), 1 / 20);
    if (quiz.current) match.answer(quiz.current.ans);
    else if (match.position.white && !match.isOver) {
      const { board, rights } = match.position;
      const isGood = match.hints > told || random() < skill;
      told = match.hints;
      const found = isGood ? thinkThrough(match.search()).move : null;
      match.move(found ?? pick(allLegalMoves(board, true, rights), random));
    }
  }
  const { won, reason, moves, clock, hints } = match;
  return { won, reason, moves, clock: Math.round(clock), hints };
}
