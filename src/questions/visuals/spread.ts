interface Label {
  /** Where its middle would stand by itself. */
  at: number;
  size: number;
}

/**
 * Moves labels in a row apart, so that none covers the next: where the middle of each one stands.
 * They stay between the ends as far as there is room for all of them.
 */
export function spread(labels: Label[], start: number, end: number): number[] {
  const places: number[] = [];
  let free = start;
  for (const { at, size } of labels) {
    places.push(Math.max(at, free + size / 2));
    free = places.at(-1)! + size / 2;
  }
  let limit = Math.max(end, start + labels.reduce((sum, { size }) => sum + size, 0));
  for (const [i, { size }] of [...labels.entries()].reverse()) {
    places[i] = Math.min(places[i]!, limit - size / 2);
    limit = places[i]! - size / 2;
  }
  return places;
}
