import { cachedGet, getCatalog } from "../../core/cachedReads.ts";
import { clearOnChildChange, readKid } from "../../core/session.ts";
import { type HonedSkill, reportServed } from "../feed/honeQuestion.ts";
import { emptyStock, fillStock, type QuestionStock } from "../feed/questionStock.ts";
import type { ContentSource } from "../kit/types.ts";
import type { QuestionBank } from "./banks.ts";
import { skillKeywords, skillsAbout } from "./skillKeywords.ts";

interface BankSkill extends HonedSkill {
  /** The child is advised to work on it. */
  hot: boolean;
}

/** What the back-end serves for one bank. All games that ask out of the bank share it. */
interface BankFeedState extends QuestionStock {
  /** Null until it is loaded. */
  pool: BankSkill[] | null;
  /** There is nothing to be served. */
  dead: boolean;
}

const MOST_SKILLS = 8;
/** How many years back the questions go: further only where there are none. */
const YEARS_BACK = [2, 4];
const REFILL_BELOW = 3;

const states = new Map<string, BankFeedState>();
clearOnChildChange(() => states.clear());

export function feedStateFor({ id }: Pick<QuestionBank, "id">): BankFeedState {
  const known = states.get(id);
  if (known) return known;
  const state = { ...emptyStock(), pool: null, dead: false };
  states.set(id, state);
  return state;
}

const ADVICE = ["focus", "review", "levelUp", "stretch"] as const;
type Recommendations = Partial<Record<(typeof ADVICE)[number], { skillId: string }[]>>;

const cachedRecommendations = () =>
  cachedGet<Recommendations>("/kid/recommendations", Number.POSITIVE_INFINITY).catch(() => null);

/** Skills of the curriculum that the bank is about, those first that the child should work on. */
export async function findBankSkills({ id }: Pick<QuestionBank, "id">): Promise<BankSkill[]> {
  const sought = skillKeywords.get(id);
  if (!sought) return [];
  const [{ subjects }, advice] = await Promise.all([getCatalog(), cachedRecommendations()]);
  const advised = new Set(ADVICE.flatMap((list) => advice?.[list] ?? []).map((one) => one.skillId));
  const yearGroup = readKid()?.yearGroup;
  const found = subjects
    .filter(({ subject }) => subject.toLowerCase() === sought.subject)
    .flatMap(({ subject, strands }) =>
      skillsAbout(sought, strands).map((skill) => ({
        ...skill,
        subject,
        hot: advised.has(skill.id),
      })),
    );
  const within = (first: number, last: number) =>
    found.filter(({ hot, year }) => hot || (first <= year && year <= last));
  // "Powers" would else bring a ten-year-old to calculus, and "adding" to three balls and two balls.
  // The bank's own hardest questions are better than what was learnt long ago.
  const fitting =
    yearGroup === undefined
      ? found
      : (YEARS_BACK.map((back) => within(yearGroup - back, yearGroup)).find(
          ({ length }) => length > 0,
        ) ?? []);
  const hotFirst = fitting.sort((a, b) => Number(b.hot) - Number(a.hot));
  return hotFirst.slice(0, MOST_SKILLS).map(({ id, subject, hot }) => ({ id, subject, hot }));
}

/** Buffers questions for the games to come. Never fails. */
export async function fillServerQuestions(
  bank: Pick<QuestionBank, "id">,
  state: BankFeedState,
  tries = 3,
): Promise<void> {
  if (state.dead || state.busy) return;
  state.busy = true;
  try {
    state.pool ??= await findBankSkills(bank);
    await fillStock(state, state.pool, tries);
    state.dead = state.pool.length === 0;
  } catch {
    // Without the curriculum nothing is known yet: the next game tries again.
  } finally {
    state.busy = false;
  }
}

/** The bank, with questions of the child's own skills before its own ones. */
export function withServerQuestions(bank: QuestionBank): ContentSource & QuestionBank {
  if (!skillKeywords.has(bank.id)) return bank;
  // Looked up each time: with another child there is another one.
  const state = () => feedStateFor(bank);
  const fill = () => void fillServerQuestions(bank, state());
  return {
    ...bank,
    adaptive: true,
    live() {
      const { buf, pool, dead } = state();
      return buf.length > 0 || (!dead && !!pool?.length);
    },
    prime: fill,
    gen(tier) {
      const { buf } = state();
      const question = buf.shift();
      if (buf.length < REFILL_BELOW) fill();
      return question ?? bank.gen(tier);
    },
    report: reportServed,
  };
}
