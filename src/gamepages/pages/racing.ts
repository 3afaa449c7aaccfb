import {
  Color,
  Fog,
  InstancedMesh,
  Matrix4,
  type Mesh,
  MeshBasicMaterial,
  PlaneGeometry,
  Quaternion,
  Vector3,
} from "three";
import { seededRandom } from "../../core/random.ts";
import { loadModel, loadShelf } from "../../stage3d/kit/models.ts";
import { DRIVES } from "../engines/gates/drives.ts";
import { Run } from "../engines/gates/rules.ts";
import { driveGame, turnWheels } from "../engines/gates/scene.ts";
import { layWay, Way } from "../engines/gates/way.ts";
import { openGame } from "../frame/openGame.ts";
import { dome, landscape, put } from "../frame/things.ts";

const MARKS = 420;
const MILES = 2.237;

/** One long lap through the evening. Whoever drifts leaves black lines, and they stay. */
openGame({
  source: "racing",
  stage: { sky: 0xffb27a, ground: 0xe59a55, shadowMap: 0, sight: 0.8 },
  tune: {
    beat: 0.2,
    notes: [0, null, 0, 3, null, 5, null, 3, 0, null, 7, null, 5, 3, null, -2],
    bass: [0, null, null, null, 0, null, null, null, 5, null, null, null, -2, null, null, null],
    base: 165,
    wave: "sawtooth",
    loud: 0.014,
    length: 0.9,
  },
  async make(room) {
    const { stage, quiz, level } = room;
    const { scene } = stage;
    const [race, part, { scene: car }] = await Promise.all([
      loadShelf("race/places"),
      loadShelf("pages/things"),
      loadModel("kit/cars/sedan-sports"),
    ]);
    const run = new Run(quiz, DRIVES.racing, level);
    const way = new Way(
      [
        [0, 0, 0],
        [20, 0, 70],
        [-8, 0, 130],
        [40, 0, 190],
        [110, 0, 170],
        [120, 0, 100],
        [180, 0, 60],
        [170, 0, -20],
        [100, 0, -30],
        [60, 0, -90],
        [0, 0, -70],
      ],
      run.length + 160,
    );
    const { half } = run;
    const road = layWay(way, [
      { from: -half - 3, to: half + 3, high: 0.03, inks: ["#d98a4a", "#dd9150"], every: 24 },
      { from: -half, to: half, high: 0.06, inks: ["#b5653a", "#b96a3e"], every: 12 },
      { from: -half - 0.8, to: -half, high: 0.09, inks: ["#fff1dc", "#d64545"], every: 8 },
      { from: half, to: half + 0.8, high: 0.09, inks: ["#fff1dc", "#d64545"], every: 8 },
    ]);
    const random = seededRandom(19);
    const place = new Vector3();
    const turn = new Quaternion();
    const beside = (from: number, to: number) => {
      const s = way.length * random();
      way.at(s, (random() < 0.5 ? -1 : 1) * (half + from + (to - from) * random()), 0, place);
      return way.distance(place.x, place.z) > half + from - 2 ? place.clone() : null;
    };
    const scatter = (names: string[], count: number, from: number, to: number, size: number) =>
      Array.from({ length: count }, (_, i) => {
        const at = beside(from, to);
        const model = race(names[i % names.length]!);
        return at
          ? [
              put(model, [at.x, -0.2, at.z], {
                turn: 6 * random(),
                size: size * (0.7 + 0.7 * random()),
                ink: "#d9793f",
              }),
            ]
          : [];
      }).flat();
    const arches = [0.14, 0.47, 0.81].map((share) => {
      way.at(share * way.length, 0, 0, place);
      const ahead = way.at(share * way.length + 4, 0, 0, new Vector3()).sub(place);
      return put(race("rock-arch"), [place.x, -0.5, place.z], {
        turn: Math.atan2(ahead.x, ahead.z),
        size: 1.25,
        ink: "#d9793f",
      });
    });
    const sky = dome("#5b3f8f", "#ffb27a", "#e59a55");
    const flat = new PlaneGeometry(0.34, 1.9).rotateX(-Math.PI / 2);
    const marks = new InstancedMesh(
      flat,
      new MeshBasicMaterial({
        color: "#4a2a22",
        transparent: true,
        opacity: 0.55,
        depthWrite: false,
      }),
      MARKS,
    );
    marks.frustumCulled = false;
    marks.count = 0;
    scene.fog = new Fog(new Color("#ffb27a"), 120, 420);
    scene.add(
      ...[sky, road, marks],
      landscape([
        ...scatter(["cactus", "boulder", "rock-stack"], 260, 4, 60, 1.3),
        ...scatter(["mesa"], 34, 60, 190, 2),
        ...arches,
      ]),
    );
    const wheels = turnWheels(car);
    car.scale.setScalar(1.5);
    const [at, size, mark] = [new Vector3(), new Vector3(1, 1, 1), new Matrix4()];
    let drawn = 0;
    let last = 0;
    const night = new Color("#8f7ab8");
    const day = new Color("#ffffff");

    return driveGame(
      room,
      run,
      {
        way,
        vehicle: car,
        ring: { model: part("ring"), ink: "#ff7b54", size: 1.05, y: 2.7 },
        plates: { ink: "#fff3e0", ground: "#7b2d26", rim: "#ffcf7d", round: 0.25 },
        gift: { model: part("missile"), ink: "#ffcf7d", size: 1.6, y: 1.2 },
        lump: { model: race("boulder"), ink: "#d9793f", size: 0.8 },
        camera: { back: 12, high: 4.6, ahead: 22, aim: 1.8, view: 54, swing: 0.9 },
        yaw: 0.55,
        lean: 0.06,
        dust: "#f3c48f",
        cheer: [0, 3, 7, 10],
        voice: "square",
        move(_, { s, d, steer, isDrifting, speed }) {
          wheels(s, steer);
          // The sun goes down over the lap.
          const late = Math.min(1, quiz.settled / quiz.of);
          (sky as Mesh<PlaneGeometry, MeshBasicMaterial>).material.color
            .copy(day)
            .lerp(night, 0.6 * late);
          stage.sun.intensity = 2.4 - 1.1 * late;
          stage.sun.color.setHSL(0.09 - 0.06 * late, 0.9, 0.72);
          if (s - last < 1.6 || speed < 12 || !(isDrifting || Math.abs(steer) > 0.8)) return;
          last = s;
          way.turn(s, turn);
          for (const side of [-1.2, 1.2]) {
            way.at(s, d + side, 0.12, at);
            marks.setMatrixAt(drawn++ % MARKS, mark.compose(at, turn, size));
          }
          marks.count = Math.min(MARKS, drawn);
          marks.instanceMatrix.needsUpdate = true;
        },
      },
      {
        status: () => ({ speed: Math.round(run.speed * MILES), boost: Math.round(run.turbo) }),
        end: () => ({ reason: quiz.won ? "lap" : "lost", time: Math.round(1000 * run.time) }),
      },
    );
  },
});
