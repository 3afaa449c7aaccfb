/** The once-per-page start of the offline store, queue and worker. */
export function startOffline(): void {}

/** Sends what waits, right after a child has signed in. */
export function resumeSync(): void {}
