import { type CSSProperties, useEffect, useMemo, useRef, useState } from "react";
import { useFreshStart } from "../../../core/access/useFreshStart.ts";
import { Icon } from "../../../core/design/Icon.tsx";
import { COLORS, GHOST_BUTTON, RADII } from "../../../core/design/tokens.ts";
import { translate } from "../../../core/language.ts";
import { celebrate } from "../../../core/media/celebrate.ts";
import { beep } from "../../../core/media/sound.ts";
import { getRegion, gradeName } from "../../../core/region.ts";
import { type LessonCloseInfo, postLessonComplete } from "../../../lessons/completion.ts";
import { LazyLessonPlayer } from "../../../lessons/player/useLessonOpener.tsx";
import { AnswerCard } from "./AnswerCard.tsx";
import { ConfidenceToggle } from "./ConfidenceToggle.tsx";
import { ExamplePanel } from "./ExamplePanel.tsx";
import { HelpButton } from "./HelpButton.tsx";
import { MainButton } from "./MainButton.tsx";
import { cardLook } from "./practiceTheme.ts";
import { ReportProblemLink } from "./ReportProblemLink.tsx";
import { type Graded, isSetComplete, type Practice, type Turn } from "./session.ts";
import type { Confidence, GradeRequest, GradeResult, PracticeItem } from "./types.ts";
import { useAnswer } from "./useAnswer.ts";
import { useHelp } from "./useHelp.ts";

/** A question on screen, and what its answer got. */
export interface Served extends PracticeItem {
  turn: Turn;
  /** Null until it is graded. */
  result: GradeResult | null;
  cheer: Graded["cheer"];
  needsLesson: boolean;
}

interface PracticeQuestionProps {
  served: Served;
  practice: Practice;
  /** An answer or the next question is on its way. */
  busy: boolean;
  error: string;
  onCheck: (request: GradeRequest) => Promise<void>;
  onNext: () => void;
  onPrerequisite: (prerequisite: NonNullable<GradeResult["prereq"]>) => void;
}

const CHEER_AFTER_MS = 50;

const NOTE: CSSProperties = {
  display: "flex",
  gap: 10,
  margin: "12px 0 0",
  padding: "12px 14px",
  borderRadius: RADII.md,
  background: COLORS.surfaceHi,
  fontSize: 15,
  lineHeight: 1.5,
};

const HELP: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  justifyContent: "center",
  margin: "8px 0",
};

/** One question of a set: the child answers it, gets help with it, and sees how it went. */
export function PracticeQuestion(props: PracticeQuestionProps) {
  const { served, practice, busy, error, onCheck, onNext, onPrerequisite } = props;
  const { practiceId, question, turn, result, cheer, needsLesson } = served;
  const { hasAnswer, take, handIn } = useAnswer(question);
  const look = useMemo(() => cardLook(practice.skills, question), [practice.skills, question]);
  const [confidence, setConfidence] = useState<Confidence>(null);
  const { hint, example, lesson } = useHelp({
    practiceId,
    skill: turn.skill,
    level: practice.level,
    variant: practice.timesStuck,
  });
  const start = useFreshStart<HTMLElement>();
  const mainButton = useRef<HTMLButtonElement>(null);

  useEffect(() => {
    if (turn.withExample) example.ask();
  }, []);
  useEffect(() => {
    if (!result) return;
    // Out of the answer box: the on-screen keyboard would hide the verdict.
    if (document.activeElement instanceof HTMLInputElement) mainButton.current?.focus();
    if (needsLesson) lesson.ask(true);
    // The first sound takes some devices long to prepare, and the verdict must not wait for it.
    const timer = setTimeout(() => {
      if (cheer === "mastered") celebrate({ big: true });
      if (cheer === "right") beep(880, 60);
    }, CHEER_AFTER_MS);
    return () => clearTimeout(timer);
  }, [result]);

  const checkAnswer = () => handIn((given) => onCheck({ practiceId, confidence, ...given }));

  const closeLesson = (seconds: number, info: LessonCloseInfo = {}) => {
    if (info.lessonEventId) postLessonComplete(lesson.it?.macroId, seconds, info);
    lesson.drop();
  };

  const awarded = result?.awarded ?? 0;
  const prerequisite = result && !result.correct ? result.prereq : null;
  let mainWords = translate("check");
  if (result) mainWords = isSetComplete(practice) ? "Finish set 🎉" : translate("next_q");

  return (
    <section ref={start} tabIndex={-1} aria-label="Question">
      {!result && example.it && (
        <ExamplePanel example={example.it} look={look} onHide={example.drop} />
      )}
      <AnswerCard
        question={question}
        result={result}
        look={look}
        take={take}
        onEnter={checkAnswer}
      />
      <div role="status">
        {result?.rushed && (
          <p style={NOTE}>
            <Icon name="clock" size={20} />
            That answer came back faster than the question can be read. The next one isn’t any
            harder — give it a proper look first.
          </p>
        )}
        {!result && hint.it && (
          <p style={NOTE}>
            <Icon name="bulb" size={20} />
            {hint.it}
          </p>
        )}
      </div>
      {!result && hasAnswer && <ConfidenceToggle value={confidence} onChange={setConfidence} />}
      {!result && <HelpRow hint={hint} example={example} lesson={lesson} />}
      {lesson.it && (
        <LazyLessonPlayer
          data={lesson.it.data}
          stuck={lesson.it.stuck}
          isBreak
          theme="practice"
          onClose={closeLesson}
        />
      )}
      {prerequisite && (
        <button
          type="button"
          onClick={() => onPrerequisite(prerequisite)}
          style={{ ...GHOST_BUTTON, width: "100%", minHeight: 52, marginTop: 14 }}
        >
          <Icon name="layers" />
          {`Tricky one — build it up with “${prerequisite.label}” (${gradeName(getRegion(), prerequisite.year)}) first`}
        </button>
      )}
      <MainButton
        // Under a worked example the child's own question may be out of sight.
        isPinned={!!result || !example.it}
        button={mainButton}
        color={result?.correct ? COLORS.success : COLORS.primary}
        busy={busy}
        error={error}
        onPress={result ? onNext : checkAnswer}
        note={
          <div role="status" style={{ textAlign: "center", fontWeight: 800 }}>
            {awarded > 0 && <p style={{ margin: "0 0 8px" }}>+{awarded} Glowbits ⭐</p>}
          </div>
        }
      >
        {mainWords}
      </MainButton>
      <ReportProblemLink skillId={turn.skill.id} questionText={question.question} />
    </section>
  );
}

/** The ways to get help that were not taken yet. */
function HelpRow({ hint, example, lesson }: ReturnType<typeof useHelp>) {
  return (
    <div style={HELP}>
      <HelpButton
        icon="play"
        words={translate("learn_topic")}
        coming={lesson.coming}
        onPress={() => lesson.ask(false)}
      />
      {!example.it && (
        <HelpButton
          icon="book"
          words={translate("worked_example")}
          coming={example.coming}
          onPress={example.ask}
        />
      )}
      {!hint.it && (
        <HelpButton
          icon="bulb"
          words={translate("need_hint")}
          coming={hint.coming}
          onPress={hint.ask}
        />
      )}
    </div>
  );
}
