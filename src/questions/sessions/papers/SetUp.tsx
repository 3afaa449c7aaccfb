import type { CSSProperties } from "react";
import { useFreshStart } from "../../../core/access/useFreshStart.ts";
import { PillToggle } from "../../../core/design/PillToggle.tsx";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../../core/design/themes.ts";
import { CARD, GHOST_BUTTON, INK, primaryButton } from "../../../core/design/tokens.ts";
import { getRegion, gradeName } from "../../../core/region.ts";
import { useApiData } from "../../../core/useApiData.ts";
import { NegativeMarkingNote } from "./NegativeMarkingNote.tsx";
import { OptionRow } from "./OptionRow.tsx";
import { type Choices, earlierResults, titleOf } from "./session.ts";
import type { ExamHistoryEntry, TestContext, TestMode } from "./types.ts";

const COUNTS = [5, 10, 15, 20];
const MINUTES = [10, 15, 20, 30];
const YEARS = Array.from({ length: 11 }, (_, i) => i + 1);

const START_WORDS: Record<TestMode, string> = {
  readiness: "Start readiness check",
  mocks: "Start paper",
  exam: "Start test",
};

const INTRO: CSSProperties = { margin: "0 0 18px", fontSize: 15.5, lineHeight: 1.55 };

interface PillsProps {
  label: string;
  values: number[];
  chosen: number;
  onChoose: (value: number) => void;
  show?: (value: number) => string;
}

function Pills({ label, values, chosen, onChoose, show = String }: PillsProps) {
  return (
    <OptionRow label={label}>
      {values.map((value) => (
        <PillToggle key={value} on={value === chosen} onClick={() => onChoose(value)}>
          {show(value)}
        </PillToggle>
      ))}
    </OptionRow>
  );
}

/** A bare number, unless children here count their school years in another way. */
function yearText(year: number): string {
  const name = gradeName(getRegion(), year);
  return name === `Year ${year}` ? String(year) : name;
}

function Earlier({ results: [last, ...before] }: { results: number[] }) {
  if (last === undefined) return null;
  return (
    <p style={{ margin: "0 0 16px", fontSize: 14.5 }}>
      📈 Last time: <strong>{last}%</strong>
      {before.length > 0 && ` · before that ${before.map((pct) => `${pct}%`).join(", ")}`} — can you
      beat it?
    </p>
  );
}

interface SetUpProps {
  ctx: TestContext;
  mode: TestMode;
  choices: Choices;
  onChoose: (choices: Choices) => void;
  /** The paper is on its way. */
  busy: boolean;
  error: string;
  onStart: () => void;
  /** Opens the cards on how papers are marked. */
  onTechnique?: () => void;
  /** Opens the result of a paper that ended while the child was away. */
  onSeeMissed?: () => void;
  back: () => void;
}

/** What a child sees, and chooses, before the clock starts. */
export function SetUp(props: SetUpProps) {
  const { ctx, mode, choices, onChoose, busy, error, onStart, onTechnique, onSeeMissed, back } =
    props;
  const { data: history } = useApiData<ExamHistoryEntry[]>("/exams/history");
  const results = Array.isArray(history) ? earlierResults(history, ctx, mode) : [];
  const start = useFreshStart<HTMLDivElement>();
  const choose = (choice: Partial<Choices>) => onChoose({ ...choices, ...choice });
  return (
    <ScreenFrame theme={mode} title={titleOf(ctx, mode, getRegion())} back={back}>
      {onSeeMissed && (
        <div role="status" style={{ ...CARD, marginBottom: 14 }}>
          <p style={{ margin: "0 0 12px", fontSize: 15.5, lineHeight: 1.5 }}>
            Your last test ended while you were away. We handed in your answers for you.
          </p>
          <button
            type="button"
            onClick={onSeeMissed}
            style={{ ...primaryButton(), width: "100%", minHeight: 48 }}
          >
            See how you did
          </button>
        </div>
      )}
      <div ref={start} tabIndex={-1} style={CARD}>
        {mode === "readiness" && (
          <>
            <p style={INTRO}>
              See if you're on track for what a child should know by the end of a school year —
              Maths, English, Science, Humanities and General Knowledge — a single check based on
              what children are taught around the world at this age.
            </p>
            <Pills
              label="Which year?"
              values={YEARS}
              chosen={choices.readinessYear}
              onChoose={(readinessYear) => choose({ readinessYear })}
              show={yearText}
            />
          </>
        )}
        {mode === "mocks" && (
          <>
            <p style={INTRO}>
              A timed paper modelled on the real exam — sections, marks and timing to match. Tap
              start when you're ready.
            </p>
            <NegativeMarkingNote neg={ctx.negative} />
          </>
        )}
        {mode === "exam" && (
          <>
            <Pills
              label="Number of questions"
              values={COUNTS}
              chosen={choices.count}
              onChoose={(count) => choose({ count })}
            />
            <Pills
              label="Time limit (minutes)"
              values={MINUTES}
              chosen={choices.durationMin}
              onChoose={(durationMin) => choose({ durationMin })}
            />
          </>
        )}
        <Earlier results={results} />
        <button
          type="button"
          onClick={onStart}
          aria-busy={busy}
          style={{
            ...primaryButton(themeFor(mode).accent),
            width: "100%",
            minHeight: 54,
            fontSize: 17,
            opacity: busy ? 0.7 : 1,
          }}
        >
          {busy ? "Getting it ready…" : START_WORDS[mode]}
        </button>
        {onTechnique && (
          <button
            type="button"
            onClick={onTechnique}
            style={{ ...GHOST_BUTTON, width: "100%", marginTop: 12 }}
          >
            🎯 How is this paper marked? — exam technique
          </button>
        )}
        {error && (
          <p role="alert" style={{ margin: "12px 0 0", textAlign: "center", color: INK.danger }}>
            {error}
          </p>
        )}
        <p style={{ margin: "14px 0 0", fontSize: 13.5, lineHeight: 1.5, color: INK.muted }}>
          Take a breath — you can do this. Your answers are saved as you go, and you can change any
          of them until you submit.
        </p>
      </div>
    </ScreenFrame>
  );
}
