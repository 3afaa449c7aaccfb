import { expect, test, vi } from "vitest";
import { serveApi } from "../../../tests/view.tsx";
import { frameType } from "../../core/frameMessages.ts";
import type { TownContext } from "../context.ts";
import { openHeroGame } from "./heroGame.ts";
import type { HeroCity, HeroTraining } from "./records.ts";

const NAME = "beam";
const NEW = { prompt: "2 + 2", opts: ["4", "5"], ans: "4" };
const AGAIN = { ...NEW, _again: true };

/** Plays a game in which these questions are answered right, and gives what the back-end hears of it. */
async function play(questions: object[]) {
  const sent = serveApi({ "POST /hero/hone": { cleared: false, level: 1 } });
  const frame = document.createElement("iframe");
  document.body.append(frame);
  let close = (_: boolean) => {};
  const none = () => {};
  const calls = {
    openFrame({ onClose }: { onClose: typeof close }) {
      close = onClose;
      return frame;
    },
    closeFrame: (isOver = true) => close(isOver),
    questProgress: none,
    paintScreen: none,
    cardHeader: none,
    teacherLine: none,
  };
  const building = { right: 0, topic: { skills: [] } };
  const interior = { building, asked: 0, right: 0, wrong: 0 };
  const city = { heroGame: null, fetchHeroStatus: async () => null } as unknown as HeroCity;
  const training = { game: NAME, skills: [{ id: "adding", label: "Adding" }], turns: 1, step: 1 };
  openHeroGame({ calls, interior } as unknown as TownContext, city, {
    ...training,
    category: { id: "maps" },
  } as unknown as HeroTraining);
  const tell = (type: "result" | "finish", more = {}) => {
    const data = { source: NAME, type: frameType(NAME, type), ...more };
    const { contentWindow: source } = frame;
    window.dispatchEvent(new MessageEvent("message", { data, source, origin: location.origin }));
  };
  for (const q of questions) tell("result", { ok: true, q });
  tell("finish");
  const reports = () => sent.filter(({ path }) => path === "/hero/hone");
  await vi.waitFor(() => expect(reports()).toHaveLength(1));
  frame.remove();
  return reports()[0]!.body;
}

test.each([
  ["what comes again is left out", [NEW, AGAIN, NEW, AGAIN, AGAIN], 2],
  ["ten answers are all", Array.from({ length: 12 }, () => NEW), 10],
])("of a hero's game %s", async (_, questions, total) => {
  expect(await play(questions)).toMatchObject({ right: total, total });
});
