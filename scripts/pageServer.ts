import { createReadStream, existsSync, statSync } from "node:fs";
import { createServer, request as forward, type Server } from "node:http";
import { extname, join, normalize } from "node:path";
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
const KEPT_FOR_GOOD = /\/chunk-[A-Z0-9]+\.js$|\/app\.js$|\.woff2$|\.svg$/;

/** The path that a request asks for; null when its address cannot be read. */
function pathOf(address = "/"): string | null {
  try {
    return decodeURIComponent(new URL(`http://localhost${address}`).pathname);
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
}

/** Serves the built app, and its back-end under "/api" of the same address. */
export function makePageServer({ dist, apiPort, apiUrl }: PageServerOptions): Server {
  return createServer((request, reply) => {
    const pathname = pathOf(request.url);
    if (pathname === null) {
      reply.writeHead(400).end();
      return;
    }
    if (pathname.startsWith("/api/")) {
      const { method, headers, url: path } = request;
      const onward = forward({ port: apiPort, method, headers, path }, (answer) => {
        reply.writeHead(answer.statusCode ?? 502, answer.headers);
        answer.pipe(reply);
      });
      onward.on("error", () => reply.writeHead(502).end());
      request.pipe(onward);
      return;
    }
    if (apiUrl && pathname === "/config.js") {
      reply.writeHead(200, { "Content-Type": TYPES[".js"], "Cache-Control": "no-cache" });
      reply.end(`window.__API_URL__ = ${JSON.stringify(apiUrl)};`);
      return;
    }
    // URL parsing has taken out "..", encoded ones are taken out here.
    let path = join(dist, normalize(pathname));
    if (pathname.endsWith("/")) path = join(path, "index.html");
    else if (!extname(path) && existsSync(`${path}.html`)) path += ".html";
    if (!path.startsWith(dist) || !existsSync(path) || !statSync(path).isFile()) {
      reply.writeHead(404, { "Content-Type": "text/plain" }).end("Not found");
      return;
    }
    const accepted = String(request.headers["accept-encoding"]);
    const isPacked = /\bbr\b/.test(accepted) && existsSync(`${path}.br`);
    const isGzipped = !isPacked && /\bgzip\b/.test(accepted) && !path.endsWith(".woff2");
    const encoding = isPacked ? "br" : isGzipped && "gzip";
    reply.writeHead(200, {
      "Content-Type": TYPES[extname(path)] ?? "application/octet-stream",
      ...(encoding && { "Content-Encoding": encoding, Vary: "Accept-Encoding" }),
      "Cache-Control": KEPT_FOR_GOOD.test(pathname)
        ? "public, max-age=31536000, immutable"
        : "no-cache",
    });
    const file = createReadStream(isPacked ? `${path}.br` : path);
    (isGzipped ? file.pipe(createGzip()) : file).pipe(reply);
  });
}
