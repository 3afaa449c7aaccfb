import { COLORS, textInk } from "../../core/design/tokens.ts";
import { clamp } from "../../core/numbers.ts";
import type { MasteryBand, MasterySource, NodeMastery } from "./types.ts";

const MASTERY_BANDS: [band: MasteryBand, from: number][] = [
  ["Strong", 0.85],
  ["Building", 0.6],
  ["Started", 0],
];

export function masteryOf(value: unknown, source: MasterySource): NodeMastery | null {
  if (typeof value !== "number" || !Number.isFinite(value)) return null;
  const v = clamp(value, 0, 1);
  const [band] = MASTERY_BANDS.find(([, from]) => v >= from) as [MasteryBand, number];
  return { v, band, source };
}

export const MASTERY_COLORS: Record<MasteryBand, string> = {
  Strong: COLORS.success,
  Building: COLORS.warning,
  Started: COLORS.teal,
};

export const RULE_COLOR = "#7c3aed";
export const RULE_INK = "#5b21b6";

export function masteryColor(mastery: NodeMastery | null): string {
  return mastery ? MASTERY_COLORS[mastery.band] : COLORS.dim;
}

/** The same colour for words. */
export function masteryInk(mastery: NodeMastery | null): string {
  return textInk(masteryColor(mastery));
}

export function masteryText(mastery: NodeMastery | null): string {
  return mastery ? `${mastery.band} · ${Math.round(mastery.v * 100)}%` : "Not started yet";
}
