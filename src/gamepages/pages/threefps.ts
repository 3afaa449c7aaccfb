import { BoxGeometry, Color, Fog, IcosahedronGeometry, Quaternion, Vector3 } from "three";
import { arcadeSfx } from "../../core/media/arcadeSfx.ts";
import { lerp } from "../../core/numbers.ts";
import { seededRandom } from "../../core/random.ts";
import { loadShelf } from "../../stage3d/kit/models.ts";
import { wayTo } from "../engines/shooting/aim.ts";
import { crosshair } from "../engines/shooting/crosshair.ts";
import { Range, WALLS } from "../engines/shooting/range.ts";
import { isFlat, openGame } from "../frame/openGame.ts";
import { Plates } from "../frame/plates.ts";
import { bare, crumbs, dome, Herd, landscape, party, put } from "../frame/things.ts";
import { chord } from "../frame/tune.ts";

const BALLS = ["#ff595e", "#ffca3a", "#8ac926", "#1982c4"];

/** A range by the sea on a windy afternoon: straw, brick and flags, and a basket full of balls. */
openGame({
  source: "threefps",
  stage: { sky: 0xd9f0d3, ground: 0xb7d989, shadowMap: 1024, sight: 1.34 },
  tune: {
    beat: 0.23,
    notes: [0, null, 0, null, 5, 4, 0, null, 7, null, 7, null, 5, 4, 2, null],
    bass: [0, null, null, null, 0, null, null, null, 7, null, null, null, 7, null, null, null],
    base: 233,
    wave: "square",
    loud: 0.011,
    length: 0.4,
  },
  async make({ stage, quiz, level }) {
    const { scene, camera } = stage;
    const [part, race, wild, places] = await Promise.all([
      loadShelf("pages/things"),
      loadShelf("race/things"),
      loadShelf("wild/things"),
      loadShelf("race/places"),
    ]);
    const game = new Range(quiz, level);
    scene.fog = new Fog(new Color("#e4f5e6"), 45, 150);
    const random = seededRandom(90);
    const brick = bare(new BoxGeometry(0.9, 0.7, 0.8));
    const walls = WALLS.flatMap(([x, z, high], i) => {
      const rows = Math.round(high / 0.75);
      const ink = ["#e07a5f", "#f2cc8f", "#81b29a"][i % 3]!;
      return Array.from({ length: rows * 4 }, (_, k) => {
        const row = Math.floor(k / 4);
        const along = (k % 4) - 1.5 + (row % 2 ? 0.25 : -0.25);
        return put(brick, [x + along * 0.95, 0.37 + 0.74 * row, z], { ink });
      });
    });
    const crates = [-1, 1].flatMap((side) =>
      [0, 1, 2].map((i) =>
        put(part("crate"), [side * (15 + i), 0, -7 - 4 * i], { size: 1.5, turn: i }),
      ),
    );
    const stands = [-1, 1].map((side) =>
      put(race("stand"), [side * 25, 0, -21], { turn: -side * 1.1, size: 0.8 }),
    );
    const hedges = Array.from({ length: 60 }, (_, i) => {
      const angle = (i / 60 - 0.5) * 2.6;
      const far = 36 + 8 * random();
      return put(
        i % 5 ? race("leafy") : race("pine"),
        [Math.sin(angle) * far, 0, -Math.cos(angle) * far],
        { size: 0.8 + 0.5 * random(), turn: 6 * random() },
      );
    });
    const fence = Array.from({ length: 8 }, (_, i) =>
      put(wild("fence"), [(i - 3.5) * 5.2, 0, -27], { ink: "#ffffff" }),
    );
    const tents = [-1, 1].map((side) =>
      put(places("tent"), [side * 11, 0, -30], { size: 1.3, turn: side, ink: "#ff595e" }),
    );
    const flags = new Herd(part("flag"), 8);
    const discs = new Herd(part("disc"), 4);
    const balls = new Herd(bare(new IcosahedronGeometry(0.2, 2)), 6);
    const plates = new Plates(4, { ink: "#16324f", ground: "#ffffff", rim: "#ff595e", round: 1 });
    const bits = crumbs();
    const cross = crosshair("#ffffff", 1.3);
    scene.add(
      ...[
        dome("#67b7dc", "#eefbe9", "#b7d989"),
        landscape([...walls, ...crates, ...stands, ...hedges, ...fence, ...tents]),
      ],
      ...[flags.mesh, discs.mesh, balls.mesh, plates.group, bits.mesh, cross],
    );
    const spot = new Vector3();
    const [turn, spin] = [new Quaternion(), new Quaternion()];
    const up = new Vector3(0, 1, 0);
    const side = new Vector3(1, 0, 0);
    let [time, look, head] = [0, 0, 0];

    const tell = () => {
      for (const news of game.news.splice(0)) {
        if (news.kind === "throw") arcadeSfx.tone(330, 0.16, "sine", 0.07, 0, 180);
        if (news.kind === "asked")
          for (const i of [0, 1, 2]) arcadeSfx.tone(140 + 30 * i, 0.05, "square", 0.05, 0.07 * i);
        if (news.kind === "late") arcadeSfx.miss();
        if (news.kind === "hit") {
          const { x, y, z } = game.placeOf(news.disc);
          spot.set(x, y, z);
          if (news.ok) {
            // He listens: this is what he wants to hear.
            for (const pitch of [1318, 1976]) arcadeSfx.tone(pitch, 0.9, "sine", 0.07);
            chord(440, [0, 7, 12], "square", 0.05);
            party(bits, spot, 60, 0.2);
          } else {
            arcadeSfx.tone(160, 0.25, "triangle", 0.16, 0, 90);
            bits.burst(spot, { count: 22, colour: "#c9b79c", size: 0.25, life: 0.8, spread: 6 });
          }
        }
        if (news.kind === "end" && quiz.won) arcadeSfx.fanfare();
      }
    };

    return {
      step(hand, dt) {
        const at = hand.tap ?? hand.at;
        game.step(hand, dt, at && wayTo(at, camera));
      },
      arrange(seconds) {
        time += seconds;
        tell();
        const { eye, aim } = game;
        // One looks where one points, a little later.
        // A phone just holds all discs: a head that turns would lose one.
        const turns = camera.aspect > 1 && !isFlat(camera);
        look = lerp(look, turns ? 0.5 * aim.yaw : 0, Math.min(1, 1.6 * seconds));
        head = lerp(head, 0.3 * aim.pitch, Math.min(1, 1.6 * seconds));
        camera.position.set(eye.x, eye.y, eye.z);
        camera.lookAt(eye.x + Math.sin(look), eye.y + 0.02 + head, eye.z - Math.cos(look));
        stage.setView(camera.aspect > 1 ? 47 : 46);
        camera.updateMatrixWorld();
        cross.position
          .set(
            Math.sin(aim.yaw) * Math.cos(aim.pitch),
            Math.sin(aim.pitch),
            -Math.cos(aim.yaw) * Math.cos(aim.pitch),
          )
          .multiplyScalar(13)
          .add(camera.position);
        plates.hide();
        for (let i = 0; i < 4; i++) {
          const disc = game.discs[i];
          if (!disc) {
            discs.hide(i);
            continue;
          }
          const { x, y, z } = game.placeOf(disc);
          // What was hit spins on its pole.
          turn.setFromAxisAngle(
            up,
            disc.hit > 0 ? 16 * disc.hit : Math.atan2(eye.x - x, eye.z - z),
          );
          turn.multiply(spin.setFromAxisAngle(side, disc.hit > 0 ? -0.5 : 0));
          discs.set(i, spot.set(x, y, z), turn, 1.5);
          discs.dye(i, disc.hit === 0 ? "#ff595e" : disc.ok ? "#8ac926" : "#6b705c");
          if (disc.up < 0.5 || disc.isLeaving) continue;
          const isLate = game.left < 3 && Math.sin(14 * time) > 0.4;
          if (isLate) continue;
          plates.write(i, disc.option);
          plates.put(i, spot.setZ(z + 0.3), 1.05, camera, 4.6);
        }
        for (let i = 0; i < 6; i++) {
          const ball = game.balls[i];
          if (!ball) {
            balls.hide(i);
            continue;
          }
          const { from, to, flown } = ball;
          spot.set(
            lerp(from.x, to.x, flown),
            lerp(from.y, to.y, flown) + 1.3 * Math.sin(Math.PI * flown),
            lerp(from.z, to.z, flown),
          );
          balls.set(i, spot, 9 * flown, 1);
          balls.dye(i, BALLS[i % 4]!);
        }
        for (let i = 0; i < 8; i++) {
          flags.set(i, spot.set((i - 3.5) * 6.4, 0, -25), 0.35 * Math.sin(2.4 * time + i) - 0.3, 1);
          flags.dye(i, BALLS[i % 4]!);
        }
        bits.update(seconds);
      },
      status: () => (quiz.current ? { clock: Math.max(0, Math.ceil(game.left)) } : {}),
      end: () => (game.isOver ? { won: quiz.won } : null),
      reach: (option) => game.reachFor(option),
    };
  },
});
