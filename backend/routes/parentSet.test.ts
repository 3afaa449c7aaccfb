import { expect, test } from "vitest";
import { makeChild } from "../core/accounts.ts";
import { type Call, makeRouter } from "../core/router.ts";
import { STUDY_POINTS_A_DAY } from "../core/settings.ts";
import { DAY_MS } from "../learner/days.ts";
import { purse } from "../rewards/points.ts";
import { parentSetRoutes } from "./parentSet.ts";
import { walletRoutes } from "./wallet.ts";

const find = makeRouter([...parentSetRoutes, ...walletRoutes]);
const NOW = Date.UTC(2026, 2, 10, 15);
const SOON = NOW + 10 * 60_000;

function signedIn(yearGroup = 5) {
  const child = makeChild({ id: "a", kidId: "KID-A", name: "Ada", yearGroup }, "1");
  child.data.photos = { mine: "image/png" };
  // biome-ignore lint/suspicious/noExplicitAny: a test reads the fields it expects.
  const ask = (method: string, path: string, body: unknown = {}, now = NOW): any => {
    const { route, params } = find(method, path)!;
    return route.answer({ child, params, body, now, doneAt: now, region: "uk" } as Call);
  };
  const chore = (id: string, now?: number) =>
    ask("GET", "/kid/chores", {}, now).find((one: { id: string }) => one.id === id);
  return { child, ask, chore };
}

test("a chore counts once a day, however often it is told", () => {
  const { child, ask, chore } = signedIn();
  for (let tap = 0; tap < 2; tap++) {
    expect(ask("POST", "/kid/chores/bed/complete")).toEqual({ status: "approved", awarded: 3 });
  }
  expect(purse(child).points).toBe(3);
  expect(chore("bed")).toMatchObject({ pending: false, done_today: true });
  expect(chore("bed", NOW + DAY_MS)).toMatchObject({ pending: false, done_today: false });
  ask("POST", "/kid/chores/bed/complete", {}, NOW + DAY_MS);
  expect(purse(child).points).toBe(6);
});

test("a chore that a parent checks waits for them, with its photo", () => {
  const { child, ask, chore } = signedIn();
  const path = "/kid/chores/room/complete";
  expect(() => ask("POST", path)).toThrow("photo");
  expect(() => ask("POST", path, { photoUrl: "/kid/upload/of-somebody-else" })).toThrow("photo");
  expect(chore("room")).toMatchObject({ photo_required: true, pending: false });
  const photo = { photoUrl: "/kid/upload/mine" };
  for (let tap = 0; tap < 2; tap++) {
    expect(ask("POST", path, photo)).toEqual({ status: "pending", awarded: 0 });
  }
  expect(chore("room")).toMatchObject({ pending: true });
  expect(purse(child).points).toBe(0);
  for (let look = 0; look < 2; look++) ask("GET", "/kid/wallet", {}, SOON);
  expect(purse(child).points).toBe(10);
  expect(chore("room", SOON)).toMatchObject({ pending: false, done_today: true });
});

test("what was read earns when a parent has agreed, within what a day has to give", () => {
  const { child, ask } = signedIn();
  ask("POST", "/kid/reading", { title: " Matilda ", minutes: 20 });
  const [entry] = ask("GET", "/kid/reading");
  expect(entry).toMatchObject({ title: "Matilda", minutes: 20, points: 15, status: "pending" });
  expect(ask("GET", "/kid/reading", {}, SOON)).toMatchObject([{ status: "approved" }]);
  expect(purse(child).points).toBe(15);
  for (let i = 0; i < STUDY_POINTS_A_DAY; i++) {
    ask("POST", "/kid/reading", { title: "One page", minutes: 0 });
  }
  ask("GET", "/kid/reading", {}, SOON);
  expect(purse(child).points).toBe(STUDY_POINTS_A_DAY);
});

test("a finished deck earns once a day, and only whoever has it may play it", () => {
  const { child, ask } = signedIn(9);
  const deck = ask("GET", "/kid/decks/physics");
  expect(ask("GET", "/kid/decks")).toContainEqual({ ...deck, cards: deck.cards.length });
  expect(deck.cards[0]).toEqual({ front: "Force, from mass and acceleration", back: "F = m × a" });
  expect(ask("POST", "/kid/decks/physics/complete")).toEqual({ awarded: 8 });
  expect(ask("POST", "/kid/decks/physics/complete")).toEqual({ awarded: 0 });
  expect(ask("POST", "/kid/decks/physics/complete", {}, NOW + DAY_MS)).toEqual({ awarded: 8 });
  expect(purse(child).points).toBe(16);
  expect(() => signedIn(2).ask("GET", "/kid/decks/physics")).toThrow("not found");
});

test.each([
  ["/kid/chores/constructor/complete", {}],
  ["/kid/chores/dinner/complete", {}],
  ["/kid/reading", { title: "  ", minutes: 5 }],
  ["/kid/reading", { title: "Matilda", minutes: -5 }],
  ["/kid/decks/constructor/complete", {}],
])("%s refuses %o, and nothing is half-done", (path, body) => {
  const { child, ask } = signedIn();
  expect(() => ask("POST", path, body)).toThrow(expect.objectContaining({ name: "Error" }));
  expect(ask("GET", "/kid/reading")).toEqual([]);
  expect(purse(child).points).toBe(0);
});
