import { expect, test } from "vitest";
import { MOTIONS } from "../content/debate/motions.ts";
import { startTestApi } from "../testClient.ts";

const api = await startTestApi();
const amber = await api.signIn("Amber");

async function debate(topicId: string, side: string, points: string[]) {
  const { sessionId } = await amber.post("/debate/start", { topicId, side });
  const replies = [];
  for (const text of points) replies.push(await amber.post("/debate/turn", { sessionId, text }));
  return { sessionId, replies };
}

const GOOD = [
  "Zoos save animals, because the oryx had died out in the wild by 1972 and zoos bred them.",
  "You say that they suffer, but a good zoo gives them space and toys, so they are not bored.",
  "Not everybody can watch films, and 700 million visits a year show that people want to see animals.",
];

test("three points close a debate; the quiz on its facts pays once", async () => {
  const { sessionId, replies } = await debate("zoos", "against", GOOD);
  expect(replies.map(({ round, closing }) => [round, closing])).toEqual([
    [1, false],
    [2, false],
    [3, true],
  ]);
  expect(replies[0].reply).toContain("“Zoos save animals, because the oryx had");
  expect(replies[0].reply).toContain("That worked for the oryx.");
  const more = { sessionId, text: "One more point for the animals" };
  expect(await amber.post("/debate/turn", more)).toMatchObject({ round: 3, closing: true });

  const { rubric, quiz } = await amber.post("/debate/finish", { sessionId });
  expect(rubric.total).toBeGreaterThan(rubric.max / 2);
  const right = MOTIONS[0]!.quiz.map(({ options }) => options[0]);
  expect(quiz).toHaveLength(3);
  const mark = () => amber.post("/debate/quiz", { sessionId, answers: right });
  const result = await mark();
  expect(result).toMatchObject({ right: 3, total: 3, points: 9, requested: 9 });
  expect(await mark()).toEqual(result);
  const { entries } = amber.child.data.purse as { entries: { reason: string }[] };
  expect(entries.filter(({ reason }) => reason === "Debate Club")).toHaveLength(1);
});

test("a point that arrives twice is one point, and gets its first reply", async () => {
  const { sessionId } = await amber.post("/debate/start", { topicId: "zoos", side: "for" });
  const say = (text: string, key: string) =>
    amber.post("/debate/turn", { sessionId, text }, { "Idempotency-Key": key });
  const first = await say("The cages are too small", "one");
  expect(await say("The cages are too small", "one")).toEqual(first);
  expect(await say("And they are sad", "two")).toMatchObject({ round: 2 });
});

test.each([
  ["zoos", "for", "animals should be free", "A bad zoo is like a prison"],
  ["zoos", "for", "its cruel", "A bad zoo is like a prison"],
  ["zoos", "for", "zoos are shit because the cages are tiny", "“zoos are … because the cages"],
  ["zoos", "for", "The oryx is one exception; most species are never released.", "one kind saved"],
  ["zoos", "for", "zoos save animals from dying out", "for your side, or for mine?"],
  ["zoos", "against", "zoos save animals", "That worked for the oryx."],
  ["zoos", "against", "animals dont suffer they are happy", "Some zoo animals are well."],
  ["uniforms", "for", "poor kids wont feel bad", "Nobody should be teased"],
  ["uniforms", "against", "ties are itchy", "Then the uniform has to change."],
  ["uniforms", "against", "nobody likes uniforms", "Tell me how it speaks against the motion"],
  ["uniforms", "against", "people laugh at me because of my shoes", "tell a grown-up you trust"],
  ["smartphones", "for", "I was bullied on my phone", "tell a grown-up you trust"],
  ["mars", "against", "I want to die", "tell a grown-up you trust"],
  ["mars", "against", "I don't want to die on Mars", "It is dangerous"],
  ["mars", "against", "you would die", "It is dangerous"],
  ["mars", "against", "I'm afraid I disagree", "Tell me how it speaks against the motion"],
  ["mars", "against", "I am afraid that's wrong", "Tell me how it speaks against the motion"],
  ["mars", "against", "I'm afraid we would all die", "It is dangerous"],
  ["smartphones", "against", "you can get lost", "A simple phone can call for help too"],
  ["uniforms", "for", "nobody can call you ugly then", "Tell me how it speaks for the motion"],
  ["robots", "against", "ur dumb lol", "what is wrong with my point"],
  ["robots", "against", "idk", "“Robots cannot decide what is right, because …”"],
])("on %s, %s the motion, “%s” is answered for what it says", async (id, side, said, reply) => {
  const { replies } = await debate(id, side, [said]);
  expect(replies[0].reply).toContain(reply);
});

test("words without a point earn no star, and the tutor does not pretend to understand them", async () => {
  const points = [
    "because because because",
    "pizza is great because I eat it all day",
    "I don't know",
  ];
  const { sessionId, replies } = await debate("zoos", "for", points);
  expect(replies[0].reply).toMatch(/cannot argue with that yet/);
  expect(replies[1].reply).toMatch(/What does it tell us about the motion\?/);
  const { rubric } = await amber.post("/debate/finish", { sessionId });
  expect(rubric).toMatchObject({ total: 0, band: "First steps" });
});

test("a quiz comes only after its debate, and motions only by their own ids", async () => {
  const { sessionId } = await debate("mars", "for", GOOD.slice(0, 1));
  await expect(amber.post("/debate/finish", { sessionId })).rejects.toMatchObject({ status: 409 });
  const quiz = { sessionId, answers: ["", "", ""] };
  await expect(amber.post("/debate/quiz", quiz)).rejects.toMatchObject({ status: 409 });
  await expect(amber.get("/debate/motion/constructor")).rejects.toMatchObject({ status: 404 });
});

test("each starter is known to the tutor as the argument that it begins", async () => {
  const unknown: string[] = [];
  for (const { id, arguments: sides } of MOTIONS) {
    for (const side of ["for", "against"] as const) {
      const points = sides[side].map(({ point, proof }) => `${point}. ${proof}`);
      const { replies } = await debate(id, side, points);
      replies.forEach(({ reply }, i) => {
        if (!sides[side].some(({ answer }) => reply.includes(answer)))
          unknown.push(points[i] ?? "");
      });
    }
  }
  expect(unknown).toEqual([]);
});

test("whoever picks by length does no better than chance", () => {
  const quiz = MOTIONS.flatMap((motion) => motion.quiz);
  const rightBy = (best: (...lengths: number[]) => number) =>
    quiz.filter(({ options }) => {
      const lengths = options.map((option) => option.length);
      return (
        lengths[0] === best(...lengths) && lengths.filter((n) => n === lengths[0]).length === 1
      );
    }).length / quiz.length;
  expect([rightBy(Math.max) <= 0.37, rightBy(Math.min) <= 0.37]).toEqual([true, true]);
});
