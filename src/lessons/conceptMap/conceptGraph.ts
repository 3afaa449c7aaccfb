import type { CatalogReply } from "../../core/cachedReads.ts";
import type { JourneyReply } from "../paths/types.ts";
import { masteryOf } from "./mastery.ts";
import { asRuleWeb } from "./ruleWeb.ts";
import type { ConceptEdge, ConceptGraph, ConceptNode, EdgeKind, RuleWeb } from "./types.ts";

/** A topic as the back-end lists it; the first of three parts of its title names its area. */
export interface ListedTopic {
  id: string;
  subject: string;
  title?: string;
  year: number;
  emoji?: string;
  skillCount?: number;
}

export interface MapSources {
  subject: string;
  subjectLabel: string;
  subjectEmoji: string;
  year: number;
  catalog: CatalogReply["subjects"];
  macros: ListedTopic[];
  journey: JourneyReply | null;
  /** Skill → 0, 1 or 2. */
  skillLevels: Record<string, unknown>;
  /** "subject|area", both normalised → its level from 0 to 100. */
  workingLevels: ReadonlyMap<string, { level?: number }>;
  ruleStore: RuleWeb;
}

/** A name without case, blanks and marks, so that two spellings of it meet. */
export function normaliseKey(text: string): string {
  return text.toLowerCase().replace(/[^a-z0-9]+/g, "");
}

/** A rule's id as words, for a rule whose wording the child has not met. */
export function humaniseRuleId(id: string): string {
  const words = id
    .replace(/^auto:/, "")
    .replace(/[-_:.\s]+/g, " ")
    .trim();
  return words ? words.charAt(0).toUpperCase() + words.slice(1) : "rule";
}

const LONGEST_RULE = 42;

function ruleLabel(wording: string): string {
  const text = wording.trim();
  if (text.length <= LONGEST_RULE) return text;
  const start = text.slice(0, LONGEST_RULE);
  const blank = start.lastIndexOf(" ");
  return `${(blank > 16 ? start.slice(0, blank) : start).replace(/[,;:.]$/, "")}…`;
}

const SKILL_LEVEL_MASTERY = new Map([
  ["0", 0.34],
  ["1", 0.66],
  ["2", 1],
]);

const count = (n: number, noun: string) => `${n} ${noun}${n === 1 ? "" : "s"}`;

