import { type ComponentType, useMemo } from "react";
import { COLORS, HAIRLINE, INK } from "../../core/design/tokens.ts";
import { AddBars, CompareBars, SubBars } from "./drawings/bars.tsx";
import { DotArray, SharedGroups } from "./drawings/dots.tsx";
import { FractionStrip, PercentSquares, RatioStrip } from "./drawings/fractionsAndRatios.tsx";
import { RoundingLine } from "./drawings/RoundingLine.tsx";
import { WORD_PICTURE, WORD_PICTURE_MOTION } from "./motion.ts";
import { captionOf, resultText } from "./pictureTexts.ts";
import type { DrawingProps, ProblemModel } from "./types.ts";
import { wordProblemPicture } from "./wordProblemPicture.ts";

type Kind = ProblemModel["kind"];

const DRAWINGS: { [K in Kind]: ComponentType<DrawingProps<K>> } = {
  add: AddBars,
  sub: SubBars,
  compare: CompareBars,
  ratio: RatioStrip,
  roundline: RoundingLine,
  array: DotArray,
  divide: SharedGroups,
  fraction: FractionStrip,
  percent: PercentSquares,
};

interface ProblemPictureCardProps {
  question: string | null | undefined;
  answer: string | number | null | undefined;
  /** Shows the result, which is "?" before. */
  revealed?: boolean;
  /** Another key starts the picture's motion again. */
  sceneKey?: string;
}

/** The arithmetic of a word problem as a picture; nothing when there is no sure picture of it. */
export function ProblemPictureCard({
  question,
  answer,
  revealed = false,
  sceneKey,
}: ProblemPictureCardProps) {
  const picture = useMemo(() => wordProblemPicture(question, answer), [question, answer]);
  if (!picture) return null;
  const Drawing = DRAWINGS[picture.kind] as ComponentType<DrawingProps<Kind>>;
  return (
    <figure
      key={sceneKey ?? picture.kind}
      className={WORD_PICTURE}
      style={{
        margin: 0,
        padding: 12,
        background: COLORS.surfaceHi,
        border: `1px solid ${HAIRLINE}`,
        borderRadius: 12,
      }}
    >
      <style>{WORD_PICTURE_MOTION}</style>
      <div aria-hidden="true">
        <Drawing picture={picture} result={resultText(picture, revealed)} revealed={revealed} />
      </div>
      <figcaption
        style={{
          marginTop: 10,
          textAlign: "center",
          fontSize: 12.5,
          lineHeight: 1.45,
          color: INK.muted,
        }}
      >
        {captionOf(picture, revealed)}
      </figcaption>
    </figure>
  );
}
