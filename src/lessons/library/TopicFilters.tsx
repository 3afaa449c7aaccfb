import type { CSSProperties } from "react";
import { themeFor } from "../../core/design/themes.ts";
import { INK, INPUT } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";
import { getRegion, gradeName, subjectMeta } from "../../core/region.ts";
import { ChoiceChip } from "./ChoiceChip.tsx";
import {
  ALL_SUBJECTS,
  isSearching,
  type ListedTopic,
  subjectsInView,
  type TopicFilter,
  yearsOf,
} from "./topics.ts";

interface TopicFiltersProps {
  topics: ListedTopic[];
  filter: TopicFilter;
  onChange: (filter: TopicFilter) => void;
  /** The school year that is marked as the child's own. */
  ownYear: number | undefined;
}

/** Narrows a list of topics down, by words or by school year, and by subject. */
export function TopicFilters({ topics, filter, onChange, ownYear }: TopicFiltersProps) {
  const { accent, deep } = themeFor("practice");
  const years = yearsOf(topics);
  const subjects = subjectsInView(topics, filter);
  const grade = (year: number) => gradeName(getRegion(), year);
  return (
    <>
      <input
        type="search"
        value={filter.search}
        onChange={({ currentTarget }) => onChange({ ...filter, search: currentTarget.value })}
        placeholder={translate("search_topics")}
        aria-label={translate("search_topics")}
        style={{ ...INPUT, minHeight: 46, marginBottom: 12, fontSize: 16 }}
      />
      {isSearching(filter) && (
        <p style={{ margin: "0 2px 12px", fontSize: 13.5, lineHeight: 1.5, color: INK.muted }}>
          {`Searching every year — clear the search box to browse ${grade(filter.year)} again.`}
        </p>
      )}
      {!isSearching(filter) && years.length > 0 && (
        <fieldset aria-label="School year" style={CHIPS}>
          {years.map((year) => (
            <ChoiceChip
              key={year}
              isChosen={year === filter.year}
              color={deep}
              onClick={() => onChange({ ...filter, year })}
            >
              {`${grade(year)}${year === ownYear ? " ⭐" : ""}`}
            </ChoiceChip>
          ))}
        </fieldset>
      )}
      {subjects.length > 1 && (
        <fieldset aria-label="Subject" style={CHIPS}>
          <ChoiceChip
            isChosen={filter.subject === ALL_SUBJECTS}
            color={accent}
            onClick={() => onChange({ ...filter, subject: ALL_SUBJECTS })}
          >
            All subjects
          </ChoiceChip>
          {subjects.map((subject) => {
            const [emoji, name, color] = subjectMeta(subject);
            return (
              <ChoiceChip
                key={subject}
                isChosen={subject === filter.subject}
                color={color}
                onClick={() => onChange({ ...filter, subject })}
              >
                {`${emoji} ${name}`}
              </ChoiceChip>
            );
          })}
        </fieldset>
      )}
    </>
  );
}

const CHIPS: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  gap: 8,
  margin: "0 0 14px",
  padding: 0,
  border: "none",
};
