import { type PerspectiveCamera, Vector3 } from "three";
import type { Answers } from "../../../kit/answers.ts";
import type { Trek } from "../rules.ts";

const foot = new Vector3();

/** What is asked over the canyon, and what stands on the stones. */
export function placeAnswers(answers: Answers, trek: Trek, camera: PerspectiveCamera): void {
  const { board, plates } = answers;
  const { question, stones, end, falling, ledge, span, falls } = trek;
  const values = stones.map(({ value }) => value);
  answers.show(question, values, `${span} ${falls}`, !end && !falling);
  board.group.position.set(ledge.x + 62, 13, 0);
  stones.forEach((stone, i) => {
    // In turn to the left and right: one behind the other they would hide each other.
    const side = i % 2 ? 1 : -1;
    plates.sprites[i]?.position.set(stone.x, 1.8 + 1.1 * i, side * (6.6 + 0.9 * i));
    plates.tie(i, foot.set(stone.x, 0, stone.z + 2 * side));
  });
  plates.grow(camera);
}
