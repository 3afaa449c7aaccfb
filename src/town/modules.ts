import type { TownCalls } from "./calls.ts";
import type { TownContext } from "./context.ts";
import { installHeroCity } from "./heroCity/heroCity.ts";
import { installArcadeHall } from "./inside/arcadeHall.ts";
import { buildInterior } from "./inside/hall.ts";
import { installLab } from "./inside/lab.ts";
import { installLectures } from "./inside/lectures.ts";
import { installLobbies } from "./inside/lobbies.ts";
import { layPads } from "./inside/padDiscs.ts";
import { installQuiz } from "./inside/quiz.ts";
import { openDoors } from "./inside/rooms.ts";
import { installStudyHall } from "./inside/studyHall.ts";
import { addFrame } from "./life/frame.ts";
import { installPeople } from "./people/people.ts";

/**
 * Puts all modules into a town whose street stands, and gives what they offer each other. A new module is a new
 * row; the compiler says when a call has nobody who offers it. While they are put in nobody calls another.
 */
export function installModules(town: TownContext): TownCalls {
  installArcadeHall(town);
  installLab(town);
  installLobbies(town);
  return {
    ...addFrame(town),
    ...buildInterior(town),
    ...layPads(town),
    ...openDoors(town),
    ...installQuiz(town),
    ...installLectures(town),
    ...installStudyHall(town),
    ...(town.subject === "hero" && installHeroCity(town)),
    ...installPeople(town),
  };
}
