import { useEffect, useState } from "react";
import { apiRequest } from "../../core/api.ts";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, touchPrimaryButton } from "../../core/design/tokens.ts";
import { LICENCES_LINK, LINK, type OakLesson, OakLessonCard } from "./OakLessonCard.tsx";

interface OakLessonsProps {
  ctx?: { macroskill?: string; skillId?: string; id?: string } | null;
  back?: () => void;
}

/** The outside lessons of a topic; null while they are asked for. */
function useOakLessons(topic: string | undefined): OakLesson[] | null {
  const [lessons, setLessons] = useState<OakLesson[] | null>(null);
  useEffect(() => {
    let current = true;
    const take = (found: unknown) => {
      if (current) setLessons(Array.isArray(found) ? found : []);
    };
    if (topic) {
      setLessons(null);
      apiRequest("GET", `/oak/macroskill/${encodeURIComponent(topic)}`).then(
        (reply) => take(reply.lessons),
        () => take([]),
      );
    } else {
      take([]);
    }
    return () => {
      current = false;
    };
  }, [topic]);
  return lessons;
}

export function OakLessons({ ctx, back }: OakLessonsProps) {
  const lessons = useOakLessons(ctx?.macroskill ?? ctx?.skillId ?? ctx?.id);
  return (
    <ScreenFrame
      title="📚 Oak lessons"
      subtitle="Full lessons from Oak National Academy"
      theme="practice"
      back={back ?? (() => location.assign("/"))}
      maxWidth={760}
    >
      <div style={{ display: "grid", gap: 14 }}>
        {lessons === null && <div style={CARD}>Checking…</div>}
        {lessons?.length === 0 && (
          <div style={CARD}>
            No Oak National Academy lessons are available for this topic. Everything we do use from
            Oak is listed, with its credit, on the{" "}
            <a href={LICENCES_LINK} style={LINK}>
              licences and credits page
            </a>
            .
          </div>
        )}
        {lessons?.map((lesson, i) => (
          <OakLessonCard key={lesson.oakSlug ?? i} lesson={lesson} />
        ))}
        {back && (
          <button
            type="button"
            onClick={back}
            style={{ ...touchPrimaryButton(), justifySelf: "center" }}
          >
            Back
          </button>
        )}
      </div>
    </ScreenFrame>
  );
}
