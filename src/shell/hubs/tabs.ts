export type TabId = "today" | "learn" | "play" | "forge" | "rewards";

export interface NavTab {
  id: TabId;
  label: string;
  icon: string;
  /** A section theme's id. */
  theme: string;
  blurb: string;
}

// biome-ignore format: a table reads best with one row a line
export const NAV_TABS: NavTab[] = [
  { id: "today", label: "Today", icon: "🏠", theme: "practice", blurb: "What to do right now" },
  { id: "learn", label: "Learn", icon: "📚", theme: "reading", blurb: "Lessons, topics & tests" },
  { id: "play", label: "Play", icon: "🎮", theme: "arcade", blurb: "Games, battles & labs" },
  { id: "forge", label: "Forge", icon: "⚡", theme: "power", blurb: "Your super-power" },
  { id: "rewards", label: "Rewards", icon: "🎁", theme: "rewards", blurb: "Earn & spend Glowbits" },
];

/** The screen that each tab opens. */
export const TAB_SCREENS: Record<TabId, string> = {
  today: "home",
  learn: "learn",
  play: "play",
  forge: "forge",
  rewards: "rewardshub",
};

const SCREENS_OF_TABS: Record<TabId, string> = {
  today: "home login",
  learn: `browse learn journey progression practice academy course lessons courses ncert mocks exam
    readiness diag askhelp progress reading readlib readaloud readingworld books spelling languages
    handwriting writing storytime phonicsblend vocab fluency cjwriting factlab oak money wellbeing
    oracy careers examtech geography music courselib sandboxes aiplay chessboard debate cards
    mindmap`,
  play: `play games arcade3 quest quizzes quizbattle tables sprint survival flashcards typing chess
    tactics mate2 winmaterial logic coding blockcoder codelogic codelab sciencelab vmlab diagramlab
    makedo billsim`,
  forge: "forge honing arsenal superacademy siege livebattle league",
  rewards: `rewardshub rewards treats trophies certificates chores routines activities activity
    scavenger timer joinclass`,
};

/** Screen id → the tab that is lit while the screen shows. */
export const ROUTE_TABS: Record<string, TabId> = Object.fromEntries(
  Object.entries(SCREENS_OF_TABS).flatMap(([tab, screens]) =>
    screens.split(/\s+/).map((screen) => [screen, tab as TabId]),
  ),
);

/** Screens without the tab bar: a slip of the thumb must not end a test or a game. */
export const FULLSCREEN_SCREENS = [
  "practice",
  "exam",
  "diag",
  "honing",
  "siege",
  "livebattle",
  "quizbattle",
  "sprint",
  "survival",
  "tables",
  "games",
  "arcade3",
  "quest",
  "superacademy",
  "login",
];

export function tabFor(id: string): NavTab {
  return NAV_TABS.find((tab) => tab.id === id) ?? (NAV_TABS[0] as NavTab);
}

export function tabOfScreen(screen: string): TabId {
  return (Object.hasOwn(ROUTE_TABS, screen) && ROUTE_TABS[screen]) || "today";
}

export function showsNavBar(screen: string): boolean {
  return !FULLSCREEN_SCREENS.includes(screen);
}
