import type { WorldFactory } from "./types.ts";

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

/** The factory of a world that is a page of its own. */
export function framed(path: string, source: string): () => Promise<WorldFactory> {
  let isAsked = false;
  return async () => {
    if (!isAsked) bringScripts(path).catch(() => {});
    isAsked = true;
    const { makeIframeMaker } = await import("../../arcade/feed/frameHost.ts");
    return makeIframeMaker(path, { source });
  };
}
