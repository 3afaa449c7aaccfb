const SECOND = 1000;

/** Where something is sent. What had to wait says how long ago it was done: it counts for that day. */
export function lateAddress(path: string, doneAt: number, now = Date.now()): string {
  const ago = now - doneAt;
  return ago < SECOND ? path : `${path}?ago=${ago}`;
}
