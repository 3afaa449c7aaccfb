import { REGION_KEY } from "./session.ts";
import { readText } from "./storage.ts";

export type RegionId = "uk" | "us" | "in";

interface Region {
  id: RegionId;
  locale: string;
  /** The currency's sign, and how much of it buys what a pound does. */
  money: { sign: "£" | "$" | "₹"; perPound: number };
  grade(year: number): string;
}

const UK: Region = {
  id: "uk",
  locale: "en-GB",
  money: { sign: "£", perPound: 1 },
  grade: (year) => {
    if (year <= 0) return "Reception";
    return year >= 12 ? `Year ${year} (A-level)` : `Year ${year}`;
  },
};

/** Looked up with texts from outside, so a map: a plain record would also answer "constructor". */
export const REGIONS = new Map<string, Region>([
  ["uk", UK],
  [
    "us",
    {
      id: "us",
      locale: "en-US",
      money: { sign: "$", perPound: 1 },
      grade: (year) => (year <= 1 ? "Kindergarten" : `Grade ${year - 1}`),
    },
  ],
  [
    "in",
    {
      id: "in",
      locale: "en-IN",
      money: { sign: "₹", perPound: 100 },
      grade: (year) => (year <= 1 ? "UKG" : `Class ${year - 1}`),
    },
  ],
]);

/** The names of the four school stages. */
const STAGE_NAMES: Record<RegionId, [string, string, string, string]> = {
  uk: ["Key Stage 1", "Key Stage 2", "Key Stage 3", "GCSE"],
  us: ["Early Elementary", "Elementary", "Middle School", "High School"],
  in: ["Primary", "Upper Primary", "Middle School", "Secondary"],
};

export const ENTRANCE_EXAMS: Record<RegionId, { name: string; sub: string }> = {
  uk: { name: "11 Plus", sub: "Entrance-exam prep" },
  us: { name: "Gifted & Talented", sub: "CogAT · OLSAT · SSAT reasoning" },
  in: { name: "Navodaya & NMMS", sub: "Reasoning & scholarship prep" },
};

function regionOf(id: string | null | undefined): Region {
  return REGIONS.get(id ?? "") ?? UK;
}

export function getRegion(): string {
  return readText("session", REGION_KEY) || "uk";
}

/** The same number in the coins of each region: "£40", "$40", "₹40". */
export const inMoney = (amount: number): string => `${regionOf(getRegion()).money.sign}${amount}`;

export function regionLocale(region: string = getRegion()): string {
  return regionOf(region).locale;
}

/** The name of a school year in a region: Year 2 is Grade 1 and Class 1. */
export function gradeName(region: string | null | undefined, year: number | string): string {
  return regionOf(region).grade(Number(year));
}

/** Where the first two school years share a name they are one: both are Kindergarten, or UKG. */
export function placeOfYear(year: number): number {
  return year === 0 && yearName(0) === yearName(1) ? 1 : year;
}

/** The same without the exam that a year leads to: "Reception", "Year 12". */
export function yearName(year: number): string {
  return gradeName(getRegion(), year).replace(" (A-level)", "");
}

/** The same where a number stands beside other numbers: "Year 0". */
export function yearNumber(year: number): string {
  return yearName(year).replace("Reception", "Year 0");
}

/** Where there is little room: "Rec", "Y5"; "Grade 4" has no shorter name. */
export function yearTag(year: number): string {
  return yearName(year).replace("Reception", "Rec").replace("Year ", "Y");
}

const SUBJECT_META = new Map<string, [emoji: string, name: string, colour: string]>([
  ["maths", ["📐", "Maths", "#2563eb"]],
  ["science", ["🔬", "Science", "#0e9488"]],
  ["english", ["📚", "English", "#7c3aed"]],
  ["11plus", ["🎓", "11 Plus", "#d97706"]],
  ["humanities", ["🌍", "Humanities", "#ca8a04"]],
  ["hindi", ["🕉️", "Hindi", "#ea580c"]],
]);

/** Emoji, display name and colour of a subject. */
export function subjectMeta(subject: string): [emoji: string, name: string, colour: string] {
  const [emoji, name, colour] = SUBJECT_META.get(subject) ?? ["📘", subject, "#2563eb"];
  const { id } = regionOf(getRegion());
  if (subject === "11plus") return [emoji, ENTRANCE_EXAMS[id].name, colour];
  return [emoji, subject === "maths" && id === "us" ? "Math" : name, colour];
}

/** One school stage, or the entrance exam, as the learn browsers list it. */
export interface StageBand {
  id: string;
  name: string;
  /** The range of its grades, or what the exam band is for. */
  sub: string;
  years: number[];
  emoji: string;
  color: string;
  subject?: string;
}

const STAGES = [
  { id: "ks1", years: [1, 2], emoji: "🌱", color: "#16a34a" },
  { id: "ks2", years: [3, 4, 5, 6], emoji: "📗", color: "#2563eb" },
  { id: "ks3", years: [7, 8, 9], emoji: "📘", color: "#7c3aed" },
  { id: "ks4", years: [10, 11], emoji: "🎓", color: "#dc2626" },
];

export function stageBands(region: string | null | undefined): StageBand[] {
  const { id, grade } = regionOf(region);
  const entranceExam = ENTRANCE_EXAMS[regionOf(region || getRegion()).id];
  const bands: StageBand[] = STAGES.map((stage, i) => {
    const first = grade(stage.years[0] as number);
    const last = grade(stage.years.at(-1) as number);
    const sub = first === last ? first : `${first}–${last}`;
    return { ...stage, name: STAGE_NAMES[id][i] as string, sub };
  });
  return [
    ...bands,
    { id: "11plus", ...entranceExam, years: [], emoji: "🏅", color: "#d97706", subject: "11plus" },
  ];
}
