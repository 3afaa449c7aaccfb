import { readFileSync } from "node:fs";
import { expect, test } from "vitest";

const SITE = "https://glowbits.test";

/** The release that the site serves: its entry script and its one screen carry the number. */
let release = 1;

async function serve(address: string | Request): Promise<Response> {
  const { pathname, search } = new URL(typeof address === "string" ? SITE + address : address.url);
  const entry = `/app.js?v=${release}`;
  const screen = `/chunk-${release}.js`;
  if (pathname === "/assets.json") return Response.json({ entry, chunks: [screen] });
  if (pathname === "/") return new Response(`<script src="${entry}">`);
  const isGone = /^\/(app|chunk)/.test(pathname) && ![entry, screen].includes(pathname + search);
  return new Response("", { status: isGone ? 404 : 200 });
}

function fakeCache() {
  const entries = new Map<string, Response>();
  const keyOf = (request: string | Request) =>
    typeof request === "string" ? new URL(request, SITE).href : request.url;
  return {
    match: async (request: string | Request, { ignoreSearch = false } = {}) => {
      const wanted = keyOf(request);
      const found = [...entries].find(([url]) =>
        ignoreSearch ? url.split("?")[0] === wanted.split("?")[0] : url === wanted,
      );
      return found?.[1].clone();
    },
    put: async (request: string | Request, reply: Response) =>
      void entries.set(keyOf(request), reply),
    delete: async (request: string) => entries.delete(keyOf(request)),
    keys: async () => [...entries.keys()].map((url) => ({ url })),
  };
}

/** The worker as it is served, in a browser with nothing but a cache and some open pages. */
function startWorker() {
  const cache = fakeCache();
  const listeners = new Map<string, (event: object) => void>();
  const pages: { id: string; url: string; frameType: string }[] = [];
  const self = {
    addEventListener: (type: string, listener: (event: object) => void) =>
      listeners.set(type, listener),
    clients: { matchAll: async () => pages },
  };
  const code = readFileSync(new URL("../../public/sw.js", import.meta.url), "utf8");
  const run = new Function("self", "caches", "fetch", "location", code);
  run(self, { open: async () => cache }, serve, { origin: SITE });
  const ask = (address: string, clientId: string) =>
    new Promise<Response>((respondWith) => {
      const request = new Request(SITE + address);
      listeners.get("fetch")!({ request, clientId, respondWith });
    });
  return {
    pages,
    ask,
    /** A page starts: it asks for its entry script, then for the build to be kept. */
    async open(id: string, entry: string) {
      pages.push({ id, url: `${SITE}/`, frameType: "top-level" });
      await ask(entry, id);
      let done: unknown;
      const waitUntil = (work: unknown) => (done = work);
      listeners.get("message")!({ data: { type: "zq-precache" }, waitUntil });
      await done;
    },
    scripts: async () =>
      (await cache.keys()).map(({ url }) => url.slice(SITE.length)).filter((x) => /\.js/.test(x)),
  };
}

test("the scripts of a release stay as long as a page runs it", async () => {
  const worker = startWorker();
  await worker.open("first", "/app.js?v=1");
  release = 2;
  // A weak network: the kept page of the last release has opened.
  await worker.open("second", "/app.js?v=1");
  expect(await worker.scripts()).toEqual(
    expect.arrayContaining(["/app.js?v=1", "/chunk-1.js", "/app.js?v=2", "/chunk-2.js"]),
  );
  worker.pages.length = 0;
  await worker.open("third", "/app.js?v=2");
  expect((await worker.scripts()).sort()).toEqual(["/app.js?v=2", "/chunk-2.js", "/config.js"]);
});

test("a page whose own entry script is not there yet gets the one that is kept", async () => {
  const worker = startWorker();
  await worker.open("first", `/app.js?v=${release}`);
  expect((await worker.ask("/app.js?v=next", "second")).status).toBe(200);
  expect((await worker.ask("/chunk-next.js", "second")).status).toBe(404);
});
