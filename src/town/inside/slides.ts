/** What a hall tells of a lesson. */
interface ToldLesson {
  hook?: string;
  bigIdea?: string;
  cycles?: { explain?: string; model?: string }[];
}

interface Block {
  kind?: string;
  title?: string;
  concept?: string;
  rule?: string;
  text?: string;
  steps?: (string | { say?: string })[];
}

export interface MacroskillLesson extends ToldLesson {
  authored?: ToldLesson;
  blocks?: Block[];
  concept?: string;
  method?: { rule?: string };
}

export interface CourseChapter {
  title?: string;
  overview?: string;
  sections?: { heading?: string; body?: string }[];
  examples?: { problem?: string; working?: string; answer?: string }[];
  keyIdeas?: string[];
  misconceptions?: { error?: string; whyTempting?: string; howToCatch?: string }[];
}

export interface LessonSlide {
  title: string;
  text: string;
}

/** What is read at one look, and how many lines the hall's screen has for it. */
const LONGEST_PAGE = 420;
const MOST_LINES = 9;
/** So many letters fill a line of the screen. */
const LINE = 58;
/** A sentence ends where the next one begins with a capital, a number, a quotation or a bracket. */
const SENTENCES = /(?<=[.!?])\s+(?=[A-Z\d"“(])/;

const isOnePage = (text: string) =>
  text.length <= LONGEST_PAGE &&
  text.split("\n").reduce((lines, { length }) => lines + Math.ceil(length / LINE), 0) <= MOST_LINES;

/** Cuts a long text between its sentences. What has a line to itself, such as a step of a working, keeps it. */
export function pageText(text: string): string[] {
  const pages: string[] = [];
  for (const line of text.split("\n")) {
    let gap = "\n";
    for (const sentence of line.replace(/\s+/g, " ").trim().split(SENTENCES)) {
      if (!sentence) continue;
      const joined = `${pages.at(-1)}${gap}${sentence}`;
      if (pages.length > 0 && isOnePage(joined)) pages[pages.length - 1] = joined;
      else pages.push(sentence);
      gap = " ";
    }
  }
  return pages;
}

const numbered = (title: string, i: number, count: number) =>
  count > 1 ? `${title} (${i + 1} of ${count})` : title;

const hasText = ({ text }: { text?: string }) => !!text?.trim();

const inLines = (...parts: (string | false | undefined)[]) => parts.filter(Boolean).join("\n");

function textOf({ concept, rule, text, steps = [] }: Block): string | undefined {
  const said = steps.map((step) => (typeof step === "string" ? step : step.say));
  return concept || rule || text || inLines(...said);
}

/** A lesson as it is told in a hall. */
export function lessonSlides(lesson: MacroskillLesson | null): LessonSlide[] {
  if (!lesson) return [];
  const { hook, bigIdea, cycles } = lesson.authored ?? lesson;
  const parts = Array.isArray(cycles) ? cycles : [];
  const told: { title: string; text?: string }[] = [
    { title: "Where this comes from", text: hook },
    { title: "The big idea", text: bigIdea },
    ...parts.flatMap(({ explain, model }, i) => [
      { title: numbered("Building it up", i, parts.length), text: explain },
      { title: numbered("Worked through", i, parts.length), text: model },
    ]),
  ];
  const blocks = Array.isArray(lesson.blocks) ? lesson.blocks : [];
  const ways = [
    told,
    blocks.map((block) => ({
      title: block.kind || block.title || "Idea",
      text: textOf(block),
    })),
    [{ title: "The idea", text: lesson.concept }],
    [{ title: "The method", text: lesson.method?.rule }],
  ];
  return (ways.find((slides) => slides.some(hasText)) ?? []).filter(hasText) as LessonSlide[];
}

/** A chapter of a course, page by page. */
export function chapterSlides(chapter: CourseChapter): LessonSlide[] {
  const { title, overview, sections = [], examples = [], keyIdeas = [] } = chapter;
  const parts: [title: string, text?: string][] = [
    [title || "This unit", overview],
    ...sections.map(({ heading, body }): [string, string?] => [heading || "Next", body]),
    ...examples.map(({ problem, working, answer }, i): [string, string] => [
      `Worked example ${i + 1} of ${examples.length}`,
      inLines(problem, working, answer && `So: ${answer}`),
    ]),
    ["Key ideas", keyIdeas.map((idea, i) => `${i + 1}. ${idea}`).join("\n")],
    ...(chapter.misconceptions ?? []).map(
      ({ error, whyTempting, howToCatch }): [string, string] => [
        "Watch out",
        inLines(
          // In type like everything else a mistake would be learned.
          error && `A common mistake: “${error.replace(/\.$/, "")}”.`,
          whyTempting && `Why it is tempting: ${whyTempting}`,
          howToCatch && `How to catch it: ${howToCatch}`,
        ),
      ],
    ),
  ];
  return parts.flatMap(([name, text = ""]) =>
    pageText(text).map((page, i, { length }) => ({ title: numbered(name, i, length), text: page })),
  );
}