/** The areas, topics, skills and met rules of one subject and year, with the child's own results. */
export function buildConceptGraph(sources: MapSources): ConceptGraph {
  const { subject, year, journey } = sources;
  const web = asRuleWeb(sources.ruleStore);
  const isOfYear = (item: { year: number }) => Number(item.year) === Number(year);
  const nodes: ConceptNode[] = [];
  const byId = new Map<string, ConceptNode>();
  const edges = new Map<string, ConceptEdge>();

  const add = (node: Partial<ConceptNode> & Pick<ConceptNode, "id" | "kind" | "label">) => {
    if (byId.has(node.id)) return;
    const blank = { sub: null, emoji: null, parent: null, mastery: null, ref: {}, flags: {} };
    const whole = { ...blank, ...node };
    nodes.push(whole);
    byId.set(node.id, whole);
  };
  const join = (from: string, to: string, kind: EdgeKind) => {
    const id = `${kind}:${from}>${to}`;
    if (from !== to && byId.has(from) && byId.has(to) && !edges.has(id)) {
      edges.set(id, { id, from, to, kind });
    }
  };

  const root = `S:${subject}`;
  const areaId = (key: string) => `T:${subject}|${key}`;
  const acrossId = areaId("__general");
  const areas = (sources.catalog.find((entry) => entry.subject === subject)?.strands ?? [])
    .map(({ strand, standard, skills }) => ({
      id: areaId(normaliseKey(strand)),
      level: sources.workingLevels.get(`${normaliseKey(subject)}|${normaliseKey(strand)}`)?.level,
      strand,
      standard,
      skills: (skills ?? []).filter(isOfYear),
    }))
    .filter(({ skills }) => skills.length > 0);
  const areaIds = new Set(areas.map(({ id }) => id));

  const units = new Map((journey?.units ?? []).map((unit) => [unit.id, unit]));
  const skillMacro = new Map(Object.entries(web.skillMacro));
  for (const { id, firstSkill } of units.values()) {
    if (firstSkill && !skillMacro.has(firstSkill)) skillMacro.set(firstSkill, id);
  }

  const seen = new Map(Object.entries(web.macros));
  const topics = sources.macros
    .filter((topic) => topic.subject === subject && isOfYear(topic))
    .map((topic) => {
      const parts = (topic.title ?? "").split(" · ");
      const heading = parts.length >= 3 ? parts[0] : undefined;
      const own = heading ? areaId(normaliseKey(heading)) : acrossId;
      if (!areaIds.has(own)) {
        return { ...topic, label: heading || topic.title || topic.id, parent: acrossId };
      }
      // The area says the first part already; repeated, it would name all its topics the same.
      return { ...topic, label: parts.slice(1, -1).join(" · ") || heading || "", parent: own };
    });

  if (areas.length > 0 || topics.length > 0) {
    add({
      id: root,
      kind: "subject",
      label: sources.subjectLabel || subject,
      emoji: sources.subjectEmoji || "🧠",
    });
  }
  for (const { id, strand, standard, level } of areas) {
    const mastery = masteryOf(typeof level === "number" ? level / 100 : null, "working-level");
    add({ id, kind: "strand", label: strand, sub: standard ?? null, parent: root, mastery });
    join(root, id, "tree");
  }
  if (topics.some(({ parent }) => parent === acrossId)) {
    const sub = "topics that span several strands";
    add({ id: acrossId, kind: "strand", label: "Across the subject", sub, parent: root });
    join(root, acrossId, "tree");
  }
  for (const { id: macroId, label, parent, emoji, skillCount = 0 } of topics) {
    const id = `M:${macroId}`;
    const unit = units.get(macroId);
    const met = seen.get(macroId);
    const score = unit?.mastered ? 1 : (unit?.accuracy ?? Number.NaN) / 100;
    add({
      id,
      kind: "macro",
      label,
      sub: count(skillCount, "skill"),
      emoji: emoji || "📘",
      parent,
      mastery: (unit?.attempts ?? 0) > 0 ? masteryOf(score, "journey") : null,
      ref: { macroId },
      flags: {
        opened: !!met?.seen,
        declares: !!met?.ruleId,
        noRule: !!met?.seen && !met.ruleId,
      },
    });
    join(parent, id, "tree");
  }

  const levels = new Map(Object.entries(sources.skillLevels));
  for (const { id: area, skills } of areas) {
    for (const { id: skillId, label, emoji } of skills) {
      const id = `K:${skillId}`;
      const topic = `M:${skillMacro.get(skillId)}`;
      const parent = byId.has(topic) ? topic : area;
      const mastery = masteryOf(
        SKILL_LEVEL_MASTERY.get(String(levels.get(skillId))),
        "skill-level",
      );
      add({ id, kind: "skill", label, emoji: emoji ?? null, parent, mastery, ref: { skillId } });
      join(parent, id, "tree");
    }
  }

  const rules = new Map(Object.entries(web.rules));
  const deps = new Map(Object.entries(web.deps));
  const present = (prefix: string, ids: string[] = []) => ids.filter((id) => byId.has(prefix + id));
  const onMap = [...rules].flatMap(([id, { macros, skills }]) =>
    present("M:", macros).length + present("K:", skills).length > 0 ? [id] : [],
  );
  // One step only: what a rule refers to is shown, what that refers to is not.
  const drawn = [...new Set([...onMap, ...onMap.flatMap((id) => deps.get(id) ?? [])])];
  for (const ruleId of drawn) {
    const { rule = null, concept = null, macros, skills } = rules.get(ruleId) ?? {};
    const macroIds = present("M:", macros);
    const skillIds = present("K:", skills);
    const known = skillIds.flatMap((id) => byId.get(`K:${id}`)?.mastery?.v ?? []);
    const mean = known.length ? known.reduce((sum, v) => sum + v, 0) / known.length : null;
    add({
      id: `R:${ruleId}`,
      kind: "rule",
      label: rule ? ruleLabel(rule) : humaniseRuleId(ruleId),
      sub: concept,
      parent: [...macroIds.map((id) => `M:${id}`), ...skillIds.map((id) => `K:${id}`), root][0],
      mastery: masteryOf(mean, "rule-mean"),
      ref: { ruleId, rule, concept, macroIds, skillIds },
      flags: { shared: macroIds.length > 1, textless: !rule },
    });
  }
  for (const ruleId of drawn) {
    const { macros = [], skills = [] } = rules.get(ruleId) ?? {};
    for (const id of macros) join(`M:${id}`, `R:${ruleId}`, "rule");
    for (const id of skills) join(`K:${id}`, `R:${ruleId}`, "rule");
    for (const id of deps.get(ruleId) ?? []) join(`R:${ruleId}`, `R:${id}`, "ruledep");
  }

  const of = (test: (node: ConceptNode) => unknown) => nodes.filter(test).length;
  return {
    nodes,
    edges: [...edges.values()],
    byId,
    meta: {
      strands: areas.length,
      topics: of(({ kind }) => kind === "macro"),
      topicsOpened: of(({ flags }) => flags.opened),
      topicsWithRule: of(({ flags }) => flags.opened && flags.declares),
      skills: of(({ kind }) => kind === "skill"),
      rules: of(({ kind }) => kind === "rule"),
      sharedRules: of(({ flags }) => flags.shared),
      ruleEdges: [...edges.values()].filter(({ kind }) => kind === "ruledep").length,
      coloured: of(({ mastery }) => mastery),
    },
  };
}
