import { type CSSProperties, memo, useMemo } from "react";
import { useFreshStart } from "../../../core/access/useFreshStart.ts";
import { Icon } from "../../../core/design/Icon.tsx";
import { COLORS, GHOST_BUTTON, INK, RADII } from "../../../core/design/tokens.ts";
import { translate } from "../../../core/language.ts";
import { QuestionCard } from "../../card/QuestionCard.tsx";
import { rightResponse } from "../../rightResponse.ts";
import type { QuestionRecord } from "../../types.ts";
import type { CardLook } from "./practiceTheme.ts";
import type { WorkedExample } from "./types.ts";

interface ExamplePanelProps {
  example: WorkedExample;
  look: CardLook;
  onHide: () => void;
}

const PANEL: CSSProperties = {
  padding: 12,
  marginBottom: 16,
  borderRadius: RADII.lg,
  border: `1px dashed ${COLORS.border}`,
  background: COLORS.surfaceHi,
};

const HEAD: CSSProperties = {
  display: "flex",
  alignItems: "center",
  gap: 8,
  marginBottom: 8,
  color: INK.primary,
};

function SolvedCard({ example, look }: Omit<ExamplePanelProps, "onHide">) {
  const { question, answer, workingSteps = [], hint, teach } = example;
  const q = useMemo(() => {
    const solved = { ...(question as QuestionRecord), workingSteps, hint };
    return teach ? { ...solved, teach } : solved;
  }, [example]);
  return (
    <QuestionCard
      q={q}
      value={rightResponse({ ...q, answer })}
      onChange={() => {}}
      revealed
      correctAnswer={answer === undefined ? null : String(answer)}
      report={false}
      {...look}
    />
  );
}

function SolvedText({ question, answer, workingSteps = [], hint }: WorkedExample) {
  return (
    <div style={{ lineHeight: 1.5, whiteSpace: "pre-line", overflowWrap: "anywhere" }}>
      <b>{String(question)}</b>
      {hint && <p style={{ margin: "8px 0" }}>{hint}</p>}
      <ol style={{ margin: "8px 0", paddingLeft: 22 }}>
        {workingSteps.map((step, i) => (
          <li key={i}>{step}</li>
        ))}
      </ol>
      {answer !== undefined && (
        <>
          Answer: <b>{answer}</b>
        </>
      )}
    </div>
  );
}

/** A solved question above the child's own. Drawn once, not at every key of their answer. */
export const ExamplePanel = memo(function ExamplePanel(props: ExamplePanelProps) {
  const { example, look, onHide } = props;
  // The panel stands above the question: without this, a child who asks for it would not see it.
  const start = useFreshStart<HTMLElement>();
  return (
    <section ref={start} tabIndex={-1} aria-label={translate("worked_example")} style={PANEL}>
      <div style={HEAD}>
        <Icon name="book" />
        <b style={{ flex: 1, fontSize: 16 }}>{translate("worked_example")}</b>
        <button type="button" onClick={onHide} style={GHOST_BUTTON}>
          Hide
        </button>
      </div>
      {typeof example.question === "string" ? (
        <SolvedText {...example} />
      ) : (
        <SolvedCard example={example} look={look} />
      )}
      <p style={{ margin: "12px 0 0", textAlign: "center", fontWeight: 600 }}>
        Now have a go at your own question below 👇
      </p>
    </section>
  );
});
