/** The commands that move the turtle, change its pen or play a note. */
export type TurtleCommand =
  | "forward"
  | "back"
  | "turn"
  | "right"
  | "left"
  | "circle"
  | "play"
  | "color"
  | "penup"
  | "pendown"
  | "clearscreen";

/** Loosest first; those of one row are worked out from left to right. */
export const OPERATOR_ROWS = [
  ["or"],
  ["and"],
  ["==", "!="],
  ["<", ">", "<=", ">="],
  ["+", "-"],
  ["*", "/", "%"],
] as const;

export type Operator = (typeof OPERATOR_ROWS)[number][number];

/** A program that has been read: a tree that is run by walking it. */
export interface BlockNode {
  type: "block";
  body: StatementNode[];
}

export type StatementNode =
  | { type: "set" | "change" | "listadd"; name: string; value: ExpressionNode }
  | { type: "print"; value: ExpressionNode }
  | { type: "repeat"; count: ExpressionNode; body: BlockNode }
  | { type: "while"; cond: ExpressionNode; body: BlockNode }
  | { type: "for"; name: string; list: ExpressionNode; body: BlockNode }
  | { type: "if"; cond: ExpressionNode; then: BlockNode; alt: BlockNode | null }
  | { type: "define"; name: string; params: string[]; body: BlockNode }
  | { type: "return"; value: ExpressionNode | null }
  | { type: "onkey"; key: string; body: BlockNode }
  | { type: "onclick"; body: BlockNode }
  | { type: "turtle"; cmd: TurtleCommand; arg: ExpressionNode | null }
  | { type: "goto"; x: ExpressionNode; y: ExpressionNode }
  | { type: "call"; name: string; args: ExpressionNode[] };

export type ExpressionNode =
  | { type: "num"; v: number }
  | { type: "str"; v: string }
  | { type: "bool"; v: boolean }
  | { type: "list"; items: ExpressionNode[] }
  | { type: "var"; name: string }
  | { type: "callexpr"; name: string; args: ExpressionNode[] }
  | { type: "index"; obj: ExpressionNode; idx: ExpressionNode }
  | { type: "un"; op: "not" | "-"; e: ExpressionNode }
  | { type: "bin"; op: Operator; l: ExpressionNode; r: ExpressionNode };
