import { afterEach, expect, test, vi } from "vitest";

afterEach(() => {
  vi.unstubAllEnvs();
  vi.resetModules();
});

test.each([
  ["that are usual", {}, ["3001", "3011", "3021"]],
  [
    "that are set",
    { GLOWBITS_UK_PORT: "4001", GLOWBITS_US_PORT: "4011" },
    ["4001", "4011", "3021"],
  ],
])("every region's page asks its back-end at the ports %s", async (_, settings, ports) => {
  for (const [name, port] of Object.entries(settings)) vi.stubEnv(name, port);
  const { configScript, shellPages } = await import("./pages.ts");
  const pages = shellPages({ entry: "", preloads: [], configHash: "", productionApi: "/api" });
  const asked = [configScript(), pages["us.html"], pages["in.html"]].map(
    (text) => /localhost:(\d+)\/api/.exec(text!)?.[1],
  );
  expect(asked).toEqual(ports);
});
