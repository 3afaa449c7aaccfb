import { P } from "../../../../core/design/toyPalette.ts";
import type { Character } from "../../../kit/characters.ts";
import type { SoftShadows } from "../../../kit/softShadows.ts";
import type { Sparks } from "../../../kit/sparks.ts";
import { pathZ } from "../path.ts";
import type { Quest } from "../rules.ts";

/** Seconds in which a beaten wave is gone. */
const FLEE = 1.1;

interface Fleeing {
  figure: Character;
  side: number;
  isStruck: boolean;
}

/** Those who come out of the green, and run back into it when they are beaten. */
export class Beasts {
  private fleeing: Fleeing[] = [];
  private inWave: Character[] = [];
  private fled = 9;

  constructor(
    private readonly beasts: readonly Character[],
    private readonly quest: Quest,
    private readonly shadows: SoftShadows,
    private readonly sparks: Sparks,
  ) {
    for (const { root } of beasts) root.visible = false;
  }

  /** A new wave. */
  come(): void {
    for (const { root } of this.beasts) root.visible = false;
    this.fleeing = [];
    this.inWave = this.quest.wave.flatMap((beast) => this.figureOf(beast) ?? []);
    for (const { root, position } of this.inWave) {
      root.visible = true;
      this.sparks.puff(position.x, 1.4, position.z, P.lime, { count: 6, size: 1.4, spread: 4 });
    }
  }

  flee(): void {
    this.fled = 0;
    this.fleeing = this.inWave.map((figure) => {
      const side = Math.sign(figure.position.z - pathZ(figure.position.x)) || 1;
      return { figure, side, isStruck: Math.abs(figure.root.rotation.z) > 0.5 };
    });
  }

  update(seconds: number): void {
    this.fled += seconds;
    for (const { figure, side, isStruck } of this.fleeing) {
      if (this.fled > FLEE) figure.root.visible = false;
      else if (!isStruck) {
        figure.position.z += 17 * side * seconds;
        figure.position.x += 5 * seconds;
        figure.face(side > 0 ? 0.3 : Math.PI - 0.3);
        figure.locomote(1);
      }
      figure.update(seconds);
    }
    for (const beast of this.quest.wave) {
      const { x, z } = beast.figure.position;
      this.figureOf(beast)?.update(seconds);
      this.shadows.cast({ x, z, y: 0.09, wide: 1.7, deep: 1.7 });
    }
  }

  private figureOf({ figure }: Quest["wave"][number]): Character | undefined {
    return this.beasts.find(({ root }) => root === figure.root);
  }
}
