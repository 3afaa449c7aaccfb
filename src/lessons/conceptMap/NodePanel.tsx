import { type CSSProperties, type ReactNode, useEffect, useRef } from "react";
import { prefersReducedMotion } from "../../core/access/motion.ts";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  HAIRLINE_STRONG,
  INK,
  RADII,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import type { Go } from "../../core/screens.ts";
import { humaniseRuleId } from "./conceptGraph.ts";
import { masteryColor, masteryInk, masteryText } from "./mastery.ts";
import type { ConceptGraph, ConceptNode, MasterySource, NodeKind } from "./types.ts";

const KIND_NAMES: Record<NodeKind, string> = {
  subject: "Subject",
  strand: "Area",
  macro: "Topic",
  skill: "Skill",
  rule: "Rule",
};

const SOURCES: Record<MasterySource, string> = {
  "skill-level": "adaptive level on this skill",
  journey: "accuracy on this topic",
  "working-level": "working level in this area",
  "rule-mean": "levels on the skills that use it",
};

interface NodePanelProps {
  node: ConceptNode | null;
  graph: ConceptGraph;
  subject: string;
  /** The topic or skill whose lesson is being opened. */
  busy: string | null;
  go: Go;
  onOpenLesson: (id: string) => void;
  onSelect: (id: string) => void;
}

/** What the selected node is, how the child does there, and what they can do about it. */
export function NodePanel({
  node,
  graph,
  subject,
  busy,
  go,
  onOpenLesson,
  onSelect,
}: NodePanelProps) {
  const card = useRef<HTMLElement>(null);
  const id = node?.id;
  // On a phone the map fills the screen, and the child would not see that there is more.
  useEffect(() => {
    const behavior = prefersReducedMotion() ? "auto" : "smooth";
    if (id) card.current?.scrollIntoView({ block: "nearest", behavior });
  }, [id]);
  if (!node) {
    return (
      <div style={{ ...CARD, marginTop: 12 }}>
        Tap any node to see what it is and jump straight into it.
      </div>
    );
  }
  const { kind, mastery, emoji, label, sub, ref, flags } = node;
  return (
    <section
      ref={card}
      aria-label={label}
      style={{
        ...CARD,
        marginTop: 12,
        scrollMarginBottom: 12,
        borderLeft: `4px solid ${masteryColor(mastery)}`,
      }}
    >
      <div style={{ display: "flex", flexWrap: "wrap", gap: "2px 10px", fontSize: 12.5 }}>
        <span style={{ fontWeight: 800, textTransform: "uppercase", color: INK.dim }}>
          {KIND_NAMES[kind]}
        </span>
        <span style={{ fontWeight: 700, color: masteryInk(mastery) }}>{masteryText(mastery)}</span>
        {mastery && (
          <span style={{ color: INK.dim }}>{`from your ${SOURCES[mastery.source]}`}</span>
        )}
      </div>
      <h2 style={{ margin: "6px 0", fontSize: 18, lineHeight: 1.35 }}>
        {`${emoji ? `${emoji} ` : ""}${ref.rule || label}`}
      </h2>
      {flags.textless && (
        <Words>
          A step in a lesson points at this rule (<code>{humaniseRuleId(ref.ruleId ?? "")}</code>),
          but its own lesson hasn't been opened yet — so we can show the link, not the wording.
        </Words>
      )}
      {sub && <Words>{sub}</Words>}
      {flags.noRule && (
        <Words>
          You've opened this one — its lesson doesn't declare a rule yet, so the map leaves it blank
          rather than making one up.
        </Words>
      )}
      <div style={{ display: "flex", flexWrap: "wrap", gap: 10, marginTop: 12 }}>
        {ref.macroId && (
          <LessonButton id={ref.macroId} busy={busy} onOpen={onOpenLesson}>
            🎬 Learn this topic →
          </LessonButton>
        )}
        {ref.skillId && (
          <>
            <LessonButton id={ref.skillId} busy={busy} onOpen={onOpenLesson}>
              🎬 Teach me this →
            </LessonButton>
            <button
              type="button"
              onClick={() => go("practice", { subject, skills: [{ id: ref.skillId, label }] })}
              style={GHOST}
            >
              ✏️ Practise it →
            </button>
          </>
        )}
        {kind === "strand" && (
          <button type="button" onClick={() => go("browse", { subject })} style={GHOST}>
            📚 Browse this area →
          </button>
        )}
      </div>
      {kind === "rule" && <UsedIn rule={node} graph={graph} onSelect={onSelect} />}
    </section>
  );
}

function Words({ children }: { children: ReactNode }) {
  return <p style={{ margin: "6px 0", lineHeight: 1.5, color: INK.muted }}>{children}</p>;
}

interface LessonButtonProps {
  id: string;
  busy: string | null;
  onOpen: (id: string) => void;
  children: string;
}

function LessonButton({ id, busy, onOpen, children }: LessonButtonProps) {
  return (
    <button
      type="button"
      disabled={busy !== null}
      onClick={() => onOpen(id)}
      style={{ ...touchPrimaryButton(), opacity: busy === null ? 1 : 0.6 }}
    >
      {busy === id ? "Opening…" : children}
    </button>
  );
}

interface UsedInProps {
  rule: ConceptNode;
  graph: ConceptGraph;
  onSelect: (id: string) => void;
}

function UsedIn({ rule, graph, onSelect }: UsedInProps) {
  const { macroIds = [], skillIds = [] } = rule.ref;
  const ids = [...macroIds.map((id) => `M:${id}`), ...skillIds.map((id) => `K:${id}`)];
  const places = ids.flatMap((id) => graph.byId.get(id) ?? []);
  if (places.length === 0) return null;
  return (
    <>
      <h3 style={{ margin: "4px 0 8px", fontSize: 14 }}>
        {places.length === 1 ? "Used in" : `Shared by ${places.length} places on this map`}
      </h3>
      <div style={{ display: "flex", flexWrap: "wrap", gap: 8 }}>
        {places.map(({ id, label, mastery }) => (
          <button key={id} type="button" onClick={() => onSelect(id)} style={PLACE}>
            <span style={{ ...DOT, background: masteryColor(mastery) }} />
            {label}
          </button>
        ))}
      </div>
    </>
  );
}

const GHOST: CSSProperties = GHOST_BUTTON;
const PLACE: CSSProperties = {
  display: "inline-flex",
  alignItems: "center",
  gap: 8,
  minHeight: 44,
  padding: "6px 14px",
  border: `1px solid ${HAIRLINE_STRONG}`,
  borderRadius: RADII.pill,
  background: COLORS.surface,
  color: COLORS.text,
  fontSize: 12.5,
  fontWeight: 700,
  textAlign: "left",
  cursor: "pointer",
};
const DOT: CSSProperties = { flexShrink: 0, width: 8, height: 8, borderRadius: "50%" };
