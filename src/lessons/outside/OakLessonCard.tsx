import { CARD, HAIRLINE, INK } from "../../core/design/tokens.ts";
import { attributionOk, attributionProblem, type OakAttribution } from "./attribution.ts";

export const OGL_NAME = "Open Government Licence (OGL) v3.0";
export const LICENCES_LINK = "/?screen=licences";

interface OakQuestionRecord {
  question: string;
  options?: unknown[];
  attribution?: OakAttribution;
}

export interface OakLesson {
  oakSlug?: string;
  title: string;
  pupilOutcome?: string;
  keyPoints?: string[];
  keywords?: { term: string; definition: string }[];
  questions?: OakQuestionRecord[];
  attribution?: OakAttribution;
}

const list = <T,>(value: T[] | undefined): T[] => (Array.isArray(value) ? value : []);

export const LINK = { color: INK.primary, fontWeight: 600 } as const;

/** A link to another site, which learns nothing of ours. */
export function OutsideLink({ href, children }: { href: string; children: string }) {
  return (
    <a href={href} target="_blank" rel="noopener noreferrer" style={LINK}>
      {children}
    </a>
  );
}

function OakCredit({ attribution }: { attribution?: OakAttribution }) {
  if (!attributionOk(attribution)) return null;
  return (
    <div
      translate={false}
      style={{ marginTop: 12, fontSize: 12.5, lineHeight: 1.6, color: INK.muted }}
    >
      <em>{attribution.credit}</em>
      <br />
      <OutsideLink href={attribution.licenceUrl}>{OGL_NAME}</OutsideLink>
      {" · "}
      <OutsideLink href={attribution.sourceUrl}>Source: the original lesson on Oak</OutsideLink>
      {" · "}
      <a href={LICENCES_LINK} style={LINK}>
        All credits
      </a>
    </div>
  );
}

function LessonNotShown({ reason }: { reason: string | null }) {
  return (
    <div style={CARD}>
      <strong>Lesson not shown</strong>
      <p style={{ margin: "6px 0 0" }}>
        {`This lesson came without a complete Oak National Academy credit (${reason}), so we are not showing it. Oak's licence requires the credit to appear wherever the lesson does.`}
      </p>
    </div>
  );
}

function OakQuestion({ question }: { question: OakQuestionRecord }) {
  if (!attributionOk(question.attribution)) {
    return <LessonNotShown reason={attributionProblem(question.attribution)} />;
  }
  const options = list(question.options);
  return (
    <div style={{ borderTop: `1px solid ${HAIRLINE}`, marginTop: 12, paddingTop: 12 }}>
      <strong>{question.question}</strong>
      {options.length > 0 && (
        <ul>
          {options.map((option) => (
            <li key={String(option)}>{String(option)}</li>
          ))}
        </ul>
      )}
      <OakCredit attribution={question.attribution} />
    </div>
  );
}

interface OakLessonCardProps {
  lesson: OakLesson;
  showQuestions?: boolean;
}

/** An outside lesson, with its credit or not at all. */
export function OakLessonCard({ lesson, showQuestions = true }: OakLessonCardProps) {
  if (!attributionOk(lesson.attribution)) {
    return <LessonNotShown reason={attributionProblem(lesson.attribution)} />;
  }
  const keyPoints = list(lesson.keyPoints);
  const questions = showQuestions ? list(lesson.questions) : [];
  return (
    <article style={CARD}>
      <h2 style={{ margin: 0, fontSize: 18 }}>{lesson.title}</h2>
      {lesson.pupilOutcome && <p>{lesson.pupilOutcome}</p>}
      {keyPoints.length > 0 && (
        <ul>
          {keyPoints.map((point) => (
            <li key={point}>{point}</li>
          ))}
        </ul>
      )}
      {list(lesson.keywords).map(({ term, definition }) => (
        <p key={term} style={{ margin: "4px 0" }}>
          <strong>{term}</strong> — {definition}
        </p>
      ))}
      <OakCredit attribution={lesson.attribution} />
      {questions.length > 0 && <h3 style={{ fontSize: 15 }}>Questions from this lesson</h3>}
      {questions.map((question, i) => (
        <OakQuestion key={i} question={question} />
      ))}
    </article>
  );
}
