import { expect, test } from "vitest";
import { buildLessonSlides } from "../../src/lessons/record/buildLessonSlides.ts";
import { narrationLines } from "../../src/lessons/record/phrasebook.ts";
import type { MacroskillLesson } from "../../src/lessons/types.ts";
import type { Child } from "../core/store.ts";
import { DAY_MS } from "../learner/days.ts";
import { openWork } from "../learner/homework.ts";
import { type Answered, recordAnswer } from "../learner/learning.ts";
import { purse } from "../rewards/points.ts";
import { startTestApi } from "../testClient.ts";

const MINUTE = 60_000;
const TOPIC = "factors-multiples-and-primes";

function answer(child: Child, skillId: string, answers: boolean[], level: Answered["level"] = 0) {
  for (const correct of answers) recordAnswer(child, { skillId, correct, level, now: 1 });
}

const all = (isRight: boolean, count: number) => Array<boolean>(count).fill(isRight);

test("a lesson ends in a question that only its child can answer, and that no example gives away", async () => {
  const api = await startTestApi();
  const [amber, zara] = [await api.signIn("Amber"), await api.signIn("Zara")];
  const { check, checkPracticeId, examples } = await amber.get(`/lesson/macroskill/${TOPIC}`);
  expect(check).not.toHaveProperty("answer");
  expect(examples.map(({ question }: { question: string }) => question)).not.toContain(
    check.question,
  );
  const given = { practiceId: checkPracticeId, answer: amber.solve(check) };
  await expect(zara.post("/practice/grade", given)).rejects.toMatchObject({ status: 404 });
  expect(await amber.post("/practice/grade", given)).toMatchObject({ correct: true });
});

test("the question at the end is never a worked example, also where a level has few questions", async () => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  const same: string[] = [];
  for (const skill of ["grammar-modal-verbs", "geography-climate-change"]) {
    for (let variant = 0; variant < 25; variant++) {
      const path = `/lesson/macroskill/${skill}?level=hard&variant=${variant}`;
      const { check, examples }: MacroskillLesson = await amber.get(path);
      const asked = JSON.stringify([check?.question, check?.payload]);
      const shown = examples!.map(({ question, payload }) => JSON.stringify([question, payload]));
      if (shown.includes(asked)) same.push(asked);
    }
  }
  expect(same).toEqual([]);
});

test("what a child can do decides what a topic's lesson teaches", async () => {
  const api = await startTestApi("in");
  const amber = await api.signIn("Amber");
  const open = (path = TOPIC): Promise<MacroskillLesson> => amber.get(`/lesson/macroskill/${path}`);
  expect(await open()).toMatchObject({
    id: TOPIC,
    title: "Factors, multiples and primes",
    spineSkillId: "factors-and-multiples",
    personal: { band: "easy", language: {} },
  });
  // The cards after a lesson are asked for by the topic.
  await open("hcf-and-lcm");
  expect((await open()).spineSkillId).toBe("hcf-and-lcm");

  api.clock.now += DAY_MS;
  answer(amber.child, "factors-and-multiples", all(true, 12), 1);
  expect((await open()).spineSkillId).toBe("prime-numbers");
  const known = await open("factors-and-multiples");
  expect(known.personal).toMatchObject({ band: "hard", depth: { held: [{ kind: "rule" }, {}] } });
  // Stuck in practice: nothing is held back.
  const stuck = await open("factors-and-multiples?level=medium&variant=2");
  expect(stuck).toMatchObject({ variant: 2, personal: { band: "medium" } });
  expect(stuck.personal).not.toHaveProperty("depth");
  expect(stuck.examples).not.toEqual(known.examples);

  answer(amber.child, "prime-factors", all(false, 3));
  expect((await open()).spineSkillId).toBe("prime-factors");
  answer(amber.child, "reading-facts", all(false, 5));
  expect((await open("hindi-opposites")).personal?.language).toEqual({
    suggest: "hi",
    support: "simple",
  });
});

test("a topic teaches nothing that comes years later", async () => {
  const api = await startTestApi();
  const zara = await api.signIn("Zara");
  answer(zara.child, "punnett-squares", all(true, 12), 1);
  const lesson: MacroskillLesson = await zara.get("/lesson/macroskill/genes-and-inheritance");
  expect(lesson.spineSkillId).toBe("punnett-squares");
});

test("Year 1 finds its materials, which go on in Year 2", async () => {
  const api = await startTestApi();
  const { child, get } = await api.signIn("Milo");
  child.yearGroup = 1;
  const id = "materials-all-around";
  const { macroskills } = await get("/macroskills");
  expect(macroskills).toContainEqual(expect.objectContaining({ id, year: 1 }));
  expect((await get(`/lesson/macroskill/${id}`)).spineSkillId).toBe("what-things-are-made-of");
});

test("Reception finds its part of a topic that goes on in Year 3, and stays in it", async () => {
  const api = await startTestApi();
  const [milo, amber] = [await api.signIn("Milo"), await api.signIn("Amber")];
  const id = "pushes-magnets-and-light";
  for (const [child, year] of [
    [milo, 0],
    [amber, 3],
  ] as const) {
    const { macroskills } = await child.get("/macroskills");
    expect(macroskills).toContainEqual(expect.objectContaining({ id, year }));
  }
  answer(milo.child, "pushes-and-pulls", all(true, 12), 2);
  expect((await milo.get(`/lesson/macroskill/${id}`)).spineSkillId).toBe("pushes-and-pulls");
});

