import { unasked } from "../../core/unasked.ts";
import type { GameEntry, GameQuestion } from "../kit/types.ts";

/** What a world game asks about, as the arcade lists it. */
export interface BankEntry {
  id: string;
  label: string;
  /** The first and the last school year that it suits. */
  years: readonly [first: number, last: number];
  kind: GameEntry["kind"];
}

export interface QuestionBank extends BankEntry {
  /** A new question; `tier` goes from 1 to 8. */
  gen(tier: number): GameQuestion;
}

type Makers = Readonly<Record<string, QuestionBank["gen"]>>;

/** A group's module is fetched when the first game that asks out of it is opened. */
const GROUPS = {
  maths: (): Promise<Makers> => import("./banks/maths.ts").then((file) => file.mathsBanks),
  english: (): Promise<Makers> => import("./banks/english.ts").then((file) => file.englishBanks),
  science: (): Promise<Makers> => import("./banks/science.ts").then((file) => file.scienceBanks),
  geography: (): Promise<Makers> =>
    import("./banks/geography.tsx").then((file) => file.geographyBanks),
  sorting: (): Promise<Makers> => import("./banks/sorting.ts").then((file) => file.sortingBanks),
};

type Row = readonly [
  id: string,
  label: string,
  first: number,
  last: number,
  group: keyof typeof GROUPS,
];

/** World games pick their bank by its place here: a new one goes to the end of its kind. */
const ROWS: readonly Row[] = [
  ["add-facts", "Addition facts", 1, 4, "maths"],
  ["sub-facts", "Subtraction facts", 1, 4, "maths"],
  ["times-tables", "Times tables", 2, 7, "maths"],
  ["division-facts", "Division facts", 3, 7, "maths"],
  ["number-bonds", "Number bonds", 1, 3, "maths"],
  ["doubles-halves", "Doubles & halves", 1, 4, "maths"],
  ["place-value", "Place value", 2, 5, "maths"],
  ["rounding", "Rounding", 3, 6, "maths"],
  ["fraction-of", "Fraction of amounts", 3, 7, "maths"],
  ["percent-of", "Percentages", 5, 9, "maths"],
  ["negatives", "Negative numbers", 5, 9, "maths"],
  ["squares-roots", "Squares & roots", 5, 10, "maths"],
  ["sequences", "Sequences", 2, 8, "maths"],
  ["bidmas", "Order of operations", 5, 9, "maths"],
  ["synonyms", "Synonyms", 2, 8, "english"],
  ["antonyms", "Antonyms", 2, 8, "english"],
  ["plurals", "Plurals", 1, 5, "english"],
  ["homophones", "Homophones", 2, 6, "english"],
  ["spelling-pick", "Spelling", 2, 7, "english"],
  ["prefixes", "Prefixes", 3, 7, "english"],
  ["rhymes", "Rhyming words", 1, 3, "english"],
  ["verb-tense", "Past tense", 2, 6, "english"],
  ["planets", "Planets & space", 3, 8, "science"],
  ["animal-classes", "Animal groups", 1, 6, "science"],
  ["states-matter", "States of matter", 2, 7, "science"],
  ["human-body", "Human body", 2, 8, "science"],
  ["food-chains", "Food chains", 2, 6, "science"],
  ["materials", "Materials", 1, 5, "science"],
  ["capitals", "Capital cities", 3, 9, "geography"],
  ["flags", "Flags", 2, 7, "geography"],
  ["continents", "Continents", 2, 6, "geography"],
  ["landmarks", "Landmarks", 3, 8, "geography"],
  ["oceans-rivers", "Oceans & rivers", 3, 8, "geography"],
  ["odd-even", "Odd or even?", 1, 4, "sorting"],
  ["noun-verb", "Noun or verb?", 2, 6, "sorting"],
  ["solid-liquid", "Solid or liquid?", 1, 5, "sorting"],
  ["healthy-treat", "Every day or sometimes?", 1, 4, "sorting"],
  ["living-nonliving", "Living or non-living?", 1, 3, "sorting"],
];

export const questionBanks: ReadonlyMap<string, BankEntry> = new Map(
  ROWS.map(([id, label, first, last, group]) => [
    id,
    { id, label, years: [first, last], kind: group === "sorting" ? "sort" : "mcq" },
  ]),
);

const ofKind = (kind: BankEntry["kind"]) =>
  [...questionBanks.values()].filter((bank) => bank.kind === kind);

export const mcqBanks = ofKind("mcq");
export const sortBanks = ofKind("sort");

const nameOf = (question: GameQuestion) =>
  `${question.prompt}|${question.answer}|${"item" in question ? question.item : ""}`;

/** A round. */
const REMEMBERED = 10;

/** Nothing comes twice in a round where the bank has other questions. */
function withMemory(gen: QuestionBank["gen"]): QuestionBank["gen"] {
  let asked: string[] = [];
  return (tier) => {
    const question = unasked(() => gen(tier), nameOf, asked);
    asked = [...asked, nameOf(question)].slice(-REMEMBERED);
    return question;
  };
}

/** The bank with its questions. */
export async function loadBank(entry: BankEntry): Promise<QuestionBank> {
  const [, , , , group] = ROWS.find(([id]) => id === entry.id)!;
  const makers = await GROUPS[group]();
  return { ...entry, gen: withMemory(makers[entry.id]!) };
}
