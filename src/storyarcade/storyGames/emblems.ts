import { SPACES } from "../../core/facts/spaces.ts";

const TABLE = `
  grand-prix 🏎️, rush-hour 🚗, kenney-racing 🚙, trucktown 🚚, hexgl 🛸, sketchbook 📬, last-road 🛢️,
  chasm-crossing 🐸, stepping-stones 🌊, summerfestival 🏮, kenney-platformer 🏝️, godot-platformer 🤖,
  aviator 🛩️, spacepirates 🚀, spacegame ☄️, towerdefense 🏰, racing 🏜️, ablast 👾, folio 🚛, pool 🎱,
  story-dragon 🐉, story-detective 🔍, story-myth 🏺, story-crown 👑, story-hero 🦸, story-alchemist 🧪,
  story-voyage 🗺️, story-clockwork ⚙️, story-chronicle 📜, story-stars 🔭, story-lighthouse 📻,
  story-expedition 🥾, story-frost ❄️, story-station 🚕, story-pirate 🧭, story-bakery 🥐, story-ridge ⛰️,
  story-reef 🐠, story-migration 🐑, queen-in-the-green 🐺, threefps 🎯, the-games 🏅, powder-and-pearl ⚓,
  kenney-citybuilder 🏡, kenney-match3 💎, squash-the-creeps 🐛, falling-sky 🍎, chess ♟️
`;

/** What stands on the cards of worlds that have no picture. */
export const EMBLEMS: ReadonlyMap<string, string> = new Map([
  ...TABLE.split(",").map((pair) => pair.trim().split(" ") as [string, string]),
  ...Object.entries(SPACES).map(([id, { emoji }]) => [id, emoji] as const),
]);
