import { framed } from "../framed.ts";
import type { Fields, WorldRunner } from "../types.ts";

// biome-ignore format: a table reads best with one row a line
const KEYS: Record<string, string> = {
  clockwork: "drag the hands or type a time — the digital clock, the angle readout and the sky follow",
  chancelab: "pick an experiment; Throw, x10, x100 — the tally fills beside the theory",
  pondlife: "sliders for nutrients and light · experiments on the right · the graph reads the pond back",
  pulselab: "pick an activity · fitness and age sliders · the experiments run themselves",
  liftlogic: "type the program, press Apply — the lifts do what you wrote",
  mayorsdesk: "click a tool, click the map · menus for budget and speed",
  soundlab: "press keys, drag the slider, click play",
  logo: "type Logo in the box, press Run - the turtle walks it",
  pyturtle: "edit the Python, press Run (Ctrl+Enter)",
  geoboard: "pick a tool, click the board; Move drags a point",
  datasheet: "click a cell, type a value or =FORMULA, press Enter",
  elements: "click an element; colour by block, state or shells",
  lifelab: "paint cells, press Play; click a pattern, then the grid",
  physicslab: "pick a tool, click the stage; Drag pulls or throws",
  beatlab: "click cells, press Play; the rows show their hertz",
  orrery: "click a planet; drag the speed; toggle true distances",
  fractions: "click bricks; type a fraction, press Place",
  atlas: "hover names a country; click reads a place; two clicks measure",
  circuits: "pick a part, click two pegs; click a switch to flip it",
};

function end(record: Fields | undefined) {
  const { won = true, right = 0, total = 0 } = record ?? { won: false };
  const line = total ? `${right} of ${total} tasks done first time.` : "A world explored.";
  return { won: won !== false, score: right, line };
}

/** The labs: things to try, with tasks of their own. */
export const LABS: Record<string, WorldRunner> = Object.fromEntries(
  Object.entries(KEYS).map(([id, keys]) => [
    id,
    { world: true, ...framed(`/games/${id}/`, id), keys, hud: () => [], end },
  ]),
);
