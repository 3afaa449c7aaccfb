import {
  AdditiveBlending,
  CircleGeometry,
  Color,
  CylinderGeometry,
  DoubleSide,
  Fog,
  InstancedMesh,
  Matrix4,
  Mesh,
  MeshBasicMaterial,
  MeshStandardMaterial,
  RingGeometry,
  Vector3,
} from "three";
import { arcadeSfx } from "../../core/media/arcadeSfx.ts";
import { engineHum } from "../../core/media/engineHum.ts";
import { lerp } from "../../core/numbers.ts";
import { seededRandom } from "../../core/random.ts";
import { Character } from "../../stage3d/kit/characters.ts";
import { loadCharacterModel, loadModel, loadShelf } from "../../stage3d/kit/models.ts";
import { SoftShadows } from "../../stage3d/kit/softShadows.ts";
import { turnWheels } from "../engines/gates/scene.ts";
import { Deliveries, SHORE } from "../engines/platforms/deliveries.ts";
import { openGame } from "../frame/openGame.ts";
import { Plates } from "../frame/plates.ts";
import { crumbs, dome, Herd, landscape, party, put, toy } from "../frame/things.ts";

const BEAMS = ["#ff5d8f", "#ffd166", "#4cc9f0", "#80ed99"];

/** An island in a white morning, seen over the postman's shoulder. Light falls on whoever may want the parcel. */
openGame({
  source: "sketchbook",
  stage: { sky: 0xbfe9f5, ground: 0x3aaed8, shadowMap: 0, sight: 1.12 },
  tune: {
    beat: 0.29,
    notes: [0, null, 4, null, 2, null, 7, 4, null, 0, null, null, -1, null, 2, null],
    bass: [0, null, null, 7, null, null, 0, null, -3, null, null, 4, null, null, -5, null],
    base: 349,
    wave: "triangle",
    loud: 0.03,
    length: 1,
  },
  async make({ stage, quiz, level }) {
    const { scene, camera } = stage;
    const [part, roadside, town, places, worker, { scene: car }] = await Promise.all([
      loadShelf("pages/things"),
      loadShelf("race/roadside"),
      loadShelf("town/things"),
      loadShelf("race/places"),
      loadCharacterModel("worker"),
      loadModel("kit/cars/delivery"),
    ]);
    const game = new Deliveries(quiz, level);
    scene.fog = new Fog(new Color("#d6f1f8"), 50, 190);
    stage.groundMesh.position.y = -1.1;
    const random = seededRandom(64);
    const disc = (radius: number, y: number, ink: string) => {
      const mesh = new Mesh(
        new CylinderGeometry(radius, radius + 3, 1.4, 48),
        new MeshStandardMaterial({ color: ink, roughness: 1 }),
      );
      mesh.position.y = y;
      return mesh;
    };
    const flat = (shape: CircleGeometry | RingGeometry, y: number, ink: string) => {
      const mesh = new Mesh(
        shape.rotateX(-Math.PI / 2),
        new MeshStandardMaterial({ color: ink, roughness: 1 }),
      );
      mesh.position.y = y;
      return mesh;
    };
    const houses = Array.from({ length: 13 }, (_, i) => {
      const angle = (i / 13) * 2 * Math.PI + 0.12;
      const [x, z] = [Math.sin(angle) * (SHORE + 4.5), Math.cos(angle) * (SHORE + 4.5)];
      return i % 4 === 3
        ? put(places("lighthouse"), [x, -0.4, z], {
            turn: angle + Math.PI,
            size: 0.42,
            ink: "#ff5d8f",
          })
        : put(i % 2 ? roadside("home") : places("beach-hut"), [x, 0, z], {
            turn: angle + Math.PI,
            size: i % 2 ? 0.72 : 1.2,
            ink: BEAMS[i % 4],
          });
    });
    const green = Array.from({ length: 190 }, (_, i) => {
      const angle = 2 * Math.PI * random();
      const isTree = i % 3 === 0;
      const far = isTree ? SHORE - 1 + 8 * random() : 5 + 28 * random();
      const model = isTree ? (i % 2 ? places("palm") : town("tree")) : town("daisy");
      return put(model, [Math.sin(angle) * far, 0, Math.cos(angle) * far], {
        turn: 6 * random(),
        size: isTree ? 0.9 + 0.5 * random() : 2.2,
      });
    });
    const boats = new Herd(places("sail-boat"), 7, "#ffffff");
    const gulls = new Herd(part("bird"), 8, "#ffffff");
    const column = new CylinderGeometry(1.7, 2.2, 46, 20, 1, true);
    column.translate(0, 23, 0);
    const paint = {
      transparent: true,
      opacity: 0.42,
      depthWrite: false,
      side: DoubleSide,
      blending: AdditiveBlending,
      fog: false,
    };
    const beams = new InstancedMesh(column, new MeshBasicMaterial(paint), 4);
    beams.frustumCulled = false;
    for (let i = 0; i < 4; i++) beams.setColorAt(i, new Color(BEAMS[i]!));
    const boxes = new Herd(part("letter-box"), 4);
    const plates = new Plates(4, {
      ink: "#22314f",
      ground: "#ffffff",
      rim: "#22314f",
      round: 0.12,
    });
    const hero = new Character(worker, { scale: 1.15 });
    const parcel = toy(roadside("parcel"), "#c98b4e", 0.62);
    car.scale.setScalar(0.95);
    const wheels = turnWheels(car);
    const bits = crumbs();
    const shadows = new SoftShadows(8);
    scene.add(
      ...[
        dome("#63c5ee", "#eefaff", "#3aaed8"),
        disc(SHORE + 9, -0.95, "#f7e3ae"),
        disc(SHORE + 5.5, -0.71, "#8fd16a"),
      ],
      ...[
        flat(new RingGeometry(17, 20.5, 60), 0.02, "#e9d5a3"),
        flat(new CircleGeometry(4.5, 30), 0.03, "#e9d5a3"),
      ],
      ...[
        landscape([...houses, ...green, put(town("fountain"), [0, 0, 0], { size: 0.7 })]),
        boats.mesh,
        gulls.mesh,
      ],
      ...[beams, boxes.mesh, plates.group, hero.root, parcel, car, bits.mesh, shadows.mesh],
    );
    const hum = engineHum();
    const [spot, eye, aim] = [new Vector3(), new Vector3(), new Vector3()];
    const at = new Matrix4();
    const look = { turn: Math.PI, x: 0, wanted: 0 };
    let [time, far] = [0, 0];

    const tell = () => {
      for (const news of game.news.splice(0)) {
        spot.set(game.x, game.y + 1.4, game.z);
        if (news.kind === "jump") {
          hero.play("jump", { once: true });
          arcadeSfx.boing();
        }
        if (news.kind === "car")
          for (const pitch of [392, 494]) arcadeSfx.tone(pitch, 0.16, "square", 0.05);
        if (news.kind === "late") arcadeSfx.miss();
        if (news.kind === "beam") {
          if (news.ok) {
            party(bits, spot, 60, 0.2);
            // The door bell.
            for (const [i, pitch] of [659, 523].entries())
              arcadeSfx.tone(pitch, 0.6, "sine", 0.12, 0.35 * i);
          } else {
            bits.burst(spot, { count: 24, colour: "#c98b4e", size: 0.25, life: 1, spread: 6 });
            arcadeSfx.miss();
          }
        }
        if (news.kind === "end" && quiz.won) arcadeSfx.fanfare();
      }
    };

    return {
      step(hand, dt) {
        look.wanted = hand.isDown || !hand.at ? 0 : hand.at.x;
        game.step(hand, dt);
      },
      arrange(seconds) {
        time += seconds;
        tell();
        shadows.clear();
        const { drives } = game;
        hero.root.visible = !drives;
        hero.put({ x: game.x, y: game.y, z: game.z, turn: game.turn });
        hero.locomote(Math.abs(game.speed) / 8);
        hero.update(seconds);
        parcel.visible = !drives && quiz.current !== null;
        parcel.position.set(
          game.x + 0.55 * Math.sin(game.turn),
          game.y + 1,
          game.z + 0.55 * Math.cos(game.turn),
        );
        parcel.rotation.y = game.turn;
        car.position.set(game.car.x, 0, game.car.z);
        car.rotation.y = game.car.turn;
        far += (drives ? game.speed : 0) * seconds;
        wheels(far, 0);
        shadows.cast({ x: game.car.x, z: game.car.z, turn: game.car.turn, wide: 1.6, deep: 3 });
        if (!drives) shadows.cast({ x: game.x, z: game.z, wide: 0.7, deep: 0.7 });

        look.x = lerp(look.x, look.wanted, Math.min(1, 3 * seconds));
        const off = Math.atan2(Math.sin(game.turn - look.turn), Math.cos(game.turn - look.turn));
        look.turn += off * (seconds ? Math.min(1, 5 * seconds) : 1);
        const turn = look.turn - 0.5 * look.x;
        const isUpright = camera.aspect < 1;
        const back = (isUpright ? 12 : 9) + (drives ? 3 : 0);
        eye.set(
          game.x - Math.sin(turn) * back,
          (isUpright ? 6.5 : 4.9) + 0.4 * game.y,
          game.z - Math.cos(turn) * back,
        );
        aim.set(game.x + Math.sin(turn) * 12, 2.7, game.z + Math.cos(turn) * 12);
        camera.position.copy(eye);
        camera.lookAt(aim);
        stage.setView(54);
        camera.updateMatrixWorld();

        plates.hide();
        for (let i = 0; i < 4; i++) {
          const beam = game.beams[i];
          if (!beam) {
            beams.setMatrixAt(i, at.makeScale(0, 0, 0));
            boxes.hide(i);
            continue;
          }
          const isLate = game.left < 5 && Math.sin(14 * time) > 0.2;
          beams.setMatrixAt(
            i,
            at.makeScale(isLate ? 0.4 : 1, 1, isLate ? 0.4 : 1).setPosition(beam.x, 0, beam.z),
          );
          boxes.set(
            i,
            spot.set(beam.x, 0, beam.z),
            Math.atan2(game.x - beam.x, game.z - beam.z),
            1.15,
          );
          plates.write(i, beam.option);
          plates.put(i, spot.set(beam.x, 4.4, beam.z), 1.5, camera, 9.5);
        }
        beams.instanceMatrix.needsUpdate = true;
        for (let i = 0; i < 7; i++) {
          const angle = 0.03 * time + 0.9 * i;
          boats.set(
            i,
            spot.set(Math.sin(angle) * 78, -1 + 0.15 * Math.sin(time + i), Math.cos(angle) * 74),
            angle + 1.6,
            1.3,
          );
        }
        for (let i = 0; i < 8; i++) {
          const angle = 0.22 * time + 0.8 * i;
          gulls.set(
            i,
            spot.set(Math.sin(angle) * (16 + 2 * i), 11 + i, Math.cos(angle) * (18 + i)),
            angle + 1.6,
            0.9 + 0.2 * Math.sin(8 * time + i),
          );
        }
        bits.update(seconds);
        hum.run(drives ? Math.abs(game.speed) / 15 : 0);
      },
      status: () => ({ clock: Math.max(0, Math.ceil(quiz.current ? game.left : 0)) }),
      end: () => (game.isOver ? { won: quiz.won } : null),
      reach: (option) => game.reachFor(option),
    };
  },
});
