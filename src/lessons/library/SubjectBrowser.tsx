import { type CSSProperties, type ReactNode, useEffect, useMemo, useState } from "react";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { errorText } from "../../core/api.ts";
import {
  type CatalogReply,
  getCatalog,
  getToday,
  type TodayReply,
} from "../../core/cachedReads.ts";
import { AvatarBadge } from "../../core/design/AvatarBadge.tsx";
import { LoadState } from "../../core/design/LoadState.tsx";
import { Page } from "../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../core/design/themes.ts";
import { CARD, COLORS, INK, TYPE_SCALE } from "../../core/design/tokens.ts";
import { placeOfYear, type StageBand, subjectMeta, yearName } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import type { KidRecord } from "../../core/session.ts";
import {
  classesFor,
  ENTRANCE_EXAM,
  groupByStrand,
  type PlacedSkill,
  placedSkills,
  subjectsOfYear,
} from "./catalogSkills.ts";
import { columns } from "./columns.ts";
import { SubjectTopics } from "./SubjectTopics.tsx";

interface Selection {
  /** The id of a school stage. */
  cls?: string;
  year?: number;
  subject?: string;
}

/** The curriculum from class to school year to subject to topic. */
export function SubjectBrowser({ kid, go }: { kid: KidRecord | null; go: Go }) {
  const [catalog, setCatalog] = useState<CatalogReply | null>(null);
  const [error, setError] = useState<string | null>(null);
  const [chosen, setChosen] = useState<Selection>({});
  const skills = useMemo(() => (catalog ? placedSkills(catalog) : []), [catalog]);

  const read = () => {
    setError(null);
    getCatalog().then(setCatalog, (failure) => setError(errorText(failure)));
  };
  useEffect(read, []);

  const ownYear = kid?.yearGroup === undefined ? undefined : placeOfYear(kid.yearGroup);
  const bands = classesFor(ownYear);
  const band = bands.find(({ id }) => id === chosen.cls);
  let level: ReactNode;
  if (error !== null) {
    level = <LoadState error={error} onRetry={read} waiting="" />;
  } else if (!band) {
    level = <Classes bands={bands} ownYear={ownYear} choose={(cls) => setChosen({ cls })} />;
  } else if (!catalog) {
    level = <LoadState error={null} onRetry={read} waiting="Loading your practice…" />;
  } else {
    const crumb = <Breadcrumb band={band} chosen={chosen} choose={setChosen} />;
    const { year } = chosen;
    const subject = band.id === ENTRANCE_EXAM ? ENTRANCE_EXAM : chosen.subject;
    if (subject) {
      const own = skills.filter(
        (skill) => skill.subject === subject && (year === undefined || skill.year === year),
      );
      const view = { crumb, subject, year, go, strands: groupByStrand(own) };
      level = <SubjectTopics {...view} cat={catalog.subjects} />;
    } else {
      level = (
        <>
          {crumb}
          {year === undefined ? (
            <Years
              band={band}
              skills={skills}
              ownYear={ownYear}
              choose={(year) => setChosen({ ...chosen, year })}
            />
          ) : (
            <Subjects
              subjects={subjectsOfYear(skills, year)}
              choose={(subject) => setChosen({ ...chosen, subject })}
            />
          )}
        </>
      );
    }
  }
  return (
    <Page wash={themeFor("practice").wash}>
      <FreshPart key={JSON.stringify(chosen)} label="Subjects & topics">
        {level}
      </FreshPart>
    </Page>
  );
}

interface ClassesProps {
  bands: StageBand[];
  ownYear?: number;
  choose: (cls: string) => void;
}

function Classes({ bands, ownYear, choose }: ClassesProps) {
  const [avatar, setAvatar] = useState<TodayReply["avatar"]>();
  useEffect(() => {
    getToday().then(
      (today) => setAvatar(today.avatar),
      () => {},
    );
  }, []);
  return (
    <>
      <div style={{ display: "flex", alignItems: "center", gap: 14, marginBottom: 18 }}>
        <AvatarBadge {...avatar} size={52} />
        <div>
          <h1 className="zq-banner-title" style={{ ...TYPE_SCALE.title, margin: 0 }}>
            Subjects & topics
          </h1>
          <div style={{ marginTop: 3, fontSize: 14, lineHeight: 1.4, color: INK.muted }}>
            Pick your class to find subjects, practice and tests.
          </div>
        </div>
      </div>
      <div style={GRID}>
        {bands.map(({ id, emoji, name, sub, color, years }) => (
          <Tile
            key={id}
            emoji={emoji}
            title={name}
            sub={sub}
            color={color}
            isOwn={years.some((year) => year === ownYear)}
            onClick={() => choose(id)}
          />
        ))}
      </div>
    </>
  );
}

