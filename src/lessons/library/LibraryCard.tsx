import type { CSSProperties } from "react";
import { About } from "../../core/access/Unseen.tsx";
import { alpha } from "../../core/design/colour.ts";
import {
  COLORS,
  GHOST_BUTTON,
  HAIRLINE,
  RADII,
  textInk,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { featureOn } from "../../core/features.ts";
import { translate } from "../../core/language.ts";
import { subjectMeta } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import { counted } from "../../core/text.ts";
import { TopicCard } from "./TopicCard.tsx";
import type { ListedTopic } from "./topics.ts";
import type { TopicSkill, WorkingLevel } from "./types.ts";
import type { useTopicLessons } from "./useTopicLessons.tsx";
import type { useTopicSkills } from "./useTopicSkills.ts";

const LEVEL_BAND_COLORS = new Map([
  ["Mastery", COLORS.success],
  ["Secure", COLORS.teal],
  ["Developing", COLORS.warning],
  ["Foundation", COLORS.dim],
]);

interface LibraryCardProps {
  topic: ListedTopic;
  level?: WorkingLevel;
  lessons: ReturnType<typeof useTopicLessons>;
  skills: ReturnType<typeof useTopicSkills>;
  go: Go;
}

/** A topic of the library: learn it, choose one of its lessons, practise it. */
export function LibraryCard({ topic, level, lessons, skills, go }: LibraryCardProps) {
  const { id, subject, heading, name, skillCount } = topic;
  const color = subjectMeta(subject)[2];
  const known = lessons.facts.get(id);
  const isExpanded = skills.expanded === id;
  const isOpening = lessons.opening === id;
  const practise = () => {
    const skill = { id: known?.skillId, label: known?.skillLabel || heading };
    go("practice", { subject, skills: [skill] });
  };
  return (
    <TopicCard
      topic={topic}
      failure={lessons.failure?.topicId === id ? lessons.failure.text : null}
      facts={
        <>
          <Fact color={color} title="How many skills this topic covers">
            {counted(skillCount, "skill")}
          </Fact>
          {!!known?.videos && (
            <Fact
              color={COLORS.warning}
              title="This topic has curated free videos as well as its own lesson"
            >
              🎥 video
            </Fact>
          )}
          {level && (
            <Fact
              color={LEVEL_BAND_COLORS.get(level.band) ?? COLORS.teal}
              title={`Your working level across the whole ${heading} area (all years), from every question you've answered`}
            >
              {`${level.band} · ${level.level}`}
            </Fact>
          )}
        </>
      }
    >
      <button
        type="button"
        disabled={isOpening}
        onClick={() => lessons.open(id, id)}
        style={{ ...touchPrimaryButton(color), ...ACTION }}
      >
        {isOpening ? translate("loading") : `🎬 ${translate("learn_topic")} →`}
        <About>{name || heading}</About>
      </button>
      {known?.skillId && featureOn("practice") && (
        <button type="button" onClick={practise} style={{ ...GHOST_BUTTON, ...ACTION }}>
          ✏️ Practise it →<About>{name || heading}</About>
        </button>
      )}
      {skillCount > 1 && (
        <button
          type="button"
          aria-expanded={isExpanded}
          onClick={() => skills.toggle(id)}
          style={{ ...GHOST_BUTTON, ...ACTION }}
        >
          {`${isExpanded ? "▾" : "▸"} All ${skillCount} lessons`}
          <About>{name || heading}</About>
        </button>
      )}
      {isExpanded && (
        <SkillRows
          list={skills.lists.get(id)}
          color={color}
          opening={lessons.opening}
          open={(skillId) => lessons.open(skillId, id)}
        />
      )}
    </TopicCard>
  );
}

interface FactProps {
  color: string;
  title: string;
  children: string;
}

function Fact({ color, title, children }: FactProps) {
  return (
    <span
      title={title}
      style={{
        padding: "3px 9px",
        border: `1px solid ${alpha(color, 0.13)}`,
        borderRadius: RADII.pill,
        background: alpha(color, 0.06),
        color: textInk(color),
        fontSize: 12,
        fontWeight: 650,
      }}
    >
      {children}
    </span>
  );
}

interface SkillRowsProps {
  /** None until they are read. */
  list: TopicSkill[] | undefined;
  color: string;
  opening: string | null;
  open: (skillId: string) => void;
}

function SkillRows({ list, color, opening, open }: SkillRowsProps) {
  if (!list?.length) {
    return (
      <div role="status" style={{ ...ROWS, padding: "12px 2px" }}>
        {list ? "There are no single lessons here yet." : "Loading lessons…"}
      </div>
    );
  }
  return (
    <div style={ROWS}>
      {list.map(({ id, emoji, label }) => (
        <button
          key={id}
          type="button"
          title={`Learn: ${label}`}
          disabled={opening === id}
          onClick={() => open(id)}
          style={ROW}
        >
          <span aria-hidden="true">{emoji || "📘"}</span>
          <span style={{ flex: 1 }}>{opening === id ? translate("loading") : label}</span>
          <span aria-hidden="true" style={{ color: textInk(color), fontWeight: 800 }}>
            →
          </span>
        </button>
      ))}
    </div>
  );
}

const ACTION: CSSProperties = { flex: "1 1 auto", padding: "8px 14px", fontSize: 14 };

const ROWS: CSSProperties = {
  flexBasis: "100%",
  borderTop: `1px solid ${HAIRLINE}`,
  fontSize: 14,
};

const ROW: CSSProperties = {
  display: "flex",
  alignItems: "center",
  gap: 9,
  width: "100%",
  minHeight: 44,
  padding: "8px 2px",
  border: "none",
  borderBottom: `1px solid ${HAIRLINE}`,
  background: "none",
  color: COLORS.text,
  fontSize: 14,
  lineHeight: 1.35,
  textAlign: "left",
  cursor: "pointer",
};
