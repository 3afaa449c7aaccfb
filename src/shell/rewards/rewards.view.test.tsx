import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { countConfetti, refuse, serveApi, show } from "../../../tests/view.tsx";
import { RewardsScreen } from "./RewardsScreen.tsx";
import { Treats } from "./Treats.tsx";

const button = (name: string | RegExp) => page.getByRole("button", { name });
const back = () => {};

/** Quick taps: one comes before the reply to the first, one just after it. */
async function tapQuickly(name: string): Promise<void> {
  const element = button(name).first().element() as HTMLElement;
  element.click();
  element.click();
  await new Promise((done) => setTimeout(done, 150));
  element.click();
}

afterEach(() => {
  for (const confetti of document.querySelectorAll("canvas")) confetti.remove();
});

const WALLET = { points: 600, save_balance: 0, give_balance: 5, coins: 12, rewardCapGbp: 20 };
const STICKERS = {
  id: "stickers",
  emoji: "🌟",
  name: "Stickers",
  points: 500,
  kind: "physical",
  value_gbp: 0.5,
  supplier: "Post & Play",
};
const KITE = { id: "kite", emoji: "🪁", name: "A kite", points: 601, kind: "digital" };

function rewards(replies: Parameters<typeof serveApi>[0] = {}) {
  const sent = serveApi({
    "GET /kid/wallet": WALLET,
    "GET /kid/quests": [],
    "GET /kid/goals": [],
    "GET /rewards/catalog": [STICKERS, KITE],
    "GET /kid/avatar": { equipped: {}, items: [], owned: [], coins: 12 },
    "GET /charities": ["Trees", "Seals"],
    ...replies,
  });
  show(<RewardsScreen back={back} />);
  return { sent, posts: () => sent.filter(({ method }) => method !== "GET") };
}

test("quick taps redeem once, and the balance follows", async () => {
  let points = 1600;
  const { posts } = rewards({
    "GET /kid/wallet": () => ({ ...WALLET, points }),
    "GET /rewards/catalog": () => [{ ...STICKERS, waiting: points < 1600 ? 1 : undefined }],
    "POST /kid/redeem": () => {
      points -= 500;
      return { needsApproval: true };
    },
  });
  await expect.element(page.getByText("1000 points = £1")).toBeVisible();
  await expect.element(page.getByText("500⭐ · £0.50 · needs parent OK")).toBeVisible();
  await tapQuickly("Redeem");
  await expect.element(page.getByText("Sent to your parent to approve 👍")).toBeVisible();
  await expect.element(page.getByText("⭐ 1,100")).toBeVisible();
  await expect.element(page.getByText("OK: 🌟 Stickers")).toBeVisible();
  expect(posts().map(({ path, body }) => [path, body])).toEqual([
    ["/kid/redeem", { productId: "stickers" }],
  ]);
});

test("what can't be paid can't be pressed, and a refusal is told while all stays in place", async () => {
  const { sent } = rewards({ "POST /kid/give": refuse(422, "You need 9 more Glowbits for this") });
  await expect.element(button("Redeem A kite")).toBeDisabled();
  await expect.element(button("Redeem Stickers")).toBeEnabled();
  await page.getByLabelText("Charity", { exact: true }).selectOptions("Seals");
  const before = sent.length;
  await button("Pledge 50⭐").click();
  await expect.element(page.getByText("You need 9 more Glowbits for this")).toBeVisible();
  expect(sent.slice(before).map(({ path, body }) => [path, body])).toEqual([
    ["/kid/give", { charity: "Seals", points: 50 }],
  ]);
});

test("a first load that fails says so, and can be tried again", async () => {
  let online = false;
  rewards({ "GET /kid/goals": () => (online ? [] : refuse(503, "The shop is closed just now")) });
  await expect.element(page.getByText("The shop is closed just now")).toBeVisible();
  online = true;
  await button("Try again").click();
  await expect.element(page.getByText("⭐ 600")).toBeVisible();
});

