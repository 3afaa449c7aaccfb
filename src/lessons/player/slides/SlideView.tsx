import { lazyScreen } from "../../../core/lazyScreen.tsx";
import type { LessonNext } from "../../completion.ts";
import type { LessonPalette } from "../../record/lessonPalette.ts";
import type { LessonSlide, MacroskillLesson } from "../../types.ts";
import type { CompletionReply } from "../lessonRequests.ts";
import type { PreparedLesson } from "../prepareLesson.ts";
import { Worked } from "./ExampleSlides.tsx";
import { Teaching, Title } from "./TeachingSlides.tsx";

/** They come late in a lesson, and bring the question card along. */
const CheckStep = lazyScreen(async () => (await import("../examples/CheckStep.tsx")).CheckStep);
const More = lazyScreen(async () => (await import("./More.tsx")).More);
const Outro = lazyScreen(async () => (await import("./Outro.tsx")).Outro);
const FadedExample = lazyScreen(
  async () => (await import("../examples/FadedExample.tsx")).FadedExample,
);

export interface SlideContext {
  lesson: MacroskillLesson;
  prepared: PreparedLesson;
  accent: string;
  palette: LessonPalette;
  /** A section theme's id. */
  theme: string;
  /** What the back-end said to the finished lesson. */
  reply: CompletionReply | null;
  onGraded: (correct: boolean) => void;
  onNext: (next: LessonNext) => void;
}

interface SlideViewProps extends SlideContext {
  at: number;
}

/** What stands on one slide. */
export function SlideView(props: SlideViewProps) {
  const { at, lesson, prepared, accent, palette, theme, reply, onGraded, onNext } = props;
  const { slides, voice, note, cardCount, offers } = prepared;
  const slide = slides[at] as LessonSlide;
  const colour = palette[slide.kind];
  switch (slide.kind) {
    case "title":
      return (
        <Title
          slide={slide}
          lesson={lesson}
          accent={accent}
          colour={colour}
          simple={voice.simple}
        />
      );
    case "teach":
      return <Teaching slide={slide} accent={accent} colour={colour} palette={palette} />;
    case "fade":
      return <FadedExample ex={slide.exObj} accent={accent} />;
    case "more":
      return <More slide={slide} accent={accent} />;
    case "check":
      return (
        lesson.check && (
          <CheckStep
            check={lesson.check}
            practiceId={lesson.checkPracticeId}
            accent={accent}
            flavor={theme}
            onGraded={onGraded}
            scaffold={note}
          />
        )
      );
    case "outro":
      return (
        <Outro
          title={lesson.title}
          reply={reply}
          cardCount={cardCount}
          offers={offers}
          onNext={onNext}
        />
      );
    default:
      return <Worked slide={slide} slides={slides} at={at} accent={accent} colour={colour} />;
  }
}
