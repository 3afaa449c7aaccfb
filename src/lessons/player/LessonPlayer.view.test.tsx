import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { refuse, serveApi, show } from "../../../tests/view.tsx";
import { Dialog } from "../../core/access/Dialog.tsx";
import type { MacroskillLesson } from "../types.ts";
import { LessonPlayer } from "./LessonPlayer.tsx";
import { useLessonOpener } from "./useLessonOpener.tsx";

vi.mock("../../questions/reel/LessonReel.tsx", () => ({
  LessonReel: ({ onClose }: { onClose: () => void }) => (
    <Dialog label="The reel" onClose={onClose}>
      <button type="button">Rewind</button>
    </Dialog>
  ),
}));

const print = vi.hoisted(() => vi.fn());
vi.mock("../print/printPack.ts", () => ({ openPrintPack: print }));

const LESSON: MacroskillLesson = {
  id: "adding",
  title: "Adding up",
  examples: [
    {
      question: "What is 2 + 3?",
      answer: 5,
      teachTier: "declared",
      teach: { rule: "Count on.", steps: [{ say: "Count on from 2." }] },
    },
  ],
  check: { type: "mcq", question: "What is 4 + 1?", options: ["3", "5"] },
  checkPracticeId: "p1",
  lessonEventId: 7,
  spineSkillId: "sums",
};

let said: SpeechSynthesisUtterance[];
/** What the device has been told to say, and whether it still does. */
let speaking: boolean;

beforeEach(() => {
  // Nothing is pressed before it has come to rest.
  document.documentElement.className = "reduce-motion";
  said = [];
  speaking = false;
  vi.spyOn(speechSynthesis, "speak").mockImplementation((utterance) => {
    said.push(utterance);
    speaking = true;
  });
  vi.spyOn(speechSynthesis, "cancel").mockImplementation(() => {
    speaking = false;
  });
});

afterEach(() => {
  vi.restoreAllMocks();
});

const button = (name: string) => page.getByRole("button", { name });
const slide = (name: string) => page.getByRole("group", { name, exact: true });

/** Waits for the voice to begin with a text, and lets it end. */
async function listen(text: string): Promise<void> {
  await vi.waitFor(() => expect(said.at(-1)?.text).toContain(text));
  const utterance = said.pop()!;
  utterance.onend?.(new SpeechSynthesisEvent("end", { utterance }));
}

async function goOn(times: number): Promise<void> {
  for (let i = 0; i < times; i++) await button("Next slide").click();
}

function paths(sent: { path: string }[]): string[] {
  return sent.map(({ path }) => path);
}

test("a child listens to the end, answers, and goes on to practise", async () => {
  const sent = serveApi({
    "POST /practice/grade": { correct: true, awarded: 3, answer: "5" },
    "POST /kid/lesson-complete": { awarded: 12 },
  });
  const onClose = vi.fn();
  show(<LessonPlayer data={LESSON} onClose={onClose} />);
  await listen("Adding up");
  await listen("What is 2 + 3?");
  await listen("Count on from 2.");
  await listen("So the answer is 5.");
  await listen("Now it's your turn");
  await expect.element(slide("Your turn")).toBeVisible();
  await expect.element(button("Check")).toBeDisabled();
  await button("Option B: 5").click();
  await button("Check").click();
  await expect.element(page.getByText("Correct — you've got it!")).toBeVisible();
  await expect.element(page.getByText("+3 Glowbits")).toBeVisible();
  // The pressed button has gone: the keyboard goes on at the verdict, not behind the lesson.
  expect(document.activeElement?.textContent).toContain("you've got it!");
  await goOn(1);
  await expect.element(page.getByText("+12 ⭐ earned")).toBeVisible();
  await button("Previous slide").click();
  await goOn(1);
  await button("Practise this").click();

  const told = { checkCorrect: true, lessonEventId: 7, slidesViewed: 6 };
  expect(sent.map(({ path, body }) => [path, body])).toEqual([
    ["/practice/grade", { practiceId: "p1", answer: "5" }],
    ["/kid/lesson-complete", { macroId: "adding", seconds: expect.any(Number), ...told }],
  ]);
  const next = { kind: "practice", skillId: "sums" };
  expect(onClose.mock.calls).toEqual([[expect.any(Number), { ...told, completed: true, next }]]);
});

