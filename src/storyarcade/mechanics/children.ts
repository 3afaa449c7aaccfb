import type { ArcadeQuestion } from "../../arcade/feed/arcadeQuestion.ts";
import { pick, type Random, randInt, seededRandom, shuffled } from "../../core/random.ts";
import { CAST, type CastMember } from "../../toyworld/cast/cast.ts";
import { padPlace } from "./hop.ts";
import { makeMechanic } from "./makeMechanic.ts";
import { MECHANICS, type MechanicId } from "./mechanics.ts";
import type { StoryEnding, StoryMechanic } from "./types.ts";

/** Children who play in tests, as fast as the processor can. */
export interface Child {
  /** Seconds until an answer is found; without it, anything is pressed as soon as a press is taken. */
  thinks?: number;
  /** Does nothing at all. */
  sleeps?: true;
}

const STEP = 1 / 120;
/** Presses that the screen does not take: after right and wrong answers, and on what has just come. */
const AFTER = { right: 0.35 + 0.4, wrong: 0.9 + 0.4, fresh: 0.4 };
const SLIPS = 0.06;

function sums(random: Random): () => ArcadeQuestion {
  return () => {
    const [a, b] = [randInt(2, 20, random), randInt(2, 20, random)];
    const wrong = shuffled([a + b + 1, a + b - 1, a + b + 10, a + b - 2], random).slice(0, 3);
    const opts = shuffled([a + b, ...wrong], random).map(String);
    return { prompt: `${a} + ${b} = ?`, opts, ans: `${a + b}` };
  };
}

interface Played {
  game: StoryMechanic;
  theme: CastMember;
  ending: StoryEnding | null;
  isWon: boolean;
  seconds: number;
  pills: string[];
}

/** Lets a child play one game on an upright phone, for so many seconds at most. */
export function playGame(id: MechanicId, child: Child, most: number, seed: number): Played {
  const random = seededRandom(seed);
  const nextQuestion = sums(random);
  const size = { W: 320, H: 450, top: 28 };
  const theme = CAST[seed % CAST.length]!;
  const game = makeMechanic(id, {
    theme,
    story: theme.story,
    random,
    nextQuestion,
    particles: { burst() {}, draw() {} },
    camera: { kick() {} },
    size: () => size,
    nextPadQuestion() {
      const full = nextQuestion();
      return { q: full.prompt, ans: full.ans, full };
    },
    onResult() {},
    onTouched() {},
  });
  const { thinks, sleeps } = child;
  const isSure = () => thinks !== undefined && random() >= SLIPS;
  let freeAt = 0;
  let asked: unknown = null;
  let knownAt = 0;
  let pads = "";

  /** Whether the child has made up its mind about a question, and may press. */
  const isReady = (question: unknown, now: number) => {
    if (question !== asked) {
      asked = question;
      knownAt = now + (thinks ?? 0);
    }
    return now >= knownAt && now >= freeAt;
  };

  function press(now: number) {
    if ("onAnswer" in game) {
      asked ??= nextQuestion();
      if (!isReady(asked, now)) return;
      const ok = isSure() || random() < 0.25;
      game.onAnswer(ok);
      freeAt = now + (ok ? AFTER.right : AFTER.wrong);
      knownAt = freeAt + (thinks ?? 0);
    } else if ("tapPads" in game) {
      const { ans } = game.question();
      if (!isReady(game.question(), now)) return;
      const { pads: shown } = game.state;
      const pad = isSure() ? shown.find(({ value }) => value === ans)! : pick(shown, random);
      game.onTap(...padPlace(pad.slot, size.W, size.H));
      freeAt = now + 0.1;
    } else if ("needsPad" in game) {
      const values = game.padValues();
      if (values.join() !== pads) {
        pads = values.join();
        freeAt = Math.max(freeAt, now + AFTER.fresh);
      }
      const question = game.question();
      if (!question || !isReady(question, now)) return;
      game.onPad(isSure() ? question.ans : pick(values, random));
      freeAt = now + 0.2;
    } else {
      const isKnown = isReady(game.question(), now) && thinks !== undefined;
      const near = game.state.chips.filter(({ y }) => y < 0.9 * size.H).sort((a, b) => b.y - a.y);
      if (thinks === undefined) {
        if (near[0]) game.onMove(near[0].x);
        return;
      }
      const right = isKnown ? near.find(({ isRight }) => isRight) : undefined;
      const inTheWay = near.filter((chip) => chip !== right && chip.y > 0.6 * size.H);
      const places = [
        right?.x ?? size.W / 2,
        30,
        0.3 * size.W,
        0.5 * size.W,
        0.7 * size.W,
        size.W - 30,
      ];
      game.onMove(
        places.find((x) => inTheWay.every((chip) => Math.abs(chip.x - x) > 58)) ?? places[0]!,
      );
    }
  }

  let seconds = 0;
  for (; seconds < most && !game.done(); seconds += STEP) {
    game.sim(STEP);
    if (!sleeps) press(seconds);
  }
  const ending = game.done();
  const isWon = !!ending && (ending.title === theme.story.win || ending.emoji === "⚔️");
  return { game, theme, ending, isWon, seconds, pills: game.hud() };
}

export const ALL_MECHANICS = Object.keys(MECHANICS) as MechanicId[];
