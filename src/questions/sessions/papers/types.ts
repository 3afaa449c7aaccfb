import type { QuestionRecord, QuestionResponse } from "../../types.ts";
import type { PracticeSkill } from "../practice/types.ts";

export type TestMode = "exam" | "mocks" | "readiness";

/** What wrong answers cost on a paper. */
export interface NegativeRule {
  /** The change of marks for one wrong answer, below 0. */
  perWrong?: number;
  /** The same in the list of papers. */
  wrong?: number;
  note?: string;
}

/** What a test screen is opened with: a subject, a paper, or the year of a readiness check. */
export interface TestContext {
  subject?: string;
  /** 0 is Reception. */
  year?: number;
  count?: number;
  durationMin?: number;
  paperId?: string;
  /** Starts the paper at once. */
  auto?: boolean;
  negative?: NegativeRule | null;
  readinessYear?: number;
}

export interface ExamQuestion extends QuestionRecord {
  questionId: string;
  /** The part of the paper that it stands in. */
  section?: string;
  /** What it is worth. */
  marks?: number;
  /** When a paper is picked up again: the answer so far. */
  response?: QuestionResponse;
}

/** A paper that is being sat. */
export interface ExamSession {
  examId: string;
  durationSec: number;
  questions: ExamQuestion[];
  label?: string;
  negative?: NegativeRule;
}

/** What is told of a question while its paper is being sat. */
export interface ExamAnswerUpdate {
  questionId: string;
  response?: QuestionResponse;
  working?: string;
  /** For how long the question was shown this time. */
  secondsDelta?: number;
  visited?: true;
  /** It was left without an answer. */
  skipped?: boolean;
}

/** A paper that is handed in: every question in its order. */
export interface ExamSubmission {
  answers: { questionId: string; response: QuestionResponse }[];
}

/** A paper that is picked up again. */
export interface ResumedExam extends ExamSession {
  /** "active" while it can be answered. */
  status: string;
  timeLeftSec: number;
}

export interface ExamHistoryEntry {
  /** A subject's id, or "readiness". */
  subject: string;
  pct: number;
  paperId?: string | null;
}

/** What wrong answers cost on a marked paper. */
export interface NegativeMarking {
  note?: string;
  /** Marks from right answers, before anything is taken off. */
  rawMarksEarned: number;
  wrongAnswered: number;
  perWrong: number;
  /** All that was taken off: 0 or below. */
  deducted: number;
  blank: number;
  perBlank: number;
  /** More was taken off than there was: the paper counts 0. */
  floored: boolean;
}

/** How a board grades the paper. */
export interface TestGrading {
  /** "scaled" for a scale of scores, anything else for grades. */
  kind?: string;
  scaleLabel?: string;
  grade?: string;
  tier?: string;
  metBenchmark?: boolean;
  benchmark?: string | number;
  benchmarkLabel?: string;
  passed?: boolean;
  passPct?: number;
  nextGrade?: { marksNeeded?: number; grade?: string; label?: string } | null;
  tierCeiling?: string;
  note?: string;
}

interface SectionResult {
  section: string;
  marksEarned: number;
  marksTotal: number;
  /** What wrong answers cost here: 0 or below. */
  deducted?: number;
}

interface SkillResult {
  skillId: string;
  label: string;
  correct: number;
  total: number;
}

/** A question of a marked paper, with what there is to learn from it. */
export interface ReviewEntry extends QuestionRecord {
  correct: boolean;
  /** A written answer that only a person can judge, and the marks that wait for them. */
  undecided?: boolean;
  marksOpen?: number;
  yourAnswer?: QuestionResponse;
  /** The same in words, where the answer itself would mean nothing to a child. */
  yourAnswerText?: string | null;
  marks?: number;
  marksEarned?: number;
  /** The share, from 0 to 1, of a part-marked answer that was right. */
  credit?: number;
  /** Marks that the working earned, and could earn. */
  methodMarks?: number;
  methodAvailable?: number;
}

/** A school system, and the stage at which it teaches something. */
export interface Place {
  name: string;
  stage: string;
}

export interface WorldSystem {
  system: string;
  name: string;
  /** "growth" where more is expected by now than the child has shown. */
  verdict: string;
  expectedNow?: number;
  met?: number;
  taughtLaterThere?: number;
}

/** How a readiness check compares with what other school systems teach. */
export interface WorldStanding {
  standing: {
    recommendations?: {
      key: string;
      objective: string;
      skills?: string[];
      taughtAtThisAgeIn?: Place[];
    }[];
    spread?: {
      systemsCompared: number;
      levelWith: number;
      aheadOf: number;
      teachSomethingEarlier: number;
    };
    strengths?: { key: string; objective: string; aheadOf?: Place[] }[];
    systems?: WorldSystem[];
    unknownObjectives?: number;
  };
  ahead?: { objective: string; skills?: string[]; taughtEarlierIn?: Place[] }[];
  cumulative?: {
    sittings: number;
    standing?: {
      assessedObjectives: number;
      panelObjectives: number;
      secureObjectives: number;
      weakObjectives: number;
    };
  };
}

/** A marked paper. */
export interface TestReport {
  pct: number;
  score: number;
  total: number;
  marksEarned?: number;
  marksTotal?: number;
  markPct?: number;
  grade?: string;
  grading?: TestGrading;
  /** An older form of the grade. */
  gcseGrade?: string | number;
  /** Age-standardised score: 100 is average. */
  sas?: number;
  percentile?: number;
  /** "cohort" when others who sat the paper set the scale; else it is an estimate. */
  sasBasis?: string;
  cohortSize?: number;
  /** The allowance in the score, above 0 for the younger in the year. */
  ageAdj?: number;
  /** Glowbits. */
  awarded?: number;
  negative?: NegativeMarking;
  remediation?: { skillId: string; label: string }[];
  perSection?: SectionResult[];
  perSkill: SkillResult[];
  review: ReviewEntry[];
  /** The title of a readiness check. */
  label?: string;
  global?: WorldStanding;
}

/** Opens practice of these skills, and comes back to the report. */
export type Practise = (skills: PracticeSkill[]) => void;
