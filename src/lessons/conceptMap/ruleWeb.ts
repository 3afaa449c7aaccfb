import { hasDeclaredTeach } from "../../questions/teach.ts";
import type { LessonExample, MacroskillLesson } from "../types.ts";
import type { RuleWeb, RuleWebRule, RuleWebTopic } from "./types.ts";

const EMPTY: RuleWeb = { v: 1, macros: {}, rules: {}, deps: {}, skillMacro: {}, skillRule: {} };

/** A record from storage or from the back-end; one of another version reads as empty. */
export function asRuleWeb(record: unknown): RuleWeb {
  const given = record as Partial<RuleWeb> | null | undefined;
  return given?.v === 1 ? { ...EMPTY, ...given } : EMPTY;
}

/** The ids come from outside, so the maps are searched as maps: "constructor" may be one. */
function mapOf<T>(record: Record<string, T> | null | undefined): Map<string, T> {
  return new Map(Object.entries(record ?? {}));
}

/** Both lists without repeats. */
function joined(first: unknown, second: unknown): string[] {
  const entries = [first, second].flatMap((list) => (Array.isArray(list) ? list : []));
  return [...new Set(entries.map(String))];
}

/** Adds what an opened lesson declares. Nothing is guessed from the words of its questions. */
export function absorbLesson(web: RuleWeb, lesson: MacroskillLesson | null | undefined): RuleWeb {
  const known = asRuleWeb(web);
  if (!lesson?.id) return known;
  const macroId = String(lesson.id);
  const ruleId = lesson.ruleId ? String(lesson.ruleId) : null;
  const examples = (lesson.examples ?? []).filter(Boolean);
  const macros = mapOf(known.macros);
  const rules = mapOf(known.rules);
  const deps = mapOf(known.deps);
  const skillMacro = mapOf(known.skillMacro);
  const skillRule = mapOf(known.skillRule);

  macros.set(macroId, {
    seen: true,
    ruleId,
    rule: (ruleId && lesson.rule) || null,
    concept: (ruleId && lesson.concept) || null,
    ruleSkillId: lesson.ruleSkillId || null,
    topic: lesson.topic || lesson.title || null,
  });
  const covered = [
    lesson.spineSkillId,
    lesson.requestedSkillId,
    ...examples.map(({ skillId }) => skillId),
  ];
  for (const skill of covered) if (skill) skillMacro.set(String(skill), macroId);

  /** The first wording that is known of a rule stays. */
  const use = (id: string, from: Pick<MacroskillLesson, "rule" | "concept">, skill?: string) => {
    const rule = rules.get(id);
    rules.set(id, {
      rule: rule?.rule || from.rule || null,
      concept: rule?.concept || from.concept || null,
      macros: joined(rule?.macros, [macroId]),
      skills: joined(rule?.skills, skill ? [skill] : []),
    });
  };
  if (ruleId) use(ruleId, lesson, lesson.ruleSkillId);
  for (const example of examples) {
    const id = declaredRule(example);
    if (!id) continue;
    use(id, example.teach ?? {}, example.skillId);
    if (example.skillId) skillRule.set(String(example.skillId), id);
    const needed = (example.teach?.steps ?? [])
      .flatMap((step) => (step?.ruleRef ? [String(step.ruleRef)] : []))
      .filter((other) => other !== id);
    if (needed.length === 0) continue;
    deps.set(id, joined(deps.get(id), needed));
    for (const other of needed) {
      if (!rules.has(other))
        rules.set(other, { rule: null, concept: null, macros: [], skills: [] });
    }
  }
  return webOf(macros, rules, deps, skillMacro, skillRule);
}

function declaredRule(example: LessonExample): string | null {
  return hasDeclaredTeach(example) && example.teach?.ruleId ? String(example.teach.ruleId) : null;
}

/**
 * Joins the device's record with the back-end's. The back-end's words win, but nothing that either
 * of them knows is lost.
 */
export function mergeRuleWeb(local: unknown, server: unknown): RuleWeb {
  const [own, stored] = [asRuleWeb(local), asRuleWeb(server)];
  const macros = mapOf(own.macros);
  for (const [id, topic] of mapOf(stored.macros)) macros.set(id, mergeTopic(macros.get(id), topic));
  const rules = mapOf(own.rules);
  for (const [id, rule] of mapOf(stored.rules)) rules.set(id, mergeRule(rules.get(id), rule));
  const deps = mapOf(own.deps);
  for (const [id, needed] of mapOf(stored.deps)) deps.set(id, joined(deps.get(id), needed));
  return webOf(
    macros,
    rules,
    deps,
    new Map([...mapOf(own.skillMacro), ...mapOf(stored.skillMacro)]),
    new Map([...mapOf(own.skillRule), ...mapOf(stored.skillRule)]),
  );
}

/** A lesson that has just declared its rule is newer than a stored one that declared none. */
function mergeTopic(own: RuleWebTopic | undefined, stored: RuleWebTopic): RuleWebTopic {
  return own?.ruleId && !stored?.ruleId ? own : { ...own, ...stored };
}

function mergeRule(own: RuleWebRule | undefined, stored: RuleWebRule): RuleWebRule {
  const words = own?.rule && !stored?.rule ? own : stored;
  return {
    rule: words?.rule || null,
    concept: words?.concept || own?.concept || null,
    macros: joined(own?.macros, stored?.macros),
    skills: joined(own?.skills, stored?.skills),
  };
}

function webOf(
  macros: Map<string, RuleWebTopic>,
  rules: Map<string, RuleWebRule>,
  deps: Map<string, string[]>,
  skillMacro: Map<string, string>,
  skillRule: Map<string, string>,
): RuleWeb {
  return {
    v: 1,
    macros: Object.fromEntries(macros),
    rules: Object.fromEntries(rules),
    deps: Object.fromEntries(deps),
    skillMacro: Object.fromEntries(skillMacro),
    skillRule: Object.fromEntries(skillRule),
  };
}
