import { expect, test } from "vitest";
import { percentOf } from "../../src/core/numbers.ts";
import { type Random, seededRandom } from "../../src/core/random.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { readinessBand } from "../../src/questions/sessions/papers/report/bands.ts";
import type { ExamQuestion, TestReport } from "../../src/questions/sessions/papers/types.ts";
import type { QuestionResponse } from "../../src/questions/types.ts";
import { PAPERS } from "../content/papers/papers.ts";
import { DAY_MS, diary } from "../learner/days.ts";
import { draw, questionOf, servings } from "../questions/servings.ts";
import { purse } from "../rewards/points.ts";
import { startTestApi, type TestClient } from "../testClient.ts";
import { compare, gradeWord, gradingOf } from "./examGrades.ts";
import { mockPacks, planPaper, planReadiness } from "./exams.ts";
import { marksBeyondLuck } from "./luck.ts";

const NEGATIVE = { paperId: "uk-selective-mixed" };
const MATHS = { subject: "maths", year: 5, count: 10, durationMin: 15 };

type Answer = (question: ExamQuestion, place: number) => QuestionResponse;

/** Starts a paper and hands it in. */
async function sit(client: TestClient, wishes: object, answer: Answer, path = "/exams") {
  const paper = await client.post(path, wishes);
  const answers = paper.questions.map((question: ExamQuestion, i: number) => ({
    questionId: question.questionId,
    response: answer(question, i),
  }));
  const send = () => client.post(`/exams/${paper.examId}/submit`, { answers });
  return { paper, send, report: (await send()) as TestReport };
}

test.each(["uk", "us", "in"] as const)(
  "%s: every paper in the list is handed out as it says, without an answer",
  async (region) => {
    const api = await startTestApi(region);
    const amber = await api.signIn("Amber");
    const ids = new Set<string>();
    for (const { id, questions, marks, durationMin, negative } of mockPacks(region)) {
      const paper = await amber.post("/exams", { paperId: id });
      expect(paper.questions, id).toHaveLength(questions);
      const worth = paper.questions.reduce(
        (sum: number, each: ExamQuestion) => sum + each.marks!,
        0,
      );
      expect([worth, paper.durationSec], id).toEqual([marks, 60 * durationMin]);
      expect(paper.negative?.perWrong, id).toBe(negative?.wrong);
      for (const { section, type, options, marks, payload } of paper.questions as ExamQuestion[]) {
        const { subject, sections } = PAPERS[region].find((each) => each.id === id)!;
        const { written } = sections.find(({ name }) => inWordsOf(region, name) === section)!;
        expect(type === "free-text", `${id} ${section}`).toBe(written === "long");
        if (written === "long") expect(payload?.marks, `${id} ${section}`).toBe(marks);
        if (written && subject === "maths") expect(options, `${id} ${section}`).toBeUndefined();
      }
      const secrets = /"(answer|accept|feedback|hint|workingSteps|teach|val)":/;
      expect(JSON.stringify(paper), id).not.toMatch(secrets);
      ids.add(id);
    }
    expect(ids.size).toBe(PAPERS[region].length);
  },
);

test("nobody earns three marks for one easy step", () => {
  const { slots } = planPaper("uk", "uk-gcse-maths-higher", seededRandom(1));
  const levels = slots.flatMap(({ marks = 1, level }) => (marks >= 3 ? [level] : []));
  expect(levels).toEqual([1, 1, 1, 1, 2]);
});

