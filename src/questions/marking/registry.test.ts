import { describe, expect, test } from "vitest";
import { analyseAnswer, type MarkingAids } from "./analyseAnswer.ts";
import { detectorKinds, registerDetector, runDetector } from "./registry.ts";
import type { DetectFields, DetectorVerdict } from "./types.ts";

interface Setting extends MarkingAids {
  marks?: number;
  label?: string;
}

function run(detect: unknown, answer: string, { marks = 1, label = "", ...aids }: Setting = {}) {
  const criterion = { id: "p", label, says: "S", marks, detect: { kind: "" } };
  return runDetector(detect, { ...analyseAnswer(answer, aids), criterion });
}

type Case = [answer: string, detect: DetectFields, status: string, says: string, Setting?];

/** What the verdict tells: the evidence when there is some, else the reason. */
function told(verdict: DetectorVerdict) {
  return [verdict.status, verdict.evidence ?? verdict.why];
}

describe.each<[string, Case[]]>([
  [
    "human",
    [
      ["Text.", {}, "needs-human", "declared human-marked in the mark scheme"],
      ["Text.", { why: "w".repeat(200) }, "needs-human", "w".repeat(160)],
    ],
  ],
  [
    "any-of",
    [
      ["it swam like a lion", { terms: ["simile|like a"] }, "met", "like a"],
      ["He didn’t  stop.", { terms: ["Didn't stop"] }, "met", "Didn't stop"],
      ["Do you catch a cat5 or a cat?", { terms: ["cat"] }, "met", "cat"],
      [
        "They catch a cat5.",
        { terms: ["cat", "|"] },
        "missed",
        "none of the expected terms appear",
      ],
      ["It is a .* (", { terms: [".*", "("] }, "met", ".*, ("],
      ["It is plain.", { terms: [".*"] }, "missed", "none of the expected terms appear"],
      ["It is a simile.", { terms: ["simile", "b"], min: 2 }, "missed", "1 of 2 expected terms"],
      [
        "simile metaphor",
        { terms: ["simile"] },
        "missed",
        "the expected terms appear, but only as",
      ],
      ["simile metaphor", { terms: ["simile"], requireProse: false }, "met", "simile"],
      [
        "Text.",
        { terms: ["", null, {}] },
        "needs-human",
        'detector "any-of" failed: any-of: no terms',
      ],
    ],
  ],
  [
    "all-of",
    [
      ["Iron rusts in 1066", { terms: ["metal|iron", 1066] }, "met", "iron, 1066"],
      ["Iron rusts", { terms: ["iron", "a|b", "c"] }, "missed", "missing: a|b, c"],
      ["Text.", {}, "needs-human", 'detector "all-of" failed: all-of: no terms declared'],
    ],
  ],
  [
    "length",
    [
      ["one two  three\nfour", { minWords: 4, maxWords: 4 }, "met", "4 words"],
      ["one", { minWords: 2 }, "missed", "1 word — the task asks for at least 2"],
      ["one two three", { maxWords: 2 }, "missed", "3 words — the task asks for at most 2"],
      ["one", { minWords: 0 }, "needs-human", 'detector "length" failed: length: declare'],
    ],
  ],
  [
    "structure",
    [
      [
        "One. Two!\n \nThree?",
        { minParagraphs: 2, minSentences: 3 },
        "met",
        "2 paragraphs, 3 sent",
      ],
      ['He said, "Go."', { minSentences: 2 }, "missed", "1 sentence, needs 2"],
      [
        "One... Two",
        { minParagraphs: 2, minSentences: 3 },
        "missed",
        "1 paragraph, needs 2; 2 sentences, needs 3",
      ],
      ["One.", {}, "needs-human", 'detector "structure" failed: structure: declare'],
    ],
  ],
  [
    "writing-quality",
    [
      ["Text.", { trait: "vocabulary" }, "needs-human", "no language analysis was run"],
      [
        "Text.",
        { trait: "vocabulary" },
        "missed",
        "1 of 2 ambitious words (vast)",
        { analysis: { stats: { wowWords: ["vast"] } } },
      ],
      [
        "Text.",
        { trait: "vocabulary", min: 1 },
        "met",
        "vast",
        { analysis: { stats: { wowWords: ["vast"] } } },
      ],
      ["A b. C d.", { trait: "sentence-variety" }, "missed", "only 2 sentences — variety needs"],
      [
        "Go. I ran as fast as I could. Stop!",
        { trait: "sentence-variety" },
        "met",
        "sentences run from 1 to 7 words",
      ],
      [
        "Go now. I ran. Stop!",
        { trait: "sentence-variety" },
        "missed",
        "every sentence is about the same length (1–2 words)",
      ],
      ["“Go,” I said.", { trait: "punctuation-range" }, "met", '" , .'],
      ["Go... now.", { trait: "punctuation-range" }, "missed", "1 kind of punctuation, needs 3"],
      [
        "Text.",
        { trait: "constructor" },
        "needs-human",
        'detector "writing-quality" failed: writing-quality: unknown trait "constructor" (have: vocabulary, sentence-variety, punctuation-range)',
      ],
    ],
  ],
  [
    "judged",
    [
      ["Text.", { criterion: "!" }, "needs-human", 'detector "judged" failed: judged: declare'],
      ["Text.", { criterion: "tone" }, "needs-human", "no language analysis was run"],
      [
        "Text.",
        { criterion: "tone" },
        "needs-human",
        "the analyser ran in heuristic mode",
        { analysis: { mode: "heuristic", criteria: [{ name: "tone", met: true }] } },
      ],
      [
        "Text.",
        {},
        "needs-human",
        'the analyser did not report on "Tone" — it judged: plot, pace',
        {
          label: "Tone",
          analysis: {
            mode: "ai",
            criteria: [
              { name: "plot", met: true },
              { name: "pace", met: true },
            ],
          },
        },
      ],
      [
        "Text.",
        {},
        "met",
        "judged met by the language analyser",
        {
          label: "uses imagery",
          analysis: { mode: "ai", criteria: [{ name: "Uses Imagery!", met: true }] },
        },
      ],
      [
        "Text.",
        { criterion: "tone" },
        "missed",
        "Too flat",
        { analysis: { mode: "ai", criteria: [{ name: "tone", met: false, comment: "Too flat" }] } },
      ],
    ],
  ],
  [
    "lines",
    [
      ["Dear Ms Bird,\nPlease come.\n\nYours, Kim", { min: 3 }, "met", "3 lines"],
      ["Dear Ms Bird, please come.", { min: 3 }, "missed", "1 line, needs 3"],
    ],
  ],
  [
    "joined",
    [
      ["The dragon brethes fire when he is cross", { link: "when" }, "met", "when"],
      ["We had cake and balloons", { link: "and" }, "met", "and"],
      ["We had cake", { link: "and" }, "missed", "the word “and” is missing"],
      ["the robot he but metal arm it", { link: "but" }, "missed", "the words make no sentence"],
      ["the sea and is it big the fish", { link: "and" }, "missed", "the words make no sentence"],
    ],
  ],
  [
    "thought",
    [
      ["It shows that she is lonely.", {}, "met", "lonely"],
      ["This is an effective technique.", {}, "missed", "says nothing of its own"],
      [
        "The hat and the coat are red.",
        { says: "but" },
        "missed",
        "does not put its ideas together",
      ],
      ["A cat sat on the red wall.", { named: 2 }, "missed", "too little", { source: "The cat." }],
      ["People do that.", { terms: ["~people"] }, "met", "people"],
    ],
  ],
  [
    "quoted",
    [
      [
        "He is “as quick as light”.",
        { of: "quick" },
        "met",
        "quick",
        { source: "As quick as light." },
      ],
      [
        "He wore “a hat”.",
        { of: "quick" },
        "missed",
        "no words",
        { source: "A quick man in a hat." },
      ],
    ],
  ],
])("%s", (kind, cases) => {
  test.each(cases)("%j judged by %j is %s", (answer, detect, status, says, setting) => {
    const verdict = run({ kind, ...detect }, answer, setting);
    expect(told(verdict)).toEqual([status, expect.stringContaining(says)]);
  });
});

