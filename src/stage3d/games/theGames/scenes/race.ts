import {
  Color,
  InstancedMesh,
  MathUtils,
  Mesh,
  MeshBasicMaterial,
  Object3D,
  RingGeometry,
  SphereGeometry,
  TorusGeometry,
  Vector3,
} from "three";
import { P } from "../../../../core/design/toyPalette.ts";
import { Bits } from "../../../kit/bits.ts";
import { RoadSigns } from "../../../kit/roadSigns.ts";
import type { Act, Games } from "../games.ts";
import type { Athlete } from "../kit/athlete.ts";
import { POSES } from "../kit/poses.ts";
import { crawl } from "../kit/swimmer.ts";
import type { Gate, Race } from "../rules/race.ts";
import { trackLane } from "../venues/kerb.ts";
import { POOL, poolLane } from "../venues/pool.ts";

/** A colour for each answer, on its board and on the hoop in its lane. */
const INKS = [P.red, P.teal, P.plum, P.blue, P.orange, P.pine];
const HOOPS = 12;
const BLOCK = 0.76;
/** Metres from the block until the diver has come up. */
const DIVE = 2.6;
const CROUCH = 0.42;
/** How far an arm turns for a metre of way. */
const STROKE = 2.4;

/** From lane to lane in the arena: an upright phone must show four of them. */
const FENCE = 2.5;

const LANDS = {
  track: { at: trackLane, hoop: 0.56, y: 1.15, tall: 1.75, ahead: 7, board: 3.15 },
  pool: {
    at: poolLane,
    hoop: 1.05,
    y: POOL.surface,
    tall: 1.15,
    ahead: 9,
    board: 2.2,
  },
  arena: {
    at: (lane: number) => FENCE * (lane - 2),
    hoop: 0,
    y: 1,
    tall: 1,
    ahead: 14,
    board: 2.5,
  },
};
/** Where the rider sits. */
const SADDLE = { y: 0.88, z: 0.05 };