test("what was paid stays done when only the new balance can't be read", async () => {
  let online = true;
  rewards({
    "GET /kid/wallet": () => (online ? WALLET : refuse(503, "No connection")),
    "POST /kid/streak/freeze": () => {
      online = false;
    },
  });
  await button(/Buy freeze/).click();
  await expect.element(page.getByText("Streak freeze bought!")).toBeVisible();
  await new Promise((done) => setTimeout(done, 50));
  await expect.element(page.getByText("Streak freeze bought!")).toBeVisible();
  await expect.element(page.getByText("⭐ 600")).toBeVisible();
});

test("a balance that was read earlier and arrives late does not come back", async () => {
  const replies = [
    { points: 600 },
    new Promise((done) => setTimeout(done, 300, { points: 600 })),
    { points: 100 },
  ];
  rewards({
    "GET /kid/wallet": async () => ({ ...WALLET, ...((await replies.shift()) as object) }),
    "POST /kid/streak/freeze": {},
    "POST /kid/redeem": {},
  });
  await expect.element(page.getByText("⭐ 600")).toBeVisible();
  await expect.element(button("Redeem").first()).toBeInTheDocument();
  (button(/Buy freeze/).element() as HTMLElement).click();
  (button("Redeem").first().element() as HTMLElement).click();
  await expect.element(page.getByText("⭐ 100")).toBeVisible();
  await new Promise((done) => setTimeout(done, 400));
  await expect.element(page.getByText("⭐ 100")).toBeVisible();
});

test("quests are claimed, the chest is opened, savings move over", async () => {
  const quest = { emoji: "✏️", target: 5, reward: 10, claimed: false };
  const quests = [
    { ...quest, id: "a/b", label: "Answer 5 questions", progress: 7, complete: true },
    { ...quest, id: "c", label: "Learn for 5 minutes", progress: 0, target: 0, complete: false },
  ];
  const { posts } = rewards({
    "GET /kid/wallet": { ...WALLET, save_balance: 80, save_interest_pct: 2, allowanceJustPaid: 50 },
    "GET /kid/quests": quests,
    "GET /kid/quest-chest": { available: true, claimed: false },
    "POST /kid/quests/a%2Fb/claim": { msg: "+10⭐ for your quest!" },
    "POST /kid/quest-chest/claim": { coins: 9 },
    "POST /kid/save/withdraw": { moved: 80 },
  });
  await expect.element(page.getByText("Your weekly allowance arrived: +50⭐!")).toBeVisible();
  await expect.element(page.getByText("5/5 · +10⭐")).toBeVisible();
  await expect.element(page.getByText("in progress")).toBeVisible();
  const bar = page.getByRole("progressbar", { name: "Learn for 5 minutes" });
  await expect.element(bar).toHaveAttribute("aria-valuenow", "0");

  const confetti = countConfetti();
  await button("Claim").click();
  await expect.element(page.getByText("+10⭐ for your quest!")).toBeVisible();
  await expect.poll(confetti).toBe(1);
  await button("Open 🎁").click();
  await expect.element(page.getByText("🎉 The chest had 9🪙!")).toBeVisible();
  await button("Move all to Spend →").click();
  await expect.element(page.getByText("Moved 80⭐ from Save to Spend")).toBeVisible();
  expect(posts().at(-1)?.body).toEqual({ all: true });
});

