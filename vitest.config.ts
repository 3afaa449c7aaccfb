import { readFile } from "node:fs/promises";
import { fileURLToPath } from "node:url";
import { playwright } from "@vitest/browser-playwright";
import { defineConfig, type Plugin } from "vitest/config";

const preact = (path: string) =>
  fileURLToPath(new URL(`node_modules/preact/${path}`, import.meta.url));

/** The same aliases as in tsconfig.json, longest first. */
const shared = {
  resolve: {
    alias: {
      "react/jsx-runtime": preact("jsx-runtime/dist/jsxRuntime.mjs"),
      "react/jsx-dev-runtime": preact("jsx-runtime/dist/jsxRuntime.mjs"),
      "react-dom/client": preact("compat/client.mjs"),
      "react-dom": preact("compat/dist/compat.mjs"),
      react: preact("compat/dist/compat.mjs"),
    },
    dedupe: ["preact"],
  },
  oxc: { jsx: { runtime: "automatic" as const, importSource: "react" } },
};

/** Views load models as they do in the app; each is made when a test first asks for it. */
const art: Plugin = {
  name: "art",
  configureServer(server) {
    server.middlewares.use("/art3d", async ({ url = "" }, reply) => {
      const { bringArt } = await server.ssrLoadModule("/art/workshop.ts");
      const file = await bringArt(decodeURIComponent(url.slice(1).replace(/\?.*/, "")));
      if (file) reply.end(await readFile(file));
      else reply.writeHead(404).end();
    });
  },
};

/** A view that asks for everything, as a whole screen does, finds a back-end of its own. */
const backEnd: Plugin = {
  name: "back-end",
  configureServer(server) {
    const load = async () => {
      const { makeApi } = await server.ssrLoadModule("/backend/server.ts");
      const { openStore } = await server.ssrLoadModule("/backend/core/store.ts");
      return makeApi({ region: "uk", store: openStore(null) });
    };
    let api: ReturnType<typeof load> | undefined;
    server.middlewares.use("/api", async (request, reply) => {
      api ??= load();
      request.url = request.originalUrl;
      (await api).emit("request", request, reply);
    });
  },
};

export default defineConfig({
  test: {
    projects: [
      {
        ...shared,
        test: {
          name: "unit",
          environment: "node",
          // The whole content is made and checked; a busy machine takes its time.
          testTimeout: 30_000,
          include: [
            "src/**/*.test.ts",
            "backend/**/*.test.ts",
            "scripts/**/*.test.ts",
            "art/**/*.test.ts",
          ],
        },
      },
      {
        ...shared,
        plugins: [art, backEnd],
        // Libraries of the play spaces: one that is found in the middle of a test starts all of them anew.
        optimizeDeps: {
          include: [
            "d3-geo",
            "planck",
            "skulpt/dist/skulpt.min.js",
            "skulpt/dist/skulpt-stdlib.js",
            "sql.js/dist/sql-wasm-inline.js",
            "topojson-client",
          ],
        },
        test: {
          name: "view",
          include: ["src/**/*.view.test.tsx"],
          setupFiles: ["tests/viewSetup.ts"],
          // A slow machine draws late: what must show is waited for.
          testTimeout: 60_000,
          retry: 1,
          expect: { poll: { timeout: 10_000 } },
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 400, height: 800 },
            provider: playwright({
              launchOptions: {
                executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium",
                args: [
                  "--disable-gpu",
                  "--disable-background-networking",
                  "--disable-component-update",
                ],
              },
            }),
            instances: [{ browser: "chromium" }],
          },
        },
      },
      {
        test: {
          name: "journey",
          environment: "node",
          include: ["tests/**/*.journey.ts"],
          globalSetup: ["tests/journeySetup.ts"],
          // A busy machine takes its time.
          testTimeout: 120_000,
          // A whole browser, back-end and phone network: on a busy machine one in many runs stumbles.
          retry: 1,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 20_000 } },
        },
      },
    ],
  },
});
