import { apiRequest } from "../../core/api.ts";
import { getToday } from "../../core/cachedReads.ts";
import { buildHomeLayout } from "./homeLayout.ts";
import type { HomeExtras, HomeLayout, Recommendations } from "./types.ts";

/** A read that is missing when it fails: the rest of the screen stands without it. */
function read<T>(path: string): Promise<T | undefined> {
  return apiRequest<T>("GET", path).catch(() => undefined);
}

/** The layout, built here from one read for each of its parts. Fails when there is none of them. */
async function loadLegacyHome(yearGroup: unknown): Promise<HomeLayout> {
  const replies = await Promise.all([
    getToday().catch(() => undefined),
    read<Recommendations>("/kid/recommendations"),
    read<{ points?: number }>("/kid/wallet"),
    read<HomeExtras["bonus"]>("/kid/daily-bonus"),
    read<HomeExtras["pet"]>("/kid/pet"),
    read<HomeExtras["challenge"]>("/kid/challenge"),
    read<HomeExtras["coop"]>("/kid/coop"),
    read<HomeExtras["power"]>("/kid/power-quest"),
  ]);
  if (replies.every((reply) => !reply)) throw new Error("Nothing of the day could be read");
  const [today, recs, wallet, bonus, pet, challenge, coop, power] = replies;
  const extras = { bonus, pet, challenge, coop, power };
  return buildHomeLayout({ today, recs, wallet, extras, yearGroup });
}

/** The back-end's own layout when it sends one, else the one that is built here. */
export async function loadHome(
  yearGroup: unknown,
): Promise<{ via: "route" | "legacy"; payload: HomeLayout }> {
  const reply = await read<HomeLayout>("/kid/home");
  if (Array.isArray(reply?.blocks)) return { via: "route", payload: reply };
  return { via: "legacy", payload: await loadLegacyHome(yearGroup) };
}
