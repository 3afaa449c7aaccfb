import { afterEach, expect, test, vi } from "vitest";
import { ApiError, apiRequest, errorText } from "./api.ts";
import { featureOn, loadFeatures } from "./features.ts";
import { gameLevel, recordGame } from "./gameLevels.ts";
import { getLang, setLang, speechLocale, translate } from "./language.ts";
import { clamp, percentOf } from "./numbers.ts";
import { ownKey } from "./ownKey.ts";
import { gradeName, regionLocale, stageBands, subjectMeta } from "./region.ts";
import { asAction } from "./requestKeys.ts";
import { endSession, isSignedIn, setRegion, startSession } from "./session.ts";
import { setSignInAgain } from "./signInAgain.ts";
import { closeSessions, signOut } from "./signOut.ts";
import { deckStats, recordReview } from "./srs.ts";
import { readText, writeText } from "./storage.ts";
import { escapeHtml, fnv1a, safeUrl } from "./text.ts";

function storage(): Storage {
  const entries = new Map<string, string>();
  return {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, value: string) => void entries.set(key, value),
    removeItem: (key: string) => void entries.delete(key),
  } as unknown as Storage;
}

function answer(status: number, body: string) {
  const sent = vi.fn(
    async (_url: string, _init: RequestInit) => new Response(body || null, { status }),
  );
  vi.stubGlobal("fetch", sent);
  return sent;
}

afterEach(() => vi.unstubAllGlobals());

test("a request carries the token only when one is held, and a body only when there is one", async () => {
  const session = storage();
  vi.stubGlobal("sessionStorage", session);
  const sent = answer(200, '{"a":1}');
  expect(await apiRequest("PUT", "/x", 0, { "Content-Type": "text/plain" })).toEqual({ a: 1 });
  expect(sent.mock.calls[0]?.[1]).toEqual({
    method: "PUT",
    headers: { "Content-Type": "text/plain" },
  });
  session.setItem("hub_token", "t1");
  await apiRequest("POST", "/x", { b: 2 });
  expect(sent.mock.calls[1]?.[1]).toMatchObject({
    headers: { Authorization: "Bearer t1" },
    body: '{"b":2}',
  });
});

test("a child signs in and out where the browser keeps nothing", async () => {
  const refuse = () => {
    throw new DOMException("full", "QuotaExceededError");
  };
  vi.stubGlobal("sessionStorage", { ...storage(), setItem: refuse });
  const sent = answer(200, "{}");
  startSession({ token: "t2" });
  await apiRequest("GET", "/x");
  expect(sent.mock.calls[0]?.[1]).toMatchObject({ headers: { Authorization: "Bearer t2" } });
  endSession();
  expect(isSignedIn()).toBe(false);
});

test.each([
  [422, '{"error":"PIN is wrong"}', "PIN is wrong"],
  [500, "<h1>Oops</h1>", "HTTP 500"],
])("a refused request (%i) fails with words to show", async (status, body, message) => {
  answer(status, body);
  const failure = await apiRequest("GET", "/x").catch((error) => error);
  expect(failure).toBeInstanceOf(ApiError);
  expect(failure).toMatchObject({ message, status });
});

test("a reply without a body counts as an empty record", async () => {
  answer(204, "");
  expect(await apiRequest("GET", "/x")).toEqual({});
});

test("a reply that breaks off half-way is a lost connection, not an empty record", async () => {
  const broken = new ReadableStream({ start: (body) => body.error(new TypeError("terminated")) });
  vi.stubGlobal("fetch", async () => new Response(broken));
  await expect(apiRequest("GET", "/x")).rejects.toThrow(TypeError);
});

test.each([200, 403, 404])("a café's log-in page (%i) is a lost connection", async (status) => {
  answer(status, "<html>Welcome to our wifi!</html>");
  await expect(apiRequest("POST", "/study/attempt", {})).rejects.toThrow(TypeError);
});

