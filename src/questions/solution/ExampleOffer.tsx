import { type CSSProperties, useState } from "react";
import { apiRequest } from "../../core/api.ts";
import { COLORS, INK } from "../../core/design/tokens.ts";
import { useBusy } from "../../core/useBusy.ts";
import { ChartDiagram } from "../card/ChartDiagram.tsx";
import { Drawable } from "../card/Drawable.tsx";
import { PassageBox } from "../card/PassageBox.tsx";
import { rem } from "../card/rem.ts";
import { GeometryFigure } from "../figures/GeometryFigure.tsx";
import type { QuestionRecord } from "../types.ts";
import { type AnotherExample, type ExampleReply, exampleFrom } from "./anotherExample.ts";
import { CALC_TEXT } from "./CalcChip.tsx";
import { DrawnAnswer } from "./DrawnAnswer.tsx";
import { SolutionSteps } from "./SolutionSteps.tsx";
import { HEADING, NOTICE, PAGE, STACK, TEAL_BUTTON } from "./solutionStyles.ts";

const QUESTION: CSSProperties = {
  fontSize: rem(15),
  fontWeight: 600,
  lineHeight: 1.5,
  whiteSpace: "pre-line",
};

/** What has to be seen to follow the question. */
function AskedAbout({ passage, diagram, figure }: QuestionRecord) {
  return (
    <>
      <PassageBox passage={passage} colors={COLORS} />
      {diagram?.data && <ChartDiagram diagram={diagram} colors={COLORS} />}
      {figure && <GeometryFigure figure={figure} />}
    </>
  );
}

function Example({ q, steps, answer, record }: AnotherExample) {
  return (
    <div style={PAGE}>
      <h3 style={HEADING}>Another example</h3>
      <Drawable otherwise={null}>{record && <AskedAbout {...record} />}</Drawable>
      <div style={QUESTION}>{q}</div>
      {record && <DrawnAnswer q={record} />}
      <SolutionSteps steps={steps} calc={(text) => <span style={CALC_TEXT}>{text}</span>} />
      {answer !== "" && <div style={{ ...QUESTION, color: INK.success }}>Answer: {answer}</div>}
    </div>
  );
}

/** Fetches further worked examples of the same skill, one at a time. */
export function ExampleOffer({ path }: { path: string }) {
  const [example, setExample] = useState<AnotherExample | null>(null);
  const [failed, setFailed] = useState(false);
  const [loading, load] = useBusy();
  const fetchExample = () =>
    load(async () => {
      const reply = await apiRequest<ExampleReply>("GET", path).catch(() => null);
      const next = reply && exampleFrom(reply);
      if (next) setExample(next);
      else setFailed(true);
    });
  return (
    <div aria-live="polite" style={STACK}>
      {example && <Example {...example} />}
      {failed ? (
        <div style={NOTICE}>No more examples right now.</div>
      ) : (
        <button type="button" disabled={loading} onClick={fetchExample} style={TEAL_BUTTON}>
          {loading ? "Loading…" : example ? "One more example →" : "Show me another example →"}
        </button>
      )}
    </div>
  );
}
