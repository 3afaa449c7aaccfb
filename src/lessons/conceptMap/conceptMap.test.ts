import fc from "fast-check";
import { beforeEach, expect, test, vi } from "vitest";
import { endSession, startSession } from "../../core/session.ts";
import type { MacroskillLesson } from "../types.ts";
import { buildConceptGraph, humaniseRuleId, type MapSources } from "./conceptGraph.ts";
import { placeLabels } from "./labels.ts";
import {
  conceptViewBox,
  layoutConceptMap,
  MARK_SIZES,
  neighbourhoodOf,
  nodeTowards,
} from "./layout.ts";
import { gripOf, moveView, placeAt } from "./mapMove.ts";
import { visitRules } from "./rememberedRules.ts";
import { absorbLesson, asRuleWeb, mergeRuleWeb } from "./ruleWeb.ts";
import type { RuleWeb } from "./types.ts";

const EMPTY = asRuleWeb(null);

const declared = (ruleId: string, skillId: string, ruleRef?: string) => ({
  skillId,
  teachTier: "declared",
  teach: { ruleId, rule: `Rule ${ruleId}`, steps: [{ say: "First…", ruleRef }] },
});

test("a lesson adds the rules that it declares, and the first wording stays", () => {
  const first: MacroskillLesson = {
    id: "adding",
    title: "Adding",
    ruleId: "carry",
    rule: "Ten ones make a ten.",
    ruleSkillId: "add2",
    examples: [declared("line-up", "add3", "place-value"), { skillId: "add4" }],
  };
  const web = absorbLesson(EMPTY, first);
  expect(web.rules).toMatchObject({
    carry: { rule: "Ten ones make a ten.", macros: ["adding"], skills: ["add2"] },
    "line-up": { rule: "Rule line-up", skills: ["add3"] },
    "place-value": { rule: null, macros: [], skills: [] },
  });
  expect(web.deps).toEqual({ "line-up": ["place-value"] });
  expect(web.skillMacro).toEqual({ add3: "adding", add4: "adding" });

  const more = absorbLesson(web, { id: "money", ruleId: "carry", rule: "Other words" });
  expect(more.rules.carry).toMatchObject({
    rule: "Ten ones make a ten.",
    macros: ["adding", "money"],
  });
  expect(web.rules.carry?.macros).toEqual(["adding"]);
  expect(absorbLesson(web, { title: "No id" })).toEqual(web);
});

const ids = fc.constantFrom("a", "b", "constructor", "__proto__");
const lessons = fc.array(
  fc.record({
    id: ids,
    ruleId: fc.option(ids, { nil: undefined }),
    rule: fc.option(fc.constantFrom("One way", "Another way"), { nil: undefined }),
    examples: fc.array(
      fc.tuple(ids, ids, ids).map((names) => declared(...names)),
      { maxLength: 2 },
    ),
  }),
  { maxLength: 4 },
);
const webs = lessons.map((opened) => opened.reduce(absorbLesson, EMPTY));

/** Everything that a record knows, one line a fact. */
function facts(web: RuleWeb): string[] {
  const each = <T>(record: Record<string, T>, tell: (value: T) => string[]) =>
    Object.entries(record).flatMap(([id, value]) => tell(value).map((fact) => `${id} ${fact}`));
  return [
    ...each(web.macros, ({ ruleId }) => ["seen", ...(ruleId ? ["declares"] : [])]),
    ...each(web.rules, ({ rule, macros, skills }) => [
      ...(rule ? ["has words"] : []),
      ...macros.map((id) => `in topic ${id}`),
      ...skills.map((id) => `in skill ${id}`),
    ]),
    ...each(web.deps, (needed) => needed.map((id) => `needs ${id}`)),
    ...each(web.skillMacro, () => ["has a topic"]),
    ...each(web.skillRule, () => ["has a rule"]),
  ];
}

test("a merge knows all that either record knew, and nothing twice", () => {
  fc.assert(
    fc.property(webs, webs, (own, stored) => {
      const merged = facts(mergeRuleWeb(own, JSON.parse(JSON.stringify(stored))));
      expect(new Set(merged)).toEqual(new Set([...facts(own), ...facts(stored)]));
      expect(merged).toHaveLength(new Set(merged).size);
    }),
  );
});