test("who cannot read yet gets a lesson for that, also on what older children learn", async () => {
  const api = await startTestApi();
  const [milo, amber] = [await api.signIn("Milo"), await api.signIn("Amber")];
  answer(milo.child, "flat-shapes", all(true, 30), 2);
  const { spineSkillId } = await milo.get("/lesson/macroskill/shapes-around-us");
  expect(spineSkillId).toBe("flat-shapes");
  const typed = async ({ get }: typeof milo) => {
    const { examples }: MacroskillLesson = await get("/lesson/macroskill/solid-shapes");
    return examples!.some(({ faded }) => faded);
  };
  expect([await typed(milo), await typed(amber)]).toEqual([false, true]);
});

test("a lesson that was watched to the end counts once", async () => {
  const api = await startTestApi();
  const [amber, zara] = [await api.signIn("Amber"), await api.signIn("Zara")];
  const homework = () => openWork(amber.child, "uk", api.clock.now).find(({ macroId }) => macroId);
  const macroId = homework()?.macroId as string;
  const watch = async (minutes: number, slidesViewed = 40) => {
    const { lessonEventId } = await amber.get(`/lesson/macroskill/${macroId}`);
    api.clock.now += minutes * MINUTE;
    return { macroId, lessonEventId, seconds: 60 * minutes, checkCorrect: null, slidesViewed };
  };
  const complete = "/kid/lesson-complete";

  const early = await amber.post(complete, await watch(3, 2));
  expect(early).toEqual({ awarded: 0, reason: expect.stringContaining("to the end") });
  const rushed = await amber.post(complete, await watch(0));
  expect(rushed).toEqual({ awarded: 0, reason: expect.stringContaining("quick") });
  expect(homework()).toBeDefined();

  const watched = await watch(3);
  await expect(zara.post(complete, watched)).rejects.toMatchObject({ status: 404 });
  expect(await amber.post(complete, watched)).toEqual({ awarded: 4 });
  expect(await amber.post(complete, watched)).toEqual({ awarded: 4 });
  expect(purse(amber.child).points).toBe(4);
  expect(homework()).toBeUndefined();

  const again = await amber.post(complete, await watch(3));
  expect(again).toEqual({ awarded: 0, reason: expect.stringContaining("today") });
  api.clock.now += DAY_MS;
  expect(await amber.post(complete, await watch(3))).toEqual({ awarded: 4 });
});

test("the lesson on a skill that keeps going wrong is offered until it was watched", async () => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  answer(amber.child, "prime-numbers", all(false, 4));
  const offer = async () => (await amber.get("/kid/recommendations")).stuckVideo;
  const macroId = (await offer()).macroskillId;
  const lesson = await amber.get(`/lesson/macroskill/${macroId}`);
  expect(lesson.spineSkillId).toBe("prime-numbers");
  // Who gets the last question right may be fast.
  const { checkPracticeId: practiceId, check, lessonEventId } = lesson;
  await amber.post("/practice/grade", { practiceId, answer: amber.solve(check) });
  await amber.post("/kid/lesson-complete", { macroId, lessonEventId, slidesViewed: 40 });
  expect(await offer()).toBeUndefined();
});

test.each([
  ["the-water-cycle?level=medium", "en", false, "en-GB"],
  ["prime-numbers?variant=3", "hinglish", true, "hi-IN"],
])("%s is read aloud in %s with the words of its slides", async (path, lang, isSimple, voice) => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  const lesson: MacroskillLesson = await amber.get(`/lesson/macroskill/${path}`);
  const asked = `${path}&lang=${lang}${isSimple ? "&simple=1" : ""}`;
  const { beats, coverage } = await amber.get(`/lesson/narration/${asked}`);
  expect(coverage.pct).toBe(0);
  const slides = buildLessonSlides(lesson, false, null, narrationLines(lang, isSimple), String);
  const found = slides.flatMap(({ kind, ex, narrate }) => {
    const beat = beats.find((one: (typeof beats)[0]) => one.kind === kind && one.ex === ex);
    if (beat) expect(beat.fallback).toMatchObject({ text: narrate, lang: voice });
    return beat ? [kind] : [];
  });
  expect(found).toEqual(expect.arrayContaining(["question", "answer", "fade", "check"]));
});

test("the film of a lesson shows one of its examples", async () => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  const lesson: MacroskillLesson = await amber.get(`/lesson/macroskill/${TOPIC}`);
  const skill = lesson.requestedSkillId;
  const seed = encodeURIComponent(`${skill}:easy`);
  const { slides } = await amber.get(`/lesson/reel/${skill}?level=easy&lang=en&seed=${seed}`);
  expect(slides[1].lines).toEqual([lesson.examples?.at(-2)?.question]);
});

test("what makes no sense is refused", async () => {
  const api = await startTestApi();
  const amber = await api.signIn("Amber");
  for (const [path, status] of [
    ["/lesson/macroskill/nothing", 404],
    ["/lesson/narration/nothing", 404],
    [`/lesson/macroskill/${TOPIC}?level=9`, 400],
    [`/lesson/macroskill/${TOPIC}?variant=x`, 400],
  ] as const) {
    await expect(amber.get(path), path).rejects.toMatchObject({ status });
  }
  const unopened = { macroId: TOPIC, lessonEventId: null, slidesViewed: 9 };
  await expect(amber.post("/kid/lesson-complete", unopened)).rejects.toMatchObject({ status: 404 });
});
