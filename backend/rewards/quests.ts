import { pick, randInt, seededRandom } from "../../src/core/random.ts";
import { fnv1a } from "../../src/core/text.ts";
import type { DailyQuest, QuestChest } from "../../src/shell/rewards/types.ts";
import { CHALLENGES, FAMILY_CHALLENGES, QUESTS } from "../content/quests.ts";
import { conflict, notFound } from "../core/http.ts";
import { type Child, childRecords } from "../core/store.ts";
import { DAY_MS, dayOf } from "../learner/days.ts";
import { deedsSince, mondayOf } from "../learner/deeds.ts";
import { earn, purse, receiveEarned } from "./points.ts";
import { payInTime } from "./studyPoints.ts";

interface QuestLog {
  /** The day that `claimed` and `chestOpened` are about. */
  day: string;
  claimed: string[];
  chestOpened: boolean;
  /** One for every quest that was ever claimed. */
  stars: number;
}

export const questLog = childRecords(
  "quests",
  (): QuestLog => ({ day: "", claimed: [], chestOpened: false, stars: 0 }),
);

function logOfToday(child: Child, now: number): QuestLog {
  const log = questLog(child);
  const day = dayOf(child, now);
  if (log.day !== day) Object.assign(log, { day, claimed: [], chestOpened: false });
  return log;
}

/** Who had so many right answers marked here has learnt, whatever else their device may have made up. */
const PROOF: [number, number, number] = [4, 8, 12];

function isProven(child: Child, firstDay: string): boolean {
  return deedsSince(child, firstDay).proven >= targetFor(child, PROOF);
}

/** Pays for what was done since a day. Returns what was given; the rest may come on later days. */
function pay(child: Child, reward: number, reason: string, firstDay: string, now: number): number {
  if (isProven(child, firstDay)) return earn(child, reward, reason, now);
  return Math.min(reward, payInTime(child, reward, now));
}

function targetFor({ yearGroup }: Child, [young, middle, older]: [number, number, number]): number {
  if (yearGroup <= 2) return young;
  return yearGroup <= 6 ? middle : older;
}

export function questsOf(child: Child, now: number): DailyQuest[] {
  const { claimed } = logOfToday(child, now);
  const random = seededRandom(fnv1a(`${child.id} ${dayOf(child, now)}`));
  const deeds = deedsSince(child, dayOf(child, now));
  return QUESTS.map((row) => {
    const { id, emoji, label, count, targets, reward } = pick(row, random);
    const target = targetFor(child, targets);
    const progress = Math.min(deeds[count], target);
    const wasClaimed = claimed.includes(id);
    return {
      id,
      emoji,
      label: label(target),
      progress,
      target,
      reward,
      complete: wasClaimed || progress >= target,
      claimed: wasClaimed,
    };
  });
}

export function claimQuest(child: Child, id: string, now: number): string {
  const quest = questsOf(child, now).find((candidate) => candidate.id === id);
  if (!quest) throw notFound("This quest");
  if (quest.claimed) throw conflict("You have this reward already");
  if (!quest.complete) throw conflict("Nearly! This quest is not done yet");
  const log = logOfToday(child, now);
  log.claimed.push(id);
  log.stars += 1;
  const given = pay(child, quest.reward, "Quest", dayOf(child, now), now);
  if (given === 0) return `Well done! Your ${quest.reward}⭐ come tomorrow.`;
  const rest = quest.reward - given;
  return `+${given}⭐ for your quest!${rest > 0 ? ` ${rest} more come tomorrow.` : ""}`;
}

export function chestOf(child: Child, now: number): QuestChest {
  const { chestOpened } = logOfToday(child, now);
  const allDone = questsOf(child, now).every(({ complete }) => complete);
  return { available: allDone && !chestOpened, claimed: chestOpened };
}

/** Opens the day's chest. Returns the coins that were in it. */
export function openChest(child: Child, now: number, random: () => number): number {
  const { available, claimed } = chestOf(child, now);
  if (claimed) throw conflict("You have opened today's chest. There is a new one tomorrow!");
  if (!available) throw conflict("The chest opens when all of today's quests are done");
  const coins = randInt(5, 25, random);
  logOfToday(child, now).chestOpened = true;
  purse(child).coins += coins;
  return coins;
}

/** Weeks are kept as the time (UTC) at which their Monday begins. */
const weekOf = (monday: string) => Date.parse(monday);

/** The row whose turn it is in a week. */
const ofWeek = <T>(rows: T[], week: number): T =>
  rows[Math.floor(week / DAY_MS / 7) % rows.length] as T;

/** The week for which each was last paid. */
const paidWeeks = childRecords("weeklyRewards", () => ({ challenge: 0, family: 0 }));

export function challengeOf(child: Child, now: number) {
  const monday = mondayOf(dayOf(child, now));
  const week = weekOf(monday);
  const { emoji, title, detail, count, targets, reward } = ofWeek(CHALLENGES, week);
  const target = targetFor(child, targets);
  const progress = Math.min(deedsSince(child, monday)[count], target);
  const claimed = paidWeeks(child).challenge === week;
  const text = detail(target);
  return {
    emoji,
    title,
    detail: text,
    desc: text,
    reward,
    progress,
    target,
    claimed,
    complete: claimed || progress >= target,
  };
}

export function claimChallenge(child: Child, now: number): number {
  const { claimed, complete, reward } = challengeOf(child, now);
  if (claimed) throw conflict("You have this week's reward already");
  if (!complete) throw conflict("Keep going! The challenge is not done yet");
  const monday = mondayOf(dayOf(child, now));
  paidWeeks(child).challenge = weekOf(monday);
  return pay(child, reward, "Weekly challenge", monday, now);
}

const FAMILY_REWARD = 25;

/** What the family has done together this week. Once the goal is reached, everyone is paid. */
export function familyChallengeOf(family: Child[], now: number) {
  // They live in one house, so the clocks of one hold for all.
  const monday = mondayOf(dayOf(family[0] as Child, now));
  const week = weekOf(monday);
  const { emoji, title, count, each } = ofWeek(FAMILY_CHALLENGES, week);
  const target = each * family.length;
  const total = family.reduce((sum, member) => sum + deedsSince(member, monday)[count], 0);
  const complete = total >= target;
  for (const member of complete ? family : []) {
    const paid = paidWeeks(member);
    if (paid.family === week) continue;
    paid.family = week;
    if (isProven(member, monday)) receiveEarned(member, FAMILY_REWARD, "Family challenge", now);
    else payInTime(member, FAMILY_REWARD, now);
  }
  return {
    emoji,
    title,
    done: Math.min(total, target),
    target,
    rewardEach: FAMILY_REWARD,
    complete,
    paid: complete,
    active: true,
  };
}
