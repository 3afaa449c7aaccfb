import { CARD, INK } from "../../core/design/tokens.ts";
import { Note } from "../paths/Note.tsx";
import { TextCard, Working } from "./ChapterCards.tsx";
import { Paragraphs } from "./Paragraphs.tsx";
import type { CourseUnitDetail } from "./types.ts";

interface SkillLessonsProps {
  lessons: NonNullable<CourseUnitDetail["lessons"]>;
}

/** Stands in for a chapter that is not written yet: the lessons of the unit's skills. */
export function SkillLessons({ lessons }: SkillLessonsProps) {
  return (
    <>
      <Note>
        This unit's chapter is being written. Until then, here is the lesson for each of its skills.
      </Note>
      {lessons.length === 0 && (
        <div style={{ ...CARD, marginBottom: 14 }}>
          No lesson is authored yet for these skills — practise them above.
        </div>
      )}
      {lessons.map(({ skillId, lesson }) => (
        <TextCard key={skillId} heading={lesson.title || skillId}>
          {lesson.hook && <Paragraphs text={lesson.hook} />}
          {lesson.bigIdea && (
            <p style={{ margin: "0 0 12px", fontWeight: 700, lineHeight: 1.55 }}>
              {lesson.bigIdea}
            </p>
          )}
          {lesson.cycles?.map(({ explain, model }, i) => (
            <div key={i}>
              {explain && <Paragraphs text={explain} />}
              {model && <Working>{model}</Working>}
            </div>
          ))}
          {lesson.recap && (
            <p style={{ margin: 0, color: INK.muted, lineHeight: 1.55 }}>{lesson.recap}</p>
          )}
        </TextCard>
      ))}
    </>
  );
}
