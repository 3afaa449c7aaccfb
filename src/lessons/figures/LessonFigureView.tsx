import { prefersReducedMotion } from "../../core/access/motion.ts";
import { COLORS, INK, RADII } from "../../core/design/tokens.ts";
import { Drawable } from "../../questions/card/Drawable.tsx";
import { usePicture } from "../../questions/visuals/lazyPicture.tsx";
import { MOVING, PICTURE_MOTION } from "../../questions/visuals/motion.ts";
import type { LessonPalette } from "../record/lessonPalette.ts";
import type { LessonFigure } from "../types.ts";
import { describeFigure } from "./describeFigure.ts";
import { drawingOf } from "./drawings.ts";
import { validateFigure } from "./validateFigure.ts";

interface LessonFigureProps {
  figure: LessonFigure;
  palette: LessonPalette;
}

/** The teaching picture of a slide, or nothing where there is none to be drawn. */
export function LessonFigureView({ figure, palette }: LessonFigureProps) {
  const Drawing = usePicture(validateFigure(figure) ? drawingOf(figure.kind) : undefined);
  if (!Drawing) return null;
  const { kind, params, caption } = figure;
  const { title, desc } = describeFigure(kind, params);
  return (
    <Drawable otherwise={null}>
      <figure
        className={prefersReducedMotion() ? undefined : MOVING}
        style={{
          margin: 0,
          padding: "14px 10px",
          background: COLORS.surfaceHi,
          border: `1px solid ${COLORS.border}`,
          borderRadius: RADII.md,
          textAlign: "center",
        }}
      >
        <style>{PICTURE_MOTION}</style>
        <div role="img" aria-label={`${title}. ${desc}`}>
          {/* The words above say all that the drawing does. */}
          <div aria-hidden="true" style={{ maxWidth: 340, margin: "0 auto" }}>
            <Drawing params={params} accent={palette.teach} />
          </div>
        </div>
        {caption && (
          <figcaption style={{ marginTop: 10, color: INK.muted, fontSize: 14, fontWeight: 600 }}>
            {caption}
          </figcaption>
        )}
      </figure>
    </Drawable>
  );
}