test("a wrong answer is explained, also to a child who looked back while it was marked", async () => {
  let mark = (_reply: unknown) => {};
  const sent = serveApi({
    "POST /practice/grade": () =>
      new Promise((resolve) => {
        mark = resolve;
      }),
  });
  const data = { ...LESSON, accessibility: { kind: "concrete", says: "Use buttons." } };
  show(<LessonPlayer data={data} onClose={() => {}} />);
  await goOn(4);
  await button("Option A: 3").click();
  await button("Check").click();
  await button("Previous slide").click();
  await expect.element(slide("The answer")).toBeVisible();
  await expect.poll(() => paths(sent)).toEqual(["/practice/grade"]);
  mark({ correct: false, answer: "5", workingSteps: ["Count on 1."] });
  await goOn(1);
  await expect.element(page.getByText("The answer was 5.")).toBeVisible();
  await expect.element(page.getByRole("note")).toHaveTextContent("Use buttons.");
  await expect.element(button("Show me how")).toBeVisible();
  await button("Option B: 5").click();
  await expect.element(button("Option A: 3")).toHaveAttribute("aria-pressed", "true");
});

test("an answer that could not be sent can be sent again", async () => {
  serveApi({ "POST /practice/grade": () => refuse(503, "Try again soon.") });
  show(<LessonPlayer data={LESSON} onClose={() => {}} />);
  await goOn(4);
  await button("Option A: 3").click();
  await button("Check").click();
  await expect.element(page.getByText("Try again soon.")).toBeVisible();
  await expect.element(button("Check")).toBeEnabled();
});

test("what a child wrote is still there when they have looked at an earlier slide", async () => {
  const example = {
    question: "What is 6 + 1?",
    answer: 7,
    workingSteps: ["Start at 6.", "It is 7."],
  };
  show(<LessonPlayer data={{ examples: [{ ...example, faded: true }] }} onClose={() => {}} />);
  await goOn(1);
  await page.getByRole("textbox").fill("one more is 7");
  await button("Previous slide").click();
  await goOn(1);
  await button("Show me the last step").click();
  await expect.element(page.getByText("You wrote: one more is 7")).toBeVisible();
  await expect.element(page.getByText("It is 7.")).toBeVisible();
  await button("Try it again").click();
  await expect.element(page.getByRole("textbox")).toHaveValue("");
});

test("a lesson that starts in silence speaks when it is asked to, and stays where it is", async () => {
  const data = { ...LESSON, personal: { leadModality: "read" } };
  show(<LessonPlayer data={data} onClose={() => {}} />);
  await expect.element(button("▶ Play")).toBeVisible();
  expect(said).toEqual([]);
  await button("Replay narration").click();
  await listen("Adding up");
  await expect.element(slide("Lesson")).toBeVisible();
  await button("▶ Play").click();
  await listen("Adding up");
  await listen("What is 2 + 3?");
  await button("⏸ Pause").click();
  await vi.waitFor(() => expect(speaking).toBe(false));
  // Told once more while it is paused, a slide falls silent when the child goes on.
  await button("Replay narration").click();
  await vi.waitFor(() => expect(speaking).toBe(true));
  await button("Next slide").click();
  await vi.waitFor(() => expect(speaking).toBe(false));
});

function Opener() {
  const { open, err, node } = useLessonOpener(() => {});
  return (
    <>
      <button type="button" onClick={() => open("sums/1")}>
        Learn
      </button>
      <button type="button" onClick={() => open("shapes")}>
        Something else
      </button>
      {err}
      {node}
    </>
  );
}

test("a child who changes their mind gets the lesson that they chose last", async () => {
  let arrive = (_lesson: MacroskillLesson) => {};
  serveApi({
    "GET /lesson/macroskill/sums%2F1": () =>
      new Promise((resolve) => {
        arrive = resolve;
      }),
    "GET /lesson/macroskill/shapes": { ...LESSON, title: "Shapes" },
  });
  show(<Opener />);
  await button("Learn").click();
  await button("Something else").click();
  const dialog = page.getByRole("dialog", { name: "Shapes" });
  await expect.element(dialog).toBeVisible();
  arrive(LESSON);
  await goOn(1);
  await expect.element(dialog).toBeVisible();
});