test("an action keeps its key until it is answered; what nobody sends again has a new one each time", async () => {
  vi.stubGlobal("sessionStorage", storage());
  vi.stubGlobal("localStorage", storage());
  sessionStorage.setItem("hub_token", "t1");
  const keys: string[] = [];
  const fates = ["lost", "gateway", "fine", "refused", "fine"];
  vi.stubGlobal("fetch", async (_: string, { headers }: { headers: Record<string, string> }) => {
    keys.push(headers["Idempotency-Key"]!);
    const fate = fates.shift();
    if (fate === "lost") throw new TypeError("Failed to fetch");
    return new Response("{}", { status: { gateway: 502, refused: 422 }[fate ?? ""] ?? 200 });
  });
  const buy = (name: string) => apiRequest("POST", "/kid/redeem", { name }).catch(() => {});
  for (let i = 0; i < 5; i++) await asAction(() => buy("kite"));
  expect(keys.map((key) => keys.indexOf(key))).toEqual([0, 0, 0, 3, 4]);

  keys.length = 0;
  fates.push("lost", "lost", "lost", "lost");
  // Two at once are two, and so are two that differ.
  await asAction(() => Promise.all([buy("kite"), buy("kite"), buy("ball")]));
  await buy("kite");
  await asAction(() => Promise.all([buy("kite"), buy("kite")]));
  expect(keys.map((key) => keys.indexOf(key))).toEqual([0, 1, 2, 3, 0, 1]);

  fates.push("lost", "lost");
  await asAction(() => buy("book"));
  vi.useFakeTimers({ now: Date.now() + 86_400_000, toFake: ["Date"] });
  await asAction(() => buy("book"));
  vi.useRealTimers();
  // The next day it is another book.
  expect(keys.at(-1)).not.toBe(keys.at(-2));
});

test("a sign-in that got no reply leaves no trace of the PIN", async () => {
  vi.stubGlobal("sessionStorage", storage());
  vi.stubGlobal("localStorage", storage());
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  const signIn = () => apiRequest("POST", "/auth/kid/login", { pin: "2468" }).catch(() => {});
  await asAction(signIn);
  expect(localStorage.getItem("hub_unanswered")).toBeNull();
});

test("a refusal that comes when the child has long signed in again asks nobody", async () => {
  vi.stubGlobal("sessionStorage", storage());
  sessionStorage.setItem("hub_token", "old");
  vi.stubGlobal("fetch", async (_: string, { headers }: { headers: Record<string, string> }) => {
    const isOld = headers.Authorization === "Bearer old";
    sessionStorage.setItem("hub_token", "new");
    return new Response('{"ok":true}', { status: isOld ? 401 : 200 });
  });
  expect(await apiRequest("GET", "/kid/wallet")).toEqual({ ok: true });
});

test("what a screen asks for while its child signs in again is answered afterwards, once", async () => {
  vi.stubGlobal("sessionStorage", storage());
  sessionStorage.setItem("hub_kid", '{"id":"amber"}');
  const sent: (string | undefined)[] = [];
  vi.stubGlobal("fetch", async (_: string, { headers }: { headers: Record<string, string> }) => {
    sent.push(headers.Authorization);
    return new Response('{"points":7}', { status: headers.Authorization ? 200 : 401 });
  });
  let finish = (_isSameChild: boolean) => {};
  const stop = setSignInAgain(() => new Promise((done) => (finish = done)));
  const wallets = Promise.all([1, 2, 3].map(() => apiRequest("GET", "/kid/wallet")));
  // A wrong PIN is no ended session.
  await expect(apiRequest("POST", "/auth/kid/login", {})).rejects.toThrow("HTTP 401");
  sessionStorage.setItem("hub_token", "new");
  finish(true);
  expect(await wallets).toEqual(Array(3).fill({ points: 7 }));
  expect(sent.filter(Boolean)).toEqual(["Bearer new"]);
  stop();
});

