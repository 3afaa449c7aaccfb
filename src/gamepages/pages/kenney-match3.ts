import { Color, Fog, Quaternion, Vector3 } from "three";
import { arcadeSfx } from "../../core/media/arcadeSfx.ts";
import { loadShelf } from "../../stage3d/kit/models.ts";
import { GridHand } from "../engines/boards/grid.ts";
import { Jewels, SIDE } from "../engines/boards/jewels.ts";
import { onLevel } from "../engines/shooting/aim.ts";
import { isFlat, openGame } from "../frame/openGame.ts";
import { Plates } from "../frame/plates.ts";
import { crumbs, dome, Herd, landscape, party, put, toy } from "../frame/things.ts";
import { chord } from "../frame/tune.ts";

const NAMES = [
  "jewel-round",
  "jewel-square",
  "jewel-star",
  "jewel-drop",
  "jewel-diamond",
  "jewel-heart",
];
const INKS = ["#ff6b6b", "#4d7cff", "#ffc93c", "#1cc5a3", "#b07cff", "#ff5d5d"];
/** A little of everything that may happen, in half tones. */
const SCALE = [0, 2, 4, 7, 9, 12, 14, 16, 19];

/** A tray of sweets on a pastel cloth, that tinkles like a music box. */
openGame({
  source: "kenney-match3",
  stage: { sky: 0xffe3ef, ground: 0xffc8dd, shadowMap: 1024, sight: 0.8 },
  tune: {
    beat: 0.33,
    notes: [12, null, 7, 9, null, 4, 7, null, 5, null, 9, 7, null, 4, 2, null],
    base: 698,
    wave: "sine",
    loud: 0.018,
    length: 2,
  },
  async make({ stage, quiz, level }) {
    const { scene, camera } = stage;
    const part = await loadShelf("pages/things");
    const game = new Jewels(quiz, level);
    const grid = new GridHand(SIDE);
    scene.fog = new Fog(new Color("#ffe3ef"), 26, 70);
    stage.sun.intensity = 2.2;
    stage.groundMesh.position.y = -0.9;
    const tray = landscape([
      ...Array.from({ length: SIDE * SIDE }, (_, i) => {
        const [x, z] = [(i % SIDE) - 3, Math.floor(i / SIDE) - 3];
        return put(part("tile"), [x, -0.36, z], {
          size: 0.97,
          ink: (x + z) % 2 ? "#ffffff" : "#f7ecff",
        });
      }),
      ...Array.from({ length: 34 }, (_, i) => {
        const angle = (i / 34) * 2 * Math.PI;
        const far = 6.6 + 1.8 * Math.sin(5 * i);
        return put(
          part(NAMES[i % 6]!),
          [Math.cos(angle) * (far + 1), -0.6, Math.sin(angle) * far],
          { size: 0.8 + 0.5 * Math.abs(Math.sin(i)), turn: i },
        );
      }),
    ]);
    const herds = NAMES.map((name) => new Herd(part(name), SIDE * SIDE));
    const papers = new Herd(part("tile"), 4);
    const ring = toy(part("ring"), "#ff4d8d", 0.21);
    ring.rotation.x = Math.PI / 2;
    const plates = new Plates(4, { ink: "#5a189a", ground: "#ffffff", rim: "#ff4d8d", round: 0.5 });
    const bits = crumbs(260);
    scene.add(
      dome("#bde0fe", "#ffe3ef", "#ffc8dd"),
      tray,
      ...herds.map(({ mesh }) => mesh),
      papers.mesh,
      ring,
      plates.group,
      bits.mesh,
    );
    const spot = new Vector3();
    const tilt = new Quaternion();
    const axis = new Vector3(1, 0, 0);
    let time = 0;

    const tell = () => {
      for (const news of game.news.splice(0)) {
        if (news.kind === "swap") arcadeSfx.tone(880, 0.08, "sine", 0.06);
        if (news.kind === "back") arcadeSfx.tone(300, 0.1, "sine", 0.06, 0, 240);
        if (news.kind === "late") arcadeSfx.miss();
        if (news.kind === "match") {
          // Each fall that follows rings higher.
          const high = SCALE[Math.min(news.row, SCALE.length - 1)]!;
          chord(523, [high, high + 4, high + 7], "sine", 0.05);
          for (const cell of news.cells) {
            spot.set((cell % SIDE) - 3, 0.4, Math.floor(cell / SIDE) - 3);
            bits.burst(spot, {
              count: 5,
              colour: INKS[(cell + news.row) % 6]!,
              size: 0.14,
              life: 0.7,
              spread: 4,
            });
          }
        }
        if (news.kind === "answer") {
          spot.set((news.cell % SIDE) - 3, 0.6, Math.floor(news.cell / SIDE) - 3);
          if (news.ok) {
            party(bits, spot, 70, 0.14);
            chord(659, [0, 4, 7, 12, 16], "sine", 0.06);
          } else {
            bits.burst(spot, { count: 26, colour: "#8d99ae", size: 0.2, life: 0.9, spread: 4 });
            arcadeSfx.tone(220, 0.5, "sine", 0.12, 0, 110);
          }
        }
        if (news.kind === "end" && quiz.won) arcadeSfx.fanfare();
      }
    };

    return {
      step(hand, dt) {
        const at = hand.tap ?? hand.at;
        const deed = grid.step(hand, at && onLevel(at, camera), game.held);
        if (deed.pull) game.swap(deed.pull.cell, deed.pull.way);
        else if (deed.press !== null) game.press(deed.press);
        game.step(hand, dt);
      },
      arrange(seconds) {
        time += seconds;
        tell();
        const isUpright = camera.aspect < 1;
        camera.position.set(0, isUpright ? 13.5 : 11, isUpright ? 5.5 : 6.6);
        camera.lookAt(0, 0, isUpright ? 0.3 : 0.15);
        // Every tile must be large enough for a finger.
        stage.setView(isFlat(camera) ? 31 : 42);
        camera.updateMatrixWorld();
        plates.hide();
        for (let i = 0; i < 4; i++) papers.hide(i);
        let asked = 0;
        for (const herd of herds) for (let i = 0; i < SIDE * SIDE; i++) herd.hide(i);
        game.cells.forEach((jewel, i) => {
          if (!jewel) return;
          const [x, z] = [(i % SIDE) - 3, Math.floor(i / SIDE) - 3];
          spot.set(x, 0.12 + (game.held === i ? 0.35 : 0), z - jewel.drop);
          if (jewel.option !== null && asked < 4) {
            const isLate = game.left < 4 && Math.sin(14 * time) > 0.2;
            papers.set(asked, spot.setY(0.25), 0, 1.05);
            papers.dye(asked, isLate ? "#ffd6e6" : "#ff4d8d");
            plates.write(asked, jewel.option);
            plates.put(asked, spot.setY(0.6), 0.62, camera, 1.95);
            asked += 1;
            return;
          }
          const wobble =
            game.held === i ? 0.3 * Math.sin(9 * time) : 0.06 * Math.sin(1.7 * time + jewel.id);
          herds[jewel.kind]!.set(i, spot, tilt.setFromAxisAngle(axis, -0.95 + wobble), 0.82);
        });
        ring.position.set((grid.over % SIDE) - 3, 0.2, Math.floor(grid.over / SIDE) - 3);
        bits.update(seconds);
      },
      status: () => ({}),
      end: () => (game.isOver ? { won: quiz.won, points: game.points } : null),
      reach: (option) => game.reachFor(option),
    };
  },
});
