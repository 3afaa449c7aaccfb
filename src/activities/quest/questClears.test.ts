import { expect, test } from "vitest";
import { ownKey } from "../../core/ownKey.ts";
import { keepDeedsWith } from "../../core/progress.ts";
import { startSession } from "../../core/session.ts";
import { writeText } from "../../core/storage.ts";
import { addClears, clearOldStages, clearStage, knownClears } from "./questClears.ts";

const signIn = (id: string) => startSession({ token: id, kid: { id } });

test("each child's map keeps the best stars; what an older version has not sent goes out once", () => {
  const sent: unknown[] = [];
  keepDeedsWith(async (_, body) => {
    sent.push(body);
    return null;
  });
  signIn("amber");
  writeText("local", ownKey("zq_quest_unsent"), '{"words:0":2}');
  for (const _ of [1, 2]) clearOldStages();
  clearStage("numbers:0", 3);
  expect(sent).toEqual([
    { stageKey: "words:0", stars: 2 },
    { stageKey: "numbers:0", stars: 3 },
  ]);
  signIn("milo");
  expect(knownClears()).toEqual({});
  signIn("amber");
  expect(addClears({ "numbers:0": 1, "words:0": 3 })).toEqual({ "numbers:0": 3, "words:0": 3 });
});
