import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { loadPlayer } from "../../../tests/players.ts";
import { fingersOn, PLAIN_THEME } from "../../arcade/kit/hands/gear.ts";
import { frame, newGame } from "../../arcade/kit/play.ts";
import { seededRandom } from "../../core/random.ts";
import { mechanicRegistry, POWER_GROUP_GAMES, WEAPON_CATEGORY_GAMES } from "../registry.ts";
import { honeContentSource } from "./honeSource.ts";
import { createStory, honeTier, playedYear, TRIUMPH, tierProfileFor } from "./story.ts";

const used = new Set([...POWER_GROUP_GAMES.values(), ...WEAPON_CATEGORY_GAMES.values()]);
const games = [...used].flatMap((id) => mechanicRegistry[id] ?? []);

const LEVELS = 5;
const FRAMES_A_SECOND = 60;
const LONGEST_RUN = 240;

beforeEach(() => void vi.spyOn(Math, "random").mockImplementation(seededRandom(5)));
afterEach(() => void vi.restoreAllMocks());

/** Questions that never come twice, as a skill of the child's has them. */
const makeAsk = () => {
  let asked = 0;
  return async () => {
    const n = 3 + asked++;
    return {
      prompt: `${n} × 7 = ?`,
      options: [0, 1, 7, 10].map((more) => `${7 * n + more}`),
      correct: 0,
    };
  };
};

test.each(games)(
  "a skill is honed in $id by a child who thinks before it answers",
  async (entry) => {
    const { rules, hand } = await loadPlayer(entry);
    for (const [year, thinking] of [
      [0, 5],
      [13, 4],
    ] as const) {
      const story = createStory(LEVELS);
      let wrong = 0;
      const source = honeContentSource(
        { id: "sums", label: "Sums", subject: "maths" },
        {
          onSupply: () => {},
          onAnswer(_, correct) {
            if (correct) story.strike();
            else wrong += 1;
          },
        },
        makeAsk(),
      );
      source.prime();
      await new Promise(setImmediate);

      const { pace, options } = tierProfileFor(year);
      const start = () =>
        newGame(rules, {
          theme: PLAIN_THEME,
          content: source,
          tier: honeTier(year),
          year: playedYear(year),
          twist: { speed: pace, options },
          rounds: LEVELS,
        });
      let game = start();
      let open = { q: game.q, at: 0 };
      let frames = 0;
      for (; story.now().beat < TRIUMPH && frames < LONGEST_RUN * FRAMES_A_SECOND; frames++) {
        if (game.over) game = start();
        if (open.q !== game.q) {
          open = { q: game.q, at: frames };
          await new Promise(setImmediate);
        }
        game.stage = story.now().beat + 1;
        const hasThought = frames - open.at > thinking * FRAMES_A_SECOND;
        if (hasThought && frames % 6 === 0) hand.play(game, true, fingersOn(game));
        frame(game, 1 / FRAMES_A_SECOND);
      }
      source.stop();
      const seen = `year ${year}: ${Math.round(frames / FRAMES_A_SECOND)} s, ${wrong} wrong`;
      expect(story.now().beat, seen).toBe(TRIUMPH);
      expect(wrong, seen).toBeLessThanOrEqual(1);
    }
  },
);

test.each(["freeze", "whack", "slash"])(
  "in %s the story goes on for a child who tries a wrong answer first",
  async (id) => {
    const entry = mechanicRegistry[id]!;
    const { rules, hand } = await loadPlayer(entry);
    const story = createStory(LEVELS);
    let known = 0;
    const source = honeContentSource(
      { id: "sums", label: "Sums", subject: "maths" },
      {
        onSupply: () => {},
        onAnswer(_, correct, endedRight) {
          if (correct) known += 1;
          if (endedRight) story.strike();
        },
      },
      makeAsk(),
    );
    source.prime();
    await new Promise(setImmediate);
    const game = newGame(rules, {
      theme: PLAIN_THEME,
      content: source,
      tier: 3,
      year: 4,
      rounds: LEVELS,
    });
    for (let n = 0; n < LONGEST_RUN * FRAMES_A_SECOND && !game.over; n++) {
      if (n % 30 === 0) hand.play(game, game.wrongs > 0, fingersOn(game));
      frame(game, 1 / FRAMES_A_SECOND);
      if (n % 30 === 0) await new Promise(setImmediate);
    }
    source.stop();
    expect([known, story.now().beat]).toEqual([0, TRIUMPH]);
  },
);
