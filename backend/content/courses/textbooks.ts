interface BookChapter {
  name: string;
  skillIds: string[];
}

/** Subject → class → the chapters of its book: a line each, its name before the skills it practises. */
const BOOKS: Record<string, Record<number, string>> = {
  maths: {
    1: `
      How many are there?: count-objects one-more-one-less
      More, fewer or the same: compare-amounts
      Shapes all around: flat-shapes solid-shapes
      Long and short, heavy and light: compare-lengths compare-weights
      Adding up to 20: number-bonds add-within-20
      Taking away from 20: subtract-within-20
      Bundles of ten: count-in-steps tens-and-ones
      What comes next?: repeating-patterns
      Telling the hour: clock-hours`,
    2: `
      Numbers up to 100: tens-and-ones compare-numbers-to-100
      Adding tens and ones: add-two-digit-numbers
      Taking away tens and ones: subtract-two-digit-numbers missing-numbers
      Equal groups and fair shares: groups-of-the-same-size share-equally doubles-and-halves
      Tables of 2, 5 and 10: times-table-2 times-table-5 times-table-10
      Patterns that grow: growing-patterns
      Coins in a purse: coin-totals ways-to-pay
      Measuring with a ruler: ruler-lengths
      Minutes on the clock: clock-hours clock-minutes
      Charts made of pictures: pictograms`,
    3: `
      Hundreds, tens and ones: value-of-a-digit numbers-in-words
      Sums in columns: column-addition column-subtraction
      Tables of 3, 4 and 8: times-table-3 times-table-4 times-table-8
      Parts of a whole: halves-and-quarters-of-amounts name-fractions
      Reading a scale: reading-scales
      Shopping and change: money-and-change
      Solids and turns: solid-shapes turns
      The hidden number: balance-scales
      Bars that tell a story: bar-charts`,
    4: `
      Thousands: ten-hundred-thousand-more order-numbers-to-10000
      Tables up to 12: times-table-6 times-table-7 times-table-9 times-table-11 times-table-12
      Multiplying by one digit: short-multiplication
      Two steps to the answer: two-step-problems
      Equal fractions: equivalent-fractions add-fractions-same-denominator
      A fraction of the sweets: fractions-of-amounts
      Planning a journey: 24-hour-clock units-of-time time-gaps
      Round the edge: rectangle-perimeter
      Folding and matching: lines-of-symmetry
      Tables with rows and columns: two-way-tables`,
    5: `
      Very large numbers: numbers-to-ten-million round-whole-numbers
      Multiplying large numbers: long-multiplication
      Dividing and what is left: short-division remainders-in-real-life
      Factors and multiples: factors-and-multiples
      Corners and angles: types-of-angle angles-on-a-line
      More than one whole: mixed-numbers compare-fractions
      Tenths and hundredths: tenths-and-hundredths order-decimals
      Metres, grams and litres: length-units mass-units capacity-units
      Covering a floor: rectangle-area
      Building with cubes: counting-cubes faces-edges-vertices
      Finding the place: plotting-points
      Lines that rise and fall: line-graphs`,
    6: `
      Large numbers and estimates: round-whole-numbers order-of-operations
      Primes and common factors: prime-numbers prime-factors hcf-and-lcm
      Below zero: negative-numbers add-subtract-negative-numbers
      Adding fractions: equivalent-fractions add-fractions
      Working with decimals: add-subtract-decimals multiply-decimals
      Letters in place of numbers: function-machines letters-for-numbers
      Ratios and recipes: simplify-ratios scale-a-recipe
      Flat shapes and their mirrors: quadrilaterals lines-of-symmetry
      Boxes unfolded: nets
      Edges and areas: compound-area triangle-area
      Showing data: pictograms bar-charts`,
    7: `
      Multiplying below zero: multiply-divide-negative-numbers
      Multiplying and dividing fractions: multiply-fractions divide-fractions
      Finding the unknown: solving-equations
      Expressions: like-terms substitution
      Angles where lines cross: angles-on-a-line parallel-line-angles
      Inside a triangle: angles-in-triangles
      Ratio and per cent: share-in-a-ratio fractions-decimals-percentages write-as-a-percentage
      Slanted shapes: triangle-area parallelogram-area
      Squares, cubes and powers: squares-cubes-and-roots index-laws
      The typical value: mean median-mode-range
      How likely is it?: chances`,
    8: `
      Equations with two sides: x-on-both-sides
      Polygons: quadrilaterals polygon-angles
      Squares, cubes and their roots: squares-cubes-and-roots
      Profit, discount and interest: percentage-increase-decrease find-the-percentage-change compound-percentage-change
      Multiplying out brackets: expanding-brackets
      Putting back the brackets: factorising
      Surface and volume: cuboid-volume surface-area prism-volume
      Very large and very small: index-laws standard-form
      Growing and shrinking together: direct-proportion inverse-proportion
      Slices of a pie: pie-charts
      From table to line: drawing-lines`,
    9: `
      Roots that never end: simplify-surds rationalise-denominators negative-and-fractional-indices
      Expressions with powers: expanding-brackets factorising factorising-quadratics
      Points on the plane: four-quadrants
      Equations that draw lines: drawing-lines gradients
      Parallel lines: parallel-line-angles
      Triangles and their angles: angles-in-triangles
      Circles and their angles: circle-theorems
      Cylinders, prisms and boxes: surface-area prism-volume
      Reading data closely: mean-from-a-table scatter-graphs`,
    10: `
      Numbers from primes: prime-factors hcf-and-lcm
      Two unknowns at once: simultaneous-equations
      Quadratic equations: factorising-quadratics solving-quadratics quadratic-graphs
      Sequences with equal steps: nth-term
      Same shape, other size: similar-shapes pythagoras
      Slopes and points: gradients
      Sine, cosine and tangent: trigonometry-sides trigonometry-angles
      Circles and tangents: circle-theorems
      Slices of a circle: circle-area sectors
      Volumes of solids: surface-area prism-volume
      Grouped data: mean-from-a-table cumulative-frequency
      Chances combined: chances combined-events`,
    11: `
      Sets and their overlaps: venn-diagrams
      Angles in radians: radians
      Trigonometric identities: trigonometric-identities
      Ranges of solutions: inequalities
      Powers of a bracket: binomial-expansion
      Sequences: nth-term
      Straight lines: drawing-lines gradients
      The slope of a curve: differentiate-powers
      Two events in a row: combined-events`,
    12: `
      Rules for derivatives: differentiate-powers chain-and-product-rules
      Highest and lowest points: stationary-points
      Integrals: integrate-powers
      The area under a curve: area-under-a-curve
      Arrows with a length: vectors
      Logarithms: logarithms
      Distributions of chance: binomial-distribution normal-distribution`,
  },
  science: {
    1: `
      My body: body-parts-and-senses
      Animals and their young: animals-and-their-babies
      Parts of a plant: parts-of-a-plant
      Sun, rain and clothes: weather-and-clothes
      Things that float: floating-and-sinking
      Push and pull: pushes-and-pulls`,
    2: `
      Families of animals: groups-of-animals
      Where they live: animal-and-plant-habitats
      Keeping well: staying-healthy
      Round the year: four-seasons
      What is it made of?: what-things-are-made-of choosing-materials`,
    3: `
      What plants need: parts-of-a-plant what-plants-need
      The food on our plate: food-groups
      Bones and muscles: skeleton-and-muscles
      Light and its shadows: light-and-shadows
      Magnets: magnets
      Stones and soil: rocks-soils-and-fossils
      Measuring things: measuring-tools reading-results`,
    4: `
      Who eats whom?: food-chains sorting-keys
      From tooth to stomach: teeth-and-digestion
      Solid, liquid, gas: solids-liquids-and-gases
      Where rain comes from: the-water-cycle
      How we hear: sound
      Lighting a bulb: simple-circuits
      A fair test: fair-tests`,
    5: `
      Seeds and how they travel: from-flower-to-seed
      Growing up: life-cycles-of-animals
      Mixing and separating: separating-mixtures
      Changes for good: changes-that-last
      Earth, Sun and Moon: sun-earth-and-moon
      Our neighbours in space: the-planets
      Falling and slowing down: gravity-and-friction`,
    6: `
      What food gives us: food-groups teeth-and-digestion
      Getting things apart: separating-mixtures
      Fit for their home: adaptation-and-evolution animal-and-plant-habitats
      Muscles, bones and joints: skeleton-and-muscles
      Bulbs and switches: simple-circuits brighter-bulbs
      Magnets and compasses: magnets
      Shadows and pinholes: light-and-shadows`,
    7: `
      How plants make food: photosynthesis
      Sour and soapy: acids-and-alkalis
      Heart and pulse: heart-and-blood
      Breathing: breathing
      Fast and slow: measuring-speed
      Circuits and their symbols: brighter-bulbs
      Planning an experiment: variables-and-conclusions`,
    8: `
      The smallest living parts: animal-and-plant-cells
      Webs of life: food-webs
      Germs and defences: fighting-disease
      Metals and other elements: elements-and-compounds
      Friction and falling: gravity-and-friction
      Why ships float: density-and-floating
      Sounds high and low: sound
      The night sky: the-planets lives-of-stars`,
    9: `
      Particles: solids-liquids-and-gases
      Pure or mixed?: elements-and-compounds separating-mixtures
      Inside the atom: inside-the-atom
      Cells: animal-and-plant-cells
      Describing motion: measuring-speed using-formulas
      Weight and density: density-and-floating
      Work and energy: energy-and-power
      Waves of sound: waves`,
    10: `
      Writing reactions: balancing-equations
      Acids, bases and salts: acids-and-alkalis
      Staying alive: photosynthesis breathing heart-as-a-pump
      Signals in the body: nerves-and-hormones
      Passing on features: punnett-squares
      Current and resistance: resistance series-and-parallel
      What electricity costs: energy-and-power
      Food webs and climate: food-webs climate-change`,
    11: `
      Measuring and its limits: errors-and-uncertainty
      Motion in a straight line: equations-of-motion
      Waves: waves
      Counting particles: counting-in-moles
      Reactions that go both ways: ph-and-equilibrium
      The heart at work: heart-as-a-pump
      Nerves and hormones: nerves-and-hormones`,
    12: `
      Circuits: resistance series-and-parallel
      Light as particles: photons
      The nucleus and its decay: half-life
      Solutions: concentration-and-titration
      From gene to protein: dna-to-protein
      Genes in a population: punnett-squares allele-frequencies`,
  },
  humanities: {
    3: `
      North, south, east, west: geography-compass-points
      Then and now: history-long-ago-and-today
      Indians we remember: history-famous-indians
      Our land: geography-indian-land
      What we need, what we want: economics-needs-and-wants`,
    4: `
      Water on the move: geography-water-cycle
      Festivals: religion-festivals citizenship-indian-holidays
      Our states: geography-indian-states
      Places of prayer: religion-places-of-worship`,
    5: `
      Rivers: geography-rivers
      Saving and spending: economics-saving-and-spending
      Rights and duties: citizenship-rights-and-responsibilities`,
    6: `
      Continents and oceans: geography-continents-and-oceans
      Finding a place on the map: geography-grid-references
      Dates and centuries: history-dates-and-centuries
      How we know about the past: history-sources
      The first cities: history-indus-valley
      A kingdom on a river: history-ancient-egypt`,
    7: `
      Fire under the ground: geography-volcanoes
      Time around the world: geography-time-zones
      Faiths in daily life: religion-ways-of-living
      Kingdoms and empires: history-indian-empires
      Making laws: citizenship-lok-sabha-and-laws
      Choosing a government: citizenship-indian-elections`,
    8: `
      Machines change the world: history-industrial-revolution
      Distances on a map: geography-map-scales
      Reading the climate: geography-climate-graphs
      The struggle for freedom: history-freedom-struggle
      Parliament: citizenship-lok-sabha-and-laws`,
    9: `
      Coasts: geography-coasts
      Why people move: geography-migration
      Elections and seats: citizenship-indian-elections
      Prices: economics-supply-and-demand`,
    10: `
      Two world wars: history-world-wars
      A warmer planet: geography-climate-change
      Rich and poor countries: geography-development
      Money and credit: economics-interest-and-inflation`,
    11: `
      Why did it happen?: history-explaining-causes
      A changing climate: geography-climate-change
      Supply, demand and prices: economics-supply-and-demand`,
    12: `
      The world after 1945: history-cold-war
      People and development: geography-migration geography-development
      Taxes: economics-income-tax`,
  },
  english: {
    1: `
      First sounds: phonics-first-sound phonics-blending phonics-rhymes
      Letters that work together: phonics-consonant-teams phonics-vowel-teams
      Capital letters: punctuation-capitals`,
    2: `
      Little stories: reading-find-it reading-what-happened-when
      One and many: spelling-plurals
      Names, doing words and describing words: grammar-nouns-verbs-adjectives
      My own sentences: writing-sentences`,
    3: `
      Facts in a text: reading-facts
      Opposites and twins: vocabulary-opposites vocabulary-synonyms
      Yesterday: grammar-past-tense
      How to make it: writing-instructions`,
    4: `
      Between the lines: reading-between-the-lines
      Word beginnings: spelling-prefixes
      Who owns it?: punctuation-possession
      Painting with words: writing-descriptions`,
    5: `
      The exact word: reading-exact-words
      Can, must and might: grammar-modal-verbs
      Silent letters: spelling-silent-letters
      A formal letter: writing-letters`,
    6: `
      The main idea: reading-summaries reading-proof
      Active and passive: grammar-active-passive
      Where words come from: vocabulary-word-roots
      Linking paragraphs: writing-links-paragraphs`,
    7: `
      Pictures in words: literature-imagery
      Formal or friendly?: vocabulary-word-choice
      Joining ideas: punctuation-colons grammar-relative-clauses`,
    8: `
      Poems: literature-poetry
      Words that persuade: literature-persuasion`,
    9: `
      Plays: literature-drama
      Arguing your point: writing-viewpoint`,
    10: `
      How writers use language: literature-language-analysis
      How a text is built: literature-structure
      Two views compared: literature-comparison`,
    11: `
      Who is telling the story?: literature-narrative-voice
      A view of your own: writing-viewpoint`,
    12: `
      English then and now: literature-language-change
      Many ways to read: literature-critical-readings`,
  },
  hindi: {
    1: `
      अक्षरों से दोस्ती: hindi-first-letters
      मात्राओं का खेल: hindi-vowel-signs`,
    2: `
      उलटे शब्द: hindi-opposites
      छोटे-छोटे वाक्य: hindi-build-sentences`,
    3: `
      लड़का और लड़की: hindi-gender
      एक और अनेक: hindi-number
      कहानी में खोजो: hindi-reading-facts`,
    4: `
      मिलते-जुलते शब्द: hindi-synonyms
      सही लिखो: hindi-spelling`,
    5: `
      शब्दों के काम: hindi-word-kinds
      कहानी को समझो: hindi-reading-facts hindi-reading-clues`,
    6: `
      कल, आज और कल: hindi-tenses
      थोड़े में बहुत: hindi-one-word`,
    7: `
      मुहावरों की दुनिया: hindi-idioms
      छिपी हुई बात: hindi-reading-clues`,
    8: `
      शब्दों को जोड़ने वाले चिह्न: hindi-postpositions
      शब्द भंडार: hindi-synonyms hindi-one-word`,
  },
};

function readChapter(line: string): BookChapter {
  const colon = line.lastIndexOf(":");
  return {
    name: line.slice(0, colon).trim(),
    skillIds: line
      .slice(colon + 1)
      .trim()
      .split(" "),
  };
}

const books = new Map(
  Object.entries(BOOKS).map(([subject, classes]) => [
    subject,
    new Map(
      Object.entries(classes).map(([cls, chapters]) => [
        Number(cls),
        chapters.trim().split("\n").map(readChapter),
      ]),
    ),
  ]),
);

/** Every subject that has books, with the classes that they are for. */
export function bookList(): { subject: string; classes: number[] }[] {
  return [...books].map(([subject, classes]) => ({ subject, classes: [...classes.keys()] }));
}

export function bookChapters(subject: string, cls: number): BookChapter[] | undefined {
  return books.get(subject)?.get(cls);
}
