import { readFileSync } from "node:fs";
import { REGION_PORTS } from "../backend/core/settings.ts";
import { A11Y_STYLESHEET } from "../src/shell/a11y/stylesheet.ts";

/** Puts the accessibility classes on the page before anything is drawn. */
const ACCESSIBILITY = `try {
  const a11y = JSON.parse(localStorage.getItem("a11y") || "{}");
  const { classList } = document.documentElement;
  for (const name of ["dys", "lexend", "big", "contrast", "focus"]) if (a11y[name]) classList.add(name);
  if (a11y.motion) classList.add("reduce-motion");
  if (a11y.overlay) classList.add("tint-" + a11y.overlay);
} catch {}`;

/** The default page is also the phone shell's, which has no back-end at its own address. */
const androidAddress = (productionApi: string) => `try {
  const stored = localStorage.getItem("zq_api_url") || "";
  window.__API_URL__ = /^https?:\\/\\//.test(stored) ? stored.replace(/\\/+$/, "") : ${JSON.stringify(productionApi)};
  window.__ZQ_NATIVE__ = "android";
} catch { window.__API_URL__ = ${JSON.stringify(productionApi)}; }`;

const REGISTER_WORKER = `if ("serviceWorker" in navigator) addEventListener("load", () => {
  navigator.serviceWorker.register("/sw.js").catch(() => {});
});`;

/**
 * What a child sees until the app draws itself into the root element. The scripts may be long in coming,
 * never arrive, or be more than an old browser can run.
 */
const START = `<div id="start" role="status">Loading…</div>
<script>addEventListener("error", ({ target }) => {
  if (document.getElementById("root").firstChild) return;
  if (target !== window && target.type !== "module") return;
  document.getElementById("start").innerHTML = "<p>Glowbits could not start. Check your connection and try again.</p>" +
    '<button type="button" onclick="location.reload()">Try again</button>' +
    "<p>If it still doesn't start, this browser may be too old for it.</p>";
}, true);</script>`;

const MORE_STYLE = `
button { transition: transform .05s, filter .12s; }
@media (hover: hover) { button:enabled:hover { filter: brightness(.97); } }
button:enabled:active { transform: translateY(1px); }
:focus-visible { outline: 2.5px solid #4f46e5; outline-offset: 2px; }
img, svg { max-width: 100%; }`;

interface PageFacts {
  /** The entry script with its hash query. */
  entry: string;
  /** The modules that the entry script imports. */
  preloads: string[];
  configHash: string;
  productionApi: string;
}

interface ShellPage {
  title: string;
  head?: string;
  /** Sets the back-end's address, between the root element and the entry script. */
  address: string;
  style?: string;
  end?: string;
}

function page({ title, head = "", address, style = "", end = "" }: ShellPage, facts: PageFacts) {
  const css = readFileSync(new URL("page.css", import.meta.url), "utf8");
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<meta name="theme-color" content="#fff7ec">
<meta name="mobile-web-app-capable" content="yes">
<meta name="apple-mobile-web-app-capable" content="yes">
<title>${title}</title>
${facts.preloads.map((path) => `<link rel="modulepreload" href="${path}">`).join("\n")}
<link rel="icon" href="/icon.svg">
<link rel="apple-touch-icon" href="/icon.svg">
<link rel="manifest" href="/manifest.webmanifest">
<style>
${css}${style}
</style>
${head}<script>${ACCESSIBILITY}</script>
</head>
<body>
<div id="root"></div>
${START}
${address}
<script type="module" src="${facts.entry}"></script>
${end}</body>
</html>
`;
}

const localApi = (port: number) =>
  `<script>window.__API_URL__ = "http://localhost:${port}/api";</script>`;

/** The script that tells the default page where its back-end is. */
export function configScript(): string {
  const script = readFileSync(new URL("../public/config.js", import.meta.url), "utf8");
  return script.replace(":3001/", `:${REGION_PORTS.uk}/`);
}

/** The three region pages, by file name. */
export function shellPages(facts: PageFacts): Record<string, string> {
  return {
    "index.html": page(
      {
        title: "Glowbits Learning",
        head: `<script>${androidAddress(facts.productionApi)}</script>\n`,
        address: `<script src="/config.js?v=${facts.configHash}"></script>`,
        style: MORE_STYLE,
        end: `<script>${REGISTER_WORKER}</script>\n`,
      },
      facts,
    ),
    "in.html": page(
      { title: "Glowbits Learning — India", address: localApi(REGION_PORTS.in) },
      facts,
    ),
    "us.html": page({ title: "Glowbits Learning — US", address: localApi(REGION_PORTS.us) }, facts),
  };
}

/**
 * What a child writes in a play space stays in its page: nothing there can ask any server for anything.
 * Scripts, pictures and sounds come from this site.
 */
const spacePolicy = (compiles: boolean, loadsArt: boolean) =>
  [
    "default-src 'self' data: blob:",
    ...(loadsArt ? [] : ["connect-src 'none'"]),
    "frame-src 'none'",
    "form-action 'none'",
    "style-src 'self' 'unsafe-inline'",
    `script-src 'self' blob: 'unsafe-inline'${compiles ? " 'unsafe-eval'" : ""}`,
  ].join("; ");

/** Games may ask for models, and for nothing else. A folder can only be named together with its site. */
const ART_POLICY = `<script>{
  const policy = document.createElement("meta");
  policy.httpEquiv = "Content-Security-Policy";
  policy.content = "connect-src blob: data: " + location.origin + "/art3d/";
  document.head.append(policy);
}</script>
`;

/** By weight. */
export const LEXEND_FILES = {
  400: "lexend-latin-400-normal.woff2",
  600: "lexend-latin-600-normal.woff2",
};
export const LEXEND_CSS = Object.entries(LEXEND_FILES)
  .map(
    ([weight, file]) =>
      `@font-face { font-family: Lexend; font-weight: ${weight}; font-display: swap; src: url(/${file}) format("woff2"); }\n`,
  )
  .join("");

/** Signs are painted once, and wait for their letters. */
const SIGNS_FONT = `<link rel="preload" as="font" crossorigin href="/${LEXEND_FILES[600]}">\n`;

interface SpacePage {
  title: string;
  compiles?: boolean;
  loadsArt?: boolean;
  entry: string;
  /** Modules that the entry script imports at once. */
  preloads: string[];
  /** Those that it may import later. */
  later: string[];
}

/** The page of a play space. It names all of its scripts, so that the worker can keep it whole. */
export function spacePage(space: SpacePage): string {
  const { title, compiles = false, loadsArt = false, entry, preloads, later } = space;
  const prefetch = later.map((path) => `<link rel="prefetch" href="${path}">\n`).join("");
  return page(
    {
      title: `${title} — Glowbits Learning`,
      head: `<meta http-equiv="Content-Security-Policy" content="${spacePolicy(compiles, loadsArt)}">
${loadsArt ? ART_POLICY + SIGNS_FONT : ""}${prefetch}`,
      address: "",
      // Scripts wait for a stylesheet of its own: these few lines come along.
      style: LEXEND_CSS + MORE_STYLE + A11Y_STYLESHEET,
    },
    { entry, preloads, configHash: "", productionApi: "" },
  );
}
