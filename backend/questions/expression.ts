/** An expression as a child types it. */
interface Expression {
  /** The same for expressions that only differ in signs, blanks and the order of their parts. */
  form: string;
  /** What it is worth, for one value of each letter. */
  worth: number;
}

const TOKEN = /\s*(\d+(?:\.\d+)?|\.\d+|sin|cos|tan|log|ln|√|[a-zπθ]|[-+*/^()])/y;

/** Null where something else stands between the tokens. */
function tokensOf(text: string): string[] | null {
  const tokens: string[] = [];
  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < text.length) {
    const token = TOKEN.exec(text)?.[1];
    if (!token) return null;
    tokens.push(token);
  }
  return tokens;
}

const FUNCTIONS = new Map<string, (value: number) => number>([
  ["sin", Math.sin],
  ["cos", Math.cos],
  ["tan", Math.tan],
  ["log", Math.log10],
  ["ln", Math.log],
  ["√", Math.sqrt],
]);

const KNOWN = new Map([
  ["π", Math.PI],
  ["e", Math.E],
]);

const BEGINS_PART = /^[\d.a-zπθ√(]/;

/** Equal factors become a power: 2 × 3 × 3 is 2 × 3². A factor of 1 says nothing. */
function productForm(factors: string[]): string {
  const times = new Map<string, number>();
  for (const factor of factors) {
    if (factor !== "1") times.set(factor, (times.get(factor) ?? 0) + 1);
  }
  const parts = [...times].map(([factor, n]) => (n > 1 ? `${factor}^${n}` : factor));
  return parts.sort().join("*") || "1";
}

const turned = (form: string) => (form.startsWith("-") ? form.slice(1) : `-${form}`);

/**
 * Reads an expression in plain signs: "3x^2 - 2(x + 1)". Null for anything else. `letter` is what the
 * letters stand for, each in its own way.
 */
export function readExpression(text: string, letter: number): Expression | null {
  const tokens = tokensOf(text);
  if (!tokens) return null;
  let at = 0;

  const take = (token: string) => tokens[at] === token && ++at > 0;

  function part(): Expression {
    const token = tokens![at++] ?? "";
    if (token === "(") {
      const inside = sum();
      if (!take(")")) throw new SyntaxError("A bracket stays open");
      return inside;
    }
    const work = FUNCTIONS.get(token);
    if (work) {
      // "sin² x" is the square of "sin x".
      const raised = take("^") ? part() : null;
      // √3x is √3 times x, but sin 3x is the sine of it all.
      const inside = token === "√" ? power() : product(true);
      const form = `${token}[${inside.form}]`;
      const worth = work(inside.worth);
      return raised
        ? { form: `${form}^${raised.form}`, worth: worth ** raised.worth }
        : { form, worth };
    }
    if (/^[\d.]/.test(token)) return { form: token.replace(/^\./, "0."), worth: Number(token) };
    if (!/^[a-zπθ]$/.test(token)) throw new SyntaxError("Something is missing");
    const worth = KNOWN.get(token) ?? letter * (1 + (token.codePointAt(0)! % 29) / 7);
    return { form: token, worth };
  }

  function power(): Expression {
    const base = part();
    if (!take("^")) return base;
    const isBelow = take("-");
    const { form, worth } = part();
    return {
      form: `${base.form}^${isBelow ? turned(form) : form}`,
      worth: base.worth ** (isBelow ? -worth : worth),
    };
  }

  /** A product. That of a function ends at the first sign: "sin 2x × 3" is 3sin 2x. */
  function product(isInFunction = false): Expression {
    const factors: string[] = [];
    let worth = 1;
    let isLess = false;
    let isDivided = false;
    do {
      while (take("-")) isLess = !isLess;
      const factor = power();
      const isBelow = factor.form.startsWith("-");
      if (isBelow) isLess = !isLess;
      const form = isBelow ? turned(factor.form) : factor.form;
      factors.push(isDivided && form !== "1" ? `/${form}` : form);
      const size = isBelow ? -factor.worth : factor.worth;
      worth = isDivided ? worth / size : worth * size;
      isDivided = !isInFunction && take("/");
    } while (isDivided || (!isInFunction && take("*")) || BEGINS_PART.test(tokens![at] ?? ""));
    const form = productForm(factors);
    return isLess ? { form: turned(form), worth: -worth } : { form, worth };
  }

  function sum(): Expression {
    const terms: string[] = [];
    let worth = 0;
    do {
      const isLess = take("-") || (take("+") && take("-"));
      const term = product();
      terms.push(isLess ? turned(term.form) : term.form);
      worth += isLess ? -term.worth : term.worth;
    } while (tokens![at] === "+" || tokens![at] === "-");
    return { form: terms.length > 1 ? `(${terms.sort().join("+")})` : terms[0]!, worth };
  }

  try {
    const whole = sum();
    return at === tokens.length ? whole : null;
  } catch {
    return null;
  }
}
