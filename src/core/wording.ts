import { INDIAN_NAMES, QUESTION_WORDS } from "./questionWords.ts";
import type { RegionId } from "./region.ts";
import { REGION_WORDS } from "./regionWords.ts";
import { type Convert, chain, SPELLINGS, sayingOf } from "./saying.ts";

type Loose = Record<string, unknown>;

/** Fields that name things to the app, not to the child. */
const NAMES = /^(id|type|kind|subject|shape|solid|points)$|Id$/;
/** The id of a part of a picture is an answer, so it goes along with the answers. */
const NO_NAMES = /^$/;

/** A question about the spelling itself would lose its wrong options ("practice" or "practise"?). */
function isAboutSpelling(value: object, spell: Convert): boolean {
  const { options } = value as { options?: unknown };
  if (!Array.isArray(options)) return false;
  const texts = options.filter((option) => typeof option === "string");
  return new Set(texts.map(spell)).size < new Set(texts).size;
}

/** In a puzzle about letters another word is another puzzle. */
const IS_ABOUT_WORDS = /^(phonics|spelling|vocabulary|verbal-(?!logic))/;

/** Answers of these types are lists in plain text order, which other words may change. */
const SORTED_ANSWERS = ["multi-select", "hottext", "graphic-gap-match"];

/** The same content, every text of it in another spelling. */
function respelled<T>(content: T, spell: Convert): T {
  const convert = (value: unknown, names: RegExp): unknown => {
    if (typeof value === "string") return spell(value);
    if (Array.isArray(value)) return value.map((item) => convert(item, names));
    if (typeof value !== "object" || value === null || isAboutSpelling(value, spell)) return value;
    const converted = Object.fromEntries(
      Object.entries(value).map(([name, field]) => {
        if (names.test(name)) return [name, field];
        // What is said about an answer is kept under the answer's own text.
        if (name === "feedback" && field) {
          return [
            name,
            Object.fromEntries(
              Object.entries(field).map(([answer, says]) => [spell(answer), convert(says, names)]),
            ),
          ];
        }
        return [name, convert(field, name === "regions" ? NO_NAMES : names)];
      }),
    );
    const { type, answer, skillId } = converted;
    // Whoever moved here may still write "autumn". Where spelling is asked, only one is right.
    if (type === "fill" && answer !== (value as Loose).answer && !IS_ABOUT_WORDS.test(skillId)) {
      converted.accept = [...(converted.accept ?? []), (value as Loose).answer];
    }
    if (SORTED_ANSWERS.includes(type) && typeof answer === "string") {
      converted.answer = answer.split("|").sort().join("|");
    }
    return converted;
  };
  return convert(content, NAMES) as T;
}

// Not in "Grace Darling" or "Big Ben".
const NAME = new RegExp(
  `(?<!\\bBig )\\b(?:${[...INDIAN_NAMES.keys()].join("|")})\\b(?! \\p{Lu}\\p{Ll})`,
  "gu",
);

const inIndianNames: Convert = (text) =>
  text.replace(NAME, (found) => INDIAN_NAMES.get(found) ?? found);

const sayingIn = (region: RegionId) =>
  sayingOf(region, new Map([...REGION_WORDS.get(region)!, ...QUESTION_WORDS.get(region)!]));

const SAYINGS = new Map<RegionId, Convert>([
  ["us", sayingIn("us")],
  ["in", chain(sayingIn("in"), inIndianNames)],
]);

const isPuzzle = (skillId: unknown) => typeof skillId === "string" && IS_ABOUT_WORDS.test(skillId);

/** Content as the children of a region read it: all that goes out to them passes here. */
export function inWordsOf<T>(region: RegionId, content: T): T {
  const { skillId } = (content ?? {}) as { skillId?: unknown };
  const convert = (isPuzzle(skillId) ? SPELLINGS : SAYINGS).get(region);
  return convert ? respelled(content, convert) : content;
}

const DRAWN = new Map(
  [...REGION_WORDS].map(([region, phrases]) => [region, sayingOf(region, phrases)] as const),
);

/** Whether the app draws a question as it was sent: where "autumn" reads "fall", no puzzle can ask for its "n". */
export function isDrawnAlike(region: RegionId, question: { skillId: string }): boolean {
  const draw = DRAWN.get(region);
  if (!draw || !isPuzzle(question.skillId)) return true;
  const sent = inWordsOf(region, question);
  return JSON.stringify(respelled(sent, draw)) === JSON.stringify(sent);
}
