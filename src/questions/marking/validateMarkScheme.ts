import { isCount, isRecord, listOf } from "../../core/fields.ts";

interface SchemeCheck {
  ok: boolean;
  errors: string[];
  warnings: string[];
}

function isBlank(value: unknown): boolean {
  return typeof value !== "string" || value.trim() === "";
}

function idFault(id: string, earlierIds: Set<string>): string | null {
  if (id === "") return "required";
  if (!/^[a-z0-9][a-z0-9-]{0,39}$/.test(id)) return `"${id}" must be a lowercase slug (a-z0-9-)`;
  if (earlierIds.has(id)) return `duplicate "${id}" — a marker must be able to name one point`;
  return null;
}

function kindFault(detect: unknown, kinds: ReadonlySet<string> | undefined): string | null {
  const kind = isRecord(detect) ? detect.kind : null;
  if (isBlank(kind)) return "required (use {kind:'human'} when no machine should try)";
  return kinds && !kinds.has(kind as string) ? `unknown kind "${kind}"` : null;
}

function criteriaErrors(criteria: unknown[], kinds: ReadonlySet<string> | undefined): string[] {
  const errors: string[] = [];
  const ids = new Set<string>();
  criteria.forEach((criterion, i) => {
    const place = `criteria[${i}]`;
    if (!isRecord(criterion)) {
      errors.push(`${place}: not an object`);
      return;
    }
    const id = typeof criterion.id === "string" ? criterion.id.trim() : "";
    const wrongId = idFault(id, ids);
    if (wrongId) errors.push(`${place}.id: ${wrongId}`);
    ids.add(id);
    if (isBlank(criterion.label)) {
      errors.push(`${place}.label: required — what the point is, in marker language`);
    }
    if (isBlank(criterion.says)) {
      errors.push(`${place}.says: required — what to tell a child who MISSED this point`);
    }
    if (!isCount(criterion.marks)) errors.push(`${place}.marks: required, integer ≥ 1`);
    const wrongKind = kindFault(criterion.detect, kinds);
    if (wrongKind) errors.push(`${place}.detect.kind: ${wrongKind}`);
  });
  return errors;
}

function wordLimitErrors({ minWords, maxWords }: Record<string, unknown>): string[] {
  const errors = Object.entries({ minWords, maxWords })
    .filter(([, limit]) => limit !== undefined && limit !== null && !isCount(limit))
    .map(([name]) => `${name}: must be an integer ≥ 1 when present`);
  if (isCount(minWords) && isCount(maxWords) && maxWords < minWords) {
    errors.push("maxWords: must be ≥ minWords");
  }
  return errors;
}

function sumOfMarks(criteria: unknown[]): number {
  return criteria.reduce<number>(
    (sum, criterion) =>
      sum + (isRecord(criterion) && isCount(criterion.marks) ? criterion.marks : 0),
    0,
  );
}

function humanWarnings(marks: unknown, criteria: unknown[]): string[] {
  const human = criteria.filter(
    (criterion) =>
      isRecord(criterion) && isRecord(criterion.detect) && criterion.detect.kind === "human",
  );
  if (human.length > 0 && human.length === criteria.length) {
    return [
      `every criterion is {kind:'human'} — this item will always return verdict "needs-human", which is honest but means the child gets no immediate feedback`,
    ];
  }
  const humanMarks = sumOfMarks(human);
  if (!isCount(marks) || humanMarks <= marks / 2) return [];
  return [
    `${humanMarks} of ${marks} marks are human-only — most of this item cannot be auto-marked`,
  ];
}

/** Says all that is wrong with a mark scheme. Kinds of detectors are checked when they are given. */
export function validateMarkScheme(
  scheme: unknown,
  { detectorKinds }: { detectorKinds?: ReadonlySet<string> } = {},
): SchemeCheck {
  if (!isRecord(scheme)) return { ok: false, errors: ["not an object"], warnings: [] };
  const { marks } = scheme;
  const criteria = listOf(scheme.criteria);
  const sum = sumOfMarks(criteria);
  const errors = [
    ...(isCount(marks) ? [] : ["marks: required, integer ≥ 1 (the total the item is worth)"]),
    ...(criteria.length > 0
      ? []
      : ["criteria: required — a mark scheme with no creditable points is not a mark scheme"]),
    ...criteriaErrors(criteria, detectorKinds),
    ...(isCount(marks) && sum > 0 && sum !== marks
      ? [
          `marks: criteria sum to ${sum} but the item declares ${marks} — a mark scheme whose points do not add up cannot be shown to a child`,
        ]
      : []),
    ...wordLimitErrors(scheme),
  ];
  return { ok: errors.length === 0, errors, warnings: humanWarnings(marks, criteria) };
}
