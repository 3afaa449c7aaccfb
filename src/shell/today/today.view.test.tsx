import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { refuse, serveApi, show } from "../../../tests/view.tsx";
import { loadFeatures } from "../../core/features.ts";
import { saveResume } from "../../core/resume.ts";
import { replacePack } from "../../sw-register/database.ts";
import { downloadOfflinePack } from "../../sw-register/offlinePack.ts";
import { recountOffline } from "../../sw-register/status.ts";
import { HomeScreen } from "./HomeScreen.tsx";

const button = (name: string | RegExp) => page.getByRole("button", { name });

afterEach(async () => {
  serveApi({ "GET /config": {} });
  await loadFeatures();
});

function home(yearGroup: number | undefined, replies: Parameters<typeof serveApi>[0]) {
  const sent = serveApi(replies);
  const go = vi.fn();
  show(<HomeScreen kid={{ name: "Ada Lovelace", yearGroup }} go={go} />);
  const posts = () => sent.filter(({ method }) => method === "POST");
  return { sent, go, posts };
}

const SET_WORK = [
  { id: "hw/1", skillId: "s1", label: "Short division", kind: "practice", canComplete: true },
  { id: "hw/2", skillId: "s2", label: "Silent letters", kind: "practice", canComplete: true },
  { id: "hw/3", macroId: "m3", label: "Angles", kind: "lesson", required: 5 },
  { id: "hw/4", skillId: "s4", label: "Rivers", kind: "test", required: 10, correctSoFar: 3 },
];

test("without any data there is still one thing to do", async () => {
  const { go } = home(undefined, {});
  await expect.element(page.getByRole("heading", { name: "Hi Ada! 👋" })).toBeVisible();
  await expect.element(page.getByText("Find something to learn")).toBeVisible();
  const names = page
    .getByRole("button")
    .elements()
    .map((element) => element.textContent);
  expect(names).toEqual([
    "Explore →",
    "⚡ForgeHone your power",
    "🎁RewardsSpend points",
    "🎲Surprise meSomething fun",
    "🗺️Mind map",
    "🃏Rule cards",
    "See everything →",
  ]);
  await button("Explore").click();
  expect(go).toHaveBeenCalledWith("learn", null);
});

test("set work is ticked off once, however quick the taps, and leaves the plan", async () => {
  const maps = { id: "hw/5", skillId: "s5", label: "Maps", kind: "practice", canComplete: true };
  let recommended = [...SET_WORK, maps];
  const { posts } = home(5, {
    "GET /kid/today": () => ({ recommended }),
    "POST /kid/homework/hw%2F2/done": () => {
      recommended = recommended.filter(({ id }) => id !== "hw/2");
    },
  });
  await expect.element(button(/Maps/)).not.toBeInTheDocument();
  await button("See all 4 →").click();
  await expect.element(button(/^⭐ Maps/)).toBeVisible();
  await expect.element(button(/Angles/)).toHaveTextContent("⭐ AnglesA lesson from your teacher");
  await expect.element(button(/Rivers/)).toHaveTextContent(/· 3\/10 correct$/);
  // Presses do not count for a moment: here it lasts until the test lets time go on.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  const done = button("Done").first().element() as HTMLElement;
  done.click();
  done.click();
  await expect.element(button(/Silent letters/)).not.toBeInTheDocument();
  // The next piece has moved under the finger.
  const next = button("Done").element() as HTMLElement;
  next.click();
  expect(posts()).toHaveLength(1);
  next.scrollIntoView({ block: "center" });
  const { left, top } = next.getBoundingClientRect();
  expect(document.elementFromPoint(left + 9, top + 9)?.closest("button")).toBeNull();
  vi.advanceTimersByTime(1000);
  await button(/Angles/).click();
  await expect.poll(() => posts().length).toBe(1);
});

test("what could not be ticked off stays, and says why", async () => {
  const { sent } = home(0, {
    "GET /kid/today": { recommended: SET_WORK },
    "POST /kid/homework/hw%2F1/done": refuse(409, "Two more right answers"),
  });
  await button("Tick it off").click();
  await expect.element(page.getByText("Two more right answers")).toBeVisible();
  await expect.element(page.getByRole("heading", { name: "Short division" })).toBeVisible();
  expect(sent.filter(({ path }) => path === "/kid/today")).toHaveLength(1);
});

test("a lesson opens in place, and one that can't be opened says so", async () => {
  const { sent, go } = home(5, {
    "GET /kid/today": { recommended: [SET_WORK[2]] },
    "GET /lesson/macroskill/m3": refuse(500, "The lesson is having a nap"),
  });
  await button("Watch").click();
  await expect.element(page.getByText("The lesson is having a nap")).toBeVisible();
  expect(sent.at(-1)?.path).toBe("/lesson/macroskill/m3");
  expect(go).not.toHaveBeenCalled();
});

test("what was begun comes first, and something else is one press away", async () => {
  const ctx = { subject: "maths", skills: [{ id: "v", label: "Vectors" }] };
  saveResume("practice", ctx);
  const { go } = home(10, { "GET /kid/today": { recommended: SET_WORK.slice(0, 1) } });
  await button("Continue").click();
  expect(go).toHaveBeenLastCalledWith("practice", ctx);
  await expect.element(button(/^⭐ Short division/)).toBeVisible();
  await button(/Not this/).click();
  await expect.element(page.getByRole("heading", { name: "Short division" })).toBeVisible();
});

test("something else is found in Learn when the day holds nothing more", async () => {
  const { go } = home(10, { "GET /kid/today": { recommended: SET_WORK.slice(0, 1) } });
  await button(/Not this/).click();
  expect(go).toHaveBeenCalledWith("learn");
});