test("of two wordings the stored one wins, and the device's places come first", () => {
  const rule = (words: string | null, macros: string[]) =>
    ({ ...EMPTY, rules: { r: { rule: words, concept: null, macros, skills: [] } } }) as RuleWeb;
  const merge = (own: string | null, stored: string | null) =>
    mergeRuleWeb(rule(own, ["a", "b"]), rule(stored, ["c", "a"])).rules.r;
  expect(merge("Mine", "Stored")).toMatchObject({ rule: "Stored", macros: ["a", "b", "c"] });
  expect(merge("Mine", null)).toMatchObject({ rule: "Mine", macros: ["a", "b", "c"] });
  expect(mergeRuleWeb(rule("Mine", ["a"]), { ...rule("New", ["z"]), v: 2 }).rules.r?.rule).toBe(
    "Mine",
  );
});

/** A back-end that keeps one record per token, and fails when it is told to. */
let stored: Record<string, RuleWeb>;
let failures: number;
beforeEach(() => {
  stored = {};
  failures = 0;
  const items = new Map<string, string>();
  vi.stubGlobal("sessionStorage", {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, value: string) => items.set(key, value),
    removeItem: (key: string) => items.delete(key),
  });
  vi.stubGlobal("fetch", async (_: string, { method, headers, body }: RequestInit) => {
    const child = (headers as Record<string, string>).Authorization as string;
    await new Promise((done) => setTimeout(done, 1));
    if (failures-- > 0) throw new TypeError("Failed to fetch");
    if (method === "PUT") stored[child] = JSON.parse(String(body));
    return Response.json(stored[child] ?? {});
  });
});
const lesson = (id: string) => ({ id, ruleId: `rule-${id}`, rule: `About ${id}` });

test.each([
  [0, ["old", "new"]],
  [1, ["old", "new"]],
  [2, ["old"]],
])("after %i failed reads, the back-end knows %j", async (failed, known) => {
  startSession({ token: "amber", kid: { id: "amber" } });
  stored["Bearer amber"] = absorbLesson(EMPTY, lesson("old"));
  failures = failed;
  await visitRules("amber", () => {}).remember(lesson("new"));
  expect(Object.keys(stored["Bearer amber"].macros).sort()).toEqual([...known].sort());

  // What could not be written then is still on the device, and goes along with the next lesson.
  await visitRules("amber", () => {}).remember(lesson("next"));
  expect(Object.keys(stored["Bearer amber"].macros).sort()).toEqual(["new", "next", "old"]);
});

test("what another tab has written since is still there", async () => {
  startSession({ token: "amber", kid: { id: "amber" } });
  const visit = visitRules("amber", () => {});
  await visit.remember(lesson("first"));
  stored["Bearer amber"] = absorbLesson(stored["Bearer amber"]!, lesson("elsewhere"));
  await visit.remember(lesson("next"));
  expect(Object.keys(stored["Bearer amber"].macros).sort()).toEqual(["elsewhere", "first", "next"]);
});

test("a record that a newer app has stored is not overwritten", async () => {
  startSession({ token: "amber", kid: { id: "amber" } });
  const newer = { v: 2, topics: ["old"] } as unknown as RuleWeb;
  stored["Bearer amber"] = newer;
  await visitRules("amber", () => {}).remember(lesson("new"));
  expect(stored["Bearer amber"]).toEqual(newer);
});

test.each([["milo"], [undefined]])("rules stay with their child (the next is %s)", async (next) => {
  startSession({ token: "amber", kid: { id: next && "amber" } });
  const show = vi.fn();
  const visit = visitRules(next && "amber", show);
  const secret = visit.remember(lesson("secret"));
  show.mockClear();
  endSession();
  startSession({ token: "milo", kid: { id: next } });
  const shown = visitRules(next, () => {}).web;
  await Promise.all([secret, visit.remember(lesson("late"))]);
  expect(shown).toEqual(EMPTY);
  expect(stored["Bearer milo"]).toBeUndefined();
  expect(show).not.toHaveBeenCalled();
});

