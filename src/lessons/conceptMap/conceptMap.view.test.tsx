import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { refuse, type SentRequest, serveApi, show } from "../../../tests/view.tsx";
import { endSession } from "../../core/session.ts";
import type { LessonPlayerProps } from "../player/LessonPlayer.tsx";
import { MindMap } from "./MindMap.tsx";

vi.mock("../player/LessonPlayer.tsx", () => ({
  LessonPlayer: ({ data, onClose }: LessonPlayerProps) => (
    <button type="button" onClick={() => onClose(12, { slidesViewed: 3 })}>
      {`Close ${data.title}`}
    </button>
  ),
}));

const button = (name: string | RegExp) => page.getByRole("button", { name });
const none = () => {};
const AMBER = { id: "amber", yearGroup: 5 };

const skill = (id: string, label: string, year = 5) => ({ id, label, year });
const LESSON = {
  id: "halves",
  title: "Halves",
  ruleId: "equal-parts",
  rule: "Every half is the same size.",
  ruleSkillId: "h1",
  examples: [],
};
const REPLIES = {
  "GET /catalog": {
    region: "uk",
    subjects: [
      {
        subject: "maths",
        strands: [
          { strand: "Fractions", skills: [skill("h1", "Halve a number"), skill("x", "Old", 7)] },
          { strand: "Shape", skills: [skill("s1", "Name a solid")] },
        ],
      },
      { subject: "science", strands: [{ strand: "Light", skills: [skill("l1", "Shadows", 3)] }] },
    ],
  },
  "GET /macroskills": {
    region: "uk",
    macroskills: [
      { id: "halves", subject: "maths", title: "Fractions · Halves · Year 5", year: 5 },
      { id: "solids", subject: "maths", title: "Shape · Solids · Year 5", year: 5 },
    ],
  },
  "GET /kid/skill-levels": { h1: 2 },
  "GET /kid/rule-web": {},
  "PUT /kid/rule-web": {},
  "GET /lesson/macroskill/halves": LESSON,
};

// The catalogue is kept for a whole page.
beforeEach(endSession);

test("a child opens a lesson from the map, and its rule joins the map", async () => {
  const sent = serveApi(REPLIES);
  show(<MindMap kid={AMBER} go={none} back={none} />);
  await expect.element(page.getByText(/it shows no rules/)).toBeVisible();
  await button(/^Halves/).click();
  await button("🎬 Learn this topic →").click();
  await button("Close Halves").click();
  await vi.waitFor(() => {
    const completion = sent.find(({ path }) => path === "/kid/lesson-complete")?.body;
    expect(completion).toMatchObject({ macroId: "halves", seconds: 12, slidesViewed: 3 });
    const stored = sent.find(({ method }) => method === "PUT")?.body;
    expect(stored?.rules["equal-parts"]).toMatchObject({ macros: ["halves"], skills: ["h1"] });
  });
  await button(/^Every half is the same size/).click();
  await expect.element(page.getByText("Shared by 2 places on this map")).toBeVisible();
  await button("Halve a number").last().click();
  await expect.element(button("✏️ Practise it →")).toBeVisible();
});

test("a lesson that does not load says why, and the map stays", async () => {
  serveApi({ ...REPLIES, "GET /lesson/macroskill/halves": refuse(503, "The lesson is resting.") });
  show(<MindMap kid={AMBER} go={none} back={none} />);
  await button(/^Halves/).click();
  await button("🎬 Learn this topic →").click();
  await expect.element(page.getByRole("alert")).toHaveTextContent("The lesson is resting.");
  await expect.element(button("🎬 Learn this topic →")).toBeEnabled();
});

test("the map is walked over, pressed and left with the keyboard", async () => {
  const go = vi.fn();
  serveApi(REPLIES);
  show(<MindMap kid={AMBER} go={go} back={none} />);
  await button(/^Maths/).click();
  await userEvent.keyboard("{ArrowDown}{ArrowDown}{ArrowRight}{Enter}");
  await button("✏️ Practise it →").click();
  expect(go).toHaveBeenCalledWith("practice", {
    subject: "maths",
    skills: [{ id: "h1", label: "Halve a number" }],
  });
  (document.querySelector("[data-node='K:h1']") as SVGElement).focus();
  await userEvent.keyboard("{Escape}");
  await expect.element(page.getByText(/^Tap any node/)).toBeVisible();
});

