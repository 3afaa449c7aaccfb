import { useEffect, useState } from "react";
import type { ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { type ArcadeFitMap, fetchArcadeFit } from "../../arcade/feed/skillLanes.ts";
import { useHere } from "../../core/access/useHere.ts";
import { apiRequest } from "../../core/api.ts";
import type { Shelf } from "./chooseSkill.ts";
import { OWN_SUBJECTS, PROFILES } from "./sections.ts";

const MOST_TOPICS = 12;

async function skillsOf(subject: string): Promise<ArcadeSkill[]> {
  const found: ArcadeSkill[] = [];
  const { macroskills = [] } = await apiRequest<{ macroskills?: { id: string }[] }>(
    "GET",
    `/macroskills?subject=${encodeURIComponent(subject)}`,
  ).catch(() => ({}) as { macroskills?: [] });
  for (const { id } of macroskills.slice(0, MOST_TOPICS)) {
    const { skills = [] } = await apiRequest<{ skills?: { id: string; label: string }[] }>(
      "GET",
      `/macroskill/${encodeURIComponent(id)}/skills`,
    ).catch(() => ({}) as { skills?: [] });
    for (const { id, label } of skills) found.push({ id, label, subject, lane: "subject" });
  }
  return found;
}

/**
 * Which skills the games can ask about. What was asked for before the list opens is there when it does. One
 * request after another: just after the back-end's start they take seconds, and a browser has few lines.
 */
export async function askFits(skills: readonly ArcadeSkill[]): Promise<Shelf["fits"]> {
  const fits = new Map<string, ArcadeFitMap>();
  for (const profile of PROFILES) fits.set(profile, await fetchArcadeFit(profile, skills));
  return fits;
}

type Found = Pick<Shelf, "fits" | "ofSubject">;

/** What the worlds' questions hang on. It fills in: no card waits for it. */
export function useShelf(skills: readonly ArcadeSkill[] | null): Found {
  const [shelf, setShelf] = useState<Found>({ fits: new Map(), ofSubject: new Map() });
  const isHere = useHere();
  const add = (part: Partial<Found>) => {
    if (isHere()) setShelf((known) => ({ ...known, ...part }));
  };

  useEffect(() => {
    Promise.all(OWN_SUBJECTS.map(async (one) => [one, await skillsOf(one)] as const)).then(
      (lists) => add({ ofSubject: new Map(lists) }),
    );
  }, []);
  useEffect(() => {
    if (skills) askFits(skills).then((fits) => add({ fits }));
  }, [skills]);
  return shelf;
}
