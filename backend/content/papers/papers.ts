import type { RegionId } from "../../../src/core/region.ts";
import { IN_PAPERS } from "./in.ts";
import type { Paper } from "./types.ts";
import { UK_PAPERS } from "./uk.ts";
import { US_PAPERS } from "./us.ts";

/** The mock papers of each region, in the order in which they are listed. */
export const PAPERS: Record<RegionId, Paper[]> = { uk: UK_PAPERS, us: US_PAPERS, in: IN_PAPERS };
