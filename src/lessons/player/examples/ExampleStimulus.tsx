import { type CSSProperties, useMemo } from "react";
import { alpha } from "../../../core/design/colour.ts";
import { COLORS, INK, type Palette, RADII, textInk } from "../../../core/design/tokens.ts";
import { answerAsResponse, initialResponse } from "../../../questions/answers.ts";
import { ChartDiagram } from "../../../questions/card/ChartDiagram.tsx";
import { PassageBox } from "../../../questions/card/PassageBox.tsx";
import { optionLetter } from "../../../questions/card/questionAloud.ts";
import { GeometryFigure } from "../../../questions/figures/GeometryFigure.tsx";
import { QuestionInteraction } from "../../../questions/interactions/QuestionInteraction.tsx";
import type { QuestionRecord } from "../../../questions/types.ts";
import type { LessonExample } from "../../types.ts";
import { exampleAsQuestion, isAnsweredByHand, rightOption } from "./exampleAsQuestion.ts";

interface PartProps {
  q: QuestionRecord;
  revealed: boolean;
  accent: string;
}

const coloured = new Map<string, Palette>();

/** The colours with another main one. The same record each time: a new one draws everything again. */
function accentColors(primary: string): Palette {
  const colors = coloured.get(primary) ?? { ...COLORS, primary };
  coloured.set(primary, colors);
  return colors;
}

const TO_LOOK_AT: CSSProperties = { minWidth: 0, margin: 0, padding: 0, border: "none" };

/**
 * Nothing in it can be pressed, so nothing tells the child to; but a wide table can still be pushed to
 * the side.
 */
const UNPRESSABLE = `
.zq-look-at .zq-note:not([role]), .zq-look-at.zq-open .zq-note { display: none; }
.zq-look-at :is(button, input, select, textarea, svg, [tabindex]) { pointer-events: none; }
`;

/** What a child would answer with, to look at only. */
function ExampleInteractionPreview({ q, revealed, accent }: PartProps) {
  const colors = accentColors(accent);
  return (
    <fieldset
      disabled
      className={revealed ? "zq-look-at" : "zq-look-at zq-open"}
      style={TO_LOOK_AT}
    >
      <style>{UNPRESSABLE}</style>
      <QuestionInteraction
        q={q}
        selected={revealed ? answerAsResponse(q) : initialResponse(q)}
        setSelected={() => {}}
        revealed={revealed}
        colors={colors}
      />
    </fieldset>
  );
}

const OPTION: CSSProperties = {
  display: "flex",
  alignItems: "center",
  gap: 10,
  padding: "8px 12px",
  borderRadius: RADII.md,
  border: `1.5px solid ${COLORS.border}`,
  background: COLORS.surface,
  fontSize: 16,
  lineHeight: 1.4,
  overflowWrap: "anywhere",
};

/** Beside a field to type in, a framed word would be taken for a button. */
const PLAIN: CSSProperties = {
  gap: 6,
  padding: "2px 0",
  border: "1.5px solid transparent",
  background: "none",
};

const LETTER: CSSProperties = {
  display: "grid",
  placeItems: "center",
  flexShrink: 0,
  width: 26,
  height: 26,
  borderRadius: RADII.sm,
  fontSize: 13,
  fontWeight: 800,
};
const PLAIN_LETTER: CSSProperties = { width: "auto", background: "none", fontSize: 16 };

function ExampleOptions({ q, revealed, accent, compact }: PartProps & { compact: boolean }) {
  const right = revealed ? rightOption(q) : -1;
  return (
    <ol
      style={{
        // Side by side as far as they are short.
        display: compact ? "flex" : "grid",
        flexWrap: "wrap",
        gap: compact ? "0 20px" : 8,
        margin: 0,
        padding: 0,
        listStyle: "none",
      }}
    >
      {q.options?.map((option, i) => {
        const colour = i === right ? COLORS.success : accent;
        const marked = {
          border: `1.5px solid ${COLORS.success}`,
          background: `linear-gradient(${alpha(COLORS.success, 0.08)} 0 0) ${COLORS.surface}`,
          color: INK.success,
          fontWeight: 700,
        };
        return (
          <li
            key={i}
            style={{
              ...OPTION,
              ...(compact && PLAIN),
              ...(i === right && marked),
              ...(i === right && compact && { padding: "2px 8px" }),
            }}
          >
            <span
              style={{
                ...LETTER,
                color: textInk(colour),
                background: alpha(colour, 0.14),
                ...(compact && PLAIN_LETTER),
              }}
            >
              {optionLetter(i)}
            </span>
            <span style={{ flex: 1, minWidth: 0 }}>{option}</span>
            {i === right && (
              <span role="img" aria-label="right answer">
                ✓
              </span>
            )}
          </li>
        );
      })}
    </ol>
  );
}

interface ExampleViewProps {
  ex: LessonExample;
  accent: string;
}

/** What an example asks about: a text, a chart, a figure. */
export function ExampleStimulus({ ex, accent }: ExampleViewProps) {
  const q = useMemo(() => exampleAsQuestion(ex), [ex]);
  const colors = accentColors(accent);
  if (!q.passage && !q.diagram && !q.figure) return null;
  return (
    <div>
      <PassageBox passage={q.passage} colors={colors} />
      <ChartDiagram diagram={q.diagram} colors={colors} />
      <GeometryFigure figure={q.figure} />
    </div>
  );
}

interface ExampleAnswerProps extends ExampleViewProps {
  /** Shows the answer. */
  revealed: boolean;
  /** Leaves room for the steps. */
  compact?: boolean;
}

/** What an example is answered with: its options, or a tool to look at. */
export function ExampleAnswer({ ex, accent, revealed, compact = false }: ExampleAnswerProps) {
  const q = useMemo(() => exampleAsQuestion(ex), [ex]);
  if (isAnsweredByHand(q))
    return <ExampleInteractionPreview q={q} revealed={revealed} accent={accent} />;
  if (!q.options?.length) return null;
  return <ExampleOptions q={q} revealed={revealed} accent={accent} compact={compact} />;
}