const words = (count: number, name = "w") =>
  Array.from({ length: count }, (_, i) => `${name}${i}`).join(" ");

test.each<[string, DetectFields, string, string, string]>([
  ["He is “Quick and red,” it says", {}, "the fox, quick and red", "met", '"quick and red"'],
  ["It is 'quick and red'", { requireMarks: true }, "quick and red fox", "met", '"quick and red"'],
  [
    "I don't know, quick and red",
    { requireMarks: true },
    "quick and red fox",
    "missed",
    "the words are the source's but they are not inside quotation marks",
  ],
  ["cold and still", {}, "The night—cold and still—fell", "met", '"cold and still"'],
  ["and red quick", {}, "quick and red", "missed", "no phrase from the source appears"],
  ["w0 w1 x w3 w4", { minWords: 2, count: 2 }, words(9), "met", '"w0 w1" · "w3 w4"'],
  ["w0 w1 x w3 w4", { minWords: 2, count: 3 }, words(9), "missed", "2 of 3 quotations"],
  [`"${words(30)}"`, {}, words(50), "met", `"${words(30)}`],
  [
    `"${words(31)}"`,
    {},
    words(50),
    "missed",
    "a 30+ word stretch is copied straight from the source — quote a short phrase instead",
  ],
  ["Text.", {}, " … ", "needs-human", "no source text was declared"],
  ["Text.", {}, "two words", "needs-human", "the declared source is only 2 words"],
])("quotes-source: %j with %j from %j is %s", (answer, detect, source, status, says) => {
  const verdict = run({ kind: "quotes-source", ...detect }, answer, { source });
  expect(told(verdict)).toEqual([status, expect.stringContaining(says.slice(0, 200))]);
});

test("a pool of points gives a mark for each point made, up to its worth", () => {
  const pool = {
    kind: "points-pool",
    points: [{ label: "heat", terms: ["hot", "warm"] }, { terms: ["light|bright"] }, {}],
  };
  expect(run(pool, "It is warm and bright", { marks: 2 })).toEqual({
    status: "met",
    earned: 2,
    outOf: 2,
    evidence: "heat; bright",
    missing: ["?"],
  });
  expect(run(pool, "It is bright", { marks: 2 })).toMatchObject({
    status: "partial",
    earned: 1,
    missing: ["heat", "?"],
  });
  expect(run(pool, "It is dark", { marks: 2 })).toMatchObject({ status: "missed", evidence: null });
  expect(run({ kind: "points-pool", points: [] }, "It")).toMatchObject({ status: "needs-human" });
});

test("a kind that is unknown, fails or talks nonsense leaves the point to a human", () => {
  registerDetector("nonsense", () => ({ status: "partial", earned: 1, outOf: 0 }));
  const reasons = [null, { kind: "__proto__" }, { kind: "nonsense" }].map(
    (detect) => run(detect, "Text.").why,
  );
  expect(reasons).toEqual([
    'no detector for kind "(none)" — this point was not judged',
    'no detector for kind "__proto__" — this point was not judged',
    'detector "nonsense" returned no verdict',
  ]);
});

test("a kind is registered once", () => {
  expect(() => registerDetector("human", () => ({ status: "met" }))).toThrow(
    'free-text detector "human" registered twice',
  );
  expect(detectorKinds()).toContain("human");
});
