import { request } from "node:http";
import { expect, test, vi } from "vitest";
import { makeApi } from "../server.ts";
import { startTestApi } from "../testClient.ts";
import { hashPin } from "./accounts.ts";
import { listen } from "./http.ts";
import { DEMO_CHILDREN } from "./settings.ts";
import { openStore } from "./store.ts";

vi.mock(import("./accounts.ts"), async (original) => {
  const accounts = await original();
  return { ...accounts, hashPin: vi.fn(accounts.hashPin) };
});

const { kidId, pin } = DEMO_CHILDREN[0]!;
const MINUTE = 60_000;

async function startSignIn() {
  const { clock, visitor } = await startTestApi();
  const attempt = (given: object) =>
    visitor.post("/auth/kid/login", { kidId, pin, ...given }).then(
      () => 200,
      ({ status }) => status as number,
    );
  return { clock, attempt };
}

test("who guesses PINs waits longer and longer, and does not lock out the child's own device", async () => {
  const { clock, attempt } = await startSignIn();
  expect(await attempt({ device: "tablet" })).toBe(200);
  let guesses = 0;
  // A stranger tries every five minutes for a day.
  for (let i = 0; i < 288; i++) {
    clock.now += 5 * MINUTE;
    if ((await attempt({ pin: "0000" })) === 401) guesses += 1;
  }
  expect(guesses).toBeLessThan(110);
  expect([await attempt({}), await attempt({ device: "tablet" })]).toEqual([429, 200]);

  // A brother plays with the child's own tablet.
  for (let i = 0; i < 30; i++) {
    await attempt({ pin: "0000", device: "tablet" });
    clock.now += MINUTE;
  }
  clock.now += 5 * MINUTE;
  expect(await attempt({ device: "tablet" })).toBe(200);
  clock.now += 15 * MINUTE;
  expect(await attempt({})).toBe(200);
});

test("an ID that nobody has is answered like the others, and takes as long", async () => {
  const { attempt } = await startSignIn();
  const answersTo = async (wrong: object) => {
    const answers: [status: number, hashes: number][] = [];
    for (let i = 0; i < 7; i++) {
      vi.mocked(hashPin).mockClear();
      const status = await attempt(wrong);
      // All that takes time is the hash of a PIN. A clock would measure the machine.
      answers.push([status, vi.mocked(hashPin).mock.calls.length]);
    }
    return answers;
  };
  const answers = [...Array(5).fill([401, 1]), [429, 0], [429, 0]];
  expect(await answersTo({ pin: "0000" })).toEqual(answers);
  expect(await answersTo({ kidId: "KID-NOBODY00" })).toEqual(answers);
});

test("a program on the child's own tablet tries few PINs a day", async () => {
  const { clock, attempt } = await startSignIn();
  await attempt({ device: "tablet" });
  let guesses = 0;
  for (let second = 0; second < 86_400; second += 60) {
    clock.now += MINUTE;
    if ((await attempt({ pin: "0000", device: "tablet" })) === 401) guesses += 1;
  }
  expect(guesses).toBeLessThan(310);
  clock.now += 5 * MINUTE;
  expect(await attempt({ device: "tablet" })).toBe(200);
});

test("a copied token ends when the child logs out, or has not come for a month", async () => {
  const { clock, store, visitor } = await startTestApi();
  const signIn = async () => {
    const { token } = await visitor.post("/auth/kid/login", { kidId, pin });
    return { Authorization: `Bearer ${token}` };
  };
  const statusOf = (headers: Record<string, string>) =>
    visitor.post("/practice/next", { skillId: "number-bonds" }, headers).then(
      () => 200,
      ({ status }) => status as number,
    );
  const [tablet, phone] = [await signIn(), await signIn()];
  await visitor.post("/auth/kid/logout", {}, tablet);
  await visitor.post("/auth/kid/logout", {}, tablet);
  expect([await statusOf(tablet), await statusOf(phone)]).toEqual([401, 200]);
  for (let week = 0; week < 8; week++) {
    clock.now += 7 * 24 * 60 * MINUTE;
    expect(await statusOf(phone)).toBe(200);
  }
  clock.now += 31 * 24 * 60 * MINUTE;
  expect(await statusOf(phone)).toBe(401);

  // Older versions kept only whose a session is: it goes on for a month.
  const old = await signIn();
  const { sessions } = store.region("uk");
  const hash = Object.keys(sessions).at(-1)!;
  Object.assign(sessions, { [hash]: "kid-amber" });
  makeApi({ region: "uk", store, now: () => clock.now, startAfresh: true });
  expect(await statusOf(old)).toBe(200);
  clock.now += 31 * 24 * 60 * MINUTE;
  expect(await statusOf(old)).toBe(401);
});

test("a page under a name that leads here from elsewhere cannot sign in", async () => {
  const server = makeApi({ region: "uk", store: openStore(null), startAfresh: true });
  const port = await listen(server, 0);
  const signInAt = (host: string) =>
    new Promise((resolve) => {
      request({ port, method: "POST", path: "/api/auth/kid/login", headers: { host } }, (reply) => {
        resolve(reply.resume().statusCode);
      }).end(JSON.stringify({ kidId, pin }));
    });
  const hosts = [
    `localhost:${port}`,
    "127.0.0.1:3000",
    "[::1]",
    "games.example",
    "localhost.evil:3001",
  ];
  expect(await Promise.all(hosts.map(signInAt))).toEqual([200, 200, 200, 403, 403]);
  server.close();
});
