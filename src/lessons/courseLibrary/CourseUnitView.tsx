import { LoadState } from "../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, GHOST_BUTTON, INK, touchPrimaryButton } from "../../core/design/tokens.ts";
import type { Go } from "../../core/screens.ts";
import { counted, safeUrl } from "../../core/text.ts";
import { Note } from "../paths/Note.tsx";
import { useReading } from "../paths/useReading.ts";
import { ChapterCards } from "./ChapterCards.tsx";
import { unitTest } from "./courses.ts";
import { frameTitle } from "./frameTitle.tsx";
import { SkillLessons } from "./SkillLessons.tsx";
import type { CourseUnitDetail, CourseVideo } from "./types.ts";

interface CourseUnitViewProps {
  courseId: string;
  unitId: string;
  back: () => void;
  go?: Go;
}

export function CourseUnitView({ courseId, unitId, back, go }: CourseUnitViewProps) {
  const { data, error, again } = useReading<CourseUnitDetail>(
    `/course/${encodeURIComponent(courseId)}/unit/${encodeURIComponent(unitId)}`,
  );
  if (!data) {
    return (
      <ScreenFrame title="📖 Unit" theme="practice" back={back}>
        <LoadState error={error} onRetry={again} waiting="Loading…" />
      </ScreenFrame>
    );
  }
  const { course = {}, unit = {}, chapter, lessons = [] } = data;
  const skills = (unit.skills ?? []).map(({ id, label }) => ({ id, label }));
  const practise = () => go?.("practice", { subject: course.subject, skills });
  return (
    <ScreenFrame
      title={frameTitle("📖", unit.title ?? "")}
      subtitle="Learn it, then practise it"
      theme="practice"
      back={back}
    >
      <Note>{`${course.title} · ${unit.aim}`}</Note>
      <div style={{ display: "flex", flexWrap: "wrap", gap: 10, marginBottom: 16 }}>
        {skills.length > 0 && (
          <button type="button" onClick={practise} style={touchPrimaryButton()}>
            {`✏️ Practise this unit (${counted(skills.length, "skill")})`}
          </button>
        )}
        {skills.length > 0 && go && (
          <button type="button" onClick={() => go("exam", unitTest(data))} style={GHOST_BUTTON}>
            {unit.mock ? "🎓 Sit the mock" : "🧪 Unit test"}
          </button>
        )}
        {unit.unauthored && (
          <p style={{ margin: 0, fontSize: 13.5, lineHeight: 1.5, color: INK.muted }}>
            Questions for this unit are being written; the chapter teaches it meanwhile.
          </p>
        )}
      </div>
      <Videos videos={unit.videos ?? []} />
      {chapter ? <ChapterCards chapter={chapter} /> : <SkillLessons lessons={lessons} />}
      <div style={{ display: "flex", flexWrap: "wrap", gap: 10 }}>
        <button type="button" onClick={practise} style={touchPrimaryButton()}>
          ✏️ Practise this unit
        </button>
        <button type="button" onClick={back} style={GHOST_BUTTON}>
          ← Units
        </button>
      </div>
    </ScreenFrame>
  );
}

function Videos({ videos }: { videos: CourseVideo[] }) {
  const playable = videos.flatMap((video) => {
    const url = safeUrl(video.url);
    return url ? [{ ...video, url }] : [];
  });
  if (playable.length === 0) return null;
  return (
    <section style={{ ...CARD, marginBottom: 16 }}>
      <div role="heading" aria-level={2} style={{ fontSize: 16, fontWeight: 750 }}>
        🎬 Watch
      </div>
      {playable.map(({ url, title, channel, scope }) => (
        <div key={url} style={{ color: INK.muted }}>
          <a
            href={url}
            target="_blank"
            rel="noopener noreferrer"
            style={{ display: "inline-block", padding: "11px 0", color: INK.primary }}
          >
            {title}
          </a>
          {` · ${channel}${scope === "skill" ? " · for this skill" : ""}`}
        </div>
      ))}
    </section>
  );
}
