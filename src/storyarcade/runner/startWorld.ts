import type { ArcadeQuestion, ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { makeQuestionFeed, type QuestionFeed } from "../../arcade/feed/questionFeed.ts";
import type { ArcadeFitMap } from "../../arcade/feed/skillLanes.ts";
import type { LaunchGame } from "../../stage3d/contract.ts";
import { sendAttempt } from "../../sw-register/queue.ts";
import { isOnline } from "../../sw-register/status.ts";
import type { WorldEntry } from "../catalogue/types.ts";
import { NO_SKILL } from "../storyGames/chooseSkill.ts";
import type { Fields, WorldFactory, WorldRunner } from "./types.ts";

/** What a world is played with. */
export interface WorldVisit {
  entry: WorldEntry;
  runner: WorldRunner;
  /** The skill that its questions begin with. */
  skill: ArcadeSkill;
  /** Skills to go on with. */
  alternates?: readonly ArcadeSkill[];
  fit?: ArcadeFitMap | null;
}

export interface WorldStart {
  canvas: HTMLCanvasElement;
  /** From 1 to 8. */
  tier: number;
  childLevel: number;
  year?: number;
  launchGame?: LaunchGame;
  /** Told of the first end only. */
  onFinish: (record: Fields) => void;
  /** Aborted when the child leaves. */
  signal: AbortSignal;
}

export interface PlayedWorld {
  handle: Awaited<ReturnType<WorldFactory>>;
  readonly feed: QuestionFeed | null;
  /** Begun without a network, it learns only later what the child is to be asked about. */
  askAbout: (visit: WorldVisit) => void;
  /** The last questions that went out, the newest last. */
  served: readonly ArcadeQuestion[];
}

/** A story asks so often: with all questions at hand it can be read to its end without a network. */
const STORY_LENGTH = 8;
const LONGEST_WAIT_MS = 12_000;
/** A page holds a few back, and an answer may come late. */
const SERVED_KEPT = 10;

/** Tells the back-end of a task that a child did in a world, or did not do yet. */
function reportWorldTask(
  { id, subject }: Pick<WorldEntry, "id" | "subject">,
  question: { prompt?: unknown } | null | undefined,
  ok: boolean,
): void {
  if (!question?.prompt) return;
  void sendAttempt({
    question: String(question.prompt),
    correct: !!ok,
    topic: `world:${id}`.slice(0, 100),
    subject: subject ?? null,
    format: "task",
    answerGiven: ok ? "done" : "not yet",
  });
}

/**
 * Loads a world and starts it, with questions of its own. Null when the child has left by then: the
 * world that arrived is gone again.
 */
export async function startWorld(
  visit: WorldVisit,
  start: WorldStart,
): Promise<PlayedWorld | null> {
  const { entry, runner } = visit;
  const { canvas, tier, childLevel, year, launchGame, onFinish, signal } = start;
  const isStory = runner.questions === "detailed";
  // Towns have feeds of their own, and labs ask nothing.
  const feedOn = ({ skill, alternates, fit }: WorldVisit) =>
    runner.world
      ? null
      : makeQuestionFeed(skill, {
          profile: runner.questions,
          alternates,
          fit,
          atHand: isStory ? STORY_LENGTH : undefined,
          noWarmup: !!entry.subject,
        });
  let feed = feedOn(visit);
  signal.addEventListener("abort", () => feed?.stop());
  const wait = isOnline() ? LONGEST_WAIT_MS : 0;
  const [make] = await Promise.all([runner.load(), feed?.ready(wait)]);
  if (signal.aborted) return null;

  const served: ArcadeQuestion[] = [];
  const nextQuestion = () => {
    const question = (runner.iframe ? feed?.nextReady() : feed?.nextQuestion()) ?? null;
    if (question) served.push(question);
    if (served.length > SERVED_KEPT) served.shift();
    return question;
  };
  let isOver = false;
  const handle = await make(canvas, {
    level: tier,
    childLevel,
    year,
    launchGame,
    nextQuestion,
    isTold: true,
    onResult(ok: boolean, question: ArcadeQuestion) {
      if (feed) feed.report(question, ok);
      else reportWorldTask(entry, question, ok);
    },
    onFinish(record: Fields) {
      if (isOver || signal.aborted) return;
      isOver = true;
      onFinish(record);
    },
  });
  const askAbout = (known: WorldVisit) => {
    if (feed?.skill.id !== NO_SKILL || known.skill.id === NO_SKILL) return;
    feed.stop();
    feed = feedOn(known);
  };
  if (!signal.aborted) {
    return {
      handle,
      served,
      askAbout,
      get feed() {
        return feed;
      },
    };
  }
  handle.dispose();
  return null;
}
