import type { CSSProperties } from "react";
import type { ArcadeQuestion } from "../../arcade/feed/arcadeQuestion.ts";
import { COLORS, touchPrimaryButton } from "../../core/design/tokens.ts";
import { SAYS_TOUCHED } from "../../core/media/audioFirst.ts";
import { SaidFirst } from "../../core/media/SaidFirst.tsx";
import { useMissed } from "../../core/media/useTold.ts";
import { isOnline } from "../../sw-register/status.ts";
import { DARK } from "../runner/look.ts";
import { inOneLine, meaningOf } from "../runner/overlay.ts";
import type { GameView } from "./runStoryGame.ts";

interface QuestionBarProps {
  view: GameView;
  /** Beside the picture, where there is no room below it. */
  isBeside: boolean;
  answer: (option: string) => void;
  pad: (value: string) => void;
}

const GROUNDS = { right: "#123324", wrong: "#3A1520" };

/** What is asked, and the answers that are no things in the picture. */
export function QuestionBar({ view, isBeside, answer, pad }: QuestionBarProps) {
  const { question, offered, pads, flash } = view;
  useMissed(flash === "wrong" && question ? meaningOf(question.ans, question) : undefined);
  return (
    <section
      aria-label="Question"
      style={{
        ...PLACE,
        ...(isBeside && { width: "min(42%, 330px)", maxHeight: "none", alignContent: "center" }),
        background: flash ? GROUNDS[flash] : "#0F1430",
      }}
    >
      <div style={ASKED}>
        <p aria-live="polite" style={PROMPT}>
          {question ? inOneLine(question.prompt) : "Watch the sky…"}
        </p>
        {question && (
          <SaidFirst
            texts={[question.prompt, ...offered.map((option) => meaningOf(option, question))]}
            turn={question}
          />
        )}
      </div>
      {question && !view.hasButtons && (question.lettered || !(view.how || pads.length)) && (
        <Choices question={question} offered={offered} />
      )}
      {question?._fb && !isOnline() && (
        <span style={{ color: DARK.soft, textAlign: "center" }}>
          No network here: you get warm-up sums until it is back.
        </span>
      )}
      {view.how && <span style={{ color: DARK.soft, textAlign: "center" }}>{view.how}</span>}
      {view.hasButtons && question && (
        <div {...SAYS_TOUCHED} style={BUTTONS}>
          {question.opts.map((option, i) => {
            const isRight = flash && option === question.ans;
            return (
              <button
                // The same buttons ask again, so that the keyboard stays where it is.
                key={i}
                type="button"
                data-thing=""
                aria-disabled={!!flash}
                onClick={() => answer(option)}
                style={{
                  ...touchPrimaryButton(isRight ? COLORS.success : COLORS.primary),
                  ...BUTTON,
                  opacity: flash && !isRight ? 0.55 : 1,
                }}
              >
                {question.lettered && question.optsFull
                  ? `${option} ${question.optsFull[i]}`
                  : option}
              </button>
            );
          })}
        </div>
      )}
      {pads.length > 0 && (
        <div {...SAYS_TOUCHED} style={BUTTONS}>
          {pads.map((value) => (
            <button
              key={value}
              type="button"
              data-thing=""
              onClick={() => pad(value)}
              style={{ ...touchPrimaryButton(), ...BUTTON, flexBasis: 64 }}
            >
              {value}
            </button>
          ))}
        </div>
      )}
    </section>
  );
}

/**
 * What can be chosen, where it is not all in sight: "which is the greatest?" can't be answered before. And
 * what the letters stand for that the things in the picture carry.
 */
function Choices({ question, offered }: { question: ArcadeQuestion; offered: string[] }) {
  return (
    <p style={{ margin: 0, textAlign: "center", lineHeight: 1.4 }}>
      {offered.map((letter, i) => (
        <span key={letter}>
          {i > 0 && " · "}
          <b style={{ color: "#ffd879" }}>{letter}</b>
          {question.lettered && `\u00a0${meaningOf(letter, question)}`}
        </span>
      ))}
    </p>
  );
}

const PLACE: CSSProperties = {
  boxSizing: "border-box",
  display: "grid",
  gap: 10,
  padding: "12px 12px calc(12px + env(safe-area-inset-bottom))",
  color: DARK.words,
  overflowY: "auto",
  maxHeight: "60%",
  flexShrink: 0,
  transition: "background 0.25s",
};

const ASKED: CSSProperties = {
  display: "flex",
  alignItems: "center",
  justifyContent: "center",
  gap: 10,
};

const PROMPT: CSSProperties = {
  margin: 0,
  fontSize: 20,
  fontWeight: 800,
  lineHeight: 1.3,
  textAlign: "center",
};

const BUTTONS: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  justifyContent: "center",
  gap: 10,
};

const BUTTON: CSSProperties = {
  flex: "1 1 40%",
  maxWidth: 260,
  minWidth: 64,
  minHeight: 54,
  fontSize: 18,
  touchAction: "manipulation",
};
