import type { MakeWorld, WorldHandle, WorldStatus } from "../src/stage3d/contract.ts";
import { type Play, playerOf } from "../src/stage3d/games/theGames/hands/hand.ts";
import { HANDS } from "../src/stage3d/games/theGames/hands/hands.ts";
import type { Match } from "../src/stage3d/games/theGames/rules/match.ts";
import { type Opened, WORLDS_3D, type World3DId } from "../src/stage3d/worlds.ts";

/** The hand of the sport that is on, for as long as it is. */
const hands = new WeakMap<Match, Play>();

export interface PlayedWorld<Handle extends WorldHandle = WorldHandle> {
  /** Before every picture: does what a child would do who knows the answers. */
  play(world: Handle): void;
  /** What is worth a look, in its order, and when it is there. */
  moments: Record<string, (status: ReturnType<Handle["status"]>) => boolean>;
  /** Further options that it is opened with. */
  options?: object;
}

/** When a question came, in pictures: a child reads before it does anything. */
const askedSince = new WeakMap<object, { prompt: unknown; pictures: number }>();
function read(world: WorldHandle): boolean {
  const { prompt } = world.status();
  const since = askedSince.get(world);
  if (since?.prompt !== prompt || !since) {
    askedSince.set(world, { prompt, pictures: 0 });
    return false;
  }
  since.pictures += 1;
  return since.pictures > 60;
}

const isOver = ({ finished }: WorldStatus) => !!finished;

/** All that opens by the contract of 3D worlds: games, and towns to walk through. */
export const OPENED_WORLDS = {
  ...WORLDS_3D,
  town: async () => (await import("../src/town/makeTown.ts")).makeTown,
} satisfies Record<string, () => Promise<MakeWorld>>;
export type OpenedWorldId = keyof typeof OPENED_WORLDS;

interface PlayedTown extends WorldHandle {
  status(): WorldStatus & { seconds: number; intro: number; firstHall: number };
  debugCamera(eye: readonly number[], towards: readonly number[]): void;
  debugVisit(hall: number): void;
  debugGoTo(hall: number): void;
}

