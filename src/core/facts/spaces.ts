export interface SpaceFacts {
  title: string;
  emoji: string;
  /** The colour of its buttons and of the thing in its middle. */
  colour: string;
  /** How it is used, in a line. What it says must hold: the arcade tells children the same. */
  keys: string;
  /** Whether it can be heard, and so has a switch for sound. */
  hasSound?: boolean;
  /** Programs that a child writes are compiled in the page, which other pages forbid. */
  compiles?: boolean;
}

/** The play spaces by the name of their folder, which is also their address and their name in messages. */
export const SPACES = {
  pyturtle: {
    title: "Python",
    emoji: "🐍",
    colour: "#2563eb",
    keys: "edit the Python, press Run (Ctrl+Enter)",
    compiles: true,
  },
  sqllab: {
    title: "SQL",
    emoji: "🗄️",
    colour: "#0e7490",
    keys: "write a query, press Run (Ctrl+Enter)",
    compiles: true,
  },
  logo: {
    title: "Logo",
    emoji: "🐢",
    colour: "#15803d",
    keys: "type Logo in the box, press Run - the turtle walks it",
  },
  beatlab: {
    title: "Beat Lab",
    emoji: "🥁",
    colour: "#c026d3",
    keys: "click cells, press Play; the rows show their hertz",
    hasSound: true,
  },
  soundlab: {
    title: "Sound waves",
    emoji: "🎻",
    colour: "#9333ea",
    keys: "press keys, drag the slider, click play",
    hasSound: true,
  },
  geoboard: {
    title: "Geometry board",
    emoji: "📐",
    colour: "#4f46e5",
    keys: "pick a tool, click the board; Move drags a point",
  },
  fractions: {
    title: "Fraction wall",
    emoji: "🧱",
    colour: "#ea580c",
    keys: "click bricks; type a fraction, press Place",
  },
  datasheet: {
    title: "Spreadsheet",
    emoji: "📊",
    colour: "#15803d",
    keys: "click a cell, type a value or =FORMULA, press Enter",
  },
  chancelab: {
    title: "Chance lab",
    emoji: "🎲",
    colour: "#db2777",
    keys: "pick an experiment; Throw, x10, x100 — the tally fills beside the theory",
  },
  physicslab: {
    title: "Physics bench",
    emoji: "⚖️",
    colour: "#0369a1",
    keys: "pick a tool, click the stage; Drag pulls or throws",
  },
  circuits: {
    title: "Circuit bench",
    emoji: "💡",
    colour: "#b45309",
    keys: "pick a part, click two pegs; click a switch to flip it",
  },
  elements: {
    title: "Periodic table",
    emoji: "⚗️",
    colour: "#7c3aed",
    keys: "click an element; colour by block, state or shells",
  },
  orrery: {
    title: "Orrery",
    emoji: "🪐",
    colour: "#4338ca",
    keys: "click a planet; drag the speed; toggle true distances",
  },
  lifelab: {
    title: "Life",
    emoji: "🧬",
    colour: "#0d9488",
    keys: "paint cells, press Play; click a pattern, then the grid",
  },
  pondlife: {
    title: "Pond tank",
    emoji: "🐟",
    colour: "#0e7490",
    keys: "sliders for nutrients and light · experiments on the right · the graph reads the pond back",
  },
  pulselab: {
    title: "Pulse monitor",
    emoji: "❤️",
    colour: "#e11d48",
    keys: "pick an activity · fitness and age sliders · the experiments run themselves",
    hasSound: true,
  },
  atlas: {
    title: "Atlas",
    emoji: "🌍",
    colour: "#0369a1",
    keys: "hover names a country; click reads a place; two clicks measure",
  },
  mayorsdesk: {
    title: "Mayor's desk",
    emoji: "🏙️",
    colour: "#4d7c0f",
    keys: "click a tool, click the map · menus for budget and speed",
  },
  liftlogic: {
    title: "Lift logic",
    emoji: "🏢",
    colour: "#b45309",
    keys: "type the program, press Apply — the lifts do what you wrote",
  },
  clockwork: {
    title: "Clockwork",
    emoji: "🕰️",
    colour: "#92400e",
    keys: "drag the hands or type a time — the digital clock, the angle readout and the sky follow",
  },
} satisfies Record<string, SpaceFacts>;

export type SpaceName = keyof typeof SPACES;
