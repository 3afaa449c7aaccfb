import { townName } from "../../../town/data/townName.ts";
import { BUILT_WORLDS } from "../../catalogue/catalogue.ts";
import type { Fields, PadKey, WorldFactory, WorldRunner } from "../types.ts";
import { GAMES_3D } from "./games3d.ts";
import { GAME_PAGES } from "./pages.ts";

const WALKING: readonly PadKey[] = [
  ["Escape", "Esc"],
  ["KeyM", "M"],
  ["ShiftLeft", "Run"],
];
/** With the digits that answer a worksheet. */
const TOWN_PAD_KEYS: readonly PadKey[] = [
  ["Digit1", "1"],
  ["Digit2", "2"],
  ["Digit3", "3"],
  ["Digit4", "4"],
  ...WALKING,
];

/** What a town's arcade may open: whatever asks questions and can be played. */
const games = BUILT_WORLDS.filter(({ id }) => ({ ...GAMES_3D, ...GAME_PAGES })[id]?.questions);

const town = (subject: string) => async (): Promise<WorldFactory> => {
  const { makeTown, fetchTown } = await import("../../../town/makeTown.ts");
  fetchTown(subject);
  return (canvas, options) => makeTown(canvas, { ...options, subject, games });
};

const cover = (subject: string) => `/art3d/real/covers/scene-${subject}.jpg`;
const atDoor = ({ nearDoor, panel }: Fields) => (nearDoor && !panel?.open ? `🚪 ${nearDoor}` : "");

/** Every street is built of them. */
const needs = ["/art3d/town/things.glb", "/art3d/town/houses.glb"];

const subjectTown = (subject: string, name: string): WorldRunner => ({
  world: true,
  town: true,
  cover: cover(subject),
  padKeys: TOWN_PAD_KEYS,
  needs,
  load: town(subject),
  keys: "arrow keys or W A S D walk · Shift runs · E or Space at a glowing door goes in · inside, stand on a lettered pad to answer · 1–4 answer a worksheet at a desk · M shows the whole town · Esc comes back out",
  hud: (s) => [
    // One of them at a time: a second line on a phone would push the town down at every door.
    s.panel?.open ? `📖 ${s.panel.topic}` : atDoor(s) || `🏙️ ${s.buildings} topics`,
    `✅ ${s.right || 0}`,
    `❌ ${s.wrong || 0}`,
  ],
  // The card hides who says the last line, so it has to be on it.
  end: ({ right, said }) => ({
    won: true,
    score: right || 0,
    line: [said, `${townName(name)} explored — ${right || 0} right.`].filter(Boolean).join(" "),
  }),
});

const heroCity: WorldRunner = {
  world: true,
  town: true,
  cover: cover("computing"),
  padKeys: [...WALKING, ["KeyH", "H"]],
  needs,
  load: town("hero"),
  keys: "arrow keys or W A S D walk · Shift runs · E or Space at a glowing door goes in · HQ chooses your power · a dojo opens its mini-game on pad 1 · the Landing Zone has this week's cases · M shows the city · Esc comes back out",
  hud: (s) => [
    s.hero?.chosen ? `🦸 ${s.hero.chosen}` : "🦸 choose a power at HQ",
    s.hero?.week ? `🛡️ ${s.hero.week.shield}/${s.hero.week.target}` : "",
    atDoor(s),
    `✅ ${s.right || 0}`,
  ],
  end: ({ right, said }) => ({
    won: true,
    score: right || 0,
    line: [said, `Hero City — ${right || 0} right.`].filter(Boolean).join(" "),
  }),
};

const NAMES = {
  science: "Science Town",
  geography: "Geography Town",
  history: "History Town",
  english: "Literature Town",
  maths: "Maths Town",
  computing: "Computing Town",
  citizenship: "Citizenship Town",
  business: "Business Town",
  pe: "Sport Town",
  elevenplus: "Eleven-Plus Town",
  arts: "Arts Town",
  society: "Society Town",
  languages: "Languages Town",
};

/** The towns: a subject each, and the heroes' city. */
export const TOWNS: Record<string, WorldRunner> = {
  "town-hero": heroCity,
  ...Object.fromEntries(
    Object.entries(NAMES).map(([subject, name]) => [`town-${subject}`, subjectTown(subject, name)]),
  ),
};
