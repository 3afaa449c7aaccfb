import { clamp } from "../../src/core/numbers.ts";
import { seededRandom } from "../../src/core/random.ts";
import { type RegionId, stageBands } from "../../src/core/region.ts";
import { fnv1a } from "../../src/core/text.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import type { LessonAuthored, LessonPersonal, MacroskillLesson } from "../../src/lessons/types.ts";
import { answerInWords } from "../../src/questions/answerInWords.ts";
import type { VisualSpec } from "../../src/questions/types.ts";
import { ideaOf } from "../content/ideas/all.ts";
import { drawn } from "../content/ideas/drawn.ts";
import { FIRST_IDEAS } from "../content/ideas/first.ts";
import type { Idea } from "../content/ideas/types.ts";
import { writtenLesson } from "../content/lessons/all.ts";
import type { WrittenLesson } from "../content/lessons/types.ts";
import type { Level, MadeQuestion, Skill } from "../content/types.ts";
import { LEVEL_NAMES, skillsOf, type TaughtSkill } from "../questions/bank.ts";
import { lessonExample, pickExample } from "../questions/examples.ts";
import { printOf } from "../questions/servings.ts";

/** What decides the words of a lesson: the same plan always makes the same lesson. */
export interface LessonPlan {
  skill: TaughtSkill;
  level: Level;
  /** A child who is stuck again gets other examples. */
  variant: number | null;
  /** The child knows the skill well: the rule waits until they ask for it. */
  isBrief: boolean;
  /** The child chose the topic, not this skill. */
  isTopic: boolean;
  /** The child's school year: Reception cannot read yet, whatever the skill. */
  year: number;
}

/** What speaks against a further example, the worst first: it, its answer or its words were shown. */
function faults(shown: MadeQuestion[], question: MadeQuestion): number {
  const found = [
    shown.some((one) => printOf(one) === printOf(question)),
    shown.some(({ answer }) => String(answer) === String(question.answer)),
    shown.some((one) => one.question === question.question),
    shown[0]?.teach?.ruleId !== question.teach?.ruleId,
  ];
  return found.reduce((sum, isFault) => 2 * sum + Number(isFault), 0);
}

const TRIES = 10;

/** Worked examples from easy to hard; the child finishes the last one. */
function examplesFor(region: RegionId, { skill, level, variant }: LessonPlan, count: 2 | 3) {
  // The film of a lesson picks its example by this seed, so it shows the one before the last.
  const seed = `${skill.id}:${LEVEL_NAMES[level]}:${variant ?? ""}`;
  const shown = [pickExample(region, skill, level, seededRandom(fnv1a(seed)))];
  const random = seededRandom(fnv1a(`${seed}:others`));
  const another = (at: number): MadeQuestion => {
    const choose = (from: number) => pickExample(region, skill, clamp(from, 0, 2) as Level, random);
    let best = choose(at);
    for (let i = 1; i < TRIES && faults(shown, best) > 0; i++) {
      // Where easier or harder questions need another rule, one of this level fits better.
      const next = choose(i < TRIES / 2 ? at : level);
      if (faults(shown, next) < faults(shown, best)) best = next;
    }
    return best;
  };
  shown.push(another(level + 1));
  if (count === 3) shown.unshift(another(level - 1));
  return shown;
}

/** What a lesson says of itself, in the language that it teaches in. */
const ENGLISH = {
  today: (skill: string) => (/[?!]$/.test(skill) ? `Today: ${skill}` : `Today: ${skill}.`),
  mistake: (answer: string, n: number) => `Did you think of “${answer}” in example ${n}?`,
  knownWell: "You get most of these right already.",
};
const HINDI: typeof ENGLISH = {
  today: (skill) => `आज: ${skill}।`,
  mistake: (answer, n) => `क्या उदाहरण ${n} में तुमने “${answer}” सोचा था?`,
  knownWell: "तुम इनमें से ज़्यादातर सवाल सही कर लेते हो।",
};

/** A wrong number shows what went wrong on the way to it. A wrong option is often only another word. */
const isWorkedOut = ({ type, answer }: MadeQuestion) =>
  type === "numeric" || !Number.isNaN(Number(answer));

