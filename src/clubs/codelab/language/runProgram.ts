import type { Random } from "../../../core/random.ts";
import { CODE_BUILTINS } from "./builtins.ts";
import { CodeError, codeError } from "./codeError.ts";
import { Limits } from "./limits.ts";
import type { BlockNode, ExpressionNode, Operator, StatementNode, TurtleCommand } from "./nodes.ts";
import { OPERATORS } from "./operators.ts";
import { parseProgram } from "./parseProgram.ts";
import { tokenize } from "./tokenize.ts";
import { moveTurtle, type TurtleState, type TurtleStroke } from "./turtle.ts";
import { type CodeValue, isTruthy, partsOf, plainText, toNumber, toText } from "./values.ts";

export interface CodeScope {
  vars: Map<string, CodeValue>;
  parent: CodeScope | null;
}

export interface CodeFunction {
  params: string[];
  body: BlockNode;
}

/** What a program wants done later, when a key is pressed or the pane is clicked. */
interface CodeEvents {
  keys: Map<string, BlockNode>;
  click: BlockNode | null;
}

/** What a program's output reaches. */
export interface RunHost {
  print(text: string): void;
  draw(stroke: TurtleStroke): void;
  /** Forgets every stroke drawn so far. */
  clear(): void;
  /** A whole MIDI note number. */
  play(note: number): void;
}

export interface RunOptions {
  /** The size of the drawing pane. */
  w?: number;
  h?: number;
  maxSteps?: number;
  random?: Random;
}

type EventResult = { ok: true } | { ok: false; error: string };

/** What is left of a run, for the handlers that fire later. */
interface LiveRun {
  events: CodeEvents;
  /** The handlers go on moving it. */
  turtle: TurtleState;
  fireEvent(block: BlockNode): EventResult;
}

export type RunResult =
  | ({ ok: true; env: CodeScope; funcs: Map<string, CodeFunction> } & LiveRun)
  /** It could not be read; nothing ran. */
  | { ok: false; error: string; line: number | undefined; events?: undefined }
  | ({ ok: false; error: string; line: undefined } & LiveRun);

/** Set by "return": the blocks and loops around it end one after the other. */
interface Leaving {
  value: CodeValue;
}

/** A block takes about twice as much of the stack as an expression. */
const BLOCK_DEPTH = 2;

const inside = (parent: CodeScope | null): CodeScope => ({ vars: new Map(), parent });

class ProgramRun {
  readonly env = inside(null);
  readonly funcs = new Map<string, CodeFunction>();
  readonly events: CodeEvents = { keys: new Map(), click: null };
  readonly turtle: TurtleState;
  private readonly centre: { x: number; y: number };
  private readonly limits: Limits;
  private readonly random: Random;

  constructor(
    private readonly host: RunHost,
    { w = 300, h = 300, maxSteps = 200_000, random = Math.random }: RunOptions,
  ) {
    this.centre = { x: w / 2, y: h / 2 };
    this.turtle = { ...this.centre, angle: 0, pen: true, color: "#2563eb" };
    this.limits = new Limits(maxSteps);
    this.random = random;
  }

  /** Runs the program, or a handler of its events. Gives the error that ended it. */
  start(block: BlockNode, scope: CodeScope): CodeError | null {
    this.limits.startAgain();
    try {
      this.block(block, scope);
      return null;
    } catch (error) {
      if (error instanceof CodeError) return error;
      throw error;
    }
  }

  private block({ body }: BlockNode, scope: CodeScope): Leaving | undefined {
    let leaving: Leaving | undefined;
    this.limits.enter(BLOCK_DEPTH);
    for (let i = 0; i < body.length && !leaving; i++) {
      leaving = this.statement(body[i] as StatementNode, scope);
    }
    this.limits.leave(BLOCK_DEPTH);
    return leaving;
  }

  private pass(body: BlockNode, scope: CodeScope): Leaving | undefined {
    this.limits.step();
    return this.block(body, scope);
  }

  private statement(node: StatementNode, scope: CodeScope): Leaving | undefined {
    this.limits.step();
    switch (node.type) {
      case "set":
        this.store(node.name, this.value(node.value, scope), scope);
        return undefined;
      case "change": {
        const before = this.number(this.read(node.name, scope));
        this.store(node.name, before + this.numberOf(node.value, scope), scope);
        return undefined;
      }
      case "print":
        this.host.print(toText(this.value(node.value, scope), this.limits));
        return undefined;
      case "repeat": {
        const count = Math.floor(this.numberOf(node.count, scope));
        for (let i = 0; i < count; i++) {
          const leaving = this.pass(node.body, inside(scope));
          if (leaving) return leaving;
        }
        return undefined;
      }
      case "while":
        while (isTruthy(this.value(node.cond, scope))) {
          const leaving = this.pass(node.body, inside(scope));
          if (leaving) return leaving;
        }
        return undefined;
      case "for": {
        const list = this.value(node.list, scope);
        if (!Array.isArray(list)) throw codeError("'for ... in' needs a list");
        // By position: what the loop adds to its own list is visited too.
        for (let i = 0; i < list.length; i++) {
          const own = inside(scope);
          own.vars.set(node.name, list[i]);
          const leaving = this.pass(node.body, own);
          if (leaving) return leaving;
        }
        return undefined;
      }
      case "if": {
        const chosen = isTruthy(this.value(node.cond, scope)) ? node.then : node.alt;
        return chosen ? this.block(chosen, inside(scope)) : undefined;
      }
      case "define":
        this.funcs.set(node.name, { params: node.params, body: node.body });
        return undefined;
      case "return":
        return { value: node.value ? this.value(node.value, scope) : null };
      case "listadd": {
        const value = this.value(node.value, scope);
        const list = this.read(node.name, scope);
        if (!Array.isArray(list)) throw codeError(`"${node.name}" is not a list`);
        this.limits.keepItem(value, list.length);
        list.push(value);
        return undefined;
      }
      case "onkey":
        this.events.keys.set(node.key, node.body);
        return undefined;
      case "onclick":
        this.events.click = node.body;
        return undefined;
      case "turtle":
        this.obey(node.cmd, node.arg ? this.value(node.arg, scope) : undefined);
        return undefined;
      case "goto": {
        const x = this.numberOf(node.x, scope);
        const y = this.numberOf(node.y, scope);
        Object.assign(this.turtle, { x, y });
        return undefined;
      }
      case "call":
        this.call(node.name, node.args, scope);
        return undefined;
    }
  }