test("features are on unless switched off; a failed read keeps the last switches", async () => {
  answer(200, '{"features":{"chess":false,"music":null}}');
  await loadFeatures();
  expect([featureOn("chess"), featureOn("music"), featureOn("toString")]).toEqual([
    false,
    true,
    true,
  ]);
  answer(502, "no gateway");
  await loadFeatures();
  expect(featureOn("chess")).toBe(false);
  answer(500, "{}");
  await loadFeatures();
  expect(featureOn("chess")).toBe(true);
});

test.each([
  ["us", 1, "Kindergarten"],
  ["us", 2, "Grade 1"],
  ["uk", 0, "Reception"],
  ["uk", 12, "Year 12 (A-level)"],
  ["in", "13", "Class 12"],
  ["constructor", 4, "Year 4"],
])("in %s, year %s is %s", (region, year, name) => {
  expect(gradeName(region, year)).toBe(name);
});

test("region and language decide the words and the voice", () => {
  vi.stubGlobal("sessionStorage", storage());
  expect(stageBands("us").map((band) => band.sub)).toEqual([
    "Kindergarten–Grade 1",
    "Grade 2–Grade 5",
    "Grade 6–Grade 8",
    "Grade 9–Grade 10",
    "CogAT · OLSAT · SSAT reasoning",
  ]);
  setRegion("in");
  expect([getLang(), speechLocale(), subjectMeta("11plus")[1]]).toEqual([
    "hinglish",
    "hi-IN",
    "Navodaya & NMMS",
  ]);
  expect(translate("diagnostic")).toBe("Level Jaanch");
  setLang("hi");
  expect(translate("next_q")).toBe("अगला सवाल →");
  setLang("en");
  expect([speechLocale(), translate("no_such_key")]).toEqual(["en-IN", "no_such_key"]);
});

test("small helpers keep their promises at the edges", () => {
  expect([fnv1a(""), fnv1a("a"), fnv1a("foobar")]).toEqual([0x811c9dc5, 0xe40c292c, 0xbf9cf968]);
  expect(escapeHtml(`<a href="x">'&`)).toBe("&lt;a href=&quot;x&quot;&gt;&#39;&amp;");
  expect(clamp(9, 0, 5)).toBe(5);
  expect([percentOf(3, 0), percentOf(5, 4), percentOf(1, 3)]).toEqual([0, 100, 33]);
  const addresses = ["javascript:alert(1)", "data:text/html,x", "", null, "HTTPS://a.org/b"];
  expect(addresses.map((address) => safeUrl(address))).toEqual([
    null,
    null,
    null,
    null,
    "https://a.org/b",
  ]);
});

test("the language of a region is there from the sign-in on, before any catalogue", () => {
  startSession({ token: "t", region: "in" });
  expect([getLang(), regionLocale()]).toEqual(["hinglish", "en-IN"]);
  startSession({ token: "t", region: "uk" });
  expect(getLang()).toBe("en");
});

/** A device's storage that takes nothing new from some moment on. */
function fullStorage() {
  const entries = new Map<string, string>();
  let isFull = false;
  vi.stubGlobal("localStorage", {
    getItem: (key: string) => entries.get(key) ?? null,
    removeItem: (key: string) => void entries.delete(key),
    setItem(key: string, value: string) {
      if (isFull && value.length > (entries.get(key)?.length ?? 0))
        throw new Error("Quota exceeded");
      entries.set(key, value);
    },
  });
  return { entries, fill: () => (isFull = true) };
}

test("on a full device nobody's work is touched when a sibling signs in", () => {
  vi.stubGlobal("sessionStorage", storage());
  const { entries, fill } = fullStorage();
  const signIn = (id: string) => startSession({ token: id, kid: { id } });
  const save = (text: string) => writeText("local", ownKey("programs"), text);
  const saved = () => readText("local", ownKey("programs"));
  // As older versions left it: the last child's work under the plain key.
  entries.set("programs_kid", "amber").set("programs", "Amber's").set("programs_of_milo", "Milo's");
  signIn("zara");
  save("Zara's");
  fill();
  for (const name of ["Milo", "Amber", "Zara", "Amber", "Milo"]) {
    signIn(name.toLowerCase());
    expect(saved()).toBe(`${name}'s`);
  }
  signIn("theo");
  expect(saved()).toBeNull();
});

