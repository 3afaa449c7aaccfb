import { lazyScreen } from "../../core/lazyScreen.tsx";
import * as games from "../kit/mechanics.ts";
import type { GameEntry } from "../kit/types.ts";
import type { ArcadeCatalogEntry } from "../types.ts";
import { type BankEntry, loadBank, mcqBanks, sortBanks } from "./banks.ts";
import { type AdventureWorld, adventureWorlds } from "./worlds.ts";

/** A game's place here decides what it asks in each world: a new one goes to the end. */
export const arcadeMechanics: readonly GameEntry[] = [
  games.catcherGame,
  games.popperGame,
  games.whackGame,
  games.defenderGame,
  games.fisherGame,
  games.runnerGame,
  games.jumperGame,
  games.racerGame,
  games.balloonistGame,
  games.cannonGame,
  games.penaltyGame,
  games.wizardGame,
  games.rhythmGame,
  games.stackerGame,
  games.bridgerGame,
  games.gardenGame,
  games.rocketGame,
  games.sorterGame,
  games.snakeGame,
  games.diggerGame,
  games.tracerGame,
  games.wavesGame,
  games.glideGame,
  games.driverGame,
  games.mergeGame,
  games.bounceGame,
  games.flipGame,
  games.assembleGame,
];

/** The bank of the m-th game in the w-th world: in one world, no two games ask the same. */
export function worldGameBank({ kind }: GameEntry, m: number, w: number): BankEntry {
  // 13 and 33 share no factor, so the banks of a world's games are all different.
  return kind === "sort"
    ? sortBanks[w % sortBanks.length]!
    : mcqBanks[(13 * m + 7 * w) % mcqBanks.length]!;
}

/** What every world game needs, whatever it asks and however it is played. */
const loadRound = () =>
  Promise.all([import("../kit/ArcadeRound.tsx"), import("./servedQuestions.ts")]);

/** For a child who is about to choose a game. A failure is left to the game. */
export const preloadRound = () => void loadRound().catch(() => {});

function buildWorldGame(
  mechanic: GameEntry,
  world: AdventureWorld,
  m: number,
  w: number,
): ArcadeCatalogEntry {
  const bank = worldGameBank(mechanic, m, w);
  const id = `a2-${world.id}-${mechanic.id}`;
  const title = `${world.label} ${mechanic.title}`;
  const twist = { speed: 1 + ((m + w) % 3) * 0.12 };

  const Component = lazyScreen(async () => {
    const [[{ ArcadeRound }, { withServerQuestions }], questions] = await Promise.all([
      loadRound(),
      loadBank(bank),
    ]);
    const content = withServerQuestions(questions);
    return ({ back, year }: { back: () => void; year?: number }) => (
      <ArcadeRound
        back={back}
        year={year}
        id={id}
        title={title}
        emoji={world.actor}
        howTo={mechanic.how}
        theme={world}
        content={content}
        twist={twist}
        Mechanic={mechanic.Mechanic}
      />
    );
  });
  const { label, years } = bank;
  return { id, e: mechanic.e, t: title, d: label, years, world: world.id, Component };
}

export interface WorldSummary
  extends Pick<AdventureWorld, "id" | "label" | "e" | "sky" | "deep" | "actor"> {
  games: ArcadeCatalogEntry[];
}

export const worldSummaries: readonly WorldSummary[] = adventureWorlds.map((world, w) => {
  const { id, label, e, sky, deep, actor } = world;
  const games = arcadeMechanics.map((mechanic, m) => buildWorldGame(mechanic, world, m, w));
  return { id, label, e, sky, deep, actor, games };
});

/** World by world. */
export const worldGames = worldSummaries.flatMap((world) => world.games);
