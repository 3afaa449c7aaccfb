import type { CSSProperties } from "react";
import { primaryButton } from "../../../core/design/tokens.ts";

export interface Coin {
  /** In pence. */
  value: number;
  label: string;
  face: string;
  /** How wide it is, in millimetres. */
  width: number;
}

const COPPER = "#b06a3a";
const SILVER = "#8a9099";
const GOLD = "#caa53d";

export const UK_COINS: readonly Coin[] = [
  { value: 1, label: "1p", face: COPPER, width: 20.3 },
  { value: 2, label: "2p", face: COPPER, width: 25.9 },
  { value: 5, label: "5p", face: SILVER, width: 18 },
  { value: 10, label: "10p", face: SILVER, width: 24.5 },
  { value: 20, label: "20p", face: SILVER, width: 21.4 },
  { value: 50, label: "50p", face: SILVER, width: 27.3 },
  { value: 100, label: "£1", face: GOLD, width: 23.4 },
  { value: 200, label: "£2", face: GOLD, width: 28.4 },
];

/** A coin of this size on the screen. */
export function coinLook(face: string, size: number): CSSProperties {
  return {
    ...primaryButton(face),
    width: size,
    height: size,
    padding: 0,
    // White words need a darker ground than most coins have: the rim keeps their colour.
    border: `${Math.round(size / 11)}px solid ${face}`,
    borderRadius: "50%",
    fontWeight: 800,
  };
}

/** Pence as "45p" or "£4.95". */
export function moneyText(p: number): string {
  return p >= 100 ? `£${(p / 100).toFixed(2)}` : `${p}p`;
}
