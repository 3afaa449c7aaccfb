import { BIOMES, type Biome } from "../forge/run/biomes.ts";
import type { BOARDS } from "./boards.tsx";

/** A game of Hero City: what is played in it, and where. */
export interface HeroGame {
  title: string;
  /** Its mini-game, by its id in the forge. */
  plays: string;
  /** How many answers that one shows at every level. */
  pieces: number;
  /** How to answer, in a line. */
  how: string;
  /** The colour in its air. */
  accent: string;
  biome: Biome & Extras;
}

interface Extras {
  /** What stands before the landscape. */
  board?: keyof typeof BOARDS;
  /** What its mini-game shows in place of its own goo, dart or drones; some then look different as a whole. */
  thrown?: string;
}

type Row = [
  id: string,
  title: string,
  plays: string,
  how: string,
  accent: string,
  biome: keyof typeof BIOMES,
  /** What makes the place this one. */
  own: Pick<Biome, "things" | "landmark" | "hero" | "boss"> & Partial<Biome> & Extras,
];

/** Mini-games that have room for three answers. */
const THREE = new Set(
  "racer balloonist driver tracer garden jumper rocket stacker bridger penalty runner waves".split(
    " ",
  ),
);

// biome-ignore format: a table reads best with what belongs together in a line
const ROWS: Row[] = [
  // Dojos
  ["vault-dial", "Vault Dial", "dart", "Tap when the right letter turns to the mark", "#f2b84b", "ruins",
    { things: ["column", "gear"], landmark: "manor", hero: "🕵️", boss: "🦹", items: ["🔑", "🪙", "💎"], land: ["#8d7a5c", "#a8905f"], thrown: "🔑" }],
  ["balance-bridge", "Balance Bridge", "bridger", "Tap the plank with the right letter", "#58c7a8", "forest",
    { things: ["pine", "rock"], landmark: "bridge", hero: "🧗", boss: "🐺", items: ["⚖️", "🪵", "🌲"] }],
  ["laser-mirror-maze", "Laser Mirror Maze", "beam", "Turn your light onto the right letter", "#ff5d8f", "neon",
    { things: ["crystal", "mast"], landmark: "spire", hero: "🦸", boss: "🤖", items: ["🔦", "🪞", "💠"] }],
  ["pipe-fitter", "Pipe Fitter", "tracer", "Draw the pipe to the right letter", "#36b5e0", "tech",
    { things: ["gear", "house"], landmark: "factory", hero: "👷", boss: "🦹", items: ["🔧", "🚰", "💧"], land: ["#6f93a8", "#8fa9a4"] }],
  ["cake-court", "Cake Court", "slash", "Slice through the right letter", "#ff9ec4", "carnival",
    { things: ["tent", "flower"], landmark: "castle", hero: "🧑‍🍳", boss: "🐭", items: ["🍰", "🧁", "🍓"], land: ["#f0a8c0", "#f6d3a8"], thrown: "🍴" }],
  ["signal-tower", "Signal Tower", "tractor", "Catch the right letter in your beam", "#8f7bff", "space",
    { things: ["dome", "mast"], landmark: "lighthouse", hero: "🧑‍🚀", boss: "👾", items: ["🛰️", "🚀", "🛸"], thrown: "📡" }],
  ["witness-room", "Witness Room", "gaze", "Shine your lamp on the right letter", "#c9a36a", "city",
    { things: ["house", "lantern"], landmark: "manor", hero: "🕵️", boss: "🦹", items: ["🕰️", "📜", "☕"], land: ["#a08a86", "#b8a48c"], thrown: "🔦" }],
  ["letter-forge", "Letter Forge", "merge", "Drag the right letter into the ring", "#ff8a3c", "volcanic",
    { things: ["spire", "gear"], landmark: "volcano", hero: "🧑‍🏭", boss: "🐉", items: ["🔨", "🔥", "⚒️"] }],
  ["signal-splice", "Signal Splice", "timestop", "Freeze time, then tap the right letter", "#35d0ba", "tech",
    { things: ["mast", "sign"], landmark: "spire", hero: "🧑‍🔧", boss: "🦠", items: ["🔌", "📻", "〰️"], air: ["#123c56", "#4fb8b0"] }],
  ["rally-stage", "Rally Stage", "swarm", "Send the crowd to the right letter", "#f25f5c", "carnival",
    { things: ["tent", "sign"], landmark: "wheel", hero: "🧑‍🎤", boss: "🎭", items: ["📣", "🎤", "🚩"], thrown: "🙋" }],
  ["crane-yard", "Crane Yard", "telekinesis", "Lift the right letter to the glowing place", "#ffb627", "city",
    { things: ["mast", "house"], landmark: "factory", hero: "👷", boss: "🦹", items: ["🧱", "📦", "🛢️"], thrown: "🪝" }],
  ["reaction-bench", "Reaction Bench", "popper", "Pop the bubble with the right letter", "#7ee081", "cave",
    { things: ["crystal", "toadstool"], landmark: "factory", hero: "🧑‍🔬", boss: "🦠", items: ["⚗️", "🧪", "🫧"], air: ["#1d4a4a", "#7fd0a0"] }],
  ["field-clinic", "Field Clinic", "rescue", "Fly to the right letter and heal its animal", "#ff7f7f", "meadow",
    { things: ["tent", "oak"], landmark: "camp", hero: "🚁", boss: "🐗", items: ["🐇", "🦊", "🦔", "🐢"], thrown: "🩹" }],
  ["star-chart", "Star Chart", "orbit", "Fling the right star into its place", "#ffe27a", "space",
    { things: ["dome", "spire"], landmark: "rocket", hero: "🧑‍🚀", boss: "☄️", items: ["⭐", "🔭", "🪐"], air: ["#0d1440", "#34508f"] }],
  ["archive-vault", "Archive Vault", "torch", "Search with your light, tap the right letter", "#d99a5b", "cave",
    { things: ["column", "rock"], landmark: "temple", hero: "🧑‍🏫", boss: "🦇", items: ["📜", "🏺", "🕯️"] }],
  ["grid-runner", "Grid Runner", "snake", "Send your runner to the right letter", "#7bc950", "city",
    { things: ["oak", "house"], landmark: "bridge", hero: "🏃", boss: "🦹", items: ["🧭", "📍", "🗺️"], land: ["#8fbf87", "#a9cf8c"], thrown: "👣" }],
  ["cipher-lock", "Cipher Lock", "decode", "Tap the plate with the right letter", "#4ade80", "neon",
    { things: ["sign", "gear"], landmark: "factory", hero: "🧑‍💻", boss: "🤖", items: ["🔐", "💾", "🔑"], air: ["#0c2b2b", "#2f8f6a"] }],
  ["market-haggle", "Market Haggle", "catcher", "Catch the right letter in your basket", "#ff9f43", "desert",
    { things: ["tent", "cactus"], landmark: "castle", hero: "🧺", boss: "🐒", items: ["🍊", "🧵", "🏺"] }],
  ["council-vote", "Council Vote", "phase", "Run through the right letter's door", "#5b8def", "ruins",
    { things: ["column", "oak"], landmark: "temple", hero: "🧑‍⚖️", boss: "🦹", items: ["🗳️", "📜", "🕊️"] }],
  ["beat-patrol", "Beat Patrol", "rhythm", "Tap when the right letter is in the ring", "#e056fd", "neon",
    { things: ["sign", "lantern"], landmark: "wheel", hero: "🥁", boss: "🎭", items: ["🎵", "🎷", "🎨"] }],
  // Workshops
  ["focus-ring", "Focus Ring", "vanish", "Search with the lens, tap the right letter", "#9ad1ff", "haunt",
    { things: ["deadTree", "lantern"], landmark: "manor", hero: "🕵️", boss: "👻", items: ["🔍", "🔬", "🕯️"] }],
  ["bead-rush", "Bead Rush", "stacker", "Tap the bead with the right letter", "#ff6b6b", "dojo",
    { things: ["bamboo", "lantern"], landmark: "gate", hero: "🧮", boss: "🐼", items: ["🔴", "🟡", "🔵"] }],
  ["fold-out", "Fold-Out", "sandcarve", "Rub off the sand, then tap the right letter", "#c8b273", "ocean",
    { things: ["boat", "rock"], landmark: "island", hero: "🧭", boss: "🐙", items: ["🗺️", "⛵", "🧭"], board: "FoldedMap" }],
  ["sundial-shadow", "Sundial Shadow", "lob", "Tap when the sunbeam is at the right letter", "#ffd24a", "desert",
    { things: ["column", "cactus"], landmark: "head", hero: "🌞", boss: "🦂", items: ["⏳", "⌛", "🕰️"], thrown: "☀️" }],
  ["calibration-lab", "Calibration Lab", "punchbag", "Tap when the thermometer is at the right letter", "#6ad7e5", "ice",
    { things: ["floe", "mast"], landmark: "factory", hero: "🧑‍🔬", boss: "🐻‍❄️", items: ["🧊", "🧂", "🪨"], thrown: "🌡️" }],
  ["titration-drip", "Titration Drip", "soak", "Hold the right letter until water reaches it", "#b86bff", "tech",
    { things: ["dome", "gear"], landmark: "factory", hero: "🧑‍🔬", boss: "🦠", items: ["🧪", "💧", "⚗️"], land: ["#a58ac8", "#c0a8d6"] }],
  ["dig-site", "Dig Site", "digger", "Dig where it glints, then dig out the right letter", "#d98f4e", "desert",
    { things: ["rock", "stump"], landmark: "camp", hero: "🧑‍🌾", boss: "🦖", items: ["🦴", "🏺", "🪨"], land: ["#c98d5a", "#d8a86c"] }],
  ["morse-key", "Morse Key", "splat", "Tap when the right letter passes the mark", "#ff7b54", "storm",
    { things: ["mast", "house"], landmark: "lighthouse", hero: "🧑‍✈️", boss: "🌩️", items: ["📟", "📻", "📖"], thrown: "⚡" }],
  ["clue-board", "Clue Board", "stealth", "Remember where your letter is, then tap it", "#e0c097", "city",
    { things: ["house", "sign"], landmark: "manor", hero: "🕵️", boss: "🦹", items: ["📌", "📓", "🧵"], air: ["#3d4470", "#d49a86"], board: "CorkBoard" }],
  ["snapshot", "Snapshot", "freeze", "Tap the right letter to take its picture", "#ffa8e2", "meadow",
    { things: ["flower", "oak"], landmark: "greatTree", hero: "📸", boss: "🐗", items: ["🐝", "🦋", "🌻"], thrown: "📸" }],
  ["echo-locator", "Echo Locator", "echo", "Tap a bush to call, then tap the right letter", "#64b5f6", "cave",
    { things: ["crystal", "rock"], landmark: "mine", hero: "🎧", boss: "🦇", items: ["🔊", "🦇", "🎙️"] }],
  ["lock-tumbler", "Lock Tumbler", "whack", "Tap the pin with the right letter", "#f0c24b", "tech",
    { things: ["gear", "mast"], landmark: "gate", hero: "🧑‍🔧", boss: "🦹", items: ["🔩", "🔓", "🪛"], land: ["#a89a7c", "#b8ab8a"] }],
  ["dispatch", "Dispatch", "driver", "Steer over the right letter", "#4da3ff", "city",
    { things: ["house", "oak"], landmark: "bridge", hero: "🚗", boss: "🚧", items: ["🚦", "🚕", "🚲"] }],
  ["hazard-drill", "Hazard Drill", "defender", "Stop the rock with the right letter", "#ff6a3d", "volcanic",
    { things: ["rock", "dome"], landmark: "peak", hero: "🧑‍🚒", boss: "🌋", items: ["🛡️", "🦺", "⛑️"] }],
  ["relay-race", "Relay Race", "racer", "Tap the right letter to surge ahead", "#43c59e", "meadow",
    { things: ["flower", "sign"], landmark: "wheel", hero: "🏃", boss: "🐇", items: ["📡", "📞", "🚩"] }],
  ["shadow-puppets", "Shadow Puppets", "morph", "Tap the right letter to become its shadow", "#ffb86b", "haunt",
    { things: ["lantern", "deadTree"], landmark: "castle", hero: "🎭", boss: "🐲", items: ["🔦", "🐇", "🦢"], air: ["#3a1f4d", "#f0a060"] }],
  ["knot-tying", "Knot Tying", "fisher", "Hook the right letter with your rope", "#3fb8af", "ocean",
    { things: ["boat", "floe"], landmark: "lighthouse", hero: "⛵", boss: "🦈", items: ["🪢", "⚓", "🪝"], board: "DeepSea" }],
  ["cover-story", "Cover Story", "clone", "Follow the right letter, then tap it", "#b08cff", "carnival",
    { things: ["tent", "lantern"], landmark: "manor", hero: "🥸", boss: "🎭", items: ["🎩", "👓", "🧣"], air: ["#4b2a6b", "#e08cb8"] }],
  ["triage-tent", "Triage Tent", "grow", "Hold the right letter until its herb blooms", "#8be28b", "meadow",
    { things: ["tent", "flower"], landmark: "camp", hero: "🧑‍⚕️", boss: "🤒", items: ["🩹", "💊", "🌡️"], land: ["#b7d7c4", "#cfe3c8"] }],
  ["drone-delivery", "Drone Delivery", "meteor", "Drop the parcel on the right letter", "#7aa8ff", "sky",
    { things: ["cloud", "balloon"], landmark: "spire", hero: "🛸", boss: "🦅", items: ["🏠", "🏫", "🏥"], thrown: "📦" }],
];

/** All of them by the name of their folder, which is also their own in messages. */
export const HERO_GAMES: ReadonlyMap<string, HeroGame> = new Map(
  ROWS.map(([id, title, plays, how, accent, place, own]) => [
    id,
    {
      title,
      plays,
      how,
      accent,
      pieces: THREE.has(plays) ? 3 : 4,
      biome: { ...BIOMES[place], ...own },
    },
  ]),
);
