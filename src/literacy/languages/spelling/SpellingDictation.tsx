import { type CSSProperties, useState } from "react";
import { FreshPart } from "../../../core/access/FreshPart.tsx";
import { type SpellingYear, tables, useContent } from "../../../core/dataFiles.ts";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { CARD, INK, softGround } from "../../../core/design/tokens.ts";
import type { LazyScreen } from "../../../core/lazyScreen.tsx";
import { getRegion, yearTag } from "../../../core/region.ts";
import { counted } from "../../../core/text.ts";
import { PRESSED_CARD } from "../lessons/lessonStyles.ts";
import { SpellingList } from "./SpellingList.tsx";
import { type SpellingMode, wordsFor } from "./spelling.ts";

interface SpellingDictationProps {
  back: () => void;
  /** A game on the same subject, which shows in place of this screen. */
  SpellingDetective: LazyScreen;
}

/** A list of words for each school year, to be heard and typed. */
export function SpellingDictation({ back, SpellingDetective }: SpellingDictationProps) {
  const loaded = useContent();
  const [open, setOpen] = useState<SpellingYear | "detective" | null>(null);
  const [mode, setMode] = useState<SpellingMode>("spell");
  const toYears = () => setOpen(null);

  if (open === "detective") return <SpellingDetective back={toYears} />;
  if (open) {
    return (
      <SpellingList
        year={open.year}
        words={wordsFor(getRegion(), open.words)}
        mode={mode}
        onMode={setMode}
        back={toYears}
      />
    );
  }

  const years = tables.spelling.years ?? [];
  return (
    <ScreenFrame title="🔊 Spelling & dictation" theme="language" back={back}>
      <FreshPart label="Word lists">
        <p style={{ margin: "0 2px 14px", color: INK.muted, lineHeight: 1.5 }}>
          Listen to the word, then type it. Pick your year:
        </p>
        <button type="button" onClick={() => setOpen("detective")} style={WIDE_CARD}>
          <span>
            <b>🕵️ Spelling Detective</b>
            <span style={{ color: INK.muted, fontSize: 14 }}> · spot the misspelt words</span>
          </span>
          <span aria-hidden="true" style={{ color: INK.primary }}>
            ▶
          </span>
        </button>
        {years.length === 0 && (
          <div style={{ ...CARD, textAlign: "center" }}>
            {loaded ? "Word lists are being prepared — check back soon!" : "Loading…"}
          </div>
        )}
        <div style={GRID}>
          {years.map((list, i) => (
            <button
              key={list.year}
              type="button"
              onClick={() => setOpen(list)}
              style={{ ...PRESSED_CARD, background: softGround(i), textAlign: "center" }}
            >
              <YearTag year={list.year} />
              {counted(list.words.length, "word")}
            </button>
          ))}
        </div>
      </FreshPart>
    </ScreenFrame>
  );
}

function YearTag({ year }: { year: number }) {
  const tag = yearTag(year);
  // "Y5" is large, "Kindergarten" has to fit.
  return <b style={{ display: "block", fontSize: tag.length > 3 ? 17 : 26 }}>{tag}</b>;
}

const GRID = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fill, minmax(138px, 1fr))",
  gap: 12,
};

const WIDE_CARD: CSSProperties = {
  ...PRESSED_CARD,
  display: "flex",
  alignItems: "center",
  justifyContent: "space-between",
  gap: 12,
  width: "100%",
  marginBottom: 16,
  padding: "14px 16px",
  textAlign: "left",
};
