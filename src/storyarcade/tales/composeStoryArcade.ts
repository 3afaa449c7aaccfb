import type { ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { clamp } from "../../core/numbers.ts";
import { CAST, type CastMember } from "../../toyworld/cast/cast.ts";
import { MECHANICS, type MechanicEntry, type MechanicId } from "../mechanics/mechanics.ts";

export interface StoryGame {
  id: string;
  mechanicId: MechanicId;
  mechanic: MechanicEntry;
  theme: CastMember;
  skill: ArcadeSkill;
  title: string;
  lane: ArcadeSkill["lane"];
}

const MOST = 30;
const LEAST = 12;
const IDS = Object.keys(MECHANICS) as MechanicId[];

/** Up to thirty games, each with a hero of its own. The steps share no factor with the lists, so nothing comes twice in a row. */
export function composeStoryArcade(
  year: number | undefined,
  skills: readonly ArcadeSkill[],
): StoryGame[] {
  if (skills.length === 0) return [];
  const start = Math.max(0, Number(year) || 3);
  return Array.from({ length: clamp(skills.length, LEAST, MOST) }, (_, n): StoryGame => {
    const mechanicId = IDS[(7 * n + 3 * start) % IDS.length]!;
    const theme = CAST[(13 * n + 11 * start) % CAST.length]!;
    const skill = skills[n % skills.length]!;
    const mechanic = MECHANICS[mechanicId];
    return {
      id: `${mechanicId}~${theme.id}~${skill.id}`,
      mechanicId,
      mechanic,
      theme,
      skill,
      title: `${theme.name.split(" ")[0]}'s ${mechanic.label}`,
      lane: skill.lane ?? "explore",
    };
  });
}
