import { useEffect, useState } from "react";
import { Arrived } from "../../core/access/Arrived.tsx";
import { type CatalogReply, getCatalog } from "../../core/cachedReads.ts";
import { CARD, COLORS, GHOST_BUTTON, INK, INPUT } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";
import { subjectMeta } from "../../core/region.ts";
import { findTopics, subjectsWithTopics } from "./topics.ts";

interface TopicPickerProps {
  /** What the back-end advises before the child picks. */
  guide: string | null;
  busy: boolean;
  onPick: (skillId: string) => void;
}

/** First the subject, then the topic; without a catalogue there is nothing to pick. */
export function TopicPicker({ guide, busy, onPick }: TopicPickerProps) {
  const [subjects, setSubjects] = useState<CatalogReply["subjects"] | null>(null);
  const [subject, setSubject] = useState<string | null>(null);
  const [search, setSearch] = useState("");

  useEffect(() => {
    let mounted = true;
    getCatalog().then(
      (catalog) => mounted && setSubjects(catalog.subjects),
      () => {},
    );
    return () => {
      mounted = false;
    };
  }, []);

  if (!subjects) return null;
  const topics = subject ? findTopics(subjects, subject, search) : [];
  return (
    <section style={{ ...CARD, display: "grid", gap: 12 }}>
      {guide && (
        <Arrived>
          <p role="status" style={GUIDE}>
            {guide}
          </p>
        </Arrived>
      )}
      <strong>{translate(subject ? "which_topic" : "pick_topic")}</strong>
      {subject === null ? (
        <div style={{ display: "flex", flexWrap: "wrap", gap: 10 }}>
          {subjectsWithTopics(subjects).map((id) => {
            const [emoji, name, color] = subjectMeta(id);
            return (
              <button
                key={id}
                type="button"
                onClick={() => {
                  setSubject(id);
                  setSearch("");
                }}
                style={{
                  ...GHOST_BUTTON,
                  borderLeft: `3px solid ${color}`,
                  fontWeight: 700,
                }}
              >
                {`${emoji} ${name}`}
              </button>
            );
          })}
        </div>
      ) : (
        <>
          <div style={{ display: "flex", gap: 10 }}>
            <button
              type="button"
              onClick={() => setSubject(null)}
              style={{ ...GHOST_BUTTON, flexShrink: 0 }}
            >
              {`← ${translate("subjects")}`}
            </button>
            <input
              value={search}
              aria-label={translate("search_topics")}
              placeholder={translate("search_topics")}
              onInput={(event) => setSearch(event.currentTarget.value)}
              style={INPUT}
            />
          </div>
          {topics.length === 0 && (
            <span>
              No topics match “<span translate={false}>{search}</span>”.
            </span>
          )}
          <div style={{ display: "grid", gap: 8, maxHeight: 320, overflowY: "auto" }}>
            {topics.map(({ id, label }) => (
              <button
                key={id}
                type="button"
                disabled={busy}
                onClick={() => onPick(id)}
                style={{
                  ...GHOST_BUTTON,
                  justifyContent: "space-between",
                  textAlign: "left",
                  color: COLORS.text,
                }}
              >
                {label}
                <span style={{ flexShrink: 0, fontSize: 12.5, color: INK.dim }}>Explain →</span>
              </button>
            ))}
          </div>
        </>
      )}
    </section>
  );
}

const GUIDE = {
  margin: 0,
  padding: 12,
  background: "#fffbeb",
  border: "1px solid #fde68a",
  borderRadius: 10,
  color: "#92400e",
} as const;
