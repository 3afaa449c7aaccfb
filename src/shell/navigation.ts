import { addStep, nameStep, stepBack } from "../core/backStep.ts";
import type { NavEntry, ScreenContext } from "../core/screens.ts";
import { isSignedIn } from "../core/session.ts";
import { readJson, writeJson } from "../core/storage.ts";

/** Tells the back-end where a child goes. */
export interface ViewEvent {
  event: `view:${string}`;
  detail: { subject: string } | null;
}

const NAV_KEY = "hub_nav";
const KEPT_ENTRIES = 40;
const HOME: NavEntry = { screen: "home", ctx: null };

/** The screens that the child went through, newest last. */
let stack: NavEntry[] = [];

function store(entries: NavEntry[]): void {
  writeJson("session", NAV_KEY, entries);
}

export function pushNav(screen: string, ctx?: ScreenContext | null): void {
  const entry = { screen, ctx: ctx ?? null };
  const top = stack.at(-1);
  if (top && JSON.stringify(top) === JSON.stringify(entry)) return;
  stack.push(entry);
  try {
    addStep({ i: stack.length - 1, screen });
    store(stack.slice(-KEPT_ENTRIES));
  } catch {
    // The browser limits how often a page may add to its history; the way back stays in memory.
  }
}

export function resetNav(screen: string, ctx?: ScreenContext | null): void {
  stack = [{ screen, ctx: ctx ?? null }];
  try {
    nameStep({ i: 0, screen });
    store(stack);
  } catch {
    // As above.
  }
}

/**
 * Follows the browser's back button. Without a session it stays on the sign-in screen. Returns the
 * function that ends it.
 */
export function watchHistory(show: (entry: NavEntry) => void): () => void {
  const stored = readJson<NavEntry[]>("session", NAV_KEY);
  stack = Array.isArray(stored) && stored.length > 0 ? stored : [HOME];
  const goBack = ({ state }: PopStateEvent) => {
    if (!isSignedIn() || stepBack(state)) return;
    stack.pop();
    store(stack);
    show(stack.at(-1) ?? HOME);
  };
  window.addEventListener("popstate", goBack);
  return () => window.removeEventListener("popstate", goBack);
}
