import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { serveApi, show, unmountAll } from "../../tests/view.tsx";
import { gridCellProps, gridProps } from "./access/grid.ts";
import { squareLabel } from "./access/squares.ts";
import { gameTier, useActivityLevel } from "./activityLevel.ts";
import { apiRequest } from "./api.ts";
import { getToday } from "./cachedReads.ts";
import { gameLevel } from "./gameLevels.ts";
import {
  NarratedText,
  narrationTokens,
  useNarration,
  wordAtCharacter,
} from "./media/narration.tsx";
import { topicEmoji } from "./media/topicEmoji.ts";
import { awardPoints, keepDeedsWith, SESSION_END_EVENT } from "./progress.ts";
import { filterByBand } from "./readingBand.ts";
import { readAhead, useApiData } from "./useApiData.ts";

afterEach(() => vi.useRealTimers());

const COLUMNS = 3;
const COUNT = 7;

test("arrow keys move over a board, past a disabled cell and never off its rows", async () => {
  const pressed = vi.fn();
  const cells = Array.from({ length: COUNT }, (_, i) => (
    <button
      key={i}
      type="button"
      {...gridCellProps("board", i, COLUMNS, COUNT, pressed, {
        label: `cell ${i}`,
        disabled: i === 1,
      })}
    />
  ));
  show(<div {...gridProps("board", { label: "Board" })}>{cells}</div>);
  await page.getByLabelText("cell 0").click();
  pressed.mockClear();
  const focused = () => document.activeElement?.getAttribute("aria-label");
  for (const [key, cell] of [
    ["ArrowRight", "cell 2"],
    ["ArrowRight", "cell 2"],
    ["ArrowDown", "cell 5"],
    ["ArrowDown", "cell 5"],
    ["Home", "cell 3"],
    ["ArrowDown", "cell 6"],
    ["End", "cell 6"],
    ["ArrowUp", "cell 3"],
  ]) {
    await userEvent.keyboard(`{${key}}`);
    expect([key, focused()]).toEqual([key, cell]);
  }
  await userEvent.keyboard(" ");
  expect(pressed).toHaveBeenCalledTimes(1);
});

test("a game's level goes up without a network, and is the back-end's with what waits here", async () => {
  const told = { level: 2, best: 7, plays: 3 };
  serveApi({ "GET /kid/activity-level/arc-a": told, "POST /kid/learn-complete": {} });
  const waits: object[] = [];
  const hearing: ((reply: never) => void)[] = [];
  keepDeedsWith(
    async (path, body, later) => {
      if (/level/.test(path)) waits.push(body);
      if (/level/.test(path) && later) hearing.push(later);
      return null;
    },
    async () => waits as never[],
  );
  onTestFinished(() => keepDeedsWith((path, body) => apiRequest("POST", path, body)));
  function Game() {
    const { level, best, record } = useActivityLevel("arc-a");
    return (
      <button
        type="button"
        onClick={() => record(9, true)}
      >{`level ${level}, best ${best}`}</button>
    );
  }
  show(<Game />);
  await page.getByText("level 2, best 7").click();
  await page.getByText("level 3, best 9").click();
  await expect.element(page.getByText("level 4, best 9")).toBeVisible();
  expect(waits).toEqual(Array(2).fill({ score: 9, levelUp: true }));
  unmountAll();
  show(<Game />);
  await expect.element(page.getByText("level 4, best 9")).toBeVisible();
  hearing[1]!({ level: 6, best: 9, plays: 8 } as never);
  expect(gameLevel("arc-a").level).toBe(6);
});

test("points raise the end of a session only when some were given", async () => {
  const ended = vi.fn();
  const listen = (event: Event) => ended((event as CustomEvent).detail);
  window.addEventListener(SESSION_END_EVENT, listen);
  serveApi({ "POST /study/points": { awarded: 2, toNextReward: 40, nextRewardName: "Kite" } });
  expect(await awardPoints(2, "")).toBe(2);
  serveApi({ "POST /study/points": { awarded: 0 } });
  expect(await awardPoints(2, "Lab")).toBe(0);
  serveApi({});
  expect(await awardPoints(2, "Lab")).toBe(0);
  window.removeEventListener(SESSION_END_EVENT, listen);
  const detail = { points: 2, headline: "Nice work!", topic: null, toNext: 40, rewardName: "Kite" };
  expect(ended.mock.calls).toEqual([[detail]]);
});

