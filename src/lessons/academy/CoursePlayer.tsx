import { useEffect, useRef, useState } from "react";
import { useComeBack } from "../../core/access/useComeBack.ts";
import { apiRequest } from "../../core/api.ts";
import type { AcademyCourse, CourseUnit } from "../../core/dataFiles.ts";
import { Icon } from "../../core/design/Icon.tsx";
import { ScoreCard } from "../../core/design/ScoreCard.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, COLORS, GHOST_BUTTON, INK, touchPrimaryButton } from "../../core/design/tokens.ts";
import { ownKey } from "../../core/ownKey.ts";
import {
  finishActivity,
  type LearnAttemptItem,
  logLearnAttempt,
  postDone,
} from "../../core/progress.ts";
import { forgetResume } from "../../core/resume.ts";
import { readJson, writeJson } from "../../core/storage.ts";
import {
  type CourseProgress,
  courseTheme,
  isUnitOpen,
  progressKey,
  reviewQuestions,
  type TopicQuestion,
  unitPositions,
} from "./courseRules.ts";
import { QuizRun } from "./QuizRun.tsx";
import { UnitPlayer } from "./UnitPlayer.tsx";

interface CoursePlayerProps {
  course?: AcademyCourse;
  back: () => void;
}

const ignore = () => {};

/** What the child has mastered, here or on another device. */
function useMastered(key: string) {
  const readKept = () => unitPositions(readJson<unknown>("local", ownKey(key)));
  const [mastered, setMastered] = useState<CourseProgress>(() => new Set(readKept()));
  const path = `/kid/course-progress/${encodeURIComponent(key)}`;
  useEffect(() => {
    let mounted = true;
    apiRequest<{ done?: unknown }>("GET", path).then(({ done }) => {
      const more = unitPositions(done);
      if (mounted && more.length > 0) setMastered((old) => new Set([...old, ...more]));
    }, ignore);
    return () => {
      mounted = false;
    };
  }, [path]);

  const master = async (position: number) => {
    // Another tab may have gone on with the course.
    const next = new Set([...mastered, ...readKept(), position]);
    setMastered(next);
    writeJson("local", ownKey(key), [...next]);
    const noted = postDone(path, { itemId: String(position) }).catch(ignore);
    await finishActivity({ kind: "game" });
    await noted;
  };
  return { mastered, master };
}

/** A course: its units in order, one open at a time, and the smart review. */
export function CoursePlayer({ course, back }: CoursePlayerProps) {
  const { mastered, master } = useMastered(progressKey(course));
  const [unit, setUnit] = useState<number | null>(null);
  const latest = useRef<number | null>(null);
  const [review, setReview] = useState<TopicQuestion[] | null>(null);
  const units = course?.units ?? [];

  if (course && review) {
    return <SmartReview course={course} questions={review} back={() => setReview(null)} />;
  }
  if (course && unit !== null && units[unit]) {
    latest.current = unit;
    const finish = async (log: LearnAttemptItem[], passed: boolean) => {
      logLearnAttempt(course.title, log);
      if (!passed) return;
      if (units.every((_, i) => i === unit || mastered.has(i))) forgetResume("course");
      await master(unit);
    };
    return (
      <UnitPlayer
        key={unit}
        course={course}
        position={unit}
        back={() => setUnit(null)}
        openUnit={setUnit}
        onFinish={finish}
      />
    );
  }

  const startReview = () => {
    const questions = course ? reviewQuestions(course, mastered) : [];
    if (questions.length > 0) setReview(questions);
  };
  return (
    <ScreenFrame
      title={course ? `${course.emoji} ${course.title}` : "Course"}
      theme={courseTheme(course)}
      back={back}
    >
      <p style={{ margin: "0 0 14px", color: INK.muted }}>
        {`${mastered.size}/${units.length} units complete. Learn each unit, then pass the quiz.`}
      </p>
      {units.length === 0 && (
        <div style={CARD}>This course is being prepared — check back soon!</div>
      )}
      <div style={{ display: "grid", gap: 10 }}>
        {units.map((listed, position) => (
          <UnitRow
            key={listed.title}
            unit={listed}
            position={position}
            isDone={mastered.has(position)}
            isOpen={isUnitOpen(position, mastered)}
            wasHere={position === latest.current}
            onClick={() => setUnit(position)}
          />
        ))}
      </div>
      {units.length > 0 && (
        <button
          type="button"
          onClick={startReview}
          style={{ ...touchPrimaryButton(COLORS.teal), width: "100%", marginTop: 16 }}
        >
          🎯 Smart review — focus on what you haven't mastered
        </button>
      )}
    </ScreenFrame>
  );
}

interface UnitRowProps {
  unit: CourseUnit;
  position: number;
  isDone: boolean;
  isOpen: boolean;
  /** The child comes from this unit. */
  wasHere: boolean;
  onClick: () => void;
}

function UnitRow({ unit, position, isDone, isOpen, wasHere, onClick }: UnitRowProps) {
  const { title, emoji, cards, quiz } = unit;
  return (
    <button
      ref={useComeBack<HTMLButtonElement>(wasHere)}
      type="button"
      disabled={!isOpen}
      onClick={onClick}
      style={{
        ...CARD,
        display: "flex",
        alignItems: "center",
        gap: 14,
        padding: "12px 16px",
        textAlign: "left",
        color: COLORS.text,
        borderLeft: `4px solid ${isDone ? COLORS.success : COLORS.primary}`,
        cursor: isOpen ? "pointer" : "not-allowed",
        // Half opacity would make the words too faint to read.
        ...(isOpen ? {} : { background: "transparent", boxShadow: "none" }),
      }}
    >
      <span aria-hidden="true" style={{ fontSize: 26, opacity: isOpen ? 1 : 0.5 }}>
        {isDone ? "✅" : emoji}
      </span>
      <span style={{ flex: 1, minWidth: 0 }}>
        <strong style={{ display: "block", fontSize: 16 }}>{`${position + 1}. ${title}`}</strong>
        <span style={{ fontSize: 13, color: INK.muted }}>
          {`${cards.length} lessons · ${quiz.length} questions${isOpen ? "" : " · 🔒"}`}
        </span>
      </span>
      {isOpen && <Icon name="chevronRight" size={16} style={{ color: INK.dim }} />}
    </button>
  );
}

interface SmartReviewProps {
  course: AcademyCourse;
  questions: TopicQuestion[];
  back: () => void;
}

function SmartReview({ course, questions, back }: SmartReviewProps) {
  const [right, setRight] = useState<number | null>(null);
  const title = `${course.emoji} Smart review`;
  const theme = courseTheme(course);
  if (right === null) {
    const finish = (log: LearnAttemptItem[]) => {
      logLearnAttempt(course.title, log);
      setRight(log.filter((item) => item.correct).length);
    };
    return (
      <QuizRun
        title={title}
        theme={theme}
        questions={questions}
        finishLabel="Finish"
        back={back}
        onFinish={finish}
      />
    );
  }
  return (
    <ScreenFrame title={title} theme={theme} back={back}>
      <div role="status">
        <ScoreCard
          emoji="🎯"
          score={`${right}/${questions.length}`}
          ink={INK.success}
          unit="Focused practice on your weak spots — nice!"
        >
          <button type="button" onClick={back} style={GHOST_BUTTON}>
            Done
          </button>
        </ScoreCard>
      </div>
    </ScreenFrame>
  );
}
