import { CARD, SOFT_INK } from "../../core/design/tokens.ts";
import { statusLook } from "./statusLook.ts";

interface LoggedRowProps {
  title: string;
  detail?: string;
  status: string;
}

/** Something that the child has logged, and what a parent says of it. */
export function LoggedRow({ title, detail, status }: LoggedRowProps) {
  const { color, background } = statusLook(status);
  return (
    <div
      style={{
        ...CARD,
        ...(background && { background }),
        display: "flex",
        alignItems: "center",
        justifyContent: "space-between",
        gap: 12,
        marginBottom: 8,
        padding: "12px 16px",
      }}
    >
      <div translate={false} style={{ minWidth: 0, overflowWrap: "anywhere" }}>
        <div style={{ fontWeight: detail ? 750 : undefined, lineHeight: 1.35 }}>{title}</div>
        {detail && <div style={{ marginTop: 2, color: SOFT_INK, fontSize: 14 }}>{detail}</div>}
      </div>
      <span style={{ color, fontSize: 14, fontWeight: 750 }}>
        {status.charAt(0).toUpperCase() + status.slice(1)}
      </span>
    </div>
  );
}