test("the map reads as a list, branch by branch", async () => {
  serveApi(REPLIES);
  show(<MindMap kid={AMBER} go={none} back={none} />);
  await button("📋 Show as a list").click();
  await expect.element(button(/^Halves/)).not.toBeInTheDocument();
  await button(/^Fractions/).click();
  await expect.element(button(/^Fractions/)).toHaveAttribute("aria-expanded", "true");
  await button(/^Halve a number/).click();
  await expect.element(button(/^Halve a number/)).toHaveTextContent("Strong · 100%");
  await expect.element(button("🎬 Teach me this →")).toBeVisible();
});

test("a subject without the child's year starts in its middle year, without their path", async () => {
  const sent = serveApi(REPLIES);
  show(<MindMap kid={AMBER} go={none} back={none} />);
  await expect.element(button("Year 5 ⭐")).toHaveAttribute("aria-pressed", "true");
  await button("🔬 Science").click();
  await expect.element(button("Year 3")).toHaveAttribute("aria-pressed", "true");
  await expect.element(button(/^Shadows/)).toBeInTheDocument();
  const paths = sent
    .map(({ path }: SentRequest) => path)
    .filter((path) => path.includes("journey"));
  expect(paths).toEqual(["/kid/journey?subject=maths"]);
});

test("where the first two school years are both Kindergarten, they are one map", async () => {
  const skills = [skill("a", "Count to 10", 0), skill("b", "Count to 20", 1)];
  serveApi({
    ...REPLIES,
    "GET /catalog": {
      region: "us",
      subjects: [{ subject: "maths", strands: [{ strand: "Numbers", skills }] }],
    },
    "GET /macroskills": { region: "us", macroskills: [] },
    "GET /kid/journey?subject=maths": {},
  });
  show(<MindMap kid={{ id: "milo", yearGroup: 0 }} go={none} back={none} />);
  await expect.element(button("Count to 10")).toBeVisible();
  await expect.element(button("Count to 20")).toBeVisible();
  expect(button(/^Kindergarten/).elements()).toHaveLength(1);
});

test("without a catalogue the child can try again", async () => {
  let isDown = true;
  const catalog = () => (isDown ? refuse(503, "We are having a rest.") : REPLIES["GET /catalog"]);
  serveApi({ ...REPLIES, "GET /catalog": catalog });
  show(<MindMap kid={AMBER} go={none} back={none} />);
  await expect.element(page.getByRole("alert")).toHaveTextContent("We are having a rest.");
  isDown = false;
  await button("Try again").click();
  await expect.element(button(/^Halves/)).toBeInTheDocument();
});

test.each([1, 1.18])(
  "at page zoom %d the map follows the finger and is not pressed",
  async (zoom) => {
    document.body.style.setProperty("zoom", String(zoom));
    onTestFinished(() => document.body.style.setProperty("zoom", ""));
    serveApi(REPLIES);
    show(<MindMap kid={AMBER} go={none} back={none} />);
    await expect.element(page.getByRole("group", { name: /^Concept map/ })).toBeVisible();
    const mark = document.querySelector("[data-node='S:maths'] circle") as SVGElement;
    const { x, y } = mark.getBoundingClientRect();
    const at = (type: string, dx: number) => {
      const place = { clientX: x + 5 + dx, clientY: y + 5, bubbles: true, pointerId: 1, button: 0 };
      mark.dispatchEvent(new (type === "click" ? MouseEvent : PointerEvent)(type, place));
    };
    // A made-up finger cannot be captured.
    vi.spyOn(Element.prototype, "setPointerCapture").mockImplementation(none);
    at("pointerdown", 0);
    at("pointermove", 40);
    at("pointerup", 40);
    at("click", 40);
    await vi.waitFor(() => expect(mark.closest("div")?.style.transform).toBe(""));
    expect(mark.getBoundingClientRect().x - x).toBeCloseTo(40, 0);
    await expect.element(page.getByText(/^Tap any node/)).toBeVisible();
  },
);
