import type { ReactElement } from "react";
import { createRoot } from "react-dom/client";
import { vi } from "vitest";
import { makeVoice, type Said } from "./ears.ts";

const mounted: { root: ReturnType<typeof createRoot>; host: HTMLElement }[] = [];

/** Draws a view into the page, as the app does. Returns how to draw it again with other props. */
export function show(view: ReactElement): (next: ReactElement) => void {
  const host = document.createElement("div");
  document.body.append(host);
  const root = createRoot(host);
  mounted.push({ root, host });
  root.render(view);
  return (next) => root.render(next);
}

export function unmountAll(): void {
  for (const { root, host } of mounted.splice(0)) {
    root.unmount();
    host.remove();
  }
}

/** The page is heard by a child who cannot read yet. Gives all that they are told. */
export function listen(): Said[] {
  localStorage.setItem("a11y", JSON.stringify({ audioFirst: true }));
  const voice = makeVoice(4);
  vi.stubGlobal("speechSynthesis", voice);
  return voice.said;
}

/** Counts the bursts of confetti from now on; each is gone after a moment. */
export function countConfetti(): () => number {
  const added = vi.spyOn(document.body, "append").mockClear();
  return () => added.mock.calls.flat().filter((node) => node instanceof HTMLCanvasElement).length;
}

export interface SentRequest {
  method: string;
  /** Without the back-end's base address. */
  path: string;
  // biome-ignore lint/suspicious/noExplicitAny: tests read the fields they expect
  body: any;
  headers: Record<string, string>;
}

/** A reply's record, or a status with one, or a function that makes either. */
type Reply = unknown;

/** Stands for a refused request: `refuse(422, "Not enough Glowbits")`. */
export function refuse(status: number, error: string): Response {
  return new Response(JSON.stringify({ error }), { status });
}

/**
 * Stands in for the back-end: "GET /kid/wallet" → reply. Any other request is refused with 404.
 * Gives the list of all requests sent.
 */
export function serveApi(replies: Record<string, Reply | ((request: SentRequest) => Reply)>) {
  const sent: SentRequest[] = [];
  vi.stubGlobal("fetch", async (address: string | URL, init: RequestInit = {}) => {
    const url = new URL(address, location.href);
    const path = url.pathname.replace(/^.*?\/api(?=\/)/, "") + url.search;
    const request: SentRequest = {
      method: init.method ?? "GET",
      path,
      body: init.body ? JSON.parse(String(init.body)) : undefined,
      headers: (init.headers ?? {}) as Record<string, string>,
    };
    sent.push(request);
    const named = [`${request.method} ${path}`, `${request.method} ${path.split("?")[0]}`];
    const key = named.find((name) => Object.hasOwn(replies, name));
    if (!key) return refuse(404, `No reply for ${named[0]}`);
    const reply = replies[key];
    const result = typeof reply === "function" ? await reply(request) : reply;
    return result instanceof Response ? result.clone() : Response.json(result ?? {});
  });
  return sent;
}
