import { readdirSync } from "node:fs";
import { expect, test } from "vitest";
import { seededRandom } from "../../src/core/random.ts";
import { answerAsResponse, initialResponse, isAnswerCorrect } from "../../src/questions/answers.ts";
import { markFreeText } from "../../src/questions/marking/markFreeText.ts";
import type { MadeQuestion, Skill, SubjectContent } from "./types.ts";

/** Every strand file exports one `…Strand`; a new file takes part by lying in its subject's folder. */
const folders = readdirSync(import.meta.dirname, { withFileTypes: true }).filter((entry) =>
  entry.isDirectory(),
);

const strands: { file: string; strand: SubjectContent["strands"][number] }[] = [];
for (const folder of folders) {
  for (const name of readdirSync(`${import.meta.dirname}/${folder.name}`)) {
    if (!name.endsWith(".ts")) continue;
    const module = (await import(
      /* @vite-ignore */ `${import.meta.dirname}/${folder.name}/${name}`
    )) as Record<string, unknown>;
    for (const [key, value] of Object.entries(module)) {
      if (!key.endsWith("Strand")) continue;
      strands.push({
        file: `${folder.name}/${name}`,
        strand: value as SubjectContent["strands"][number],
      });
    }
  }
}

const skills = strands.flatMap(({ strand }) => strand.topics.flatMap((topic) => topic.skills));

function faults(skill: Skill, question: MadeQuestion): string[] {
  const found: string[] = [];
  const options = question.options ?? [];
  if (question.question.trim() === "") found.push("no question text");
  if (new Set(options).size !== options.length) found.push("an option stands twice");
  if (options.some((option) => !option.trim())) found.push("an option is empty");
  if (["mcq", "numeric", "binary"].includes(question.type)) {
    if (options.length < 2) found.push("fewer than two options");
    if (!options.includes(String(question.answer))) found.push("the answer is no option");
  }
  for (const key of Object.keys(question.feedback ?? {})) {
    if (options.length > 0 && !options.includes(key)) found.push(`feedback on "${key}"`);
  }
  if (question.type === "free-text") {
    // What no rule can judge is left to a human; the model answer earns all the rest.
    const { awarded, markable, schemeErrors } = markFreeText(question, String(question.answer));
    if (schemeErrors) found.push(`mark scheme: ${schemeErrors[0]}`);
    else if (awarded !== markable) found.push(`the model answer earns ${awarded} of ${markable}`);
  } else if (question.type !== "draw-line") {
    const response =
      question.type === "hottext" ? String(question.answer).split("|") : answerAsResponse(question);
    if (!isAnswerCorrect(question, response)) found.push("its answer is wrong");
  }
  // "It needs [air] and [water]": whoever fills them in the other way round is right as well.
  if (question.type === "gap-match") {
    const parts = (question.payload?.parts ?? []) as string[];
    if (parts.slice(1, -1).some((part) => /^ *(and|or|\+|,) *$/.test(part))) {
      found.push("two gaps can change places");
    }
  }
  if (question.type !== "free-text" && isAnswerCorrect(question, initialResponse(question))) {
    found.push("right without being touched");
  }
  if (question.type === "categorize") {
    const asked = [question.question, question.payload?.items].flat().join("\n");
    const quoted = question.teach?.steps?.map(({ expr }) => expr ?? "") ?? [];
    const foreign = quoted.filter((text) => /[a-z]{3} [a-z]/.test(text) && !asked.includes(text));
    if (foreign.length > 0) found.push(`the working is about something else: ${foreign[0]}`);
  }
  if (!question.hint) found.push("no hint");
  if (!question.workingSteps?.length && question.type !== "free-text") found.push("no working");
  if (/undefined|NaN|\[object/.test(JSON.stringify(question))) found.push("a hole in a text");
  return found.map((fault) => `${skill.id}: ${fault}: ${JSON.stringify(question).slice(0, 300)}`);
}

test("every skill makes sound questions at every level", () => {
  const found: string[] = [];
  for (const skill of skills) {
    const texts = new Set<string>();
    for (const level of [0, 1, 2] as const) {
      for (let seed = 1; seed <= 25; seed++) {
        const question = skill.make(level, seededRandom(seed * 7919 + level));
        texts.add(JSON.stringify([question.question, question.payload, question.answer]));
        found.push(...faults(skill, question));
      }
    }
    if (texts.size < 12) found.push(`${skill.id}: only ${texts.size} different questions`);
  }
  expect(found.slice(0, 20)).toEqual([]);
});

test("ids are unique, safe in an address, and what a skill needs exists", () => {
  const ids = [
    ...skills.map((skill) => skill.id),
    ...strands.flatMap((s) => s.strand.topics.map((t) => t.id)),
  ];
  expect(
    ids.filter((id, i) => ids.indexOf(id) !== i || !/^[a-z0-9]+(-[a-z0-9]+)*$/.test(id)),
  ).toEqual([]);
  const known = new Set(skills.map((skill) => skill.id));
  const missing = skills.flatMap((skill) => (skill.needs ?? []).filter((id) => !known.has(id)));
  expect(missing).toEqual([]);
});

test("pressing the smallest or the greatest number is no way through a sum", () => {
  const sums = strands
    .filter(({ file }) => /^(maths|reasoning)\//.test(file))
    .flatMap(({ strand }) => strand.topics.flatMap((topic) => topic.skills));
  const found = sums.flatMap((skill) =>
    ([0, 1, 2] as const).flatMap((level) => {
      const places = Array.from({ length: 60 }, (_, i) =>
        skill.make(level, seededRandom(i * 7919 + level)),
      ).flatMap(({ type, options = [], answer }) => {
        const plain = options.map((option) => option.replace("−", "-").replace(/[£,]/g, ""));
        // Fractions, powers and pence beside pounds do not sort by their first number.
        if (type !== "numeric" || plain.some((text) => /\d[/p]| × |[^\d.]\d/.test(text))) return [];
        const values = plain.map(Number.parseFloat);
        const right = values[options.indexOf(String(answer))] ?? Number.NaN;
        return [values.filter((value) => value < right).length / (values.length - 1)];
      });
      const always = [0, 1].find(
        (end) => places.filter((at) => at === end).length > 0.9 * places.length,
      );
      return places.length >= 20 && always !== undefined
        ? [`${skill.id}, level ${level}: always the ${always ? "greatest" : "smallest"}`]
        : [];
    }),
  );
  expect(found).toEqual([]);
});
