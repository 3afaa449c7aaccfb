import { type CSSProperties, useState } from "react";
import { About } from "../../core/access/Unseen.tsx";
import { apiRequest } from "../../core/api.ts";
import { ActionButton } from "../../core/design/ActionButton.tsx";
import { AvatarBadge } from "../../core/design/AvatarBadge.tsx";
import { Section } from "../../core/design/Section.tsx";
import {
  CARD,
  COLORS,
  HAIRLINE,
  INK,
  primaryButton,
  TYPE_SCALE,
} from "../../core/design/tokens.ts";
import type { AvatarItem, AvatarState } from "./types.ts";
import type { Act } from "./useActions.ts";

/** The places on the avatar, in the order of their rails. */
const SLOTS = new Map([
  ["cape", "Outfits"],
  ["hat", "Hats"],
  ["pet", "Pets"],
  ["bg", "Backgrounds"],
]);

/** Ids of the items: first what the child is wearing, then what they own. */
function nearestFirst({ equipped, items, owned }: AvatarState): string[] {
  const distance = ({ id, slot }: AvatarItem) => {
    if (!owned.includes(id)) return 2;
    return equipped[slot] === id ? 0 : 1;
  };
  return [...items].sort((a, b) => distance(a) - distance(b)).map(({ id }) => id);
}

export function AvatarShop({ avatar, act }: { avatar: AvatarState; act: Act }) {
  const { equipped, items } = avatar;
  // As it was on opening: what is put on must not jump away from under the finger.
  const [order] = useState(() => nearestFirst(avatar));
  const slots = new Set([...SLOTS.keys(), ...items.map(({ slot }) => slot)]);
  return (
    <Section title="My avatar" id="avatar-shop">
      <div style={{ display: "flex", alignItems: "center", gap: 18, margin: "18px 6px 6px" }}>
        <AvatarBadge equipped={equipped} items={items} size={56} />
        <p style={{ flex: 1, margin: 0, fontSize: 14, lineHeight: 1.5, color: INK.muted }}>
          Buy cosmetics with coins, then tap <b>Wear</b> to put them on. Your avatar shows on your
          home screen.
        </p>
      </div>
      {[...slots].map((slot) => {
        const name = SLOTS.get(slot) ?? slot;
        return (
          <div key={slot}>
            <div role="heading" aria-level={3} style={RAIL_NAME}>
              {name}
            </div>
            {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it, even when nothing in it can be pressed */}
            <ul data-scrolls tabIndex={0} aria-label={name} style={RAIL}>
              {items
                .filter((item) => item.slot === slot)
                .sort((a, b) => order.indexOf(a.id) - order.indexOf(b.id))
                .map((item) => (
                  <ItemCard key={item.id} item={item} avatar={avatar} act={act} />
                ))}
            </ul>
          </div>
        );
      })}
    </Section>
  );
}

const RAIL_NAME: CSSProperties = {
  ...TYPE_SCALE.eyebrow,
  margin: "16px 2px 0",
  fontSize: 12,
  color: INK.muted,
};

const RAIL: CSSProperties = {
  display: "flex",
  gap: 10,
  margin: 0,
  padding: "8px 2px 12px",
  overflowX: "auto",
  listStyle: "none",
};

interface ItemCardProps {
  item: AvatarItem;
  avatar: AvatarState;
  act: Act;
}

function ItemCard({ item, avatar, act }: ItemCardProps) {
  const { id, slot, emoji, name, coins } = item;
  const isOwned = avatar.owned.includes(id);
  const isWorn = isOwned && avatar.equipped[slot] === id;
  const send = (path: string, body: object) =>
    act(async () => (await apiRequest<{ msg?: string }>("POST", path, body)).msg);
  return (
    <li style={{ ...ITEM, border: `2px solid ${isWorn ? COLORS.success : HAIRLINE}` }}>
      <span aria-hidden="true" style={{ fontSize: 36, lineHeight: 1.2 }}>
        {emoji}
      </span>
      <span style={{ flex: 1, fontSize: 13, fontWeight: 650, lineHeight: 1.3 }}>{name}</span>
      {isWorn ? (
        <ActionButton act={() => send("/kid/avatar/equip", { slot })} style={FULL}>
          Take off
          <About>{name}</About>
        </ActionButton>
      ) : isOwned ? (
        <ActionButton
          act={() => send("/kid/avatar/equip", { itemId: id })}
          style={{ ...primaryButton(COLORS.success), ...FULL }}
        >
          Wear
          <About>{name}</About>
        </ActionButton>
      ) : (
        <ActionButton
          act={() => send("/kid/avatar/buy", { itemId: id })}
          disabled={avatar.coins < coins}
          style={FULL}
        >
          {coins}🪙<About>{name}</About>
        </ActionButton>
      )}
    </li>
  );
}

const ITEM: CSSProperties = {
  ...CARD,
  display: "flex",
  flexDirection: "column",
  flexShrink: 0,
  alignItems: "center",
  gap: 6,
  // The next one peeks in, so that a child sees that the rail goes on.
  width: 96,
  padding: "10px 7px 7px",
  textAlign: "center",
};

const FULL: CSSProperties = { width: "100%", padding: "0 4px" };
