import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { serveApi, show } from "../../tests/view.tsx";
import { ScreenTimeNotice } from "./ScreenTimeNotice.tsx";

const MINUTE = 60_000;

beforeEach(() => {
  vi.useFakeTimers({
    toFake: ["Date", "setInterval", "clearInterval"],
    now: Date.UTC(2026, 5, 10, 20),
  });
});
afterEach(() => void vi.useRealTimers());

test("the screen-time goal is told once a day, and every day has minutes of its own", async () => {
  serveApi({ "GET /kid/today": { screenLimit: 2 } });
  show(<ScreenTimeNotice />);
  const notice = page.getByText("You've reached today's 2-minute screen-time goal");
  await vi.waitFor(() => {
    vi.advanceTimersByTime(MINUTE);
    expect(notice.query()).not.toBeNull();
  });
  await page.getByRole("button", { name: "OK" }).click();
  vi.advanceTimersByTime(5 * MINUTE);
  await new Promise(requestAnimationFrame);
  expect(notice.query()).toBeNull();

  vi.setSystemTime(Date.UTC(2026, 5, 11, 7));
  document.dispatchEvent(new Event("visibilitychange"));
  await new Promise(requestAnimationFrame);
  vi.advanceTimersByTime(MINUTE);
  await new Promise(requestAnimationFrame);
  expect(notice.query()).toBeNull();
  await vi.waitFor(() => {
    vi.advanceTimersByTime(MINUTE);
    expect(notice.query()).not.toBeNull();
  });
});