test("today's data is shared for 15 seconds, and a failure is asked again at once", async () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  vi.setSystemTime(Date.now() + 60_000);
  serveApi({});
  await expect(getToday()).rejects.toThrow();
  const sent = serveApi({ "GET /kid/today": { streak: 4 } });
  for (const wait of [0, 10_000, 6_000]) {
    vi.setSystemTime(Date.now() + wait);
    expect(await getToday()).toEqual({ streak: 4 });
  }
  expect(sent).toHaveLength(2);
});

test("what a screen opens with is asked for ahead, once, and only while it is fresh", async () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  const sent = serveApi({ "GET /kid/wallet": { points: 5 } });
  function Points() {
    return <p>{useApiData<{ points: number }>("/kid/wallet").data?.points}</p>;
  }
  readAhead(["/kid/wallet"]);
  show(<Points />);
  await expect.element(page.getByText("5")).toBeVisible();
  expect(sent).toHaveLength(1);
  readAhead(["/kid/wallet"]);
  vi.setSystemTime(Date.now() + 11_000);
  show(<Points />);
  await expect.poll(() => sent.length).toBe(3);
});

test("the word that is being said is lit up, and words can be pressed", async () => {
  const utterances: SpeechSynthesisUtterance[] = [];
  vi.stubGlobal("speechSynthesis", {
    cancel: vi.fn(),
    speak: (utterance: SpeechSynthesisUtterance) => utterances.push(utterance),
  });
  const heard = vi.fn();
  function Story() {
    const { tokens, wordAt, playing, narrate } = useNarration();
    return (
      <>
        <button type="button" onClick={() => narrate("Hello  big world")}>
          {playing ? "Again" : "Read"}
        </button>
        <NarratedText tokens={tokens} wordAt={wordAt} text="" onWord={heard} />
      </>
    );
  }
  show(<Story />);
  await page.getByText("Read").click();
  await vi.waitFor(() => expect(utterances).toHaveLength(1));
  utterances[0]?.onboundary?.({ name: "word", charIndex: 7 } as SpeechSynthesisEvent);
  const big = page.getByRole("button", { name: 'Hear "big"' });
  await expect.element(big).toHaveStyle({ background: "#fde68a" });
  await big.click();
  expect(heard).toHaveBeenCalledWith(2, "big");
  expect(wordAtCharacter(narrationTokens("Hello  big"), 5)).toBe(-1);

  await page.getByText("Again").click();
  await vi.waitFor(() => expect(utterances).toHaveLength(2));
  utterances[1]?.onboundary?.({ name: "word", charIndex: 7 } as SpeechSynthesisEvent);
  // The first is cut off, and says so when the second has begun.
  utterances[0]?.onerror?.({} as SpeechSynthesisErrorEvent);
  await expect.element(big).toHaveStyle({ background: "#fde68a" });
  await expect.element(page.getByText("Again")).toBeVisible();
  utterances[1]?.onend?.({} as SpeechSynthesisEvent);
  await expect.element(page.getByText("Read")).toBeVisible();
});

test("what suits a child: tiers, reading bands, emoji and the names of squares", () => {
  const tiers = [
    [0, 1],
    [5, 1],
    [11, 1],
    [6, 5],
    [11, 9],
    [undefined, undefined],
  ] as const;
  expect(tiers.map(([year, level]) => gameTier(year, level))).toEqual([2, 4, 8, 6, 8, 2]);
  const items = ["ks1", "ks2l", "ks2u", "ks3", "ks4", undefined].map((band) => ({ band }));
  expect(filterByBand(items, 8, 4).map(({ band }) => band)).toEqual([
    "ks2l",
    "ks2u",
    "ks3",
    undefined,
  ]);
  expect([filterByBand(items, 8), filterByBand(items, 12, 1)]).toEqual([items, items]);
  const titles = ["The Brave Knight", "Caterpillar Cake", "Space Science", ""];
  expect(titles.map(topicEmoji)).toEqual(["🏰", "🍎", "🚀", "📖"]);
  expect([squareLabel(60, "K"), squareLabel(3, "q"), squareLabel(36, ".")]).toEqual([
    "e1 — White king",
    "d8 — black queen",
    "e4 — empty",
  ]);
});
