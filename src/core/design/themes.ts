import { contrastRatio, MIN_CONTRAST, mixColor, readableInk } from "./colour.ts";
import type { IconName } from "./Icon.tsx";

interface SectionTheme {
  accent: string;
  /** The dark end of the banner. */
  deep: string;
  /** A very light tint for the top of the page. */
  wash: string;
  icon: IconName;
  emoji: string;
  label: string;
  blurb: string;
  /** Fast, competitive sections move a little more. */
  energy?: boolean;
}

type Row = [
  accent: string,
  deep: string,
  wash: string,
  icon: IconName,
  emoji: string,
  label: string,
  blurb: string,
  energy?: "energy",
];

// biome-ignore format: a table reads best with one row a line
const ROWS: Record<string, Row> = {
  practice: ["#4f46e5", "#4338ca", "#eef0ff", "pencil", "✏️", "Practice", "Learn at your own pace — every question explained"],
  exam: ["#334155", "#1e293b", "#eef1f6", "clock", "⏱️", "Test", "Timed · exam conditions"],
  mocks: ["#1d4ed8", "#1e3a8a", "#e9f1ff", "clock", "🎓", "Mock Exam", "A real exam paper, timed"],
  diagnostic: ["#831843", "#5b0f2f", "#fbeaf0", "target", "🎯", "Diagnostic", "Finding your level"],
  readiness: ["#166534", "#0d3f20", "#e6f4ea", "check", "✅", "Readiness Check", "Are you ready to move up?"],
  sprint: ["#ea580c", "#c2410c", "#fff0e6", "spark", "⚡", "Speed Sprint", "Answer fast — beat the clock", "energy"],
  battle: ["#db2777", "#9d174d", "#ffe9f4", "spark", "⚔️", "Live Battle", "Race a real player", "energy"],
  quiz: ["#701a75", "#4a0d4e", "#f8eaf9", "spark", "🎲", "Quiz", "Quiz-show showdown", "energy"],
  tables: ["#e11d48", "#9f1239", "#ffe9ee", "spark", "✖️", "Tables Battle", "Times-tables duel", "energy"],
  quest: ["#0284c7", "#075985", "#e6f4ff", "target", "🗺️", "Quest", "Clear the path"],
  power: ["#7c3aed", "#e11d48", "#f5edff", "spark", "🦸", "Super-Power", "Hone your hero power"],
  siege: ["#f97316", "#7f1d1d", "#fff1e6", "flag", "🏰", "City Siege", "Defend the city — live event", "energy"],
  rewards: ["#f59e0b", "#b45309", "#fff6e2", "sparkle", "🎁", "Rewards", "Spend your Glowbits"],
  reading: ["#16a34a", "#14532d", "#eafaf0", "book", "📖", "Reading World", "Climb the reading map"],
  story: ["#9333ea", "#6b21a8", "#f6ecff", "book", "📚", "Story", "Read & write stories"],
  arcade: ["#a21caf", "#4a044e", "#f7e9fb", "play", "🕹️", "Arcade", "Play & score", "energy"],
  activities: ["#0d9488", "#115e59", "#e6faf6", "check", "🎯", "Activities", "Earn points doing good things"],
  league: ["#0ea5e9", "#0369a1", "#e6f6ff", "chart", "🏆", "Leagues", "Your weekly team & rank"],
  trophies: ["#eab308", "#a16207", "#fef7db", "flag", "🏅", "Trophies", "Collect achievements"],
  progress: ["#10b981", "#047857", "#e7fbf1", "chart", "📈", "My Progress", "Skill tree & badges"],
  chess: ["#7c5b3f", "#44342a", "#f3ece3", "target", "♟️", "Chess", "Tactics & checkmates"],
  code: ["#0891b2", "#155e75", "#e6f7fb", "layers", "💻", "Coding", "Code, logic & algorithms"],
  labs: ["#8b5cf6", "#6d28d9", "#f2ecff", "bulb", "🔬", "Labs", "Experiment & explore"],
  life: ["#d97706", "#92400e", "#fdf1df", "bulb", "🌱", "Life Skills", "Skills for real life"],
  language: ["#06b6d4", "#0e7490", "#e6fbfd", "volume", "🗣️", "Languages", "Words, sounds & spelling"],
  facts: ["#65a30d", "#3f6212", "#f3fae2", "spark", "⚡", "Fact Lab", "Number facts at speed", "energy"],
  music: ["#c026d3", "#86198f", "#fdeafd", "volume", "🎵", "Music", "Notes, rhythm & ear training"],
  geo: ["#0369a1", "#0c4a6e", "#e8f2fb", "flag", "🌍", "Explorer", "Flags, capitals & the map"],
  ncert: ["#92400e", "#5f2a08", "#f7eee6", "book", "📚", "NCERT", "Practise by CBSE chapter"],
  help: ["#2563eb", "#1d4ed8", "#edf4ff", "bulb", "🤔", "Ask for Help", "Stuck? Ask why — step-by-step help"],
};

export const SECTION_THEMES: Record<string, SectionTheme> = Object.fromEntries(
  Object.entries(ROWS).map(([id, [accent, deep, wash, icon, emoji, label, blurb, energy]]) => [
    id,
    { accent, deep, wash, icon, emoji, label, blurb, ...(energy ? { energy: true } : {}) },
  ]),
);

/** The theme of an id; an unknown id looks like practice. */
export function themeFor(id: string | null | undefined): SectionTheme {
  const known = id && Object.hasOwn(SECTION_THEMES, id) ? id : "practice";
  return SECTION_THEMES[known] as SectionTheme;
}

interface BannerPalette {
  base: string;
  deepStop: string;
  ink: string;
  inkSoft: string;
  /** The ground of the banner's back button. */
  scrim: string;
}

const WHITE = "#ffffff";
const palettes = new Map<string, BannerPalette>();

/** White, softened as far as it stays legible on the ground. */
function softInk(ground: string, min: number): string {
  for (let step = 8; step >= 1; step--) {
    const soft = mixColor(WHITE, ground, step * 0.02);
    if (contrastRatio(soft, ground) >= min) return soft;
  }
  return WHITE;
}

/** The colours of a themed banner, worked out once per theme. */
export function bannerPalette(
  theme?: Pick<SectionTheme, "accent" | "deep">,
  min = MIN_CONTRAST,
): BannerPalette {
  const accent = theme?.accent ?? "#4f46e5";
  const deep = theme?.deep ?? accent;
  const key = `${accent}|${deep}|${min}`;
  let palette = palettes.get(key);
  if (!palette) {
    const base = readableInk(accent, min);
    palette = {
      base,
      deepStop: readableInk(deep, min),
      ink: WHITE,
      inkSoft: softInk(base, min),
      scrim: "rgba(0, 0, 0, 0.18)",
    };
    palettes.set(key, palette);
  }
  return palette;
}
