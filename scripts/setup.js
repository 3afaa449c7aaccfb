// Runs before anything is installed: plain JavaScript, Node's own modules only, and no "??" or "?.",
// which a Node too old for the app cannot read: it would stop at them instead of saying what it needs.
import { spawnSync } from "node:child_process";
import { accessSync, constants, existsSync, readFileSync, writeFileSync } from "node:fs";
import { delimiter, join } from "node:path";
import { fileURLToPath } from "node:url";

export const ROOT = fileURLToPath(new URL("..", import.meta.url));

/** The least minor version of each major one that will do; every later major one will. */
const LEAST_NODE = { 20: 19, 22: 12 };

/** Ends the program with one plain sentence. */
function giveUp(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** Runs a program in the project's folder and shows what it prints; true when it succeeded. */
export function run(command, args, options = {}) {
  const result = spawnSync(command, args, {
    cwd: ROOT,
    stdio: "inherit",
    shell: process.platform === "win32",
    ...options,
  });
  return result.status === 0;
}

function checkNode() {
  const [major, minor] = process.versions.node.split(".").map(Number);
  // On the versions between, npm leaves out a part of the test runner without a word.
  if (major > 22 || minor >= LEAST_NODE[major]) return;
  giveUp(`Node.js 20.19, 22.12 or newer is needed; this is ${process.versions.node}.`);
}

/** Installs the packages of the lock file, unless that was done since the file last changed. */
function installPackages() {
  const stamp = join(ROOT, "node_modules", ".installed");
  const lock = readFileSync(join(ROOT, "package-lock.json"), "utf8");
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === lock) return;
  console.log("Installing packages…");
  if (!run("npm", ["ci", "--no-audit", "--no-fund"])) {
    giveUp("The packages could not be installed. Is this machine online?");
  }
  writeFileSync(stamp, lock);
}

export function prepare() {
  checkNode();
  installPackages();
}

const BROWSERS = [
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "chrome",
];
const USUAL_PLACES = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
  "C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe",
];

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function findBrowser() {
  const named = process.env.CHROMIUM;
  if (named && !isProgram(named)) {
    giveUp(`The setting CHROMIUM names ${named}, which is no program that can be started.`);
  }
  if (named) return named;
  const onPath = (process.env.PATH || "")
    .split(delimiter)
    .flatMap((folder) => BROWSERS.map((name) => join(folder, name)));
  return [...onPath, ...USUAL_PLACES].find(isProgram);
}

/** Emoji carry much of the art, and Hindi needs its letters. */
const DEBIAN_PACKAGES = ["chromium", "fonts-noto-color-emoji", "fonts-noto-core"];

function installOnDebian() {
  const isRoot = process.getuid && process.getuid() === 0;
  if (!existsSync("/etc/debian_version") || !isRoot) return;
  const missing = DEBIAN_PACKAGES.filter(
    (name) => spawnSync("dpkg", ["-s", name], { stdio: "ignore" }).status !== 0,
  );
  if (missing.length === 0) return;
  console.log(`Installing ${missing.join(", ")}…`);
  const quiet = {
    stdio: ["ignore", "ignore", "inherit"],
    env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
  };
  run("apt-get", ["update"], quiet);
  run("apt-get", ["install", "-y", "--no-install-recommends", ...missing], quiet);
}

/** The path of the browser that the tests run in. */
export function prepareBrowser() {
  installOnDebian();
  const browser = findBrowser();
  if (!browser) {
    giveUp(
      "The tests need Chromium or Chrome: install one, or name its program in the setting CHROMIUM.",
    );
  }
  return browser;
}
