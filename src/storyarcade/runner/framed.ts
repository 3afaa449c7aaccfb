import { areKept } from "../../core/onDevice.ts";
import { isOnline } from "../../sw-register/status.ts";
import type { WorldRunner } from "./types.ts";

const SCRIPTS = /(?:modulepreload" href|module" src)="([^"]+)"/g;

/** Has a page's scripts come before the page is opened, which finds them in the browser's own store. */
async function bringScripts(path: string): Promise<void> {
  const html = await (await fetch(path)).text();
  for (const [, script] of html.matchAll(SCRIPTS)) {
    fetch(script!).then(
      (reply) => reply.arrayBuffer(),
      () => {},
    );
  }
}

/** What every world has that is a page of its own. */
export function framed(
  path: string,
  source: string,
): Pick<WorldRunner, "iframe" | "needs" | "load"> {
  const needs = [path.split("?")[0]!];
  let isAsked = false;
  const load = async () => {
    if (!isOnline() && !(await areKept(needs))) throw new TypeError("No network");
    if (!isAsked) bringScripts(path).catch(() => {});
    isAsked = true;
    const { makeIframeMaker } = await import("../../arcade/feed/frameHost.ts");
    return makeIframeMaker(path, { source });
  };
  return { iframe: true, needs, load };
}
