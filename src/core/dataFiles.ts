import { useEffect, useState } from "react";
import { getRegion, REGIONS, type RegionId } from "./region.ts";

type DataFile = Record<string, unknown>;

interface QuizQuestion {
  q: string;
  options: string[];
  a: string;
}

export interface CourseUnit {
  title: string;
  emoji: string;
  cards: { heading: string; text: string }[];
  quiz: QuizQuestion[];
}

export interface AcademyCourse {
  title: string;
  emoji: string;
  units: CourseUnit[];
}

export interface Routine {
  id: string;
  emoji: string;
  title: string;
  steps: string[];
}

export interface ScavengerHunt {
  id: string;
  emoji: string;
  title: string;
  /** What there is to find. */
  items: string[];
}

/** A word or phrase in English and in the language that is learnt. */
export type WordPair = [english: string, target: string];

export interface LanguageLesson {
  theme: string;
  emoji: string;
  level: number;
  words: WordPair[];
  phrases?: WordPair[];
}

export interface SpellingWord {
  word: string;
  /** Uses the word; a child who takes dictation types all of it. */
  sentence: string;
  /** How the word is spelt, and why. */
  rule?: string;
  steps?: string[];
}

export interface SpellingYear {
  year: number;
  words: SpellingWord[];
}

/** What the data files hold, for every screen of the page; empty until a file has arrived. */
export const tables = {
  courses: {} as Record<string, AcademyCourse>,
  codingLevels: [] as unknown[],
  codingLoopLevels: [] as unknown[],
  codingQuiz: [] as unknown[],
  languages: {} as Record<string, { lessons?: LanguageLesson[] }>,
  spelling: {} as { years?: SpellingYear[] },
  routines: {} as { routines?: Routine[] },
  scavenger: {} as { hunts?: ScavengerHunt[] },
};

const files = new Map<string, Promise<DataFile>>();

async function read(name: string): Promise<DataFile> {
  const reply = await fetch(new URL(`data/${name}.json`, document.baseURI));
  return reply.json();
}

/** The courses are written for the United Kingdom: elsewhere prices and rules are others, too. */
async function readForRegion(name: string): Promise<DataFile> {
  const region = getRegion() as RegionId;
  if (region === "uk" || !REGIONS.has(region)) return read(name);
  if (name !== "courses") return read(name);
  const [file, own, { regionalCourses }] = await Promise.all([
    read(name),
    read(`${name}-${region}`),
    import("./regionalData.ts"),
  ]);
  const courses = file.courses as typeof tables.courses;
  return { ...file, courses: regionalCourses(region, courses, own) };
}

/** A data file served beside the app, read once per page. A file that cannot be read is empty. */
export function loadDataFile(name: string): Promise<DataFile> {
  const kept = files.get(name);
  if (kept) return kept;
  const file = readForRegion(name).catch((): DataFile => {
    files.delete(name);
    return {};
  });
  files.set(name, file);
  return file;
}

const applied = new Set<string>();

/** Loads a data file and hands it to `apply` once per page; true when it has been applied. */
function useDataFile(name: string, apply: (file: DataFile) => void): boolean {
  const [isTried, setTried] = useState(false);
  useEffect(() => {
    if (applied.has(name)) return undefined;
    let mounted = true;
    loadDataFile(name).then((file) => {
      if (!applied.has(name)) apply(file);
      // One that could not be read is asked for again by the next view.
      if (files.has(name)) applied.add(name);
      if (mounted) setTried(true);
    });
    return () => {
      mounted = false;
    };
  }, [name]);
  return isTried || applied.has(name);
}

/** Fills the named tables from a file; what the file does not hold becomes empty. */
function fill(names: (keyof typeof tables)[]): (file: DataFile) => void {
  return (file) => {
    for (const name of names) {
      const empty = Array.isArray(tables[name]) ? [] : {};
      Object.assign(tables, { [name]: file[name] ?? empty });
    }
  };
}

const fillCourses = fill(["courses"]);
const fillCoding = fill(["codingLevels", "codingLoopLevels", "codingQuiz"]);
const fillContent = fill(["languages", "spelling", "routines", "scavenger"]);

export const useCourses = () => useDataFile("courses", fillCourses);
export const useCoding = () => useDataFile("coding", fillCoding);
export const useContent = () => useDataFile("content", fillContent);
