import { skillsInReach } from "../../core/gameSkills.ts";
import type { HallTopic, TownSkill } from "../records.ts";
import { matchesQuery, queriesOf } from "./queries.ts";
import type { Macroskill } from "./topics.ts";

interface HeroThing {
  id: string;
  name: string;
  emoji: string;
  /** Which topics it takes its skills from. */
  query: string;
  /** The page of its game, below `/games/hero/`. */
  game: string;
  gameName: string;
}

/** A power that is honed in a dojo. */
export interface HeroPower extends HeroThing {
  topic: string;
  /** What it does in a case. */
  mystery: string;
}

/** A family of instruments that is forged in a workshop. */
export interface InstrumentCategory extends HeroThing {
  /** One for each level, the lowest first. */
  instruments: string[];
  /** What they do for a clue. */
  help: string;
}

type Row = [
  id: string,
  name: string,
  emoji: string,
  about: string,
  does: string,
  query: string,
  game: string,
  gameName: string,
];

const POWERS: Row[] = [
  [
    "numeromancer",
    "Numeromancer",
    "🔢",
    "number, place value and the four operations",
    "counts anything truly",
    "maths: ^NUMBER|^PLACE VALUE|^ADDITION|^SUBTRACTION|^MULTIPLICATION|^DIVISION|^CALCULATION|^ARITHMETIC",
    "vault-dial",
    "Vault Dial",
  ],
  [
    "equation-bender",
    "Equation Bender",
    "⚖️",
    "algebra, sequences and functions",
    "rewrites a broken machine's rule",
    "maths: ^ALGEBRA|^SEQUENCE|^FUNCTION|^EQUATION|^GRAPH",
    "balance-bridge",
    "Balance Bridge",
  ],
  [
    "shape-shifter",
    "Shape Shifter",
    "🔷",
    "geometry, angles, symmetry and transformations",
    "rebuilds a structure from its angles",
    "maths: ^GEOMETRY|^SHAPE|^ANGLE|^SYMMETRY|^TRANSFORMATION|^POSITION|^TRIGONOMETRY",
    "laser-mirror-maze",
    "Laser Mirror Maze",
  ],
  [
    "gauge",
    "Gauge",
    "📏",
    "measurement, units, time and money",
    "reads any length, mass, time or price",
    "maths: ^MEASURE|^UNIT|^TIME|^MONEY|^PERIMETER|^AREA|^VOLUME",
    "pipe-fitter",
    "Pipe Fitter",
  ],
  [
    "splitter",
    "Splitter",
    "🍰",
    "fractions, decimals, percentages and ratio",
    "divides anything fairly",
    "maths: ^FRACTION|^DECIMAL|^PERCENTAGE|^RATIO|^PROPORTION",
    "cake-court",
    "Cake Court",
  ],
  [
    "pattern-eye",
    "Pattern Eye",
    "📈",
    "data, statistics and probability",
    "reads a trend in chaos",
    "maths: ^STATISTICS|^DATA|^PROBABILITY|^HANDLING DATA; statistics",
    "signal-tower",
    "Signal Tower",
  ],
  [
    "mind-reader",
    "Mind Reader",
    "🧠",
    "reading comprehension and inference",
    "pulls the truth from any text",
    "english: ^READING|^COMPREHENSION|^INFERENCE|^LITERATURE",
    "witness-room",
    "Witness Room",
  ],
  [
    "word-smith",
    "Word Smith",
    "🔨",
    "vocabulary, spelling and morphology",
    "forges words",
    "english: ^VOCABULARY|^SPELLING|^WORD|^PHONICS|^MORPHOLOGY",
    "letter-forge",
    "Letter Forge",
  ],
  [
    "sentence-surgeon",
    "Sentence Surgeon",
    "🩺",
    "grammar, punctuation and sentence structure",
    "repairs a corrupted message",
    "english: ^GRAMMAR|^PUNCTUATION|^SENTENCE|^SPAG|^EDITING",
    "signal-splice",
    "Signal Splice",
  ],
  [
    "persuader",
    "Persuader",
    "📣",
    "writing, rhetoric and argument",
    "bends a crowd with words",
    "english: ^WRITING|^RHETORIC|^ARGUMENT|^DEBATE|^SPEAKING|^PERSUASI",
    "rally-stage",
    "Rally Stage",
  ],
  [
    "force-field",
    "Force Field",
    "🧲",
    "physics: forces, energy and electricity",
    "moves what cannot be moved",
    "science: ^PHYSICS|^FORCE|^ENERGY|^ELECTRICITY|^MAGNET|^LIGHT|^SOUND|^WAVE",
    "crane-yard",
    "Crane Yard",
  ],
  [
    "alchemist",
    "Alchemist",
    "⚗️",
    "chemistry: matter, reactions and the periodic table",
    "transmutes substances",
    "science: ^CHEMISTRY|^MATERIAL|^MATTER|^REACTION|^PERIODIC",
    "reaction-bench",
    "Reaction Bench",
  ],
  [
    "life-sense",
    "Life Sense",
    "🌿",
    "biology: cells, systems and ecology",
    "diagnoses any living thing",
    "science: ^BIOLOGY|^LIVING|^PLANT|^ANIMAL|^HUMAN|^ECOLOGY|^CELL|^HEALTH",
    "field-clinic",
    "Field Clinic",
  ],
  [
    "sky-walker",
    "Sky Walker",
    "🌌",
    "earth and space: weather, rocks and the solar system",
    "reads sky and ground",
    "science: ^EARTH|^SPACE|^WEATHER|^ROCK|^SEASON|^ASTRONOMY; astronomy",
    "star-chart",
    "Star Chart",
  ],
  [
    "time-warden",
    "Time Warden",
    "⏳",
    "history, chronology and sources",
    "sees the order of events",
    "humanities: ^History|A Level History; history",
    "archive-vault",
    "Archive Vault",
  ],
  [
    "wayfinder",
    "Wayfinder",
    "🧭",
    "geography, maps and places",
    "is never lost",
    "humanities: ^Geography|A Level Geography; geography",
    "grid-runner",
    "Grid Runner",
  ],
  [
    "codebreaker",
    "Codebreaker",
    "🔐",
    "computing, logic and verbal-reasoning codes",
    "cracks any lock or cipher",
    "computing; cs; digital; 11plus: CODE|LOGIC|REASONING",
    "cipher-lock",
    "Cipher Lock",
  ],
  [
    "polyglot",
    "Polyglot",
    "🗣️",
    "Hindi and other languages",
    "speaks to anyone",
    "hindi; mfl",
    "market-haggle",
    "Market Haggle",
  ],
  [
    "civic-shield",
    "Civic Shield",
    "🛡️",
    "citizenship, economics and business",
    "knows the rules of society",
    "humanities: Civics|Politics|Economics; citizenship; business; economics; finance",
    "council-vote",
    "Council Vote",
  ],
  [
    "rhythm-master",
    "Rhythm Master",
    "🥁",
    "music, art and PE",
    "keeps the beat and the form",
    "music; art; pe",
    "beat-patrol",
    "Beat Patrol",
  ],
];

