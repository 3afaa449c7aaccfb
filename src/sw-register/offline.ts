import { keepDeedsWith } from "../core/progress.ts";
import { isSignedIn } from "../core/session.ts";
import { flushQueue, sendDeed, waitingDeeds } from "./queue.ts";
import { isOnline, recountOffline, setOfflineStatus } from "./status.ts";

const SEND_EVERY_MS = 60_000;
/** A connection that has just come back often carries nothing yet. */
const SETTLED_AFTER_MS = 3000;

/** Has the worker keep this build. Whatever it has already stays as it is. */
async function keepApp(): Promise<void> {
  const registration = await navigator.serviceWorker.register("/sw.js");
  // A release that leaves the worker as it was installs nothing, so every page asks for its build.
  const askToKeepBuild = () => registration.active?.postMessage({ type: "zq-precache" });
  registration.onupdatefound = askToKeepBuild;
  await navigator.serviceWorker.ready;
  askToKeepBuild();
}

/** Without the worker the queue works all the same. */
function tryToKeepApp(): void {
  if (navigator.serviceWorker) keepApp().catch(() => {});
}

/** Sends reviews of cards, which nobody has before signing in. */
function sendCards(): void {
  if (isSignedIn()) import("../core/srs.ts").then((srs) => srs.sendReviews()).catch(() => {});
}

function sendWaiting(): void {
  // Another tab may have sent what this one still counts.
  flushQueue().then(recountOffline);
  // Not on the way of what the screen itself is waiting for.
  if (isOnline()) setTimeout(sendCards, SETTLED_AFTER_MS);
}

let started = false;

/** The once-per-page start of the offline store, queue and worker. */
export function startOffline(): void {
  if (started) return;
  started = true;
  keepDeedsWith(sendDeed, waitingDeeds);
  tryToKeepApp();
  window.addEventListener("online", () => {
    setOfflineStatus({ online: true });
    sendWaiting();
    // A first visit may have lost the network with half of the app on the device.
    setTimeout(tryToKeepApp, SETTLED_AFTER_MS);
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
