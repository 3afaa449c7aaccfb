import { useEffect, useState } from "react";
import type { ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { loadSkillLanes } from "../../arcade/feed/skillLanes.ts";
import { composeStoryArcade, type StoryGame } from "./composeStoryArcade.ts";

interface StoryShelf {
  skills: ArcadeSkill[];
  games: StoryGame[];
}

/** The child's skills, and the story games on them; null while they are looked up. */
export function useStoryShelf(year: number | undefined): StoryShelf | null {
  const [shelf, setShelf] = useState<StoryShelf | null>(null);
  useEffect(() => {
    let isHere = true;
    setShelf(null);
    loadSkillLanes().then(({ lanes, pool }) => {
      const skills = [...lanes, ...pool];
      if (isHere) setShelf({ skills, games: composeStoryArcade(year, skills) });
    });
    return () => {
      isHere = false;
    };
  }, [year]);
  return shelf;
}
