import { clamp, percentOf } from "../../src/core/numbers.ts";
import { randInt, seededRandom, shuffled } from "../../src/core/random.ts";
import type { RegionId } from "../../src/core/region.ts";
import { fnv1a } from "../../src/core/text.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import type { LeagueStatus } from "../../src/shell/progress/types.ts";
import { OTHER_LEARNERS, TIERS } from "../content/league.ts";
import { type Child, childRecords } from "../core/store.ts";
import { dayOf, daysBefore, hourOf } from "../learner/days.ts";
import { deedsSince } from "../learner/deeds.ts";

export const membership = childRecords("league", () => ({ optedIn: false }));

/** The youngest pull together: nobody of their age is ranked. */
const isTeam = ({ yearGroup }: Child) => yearGroup <= 2;

const OTHERS = 8;
const WEEK_DAYS = 7;
/** What every member of a team should earn in a week. */
const TEAM_GOAL_EACH = 100;

/** The same others every week, none with the child's own name. */
function othersOf({ id, name }: Child): string[] {
  const names = OTHER_LEARNERS.filter((other) => other !== name);
  return shuffled(names, seededRandom(fnv1a(id))).slice(0, OTHERS);
}

/** Another learner's points of the last seven days; those of today grow with the day. */
function pointsOfOther(name: string, isYoung: boolean, today: string, hour: number): number {
  const most = (isYoung ? 12 : 50) + (fnv1a(name) % (isYoung ? 12 : 120));
  let points = 0;
  for (let daysAgo = 0; daysAgo < WEEK_DAYS; daysAgo++) {
    const random = seededRandom(fnv1a(`${daysBefore(today, daysAgo)} ${name}`));
    const ofDay = random() < 0.2 ? 0 : randInt(Math.floor(most / 3), most, random);
    points += daysAgo > 0 ? ofDay : Math.floor(ofDay * clamp((hour - 7) / 12, 0, 1));
  }
  return points;
}

/** How the child's last seven days stand beside those of others, once the child has joined. */
export function leagueOf(child: Child, region: RegionId, now: number): LeagueStatus {
  const { optedIn } = membership(child);
  const mode = isTeam(child) ? "cooperative" : "competitive";
  if (!optedIn) return { optedIn, mode };

  const today = dayOf(child, now);
  const hour = hourOf(child, now);
  const { points } = deedsSince(child, daysBefore(today, WEEK_DAYS - 1));
  const rows = [
    { name: child.name.split(" ")[0] as string, weekPoints: points, you: true },
    ...othersOf(child).map((name) => {
      return {
        name: inWordsOf(region, name),
        weekPoints: pointsOfOther(name, isTeam(child), today, hour),
        you: false,
      };
    }),
  ];
  if (isTeam(child)) {
    const teamPoints = rows.reduce((sum, { weekPoints }) => sum + weekPoints, 0);
    const teamGoal = rows.length * TEAM_GOAL_EACH;
    const pct = percentOf(teamPoints, teamGoal);
    return { optedIn, mode, teamPoints, teamGoal, pct, members: rows.length };
  }
  const reached = TIERS.findLastIndex(({ min }) => points >= min);
  const [tier, next] = [TIERS[reached]!, TIERS[reached + 1]];
  return {
    optedIn,
    mode,
    tiers: TIERS,
    yourTier: { icon: tier.icon, name: tier.name, points },
    ...(next && { nextTier: { icon: next.icon, name: next.name, toGo: next.min - points } }),
    table: rows
      .sort((a, b) => b.weekPoints - a.weekPoints)
      .map((row, i) => ({ rank: i + 1, ...row })),
  };
}
