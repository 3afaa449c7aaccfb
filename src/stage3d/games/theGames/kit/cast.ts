import { Character } from "../../../kit/characters.ts";
import { loadCharacterModel, peopleModels } from "../../../kit/models.ts";
import { inColours } from "../../../kit/people.ts";
import { Athlete } from "./athlete.ts";
import { TEAMS } from "./teams.ts";

const PEOPLE = ["beach", "casual", "casual2", "farmer", "worker"];
const OFFICIAL = "suit";
const CHILD = 1.75;
const GROWN_UP = 1.8;

interface Wanted {
  /** The child's model; somebody else where there is no such one. */
  athlete?: string;
  rivals: number;
  shirt?: string;
  /** The child rides. */
  hasHorse?: boolean;
}

/** Everybody who comes, and the models of those who also sit in the stands. */
export async function bringCast({ athlete, rivals, shirt, hasHorse }: Wanted) {
  const own = peopleModels.find((id) => id === athlete) ?? "beach";
  const ids = [own, ...PEOPLE.filter((id) => id !== own)];
  const [suit, horse, ...people] = await Promise.all([
    loadCharacterModel(OFFICIAL),
    // Without a horse the race is run on foot.
    hasHorse ? loadCharacterModel("horse").catch(() => undefined) : undefined,
    ...ids.map(loadCharacterModel),
  ]);
  const [yours, ...others] = people;
  return {
    people,
    you: new Athlete(inColours(yours!, shirt ?? TEAMS[0]!), CHILD),
    rivals: Array.from({ length: rivals }, (_, i) => {
      const team = TEAMS[(i + 1) % TEAMS.length]!;
      return new Athlete(inColours(others[i % others.length]!, shirt ?? team), GROWN_UP);
    }),
    official: new Athlete(inColours(suit, TEAMS.at(-1)!), GROWN_UP),
    horse: horse && new Character(horse, { scale: 0.4 }),
  };
}
