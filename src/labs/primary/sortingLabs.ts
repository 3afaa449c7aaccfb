import { balancedPlate } from "./balancedPlate.tsx";
import { floatSinkSort } from "./floatSinkSort.tsx";
import { mirrorSymmetry } from "./mirrorSymmetry.tsx";
import { plantParts } from "./plantParts.tsx";
import { pulleyLift } from "./pulleyLift.tsx";
import { rocksSorting } from "./rocksSorting.tsx";
import { seedDispersal } from "./seedDispersal.tsx";
import { skeletonBones } from "./skeletonBones.tsx";
import { soundTravel } from "./soundTravel.tsx";
import { waterStates } from "./waterStates.tsx";

/** Choosing, sorting and telling apart. */
export const SORTING = [
  floatSinkSort,
  balancedPlate,
  mirrorSymmetry,
  plantParts,
  pulleyLift,
  rocksSorting,
  seedDispersal,
  skeletonBones,
  soundTravel,
  waterStates,
];
