import { SPACES } from "../../core/facts/spaces.ts";

/** A place to try things: a page of its own, or a screen of the app. */
export interface SandboxEntry {
  id: string;
  subject: string;
  emoji: string;
  title: string;
  blurb: string;
  /** The folder under "/games/". */
  page?: string;
  route?: string;
}

/** The headings, in their order. */
export const SANDBOX_SUBJECTS = [
  "Coding",
  "Models",
  "Chess",
  "Music",
  "Maths",
  "Data",
  "Science",
  "Geography",
  "Society",
];

type Row = [
  kind: "page" | "route",
  id: string,
  subject: string,
  emoji: string,
  title: string,
  blurb: string,
];

// biome-ignore format: a table reads best with one row a line
const ROWS: Row[] = [
  ["page", "pyturtle", "Coding", SPACES.pyturtle.emoji, "Python", "Write and run real Python in the browser: eight programs to start from, a turtle to draw with, tasks checked against what your code did."],
  ["page", "sqllab", "Coding", SPACES.sqllab.emoji, "SQL", "A real SQLite database of pupils, classes and results. Query it, change it, reset it. Ten tasks checked against your result set."],
  ["route", "codelab", "Coding", "💻", "Code Lab", "A friendly first language with a turtle, sound and events. Save and remix programs."],
  ["page", "logo", "Coding", SPACES.logo.emoji, "Logo", "The classic turtle language, with an editor and a canvas."],
  ["route", "aiplay", "Models", "🤖", "Model playground", "Write a system prompt and a prompt, set the temperature, and see what the model does. Free, capped per day."],
  ["route", "chessboard", "Chess", "♟️", "Free board", "Play both sides or against the engine, take back moves, set up any position from FEN, ask for a hint."],
  ["route", "tactics", "Chess", "🏆", "Tactics ladder", "Rated mate-in-one puzzles."],
  ["page", "beatlab", "Music", SPACES.beatlab.emoji, "Beat Lab", "A sequencer whose rows carry their hertz, four waveforms and a scope. Ten music tasks."],
  ["page", "soundlab", "Music", SPACES.soundlab.emoji, "Sound waves", "See the wave of any sound you make."],
  ["page", "geoboard", "Maths", SPACES.geoboard.emoji, "Geometry board", "Points, lines, circles, angles and live measures."],
  ["page", "fractions", "Maths", SPACES.fractions.emoji, "Fraction wall", "Equal bricks that light together, and a number line."],
  ["page", "datasheet", "Data", SPACES.datasheet.emoji, "Spreadsheet", "Formulas, sorting and charts on a real sheet."],
  ["page", "chancelab", "Maths", SPACES.chancelab.emoji, "Chance lab", "Dice, spinners and coins, thousands of times."],
  ["page", "physicslab", "Science", SPACES.physicslab.emoji, "Physics bench", "A rigid-body bench at 100 px to the metre with six classic experiments."],
  ["page", "circuits", "Science", SPACES.circuits.emoji, "Circuit bench", "Build circuits; bulbs glow and ammeters read by nodal analysis."],
  ["page", "elements", "Science", SPACES.elements.emoji, "Periodic table", "Every element with its shells drawn from its configuration."],
  ["page", "orrery", "Science", SPACES.orrery.emoji, "Orrery", "The planets at their real periods and distances, with a live Kepler table."],
  ["page", "lifelab", "Science", SPACES.lifelab.emoji, "Life", "Conway's Life with four rule sets."],
  ["page", "pondlife", "Science", SPACES.pondlife.emoji, "Pond tank", "A food web with oxygen you can tip out of balance."],
  ["page", "pulselab", "Science", SPACES.pulselab.emoji, "Pulse monitor", "A heart at a real pulse, and what changes it."],
  ["page", "atlas", "Geography", SPACES.atlas.emoji, "Atlas", "A world map that names a country on hover and measures great circles."],
  ["page", "mayorsdesk", "Society", SPACES.mayorsdesk.emoji, "Mayor's desk", "Run a city: zoning, budgets, growth."],
  ["page", "liftlogic", "Coding", SPACES.liftlogic.emoji, "Lift logic", "Program the lifts of a building and watch the queues."],
  ["page", "clockwork", "Maths", SPACES.clockwork.emoji, "Clockwork", "A clock you can set, read and reason about."],
];

/** A page's folder and a screen's id are the name of the play space. */
export const SANDBOXES = ROWS.map(
  ([kind, id, subject, emoji, title, blurb]): SandboxEntry => ({
    id,
    subject,
    emoji,
    title,
    blurb,
    [kind]: id,
  }),
);
