import type { TownContext } from "../context.ts";
import type { TownBuilding } from "../records.ts";

const BENCH_NAMES: Record<string, string> = {
  circuits: "Circuit bench",
  physicslab: "Physics bench",
  elements: "Periodic table",
  pondlife: "Pond tank",
  pulselab: "Pulse monitor",
  orrery: "Orrery",
  fractions: "Fraction wall",
  geoboard: "Geometry board",
  datasheet: "Data sheet",
  chancelab: "Chance lab",
  clockwork: "Clockwork",
  logo: "Turtle drawing",
  pyturtle: "Python turtle",
  lifelab: "Life lab",
  atlas: "World atlas",
  beatlab: "Beat lab",
  soundlab: "Sound lab",
};

const SCIENCE = "circuits physicslab elements pondlife pulselab orrery";
const LAB_BENCHES: Record<string, string> = {
  science: SCIENCE,
  maths: "fractions geoboard datasheet chancelab clockwork logo",
  geography: "atlas orrery clockwork pondlife physicslab datasheet",
  computing: "logo pyturtle lifelab datasheet circuits beatlab",
  arts: "beatlab soundlab logo geoboard lifelab fractions",
  history: "atlas clockwork datasheet orrery logo fractions",
};

/** Six experiments, each a page over the hall. */
export function installLab(town: TownContext) {
  town.buildingKinds.lab = (building) => enterLab(town, building);
  town.roomFields.world = ({ world }) => openBench(town, world);
}

function enterLab({ calls, interior, settings, subject }: TownContext, building: TownBuilding) {
  const benches = (LAB_BENCHES[subject] ?? SCIENCE).split(" ");
  calls.setRoomKind("lab");
  calls.stepInside(building);
  interior.mode = "lab";
  calls.paintScreen({
    kind: "list",
    isMenu: true,
    title: "The benches",
    header: `${settings.name} · Discovery Lab`,
    items: benches.map((id) => BENCH_NAMES[id]!),
    footer: "step onto a numbered pad to use that bench",
  });
  const line =
    "This is the lab. Each bench is a real experiment you run yourself. Pick one on the pads.";
  calls.teacherLine(line, 7, "wave");
  const rooms = benches.map((id) => ({ id: `world:${id}`, label: BENCH_NAMES[id]!, world: id }));
  calls.showRoomPads(rooms, "🔬 ");
}

const openBench = ({ calls }: TownContext, id: string) =>
  calls.openFrame({
    id,
    url: `/games/${id}/`,
    title: BENCH_NAMES[id] ?? id,
    isTouched: true,
    backLabel: "close the bench and return to the lab",
  });