test("a wrong answer costs marks, a blank of any shape does not; a second hand-in changes nothing", async () => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  const blanks: QuestionResponse[] = [null, "", " ", [], {}, ["", ""], { a: "" }];
  const answer: Answer = (question, place) => {
    if (place < 8) return amber.solve(question);
    return place < 13 ? "wrong" : (blanks[place - 13] ?? null);
  };
  const { report, send } = await sit(amber, NEGATIVE, answer);
  expect(report).toMatchObject({ pct: 40, score: 8, total: 20, marksEarned: 6.75, marksTotal: 20 });
  expect(report.negative).toMatchObject({
    rawMarksEarned: 8,
    wrongAnswered: 5,
    deducted: -1.25,
    blank: 7,
    floored: false,
  });
  expect(
    report.perSection?.map((part) => [part.marksEarned, part.marksTotal, part.deducted]),
  ).toEqual([
    [8, 8, 0],
    [0, 8, -1.25],
    [0, 4, 0],
  ]);
  expect(report.review[0]).toMatchObject({ correct: true, hint: expect.any(String) });
  expect(report.review[19]).toMatchObject({ correct: false, yourAnswer: null });

  const film = `/exam-question/${report.review[19]?.examQuestionId}/explain?lang=en`;
  expect(await amber.get(film)).toHaveProperty("slides");

  // What was answered counts as learning, what was left out does not.
  expect(diary(amber.child).days["2026-06-10"]).toMatchObject({ answered: 13, correct: 8 });
  expect(report.awarded).toBe(8);
  const before = JSON.stringify(amber.child.data);
  expect(await send()).toEqual(report);
  expect(JSON.stringify(amber.child.data)).toBe(before);
});

test("a test that went very well earns a badge, once", async () => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  const titles = async () =>
    (await amber.get("/kid/certificates")).map(({ title }: { title: string }) => title);
  const first =
    (right: number): Answer =>
    (question, place) =>
      place < right ? amber.solve(question) : null;
  await sit(amber, MATHS, first(7));
  expect(await titles()).not.toContain("Maths test");
  await sit(amber, MATHS, first(8));
  await sit(amber, MATHS, first(10));
  expect((await titles()).filter((title: string) => title === "Maths test")).toHaveLength(1);
});

test("a paper on which nothing but guesses were made counts 0, not less", async () => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  const { report } = await sit(amber, NEGATIVE, () => "wrong");
  expect(report).toMatchObject({ marksEarned: 0, negative: { deducted: -5, floored: true } });
});

test("a paper is picked up with its answers, and takes them late but only once", async () => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  const { examId, questions } = await amber.post("/exams", MATHS);
  const path = `/exams/${examId}`;
  const [{ questionId }] = questions;
  const response = amber.solve(questions[0]);
  await amber.post(`${path}/answer`, { questionId, response });
  const left = { questionId, response, secondsDelta: 40, visited: true, skipped: false };
  await amber.post(`${path}/answer`, left);
  expect(diary(amber.child).days["2026-06-10"]?.seconds).toBe(40);

  api.clock.now += 5 * 60_000;
  const resumed = await amber.get(path);
  expect(resumed).toMatchObject({ status: "active", timeLeftSec: 600 });
  expect(resumed.questions[0]).toMatchObject({ questionId, response });
  expect(resumed.questions[1].response).toBeNull();

  api.clock.now += 20 * 60_000;
  expect(await amber.get(path)).toMatchObject({ status: "over", timeLeftSec: 0 });
  // What was told before counts, although the child hands in nothing more.
  expect(await amber.post(`${path}/submit`, { answers: [] })).toMatchObject({
    score: 1,
    total: 10,
  });
  expect(await amber.get(path)).toMatchObject({ status: "submitted" });
  await expect(amber.post(`${path}/answer`, left)).rejects.toMatchObject({ status: 409 });
});

