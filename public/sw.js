// Keeps the app on the device, so that it opens and its screens load without a network.
// Replies of the back-end are never kept.

// The number goes up when a release changes what the cache holds. The old cache goes when the new one
// is whole: until then the app opens from it.
const CACHE = "zq-shell-v7";
/** Models, textures and skies of the 3D worlds. They go first when the device runs out of room. */
const ART_CACHE = "zq-art";
const ART = "/art3d/";
/** Under this address the art's cache keeps the list of what each file's newest version is. */
const ART_LIST = "/art3d/versions";
/** The default page; it stands in for every page of the app that is not kept itself. */
const INDEX = "/";
const CONFIG = "/config.js";
const SHELL = [CONFIG, "/manifest.webmanifest", "/icon.svg"];

const ENTRY = "/app.js";
const MODULE = /^\/chunk-[a-z0-9]+\.js$/i;
/**
 * Left to the browser: the portals of parents and teachers, the back-end, and the list of this build, which tells nothing once it is old.
 */
const FOREIGN = /^\/((parent|teacher)(\/|$)|api\/|assets\.json$)/;

/** A weak network is given this long when the cache has an answer too. */
const PATIENCE_MS = 4000;

/** Play spaces and games in pages of their own: each names all of its scripts, whose names change with what is in them. */
const SPACE = /^\/games\/([\w-]+\/)+(play\.html)?$/;
const SPACE_SCRIPT = /\/games\/[\w/-]+\.js/g;

const isScript = (path) => path === ENTRY || MODULE.test(path);
const pathOf = (address) => new URL(address, location.origin).pathname;

/** Whether the log-in page of a café's network came in the place of a file that is no page. */
function isForeignPage(address, reply) {
  const isPage = /html/.test(reply.headers.get("Content-Type") ?? "");
  return isPage && /\.(?!html$)\w+$/.test(pathOf(address));
}

async function fetchFile(request, options) {
  const reply = await fetch(request, options);
  if (reply.ok && isForeignPage(request.url ?? request, reply)) throw new TypeError("No network");
  return reply;
}

/** What this cache has, or else one of an earlier name. */
const findKept = async (cache, request, options) =>
  (await cache.match(request, options)) ?? caches.match(request, options);

/** Keeps a reply. On a full device the art makes room for it: the app and unsent work count for more. */
async function keep(cache, key, reply) {
  const second = reply.clone();
  try {
    await cache.put(key, reply);
  } catch (error) {
    if (!(await caches.delete(ART_CACHE))) throw error;
    await cache.put(key, second);
  }
}

async function fetchInto(cache, url, mode) {
  const reply = await fetchFile(url, { cache: mode, priority: "low" });
  if (reply.ok) await keep(cache, url, reply);
  return reply.ok;
}

/** Does something to each address at once; gives whether all of it worked. */
async function forAll(urls, work) {
  const done = await Promise.all(urls.map((url) => work(url).catch(() => false)));
  return done.every(Boolean);
}

async function openPages() {
  const windows = await self.clients.matchAll({ type: "window", includeUncontrolled: true });
  return windows.filter(
    ({ url, frameType }) =>
      frameType !== "nested" && !FOREIGN.test(pathOf(url)) && !SPACE.test(pathOf(url)),
  );
}

/**
 * Keeps the pages that start the app: the default one, and the region page that a child has open.
 * Gives whether the default one could be had.
 */
async function keepPages(cache, entry) {
  const open = (await openPages()).map(({ url }) => pathOf(url));
  return forAll([...new Set([INDEX, ...open])], async (path) => {
    const reply = await fetch(path, { cache: "reload" });
    const html = await reply.text();
    // Not a page of the app, or one of another release than the scripts.
    if (!reply.ok || !html.includes(entry)) return path !== INDEX;
    // A copy, because a browser refuses to open a page from a reply that was redirected.
    const headers = { "Content-Type": "text/html; charset=utf-8" };
    await cache.put(path, new Response(html, { headers }));
    return true;
  });
}

/** The markup that each open page started with, by the page's id. */
const started = new Map();

/**
 * Whether every open page runs this build. One that was opened from the kept copy, or before the
 * release, has yet to ask for the modules of its other screens: they must stay until it is closed.
 */
async function doAllRun(entry) {
  return (await openPages()).every(({ id }) => started.get(id)?.includes(entry));
}

async function precacheShell() {
  const cache = await caches.open(CACHE);
  return forAll(SHELL, (url) => fetchInto(cache, url, "reload"));
}

