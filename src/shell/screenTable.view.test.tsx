import { beforeAll, expect, test, vi } from "vitest";
import { show } from "../../tests/view.tsx";
import { apiRequest } from "../core/api.ts";
import { type LoginReply, startSession } from "../core/session.ts";
import { LAZY_SCREENS } from "./screenTable.ts";

vi.hoisted(() => {
  globalThis.__API_URL__ = "/api";
});

const skill = { id: "add-fractions", label: "Adding fractions", subject: "maths" };
/** What one screen or another is opened with. */
const ctx = { subject: "maths", year: 5, skills: [skill], macroskill: skill.id, type: "reading" };
const none = () => {};

const PRESSES = 4;
const LEADS_BACK = /^(←|✕|Cancel)/;

let amber: LoginReply;
beforeAll(async () => {
  const child = { kidId: "KID-AMBER005", pin: "2468" };
  amber = await apiRequest<LoginReply>("POST", "/auth/kid/login", child);
  // The back-end wakes up with all that it teaches.
}, 60_000);

/** Waits for what comes, but not for ever. */
async function look(): Promise<void> {
  await new Promise((done) => setTimeout(done, 30));
  const isWaiting = () =>
    [...document.querySelectorAll("[role=status]")].some((words) => /…$/.test(words.textContent));
  await vi.waitUntil(() => !isWaiting(), 300).catch(none);
}

const sizeOf = ({ clientWidth, clientHeight }: Element) => clientWidth * clientHeight;

/** The largest button leads on, or answers. */
function pressLargest(pressed: Set<Element>): void {
  const [largest] = [...document.querySelectorAll<HTMLElement>("button:enabled")]
    .filter((button) => !pressed.has(button) && !LEADS_BACK.test(button.textContent))
    .sort((one, other) => sizeOf(other) - sizeOf(one));
  if (!largest) return;
  pressed.add(largest);
  largest.dispatchEvent(new PointerEvent("pointerdown", { bubbles: true }));
  largest.click();
}

// What goes on when its screen is gone fails the file, here as everywhere.
test.each(Object.entries(LAZY_SCREENS))("%s is played with, and left", async (_, row) => {
  startSession(amber);
  const props = row.props?.({ kid: amber.kid ?? null, year: 5, ctx, go: none, show: none });
  show(<row.view {...props} back={none} />);
  const pressed = new Set<Element>();
  for (let n = 0; n < PRESSES; n++) {
    await look();
    pressLargest(pressed);
  }
  await look();
  expect(document.body.textContent).not.toContain("This bit didn't download");
});
