import { pick, type Random, shuffle } from "../random.ts";

export const ANIMAL_GROUPS = [
  "Mammal",
  "Bird",
  "Fish",
  "Reptile",
  "Amphibian",
  "Invertebrate",
] as const;

export const ANIMAL_DIETS = ["Herbivore", "Carnivore", "Omnivore", "Detritivore"] as const;

type AnimalGroup = (typeof ANIMAL_GROUPS)[number];
type AnimalDiet = (typeof ANIMAL_DIETS)[number];

export interface Animal {
  n: string;
  /** An emoji, or the name of a drawing. */
  e: string;
  g: AnimalGroup;
  d: AnimalDiet;
  /** The more often an animal is taken for one of another group, the higher. */
  band: number;
  /** Tells why it belongs to its group, and what it eats. */
  fact: string;
}

type Row = readonly [n: string, e: string, g: AnimalGroup, d: AnimalDiet, fact: string];

// biome-ignore format: a table reads best with one row a line
const BY_BAND: Readonly<Record<number, readonly Row[]>> = {
  1: [
    ["Cow", "🐄", "Mammal", "Herbivore", "Cows eat grass and feed their calves on milk."],
    ["Rabbit", "🐇", "Mammal", "Herbivore", "Rabbits have fur and eat grass and leaves."],
    ["Lion", "🦁", "Mammal", "Carnivore", "Lions hunt for meat, and lionesses feed their cubs on milk."],
    ["Pig", "🐷", "Mammal", "Omnivore", "Piglets drink milk; grown pigs eat roots, fruit and worms."],
    ["Brown bear", "🐻", "Mammal", "Omnivore", "Brown bears have fur and eat berries as well as fish."],
    ["Chicken", "🐔", "Bird", "Omnivore", "Chickens have feathers and peck up seeds and insects."],
    ["Duck", "🦆", "Bird", "Omnivore", "Ducks have feathers and eat water plants, snails and insects."],
    ["Shark", "🦈", "Fish", "Carnivore", "Sharks breathe through gills and eat other sea animals."],
    ["Snake", "🐍", "Reptile", "Carnivore", "Snakes have dry, scaly skin and swallow their prey whole."],
    ["Frog", "🐸", "Amphibian", "Carnivore", "Frogs start life as tadpoles; grown ones catch insects."],
    ["Bee", "🐝", "Invertebrate", "Herbivore", "Bees have no backbone and feed on nectar and pollen."],
    ["Butterfly", "🦋", "Invertebrate", "Herbivore", "Butterflies have no backbone and sip nectar from flowers."],
  ],
  2: [
    ["Elephant", "🐘", "Mammal", "Herbivore", "Elephants feed their calves on milk and eat grass, leaves and bark."],
    ["Tiger", "🐅", "Mammal", "Carnivore", "Tigers have fur and hunt deer and wild pigs."],
    ["Red fox", "🦊", "Mammal", "Omnivore", "Foxes have fur and eat mice, worms and berries."],
    ["Penguin", "🐧", "Bird", "Carnivore", "Penguins can't fly, but they have feathers; they catch fish."],
    ["Peacock", "🦚", "Bird", "Omnivore", "Peacocks have feathers and eat seeds, insects and small lizards."],
    ["Goldfish", "🐠", "Fish", "Omnivore", "Goldfish breathe through gills and eat plants and insects."],
    ["Crocodile", "🐊", "Reptile", "Carnivore", "Crocodiles have scaly skin, lay eggs on land and hunt for meat."],
    ["Giant tortoise", "🐢", "Reptile", "Herbivore", "Giant tortoises have scaly skin and eat grass, leaves and cactus."],
    ["Spider", "🕷️", "Invertebrate", "Carnivore", "Spiders have no backbone; they catch insects."],
    ["Garden snail", "🐌", "Invertebrate", "Herbivore", "Snails have a shell but no backbone, and eat leaves."],
    ["Ant", "🐜", "Invertebrate", "Omnivore", "Ants have no backbone and eat seeds, sweet juices and insects."],
  ],
  4: [
    ["Dolphin", "🐬", "Mammal", "Carnivore", "Dolphins breathe air, feed their calves on milk and catch fish."],
    ["Kangaroo", "🦘", "Mammal", "Herbivore", "Kangaroos feed their joeys on milk and eat grass."],
    ["Giraffe", "🦒", "Mammal", "Herbivore", "Giraffes feed their calves on milk and eat leaves from tall trees."],
    ["Eagle", "🦅", "Bird", "Carnivore", "Eagles have feathers and catch other animals with their claws."],
    ["Pufferfish", "🐡", "Fish", "Omnivore", "Pufferfish breathe through gills and eat shellfish and algae."],
    ["Komodo dragon", "🦎", "Reptile", "Carnivore", "Komodo dragons are giant lizards with scaly skin; they eat deer."],
    ["Chameleon", "🦎", "Reptile", "Carnivore", "Chameleons have scaly skin and catch insects with their long tongue."],
    ["Toad", "🐸", "Amphibian", "Carnivore", "Toads start life as tadpoles; grown ones eat insects and slugs."],
    ["Newt", "newt", "Amphibian", "Carnivore", "Newts have moist skin without scales and eat worms and insects."],
    ["Octopus", "🐙", "Invertebrate", "Carnivore", "An octopus has no bones at all; it eats crabs."],
    ["Scorpion", "🦂", "Invertebrate", "Carnivore", "Scorpions have no backbone; they catch insects and spiders."],
    ["Earthworm", "earthworm", "Invertebrate", "Detritivore", "Earthworms have no backbone and eat dead leaves in the soil."],
  ],
  6: [
    ["Pipistrelle bat", "🦇", "Mammal", "Carnivore", "Bats have fur and feed their pups on milk; pipistrelles eat midges."],
    ["Blue whale", "🐋", "Mammal", "Carnivore", "Blue whales breathe air, feed their calves on milk and eat tiny krill."],
    ["Barn owl", "🦉", "Bird", "Carnivore", "Barn owls have soft feathers and hunt voles and mice at night."],
    ["Salmon", "🐟", "Fish", "Carnivore", "Salmon breathe through gills and eat smaller fish and shrimps."],
    ["Clownfish", "🐠", "Fish", "Omnivore", "Clownfish breathe through gills and eat algae and tiny animals."],
    ["Leatherback turtle", "🐢", "Reptile", "Carnivore", "Sea turtles breathe air and lay eggs on land; leatherbacks eat jellyfish."],
    ["Slow-worm", "🐍", "Reptile", "Carnivore", "Slow-worms are lizards without legs; they have scales and eat slugs."],
    ["Fire salamander", "salamander", "Amphibian", "Carnivore", "Salamanders have moist skin without scales; this one eats slugs."],
    ["Axolotl", "axolotl", "Amphibian", "Carnivore", "Axolotls are salamanders that live in water and eat worms."],
    ["Squid", "🦑", "Invertebrate", "Carnivore", "Squid have no backbone; they catch fish and shrimps."],
    ["Seven-spot ladybird", "🐞", "Invertebrate", "Carnivore", "Ladybirds have no backbone; seven-spots eat greenfly."],
    ["Shore crab", "🦀", "Invertebrate", "Omnivore", "Crabs have a shell but no backbone; shore crabs eat mussels and algae."],
  ],
};

export const ANIMAL_BANK: readonly Animal[] = Object.entries(BY_BAND).flatMap(([band, rows]) =>
  rows.map(([n, e, g, d, fact]) => ({ n, e, g, d, band: Number(band), fact })),
);

/** The highest band that a tier is asked. */
function animalBand(tier: number): number {
  if (tier <= 2) return 2;
  return tier <= 4 ? 4 : 6;
}

interface AnimalQuestion {
  animal: Animal;
  question: string;
  key: AnimalGroup | AnimalDiet;
  opts: readonly string[];
}

export function animalQuestion(tier: number, random: Random = Math.random): AnimalQuestion {
  const animal = pick(
    ANIMAL_BANK.filter(({ band }) => band <= animalBand(tier)),
    random,
  );
  if (tier >= 5 && random() < 0.45) {
    const opts = shuffle(ANIMAL_DIETS, random);
    return { animal, question: "What does it eat?", key: animal.d, opts };
  }
  const others = ANIMAL_GROUPS.filter((group) => group !== animal.g);
  const opts = shuffle([animal.g, ...shuffle(others, random).slice(0, 3)], random);
  return { animal, question: "Which group is it?", key: animal.g, opts };
}
