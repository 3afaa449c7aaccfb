import { fetchArcadeFit, isArcadeFit } from "../../arcade/feed/skillLanes.ts";
import { readOnce } from "../../core/useApiData.ts";
import type { HoneTarget } from "../run/honeSource.ts";
import { advisedIds, type Recommendations, targetsOf } from "./targets.ts";

/** Some skills have no question that is short enough for a game: nothing leads to them. */
export async function readyAmong(ids: string[]): Promise<(id: string) => boolean> {
  const fits = await fetchArcadeFit(
    "stage",
    ids.map((id) => ({ id })),
  );
  return (id) => isArcadeFit(fits.get(id));
}

/** What the child is advised to practise, as far as a game can ask it. */
export async function loadAdvised(): Promise<HoneTarget[]> {
  const advice = (await readOnce<Recommendations>("/kid/recommendations")) ?? {};
  return targetsOf(advice, await readyAmong(advisedIds(advice)));
}
