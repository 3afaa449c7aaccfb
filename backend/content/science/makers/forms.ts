import { pick, shuffled } from "../../../../src/core/random.ts";
import type {
  ExamTeach,
  QuestionRecord,
  TeachStep,
  VisualSpec,
} from "../../../../src/questions/types.ts";
import { choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Skill } from "../../types.ts";

/** One way of asking about a skill, with a new question each time. */
export type Form = ((random: Random) => MadeQuestion) & {
  /** How many different questions it can ask; missing when there are many. */
  variety?: number;
};

const MANY = 12;

/** A form with only so many different questions. */
export function limited(variety: number, ask: (random: Random) => MadeQuestion): Form {
  return Object.assign((random: Random) => ask(random), { variety });
}

/** A form that asks one question out of a list. */
export function oneOf<T>(list: readonly T[], ask: (one: T, random: Random) => MadeQuestion): Form {
  return limited(list.length, (random) => ask(pick(list, random), random));
}

/** In how many ways some of a list can be chosen. */
export function ways(some: number, of: number): number {
  return some === 0 ? 1 : (ways(some - 1, of - 1) * of) / some;
}

/** What a skill teaches: the same under each of its questions, however they are asked. */
export interface Idea {
  /** The first thing to think of. It helps with every question and tells no answer. */
  hint: string;
  rule: string;
  ruleId: string;
  concept: string;
  visual?: VisualSpec;
  exam?: ExamTeach;
}

/** What one question can bring along: its own hint or picture, and something to look at. */
export type Own = { hint?: string; visual?: VisualSpec } & Pick<
  QuestionRecord,
  "passage" | "diagram" | "figure"
>;

/** The same idea with a hint that fits one way of asking better. */
export function hinted(idea: Idea, hint: string): Idea {
  return { ...idea, hint };
}

/** Another rule of the same skill. Exam notes belong to one rule, so they stay behind. */
export function withRule(idea: Idea, rule: Partial<Idea> & Pick<Idea, "rule" | "ruleId">): Idea {
  const { exam, ...rest } = idea;
  return { ...rest, ...rule };
}

/** Forms with few questions come up less often, so that a child rarely meets one twice. */
export function byLevel(easy: Form[], medium: Form[], hard: Form[]): Skill["make"] {
  const forms: Record<Level, Form[]> = [easy, medium, hard].map((list) =>
    list.flatMap((form) => Array<Form>(Math.min(form.variety ?? MANY, MANY)).fill(form)),
  ) as [Form[], Form[], Form[]];
  return (level, random) => pick(forms[level], random)(random);
}

/** The hint, the teaching and the things to look at, ready to be spread into a question. */
export function explained(idea: Idea, steps: readonly (string | TeachStep)[], own: Own = {}) {
  const { hint: ideaHint, ...teach } = idea;
  const { hint = ideaHint, visual = idea.visual, ...shown } = own;
  return {
    ...shown,
    hint,
    ...taught({
      ...teach,
      ...(visual ? { visual } : {}),
      // The hint is no step: on paper every step earns a mark.
      steps: steps.map((step) => (typeof step === "string" ? { say: step } : step)),
    }),
  };
}

export function some<T>(list: readonly T[], count: number, random: Random): T[] {
  return shuffled(list, random).slice(0, count);
}

/** Text order, in which the answers of choose-all questions are stored. */
function joinedInTextOrder(texts: string[]): string {
  return [...texts].sort().join("|");
}

/** "an owl", "a fox". */
export function a(noun: string): string {
  return `${/^[aeiou]/i.test(noun) ? "an" : "a"} ${noun}`;
}

/** "a, b and c". */
export function listed(words: readonly string[]): string {
  return words.length > 1
    ? `${words.slice(0, -1).join(", ")} and ${words.at(-1)}`
    : (words[0] ?? "");
}

/* ---- Single questions, each with its own wrong answers ---- */

interface Fact extends Own {
  ask: string;
  answer: string;
  wrong: readonly Mistake[];
  why: string;
}

export function facts(idea: Idea, list: readonly Fact[]): Form {
  return oneOf(list, ({ ask, answer, wrong, why, ...own }, random) =>
    choice(ask, answer, shuffled(wrong, random), random, explained(idea, [why], own)),
  );
}

