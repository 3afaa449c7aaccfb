import { type CSSProperties, useEffect, useId, useMemo, useRef, useState } from "react";
import { alpha } from "../../core/design/colour.ts";
import { COLORS, INK, RADII, textInk } from "../../core/design/tokens.ts";
import { getLang } from "../../core/language.ts";
import type { MacroskillLesson } from "../types.ts";
import { DefinitionText } from "./DefinitionText.tsx";
import { buildLessonVocabulary, type VocabularyTerm } from "./keyWords.ts";

const ENGLISH = {
  head: "Words in this lesson",
  hint: "Tap a word to see what it means",
  plain: "In plain words",
  from: "From",
};

const KEY_WORDS_TEXTS = new Map([
  ["en", ENGLISH],
  [
    "hinglish",
    {
      head: "Is paath ke shabd",
      hint: "Matlab dekhne ke liye shabd par tap karo",
      plain: "Aasaan shabdon mein",
      from: "Yahan se",
    },
  ],
  [
    "hi",
    {
      head: "इस पाठ के शब्द",
      hint: "अर्थ देखने के लिए शब्द पर टैप करें",
      plain: "आसान शब्दों में",
      from: "यहाँ से",
    },
  ],
]);

function chipLook(accent: string, isShown: boolean): CSSProperties {
  return {
    minHeight: 44,
    padding: "6px 14px",
    borderRadius: RADII.pill,
    border: `1.5px solid ${alpha(accent, isShown ? 0.55 : 0.3)}`,
    background: isShown ? alpha(accent, 0.16) : COLORS.surface,
    color: isShown ? textInk(accent) : COLORS.text,
    fontSize: 13.5,
    fontWeight: 750,
    cursor: "pointer",
  };
}

interface MeaningProps {
  term: VocabularyTerm;
  subject: string | null;
  accent: string;
  texts: typeof ENGLISH;
}

function Meaning({ term, subject, accent, texts }: MeaningProps) {
  const { surface, def, gloss, defSource, fromLabel } = term;
  const source = fromLabel ? `${texts.from}: ${fromLabel}` : texts.from;
  return (
    <>
      <div style={{ fontSize: 14.5, lineHeight: 1.5 }}>
        <b style={{ color: textInk(accent) }}>{surface}</b>
        <span style={{ color: INK.muted }}> — </span>
        <DefinitionText text={def} term={term.term} subject={subject} col={accent} />
      </div>
      {gloss && (
        <div style={{ marginTop: 4, fontSize: 12.5, lineHeight: 1.5, color: INK.muted }}>
          <b>{texts.plain}: </b>
          {gloss}
        </div>
      )}
      <div style={{ marginTop: 4, fontSize: 11, fontWeight: 700, color: INK.muted }}>
        {(defSource === "gloss" ? texts.plain : source).toLowerCase()}
      </div>
    </>
  );
}

interface KeyWordsPanelProps {
  lesson: MacroskillLesson;
  accent?: string;
  /** Always shows one meaning, for a child who needs simple language. */
  emphasise?: boolean;
}

/** The words of a lesson that a child may not know yet; pressing one tells what it means. */
export function KeyWordsPanel({
  lesson,
  accent = COLORS.primary,
  emphasise = false,
}: KeyWordsPanelProps) {
  const { terms, subject } = useMemo(() => buildLessonVocabulary(lesson), [lesson]);
  const [open, setOpen] = useState<string | null>(null);
  const meaningId = useId();
  const meaning = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // With big text the meaning may stand below the part of the slide that is in view.
    if (open) meaning.current?.scrollIntoView({ block: "nearest" });
  }, [open]);
  if (terms.length === 0) return null;
  const texts = KEY_WORDS_TEXTS.get(getLang()) ?? ENGLISH;
  const shown = terms.find(({ term }) => term === open) ?? (emphasise ? terms[0] : undefined);
  return (
    <section
      aria-label={texts.head}
      style={{
        marginTop: 12,
        padding: "10px 12px",
        background: alpha(accent, 0.05),
        border: `1.5px solid ${alpha(accent, 0.22)}`,
        borderRadius: RADII.md,
        textAlign: "left",
      }}
    >
      <div
        style={{
          marginBottom: 8,
          fontSize: 11,
          fontWeight: 800,
          letterSpacing: 0.6,
          textTransform: "uppercase",
          color: textInk(accent),
        }}
      >
        📖 {texts.head}
      </div>
      <div style={{ display: "flex", flexWrap: "wrap", gap: 6 }}>
        {terms.map(({ term, surface }) => (
          <button
            key={term}
            type="button"
            aria-expanded={term === shown?.term}
            aria-controls={meaningId}
            onClick={() => setOpen(open === term ? null : term)}
            style={chipLook(accent, term === shown?.term)}
          >
            {surface}
          </button>
        ))}
      </div>
      <div ref={meaning} id={meaningId} aria-live="polite">
        {shown ? (
          <div
            key={shown.term}
            className="fade-up"
            style={{
              marginTop: 9,
              paddingTop: 9,
              borderTop: `1px solid ${alpha(accent, 0.22)}`,
              overflowWrap: "anywhere",
            }}
          >
            <Meaning term={shown} subject={subject} accent={accent} texts={texts} />
          </div>
        ) : (
          <div style={{ marginTop: 6, fontSize: 11.5, color: INK.muted }}>{texts.hint}</div>
        )}
      </div>
    </section>
  );
}
