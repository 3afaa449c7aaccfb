import { Color, Fog, Vector3 } from "three";
import { seededRandom } from "../../core/random.ts";
import { loadSky } from "../../stage3d/kit/kitModels.ts";
import { loadShelf } from "../../stage3d/kit/models.ts";
import { DRIVES } from "../engines/gates/drives.ts";
import { Run } from "../engines/gates/rules.ts";
import { driveGame } from "../engines/gates/scene.ts";
import { layWay, Way } from "../engines/gates/way.ts";
import { openGame } from "../frame/openGame.ts";
import { Herd, landscape, put, toy } from "../frame/things.ts";

const LAPS = 3;
const SKY = "#8f7fd6";

/** A track high above the clouds, at dusk, that rolls over itself once a lap. */
openGame({
  source: "hexgl",
  stage: { shadowMap: 0, sight: 0.8 },
  tune: {
    beat: 0.16,
    notes: [0, 7, 12, 7, 3, 7, 15, 7, -2, 5, 10, 5, 3, 10, 14, 10],
    bass: [0, null, null, null, 0, null, null, null, -2, null, null, null, 3, null, null, null],
    base: 220,
    wave: "sawtooth",
    loud: 0.012,
    length: 0.8,
  },
  async make(room) {
    const { stage, quiz, level } = room;
    const { scene } = stage;
    const [part] = await Promise.all([
      loadShelf("pages/things"),
      loadSky(stage, "qwantani_dusk_2_puresky", { lights: false }),
    ]);
    stage.groundMesh.visible = false;
    scene.fog = new Fog(new Color(SKY), 160, 620);
    stage.sun.color.set("#ffd0e8");

    const run = new Run(quiz, DRIVES.hexgl, level);
    // Once round its own axis between two bends, while nobody loses the way.
    const roll = (t: number) => {
      const share = Math.min(1, Math.max(0, (t - 0.56) / 0.12));
      return 2 * Math.PI * share * share * (3 - 2 * share);
    };
    const way = new Way(
      [
        [0, 60, 0],
        [0, 66, 60],
        [16, 74, 112],
        [62, 82, 130],
        [92, 76, 92],
        [84, 62, 40],
        [108, 54, -8],
        [92, 60, -60],
        [44, 70, -84],
        [6, 66, -54],
      ],
      run.length / LAPS,
      2.2,
      roll,
    );
    const { half } = run;
    const edge = ["#5ff5ff", "#5ff5ff", "#ff6fd8", "#ff6fd8"];
    const track = layWay(
      way,
      [
        { from: -half - 1, to: half + 1, inks: ["#2c2560", "#352c70"], every: 16 },
        { from: -half - 1.6, to: -half - 1, high: 1.1, highTo: 0, inks: edge, every: 12 },
        { from: half + 1, to: half + 1.6, high: 0, highTo: 1.1, inks: edge, every: 12 },
        { from: -0.25, to: 0.25, high: 0.06, inks: ["#b9a8ff", ""], every: 12 },
      ],
      true,
    );

    const random = seededRandom(7);
    const clouds = new Herd(part("cloud"), 70, "#ffffff");
    const place = new Vector3();
    for (let i = 0; i < 70; i++) {
      way.at(way.length * random(), (random() - 0.5) * 520, 0, place);
      place.y = 6 + 26 * random();
      clouds.set(i, place, 6 * random(), 7 + 11 * random());
    }
    const planet = toy(part("planet"), "#ffb4a2", 9);
    planet.position.set(420, 260, 520);
    // Towers of a city that looks out of the clouds.
    const towers = landscape(
      Array.from({ length: 26 }, () => {
        way.at(way.length * random(), (random() < 0.5 ? -1 : 1) * (45 + 90 * random()), 0, place);
        return put(part("tower"), [place.x, -10, place.z], {
          size: 14 + 14 * random(),
          ink: "#c77dff",
        });
      }),
    );
    scene.add(track, clouds.mesh, planet, towers);

    return driveGame(
      room,
      run,
      {
        way,
        vehicle: toy(part("star-ship"), "#4cc9f0", 0.95),
        ring: { model: part("ring"), ink: "#ffe45e", size: 1.1, y: 3 },
        plates: { ink: "#ffffff", ground: "#241a5ee0", rim: "#5ff5ff", round: 1 },
        gift: { model: part("jewel-diamond"), ink: "#5ff5ff", size: 2, y: 1.6 },
        camera: { back: 11, high: 5, ahead: 26, aim: 2.2, view: 62, swing: 0.75, rolls: true },
        yaw: 0.35,
        lean: 0.75,
        float: 1.9,
        dust: "#9be7ff",
        cheer: [0, 7, 12, 19],
        voice: "sawtooth",
        move(seconds) {
          planet.rotation.y += 0.05 * seconds;
        },
      },
      {
        status: () => ({
          lap: Math.min(LAPS, 1 + Math.floor((LAPS * quiz.settled) / quiz.of)),
          laps: LAPS,
          shield: Math.round(quiz.strength),
        }),
        end: () => ({ result: quiz.won ? 1 : 0 }),
      },
    );
  },
});
