import { useEffect, useState } from "react";
import { Arrived } from "../../core/access/Arrived.tsx";
import { useHere } from "../../core/access/useHere.ts";
import { apiRequest, errorText } from "../../core/api.ts";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  HAIRLINE,
  INK,
  INPUT,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { speechLocale, translate } from "../../core/language.ts";
import { listenOnce, speak, stopSpeaking } from "../../core/media/speech.ts";
import { getRegion, regionLocale } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import { useBusy } from "../../core/useBusy.ts";
import { probeAiStatus, setAiStatus } from "../../questions/solution/aiStatus.ts";
import { COACH_PITCH, coachText } from "../../questions/solution/coachText.ts";
import type { LessonCloseInfo } from "../completion.ts";
import { followNext } from "../followNext.ts";
import { LazyLessonPlayer } from "../player/useLessonOpener.tsx";
import type { MacroskillLesson } from "../types.ts";
import { TopicPicker } from "./TopicPicker.tsx";

type ExplainReply =
  | { mode: "llm"; explanation: string }
  | { mode: "guide"; message: string }
  | ({ mode: "worked"; label: string } & MacroskillLesson);

interface MentorReply {
  reply?: string;
  persona?: string;
  aiConfigured?: unknown;
}

const VIOLET = "#6d28d9";

const say = (text: string) => speak(text, speechLocale(getRegion()), 0.98);

/** A child who is stuck types a question, picks a topic, or asks the Coach aloud. */
export function AskHelp({ go, back }: { go: Go; back: () => void }) {
  const [question, setQuestion] = useState("");
  const [explained, setExplained] = useState<ExplainReply | null>(null);
  const [coach, setCoach] = useState<MentorReply | null>(null);
  const [listening, setListening] = useState(false);
  const [error, setError] = useState("");
  const [explaining, runExplain] = useBusy();
  const [asking, runAsk] = useBusy();
  const [, redraw] = useState(0);

  const isHere = useHere();

  useEffect(() => {
    // The Coach is called by another name where an AI answers.
    probeAiStatus().then(() => isHere() && redraw((n) => n + 1));
    return () => {
      stopSpeaking();
    };
  }, []);

  const explain = (body: { question: string } | { skillId: string }) =>
    runExplain(async () => {
      setError("");
      setExplained(null);
      try {
        setExplained(await apiRequest<ExplainReply>("POST", "/kid/explain", body));
      } catch (failure) {
        setError(errorText(failure));
      }
    });

  const explainTyped = () => {
    if (question.trim()) explain({ question: question.trim() });
  };

  const askAloud = () =>
    runAsk(async () => {
      setError("");
      setListening(true);
      const heard = await listenOnce(regionLocale(getRegion()));
      if (!isHere()) return;
      setListening(false);
      const text = "first" in heard ? heard.first.trim() : "";
      if (!text) {
        setError("I couldn't hear that — try typing instead.");
        return;
      }
      setQuestion(text);
      setCoach(null);
      try {
        const reply = await apiRequest<MentorReply>("POST", "/kid/mentor", { question: text });
        // The Coach would speak up on another screen.
        if (!isHere()) return;
        setAiStatus(reply.aiConfigured);
        setCoach(reply);
        if (reply.reply) say(reply.reply);
      } catch (failure) {
        setError(errorText(failure));
      }
    });

  const coachButton = asking
    ? listening
      ? "🎙️ Listening…"
      : "🦸 Thinking…"
    : coachText("mentorButton");

  return (
    <ScreenFrame title="🤔 Ask for Help" theme="help" back={back}>
      <div style={{ display: "grid", gap: 14 }}>
        <div style={{ ...CARD, display: "grid", gap: 12 }}>
          <QuestionForm
            question={question}
            setQuestion={setQuestion}
            explaining={explaining}
            explain={explainTyped}
          />
          <button
            type="button"
            disabled={asking}
            onClick={askAloud}
            style={{
              ...GHOST_BUTTON,
              borderColor: "#c4b5fd",
              color: VIOLET,
              fontWeight: 700,
            }}
          >
            {coachButton}
          </button>
          <span style={{ fontSize: 12.5, color: INK.muted }}>
            {`${coachText("mentorPitch")} ${COACH_PITCH.voice}`}
          </span>
        </div>

        {coach?.reply && <CoachAnswer reply={coach.reply} persona={coach.persona} />}

        {error && (
          <Arrived>
            <p role="alert" style={{ margin: 0, fontWeight: 600, color: INK.danger }}>
              {error}
            </p>
          </Arrived>
        )}

        {explained?.mode === "llm" && <StepByStep explanation={explained.explanation} />}

        {explained?.mode === "worked" ? (
          <LazyLessonPlayer
            data={{ ...explained, title: explained.label }}
            theme="practice"
            stuck
            onClose={(_seconds: number, { next }: LessonCloseInfo) => {
              setExplained(null);
              followNext(next, explained, go, (skillId) => explain({ skillId }));
            }}
          />
        ) : (
          <TopicPicker
            guide={explained?.mode === "guide" ? explained.message : null}
            busy={explaining}
            onPick={(skillId) => explain({ skillId })}
          />
        )}
      </div>
    </ScreenFrame>
  );
}

