import { useMemo, useState } from "react";
import { LoadState } from "../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, INK, textInk, touchPrimaryButton } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";
import { getRegion, gradeName, subjectMeta } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import type { KidRecord } from "../../core/session.ts";
import { counted } from "../../core/text.ts";
import { useApiData } from "../../core/useApiData.ts";
import { Note } from "../paths/Note.tsx";
import { columns } from "./columns.ts";
import { LibraryCard } from "./LibraryCard.tsx";
import { TopicFilters } from "./TopicFilters.tsx";
import {
  areaKey,
  filterFor,
  findTopics,
  groupBySubject,
  indexLevels,
  isSearching,
  type TopicFilter,
  withKnownSubject,
} from "./topics.ts";
import type { WorkingLevels } from "./types.ts";
import { useDrawnCount } from "./useDrawnCount.tsx";
import { useTopicLessons } from "./useTopicLessons.tsx";
import { useTopicSkills } from "./useTopicSkills.ts";
import { useTopics } from "./useTopics.ts";

interface LearnLibraryProps {
  kid: KidRecord | null;
  go: Go;
  back: () => void;
}

/** Every topic there is, each with its lessons. */
export function LearnLibrary({ kid, go, back }: LearnLibraryProps) {
  const { topics, error, again } = useTopics();
  const { data: levels } = useApiData<WorkingLevels>("/kid/working-levels");
  const levelOf = useMemo(() => indexLevels(levels ?? {}), [levels]);
  const [filter, setFilter] = useState(() => filterFor(kid?.yearGroup));
  const found = useMemo(() => findTopics(topics ?? [], filter), [topics, filter]);
  const { count, end } = useDrawnCount(found);
  const lessons = useTopicLessons(go);
  const skills = useTopicSkills(lessons.setFailure);
  return (
    <ScreenFrame
      title="📚 Learn Library"
      theme="practice"
      subtitle="Browse every topic — pick anything and learn it"
      back={back}
      maxWidth={920}
    >
      {lessons.player}
      <Note>
        Every topic we teach, in one place. Pick any one and get its own narrated lesson — worked
        examples, the common mistake to avoid, and a go at it yourself. Earlier years are open too:
        going back to shore something up is a smart move, not a step down.
      </Note>
      {!topics && <LoadState error={error} onRetry={again} waiting={translate("loading")} />}
      {topics && (
        <TopicFilters
          topics={topics}
          filter={filter}
          onChange={(next) => setFilter(withKnownSubject(topics, next))}
          ownYear={kid?.yearGroup}
        />
      )}
      {topics && found.length === 0 && (
        <NothingFound filter={filter} onReset={() => setFilter(filterFor(kid?.yearGroup))} />
      )}
      {groupBySubject(found, count).map((group) => {
        const [emoji, name, color] = subjectMeta(group.subject);
        return (
          <section key={group.subject} style={{ marginBottom: 22 }}>
            <div
              role="heading"
              aria-level={2}
              style={{ margin: "0 2px 10px", fontSize: 16, fontWeight: 750, color: textInk(color) }}
            >
              {`${emoji} ${name} · ${counted(group.total, "topic")}`}
            </div>
            <div style={columns(230)}>
              {group.topics.map((topic) => (
                <LibraryCard
                  key={topic.id}
                  topic={topic}
                  level={levelOf.get(areaKey(topic.subject, topic.heading))}
                  lessons={lessons}
                  skills={skills}
                  go={go}
                />
              ))}
            </div>
          </section>
        );
      })}
      {end}
    </ScreenFrame>
  );
}

function NothingFound({ filter, onReset }: { filter: TopicFilter; onReset: () => void }) {
  const why = isSearching(filter) ? (
    <>
      No topic matches “<span translate={false}>{filter.search.trim()}</span>”. Try a shorter word —
      or a different subject.
    </>
  ) : (
    `No topics for ${gradeName(getRegion(), filter.year)} in this subject yet — try another year or subject.`
  );
  return (
    <div style={{ ...CARD, textAlign: "center" }}>
      <div aria-hidden="true" style={{ fontSize: 40 }}>
        🔍
      </div>
      <div role="heading" aria-level={2} style={{ margin: "6px 0", fontSize: 18, fontWeight: 750 }}>
        Nothing here yet
      </div>
      <p style={{ margin: "0 0 16px", lineHeight: 1.5, color: INK.muted }}>{why}</p>
      <button type="button" onClick={onReset} style={touchPrimaryButton()}>
        Reset to my year
      </button>
    </div>
  );
}
