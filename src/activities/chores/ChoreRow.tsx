import { About } from "../../core/access/Unseen.tsx";
import { CARD, COLORS, SOFT_INK, touchPrimaryButton } from "../../core/design/tokens.ts";
import { statusLook } from "../parts/statusLook.ts";
import type { ChoreItem } from "./types.ts";

interface ChoreRowProps {
  chore: ChoreItem;
  /** What is on its way: the photo, or the chore itself. */
  sending: "photo" | boolean;
  onDone: () => void;
}

export function ChoreRow({ chore, sending, onDone }: ChoreRowProps) {
  const { name, points, photo_required, approval_required, pending, done_today } = chore;
  const { color, background } = statusLook(pending ? "pending" : done_today ? "approved" : "");
  return (
    <div
      style={{
        ...CARD,
        ...(background && { background }),
        display: "flex",
        flexWrap: "wrap",
        alignItems: "center",
        justifyContent: "flex-end",
        gap: "8px 12px",
        marginBottom: 10,
        padding: "12px 16px",
      }}
    >
      {/* With big text the button goes below the name. */}
      <div style={{ flex: "1 1 8em", minWidth: 0 }}>
        <div style={{ fontSize: 16, fontWeight: 750, lineHeight: 1.35, overflowWrap: "anywhere" }}>
          {name}
        </div>
        <div style={{ marginTop: 2, color: SOFT_INK, fontSize: 14 }}>
          {`+${points}⭐${photo_required ? " · 📷 photo" : ""}${approval_required ? " · needs OK" : ""}`}
        </div>
      </div>
      {pending || done_today ? (
        <span style={{ color, lineHeight: "44px", fontWeight: 750 }}>
          {pending ? "Pending…" : "Done today ✓"}
        </span>
      ) : (
        <button
          type="button"
          aria-busy={!!sending}
          onClick={onDone}
          style={{ ...touchPrimaryButton(COLORS.success), opacity: sending ? 0.6 : 1 }}
        >
          {sending === "photo" ? "⏳ Sending photo…" : "Done ✓"}
          <About>{name}</About>
        </button>
      )}
    </div>
  );
}