/** Draws what the rules of a race say. */
export function showRace(games: Games, sport: Race): Act {
  const { props, crew, camera, match, signs, you, rivals, official } = games;
  const { course } = sport;
  const { isWater = false, jumps } = course;
  const { mount } = games;
  const land = mount ? LANDS.arena : isWater ? LANDS.pool : LANDS.track;
  const width = Math.abs(land.at(1) - land.at(0));
  const zOf = (far: number) => course.start - far;
  const middleOf = ({ first }: Gate) => land.at(first + (match.values.length - 1) / 2);
  const boards = new RoadSigns({
    inks: INKS,
    ahead: land.ahead,
    size: width / 4.6,
    question: { wide: 5.6 * width, high: 0.85 * width, y: land.board * width },
    answers: { wide: 0.97 * width, high: 0.62 * width, y: (land.board - 0.86) * width },
  });
  const hoops = new InstancedMesh(
    new TorusGeometry(1, 0.12, 8, 28),
    new MeshBasicMaterial(),
    HOOPS,
  );
  hoops.frustumCulled = false;
  hoops.setColorAt(0, new Color());
  const hurdles = jumps && games.toys(mount ? "fence" : "hurdle", jumps.rows.length * course.lanes);
  const ringLook = { color: P.straw, transparent: true, opacity: 0.9, depthWrite: false };
  const ring = new Mesh(new RingGeometry(0.36, 0.52, 28), new MeshBasicMaterial(ringLook));
  ring.rotation.x = -Math.PI / 2;
  const sparks = new Bits(new SphereGeometry(0.07, 6, 4), new MeshBasicMaterial(), 60, 6);
  props.add(boards.group, hoops, ring, sparks.mesh);
  if (hurdles) props.add(hurdles);
  if (mount) props.add(mount.root);

  const place = new Object3D();
  const colour = new Color();
  const spot = new Vector3();
  let [asked, taken] = [0, 0];
  /** The hurdles that lie, as they were last drawn. */
  let shown: string | undefined;

  function layOut() {
    asked = match.asked;
    const prompt = match.question!.prompt;
    signs.clear();
    boards.ask(prompt, match.values);
    const beside = land.at(isWater ? course.lanes : -1) + (isWater ? 1.4 : 1.6);
    official.put({ x: beside, y: 0, z: course.start - 2, turn: -Math.PI / 2 }).play("idle");
  }

  function placeHoops() {
    hoops.count = 0;
    const put = (lane: number, far: number, ink: string) => {
      place.position.set(land.at(lane), land.y, zOf(far));
      place.scale.set(land.hoop, land.hoop * land.tall, land.hoop);
      place.updateMatrix();
      hoops.setMatrixAt(hoops.count, place.matrix);
      hoops.setColorAt(hoops.count++, colour.set(ink));
    };
    for (const gate of sport.gates.slice(-2)) {
      const { far, taken, right, isRight } = gate;
      if (taken === undefined || right === undefined)
        for (const i of match.values.keys()) put(sport.laneOf(gate, i), far, INKS[i]!);
      else {
        // What was passed says how it was, and what would have been right.
        put(right, far, P.lime);
        if (!isRight && taken !== right) put(taken, far, P.red);
      }
    }
    hoops.instanceMatrix.needsUpdate = hoops.instanceColor!.needsUpdate = true;
  }

  function placeHurdles() {
    if (!(hurdles && jumps)) return;
    const next = jumps.rows.find((row) => row > sport.far + 0.2);
    ring.visible = next !== undefined && sport.phase === "race";
    ring.position.set(land.at(sport.lane), 0.06, zOf((next ?? 0) - jumps.takeOff));
    const fallen = sport.knocked.join();
    if (fallen === shown) return;
    shown = fallen;
    jumps.rows.forEach((row, i) => {
      for (let lane = 0; lane < course.lanes; lane++) {
        const isDown = sport.knocked[i] === lane;
        place.position.set(land.at(lane), 0, zOf(row));
        place.rotation.set(isDown ? 1.25 : 0, Math.PI, 0, "YXZ");
        place.scale.set(mount ? FENCE / 4.1 : 1, mount ? 0.8 : 1, 1);
        place.updateMatrix();
        hurdles.setMatrixAt(i * course.lanes + lane, place.matrix);
      }
    });
    place.rotation.set(0, 0, 0);
    hurdles.instanceMatrix.needsUpdate = true;
  }

  function placeRunner(who: Athlete, far: number, x: number, y: number, speed: number) {
    const isWaiting = far < 0.05 && sport.phase !== "race";
    const isSet = sport.phase === "set";
    if (isWater) {
      const dive = MathUtils.smoothstep(far, 0, DIVE);
      const lies = far < 0.05 ? 0 : Math.min(1, 0.35 + dive);
      const arc = 0.5 * Math.sin(Math.PI * dive);
      const high = MathUtils.lerp(BLOCK, POOL.surface - 0.12, dive) + arc;
      // Feet last: the model stands on them. Hands touch the wall.
      who.put({ x, y: high, z: Math.max(zOf(far), zOf(course.length - 1)) + 0.5 + 0.6 * dive });
      who.root.rotation.set(lies * 1.5, Math.PI, 0, "YXZ");
      who.play("idle");
      if (far >= 0.05) who.pose = crawl(dive < 1 ? 0 : STROKE * far, x);
      else who.pose = isSet ? POSES.crouch : undefined;
      if (isSet) who.position.y -= CROUCH;
      return;
    }
    if (mount) {
      const turn = Math.PI;
      mount.put({ x, y, z: zOf(far), turn });
      mount.root.rotation.x = 0;
      if (speed < 0.2) mount.play("idle");
      else mount.play("run", { speed: speed / 7 });
      who.put({ x, y: y + SADDLE.y, z: zOf(far) + SADDLE.z, turn }).play("idle");
      who.pose = POSES.ride;
      return;
    }
    who.put({ x, y: y - (isWaiting && isSet ? CROUCH : 0), z: zOf(far), turn: Math.PI });
    who.moveAt(speed);
    if (isWaiting && isSet) who.pose = POSES.crouch;
    else who.pose = y > 0.12 ? POSES.leap : undefined;
  }

  function placeRivals() {
    rivals.forEach((athlete, i) => {
      const rival = sport.rivals[i];
      athlete.root.visible = false;
      if (!rival) return;
      const { lane, far, y, speed } = rival;
      const behind = sport.far - far;
      const across = Math.abs(land.at(lane) - land.at(sport.lane));
      // Nobody runs between the child and the camera.
      athlete.root.visible = behind < 0.7 || behind > 9 || across > 1.9;
      // Whoever comes into their lane finds room.
      const isBeside = Math.abs(far - sport.far) < 2.4 && Math.abs(lane - sport.lane) < 0.8;
      const aside = isBeside ? (lane >= sport.lane ? 0.62 : -0.62) : 0;
      const pace = rival.time === undefined ? speed * sport.slow : 0;
      placeRunner(athlete, far, land.at(lane + aside), y, pace);
    });
  }

  function placeCamera(x: number) {
    const { wanted } = crew;
    const z = zOf(sport.far);
    if (sport.phase === "done") {
      if (isWater) wanted.eye.set(x + 3.4, 3, z + 5);
      else wanted.eye.set(x + 5.6, 1.7, z - 3.4);
      wanted.towards.set(x, isWater ? 0 : 1.1, z + (isWater ? 0.6 : 0));
      Object.assign(wanted, { wide: 5.4, high: 4.6, pace: 0.6 });
      return;
    }
    const isUpright = camera.aspect < 1;
    const more = isUpright ? (isWater ? 3.4 : 1.6) : 0;
    // An upright phone is narrow: between the runner and the answers, both can be seen.
    const { gate } = sport;
    const aside = isUpright ? (mount ? 0.5 : 0.8) : mount ? 0.45 : 0;
    const side = gate ? MathUtils.lerp(x, middleOf(gate), aside) : x;
    if (isWater) {
      wanted.eye.set(side + 0.3, 3.7, z + 6.4 + more);
      wanted.towards.set(side, 0.3, z - 7);
    } else if (mount) {
      wanted.eye.set(side + 0.5, 4, z + 8.5 + 2 * more);
      wanted.towards.set(side, 2.4, z - 14);
    } else {
      wanted.eye.set(side + 0.3, 2.5, z + 5 + more);
      wanted.towards.set(side, 1.5, z - 9);
    }
    if (mount) Object.assign(wanted, { wide: 18, high: 12.5, pace: 0.32 });
    else Object.assign(wanted, { wide: 9 * width, high: isUpright ? 22 : 15, pace: 0.32 });
  }

  function burst(x: number) {
    const gates = sport.gates.filter((gate) => gate.taken !== undefined).length;
    if (gates > taken && sport.gates[gates - 1]?.isRight)
      sparks.burst(spot.set(x, land.y + 0.4, zOf(sport.far) - 0.6), {
        ...{ count: 26, colour: P.straw, size: 1.2, life: 0.8, spread: 3.4 },
        way: new Vector3(0, 2, -sport.speed),
      });
    taken = gates;
    if (!isWater || sport.speed < 0.4) return;
    const isDiving = sport.far > DIVE * 0.7 && sport.far < DIVE;
    if (isDiving || Math.random() < 0.16)
      sparks.burst(spot.set(x, POOL.surface, zOf(sport.far) + 0.4), {
        ...{ count: isDiving ? 6 : 1, colour: P.white, size: 0.8, life: 0.5, spread: 1.2 },
        way: new Vector3(0, 1.9, 0),
      });
  }

  return (seconds) => {
    if (match.asked !== asked) layOut();
    const x = land.at(sport.lane);
    placeRunner(you, sport.far, x, sport.y, sport.speed * sport.slow);
    mount?.update(seconds);
    placeRivals();
    placeHoops();
    placeHurdles();
    placeCamera(x);
    burst(x);
    sparks.update(seconds);
    const { gate } = sport;
    if (!gate || sport.phase === "done") {
      boards.group.visible = false;
      return;
    }
    const middle = middleOf(gate);
    const row = {
      left: gate.far - sport.far,
      lanes: match.values.map((_, i) => land.at(sport.laneOf(gate, i)) - middle),
      at: (ahead: number, across: number, into: Vector3) =>
        into.set(middle + across, 0, zOf(sport.far + ahead)),
    };
    boards.update(row, camera, seconds);
  };
}
