import { COLORS, GHOST_BUTTON, HAIRLINE, INK } from "../core/design/tokens.ts";
import { isSignedIn } from "../core/session.ts";
import { flushQueue } from "./queue.ts";
import { useOfflineStatus } from "./status.ts";
import type { OfflineStatus } from "./types.ts";
import { answers, timeAgo } from "./words.ts";

function bannerText(status: OfflineStatus, signedIn: boolean) {
  const { online, queued, unkept, syncing, lastError } = status;
  if (!online && unkept > 0) {
    return `You're offline, and this device is full. Keep Glowbits open, or ${answers(unkept)} will be lost.`;
  }
  if (!online && queued > 0) {
    return `You're offline — ${answers(queued)} saved on this device. They'll send themselves when you're back.`;
  }
  if (!online) {
    return "You're offline. You can still practise — everything you do is saved and sent later.";
  }
  if (syncing) return `Sending your work… ${queued} left`;
  const waiting = `${answers(queued)} waiting to send`;
  if (!signedIn || lastError === "auth") return `${waiting} (log in to finish sending).`;
  return lastError ? `${waiting} (retrying).` : `${waiting}.`;
}

/** Tells at the top of every page what the network does to the child's work. */
export function OfflineBanner() {
  const status = useOfflineStatus();
  const { online, queued, syncing, lastSync } = status;
  if (online && queued === 0 && !syncing) return null;
  const signedIn = isSignedIn();
  const dot = !online ? COLORS.warning : syncing ? COLORS.primary : COLORS.success;
  return (
    <div
      role="status"
      aria-live="polite"
      style={{
        display: "flex",
        alignItems: "center",
        gap: 10,
        padding: "8px 16px",
        fontSize: 13.5,
        lineHeight: 1.4,
        background: COLORS.surfaceHi,
        borderBottom: `1px solid ${HAIRLINE}`,
      }}
    >
      <span
        aria-hidden="true"
        style={{ flexShrink: 0, width: 10, height: 10, borderRadius: 5, background: dot }}
      />
      <span style={{ flex: 1, minWidth: 0 }}>{bannerText(status, signedIn)}</span>
      {online && queued > 0 && !syncing && signedIn && (
        <button
          type="button"
          onClick={() => flushQueue({ force: true })}
          style={{ ...GHOST_BUTTON, flexShrink: 0, minHeight: 44 }}
        >
          Send now
        </button>
      )}
      {lastSync && queued === 0 && (
        <span style={{ flexShrink: 0, color: INK.muted }}>synced {timeAgo(lastSync)}</span>
      )}
    </div>
  );
}
