import { existsSync } from "node:fs";
import { type FileHandle, open } from "node:fs/promises";
import {
  createServer,
  request as forward,
  type IncomingMessage,
  type Server,
  type ServerResponse,
} from "node:http";
import { extname, join, normalize } from "node:path";
import { pipeline } from "node:stream/promises";
import { createGzip } from "node:zlib";

const TYPES: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".webmanifest": "application/manifest+json",
  ".svg": "image/svg+xml",
  ".woff2": "font/woff2",
};

/** Named by their content, so a browser may keep them for good. */
const KEPT_FOR_GOOD = /\/(chunk|page)-[a-z0-9]+\.js$|\/app\.js$|\.woff2$|\.svg$/;

/** The path that a request asks for; null when its address cannot be read. */
function pathOf(address = "/"): string | null {
  try {
    const path = decodeURIComponent(new URL(`http://localhost${address}`).pathname);
    return path.includes("\0") ? null : path;
  } catch {
    return null;
  }
}

interface PageServerOptions {
  dist: string;
  /** Port of the back-end that "/api" is forwarded to. */
  apiPort: number;
  /** Hands the app this back-end address in place of the configuration script's own. */
  apiUrl?: string;
  /** Makes a file below `/art3d/` that is not there yet, and gives where it is. */
  bringArt?: (path: string) => Promise<string | null>;
}

const ART = "/art3d/";

/** Hands a request on to the back-end. */
function passOn(request: IncomingMessage, reply: ServerResponse, port: number): void {
  const { method, headers, url: path } = request;
  const onward = forward({ host: "127.0.0.1", port, method, headers, path }, (answer) => {
    reply.writeHead(answer.statusCode ?? 502, answer.headers);
    pipeline(answer, reply).catch(() => reply.destroy());
  });
  onward.on("error", () => {
    if (reply.headersSent) reply.destroy();
    else reply.writeHead(502).end();
  });
  pipeline(request, onward).catch(() => onward.destroy());
}

const NO_FILE = ["ENOENT", "ENOTDIR", "ENAMETOOLONG"];

/** Opens a file, once: a new build may take its place at any moment. Null when there is none. */
async function openFile(path: string): Promise<FileHandle | null> {
  let file: FileHandle | undefined;
  try {
    file = await open(path);
    if ((await file.stat()).isFile()) return file;
    await file.close();
    return null;
  } catch (error) {
    await file?.close();
    if (NO_FILE.includes(String((error as NodeJS.ErrnoException).code))) return null;
    throw error;
  }
}

async function sendFile(
  { headers }: IncomingMessage,
  reply: ServerResponse,
  { dist, pathname, bringArt }: PageServerOptions & { pathname: string },
): Promise<void> {
  // URL parsing has taken out "..", encoded ones are taken out here.
  let path = join(dist, normalize(pathname));
  if (pathname.endsWith("/")) path = join(path, "index.html");
  else if (!extname(path) && existsSync(`${path}.html`)) path += ".html";
  let file = path.startsWith(dist) ? await openFile(path) : null;
  if (!file && pathname.startsWith(ART)) {
    const made = await bringArt?.(pathname.slice(ART.length));
    if (made) {
      path = made;
      file = await openFile(path);
    }
  }
  if (!file) {
    reply.writeHead(404, { "Content-Type": "text/plain" }).end("Not found");
    return;
  }
  const { size, mtimeMs } = await file.stat();
  const version = `W/"${size}-${Math.round(mtimeMs)}"`;
  if (headers["if-none-match"] === version) {
    await file.close();
    reply.writeHead(304, { ETag: version }).end();
    return;
  }
  const accepted = String(headers["accept-encoding"]);
  const packed = /\bbr\b/.test(accepted) ? await openFile(`${path}.br`).catch(() => null) : null;
  if (packed) await file.close();
  const isGzipped = !packed && /\bgzip\b/.test(accepted) && !path.endsWith(".woff2");
  const encoding = packed ? "br" : isGzipped && "gzip";
  reply.writeHead(200, {
    "Content-Type": TYPES[extname(path)] ?? "application/octet-stream",
    ...(encoding && { "Content-Encoding": encoding, Vary: "Accept-Encoding" }),
    ETag: version,
    "Cache-Control": KEPT_FOR_GOOD.test(pathname)
      ? "public, max-age=31536000, immutable"
      : "no-cache",
  });
  const bytes = (packed ?? file).createReadStream();
  await (isGzipped ? pipeline(bytes, createGzip(), reply) : pipeline(bytes, reply));
}

/** Serves the built app, and its back-end under "/api" of the same address. */
export function makePageServer(options: PageServerOptions): Server {
  const { apiPort, apiUrl } = options;
  return createServer((request, reply) => {
    const pathname = pathOf(request.url);
    if (pathname === null) {
      reply.writeHead(400).end();
    } else if (pathname.startsWith("/api/")) {
      passOn(request, reply, apiPort);
    } else if (apiUrl && pathname === "/config.js") {
      reply.writeHead(200, { "Content-Type": TYPES[".js"], "Cache-Control": "no-cache" });
      reply.end(`window.__API_URL__ = ${JSON.stringify(apiUrl)};`);
    } else {
      sendFile(request, reply, { ...options, pathname }).catch((error) => {
        // A child who goes on to the next page closes the connection: that is no fault.
        if (!request.destroyed && !reply.destroyed) console.error(`GET ${pathname}`, error);
        if (reply.headersSent) reply.destroy();
        else reply.writeHead(500).end();
      });
    }
  });
}
