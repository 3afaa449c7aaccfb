import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { refuse, serveApi, show } from "../../../tests/view.tsx";
import { RuleCards } from "./RuleCards.tsx";

const button = (name: string | RegExp) => page.getByRole("button", { name });

const example = (skillId: string, rule: string) => ({
  question: `How about ${skillId}?`,
  skillId,
  teachTier: "declared",
  teach: { ruleId: skillId, rule, steps: [{ say: "Look closely." }] },
});
const REPLIES = {
  "GET /macroskills": {
    macroskills: [
      {
        id: "shapes",
        subject: "maths",
        title: "Geometry · Shapes · Year 3",
        year: 3,
        skillCount: 3,
      },
      { id: "rocks", subject: "science", title: "Earth · Rocks · Year 4", year: 4, skillCount: 1 },
    ],
  },
  "GET /kid/skill-levels": { strong: 2, weak: 0 },
  "GET /lesson/macroskill/shapes": {
    id: "shapes",
    topic: "Shapes",
    examples: [
      example("strong", "A square has four sides."),
      example("unmet", "A circle has none."),
      example("weak", "A triangle has three."),
    ],
  },
};

test("a child reviews a topic's cards, the weakest first, and repeats what they missed", async () => {
  serveApi(REPLIES);
  show(<RuleCards kid={{ yearGroup: 3 }} back={() => {}} />);
  await button(/Make my deck/).click();
  const front = button(/Tap to see the answer$/);
  await expect.element(front).toHaveTextContent(/How about weak\?.*Tap to see/);
  expect(page.getByText("A triangle has three.").query()).toBeNull();
  await userEvent.keyboard("{Tab} ");
  await expect.element(page.getByText("A triangle has three.")).toBeVisible();
  await button(/I knew it/).click();

  await expect.element(front).toHaveTextContent("How about unmet?");
  await button("Check").click();
  await button(/I knew it/).click();
  await expect.element(front).toHaveTextContent(/3\/3.*How about strong\?/);
  await front.click();
  await button(/Show me again/).click();

  await expect.element(page.getByText("Deck finished — 3 cards")).toBeVisible();
  await expect.element(page.getByText("✅ 0 known · 🔁 0 to review · ✨ 3 new")).toBeVisible();
  await expect.element(page.getByText("Ordered by what you are still working on")).toBeVisible();
  await button(/Go again/).click();
  await expect.element(front).toHaveTextContent(/1\/3.*How about strong\?/);
  await button("Back").click();
  await expect.element(page.getByText("3 cards")).toBeVisible();
});

test("a lesson leads straight to its cards, also at the second try, and may have none", async () => {
  let online = false;
  const lesson = { id: "rocks", title: "Rocks", examples: [{ question: "Hard?" }] };
  serveApi({
    ...REPLIES,
    "GET /kid/skill-levels": refuse(500, "No levels"),
    "GET /lesson/macroskill/rocks": () => (online ? lesson : refuse(503, "No cards today")),
  });
  const go = vi.fn();
  show(<RuleCards kid={{ yearGroup: 3 }} go={go} back={() => {}} ctx={{ macroId: "rocks" }} />);
  await expect.element(page.getByText("No cards today")).toBeVisible();
  online = true;
  await button("Try again").click();
  await expect.element(page.getByText("No cards for this topic yet")).toBeVisible();
  await expect.element(page.getByText(/Its lesson still teaches it/)).toBeVisible();
  await button(/Learn this topic/).click();
  expect(go).toHaveBeenCalledWith("learn");

  await button(/Pick another topic/).click();
  await button("Year 4").click();
  await expect.element(page.getByText("no cards yet")).toBeVisible();
});

test("the chosen subject stays when the year changes", async () => {
  const extra = { id: "maps", subject: "humanities", title: "Maps", year: 3, skillCount: 1 };
  const { macroskills } = REPLIES["GET /macroskills"];
  serveApi({ ...REPLIES, "GET /macroskills": { macroskills: [...macroskills, extra] } });
  show(<RuleCards kid={{ yearGroup: 3 }} back={() => {}} />);
  await button("📐 Maths").click();
  await button("Year 4").click();
  await expect.element(page.getByText(/^No topics here/)).toBeVisible();
  await button("Year 3 ⭐").click();
  expect(page.getByRole("article").elements()).toHaveLength(1);
});
