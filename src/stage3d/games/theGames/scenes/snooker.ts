import {
  Color,
  InstancedMesh,
  MeshLambertMaterial,
  Object3D,
  Quaternion,
  SphereGeometry,
  Vector3,
} from "three";
import { P } from "../../../../core/design/toyPalette.ts";
import type { Sign } from "../../../kit/writing.ts";
import type { Act, Games } from "../games.ts";
import { POSES } from "../kit/poses.ts";
import { Strips } from "../kit/strips.ts";
import type { Snooker } from "../rules/snooker.ts";
import { type Ball, firstContact, type Spot, TABLE } from "../rules/snookerTable.ts";

const CLOTH = 0.86;
const { radius } = TABLE;
const COLOURS = [P.straw, P.teal, P.honey, P.blue, P.rose];
/** How high their values hang: none hides another. */
const LIFTS = [0.14, 0.27, 0.2, 0.14, 0.4];
const MOST_BALLS = 11;

/** Up the table is away from whoever looks. */
const place = ({ x, z }: Spot, y = CLOTH + radius) => ({ x: z, y, z: -x });

/** Draws what the rules of snooker say. */
export function showSnooker(games: Games, sport: Snooker): Act {
  const { props, crew, camera, match, signs, you, rivals, official } = games;
  const balls = new InstancedMesh(
    new SphereGeometry(radius, 20, 14),
    new MeshLambertMaterial(),
    MOST_BALLS,
  );
  balls.frustumCulled = false;
  const cue = games.toy("cue");
  const guide = new Strips(16);
  props.add(games.toy("snooker-table"), balls, cue, guide.mesh);
  const piece = new Object3D();
  const colour = new Color();
  const spin = new Quaternion();
  const axis = new Vector3();
  let plates: { sign: Sign; ball: Ball }[] = [];
  let asked = 0;

  function layOut() {
    asked = match.asked;
    signs.ask(match.question!.prompt, { x: 0, y: 1.74, z: -2.6, wide: 2.4, high: 0.6 });
    plates = sport.balls
      .filter(({ kind }) => kind === "option")
      .map((ball) => {
        const size = { wide: 0.46, high: 0.2 };
        return { ball, sign: signs.value(match.values[ball.value]!, { ...place(ball), ...size }) };
      });
    official.put({ x: -3.4, z: -2.6, turn: 1 }).play("idle");
    rivals.forEach((rival, i) => {
      rival.put({ x: 3.4 + 0.4 * i, z: -2.8 + 1.1 * i, turn: -1.2 }).play("idle");
    });
  }

  function placeBalls(seconds: number) {
    balls.count = sport.balls.length;
    sport.balls.forEach((ball, i) => {
      piece.position.copy(place(ball) as Vector3);
      const speed = Math.hypot(ball.vx, ball.vz);
      spin.setFromAxisAngle(
        axis.set(-ball.vx, 0, -ball.vz).normalize(),
        (speed * seconds) / radius,
      );
      piece.scale.setScalar(ball.isPotted ? 0 : 1);
      piece.updateMatrix();
      balls.setMatrixAt(i, piece.matrix);
      const ink = { cue: P.cream, red: P.red, option: COLOURS[ball.value] }[ball.kind]!;
      balls.setColorAt(i, colour.set(ink));
    });
    balls.instanceMatrix.needsUpdate = true;
    balls.instanceColor!.needsUpdate = true;
    for (const { sign, ball } of plates) {
      const over = place(ball, ball.isPotted ? -9 : CLOTH + LIFTS[ball.value]!);
      Object.assign(sign, over);
      const foot = { ...over, y: over.y - 0.1 };
      if (!ball.isPotted) guide.lay(place(ball), foot, 0.007, P.straw);
    }
    signs.moved();
  }

  /** Where the cue ball will go, where it will touch, and where that ball goes then. */
  function drawGuide(angle: number) {
    if (!sport.isOpen) return;
    const ahead = (from: Spot, far: number, way: number) => {
      return { x: from.x + Math.cos(way) * far, z: from.z + Math.sin(way) * far };
    };
    const first = firstContact(sport.balls, sport.cue, angle);
    const touch = ahead(sport.cue, first?.far ?? 4, angle);
    guide.lay(place(sport.cue), place(touch), 0.008, P.white);
    if (first) {
      const way = Math.atan2(first.ball.z - touch.z, first.ball.x - touch.x);
      guide.lay(place(first.ball), place(ahead(first.ball, 0.6, way)), 0.011, P.straw);
      const [left, right] = [ahead(touch, radius, way + 1.57), ahead(touch, radius, way - 1.57)];
      guide.lay(place(left), place(right), 0.012, P.white);
    }
    if (!sport.power) return;
    const foot = place(ahead(sport.cue, 0.22, angle + 1.57), CLOTH + 0.02);
    guide.lay(foot, { ...foot, y: foot.y + 0.3 }, 0.025, P.navy);
    const inked = sport.power > 0.85 ? P.red : P.lime;
    guide.lay(foot, { ...foot, y: foot.y + 0.3 * sport.power }, 0.035, inked);
  }

  return (seconds) => {
    if (match.asked !== asked) layOut();
    const { angle, isOpen, power } = sport;
    guide.clear();
    placeBalls(seconds);
    drawGuide(angle);
    signs.pick(sport.aimedAt, seconds);
    const [dx, dz] = [Math.sin(angle), -Math.cos(angle)];
    const at = place(sport.cue);
    const { wanted } = crew;
    you.root.visible = !isOpen;
    cue.visible = isOpen;
    if (isOpen) {
      const pull = 0.06 + 0.25 * power;
      cue.position.set(at.x - dx * pull, at.y + 0.03, at.z - dz * pull);
      cue.rotation.set(0.05, Math.atan2(dx, dz), 0, "YXZ");
      const isUpright = camera.aspect < 1;
      const back = isUpright ? 1.7 : 2.1;
      wanted.eye.set(at.x - back * dx, CLOTH + (isUpright ? 1 : 0.8), at.z - back * dz);
      wanted.towards.set(at.x + 1.5 * dx, CLOTH + 0.24, at.z + 1.5 * dz);
      Object.assign(wanted, { wide: 2, high: 1.9, pace: 0.4 });
      return;
    }
    you.put({ x: 0.9, z: 2.5, turn: Math.PI + 0.3 }).play("idle");
    you.pose = POSES.ready;
    wanted.eye.set(0, 3.5, 3);
    wanted.towards.set(0, CLOTH, -0.2);
    Object.assign(wanted, { wide: 2.5, high: 3.3, pace: 0.6 });
  };
}