const CATEGORIES: Row[] = [
  [
    "lenses",
    "Lenses",
    "🔍",
    "magnifier, loupe, microscope, telescope, spectroscope",
    "reveals a hidden line of a clue",
    "english: READING|COMPREHENSION; science",
    "focus-ring",
    "Focus Ring",
  ],
  [
    "calculators",
    "Calculators",
    "🧮",
    "abacus, slide rule, calculator, graphing calculator, logic engine",
    "checks a sum in a clue",
    "maths: NUMBER|CALCULATION|ARITHMETIC",
    "bead-rush",
    "Bead Rush",
  ],
  [
    "maps",
    "Maps",
    "🗺️",
    "street map, atlas, globe, sat-nav, star map",
    "locates a clue",
    "humanities: Geography; geography",
    "fold-out",
    "Fold-Out",
  ],
  [
    "timepieces",
    "Timepieces",
    "⏱️",
    "sundial, hourglass, stopwatch, calendar, chronometer",
    "dates a clue",
    "maths: TIME|MEASURE",
    "sundial-shadow",
    "Sundial Shadow",
  ],
  [
    "meters",
    "Scales and meters",
    "⚖️",
    "balance, tape measure, thermometer, protractor, ammeter",
    "measures a clue",
    "maths: MEASURE|ANGLE|GEOMETRY; science: PHYSICS",
    "calibration-lab",
    "Calibration Lab",
  ],
  [
    "lab-kits",
    "Lab kits",
    "🧪",
    "test tubes, burner, litmus, filter, centrifuge",
    "analyses a sample",
    "science: CHEMISTRY|MATERIAL|MATTER",
    "titration-drip",
    "Titration Drip",
  ],
  [
    "field-kits",
    "Field kits",
    "🎒",
    "specimen jar, net, trowel, compass, binoculars",
    "collects evidence",
    "science: BIOLOGY|LIVING|PLANT|ANIMAL|ECOLOGY; geography",
    "dig-site",
    "Dig Site",
  ],
  [
    "codebooks",
    "Codebooks",
    "📖",
    "cipher wheel, morse key, signal flags, dictionary, translator",
    "decodes a message",
    "11plus: CODE|VERBAL; hindi; mfl",
    "morse-key",
    "Morse Key",
  ],
  [
    "notebooks",
    "Notebooks",
    "📓",
    "casebook, timeline scroll, mind map, ledger, storyboard",
    "links clues",
    "english: WRITING|READING; humanities: History",
    "clue-board",
    "Clue Board",
  ],
  [
    "cameras",
    "Cameras",
    "📷",
    "pinhole, polaroid, drone camera, body camera, x-ray",
    "captures evidence",
    "science: LIGHT|PHYSICS; english: INFERENCE|READING",
    "snapshot",
    "Snapshot",
  ],
  [
    "sound-gear",
    "Sound gear",
    "🎧",
    "ear trumpet, recorder, tuning fork, sonar, megaphone",
    "hears a clue",
    "science: SOUND|WAVE|PHYSICS; music",
    "echo-locator",
    "Echo Locator",
  ],
  [
    "toolkits",
    "Toolkits",
    "🔧",
    "screwdriver set, wrench, soldering iron, lock pick, multimeter",
    "opens a step",
    "computing; science: ELECTRICITY; 11plus: LOGIC|SEQUENCE",
    "lock-tumbler",
    "Lock Tumbler",
  ],
  [
    "vehicles",
    "Vehicles",
    "🚗",
    "bicycle, scooter, car, boat, helicopter",
    "reaches the scene",
    "maths: MEASURE|RATIO|SPEED|TIME",
    "dispatch",
    "Dispatch",
  ],
  [
    "armour",
    "Armour",
    "🦺",
    "raincoat, helmet, vest, shield, exosuit",
    "survives a hazard",
    "science: MATERIAL|PROPERTIES|CHEMISTRY",
    "hazard-drill",
    "Hazard Drill",
  ],
  [
    "comms",
    "Comms",
    "📡",
    "walkie-talkie, radio, telegraph, phone, satellite",
    "calls allies",
    "english: SPELLING|GRAMMAR|PUNCTUATION",
    "relay-race",
    "Relay Race",
  ],
  [
    "lights",
    "Lights",
    "🔦",
    "candle, torch, lantern, floodlight, laser",
    "sees in the dark",
    "maths: SHAPE|GEOMETRY|3D|3-D; science: LIGHT",
    "shadow-puppets",
    "Shadow Puppets",
  ],
  [
    "ropes",
    "Ropes",
    "🪢",
    "rope, grapple, ladder, harness, zip line",
    "reaches a place",
    "english: INSTRUCTION|SEQUENCE|WRITING; computing",
    "knot-tying",
    "Knot Tying",
  ],
  [
    "disguises",
    "Disguises",
    "🎭",
    "hat, glasses, uniform, mask, voice changer",
    "infiltrates",
    "english: INFERENCE|READING|CHARACTER",
    "cover-story",
    "Cover Story",
  ],
  [
    "medical",
    "Medical kits",
    "🩹",
    "bandage, first-aid kit, stethoscope, medicine chest, defibrillator",
    "heals",
    "science: BIOLOGY|HUMAN|HEALTH|LIVING; pe",
    "triage-tent",
    "Triage Tent",
  ],
  [
    "gadgets",
    "Gadgets",
    "🛸",
    "drone, robot pet, hologram, jetpack, time capsule",
    "does the impossible",
    "maths: DATA|STATISTICS|POSITION|COORDINATE; computing",
    "drone-delivery",
    "Drone Delivery",
  ],
];