test("sound working earns method marks when the answer is wrong", async () => {
  const api = await startTestApi();
  const zara = await api.signIn("Zara");
  const { examId, questions } = await zara.post("/exams", { paperId: "uk-gcse-maths-foundation" });
  const worth = questions.filter(({ marks }: ExamQuestion) => marks! >= 2).slice(0, 8);
  for (const question of worth) {
    // The right result in the working, and a slip on the way to the answer box.
    const working = `So it is ${JSON.stringify(zara.solve(question))}`;
    await zara.post(`/exams/${examId}/answer`, { questionId: question.questionId, working });
  }
  const report: TestReport = await zara.post(`/exams/${examId}/submit`, { answers: [] });
  const earned = report.review.filter(({ methodMarks = 0 }) => methodMarks > 0);
  expect(earned.length).toBeGreaterThan(3);
  for (const { methodMarks, methodAvailable, marksEarned, marks } of earned) {
    expect([marksEarned, methodAvailable]).toEqual([methodMarks, marks! - 1]);
  }
  expect(report.grading).toMatchObject({ kind: "grade", tier: "Foundation", passed: false });
});

test("the steps of a solution earn method marks, with roots as well", async () => {
  const api = await startTestApi();
  const zara = await api.signIn("Zara");
  const { examId, questions } = await zara.post("/exams", { paperId: "uk-gcse-maths-higher" });
  for (const { questionId } of questions) {
    const { workingSteps = [] } = questionOf("uk", servings(zara.child)[questionId]!)!;
    const working = workingSteps.join("\n");
    await zara.post(`/exams/${examId}/answer`, { questionId, working });
  }
  const { review }: TestReport = await zara.post(`/exams/${examId}/submit`, { answers: [] });
  const inVain = review.filter(({ methodMarks }) => methodMarks === 0);
  expect(inVain.map(({ question }) => question)).toEqual([]);
});

test.each([" ", " = "])(
  "every number in turn, with “%s” between, is no working",
  async (between) => {
    const api = await startTestApi();
    const zara = await api.signIn("Zara");
    const { examId, questions } = await zara.post("/exams", {
      paperId: "uk-gcse-maths-foundation",
    });
    const working = Array.from({ length: 300 }, (_, i) => i).join(between);
    for (const { questionId } of questions.slice(0, 8)) {
      await zara.post(`/exams/${examId}/answer`, { questionId, working });
    }
    const report: TestReport = await zara.post(`/exams/${examId}/submit`, { answers: [] });
    expect(report.review.filter(({ methodMarks = 0 }) => methodMarks > 0)).toEqual([]);
  },
);

test("where a school year has few skills, a test does not ask the same thing all the time", async () => {
  const api = await startTestApi();
  const zara = await api.signIn("Zara");
  const wishes = { subject: "english", year: 11, count: 10, durationMin: 15 };
  const { questions } = await zara.post("/exams", wishes);
  const ids: string[] = questions.map(({ skillId }: ExamQuestion) => skillId);
  const most = Math.max(...ids.map((id) => ids.filter((other) => other === id).length));
  expect(most).toBeLessThanOrEqual(3);
});

test("a readiness check compares with other school systems, and adds up over the sittings", async () => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  const all = (question: ExamQuestion) => amber.solve(question);
  const first = (await sit(amber, {}, all, "/readiness/5")).report;
  expect(first).toMatchObject({ pct: 100, marksTotal: 20, label: "Year 5 readiness", sas: 130 });
  expect(first.perSection).toHaveLength(5);
  const { standing, ahead, cumulative } = first.global!;
  expect(standing.recommendations).toEqual([]);
  expect(standing.systems?.map(({ name }) => name)).not.toContain("England");
  for (const { met, expectedNow } of standing.systems!) expect(met).toBe(expectedNow);
  expect(ahead!.length).toBeGreaterThan(0);
  expect(cumulative).toMatchObject({ sittings: 1, standing: { weakObjectives: 0 } });

  const second = (await sit(amber, {}, () => "wrong", "/readiness/5")).report;
  const total = second.global!.cumulative!;
  expect(total.sittings).toBe(2);
  expect(total.standing!.assessedObjectives).toBeGreaterThan(
    cumulative!.standing!.assessedObjectives,
  );
  expect(await amber.get("/exams/history")).toEqual([
    { subject: "readiness", paperId: null, pct: 0 },
    { subject: "readiness", paperId: null, pct: 100 },
  ]);
});

