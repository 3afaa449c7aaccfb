import type { MakeWorld } from "./contract.ts";

/** Every 3D world by its id, loaded when it is opened. */
export const WORLDS_3D = {
  "chasm-crossing": async () => (await import("./games/chasm/makeChasm3D.ts")).makeChasm3D,
  "falling-sky": async () => (await import("./games/orchard/makeOrchard3D.ts")).makeOrchard3D,
  "grand-prix": async () => (await import("./games/grandPrix/makeKart3D.ts")).makeKart3D,
  "rush-hour": async () => (await import("./games/rushHour/makeRushHour3D.ts")).makeRushHour3D,
  "last-road": async () => (await import("./games/lastRoad/makeLastRoad.ts")).makeFuelRun3D,
  "powder-and-pearl": async () =>
    (await import("./games/seaBattle/makeSeaBattle3D.ts")).makeSeaBattle3D,
  "queen-in-the-green": async () =>
    (await import("./games/jungle/makeJungleQuest3D.ts")).makeJungleQuest3D,
  "stepping-stones": async () =>
    (await import("./games/steppingStones/makeStones3D.ts")).makeStones3D,
  "the-games": async () => (await import("./games/theGames/makeOlympics3D.ts")).makeOlympics3D,
} satisfies Record<string, () => Promise<MakeWorld>>;

export type World3DId = keyof typeof WORLDS_3D;

/** What a loaded factory makes, tells while it is played, and tells at its end. */
export type Opened<Make extends MakeWorld> = Awaited<ReturnType<Make>>;
export type StatusOf<Make extends MakeWorld> = ReturnType<Opened<Make>["status"]>;
export type EndOf<Make extends MakeWorld> = Parameters<
  NonNullable<NonNullable<Parameters<Make>[1]>["onFinish"]>
>[0];
