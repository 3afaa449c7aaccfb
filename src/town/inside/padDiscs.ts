import { P } from "../../core/design/toyPalette.ts";
import { type Sign, Writing } from "../../stage3d/kit/writing.ts";
import type { HallSign, SignCalls } from "../calls.ts";
import { INTERIOR_ORIGIN, type TownContext } from "../context.ts";
import type { Piece } from "../exhibits/pieces.ts";
import type { InteriorState } from "../records.ts";

const LETTERS = ["A", "B", "C", "D"];
const OPEN = P.blue;
const SHUT = P.slate;
const TAUGHT = P.straw;

const at = (x: number, z: number) => ({ x: INTERIOR_ORIGIN.x + x, z: INTERIOR_ORIGIN.z + z });

/** The pads in the floor, and all that is written in the hall. */
export function layPads(town: TownContext): SignCalls {
  const { pads, interior, frames } = town;
  const hangInside = signHanger(town);
  const answers = LETTERS.map((_, i) => disc(town, -5.25 + 3.5 * i, -5.2, 0.85, SHUT));
  const rooms = [0, 1, 2, 3, 4, 5].map((i) => disc(town, -6.25 + 2.5 * i, 8.4, 0.7, OPEN));
  const exit = disc(town, 0, 11.2, 1, P.sky);
  const play = disc(town, 7.6, 9.6, 0.9, P.honey);
  const placeOf = ({ position: { x, z } }: Piece) => at(x, z);
  pads.answers = answers.map(placeOf);
  pads.rooms = rooms.map((pad) => ({ ...placeOf(pad), room: null }));
  pads.exit = placeOf(exit);
  pads.play = placeOf(play);

  frames.inside.push(() => {
    for (const [i, pad] of answers.entries()) pad.colour.set(colourOf(interior, i));
    for (const [i, pad] of rooms.entries()) {
      const { room, x } = pads.rooms[i]!;
      pad.position.x = x - INTERIOR_ORIGIN.x;
      pad.visible = !!room;
      pad.colour.set(room && room === interior.room ? TAUGHT : OPEN);
    }
    play.visible = canPlay(town);
  });
  hangLetters(town, hangInside);
  return { hangInside };
}

function disc({ pieces, hall }: TownContext, x: number, z: number, r: number, colour: string) {
  const piece = pieces.make("rod", colour, [r, 0.1, r]);
  piece.position.set(x, 0.05, z);
  hall.add(piece);
  return piece;
}

/** How many letters can be stood on now. */
const offered = ({ mode, quiz }: InteriorState) =>
  mode === "quiz" && quiz?.q ? Math.min(4, quiz.q.opts.length) : 0;

function colourOf(interior: InteriorState, i: number): string {
  const { picked = null, correct, eliminated } = interior.quiz ?? {};
  if (i >= offered(interior)) return SHUT;
  if (picked === null) return i === eliminated ? SHUT : OPEN;
  return i === correct ? P.leaf : picked === i ? P.red : SHUT;
}

/** All signs of the hall in one picture: each group of them can be hung anew. */
function signHanger({ hall, isPhone, player, frames }: TownContext): SignCalls["hangInside"] {
  const writing = new Writing(1024, isPhone ? 44 : 60);
  hall.add(writing.mesh);
  // Signs know their places in the world.
  writing.mesh.position.set(-INTERIOR_ORIGIN.x, 0, -INTERIOR_ORIGIN.z);
  const groups = new Map<string, HallSign[]>();
  let hung: Sign[] = [];
  // What the child has walked past would hang before them in the picture.
  frames.inside.push(() => {
    const changed = hung.filter((sign) => {
      const size = sign.isFlat || sign.z < player.z + 0.3 ? 1 : 0;
      const isOther = sign.size !== size;
      sign.size = size;
      return isOther;
    });
    if (changed.length > 0) writing.update();
  });
  return (name, signs) => {
    groups.set(name, signs);
    writing.clear();
    hung = [...groups.values()].flat().map((sign) => writing.hang(...sign));
    writing.update();
  };
}

/** What is written on the pads, and over those that can be used now. */
function hangLetters(town: TownContext, hangInside: SignCalls["hangInside"]) {
  const { pads, interior, frames } = town;
  const letter = { wide: 1.3, high: 1.3, size: 1.1, ink: P.white };
  const plate = { ink: P.white, ground: P.blue, rim: P.cream, wide: 1.2, high: 1.2, size: 0.95 };
  const board = { ink: P.cream, ground: P.navy, rim: P.cream, wide: 2.6, high: 0.9 };
  hangInside("floor", [
    ...LETTERS.map((text, i): HallSign => {
      return [text, letter, { ...pads.answers[i]!, y: 0.12, turn: 0, isFlat: true }];
    }),
    ["🚪", letter, { ...pads.exit!, y: 0.12, turn: 0, isFlat: true }],
  ]);
  let [standing, hadPlay] = [0, false];
  frames.inside.push(() => {
    if (standing !== offered(interior)) {
      standing = offered(interior);
      // From the door a letter that lies in the floor is too flat to be told from the next.
      const signs = LETTERS.slice(0, standing).map((text, i): HallSign => {
        return [text, plate, { x: pads.answers[i]!.x, y: 1, z: INTERIOR_ORIGIN.z - 6.6 }];
      });
      hangInside("letters", signs);
    }
    if (hadPlay === canPlay(town)) return;
    hadPlay = !hadPlay;
    const sign: HallSign = ["🎮 play this skill in a game", board, { ...at(7.4, 9.6), y: 1.7 }];
    hangInside("play", hadPlay ? [sign] : []);
  });
}

/** Whether the amber pad has a game for what is taught here. Nobody is led away from a sheet or a case. */
export const canPlay = ({ options, interior: { room, building } }: TownContext): boolean =>
  !!options.launchGame && !!room && !["study", "landing"].includes(building?.kind ?? "");
