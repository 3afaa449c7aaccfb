import { useCallback, useMemo, useState } from "react";
import type { CatalogReply } from "../../core/cachedReads.ts";
import { LoadState } from "../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../core/design/themes.ts";
import { CARD, INK } from "../../core/design/tokens.ts";
import { getRegion, gradeName, placeOfYear, subjectMeta } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import type { KidRecord } from "../../core/session.ts";
import { buildConceptGraph } from "./conceptGraph.ts";
import { MapCard } from "./MapCard.tsx";
import { MapChoices } from "./MapChoices.tsx";
import { MapOutline } from "./MapOutline.tsx";
import { MasteryLegend } from "./MasteryLegend.tsx";
import { NodePanel } from "./NodePanel.tsx";
import { RuleLinks } from "./RuleLinks.tsx";
import { useJourney, useMapData } from "./useMapData.ts";
import { useRuleLessons } from "./useRuleLessons.tsx";

/** The same list each time, or the map would be worked out anew with every drawing. */
const NONE: never[] = [];

interface MindMapProps {
  kid: KidRecord | null;
  go: Go;
  back: () => void;
}

/** A subject and a school year as a map, which grows with every lesson that is opened from it. */
export function MindMap({ kid, go, back }: MindMapProps) {
  const { catalog, macros, error, again, skillLevels, workingLevels } = useMapData();
  const lessons = useRuleLessons(kid?.id, go);
  const [selected, setSelected] = useState<string | null>(null);
  const [showSkillLabels, setShowSkillLabels] = useState(true);
  const [isList, setIsList] = useState(false);

  const { subjects, subject, setSubject, years, year, setYear, ownYear } = useMapPart(kid, catalog);
  const journey = useJourney(subject, year === ownYear);

  const [subjectEmoji, subjectLabel] = subjectMeta(subject);
  const graph = useConceptGraph({
    subject,
    subjectLabel,
    subjectEmoji,
    year,
    catalog: catalog ?? NONE,
    macros: macros ?? NONE,
    journey,
    skillLevels,
    workingLevels,
    ruleStore: lessons.web,
  });
  const pick = useCallback((id: string) => setSelected((now) => (now === id ? null : id)), []);
  const clear = useCallback(() => setSelected(null), []);

  if (error) {
    return (
      <ScreenFrame title="🧠 Concept map" theme="progress" back={back}>
        <LoadState error={error} onRetry={again} waiting="" />
      </ScreenFrame>
    );
  }

  const node = graph.byId.get(selected ?? "") ?? null;
  const panel = (
    <NodePanel
      node={node}
      graph={graph}
      subject={subject}
      busy={lessons.busy}
      go={go}
      onOpenLesson={lessons.open}
      onSelect={setSelected}
    />
  );
  return (
    <ScreenFrame
      title="🧠 Concept map"
      theme="progress"
      back={back}
      maxWidth={1000}
      subtitle="How everything you're learning joins up — coloured by how you're doing"
    >
      {lessons.node}
      {lessons.err && (
        <p role="alert" style={{ margin: "0 2px 12px", fontWeight: 700, color: INK.danger }}>
          {lessons.err}
        </p>
      )}
      <MapChoices
        label="Subject"
        chosen={subject}
        choices={subjects.map((value) => {
          const [emoji, name, color] = subjectMeta(value);
          return { value, name: `${emoji} ${name}`, color };
        })}
        onChoose={(value) => {
          setSubject(value);
          clear();
        }}
      />
      <MapChoices
        label="School year"
        chosen={year}
        choices={years.map((value) => ({
          value,
          name: `${gradeName(getRegion(), value)}${value === ownYear ? " ⭐" : ""}`,
          color: themeFor("progress").deep,
        }))}
        onChoose={(value) => {
          setYear(value);
          clear();
        }}
      />
      {!catalog || !macros ? (
        <div role="status" style={CARD}>
          Drawing your map…
        </div>
      ) : graph.nodes.length === 0 ? (
        <NothingToMap subject={subjectLabel} year={year} />
      ) : (
        <>
          {isList ? (
            <MapOutline
              graph={graph}
              selected={selected}
              onPick={pick}
              onMap={() => setIsList(false)}
              panel={panel}
            />
          ) : (
            <>
              <MapCard
                key={`${subject}|${year}`}
                graph={graph}
                selected={selected}
                showSkillLabels={showSkillLabels}
                onToggleSkills={() => setShowSkillLabels(!showSkillLabels)}
                onPick={pick}
                onClear={clear}
                onList={() => setIsList(true)}
              />
              {panel}
              <MasteryLegend meta={graph.meta} />
            </>
          )}
          <p style={{ margin: "14px 2px", fontSize: 13.5, lineHeight: 1.5, color: INK.muted }}>
            Every ring is drawn from your real curriculum, and every colour is your own progress.
            Tap a topic to learn it — the rule it teaches then joins the map, and links up with
            every other topic that uses the same rule.
          </p>
          <RuleLinks meta={graph.meta} />
        </>
      )}
    </ScreenFrame>
  );
}

function useConceptGraph(parts: Parameters<typeof buildConceptGraph>[0]) {
  return useMemo(() => buildConceptGraph(parts), Object.values(parts));
}

function NothingToMap({ subject, year }: { subject: string; year: number }) {
  return (
    <div style={{ ...CARD, textAlign: "center" }}>
      <div style={{ fontSize: 32 }}>🗺️</div>
      <b>Nothing to map here yet</b>
      <p style={{ margin: "6px 0 0" }}>
        {`There are no ${subject} topics for ${gradeName(getRegion(), year)} in this region — try another year or subject.`}
      </p>
    </div>
  );
}

/** The subject and the year that are on the map: the chosen ones, or the nearest that are taught. */
function useMapPart(kid: KidRecord | null, catalog: CatalogReply["subjects"] | null) {
  const [chosenSubject, setSubject] = useState("maths");
  const ownYear = kid?.yearGroup === undefined ? undefined : placeOfYear(kid.yearGroup);
  const [chosenYear, setYear] = useState(ownYear ?? 3);

  const subjects = (catalog ?? []).map(({ subject }) => subject);
  const isTaught = subjects.length === 0 || subjects.includes(chosenSubject);
  const subject = isTaught ? chosenSubject : (subjects[0] as string);
  const years = yearsOf(catalog ?? [], subject);
  const isInYears = years.length === 0 || years.includes(chosenYear);
  const year = isInYears ? chosenYear : (years[Math.floor(years.length / 2)] as number);
  return { subjects, subject, setSubject, years, year, setYear, ownYear };
}

/** The years that a subject is taught in, the youngest first. */
function yearsOf(catalog: CatalogReply["subjects"], subject: string): number[] {
  const strands = catalog.find((entry) => entry.subject === subject)?.strands ?? [];
  const years = strands.flatMap(({ skills }) => (skills ?? []).map(({ year }) => Number(year)));
  return [...new Set(years)].sort((one, other) => one - other);
}
