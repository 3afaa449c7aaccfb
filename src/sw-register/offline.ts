import { sendReviews } from "../core/srs.ts";
import { flushQueue } from "./queue.ts";
import { isOnline, recountOffline, setOfflineStatus } from "./status.ts";

const SEND_EVERY_MS = 60_000;

async function startWorker(): Promise<void> {
  const registration = await navigator.serviceWorker.register("/sw.js");
  // A release that leaves the worker as it was installs nothing, so every page asks for its build.
  const askToKeepBuild = () => registration.active?.postMessage({ type: "zq-precache" });
  registration.addEventListener("updatefound", askToKeepBuild);
  await navigator.serviceWorker.ready;
  askToKeepBuild();
}

function sendWaiting(): void {
  if (!isOnline()) return;
  flushQueue();
  sendReviews();
}

let started = false;

/** The once-per-page start of the offline store, queue and worker. */
export function startOffline(): void {
  if (started) return;
  started = true;
  // Without the worker the queue works all the same.
  if (navigator.serviceWorker) startWorker().catch(() => {});
  window.addEventListener("online", () => {
    setOfflineStatus({ online: true });
    sendWaiting();
  });
  window.addEventListener("offline", () => setOfflineStatus({ online: false }));
  document.addEventListener("visibilitychange", () => {
    if (!document.hidden) sendWaiting();
  });
  setInterval(sendWaiting, SEND_EVERY_MS);
  recountOffline().then(sendWaiting);
}

/** Sends what waits, right after a child has signed in. */
export function resumeSync(): void {
  setOfflineStatus({ online: isOnline() });
  sendWaiting();
}
