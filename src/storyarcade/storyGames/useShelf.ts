import { useEffect, useState } from "react";
import type { ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { type ArcadeFitMap, fetchArcadeFit, NEAREST } from "../../arcade/feed/skillLanes.ts";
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

const ask = async (profile: string, skills: readonly ArcadeSkill[]) =>
  [profile, await fetchArcadeFit(profile, skills)] as const;

/** Which of the nearest skills the games can ask about. What was asked for before the list opens is there then. */
export async function askNearestFits(skills: readonly ArcadeSkill[]): Promise<Shelf["fits"]> {
  const nearest = skills.slice(0, NEAREST);
  return new Map(await Promise.all(PROFILES.map((profile) => ask(profile, nearest))));
}

/** One request after another: just after the back-end's start they take seconds, and a browser has few lines. */
async function askAllFits(skills: readonly ArcadeSkill[]): Promise<Shelf["fits"]> {
  const all = new Map<string, ArcadeFitMap>();
  for (const profile of PROFILES) all.set(...(await ask(profile, skills)));
  return all;
}

type Found = Pick<Shelf, "fits" | "ofSubject">;

/** What the worlds' questions hang on. It fills in: no card waits for it. */
export function useShelf(skills: readonly ArcadeSkill[] | null): Found {
  const [shelf, setShelf] = useState<Found>({ fits: new Map(), ofSubject: new Map() });
  const isHere = useHere();
  const add = (part: Partial<Found>) => {
    if (isHere()) setShelf((known) => ({ ...known, ...part }));
  };

  /** Without a network there are none: then all is asked for again. */
  const areLost = skills?.length === 0;
  useEffect(() => {
    if (areLost) return;
    Promise.all(OWN_SUBJECTS.map(async (one) => [one, await skillsOf(one)] as const)).then(
      (lists) => add({ ofSubject: new Map(lists) }),
    );
  }, [areLost]);
  useEffect(() => {
    if (!skills) return;
    askNearestFits(skills).then(async (fits) => {
      add({ fits });
      add({ fits: await askAllFits(skills) });
    });
  }, [skills]);
  return shelf;
}