const skill = (id: string, year = 5) => ({ id, label: `Skill ${id}`, year });
const sources = (changes: Partial<MapSources> = {}): MapSources => ({
  subject: "maths",
  subjectLabel: "Maths",
  subjectEmoji: "📐",
  year: 5,
  catalog: [
    {
      subject: "maths",
      strands: [
        { strand: "Number & Place Value", skills: [skill("n1"), skill("n2"), skill("n9", 9)] },
        { strand: "Shape", skills: [skill("s1")] },
        { strand: "Later", skills: [skill("l9", 9)] },
      ],
    },
  ],
  macros: [
    { id: "big", subject: "maths", title: "Number & place value · Big numbers · Year 5", year: 5 },
    { id: "mix", subject: "maths", title: "Puzzles · Year 5", year: 5, skillCount: 1 },
    { id: "old", subject: "maths", title: "Shape · Solids · Year 9", year: 9 },
  ],
  journey: {
    units: [
      { id: "big", title: "", status: "", firstSkill: "n1", attempts: 4, accuracy: 70 },
      { id: "mix", title: "", status: "", firstSkill: "", attempts: 0, accuracy: 90 },
    ],
  },
  skillLevels: { n1: 0, n2: "2", s1: 3 },
  workingLevels: new Map([["maths|shape", { level: 90 }]]),
  ruleStore: EMPTY,
  ...changes,
});

test("the graph joins the curriculum with the child's own results", () => {
  const { nodes, meta } = buildConceptGraph(sources());
  const told = nodes.map(({ id, parent, label, mastery }) => [id, parent, label, mastery?.band]);
  expect(told).toEqual([
    ["S:maths", null, "Maths", undefined],
    ["T:maths|numberplacevalue", "S:maths", "Number & Place Value", undefined],
    ["T:maths|shape", "S:maths", "Shape", "Strong"],
    ["T:maths|__general", "S:maths", "Across the subject", undefined],
    ["M:big", "T:maths|numberplacevalue", "Big numbers", "Building"],
    ["M:mix", "T:maths|__general", "Puzzles · Year 5", undefined],
    ["K:n1", "M:big", "Skill n1", "Started"],
    ["K:n2", "T:maths|numberplacevalue", "Skill n2", "Strong"],
    ["K:s1", "T:maths|shape", "Skill s1", undefined],
  ]);
  expect(meta).toMatchObject({ strands: 2, topics: 2, skills: 3, coloured: 4 });
  expect(buildConceptGraph(sources({ subject: "magic" })).nodes).toEqual([]);
});

test("rules join the topics that use them, and the rules that they need", () => {
  const ruleStore = [
    {
      id: "big",
      ruleId: "r",
      rule: "Read it in threes.",
      ruleSkillId: "n1",
      examples: [declared("r", "n2", "auto:place-value")],
    },
    { id: "mix", ruleId: "r" },
    { id: "elsewhere", ruleId: "unseen", examples: [declared("unseen", "x", "auto:place-value")] },
  ].reduce(absorbLesson, EMPTY);
  const graph = buildConceptGraph(sources({ ruleStore }));
  expect(graph.nodes.filter(({ kind }) => kind === "rule")).toMatchObject([
    { id: "R:r", parent: "M:big", flags: { shared: true }, mastery: { v: 0.67, band: "Building" } },
    { label: "Place value", parent: "S:maths", flags: { textless: true }, mastery: null },
  ]);
  expect(graph.meta).toMatchObject({ topicsOpened: 2, rules: 2, sharedRules: 1, ruleEdges: 1 });
  expect([...(neighbourhoodOf(graph, "R:r") ?? [])].sort()).toEqual(
    [
      "S:maths",
      "T:maths|numberplacevalue",
      "M:big",
      "M:mix",
      "K:n1",
      "K:n2",
      "R:r",
      "R:auto:place-value",
    ].sort(),
  );
  expect(["auto:", "auto:a_b.c"].map(humaniseRuleId)).toEqual(["rule", "A b c"]);
});

/** A subject as full as `areas`, `topics` an area and `skills` a topic make it, with every rule met. */
function bigGraph(areas: number, topics: number, skills: number) {
  const macros = Array.from({ length: areas * topics }, (_, i) => ({
    id: `t${i}`,
    subject: "maths",
    title: `Area ${i % areas} · Topic number ${i} · Year 5`,
    year: 5,
  }));
  const skillsOf = (topic: string) => Array.from({ length: skills }, (_, i) => `${topic}-${i}`);
  const strands = Array.from({ length: areas }, (_, area) => ({
    strand: `Area ${area}`,
    skills: macros
      .filter((_, i) => i % areas === area)
      .flatMap(({ id }) => skillsOf(id).map((s) => skill(s))),
  }));
  const ruleStore = macros
    .map(({ id }) => ({ ...lesson(id), examples: skillsOf(id).map((skillId) => ({ skillId })) }))
    .reduce(absorbLesson, EMPTY);
  return buildConceptGraph(
    sources({ catalog: [{ subject: "maths", strands }], macros, journey: null, ruleStore }),
  );
}

