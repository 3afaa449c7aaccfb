import type { RunningApp } from "../app.ts";
import type { Figure } from "./figures.ts";
import { openPhone, type Phone } from "./slowPhone.ts";
import { openScreen, prepareScreen } from "./visits.ts";

const SCREENS_A_ROUND = 10;
const ROUNDS = 4;

/**
 * The kinds of things on the heap that the app makes. The browser's own would hide them: it compiles
 * what runs often, half a megabyte in a few minutes, and keeps a record of every request.
 */
const OWN_KINDS = new Set([
  "object",
  "array",
  "closure",
  "string",
  "concatenated string",
  "number",
]);

async function countMemory({ cdp }: Phone): Promise<number> {
  const parts: string[] = [];
  const collect = ({ chunk }: { chunk: string }) => parts.push(chunk);
  cdp.on("HeapProfiler.addHeapSnapshotChunk", collect);
  await cdp.send("HeapProfiler.takeHeapSnapshot", { reportProgress: false });
  cdp.off("HeapProfiler.addHeapSnapshotChunk", collect);
  const { snapshot, nodes } = JSON.parse(parts.join(""));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const kind = fields.indexOf("type");
  const size = fields.indexOf("self_size");
  let bytes = 0;
  for (let at = 0; at < nodes.length; at += fields.length) {
    if (OWN_KINDS.has(types[kind][nodes[at + kind]])) bytes += nodes[at + size];
  }
  return bytes;
}

async function countWhatIsLeft(phone: Phone) {
  const { page, cdp } = phone;
  // Back on Today, and whatever ends a moment later has ended.
  await prepareScreen(page, "learn");
  await page.waitForTimeout(1000);
  await cdp.send("HeapProfiler.collectGarbage");
  const { metrics } = await cdp.send("Performance.getMetrics");
  const metric = (wanted: string) => metrics.find(({ name }) => name === wanted)!.value;
  const running = (await page.evaluate("running()")) as { intervals: number; sounds: number };
  return {
    ...running,
    memory: await countMemory(phone),
    listeners: metric("JSEventListeners"),
    nodes: metric("Nodes"),
  };
}

/** Opens and leaves the same screens again and again: only the first round may leave something. */
async function findGrowth(app: RunningApp, screens: string[]) {
  const phone = await openPhone(app, { child: "Amber" });
  const { page, cdp } = phone;
  await cdp.send("Performance.enable");
  await page.goto(app.address);
  await page.evaluate("firstDrawn");
  const round = async () => {
    for (const screen of screens) {
      await prepareScreen(page, screen);
      await openScreen(page);
    }
    return countWhatIsLeft(phone);
  };
  const first = await round();
  let last = first;
  for (let n = 1; n < ROUNDS; n++) last = await round();
  await page.context().close();
  return {
    memory: 100 * (last.memory / first.memory - 1),
    nodes: 100 * (last.nodes / first.nodes - 1),
    listeners: last.listeners - first.listeners,
    intervals: last.intervals - first.intervals,
    sounds: last.sounds - first.sounds,
  };
}

export async function measureLeaks(app: RunningApp, screens: string[]): Promise<Figure[]> {
  const figures: Figure[] = [];
  for (let from = 0; from < screens.length; from += SCREENS_A_ROUND) {
    const some = screens.slice(from, from + SCREENS_A_ROUND);
    const grown = await findGrowth(app, some);
    const name = `${some[0]} to ${some.at(-1)}`;
    figures.push(
      { what: `Memory, ${name}`, value: grown.memory, budget: 10, unit: "%" },
      { what: `Elements, ${name}`, value: grown.nodes, budget: 10, unit: "%" },
      { what: `Listeners, ${name}`, value: grown.listeners, budget: 0, unit: "" },
      { what: `Timers, ${name}`, value: grown.intervals, budget: 0, unit: "" },
      { what: `Sound contexts, ${name}`, value: grown.sounds, budget: 1, unit: "" },
    );
  }
  return figures;
}
