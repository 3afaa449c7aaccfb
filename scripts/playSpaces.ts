import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { type BuildOptions, build, type Metafile, type Plugin } from "esbuild";
import { SPACES, type SpaceFacts } from "../src/core/facts/spaces.ts";
import { GAMES } from "../src/gamepages/games.ts";
import { HERO_GAMES } from "../src/herogames/heroGames.ts";
import { spacePage } from "./pages.ts";

const ROOT = fileURLToPath(new URL("..", import.meta.url));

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

/** Else a part of Preact comes as CommonJS, and brings all the others whole. */
const MODULES_FIRST = [".tsx", ".ts", ".mjs", ".js", ".json"];

/** How every script of the app is built. */
export const SCRIPT_OPTIONS = {
  absWorkingDir: ROOT,
  bundle: true,
  resolveExtensions: MODULES_FIRST,
  minify: true,
  write: false,
  target: ["es2022", "chrome100", "safari16"],
  charset: "utf8",
  legalComments: "none",
  metafile: true,
} satisfies BuildOptions;

/**
 * `import Worker from "./solver.ts?worker&inline"` gives the class of a worker that carries its code:
 * it needs no file of its own, works without a network, and is under the policy of its page.
 */
const inlineWorkers = (inputs: string[]): Plugin => ({
  name: "inline workers",
  setup({ onResolve, onLoad }) {
    onResolve({ filter: /\?worker&inline$/ }, ({ path, resolveDir }) => ({
      path: join(resolveDir, path.replace(/\?.*/, "")),
      namespace: "inline-worker",
    }));
    onLoad({ filter: /./, namespace: "inline-worker" }, async ({ path }) => {
      const { outputFiles, metafile } = await build({
        ...SCRIPT_OPTIONS,
        entryPoints: [path],
        format: "iife",
        // Libraries that also run on a server ask for these there, and only there.
        external: ["node:*"],
      });
      inputs.push(...Object.keys(metafile.inputs));
      const code = JSON.stringify(outputFiles[0]!.text);
      return {
        contents: `const address = URL.createObjectURL(new Blob([${code}], { type: "text/javascript" }));
export default class extends Worker { constructor() { super(address); } }`,
      };
    });
  },
});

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
export function spaceScripts({ outputs }: Metafile, name: string): SpaceScripts | null {
  const source = PAGES.get(name)?.entry;
  const entry = Object.keys(outputs).find((path) => outputs[path]?.entryPoint === source);
  if (!entry) return null;
  const collect = (path: string, kinds: string[], found: Set<string>) => {
    for (const next of outputs[path]?.imports ?? []) {
      if (!kinds.includes(next.kind) || next.external || found.has(next.path)) continue;
      found.add(next.path);
      collect(next.path, kinds, found);
    }
    return found;
  };
  const first = collect(entry, ["import-statement"], new Set());
  const all = collect(entry, ["import-statement", "dynamic-import"], new Set());
  const address = (path: string) => `/${path.slice(path.lastIndexOf("games/"))}`;
  return {
    entry: address(entry),
    preloads: [...first].map(address),
    later: [...all].filter((path) => !first.has(path)).map(address),
  };
}

/** Builds the pages of play spaces, games and books into `games/` of a folder. */
export async function buildPlaySpaces(out: string): Promise<Metafile> {
  const built = [...PAGES].filter(([, { entry }]) => existsSync(join(ROOT, entry)));
  // Pages that share a script have it once.
  const entries = new Map(built.map(([name, { entry }]) => [entry, name]));
  const inWorkers: string[] = [];
  const { metafile, outputFiles } = await build({
    ...SCRIPT_OPTIONS,
    entryPoints: [...entries].map(([entry, name]) => ({ in: entry, out: `${name}/page` })),
    outdir: join(out, "games"),
    entryNames: "[dir]/[name]-[hash]",
    chunkNames: "chunk-[hash]",
    splitting: true,
    format: "esm",
    plugins: [inlineWorkers(inWorkers)],
  });
  for (const { path, text } of outputFiles) {
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, text);
  }
  for (const [name, { entry: _, file = "index.html", fetchesOne, ...facts }] of built) {
    const scripts = spaceScripts(metafile, name)!;
    const later = fetchesOne ? [] : scripts.later;
    const html = spacePage({ ...facts, ...scripts, later });
    mkdirSync(join(out, "games", name), { recursive: true });
    writeFileSync(join(out, "games", name, file), html);
  }
  const licences = licencesPage([...Object.keys(metafile.inputs), ...inWorkers]);
  writeFileSync(join(out, "games", "licences.html"), licences);
  return metafile;
}