/** Deletes the caches of earlier names. The play spaces in them are on no list, so they move here. */
async function deleteOldCaches(cache) {
  for (const name of await caches.keys()) {
    if (name === CACHE || name === ART_CACHE) continue;
    const old = await caches.open(name);
    for (const { url } of await old.keys()) {
      const isMissing = pathOf(url).startsWith("/games/") && !(await cache.match(url));
      if (isMissing) await cache.put(url, await old.match(url));
    }
    await caches.delete(name);
  }
}

/** Deletes the scripts of other builds. */
async function pruneBundles(cache, scripts) {
  for (const { url } of await cache.keys()) {
    const { pathname, search } = new URL(url);
    if (isScript(pathname) && !scripts.includes(pathname + search)) await cache.delete(url);
  }
}

/** Keeps the build that is served now, and with it the pages that start it. */
async function warmChunks(isShellKept) {
  const cache = await caches.open(CACHE);
  const reply = await fetch("/assets.json", { cache: "reload" });
  if (!reply.ok) return;
  const { entry, chunks, files = [], last = [], art = {} } = await reply.json();
  pruneArt(art).catch(() => {});
  const scripts = [entry, ...chunks];

  const missing = async (url) => (await cache.match(url)) || fetchInto(cache, url, "no-cache");
  const isWhole = await forAll(scripts, missing);
  const lastPage = await (await findKept(cache, INDEX))?.text();
  // The other files have no hash in their names: a release may have changed them.
  const isNews = !lastPage?.includes(entry);
  const areFilesKept = await forAll(
    files,
    isNews ? (url) => fetchInto(cache, url, "no-cache") : missing,
  );

  // Half a release would open as a blank page: until it is whole, the last one stays.
  if (lastPage && !isWhole) return;
  const arePagesKept = await keepPages(cache, entry);
  // What only the 3D worlds need comes after all else, and may be missing.
  await forAll(last, missing);
  if (!isWhole || !arePagesKept || !(await doAllRun(entry))) return;
  await pruneBundles(cache, [...scripts, ...last]);
  if (isShellKept && areFilesKept) await deleteOldCaches(cache);
}

const artKey = (path, version) => `${path}?v=${version}`;

/** Deletes the art that a release has changed, and remembers what is new. */
async function pruneArt(versions) {
  const cache = await caches.open(ART_CACHE);
  await cache.put(ART_LIST, Response.json(versions));
  for (const { url } of await cache.keys()) {
    const { pathname, search } = new URL(url);
    const isNow =
      pathname === ART_LIST || artKey(pathname, versions[pathname]) === pathname + search;
    if (!isNow) await cache.delete(url);
  }
}

/** A file of the 3D worlds: their names are fixed, so a copy is known by its version. */
async function openArt(request) {
  const path = pathOf(request.url);
  const cache = await caches.open(ART_CACHE);
  const versions = await (await cache.match(ART_LIST))?.json();
  const key = versions?.[path] && artKey(path, versions[path]);
  const kept = key && (await cache.match(key));
  if (kept) return kept;
  const reply = await fetchFile(request);
  // Without room it is asked for again the next time.
  if (key && reply.ok) cache.put(key, reply.clone()).catch(() => {});
  return reply;
}

let keeping = null;

/** Brings the cache up to the build that is served now. Never fails. */
function precache() {
  keeping ??= precacheShell()
    .then(warmChunks)
    .catch(() => {})
    .finally(() => {
      keeping = null;
    });
  return keeping;
}

/** The network's reply; the kept one when the network fails or is too weak. */
function orKept(reply, kept) {
  if (!kept) return reply;
  const tired = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS, kept));
  return Promise.race([reply.catch(() => kept), tired]);
}

/** A page is kept by `keepPages` only, together with all the scripts that it needs. */
async function openPage({ request, resultingClientId }) {
  const cache = await caches.open(CACHE);
  const kept = (await findKept(cache, pathOf(request.url))) ?? (await findKept(cache, INDEX));
  const reply = await orKept(fetch(request), kept);
  const html = reply.clone().text();
  html.then((text) => started.set(resultingClientId, text)).catch(() => {});
  return reply;
}

async function fetchAndKeep(request, cache, key = request) {
  const reply = await fetchFile(request);
  if (reply.ok) keep(cache, key, reply.clone()).catch(() => {});
  return reply;
}

const asPage = (html, status) =>
  new Response(html, { status, headers: { "Content-Type": "text/html; charset=utf-8" } });

