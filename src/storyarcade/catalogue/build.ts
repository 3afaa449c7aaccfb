import type { WorldEntry } from "./types.ts";

/** Place the answer, or build on it. */
export const BUILD: WorldEntry[] = [
  {
    id: "kenney-citybuilder",
    title: "Town Plots",
    emblem: "🏡",
    story:
      "A town wants to be built here, and it is fussy. It has marked out plots with answers on them, and will only stand on the right one. Choose a house, aim, and set it down. On a wrong plot it sinks, politely, with its curtains drawn.",
    controls:
      "move the mouse to aim, click to build, R rotate, TAB next building, right-click demolish",
    answers: "plots of land with answers on them",
    pressure: "money, which houses cost",
    cast: "none (a building)",
    world: "a green field, for now",
    built: true,
    iframe: true,
  },
  {
    id: "kenney-match3",
    title: "Tile Match",
    emblem: "💎",
    story:
      "These tiles have been friends for years and somebody has mixed them up. Swap two, get three in a row, and they are off. Now and then one of them asks you something. The answer is on the board as well, trying to look like a tile.",
    controls: "drag a tile to swap, tap the tile that answers",
    answers: "tiles on the board with answers on them",
    pressure: "a question that does not wait for ever",
    cast: "none (a board)",
    world: "a board of coloured tiles",
    built: true,
    iframe: true,
  },
  {
    id: "plank-by-plank",
    title: "Plank by Plank",
    story:
      "The bridge is finished, apart from the middle. Planks have numbers, and the sawmill had a bad week.",
    controls: "← → choose a plank, SPACE lay it",
    answers: "numbered planks",
    pressure: "the first cart is coming",
    cast: "worker",
    world: "gorge",
    castNeeded: "builder",
  },
  {
    id: "the-tall-stack",
    title: "The Tall Stack",
    story:
      "The jam is on the top shelf and the ladder is at the neighbour's. Stack the boxes that have the answer on.",
    controls: "← → move the box, SPACE let it go",
    answers: "numbered boxes",
    pressure: "it leans",
    cast: "frog",
    world: "larder",
  },
  {
    id: "holding-back-the-river",
    title: "Holding Back the River",
    story:
      "Beavers build at night and the river gets up early. Put the log with the right number where it leaks.",
    controls: "← → choose a log, ↓ set it",
    answers: "numbered logs",
    pressure: "the leak gets wider",
    cast: "wolf",
    world: "forest stream",
    castNeeded: "beaver",
  },
  {
    id: "twig-and-mud",
    title: "Twig and Mud",
    story:
      "One swallow brings mud, the other opinions. The numbered beam that answers is the dry one.",
    controls: "← → choose a beam, SPACE build",
    answers: "numbered beams under the roof",
    pressure: "eggs do not wait",
    cast: "birb-blob",
    world: "barn",
    castNeeded: "second builder",
  },
  {
    id: "before-the-tide",
    title: "Before the Tide",
    story:
      "A sandcastle needs a moat more than a flag. Dig where the number is right and the sea goes round.",
    controls: "← → ↑ ↓ walk, SPACE dig",
    answers: "numbered spots in the sand",
    pressure: "each wave comes further",
    cast: "glub",
    world: "beach",
    castNeeded: "child on beach",
  },
  {
    id: "by-nightfall",
    title: "By Nightfall",
    story:
      "The wall has a hole the size of a wolf, and so has the wood a wolf. Numbered stones; one fits each gap.",
    controls: "← → choose a stone, SPACE set it",
    answers: "numbered stones",
    pressure: "the sun, which is nearly down",
    cast: "worker",
    world: "sheepfold",
    castNeeded: "mason",
  },
  {
    id: "bring-it-down-safely",
    title: "Bring It Down Safely",
    story:
      "The old chimney must fall between the school and the bakery. Take out the bricks whose numbers are right.",
    controls: "← → choose a brick, SPACE knock it out",
    answers: "numbered bricks",
    pressure: "a chimney falls once",
    cast: "worker",
    world: "factory yard",
    castNeeded: "crew",
  },
  {
    id: "ahead-of-the-train",
    title: "Ahead of the Train",
    story:
      "The railway opens today and is nearly long enough. Lay the numbered rail that fits, then the next, quickly.",
    controls: "← → choose a rail, SPACE lay it",
    answers: "numbered rails",
    pressure: "the train, with a brass band on board",
    cast: "worker",
    world: "plain",
    castNeeded: "navvy",
  },
  {
    id: "twig-by-twig",
    title: "Twig by Twig",
    story:
      "A stork's nest weighs as much as a car, and yours has no floor yet. Fetch the twigs with the right numbers.",
    controls: "← → ↑ ↓ fly, SPACE pick up",
    answers: "numbered twigs",
    pressure: "the other stork is back on Thursday",
    cast: "birb-blob",
    world: "church roof",
    castNeeded: "second bird",
  },
  {
    id: "cover",
    title: "Cover",
    story:
      "The other team has more snowballs but you have numbers. Build your wall of the blocks that answer.",
    controls: "← → choose a block, SPACE set it, ↓ duck",
    answers: "numbered blocks of snow",
    pressure: "snowballs",
    cast: "yeti-blob",
    world: "school yard in winter",
    castNeeded: "snow team",
  },
];
