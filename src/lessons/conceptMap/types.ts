/** What a child's device remembers of a topic whose lesson was opened. */
export interface RuleWebTopic {
  seen?: boolean;
  /** Missing or null when the lesson declares no rule. */
  ruleId?: string | null;
  rule?: string | null;
  concept?: string | null;
  ruleSkillId?: string | null;
  topic?: string | null;
}

/** A rule with the topics and skills that use it, in the order in which the child met them. */
export interface RuleWebRule {
  /** Missing or null while only a step of another rule's example points at it. */
  rule?: string | null;
  concept?: string | null;
  macros: string[];
  skills: string[];
}

/** The rules that a child has met in lessons. Stored, so its shape stays. */
export interface RuleWeb {
  v: 1;
  macros: Record<string, RuleWebTopic>;
  rules: Record<string, RuleWebRule>;
  /** Rule → the rules that the steps of its examples refer to. */
  deps: Record<string, string[]>;
  /** Skill → the topic whose lesson covered it. */
  skillMacro: Record<string, string>;
  /** Skill → the rule that its example declares. */
  skillRule: Record<string, string>;
}

export type MasteryBand = "Strong" | "Building" | "Started";
export type MasterySource = "skill-level" | "journey" | "working-level" | "rule-mean";

export interface NodeMastery {
  /** From 0 to 1. */
  v: number;
  band: MasteryBand;
  source: MasterySource;
}

export type NodeKind = "subject" | "strand" | "macro" | "skill" | "rule";

export interface ConceptNode {
  id: string;
  kind: NodeKind;
  label: string;
  /** A second line. */
  sub: string | null;
  emoji: string | null;
  /** The node that it hangs from. */
  parent: string | null;
  /** Null: not started. */
  mastery: NodeMastery | null;
  ref: {
    macroId?: string;
    skillId?: string;
    ruleId?: string;
    /** A rule's full wording. */
    rule?: string | null;
    concept?: string | null;
    /** The topics and skills on this map that use the rule. */
    macroIds?: string[];
    skillIds?: string[];
  };
  flags: {
    /** The topic's lesson was opened. */
    opened?: boolean;
    /** Its lesson declares a rule. */
    declares?: boolean;
    /** Opened, and no rule declared. */
    noRule?: boolean;
    /** More than one topic on this map uses the rule. */
    shared?: boolean;
    /** A rule whose own lesson was not opened yet. */
    textless?: boolean;
  };
}

/** From parent to child, from a topic or skill to its rule, or from a rule to one that it needs. */
export type EdgeKind = "tree" | "rule" | "ruledep";

export interface ConceptEdge {
  id: string;
  from: string;
  to: string;
  kind: EdgeKind;
}

export interface MapCounts {
  strands: number;
  topics: number;
  topicsOpened: number;
  topicsWithRule: number;
  skills: number;
  rules: number;
  sharedRules: number;
  ruleEdges: number;
  /** Nodes that the child's own results colour. */
  coloured: number;
}

/** One subject in one school year. */
export interface ConceptGraph {
  nodes: ConceptNode[];
  edges: ConceptEdge[];
  byId: Map<string, ConceptNode>;
  meta: MapCounts;
}
