interface RankStyle {
  emoji: string;
  color: string;
}

const NOVICE: RankStyle = { emoji: "🌱", color: "#64748b" };

const RANK_STYLES = new Map<string, RankStyle>([
  ["Novice", NOVICE],
  ["Cadet", { emoji: "🎒", color: "#0891b2" }],
  ["Hero", { emoji: "🦸", color: "#2563eb" }],
  ["Champion", { emoji: "🏅", color: "#7c3aed" }],
  ["Master", { emoji: "🧙", color: "#b45309" }],
  ["Legendary", { emoji: "🐲", color: "#dc2626" }],
]);

/** The look of a rank; its steps, such as "Hero II", share it. An unknown one looks like Novice. */
export function rankStyle(name: string): RankStyle {
  return RANK_STYLES.get(name.split(" ")[0] as string) ?? NOVICE;
}
