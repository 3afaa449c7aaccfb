/** The stage of a level: one more every three levels, up to 5. */
export function stageForLevel(level?: number): number {
  return Math.min(5, 1 + Math.floor(((level || 1) - 1) / 3));
}

/** The share of right answers that wins a game. */
const passShare = (level: number) => Math.min(0.9, 0.65 + 0.02 * (level - 1));

export function isWon(score: number, max: number, level: number): boolean {
  // 0.69 of 100 must be 69, not one more for a rounding fault.
  return score >= Math.ceil(max * passShare(level) - 1e-9);
}

export function starsFor(score: number, max: number): number {
  if (score >= 0.95 * max) return 3;
  return score >= 0.8 * max ? 2 : 1;
}