test("a lesson that is closed in the middle is reported once, under the id it was opened by", async () => {
  const sent = serveApi({ "GET /lesson/macroskill/sums%2F1": LESSON });
  show(<Opener />);
  await button("Learn").click();
  await goOn(1);
  const dialog = page.getByRole("dialog", { name: "Adding up" });
  // The focus stays in the lesson, and comes back to where it was.
  for (let i = 0; i < 12; i++) await userEvent.keyboard("{Tab}");
  expect(dialog.element().contains(document.activeElement)).toBe(true);
  await userEvent.keyboard("{Escape}");
  await expect.element(dialog).not.toBeInTheDocument();
  await expect.element(button("Learn")).toHaveFocus();
  await expect
    .poll(() => sent.at(-1))
    .toMatchObject({
      path: "/kid/lesson-complete",
      body: { macroId: "sums/1", lessonEventId: 7, checkCorrect: null, slidesViewed: 2 },
    });
  expect(sent).toHaveLength(2);
  await vi.waitFor(() => expect(speaking).toBe(false));
});

test("a finished lesson is not reported again when it closes", async () => {
  const sent = serveApi({ "GET /lesson/macroskill/sums%2F1": LESSON });
  show(<Opener />);
  await button("Learn").click();
  await goOn(5);
  await button("Close").last().click();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
  await expect
    .poll(() => paths(sent))
    .toEqual(["/lesson/macroskill/sums%2F1", "/kid/lesson-complete"]);
});

test("Escape closes the reel before it closes the lesson", async () => {
  serveApi({ "GET /lesson/reel/adding": { slides: [] } });
  const onClose = vi.fn();
  const draw = show(<LessonPlayer data={LESSON} onClose={() => {}} />);
  await button("▶ reel").click();
  const reel = page.getByRole("dialog", { name: "The reel" });
  await expect.element(reel).toBeVisible();
  await vi.waitFor(() => expect(speaking).toBe(false));
  draw(<LessonPlayer data={LESSON} onClose={onClose} />);
  await userEvent.keyboard("{Escape}");
  await expect.element(reel).not.toBeInTheDocument();
  expect(onClose).not.toHaveBeenCalled();
  await expect.element(button("▶ reel")).toHaveFocus();
  await userEvent.keyboard("{Escape}");
  expect(onClose).toHaveBeenCalledOnce();
});

test("the recorded narration takes over where it is asked for; what is not to be had goes away", async () => {
  const beats = [{ kind: "title", ex: -1, text: "Welcome!" }];
  const sent = serveApi({
    "GET /lesson/narration/adding": { beats, coverage: { pct: 40 }, voiceLabel: "Asha" },
  });
  show(<LessonPlayer data={LESSON} onClose={() => {}} />);
  await button("Read this lesson aloud").click();
  await listen("Welcome!");
  await expect.element(page.getByTitle("40% in Asha's recorded voice")).toBeVisible();
  await button("▶ reel").click();
  await expect.element(button("▶ reel")).not.toBeInTheDocument();
  await expect
    .poll(() => paths(sent))
    .toEqual([
      "/lesson/narration/adding?lang=en",
      "/lesson/reel/adding?lang=en&seed=adding%3Amedium",
    ]);
});

test("a child to whom films say more begins with one, and may listen instead", async () => {
  const sent = serveApi({});
  const videos = [
    { id: "song", url: "https://films.example/song", title: "The song" },
    { id: "film", embedUrl: "https://films.example/film", title: "The film" },
  ];
  const data = { ...LESSON, videos, personal: { leadModality: "video" } };
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  show(<LessonPlayer data={data} onClose={() => {}} />);
  await expect.element(page.getByTitle("The film")).toBeVisible();
  await button("The song").click();
  const apart = ["https://films.example/song", "_blank", "noopener,noreferrer"];
  expect(open.mock.calls).toEqual([apart]);
  await expect
    .poll(() => sent.map(({ body }) => body))
    .toEqual([
      { ref: "adding", videoId: "film" },
      { ref: "adding", videoId: "song" },
    ]);
  expect(said).toEqual([]);
  await button("▶ Play").click();
  await listen("Adding up");
  await expect.element(page.getByTitle("The film")).not.toBeInTheDocument();
});

test("prints the lesson, and says so when it cannot", async () => {
  const alert = vi.spyOn(window, "alert").mockReturnValue();
  show(<LessonPlayer data={LESSON} onClose={() => {}} />);
  await button("Print").click();
  await vi.waitFor(() => expect(print).toHaveBeenCalledOnce());
  expect(print).toHaveBeenCalledWith(LESSON, { region: "uk", dateLabel: expect.any(String) });
  expect(alert).not.toHaveBeenCalled();
  print.mockRejectedValueOnce(new Error("offline"));
  await button("Print").click();
  await vi.waitFor(() => expect(alert).toHaveBeenCalledOnce());
});
