import { Color, Fog, Vector3 } from "three";
import { arcadeSfx } from "../../core/media/arcadeSfx.ts";
import { seededRandom } from "../../core/random.ts";
import { loadModel, loadShelf } from "../../stage3d/kit/models.ts";
import type { Placed } from "../../stage3d/kit/toys.ts";
import { DRIVES } from "../engines/gates/drives.ts";
import { Run } from "../engines/gates/rules.ts";
import { driveGame, turnWheels } from "../engines/gates/scene.ts";
import { layWay, Way } from "../engines/gates/way.ts";
import { openGame } from "../frame/openGame.ts";
import { dome, Herd, landscape, paint, put } from "../frame/things.ts";

const HOUSES = [
  "home-2a",
  "shop",
  "home-3b",
  "home-2c",
  "hall-2b",
  "home-3a",
  "library",
  "home-2b",
  "hall-3a",
];
const WALLS = ["#ffd9c2", "#bfe3d0", "#ffe9a8", "#cfd8ff", "#f7c6d9", "#d8c9f0"];
const BIRDS = 14;
/** The shorter a street, the more of the town is out of sight. */
const STREETS = 16;

/** A rainy Monday in a narrow town. The truck hoots, and the pigeons leave. */
openGame({
  source: "trucktown",
  stage: { sky: 0xc9d6df, ground: 0x8fae7c, shadowMap: 1024, sight: 0.82 },
  tune: {
    beat: 0.34,
    notes: [0, null, null, 4, null, 2, null, null, -3, null, null, 0, null, null, null, null],
    bass: [0, null, 0, null, 0, null, 0, null, -3, null, -3, null, -5, null, -5, null],
    base: 147,
    wave: "triangle",
    loud: 0.04,
    length: 0.8,
  },
  async make(room) {
    const { stage, quiz, level } = room;
    const { scene } = stage;
    const [houses, roadside, part, town, { scene: model }] = await Promise.all([
      loadShelf("town/houses"),
      loadShelf("race/roadside"),
      loadShelf("pages/things"),
      loadShelf("town/things"),
      loadModel("kit/cars/truck"),
    ]);
    const truck = paint(model, "#2a9d8f");
    const run = new Run(quiz, DRIVES.trucktown, level);
    const way = new Way(
      [
        [0, 0, -60],
        [0, 0, 0],
        [0, 0, 60],
        [14, 0, 84],
        [40, 0, 90],
        [90, 0, 90],
        [116, 0, 78],
        [124, 0, 52],
        [124, 0, 10],
        [112, 0, -10],
        [84, 0, -18],
        [66, 0, -34],
        [62, 0, -60],
        [50, 0, -84],
        [24, 0, -88],
      ],
      620,
    );
    const { half } = run;
    const edge = half + 4.5;
    const road = layWay(way, [
      { from: -half, to: half, high: 0.02, inks: ["#59606e", "#5d6472"], every: 20 },
      { from: -edge, to: -half, high: 0.28, inks: ["#c9c3b8", "#bfb8ac"], every: 4 },
      { from: half, to: edge, high: 0.28, inks: ["#c9c3b8", "#bfb8ac"], every: 4 },
      { from: -half - 0.01, to: -half, high: 0.28, highTo: 0, inks: ["#8e887e"] },
      { from: half, to: half + 0.01, high: 0, highTo: 0.28, inks: ["#8e887e"] },
      { from: -0.2, to: 0.2, high: 0.05, inks: ["#f4f1e8", "", ""], every: 4 },
    ]);
    scene.fog = new Fog(new Color("#c9d6df"), 50, 190);
    stage.sun.intensity = 1.5;
    stage.sun.color.set("#f2f4ff");
    const random = seededRandom(33);
    const [place, next] = [new Vector3(), new Vector3()];
    // Streets that are out of sight cost nothing.
    const streets: Placed[][] = Array.from({ length: STREETS }, () => []);
    for (const side of [-1, 1]) {
      for (let s = 0, i = 0; s < way.length - 8; s += 13.6, i++) {
        way.at(s, side * (edge + 6), 0, place);
        if (way.distance(place.x, place.z) < edge + 4.5) continue;
        way.at(s, 0, 0, next).sub(place);
        const turn = Math.atan2(next.x, next.z);
        const model = houses(HOUSES[Math.floor(random() * HOUSES.length)]!);
        streets[Math.floor((STREETS * s) / way.length)]!.push(
          put(model, [place.x, 0, place.z], {
            turn,
            ink: WALLS[Math.floor(random() * WALLS.length)]!,
          }),
        );
        way.at(s + 6.5, side * (half + 1.2), 0.28, place);
        const things = [
          roadside("street-lamp"),
          town("tree-ball"),
          roadside("hydrant"),
          town("bench"),
          roadside("bus-stop"),
          town("bin"),
        ];
        streets[Math.floor((STREETS * s) / way.length)]!.push(
          put(things[i % things.length]!, place.toArray(), {
            turn,
            size: 1.15,
          }),
        );
      }
    }
    const birds = new Herd(part("bird"), BIRDS, "#ffffff");
    scene.add(dome("#9fb4c4", "#dfe7ec", "#8fae7c"), road, ...streets.map(landscape), birds.mesh);
    const flock = Array.from({ length: BIRDS }, (_, i) => ({
      s: 60 + i * 2,
      d: (random() - 0.5) * 14,
      up: 0,
    }));
    const wheels = turnWheels(truck);
    truck.scale.setScalar(1.45);
    let time = 0;
    let hooted = 0;
    return driveGame(
      room,
      run,
      {
        way,
        vehicle: truck,
        ring: { model: part("ring"), ink: "#ff5d5d", size: 1.05, y: 2.75 },
        plates: { ink: "#2c3e50", ground: "#ffd84d", rim: "#2c3e50", round: 0.15 },
        letters: 2.1,
        gift: { model: roadside("parcel"), ink: "#ffffff", size: 1.6, y: 0.4 },
        lump: { model: roadside("road-works"), ink: "#ff8c42", size: 1.2 },
        camera: { back: 17, high: 12, ahead: 18, aim: 1.2, view: 50, swing: 0.7 },
        yaw: 0.28,
        lean: -0.07,
        dust: "#dfe4ea",
        cheer: [0, 5, 7],
        voice: "sawtooth",
        move(seconds, { s, steer, isDrifting, speed }) {
          time += seconds;
          wheels(0.6 * s, steer);
          truck.position.y += 0.05 * Math.sin(1.9 * s) * Math.min(1, speed / 8);
          hooted = Math.max(0, hooted - seconds);
          flock.forEach((bird, i) => {
            // They sit in the road until the truck is nearly there.
            if (bird.up === 0 && (bird.s - s < 16 + (i % 5) || (isDrifting && bird.s - s < 50))) {
              bird.up = 0.01;
              if (hooted === 0) {
                hooted = 4;
                for (const pitch of [233, 277]) arcadeSfx.tone(pitch, 0.5, "sawtooth", 0.05);
              }
            }
            if (bird.up > 0) bird.up += seconds;
            if (bird.up > 4)
              Object.assign(bird, {
                s: s + 150 + 8 * Math.random(),
                d: (Math.random() - 0.5) * 14,
                up: 0,
              });
            way.at(bird.s + 9 * bird.up, bird.d * (1 + bird.up), 0.3 + 5 * bird.up ** 1.3, place);
            const flaps = bird.up > 0 ? 0.9 + 0.35 * Math.sin(22 * time + i) : 0.55;
            birds.set(i, place, i + bird.up, flaps);
          });
        },
      },
      {
        status: () => ({
          gate: !!run.row && run.row.s - run.s < 4 * run.drive.pace,
          speed: Math.round(10 * run.speed) / 10,
        }),
        end: () => ({}),
      },
    );
  },
});
