import type { CourseSummary, CourseUnitDetail } from "./types.ts";

const FAMILIES = [
  ["exam", "Exams"],
  ["year", "By school year"],
  ["subject", "Subjects"],
  ["certification", "Certifications"],
] as const;

interface CourseGroup {
  heading: string;
  isYours?: boolean;
  courses: CourseSummary[];
}

/** The courses of the child's own year, then all of them by family. */
export function groupCourses(courses: CourseSummary[], year: number | undefined): CourseGroup[] {
  const yours = courses.filter((course) => year !== undefined && course.year === year);
  const groups: CourseGroup[] = [
    { heading: "Your year", isYours: true, courses: yours },
    ...FAMILIES.map(([family, heading]) => ({
      heading,
      courses: courses.filter((course) => course.family === family),
    })),
  ];
  return groups.filter((group) => group.courses.length > 0);
}

/** What the test screen is opened with for the test of a unit. */
export function unitTest({ course, unit }: CourseUnitDetail) {
  const count = unit?.assessment?.count || 10;
  const durationMin = unit?.assessment?.minutes || Math.max(10, Math.round(count * 1.5));
  const year = course?.year;
  return { subject: course?.subject, ...(year === undefined ? {} : { year }), count, durationMin };
}
