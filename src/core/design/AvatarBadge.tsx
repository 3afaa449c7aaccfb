export interface CosmeticItem {
  id: string;
  emoji: string;
}

interface AvatarBadgeProps {
  /** Slot ("bg", "cape", "hat", "pet") → id of the item worn there. */
  equipped?: Record<string, string | null | undefined> | null;
  items?: CosmeticItem[] | null;
  size?: number;
}

const LAYER = { position: "absolute", lineHeight: 1 } as const;

/** The child's avatar: what they wear, stacked. */
export function AvatarBadge({ equipped, items, size = 40 }: AvatarBadgeProps) {
  const worn = (slot: string) => {
    const id = equipped?.[slot];
    return id ? items?.find((item) => item.id === id)?.emoji : undefined;
  };
  const ground = worn("bg");
  const hat = worn("hat");
  const pet = worn("pet");
  return (
    <span
      aria-hidden="true"
      style={{
        position: "relative",
        display: "inline-flex",
        alignItems: "center",
        justifyContent: "center",
        flexShrink: 0,
        width: size,
        height: size,
        borderRadius: 12,
        background: ground ? "#eef2ff" : "#f1f5f9",
      }}
    >
      {ground && <span style={{ ...LAYER, fontSize: 0.9 * size, opacity: 0.25 }}>{ground}</span>}
      <span style={{ position: "relative", lineHeight: 1, fontSize: 0.6 * size }}>
        {worn("cape") ?? "🙂"}
      </span>
      {hat && <span style={{ ...LAYER, fontSize: 0.45 * size, top: -0.12 * size }}>{hat}</span>}
      {pet && (
        <span style={{ ...LAYER, fontSize: 0.4 * size, right: -0.06 * size, bottom: -0.06 * size }}>
          {pet}
        </span>
      )}
    </span>
  );
}
