import type { TownContext } from "../context.ts";
import type { TownBuilding } from "../records.ts";

declare global {
  /** A page that holds a list here is told of every game that a town has launched. */
  var __launched: { game: string; skill: string }[] | undefined;
}

const PADS = 6;

/** The hall's own games, and what it calls them. */
const ARCADE_HALL_GAMES = [
  { id: "grand-prix", title: "Grand Prix" },
  { id: "hexgl", title: "Light Racer" },
  { id: "aviator", title: "The Aviator" },
  { id: "towerdefense", title: "Tower Guard" },
  { id: "racing", title: "Desert Racer" },
  { id: "sketchbook", title: "Island Hop" },
];

/** Six games that can be played: the hall's own ones first, then others in place of those that are missing. */
export function arcadeGames(playable: readonly { id: string; title: string }[]) {
  const can = new Set(playable.map(({ id }) => id));
  const own = ARCADE_HALL_GAMES.filter(({ id }) => can.has(id));
  const others = playable.filter(({ id }) => !own.some((game) => game.id === id));
  return [...own, ...others].slice(0, PADS);
}

/** Leaves the town for a game that asks the town's own questions. */
export function installArcadeHall(town: TownContext) {
  const games = arcadeGames(town.options.games ?? []);
  town.buildingKinds.arcade = (building) => enterArcadeHall(town, building, games);
  town.roomFields.game = ({ game }) => launch(town, game);
}

function enterArcadeHall(
  { calls, interior, settings }: TownContext,
  building: TownBuilding,
  games: ReturnType<typeof arcadeGames>,
) {
  calls.setRoomKind("arcade");
  calls.stepInside(building);
  interior.mode = "arcade";
  calls.paintScreen({
    kind: "list",
    isMenu: true,
    title: "Pick a game",
    header: `${settings.name} · Arcade Hall`,
    items: games.map(({ title }) => title),
    footer: "step onto a numbered pad — the game asks this town's questions",
  });
  const line = `Welcome to the arcade. Every game here plays with ${settings.name}'s own questions. Pick one on the pads.`;
  calls.teacherLine(line, 7, "wave");
  const rooms = games.map(({ id, title }) => ({ id: `game:${id}`, label: title, game: id }));
  calls.showRoomPads(rooms, "🎮 ");
}

function launch({ calls, options, halls, subject }: TownContext, game: string) {
  const [first] = halls.filter(({ skills }) => skills.length > 0);
  const alternates = halls.flatMap(({ skills }) => skills.slice(0, 2)).slice(1, 12);
  calls.leaveBuilding();
  const [skill] = first?.skills ?? [];
  if (!skill) return;
  if (Array.isArray(globalThis.__launched)) globalThis.__launched.push({ game, skill: skill.id });
  const { id, label } = skill;
  options.launchGame?.(game, { id, label, subject: first?.subject ?? subject, alternates });
}
