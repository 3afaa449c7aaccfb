import { Mesh, MeshBasicMaterial, type PerspectiveCamera, RingGeometry, Vector3 } from "three";
import { P } from "../../../../core/design/toyPalette.ts";
import { clamp } from "../../../../core/numbers.ts";
import { Answers } from "../../../kit/answers.ts";
import type { Lib } from "../../../kit/lib.ts";
import { pathZ } from "../path.ts";
import type { Quest } from "../rules.ts";

const PLATE = [4.3, 2.15] as const;

/** What is asked, what each beast carries, and a ring round the one that is meant. */
export class Runes {
  readonly answers: Answers;
  readonly ring = new Mesh(
    new RingGeometry(1.9, 2.6, 26).rotateX(-Math.PI / 2),
    new MeshBasicMaterial({ color: P.straw, transparent: true, opacity: 0.95 }),
  );
  private readonly head = new Vector3();
  private time = 0;

  constructor(
    lib: Lib,
    private readonly quest: Quest,
  ) {
    this.answers = new Answers(lib, 17, PLATE);
  }

  update(camera: PerspectiveCamera, seconds: number): void {
    this.time += seconds;
    const { answers, ring, quest, time } = this;
    const { wave, target, question, melee, end, isAdvancing, x } = quest;
    const isShown = !end && !isAdvancing && !melee;
    const values = wave.map(({ value }) => value);
    answers.show(question, values, `${quest.stage} ${question.prompt}`, isShown);
    wave.forEach((_, i) => {
      this.placePlate(i, camera);
    });
    const chosen = wave[target]?.figure.position;
    ring.visible = isShown && !!chosen;
    if (chosen) ring.position.set(chosen.x, 0.14, chosen.z);
    ring.scale.setScalar(1 + 0.08 * Math.sin(6 * time));
    const far = x + 44;
    answers.board.group.position.set(far, 20, pathZ(far));
  }

  /** Every other one hangs higher: so each may be twice as wide as its beast. */
  private placePlate(i: number, { position }: PerspectiveCamera) {
    const { quest, head, time } = this;
    const { plates } = this.answers;
    const plate = plates.sprites[i];
    if (!plate) return;
    const at = quest.wave[i]!.figure.position;
    const isMeant = i === quest.target;
    const size = clamp(position.distanceTo(at) / 20.5, 0.9, 2.15);
    const [wide, high] = [PLATE[0] * size, PLATE[1] * size];
    const lift = isMeant ? 0.3 + 0.15 * Math.sin(5 * time) : 0;
    plate.scale.set(wide, high, 1);
    plate.position.set(at.x, 3.9 + high * (i % 2 ? 1.6 : 0.5) + lift, at.z);
    plate.material.color.setScalar(isMeant ? 1 : 0.76);
    plates.tie(i, head.set(at.x, 3.2, at.z));
  }
}
