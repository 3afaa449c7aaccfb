import { themeFor } from "../../../core/design/themes.ts";
import type { QuestionRecord } from "../../types.ts";
import type { PracticeSkill } from "./types.ts";

const PRACTICE_SUBJECT_ACCENTS: Record<string, string> = {
  english: "#7c3aed",
  maths: "#2563eb",
  science: "#0d9488",
  humanities: "#b45309",
  hindi: "#ea580c",
  "11plus": "#0891b2",
};

/** How the question card looks in practice. */
export interface CardLook {
  accent: string;
  flavor: string;
}

/**
 * The look of a question's subject. A list of skills without subjects has a plain one; in one that
 * mixes them, as reviews do too, every question keeps its own.
 */
export function cardLook(skills: PracticeSkill[], question: QuestionRecord): CardLook {
  const first = skills.find((skill) => skill.subject)?.subject;
  const subject = first && (question.subject || first);
  const known = subject && Object.hasOwn(PRACTICE_SUBJECT_ACCENTS, subject);
  return {
    accent: (known && PRACTICE_SUBJECT_ACCENTS[subject]) || themeFor("practice").accent,
    flavor: subject ? `practice-${subject}` : "practice",
  };
}
