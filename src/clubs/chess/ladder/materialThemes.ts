import type { MoveCode } from "../rules/chessRules.ts";

/** A position in which exactly one White move wins something. */
export interface MaterialPuzzle {
  /** The 64 cells as one text. */
  board: string;
  solution: MoveCode;
  /** What the move wins, in the pieces' values. */
  gain: number;
  theme: string;
}

interface MaterialTheme {
  tag: string;
  hint: string;
}

const MATERIAL_THEMES = {
  fork: { tag: "🍴 Fork", hint: "one move that attacks two pieces at once" },
  hanging: { tag: "🎯 Free piece", hint: "an undefended piece you can grab" },
  material: { tag: "⚔️ Win material", hint: "a move that wins a piece by force" },
} satisfies Record<string, MaterialTheme>;

export type ThemeId = keyof typeof MATERIAL_THEMES;

export function themeOf(id: string): MaterialTheme {
  return Object.hasOwn(MATERIAL_THEMES, id)
    ? MATERIAL_THEMES[id as ThemeId]
    : MATERIAL_THEMES.material;
}

export function gainWords(gain: number): string {
  if (gain >= 9) return "a queen's worth";
  if (gain >= 5) return "a rook's worth";
  return gain >= 3 ? "a piece" : "a pawn or more";
}
