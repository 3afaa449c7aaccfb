import { filled, isRecord, recordOf, recordsOf } from "../../core/fields.ts";
import { hasDeclaredTeach } from "../../questions/teach.ts";
import type { TeachBlock } from "../../questions/types.ts";
import type { MacroskillLesson } from "../types.ts";
import { findTerms, type TermMatch } from "./findTerms.ts";
import type { Glossary } from "./glossaries.ts";
import { coreTerms, glossaryFor } from "./lexicon.ts";

const MAX_KEY_WORDS = 8;

/** A piece of teaching that words are found in, and that may say what they mean. */
interface DefinitionSource {
  id: string;
  /** What the child is told about where a definition comes from. */
  label: string;
  text: string;
  /** The source with the higher weight wins. */
  weight: number;
  /** Another rule that the text leans on. */
  ruleRef?: string;
}

/** Where a definition comes from, best first: two lessons need not define a word alike. */
const DEFINED_BY = ["gloss", "projected", "context"] as const;

export interface VocabularyTerm {
  term: string;
  /** The word as it stood where it was first found. */
  surface: string;
  def: string;
  /** The glossary, a sentence of the lesson that defines the word, or one that only uses it. */
  defSource: (typeof DEFINED_BY)[number];
  /** The sentence's source; null for the glossary. */
  from: string | null;
  fromLabel: string | null;
  /** What the glossary says, when `def` is a sentence of the lesson. */
  gloss: string | null;
  /** A word of the subject, or one that all school work uses. */
  pack: "subject" | "academic";
  ruleId: string | null;
  ruleRef: string | null;
  /** Ids of all sources that have the word. */
  fields: string[];
}

interface LessonVocabulary {
  version: 1;
  ruleId: string | null;
  subject: string | null;
  /** The lesson has teaching of its own to take words from. */
  declared: boolean;
  terms: VocabularyTerm[];
  stats: { blocks: number; projected: number; gloss: number; context: number; dropped: number };
}

function definitionSources(block: TeachBlock): DefinitionSource[] {
  const sources = [
    { id: "concept", label: "why it works", text: block.concept, weight: 4 },
    { id: "rule", label: "the rule", text: block.rule, weight: 3 },
    ...recordsOf(block.steps).flatMap((step, i) => {
      const id = `step:${filled(step.id) ?? `s${i + 1}`}`;
      const ruleRef = filled(step.ruleRef);
      const label = `step ${i + 1}`;
      return [
        { id: `${id}:why`, label: `why ${label} works`, text: step.why, weight: 3.5, ruleRef },
        { id: `${id}:say`, label, text: step.say, weight: 1.5, ruleRef },
      ];
    }),
    { id: "visual", label: "the picture", text: recordOf(block.visual).caption, weight: 1 },
  ];
  return sources.flatMap((source) => {
    const text = filled(source.text);
    return text ? { ...source, text } : [];
  });
}

/** Words that join a term to its meaning; "=" only before a value. */
const LINKS =
  /\b(?:is|are|was|were|means?|meaning|says?|tells?|shows?|gives?|has|have|counts?|marks?|joins?|links?|introduces?|separates?|describes?|stands? for|refers? to)\b|=(?=\w)/gi;
const LINK_WITHIN = 24;

/** Whether a sentence goes on to say what a term in it means. */
function definesTerm(sentence: string, { index, surface }: TermMatch, terms: TermMatch[]): boolean {
  const end = index + surface.length;
  return Array.from(sentence.slice(end).matchAll(LINKS)).some(
    (link) =>
      link.index + link[0].length <= LINK_WITHIN &&
      // "Find the mode and the mean": here the mean is a thing to find, and defines nothing.
      !terms.some((term) => term.index === end + link.index),
  );
}

