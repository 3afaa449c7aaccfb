import { useEffect, useState } from "react";
import type { ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import {
  fetchArcadeFit,
  isArcadeFit,
  loadSkillLanes,
  NEAREST,
} from "../../arcade/feed/skillLanes.ts";
import { composeStoryArcade, type StoryGame } from "./composeStoryArcade.ts";

interface StoryShelf {
  skills: ArcadeSkill[];
  games: StoryGame[];
}

/** The skills that small games can ask about; all of them while that is not known. */
async function askable(skills: ArcadeSkill[]): Promise<ArcadeSkill[]> {
  const nearest = skills.slice(0, NEAREST);
  const fit = await fetchArcadeFit("short", nearest);
  return nearest.filter(({ id }) => isArcadeFit(fit.get(id)));
}

/** The child's skills, and the story games on them; null while they are looked up. */
export function useStoryShelf(year: number | undefined): StoryShelf | null {
  const [shelf, setShelf] = useState<StoryShelf | null>(null);
  const [tries, setTries] = useState(0);
  // In a tunnel nobody knows the child's skills.
  const isEmpty = shelf?.skills.length === 0;
  useEffect(() => {
    if (!isEmpty) return;
    const again = () => setTries((n) => n + 1);
    window.addEventListener("online", again);
    return () => window.removeEventListener("online", again);
  }, [isEmpty]);
  useEffect(() => {
    let isHere = true;
    setShelf(null);
    const load = async () => {
      const { lanes, pool } = await loadSkillLanes();
      const skills = [...lanes, ...pool];
      const games = composeStoryArcade(year, await askable(skills));
      if (isHere) setShelf({ skills, games });
    };
    void load();
    return () => {
      isHere = false;
    };
  }, [year, tries]);
  return shelf;
}
