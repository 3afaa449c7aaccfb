import { childName, readKid } from "../core/session.ts";
import { offlineMeta, readAll } from "./database.ts";
import type { PackItem, PackMeta } from "./types.ts";

/** Where it stands what a child's pack is about; "packMeta" is about the one that all shared once. */
export const packMetaKey = (kid = childName()) => (kid ? `packMeta of ${kid}` : "packMeta");

/** What the signed-in child's new pack takes the place of. */
export const isReplaced = ({ kid }: PackItem) => kid === undefined || kid === childName();

/**
 * The signed-in child's questions, in their order, and what they are about. Children on one device have
 * a pack each: what suits one is too hard for another. One that all shared is for its own year.
 */
export async function readOwnPack(): Promise<{ items: PackItem[]; meta: PackMeta }> {
  const kid = childName();
  const all = (await readAll<PackItem>("pack")).sort((a, b) => a.n - b.n);
  const metaOf = async (key: string) =>
    (await offlineMeta<PackMeta>(key)) ?? { subject: null, year: null, count: 0 };
  const own = all.filter((item) => item.kid === (kid || undefined));
  if (own.length > 0) return { items: own, meta: await metaOf(packMetaKey()) };
  const meta = await metaOf("packMeta");
  const suits = meta.year === null || meta.year === readKid()?.yearGroup;
  return { items: suits ? all.filter((item) => item.kid === undefined) : [], meta };
}
