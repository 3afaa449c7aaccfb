import { mkdtempSync, realpathSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, test } from "vitest";
import { bundle, importedBy, neededBy } from "./bundle.ts";

/** An app of two screens. The entry needs two modules that they share, one each. */
const modules = (colour: string) => ({
  "main.ts": `import { paint } from "./paint.ts";
    import { say } from "./say.ts";
    paint(say());
    Promise.all([import("./draw.ts"), import("./read.ts")]);`,
  "paint.ts": `export const paint = (text: string) => console.log("${colour}", text);`,
  "say.ts": `export const say = () => document.title;`,
  "draw.ts": `import { paint } from "./paint.ts"; paint("a house");`,
  "read.ts": `import { say } from "./say.ts"; document.body.append(say());`,
});

async function build(folder: string, colour: string) {
  for (const [name, code] of Object.entries(modules(colour)))
    writeFileSync(join(folder, name), code);
  const entry = join(folder, "main.ts");
  const { scripts } = await bundle({
    input: { app: entry },
    entryNames: "[name]",
    out: join(folder, "built"),
    base: "/",
    groups: [neededBy("some", [entry])],
  });
  return scripts;
}

test("what is needed together comes in one script, and a changed text has a new name", async () => {
  const folder = realpathSync(mkdtempSync(join(tmpdir(), "bundle-")));
  try {
    const before = await build(folder, "red");
    expect(importedBy(before, "app.js")).toHaveLength(1);
    expect(before).toHaveLength(4);
    const old = new Map(before.map(({ fileName, code }) => [fileName, code]));
    // Devices keep a module for good. An old copy would ask for others that are gone.
    for (const { fileName, code } of await build(folder, "blue"))
      if (fileName !== "app.js") expect(old.get(fileName) ?? code, fileName).toBe(code);
  } finally {
    rmSync(folder, { recursive: true });
  }
});
