import { ROLE_ORDER, type SubskillRecord } from "../../../src/forge/sagas.ts";
import { POWERS } from "./powers.ts";
import { WEAPONS } from "./weapons.ts";

const ROLES = Object.keys(ROLE_ORDER);

const twoDigits = (n: number) => String(n).padStart(2, "0");
const lines = (text: string) => text.trim().split("\n");

const IMPACTS: Record<string, string> = {
  effect: "spark burst with a puff of curling smoke",
  hammer: "ring of dust and a deep thud",
  bow: "quivering shaft and a few feathers",
  blade: "bright cut that closes again",
  staff: "slow ripple of light",
  gun: "splash with a bright rim",
  boots: "scuff of smoke and a skid mark",
  mech: "clang and a loose bolt",
  thrown: "star of small pieces",
};

type Saga = Pick<SubskillRecord, "type" | "group" | "item" | "sceneKey"> & {
  id: string;
  rig: string;
  colours: string;
  projectile: string;
  world: string;
};

function chaptersOf(saga: Saga, chapters: string[]): SubskillRecord[] {
  const { id, type, group, item, sceneKey, rig, colours, projectile, world } = saga;
  return chapters.map((chapter, n) => {
    const [, subskill = "", storyIntro = "", storyWin = ""] =
      /^(.+?): (.+) > (.+)$/.exec(chapter) ?? [];
    if (!storyWin) throw new Error(`Not a chapter: ${chapter}`);
    return {
      id: `${id}-${n + 1}`,
      type,
      group,
      item,
      role: ROLES[n]!,
      subskill,
      verb: subskill === "Ember Sight" ? "illuminate" : verbOf(subskill),
      verbLabel: subskill,
      levels: 5,
      storyIntro,
      storyWin,
      sceneKey,
      theme: {
        rig,
        palette: colours.split(" ").map((digits) => `#${digits}`),
        projectile,
        impact: IMPACTS[rig]!,
        world,
      },
      assets: { scene: null, targets: null, effect: null },
    };
  });
}

const verbOf = (title: string) =>
  title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");

function powers(): SubskillRecord[] {
  return POWERS.trim()
    .split("\n\n")
    .flatMap((block, n) => {
      const [head = "", ...chapters] = lines(block);
      const [name = "", sceneKey = "", colours = "", projectile = "", world = ""] =
        head.split(" | ");
      const id = `P-${twoDigits(n + 1)}`;
      const saga = { id, type: "power", group: name, item: name, rig: "effect", sceneKey };
      return chaptersOf({ ...saga, colours, projectile, world }, chapters);
    });
}

function weapons(): SubskillRecord[] {
  return WEAPONS.split(/^# /m)
    .slice(1)
    .flatMap((kind, n) => {
      const [head = "", ...items] = kind.split(/^= /m);
      const [group = "", rig = "", colours = "", projectile = "", world = ""] = head
        .trim()
        .split(" | ");
      return items.flatMap((text, tier) => {
        const [item = "", ...chapters] = lines(text);
        const id = `W-${twoDigits(n + 1)}-${tier + 1}`;
        const saga = { id, type: "weapon", group, item, rig, sceneKey: `${rig}-craft` };
        return chaptersOf({ ...saga, colours, projectile, world }, chapters);
      });
    });
}

/** Every chapter of every saga: what the forge loads. */
export function sagaRecords() {
  const records = [...powers(), ...weapons()];
  return { count: records.length, generatedBy: "scripts/data/sagas/sagas.ts", records };
}
