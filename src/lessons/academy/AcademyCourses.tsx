import { useState } from "react";
import { type AcademyCourse, loadDataFile, tables, useCourses } from "../../core/dataFiles.ts";
import { LoadState } from "../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, COLORS, INK, TYPE_SCALE } from "../../core/design/tokens.ts";
import { courseFitsYear } from "./courseRules.ts";

interface AcademyCoursesProps {
  go: (screen: string, ctx: { course: AcademyCourse }) => void;
  back: () => void;
  year?: number;
}

/** The short courses beside the school curriculum, those for the child's year first. */
export function AcademyCourses({ go, back, year }: AcademyCoursesProps) {
  const isRead = useCourses();
  const [isReadingAgain, setReadingAgain] = useState(false);
  const courses = Object.values(tables.courses);
  const fitting = courses.filter((course) => courseFitsYear(course, year));
  const others = courses.filter((course) => !courseFitsYear(course, year));
  const open = (course: AcademyCourse) => go("course", { course });
  const readAgain = async () => {
    setReadingAgain(true);
    const { courses: found = {} } = await loadDataFile("courses");
    Object.assign(tables, { courses: found });
    setReadingAgain(false);
  };
  return (
    <ScreenFrame
      title="📚 Academy"
      subtitle="Short courses, step by step"
      theme="practice"
      back={back}
      maxWidth={820}
    >
      <p style={{ margin: "0 0 16px", color: INK.muted }}>
        Full step-by-step courses — learn a unit, pass the quiz, earn points.
      </p>
      {courses.length === 0 && (
        <LoadState
          error={isRead && !isReadingAgain ? "The courses didn't arrive." : null}
          onRetry={readAgain}
          waiting="Loading courses…"
        />
      )}
      {others.length > 0 && fitting.length > 0 && (
        <h2 style={{ ...TYPE_SCALE.heading, color: INK.teal }}>{`Best for Year ${year}`}</h2>
      )}
      <Tiles courses={fitting} open={open} />
      {others.length > 0 && <h2 style={{ ...TYPE_SCALE.heading }}>More to explore</h2>}
      <Tiles courses={others} open={open} />
    </ScreenFrame>
  );
}

interface TilesProps {
  courses: AcademyCourse[];
  open: (course: AcademyCourse) => void;
}

function Tiles({ courses, open }: TilesProps) {
  if (courses.length === 0) return null;
  return (
    <div
      style={{
        display: "grid",
        gridTemplateColumns: "repeat(auto-fill, minmax(min(160px, 45%), 1fr))",
        gap: 12,
        marginBottom: 24,
      }}
    >
      {courses.map((course) => (
        <button
          key={course.title}
          type="button"
          onClick={() => open(course)}
          style={{
            ...CARD,
            padding: "16px 12px",
            color: COLORS.text,
            borderTop: `3px solid ${COLORS.primary}`,
            cursor: "pointer",
          }}
        >
          <span aria-hidden="true" style={{ display: "block", fontSize: 38, lineHeight: 1.2 }}>
            {course.emoji}
          </span>
          <strong style={{ display: "block", margin: "6px 0 2px", fontSize: 15 }}>
            {course.title}
          </strong>
          <span style={{ fontSize: 13, color: INK.muted }}>{`${course.units.length} units`}</span>
        </button>
      ))}
    </div>
  );
}
