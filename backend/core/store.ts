import { existsSync, readFileSync, renameSync } from "node:fs";
import type { RegionId } from "../../src/core/region.ts";
import { type Entry, type KeptReply, openDatabase, type RecordFile } from "./database.ts";
import { idOf, type Place } from "./tables.ts";

export interface Child {
  id: string;
  /** What the child types to sign in. */
  kidId: string;
  name: string;
  yearGroup: number;
  /** Children with the same one live together; who has none lives alone. */
  family?: string;
  /** Where the child's clocks stand, as the device said, and since when; before that, UTC. */
  clock?: { timeZone: string; since: number };
  pin: { salt: string; hash: string };
  /** Every family of operations keeps its records here, under a name of its own. */
  data: Record<string, unknown>;
}

export interface Session {
  /** Id of the child. */
  kid: string;
  /** When it was last used, to the hour. */
  usedAt: number;
}

interface RegionState {
  children: Record<string, Child>;
  /** By the hash of their token. */
  sessions: Record<string, Session>;
  /** Records that belong to no child, such as gifts. */
  shared: Record<string, unknown>;
}

type Regions = Partial<Record<RegionId, RegionState>>;

/** All that the back-end remembers, in memory and in one file. */
export interface Store {
  region(id: RegionId): RegionState;
  /** What was replied to requests, by a number of theirs. There are too many to have them in memory. */
  replyTo(request: bigint): string | undefined;
  keepReply(request: bigint, reply: KeptReply): void;
  /**
   * Puts all that has changed on disk, where it outlives the process. When that fails, the next
   * call tries again.
   */
  commit(): void;
}

/** Stands for what a child or a region is besides its records. */
const ITSELF = "";

/** The names of what was given out since the last commit: all of it may have been changed. */
const givenOut = new WeakMap<object, Set<string>>();

/** To be called by whoever gives out something of the store that is then changed in place. */
export function giveOut(owner: Child | RegionState, name = ITSELF): void {
  const names = givenOut.get(owner);
  if (names) names.add(name);
  else givenOut.set(owner, new Set([name]));
}

/** Reads the file in which older versions kept everything. */
function readOldStore(file: string): Regions {
  let regions: Regions;
  try {
    regions = JSON.parse(readFileSync(file, "utf8")).regions;
  } catch (error) {
    console.error(`The old store could not be read; it was kept beside ${file}`, error);
    return {};
  }
  for (const region of Object.values(regions)) {
    giveOut(region);
    for (const name of Object.keys(region.shared)) giveOut(region, name);
    for (const child of Object.values(region.children)) {
      giveOut(child);
      for (const name of Object.keys(child.data)) giveOut(child, name);
    }
  }
  return regions;
}

const newRegion = (): RegionState => ({ children: {}, sessions: {}, shared: {} });

/** What a child's new records begin with, by their names. */
const beginnings = new Map<string, (child: Child) => unknown>();

/** A record that has lost fields gets those of a new one. */
function completed(value: unknown, beginning: unknown): unknown {
  const hasFields = value?.constructor === Object && beginning?.constructor === Object;
  return hasFields ? { ...beginning, ...value } : value;
}

function regionsFrom({ entries, incomplete, setAside }: RecordFile): Regions {
  const regions: Regions = {};
  const stateOf = (id: string) => (regions[id as RegionId] ??= newRegion());
  const isChild = ({ owner, name }: Place) => owner !== "" && name === ITSELF;
  const hasLost = new Set(incomplete.map(idOf));
  for (const [place, value] of entries) {
    if (isChild(place)) {
      stateOf(place.region).children[place.owner] = { ...(value as Omit<Child, "data">), data: {} };
    }
  }
  for (const [place, value] of entries) {
    const { region, owner, name } = place;
    const state = stateOf(region);
    if (isChild(place)) continue;
    if (owner) {
      const child = state.children[owner];
      if (!child) setAside(place, "Its child is missing");
      else if (hasLost.has(idOf(place))) {
        child.data[name] = completed(value, beginnings.get(name)?.(child));
        giveOut(child, name);
      } else child.data[name] = value;
    } else if (name === ITSELF) state.sessions = value as RegionState["sessions"];
    else state.shared[name] = value;
  }
  return regions;
}

/** What was given out since the last commit, as it is now. */
function changesIn(regions: Regions): Entry[] {
  return Object.entries(regions).flatMap(([region, state]) => {
    const own = [...(givenOut.get(state) ?? [])].map((name): Entry => {
      const value = name === ITSELF ? state.sessions : state.shared[name];
      return [{ region, owner: "", name }, value];
    });
    const ofChildren = Object.values(state.children).flatMap((child) =>
      [...(givenOut.get(child) ?? [])].map((name): Entry => {
        const { data, ...itself } = child;
        return [{ region, owner: child.id, name }, name === ITSELF ? itself : data[name]];
      }),
    );
    return [...own, ...ofChildren];
  });
}

function forgetChanges(regions: Regions): void {
  for (const state of Object.values(regions)) {
    givenOut.delete(state);
    for (const child of Object.values(state.children)) givenOut.delete(child);
  }
}

/** Opens the store; without a file everything stays in memory. */
export function openStore(file: string | null): Store {
  const database = file === null ? null : openDatabase(file);
  let regions = database ? regionsFrom(database) : {};
  /** Those that are not in the file yet. */
  const replies = new Map<bigint, KeptReply>();

  const store: Store = {
    region(id) {
      regions[id] ??= newRegion();
      return regions[id];
    },
    replyTo: (request) => replies.get(request)?.text ?? database?.replyTo(request),
    keepReply: (request, reply) => void replies.set(request, reply),
    commit() {
      database?.write(changesIn(regions), replies);
      if (database) replies.clear();
      forgetChanges(regions);
    },
  };

  const old = file?.replace(/(\.\w+)?$/, ".json");
  if (old && existsSync(old)) {
    if (database?.entries.length === 0) {
      regions = readOldStore(old);
      store.commit();
    }
    // Whoever deletes the new file to start afresh must not get the old records back.
    renameSync(old, `${old}.taken-over`);
  }
  return store;
}

/**
 * Drops the oldest entries of a list that has grown too long, many at once: all that move up are
 * written anew.
 */
export function keepLast(list: unknown[], most: number): void {
  if (list.length >= 2 * most) list.splice(0, list.length - most);
}

/**
 * A child's records of one kind. Declared once, beside the rules that own them; what it gives is
 * changed in place.
 */
export function childRecords<T>(name: string, initial: (child: Child) => T): (child: Child) => T {
  beginnings.set(name, initial);
  return (child) => {
    child.data[name] ??= initial(child);
    giveOut(child, name);
    return child.data[name] as T;
  };
}

/** The same for records that a region's children share. */
export function sharedRecords<T>(
  name: string,
  initial: () => T,
): (call: { store: Store; region: RegionId }) => T {
  return ({ store, region }) => {
    const state = store.region(region);
    state.shared[name] ??= initial();
    giveOut(state, name);
    return state.shared[name] as T;
  };
}
