import { Color, Group, Mesh, type Object3D, type PerspectiveCamera, type Sprite } from "three";
import { P } from "../../../../core/design/toyPalette.ts";
import { lerp } from "../../../../core/numbers.ts";
import type { GameQuestion } from "../../../contract.ts";
import type { Lib } from "../../../kit/lib.ts";
import { BOARDS, discardSprite, textSprite } from "../../../kit/signs.ts";
import type { Sparks } from "../../../kit/sparks.ts";
import { mergeToys, toyMaterial } from "../../../kit/toys.ts";
import { type Battle, type EnemyShip, heightAt, isAfloat, placeOf } from "../rules.ts";

const SAILS = [P.coral, P.lilac, P.straw, P.orange, P.rose];
const FLAG = [26, 13] as const;

interface Seen {
  ship: Mesh;
  flag: Sprite;
  question: GameQuestion | null;
  heel: number;
}

/** The enemy: ships in many colours, each with the question on its flag. */
export class Fleet {
  readonly group = new Group();
  private readonly shapes;
  private readonly paint = toyMaterial();
  private readonly seen = new Map<EnemyShip, Seen>();
  private painted = 0;

  constructor(
    private readonly lib: Lib,
    private readonly battle: Battle,
    private readonly sparks: Sparks,
    { large, small }: Record<"large" | "small", Object3D>,
  ) {
    const shapeOf = (model: Object3D) =>
      SAILS.map((colour) => mergeToys([{ model, dye: new Color(colour) }]));
    this.shapes = { large: shapeOf(large), small: shapeOf(small) };
  }

  update(camera: PerspectiveCamera, seconds: number): void {
    const { seen, battle } = this;
    for (const [ship, { ship: mesh, flag }] of seen) {
      if (battle.ships.includes(ship)) continue;
      mesh.removeFromParent();
      discardSprite(flag);
      seen.delete(ship);
    }
    for (const ship of battle.ships) {
      const known = seen.get(ship) ?? this.launch(ship);
      if (ship.question !== known.question) {
        known.question = ship.question;
        discardSprite(known.flag);
        known.flag = this.newFlag(ship.question?.prompt);
      }
      this.place(ship, known, seconds);
      // To be read from afar, and on a small screen.
      const size = (ship.range / 120) * (camera.aspect < 1 ? 1.5 : 1);
      known.flag.scale.set(FLAG[0] * size, FLAG[1] * size, 1);
    }
  }

  private launch(ship: EnemyShip): Seen {
    const shapes = this.shapes[ship.isLarge ? "large" : "small"];
    const mesh = new Mesh(shapes[this.painted++ % SAILS.length], this.paint);
    mesh.scale.setScalar(ship.isLarge ? 4 : 5);
    this.group.add(mesh);
    const launched = { ship: mesh, flag: this.newFlag(), question: null, heel: 0 };
    this.seen.set(ship, launched);
    return launched;
  }

  private newFlag(text = "?"): Sprite {
    const flag = textSprite(this.lib, text, { color: "#FFE2B0", size: 512 });
    flag.layers.set(BOARDS);
    this.group.add(flag);
    return flag;
  }

  private place(ship: EnemyShip, seen: Seen, seconds: number) {
    const { battle, sparks } = this;
    const { x, z } = placeOf(ship);
    const down = ship.sinking / 4;
    const y = 0.85 * heightAt(battle, x, z) - 34 * down ** 1.5;
    seen.heel = lerp(seen.heel, isAfloat(ship) ? 0.2 * (2 - ship.hp) : 0.9, Math.min(1, seconds));
    seen.ship.position.set(x, y, z);
    const heading = ship.bearing + (Math.PI / 2) * Math.sign(ship.orbit);
    const roll = 0.05 * Math.sin(0.8 * battle.time + ship.bearing) + seen.heel;
    seen.ship.rotation.set(-0.5 * down, heading, roll, "YXZ");
    seen.flag.position.set(x, y + 41, z);
    seen.flag.visible = isAfloat(ship) && !battle.end;
    if (ship.hp === 1 && Math.random() < 3 * seconds)
      sparks.puff(x, y + 12, z, P.slate, { count: 1, size: 5, life: 2.4, up: 7, spread: 2 });
  }
}
