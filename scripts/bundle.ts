import { existsSync } from "node:fs";
import { resolve } from "node:path";
import { fileURLToPath } from "node:url";
import { build, type InlineConfig, normalizePath, type Rolldown } from "vite";

export const ROOT = fileURLToPath(new URL("..", import.meta.url));

/** A built script, with the names of those that it imports. */
export type Script = Rolldown.OutputChunk;

/** What the bundler calls a module: its whole path, with slashes on every system. */
export const idOf = (module: string) => normalizePath(resolve(ROOT, module));

export const OPTIONS: InlineConfig = {
  root: ROOT,
  configFile: false,
  publicDir: false,
  logLevel: "error",
  // Views are written against the `react` names.
  resolve: { tsconfigPaths: true },
  // Else what tests build is not what children get.
  oxc: { jsx: { development: false } },
};

/** Alone: it is the largest script by far, and must not be fetched again when what stands on it has changed. */
const THREE = { name: "three", test: /\/three\/build\// };

interface Bundle {
  /** The modules that start a script of their own, by its name. */
  input: Record<string, string>;
  entryNames: string;
  out: string;
  /** The address of that folder. */
  base: string;
  /** Modules that come in one script. The first group that wants a module has it. */
  groups?: Rolldown.CodeSplittingGroup[];
}

/**
 * Builds scripts into a folder, and tells what workers are made of. Whoever asks for a module later asks
 * side by side for all that it imports: a phone would else wait for its network once more for each.
 */
export async function bundle({ input, entryNames, out, base, groups = [] }: Bundle) {
  const inWorkers: string[] = [];
  const { output } = (await build({
    ...OPTIONS,
    base,
    worker: {
      plugins: () => [
        { name: "in workers", moduleParsed: ({ id }: { id: string }) => void inWorkers.push(id) },
      ],
    },
    build: {
      outDir: out,
      emptyOutDir: false,
      target: ["es2022", "chrome100", "safari16"],
      modulePreload: { polyfill: false },
      rolldownOptions: {
        input,
        // A page's script starts the page: no other one may import it for what it shares.
        preserveEntrySignatures: "strict",
        output: {
          entryFileNames: `${entryNames}.js`,
          chunkFileNames: "chunk-[hash].js",
          // The worker and the page server know scripts by such names.
          hashCharacters: "base36",
          comments: false,
          codeSplitting: { groups: [THREE, ...groups] },
        },
        // Else screens that others lead to do not count, and Typing fetches all that practice shares.
        experimental: { chunkOptimization: { avoidRedundantChunkLoads: false } },
      },
    },
  })) as Rolldown.RolldownOutput;
  return { scripts: output.filter((file) => file.type === "chunk"), inWorkers };
}

/** The files that a script imports before it runs, or also those that it may ask for later. */
export function importedBy(
  scripts: Script[],
  file: string,
  when: "at once" | "and later" = "at once",
  found = new Set<string>(),
): string[] {
  const { imports, dynamicImports } = scripts.find(({ fileName }) => fileName === file)!;
  for (const next of when === "at once" ? imports : [...imports, ...dynamicImports]) {
    if (found.has(next)) continue;
    found.add(next);
    importedBy(scripts, next, when, found);
  }
  return [...found];
}

/** All that a module cannot run without, itself included. */
function needsOf(id: string, graph: Rolldown.ChunkingContext, found = new Set<string>()) {
  if (found.has(id)) return found;
  found.add(id);
  for (const next of graph.getModuleInfo(id)?.importedIds ?? []) needsOf(next, graph, found);
  return found;
}

/**
 * One script of what some or all of these modules share with others and cannot run without. What only one
 * needs stays with it: it names the screens that it opens, and changes with each of them.
 */
export function neededBy(how: "some" | "every", modules: string[]): Rolldown.CodeSplittingGroup {
  const lost = modules.find((module) => !existsSync(idOf(module)));
  if (lost) throw new Error(`${lost} is not there any more: its group would be empty`);
  let needs: Set<string>[] | undefined;
  return {
    minShareCount: 2,
    name(id, graph) {
      needs ??= modules.map((module) => needsOf(idOf(module), graph));
      return needs[how]((all) => all.has(id)) ? "shared" : null;
    },
  };
}
