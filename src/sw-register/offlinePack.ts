import { apiRequest } from "../core/api.ts";
import { type CatalogReply, getCatalog } from "../core/cachedReads.ts";
import { childName } from "../core/session.ts";
import { readJson } from "../core/storage.ts";
import { countRecords, offlineMeta, replacePack } from "./database.ts";
import { isReplaced, packMetaKey, readOwnPack } from "./ownPack.ts";
import { recountOffline } from "./status.ts";
import type { PackItem, PackMeta } from "./types.ts";

export type ServedItem = Omit<PackItem, "id" | "n">;

/** Skill label → the skill. */
type SkillMap = Record<string, { id: string; subject: string }>;

/** The skills by label. A label that two skills share tells neither, so it is left out. */
function mapSkills({ subjects }: CatalogReply): SkillMap {
  const found = new Map<string, { id: string; subject: string } | null>();
  for (const { subject, strands } of subjects) {
    for (const { id, label } of strands.flatMap((strand) => strand.skills)) {
      const name = String(label ?? "").trim();
      if (name) found.set(name, found.has(name) ? null : { id, subject });
    }
  }
  return Object.fromEntries([...found].filter(([, skill]) => skill)) as SkillMap;
}

async function store(items: ServedItem[], prefix: string, facts: Omit<PackMeta, "count">) {
  const kid = childName();
  const own = kid ? { kid } : {};
  const pack: PackItem[] = items.map((item, n) => ({ id: `${prefix}-${n}`, n, ...own, ...item }));
  const packMeta: PackMeta = { ...facts, count: pack.length };
  await replacePack(pack, { packAt: Date.now(), [packMetaKey()]: packMeta }, isReplaced);
  await recountOffline();
  return pack;
}

interface PackReply {
  items?: ServedItem[];
  subject?: string | null;
  year?: number | null;
}

/** Fetches questions for practice without a network. When it fails, the old pack stays. */
export async function downloadOfflinePack(count = 40): Promise<PackItem[]> {
  const reply = await apiRequest<PackReply>("GET", `/kid/offline-pack?count=${count}`);
  // Some networks answer every request with a page of their own.
  if (!Array.isArray(reply.items)) throw new Error("No questions came");
  const facts = { subject: reply.subject || null, year: reply.year ?? null };
  const pack = await store(reply.items, String(Date.now()), facts);
  try {
    await offlineMeta("skillMap", mapSkills(await getCatalog()));
  } catch {
    // The last map stays.
  }
  return pack;
}

/** Takes over the pack of an older version of the app. */
async function importLegacyPack(items: ServedItem[] | undefined): Promise<number> {
  if (!Array.isArray(items) || items.length === 0) return 0;
  return (await store(items, "legacy", { subject: null, year: null })).length;
}

/** The questions of the pack, in their order. */
export async function readPack(): Promise<PackItem[]> {
  return (await readOwnPack()).items;
}

/** What the pack is about. */
export async function readPackMeta(): Promise<PackMeta> {
  return (await readOwnPack()).meta;
}

export interface Pack extends Omit<PackMeta, "count"> {
  items: PackItem[];
}

/** The pack, or else the one that an older version of the app has left. */
export async function loadPack(): Promise<Pack> {
  let items = await readPack();
  // Whoever comes first takes it over. Nobody knows for which year it was.
  if ((await countRecords("pack")) === 0) {
    const legacy = readJson<{ items?: ServedItem[] }>("local", "offline_pack");
    if (await importLegacyPack(legacy?.items)) items = await readPack();
  }
  const { subject, year } = await readPackMeta();
  return { items, subject, year };
}

/** What the back-end counts an answer to a pack question under. */
export async function skillForLabel(
  label: string | undefined,
): Promise<{ topic: string; subject: string | null }> {
  const skills = (await offlineMeta<SkillMap>("skillMap")) ?? {};
  const name = String(label ?? "").trim();
  if (!Object.hasOwn(skills, name)) return { topic: "offline-pack", subject: null };
  const { id, subject } = skills[name]!;
  return { topic: id, subject: subject || null };
}
