/** With one left of twelve, so many tries find it nine times in ten. */
const TRIES = 30;

/**
 * Makes a question that is not among those asked before; where there is none, the one that was asked longest ago.
 * `asked` names them, the latest last.
 */
export function unasked<T>(
  make: () => T,
  nameOf: (question: T) => string,
  asked: readonly string[],
): T {
  let found = make();
  let place = asked.lastIndexOf(nameOf(found));
  for (let n = 0; n < TRIES && place >= 0; n++) {
    const other = make();
    const at = asked.lastIndexOf(nameOf(other));
    if (at < place) [found, place] = [other, at];
  }
  return found;
}