export const HERO_POWERS = POWERS.map(
  ([id, name, emoji, topic, mystery, query, game, gameName]): HeroPower => {
    return { id, name, emoji, topic, mystery, query, game, gameName };
  },
);
export const HERO_POWER_BY_ID = new Map(HERO_POWERS.map((power) => [power.id, power]));

export const INSTRUMENT_CATEGORIES = CATEGORIES.map(
  ([id, name, emoji, instruments, help, query, game, gameName]): InstrumentCategory => {
    return { id, name, emoji, instruments: instruments.split(", "), help, query, game, gameName };
  },
);

const TOPICS = 2;
const SKILLS = 6;

/** Where a hall looks that finds nothing in the curriculum. */
export const NEIGHBOURS: Record<string, string> = {
  polyglot: "english: ^vocabulary|^grammar",
  "rhythm-master": "maths: ^algebra|^geometry; science: ^our bodies",
};

/** What such a hall is about then. */
const NEARBY: Record<string, string> = {
  polyglot: "words, and how they are put together",
  "rhythm-master": "patterns, shapes and our bodies",
};

/** All dojos, then all workshops. None is without skills that the child can know. */
export async function heroHalls(
  all: readonly Macroskill[],
  year: number,
  skillsOf: (topic: string) => Promise<TownSkill[]>,
): Promise<HallTopic[]> {
  const near = all.toSorted((a, b) => Math.abs(a.year - year) - Math.abs(b.year - year));
  const skillsFor = async ({ id, query }: HeroThing): Promise<TownSkill[]> => {
    for (const wanted of [query, NEIGHBOURS[id], null]) {
      if (wanted === undefined) continue;
      const skills: TownSkill[] = [];
      let topics = 0;
      for (const topic of near) {
        if (topics === TOPICS || skills.length >= SKILLS) break;
        if (wanted && !matchesQuery(topic, queriesOf(wanted))) continue;
        const own = topic.skills ? skillsInReach(topic.skills, year) : await skillsOf(topic.id);
        if (own.length === 0) continue;
        topics += 1;
        skills.push(...own.map(({ id, label }) => ({ id, label })));
      }
      if (skills.length > 0) return skills.slice(0, SKILLS);
    }
    return [];
  };
  const hall = async (
    thing: HeroThing,
    more: Partial<HallTopic> & Pick<HallTopic, "words">,
  ): Promise<HallTopic> => {
    const { name: title, emoji } = thing;
    const skills = await skillsFor(thing);
    const base = {
      id: "",
      kind: "dojo" as const,
      title,
      display: title,
      emoji,
      strand: "",
      year,
      skills,
    };
    return { ...base, ...more };
  };
  return Promise.all([
    ...HERO_POWERS.map((listed) => {
      const { id, name, query } = listed;
      const isTaught = all.some((topic) => matchesQuery(topic, queriesOf(query)));
      const topic = (!isTaught && NEARBY[id]) || listed.topic;
      const power = { ...listed, topic };
      return hall(power, { id: `power:${id}`, words: `${name} ${topic}`, strand: topic, power });
    }),
    ...INSTRUMENT_CATEGORIES.map((category) => {
      const { id, name, instruments } = category;
      const words = `${name} ${instruments.join(" ")}`;
      return hall(category, { id: `category:${id}`, kind: "workshop", words, category });
    }),
  ]);
}
