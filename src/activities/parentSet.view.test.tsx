import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { listen, refuse, type SentRequest, serveApi, show } from "../../tests/view.tsx";
import { apiRequest } from "../core/api.ts";
import { keepDeedsWith } from "../core/progress.ts";
import { Chores } from "./chores/Chores.tsx";
import { Flashcards } from "./flashcards/Flashcards.tsx";
import { MakeDo } from "./makeDo/MakeDo.tsx";
import { QuizZone } from "./quizZone/QuizZone.tsx";
import { Reading } from "./readingLog/Reading.tsx";

const button = (name: string | RegExp) => page.getByRole("button", { name });
const text = (words: string) => page.getByText(words, { exact: true });
const none = () => {};
const posts = (sent: SentRequest[]) => sent.filter(({ method }) => method === "POST");

afterEach(() => vi.restoreAllMocks());

/** What the child does in the phone's gallery: choose a picture, or close it without a word. */
function openGallery(does: { choose: boolean }): void {
  vi.spyOn(HTMLInputElement.prototype, "click").mockImplementation(function (
    this: HTMLInputElement,
  ) {
    if (!does.choose) return;
    const chosen = new DataTransfer();
    chosen.items.add(new File(["…"], "proof.png", { type: "image/png" }));
    this.files = chosen.files;
    this.onchange?.(new Event("change"));
  });
}

test("a chore is ticked off once, and a gallery closed without a choice leaves no dead button", async () => {
  const gallery = { choose: false };
  openGallery(gallery);
  const chores = [
    { id: "bed", name: "Make your bed", points: 3 },
    { id: "room", name: "Tidy up", points: 5, photo_required: true, approval_required: true },
  ].map((chore) => ({ pending: false, done_today: false, ...chore }));
  const sent = serveApi({
    "GET /kid/chores": () => chores,
    "POST /kid/upload": { url: "/photos/1" },
    "POST /kid/chores/bed/complete": () => {
      chores[0]!.done_today = true;
      return { status: "approved", awarded: 3 };
    },
    "POST /kid/chores/room/complete": () => {
      chores[1]!.pending = true;
      return { status: "pending", awarded: 5 };
    },
  });
  show(<Chores back={none} />);
  await expect.element(text("+5⭐ · 📷 photo · needs OK")).toBeVisible();
  const [bed, room] = button("Done ✓").elements() as HTMLElement[];
  room?.click();
  room?.click();
  expect(posts(sent)).toEqual([]);
  bed?.click();
  bed?.click();
  room?.click();
  await expect.element(text("Nice! +3 points ⭐")).toBeVisible();
  await expect.element(text("Done today ✓")).toBeVisible();
  expect(posts(sent).map(({ path, body }) => [path, body])).toEqual([
    ["/kid/chores/bed/complete", {}],
  ]);
  await expect.element(button("Done ✓")).toHaveAttribute("aria-busy", "false");
  gallery.choose = true;
  await button("Done ✓").click();
  await expect.element(text("Sent to your parent to approve 👍")).toBeVisible();
  await expect.element(text("Pending…")).toBeVisible();
  expect(posts(sent).at(-1)?.body).toEqual({ photoUrl: "/photos/1" });
});

test("chores that cannot be loaded say so, and an empty list tells what to do", async () => {
  let online = false;
  serveApi({ "GET /kid/chores": () => (online ? [] : refuse(503, "Back soon")) });
  show(<Chores back={none} />);
  await expect.element(text("Back soon")).toBeVisible();
  online = true;
  await button("Try again").click();
  await expect.element(page.getByText("No chores set yet")).toBeVisible();
});

test("what was read is logged once, also when the first reply was lost", async () => {
  const entries = [{ id: "0", title: "Old", minutes: 0, points: 15, status: "approved" }];
  let replies = 0;
  const sent = serveApi({
    "GET /kid/reading": () => entries,
    "POST /kid/reading": ({ body }: SentRequest) => {
      replies += 1;
      if (replies > 1) return {};
      entries.unshift({ id: "1", ...body, points: 15, status: "pending" });
      return refuse(502, "The reply was lost");
    },
  });
  show(<Reading back={none} />);
  const title = page.getByPlaceholder("Book or chapter title");
  const log = button("Log it (+15⭐ when approved)");
  await title.fill("   ");
  await log.click();
  await title.fill(" Matilda ");
  await page.getByPlaceholder("minutes (optional)").fill("20");
  await log.click();
  await expect.element(text("The reply was lost")).toBeVisible();
  await expect.element(title).toHaveValue(" Matilda ");
  await log.click();
  await expect.element(text("Logged! A parent will approve it for points 👍")).toBeVisible();
  await expect.element(title).toHaveValue("");
  await expect.element(text("20 min · +15⭐")).toBeVisible();
  await expect.element(text("+15⭐")).toBeVisible();
  await expect.element(text("Pending")).toBeVisible();
  const [first, second, ...more] = posts(sent);
  expect(more).toEqual([]);
  expect(second?.body).toEqual({ title: " Matilda ", minutes: 20 });
  expect(second?.headers["Idempotency-Key"]).toBe(first?.headers["Idempotency-Key"]);
});

