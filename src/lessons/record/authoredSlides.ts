import { filled, recordOf, recordsOf } from "../../core/fields.ts";
import { counted } from "../../core/text.ts";
import { describeFigure } from "../figures/describeFigure.ts";
import { isFigureKind, validateFigure } from "../figures/validateFigure.ts";
import type {
  LessonAuthored,
  LessonCycle,
  LessonFigure,
  LessonMethod,
  MacroskillLesson,
  TeachSlide,
  WalkthroughPaper,
} from "../types.ts";
import { sayAll } from "./phrasebook.ts";
import { articleFor, walkthroughPaper } from "./walkthrough.ts";

type Extras = Pick<TeachSlide, "lede" | "note" | "paper" | "figure" | "visual" | "marks"> & {
  /** Said after the body, but not shown. */
  say?: string;
};

/** A slide, or none when it has no body. The heads are English, like the teaching itself. */
function teach(head: string, text: unknown, { say, ...extras }: Extras = {}): TeachSlide[] {
  const body = filled(text);
  if (!body) return [];
  const narrate = sayAll(extras.lede, body, say, extras.note);
  return [{ kind: "teach", head, body, ex: -1, narrate, ...extras }];
}

function examQuestion(paper: WalkthroughPaper | null): TeachSlide[] {
  if (!paper) return [];
  const qualification = paper.qualification || "exam";
  const papers = paper.board ? `${paper.board} papers` : "papers";
  const body = [
    `This is ${articleFor(qualification)} ${qualification} question, in the shape ${papers} ask it.`,
    `The command word is "${paper.commandWord}", and it is worth ${counted(paper.marks, "mark")}.`,
    "The command word tells you what to DO and the tariff tells you how much is enough — get those two right and the rest is the maths you already know.",
  ];
  return teach("The exam question", body.join(" "), { paper });
}

/** A picture in the form of a lesson's figure, or as it stands beside questions; none that cannot be drawn. */
function drawn({ kind, params, caption }: Partial<LessonFigure>): Extras {
  const figure = { kind: filled(kind) ?? "", params, caption: filled(caption) };
  if (validateFigure(figure)) return { figure };
  return figure.kind && !isFigureKind(figure.kind) ? { visual: figure } : {};
}

function cycleSlides(cycle: LessonCycle, suffix: string): TeachSlide[] {
  const { explain, picture: shown, model, check } = cycle;
  const { ask, answer, why } = recordOf(check);
  const lede = filled(ask);
  return [
    ...teach(`Building it up${suffix}`, explain, drawn(recordOf(shown))),
    ...teach(`Worked through${suffix}`, model),
    ...(lede ? teach(`Check yourself${suffix}`, answer, { lede, note: filled(why) }) : []),
  ];
}

function picture(representation: LessonAuthored["representation"]): TeachSlide[] {
  const { says, isOnlyShown, ...picture } = recordOf(representation);
  const { figure, visual } = drawn(picture);
  const caption = filled(picture.caption);
  if (!figure)
    return teach("The picture", says, visual ? { visual, say: caption } : { note: caption });
  const { desc } = describeFigure(figure.kind, figure.params);
  return teach("The picture", says, { figure, say: isOnlyShown ? undefined : desc });
}

function mistake(misconception: LessonAuthored["misconception"]): TeachSlide[] {
  const { error, whyTempting, howToCatch, truth } = recordOf(misconception);
  const tempts = filled(whyTempting);
  const caught = filled(howToCatch);
  return teach("Watch out", error, {
    lede: tempts && `Why it tempts: ${tempts}`,
    note: caught ? `How to catch it: ${caught}` : filled(truth),
  }).map((slide) => ({
    ...slide,
    isMistake: true,
    narrate: sayAll(`Here is a mistake: ${slide.body}`, "That is wrong.", slide.lede, slide.note),
  }));
}

function markScheme(paper: WalkthroughPaper | null): TeachSlide[] {
  if (!paper || paper.markScheme.length === 0) return [];
  const { marks, markScheme } = paper;
  return teach(
    `How the ${counted(marks, "mark")} ${marks === 1 ? "is" : "are"} earned`,
    "Check your own answer against these. Each line is a separate mark — you can earn one without the other, so a wrong final answer with the right working still scores.",
    { marks: markScheme, say: sayAll(...markScheme) },
  );
}

/** The slides of teaching that was written for the lesson as a whole. */
export function authoredTeachSlides(
  authored: LessonAuthored | null | undefined,
  method: LessonMethod | null,
): TeachSlide[] {
  const teaching = recordOf(authored);
  const paper = walkthroughPaper(authored);
  const cycles = recordsOf(teaching.cycles);
  const transfer = recordOf(teaching.transfer);
  const lede = filled(transfer.ask);
  return [
    ...examQuestion(paper),
    ...teach("Where this comes from", teaching.hook),
    ...teach("The big idea", teaching.bigIdea),
    ...cycles.flatMap((cycle, i) =>
      cycleSlides(cycle, cycles.length > 1 ? ` ${i + 1} / ${cycles.length}` : ""),
    ),
    ...picture(teaching.representation),
    ...mistake(teaching.misconception),
    ...teach("The method", method?.rule, {
      // Some lessons tell a story first, and their examples are still to come.
      lede: cycles.some(({ model }) => filled(model))
        ? "The one method behind every example above:"
        : undefined,
      note: filled(method?.concept),
    }),
    ...markScheme(paper),
    ...(lede ? teach("Now try this", transfer.answer, { lede, note: filled(transfer.why) }) : []),
    ...teach("In a nutshell", teaching.recap),
    ...teach("What this unlocks", recordOf(teaching.nextStep).says),
  ];
}

export function hasAuthoredTeaching({ authored }: MacroskillLesson): boolean {
  const { hook, bigIdea, cycles } = recordOf(authored);
  return !!filled(hook) || !!filled(bigIdea) || (Array.isArray(cycles) && cycles.length > 0);
}

/** The method behind all examples; one that was only derived from a skill is not worth a slide. */
export function lessonMethod({ method }: MacroskillLesson): LessonMethod | null {
  const { rule, ruleId, concept } = recordOf(method);
  const [text, id] = [filled(rule), filled(ruleId)];
  if (!text || !id || id.startsWith("skill:")) return null;
  return { rule: text, ruleId: id, concept: filled(concept) ?? null };
}
