import type { Procedure } from "./readLogo.ts";
import { colourOf } from "./turtle.ts";
import { Inputs, LogoError, type LogoList, textOf, type Value } from "./values.ts";
import type { Desk } from "./words.ts";

/** Work that can be stopped wherever it yields. */
export type Steps<Result> = Generator<void, Result>;

/** Why commands end before their last one: the word is done, or another one goes on in its place. */
export type Leaving = { output?: Value; next?: [Procedure, Inputs] } | undefined;

/** A program that is being run, as the words see it that run commands. */
export interface Runner {
  desk: Desk;
  /** The names that each word on its way knows; it also knows those of its callers. */
  scopes: Map<string, Value>[];
  /** How often the repeats on their way have begun. */
  counts: number[];
  block(list: LogoList): Steps<Leaving>;
  /** Works out what stands in a list, from one of its words on. */
  values(list: LogoList, from?: number): Steps<Value[]>;
}

interface Control {
  inputs: number;
  run(given: Inputs, runner: Runner): Steps<Leaving>;
}

export const scopeOf = ({ scopes }: Runner, name: string) =>
  scopes.findLast((scope) => scope.has(name));

const nameIn = (value: Value | undefined) => textOf(value ?? "").toLowerCase();

function* repeat(given: Inputs, { counts, block }: Runner): Steps<Leaving> {
  const [times, list] = [given.number(0), given.list(1)];
  const depth = counts.push(0);
  let leaving: Leaving;
  for (let n = 1; n <= times && !leaving; n++) {
    counts[depth - 1] = n;
    yield;
    leaving = yield* block(list);
  }
  counts.pop();
  return leaving;
}

function* asLongAs(given: Inputs, runner: Runner, wanted: boolean): Steps<Leaving> {
  const [condition, list] = [given.list(0), given.list(1)];
  for (;;) {
    yield;
    const answer = new Inputs("The condition", yield* runner.values(condition));
    if (answer.truth(0) !== wanted) return;
    const leaving = yield* runner.block(list);
    if (leaving) return leaving;
  }
}

function* count(given: Inputs, { scopes, block, values }: Runner): Steps<Leaving> {
  const [name] = given.list(0).items;
  const ends = new Inputs("for", yield* values(given.list(0), 1)).numbers();
  const [from = Number.NaN, to = Number.NaN, step = from <= to ? 1 : -1] = ends;
  if (!Number.isFinite(from + to + step) || step === 0)
    throw new LogoError("for needs a list like [n 1 10], and then the commands.");
  const scope = new Map<string, Value>();
  scopes.push(scope);
  let leaving: Leaving;
  for (let n = from; (step > 0 ? n <= to : n >= to) && !leaving; n += step) {
    scope.set(nameIn(name), n);
    yield;
    leaving = yield* block(given.list(1));
  }
  scopes.pop();
  return leaving;
}

function* filled(given: Inputs, { desk, block }: Runner): Steps<Leaving> {
  const colour = colourOf(textOf(given.value(0)));
  const { turtle } = desk;
  turtle.outline = [[turtle.x, turtle.y, "", 1]];
  const leaving = yield* block(given.list(1));
  turtle.fill(colour);
  return leaving;
}

/** A word that runs nothing itself. */
// biome-ignore lint/suspicious/noConfusingVoidType: most words give nothing back
const atOnce = (act: (given: Inputs, runner: Runner) => Leaving | void): Control["run"] =>
  function* (given, runner) {
    yield;
    return act(given, runner) ?? undefined;
  };

const ROWS: Record<string, [inputs: number, run: Control["run"]]> = {
  repeat: [2, repeat],
  for: [2, count],
  filled: [2, filled],
  while: [2, (given, runner) => asLongAs(given, runner, true)],
  until: [2, (given, runner) => asLongAs(given, runner, false)],
  run: [1, (given, { block }) => block(given.list(0))],
  ifelse: [3, (given, { block }) => block(given.list(given.truth(0) ? 1 : 2))],
  forever: [
    1,
    function* (given, { block }) {
      for (;;) {
        yield;
        const leaving = yield* block(given.list(0));
        if (leaving) return leaving;
      }
    },
  ],
  if: [
    2,
    function* (given, { block }) {
      const isTrue = given.truth(0);
      // A second list says what to do otherwise.
      if (isTrue || given.all.length > 2) return yield* block(given.list(isTrue ? 1 : 2));
    },
  ],
  make: [
    2,
    atOnce((given, runner) => {
      const name = nameIn(given.value(0));
      (scopeOf(runner, name) ?? runner.scopes[0])?.set(name, given.value(1));
    }),
  ],
  local: [
    1,
    atOnce((given, { scopes }) => {
      scopes.at(-1)?.set(nameIn(given.value(0)), "");
    }),
  ],
  localmake: [
    2,
    atOnce((given, { scopes }) => {
      scopes.at(-1)?.set(nameIn(given.value(0)), given.value(1));
    }),
  ],
  stop: [0, atOnce(() => ({}))],
  output: [1, atOnce((given) => ({ output: given.value(0) }))],
};

/** Words that run commands of others, or end them. */
export const CONTROLS: ReadonlyMap<string, Control> = new Map(
  Object.entries({ ...ROWS, op: ROWS.output }).map(([name, row]) => {
    const [inputs, run] = row as [number, Control["run"]];
    return [name, { inputs, run }];
  }),
);
