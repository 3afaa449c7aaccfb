import { createHash } from "node:crypto";
import { basename } from "node:path";
import { build, type Metafile } from "esbuild";
import { SCRIPT_OPTIONS } from "./playSpaces.ts";

type Outputs = Metafile["outputs"];

/** Modules that a script imports before it runs, itself not included. */
export function importedBy(
  outputs: Outputs,
  output: string,
  found = new Set<string>(),
): Set<string> {
  for (const { path, kind } of outputs[output]?.imports ?? []) {
    if (kind !== "import-statement" || found.has(path)) continue;
    found.add(path);
    importedBy(outputs, path, found);
  }
  return found;
}

/**
 * Makes one script of those that are always needed together. Left alone, what two screens share gets a
 * file of its own: the first screen then waits for 23 of them, and a phone's network fetches six at once.
 * Changes both the texts, by name, and what was measured of them. Gives the new script's path.
 */
export async function joinChunks(
  outputs: Outputs,
  texts: Map<string, string>,
  joined: string[],
): Promise<string | undefined> {
  if (joined.length < 2) return undefined;
  const names = new Map(joined.map((path, i) => [basename(path), `_${i}`]));
  const contents = joined.map((path) => {
    const { exports } = outputs[path]!;
    const shown = exports.map((name) => `${name} as ${name}${names.get(basename(path))}`);
    return shown.length > 0
      ? `export{${shown}}from"./${basename(path)}";`
      : `import"./${basename(path)}";`;
  });
  const { outputFiles, metafile } = await build({
    ...SCRIPT_OPTIONS,
    stdin: { contents: contents.join("\n") },
    format: "esm",
    plugins: [
      {
        name: "joined",
        setup({ onResolve, onLoad }) {
          onResolve({ filter: /^\.\// }, ({ path, kind }) =>
            kind === "import-statement" && names.has(basename(path))
              ? { path: basename(path), namespace: "joined" }
              : { path, external: true },
          );
          onLoad({ filter: /./, namespace: "joined" }, ({ path }) => ({
            contents: texts.get(path)!,
          }));
        },
      },
    ],
  });
  const text = outputFiles[0]!.text;
  const name = `chunk-${createHash("sha256").update(text).digest("hex").slice(0, 8).toUpperCase()}.js`;
  const home = joined[0]!.slice(0, -basename(joined[0]!).length);
  const [{ exports, bytes }] = Object.values(metafile.outputs) as [Outputs[string]];
  const inputs: Outputs[string]["inputs"] = {};
  const imports: Outputs[string]["imports"] = [];
  for (const path of joined) {
    for (const [input, { bytesInOutput }] of Object.entries(outputs[path]!.inputs))
      inputs[input] = { bytesInOutput: bytesInOutput + (inputs[input]?.bytesInOutput ?? 0) };
    imports.push(...outputs[path]!.imports.filter((each) => !names.has(basename(each.path))));
    delete outputs[path];
    texts.delete(basename(path));
  }
  for (const output of Object.values(outputs)) {
    for (const each of output.imports) if (names.has(basename(each.path))) each.path = home + name;
  }
  for (const [file, before] of texts) {
    const after = before.replace(
      /import(?:\{([^}]*)\}from)?"\.\/([\w-]+\.js)"/g,
      (whole, taken: string | undefined, from: string) => {
        const suffix = names.get(from);
        if (!suffix) return whole;
        if (taken === undefined) return `import"./${name}"`;
        const given = taken.split(",").map((each) => {
          const [theirs, ours = theirs] = each.split(" as ");
          return `${theirs}${suffix} as ${ours}`;
        });
        return `import{${given}}from"./${name}"`;
      },
    );
    texts.set(file, after);
  }
  outputs[home + name] = { inputs, imports, exports, bytes };
  texts.set(name, text);
  return home + name;
}
