import { useEffect, useState } from "react";
import { Dialog } from "../../core/access/Dialog.tsx";
import { useEscape } from "../../core/access/focus.ts";
import {
  GHOST_BUTTON,
  PAPER,
  RADII,
  TYPE_SCALE,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { SESSION_END_EVENT, type SessionEndDetail } from "../../core/progress.ts";
import type { Go } from "../../core/screens.ts";
import { GOLD } from "../rewards/rewardStyles.ts";

const stayOpen = () => {};

/** Tells what a finished activity has earned, whatever screen it was on. */
export function SessionCompleteDialog({ go }: { go: Go }) {
  const [ended, setEnded] = useState<Partial<SessionEndDetail> | null>(null);

  useEffect(() => {
    const show = (event: Event) => setEnded((event as CustomEvent).detail ?? {});
    window.addEventListener(SESSION_END_EVENT, show);
    return () => window.removeEventListener(SESSION_END_EVENT, show);
  }, []);

  // Only its buttons close it; without this, Escape would close the layer under it instead.
  useEscape(useEffect, stayOpen, ended !== null);

  if (!ended) return null;
  const { points = 0, headline, toNext = 0, rewardName } = ended;
  return (
    <Dialog
      label="Session complete"
      style={{
        width: "100%",
        maxWidth: 400,
        borderRadius: RADII.xl,
        background: PAPER.paper,
        textAlign: "center",
      }}
    >
      <div style={{ ...GOLD, padding: "26px 22px", boxShadow: "none" }}>
        <div aria-hidden="true" style={{ fontSize: 50, lineHeight: 1.2 }}>
          🎉
        </div>
        {points > 0 && <div style={{ ...TYPE_SCALE.display, marginTop: 4 }}>{`+${points} ⭐`}</div>}
        <div style={{ ...TYPE_SCALE.heading, marginTop: 6, overflowWrap: "anywhere" }}>
          {headline || "Nice work!"}
        </div>
        {toNext > 0 && (
          <div style={{ marginTop: 6, fontSize: 14 }}>
            {`${toNext.toLocaleString()} ⭐ to ${rewardName || "your next reward"}`}
          </div>
        )}
      </div>
      <div style={{ display: "flex", gap: 10, padding: 16 }}>
        <button
          type="button"
          onClick={() => {
            setEnded(null);
            go("rewardshub");
          }}
          style={{ ...GHOST_BUTTON, flex: 1, minHeight: 46 }}
        >
          Spend points
        </button>
        <button
          type="button"
          onClick={() => setEnded(null)}
          style={{ ...touchPrimaryButton(), flex: 1, minHeight: 46 }}
        >
          Done
        </button>
      </div>
    </Dialog>
  );
}
