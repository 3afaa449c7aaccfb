import type { CSSProperties, ReactNode } from "react";
import { apiRequest } from "../../core/api.ts";
import { ActionButton } from "../../core/design/ActionButton.tsx";
import { CARD, HAIRLINE, INK, RADII, TYPE_SCALE } from "../../core/design/tokens.ts";
import { price, stars } from "./money.ts";
import { GOLD } from "./rewardStyles.ts";
import type { WalletReply } from "./types.ts";
import type { Act } from "./useActions.ts";

interface BalancesProps {
  wallet: WalletReply;
  act: Act;
  /** Ways to what the points are for. */
  children: ReactNode;
}

/** The child's purses, and what has just arrived in them. */
export function Balances({ wallet, act, children }: BalancesProps) {
  const { points, save_balance, give_balance, coins, allowanceJustPaid } = wallet;
  return (
    <>
      <div style={{ ...GOLD, ...LARGE }}>
        <Balance
          emoji="⭐"
          amount={points}
          name="Spend"
          style={{ flex: "1 1 180px", fontSize: 32 }}
        />
        <div style={{ display: "flex", flex: "1 1 210px", gap: 10 }}>{children}</div>
      </div>
      <div style={{ ...CARD, display: "flex", marginTop: 10, padding: "12px 0" }}>
        <Balance emoji="🏦" amount={save_balance} name="Save" style={SMALL} />
        <Balance emoji="💝" amount={give_balance} name="Give" style={{ ...SMALL, ...PARTED }} />
        <Balance emoji="🪙" amount={coins} name="Coins" style={{ ...SMALL, ...PARTED }} />
      </div>
      <SmallPrint wallet={wallet} act={act} />
      {allowanceJustPaid > 0 && (
        <p style={NEWS}>💰 Your weekly allowance arrived: +{stars(allowanceJustPaid)}!</p>
      )}
      {(save_balance > 0 || wallet.save_interest_pct > 0) && <Savings wallet={wallet} act={act} />}
    </>
  );
}

interface BalanceProps {
  emoji: string;
  amount: number;
  name: string;
  style: CSSProperties;
}

function Balance({ emoji, amount, name, style }: BalanceProps) {
  return (
    <div style={{ ...style, fontWeight: 800, letterSpacing: "-0.02em", lineHeight: 1.2 }}>
      <div style={{ ...TYPE_SCALE.num, whiteSpace: "nowrap" }}>
        {emoji} {(amount ?? 0).toLocaleString()}
      </div>
      <div style={{ marginTop: 3, fontSize: 13, fontWeight: 650, letterSpacing: 0 }}>{name}</div>
    </div>
  );
}

const LARGE: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  alignItems: "center",
  gap: 10,
  padding: "16px 18px",
  borderRadius: RADII.lg,
};
const SMALL: CSSProperties = { flex: "1 1 0", minWidth: 0, fontSize: 18, textAlign: "center" };
const PARTED: CSSProperties = { borderLeft: `1px solid ${HAIRLINE}` };

const NEWS: CSSProperties = {
  margin: "14px 0 0",
  padding: "12px 16px",
  borderRadius: RADII.lg,
  background: "#e8f7ee",
  color: INK.success,
  fontSize: 15,
  fontWeight: 700,
};

function SmallPrint({ wallet, act }: { wallet: WalletReply; act: Act }) {
  const { conversion, rewardUsedGbp = 0, rewardCapGbp = 0, streak_freezes = 0 } = wallet;
  const buyFreeze = async () => {
    await apiRequest("POST", "/kid/streak/freeze");
    return "Streak freeze bought!";
  };
  return (
    <div style={{ ...LINE, margin: "12px 4px 0", fontSize: 13, color: INK.muted }}>
      <span style={{ flex: 1, textWrap: "balance" }}>
        {conversion?.pointsPerGbp ?? 1000} points = {price(1)} · rewards this month{" "}
        {price(rewardUsedGbp, 2)} of {price(rewardCapGbp)} · 🔥 freezes {streak_freezes}
      </span>
      <ActionButton act={() => act(buyFreeze)} style={NARROW}>
        <span>
          Buy freeze <span style={{ whiteSpace: "nowrap" }}>(30🪙)</span>
        </span>
      </ActionButton>
    </div>
  );
}

function Savings({ wallet, act }: { wallet: WalletReply; act: Act }) {
  const { save_balance, save_interest_pct, interestJustPaid } = wallet;
  const withdraw = async () => {
    const body = { all: true };
    const { moved } = await apiRequest<{ moved: number }>("POST", "/kid/save/withdraw", body);
    return `Moved ${stars(moved)} from Save to Spend`;
  };
  return (
    <div style={{ ...CARD, ...LINE, marginTop: 12, padding: "12px 14px", fontSize: 14 }}>
      <span style={{ flex: 1 }}>
        <b>🏦 {(save_balance ?? 0).toLocaleString()} saved</b>
        {save_interest_pct > 0 && ` · earns +${save_interest_pct}%/week`}
        {interestJustPaid > 0 && ` · +${interestJustPaid.toLocaleString()} interest just paid! 🎉`}
      </span>
      {save_balance > 0 && (
        <ActionButton act={() => act(withdraw)} style={NARROW}>
          Move all to Spend →
        </ActionButton>
      )}
    </div>
  );
}

const LINE: CSSProperties = { display: "flex", alignItems: "center", gap: 12, lineHeight: 1.5 };

/** Leaves room for the words beside it. */
const NARROW: CSSProperties = { maxWidth: "40%", padding: "6px 12px", fontSize: 13.5 };
