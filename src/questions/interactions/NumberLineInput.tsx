import type { KeyboardEvent } from "react";
import { INK, textInk } from "../../core/design/tokens.ts";
import { numberOf, textList, textOf } from "../../core/fields.ts";
import { dragProps } from "../../core/figure/drag.ts";
import { scaleOf, snapInto, valueAfterKey, valuesFrom } from "../../core/figure/scale.ts";
import { withMinus } from "../../core/numbers.ts";
import { Note, Sign } from "./parts.tsx";
import { payloadOf } from "./payload.ts";
import type { AnswerViewProps, GraphPayload } from "./types.ts";

const START = 24;
const END = 276;
const LINE = 35;

/** With more ticks than this, only the marked ones have room for their value. */
const MOST_LABELS = 11;

export function NumberLineInput(props: AnswerViewProps) {
  const { q, selected, setSelected, revealed, colors, verdict, edge } = props;
  const payload: GraphPayload = payloadOf(q);
  const { min, max, step } = payload;
  const range = { min: numberOf(min), max: numberOf(max), step: numberOf(step) };
  const scale = scaleOf(range, START, END);
  const ticks = valuesFrom(range.min, range);
  const marks = textList(payload.marks).map(Number);
  const value = Number.isFinite(numberOf(selected)) ? numberOf(selected) : null;
  const right = numberOf(q.answer);

  const place = (next: number | null) => {
    if (next !== null && next !== value) setSelected(next);
  };
  const onKeyDown = (event: KeyboardEvent) => {
    const next = valueAfterKey(range, value, event.key);
    if (revealed || next === null) return;
    event.preventDefault();
    place(next);
  };
  const drag = dragProps({
    enabled: !revealed,
    onMove: ([x]) => place(snapInto(range, scale.valueAt(x))),
  });

  return (
    <div>
      <div
        role="slider"
        tabIndex={revealed ? -1 : 0}
        aria-label={`Number line from ${withMinus(range.min)} to ${withMinus(range.max)}. Move with the arrow keys, or click the line.`}
        aria-valuemin={range.min}
        aria-valuemax={range.max}
        aria-valuenow={value ?? range.min}
        aria-valuetext={value === null ? "nothing placed yet" : withMinus(value)}
        aria-disabled={revealed}
        onKeyDown={onKeyDown}
        style={{ maxWidth: 480, margin: "0 auto" }}
      >
        <svg viewBox="0 0 300 70" {...drag}>
          <g fill={INK.muted} fontSize={11} fontWeight={700}>
            <text x={START - 3} y={14}>
              {textOf(payload.leftLabel) || withMinus(range.min)}
            </text>
            <text x={END + 3} y={14} textAnchor="end">
              {textOf(payload.rightLabel) || withMinus(range.max)}
            </text>
          </g>
          <line x1={START} y1={LINE} x2={END} y2={LINE} stroke={colors.text} strokeWidth={2} />
          {ticks.map((tick) => (
            <Tick
              key={tick}
              x={scale.at(tick)}
              color={colors.text}
              label={
                ticks.length <= MOST_LABELS || marks.some((mark) => Math.abs(mark - tick) < 1e-6)
                  ? withMinus(tick)
                  : null
              }
            />
          ))}
          {value !== null && (
            <circle
              cx={scale.at(value)}
              cy={LINE}
              r={8}
              fill={edge}
              stroke={colors.surface}
              strokeWidth={2}
            />
          )}
          {revealed && Number.isFinite(right) && (
            <circle
              cx={scale.at(right)}
              cy={LINE}
              r={5}
              fill={colors.surface}
              stroke={colors.success}
              strokeWidth={2}
            />
          )}
        </svg>
      </div>
      <Note live style={{ textAlign: "center" }}>
        {value === null ? (
          !revealed && "Tap the line — or press an arrow key — to place your answer"
        ) : (
          <>
            You placed:{" "}
            <strong style={{ color: textInk(edge), fontSize: "1.125rem" }}>
              {withMinus(value)}
              <Sign mark={verdict} />
            </strong>
          </>
        )}
        {verdict === "wrong" && Number.isFinite(right) && " The ring shows the correct answer."}
      </Note>
    </div>
  );
}

/** A stroke across the line, longer where it says its value. */
function Tick({ x, color, label }: { x: number; color: string; label: string | null }) {
  const reach = label === null ? 4 : 7;
  return (
    <g>
      <line x1={x} y1={LINE - reach} x2={x} y2={LINE + reach} stroke={color} strokeWidth={1.5} />
      {label !== null && (
        <text x={x} y={58} fontSize={11} textAnchor="middle" fill={color}>
          {label}
        </text>
      )}
    </g>
  );
}
