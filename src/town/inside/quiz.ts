import type { ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { makeQuestionFeed, type QuestionFeed } from "../../arcade/feed/questionFeed.ts";
import { type ArcadeFitMap, fetchArcadeFit } from "../../arcade/feed/skillLanes.ts";
import { apiRequest } from "../../core/api.ts";
import { isOnline } from "../../sw-register/status.ts";
import type { RoomQuiz, ScreenCard, TownContext, TownRoom, TownSkill } from "../context.ts";
import { withFourOptions } from "./fourOptions.ts";
import { hintsOf } from "./hintTexts.ts";
import { pressWords } from "./rooms.ts";

const LONGEST_WAIT = 9000;
const PRAISE = ["Right!", "Exactly.", "Yes — well done."];

/** The next question that was not asked before, within the time that a child waits; null without one. */
export async function nextNew(feed: QuestionFeed) {
  await feed.ready(isOnline() ? LONGEST_WAIT : 0);
  const question = feed.nextReady();
  return question && !question._fb ? withFourOptions(question) : null;
}

/** What is said where no new question came. */
export const noQuestion = (feed: QuestionFeed): string =>
  feed.dead()
    ? "No questions here yet"
    : isOnline()
      ? "No new question came"
      : "New questions come with the network";

/** Questions on the pads, and whatever a worksheet shares with them. */
export function installQuiz(town: TownContext) {
  const { calls, interior, halls, subject } = town;
  const feeds = new Map<string, QuestionFeed>();
  const press = pressWords(town);
  let fit: ArcadeFitMap | null = null;
  const skills = halls.flatMap((hall) => hall.skills);
  void fetchArcadeFit("any", skills).then((known) => {
    fit = known;
  });

  /** Answers count for the subject that a skill belongs to, which is not always the town's. */
  const asSkill = ({ id, label }: TownSkill): ArcadeSkill => {
    const hall = halls.find(({ skills }) => skills.some((skill) => skill.id === id));
    return { id, label, subject: hall?.subject ?? subject, lane: "subject" };
  };
  calls.roomFeed = ({ alternates = [], ...room }) => {
    const known = feeds.get(room.id);
    if (known) return known;
    const feed = makeQuestionFeed(asSkill(room), {
      ...{ profile: "detailed", alternates: alternates.map(asSkill), noWarmup: true },
      fit,
    });
    town.ends.push(feed.stop);
    feeds.set(room.id, feed);
    return feed;
  };

  const leadOf = ({ lead }: TownRoom) => (typeof lead === "string" ? lead : "");
  const cardOf = ({ q, picked, correct, eliminated }: RoomQuiz, footer: string): ScreenCard => {
    // On a phone the card hides who says it.
    const passage = [leadOf(interior.room!), q!.passage].filter(Boolean).join("\n\n");
    return {
      ...{ kind: "question", header: calls.cardHeader?.(), prompt: q!.prompt, passage },
      ...{ opts: q!.opts, picked, correct, eliminated, footer },
    };
  };
  calls.paintQuestion = (footer) => calls.paintScreen?.(cardOf(interior.quiz!, footer));

  calls.startQuiz = async () => {
    const { room } = interior;
    if (!room || interior.quiz?.loading) return;
    interior.mode = "quiz";
    const loading: RoomQuiz = { loading: true };
    interior.quiz = loading;
    const text = "Stand on the pad whose letter matches the right answer.";
    const header = calls.cardHeader?.();
    calls.paintScreen?.({ kind: "text", header, title: "Your turn", text });
    const feed = calls.roomFeed!(room);
    const question = await nextNew(feed);
    if (town.disposed || interior.quiz !== loading) return;
    if (!question) {
      interior.quiz = null;
      const footer = feed.dead() ? "another pad by the door has more" : `${press} to try again`;
      const more = "Choose another session on the pads by the door.";
      calls.paintScreen?.({ kind: "text", header, title: noQuestion(feed), text: more, footer });
      return;
    }
    const correct = question.opts.indexOf(question.ans);
    const quiz: RoomQuiz = { q: question, picked: null, ok: null, correct };
    interior.quiz = quiz;
    interior.asked += 1;
    const tool = calls.instrument?.();
    const letters = ["A", "B", "C", "D"].slice(0, question.opts.length);
    const walk = `walk onto ${letters.slice(0, -1).join(", ")} or ${letters.at(-1)}`;
    calls.paintScreen?.(cardOf(quiz, tool ? `${walk} · H: use your ${tool}` : walk));
    const { prompt } = question;
    const ask = prompt.length <= 140 ? prompt : "Read the screen, then stand on your answer.";
    calls.teacherLine?.([leadOf(room), ask].filter(Boolean).join(" "), 8);
  };

  calls.answerOption = (index) => {
    const { quiz, room, building, mode } = interior;
    if (!room || !quiz?.q || quiz.picked !== null) return;
    if (index === quiz.eliminated) {
      const tool = calls.instrument?.() ?? "instrument";
      calls.teacherLine?.(`Your ${tool} already ruled that one out.`, 4);
      return;
    }
    const ok = index === quiz.correct;
    Object.assign(quiz, { picked: index, ok });
    interior[ok ? "right" : "wrong"] += 1;
    calls.roomFeed!(room).report(quiz.q, ok);
    if (mode === "worksheet") calls.sheetAnswered?.(ok);
    else {
      const verdict = ok ? "Right!" : "not this one —";
      calls.paintScreen?.(cardOf(quiz, `${verdict} ${press} for another`));
      calls.answered?.(ok);
    }
    if (ok) calls.teacherLine?.(PRAISE[Math.floor(Math.random() * 3)]!, 4, "wave");
    else {
      calls.teacherLine?.(`Not this one. The answer is ${quiz.q.ans}.`, 6);
      void unstick(quiz, room.id);
    }
    if (!ok || !building || mode === "worksheet" || quiz.q._again) return;
    building.right += 1;
    // Last of all: a phone shows one line, and where to go next matters more than praise.
    calls.questProgress?.("answer", building, building.right);
  };

  /** A word of help after a wrong answer, if the child still looks at it by then. */
  const unstick = async (quiz: RoomQuiz, skillId: string) => {
    const until = town.seconds + 3.5;
    const path = `/lesson/targeted/${encodeURIComponent(skillId)}`;
    const [hint] = hintsOf(await apiRequest("GET", path).catch(() => null));
    if (!hint) return;
    waiting = { quiz, hint, until };
  };
  let waiting: { quiz: RoomQuiz; hint: string; until: number } | null = null;
  town.steps.inside.push(() => {
    if (!waiting || town.seconds < waiting.until) return;
    const { quiz, hint } = waiting;
    waiting = null;
    if (interior.quiz === quiz) calls.teacherLine?.(hint, 9);
  });

  town.modes.quiz = {
    hint: () => {
      const { quiz } = interior;
      const isOpen = !!quiz?.q && quiz.picked === null;
      const isArmed = (town.hooks.isPadArmed as (() => boolean) | undefined)?.() ?? true;
      return isOpen && !isArmed ? "Step off the letters first, then choose" : null;
    },
    act: () => {
      const { quiz } = interior;
      if (!quiz || quiz.picked != null) void calls.startQuiz?.();
    },
  };
}
