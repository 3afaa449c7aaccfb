interface Facet {
  label: string;
  /** What moves it on. */
  advice: string;
}

/** What ranks are made of. */
const FACETS = new Map<string, Facet>([
  ["mastered", { label: "topics mastered", advice: "Master any topic to move this on." }],
  [
    "deep",
    {
      label: "mastered at the hardest level",
      advice: "Beat a topic on Hard, not just Easy.",
    },
  ],
  ["subjects", { label: "different subjects", advice: "Try a subject you haven't practised yet." }],
  [
    "years",
    {
      label: "school years",
      advice: "This one only grows by coming back next school year — it can't be rushed.",
    },
  ],
  ["streak", { label: "day streak", advice: "Practise on more days in a row." }],
]);

/** A facet's words; an unknown one is called by its id. */
export function facetOf(id: string): Facet {
  return FACETS.get(id) ?? { label: id, advice: "" };
}
