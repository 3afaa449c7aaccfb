import { type CSSProperties, memo, useEffect, useRef } from "react";
import { alpha } from "../../core/design/colour.ts";
import { IconButton } from "../../core/design/Icon.tsx";
import { themeFor } from "../../core/design/themes.ts";
import { COLORS } from "../../core/design/tokens.ts";
import { audioFirstOn, readOut } from "../../core/media/audioFirst.ts";
import { stopSpeaking } from "../../core/media/speech.ts";
import { GeometryFigure } from "../figures/GeometryFigure.tsx";
import type { QuestionRecord } from "../types.ts";
import { ChartDiagram } from "./ChartDiagram.tsx";
import { Drawable } from "./Drawable.tsx";
import { cardFlavour } from "./flavours.ts";
import { PassageBox } from "./PassageBox.tsx";
import { answersSpeechText, questionSpeechText } from "./questionAloud.ts";
import { rem } from "./rem.ts";

interface QuestionStemProps {
  q: QuestionRecord;
  accent: string;
  /** The surface's id; without one the card is plain. */
  flavor?: string;
}

const EMOJI: CSSProperties = {
  position: "absolute",
  top: 12,
  right: 14,
  fontSize: 15,
  lineHeight: 1,
  opacity: 0.55,
};

const EYEBROW: CSSProperties = {
  margin: "0 28px 12px 0",
  fontSize: rem(11),
  fontWeight: 800,
  lineHeight: 1.3,
  textTransform: "uppercase",
};

const QUESTION_ROW: CSSProperties = { position: "relative", minHeight: 44, marginBottom: 16 };

const BELOW_EMOJI: CSSProperties = { ...QUESTION_ROW, marginTop: 16 };

/** Keeps the corner free for the button: below it, the question has the whole width. */
const CORNER: CSSProperties = { float: "right", width: 56, height: 44 };
const IN_CORNER: CSSProperties = { position: "absolute", top: 0, right: 0 };

const QUESTION: CSSProperties = {
  paddingTop: 6,
  lineHeight: 1.5,
  whiteSpace: "pre-line",
  overflowWrap: "anywhere",
};

const VOLUME_ON_DARK: CSSProperties = {
  color: "#eaf0ff",
  background: "rgba(255, 255, 255, 0.08)",
  border: "1px solid rgba(255, 255, 255, 0.18)",
};

/** Figures are drawn in dark lines. */
const LIT: CSSProperties = { background: COLORS.surface, borderRadius: 12, overflow: "hidden" };

function strip(accent: string, energy: boolean): CSSProperties {
  const colours = energy ? [accent, alpha(accent, 0.35), accent] : [accent, alpha(accent, 0.45)];
  return {
    position: "absolute",
    inset: "0 0 auto",
    height: 4,
    background: `linear-gradient(90deg, ${colours.join(", ")})`,
  };
}

/** What is asked, and what the child looks at to answer it. Drawn once a question, not at every key. */
export const QuestionStem = memo(function QuestionStem({ q, accent, flavor }: QuestionStemProps) {
  const { eyebrow, qFont, dark } = cardFlavour(flavor);
  const theme = flavor ? themeFor(flavor) : null;
  const energy = !!theme?.energy;

  const speaking = useRef(false);
  const readAloud = () => {
    speaking.current = true;
    const answers = audioFirstOn() ? answersSpeechText(q) : "";
    readOut([questionSpeechText(q), answers].filter(Boolean).join(". "));
  };
  useEffect(() => {
    if (q.question && audioFirstOn()) readAloud();
    return () => {
      if (speaking.current) stopSpeaking();
    };
  }, [q.question]);

  return (
    <>
      <div
        aria-hidden="true"
        className={energy ? "zq-strip-energy" : undefined}
        style={strip(accent, energy)}
      />
      {theme && (
        <span aria-hidden="true" style={EMOJI}>
          {theme.emoji}
        </span>
      )}
      {eyebrow && (
        <div
          style={{
            ...EYEBROW,
            color: eyebrow.color,
            fontFamily: eyebrow.font,
            letterSpacing: eyebrow.letterSpacing ?? "0.12em",
          }}
        >
          {eyebrow.text}
        </div>
      )}
      <PassageBox passage={q.passage} colors={COLORS} />
      {q.diagram?.data && <ChartDiagram diagram={q.diagram} colors={COLORS} />}
      {q.figure && (
        <div style={dark ? LIT : undefined}>
          <Drawable otherwise={null}>
            <GeometryFigure figure={q.figure} />
          </Drawable>
        </div>
      )}
      <div style={theme && !eyebrow ? BELOW_EMOJI : QUESTION_ROW}>
        <div style={{ ...QUESTION, ...qFont }}>
          <span aria-hidden="true" style={CORNER} />
          {q.question}
        </div>
        <IconButton
          name="volume"
          size={44}
          iconSize={18}
          label="Read the question aloud"
          onClick={readAloud}
          style={dark ? { ...IN_CORNER, ...VOLUME_ON_DARK } : IN_CORNER}
        />
      </div>
    </>
  );
});