test("a deck is played to its end, and its praise does not speak of the next one", async () => {
  const cards = [
    { front: "le pain", back: "bread" },
    { front: "le lait", back: "milk" },
  ];
  const sent = serveApi({
    "GET /kid/decks": [
      { id: "food", title: "Food", cards: 2 },
      { id: "one", title: "One", cards: 1 },
    ],
    "GET /kid/decks/food": { id: "food", title: "Food", cards },
    "GET /kid/decks/one": { id: "one", title: "One", cards: cards.slice(0, 1) },
    "POST /kid/decks/food/complete": { awarded: 8 },
    "POST /kid/decks/one/complete": refuse(500, "Something went wrong here"),
  });
  show(<Flashcards back={none} />);
  await button(/Food\s*2 cards/).click();
  await expect.element(text("Card 1 of 2")).toBeVisible();
  await button(/le pain/).click();
  await expect.element(button(/bread\s*answer — tap to flip back/)).toBeVisible();
  const next = button("Next card →").element();
  // The second tap of a double tap would end the deck.
  next.dispatchEvent(new MouseEvent("click", { bubbles: true, detail: 1 }));
  await expect.element(button(/le lait\s*tap to reveal/)).toBeVisible();
  next.dispatchEvent(new MouseEvent("click", { bubbles: true, detail: 2 }));
  expect(posts(sent)).toEqual([]);
  await button("Finish (+8⭐)").click();
  await expect.element(text("Deck complete! +8⭐")).toBeVisible();
  expect(posts(sent)[0]?.body).toEqual({});

  await button(/One\s*1 cards/).click();
  await expect.element(text("Card 1 of 1")).toBeVisible();
  await button("Finish (+8⭐)").click();
  await expect.element(button(/One\s*1 cards/)).toBeVisible();
  expect(page.getByText("Deck complete!").query()).toBeNull();
});

test("what is finished on a dead line is saved, and no list that fails to come denies it", async () => {
  let isLost = false;
  const list = (entries: unknown[]) => () => (isLost ? refuse(503, "We can't reach it") : entries);
  serveApi({
    "GET /kid/decks": list([{ id: "food", title: "Food", cards: 1 }]),
    "GET /kid/decks/food": { id: "food", title: "Food", cards: [{ front: "le pain", back: "b" }] },
    "GET /kid/reading": list([]),
    "GET /kid/chores": [{ id: "bed", name: "Make your bed", points: 3 }],
  });
  keepDeedsWith(async () => null);
  onTestFinished(() => keepDeedsWith((path, body) => apiRequest("POST", path, body)));
  show(<Flashcards back={none} />);
  await button(/Food\s*1 cards/).click();
  isLost = true;
  await button("Finish (+8⭐)").click();
  await expect.element(page.getByText(/^Deck complete! It is saved/)).toBeVisible();
  isLost = false;
  show(<Reading back={none} />);
  await page.getByPlaceholder("Book or chapter title").fill("Matilda");
  isLost = true;
  await button("Log it (+15⭐ when approved)").click();
  await expect.element(page.getByText(/^Saved! It goes to a parent/)).toBeVisible();
  await new Promise((done) => setTimeout(done, 100));
  expect(page.getByText("We can't reach it").query()).toBeNull();
  show(<Chores back={none} />);
  await page.getByRole("button", { name: /Make your bed/ }).click();
  await expect.element(page.getByText(/^Saved! It counts/)).toBeVisible();
});