/** A claim brings its own hint where the one of the idea does not help with it. */
type Claim = readonly [says: string, isTrue: boolean, why: string, hint?: string];

export function trueOrFalse(idea: Idea, claims: readonly Claim[]): Form {
  return oneOf(claims, ([says, isTrue, why, hint]) => ({
    type: "binary",
    question: `True or false? ${says}`,
    options: ["True", "False"],
    answer: isTrue ? "True" : "False",
    feedback: { [isTrue ? "False" : "True"]: why },
    ...explained(idea, [why], hint ? { hint } : {}),
  }));
}

/* ---- Things that fall into kinds ---- */

export interface Kind {
  name: string;
  /** A sentence that is true of all its members. */
  tells: string;
  /** Each member with a sentence that says why it belongs here. */
  members: Readonly<Record<string, string>>;
}

interface Placed {
  item: string;
  kind: Kind;
  why: string;
}

function placed(kinds: readonly Kind[]): Placed[] {
  return kinds.flatMap((kind) =>
    Object.entries(kind.members).map(([item, why]) => ({ item, kind, why })),
  );
}

/** Put each thing into its kind; every kind shown gets at least one. */
export function sortThem(
  idea: Idea,
  kinds: readonly Kind[],
  asks: { ask: string; count: number; bins?: number },
): Form {
  return (random) => {
    const chosen = some(kinds, asks.bins ?? kinds.length, random);
    const bins = kinds.filter((kind) => chosen.includes(kind));
    const first = bins.map((kind) => pick(placed([kind]), random));
    const rest = placed(bins).filter(({ item }) => !first.some((one) => one.item === item));
    const things = shuffled([...first, ...some(rest, asks.count - first.length, random)], random);
    return {
      type: "categorize",
      question: asks.ask,
      payload: { items: things.map(({ item }) => item), bins: bins.map(({ name }) => name) },
      answer: things.map(({ item, kind }) => `${item}::${kind.name}`).join("|"),
      ...explained(
        idea,
        things.map(({ why }) => why),
      ),
    };
  };
}

/** Name the kind of one thing. */
export function whichKind(idea: Idea, kinds: readonly Kind[], ask: (item: string) => string): Form {
  return limited(placed(kinds).length, (random) => {
    const { item, kind, why } = pick(placed(kinds), random);
    const others = shuffled(
      kinds.filter((other) => other !== kind),
      random,
    );
    const question = choice(
      ask(item),
      kind.name,
      others.map((other) => [other.name, `${other.tells} ${why}`]),
      random,
      explained(idea, [why, kind.tells]),
    );
    return kinds.length === 2 ? { ...question, type: "binary" } : question;
  });
}

/** Find the one thing of a kind. */
export function whichOne(idea: Idea, kinds: readonly Kind[], ask: (kind: string) => string): Form {
  return limited(placed(kinds).length, (random) => {
    const kind = pick(kinds, random);
    const right = pick(placed([kind]), random);
    const others = shuffled(placed(kinds.filter((other) => other !== kind)), random);
    return choice(
      ask(kind.name),
      right.item,
      others.map(({ item, why }) => [item, why]),
      random,
      explained(idea, [kind.tells, right.why]),
    );
  });
}

/** Choose all things of a kind: two or three among five. */
export function allOfKind(idea: Idea, kinds: readonly Kind[], ask: (kind: string) => string): Form {
  return (random) => {
    const kind = pick(kinds, random);
    const right = some(placed([kind]), random() < 0.5 ? 2 : 3, random);
    const wrong = some(placed(kinds.filter((other) => other !== kind)), 5 - right.length, random);
    const all = shuffled([...right, ...wrong], random);
    return chooseAll(
      idea,
      ask(kind.name),
      right.map(({ item }) => item),
      all.map(({ item }) => item),
      [kind.tells, ...all.map(({ why }) => why)],
    );
  };
}

export function chooseAll(
  idea: Idea,
  question: string,
  right: string[],
  options: string[],
  steps: readonly string[],
  own: Own = {},
): MadeQuestion {
  return {
    type: "multi-select",
    question,
    payload: { options },
    answer: joinedInTextOrder(right),
    ...explained(idea, steps, own),
  };
}

