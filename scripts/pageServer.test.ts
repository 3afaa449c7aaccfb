import type { AddressInfo } from "node:net";
import { connect } from "node:net";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";
import { makePageServer } from "./pageServer.ts";

const server = makePageServer({ dist: fileURLToPath(new URL(".", import.meta.url)), apiPort: 1 });

/** Sends the address as it stands: every ready-made client would tidy it up first. */
function statusOf(address: string): Promise<number> {
  return new Promise((resolve, reject) => {
    const socket = connect((server.address() as AddressInfo).port, "127.0.0.1");
    socket.on("error", reject);
    socket.on("data", (data) => resolve(Number(String(data).split(" ")[1])));
    socket.write(`GET ${address} HTTP/1.1\r\nHost: app\r\nConnection: close\r\n\r\n`);
  });
}

test("no address brings the server down or leads out of its folder", async () => {
  await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
  const found = [];
  for (const address of ["//", "/%E0%A4%A", "/%2e%2e/package.json", "/..%2fpackage.json"])
    found.push(await statusOf(address));
  expect(found).toEqual([404, 400, 404, 404]);
  expect(await statusOf("/pages.ts")).toBe(200);
  server.close();
});
