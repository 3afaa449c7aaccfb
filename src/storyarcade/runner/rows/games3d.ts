import { bringModels, modelsOf } from "../../../stage3d/bringWorld.ts";
import type { MakeWorld } from "../../../stage3d/contract.ts";
import { EVENT_INFO, type EventId, eventAt } from "../../../stage3d/games/theGames/eventTable.ts";
import { type EndOf, type StatusOf, WORLDS_3D, type World3DId } from "../../../stage3d/worlds.ts";
import { counted, ending, perHour, rightWrong } from "../pills.ts";
import type { WorldRunner } from "../types.ts";

/** How a 3D world is loaded, by its row in the table of the 3D stage. */
const world3D = (id: World3DId): Pick<WorldRunner, "needs" | "load"> => ({
  needs: modelsOf(id),
  load: async () => {
    const load: () => Promise<MakeWorld> = WORLDS_3D[id];
    const world = load();
    // After the script, for which they would leave no room on a slow network.
    world.then(() => bringModels(id)).catch(() => {});
    return world;
  },
});

type Make<Id extends World3DId> = Awaited<ReturnType<(typeof WORLDS_3D)[Id]>>;

/** The games of the 3D stage. */
export const GAMES_3D: {
  [Id in World3DId]: WorldRunner<StatusOf<Make<Id>>, EndOf<Make<Id>>>;
} = {
  "last-road": {
    questions: "numeric",
    action: "",
    triumph: 1800,
    ...world3D("last-road"),
    keys: "← → steer · ↑ throttle · ↓ brake",
    hud: (s) => [`⛽ ${s.fuel}%`, `${s.dist} / ${s.finish} m`, ...rightWrong(s), `P${s.place}`],
    end: ({ reason, right, dist }) => ({
      won: reason === "arrived",
      score: right,
      line:
        reason === "arrived"
          ? `You made the depot with ${counted(right, "good drum")} aboard.`
          : `The tank ran dry after ${dist} m.`,
    }),
  },
  "grand-prix": {
    questions: "numeric",
    action: "DRIFT",
    triumph: 1800,
    ...world3D("grand-prix"),
    keys: "← → steer · ↑ throttle · ↓ brake · HOLD SPACE in a bend to drift, release for a boost",
    hud: (s) => [
      `Lap ${s.lap}/${s.laps}`,
      `P${s.place}`,
      perHour(s.speed),
      ...rightWrong(s),
      s.countdown > 0 ? `⏱️ ${Math.ceil(s.countdown)}` : s.circuit,
    ],
    end: ({ place, right, wrong }) => ({
      won: place === 1,
      score: right,
      line:
        place === 1
          ? `Chequered flag — first, with ${counted(right, "clean boost")}.`
          : `P${place}. ${counted(right, "boost")} taken, ${counted(wrong, "slick")} hit.`,
    }),
  },
  "rush-hour": {
    questions: "numeric",
    action: "",
    triumph: 1800,
    ...world3D("rush-hour"),
    keys: "← → change lane · ↑ throttle · ↓ brake — be in the lane whose sign answers",
    hud: (s) => [
      `⏱️ ${s.clock}s`,
      `📍 ${s.pct}%`,
      perHour(s.speed),
      ...rightWrong(s),
      `💥 ${s.crashes}`,
    ],
    end: ({ reason, left, right, crashes, of = 0, dist = 0 }) => ({
      won: reason === "arrived",
      score: right,
      line:
        reason === "arrived"
          ? `Delivered with ${left}s to spare — ${counted(right, "right lane")}, ${counted(crashes, "bump")}.`
          : `The clock ran out ${of - dist} m short; ${counted(right, "right lane")}.`,
    }),
  },
  "powder-and-pearl": {
    questions: "numeric",
    action: "FIRE",
    padKeys: [
      ["Digit1", "1"],
      ["Digit2", "2"],
      ["Digit3", "3"],
      ["Digit4", "4"],
    ],
    triumph: 3400,
    ...world3D("powder-and-pearl"),
    keys: "← → swing the guns · 1 to 4 pick one · ↑ ↓ powder · SPACE fire",
    hud: (s) => [`❤️ ${s.hp}`, `🚢 ${s.sunk}/${s.of}`, ...rightWrong(s)],
    end: ({ won, sunk, right, wrong }) => ({
      won: !!won,
      score: sunk,
      line: won
        ? `${counted(sunk, "ship")} sent to the bottom, ${counted(right, "true shot")}.`
        : `They boarded you with ${sunk} sunk; ${counted(wrong, "shot")} went wide.`,
    }),
  },
  "the-games": {
    questions: "numeric",
    action: (childLevel) => EVENT_INFO[eventAt(childLevel)].button,
    padKeys: [["ShiftLeft", "SHIFT"]],
    ...world3D("the-games"),
    keys(_tier, childLevel) {
      const { title, keys } = EVENT_INFO[eventAt(childLevel)];
      return `${title}: ${keys}`;
    },
    hud: (s) => {
      // No wind blows in a hall.
      const place = s.place ? `P${s.place}` : s.isWindy ? `💨 ${s.wind}` : "";
      return [
        String(s.title ?? s.event).toUpperCase(),
        `🎯 ${s.score}/${s.toWin}`,
        `❌ ${s.misses}`,
        `🎟️ ${s.attemptsLeft}`,
        s.clock === null ? place : `⏱️ ${s.clock}`,
      ];
    },
    end({ won, score, event }) {
      const medal = EVENT_INFO[event as EventId]?.medal ?? event;
      const line = won
        ? `Gold in ${medal} — ${score} on the board.`
        : `Out of attempts in ${medal} with ${score}; the wind was watching.`;
      return { won: !!won, score, line };
    },
  },
  "queen-in-the-green": {
    questions: "short",
    action: "STRIKE",
    triumph: 3000,
    ...world3D("queen-in-the-green"),
    keys: "← → choose a beast · SPACE strike",
    hud: (s) => [
      `❤️ ${s.heroHP}/${s.maxHP}`,
      `Stage ${s.stage}/${s.of}`,
      `✅ ${s.right}/${s.asked}`,
    ],
    end: ending(({ won, right }) =>
      won
        ? `The temple is open. ${counted(right, "rune")} read correctly.`
        : `They took you down at stage ${right + 1}.`,
    ),
  },
  "chasm-crossing": {
    questions: "short",
    action: "HOLD",
    triumph: 4200,
    ...world3D("chasm-crossing"),
    keys: "← → line up · HOLD SPACE to charge the leap, release to jump",
    thumbs: "← → line up · keep HOLD pressed to charge the leap, let go to jump",
    hud: (s) => [`Span ${s.span}/${s.of}`, `⏳ ${s.crumble}s`, `✅ ${s.right}`, `🕳️ ${s.falls}`],
    end: ending(({ won, right, falls }) =>
      won
        ? `Across. ${counted(right, "stone")}, ${counted(falls, "fall")}.`
        : "Three falls. The ledge won.",
    ),
  },
  "stepping-stones": {
    questions: "short",
    action: "HOP",
    triumph: 3000,
    ...world3D("stepping-stones"),
    keys: "← → choose a stone · ↑ hop",
    hud: (s) => [`Stone ${s.step}/${s.of}`, `🌊 ${s.tide}`, `✅ ${s.right}`, `💦 ${s.wet}`],
    end: ending(({ won, right, reason }) => {
      if (won) return `You beat the tide with ${right} right.`;
      return reason === "tide"
        ? "The tide took the crossing."
        : "Three soakings and the crossing is gone.";
    }),
  },
  "falling-sky": {
    questions: "numeric",
    action: "",
    triumph: 3400,
    ...world3D("falling-sky"),
    keys: "← → ↑ ↓ run under the trees with the basket",
    hud: (s) => [`🍎 ${s.caught}/${s.target}`, `❤️ ${s.lives - s.hurt}`, `↓ ${s.falling}`],
    end: ({ won, caught }) => ({
      won: !!won,
      score: caught,
      line: won
        ? `Basket full — ${counted(caught, "good apple")}.`
        : "Too many stones in the basket.",
    }),
  },
};
