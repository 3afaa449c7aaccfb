import { randomUUID } from "node:crypto";
import type { SavingsGoal } from "../../src/shell/rewards/types.ts";
import { conflict, notFound } from "../core/http.ts";
import { type Child, childRecords } from "../core/store.ts";
import { spend } from "./points.ts";

export const goalsOf = childRecords("goals", (): SavingsGoal[] => []);

const MOST_GOALS = 50;

/** Words in a goal's title → its picture. */
const PICTURES: [words: RegExp, emoji: string][] = [
  [/\b(bike|bicycle|scooter)/i, "🚲"],
  [/\b(game|console|controller)/i, "🎮"],
  [/\b(book|comic)/i, "📚"],
  [/\b(ball|football|goal ?net)/i, "⚽"],
  [/\b(teddy|toy|doll|brick)/i, "🧸"],
  [/\b(phone|tablet|laptop|computer)/i, "💻"],
  [/\b(guitar|piano|drum|music|headphone)/i, "🎸"],
  [/\b(paint|pens?|pencils?|art|craft)\b/i, "🎨"],
  [/\b(shoe|trainer|boot|dress|jacket)/i, "👟"],
  [/\b(trip|holiday|beach|zoo|park)/i, "🎡"],
  [/\b(dog|puppy|cat|kitten|rabbit|hamster|pet)\b/i, "🐾"],
  [/\b(present|gift|birthday)/i, "🎁"],
];

export function addGoal(child: Child, title: string, target: number): void {
  const goals = goalsOf(child);
  if (goals.length >= MOST_GOALS)
    throw conflict("That is a lot of goals! Reach some of them first.");
  const emoji = PICTURES.find(([words]) => words.test(title))?.[1] ?? "🎯";
  goals.push({ id: randomUUID(), emoji, title, saved: 0, target, achieved_at: null });
}

/** Puts points into a goal, never more than it still needs. */
export function contribute(child: Child, id: string, points: number, now: number): string {
  const goal = goalsOf(child).find((candidate) => candidate.id === id);
  if (!goal) throw notFound("This goal");
  const amount = Math.min(points, goal.target - goal.saved);
  if (amount === 0) throw conflict("You have reached this goal already");
  spend(child, amount, goal.title, now);
  goal.saved += amount;
  if (goal.saved < goal.target) return `+${amount}⭐ for ${goal.title}`;
  goal.achieved_at = new Date(now).toISOString();
  return `🎉 You did it! ${goal.title} is all saved up.`;
}
