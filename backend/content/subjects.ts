import type { SubjectContent } from "./types.ts";

/** Everything that is taught, in the order of the catalogue. */
export const SUBJECTS: SubjectContent[] = [];
