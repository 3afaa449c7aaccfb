import { useEffect, useState } from "react";
import { errorText } from "../../core/api.ts";
import { type CatalogReply, getCatalog } from "../../core/cachedReads.ts";
import { LoadState } from "../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, INK, touchPrimaryButton } from "../../core/design/tokens.ts";
import type { Go } from "../../core/screens.ts";
import { mathCourses } from "./mathCourses.ts";
import { Note } from "./Note.tsx";

/** The catalogue's maths, sorted into the courses of American schools. */
export function MathCourses({ go, back }: { go: Go; back: () => void }) {
  const [catalog, setCatalog] = useState<CatalogReply | null>(null);
  const [error, setError] = useState<string | null>(null);

  const read = () => {
    setError(null);
    getCatalog().then(setCatalog, (failure) => setError(errorText(failure)));
  };
  useEffect(read, []);

  return (
    <ScreenFrame
      title="📘 Math courses"
      subtitle="Algebra · Geometry · Calculus"
      theme="practice"
      back={back}
    >
      <Note>
        Your math, organised the US way. Pick a course to practise its skills — adaptive and
        unlimited, just like everywhere else.
      </Note>
      {!catalog && <LoadState error={error} onRetry={read} waiting="Loading courses…" />}
      {catalog &&
        mathCourses(catalog).map(({ id, name, emoji, color, sub, skills }) => (
          <section key={id} style={{ ...CARD, marginBottom: 12, borderLeft: `4px solid ${color}` }}>
            <div role="heading" aria-level={2} style={{ fontSize: 17, fontWeight: 750 }}>
              {`${emoji} ${name}`}
            </div>
            <p style={{ margin: "4px 0 12px", fontSize: 13, lineHeight: 1.5, color: INK.muted }}>
              {`${sub} · ${skills.length} skills`}
            </p>
            <button
              type="button"
              aria-label={`Practise → ${name}`}
              onClick={() => go("practice", { subject: "maths", skills })}
              style={touchPrimaryButton(color)}
            >
              Practise →
            </button>
          </section>
        ))}
    </ScreenFrame>
  );
}
