import type { ArcadeQuestion, ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { makeQuestionFeed, type QuestionFeed } from "../../arcade/feed/questionFeed.ts";
import { type ArcadeFitMap, fetchArcadeFit } from "../../arcade/feed/skillLanes.ts";
import { apiRequest } from "../../core/api.ts";
import { isOnline } from "../../sw-register/status.ts";
import type { QuizCalls } from "../calls.ts";
import type { TownContext } from "../context.ts";
import type { RoomQuiz, ScreenCard, TownRoom, TownSkill } from "../records.ts";
import { withFourOptions } from "./fourOptions.ts";
import { hintsOf } from "./hintTexts.ts";
import { pressWords, setInterior } from "./rooms.ts";

const LONGEST_WAIT = 9000;
const PRAISE = ["Right!", "Exactly.", "Yes — well done."];
const LETTERS = ["A", "B", "C", "D"];
/** Seconds from a wrong answer to a word of help. */
const HINT_AFTER = 3.5;

/** The next question, within the time that a child waits; null without one. */
export async function nextOf(feed: QuestionFeed): Promise<ArcadeQuestion | null> {
  await feed.ready(isOnline() ? LONGEST_WAIT : 0);
  const question = feed.nextReady();
  return question && !question._fb ? withFourOptions(question) : null;
}

/** A question that is asked now, and nobody has answered. */
export const asOpen = (q: ArcadeQuestion, feed: RoomQuiz["feed"]): RoomQuiz => {
  return { q, feed, picked: null, ok: null, correct: q.opts.indexOf(q.ans) };
};

/** "A, B or C". */
export const choiceOf = (names: readonly string[]) =>
  `${names.slice(0, -1).join(", ")} or ${names.at(-1)}`;

/** What is said where no new question came. */
export const noQuestion = (feed: QuestionFeed): string =>
  feed.dead()
    ? "No questions here yet"
    : isOnline()
      ? "No new question came"
      : "New questions come with the network";

/** Questions on the pads, and whatever a worksheet shares with them. */
export function installQuiz(town: TownContext): QuizCalls {
  const { interior, pads, calls } = town;
  const newFeed = feedMaker(town);
  const feeds = new Map<string, QuestionFeed>();
  town.modes.quiz = {
    hint() {
      const { quiz } = interior;
      const isOpen = !!quiz?.q && quiz.picked === null;
      return isOpen && !pads.isArmed ? "Step off the letters first, then choose" : null;
    },
    act() {
      const { quiz } = interior;
      if (quiz && quiz.picked == null) return;
      if (!calls.hurryClue?.()) void calls.startQuiz();
    },
  };
  return {
    newFeed,
    roomFeed(room) {
      const feed = feeds.get(room.id) ?? newFeed(room);
      feeds.set(room.id, feed);
      return feed;
    },
    startQuiz: () => startQuiz(town),
    answerOption: (index) => answerOption(town, index),
    paintQuestion(footer) {
      const card = cardOf(interior.room!, interior.quiz!);
      calls.paintScreen({ ...card, header: calls.cardHeader(), footer });
    },
    fetchUnstickHint: hintGiver(town),
  };
}

function feedMaker({ halls, subject, ends }: TownContext) {
  let fit: ArcadeFitMap | null = null;
  const skills = halls.flatMap((hall) => hall.skills);
  void fetchArcadeFit("any", skills).then((known) => {
    fit = known;
  });
  /** Answers count for the subject that a skill belongs to, which is not always the town's. */
  const asSkill = ({ id, label }: TownSkill): ArcadeSkill => {
    const hall = halls.find((one) => one.skills.some((skill) => skill.id === id));
    return { id, label, subject: hall?.subject ?? subject, lane: "subject" };
  };
  return ({ alternates = [], ...room }: TownRoom): QuestionFeed => {
    const feed = makeQuestionFeed(asSkill(room), {
      profile: "detailed",
      alternates: alternates.map(asSkill),
      noWarmup: true,
      fit,
    });
    ends.push(feed.stop);
    return feed;
  };
}

function cardOf({ lead }: TownRoom, quiz: RoomQuiz): ScreenCard {
  const { prompt, passage, opts } = quiz.q!;
  const { picked, correct, eliminated } = quiz;
  // On a phone the card hides who says it.
  const told = [lead, passage].filter(Boolean).join("\n\n");
  return { kind: "question", prompt, passage: told, opts, picked, correct, eliminated };
}

async function startQuiz(town: TownContext) {
  const { interior, calls } = town;
  const { room } = interior;
  if (!room || interior.quiz?.loading) return;
  const loading: RoomQuiz = { loading: true };
  setInterior(town, { mode: "quiz", quiz: loading, unstick: null });
  const text = "Stand on the pad whose letter matches the right answer.";
  const header = calls.cardHeader();
  calls.paintScreen({ kind: "text", header, title: "Your turn", text });
  const feed = calls.roomFeed(room);
  const question = await nextOf(feed);
  if (town.disposed || interior.quiz !== loading) return;
  if (!question) {
    interior.quiz = null;
    const again = `${pressWords(town)} to try again`;
    const footer = feed.dead() ? "another pad by the door has more" : again;
    const more = "Choose another session on the pads by the door.";
    calls.paintScreen({ kind: "text", header, title: noQuestion(feed), text: more, footer });
    return;
  }
  interior.quiz = asOpen(question, feed);
  if (!question._again) interior.asked += 1;
  const { prompt, opts, _again } = question;
  const tool = calls.instrument?.();
  const walk = `walk onto ${choiceOf(LETTERS.slice(0, opts.length))}`;
  const more = _again ? " · you have had this one: it is for practice" : "";
  calls.paintQuestion(tool ? `${walk} · H: use your ${tool}` : walk + more);
  const ask = prompt.length <= 140 ? prompt : "Read the screen, then stand on your answer.";
  calls.teacherLine([room.lead, ask].filter(Boolean).join(" "), 8);
}

/** An answer, from a pad or from a digit. What was asked before counts for nothing, here and elsewhere. */
function answerOption(town: TownContext, index: number) {
  const { interior, calls } = town;
  const { quiz, building, mode } = interior;
  if (!interior.room || !quiz?.q || quiz.picked !== null) return;
  if (index === quiz.eliminated) {
    const tool = calls.instrument?.() ?? "instrument";
    calls.teacherLine(`Your ${tool} already ruled that one out.`, 4);
    return;
  }
  const ok = index === quiz.correct;
  const isNew = !quiz.q._again;
  Object.assign(quiz, { picked: index, ok });
  if (isNew) interior[ok ? "right" : "wrong"] += 1;
  quiz.feed?.report(quiz.q, ok);
  if (mode === "worksheet") calls.sheetAnswered(ok);
  else {
    const verdict = ok ? "Right!" : "not this one —";
    calls.paintQuestion(`${verdict} ${pressWords(town)} for another`);
    calls.settleClue?.(ok);
  }
  if (ok) calls.teacherLine(PRAISE[Math.floor(Math.random() * 3)]!, 4, "wave");
  else {
    calls.teacherLine(`Not this one. The answer is ${quiz.q.ans}.`, 6);
    void calls.fetchUnstickHint();
  }
  if (!ok || !building || mode === "worksheet" || !isNew) return;
  building.right += 1;
  // Last of all: a phone shows one line, and where to go next matters more than praise.
  calls.questProgress("answer", building, building.right);
}

/** A word of help after a wrong answer, if the child still looks at it by then. */
function hintGiver(town: TownContext): QuizCalls["fetchUnstickHint"] {
  const { interior, calls } = town;
  let waiting: { quiz: RoomQuiz | null; hint: string; until: number } | null = null;
  town.steps.inside.push(() => {
    if (!waiting || town.seconds < waiting.until) return;
    const { quiz, hint } = waiting;
    waiting = null;
    if (interior.quiz === quiz) calls.teacherLine(hint, 9);
  });
  return async () => {
    const { quiz, room } = interior;
    if (!room) return;
    const until = town.seconds + HINT_AFTER;
    const path = `/lesson/targeted/${encodeURIComponent(room.id)}`;
    const hints = hintsOf(await apiRequest("GET", path).catch(() => null));
    if (interior.quiz !== quiz) return;
    interior.unstick = hints.length > 0 ? hints : null;
    waiting = hints[0] ? { quiz, hint: hints[0], until } : null;
  };
}
