import { type Random, randInt } from "../../src/core/random.ts";
import type { QuestionRecord } from "../../src/questions/types.ts";

export const MATCH_LENGTH = 6;

interface Answer {
  at: number;
  correct: boolean;
  points: number;
  /** The right answer: the same answer, sent again, gets the same reply. */
  answer: string;
}

interface Player {
  name: string;
  /** Null for a robot, whose answers are all there from the start, each with its time. */
  childId: string | null;
  answers: Answer[];
  /** What the child is asked now, and since when it is on their screen. */
  question?: QuestionRecord;
  shownAt?: number;
  /** When the child last asked for the match, and since when they have done so without a gap. */
  seenAt: number;
  hereSince: number;
  awarded: number;
}

export interface Match {
  players: [Player, Player];
  /** When it ended, and who won: a place among the players, or null for a draw. */
  over?: { winner: number | null };
}

/** Who does not ask for so long has left. */
export const GONE_MS = 15_000;

export function newPlayer(name: string, childId: string | null, now: number): Player {
  return { name, childId, answers: [], seenAt: now, hereSince: now, awarded: 0 };
}

/** A right answer is worth more the sooner it comes; nobody is asked to read in a rush. */
export function pointsFor(correct: boolean, ms: number): number {
  return correct ? 10 + Math.max(0, 5 - Math.floor(ms / 4000)) : 0;
}

const ROBOTS = ["Bolt", "Pixel", "Widget"];
const ROBOT_ACCURACY = 0.65;

/** A made-up player, who thinks about every question and gets some of them wrong. */
export function newRobot(now: number, random: Random): Player {
  const robot = newPlayer(`${ROBOTS[randInt(0, ROBOTS.length - 1, random)]} the robot`, null, now);
  let at = now;
  for (let i = 0; i < MATCH_LENGTH; i++) {
    const ms = randInt(5000, 12_000, random);
    at += ms;
    const correct = random() < ROBOT_ACCURACY;
    robot.answers.push({ at, correct, points: pointsFor(correct, ms), answer: "" });
  }
  return robot;
}

const HURRY_MS = 800;

/** Nobody waits for a machine: what a robot has not answered yet comes one right after the other. */
export function hurry(robot: Player, now: number): void {
  const left = robot.answers.filter(({ at }) => at > now);
  for (const [i, answer] of left.entries()) answer.at = now + (i + 1) * HURRY_MS;
}

interface Tally {
  idx: number;
  score: number;
  correct: number;
}

/** How far a player has come by now. */
export function tallyOf({ answers }: Player, now: number): Tally {
  const given = answers.filter(({ at }) => at <= now);
  return {
    idx: given.length,
    score: given.reduce((sum, { points }) => sum + points, 0),
    correct: given.filter(({ correct }) => correct).length,
  };
}

/** Notes that a child is there. */
export function see(player: Player, now: number): void {
  if (now - player.seenAt > GONE_MS) player.hereSince = now;
  player.seenAt = now;
}

const isDone = (player: Player, now: number) => tallyOf(player, now).idx >= MATCH_LENGTH;

/**
 * Ends a match when both players have answered all, or when one has left it to the other. Somebody who
 * comes back to a match that both had left does not win by being first.
 */
export function endMatch(match: Match, stays: number, now: number): void {
  if (match.over) return;
  const { players } = match;
  const me = players[stays]!;
  const other = players[1 - stays]!;
  if (isDone(me, now) && isDone(other, now)) {
    const [a, b] = players.map((player) => tallyOf(player, now).score) as [number, number];
    match.over = { winner: a === b ? null : a > b ? 0 : 1 };
  } else if (
    other.childId !== null &&
    !isDone(other, now) &&
    now - Math.max(other.seenAt, me.hereSince) > GONE_MS
  ) {
    match.over = { winner: stays };
  }
}
