import {
  askHoneQuestion,
  forStage,
  type HonedSkill,
  reportServed,
  type ServedQuestion,
} from "../../arcade/feed/honeQuestion.ts";
import type { ContentSource, MechanicQuestion } from "../../arcade/kit/types.ts";

/** The skill of the curriculum that is honed. */
export interface HoneTarget {
  id: string;
  label: string;
  subject?: string | null;
  /** Why it was recommended. */
  kind?: string;
}

/**
 * Where the next question is: "there", still "coming", or "lost" with the network. A skill that has none
 * for games has "none".
 */
export type Supply = "coming" | "there" | "lost" | "none";

interface Listeners {
  /** `correct` is the first answer chosen; the round may have ended right after it. */
  onAnswer(question: MechanicQuestion, correct: boolean, endedRight: boolean): void;
  onSupply(supply: Supply): void;
}

/** Enough for a tunnel, but never more on their way than a slow network carries. */
const AHEAD = 8;
const MOST_IN_FLIGHT = 3;
/** So often another question is asked for when this one was seen before. */
const MOST_ASKS = 5;
const RETRY_MS = 2500;

const WARM_UP: MechanicQuestion = {
  prompt: "Warm-up: 2 + 2 = ?",
  options: ["3", "4", "5", "6"],
  answer: "4",
};

interface HoneSource extends ContentSource<MechanicQuestion> {
  id: string;
  prime(): void;
  /** Nothing more is asked for. */
  stop(): void;
}

const again = (question: ServedQuestion): ServedQuestion => ({ ...question, _again: true });

/**
 * The questions of one run, always a few ahead of the game. They belong to one skill: where that has no new one, or
 * none has come yet, the child answers one again. The story goes on with it, and the child's record leaves it out.
 */
export function honeContentSource(
  target: HoneTarget,
  { onAnswer, onSupply }: Listeners,
  ask = askHoneQuestion,
): HoneSource {
  const skill: HonedSkill = { id: target.id, subject: target.subject ?? "" };
  const ready: ServedQuestion[] = [];
  const shapes = new Set<string>();
  let last: ServedQuestion | null = null;
  /** The game waits for a question. */
  let isDry = true;
  let isFailing = false;
  let inFlight = 0;
  let retry: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;

  function tell(supply: Supply): void {
    if (!isOver) onSupply(supply);
  }

  /** A question that fits, one that was not met in this run if there is any. */
  async function findOne(): Promise<ServedQuestion | null> {
    let met: ServedQuestion | null = null;
    for (let n = 0; n < MOST_ASKS && !isOver; n++) {
      const reply = await ask(target.id);
      const question = forStage(reply, skill);
      const { shape = "" } = reply;
      if (question && !shapes.has(shape)) {
        if (shape) shapes.add(shape);
        return question;
      }
      met = question ?? met;
    }
    return met && again(met);
  }

  async function fetchOne(): Promise<void> {
    inFlight += 1;
    try {
      const question = await findOne();
      isFailing = false;
      if (question) {
        ready.push(question);
        if (isDry) tell("there");
        isDry = false;
      } else if (!last && ready.length === 0 && inFlight === 1) {
        tell("none");
      }
    } catch (error) {
      // The skill has no question for games. All else may be better in a moment.
      if (String(error).includes("404")) return tell("none");
      isFailing = true;
      if (isDry) tell("lost");
      clearTimeout(retry);
      if (!isOver) retry = setTimeout(fill, RETRY_MS);
    } finally {
      inFlight -= 1;
    }
  }

  function fill(): void {
    clearTimeout(retry);
    while (!isOver && inFlight < MOST_IN_FLIGHT && ready.length + inFlight < AHEAD) {
      void fetchOne();
    }
  }

  return {
    id: `hone-${target.id}`,
    label: target.label,
    adaptive: true,
    live: () => true,
    prime: fill,
    gen() {
      const question = ready.shift();
      fill();
      if (question) {
        last = question;
        return question;
      }
      isDry = true;
      tell(isFailing ? "lost" : "coming");
      return last ? again(last) : WARM_UP;
    },
    report(question, correct, endedRight = correct) {
      onAnswer(question, correct, endedRight);
      reportServed(question, correct);
    },
    stop() {
      isOver = true;
      clearTimeout(retry);
    },
  };
}
