import { expect, test } from "vitest";
import { COLORS } from "../../core/design/tokens.ts";
import { seriesColours } from "./palette.ts";

test("no two things in a row share a colour, whatever the accent", () => {
  for (const accent of [undefined, "#123456", COLORS.teal, COLORS.danger, COLORS.accent]) {
    expect(new Set(seriesColours(accent)).size).toBe(6);
  }
});
