import { TABLE_NUMBERS } from "./facts.ts";

export type FactMode = "menu" | "play" | "versus" | "sprint" | "board" | "mtc" | "progress";

export interface MenuRow {
  label: string;
  sub?: string;
  /** Which facts are asked. */
  scope?: string;
  /** A practice round when missing. */
  mode?: FactMode;
}

interface MenuSection {
  title: string;
  rows: MenuRow[];
  /** Short choices, side by side. */
  numbers?: MenuRow[];
}

/** From this school year on, the number bonds are revision: one choice for all of them. */
const BONDS_KNOWN_FROM = 5;

/** Until this school year nobody has met a times table: a race would be lost at the start. */
const TABLES_MET_FROM = 2;

function bondRows(year: number | undefined): MenuRow[] {
  if (year && year >= BONDS_KNOWN_FROM) {
    return [{ label: "All number bonds", sub: "10, 20 & 100", scope: "bonds" }];
  }
  return [10, 20, 100].map((total) => ({
    label: `Number bonds to ${total}`,
    scope: `b${total}`,
  }));
}

const oneByOne = (sign: string, letter: string): MenuRow[] =>
  TABLE_NUMBERS.map((n) => ({ label: `${sign}${n}`, scope: `${letter}${n}` }));

/** All that the Fact Lab offers a child of a school year. */
export function menuSections(year: number | undefined): MenuSection[] {
  const scope = (year ?? TABLES_MET_FROM) < TABLES_MET_FROM ? "add" : "weak";
  return [
    {
      title: "Challenge",
      rows: [
        { label: "⚔️ Race a robot", sub: "first to 12 wins", scope, mode: "versus" },
        {
          label: "⚡ 60-second sprint",
          sub: "how many can you score?",
          scope,
          mode: "sprint",
        },
        { label: "🏆 Class leaderboard", sub: "how you rank in your class", mode: "board" },
        {
          label: "🎓 Times Tables Check",
          sub: "the real Year 4 format — 25 questions, 6 seconds each",
          mode: "mtc",
        },
      ],
    },
    {
      title: "Practise",
      rows: [{ label: "🎯 My weak facts", sub: "drill what you keep missing", scope }],
    },
    {
      title: "Addition & subtraction",
      rows: [
        { label: "Addition & subtraction facts", sub: "recall 7 + 8, 15 − 8 …", scope: "add" },
        ...bondRows(year),
      ],
    },
    {
      title: "Times tables",
      rows: [{ label: "Mixed times tables", sub: "×2 to ×12", scope: "tables" }],
      numbers: oneByOne("×", "t"),
    },
    {
      title: "Division",
      rows: [{ label: "Mixed division facts", sub: "÷2 to ÷12", scope: "div" }],
      numbers: oneByOne("÷", "d"),
    },
  ];
}