interface QuestionFormProps {
  question: string;
  setQuestion: (question: string) => void;
  explaining: boolean;
  explain: () => void;
}

/** Where a question is typed; Ctrl and Enter send it, too. */
function QuestionForm({ question, setQuestion, explaining, explain }: QuestionFormProps) {
  return (
    <>
      <label htmlFor="ask-question" style={{ fontSize: 17, fontWeight: 800 }}>
        {translate("ask_title")}
      </label>
      <span style={{ fontSize: 14, color: INK.muted }}>{translate("ask_body")}</span>
      <textarea
        id="ask-question"
        rows={3}
        value={question}
        placeholder={translate("ask_ph")}
        onInput={(event) => setQuestion(event.currentTarget.value)}
        onKeyDown={(event) => {
          if (event.key === "Enter" && (event.ctrlKey || event.metaKey)) explain();
        }}
        style={{ ...INPUT, minHeight: 72, resize: "vertical", fontSize: 16 }}
      />
      <button
        type="button"
        disabled={!question.trim() || explaining}
        onClick={explain}
        style={{ ...touchPrimaryButton(), opacity: question.trim() && !explaining ? 1 : 0.55 }}
      >
        {translate(explaining ? "thinking" : "explain_it")}
      </button>
    </>
  );
}

/** What the Coach said, to be read and heard again. */
function CoachAnswer({ reply, persona }: { reply: string; persona?: string }) {
  return (
    <Arrived>
      <section style={{ ...CARD, background: "#f5f3ff", borderColor: "#ddd6fe" }}>
        <div style={{ display: "flex", alignItems: "center", gap: 10, color: VIOLET }}>
          <strong style={{ flex: 1 }}>{`🦸 ${persona || coachText("mentorHeader")}`}</strong>
          <button
            type="button"
            aria-label="Say it again"
            title="Say it again"
            onClick={() => say(reply)}
            style={GHOST_BUTTON}
          >
            🔊
          </button>
        </div>
        <p role="status" style={ANSWER}>
          {reply}
        </p>
      </section>
    </Arrived>
  );
}

function StepByStep({ explanation }: { explanation: string }) {
  return (
    <Arrived>
      <section style={CARD}>
        <strong style={{ color: VIOLET }}>{`💡 ${translate("step_by_step")}`}</strong>
        <p role="status" style={ANSWER}>
          {explanation}
        </p>
        <p
          style={{
            margin: 0,
            paddingTop: 10,
            borderTop: `1px solid ${HAIRLINE}`,
            fontSize: 12,
            color: INK.dim,
          }}
        >
          Always double-check with a grown-up or your teacher if you're not sure. 💛
        </p>
      </section>
    </Arrived>
  );
}

const ANSWER = {
  margin: "10px 0",
  fontSize: 15,
  lineHeight: 1.65,
  whiteSpace: "pre-wrap",
  color: COLORS.text,
} as const;
