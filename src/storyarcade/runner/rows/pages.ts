import { framed } from "../framed.ts";
import { counted, ending, ifAny, orDots, perHour, rightWrong } from "../pills.ts";
import type { Fields, WorldRunner } from "../types.ts";

type Row = Omit<WorldRunner, keyof ReturnType<typeof framed>> & { path?: string };

const flewPast = ({ missed }: Fields) => ifAny("〰", missed);
const tooLate = ({ missed }: Fields) => ifAny("⌛", missed);
/** What was asked by now, behind a glyph, and how it was answered. */
const askedUnder = (glyph: string) => (s: Fields) => [
  `${glyph} ${s.asked || 0}`,
  ...rightWrong(s),
  tooLate(s),
];
const gates = (s: Fields) => [s.gate ? "🚧 gate" : "🛣️", ...rightWrong(s), flewPast(s)];
const ringsDriven = ending(({ won, right, asked, wrong }) =>
  won
    ? `Well driven — ${right} of ${asked} rings right.`
    : `${right} right, ${counted(wrong, "wrong ring")}.`,
);

const ROWS: Record<string, Row> = {
  hexgl: {
    questions: "numeric",
    path: "/games/hexgl/play.html",
    keys: "← → turn · ↑ accelerate · A / D air brakes — fly through the ring that answers",
    thumbs: "← → turn, the engine runs by itself — fly through the ring that answers",
    hud: (s) => [
      `Lap ${s.lap || 1}/${s.laps || 1}`,
      `🛡️ ${s.shield === undefined ? "…" : `${s.shield}%`}`,
      ...rightWrong(s),
      flewPast(s),
    ],
    end: ({ result, right, wrong }) => ({
      won: result === 1,
      score: right,
      line:
        result === 1
          ? `Finished — ${counted(right, "right ring")}, ${wrong} wrong.`
          : `The ship was lost with ${counted(right, "right ring")}.`,
    }),
  },
  sketchbook: {
    questions: "quick",
    path: "/games/sketchbook/play.html",
    keys: "W A S D move · Shift sprint · Space jump · F enter a vehicle · mouse to look — reach the beam that answers",
    thumbs: "arrows walk · GO jump · walk up to the van to drive it — reach the beam that answers",
    hud: (s) => [
      `📦 ${s.asked || 0}/${s.of || "?"}`,
      `⏱️ ${s.clock === undefined ? "…" : `${s.clock}s`}`,
      ...rightWrong(s),
      tooLate(s),
    ],
    end: ending(({ won, right, asked, wrong, missed }) =>
      won
        ? `${right} of ${asked} parcels delivered to the right address.`
        : `${right} delivered, ${wrong} to the wrong address, ${missed} too late.`,
    ),
  },
  aviator: {
    questions: "numeric",
    path: "/games/aviator/play.html",
    keys: "move the mouse or your finger up and down — fly through the coin that answers",
    thumbs: "move your finger up and down — fly through the coin that answers",
    hud: (s) => [
      `🪙 ${s.asked || 0}/${s.of || "?"}`,
      `⚡ ${orDots(s.energy)}`,
      ...rightWrong(s),
      flewPast(s),
    ],
    end: ending(({ won, right, asked, distance, reason, wrong, missed }) => {
      if (won) return `${right} of ${asked} coins caught right, ${distance} m flown.`;
      return reason === "energy"
        ? `Out of energy after ${distance} m — ${right} right.`
        : `${right} right, ${wrong} wrong, ${missed} flew past.`;
    }),
  },
  towerdefense: {
    questions: "short",
    path: "/games/towerdefense/play.html",
    isTouched: true,
    keys: "click a tile to build · click the crate that answers · W starts the next wave",
    thumbs: "tap a tile to build · tap the crate that answers",
    hud: (s) => [
      `🌊 ${s.wave || 0}/${s.waves || "?"}`,
      `🪙 ${orDots(s.gold)}`,
      `❤️ ${orDots(s.lives)}`,
      ...rightWrong(s),
    ],
    end: ending(({ reason, right, score, wrong }) =>
      reason === "cleared"
        ? `The valley held — ${counted(right, "good drop")}, score ${score}.`
        : `The gate fell with ${counted(right, "good drop")} and ${counted(wrong, "dud")}.`,
    ),
  },
  chess: {
    questions: "quick",
    isTouched: true,
    keys: "drag a piece to a lit square · answer the board to win clock time and a hint",
    hud: (s) => [
      `⏱️ ${s.clock || "—"}`,
      `♟ move ${s.moves || 0}`,
      ...rightWrong(s),
      ifAny("💡", s.hints),
    ],
    end: ending(({ won, right, bonusSeconds, reason, wrong }) => {
      if (won) return `Checkmate — ${right} answers bought you ${bonusSeconds} extra seconds.`;
      return reason === "clock"
        ? `The clock ran out with ${right} right.`
        : `${right} right, ${wrong} wrong, and the game ended ${reason}.`;
    }),
  },
  pool: {
    questions: "numeric",
    isTouched: true,
    keys: "drag back from the cue ball to aim and set power · release to shoot",
    hud: (s) => [
      `🎱 rack ${(s.racks || 0) + 1}`,
      `🎯 ${counted(s.shots || 0, "shot")}`,
      ...rightWrong(s),
      flewPast(s),
    ],
    end: ending(({ won, right, asked, shots, wrong, missed }) =>
      won
        ? `Rack after rack — ${right} right of ${asked} in ${counted(shots, "shot")}.`
        : `${right} right, ${counted(wrong, "wrong ball")} down, ${counted(missed, "rack")} ran out of shots.`,
    ),
  },
  racing: {
    questions: "numeric",
    action: "DRIFT",
    keys: "↑ accelerate · ← → steer · SPACE drift · SHIFT turbo · R reset",
    thumbs:
      "← → steer, the engine runs by itself · DRIFT in a bend — drive through the ring that answers",
    hud: (s) => [`${s.speed || 0} mph`, `🔥 ${orDots(s.boost)}`, ...rightWrong(s), flewPast(s)],
    end: ending(({ reason, time, right, wrong }) =>
      reason === "lap"
        ? `Lap done in ${(time / 1000).toFixed(2)} s with ${counted(right, "ring")}.`
        : `${counted(right, "ring")} right, ${wrong} wrong — the desert remembers.`,
    ),
  },
  ablast: {
    questions: "short",
    keys: "move the mouse to aim · click to blast · blast the creature carrying the answer",
    thumbs: "tap the creature that carries the answer, or aim with the arrows and press GO",
    hud: (s) => [
      `❤️ ${orDots(s.health)}`,
      `🌊 ${(s.wave || 0) + 1}`,
      `⭐ ${s.points || 0}`,
      ...rightWrong(s),
    ],
    end: ending(({ reason, right, wrong, points }) =>
      reason === "win"
        ? `Every wave cleared — ${counted(right, "right answer")} blasted.`
        : `${right} right, ${wrong} wrong, ${counted(points, "point")} on the board.`,
    ),
  },
  folio: {
    questions: "numeric",
    keys: "↑ ↓ drive · ← → steer · SHIFT boost · SPACE brake",
    thumbs: "↑ ↓ drive · ← → steer · GO brake — drive through the ring that answers",
    hud: (s) => [...rightWrong(s), flewPast(s), s.prompt ? "❓" : ""],
    end: ending(({ won, right, wrong }) =>
      won
        ? `Playground champion — ${counted(right, "ring")} right.`
        : `${right} right and ${wrong} wrong; the pins are still standing.`,
    ),
  },
  threefps: {
    questions: "short",
    keys: "click to look · W A S D move · SPACE jump · click to throw — hit the disc that answers",
    thumbs: "tap the disc that answers, or aim with the arrows and press GO",
    hud: (s) => [
      `🎯 ${s.asked || 0}`,
      s.clock === undefined ? "" : `⏱️ ${s.clock}s`,
      ...rightWrong(s),
      tooLate(s),
    ],
    end: ending(({ won, right, asked, wrong, missed }) =>
      won
        ? `Range cleared — ${right} of ${asked} discs hit right.`
        : `${right} right, ${wrong} wrong, ${missed} ran out of time.`,
    ),
  },
  spacepirates: {
    questions: "short",
    keys: "mouse to steer · click to fire · right-click missile · W boost · S brake · Q flip",
    thumbs: "tap the raider that answers, or aim with the arrows and press GO",
    hud: (s) => [
      `🛡️ ${orDots(s.health)}`,
      `🚀 ${orDots(s.missiles)}`,
      `👾 ${orDots(s.raiders)}`,
      ...rightWrong(s),
    ],
    end: ending(({ reason, right, wrong }) => {
      if (reason === "victory")
        return `Every raider down — ${counted(right, "right answer")} shot.`;
      return reason === "dead"
        ? `Your ship was lost with ${right} right.`
        : `${right} right, ${counted(wrong, "wrong raider")}.`;
    }),
  },
  spacegame: {
    questions: "numeric",
    keys: "move the mouse to steer · click to shoot — shoot the rock that answers",
    thumbs: "tap the rock that answers, or steer with ← → and press GO",
    hud: (s) => [`❤️ ${orDots(s.health)}`, `⭐ ${s.points || 0}`, ...rightWrong(s), flewPast(s)],
    end: ending(({ reason, right, wrong, points }) =>
      reason === "destroyed"
        ? `The ship went down with ${right} right.`
        : `${counted(right, "rock")} right, ${wrong} wrong, ${counted(points, "point")}.`,
    ),
  },
  summerfestival: {
    questions: "numeric",
    keys: "arrows move · SPACE jump · SHIFT dash in the air — light the lantern that answers",
    thumbs: "arrows move · GO jump — light the lantern that answers",
    hud: (s) => [
      `🏮 ${s.lanterns || "…"}/22`,
      s.spark === false ? "✨ out" : "✨ lit",
      ...rightWrong(s),
      tooLate(s),
    ],
    end: ending(({ reason, right, wrong, lanterns }) =>
      reason === "festival"
        ? `Every lantern lit — ${right} right.`
        : `${counted(right, "lantern")} right, ${wrong} wrong, ${lanterns} lit in all.`,
    ),
  },
  "kenney-racing": {
    questions: "numeric",
    keys: "W accelerate · S brake · A D steer — drive through the ring that answers",
    thumbs: "← → steer, the engine runs by itself — drive through the ring that answers",
    hud: gates,
    end: ringsDriven,
  },
  "kenney-platformer": {
    questions: "short",
    keys: "W A S D move · SPACE jump (twice for a double jump) — take the coin that answers",
    thumbs: "arrows move · GO jump (twice for a double jump) — take the coin that answers",
    hud: askedUnder("🪙"),
    end: ending(({ won, right, asked, wrong }) =>
      won
        ? `Islands cleared — ${right} of ${asked} coins right.`
        : `${right} right, ${counted(wrong, "wrong coin")}.`,
    ),
  },
  "kenney-citybuilder": {
    questions: "short",
    isTouched: true,
    keys: "move the mouse to aim the cursor · click to build · R rotate · TAB next building · right-click demolish — build on the plot that answers",
    thumbs: "tap the plot that answers · tap a free one to build there for money",
    hud: askedUnder("🏗️"),
    end: ending(({ won, right, asked, cash, wrong }) =>
      won
        ? `The town stands — ${right} of ${asked} plots right, $${cash} in the bank.`
        : `${right} right, ${counted(wrong, "wrong plot")}.`,
    ),
  },
  "kenney-match3": {
    questions: "short",
    isTouched: true,
    keys: "drag a tile to swap · tap the tile that answers",
    hud: askedUnder("🔷"),
    end: ending(({ won, right, asked, wrong }) =>
      won
        ? `Board cleared — ${right} of ${asked} tiles right.`
        : `${right} right, ${counted(wrong, "wrong tile")}.`,
    ),
  },
  "squash-the-creeps": {
    questions: "short",
    keys: "arrows move · SPACE jump — land on the creep that answers",
    hud: askedUnder("👾"),
    end: ending(({ reason, right, asked }) =>
      reason === "hit"
        ? `A creep caught you with ${right} right.`
        : `${right} of ${asked} creeps right.`,
    ),
  },
  trucktown: {
    questions: "numeric",
    keys: "↑ accelerate · ↓ reverse · ← → steer · SHIFT turbo — drive through the ring that answers",
    thumbs: "← → steer, the engine runs by itself · ↓ brake — drive through the ring that answers",
    hud: (s) => {
      const [gate, ...others] = gates(s);
      return [
        gate!,
        // It tells metres in a second.
        s.speed === undefined ? "" : perHour(s.speed * 3.6),
        ...others,
      ];
    },
    end: ringsDriven,
  },
  "godot-platformer": {
    questions: "short",
    keys: "arrows move · SPACE jump · mouse to look — reach the coin that answers",
    thumbs: "arrows move · GO jump — reach the coin that answers",
    hud: askedUnder("🪙"),
    end: ending(({ won, right, asked, wrong }) =>
      won
        ? `Stage cleared — ${right} of ${asked} coins right.`
        : `${right} right, ${counted(wrong, "wrong coin")}.`,
    ),
  },
};

/** The game pages: each speaks under its own id. */
export const GAME_PAGES: Record<string, WorldRunner> = Object.fromEntries(
  Object.entries(ROWS).map(([id, { path = `/games/${id}/`, ...row }]) => [
    id,
    { ...row, ...framed(path, id) },
  ]),
);