/** Keeps a play space that a child has opened: its page as soon as every script of it is here. */
async function keepSpace(cache, path, html) {
  const missing = async (url) => (await cache.match(url)) || fetchInto(cache, url, "default");
  if (!(await forAll(html.match(SPACE_SCRIPT) ?? [], missing))) return;
  await cache.put(path, asPage(html));
  // The scripts of older releases, but for those that another kept space still runs.
  const kept = (await cache.keys()).map(({ url }) => pathOf(url));
  const pages = await Promise.all(
    kept.filter((url) => SPACE.test(url)).map(async (url) => (await cache.match(url)).text()),
  );
  const old = kept.filter((url) => url.match(SPACE_SCRIPT) && !pages.join().includes(url));
  await Promise.all(old.map((url) => cache.delete(url)));
}

/** Its frame may be black or white: it brings its own colours. The page comes as soon as the network does. */
const NOT_KEPT = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>No network</title>
<style>
body{box-sizing:border-box;display:grid;place-content:center;justify-items:center;gap:20px;min-height:100vh;margin:0;
padding:24px;background:#14121c;color:#fffdf8;font:18px/1.5 system-ui;text-align:center}
p{max-width:320px;margin:0}
button{min-height:48px;padding:0 28px;border:0;border-radius:14px;background:#4f46e5;color:#fff;font:inherit;font-weight:700}
</style>
<p>This one has not been opened on this device yet. Open it once with a network, and it will work without one from
then on.</p><button onclick="location.reload()">Try again</button>
<script>
const look = () => fetch(location, { method: "HEAD" }).then(() => location.reload(), () => {});
setInterval(look, 4000);
addEventListener("online", look);
</script>`;

async function openSpace(event) {
  const path = pathOf(event.request.url);
  const opened = caches.open(CACHE);
  const fresh = fetch(event.request);
  const copy = fresh.then((reply) => (reply.ok ? reply.clone().text() : ""));
  const keeping = Promise.all([opened, copy]).then(
    ([cache, html]) => html.includes("/games/") && keepSpace(cache, path, html),
  );
  event.waitUntil(keeping.catch(() => {}));
  const kept = await findKept(await opened, path);
  return orKept(fresh, kept).catch(() => asPage(NOT_KEPT, 503));
}

async function networkFirst(request) {
  const cache = await caches.open(CACHE);
  // The page asks for the configuration with a version that the kept copy does not have.
  const key = pathOf(request.url) === CONFIG ? CONFIG : request;
  return orKept(fetchAndKeep(request, cache, key), await findKept(cache, key));
}

/** For files whose names change with what is in them. */
async function keptFirst(request) {
  const cache = await caches.open(CACHE);
  return (await findKept(cache, request)) ?? fetchFile(request);
}

async function staleWhileRevalidate(request) {
  const cache = await caches.open(CACHE);
  const kept = await findKept(cache, request);
  const fresh = fetchAndKeep(request, cache);
  if (kept) {
    fresh.catch(() => {});
    return kept;
  }
  // The entry script of another release, which is gone or not there yet: the one that is here will do.
  const other = await findKept(cache, request, { ignoreSearch: true });
  if (!other) return fresh;
  const reply = await fresh.catch(() => null);
  if (reply?.ok) return reply;
  // The browser must not remember it under this address: its modules will go, and the page stay blank.
  const headers = {
    "Content-Type": other.headers.get("Content-Type"),
    "Cache-Control": "no-store",
  };
  return new Response(other.body, { headers });
}

self.addEventListener("install", (event) => {
  self.skipWaiting();
  event.waitUntil(precache());
});

self.addEventListener("activate", (event) => {
  event.waitUntil(self.clients.claim());
});

self.addEventListener("message", (event) => {
  if (event.data?.type === "zq-precache") event.waitUntil(precache());
});

self.addEventListener("fetch", (event) => {
  const { request } = event;
  const { origin, pathname } = new URL(request.url);
  if (request.method !== "GET" || origin !== location.origin || FOREIGN.test(pathname)) return;
  if (request.mode === "navigate" && SPACE.test(pathname)) {
    event.respondWith(openSpace(event));
  } else if (pathname.match(SPACE_SCRIPT)) {
    event.respondWith(keptFirst(request));
  } else if (request.mode === "navigate" && request.destination === "document") {
    event.respondWith(openPage(event));
  } else if (pathname.startsWith(ART)) {
    event.respondWith(openArt(request));
  } else if (isScript(pathname) || /^\/(data|mg)\//.test(pathname)) {
    event.respondWith(staleWhileRevalidate(request));
  } else {
    event.respondWith(networkFirst(request));
  }
});
