import { treatsFor } from "../content/treats.ts";
import { notFound } from "../core/http.ts";
import type { Child } from "../core/store.ts";
import { spend } from "./points.ts";

/** Pays for a treat, and returns its name. */
export function redeemTreat(child: Child, treatId: string, now: number): string {
  const treat = treatsFor(child.yearGroup).find(({ id }) => id === treatId);
  if (!treat) throw notFound("This treat");
  spend(child, treat.cost, treat.name, now);
  return treat.name;
}
