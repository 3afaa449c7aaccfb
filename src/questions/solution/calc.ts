/** A calculation taken apart at its last "=", so that its result can be shown last. */
export interface Calc {
  /** What is worked out; null when there is no "=". */
  left: string | null;
  result: string;
  /** The result as a number to count up to, when something was really worked out. */
  count: { to: number; decimals: number } | null;
}

const NUMBER = /^[-−]?\d{1,9}(?:\.(\d{1,4}))?$/;
const OPERATOR = /[+\-−×÷*/^√%]/;

export function calcParts(calc: string): Calc {
  const at = calc.lastIndexOf("=");
  const left = at < 0 ? null : calc.slice(0, at).trim();
  const result = calc.slice(at + 1).trim();
  const number = NUMBER.exec(result);
  const counts = number && left && OPERATOR.test(left);
  return {
    left,
    result,
    count: counts
      ? { to: Number(result.replace("−", "-")), decimals: number[1]?.length ?? 0 }
      : null,
  };
}

/** The number shown on the way up, `t` from 0 to 1: fast at first, then slowing down. */
export function countedUp({ to, decimals }: { to: number; decimals: number }, t: number): string {
  return (to * (1 - (1 - t) ** 3)).toFixed(decimals);
}
