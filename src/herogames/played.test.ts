import { afterEach, expect, test, vi } from "vitest";
import { GAMES, loadPlayer } from "../../tests/players.ts";
import { fingersOn, PLAIN_THEME } from "../arcade/kit/hands/gear.ts";
import { frame, newGame } from "../arcade/kit/play.ts";
import { stageForLevel } from "../arcade/kit/roundRules.ts";
import type { FrameQuestion } from "../core/frameMessages.ts";
import { randInt, seededRandom } from "../core/random.ts";
import { HERO_GAMES, type HeroGame } from "./heroGames.ts";
import { letterSource } from "./heroQuestions.ts";

const FRAMES = 60;
/** About fifty words: a child reads them for a while before anything is touched. */
const LONG: FrameQuestion = {
  prompt: "Which of these sentences tells best why the old lighthouse was moved? ".repeat(3),
  opts: ["The sea came nearer", "It was too dark", "Nobody lived there", "The stairs were steep"],
  ans: "The sea came nearer",
};
const READING = 20;

/** How many of ten long questions are right for one who reads them, or for one who presses anything at once. */
async function play({ plays, pieces }: HeroGame, level: number, reads: boolean, seed: number) {
  vi.spyOn(Math, "random").mockImplementation(seededRandom(seed));
  const { rules, hand } = await loadPlayer(GAMES.find(({ id }) => id === plays)!);
  let frames = 0;
  const line = { nextQuestion: () => LONG, report: () => {} };
  const source = letterSource(line, { pieces, now: () => (1000 * frames) / FRAMES });
  const start = () => {
    source.isReady();
    const rounds = 10 - source.state().answered;
    const setting = {
      tier: level,
      stage: stageForLevel(level),
      twist: { options: pieces },
      rounds,
    };
    return newGame(rules, { ...setting, theme: PLAIN_THEME, content: source });
  };
  let game = start();
  let fingers = fingersOn(game);
  let asked = { q: game.q, at: 0 };
  for (; source.state().answered < 10 && frames < 900 * FRAMES; frames++) {
    if (game.over) {
      // Who has lost all hearts goes on in a new game, once the answer was looked at.
      if (!source.isReady()) continue;
      game = start();
      fingers = fingersOn(game);
    }
    if (asked.q !== game.q) asked = { q: game.q, at: frames };
    if (frames % 6 === 0 && reads && frames - asked.at > READING * FRAMES)
      hand.play(game, true, fingers);
    if (frames % 6 === 0 && !reads) {
      const [x, y] = [randInt(20, 460), randInt(50, 300)];
      const presses = [
        fingers.tap,
        fingers.hold,
        fingers.letGo,
        () => fingers.choose(randInt(0, 3)),
      ];
      presses[randInt(0, 3)]!(x, y);
    }
    frame(game, 1 / FRAMES);
  }
  return source.state();
}

afterEach(() => void vi.restoreAllMocks());

test.each([...HERO_GAMES])(
  "%s clears a rung for who reads, and for nobody else",
  async (_, game) => {
    for (const level of [1, 8]) {
      const reader = await play(game, level, true, level);
      expect(reader, `level ${level}`).toMatchObject({ answered: 10 });
      expect(reader.score, `level ${level}`).toBeGreaterThanOrEqual(9);
      let guessed = 0;
      for (const seed of [1, 2, 3]) guessed += (await play(game, level, false, seed)).score / 3;
      // One in three is right by chance; a lucky round may have more.
      expect(guessed, `guessed at level ${level}`).toBeLessThan(5.5);
    }
  },
);
