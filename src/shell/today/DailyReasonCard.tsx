import { useState } from "react";
import { apiRequest, errorText } from "../../core/api.ts";
import { CARD, GHOST_BUTTON, INK } from "../../core/design/tokens.ts";
import { useBusy } from "../../core/useBusy.ts";
import { chooseDailyReason, type DailyReason } from "./dailyReason.ts";
import type { BlockProps, HomeExtras } from "./types.ts";

interface ReasonText {
  emoji: string;
  title: string;
  line: string;
  /** The word on its button. */
  action?: string;
}

function textOf(reason: DailyReason, { pet, challenge, coop }: HomeExtras): ReasonText {
  switch (reason) {
    case "bonus":
      return {
        emoji: "🎁",
        title: "Daily bonus ready",
        line: "Come back each day for more",
        action: "Claim",
      };
    case "challenge":
      return {
        emoji: challenge?.emoji || "🎯",
        title: challenge?.title ?? "",
        line: challenge?.desc || `${challenge?.progress ?? 0}/${challenge?.target ?? 3}`,
      };
    case "coop":
      return {
        emoji: coop?.emoji || "🍕",
        title: "Family challenge",
        line: `${coop?.done ?? 0}/${coop?.target ?? 3} together`,
      };
    case "pet":
      return {
        emoji: "🐣",
        title: pet?.name || "Your buddy",
        line: `Level ${pet?.level ?? 1}`,
        action: "Feed",
      };
  }
}

/** One small reason to come back tomorrow. */
export function DailyReasonCard({ data, tap, reload }: BlockProps<"daily">) {
  const [busy, run] = useBusy();
  const [said, setSaid] = useState("");
  const [claimed, setClaimed] = useState(false);
  // The claimed bonus stays, with what it gave, until the child comes back to this screen.
  const reason = claimed ? "bonus" : chooseDailyReason(data);
  if (!reason) return null;
  const { emoji, title, line, action } = textOf(reason, data);

  const claim = async () => {
    const { awarded, bonus } = await apiRequest<{ awarded?: number; bonus?: number }>(
      "POST",
      "/kid/daily-bonus",
    );
    setSaid(`+${awarded ?? bonus ?? 0} ⭐ claimed!`);
    setClaimed(true);
    await reload();
  };
  const feed = async () => {
    await apiRequest("POST", "/kid/pet/feed");
    setSaid("Yum! 🍎");
  };
  const act = () =>
    run(() => (reason === "bonus" ? claim() : feed()).catch((e) => setSaid(errorText(e))));

  return (
    <section
      aria-label={title}
      style={{ ...CARD, display: "flex", alignItems: "center", gap: 14, padding: "12px 14px" }}
    >
      <span aria-hidden="true" style={{ fontSize: 30, lineHeight: 1.2 }}>
        {emoji}
      </span>
      <div style={{ flex: 1, minWidth: 0 }}>
        <div style={{ fontSize: 15, fontWeight: 750 }}>{claimed ? "Daily bonus" : title}</div>
        <div role="status" style={{ fontSize: 13.5, color: INK.muted }}>
          {said || line}
        </div>
      </div>
      {action && !claimed && (
        <button
          type="button"
          disabled={busy}
          onClick={act}
          style={{ ...GHOST_BUTTON, minHeight: tap }}
        >
          {action}
        </button>
      )}
    </section>
  );
}
