import { type RegionId, regionLocale } from "../../src/core/region.ts";

/** What children pay with. Amounts are counted in the smallest coins that shops still give out. */
export interface Money {
  sign: "£" | "$" | "₹";
  /** What stands beside an amount in the smallest coins. */
  mark: "p" | "¢" | "₹";
  /** So many of the smallest make one of what prices are written in. */
  each: 1 | 100;
  /** What prices are written in: "pound", "pounds". */
  one: string;
  many: string;
  /** From the smallest to the greatest. */
  coins: readonly number[];
  /** What the coins are called, where each has a name. */
  coinNames?: ReadonlyMap<number, string>;
  /** What a child hands over in a shop, from the smallest to the greatest. */
  payments: readonly (readonly [amount: number, kind: "coin" | "note" | "bill"])[];
  /** The next round amount, to which change is counted up: a whole pound, ten rupees. */
  round: readonly [amount: number, name: string];
  /** So many times the number costs what one pound buys. */
  dear: number;
  /** An amount as a shop writes it: "45p", "£3", "£3.05". */
  show: (amount: number) => string;
  /** How else a child may write it. */
  also: (amount: number) => string[];
  /** The same for an amount in pounds, dollars or rupees. */
  price: (amount: number) => string;
}

/** What differs from place to place in questions that are the same everywhere. */
export interface Home {
  region: RegionId;
  money: Money;
  /** What a school ruler shows. */
  rulers: readonly ("cm" | "in")[];
}

function writer(region: RegionId, sign: string): (amount: number) => string {
  const locale = regionLocale(region);
  const whole = new Intl.NumberFormat(locale);
  const exact = new Intl.NumberFormat(locale, {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  });
  return (amount) => sign + (Number.isInteger(amount) ? whole : exact).format(amount);
}

type Names = Pick<Money, "sign" | "mark" | "one" | "many" | "coins" | "coinNames" | "payments">;

/** Money of which a hundred small coins make a big one. */
function inHundredths(region: RegionId, names: Names, smallNames: string[]): Money {
  const { sign, mark, one } = names;
  const write = writer(region, sign);
  return {
    ...names,
    each: 100,
    round: [100, `whole ${one}`],
    dear: 1,
    price: write,
    show: (amount) => (Math.abs(amount) < 100 ? `${amount}${mark}` : write(amount / 100)),
    also: (amount) => {
      const exact = (amount / 100).toFixed(2);
      const plain = String(amount < 100 ? amount : amount / 100);
      return [sign + exact, exact, plain, ...smallNames.map((name) => amount + name)];
    },
  };
}

const POUNDS: Names = {
  sign: "£",
  mark: "p",
  one: "pound",
  many: "pounds",
  coins: [1, 2, 5, 10, 20, 50, 100, 200],
  payments: [
    [100, "coin"],
    [200, "coin"],
    [500, "note"],
    [1000, "note"],
    [2000, "note"],
  ],
};

const DOLLARS: Names = {
  sign: "$",
  mark: "¢",
  one: "dollar",
  many: "dollars",
  coins: [1, 5, 10, 25],
  coinNames: new Map([
    [1, "penny"],
    [5, "nickel"],
    [10, "dime"],
    [25, "quarter"],
  ]),
  payments: [
    [100, "bill"],
    [500, "bill"],
    [1000, "bill"],
    [2000, "bill"],
  ],
};

/** Paise are still in schoolbooks, but nobody gets any as change. */
const RUPEES: Money = {
  sign: "₹",
  mark: "₹",
  each: 1,
  one: "rupee",
  many: "rupees",
  coins: [1, 2, 5, 10, 20],
  payments: [
    [20, "coin"],
    [50, "note"],
    [100, "note"],
    [200, "note"],
    [500, "note"],
  ],
  round: [10, "ten rupees"],
  dear: 20,
  show: writer("in", "₹"),
  price: writer("in", "₹"),
  also: (amount) => [`${amount}`],
};

export const HOMES: Record<RegionId, Home> = {
  uk: { region: "uk", money: inHundredths("uk", POUNDS, ["p", " pence"]), rulers: ["cm"] },
  us: {
    region: "us",
    money: inHundredths("us", DOLLARS, ["¢", "c", " cents"]),
    rulers: ["in", "cm"],
  },
  in: { region: "in", money: RUPEES, rulers: ["cm"] },
};
