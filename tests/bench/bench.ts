import { mkdtempSync, rmSync } from "node:fs";
import { availableParallelism, loadavg, tmpdir } from "node:os";
import { join } from "node:path";
import { DEMO_STORIES } from "../../backend/content/demoStories.ts";
import { buildApp } from "../../scripts/build.ts";
import { startApp } from "../app.ts";
import { measureClassroom } from "./classroom.ts";
import { measureCrowds } from "./crowds.ts";
import { printFigures } from "./figures.ts";
import { measureGames } from "./games.ts";
import { measureLeaks } from "./leaks.ts";
import { measureLoading } from "./loading.ts";
import { measureOperations } from "./operations.ts";
import { measurePractice } from "./practice.ts";
import { measureStoryGames } from "./storyGames.ts";
import { measureTowns } from "./towns.ts";
import { builtScreens } from "./visits.ts";
import { measureWorlds3D } from "./worlds3d.ts";

// A folder of its own: the usual one may change while this runs.
const dist = mkdtempSync(join(tmpdir(), "bench-"));
process.on("exit", () => rmSync(dist, { recursive: true, force: true }));
await buildApp(dist);
// The children have a year behind them when the back-end starts.
for (const story of DEMO_STORIES.values()) story.weeks = 52;
const app = await startApp({ dist });
const screens = await builtScreens();

const PARTS = {
  operations: () => measureOperations(app.store),
  practice: () => measurePractice(app),
  games: () => measureGames(),
  worlds3d: () => measureWorlds3D(wanted.slice(1)),
  storygames: () => measureStoryGames(app, wanted.slice(1)),
  towns: () => measureTowns(app),
  crowds: () => measureCrowds(app),
  classroom: () => measureClassroom(),
  loading: () => measureLoading(app, screens),
  leaks: () => measureLeaks(app, screens),
};
const wanted = process.argv.slice(2);

let over = 0;
for (const [name, measure] of Object.entries(PARTS)) {
  if (wanted.length === 0 || wanted.includes(name)) over += printFigures(name, await measure());
}
await app.close();
const load = loadavg()[0]!.toFixed(1);
console.log(`\nThe machine's load: ${load} on ${availableParallelism()} processors.`);
console.log(over === 0 ? "Everything is within budget." : `Over budget: ${over}`);
process.exit(over === 0 ? 0 : 1);
