import { P } from "../../core/design/toyPalette.ts";
import { type Sign, Writing } from "../../stage3d/kit/writing.ts";
import { HALL, type HallSign, type TownContext } from "../context.ts";

const LETTERS = ["A", "B", "C", "D"];
const OPEN = P.blue;
const SHUT = P.slate;
const TAUGHT = P.straw;

/** The pads in the floor, and all that is written in the hall. */
export function layPads(town: TownContext) {
  const { hall, pads, pieces, interior, calls, isPhone, player } = town;
  const writing = new Writing(1024, isPhone ? 44 : 60);
  hall.add(writing.mesh);
  // Signs know their places in the world.
  writing.mesh.position.set(-HALL.x, 0, -HALL.z);

  const disc = (x: number, z: number, r: number, colour: string) => {
    const piece = pieces.make("rod", colour, [r, 0.1, r]);
    piece.position.set(x, 0.05, z);
    hall.add(piece);
    return piece;
  };
  const at = (x: number, z: number) => ({ x: HALL.x + x, z: HALL.z + z });
  const answers = LETTERS.map((_, i) => disc(-5.25 + 3.5 * i, -5.2, 0.85, SHUT));
  const rooms = [0, 1, 2, 3, 4, 5].map((i) => disc(-6.25 + 2.5 * i, 8.4, 0.7, OPEN));
  disc(0, 11.2, 1, P.sky);
  const play = disc(7.6, 9.6, 0.9, P.honey);
  pads.answers = answers.map(({ position: { x, z } }) => at(x, z));
  pads.rooms = rooms.map(({ position: { x, z } }) => ({ ...at(x, z), room: null }));
  pads.exit = at(0, 11.2);
  pads.play = at(7.6, 9.6);

  const groups = new Map<string, HallSign[]>();
  let hung: Sign[] = [];
  calls.hangInside = (name, signs) => {
    groups.set(name, signs);
    writing.clear();
    hung = [...groups.values()].flat().map((sign) => writing.hang(...sign));
    writing.update();
  };
  // What the child has walked past would hang before them in the picture.
  town.frames.inside.push(() => {
    const changed = hung.filter((sign) => {
      const size = sign.isFlat || sign.z < player.z + 0.3 ? 1 : 0;
      const isOther = sign.size !== size;
      sign.size = size;
      return isOther;
    });
    if (changed.length > 0) writing.update();
  });
  const letter = { wide: 1.3, high: 1.3, size: 1.1, ink: P.white };
  const board = { ink: P.cream, ground: P.navy, rim: P.cream };
  calls.hangInside("floor", [
    ...LETTERS.map((text, i): HallSign => {
      return [text, letter, { ...pads.answers[i]!, y: 0.12, turn: 0, isFlat: true }];
    }),
    ["🚪", letter, { ...pads.exit, y: 0.12, turn: 0, isFlat: true }],
  ]);

  town.frames.inside.push(() => {
    const { quiz, room, mode } = interior;
    answers.forEach((pad, i) => {
      const { q, picked = null, correct } = quiz ?? {};
      const isOffered = mode === "quiz" && !!q && i < Math.min(4, q.opts.length);
      let colour = isOffered && picked === null && i !== quiz?.eliminated ? OPEN : SHUT;
      if (isOffered && picked !== null && i === correct) colour = P.leaf;
      else if (isOffered && picked === i) colour = P.red;
      pad.colour.set(colour);
    });
    rooms.forEach((pad, i) => {
      const { room: own, x } = pads.rooms[i]!;
      pad.position.x = x - HALL.x;
      pad.visible = !!own;
      pad.colour.set(own && own === room ? TAUGHT : OPEN);
    });
    play.visible = canPlay(town);
  });
  let standing = 0;
  town.frames.inside.push(() => {
    const { quiz, mode } = interior;
    const offered = mode === "quiz" && quiz?.q ? Math.min(4, quiz.q.opts.length) : 0;
    if (standing === offered) return;
    standing = offered;
    // From the door a letter that lies in the floor is too flat to be told from the next.
    const plate = { ink: P.white, ground: P.blue, rim: P.cream, wide: 1.2, high: 1.2, size: 0.95 };
    const signs = LETTERS.slice(0, offered).map((text, i): HallSign => {
      return [text, plate, { x: pads.answers[i]!.x, y: 1, z: HALL.z - 6.6 }];
    });
    calls.hangInside?.("letters", signs);
  });
  let hadPlay = false;
  town.frames.inside.push(() => {
    if (hadPlay === canPlay(town)) return;
    hadPlay = !hadPlay;
    const text = "🎮 play this skill in a game";
    const plate = { ...board, wide: 2.6, high: 0.9 };
    calls.hangInside?.("play", hadPlay ? [[text, plate, { ...at(7.4, 9.6), y: 1.7 }]] : []);
  });
}

/** Whether the amber pad has a game for what is taught here. Nobody is led away from a sheet or a case. */
export const canPlay = ({ options, interior: { room, building } }: TownContext): boolean =>
  !!options.launchGame && !!room && !["study", "landing"].includes(building?.kind ?? "");
