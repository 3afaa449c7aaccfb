import { expect, test } from "vitest";
import { contrastRatio } from "../../core/design/colour.ts";
import { SECTION_THEMES } from "../../core/design/themes.ts";
import { lessonPalette } from "./lessonPalette.ts";

test.each(Object.entries(SECTION_THEMES))(
  "white words are legible on every slide of %s",
  (_, theme) => {
    const palette = lessonPalette(theme.accent);
    const pale = Object.entries(palette).filter(
      ([, colour]) => contrastRatio(colour, "#fff") < 4.5,
    );
    expect(pale).toEqual([]);
    expect(palette.answer).not.toBe(palette.question);
    expect(palette.teach).toBe(palette.title);
  },
);