const graphs = fc.tuple(
  fc.integer({ min: 1, max: 9 }),
  fc.integer({ min: 1, max: 6 }),
  fc.integer({ min: 1, max: 5 }),
);

test("no two nodes of a map touch, and no two names", () => {
  fc.assert(
    fc.property(graphs, fc.double({ min: 0.3, max: 2, noNaN: true }), (counts, scale) => {
      const graph = bigGraph(...counts);
      const layout = layoutConceptMap(graph);
      const spots = graph.nodes.map(({ id, kind }) => ({
        id,
        u: MARK_SIZES[kind],
        ...layout.pos.get(id)!,
      }));
      for (const [i, one] of spots.entries()) {
        for (const other of spots.slice(i + 1)) {
          const room = Math.hypot(one.x - other.x, one.y - other.y) - one.u - other.u;
          expect(room, `${one.id} and ${other.id}`).toBeGreaterThan(0);
        }
      }
      const frame = { left: 0, top: 0, right: layout.size, bottom: layout.size };
      const options = { frame, scale, showSkills: true, bright: null, selected: null };
      const rows = [...placeLabels(graph, layout, options)].flatMap(
        ([id, { lines, x, y, anchor, size }]) =>
          lines.map((line, i) => {
            const width = line.length * size * 0.6;
            const left = x - width * { start: 0, middle: 0.5, end: 1 }[anchor];
            return {
              id,
              left,
              right: left + width,
              top: y + (i * 1.15 - 0.75) * size,
              bottom: y + i * 1.15 * size,
            };
          }),
      );
      for (const [i, one] of rows.entries()) {
        for (const other of rows.slice(i + 1)) {
          const isApart =
            one.right <= other.left ||
            other.right <= one.left ||
            one.bottom <= other.top ||
            other.bottom <= one.top;
          expect(isApart || one.id === other.id, `${one.id} and ${other.id}`).toBe(true);
        }
      }
    }),
    { numRuns: 30 },
  );
});

test("the arrow keys reach every node", () => {
  const graph = bigGraph(4, 3, 2);
  const layout = layoutConceptMap(graph);
  const reached = new Set(["S:maths"]);
  for (const id of reached) {
    for (const key of ["ArrowUp", "ArrowDown", "ArrowLeft", "ArrowRight"]) {
      const next = nodeTowards(graph, layout, id, key);
      if (next) reached.add(next);
    }
  }
  expect(reached.size).toBe(graph.nodes.length);
});

test("the window stays near the map, and what is dragged stays under the finger", () => {
  const layout = layoutConceptMap(buildConceptGraph(sources()));
  expect(conceptViewBox(layout, { zoom: 2, centre: null })).toBe("240 240 480 480");
  expect(conceptViewBox(layout, { zoom: 2, centre: { x: 900, y: 100 } })).toBe("624 -140 480 480");
  expect(conceptViewBox(layout, { zoom: 0.1, centre: null })).toBe("-144 -144 1600 1600");

  const box = { left: 0, top: 0, width: 400, height: 400 } as DOMRect;
  const window = { x: 240, y: 240, w: 480 };
  const [from, to] = [
    [
      { x: 150, y: 200 },
      { x: 250, y: 200 },
    ],
    [
      { x: 160, y: 210 },
      { x: 280, y: 210 },
    ],
  ].map((fingers) => gripOf(fingers, box)) as [
    ReturnType<typeof gripOf>,
    ReturnType<typeof gripOf>,
  ];
  const view = moveView(layout, 400, { view: { zoom: 2, centre: null }, window, grip: from }, to);
  expect(view.zoom).toBeCloseTo(2.4);
  const w = layout.size / view.zoom;
  const after = { x: view.centre!.x - w / 2, y: view.centre!.y - w / 2, w };
  expect(placeAt(after, 400, to).x).toBeCloseTo(placeAt(window, 400, from).x);
  expect(placeAt(after, 400, to).y).toBeCloseTo(placeAt(window, 400, from).y);
});
