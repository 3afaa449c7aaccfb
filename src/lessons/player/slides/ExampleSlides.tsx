import { HAIRLINE_STRONG } from "../../../core/design/tokens.ts";
import { lazyExtra } from "../../../core/lazyExtra.tsx";
import { TeachStepLine } from "../../../questions/solution/TeachStepLine.tsx";
import { hasTeachVisual } from "../../../questions/visuals/hasTeachVisual.ts";
import { TeachVisual } from "../../../questions/visuals/TeachVisual.tsx";
import { exampleAnswer } from "../../record/examples.ts";
import type { ExampleSlide, LessonExample, LessonSlide, StepSlide } from "../../types.ts";
import { ExampleAnswer, ExampleStimulus } from "../examples/ExampleStimulus.tsx";
import { hasExampleStimulus } from "../examples/exampleAsQuestion.ts";
import { bigWords, QUIET, STACK } from "../slideStyles.ts";
import { isToBeRead } from "../slideshow.ts";
import { litNumbers } from "./litNumbers.tsx";
import { solvedVisual } from "./solvedVisual.ts";

const ProblemPictureCard = lazyExtra(
  async () => (await import("../../wordPictures/ProblemPictureCard.tsx")).ProblemPictureCard,
);

interface PictureProps {
  ex: LessonExample;
  slide: ExampleSlide | StepSlide;
  accent: string;
}

/** Runs on from the question through the steps, and starts again with the answer. */
function Picture({ ex, slide, accent }: PictureProps) {
  const { kind, q } = slide;
  const isAnswer = kind === "answer";
  const sceneKey = `${slide.ex}:${isAnswer ? "a" : "q"}`;
  if (hasTeachVisual(ex)) {
    const visual = ex.teach?.visual;
    // Before the first step it would give the method away.
    return kind === "question" ? null : (
      <TeachVisual
        visual={isAnswer ? solvedVisual(visual) : visual}
        accent={accent}
        sceneKey={sceneKey}
      />
    );
  }
  if (!q || hasExampleStimulus(ex)) return null;
  return (
    <ProblemPictureCard
      question={q}
      answer={exampleAnswer(ex)}
      revealed={isAnswer}
      sceneKey={sceneKey}
    />
  );
}

function answerSize(answer: string): number {
  if (answer.length <= 10) return 46;
  return answer.length <= 28 ? 30 : 22;
}

interface WorkedProps {
  slide: ExampleSlide | StepSlide;
  /** All slides, of which the steps so far are shown. */
  slides: LessonSlide[];
  at: number;
  accent: string;
  colour: string;
}

/** A worked example: the question, then one step more on each slide, then the answer. */
export function Worked({ slide, slides, at, accent, colour }: WorkedProps) {
  const { kind, q, exObj, body } = slide;
  const steps = slides
    .slice(0, at + 1)
    .filter((other): other is StepSlide => other.kind === "step" && other.ex === slide.ex);
  // What a step speaks of stands above it. Beside a teaching picture, options and tools can wait.
  const isBelow = kind === "step" && (hasTeachVisual(exObj) || !hasExampleStimulus(exObj));
  const answerView = (
    <ExampleAnswer
      ex={exObj}
      revealed={kind === "answer"}
      accent={accent}
      compact={kind !== "question"}
    />
  );
  return (
    <div style={STACK}>
      <ExampleStimulus ex={exObj} accent={accent} />
      {kind === "question" ? (
        <div style={bigWords(body)}>{litNumbers(body, colour)}</div>
      ) : (
        q && <div style={QUIET}>{q}</div>
      )}
      {isToBeRead(slide) && <div style={QUIET}>Read in your own time. Then press ▶.</div>}
      <div data-now={kind !== "question" || undefined}>
        <Picture ex={exObj} slide={slide} accent={accent} />
      </div>
      {!isBelow && answerView}
      {steps.length > 0 && (
        <div style={{ paddingTop: 8, borderTop: `1px solid ${HAIRLINE_STRONG}` }}>
          {steps.map((step) => (
            <div key={step.head} data-now={step === slide || undefined}>
              <TeachStepLine
                step={step}
                current={step === slide}
                col={colour}
                accent={accent}
                hl={litNumbers}
              />
            </div>
          ))}
        </div>
      )}
      {kind === "answer" && (
        <div data-now style={{ textAlign: "center" }}>
          <div
            className="zq-answer-pop"
            style={{
              fontSize: answerSize(body),
              fontWeight: 900,
              lineHeight: 1.2,
              color: colour,
              overflowWrap: "anywhere",
            }}
          >
            {body}
          </div>
          <div style={{ ...QUIET, marginTop: 6 }}>Now it's your turn 👇</div>
        </div>
      )}
      {isBelow && answerView}
    </div>
  );
}