test("an empty paper is compared with nobody, and nobody with it", async () => {
  const api = await startTestApi();
  const [amber, zara] = [await api.signIn("Amber"), await api.signIn("Zara")];
  const { report } = await sit(amber, {}, () => null, "/readiness/5");
  expect(report).toMatchObject({ pct: 0, global: { ahead: [] } });
  expect(report).not.toHaveProperty("sas");
  const other = (await sit(zara, {}, (question) => zara.solve(question), "/readiness/5")).report;
  expect(other.cohortSize).toBe(0);
});

test.each([
  ["english", 10],
  ["humanities", 10],
  ["maths", 6],
])(
  "a test in %s of year %i has no essay, no sample question, and each text once",
  async (subject, year) => {
    const api = await startTestApi();
    const amber = await api.signIn("Amber");
    const { questions } = await amber.post("/exams", { subject, year, count: 40, durationMin: 30 });
    expect(questions.map(({ type }: ExamQuestion) => type)).not.toContain("free-text");
    const skills = questions.map(({ skillLabel }: ExamQuestion) => skillLabel);
    expect(skills).not.toContain("Every way to answer");
    const texts = questions.map(({ passage }: ExamQuestion) => passage?.title);
    const starts = texts.filter((title: string, i: number) => title && title !== texts[i - 1]);
    expect(starts).toHaveLength(new Set(starts).size);
  },
);

test("a day's tests pay so much and no more", async () => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  const wishes = { ...MATHS, count: 50 };
  const pay = async () =>
    (await sit(amber, wishes, (question) => amber.solve(question))).report.awarded;
  expect([await pay(), await pay()]).toEqual([50, 10]);
  // Only the newest papers are kept: those that were paid are soon gone.
  for (let i = 0; i < 40; i++) await amber.post("/exams", { ...MATHS, count: 1 });
  expect(await pay()).toBe(0);
  api.clock.now += DAY_MS;
  expect(await pay()).toBe(50);
  expect(purse(amber.child).points).toBe(110);
});

test("another child's test is nobody else's", async () => {
  const api = await startTestApi();
  const [amber, zara] = [await api.signIn("Amber"), await api.signIn("Zara")];
  const { examId, questions } = await amber.post("/exams", MATHS);
  const answer = { questionId: questions[0].questionId, response: "1" };
  for (const ask of [
    zara.get(`/exams/${examId}`),
    zara.post(`/exams/${examId}/answer`, answer),
    zara.post(`/exams/${examId}/submit`, { answers: [answer] }),
  ]) {
    await expect(ask).rejects.toMatchObject({ status: 404 });
  }
  // A question of a test stays a secret until the test is handed in.
  const film = amber.get(`/exam-question/${answer.questionId}/explain?lang=en`);
  await expect(film).rejects.toMatchObject({ status: 409 });
});

test.each<[path: string, body: unknown, status: number]>([
  ["/exams", { ...MATHS, subject: "magic" }, 404],
  ["/exams", { ...MATHS, year: 14 }, 400],
  ["/exams", { ...MATHS, count: 0 }, 400],
  ["/exams", { ...MATHS, count: 51 }, 400],
  ["/exams", { ...MATHS, durationMin: "15" }, 400],
  ["/exams", { paperId: "constructor" }, 404],
  ["/exams", { paperId: "in-navodaya" }, 404],
  ["/readiness/x", {}, 400],
  ["/readiness/99", {}, 400],
  ["$/answer", { questionId: "other", response: "1" }, 400],
  ["$/answer", { questionId: "?" }, 400],
  ["$/answer", { questionId: "?", working: "x".repeat(2001) }, 400],
  ["$/answer", { questionId: "?", response: null, secondsDelta: -1 }, 400],
  ["$/submit", {}, 400],
  ["$/submit", { answers: [{ questionId: "?", response: "1" }, { questionId: "other" }] }, 400],
])("%s with %j is refused with %i, and nothing is half-done", async (path, body, status) => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  const { examId, questions } = await amber.post("/exams", MATHS);
  const before = JSON.stringify(amber.child.data);
  const sent = JSON.parse(JSON.stringify(body).replaceAll('"?"', `"${questions[0].questionId}"`));
  const ask = amber.post(path.replace("$", `/exams/${examId}`), sent);
  await expect(ask).rejects.toMatchObject({ status });
  expect(JSON.stringify(amber.child.data)).toBe(before);
});

