import type { RegionId } from "../../../src/core/region.ts";
import { advancedMathsIdeas } from "./advancedMaths.ts";
import { algebraIdeas } from "./algebra.ts";
import { anglesAndCirclesIdeas } from "./anglesAndCircles.ts";
import { beliefsAndSocietyIdeas } from "./beliefsAndSociety.ts";
import { dataAndLettersIdeas } from "./dataAndLetters.ts";
import { earthAndSpaceIdeas } from "./earthAndSpace.ts";
import { forcesAndEnergyIdeas } from "./forcesAndEnergy.ts";
import { fractionsIdeas } from "./fractions.ts";
import { grammarIdeas } from "./grammar.ts";
import { hindiIdeas } from "./hindi.ts";
import { historyIdeas } from "./history.ts";
import { humanBodyIdeas } from "./humanBody.ts";
import { INDIAN_VERSIONS, india } from "./india.ts";
import { literatureIdeas } from "./literature.ts";
import { livingThingsIdeas } from "./livingThings.ts";
import { materialsIdeas } from "./materials.ts";
import { measuringIdeas } from "./measuring.ts";
import { numbersIdeas } from "./numbers.ts";
import { placesIdeas } from "./places.ts";
import { powersAndRootsIdeas } from "./powersAndRoots.ts";
import { proportionIdeas } from "./proportion.ts";
import { punctuationIdeas } from "./punctuation.ts";
import { readingIdeas } from "./reading.ts";
import { shapesIdeas } from "./shapes.ts";
import { shapesInSpaceIdeas } from "./shapesInSpace.ts";
import { sharpReadersIdeas } from "./sharpReaders.ts";
import { spellingIdeas } from "./spelling.ts";
import { statisticsIdeas } from "./statistics.ts";
import type { Idea } from "./types.ts";
import { AMERICAN_VERSIONS, unitedStates } from "./unitedStates.ts";
import { vocabularyIdeas } from "./vocabulary.ts";
import { workingLikeAScientistIdeas } from "./workingLikeAScientist.ts";
import { writingIdeas } from "./writing.ts";

const BY_SUBJECT = [
  numbersIdeas,
  fractionsIdeas,
  powersAndRootsIdeas,
  proportionIdeas,
  shapesIdeas,
  shapesInSpaceIdeas,
  anglesAndCirclesIdeas,
  measuringIdeas,
  dataAndLettersIdeas,
  algebraIdeas,
  statisticsIdeas,
  advancedMathsIdeas,
  historyIdeas,
  placesIdeas,
  beliefsAndSocietyIdeas,
  livingThingsIdeas,
  humanBodyIdeas,
  materialsIdeas,
  forcesAndEnergyIdeas,
  earthAndSpaceIdeas,
  workingLikeAScientistIdeas,
  grammarIdeas,
  punctuationIdeas,
  spellingIdeas,
  vocabularyIdeas,
  readingIdeas,
  writingIdeas,
  literatureIdeas,
  sharpReadersIdeas,
  hindiIdeas,
  unitedStates,
  india,
];

/** The ideas that lessons tell, by skill. */
export const IDEAS = new Map<string, Idea>(BY_SUBJECT.flatMap(Object.entries));

const VERSIONS = new Map<RegionId, ReadonlyMap<string, Partial<Idea>>>([
  ["us", AMERICAN_VERSIONS],
  ["in", INDIAN_VERSIONS],
]);

/** The idea of a skill as it is told in a region. */
export function ideaOf(region: RegionId, skillId: string): Idea | undefined {
  const idea = IDEAS.get(skillId);
  const own = VERSIONS.get(region)?.get(skillId);
  // Another story names other things.
  return idea && { ...idea, ...(own?.told && { shows: undefined }), ...own };
}
