/** The arithmetic of a word problem, as it can be drawn. */
export type ProblemModel =
  /** x and y join; `sym` is a currency sign or empty. */
  | { kind: "add"; x: number; y: number; sym: string }
  /** y is taken from x. */
  | { kind: "sub"; x: number; y: number; sym: string }
  | { kind: "compare"; big: number; small: number }
  /** x parts to y parts; one part is worth `unit`. */
  | { kind: "ratio"; x: number; y: number; unit: number }
  /** v lies between the steps lo and hi. */
  | { kind: "roundline"; v: number; lo: number; hi: number }
  | { kind: "array"; r: number; c: number }
  | { kind: "divide"; total: number; groups: number }
  /** n/d of a number; without one the fraction itself is the answer. */
  | { kind: "fraction"; n: number; d: number; of: number | null }
  | { kind: "percent"; pct: number; of: number };

export type ProblemPicture = ProblemModel & {
  /** The answer's value; null when it is written as a percentage. */
  a: number | null;
  /** The answer as it is written. */
  aText: string;
};

/** What the drawing of one kind of picture gets. */
export interface DrawingProps<Kind extends ProblemModel["kind"]> {
  picture: Extract<ProblemPicture, { kind: Kind }>;
  /** "?" until it is revealed. */
  result: string;
  revealed: boolean;
}
