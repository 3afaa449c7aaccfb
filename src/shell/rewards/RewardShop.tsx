import type { CSSProperties } from "react";
import { About } from "../../core/access/Unseen.tsx";
import { apiRequest } from "../../core/api.ts";
import { ActionButton } from "../../core/design/ActionButton.tsx";
import { ProgressBar } from "../../core/design/ProgressBar.tsx";
import { Section } from "../../core/design/Section.tsx";
import { CARD, COLORS, INK, PAPER, RADII, softGround } from "../../core/design/tokens.ts";
import { price, stars } from "./money.ts";
import { GOLD_BUTTON, SHELF } from "./rewardStyles.ts";
import type { RewardProduct } from "./types.ts";
import type { Act } from "./useActions.ts";

interface RewardShopProps {
  products: RewardProduct[];
  points: number;
  act: Act;
}

/** What the child has paid for and not got yet. */
export function WaitingRewards({ products }: { products: RewardProduct[] }) {
  const waiting = products.filter((product) => product.waiting);
  if (waiting.length === 0) return null;
  const names = waiting.map(({ emoji, name, waiting: count = 1 }) =>
    [`${emoji}\u00a0${name}`, ...(count > 1 ? [`× ${count}`] : [])].join(" "),
  );
  return (
    <p style={{ ...CARD, margin: "12px 0 0", padding: "12px 14px", fontSize: 14, lineHeight: 1.5 }}>
      <b>⏳ Waiting for your parent's OK:</b> {names.join(", ")}
    </p>
  );
}

export function RewardShop({ products, points, act }: RewardShopProps) {
  return (
    <Section title="Spend on rewards" id="reward-shop">
      <ul style={SHELF}>
        {products.map((product, i) => (
          <ProductCard
            key={product.id}
            product={product}
            ground={softGround(i)}
            points={points}
            act={act}
          />
        ))}
      </ul>
    </Section>
  );
}

const NEEDS_PARENT = ["voucher", "physical"];

interface ProductCardProps {
  product: RewardProduct;
  ground: string;
  points: number;
  act: Act;
}

function ProductCard({ product, ground, points, act }: ProductCardProps) {
  const { id, emoji, name, supplier, value_gbp, kind, waiting } = product;
  const affordable = points >= product.points;
  const redeem = async () => {
    const body = { productId: id };
    const reply = await apiRequest<{ needsApproval?: boolean }>("POST", "/kid/redeem", body);
    return reply.needsApproval ? "Sent to your parent to approve 👍" : "Redeemed!";
  };
  return (
    <li style={{ ...CARD, display: "flex", flexDirection: "column", padding: 10 }}>
      <div style={{ ...PICTURE, background: ground }}>
        <span aria-hidden="true">{emoji}</span>
        {supplier && <span style={TAG}>{supplier}</span>}
      </div>
      <div style={{ flex: 1, padding: "8px 4px 10px" }}>
        <div style={{ fontSize: 15, fontWeight: 750, lineHeight: 1.3 }}>{name}</div>
        <div style={{ marginTop: 4, fontSize: 13, lineHeight: 1.4, color: INK.muted }}>
          <b style={{ color: INK.warning }}>{stars(product.points)}</b>
          {value_gbp !== undefined && ` · ${price(value_gbp)}`}
          {NEEDS_PARENT.includes(kind) && " · needs parent OK"}
        </div>
        {!!waiting && (
          <div style={{ marginTop: 4, fontSize: 13, fontWeight: 700, color: INK.success }}>
            ⏳ Asked for
          </div>
        )}
      </div>
      {!affordable && (
        <ProgressBar
          label={`Saved for ${name}`}
          part={points}
          total={product.points}
          color={COLORS.warning}
          height={6}
          style={{ marginBottom: 8 }}
        />
      )}
      <ActionButton act={() => act(redeem)} disabled={!affordable} style={GOLD_BUTTON}>
        Redeem
        <About>{name}</About>
      </ActionButton>
    </li>
  );
}

const PICTURE: CSSProperties = {
  display: "flex",
  flexDirection: "column",
  alignItems: "center",
  justifyContent: "center",
  gap: 8,
  height: 96,
  borderRadius: RADII.md,
  fontSize: 42,
  lineHeight: 1,
};

const TAG: CSSProperties = {
  padding: "4px 9px",
  textAlign: "center",
  borderRadius: RADII.pill,
  background: PAPER.paper,
  color: INK.muted,
  fontSize: 11.5,
  fontWeight: 650,
};
