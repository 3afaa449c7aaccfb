import type { WorldEntry } from "./types.ts";

/** Fly through the answer, or shoot it. */
export const FLY: WorldEntry[] = [
  {
    id: "aviator",
    title: "The Aviator",
    emblem: "🛩️",
    story:
      "Your aeroplane runs on coins. Nobody knows why, and the man who built it won't come down to tell. They hang in the sky in rows, each with an answer. Fly through the one that is right. The others go through the engine, and you will hear it.",
    controls: "move the mouse or your finger up and down",
    answers: "coins in the sky, one above the other",
    pressure: "an engine that is always hungry",
    cast: "a small red aeroplane",
    world: "the sky over a round sea",
    built: true,
    iframe: true,
  },
  {
    id: "warm-air",
    title: "Warm Air",
    story:
      "The glider has no engine and the hills have no lift. Over one of the numbered fields the air goes up.",
    controls: "← → bank, ↑ ↓ pitch",
    answers: "numbered fields",
    pressure: "you are always coming down",
    cast: "casual",
    world: "hills in summer",
  },
  {
    id: "through-the-cave",
    title: "Through the Cave",
    story:
      "The bat at the front has a cold and can't hear the walls. Call out the number of the way that is open.",
    controls: "← → turn, ↑ ↓ climb and dive",
    answers: "numbered openings in the rock",
    pressure: "thirty bats behind you",
    cast: "birb-blob",
    world: "cave",
  },
  {
    id: "through-the-rings",
    title: "Through the Rings",
    story:
      "The air show has begun and the pilot is at lunch. Smoke rings with numbers; the crowd knows the right ones.",
    controls: "← → ↑ ↓ fly, SPACE smoke",
    answers: "numbered rings of smoke",
    pressure: "the wind takes the rings apart",
    cast: "casual",
    world: "air show",
  },
  {
    id: "into-the-storm",
    title: "Into the Storm",
    story:
      "The weather balloon is in there and somebody has to read it. Between the clouds hang numbered gaps.",
    controls: "← → ↑ ↓ fly",
    answers: "numbered gaps between the clouds",
    pressure: "lightning, which does not do sums",
    cast: "casual",
    world: "thunderstorm",
  },
  {
    id: "the-stoop",
    title: "The Stoop",
    story:
      "A falcon falls faster than a car drives, and turns badly. Choose the numbered ledge before you let go.",
    controls: "← → choose, SPACE fold your wings",
    answers: "numbered ledges below",
    pressure: "the ground",
    cast: "birb-blob",
    world: "city of towers",
  },
  {
    id: "home-before-dark",
    title: "Home Before Dark",
    story:
      "Every chimney in the street has a nest and they all look the same. Yours has the number that answers.",
    controls: "← → fly, ↓ land",
    answers: "numbered chimneys",
    pressure: "the light goes",
    cast: "birb-blob",
    world: "street at dusk",
  },
  {
    id: "above-the-weather",
    title: "Above the Weather",
    story:
      "The balloon goes where the wind goes, and there are four winds. Each blows at a height with a number.",
    controls: "HOLD SPACE to burn, ↓ let air out",
    answers: "numbered winds, one above the other",
    pressure: "the gas runs low",
    cast: "casual",
    world: "above the clouds",
    castNeeded: "balloon",
  },
  {
    id: "wing-to-wing",
    title: "Wing to Wing",
    story:
      "The two planes must swap a letter in the air. The numbered smoke shows on which side the wind is calm.",
    controls: "← → ↑ ↓ keep your place, SPACE hand over",
    answers: "numbered trails of smoke",
    pressure: "there is one letter",
    cast: "casual",
    world: "open sky",
  },
  {
    id: "the-thief",
    title: "The Thief",
    story:
      "A magpie has the crown and eleven nests to hide it in. They are numbered, because magpies are tidy.",
    controls: "← → ↑ ↓ fly, SPACE look into a nest",
    answers: "numbered nests",
    pressure: "she is moving it again",
    cast: "birb-blob",
    world: "palace park",
  },
  {
    id: "the-long-way-south",
    title: "The Long Way South",
    story:
      "The old goose who knew the way has retired. Lakes with numbers lie below, and one of them has food.",
    controls: "← → lead, ↓ land",
    answers: "numbered lakes",
    pressure: "a whole flock, asking whether you are there yet",
    cast: "birb-blob",
    world: "half a continent",
    castNeeded: "flock",
  },
  {
    id: "spacepirates",
    title: "Raider Lock",
    emblem: "🚀",
    story:
      "The raiders have stolen your landing code, and cut it up so that nobody has all of it. Each carries an answer on the hull. Shoot the ship that is right, and a bit of the code is yours again. The others shoot back, and they have had practice.",
    controls: "mouse to steer, click to fire, right-click missile, W boost, S brake, Q flip",
    answers: "raiders with answers on their hulls",
    pressure: "a shield that does not grow back",
    cast: "a small fighter, and raiders",
    world: "outside a locked space station",
    built: true,
    iframe: true,
  },
  {
    id: "spacegame",
    title: "Rock Run",
    emblem: "☄️",
    story:
      "Somebody has been numbering the asteroids. It must have taken years, and now you are going to shoot them. Read the question, find the rock that answers, fire. The wrong ones break as well, but towards you.",
    controls: "move the mouse to steer, click to shoot",
    answers: "rocks with answers on them",
    pressure: "rocks without any",
    cast: "a small ship",
    world: "a belt of asteroids",
    built: true,
    iframe: true,
  },
];
