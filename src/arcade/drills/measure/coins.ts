import type { CSSProperties } from "react";
import { primaryButton, RADII } from "../../../core/design/tokens.ts";
import { getRegion } from "../../../core/region.ts";

export interface Coin {
  /** In pence, cents or rupees. */
  value: number;
  label: string;
  face: string;
  /** How wide it is, in millimetres. */
  width: number;
  isNote?: true;
}

interface Purse {
  /** What amounts are counted in. */
  unit: string;
  sign: string;
  coins: readonly Coin[];
  text(amount: number): string;
}

const COPPER = "#b06a3a";
const SILVER = "#8a9099";
const GOLD = "#caa53d";

const UK: Purse = {
  unit: "pence",
  sign: "p",
  coins: [
    { value: 1, label: "1p", face: COPPER, width: 20.3 },
    { value: 2, label: "2p", face: COPPER, width: 25.9 },
    { value: 5, label: "5p", face: SILVER, width: 18 },
    { value: 10, label: "10p", face: SILVER, width: 24.5 },
    { value: 20, label: "20p", face: SILVER, width: 21.4 },
    { value: 50, label: "50p", face: SILVER, width: 27.3 },
    { value: 100, label: "£1", face: GOLD, width: 23.4 },
    { value: 200, label: "£2", face: GOLD, width: 28.4 },
  ],
  text: (amount) => (amount >= 100 ? `£${(amount / 100).toFixed(2)}` : `${amount}p`),
};

const PURSES = new Map<string, Purse>([
  [
    "us",
    {
      unit: "cents",
      sign: "¢",
      coins: [
        { value: 1, label: "1¢", face: COPPER, width: 19.1 },
        { value: 5, label: "5¢", face: SILVER, width: 21.2 },
        { value: 10, label: "10¢", face: SILVER, width: 17.9 },
        { value: 25, label: "25¢", face: SILVER, width: 24.3 },
        { value: 50, label: "50¢", face: SILVER, width: 30.6 },
        { value: 100, label: "$1", face: GOLD, width: 26.5 },
      ],
      text: (amount) => (amount >= 100 ? `$${(amount / 100).toFixed(2)}` : `${amount}¢`),
    },
  ],
  [
    "in",
    {
      unit: "rupees",
      sign: "₹",
      coins: [
        { value: 1, label: "₹1", face: SILVER, width: 20 },
        { value: 2, label: "₹2", face: SILVER, width: 23 },
        { value: 5, label: "₹5", face: GOLD, width: 25 },
        { value: 10, label: "₹10", face: GOLD, width: 27 },
        { value: 20, label: "₹20", face: GOLD, width: 27 },
        { value: 50, label: "₹50", face: "#3f9fb5", width: 30, isNote: true },
        { value: 100, label: "₹100", face: "#8a83c0", width: 30, isNote: true },
        { value: 200, label: "₹200", face: "#e0912f", width: 30, isNote: true },
      ],
      text: (amount) => `₹${amount}`,
    },
  ],
]);

/** The money that children hold in their hands where this one lives. */
export const purse = (): Purse => PURSES.get(getRegion()) ?? UK;

/** A coin of this size on the screen. */
export function coinLook({ face, isNote }: Coin, size: number): CSSProperties {
  return {
    ...primaryButton(face),
    width: size,
    height: size,
    padding: 0,
    // White words need a darker ground than most coins have: the rim keeps their colour.
    border: `${Math.round(size / 11)}px solid ${face}`,
    borderRadius: isNote ? RADII.sm : "50%",
    fontWeight: 800,
  };
}

/** "45p" or "£4.95", "45¢", "₹45". */
export const moneyText = (amount: number): string => purse().text(amount);
