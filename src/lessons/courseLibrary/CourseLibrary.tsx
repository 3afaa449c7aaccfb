import { useEffect, useState } from "react";
import type { Go } from "../paths/types.ts";
import { CourseListView } from "./CourseListView.tsx";
import { CourseOverviewView } from "./CourseOverviewView.tsx";
import { CourseUnitView } from "./CourseUnitView.tsx";

interface CourseLibraryProps {
  back: () => void;
  year?: number;
  go?: Go;
}

/** Taught courses: all of them, the units of one, or the teaching of one unit. */
export function CourseLibrary({ back, year, go }: CourseLibraryProps) {
  const [courseId, setCourseId] = useState<string | null>(null);
  const [unitId, setUnitId] = useState<string | null>(null);
  useEffect(() => window.scrollTo(0, 0), [courseId, unitId]);

  if (courseId === null) return <CourseListView back={back} year={year} open={setCourseId} />;
  if (unitId === null) {
    return <CourseOverviewView id={courseId} back={() => setCourseId(null)} open={setUnitId} />;
  }
  return (
    <CourseUnitView courseId={courseId} unitId={unitId} back={() => setUnitId(null)} go={go} />
  );
}