/** A mistake that is easily made in questions like the worked examples. */
function commonMistake(examples: MadeQuestion[], says: typeof ENGLISH): string | undefined {
  // Some traps are told as what is true, and would be crossed out on their slide.
  const trap = examples
    .map(({ teach }) => teach?.exam?.trap)
    .find((one) => /^\w+ing /.test(one ?? ""));
  if (trap) return trap;
  for (const [i, example] of examples.entries()) {
    const [mistake] = Object.entries(example.feedback ?? {});
    if (!mistake || !isWorkedOut(example)) continue;
    const [answer, remark] = mistake;
    return `${says.mistake(answerInWords({ ...example, answer }), i + 1)} ${remark}`;
  }
}

/** Who sets the papers of a region. */
const BOARDS: Record<RegionId, string> = { uk: "national", us: "state", in: "board" };

function paperFor(region: RegionId, { subject, year }: TaughtSkill, exam: WrittenLesson["exam"]) {
  const stage = stageBands(region).find((band) =>
    subject === "11plus" ? band.subject === subject : band.years.includes(year),
  );
  return exam && { board: BOARDS[region], qualification: stage?.name, ...exam };
}

/** Further ahead lies what a child has never heard of: after the seasons, how the Earth goes round. */
const YEARS_AHEAD = 2;
const FIRST_A_LEVEL_YEAR = 12;

/** The next skill of the topic, or one that builds on this one. Only the last GCSE year leads on to A-level. */
function skillAfter(region: RegionId, { id, year, topic }: TaughtSkill): Skill | undefined {
  const place = topic.skills.findIndex((skill) => skill.id === id);
  const builtOnIt = skillsOf(region).filter(({ needs }) => needs?.includes(id));
  return [...topic.skills.slice(place + 1, place + 2), ...builtOnIt].find(
    (skill) =>
      skill.year <= year + YEARS_AHEAD &&
      (skill.year < FIRST_A_LEVEL_YEAR || year >= FIRST_A_LEVEL_YEAR - 1),
  );
}

/** A picture that is the same for every question tells about the subject, and not about one of them. */
function sharedPicture(examples: MadeQuestion[]): VisualSpec | null {
  const [first, ...others] = examples.map(({ teach }) => teach?.visual);
  const isSame = others.every((other) => JSON.stringify(other) === JSON.stringify(first));
  return first && isSame ? first : null;
}

/** Such pictures help with a question as well, since they name the parts that are asked for. */
const NAMES_PARTS = ["labelled-diagram", "map"];

/** An idea in the form of a lesson, with the picture that its questions share. */
function asLesson(
  { hook, told, shows = [], picture, ask, mistake, recap }: Idea,
  shared: VisualSpec | null,
  says: string | undefined,
): LessonAuthored {
  const [question, answer, why] = ask;
  const [error, truth] = mistake;
  return {
    hook,
    cycles: told.map((explain, i) => ({
      explain,
      picture: drawn(shows[i]),
      ...(i === told.length - 1 && { check: { ask: question, answer, why } }),
    })),
    representation: picture ?? (shared ? { ...shared, says } : undefined),
    misconception: { error, truth },
    recap,
  };
}

/** What stands around the examples: teaching that was written for the skill, or its own rule. */
function teachingFor(
  region: RegionId,
  skill: TaughtSkill,
  idea: LessonAuthored | undefined,
): Partial<MacroskillLesson> {
  const lesson = writtenLesson(region, skill.id);
  if (!lesson) {
    const next = skillAfter(region, skill);
    const nextStep = next && { nextStep: { skillId: next.id, says: next.label } };
    return { authored: { ...idea, ...nextStep } };
  }
  const { skillId, regions, method, exam, ...authored } = lesson;
  const cycles = lesson.cycles.map(({ shows, ...cycle }) => ({ ...cycle, picture: drawn(shows) }));
  return { ...method, authored: { ...authored, cycles, paper: paperFor(region, skill, exam) } };
}

/** What a child who knows the skill well can still ask for. */
function shortened(
  { rule, concept }: MacroskillLesson,
  says: typeof ENGLISH,
): LessonPersonal["depth"] {
  return {
    parts: [{ kind: "worked" }, { kind: "misconception" }],
    held: [
      { kind: "rule", text: rule },
      { kind: "reasoning", text: concept },
    ],
    why: [says.knownWell],
  };
}