interface YearsProps {
  band: StageBand;
  skills: PlacedSkill[];
  ownYear?: number;
  choose: (year: number) => void;
}

function Years({ band, skills, ownYear, choose }: YearsProps) {
  return (
    <>
      <Question>Choose a year</Question>
      <div style={GRID}>
        {band.years.map((year) => (
          <Tile
            key={year}
            emoji="📅"
            title={yearName(year)}
            sub={`${subjectsOfYear(skills, year).size} subjects`}
            color={band.color}
            isOwn={year === ownYear}
            onClick={() => choose(year)}
          />
        ))}
      </div>
    </>
  );
}

interface SubjectsProps {
  subjects: Map<string, number>;
  choose: (subject: string) => void;
}

function Subjects({ subjects, choose }: SubjectsProps) {
  return (
    <>
      <Question>Choose a subject</Question>
      <div style={GRID}>
        {[...subjects].map(([subject, topics]) => {
          const [emoji, name, color] = subjectMeta(subject);
          return (
            <Tile
              key={subject}
              emoji={emoji}
              title={name}
              sub={`${topics} topics`}
              color={color}
              onClick={() => choose(subject)}
            />
          );
        })}
      </div>
    </>
  );
}

interface BreadcrumbProps {
  band: StageBand;
  chosen: Selection;
  choose: (selection: Selection) => void;
}

/** The way back to each level above this one. */
function Breadcrumb({ band, chosen, choose }: BreadcrumbProps) {
  const { cls, year, subject } = chosen;
  const steps: [label: string, selection: Selection][] = [
    ["Home", {}],
    [band.name, { cls }],
    ...(year === undefined ? [] : [[yearName(year), { cls, year }] as [string, Selection]]),
  ];
  return (
    <nav aria-label="Where you are" style={CRUMBS}>
      {steps.map(([label, selection], i) => (
        <span key={label}>
          {i > 0 && <span aria-hidden="true">/</span>}
          <button type="button" onClick={() => choose(selection)} style={CRUMB}>
            {label}
          </button>
        </span>
      ))}
      {subject && (
        <span>
          <span aria-hidden="true">/</span>
          <b aria-current="page" style={{ padding: "0 8px", color: COLORS.text }}>
            {subjectMeta(subject)[1]}
          </b>
        </span>
      )}
    </nav>
  );
}

function Question({ children }: { children: string }) {
  return (
    <h1 className="zq-banner-title" style={{ ...TYPE_SCALE.title, margin: "4px 2px 14px" }}>
      {children}
    </h1>
  );
}

interface TileProps {
  emoji: string;
  title: string;
  sub: string;
  color: string;
  /** Marks the child's own class and year, as in the lists of topics. */
  isOwn?: boolean;
  onClick: () => void;
}

function Tile({ emoji, title, sub, color, isOwn, onClick }: TileProps) {
  const [isLifted, setLifted] = useState(false);
  return (
    <button
      type="button"
      onClick={onClick}
      onPointerEnter={() => setLifted(true)}
      onPointerLeave={() => setLifted(false)}
      style={{
        ...CARD,
        // In a narrow column the words go below the picture.
        display: "flex",
        flexWrap: "wrap",
        alignContent: "flex-start",
        alignItems: "center",
        gap: "4px 14px",
        padding: 16,
        borderTop: `3px solid ${color}`,
        color: COLORS.text,
        textAlign: "left",
        cursor: "pointer",
        transform: isLifted ? "translateY(-2px)" : "none",
        transition: "transform 0.15s ease",
      }}
    >
      <span aria-hidden="true" style={{ fontSize: 32, lineHeight: 1.25 }}>
        {emoji}
      </span>
      <span style={{ flex: "1 1 150px" }}>
        <span style={{ display: "block", fontSize: 17, fontWeight: 800, lineHeight: 1.35 }}>
          {isOwn ? `${title} ⭐` : title}
        </span>
        <span style={{ fontSize: 13.5, lineHeight: 1.4, color: INK.muted }}>{sub}</span>
      </span>
    </button>
  );
}

const GRID = columns(200);

const CRUMBS: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  alignItems: "center",
  margin: "0 -8px 8px",
  fontSize: 14,
  color: INK.muted,
};

const CRUMB: CSSProperties = {
  minWidth: 44,
  minHeight: 44,
  padding: "0 8px",
  border: "none",
  background: "none",
  color: INK.primary,
  fontSize: 14,
  fontWeight: 650,
  cursor: "pointer",
};
