import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { show } from "../../tests/view.tsx";
import { useBackCloses } from "../core/backStep.ts";
import { forgetResume, loadResume, saveResume } from "../core/resume.ts";
import { pushNav, resetNav, watchHistory } from "./navigation.ts";

const stored = () => JSON.parse(sessionStorage.getItem("hub_nav") ?? "null");
const pressBack = () => window.dispatchEvent(new PopStateEvent("popstate"));

beforeEach(() => {
  sessionStorage.setItem("hub_token", "t1");
  resetNav("home");
});

test("the back button goes through the screens that the child went through", () => {
  const show = vi.fn();
  sessionStorage.setItem("hub_nav", "{broken");
  const stop = watchHistory(show);
  const added = vi.spyOn(history, "pushState");
  pushNav("learn");
  pushNav("practice", { subject: "maths", year: 5 });
  pushNav("practice", { subject: "maths", year: 5 });
  expect(added).toHaveBeenCalledTimes(2);
  for (let press = 0; press < 3; press++) pressBack();
  expect(show.mock.calls.map(([at]) => at.screen)).toEqual(["learn", "home", "home"]);
  expect(stored()).toEqual([]);
  sessionStorage.removeItem("hub_token");
  pressBack();
  stop();
  sessionStorage.setItem("hub_token", "t1");
  pressBack();
  expect(show).toHaveBeenCalledTimes(3);
});

test("Back first closes what lies over a screen; what a button has closed takes no press", async () => {
  const shown = vi.fn();
  const goOn = vi.spyOn(history, "back").mockImplementation(() => {});
  const stop = watchHistory(({ screen }) => shown(screen));
  const close = vi.fn();
  const Games = ({ isOpen }: { isOpen: boolean }) => {
    useBackCloses(isOpen ? close : null);
    return <p>{isOpen ? "Game" : "Cards"}</p>;
  };
  pushNav("honing");
  const draw = show(<Games isOpen />);
  await expect.element(page.getByText("Game")).toBeVisible();
  pressBack();
  expect([close.mock.calls.length, shown.mock.calls]).toEqual([1, []]);
  draw(<Games isOpen={false} />);
  await expect.element(page.getByText("Cards")).toBeVisible();

  draw(<Games isOpen />);
  await expect.element(page.getByText("Game")).toBeVisible();
  draw(<Games isOpen={false} />);
  await expect.element(page.getByText("Cards")).toBeVisible();
  pressBack();
  expect([goOn.mock.calls.length, shown.mock.calls]).toEqual([1, []]);
  pressBack();
  expect(shown.mock.calls).toEqual([["home"]]);
  stop();
});

test("only the newest forty steps are stored", () => {
  for (let step = 1; step <= 41; step++) pushNav("browse", { step });
  expect(stored()).toHaveLength(40);
  expect(stored()[0]).toEqual({ screen: "browse", ctx: { step: 2 } });
});

test.each([
  ["practice", { subject: "maths", skills: [{ id: "s", label: "Angles" }] }, "Angles", "Practice"],
  ["course", { course: { title: "Algebra" } }, "Algebra", "Course"],
  ["exam", { subject: "maths", year: 5 }, "maths", "Test"],
  ["exam", {}, "Test", "Test"],
])("%s with %o can be resumed as %s", (screen, ctx, label, kind) => {
  saveResume(screen, ctx);
  saveResume("learn", { label: "No session" });
  expect(loadResume()).toMatchObject({ screen, ctx, label, kind });
});

test("what was finished is not offered again", () => {
  saveResume("exam");
  forgetResume("practice");
  expect(loadResume()?.screen).toBe("exam");
  forgetResume("exam");
  expect(loadResume()).toBeNull();
});

test("a session can be resumed for seven days", () => {
  const week = 7 * 24 * 3600 * 1000;
  const now = vi.spyOn(Date, "now").mockReturnValue(week * 10);
  saveResume("exam");
  now.mockReturnValue(week * 11);
  expect(loadResume()?.screen).toBe("exam");
  now.mockReturnValue(week * 11 + 1);
  expect(loadResume()).toBeNull();
  now.mockRestore();
});
