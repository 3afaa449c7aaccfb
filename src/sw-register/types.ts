import type { LearnCompletion, StudyAttempt } from "../core/progress.ts";

/** One thing that a child did and that the back-end has not confirmed yet. */
export interface QueueItem {
  /** Also the key by which the back-end knows a repeated request. */
  id: string;
  kind: "attempt" | "complete" | "deed";
  /** Where a deed is sent; the other kinds have a place of their own. */
  path?: string;
  /** Id of the child who did it; items of older versions have none. */
  kid?: string;
  /** Where that child lives: another region may have a child with the same id. */
  region?: string;
  /** When it was done: it counts for that day. */
  createdAt: number;
  tries: number;
  /** Not sent before this time, unless the child asks for it. */
  nextAt: number;
  lastError: string | null;
  body: StudyAttempt | LearnCompletion | object;
}

/** One question to practise without a network. */
export interface PackItem {
  id: string;
  n: number;
  /** The name of the child whose pack it is in; older versions had one pack for all. */
  kid?: string;
  question: string;
  answer: string | number;
  type?: string;
  options?: (string | number)[];
  /** The skill's label. */
  skill?: string;
}

export interface PackMeta {
  subject: string | null;
  year: number | null;
  count: number;
}

export interface OfflineStatus {
  online: boolean;
  /**
   * Items that wait for the child who is signed in; with nobody signed in, all items. What is only just
   * being sent does not count.
   */
  queued: number;
  /** How many of them a full device could not keep: they last as long as the page. */
  unkept: number;
  packCount: number;
  syncing: boolean;
  lastSync: number | null;
  lastError: string | null;
  sentThisSession: number;
}
