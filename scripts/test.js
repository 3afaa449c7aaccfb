import { prepare, prepareBrowser, run } from "./setup.js";

prepare();
process.env.CHROMIUM = prepareBrowser();

const STEPS = [
  ["Formatting and lint", "biome", "ci", "."],
  ["Types", "tsc"],
  ["Build and sizes", "tsx", "scripts/size.ts"],
  // One after the other: side by side they would take each other's time, and time out.
  ["Rules", "vitest", "run", "--project", "unit"],
  ["Views", "vitest", "run", "--project", "view"],
  ["Journeys", "vitest", "run", "--project", "journey"],
];

for (const [name, program, ...args] of STEPS) {
  console.log(`\n— ${name}`);
  if (!run("npx", ["--no-install", program, ...args])) {
    console.error(`\n${name}: failed`);
    process.exit(1);
  }
}
console.log("\nEverything passed.");
