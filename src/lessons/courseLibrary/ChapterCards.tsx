import type { ReactNode } from "react";
import { CARD, INK } from "../../core/design/tokens.ts";
import { Paragraphs } from "./Paragraphs.tsx";
import type { CourseChapter } from "./types.ts";

/** A unit's chapter, a card for each of its parts. */
export function ChapterCards({ chapter }: { chapter: CourseChapter }) {
  const { sections = [], examples = [], keyIdeas = [], misconceptions = [] } = chapter;
  return (
    <>
      <TextCard heading={chapter.title} size={18}>
        <Paragraphs text={chapter.overview} />
      </TextCard>
      {sections.map(({ heading, body }, i) => (
        <TextCard key={i} heading={heading}>
          <Paragraphs text={body} />
        </TextCard>
      ))}
      <TextCard heading="Worked examples">
        {examples.map(({ problem, working, answer }, i) => (
          <div key={i} style={{ marginBottom: 18 }}>
            <p style={{ margin: 0, fontWeight: 700, lineHeight: 1.5 }}>{`${i + 1}. ${problem}`}</p>
            <Working>{working}</Working>
            <b>Answer:</b> {answer}
          </div>
        ))}
      </TextCard>
      <TextCard heading="Key ideas">
        <ul style={{ margin: 0, paddingLeft: 20 }}>
          {keyIdeas.map((idea) => (
            <li key={idea} style={{ marginBottom: 8, lineHeight: 1.55 }}>
              {idea}
            </li>
          ))}
        </ul>
      </TextCard>
      <TextCard heading="Watch out">
        {misconceptions.map(({ error, whyTempting, howToCatch }, i) => (
          <div key={i} style={{ marginBottom: 16, lineHeight: 1.55 }}>
            <b>{error}</b>
            <div style={{ color: INK.muted }}>{`Why it is tempting: ${whyTempting}`}</div>
            <div>{`How to catch it: ${howToCatch}`}</div>
          </div>
        ))}
      </TextCard>
    </>
  );
}

interface TextCardProps {
  heading?: string;
  size?: number;
  children: ReactNode;
}

export function TextCard({ heading, size = 16, children }: TextCardProps) {
  return (
    // The last paragraph brings its own room.
    <section style={{ ...CARD, marginBottom: 14, paddingBottom: 8, fontSize: 15.5 }}>
      <div
        role="heading"
        aria-level={2}
        style={{ marginBottom: 10, fontSize: size, fontWeight: 750, lineHeight: 1.3 }}
      >
        {heading}
      </div>
      {children}
    </section>
  );
}

/** The steps of an example, a line each. */
export function Working({ children }: { children?: string }) {
  return (
    <div style={{ margin: "8px 0", color: INK.muted, lineHeight: 1.6, whiteSpace: "pre-wrap" }}>
      {children}
    </div>
  );
}
