import { type CSSProperties, type ReactNode, useState } from "react";
import type { CatalogReply } from "../../core/cachedReads.ts";
import { COLORS, GHOST_BUTTON, INK, RADII, TYPE_SCALE, textInk } from "../../core/design/tokens.ts";
import { featureOn } from "../../core/features.ts";
import { translate } from "../../core/language.ts";
import { subjectMeta, yearName, yearTag } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import { useApiData } from "../../core/useApiData.ts";
import { useBusy } from "../../core/useBusy.ts";
import { printWorksheetSafe } from "../print/printWorksheetSafe.ts";
import { ChoiceChip } from "./ChoiceChip.tsx";
import {
  hasTiers,
  ofTier,
  type PlacedSkill,
  type StrandGroup,
  shortCode,
  type Tier,
} from "./catalogSkills.ts";
import { columns } from "./columns.ts";
import { SubjectTile } from "./SubjectTile.tsx";
import type { SkillLevels } from "./types.ts";

interface SubjectTopicsProps {
  crumb: ReactNode;
  subject: string;
  /** None for a subject that is not browsed by school year. */
  year?: number;
  strands: StrandGroup[];
  go: Go;
  /** The subjects of the catalogue. */
  cat: CatalogReply["subjects"];
}

const TIERS: [Tier, string][] = [
  ["all", "All"],
  ["foundation", "Foundation"],
  ["higher", "Higher"],
];

/** One subject: test it, practise all of it or one topic, print it. */
export function SubjectTopics({ crumb, subject, year, strands, go, cat }: SubjectTopicsProps) {
  const { data: levels } = useApiData<SkillLevels>("/kid/skill-levels");
  const [tier, setTier] = useState<Tier>("all");
  const [emoji, name, color] = subjectMeta(subject);
  const all = strands.flatMap(([, skills]) => skills);
  const standards = new Map(
    cat
      .find((candidate) => candidate.subject === subject)
      ?.strands.map(({ strand, standard }) => [strand, standard]),
  );
  return (
    <>
      {crumb}
      <div style={{ display: "flex", alignItems: "center", gap: 12, marginBottom: 16 }}>
        <span aria-hidden="true" style={{ fontSize: 36, lineHeight: 1.2 }}>
          {emoji}
        </span>
        <div>
          <h1 className="zq-banner-title" style={{ ...TYPE_SCALE.title, margin: 0 }}>
            {`${name}${year === undefined ? "" : ` · ${yearName(year)}`}`}
          </h1>
          <div style={{ fontSize: 13.5, color: INK.muted }}>
            {`${all.length} topics · ${strands.length} areas`}
          </div>
        </div>
      </div>
      <WholeSubject subject={subject} year={year} skills={all} go={go} />
      <div style={{ ...ROW, justifyContent: "space-between", margin: "22px 2px 10px" }}>
        <div role="heading" aria-level={2} style={TYPE_SCALE.heading}>
          Topics
        </div>
        {hasTiers(strands) && (
          <div style={ROW}>
            {TIERS.map(([id, label]) => (
              <ChoiceChip
                key={id}
                isChosen={id === tier}
                color={COLORS.primary}
                onClick={() => setTier(id)}
              >
                {label}
              </ChoiceChip>
            ))}
          </div>
        )}
      </div>
      <LevelKey />
      {ofTier(strands, tier).map(([strand, skills]) => (
        <section key={strand} style={{ marginBottom: 20 }}>
          <div role="heading" aria-level={3} style={{ ...STRAND, color: textInk(color) }}>
            {strand}
          </div>
          {standards.get(strand) && (
            <div style={{ margin: "2px 2px 0", fontSize: 12.5, color: INK.muted }}>
              {`📋 ${standards.get(strand)}`}
            </div>
          )}
          <div style={{ ...ROW, marginTop: 9 }}>
            {skills.map((skill) => (
              <SkillChip
                key={skill.id}
                skill={skill}
                level={levels?.[skill.id]}
                showYear={year === undefined}
                onClick={() => go("practice", { subject, skills: [skill] })}
              />
            ))}
          </div>
        </section>
      ))}
    </>
  );
}

interface WholeSubjectProps {
  subject: string;
  year?: number;
  skills: PlacedSkill[];
  go: Go;
}

