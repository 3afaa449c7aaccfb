import { type CSSProperties, useId } from "react";
import { INK, INPUT, RADII } from "../../core/design/tokens.ts";
import { isRecord, listOf, numberOf, textOf } from "../../core/fields.ts";
import { clamp } from "../../core/numbers.ts";
import { counted } from "../../core/text.ts";
import { EDGE } from "./parts.tsx";
import { payloadOf } from "./payload.ts";
import type { AnswerViewProps } from "./types.ts";

function lengthAskedFor(min: number, max: number): string {
  if (min > 0 && max > 0) return `${min}–${max} words`;
  if (min > 0) return `at least ${min} words`;
  return max > 0 ? `at most ${max} words` : "";
}

/** How far the length of a text is from what was asked for, said as advice. */
function lengthAdvice(count: number, min: number, max: number): string {
  if (min > 0 && count < min) return ` — aim for ${min}+`;
  return max > 0 && count > max ? ` — trim to ${max}` : "";
}

/** An answer in the child's own words. It is marked elsewhere. */
export function FreeTextAnswer({ q, selected, setSelected, revealed, colors }: AnswerViewProps) {
  const counterId = useId();
  const payload = payloadOf(q);
  const marks = numberOf(payload.marks, 0);
  const points = numberOf(payload.points, 0);
  const min = numberOf(payload.minWords, 0);
  const max = numberOf(payload.maxWords, 0);
  const asked = lengthAskedFor(min, max);
  const guidance = textOf(payload.guidance);
  const shows = listOf(payload.shows).filter(isRecord);

  const text = textOf(selected);
  const words = text.split(/\s+/).filter((word) => word !== "").length;
  const advice = lengthAdvice(words, min, max);
  return (
    <div style={{ color: colors.text, fontSize: "0.9375rem", lineHeight: 1.5 }}>
      <div style={{ display: "flex", flexWrap: "wrap", alignItems: "center", gap: "6px 12px" }}>
        {marks > 0 && (
          <b style={{ ...MARKS, background: colors.surfaceHi, border: `1px solid ${EDGE}` }}>
            {counted(marks, "mark")}
          </b>
        )}
        {points > 0 && <span>{counted(points, "point")} the marker looks for</span>}
        {asked && <span>{asked}</span>}
      </div>
      {guidance && <p style={{ margin: "10px 0 0" }}>{guidance}</p>}
      {shows.length > 0 && (
        <ul style={{ margin: "8px 0 0", paddingLeft: 20 }}>
          {shows.map(({ label, marks: worth }, i) => (
            <li key={i}>
              {textOf(label)}
              {numberOf(worth, 0) !== 0 && ` (${textOf(worth)})`}
            </li>
          ))}
        </ul>
      )}
      <textarea
        aria-label="Your answer"
        aria-describedby={counterId}
        rows={clamp(Math.round(numberOf(payload.rows, 8)), 2, 30)}
        placeholder={textOf(payload.placeholder) || "Write your answer here…"}
        value={text}
        disabled={revealed}
        onChange={(event) => setSelected(event.currentTarget.value)}
        style={{ ...INPUT, marginTop: 12, fontSize: "1rem", lineHeight: 1.6, resize: "vertical" }}
      />
      <div style={{ display: "flex", justifyContent: "space-between", gap: 12, marginTop: 4 }}>
        <span id={counterId} style={{ color: advice ? INK.warning : INK.muted }}>
          {counted(words, "word")}
          {advice}
        </span>
        {/* With a mark scheme the marks stand below, and nobody else is going to mark it. */}
        {revealed && !q._markScheme && <span style={{ color: INK.muted }}>sent for marking</span>}
      </div>
    </div>
  );
}

const MARKS: CSSProperties = { padding: "2px 10px", borderRadius: RADII.pill, color: INK.primary };
