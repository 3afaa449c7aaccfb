import type { CSSProperties } from "react";
import { Heading } from "../../core/design/Heading.tsx";
import { COLORS, GHOST_BUTTON, INK, touchPrimaryButton } from "../../core/design/tokens.ts";
import { ConfirmBuyButton } from "./ConfirmBuyButton.tsx";
import type { ArsenalState, ForgeStyle, StyleKind } from "./types.ts";

const SECTIONS: [StyleKind, string][] = [
  ["skin", "🦸 Hero skins"],
  ["trail", "💫 Strike trails"],
  ["flair", "🎆 Victory flair"],
];

/** A trail shows its colours. */
function StyleName({ style }: { style: ForgeStyle }) {
  const { label } = style;
  if (style.kind !== "trail")
    return <>{style.kind === "skin" ? `${style.value} ${label}` : label}</>;
  return (
    <>
      <span aria-hidden="true" style={{ marginRight: 7, whiteSpace: "nowrap" }}>
        {style.value.map((colour) => (
          <span key={colour} style={{ ...DOT, background: colour }} />
        ))}
      </span>
      {label}
    </>
  );
}

interface StyleShelfProps {
  arsenal: ArsenalState;
  buy: (path: string, body: object) => void;
  wear: (kind: StyleKind, id: string | null) => void;
}

export function StyleShelf({ arsenal, buy, wear }: StyleShelfProps) {
  const { points, cosmeticCatalog, cosmetics } = arsenal;
  const { owned, equipped } = cosmetics;
  return (
    <>
      <p style={{ margin: "0 0 14px", lineHeight: 1.5 }}>
        Make every honing game YOURS — skins change your hero, trails recolour your strikes, flair
        upgrades your victory ceremony. Auto-equips when you buy; tap an owned style to wear it.
      </p>
      {SECTIONS.map(([kind, heading]) => (
        <section key={kind}>
          <Heading color={INK.teal}>{heading}</Heading>
          <div style={ROW}>
            {Object.entries(cosmeticCatalog)
              .filter(([, style]) => style.kind === kind)
              .map(([id, style]) => {
                const isWorn = equipped[kind] === id;
                if (owned.includes(id)) {
                  return (
                    <button
                      key={id}
                      type="button"
                      aria-pressed={isWorn}
                      onClick={() => wear(kind, isWorn ? null : id)}
                      style={isWorn ? touchPrimaryButton(COLORS.success) : GHOST_BUTTON}
                    >
                      <span>
                        <StyleName style={style} />
                        {isWorn && " ✓"}
                      </span>
                    </button>
                  );
                }
                return (
                  <ConfirmBuyButton
                    key={id}
                    label={<StyleName style={style} />}
                    cost={style.cost}
                    disabled={points < style.cost}
                    onBuy={() => buy("/arsenal/cosmetic", { id })}
                  />
                );
              })}
          </div>
        </section>
      ))}
    </>
  );
}

const ROW: CSSProperties = { display: "flex", flexWrap: "wrap", gap: 10 };

const DOT: CSSProperties = {
  display: "inline-block",
  width: 12,
  height: 12,
  marginRight: -3,
  borderRadius: 6,
  border: "1.5px solid #ffffff",
  verticalAlign: "-1px",
};