function WholeSubject({ subject, year, skills, go }: WholeSubjectProps) {
  const [printing, run] = useBusy();
  const [first] = skills;
  return (
    <div style={columns(180)}>
      {featureOn("exam") && (
        <SubjectTile
          emoji="📝"
          title={translate("take_test")}
          sub="Timed · scored · full review"
          color={COLORS.primary}
          onClick={() => go("exam", { subject, year })}
        />
      )}
      {featureOn("diag") && (
        <SubjectTile
          emoji="🎯"
          title={translate("diagnostic")}
          sub="Find your level"
          color={COLORS.teal}
          onClick={() => go("diag", { subject, year })}
        />
      )}
      {featureOn("practice") && (
        <SubjectTile
          emoji="✏️"
          title={translate("practice_all")}
          sub="Unlimited · instant marking"
          color={COLORS.success}
          onClick={() => go("practice", { subject, skills })}
        />
      )}
      {first && (
        <SubjectTile
          emoji="🖨️"
          title={translate("printable")}
          sub={printing ? "Getting it ready…" : "Offline study + answer key"}
          color="#7c3aed"
          onClick={() => run(() => printWorksheetSafe(first.id, first.label))}
        />
      )}
    </div>
  );
}

type Level = [color: string, short: string, meaning: string];

const STRONG: Level = [COLORS.success, "Strong", "Strong — practising this at the hardest level"];
const GETTING_THERE: Level = [COLORS.warning, "Getting there", "Getting there — medium level"];
const STARTED: Level = [COLORS.teal, "Started", "Started — building up"];
const NOT_STARTED: Level = [COLORS.border, "Not started", "Not started yet"];

function levelLook(level: number | undefined): Level {
  if (level === undefined) return NOT_STARTED;
  if (level >= 2) return STRONG;
  return level >= 1 ? GETTING_THERE : STARTED;
}

function Dot({ color }: { color: string }) {
  return <span aria-hidden="true" style={{ ...DOT, background: color }} />;
}

/** Phones show no tooltips, so the colours are explained once. */
function LevelKey() {
  return (
    <div aria-hidden="true" style={{ ...ROW, gap: "4px 14px", margin: "0 2px 16px" }}>
      {[STRONG, GETTING_THERE, STARTED, NOT_STARTED].map(([color, short]) => (
        <span key={short} style={{ ...ROW, gap: 6, fontSize: 12.5, color: INK.muted }}>
          <Dot color={color} />
          {short}
        </span>
      ))}
    </div>
  );
}

interface SkillChipProps {
  skill: PlacedSkill;
  level: number | undefined;
  showYear: boolean;
  onClick: () => void;
}

function SkillChip({ skill, level, showYear, onClick }: SkillChipProps) {
  const { emoji, label, year, standardCode } = skill;
  const [color, , meaning] = levelLook(level);
  return (
    <button
      type="button"
      disabled={!featureOn("practice")}
      onClick={onClick}
      style={{ ...GHOST_BUTTON, ...CHIP }}
    >
      <span role="img" aria-label={meaning} title={meaning} style={{ display: "flex" }}>
        <Dot color={color} />
      </span>
      <span>{`${emoji ?? ""} ${label}`}</span>
      {showYear && <span style={TAG}>{yearTag(year)}</span>}
      {standardCode && (
        <span title={standardCode} style={TAG}>
          {shortCode(standardCode)}
        </span>
      )}
    </button>
  );
}

const ROW: CSSProperties = { display: "flex", flexWrap: "wrap", alignItems: "center", gap: 8 };

const STRAND: CSSProperties = {
  margin: "0 2px",
  fontSize: 13,
  fontWeight: 800,
  letterSpacing: "0.06em",
  textTransform: "uppercase",
};

const DOT: CSSProperties = {
  flexShrink: 0,
  width: 8,
  height: 8,
  borderRadius: RADII.pill,
  boxShadow: "0 0 0 1px rgba(60, 44, 20, 0.25)",
};

const CHIP: CSSProperties = {
  justifyContent: "flex-start",
  padding: "8px 14px",
  borderRadius: RADII.xl,
  lineHeight: 1.35,
  textAlign: "left",
};

const TAG: CSSProperties = {
  padding: "1px 6px",
  borderRadius: RADII.sm,
  background: COLORS.surfaceHi,
  color: INK.muted,
  fontSize: 11.5,
  whiteSpace: "nowrap",
};
