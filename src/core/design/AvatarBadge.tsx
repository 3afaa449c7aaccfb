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

/** Where hats sit, in parts of the badge; headphones are behind the cheeks, and a medal hangs below the chin. */
const ON_TOP = { high: 0.45, top: -0.12, isBehind: false };
const ELSEWHERE = new Map([
  ["🎧", { high: 0.8, top: 0.02, isBehind: true }],
  ["🏅", { high: 0.36, top: 0.66, isBehind: false }],
]);

/** The child's avatar: what they wear, stacked. */
export function AvatarBadge({ equipped, items, size = 40 }: AvatarBadgeProps) {
  const worn = (slot: string) => {
    const id = equipped?.[slot];
    return id ? items?.find((item) => item.id === id)?.emoji : undefined;
  };
  const ground = worn("bg");
  const hat = worn("hat");
  const pet = worn("pet");
  const { high, top, isBehind } = ELSEWHERE.get(hat ?? "") ?? ON_TOP;
  const shownHat = hat && (
    <span style={{ ...LAYER, fontSize: high * size, top: top * size }}>{hat}</span>
  );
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
      {isBehind && shownHat}
      <span style={{ position: "relative", lineHeight: 1, fontSize: 0.6 * size }}>
        {worn("cape") ?? "🙂"}
      </span>
      {!isBehind && shownHat}
      {pet && (
        <span style={{ ...LAYER, fontSize: 0.4 * size, right: -0.06 * size, bottom: -0.06 * size }}>
          {pet}
        </span>
      )}
    </span>
  );
}
