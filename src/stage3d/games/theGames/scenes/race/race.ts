import { MeshBasicMaterial, SphereGeometry, Vector3 } from "three";
import { P } from "../../../../../core/design/toyPalette.ts";
import { Bits } from "../../../../kit/bits.ts";
import type { Act, EventContext } from "../../eventContext.ts";
import type { Race } from "../../rules/race.ts";
import { POOL } from "../../venues/pool.ts";
import { follow } from "./follow.ts";
import { Gates } from "./gates.ts";
import { type Lanes, lanesOf } from "./lanes.ts";
import { Obstacles } from "./obstacles.ts";
import { DIVE, Runners } from "./runners.ts";

/** Draws what the rules of a race say. */
export function showRace(context: EventContext, sport: Race): Act {
  const { props, crew, camera, match, signs, official, horse } = context;
  const { course } = sport;
  const lanes = lanesOf(sport);
  const gates = new Gates(sport, lanes);
  const obstacles = new Obstacles(context, sport, lanes);
  const runners = new Runners(context, sport, lanes);
  const sparks = new Sparks(sport, lanes);
  props.add(gates.boards.group, gates.hoops, obstacles.group, sparks.bits.mesh);
  if (horse) props.add(horse.root);
  let asked = 0;

  return (seconds) => {
    if (match.asked !== asked) {
      asked = match.asked;
      signs.clear();
      gates.ask(match);
      const beside = course.water ? lanes.at(course.lanes) + 1.4 : lanes.at(-1) + 1.6;
      official.put({ x: beside, y: 0, z: course.start - 2, turn: -Math.PI / 2 }).play("idle");
    }
    runners.update(seconds);
    obstacles.update();
    follow(crew, sport, lanes, gates);
    sparks.update(seconds);
    gates.update(camera, seconds);
  };
}

/** What flies up: gold from a right answer, water from who swims. */
class Sparks {
  readonly bits = new Bits(new SphereGeometry(0.07, 6, 4), new MeshBasicMaterial(), 60, 6);
  private readonly spot = new Vector3();
  private taken = 0;

  constructor(
    private readonly sport: Race,
    private readonly lanes: Lanes,
  ) {}

  update(seconds: number): void {
    const { sport, lanes, bits, spot } = this;
    const { far, speed } = sport;
    const x = lanes.at(sport.lane);
    const gates = sport.gates.filter((gate) => gate.taken !== undefined).length;
    if (gates > this.taken && sport.gates[gates - 1]?.isRight)
      bits.burst(spot.set(x, lanes.y + 0.4, lanes.zOf(far) - 0.6), {
        count: 26,
        colour: P.straw,
        size: 1.2,
        life: 0.8,
        spread: 3.4,
        way: new Vector3(0, 2, -speed),
      });
    this.taken = gates;
    if (sport.course.water && speed > 0.4) this.splash(x);
    bits.update(seconds);
  }

  private splash(x: number) {
    const { far } = this.sport;
    const isDiving = far > DIVE * 0.7 && far < DIVE;
    if (!isDiving && Math.random() > 0.16) return;
    this.bits.burst(this.spot.set(x, POOL.surface, this.lanes.zOf(far) + 0.4), {
      count: isDiving ? 6 : 1,
      colour: P.white,
      size: 0.8,
      life: 0.5,
      spread: 1.2,
      way: new Vector3(0, 1.9, 0),
    });
  }
}
