import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { SPACES, type SpaceFacts } from "../src/core/facts/spaces.ts";
import { GAMES } from "../src/gamepages/games.ts";
import { HERO_GAMES } from "../src/herogames/heroGames.ts";
import { bundle, idOf, importedBy, ROOT, type Script } from "./bundle.ts";
import { spacePage } from "./pages.ts";

interface GamePage {
  title: string;
  entry: string;
  compiles?: boolean;
  /** It shows models of the 3D worlds. */
  loadsArt?: boolean;
  /** Its script holds many games, and fetches by itself the one that is played. */
  fetchesOne?: boolean;
  /** What it is served as in its folder. */
  file?: string;
}

/** All pages under `/games/`, by their folder there. */
const PAGES = new Map<string, GamePage>([
  ...Object.entries<SpaceFacts>(SPACES).map(([name, { title, compiles }]): [string, GamePage] => [
    name,
    { title, compiles, entry: `src/playspaces/${name}/page.tsx` },
  ]),
  ...Object.entries(GAMES).map(([name, game]): [string, GamePage] => [
    name,
    { ...game, loadsArt: true, entry: `src/gamepages/pages/${name}.ts` },
  ]),
  ...[...HERO_GAMES].map(([name, { title }]): [string, GamePage] => [
    `hero/${name}`,
    { title, entry: "src/herogames/page.tsx", fetchesOne: true },
  ]),
  ["story", { title: "Stories", entry: "src/storybooks/page.tsx" }],
]);

/** The licences of all libraries whose code is among the inputs: they ask to come along with it. */
function licencesPage(inputs: string[]): string {
  const names = inputs.flatMap(
    (path) => /node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(path)?.[1] ?? [],
  );
  const parts = [...new Set(names)].sort().map((name) => {
    const folder = join(ROOT, "node_modules", name);
    const file = readdirSync(folder).find((entry) => /^licen[cs]e/i.test(entry));
    if (!file) throw new Error(`${name} comes without a licence`);
    const text = readFileSync(join(folder, file), "utf8")
      .replace(/&/g, "&amp;")
      .replace(/</g, "&lt;");
    return `<h2>${name}</h2>\n<pre>${text}</pre>`;
  });
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Free software in the play spaces</title>
<style>body { max-width: 720px; margin: 0 auto; padding: 16px; font-family: system-ui; } pre { white-space: pre-wrap; }</style>
<h1>Free software in the play spaces</h1>
${parts.join("\n")}
</html>
`;
}

interface SpaceScripts {
  entry: string;
  preloads: string[];
  later: string[];
}

/** The scripts of a page under `/games/`, as addresses; null when it is not built. */
export function spaceScripts(scripts: Script[], name: string): SpaceScripts | null {
  const source = PAGES.get(name)?.entry;
  const entry = scripts.find(({ facadeModuleId }) => source && facadeModuleId === idOf(source));
  if (!entry) return null;
  const first = importedBy(scripts, entry.fileName);
  const all = importedBy(scripts, entry.fileName, "and later");
  const address = (file: string) => `/games/${file}`;
  return {
    entry: address(entry.fileName),
    preloads: first.map(address),
    later: all.filter((file) => !first.includes(file)).map(address),
  };
}

/** Builds the pages of play spaces, games and books into `games/` of a folder. */
export async function buildPlaySpaces(out: string): Promise<Script[]> {
  const built = [...PAGES].filter(([, { entry }]) => existsSync(join(ROOT, entry)));
  // Pages that share a script have it once.
  const entries = new Map(built.map(([name, { entry }]) => [entry, name]));
  const { scripts, inWorkers } = await bundle({
    input: Object.fromEntries([...entries].map(([entry, name]) => [`${name}/page`, entry])),
    entryNames: "[name]-[hash]",
    out: join(out, "games"),
    base: "/games/",
  });
  for (const [name, { entry: _, file = "index.html", fetchesOne, ...facts }] of built) {
    const own = spaceScripts(scripts, name)!;
    const later = fetchesOne ? [] : own.later;
    const html = spacePage({ ...facts, ...own, later });
    mkdirSync(join(out, "games", name), { recursive: true });
    writeFileSync(join(out, "games", name, file), html);
  }
  const licences = licencesPage([...scripts.flatMap(({ moduleIds }) => moduleIds), ...inWorkers]);
  writeFileSync(join(out, "games", "licences.html"), licences);
  return scripts;
}
