import type { LessonAuthored } from "../types.ts";

/** Records of the course library. They come from outside, so a field may be missing. */

type CourseFamily = "exam" | "year" | "subject" | "certification";

export interface CourseSummary {
  id: string;
  emoji?: string;
  title?: string;
  /** How many units there are, and how many of their chapters are written. */
  units?: number;
  chapters?: number;
  skills?: number;
  /** The school year that the course belongs to. */
  year?: number;
  family?: CourseFamily | string;
}

/** A part of an exam. */
interface ExamDomain {
  name?: string;
  /** In percent of the exam. */
  weight?: number;
  /** Ids of the units that prepare for it. */
  units?: string[];
  /** How many of them have no questions yet. */
  unauthored?: number;
}

export interface CoursePreparation {
  /** What the course prepares for: a sentence without its full stop. */
  for?: string;
  exam?: { questions?: number; minutes?: number; format?: string; passMark?: string | number };
  domains?: ExamDomain[];
}

export interface ListedUnit {
  id: string;
  title?: string;
  aim?: string;
  /** Ids of skills. */
  skills?: string[];
  hasChapter?: boolean;
  /** Its questions are not written yet. */
  unauthored?: boolean;
}

export interface CourseOverview {
  emoji?: string;
  title?: string;
  blurb?: string;
  /** The syllabus that the course follows. */
  source?: { name?: string };
  chapters?: number;
  units?: number;
  prepares?: CoursePreparation;
  unitList?: ListedUnit[];
}

export interface CourseVideo {
  url?: string;
  title?: string;
  channel?: string;
  /** "skill" when it was made for one skill. */
  scope?: string;
}

/** Long texts have blank lines between their paragraphs. */
export interface CourseChapter {
  title?: string;
  overview?: string;
  sections?: { heading?: string; body?: string }[];
  examples?: { problem?: string; working?: string; answer?: string }[];
  keyIdeas?: string[];
  misconceptions?: { error?: string; whyTempting?: string; howToCatch?: string }[];
}

export interface CourseUnitDetail {
  course?: { title?: string; subject?: string; year?: number };
  unit?: {
    title?: string;
    aim?: string;
    skills?: { id: string; label: string }[];
    assessment?: { count?: number; minutes?: number };
    /** The unit is a full-length paper. */
    mock?: boolean;
    unauthored?: boolean;
    videos?: CourseVideo[];
  };
  chapter?: CourseChapter | null;
  /** The lessons of its skills, for a unit without a chapter. */
  lessons?: { skillId: string; lesson: LessonAuthored }[];
}