test("on a bus the saved questions are at hand, and the day arrives with the network", async () => {
  const network = vi.spyOn(navigator, "onLine", "get");
  const switchNetwork = (on: boolean) => {
    network.mockReturnValue(on);
    window.dispatchEvent(new Event(on ? "online" : "offline"));
  };
  onTestFinished(async () => {
    network.mockRestore();
    await replacePack([], {});
    await recountOffline();
  });
  const items = [{ question: "7 × 8?", options: ["54", "56"], answer: "56", type: "mcq" }];
  serveApi({ "GET /kid/offline-pack": { items } });
  await downloadOfflinePack();
  switchNetwork(false);
  home(5, {
    "GET /kid/today": () => {
      if (!navigator.onLine) throw new TypeError("Failed to fetch");
      return { recommended: SET_WORK };
    },
  });
  await expect.element(page.getByText("Find something to learn")).toBeVisible();
  await button("Answer saved questions").click();
  switchNetwork(true);
  await expect.element(page.getByRole("heading", { name: "Short division" })).toBeVisible();
  await expect.element(page.getByText("7 × 8?")).toBeVisible();
  // The second of two quick taps meets a question that the child has not read.
  const second = new MouseEvent("click", { bubbles: true, detail: 2 });
  button("54").element().dispatchEvent(second);
  await expect.element(button("54")).toBeEnabled();
});

test("a phone that slept until morning shows the new day", async () => {
  vi.useFakeTimers({ toFake: ["Date"], now: new Date(2026, 5, 10, 20) });
  onTestFinished(() => void vi.useRealTimers());
  const answered = () => (new Date().getDate() === 10 ? 10 : 0);
  home(5, { "GET /kid/today": () => ({ dailyGoal: 10, answeredToday: answered() }) });
  await expect.element(page.getByText("Goal smashed!")).toBeVisible();
  vi.setSystemTime(new Date(2026, 5, 11, 7));
  document.dispatchEvent(new Event("visibilitychange"));
  await expect.element(page.getByText("0 / 10 questions today")).toBeVisible();
});

test("the youngest see a short screen, whatever the back-end sends", async () => {
  const item = {
    kind: "rec",
    label: "Count to ten",
    reason: "Review",
    screen: "practice",
    cta: "Go",
  };
  const plan = { items: [{ label: "Hidden", reason: "Review" }], total: 2 };
  const { sent } = home(0, {
    "GET /kid/home": {
      blocks: [
        { kind: "assigned", rank: 1, data: plan },
        { kind: "nextup", rank: 2, data: { item, alternatives: [] } },
        { kind: "goal", rank: 3, data: { answered: 1, goal: 5, streak: 2, usualHour: null } },
      ],
    },
  });
  await expect.element(page.getByText("1 / 5 questions today")).toBeVisible();
  await expect.element(page.getByText("Count to ten")).toBeVisible();
  await expect.element(page.getByText("Hidden")).not.toBeInTheDocument();
  expect(sent.map(({ path }) => path)).toEqual(["/kid/home"]);
});

test("a live class is joined by a web address only", async () => {
  const startsAt = new Date(Date.now() + 3 * 60_000).toISOString();
  const live = { className: "Number club", startsAt };
  home(5, {
    "GET /kid/today": {
      liveClasses: [
        { ...live, id: "1", title: "Pizza", joinUrl: "https://example.com/room", durationMin: 30 },
        { ...live, id: "2", title: "Trap", joinUrl: "javascript:alert(1)" },
      ],
    },
  });
  await expect.element(page.getByText("Number club · 30 min")).toBeVisible();
  await expect.element(page.getByText("Trap")).toBeVisible();
  const links = page.getByRole("link").elements() as HTMLAnchorElement[];
  expect(links.map(({ href, rel }) => `${href} ${rel}`)).toEqual([
    "https://example.com/room noopener noreferrer",
  ]);
});

test("the bonus is claimed once and says what it gave; the buddy is fed", async () => {
  let available = true;
  const { posts } = home(5, {
    "GET /kid/daily-bonus": () => ({ available }),
    "GET /kid/pet": { name: "Comet", level: 2 },
    "POST /kid/daily-bonus": () => {
      available = false;
      return { awarded: 7 };
    },
    "POST /kid/pet/feed": refuse(409, "Comet is full"),
  });
  await expect.element(button("Claim")).toBeVisible();
  const claim = button("Claim").element() as HTMLElement;
  claim.click();
  claim.click();
  await expect.element(page.getByText("+7 ⭐ claimed!")).toBeVisible();
  await expect.element(button("Claim")).not.toBeInTheDocument();
  expect(posts()).toHaveLength(1);

  show(<HomeScreen kid={{ yearGroup: 5 }} go={() => {}} />);
  await button("Feed").click();
  await expect.element(page.getByText("Comet is full")).toBeVisible();
});

test("a card of the shelf opens its practice, and no shortcut leads to a closed door", async () => {
  serveApi({ "GET /config": { features: { honing: false, cards: false } } });
  await loadFeatures();
  const levelUp = [
    { skillId: "a", label: "Area", subject: "maths", kind: "near" },
    { skillId: "b", label: "Balance", subject: "maths" },
  ];
  const { go, posts } = home(5, { "GET /kid/recommendations": { levelUp } });
  await button(/^Balance You're close/).click();
  expect(go).toHaveBeenCalledWith("practice", {
    subject: "maths",
    skills: [{ id: "b", label: "Balance" }],
  });
  await expect
    .poll(() => posts().map(({ body }) => body))
    .toEqual([{ skillId: "b", kind: "rec", subject: "maths" }]);
  await expect.element(button(/Rewards/)).toBeVisible();
  await expect.element(button(/Forge|Rule cards/)).not.toBeInTheDocument();
});
