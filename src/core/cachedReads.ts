import { apiRequest } from "./api.ts";
import type { CosmeticItem } from "./design/AvatarBadge.tsx";
import { learnWords } from "./ownWords.ts";
import { clearOnChildChange, setRegion } from "./session.ts";

export interface CatalogSkill {
  id: string;
  label: string;
  year: number;
  emoji?: string;
  tier?: string;
  standardCode?: string;
}

export interface CatalogStrand {
  strand: string;
  standard?: string;
  skills: CatalogSkill[];
}

/** The curriculum of the child's region. */
export interface CatalogReply {
  region?: string;
  subjects: { subject: string; strands: CatalogStrand[] }[];
}

export interface RecommendedWork {
  id: string;
  skillId?: string;
  macroId?: string;
  label: string;
  kind: string;
  fromGrownUp?: boolean;
  overdue?: boolean;
  canComplete?: boolean;
  required?: number;
  correctSoFar?: number;
}

export interface LiveClass {
  id: string;
  title: string;
  teacher?: string;
  className?: string;
  durationMin?: number;
  notes?: string;
  startsAt: string;
  joinUrl?: string;
}

export interface TodayReply {
  screenLimit?: number;
  avatar?: { equipped?: Record<string, string>; items?: CosmeticItem[] };
  recommended?: RecommendedWork[];
  focus?: { skill: string; topic?: string; accuracy?: number; subject?: string }[];
  liveClasses?: LiveClass[];
  dailyGoal?: number;
  answeredToday?: number;
  streak?: number;
  habitDue?: boolean;
  usualHour?: number | null;
}

const SHARED_FOR_MS = 15_000;

interface Entry {
  at: number;
  reply: Promise<unknown>;
}

const entries = new Map<string, Entry>();
clearOnChildChange(() => entries.clear());

/** One request for all callers within the time to live; a failure is forgotten at once. */
export function cachedGet<T>(path: string, ttl = SHARED_FOR_MS): Promise<T> {
  const kept = entries.get(path);
  if (kept && Date.now() - kept.at < ttl) return kept.reply as Promise<T>;
  const reply = apiRequest<T>("GET", path);
  const entry = { at: Date.now(), reply };
  entries.set(path, entry);
  reply.catch(() => {
    if (entries.get(path) === entry) entries.delete(path);
  });
  return reply;
}

/** Drops a cached read whose data the child has just changed. */
export function forgetCached(path: string): void {
  entries.delete(path);
}

/** The curriculum, read once per page and child; it also tells the region. */
export function getCatalog(): Promise<CatalogReply> {
  const reply = cachedGet<CatalogReply>("/catalog", Number.POSITIVE_INFINITY);
  const knowRegion = ({ region }: CatalogReply) => {
    setRegion(region);
    return learnWords();
  };
  reply.then(knowRegion).catch(() => {});
  return reply;
}

export const TODAY_PATH = "/kid/today";

export function getToday(): Promise<TodayReply> {
  return cachedGet(TODAY_PATH);
}