/**
 * What children learn who cannot read yet: one sentence, its picture and one example, and then it is
 * their turn. Nothing is left to be typed.
 */
function firstLesson(region: RegionId, plan: LessonPlan): Partial<MacroskillLesson> {
  const { id } = plan.skill;
  const first = FIRST_IDEAS.get(id);
  const [example] = examplesFor(region, plan, 2) as [MadeQuestion];
  const { teach, workingSteps = [] } = example;
  const idea = ideaOf(region, id);
  const told: LessonAuthored["representation"] =
    writtenLesson(region, id)?.representation ?? idea?.picture;
  const things = idea?.shows?.find((shown) => shown);
  // What is said of a picture in a first idea is said of the skill's own.
  const picture = first?.picture ?? told ?? (first && teach?.visual) ?? drawn(things);
  return {
    authored: {
      bigIdea: first?.idea ?? idea?.recap ?? teach?.rule,
      representation: picture && {
        ...picture,
        says: first?.says ?? told?.says ?? idea?.hook,
        isOnlyShown: true,
      },
    },
    examples: [
      {
        ...lessonExample(example),
        teach: { ...teach, steps: teach?.steps?.slice(-1), visual: undefined },
        workingSteps: workingSteps.slice(-1),
      },
    ],
  };
}

/** The lesson on a skill, up to its check question. */
export function makeLesson(region: RegionId, plan: LessonPlan): MacroskillLesson {
  const lesson = makeWholeLesson(region, plan);
  if (plan.year > 0) return lesson;
  const short = inWordsOf(region, firstLesson(region, plan));
  return {
    ...lesson,
    ...short,
    method: undefined,
    rule: undefined,
    concept: undefined,
    misconception: undefined,
    personal: { band: lesson.band },
  };
}

function makeWholeLesson(region: RegionId, plan: LessonPlan): MacroskillLesson {
  const { skill, level, variant, isTopic } = plan;
  const { topic, label, subject } = skill;
  const says = subject === "hindi" ? HINDI : ENGLISH;
  const ownLesson = writtenLesson(region, skill.id);
  const isBrief = plan.isBrief && !ownLesson;
  const idea = isBrief ? undefined : ideaOf(region, skill.id);
  const isWritten = !!ownLesson || !!idea;
  const examples = examplesFor(region, plan, isWritten || isBrief ? 2 : 3);
  const { rule, concept, ruleId } = examples.at(-2)?.teach ?? {};
  const picture = sharedPicture(examples);
  const intro = isTopic ? `${topic.intro} ${says.today(label)}` : topic.intro;
  const lesson = inWordsOf(region, {
    title: isTopic ? topic.title : label,
    topic: topic.title,
    intro,
    rule,
    concept,
    misconception: isWritten ? undefined : commonMistake(examples.slice(0, -1), says),
    spineSkillLabel: label,
    ...teachingFor(
      region,
      skill,
      idea && { ...asLesson(idea, picture, concept), objective: intro },
    ),
  });
  const isTold = !!lesson.concept && lesson.authored?.representation?.says === lesson.concept;
  return {
    id: topic.id,
    subject,
    ruleId,
    // A shared picture has been shown with the reason.
    method: { rule: lesson.rule, ruleId, concept: isTold ? null : lesson.concept },
    ruleSkillId: skill.id,
    spineSkillId: skill.id,
    // Film and voice are asked for by this skill, also when the child chose the topic.
    requestedSkillId: skill.id,
    band: LEVEL_NAMES[level],
    ...(variant !== null && { variant }),
    personal: { band: LEVEL_NAMES[level], ...(isBrief && { depth: shortened(lesson, says) }) },
    examples: examples.map((example, i) => ({
      ...lessonExample(example),
      ...(picture &&
        (i > 0 || !NAMES_PARTS.includes(picture.kind)) && {
          teach: { ...example.teach, visual: undefined },
        }),
      ...(i === examples.length - 1 && { faded: true }),
    })),
    blocks: [
      { title: "The rule", rule: lesson.rule },
      { title: "Why it works", concept: lesson.concept },
    ],
    ...lesson,
  };
}
