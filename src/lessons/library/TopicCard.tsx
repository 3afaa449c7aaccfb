import type { ReactNode } from "react";
import { CARD, INK, textInk } from "../../core/design/tokens.ts";
import { subjectMeta } from "../../core/region.ts";
import type { ListedTopic } from "./topics.ts";

interface TopicCardProps {
  topic: ListedTopic;
  /** Small facts about the topic. */
  facts?: ReactNode;
  /** Why the last thing that was pressed here failed. */
  failure?: string | null;
  /** What can be done with the topic. */
  children: ReactNode;
}

/** A topic in a list: the area it belongs to, its own name, its subject and school year. */
export function TopicCard({ topic, facts, failure, children }: TopicCardProps) {
  const { heading, name, grade, emoji } = topic;
  const [subjectEmoji, subjectName, color] = subjectMeta(topic.subject);
  const place = heading === subjectName ? grade : `${subjectName} · ${grade}`;
  return (
    <article
      style={{
        ...CARD,
        display: "flex",
        flexDirection: "column",
        gap: 10,
        padding: 14,
        borderTop: `3px solid ${color}`,
      }}
    >
      <div style={{ display: "flex", gap: 11 }}>
        <span aria-hidden="true" style={{ fontSize: 26, lineHeight: 1.25 }}>
          {emoji || subjectEmoji}
        </span>
        <div style={{ minWidth: 0, overflowWrap: "anywhere" }}>
          <div role="heading" aria-level={3} style={{ lineHeight: 1.35 }}>
            <span
              style={{ display: "block", fontSize: 12.5, fontWeight: 700, color: textInk(color) }}
            >
              {heading}
            </span>
            {name && <span style={{ fontSize: 16, fontWeight: 750 }}>{name}</span>}
          </div>
          <div style={{ marginTop: 2, fontSize: 12.5, color: INK.muted }}>{place}</div>
        </div>
      </div>
      {facts && <div style={{ display: "flex", flexWrap: "wrap", gap: 6 }}>{facts}</div>}
      {failure && (
        <p role="alert" style={{ margin: 0, fontSize: 13.5, lineHeight: 1.45, color: INK.danger }}>
          {failure}
        </p>
      )}
      <div style={{ display: "flex", flexWrap: "wrap", gap: 8, marginTop: "auto" }}>{children}</div>
    </article>
  );
}
