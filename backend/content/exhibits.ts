/** Which moving model shows a topic best, where topics stand as halls in a street. */
const SHOWN_BY: Record<string, string> = {
  tens: `counting-to-20 numbers-to-100 hundreds-and-thousands reading-and-writing-numbers
    big-numbers-and-rounding adding-and-taking-away-to-20 adding-and-taking-away-to-100 column-methods
    adding-money-and-decimals coins-and-purses`,
  thermometer: "below-zero how-accurate metric-units being-a-scientist",
  binary: "powers-and-standard-form indices-and-surds logarithms-and-binomials",
  groups: `equal-groups times-tables-2-5-10 times-tables-3-4-8 times-tables-6-7-9 times-tables-11-12
    written-multiplication-and-division factors-multiples-and-primes perimeter-and-area`,
  balance: `rules-for-calculating proportion-every-day direct-and-inverse-proportion balance-and-machines
    expressions equations-and-inequalities quadratics-and-simultaneous-equations longer-heavier
    rulers-and-scales citizenship-fair-shares numerical-missing-numbers`,
  fractions: `halves-and-quarters fractions-as-numbers decimals using-fractions
    calculating-with-fractions percentages ratio`,
  "bar-chart": `percentage-change reading-charts averages probability comparing-data integration
    distributions thinking-with-data`,
  sequences: `patterns sequences-and-lines ways-to-answer verbal-words-inside-words
    verbal-codes-and-sequences verbal-links-and-logic non-verbal-series-and-sets
    non-verbal-grids-and-codes numerical-patterns numerical-thinking-in-steps`,
  solids: `shapes-around-us symmetry-and-quadrilaterals solids-and-nets areas-of-slanted-shapes circles
    lines-polygons-similarity volume-and-surface non-verbal-turns-and-mirrors
    non-verbal-paper-and-cubes`,
  clock: "angles circle-theorems-and-vectors telling-the-time planning-with-time",
  globe: `coordinates geography-where-in-the-world geography-map-skills geography-india
    geography-the-united-kingdom geography-people-on-the-move`,
  track: "speed-and-density",
  pendulum: `right-angled-triangles differentiation trigonometry-beyond-triangles forces-at-work
    waves-motion-and-radiation`,

  heart: "animals-around-us my-amazing-body food-bones-and-teeth heart-and-lungs",
  "plant-cell": "how-plants-live who-eats-whom",
  "animal-cell": "life-cycles-and-survival cells-at-work genes-and-inheritance",
  brain: "defence-and-control religion-beliefs-and-arguments sharp-readers",
  states: "materials-all-around changing-materials",
  water: "atoms-and-reactions",
  methane: "chemistry-by-numbers",
  prism: "pushes-magnets-and-light",
  circuit: "sound-and-circuits electricity-and-energy",
  "water-cycle": "weather-and-seasons geography-water-and-rock",
  volcano: "rocks-and-water geography-a-changing-planet",
  planets: "the-solar-system planet-and-stars-through-time",

  greetings: `first-sounds word-meanings word-detective words-with-a-voice verbal-word-meanings
    hindi-word-partners hindi-short-and-strong hindi-varnamala language-up-close`,
  notes: "poems-and-plays language-with-power",
  parliament: `writing-that-convinces citizenship-deciding-together
    citizenship-we-the-people-of-india`,
  "supply-demand": "economics-prices-interest-and-tax",
};

const exhibits = new Map(
  Object.entries(SHOWN_BY).flatMap(([exhibit, topics]) =>
    topics.split(/\s+/).map((topic) => [topic, exhibit] as const),
  ),
);

/** What is told in words and shown by none of the others is a book; history has its dates. */
export const exhibitOf = ({ id }: { id: string }): string =>
  exhibits.get(id) ?? (id.startsWith("history-") ? "timeline" : "book");
