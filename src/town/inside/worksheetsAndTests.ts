import type { QuestionFeed } from "../../arcade/feed/questionFeed.ts";
import { counted } from "../../core/text.ts";
import type { HallTopic, KidHomework } from "../records.ts";

/** One sheet of questions, on a pad of the Study Hall. */
export interface Worksheet {
  title: string;
  /** Asked in turn. */
  skillIds: string[];
  /** Who has set it. */
  from: string;
  total: number;
  hwId?: string;
  /** Seconds allowed. */
  timed?: number;
  /** No sheet: how the child is doing. */
  progress?: true;
}

/** The sheet that lies on the desk. */
export interface OpenSheet extends Worksheet {
  /** One for each skill, and for this sheet alone: a question that a hall has asked is new on it. */
  feeds: Map<string, QuestionFeed>;
  done: number;
  right: number;
  /** When a timed sheet is collected; 0 until its first question, with which the clock starts. */
  deadline: number;
  lastClock: string;
  footer: string;
}

const PADS = 4;
const QUESTIONS = 5;

/** What the teacher has set, filled up with sheets of the town's own halls. */
export function studySheets(
  homework: readonly KidHomework[],
  halls: readonly Pick<HallTopic, "display" | "skills">[],
  companion: string,
): Worksheet[] {
  const taught = halls.filter(({ skills }) => skills.length > 0);
  const set = homework.map(({ id, title, skillIds }) => ({
    title: String(title || "Worksheet"),
    skillIds,
    from: "your teacher",
    total: QUESTIONS,
    hwId: id,
  }));
  const own = taught.map(({ display, skills }) => ({
    title: display,
    skillIds: skills.slice(0, 3).map(({ id }) => id),
    from: companion,
    total: QUESTIONS,
  }));
  const sheets: Worksheet[] = [...set, ...own.slice(0, Math.max(0, PADS - set.length))];
  const tested = taught.slice(0, 6).map(({ skills }) => skills[0]!.id);
  return [
    ...sheets.slice(0, PADS),
    ...(tested.length > 0
      ? [
          {
            title: "Timed test · 10 in 4 minutes",
            skillIds: tested,
            from: companion,
            timed: 240,
            total: 10,
          },
        ]
      : []),
    { title: "My progress board", skillIds: [], from: companion, total: 0, progress: true },
  ];
}

/** What the clock of a timed sheet shows. */
export function sheetClock(deadline: number, now: number) {
  const left = Math.max(0, Math.ceil((deadline - now) / 1000));
  const seconds = String(left % 60).padStart(2, "0");
  return { text: `${Math.floor(left / 60)}:${seconds}`, warn: left <= 30 };
}

/** What is said of a finished sheet, by the part of it that was right. */
export function gradeOf(ratio: number): { words: string; text: string; isGood: boolean } {
  if (ratio >= 0.8) return { words: "Excellent work.", text: "Excellent.", isGood: true };
  if (ratio >= 0.6) return { words: "Good work.", text: "Good work.", isGood: true };
  const podiums = "The podiums outside explain these.";
  return { words: `Keep at it. ${podiums}`, text: `Keep at it. ${podiums}`, isGood: false };
}

export interface ProgressReply {
  topics?: { topic: string; avgScore?: number | null }[];
  summary?: { dueForReviewCount?: number };
}

export interface KidMeReply {
  kid?: { points?: number; streak?: number; current_streak?: number };
  streak?: { current?: number };
}

/** The rows of the progress board below the first, and the topic to work on. */
export function progressRows(me: KidMeReply | null, reply: ProgressReply | null, open: number) {
  const scored = (reply?.topics ?? []).filter(({ avgScore }) => typeof avgScore === "number");
  const row = (topics: typeof scored) =>
    topics
      .slice(0, 3)
      .map(({ topic, avgScore }) => `${topic} (${avgScore}%)`)
      .join(" · ");
  const weak = scored.filter(({ avgScore }) => avgScore! < 60);
  // The weakest come first: the last of them are the strongest.
  const strong = scored.filter(({ avgScore }) => avgScore! >= 80).slice(-3);
  const due = reply?.summary?.dueForReviewCount ?? 0;
  const { kid } = me ?? {};
  const streak = me?.streak?.current ?? kid?.streak ?? kid?.current_streak ?? 0;
  const rows = [
    me && `Points: ${kid?.points ?? "?"} · streak ${counted(streak, "day")}`,
    weak.length > 0 && `Work on: ${row(weak)}`,
    strong.length > 0 && `Strong: ${row(strong)}`,
    due > 0 && `${counted(due, "skill")} due for review`,
    open > 0 && `${counted(open, "worksheet")} still to do`,
    !me && !reply && "Your record could not be loaded just now.",
  ];
  return { rows: rows.filter((text): text is string => !!text), weakest: weak[0]?.topic ?? null };
}

/** What the teacher says of it: where the weakest topic is taught. */
export function adviceOn(
  weakest: string | null,
  halls: readonly Pick<HallTopic, "display" | "skills">[],
): string {
  if (!weakest) return "Here is how you are doing. Keep it up.";
  const hall = halls.find(({ skills }) => skills.some(({ label }) => label === weakest));
  const where = hall ? `The hall ${hall.display} teaches it.` : "Its lesson waits under Learn.";
  return `Your weakest topic is ${weakest}. ${where}`;
}
