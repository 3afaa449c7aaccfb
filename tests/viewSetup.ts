import { afterAll, afterEach, expect, vi } from "vitest";
import "../scripts/page.css";
import { A11Y_STYLESHEET } from "../src/shell/a11y/stylesheet.ts";
import { findOutlived, watchPage } from "./outlived.ts";
import { unmountAll } from "./view.tsx";

watchPage();

const style = document.createElement("style");
style.textContent = A11Y_STYLESHEET;
document.head.append(style);

// The test page lies beside the app's worker, which would settle there and answer for the test server.
ServiceWorkerContainer.prototype.register = async () => {
  throw new Error("No worker in view tests");
};

// By itself it gives up after a second, in which a busy machine may have drawn nothing.
const { waitFor, waitUntil } = vi;
vi.waitFor = (check, limit = 10_000) => waitFor(check, limit);
vi.waitUntil = (check, limit = 10_000) => waitUntil(check, limit);

afterEach(() => {
  unmountAll();
  vi.unstubAllGlobals();
  sessionStorage.clear();
  localStorage.clear();
  document.documentElement.className = "";
});

afterAll(async () => expect(await findOutlived()).toEqual([]));
