import { type CSSProperties, type ReactNode, useEffect, useMemo, useRef } from "react";
import { themeFor } from "../../core/design/themes.ts";
import { INK, INPUT } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";
import { getRegion, gradeName, placeOfYear, subjectMeta } from "../../core/region.ts";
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
  const years = useMemo(() => yearsOf(topics), [topics]);
  const subjects = useMemo(
    () => subjectsInView(topics, filter),
    [topics, isSearching(filter), filter.year],
  );
  const grade = (year: number) => gradeName(getRegion(), year);
  const own = ownYear === undefined ? undefined : placeOfYear(ownYear);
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
        <ChipRow label="School year">
          {years.map((year) => (
            <ChoiceChip
              key={year}
              isChosen={year === placeOfYear(filter.year)}
              color={deep}
              onClick={() => onChange({ ...filter, year })}
            >
              {`${grade(year)}${year === own ? " ⭐" : ""}`}
            </ChoiceChip>
          ))}
        </ChipRow>
      )}
      {subjects.length > 1 && (
        <ChipRow label="Subject">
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
        </ChipRow>
      )}
    </>
  );
}

/** A phone is as wide as this, in pixels. */
const PHONE = 640;

/** Choices side by side. On a phone they stay in one row that scrolls, with the chosen one in sight. */
function ChipRow({ label, children }: { label: string; children: ReactNode }) {
  const row = useRef<HTMLFieldSetElement>(null);
  useEffect(() => {
    const chosen = row.current?.querySelector<HTMLElement>("[aria-pressed=true]");
    if (row.current && chosen) {
      row.current.scrollLeft =
        chosen.offsetLeft - (row.current.clientWidth - chosen.offsetWidth) / 2;
    }
  }, []);
  return (
    <fieldset
      ref={row}
      aria-label={label}
      data-scrolls
      style={{ ...CHIPS, flexWrap: window.innerWidth > PHONE ? "wrap" : "nowrap" }}
    >
      {children}
    </fieldset>
  );
}

const CHIPS: CSSProperties = {
  position: "relative",
  display: "flex",
  gap: 8,
  minWidth: 0,
  margin: "0 0 8px",
  padding: "1px 1px 8px",
  border: "none",
  overflowX: "auto",
};