const paper = (id: string) => PAPERS.uk.find((each) => each.id === id)!;

test.each([
  ["uk-ks2-arithmetic", 0, { grade: "80", metBenchmark: false }],
  ["uk-ks2-arithmetic", 20, { grade: "98", nextGrade: { grade: "100", marksNeeded: 1 } }],
  ["uk-ks2-arithmetic", 21, { metBenchmark: true, nextGrade: { grade: "110", marksNeeded: 12 } }],
  ["uk-ks2-arithmetic", 40, { grade: "120", nextGrade: undefined }],
  ["uk-gcse-maths-foundation", 0, { grade: "U", passed: false }],
  ["uk-gcse-maths-foundation", 25.5, { grade: "3", nextGrade: { grade: "4", marksNeeded: 1 } }],
  ["uk-gcse-maths-foundation", 45, { grade: "5", passed: true, tierCeiling: "grade 5" }],
])("%s with %d marks is graded", (id, earned, grading) => {
  const total = mockPacks("uk").find((pack) => pack.id === id)!.marks;
  expect(gradingOf(paper(id), earned, total)).toMatchObject(grading);
});

/** What a paper may ask, question by question. */
function drawn(region: "uk" | "us" | "in", plan: (random: Random) => ReturnType<typeof planPaper>) {
  const random = seededRandom(7);
  return plan(random).slots.map(({ skill, level, marks = 1, wishes }) => ({
    question: draw(region, skill, level, random, wishes).question,
    marks,
  }));
}

test.each(["uk", "us", "in"] as const)(
  "%s: luck alone reaches no grade but the lowest",
  (region) => {
    for (const each of PAPERS[region].filter(({ scale }) => scale)) {
      const asked = drawn(region, (random) => planPaper(region, each.id, random));
      const total = asked.reduce((sum, { marks }) => sum + marks, 0);
      const lucky = gradingOf(each, marksBeyondLuck(asked) - 1, total);
      expect(lucky?.grade, each.id).toBe(gradingOf(each, 0, total)?.grade);
    }
    for (const year of [1, 6, 11]) {
      const asked = drawn(region, (random) => planReadiness(region, year, random));
      const { label } = readinessBand(percentOf(marksBeyondLuck(asked) - 1, asked.length));
      expect(label, `year ${year}`).toBe("Needs more practice");
    }
  },
);

test("of twenty questions with four options each, luck gets up to ten right", () => {
  const question = { type: "mcq", question: "?", options: ["a", "b", "c", "d"] };
  expect(marksBeyondLuck(Array(20).fill({ question, marks: 1 }))).toBe(11);
  expect(marksBeyondLuck([{ question, marks: 1 }])).toBe(1);
  expect([gradeWord(50), gradeWord(50, true)]).toEqual(["Getting there", undefined]);
});

test("others set the scale once there are 30 of them", () => {
  const others = Array.from({ length: 30 }, (_, i) => 70 + (i % 2 ? 10 : -10));
  expect(compare(80, others.slice(1))).toMatchObject({ sas: 115, sasBasis: "estimate" });
  expect(compare(70, others)).toMatchObject({ sas: 100, percentile: 50, sasBasis: "cohort" });
  expect(compare(100, others)).toMatchObject({ sas: 140, percentile: 99, cohortSize: 30 });
});
