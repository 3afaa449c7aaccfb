import { expect, test } from "vitest";
import { gameLevels } from "../backend/learner/gameLevels.ts";
import { openWork } from "../backend/learner/homework.ts";
import { attempts } from "../backend/routes/offline.ts";
import { START } from "./app.ts";
import { signedIn } from "./signedIn.ts";
import { amberOf, answerInTunnel, openWorld } from "./worldPlayer.ts";

const at = signedIn("Amber", { hasTouch: true, isMobile: true });

/** The next thing that the quest asks for, whichever quest it is; says what the child stands before. */
const GO_ON = `(() => {
  const town = __arcade3d;
  const { quest, signs, panel, mode, inside } = town.status();
  const task = quest.tasks.find(({ done }) => !done);
  if (!task) return "done";
  if (task.kind === "visit" || task.kind === "tour") {
    if (inside) town.debugClose();
    else if (task.kind === "visit") town.debugVisit(task.building);
    else town.debugEnter((window.houses = (window.houses ?? -1) + 1));
  } else if (panel.topic !== signs[task.building]) {
    if (inside) town.debugClose();
    else town.debugEnter(task.building);
  } else if (mode === "lobby") town.debugPad(0);
  else if (panel.quiz?.picked === null) return "question";
  else if (mode === "lecture") town.debugNext();
  else town.debugAsk();
  return "on the way";
})()`;

test("a child does a town's quest, and loses the network in the middle", async () => {
  const { app, page } = at;
  const amber = amberOf(app);
  const before = attempts(amber).length;
  await openWorld(page, /^Maths Town/);

  let right = 0;
  const answer = () => page.evaluate("__arcade3d.debugAnswer()");
  for (let next: unknown; next !== "done"; ) {
    await expect
      .poll(
        async () => {
          next = await page.evaluate(GO_ON);
          return next;
        },
        { timeout: 60_000, interval: 200 },
      )
      .not.toBe("on the way");
    if (next !== "question") continue;
    await (right === 0 ? answerInTunnel(page, answer) : answer());
    right += 1;
  }
  await page.getByText("You made it").waitFor();
  await page.getByText(`Maths Town explored — ${right} right.`).waitFor();
  await expect
    .poll(() => gameLevels(amber)["arcade3d-town-maths"])
    .toEqual({ level: 2, best: right, plays: 1 });
  await expect.poll(() => attempts(amber).slice(before)).toHaveLength(right);
});

/** The next thing to do on a worksheet; says when the sheet is done. */
const FILL_IN = `(() => {
  const town = __arcade3d;
  const { mode, panel } = town.status();
  if (mode === "sheetdone") return true;
  if (panel.quiz?.picked === null) town.debugAnswer();
  else town.debugAsk();
  return false;
})()`;

test("a child finishes what a teacher has set in the Study Hall", async () => {
  const { app, page } = at;
  const amber = amberOf(app);
  const work = openWork(amber, "uk", START).find(({ required }) => required)!;
  await openWorld(page, /^Maths Town/);
  await page.evaluate("__arcade3d.debugStudyHall()");
  const screen = page.getByLabel("The screen");
  const sheet = screen.getByRole("button", { name: `${work.label} — set by your teacher` });
  const place = Number.parseInt(await sheet.innerText(), 10);
  await page.evaluate(`__arcade3d.debugSheet(${place - 1})`);
  await expect.poll(() => page.evaluate(FILL_IN), { timeout: 60_000, interval: 200 }).toBe(true);
  await screen.getByText("The sheet is handed in.").waitFor();
  expect(openWork(amber, "uk", START).map(({ id }) => id)).not.toContain(work.id);
  await page.keyboard.press("e");
  await screen.getByText("set by").first().waitFor();
  expect(await sheet.count()).toBe(0);
});
