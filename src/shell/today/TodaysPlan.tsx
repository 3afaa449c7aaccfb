import { type CSSProperties, useState } from "react";
import { About } from "../../core/access/Unseen.tsx";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  HAIRLINE,
  HAIRLINE_STRONG,
  INK,
} from "../../core/design/tokens.ts";
import type { Go } from "../../core/screens.ts";
import { BlockHeading } from "./BlockHeading.tsx";
import { itemKey, planTarget } from "./plan.ts";
import type { BlockProps, PlanItem } from "./types.ts";
import { type TickOff, useTickOff } from "./useTickOff.ts";

/** What grown-ups set for today, and what is worth practising besides. */
export function TodaysPlan({ data, go, tap, reload }: BlockProps<"assigned">) {
  const { items, total, more = [] } = data;
  const [all, setAll] = useState(false);
  const work = useTickOff(reload);
  const isMore = more.length > 0 ? !all : total > items.length + 1;
  const seeAll = () => (more.length > 0 ? setAll(true) : go("lessons"));
  return (
    <section aria-label="Today's plan">
      <div
        style={{
          display: "flex",
          alignItems: "center",
          justifyContent: "space-between",
          minHeight: 44,
        }}
      >
        <BlockHeading>Today's plan</BlockHeading>
        {isMore && (
          <button type="button" onClick={seeAll} style={SEE_ALL}>
            See all {more.length > 0 ? items.length + more.length : total} →
          </button>
        )}
      </div>
      <ul style={{ ...CARD, listStyle: "none", margin: 0, padding: "0 14px" }}>
        {(all ? [...items, ...more] : items).map((item, i) => (
          <li key={itemKey(item)} style={i > 0 ? { borderTop: `1px solid ${HAIRLINE}` } : {}}>
            <PlanRow item={item} go={go} tap={tap} work={work} />
          </li>
        ))}
      </ul>
    </section>
  );
}

function progressOf({ reason, required, correctSoFar = 0, star, screen }: PlanItem): string {
  if (!star || !required || screen === "lesson") return reason;
  return `${reason} · ${correctSoFar}/${required} correct`;
}

interface PlanRowProps {
  item: PlanItem;
  go: Go;
  tap: number;
  work: TickOff;
}

function PlanRow({ item, go, tap, work }: PlanRowProps) {
  const { homeworkId } = item;
  const error = work.errorOf(item);
  const { screen, ctx } = planTarget(item);
  return (
    <div style={{ display: "flex", alignItems: "center", gap: 10 }}>
      <button type="button" onClick={() => go(screen, ctx)} style={{ ...ROW, minHeight: tap }}>
        <span aria-hidden="true" style={CIRCLE} />
        <span style={{ flex: 1, minWidth: 0, overflowWrap: "anywhere" }}>
          <span style={{ display: "block", fontSize: 15, fontWeight: 700 }}>
            {item.star && "⭐ "}
            {item.label}
          </span>
          <span
            role={error ? "alert" : undefined}
            style={{ fontSize: 13, color: error ? INK.danger : INK.muted }}
          >
            {error || progressOf(item)}
          </span>
        </span>
        {!item.star && (
          <span aria-hidden="true" style={{ fontSize: 20, color: INK.dim }}>
            ›
          </span>
        )}
      </button>
      {item.star && item.canComplete && homeworkId && (
        <button type="button" onClick={() => work.tickOff(homeworkId)} style={DONE}>
          {work.isBusy(item) ? "…" : "Done"}
          <About>{item.label}</About>
        </button>
      )}
    </div>
  );
}

const SEE_ALL: CSSProperties = {
  minHeight: 44,
  padding: "0 4px",
  border: "none",
  background: "none",
  color: INK.primary,
  fontSize: 14,
  fontWeight: 700,
  cursor: "pointer",
};

const ROW: CSSProperties = {
  display: "flex",
  flex: 1,
  alignItems: "center",
  gap: 12,
  minWidth: 0,
  padding: "10px 0",
  border: "none",
  background: "none",
  color: COLORS.text,
  textAlign: "left",
  cursor: "pointer",
};

const CIRCLE: CSSProperties = {
  flexShrink: 0,
  width: 20,
  height: 20,
  border: `2px solid ${HAIRLINE_STRONG}`,
  borderRadius: "50%",
};

const DONE: CSSProperties = { ...GHOST_BUTTON, minWidth: 64, padding: "0 14px" };
