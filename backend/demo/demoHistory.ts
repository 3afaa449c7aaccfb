import { clamp } from "../../src/core/numbers.ts";
import { randInt, seededRandom, shuffled } from "../../src/core/random.ts";
import type { RegionId } from "../../src/core/region.ts";
import { fnv1a } from "../../src/core/text.ts";
import type { DailyQuest, QuestChest, SavingsGoal } from "../../src/shell/rewards/types.ts";
import { DEMO_STORIES, type Story } from "../content/demoStories.ts";
import { Refusal } from "../core/http.ts";
import { type Call, makeRouter } from "../core/router.ts";
import type { Child, Store } from "../core/store.ts";
import { DAY_MS, dayOf, daysBefore, timeOn } from "../learner/days.ts";
import { openWork } from "../learner/homework.ts";
import { recordAnswer, standing } from "../learner/learning.ts";
import { recommend } from "../learner/recommend.ts";
import { needSkill, skillsOf } from "../questions/bank.ts";
import { addGift, claimGift } from "../rewards/gifts.ts";
import { earn } from "../rewards/points.ts";
import { activitiesRoutes } from "../routes/activities.ts";
import { profileRoutes } from "../routes/profile.ts";
import { progressRoutes } from "../routes/progress.ts";
import { questsRoutes } from "../routes/quests.ts";
import { reportsRoutes } from "../routes/reports.ts";
import { rewardsRoutes } from "../routes/rewards.ts";
import { todayRoutes } from "../routes/today.ts";
import { walletRoutes } from "../routes/wallet.ts";

const findRoute = makeRouter([
  ...activitiesRoutes,
  ...profileRoutes,
  ...progressRoutes,
  ...questsRoutes,
  ...reportsRoutes,
  ...rewardsRoutes,
  ...todayRoutes,
  ...walletRoutes,
]);

/** A demo child at a time in the past. */
interface Past extends Pick<Call, "store" | "region" | "child" | "random" | "now"> {
  story: Story;
}

/** Does what the app would have sent then; null when the child has too few points, or had it already. */
function send<T>(past: Past, method: string, path: string, body: object = {}): T | null {
  const { route, params } = findRoute(method, path)!;
  try {
    const query = new URLSearchParams();
    return (route.answer({ ...past, doneAt: past.now, params, body, query, headers: {} }) ??
      {}) as T;
  } catch (error) {
    if (error instanceof Refusal && [409, 422].includes(error.status)) return null;
    throw error;
  }
}

/** The set work that is due next. The last of it can always wait, so that some is there to see. */
const workToDo = ({ child, region, now }: Past) => openWork(child, region, now).slice(0, -1);

/** Set work first, then what the app advises, then something new. */
function skillsOfDay(past: Past): string[] {
  const { child, region, story, random, now } = past;
  const set = workToDo(past).flatMap(({ skillId, required }) =>
    skillId && required ? [skillId] : [],
  );
  const { focus, review, levelUp, stretch } = recommend(child, region, now);
  const advised = [levelUp[0], review[0], focus[0], stretch[0]];
  const ofYear = skillsOf(region).filter(({ year }) => year === child.yearGroup);
  const unmet = ofYear.filter(({ id }) => standing(child, id).answered === 0);
  const fresh = shuffled(unmet, random).map(({ id }) => id);
  const known = shuffled(advised, random).flatMap((skill) => skill?.skillId ?? []);
  const wanted = [
    ...set.slice(0, 1),
    ...known.slice(0, 1),
    ...fresh.slice(0, random() < 0.4 ? 1 : 0),
    ...known,
    ...fresh,
  ];
  return [...new Set(wanted)].slice(0, story.skillsADay);
}

/** Every child finds some skills harder than others, and every question teaches them a little. */
function chanceOf({ child, story }: Past, skillId: string): number {
  const { answered, level } = standing(child, skillId);
  const hardship = (fnv1a(`${child.id} ${skillId}`) % 10) ** 2 / 200;
  return clamp(story.knows - hardship - 0.06 * level + 0.004 * answered, 0.3, 0.96);
}

/** Answers questions on a skill. Returns when the child was through. */
function practise(past: Past, skillId: string): number {
  const { child, story, random } = past;
  let { now } = past;
  for (let i = 0; i < story.questionsEach; i++) {
    now += randInt(15, 50, random) * 1000;
    const { level } = standing(child, skillId);
    const correct = random() < chanceOf(past, skillId);
    const { justMastered } = recordAnswer(child, { skillId, correct, level, now });
    if (correct) earn(child, 1 + level, "Practice", now);
    if (justMastered) earn(child, 10, "A skill mastered", now);
  }
  return now;
}