  private obey(command: TurtleCommand, value: CodeValue): void {
    const { turtle, host } = this;
    if (command === "color") turtle.color = plainText(value, this.limits);
    else if (command === "play") host.play(Math.round(this.number(value)));
    else if (command === "clearscreen") {
      host.clear();
      Object.assign(turtle, this.centre, { angle: 0 });
    } else {
      const stroke = moveTurtle(turtle, command, this.number(value));
      if (stroke) host.draw(stroke);
    }
  }

  private holderOf(name: string, scope: CodeScope): CodeScope | null {
    let holder: CodeScope | null = scope;
    while (holder && !holder.vars.has(name)) holder = holder.parent;
    return holder;
  }

  private read(name: string, scope: CodeScope): CodeValue {
    const holder = this.holderOf(name, scope);
    if (!holder) throw codeError(`I don't know what "${name}" is yet`);
    return holder.vars.get(name);
  }

  private store(name: string, value: CodeValue, scope: CodeScope): void {
    (this.holderOf(name, scope) ?? scope).vars.set(name, value);
  }

  private number(value: CodeValue): number {
    return toNumber(value, this.limits);
  }

  private numberOf(node: ExpressionNode, scope: CodeScope): number {
    return this.number(this.value(node, scope));
  }

  private value(node: ExpressionNode, scope: CodeScope): CodeValue {
    this.limits.spend(1);
    if (node.type === "num" || node.type === "str" || node.type === "bool") return node.v;
    if (node.type === "var") return this.read(node.name, scope);
    this.limits.enter();
    const value = this.workOut(node, scope);
    this.limits.leave();
    return value;
  }

  private workOut(
    node: Exclude<ExpressionNode, { type: "num" | "str" | "bool" | "var" }>,
    scope: CodeScope,
  ): CodeValue {
    switch (node.type) {
      case "list": {
        const items = this.values(node.items, scope);
        for (const [place, item] of items.entries()) this.limits.keepItem(item, place);
        return items;
      }
      case "callexpr": {
        this.limits.enter();
        const value = this.call(node.name, node.args, scope);
        this.limits.leave();
        return value;
      }
      case "index": {
        const whole = this.value(node.obj, scope);
        const place = Math.floor(this.numberOf(node.idx, scope));
        return partsOf(whole, this.limits)[place];
      }
      case "un":
        return node.op === "not"
          ? !isTruthy(this.value(node.e, scope))
          : -this.numberOf(node.e, scope);
      case "bin":
        return this.binary(node.op, node.l, node.r, scope);
    }
  }

  private binary(op: Operator, l: ExpressionNode, r: ExpressionNode, scope: CodeScope): CodeValue {
    const left = this.value(l, scope);
    if (op === "and") return isTruthy(left) && isTruthy(this.value(r, scope));
    if (op === "or") return isTruthy(left) || isTruthy(this.value(r, scope));
    const right = this.value(r, scope);
    return OPERATORS[op](left, right, this.limits);
  }

  /** In a plain loop: a function for each would double what deep calls take of the stack. */
  private values(nodes: ExpressionNode[], scope: CodeScope): CodeValue[] {
    const values: CodeValue[] = [];
    for (const node of nodes) values.push(this.value(node, scope));
    return values;
  }

  private call(name: string, args: ExpressionNode[], scope: CodeScope): CodeValue {
    const values = this.values(args, scope);
    const known = this.funcs.get(name);
    if (known) {
      // Without a parent: a function sees what it is given, and nothing of the program's.
      const own = inside(null);
      for (const [i, param] of known.params.entries()) own.vars.set(param, values[i]);
      return this.block(known.body, own)?.value ?? null;
    }
    const builtin = CODE_BUILTINS.get(name);
    if (!builtin) throw codeError(`I don't know a command called "${name}"`);
    return builtin(values, this.limits, this.random);
  }
}

/** Reads and runs a program. Never fails: an error of the program's is in the result. */
export function runProgram(source: string, host: RunHost, options: RunOptions = {}): RunResult {
  let program: BlockNode;
  try {
    program = parseProgram(tokenize(source));
  } catch (error) {
    if (!(error instanceof CodeError)) throw error;
    return { ok: false, error: error.message, line: error.line };
  }
  const run = new ProgramRun(host, options);
  const { env, funcs, events, turtle } = run;
  const live: LiveRun = {
    events,
    turtle,
    fireEvent(block) {
      const error = run.start(block, inside(env));
      return error ? { ok: false, error: error.message } : { ok: true };
    },
  };
  const error = run.start(program, env);
  if (error) return { ok: false, error: error.message, line: undefined, ...live };
  return { ok: true, env, funcs, ...live };
}
