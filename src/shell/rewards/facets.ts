/** What ranks are made of. */
const FACET_LABELS = new Map([
  ["mastered", "topics mastered"],
  ["deep", "mastered at the hardest level"],
  ["subjects", "different subjects"],
  ["years", "school years"],
  ["streak", "day streak"],
]);

/** What moves each one on. */
export const FACET_ADVICE = new Map([
  ["mastered", "Master any topic to move this on."],
  ["deep", "Beat a topic on Hard, not just Easy."],
  ["subjects", "Try a subject you haven't practised yet."],
  ["years", "This one only grows by coming back next school year — it can't be rushed."],
  ["streak", "Practise on more days in a row."],
]);

/** A facet's name; an unknown one is called by its id. */
export function facetLabel(id: string): string {
  return FACET_LABELS.get(id) ?? id;
}
