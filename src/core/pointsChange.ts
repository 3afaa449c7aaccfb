const listeners = new Set<() => void>();

/** Says that the child has earned or spent points. */
export function tellPointsChange(): void {
  for (const listener of listeners) listener();
}

/** Calls back whenever the child's points have changed here. Returns how to stop it. */
export function onPointsChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
