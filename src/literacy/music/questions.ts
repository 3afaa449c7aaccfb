import type { ClefName } from "../../core/facts/Clef.tsx";
import { pick, type Random, randInt, shuffle } from "../../core/random.ts";
import type { RoundQuestion } from "../rounds/round.ts";
import {
  bassLetter,
  CHORDS,
  type Chord,
  EASY_INTERVALS,
  EASY_SCALES,
  INTERVALS,
  type Interval,
  KEY_SIGNATURES,
  type KeySignature,
  NOTE_LETTERS,
  NOTE_VALUES,
  type NoteValue,
  SCALES,
  type Scale,
  STAFF_NOTES,
  type StaffPosition,
  TIME_SIGNATURES,
  type TimeSignature,
} from "./theory.ts";

const GAME_LENGTH = 8;

export type Level = "easy" | "full";

export interface MusicQuestion extends RoundQuestion {
  options: readonly string[];
}

export const game = <Question>(ask: () => Question): Question[] =>
  Array.from({ length: GAME_LENGTH }, ask);

/** The right answer among so many others. */
function among(answer: string, all: readonly string[], others: number, random: Random): string[] {
  const rest = all.filter((option) => option !== answer);
  return shuffle([answer, ...shuffle(rest, random).slice(0, others)], random);
}

const namesOf = (rows: readonly { name: string }[]) => rows.map(({ name }) => name);

interface StaffQuestion extends MusicQuestion {
  place: StaffPosition;
  clef: ClefName;
}

export function staffQuestion(
  place: StaffPosition,
  clef: ClefName,
  random: Random = Math.random,
): StaffQuestion {
  const answer = clef === "treble" ? place.n : bassLetter(place.n);
  const options = among(answer, NOTE_LETTERS, 3, random);
  return { topic: `Note reading (${clef})`, answer, options, place, clef };
}

/** Eight places on the staff, all different. */
export const staffGame = (clef: ClefName, random: Random = Math.random): StaffQuestion[] =>
  shuffle(STAFF_NOTES, random)
    .slice(0, GAME_LENGTH)
    .map((place) => staffQuestion(place, clef, random));

/** Something to be heard, from a root note on. */
interface HeardQuestion<Target> extends MusicQuestion {
  target: Target;
  root: number;
}

export type IntervalQuestion = HeardQuestion<Interval>;
export type ChordQuestion = HeardQuestion<Chord>;
export type ScaleQuestion = HeardQuestion<Scale>;

export function intervalQuestion(level: Level, random: Random = Math.random): IntervalQuestion {
  const set =
    level === "easy" ? INTERVALS.filter(({ name }) => EASY_INTERVALS.includes(name)) : INTERVALS;
  const target = pick(set, random);
  const root = randInt(57, 69, random);
  const options = among(target.name, namesOf(set), 3, random);
  return { topic: "Intervals", answer: target.name, options, target, root };
}

export function chordQuestion(level: Level, random: Random = Math.random): ChordQuestion {
  const set = level === "easy" ? CHORDS.slice(0, 2) : CHORDS;
  const target = pick(set, random);
  const root = randInt(57, 69, random);
  const options = among(target.name, namesOf(set), 3, random);
  return { topic: "Chords", answer: target.name, options, target, root };
}

export function scaleQuestion(level: Level, random: Random = Math.random): ScaleQuestion {
  const set = level === "easy" ? SCALES.filter(({ name }) => EASY_SCALES.includes(name)) : SCALES;
  const target = pick(set, random);
  const root = randInt(55, 64, random);
  const options = among(target.name, namesOf(set), 2, random);
  return { topic: "Scales", answer: target.name, options, target, root };
}

interface RhythmQuestion extends MusicQuestion {
  bar: readonly NoteValue[];
  total: number;
}

const SHIFTS = [-1, 1, -0.5, 0.5, 2, -2];

export function rhythmQuestion(random: Random = Math.random): RhythmQuestion {
  const values = NOTE_VALUES.filter(({ beats }) => beats <= 2);
  const bar = Array.from({ length: randInt(3, 5, random) }, () => pick(values, random));
  const total = bar.reduce((sum, { beats }) => sum + beats, 0);
  const near = shuffle(SHIFTS, random)
    .map((shift) => total + shift)
    .filter((beats) => beats > 0);
  const options = shuffle([total, ...near.slice(0, 3)], random).map(String);
  return { topic: "Rhythm", answer: String(total), options, bar, total };
}

export interface KeyQuestion extends MusicQuestion {
  target: KeySignature;
}

export function keyQuestion(random: Random = Math.random): KeyQuestion {
  const target = pick(KEY_SIGNATURES, random);
  const keys = KEY_SIGNATURES.filter(({ mode }) => mode === target.mode).map(({ key }) => key);
  const options = among(target.key, keys, 3, random);
  return { topic: "Key signatures", answer: target.key, options, target };
}

export interface TimeQuestion extends MusicQuestion {
  target: TimeSignature;
}

export function timeQuestion(random: Random = Math.random): TimeQuestion {
  const target = pick(TIME_SIGNATURES, random);
  const options = shuffle(
    TIME_SIGNATURES.map(({ beats }) => String(beats)),
    random,
  );
  return { topic: "Time signatures", answer: String(target.beats), options, target };
}
