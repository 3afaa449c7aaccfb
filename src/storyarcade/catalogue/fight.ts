import type { WorldEntry } from "./types.ts";

/** Games of an arena or a table. */
export const ARENAS: WorldEntry[] = [
  {
    id: "towerdefense",
    title: "Tower Defense",
    emblem: "🏰",
    story:
      "Something is coming up the valley, and it wants to be inside your gate. You have gold, and tiles to build towers on. When more is needed it drops from the sky, in crates with answers on them. The right crate is full. The others are duds, and land harder.",
    controls: "click a tile to build, click the crate that answers, W starts the next wave",
    answers: "crates that come down by parachute",
    pressure: "waves, each longer than the last",
    cast: "towers, and what they are for",
    world: "a valley with one gate",
    built: true,
    iframe: true,
  },
  {
    id: "racing",
    title: "Desert Drift",
    emblem: "🏜️",
    story:
      "In this desert nobody brakes. They turn sideways, and let the sand do it. Rings stand along the lap with answers on them. Slide through the one that is right, and there is more turbo in the tank. The sand remembers the others.",
    controls: "↑ accelerate, ← → steer, SPACE drift, SHIFT turbo, R reset",
    answers: "rings along the lap",
    pressure: "a lap has an end, and so has the turbo",
    cast: "a car with a long bonnet",
    world: "a desert with tyre marks",
    built: true,
    iframe: true,
  },
  {
    id: "ablast",
    title: "Creature Blast",
    emblem: "👾",
    story:
      "They are fluffy, they are cross, and they have come in waves. Each carries an answer, like a sandwich. Blast the one that is right, and it goes off in a puff and is home before you are. The wrong ones take it as an invitation.",
    controls: "move the mouse to aim, click to blast",
    answers: "creatures, each carrying an answer",
    pressure: "they come closer to look at you",
    cast: "none (first person)",
    world: "a clearing, at the wrong moment",
    built: true,
    iframe: true,
  },
  {
    id: "folio",
    title: "Truck Park",
    emblem: "🚛",
    story:
      "This is a playground for trucks. There are ramps, and there are skittles as high as you, and nobody says slow down. There are also rings with answers on them. Drive through the right ones, and the place is yours. The skittles you may have in any case.",
    controls: "↑ ↓ drive, ← → steer, SHIFT boost, SPACE brake",
    answers: "rings between the ramps",
    pressure: "so much else to drive into",
    cast: "a toy truck",
    world: "a playground",
    built: true,
    iframe: true,
  },
  {
    id: "pool",
    title: "Eight Ball",
    emblem: "🎱",
    story:
      "The numbers on these balls are answers, and your uncle says that he has never lost. Pull back from the white ball, aim, let go. Pot the ball that is right before you run out of shots. Your uncle will tell you about the angle. He tells everybody.",
    controls: "drag back from the cue ball to aim and set power, release to shoot",
    answers: "balls with answers on them",
    pressure: "a few shots for each rack",
    cast: "none (a table)",
    world: "a pool table under a lamp",
    built: true,
    iframe: true,
  },
  {
    id: "chess",
    title: "Grandmaster's Clock",
    emblem: "♟️",
    story:
      "The grandmaster plays well, and slowly. You play well too, but the clock is hers and it likes her. Now and then the board asks you something about chess. Know it, and you get seconds back, and a hint. She pretends not to look.",
    controls: "drag a piece to a lit square, answer the board to win clock time and a hint",
    answers: "the answers beside the board",
    pressure: "a clock that only runs when it is your turn",
    cast: "a grandmaster, unseen",
    world: "a chessboard in a quiet room",
    built: true,
    iframe: true,
    subject: "chess",
  },
];

/** Strike the answer. */
export const FIGHTS: WorldEntry[] = [
  {
    id: "queen-in-the-green",
    title: "The Queen in the Green",
    emblem: "🐺",
    story:
      "The Queen is held in the temple at the valley's end. Beasts come out of the green, each with a rune over its head, and only one rune answers the riddle over the road.",
    controls: "← → choose a beast, SPACE strike",
    answers: "a rune over each beast: strike the right one, and all run off",
    pressure: "beasts closing on you while you decide",
    cast: "wolf",
    world: "jungle valley",
    built: true,
  },
  {
    id: "the-guardian",
    title: "The Guardian",
    story:
      "The statue moves when nobody answers it. It has numbered plates, and one of them covers the off switch.",
    controls: "← → circle, SPACE strike",
    answers: "numbered plates of stone",
    pressure: "it turns faster than it used to",
    cast: "orc-blob",
    world: "temple yard",
  },
  {
    id: "the-long-night",
    title: "The Long Night",
    story:
      "Shadows come to the campfire and want a seat. Throw light on the one with the right number; it will leave.",
    controls: "← → turn, SPACE hold up the torch",
    answers: "numbers in the shadows' eyes",
    pressure: "the wood burns down",
    cast: "wolf",
    world: "campfire",
  },
  {
    id: "hold-the-line",
    title: "Hold the Line",
    story:
      "The hedgehogs are defending the compost. Badgers come in rows, and the one with the answer leads them.",
    controls: "← → change place, SPACE bristle",
    answers: "numbers on the badgers",
    pressure: "rows of badgers",
    cast: "wolf",
    world: "bottom of the garden",
  },
  {
    id: "push-out",
    title: "Push Out",
    story:
      "Two sumo frogs, one lily pad. The numbered side that answers is slippery, and he is standing on it.",
    controls: "← → step, SPACE push",
    answers: "numbered edges of the lily pad",
    pressure: "he is also pushing",
    cast: "frog",
    world: "pond",
  },
  {
    id: "rope-pull",
    title: "Rope Pull",
    story:
      "The village has one bell and two churches. Pull when the knot with the right number passes your hands.",
    controls: "SPACE pull, ↓ dig in",
    answers: "numbered knots in the rope",
    pressure: "the other half of the village",
    cast: "orc-blob",
    world: "village green",
    castNeeded: "second team",
  },
  {
    id: "blade-and-counter",
    title: "Blade and Counter",
    story:
      "The fencing master has never been hit and would like to know how it feels. His numbered guard is open once.",
    controls: "← → step, ↑ ↓ guard, SPACE lunge",
    answers: "numbered guards",
    pressure: "he is polite, and quick",
    cast: "casual",
    world: "fencing hall",
  },
  {
    id: "the-gate-falls",
    title: "The Gate Falls",
    story:
      "They are inside because it rained, and the key is lost. Swing the ram at the board with the right number.",
    controls: "← → aim, HOLD SPACE to swing",
    answers: "numbered boards of the gate",
    pressure: "arms, which get longer",
    cast: "orc-blob",
    world: "castle gate",
    castNeeded: "ram crew",
  },
  {
    id: "cornering-the-beast",
    title: "Cornering the Beast",
    story:
      "The beast has eaten the washing, again. Close the numbered gaps in the hedge that it would run for.",
    controls: "← → ↑ ↓ run, SPACE stand",
    answers: "numbered gaps in the hedge",
    pressure: "it is wearing your shirt",
    cast: "wolf",
    world: "gardens",
    castNeeded: "hunt pack",
  },
  {
    id: "silent-approach",
    title: "Silent Approach",
    story:
      "The giant sleeps on the only spoon. Of the numbered floorboards that lead to him, one in three is quiet.",
    controls: "← → choose a board, ↑ tiptoe",
    answers: "numbered floorboards",
    pressure: "his breathing has changed",
    cast: "frog",
    world: "giant's kitchen",
  },
];
