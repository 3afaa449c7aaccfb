/** A source of numbers from 0 up to, but not including, 1. */
export type Random = () => number;

/** A whole number from a to b, both ends included. */
export function randInt(a: number, b: number, random: Random = Math.random): number {
  return a + Math.floor(random() * (b - a + 1));
}

/** One element of a list that is not empty. */
export function pick<T>(list: readonly T[], random: Random = Math.random): T {
  return list[Math.floor(random() * list.length)] as T;
}

/** The same elements in random order, every order as likely as any other (Fisher–Yates). */
export function shuffled<T>(list: readonly T[], random: Random = Math.random): T[] {
  const copy = [...list];
  for (let i = copy.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1));
    [copy[i], copy[j]] = [copy[j] as T, copy[i] as T];
  }
  return copy;
}

/** Screens know the reordering of a list by this name as well. */
export const shuffle = shuffled;

/** The same numbers for the same seed: scenery and content that must not change between visits. */
export function seededRandom(seed: number): Random {
  let state = seed >>> 0;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}
