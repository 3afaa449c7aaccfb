import { type Mesh, Vector3 } from "three";
import { P } from "../../../../../core/design/toyPalette.ts";
import type { Sign } from "../../../../kit/writing.ts";
import type { EventContext } from "../../eventContext.ts";
import { areWordy } from "../../kit/signs.ts";
import { Strips } from "../../kit/strips.ts";
import type { Throwing } from "../../rules/throwing.ts";

/** Half of what the values take of the picture's width, as a slope. */
const SPREAD = 0.24;
const SECTOR = Math.tan(0.2527);
const PARTS = 28;
const VALUE = { wide: 4, high: 2 };
/** When it flies, all values move to here beside its way: where it lands, one can be read. */
const BESIDE = -3.4;

/** Where throws land: an arc across the field for every value, and the value that stands on it. */
export class Sector {
  private readonly lines = new Strips(6 * PARTS + 12);
  private values: Sign[] = [];
  private readonly from = new Vector3();
  private readonly to = new Vector3();

  constructor(
    private readonly context: EventContext,
    private readonly sport: Throwing,
  ) {}

  get mesh(): Mesh {
    return this.lines.mesh;
  }

  layOut(): void {
    const { match, signs } = this.context;
    const size = { ...VALUE, wide: VALUE.wide * (areWordy(match.values) ? 1.7 : 1) };
    this.values = match.values.map((value) => signs.value(value, { x: 0, y: 0, z: 0, ...size }));
  }

  update(seconds: number): void {
    this.lines.clear();
    this.drawArcs();
    this.values.forEach((sign, i) => {
      this.placeValue(sign, i, seconds);
    });
    this.context.signs.moved();
  }

  /** The arcs, and one that says how far it would fly now. */
  private drawArcs() {
    const { sport, context, lines, from, to } = this;
    const { origin } = sport.kind;
    const isAiming = sport.isOpen && sport.held > 0;
    sport.targets.forEach(({ x: far }, i) => {
      const isNear = isAiming && i === sport.aimedAt;
      this.drawArc(far, isNear ? 2 : 0.9, isNear ? P.straw : P.cream, 0.05);
    });
    if (isAiming && sport.marker > 5) {
      this.drawArc(sport.marker, 1.5, P.red, 0.12);
      const z = origin - sport.marker;
      const up = 0.05 * (context.crew.wanted.eye.z - z);
      lines.lay(from.set(0, 0, z), to.set(0, up, z), 0.5, P.red);
    }
    for (const side of [1, -1]) {
      const end = to.set(side * SECTOR * 88, 0.03, origin - 88);
      lines.lay(from.set(0, 0.03, origin), end, 0.14, P.white, 0.02);
    }
  }

  private drawArc(far: number, thick: number, colour: string, y: number) {
    const { origin } = this.sport.kind;
    const half = Math.min(0.75, 33 / far);
    const point = (part: number, into: Vector3) => {
      const angle = half * ((2 * part) / PARTS - 1);
      return into.set(far * Math.sin(angle), y, origin - far * Math.cos(angle));
    };
    for (let part = 0; part < PARTS; part++)
      this.lines.lay(point(part, this.from), point(part + 1, this.to), thick, colour, 0.04);
  }

  /** In a row from left to right, near to far: each stands on its arc, and all look equally large. */
  private placeValue(sign: Sign, i: number, seconds: number) {
    const { sport, context, from, to } = this;
    const { eye } = context.crew.wanted;
    const { origin } = sport.kind;
    const { length: count } = this.values;
    const far = sport.targets[i]!.x;
    if (sport.isOpen) {
      const depth = eye.z - origin + far;
      const share = count > 1 ? (2 * i) / (count - 1) - 1 : 0;
      sign.x = Math.max(-0.7 * far, Math.min(0.7 * far, share * SPREAD * 0.82 * depth));
      sign.z = origin - Math.sqrt(far * far - sign.x * sign.x);
    } else {
      sign.x += (BESIDE - sign.x) * (1 - 0.02 ** seconds);
      sign.z = origin - far;
    }
    const away = Math.hypot(eye.z - sign.z, eye.x - sign.x);
    const room = Math.min(0.13, (2 * SPREAD) / count);
    const isAimed = sport.isOpen && sport.held > 0 && i === sport.aimedAt;
    sign.size = Math.max(0.62, ((isAimed ? 1.06 : 0.94) * room * away) / VALUE.wide);
    const isHigh = areWordy(context.match.values) && i % 2 === 1;
    sign.y = (isHigh ? 1.75 : 0.65) * VALUE.high * sign.size;
    from.set(sign.x, 0, sign.z - 0.1);
    this.lines.lay(from, to.copy(from).setY(sign.y), 0.07 * sign.size, P.straw);
  }
}
