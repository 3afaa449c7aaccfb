import { apiRequest } from "../../core/api.ts";
import { CARD, COLORS, INK } from "../../core/design/tokens.ts";
import { useBusy } from "../../core/useBusy.ts";
import { BlockHeading } from "./BlockHeading.tsx";
import { practiceContext } from "./plan.ts";
import type { BlockProps, MoreItem } from "./types.ts";

/** Other skills that are worth a go, each with its reason. */
export function MoreForYouShelf({ data, go }: BlockProps<"more">) {
  const [, run] = useBusy();
  const open = (item: MoreItem) =>
    run(async () => {
      const { skillId, kind = "rec", subject } = item;
      const told = apiRequest("POST", "/kid/rec-click", { skillId, kind, subject });
      go("practice", practiceContext(item));
      await told.catch(() => {});
    });
  return (
    <section aria-label="More for you">
      <BlockHeading>More for you</BlockHeading>
      <div
        data-scrolls
        style={{ display: "flex", gap: 10, overflowX: "auto", padding: "10px 2px 12px" }}
      >
        {data.items.map((item, i) => (
          <button
            key={i}
            type="button"
            onClick={() => open(item)}
            style={{
              ...CARD,
              display: "flex",
              flexDirection: "column",
              flexShrink: 0,
              gap: 4,
              width: 168,
              padding: 14,
              color: COLORS.text,
              textAlign: "left",
              cursor: "pointer",
            }}
          >
            <span style={{ fontSize: 14.5, fontWeight: 750 }}>{item.label}</span>
            <span style={{ fontSize: 13, color: INK.muted }}>{item.reason}</span>
          </button>
        ))}
      </div>
    </section>
  );
}