function sentencesOf(text: string): string[] {
  return text.split(/(?<=[.!?;])\s+(?=[A-Z(“"'])/).map((sentence) => sentence.trim());
}

/** A sentence that has a term. */
interface Mention {
  source: DefinitionSource;
  sentence: string;
  surface: string;
  defines: boolean;
}

/** Term → the sentences that have it, in the order of the text. */
function mentionsIn(sources: DefinitionSource[], lexicon: Glossary): Map<string, Mention[]> {
  const mentions = new Map<string, Mention[]>();
  for (const source of sources) {
    for (const sentence of sentencesOf(source.text)) {
      const terms = findTerms(sentence, lexicon);
      for (const term of terms) {
        const defines = definesTerm(sentence, term, terms);
        const ofTerm = mentions.get(term.key) ?? [];
        ofTerm.push({ source, sentence, surface: term.surface, defines });
        mentions.set(term.key, ofTerm);
      }
    }
  }
  return mentions;
}

function bestSentence(mentions: Mention[]): Mention {
  const score = ({ defines, source }: Mention) => source.weight + (defines ? 10 : 0);
  return mentions.reduce((best, next) => (score(next) > score(best) ? next : best));
}

/** The order on screen: the glossary's plain words first, the subject's own before the others. */
function compareTerms(a: VocabularyTerm, b: VocabularyTerm): number {
  const bySource = DEFINED_BY.indexOf(a.defSource) - DEFINED_BY.indexOf(b.defSource);
  const byPack = Number(a.pack !== "subject") - Number(b.pack !== "subject");
  return bySource || byPack || a.term.localeCompare(b.term);
}

interface BlockOptions {
  lexicon: Glossary;
  /** The subject's own terms; without them every term counts as one. */
  core?: Glossary;
  ruleId?: string | null;
}

/** The key words of one block of teaching. */
export function blockVocabulary(
  block: TeachBlock,
  { lexicon, core, ruleId }: BlockOptions,
): VocabularyTerm[] {
  const terms = [...mentionsIn(definitionSources(block), lexicon)].map(
    ([term, mentions]): VocabularyTerm => {
      const best = bestSentence(mentions);
      const gloss = lexicon.get(term) || null;
      const defSource = best.defines ? "projected" : gloss ? "gloss" : "context";
      const isGloss = defSource === "gloss";
      const sources = new Set(mentions.map(({ source }) => source));
      return {
        term,
        surface: mentions[0]!.surface,
        def: isGloss ? gloss! : best.sentence,
        defSource,
        from: isGloss ? null : best.source.id,
        fromLabel: isGloss ? null : best.source.label,
        gloss: isGloss ? null : gloss,
        pack: !core || core.has(term) ? "subject" : "academic",
        ruleId: ruleId ?? filled(block.ruleId) ?? null,
        ruleRef: [...sources].find((source) => source.ruleRef)?.ruleRef ?? null,
        fields: [...sources].map(({ id }) => id),
      };
    },
  );
  return terms.sort(compareTerms);
}

function blocksOf({ rule, concept, ruleId, examples }: MacroskillLesson): TeachBlock[] {
  const own = filled(rule) || filled(concept) ? [{ rule, concept, ruleId }] : [];
  const taught = recordsOf(examples).filter((example) => hasDeclaredTeach(example));
  return [...own, ...taught.map(({ teach }) => teach as TeachBlock)];
}

/** The words of a lesson's teaching that a child may not know yet, and what they mean. */
export function buildLessonVocabulary(
  lesson: MacroskillLesson | null | undefined,
): LessonVocabulary {
  const record: MacroskillLesson = isRecord(lesson) ? lesson : {};
  const subject = filled(record.subject) ?? null;
  const lessonRule = filled(record.ruleId) ?? null;
  const blocks = blocksOf(record);
  const options = { lexicon: glossaryFor(subject), core: coreTerms(subject) };

  const merged = new Map<string, VocabularyTerm>();
  for (const block of blocks) {
    const ruleId = filled(block.ruleId) ?? lessonRule;
    for (const term of blockVocabulary(block, { ...options, ruleId })) {
      const kept = merged.get(term.term);
      const isBetter =
        !kept || DEFINED_BY.indexOf(term.defSource) < DEFINED_BY.indexOf(kept.defSource);
      if (isBetter) merged.set(term.term, term);
      else kept.fields = [...new Set([...kept.fields, ...term.fields])];
    }
  }

  const all = [...merged.values()].sort(compareTerms);
  const terms = all.slice(0, MAX_KEY_WORDS);
  const count = (source: string) => all.filter(({ defSource }) => defSource === source).length;
  return {
    version: 1,
    ruleId: blocks.length > 0 ? (lessonRule ?? terms[0]?.ruleId ?? null) : null,
    subject,
    declared: blocks.length > 0,
    terms,
    stats: {
      blocks: blocks.length,
      projected: count("projected"),
      gloss: count("gloss"),
      context: count("context"),
      dropped: all.length - terms.length,
    },
  };
}
