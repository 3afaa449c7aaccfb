import { expect, test } from "vitest";
import { seededRandom } from "../../../../src/core/random.ts";
import type { MadeQuestion } from "../../types.ts";
import { nonVerbalReasoningStrand } from "../nonVerbalReasoning.ts";
import { CIRCLE, HANDED, look, mirrored, type Shape } from "./shapes.ts";

const skills = nonVerbalReasoningStrand.topics.flatMap((topic) => topic.skills);

function made(types: string[]): MadeQuestion[] {
  return skills
    .flatMap((skill) =>
      ([0, 1, 2] as const).flatMap((level) =>
        Array.from({ length: 40 }, (_, i) => skill.make(level, seededRandom(i * 104729 + level))),
      ),
    )
    .filter((question) => types.includes(question.type));
}

function shapesOf(question: MadeQuestion): Shape[] {
  return question.payload?.options as Shape[];
}

test("a flipped shape never looks like a turned one", () => {
  const confusing = HANDED.filter((points) => {
    const shape: Shape = { kind: "poly", points };
    const turns = [0, 45, 90, 135, 180, 225, 270, 315].map((rot) => look({ ...shape, rot }));
    return turns.includes(look(mirrored(shape)));
  });
  expect(confusing).toEqual([]);
});

test("no two options of a picture puzzle look the same", () => {
  const faults = made(["shape-series", "shape-matrix", "fold-punch"]).filter((question) => {
    const looks = shapesOf(question).map((option) =>
      question.type === "fold-punch" ? JSON.stringify(option) : look(option),
    );
    return new Set(looks).size < looks.length || looks.length < 3;
  });
  expect(faults).toEqual([]);
});

test("no wrong shape stands alone against four that agree", () => {
  const faults = made(["shape-odd"]).flatMap((question) =>
    (["sides", "fill", "dots", "corners"] as const).flatMap((trait) => {
      const values = shapesOf(question).map((shape) =>
        trait === "corners" ? shape.sides !== CIRCLE : shape[trait],
      );
      const alone = values.findIndex(
        (value) => values.filter((other) => other === value).length === 1,
      );
      return new Set(values).size === 2 && alone >= 0 && alone !== question.answer
        ? [{ trait, values, answer: question.answer }]
        : [];
    }),
  );
  expect(faults).toEqual([]);
});

/** All codes that some reading of the keys allows, whichever letter stands for whichever trait. */
function possibleCodes(keys: { spec: Shape; code: string }[], target: Shape): string[] {
  const traits = (["sides", "fill", "dots"] as const).slice(0, keys[0]?.code.length);
  const orders = traits.flatMap((a) =>
    traits.flatMap((b) => (traits.length === 2 ? [[a, b]] : traits.map((c) => [a, b, c]))),
  );
  return orders
    .filter((order) => new Set(order).size === order.length)
    .filter((order) =>
      keys.every((one) =>
        keys.every((two) =>
          order.every(
            (trait, i) => (one.spec[trait] === two.spec[trait]) === (one.code[i] === two.code[i]),
          ),
        ),
      ),
    )
    .map((order) =>
      order
        .map((trait, i) => keys.find((key) => key.spec[trait] === target[trait])?.code[i])
        .join(""),
    );
}

test("the keys of a shape code allow exactly the stored answer", () => {
  const faults = made(["shape-code"]).filter((question) => {
    const { keys, target, options } = question.payload as {
      keys: { spec: Shape; code: string }[];
      target: Shape;
      options: string[];
    };
    const codes = possibleCodes(keys, target);
    return codes.length !== 1 || codes[0] !== options[question.answer as number];
  });
  expect(faults).toEqual([]);
});
