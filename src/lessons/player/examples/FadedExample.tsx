import { type CSSProperties, useState } from "react";
import { alpha } from "../../../core/design/colour.ts";
import {
  COLORS,
  GHOST_BUTTON,
  INK,
  INPUT,
  RADII,
  TYPE_SCALE,
  textInk,
  touchPrimaryButton,
} from "../../../core/design/tokens.ts";
import { filledTexts } from "../../../core/fields.ts";
import { askedToRead, exampleAnswer, givenSteps } from "../../record/examples.ts";
import type { LessonExample } from "../../types.ts";
import { QUESTION, STACK, TEXT } from "../slideStyles.ts";
import { useTakeOver } from "../useTakeOver.ts";
import { ExampleAnswer, ExampleStimulus } from "./ExampleStimulus.tsx";

const WIDE: CSSProperties = { width: "100%", minHeight: 48 };

interface LastStepProps {
  wrote: string;
  /** What was kept back: the last step, and more where an earlier one gives the answer away. */
  steps: string[];
  answer: string;
  accent: string;
  onAgain: () => void;
}

function LastStep({ wrote, steps, answer, accent, onAgain }: LastStepProps) {
  const place = useTakeOver<HTMLDivElement>();
  return (
    <div ref={place} tabIndex={-1} style={STACK}>
      {wrote && (
        <div style={TEXT}>
          You wrote: <b translate={false}>{wrote}</b>
        </div>
      )}
      {steps.map((step, i) => (
        <div key={i} style={TEXT}>
          {step}
        </div>
      ))}
      {answer && (
        <div style={{ fontSize: answer.length > 12 ? 24 : 40, fontWeight: 900, color: accent }}>
          {answer}
        </div>
      )}
      <div style={{ ...TEXT, color: INK.muted }}>
        Compare it with yours — where did the two part ways? That question is the bit that sticks.
      </div>
      <button type="button" onClick={onAgain} style={{ ...GHOST_BUTTON, ...WIDE }}>
        ↺ Try it again
      </button>
    </div>
  );
}

interface FadedExampleProps {
  ex: LessonExample;
  accent: string;
}

/** An example that the child finishes: its last step is kept back until they ask for it. */
export function FadedExample({ ex, accent }: FadedExampleProps) {
  const [text, setText] = useState("");
  const [revealed, setRevealed] = useState(false);
  const steps = filledTexts(ex.workingSteps);
  const given = givenSteps(ex);
  const wrote = text.trim();
  const again = () => {
    setRevealed(false);
    setText("");
  };
  return (
    <div style={STACK}>
      <div style={{ ...TEXT, color: INK.muted }}>
        You've watched the method — now finish this one yourself. 💪
      </div>
      <ExampleStimulus ex={ex} accent={accent} />
      <div style={QUESTION}>{askedToRead(ex.question ?? "", ex.format)}</div>
      <ExampleAnswer ex={ex} revealed={revealed} accent={accent} compact />
      {steps.slice(0, given).map((step, i) => (
        <div key={i} style={{ ...TEXT, color: INK.muted }}>
          {step}
        </div>
      ))}
      {revealed ? (
        <LastStep
          wrote={wrote}
          steps={steps.slice(given)}
          answer={exampleAnswer(ex)}
          accent={accent}
          onAgain={again}
        />
      ) : (
        <>
          <label style={{ display: "grid", gap: 6 }}>
            <span style={{ ...TYPE_SCALE.eyebrow, fontSize: 12, color: textInk(accent) }}>
              Last step — your go
            </span>
            <textarea
              rows={2}
              value={text}
              onChange={(event) => setText(event.currentTarget.value)}
              placeholder="Finish the last step…"
              style={{
                ...INPUT,
                resize: "vertical",
                border: `2px dashed ${accent}`,
                borderRadius: RADII.md,
                background: `linear-gradient(${alpha(accent, 0.05)} 0 0) ${COLORS.surface}`,
                fontSize: 17,
              }}
            />
          </label>
          <button
            type="button"
            onClick={() => setRevealed(true)}
            style={{ ...touchPrimaryButton(accent), ...WIDE }}
          >
            {wrote ? "Show me the last step" : "I'm not sure — show me"}
          </button>
        </>
      )}
    </div>
  );
}
