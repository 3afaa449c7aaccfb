import { useEffect, useMemo, useState } from "react";
import { apiRequest, errorText } from "../../core/api.ts";
import { type CatalogReply, getCatalog } from "../../core/cachedReads.ts";
import { placeOfYear } from "../../core/region.ts";
import { setRegion } from "../../core/session.ts";
import { useApiData } from "../../core/useApiData.ts";
import type { JourneyReply } from "../paths/types.ts";
import { type ListedTopic, type MapSources, normaliseKey } from "./conceptGraph.ts";

interface WorkingLevels {
  subjects?: { subject: string; strands?: { strand: string; level?: number }[] }[];
}

interface MapData extends Pick<MapSources, "skillLevels" | "workingLevels"> {
  /** Null while they are on their way. */
  catalog: CatalogReply["subjects"] | null;
  macros: ListedTopic[] | null;
  /** Why there is no catalogue. */
  error: string | null;
  again: () => void;
}

const NONE = {};

const placed = <Item extends { year: number | string }>(item: Item): Item => ({
  ...item,
  year: placeOfYear(Number(item.year)),
});

/** The catalogue, in which years with one name are one year. */
const withPlaces = (subjects: CatalogReply["subjects"]): CatalogReply["subjects"] =>
  subjects.map((subject) => ({
    ...subject,
    strands: subject.strands.map((strand) => ({
      ...strand,
      skills: (strand.skills ?? []).map(placed),
    })),
  }));

/** What the map is drawn from. Without levels it has less colour; without a catalogue there is none. */
export function useMapData(): MapData {
  const [times, setTimes] = useState(0);
  const [catalog, setCatalog] = useState<CatalogReply["subjects"] | null>(null);
  const [error, setError] = useState<string | null>(null);
  useEffect(() => {
    let isHere = true;
    setError(null);
    getCatalog().then(
      ({ subjects }) => isHere && setCatalog(withPlaces(subjects ?? [])),
      (failure) => isHere && setError(errorText(failure)),
    );
    return () => {
      isHere = false;
    };
  }, [times]);

  const topics = useApiData<{ region?: string; macroskills?: ListedTopic[] }>("/macroskills");
  const skills = useApiData<Record<string, unknown>>("/kid/skill-levels");
  const working = useApiData<WorkingLevels>("/kid/working-levels");
  useEffect(() => setRegion(topics.data?.region), [topics.data]);

  const macros = useMemo(() => (topics.data?.macroskills ?? []).map(placed), [topics.data]);
  const workingLevels = useMemo(() => {
    const strands = (working.data?.subjects ?? []).flatMap(({ subject, strands = [] }) =>
      strands.map(
        (strand) => [`${normaliseKey(subject)}|${normaliseKey(strand.strand)}`, strand] as const,
      ),
    );
    return new Map(strands);
  }, [working.data]);

  return {
    catalog,
    macros: topics.loading ? null : macros,
    error,
    again: () => setTimes(times + 1),
    skillLevels: skills.data ?? NONE,
    workingLevels,
  };
}

/** Where the child stands on the path of a subject, which there is for their own year only. */
export function useJourney(subject: string, isOwnYear: boolean): JourneyReply | null {
  const [journey, setJourney] = useState<JourneyReply | null>(null);
  useEffect(() => {
    let isWanted = isOwnYear;
    setJourney(null);
    if (isOwnYear) {
      apiRequest<JourneyReply>("GET", `/kid/journey?subject=${encodeURIComponent(subject)}`).then(
        (reply) => isWanted && setJourney(reply?.needYear ? null : reply),
        () => {},
      );
    }
    return () => {
      isWanted = false;
    };
  }, [subject, isOwnYear]);
  return journey;
}
