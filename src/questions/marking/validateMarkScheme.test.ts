import { expect, test } from "vitest";
import { validateMarkScheme } from "./validateMarkScheme.ts";

const point = { id: "p", label: "L", says: "S", marks: 1, detect: { kind: "any-of" } };
const human = { ...point, detect: { kind: "human" } };
const scheme = (criteria: unknown, rest: object = {}) => ({ marks: 1, criteria, ...rest });
const detectorKinds = new Set(["any-of", "human"]);

test.each<[unknown, string[]]>([
  [scheme([point]), []],
  [scheme([point], { minWords: 5, maxWords: 5 }), []],
  [scheme([{ ...point, id: ` ${"a".repeat(40)} ` }]), []],
  [null, ["not an object"]],
  [[point], ["not an object"]],
  [{}, ["marks: required", "criteria: required"]],
  [scheme([point], { marks: "1" }), ["marks: required"]],
  [scheme([null, point]), ["criteria[0]: not an object"]],
  [
    scheme([{ id: " ", label: " ", says: 5, marks: 0.5, detect: "human" }]),
    [
      "criteria[0].id: required",
      "criteria[0].label: required",
      "criteria[0].says: required",
      "criteria[0].marks: required",
      "criteria[0].detect.kind: required",
    ],
  ],
  [scheme([{ ...point, id: "Point-1" }]), ['criteria[0].id: "Point-1" must be']],
  [scheme([{ ...point, id: "-point" }]), ['criteria[0].id: "-point" must be']],
  [scheme([{ ...point, id: "a".repeat(41) }]), ['criteria[0].id: "aaa']],
  [scheme([point, point], { marks: 2 }), ['criteria[1].id: duplicate "p"']],
  [
    scheme([{ ...point, detect: { kind: "constructor" } }]),
    ['criteria[0].detect.kind: unknown kind "constructor"'],
  ],
  [scheme([point], { marks: 5 }), ["marks: criteria sum to 1 but the item declares 5"]],
  [scheme([point], { minWords: 0, maxWords: "9" }), ["minWords: must be", "maxWords: must be"]],
  [scheme([point], { minWords: 6, maxWords: 5 }), ["maxWords: must be ≥ minWords"]],
])("%j has the errors %j", (given, errors) => {
  const check = validateMarkScheme(given, { detectorKinds });
  expect(check.errors).toEqual(errors.map((start) => expect.stringContaining(start)));
  expect(check.ok).toBe(errors.length === 0);
});

test("kinds are checked only when they are given", () => {
  const unknown = scheme([{ ...point, detect: { kind: "new-kind" } }]);
  expect(validateMarkScheme(unknown).ok).toBe(true);
});

test.each([
  ["all human", [human], 1, [expect.stringContaining("every criterion is {kind:'human'}")]],
  ["half human", [point, { ...human, id: "h" }], 2, []],
  [
    "mostly human",
    [point, { ...human, id: "h", marks: 2 }],
    3,
    ["2 of 3 marks are human-only — most of this item cannot be auto-marked"],
  ],
])("a scheme that is %s warns as it should", (_, criteria, marks, warnings) => {
  expect(validateMarkScheme({ marks, criteria })).toEqual({ ok: true, errors: [], warnings });
});
