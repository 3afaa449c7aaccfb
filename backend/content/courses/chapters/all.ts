import type { Chapter } from "../types.ts";
import { ALGEBRA } from "./algebra.ts";
import { CALCULATING } from "./calculating.ts";
import { DATA } from "./data.ts";
import { EXAMS } from "./exams.ts";
import { FIRST_STEPS } from "./firstSteps.ts";
import { FRACTIONS } from "./fractions.ts";
import { GEOMETRY } from "./geometry.ts";
import { MEASURING } from "./measuring.ts";
import { NUMBER } from "./number.ts";
import { REASONING } from "./reasoning.ts";
import { SCIENCE } from "./science.ts";

/** Every chapter by the id of its unit, which is mostly a topic's. */
export const CHAPTERS = new Map<string, Chapter>(
  [
    FIRST_STEPS,
    NUMBER,
    CALCULATING,
    FRACTIONS,
    ALGEBRA,
    GEOMETRY,
    MEASURING,
    DATA,
    SCIENCE,
    REASONING,
    EXAMS,
  ].flatMap((chapters) => Object.entries(chapters)),
);