function learn(past: Past, skills: string[]): void {
  const began = past.now;
  for (const skillId of skills) past.now = practise(past, skillId);
  const seconds = Math.round((past.now - began) / 1000);
  send(past, "POST", "/kid/heartbeat", { surface: "practice", seconds });
}

/** Collects what the day's learning has brought. */
function collect(past: Past): void {
  for (const { id, complete } of send<DailyQuest[]>(past, "GET", "/kid/quests") ?? []) {
    if (complete) send(past, "POST", `/kid/quests/${id}/claim`);
  }
  if (send<QuestChest>(past, "GET", "/kid/quest-chest")?.available) {
    send(past, "POST", "/kid/quest-chest/claim");
  }
  send(past, "POST", "/kid/challenge/claim");
  send(past, "GET", "/kid/coop");
}

function liveDay(past: Past, daysAgo: number, wishes: Story["wishes"]): void {
  const { story, random } = past;
  send(past, "GET", "/kid/wallet");
  send(past, "POST", "/kid/daily-bonus");
  send(past, "POST", "/kid/pet/feed");
  const skills = skillsOfDay(past);
  if (daysAgo % 4 === 0) {
    const { topic } = needSkill(skills[0]!);
    send(past, "POST", "/kid/video-play", { ref: topic.id, videoId: topic.id });
  }
  learn(past, skills);
  collect(past);

  if (daysAgo % 3 === 0) {
    const activity = story.activities[(daysAgo / 3) % story.activities.length]!;
    send(past, "POST", "/kid/activity", activity);
    const goals = send<SavingsGoal[]>(past, "GET", "/kid/goals") ?? [];
    send(past, "POST", `/kid/goals/${goals[0]?.id}/contribute`, { points: 40 });
  }
  if (daysAgo % 3 === 1) {
    const [wish] = wishes;
    if (wish && send(past, "POST", ...wish)) wishes.shift();
  }
  const [due] = workToDo(past).filter(({ canComplete }) => canComplete);
  if (due && random() < 0.6) send(past, "POST", `/kid/homework/${due.id}/done`);
}

/** What a child sets up on their first day. */
function join(past: Past): void {
  const { store, region, child, now, story } = past;
  const { interests, inLeague, savesFor } = story;
  // Allowance comes on the same weekday ever after: the next one is there when somebody signs in.
  send(past, "GET", "/kid/wallet");
  send(past, "PUT", "/kid/interests", { interests });
  send(past, "PUT", "/kid/league/opt-in", { optIn: inLeague });
  send(past, "POST", "/kid/goals", savesFor);
  claimGift(store, region, addGift(store, region, child, 50), now);
}

/**
 * Gives the children of the demo family the weeks that their stories tell, by living them day after
 * day under the rules that hold for everybody. The last whole day is yesterday.
 */
export function liveDemoHistory(
  store: Store,
  region: RegionId,
  children: Child[],
  now: number,
): void {
  const lives = children.flatMap((child) => {
    const story = DEMO_STORIES.get(child.name);
    const random = seededRandom(fnv1a(child.id));
    return story ? [{ store, region, child, story, random, wishes: [...story.wishes] }] : [];
  });
  const longest = Math.max(0, ...lives.map(({ story }) => story.weeks * 7));
  for (let daysAgo = longest; daysAgo > 0; daysAgo--) {
    for (const { wishes, ...life } of lives) {
      const { weeks, hour, daysOff } = life.story;
      if (daysAgo === weeks * 7) join({ ...life, now: now - daysAgo * DAY_MS });
      if (daysAgo > weeks * 7 || daysOff.includes(daysAgo)) continue;
      const day = daysBefore(dayOf(life.child, now), daysAgo);
      const began = timeOn(life.child, day, hour) + randInt(0, 30, life.random) * 60_000;
      liveDay({ ...life, now: began }, daysAgo, wishes);
    }
  }
  for (const life of lives) {
    const past = { ...life, now: now - 15 * 60_000 };
    const isToday = dayOf(life.child, past.now) === dayOf(life.child, now);
    if (life.story.hasBegunToday && isToday) learn(past, skillsOfDay(past).slice(0, 1));
  }
}