test("a quiz is checked when every question has an answer, with the paper's own seed", async () => {
  let fails = true;
  const sent = serveApi({
    "GET /quizzes": [{ id: "space", emoji: "🚀", topic: "Space", questions: 2 }],
    "GET /quizzes/space": {
      id: "space",
      emoji: "🚀",
      topic: "Space",
      seed: 7,
      questions: [
        { q: "The largest planet?", options: ["Mars", "Jupiter"] },
        { q: "The Sun is a…", options: ["star", "moon"] },
      ],
    },
    "POST /quizzes/space/grade": () =>
      fails
        ? refuse(503, "No network")
        : {
            score: 1,
            total: 2,
            awarded: 0,
            review: [
              { q: "The largest planet?", correct: true, answer: "Jupiter", your: "Jupiter" },
              { q: "The Sun is a…", correct: false, answer: "star" },
            ],
          },
  });
  show(<QuizZone back={none} />);
  await button(/Space\s*2 questions/).click();
  const check = button("Check answers ✓");
  await button("Mars").click();
  await expect.element(check).toBeDisabled();
  await button("moon").click();
  await button("Jupiter").click();
  await check.click();
  await expect.element(text("No network")).toBeVisible();
  fails = false;
  await expect.element(check).toHaveAttribute("aria-busy", "false");
  await check.click();
  await expect.element(text("1/2")).toBeVisible();
  await expect.element(text("✓ Jupiter")).toBeVisible();
  await expect.element(text("Your answer: — · Correct: star")).toBeVisible();
  expect(page.getByText("No network").query()).toBeNull();
  expect(page.getByText("Glowbits").query()).toBeNull();
  expect(posts(sent).at(-1)?.body).toEqual({ answers: [1, 1], seed: 7 });

  await button("Back to quizzes →").click();
  await button(/Space\s*2 questions/).click();
  await expect.element(check).toBeDisabled();
  expect(sent.filter(({ path }) => path.startsWith("/quizzes/space?seed="))).toHaveLength(2);
});

test("who cannot read yet hears the side of a card that is up", async () => {
  const said = listen();
  const cards = [
    { front: "hot ☀️", back: "cold ❄️" },
    { front: "big", back: "small" },
  ];
  serveApi({
    "GET /kid/decks": [{ id: "twins", title: "Opposites", cards: 2 }],
    "GET /kid/decks/twins": { id: "twins", title: "Opposites", cards },
  });
  show(<Flashcards back={none} />);
  await button(/Opposites/).click();
  for (const [name, word] of [
    [/tap to reveal/, "hot"],
    [/tap to flip back/, "cold"],
    [/tap to reveal/, "hot"],
  ] as const) {
    await expect.poll(() => said.at(-1)).toEqual({ text: word, isWhole: true });
    await button(name).click();
  }
  await button("Next card →").click();
  await expect.poll(() => said.at(-1)?.text).toBe("big");
});

test("who has questions read aloud can hear those of a quiz", async () => {
  localStorage.setItem("a11y", JSON.stringify({ audioFirst: true }));
  const say = vi.spyOn(speechSynthesis, "speak").mockImplementation(() => {});
  serveApi({
    "GET /quizzes": [{ id: "home", emoji: "🏡", topic: "At home", questions: 1 }],
    "GET /quizzes/home": {
      id: "home",
      emoji: "🏡",
      topic: "At home",
      seed: 7,
      questions: [{ q: "Where do you sleep?", options: ["🛏️ In bed", "🛒 In a trolley"] }],
    },
  });
  show(<QuizZone back={none} />);
  await button(/At home/).click();
  await button("Read question 1 aloud").click();
  expect(say.mock.lastCall?.[0].text).toBe("Where do you sleep?");
});

test("a project is sent with its own photo, and every photo once", async () => {
  openGallery({ choose: true });
  let photos = 0;
  let online = false;
  const sent = serveApi({
    "POST /kid/upload": () => ({ url: `/photos/${++photos}` }),
    "POST /kid/activity": () => (online ? { status: "pending" } : refuse(503, "No network")),
  });
  show(<MakeDo back={none} />);
  const made = button("I made it! 🎉");
  await button(/Kitchen Table Volcano\s*7 steps/).click();
  await made.click();
  await expect.element(text("Add a photo link so a parent can approve it 📸")).toBeVisible();
  await button("📸 Photo of what you made").click();
  await expect.element(button("📷 Photo added ✓")).toBeVisible();
  await expect.element(made).toHaveAttribute("aria-busy", "false");
  await made.click();
  await expect.element(text("No network")).toBeVisible();

  await button("Back").click();
  await button(/Leaf Fox and Friends/).click();
  await expect.element(button("📸 Photo of what you made")).toBeVisible();
  expect(page.getByText("No network").query()).toBeNull();
  await button("Back").click();
  await button(/Kitchen Table Volcano/).click();
  online = true;
  await made.click();
  await expect.element(text("Sent to a parent to approve 🎨")).toBeVisible();
  await expect.element(button("📸 Photo of what you made")).toBeVisible();
  const [first, second] = posts(sent).filter(({ path }) => path === "/kid/activity");
  expect(second?.body).toEqual({
    type: "creativity",
    title: "Made: Kitchen Table Volcano",
    photoUrl: "/photos/1",
  });
  expect(second?.headers["Idempotency-Key"]).toBe(first?.headers["Idempotency-Key"]);
});
