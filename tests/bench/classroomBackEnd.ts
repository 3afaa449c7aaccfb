import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { DEMO_STORIES } from "../../backend/content/demoStories.ts";
import { listen } from "../../backend/core/http.ts";
import { openSession } from "../../backend/core/sessions.ts";
import { openStore } from "../../backend/core/store.ts";
import { makeApi } from "../../backend/server.ts";

const children = Number(process.argv[2]);

// Every child has Amber's year behind them.
for (const story of DEMO_STORIES.values()) story.weeks = 52;
const family = openStore(null);
makeApi({ region: "uk", store: family });
const amber = family.region("uk").children["kid-amber"]!;
const school = Array.from({ length: children }, (_, i) => {
  const id = `kid-${i}`;
  // Three to a house, like the demo family.
  const family = `family-${Math.floor(i / 3)}`;
  return [id, { ...amber, id, kidId: id.toUpperCase(), family }];
});
const region = { children: Object.fromEntries(school), sessions: {}, shared: {} };

const folder = mkdtempSync(join(tmpdir(), "classroom-"));
process.on("exit", () => rmSync(folder, { recursive: true, force: true }));
process.on("SIGTERM", () => process.exit());
writeFileSync(join(folder, "store.json"), JSON.stringify({ regions: { uk: region } }));

const store = openStore(join(folder, "store.db"));
const tokens = Object.values(store.region("uk").children).map((child) =>
  openSession(store, "uk", child, Date.now()),
);
const port = await listen(makeApi({ region: "uk", store, startAfresh: true }), 0);
process.send!({ port, tokens });
