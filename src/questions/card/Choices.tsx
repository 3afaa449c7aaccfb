import { type CSSProperties, useMemo } from "react";
import { UNSEEN } from "../../core/access/Unseen.tsx";
import { Icon } from "../../core/design/Icon.tsx";
import type { QuestionRecord, QuestionResponse } from "../types.ts";
import { type ChoiceState, fieldLook, rowLooks } from "./choiceLooks.ts";
import type { CardFlavour } from "./flavours.ts";
import { optionLetter } from "./questionAloud.ts";
import { type Verdict, verdictOn } from "./verdict.ts";

interface ChoicesProps {
  q: QuestionRecord;
  value: QuestionResponse;
  onChange: (response: QuestionResponse) => void;
  revealed: boolean;
  correctAnswer?: string | null;
  accent: string;
  flavour: CardFlavour;
}

const MOTION: Record<ChoiceState, string> = {
  open: "zq-opt",
  chosen: "zq-opt",
  right: "zq-opt zq-pop",
  wrong: "zq-opt zq-shake",
};

const LIST: CSSProperties = { display: "flex", flexDirection: "column", gap: 10 };
const FIELDS: CSSProperties = {
  display: "grid",
  // Two in a row, or one where words would break: on a small phone with big text.
  gridTemplateColumns: "repeat(auto-fit, minmax(max(104px, 40%), 1fr))",
  gap: 10,
};

const LIST_TEXT: CSSProperties = { flex: 1, minWidth: 0, overflowWrap: "anywhere" };
const FIELD_TEXT: CSSProperties = { maxWidth: "100%", overflowWrap: "anywhere" };

function glyph({ badge, shapes = ["●"] }: CardFlavour, index: number): string {
  if (badge === "letter") return optionLetter(index);
  return badge === "number" ? String(index + 1) : (shapes[index % shapes.length] as string);
}

function stateOf(chosen: boolean, verdict: Verdict): ChoiceState {
  if (verdict === "right") return "right";
  if (!chosen) return "open";
  return verdict === "wrong" ? "wrong" : "chosen";
}

/** The answers to choose from, as a list or as the bold fields of a quiz. */
export function Choices(props: ChoicesProps) {
  const { q, value, onChange, revealed, correctAnswer, accent, flavour } = props;
  const rows = useMemo(() => rowLooks(flavour, accent), [flavour, accent]);
  const inFields = flavour.optionMode === "quadrants";
  const options = Array.isArray(q.options) ? q.options.map(String) : [];
  return (
    <div style={inFields ? FIELDS : LIST}>
      {options.map((option, i) => {
        const chosen = value !== null && value !== undefined && String(value) === option;
        const state = stateOf(chosen, revealed ? verdictOn(q, option, correctAnswer) : null);
        const look = inFields ? fieldLook(flavour, i, state, { chosen, revealed }) : rows[state];
        return (
          <button
            key={i}
            type="button"
            className={MOTION[state]}
            aria-pressed={chosen}
            aria-disabled={revealed}
            onClick={() => {
              if (!revealed) onChange(option);
            }}
            style={{ ...look.button, animationDelay: revealed ? "0s" : `${45 * i}ms` }}
          >
            <span aria-hidden="true" style={look.badge}>
              {glyph(flavour, i)}
            </span>
            {/* Whatever its badge, a screen reader calls it by its letter. */}
            <span style={UNSEEN}>Option {optionLetter(i)}: </span>
            <span style={inFields ? FIELD_TEXT : LIST_TEXT}>{option}</span>
            {state === "right" && <Icon name="check" stroke={2.6} style={look.mark} />}
            {state === "wrong" && <Icon name="x" stroke={2.6} style={look.mark} />}
          </button>
        );
      })}
    </div>
  );
}
