/** What is said where a world can't come: its page tells the same in its own frame. */
export const NOT_HERE = {
  title: "This one has not been opened on this device yet.",
  way: "Open it once with a network, and it will work without one from then on.",
};

/** Whether all of these files are kept, so that what needs them opens without a network. */
export async function areKept(paths: readonly string[]): Promise<boolean> {
  if (!("caches" in globalThis)) return false;
  const kept = await Promise.all(paths.map((path) => caches.match(path, { ignoreSearch: true })));
  return kept.every(Boolean);
}

/** Whether it was the network that failed: each browser has words of its own for that. */
export const isLost = (error: unknown): boolean =>
  error instanceof TypeError && /fetch|load failed|network|import/i.test(error.message);

const LOOK_MS = 4000;

/** Calls so long after the network is back, which not every device tells. Gives what ends the waiting. */
export function whenBack(then: () => void, after = 0): () => void {
  const waiting = new AbortController();
  const { signal } = waiting;
  let soon: ReturnType<typeof setTimeout> | undefined;
  const look = () =>
    // The worker leaves such a request to the network.
    fetch("/", { method: "HEAD", signal }).then(
      () => {
        soon ??= setTimeout(then, after);
      },
      () => {},
    );
  const looking = setInterval(look, LOOK_MS);
  window.addEventListener("online", look, { signal });
  return () => {
    waiting.abort();
    clearInterval(looking);
    clearTimeout(soon);
  };
}
