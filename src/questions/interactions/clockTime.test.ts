import { expect, test } from "vitest";
import { moveHour, moveMinutes, timeOf, timeText } from "./clockTime.ts";

test("hours and minutes go round on their own", () => {
  expect(timeText(moveHour({ h: 12, m: 55 }, 1))).toBe("1:55");
  expect(timeText(moveHour({ h: 1, m: 5 }, -1))).toBe("12:05");
  expect(timeText(moveMinutes({ h: 12, m: 55 }, 5))).toBe("12:00");
  expect(timeText(moveMinutes({ h: 3, m: 0 }, -15))).toBe("3:45");
  expect(timeText(timeOf(null))).toBe("12:00");
});