test("a goal is added, filled and reached", async () => {
  const goal = { emoji: "🚲", saved: 10, target: 40, achieved_at: null };
  const goals: object[] = [
    { ...goal, id: "1", title: "A bike" },
    { ...goal, id: "2", title: "A ball", saved: 50, achieved_at: "2026-06-01" },
  ];
  const { posts } = rewards({
    "GET /kid/goals": () => goals,
    "POST /kid/goals": ({ body }: { body: object }) => {
      goals.push({ ...goal, ...body, id: "3", saved: 0 });
    },
    "POST /kid/goals/1/contribute": { msg: "+10⭐ for A bike" },
  });
  await expect.element(page.getByText("50/40 🎉")).toBeVisible();
  expect(button("+10 from points").elements()).toHaveLength(1);
  await button("+10 from points").click();
  await expect.element(page.getByText("+10⭐ for A bike")).toBeVisible();

  const title = page.getByPlaceholder("New goal…");
  await expect.element(button("Add")).toBeDisabled();
  await title.fill("A drum");
  await page.getByPlaceholder("target").fill("250");
  await button("Add").click();
  await expect.element(page.getByText("0/250")).toBeVisible();
  await expect.element(title).toHaveValue("");
  expect(posts().map(({ body }) => body)).toEqual([
    { points: 10 },
    { title: "A drum", target: 250 },
  ]);
});

test("a child loves five things at most, and the last choice is the last to arrive", async () => {
  const interests = ["space", "art", "cars", "music", "nature"];
  const { posts } = rewards({
    "GET /kid/interests": { interests, options: [...interests, "chess"] },
    "PUT /kid/interests": {},
  });
  await button("⭐ chess").click();
  await expect.element(button("⭐ chess")).toHaveAttribute("aria-pressed", "false");
  await button("🎨 art").click();
  await button("⭐ chess").click();
  await vi.waitFor(() =>
    expect(posts().map(({ body }) => body.interests)).toEqual([
      interests,
      ["space", "cars", "music", "nature"],
      ["space", "cars", "music", "nature", "chess"],
    ]),
  );
});

test("the avatar's things are bought, worn and taken off", async () => {
  const item = { slot: "hat", emoji: "🎩", coins: 10 };
  const avatar = {
    equipped: { hat: "top" } as Record<string, string>,
    items: [
      { ...item, id: "bow", name: "Bow" },
      { ...item, id: "crown", name: "Crown", coins: 99 },
      { ...item, id: "cap", name: "Cap" },
      { ...item, id: "top", name: "Top hat" },
    ],
    owned: ["top", "cap"],
    coins: 12,
  };
  const { posts } = rewards({
    "GET /kid/avatar": () => avatar,
    "POST /kid/avatar/buy": { msg: "The bow is yours!" },
    "POST /kid/avatar/equip": {},
  });
  await expect.element(button("99🪙")).toBeDisabled();
  const hats = page.getByRole("list", { name: "Hats" }).getByRole("listitem");
  await expect.element(hats.first()).toHaveTextContent("Top hat");
  await button("10🪙").click();
  await expect.element(page.getByText("The bow is yours!")).toBeVisible();
  await button("Take off").click();
  await button("Wear").click();
  await expect
    .poll(() => posts().map(({ body }) => body))
    .toEqual([{ itemId: "bow" }, { slot: "hat" }, { itemId: "cap" }]);
});

test("a treat is redeemed once for quick taps; too few points are told", async () => {
  const sent = serveApi({
    "GET /kid/rewards-custom": [
      { id: "pizza/1", emoji: "🍕", name: "Pizza night", cost: 350 },
      { id: "zoo", emoji: "🦒", name: "The zoo", cost: 1500 },
    ],
    "POST /kid/redeem-custom/pizza%2F1": { redeemed: "Pizza night" },
    "POST /kid/redeem-custom/zoo": refuse(422, "You need 900 more Glowbits for this"),
  });
  show(<Treats back={back} />);
  await expect.element(button("350 pts")).toBeVisible();
  await tapQuickly("350 pts");
  await expect
    .element(page.getByText('You redeemed "Pizza night"! Ask your grown-up 🎁'))
    .toBeVisible();
  await button("1,500 pts").click();
  await expect.element(page.getByText("You need 900 more Glowbits for this")).toBeVisible();
  await expect
    .poll(() => sent.map(({ method, path }) => `${method} ${path}`))
    .toEqual([
      "GET /kid/rewards-custom",
      "POST /kid/redeem-custom/pizza%2F1",
      "GET /kid/rewards-custom",
      "POST /kid/redeem-custom/zoo",
    ]);
});
