import { loadavg } from "node:os";
import { DEMO_STORIES } from "../../backend/content/demoStories.ts";
import { buildApp } from "../../scripts/build.ts";
import { startApp } from "../app.ts";
import { printFigures } from "./figures.ts";
import { measureLoading } from "./loading.ts";
import { builtScreens } from "./visits.ts";

await buildApp();
// The back-end's children have lived for a year when it starts.
for (const story of DEMO_STORIES.values()) story.weeks = 52;
const app = await startApp();
const screens = await builtScreens();
let over = 0; console.time("loading");
over += printFigures("Loading", await measureLoading(app, screens));
console.timeEnd("loading"); console.log(loadavg());
await app.close();
process.exit(over > 0 ? 1 : 0);
