import type { AvatarItem } from "../../src/shell/rewards/types.ts";

type Slot = "bg" | "cape" | "hat" | "pet";
type Row = [id: string, emoji: string, name: string, coins: number];

const inSlot = (slot: Slot, rows: Row[]): AvatarItem[] =>
  rows.map(([id, emoji, name, coins]) => ({ id, slot, emoji, name, coins }));

/**
 * What the avatar shop sells. The outfit is the figure itself: it takes the place of the face. Only
 * emoji that a phone of some years ago can draw.
 */
export const COSMETICS: AvatarItem[] = [
  ...inSlot("cape", [
    ["cat-suit", "😺", "Cat mask", 10],
    ["ghost", "👻", "Friendly ghost", 20],
    ["cowboy", "🤠", "Cowhand", 25],
    ["robot", "🤖", "Robot suit", 40],
    ["superhero", "🦸", "Hero cape", 60],
    ["fairy", "🧚", "Fairy wings", 60],
    ["alien", "👽", "Space visitor", 80],
    ["vampire", "🧛", "Velvet cloak", 100],
  ]),
  ...inSlot("hat", [
    ["bow", "🎀", "Bow", 10],
    ["sun-hat", "👒", "Sun hat", 15],
    ["helmet", "⛑️", "Rescue helmet", 25],
    ["top-hat", "🎩", "Top hat", 40],
    ["headphones", "🎧", "Headphones", 50],
    ["crown", "👑", "Crown", 120],
  ]),
  ...inSlot("pet", [
    ["snail", "🐌", "Turbo the snail", 10],
    ["chick", "🐥", "Chick", 20],
    ["kitten", "🐱", "Kitten", 35],
    ["puppy", "🐶", "Puppy", 35],
    ["penguin", "🐧", "Penguin", 50],
    ["fox", "🦊", "Fox", 60],
    ["t-rex", "🦖", "Tiny T. rex", 90],
    ["unicorn", "🦄", "Unicorn", 120],
  ]),
  ...inSlot("bg", [
    ["garden", "🌷", "Tulip garden", 10],
    ["beach", "🏖️", "Beach", 20],
    ["forest", "🌲", "Forest", 20],
    ["rainbow", "🌈", "Rainbow", 40],
    ["castle", "🏰", "Castle", 60],
    ["galaxy", "🌌", "Galaxy", 80],
  ]),
];

/** What only a rank gives; the ladder names them. */
export const RANK_GIFTS: AvatarItem[] = [
  ...inSlot("hat", [
    ["cap", "🧢", "Explorer's cap", 0],
    ["scholar", "🎓", "Scholar's cap", 0],
    ["medal", "🏅", "Champion's medal", 0],
    ["halo", "💫", "Ring of stars", 0],
  ]),
  ...inSlot("pet", [
    ["owl", "🦉", "Wise owl", 0],
    ["peacock", "🦚", "Royal peacock", 0],
    ["dragon", "🐲", "Dragon", 0],
  ]),
  ...inSlot("cape", [
    ["wizard", "🧙", "Wizard's robe", 0],
    ["genie", "🧞", "Genie", 0],
  ]),
  ...inSlot("bg", [
    ["sunrise", "🌅", "Mountain sunrise", 0],
    ["fireworks", "🎆", "Fireworks", 0],
  ]),
];