test("two regions' children with the same id share nothing, and the first keeps what was there", async () => {
  for (const name of ["sessionStorage", "localStorage"]) vi.stubGlobal(name, storage());
  answer(503, "");
  // As an older version left it.
  localStorage.setItem("game_levels_amber", '{"arc-a":{"level":2,"best":5,"plays":1}}');
  const levelIn = async (region: string, score: number) => {
    startSession({ token: "t", kid: { id: "amber" }, region });
    await recordGame("arc-a", score, true);
    return gameLevel("arc-a");
  };
  expect(await levelIn("uk", 6)).toEqual({ level: 3, best: 6, plays: 2 });
  expect(await levelIn("us", 1)).toEqual({ level: 2, best: 1, plays: 1 });
  expect(await levelIn("uk", 4)).toEqual({ level: 4, best: 6, plays: 3 });
  recordReview("vocab", "cat", true);
  startSession({ token: "t", kid: { id: "amber" }, region: "us" });
  expect(deckStats("vocab", [{ word: "cat" }]).fresh).toBe(1);
});

test("nothing is bought under a key that the device cannot keep", async () => {
  vi.stubGlobal("sessionStorage", storage());
  sessionStorage.setItem("hub_token", "t1");
  const { fill } = fullStorage();
  const sent = vi.fn(async () => new Response("{}"));
  vi.stubGlobal("fetch", sent);
  fill();
  const press = (path: string) => asAction(() => apiRequest("POST", path, { points: 10 }));
  for (const _ of [1, 2]) await expect(press("/kid/give")).rejects.toThrow("This device is full");
  expect(sent).not.toHaveBeenCalled();
  await press("/kid/activity");
  expect(sent).toHaveBeenCalledTimes(1);
});

test("what is entered in a form that was opened anew is another entry; a treat stays the same", async () => {
  vi.stubGlobal("sessionStorage", storage());
  vi.stubGlobal("localStorage", storage());
  sessionStorage.setItem("hub_token", "t1");
  const keys: string[] = [];
  vi.stubGlobal("fetch", async (_: string, { headers }: { headers: Record<string, string> }) => {
    keys.push(headers["Idempotency-Key"]!);
    throw new TypeError("Failed to fetch");
  });
  const book = { title: "Matilda", minutes: 20 };
  for (const path of ["/kid/reading", "/kid/redeem-custom/pancakes"]) {
    for (const form of ["first", "first", "second"]) {
      await asAction(() => apiRequest("POST", path, book).catch(() => {}), form);
    }
  }
  expect(keys.map((key) => keys.indexOf(key))).toEqual([0, 0, 2, 3, 3, 3]);
});

test("children never read the number of an error", () => {
  expect(errorText(new ApiError("HTTP 502", 502))).toContain("a short break");
  expect(errorText(new ApiError("HTTP 404", 404), "No passage today")).toBe("No passage today");
  expect(errorText(new ApiError("You need 3 more Glowbits", 422))).toBe("You need 3 more Glowbits");
});

test("logging out ends the session in the back-end too, when the network is back", async () => {
  vi.stubGlobal("sessionStorage", storage());
  startSession({ token: "t1", kid: { id: "amber" } });
  const sent = vi.fn(async (_: string, _init: RequestInit): Promise<Response> => {
    throw new TypeError("Failed to fetch");
  });
  vi.stubGlobal("fetch", sent);
  signOut();
  expect(isSignedIn()).toBe(false);
  await vi.waitFor(() => expect(sent).toHaveBeenCalledTimes(1));
  sent.mockImplementation(async () => new Response("{}"));
  closeSessions();
  expect(sent.mock.calls.map(([address]) => address.split("/api")[1])).toEqual(
    Array(2).fill("/auth/kid/logout"),
  );
  expect(sent.mock.lastCall![1].headers).toMatchObject({ Authorization: "Bearer t1" });
  await new Promise((done) => setTimeout(done));
  closeSessions();
  expect(sent).toHaveBeenCalledTimes(2);
});