/* ---- Things that each have their own job or meaning ---- */

export interface Pairs {
  pairs: Readonly<Record<string, string>>;
  /** The pair as a sentence: the worked step, and the feedback on a wrong choice. */
  says: (name: string, meaning: string) => string;
}

export function matchThem(idea: Idea, bank: Pairs, asks: { ask: string; count: number }): Form {
  return (random) => {
    const chosen = some(Object.entries(bank.pairs), asks.count, random);
    return {
      type: "matching",
      question: asks.ask,
      payload: {
        left: chosen.map(([name]) => name),
        right: shuffled(
          chosen.map(([, meaning]) => meaning),
          random,
        ),
      },
      answer: chosen.map(([name, meaning]) => `${name}::${meaning}`).join("|"),
      ...explained(
        idea,
        chosen.map(([name, meaning]) => bank.says(name, meaning)),
      ),
    };
  };
}

/** From the meaning to the name. */
export function whichName(idea: Idea, bank: Pairs, ask: (meaning: string) => string): Form {
  return limited(Object.keys(bank.pairs).length, (random) => {
    const [right, ...others] = shuffled(Object.entries(bank.pairs), random) as [string, string][];
    const [name, meaning] = right as [string, string];
    return choice(
      ask(meaning),
      name,
      others.map(([other, its]) => [other, bank.says(other, its)]),
      random,
      explained(idea, [bank.says(name, meaning)]),
    );
  });
}

/** From the name to the meaning. */
export function whichMeaning(idea: Idea, bank: Pairs, ask: (name: string) => string): Form {
  return limited(Object.keys(bank.pairs).length, (random) => {
    const [right, ...others] = shuffled(Object.entries(bank.pairs), random) as [string, string][];
    const [name, meaning] = right as [string, string];
    return choice(
      ask(name),
      meaning,
      others.map(([other, its]) => [its, bank.says(other, its)]),
      random,
      explained(idea, [bank.says(name, meaning)]),
    );
  });
}

/* ---- Things that come in an order ---- */

interface Sequence {
  ask: string;
  /** In the right order. */
  items: readonly string[];
  /** How many of them to show; all when missing. */
  count?: number;
  leftLabel?: string;
  rightLabel?: string;
  why: string;
  /** Where the hint of the idea does not help with it. */
  hint?: string;
}

export function inOrder(idea: Idea, sequences: readonly Sequence[]): Form {
  const variety = sequences.reduce(
    (sum, { items, count = items.length }) => sum + ways(count, items.length),
    0,
  );
  return limited(variety, (random) => {
    const {
      ask,
      items,
      count = items.length,
      leftLabel,
      rightLabel,
      why,
      hint,
    } = pick(sequences, random);
    const chosen = some(items, count, random);
    const right = items.filter((item) => chosen.includes(item));
    let shown = shuffled(right, random);
    // Left untouched, the question must not be right already.
    if (shown.join("|") === right.join("|")) shown = [...right.slice(1), right[0] as string];
    return {
      type: "drag-order",
      question: ask,
      payload: {
        items: shown,
        ...(leftLabel ? { leftLabel } : {}),
        ...(rightLabel ? { rightLabel } : {}),
      },
      answer: right.join("|"),
      ...explained(idea, [why, `The order is: ${right.join(" → ")}.`], hint ? { hint } : {}),
    };
  });
}

/* ---- Sentences with gaps ---- */

interface Gapped extends Own {
  /** The words to find stand in square brackets. */
  text: string;
  /** Words of the word bank that fit nowhere. */
  extra: readonly string[];
  why: string;
}

export function fillGaps(
  idea: Idea,
  sentences: readonly Gapped[],
  ask = "Choose a word for each gap.",
): Form {
  return oneOf(sentences, ({ text, extra, why, ...own }, random) => {
    const pieces = text.split(/[[\]]/);
    const parts = pieces.filter((_, i) => i % 2 === 0);
    const words = pieces.filter((_, i) => i % 2 === 1);
    return {
      type: "gap-match",
      question: ask,
      payload: {
        parts,
        blanks: words.length,
        choices: shuffled([...new Set([...words, ...extra])], random),
      },
      answer: words.join("|"),
      ...explained(idea, [why], own),
    };
  });
}
