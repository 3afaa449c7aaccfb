import { type Random, shuffle } from "../random.ts";

export interface ScienceFact {
  s: string;
  isTrue: boolean;
  /** From everyday facts to those of the later school years. */
  band: number;
}

const BANDS: readonly { right: readonly string[]; wrong: readonly string[] }[] = [
  {
    right: [
      "The Sun is a star.",
      "Green plants need light to grow well.",
      "Ice is frozen water.",
      "Fish take in oxygen through their gills.",
      "Caterpillars turn into butterflies or moths.",
      "The heart pumps blood around the body.",
      "Tadpoles can grow into frogs.",
      "Magnets attract iron.",
      "The Moon travels around the Earth.",
    ],
    wrong: [
      "Spiders have six legs.",
      "Penguins can fly.",
      "The Moon makes its own light.",
      "Whales are fish.",
      "Magnets attract wood.",
    ],
  },
  {
    right: [
      "Light travels faster than sound.",
      "The Earth takes about 365 days to go around the Sun.",
      "Copper lets electricity flow through it.",
      "Bats are mammals.",
      "At sea level, water boils at 100°C.",
      "Jupiter is the largest planet in our solar system.",
      "Roots take in water from the soil.",
      "Sounds are made by things that vibrate.",
      "Friction slows down a sliding box.",
      "Dolphins have to come up for air.",
      "Fossils tell us about living things of long ago.",
      "Bees carry pollen from flower to flower.",
    ],
    wrong: ["Sound can travel through empty space.", "The Sun travels around the Earth."],
  },
  {
    right: [
      "Protons are found in the nucleus of an atom.",
      "A water molecule holds two atoms of hydrogen.",
      "Plants take in carbon dioxide for photosynthesis.",
      "DNA carries the instructions of living things.",
      "Lemon juice has a pH below 7.",
      "Most of the air around us is nitrogen.",
      "Electrons have a negative charge.",
      "Arteries carry blood away from the heart.",
      "Diamond is a form of carbon.",
      "Antibiotics do not work against viruses.",
      "Red blood cells carry oxygen.",
      "Gravity is weaker on the Moon than on the Earth.",
    ],
    wrong: ["Electrons are heavier than protons.", "Sound travels faster in air than in steel."],
  },
];

export const SCIENCE_FACTS: readonly ScienceFact[] = BANDS.flatMap(({ right, wrong }, i) => [
  ...right.map((s) => ({ s, isTrue: true, band: i + 1 })),
  ...wrong.map((s) => ({ s, isTrue: false, band: i + 1 })),
]);

/** The highest band that a tier is asked. */
function factBand(tier: number): number {
  if (tier <= 3) return 1;
  return tier <= 5 ? 2 : 3;
}

/** The facts of a game: so many wrong ones that always tapping "True" wins nothing. */
export function factDeck(
  tier: number,
  count: number,
  random: Random = Math.random,
): readonly ScienceFact[] {
  const pool = shuffle(
    SCIENCE_FACTS.filter(({ band }) => band <= factBand(tier)),
    random,
  );
  const wrongCount = tier <= 3 ? 5 : 6;
  const wrong = pool.filter(({ isTrue }) => !isTrue).slice(0, wrongCount);
  const right = pool.filter(({ isTrue }) => isTrue).slice(0, count - wrongCount);
  return shuffle([...wrong, ...right], random);
}