/** How each 3D world is played where it is looked at and weighed. A new world is a new row. */
export const PLAYED_WORLDS: {
  [Id in World3DId]: PlayedWorld<Opened<Awaited<ReturnType<(typeof WORLDS_3D)[Id]>>>>;
} & { town: PlayedWorld<PlayedTown> } = {
  "last-road": {
    play(world) {
      const drum = world.drumsAhead().find(({ ok }) => ok);
      world.debugThrottle(true);
      // First it is read, then driven to.
      if (drum && drum.ahead < 150) world.steerTo(drum.z);
    },
    moments: {
      start: ({ dist }) => dist > 4,
      far: ({ dist }) => dist > 90,
      row: ({ dist }) => dist > 275,
      right: ({ right }) => right > 0,
      duel: ({ place }) => place > 1,
      later: ({ dist }) => dist > 800,
      depot: ({ dist, finish }) => dist > finish - 70,
      end: isOver,
    },
  },
  // Another circuit: `--ctx '{"childLevel":2}'`.
  "grand-prix": {
    play(world) {
      const pad = world.padsAhead().find(({ ok }) => ok);
      world.debugThrottle(true);
      // The long bend behind the second row is drifted through.
      const isBend = Math.abs(world.tilt()) > 0.1 && pad!.ahead > 110;
      world.debugDrift(isBend);
      if (isBend) world.debugSteer(-0.6 * Math.sign(world.tilt()));
      else world.steerTo(pad!.d);
    },
    moments: {
      start: ({ countdown }) => countdown < 0.9,
      row: ({ board }) => board.some(({ me, p }) => me && p > 112),
      right: ({ right, boost }) => right > 0 && boost < 2,
      // On ice nobody drifts.
      drift: ({ drifting, skin }) => drifting || skin === "snow",
      bend: ({ board }) => board.some(({ me, p }) => me && p > 500),
      flag: ({ left }) => left < 26,
      end: isOver,
    },
  },
  // Another route: `--ctx '{"childLevel":2}'`.
  "rush-hour": {
    play(world) {
      const { signs } = world.status();
      const sign = signs.find(({ ok }) => ok);
      world.debugThrottle(true);
      if (sign) world.steerToLane(sign.lane);
    },
    moments: {
      start: ({ countdown }) => countdown < 0.9,
      far: ({ dist }) => dist > 120,
      signs: ({ dist }) => dist > 240,
      right: ({ right, boost }) => right > 0 && boost < 1,
      later: ({ pct }) => pct > 60,
      flag: ({ dist, of }) => dist > of - 40,
      end: isOver,
    },
  },
  // Another sport: `--ctx '{"event":"football"}'`.
  "the-games": {
    play(world) {
      const { match } = world;
      const { event } = world.status();
      const hand = hands.get(match) ?? HANDS[event](playerOf(match, "knows", 1 / 30), match.sport);
      hands.set(match, hand);
      if (world.isOn()) world.play(hand.next().value);
    },
    moments: {
      above: () => true,
      entrance: ({ since }) => since > 2.5,
      ready: ({ isOn, since }) => isOn && since > 6.5,
      act: ({ phase, force, exposed, left = 99, lunge = 0, toHit = null }) =>
        phase !== "done" &&
        (force > 60 || exposed || left < 9 || lunge > 0 || (toHit !== null && toHit < 0.15)),
      flight: ({ phase, rest = 2 }) =>
        /outgoing|swing|fly|roll/.test(phase) || (phase === "done" && rest > 1.2),
      right: ({ score }) => score > 0,
      joy: ({ isJoy }) => isJoy,
      later: ({ asked, thought }) => asked === 3 && thought > 1,
      medals: isOver,
    },
  },
  "chasm-crossing": {
    play(world) {
      const { crumble, leaping, charge, falls, span } = world.status();
      if (leaping || crumble > 5) return;
      if (crumble > 4) world.debugCharge(Math.max(charge, 0.05));
      else world.debugLeapTo(span !== 2 || falls > 0);
    },
    moments: {
      start: ({ crumble }) => crumble < 8,
      charge: ({ charge }) => charge > 0.3,
      leap: ({ leaping }) => leaping,
      later: ({ span, crumble }) => span === 2 && crumble < 6,
      fall: ({ falls }) => falls > 0,
      last: ({ span, of, crumble }) => span === of - 1 && crumble < 6,
      end: isOver,
    },
  },
  "falling-sky": {
    play(world) {
      const { nearest, caught, hurt } = world.status();
      const ok = caught !== 2 || hurt > 0;
      if (nearest.some((thing) => thing.ok === ok && thing.y < 9)) world.debugChase(ok);
    },
    moments: {
      start: ({ falling }) => falling > 2,
      right: ({ caught }) => caught > 0,
      stone: ({ hurt }) => hurt > 0,
      later: ({ caught, falling }) => caught > 6 && falling > 3,
      end: isOver,
    },
  },
  "powder-and-pearl": {
    play(world) {
      const { bearingOn, prompt, enemies, powder, reach, right, wrong } = world.status();
      if (!prompt || !enemies[0] || !read(world)) return;
      world.debugAimAt();
      if (!bearingOn || Math.abs(enemies[0].range - reach) > 9)
        world.debugPowder(powder / 100 + (enemies[0].range > reach ? 0.01 : -0.01));
      else {
        world.debugPickCorrect(right !== 2 || wrong > 0);
        world.debugFire();
      }
    },
    moments: {
      start: () => true,
      aim: ({ bearingOn }) => !!bearingOn,
      shot: ({ right }) => right > 0,
      hurt: ({ hp }) => hp < 4,
      sunk: ({ sunk }) => sunk > 2,
      later: ({ sunk, of, prompt }) => sunk === of - 1 && !!prompt,
      end: isOver,
    },
  },
  "queen-in-the-green": {
    play(world) {
      const { wave, asked, stage, combatPhase } = world.status();
      if (combatPhase || wave.length === 0 || !read(world)) return;
      const ok = stage !== 2 || asked > 2;
      world.aim(wave.findIndex((beast) => beast.ok === ok));
      world.strike();
    },
    moments: {
      start: () => true,
      wave: ({ nearestBeast }) => nearestBeast !== null && nearestBeast < 27,
      strike: ({ combatPhase }) => combatPhase === "impact",
      walk: ({ wave }) => wave.length === 0,
      wrong: ({ asked, right, combatPhase }) =>
        asked > right + 1 || (asked === 3 && combatPhase === "fall"),
      last: ({ stage, of, nearestBeast }) =>
        stage === of - 1 && !!nearestBeast && nearestBeast < 27,
      end: isOver,
    },
  },
  "stepping-stones": {
    play(world) {
      const { step, hopping, tide, of, wet } = world.status();
      // Each row is looked at first, and one is taken wrongly.
      if (!hopping && tide > (3.2 / of) * (step + 0.4)) world.debugHop(step !== 2 || wet > 0);
    },
    moments: {
      start: ({ tide }) => tide > 0.1,
      hop: ({ hopping }) => hopping,
      row: ({ step, tide }) => step === 2 && tide > 1.05,
      wet: ({ wet }) => wet > 0,
      flood: ({ step, of, hopping }) => step === of - 1 && !hopping,
      end: isOver,
    },
  },
  town: {
    options: { subject: "maths", year: 5 },
    /** Comes down from above and stands before this and that. */
    play(world) {
      const { seconds, firstHall } = world.status();
      if (seconds > 10) world.debugCamera([36, 4.3, 36], [20, 3, 0]);
      else if (seconds > 7) world.debugVisit(firstHall + 1);
      else if (seconds > 4) world.debugGoTo(firstHall);
    },
    moments: {
      above: () => true,
      gate: ({ intro }) => intro === 0,
      door: ({ seconds }) => seconds > 6.8,
      exhibit: ({ seconds }) => seconds > 9.8,
      corner: ({ seconds }) => seconds > 11,
    },
  },
};
