import type { CSSProperties } from "react";
import { alpha } from "../../../core/design/colour.ts";
import { COLORS, HAIRLINE_STRONG, INK, RADII, TYPE_SCALE } from "../../../core/design/tokens.ts";
import { lazyExtra } from "../../../core/lazyExtra.tsx";
import { TeachVisual } from "../../../questions/visuals/TeachVisual.tsx";
import type { LessonPalette } from "../../record/lessonPalette.ts";
import { RuleBox } from "../../record/RuleBox.tsx";
import type { MacroskillLesson, TeachSlide, TitleSlide } from "../../types.ts";
import { QUIET, STACK, TEXT } from "../slideStyles.ts";
import { litNumbers } from "./litNumbers.tsx";

const LessonFigureView = lazyExtra(
  async () => (await import("../../figures/LessonFigureView.tsx")).LessonFigureView,
);
/** Few lessons lead through an exam question. */
const ExamPaperChips = lazyExtra(
  async () => (await import("../../record/ExamPaperChips.tsx")).ExamPaperChips,
);
const MarkSchemeList = lazyExtra(
  async () => (await import("../../record/MarkSchemeList.tsx")).MarkSchemeList,
);
/** With a glossary of some size. */
const KeyWordsPanel = lazyExtra(
  async () => (await import("../../keywords/KeyWordsPanel.tsx")).KeyWordsPanel,
);

/** Longer than this, a title is a sentence, and is set as one. */
const LONGEST_TITLE = 48;

const MISTAKE: CSSProperties = {
  padding: "12px 14px",
  borderLeft: `5px solid ${COLORS.danger}`,
  borderRadius: RADII.md,
  background: alpha(COLORS.danger, 0.07),
};

/** A wrong idea, crossed out before it is read; what catches it is the larger text. */
function Mistake({ body, lede, note }: Pick<TeachSlide, "body" | "lede" | "note">) {
  return (
    <div style={STACK}>
      <div style={MISTAKE}>
        <div style={{ ...TYPE_SCALE.eyebrow, fontSize: 13, color: INK.danger }}>
          ❌ A common mistake
        </div>
        <div style={{ ...TEXT, marginTop: 6 }}>{body}</div>
      </div>
      {lede && <div style={QUIET}>{lede}</div>}
      {note && <div style={{ ...TEXT, fontSize: 21, fontWeight: 700 }}>{note}</div>}
    </div>
  );
}

interface TitleProps {
  slide: TitleSlide;
  lesson: MacroskillLesson;
  accent: string;
  colour: string;
  /** Always tells what one of the key words means. */
  simple: boolean;
}

export function Title({ slide, lesson, accent, colour, simple }: TitleProps) {
  const { body, paper, rule, concept, lede } = slide;
  if (slide.isMistake) return <Mistake body={body} />;
  const size = body.length > LONGEST_TITLE ? 21 : 29;
  return (
    <div style={STACK}>
      <div style={{ ...TEXT, fontSize: size, fontWeight: 800, lineHeight: 1.3 }}>
        {litNumbers(body, colour)}
      </div>
      {paper && <ExamPaperChips paper={paper} accent={accent} compact />}
      <RuleBox rule={rule} concept={concept} accent={accent} />
      {lede && <div style={TEXT}>{lede}</div>}
      <KeyWordsPanel lesson={lesson} accent={accent} emphasise={simple} />
    </div>
  );
}

/** The fewer words a slide has, the bigger they are; a picture under them needs its room. */
function wordSize({ body, figure, visual }: TeachSlide): number {
  const hasPicture = !!figure || !!visual;
  if (body.length > 240) return 19;
  if (body.length > 100) return hasPicture ? 19 : 21;
  return hasPicture || body.length > 60 ? 24 : 29;
}

interface TeachingProps {
  slide: TeachSlide;
  accent: string;
  colour: string;
  palette: LessonPalette;
}

export function Teaching({ slide, accent, colour, palette }: TeachingProps) {
  const { lede, body, paper, marks, figure, visual, note, isMistake } = slide;
  if (isMistake) return <Mistake body={body} lede={lede} note={note} />;
  return (
    <div style={STACK}>
      {lede && <div style={{ ...TEXT, fontWeight: 750, color: colour }}>{lede}</div>}
      <div style={{ ...TEXT, fontSize: wordSize(slide) }}>{litNumbers(body, colour)}</div>
      {paper && <ExamPaperChips paper={paper} accent={accent} />}
      {marks && <MarkSchemeList marks={marks} col={colour} />}
      {figure && <LessonFigureView figure={figure} palette={palette} />}
      <TeachVisual visual={visual} accent={accent} />
      {note && (
        <div style={{ ...QUIET, paddingTop: 12, borderTop: `1px solid ${HAIRLINE_STRONG}` }}>
          {note}
        </div>
      )}
    </div>
  );
}
