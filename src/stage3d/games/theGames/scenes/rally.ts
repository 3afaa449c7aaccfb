import { Vector3 } from "three";
import { P } from "../../../../core/design/toyPalette.ts";
import type { Act, Games } from "../games.ts";
import type { Athlete } from "../kit/athlete.ts";
import { grip, MOVES, poseAt } from "../kit/moves.ts";
import { areWordy } from "../kit/signs.ts";
import { Strips } from "../kit/strips.ts";
import type { Rally } from "../rules/rally.ts";

interface Look {
  racket?: string;
  ball: string;
  /** A toy's ball: a real one is a dot from here. */
  size: number;
  move: keyof typeof MOVES;
  eye: [y: number, z: number];
  /** What must be seen where the zones are. */
  middle: number;
  high: number;
  /** The values behind the far court. */
  boards: { y: number; z: number };
  /** Half the net's length. */
  net?: number;
}

const LOOKS: Record<Rally["sport"], Look> = {
  tabletennis: {
    ...{ racket: "paddle", ball: "table-ball", size: 1.5, move: "drive", eye: [3, 6.2] },
    ...{ middle: 1.7, high: 5, boards: { y: 1.85, z: -4.6 } },
  },
  tennis: {
    ...{ racket: "racket", ball: "tennis-ball", size: 3, move: "drive", eye: [4.8, 22.5] },
    ...{ middle: 0.3, high: 18, boards: { y: 2.5, z: -15.6 }, net: 6.4 },
  },
  badminton: {
    ...{ racket: "light-racket", ball: "shuttle", size: 3, move: "smash", eye: [3.8, 12.5] },
    ...{ middle: 1.6, high: 9, boards: { y: 2.1, z: -8.4 }, net: 3.05 },
  },
  volleyball: {
    ...{ ball: "volley-ball", size: 1.5, move: "smash", eye: [4.8, 12] },
    ...{ middle: 2.6, high: 10.4, boards: { y: 2, z: -10.8 }, net: 4.75 },
  },
};
const UP = new Vector3(0, 1, 0);

/** Draws what the rules of table tennis, tennis, badminton and volleyball say. */
export function showRally(games: Games, sport: Rally): Act {
  const { props, crew, match, signs, shadows, you, rivals, official } = games;
  const { court } = sport;
  const { zone, surface } = court;
  const look = LOOKS[sport.sport];
  const [opponent, setter, ...others] = rivals;
  const ball = games.toy(look.ball);
  ball.scale.setScalar(look.size);
  const pads = new Strips(5);
  const rackets = look.racket ? [games.toy(look.racket), games.toy(look.racket)] : [];
  props.add(ball, pads.mesh, ...rackets);
  if (look.net) props.add(hangNet(games, court.net, look.net));
  else props.add(games.toy("tennis-table"));

  const [eyeY, eyeZ] = look.eye;
  const depth = (zone.from + zone.to) / 2;
  /** Keys for thumbs lie over the lower end of an upright phone: there the child stands higher. */
  const shotNow = () => {
    const more = crew.camera.aspect < 1 ? 0.3 * look.high : 0;
    return { wide: 2.3 * zone.wide, high: look.high + more, middle: look.middle - 0.27 * more };
  };
  /** What is further away must be larger to look as large. */
  const fan = (eyeZ - look.boards.z) / (eyeZ - depth);
  let [asked, x, rested, before] = [0, 0, 0, 0];

  function layOut() {
    asked = match.asked;
    rested = 0;
    // As large as the screen has room for: over the far court, in its order.
    const { length } = match.values;
    const shot = shotNow();
    const seen = crew.heightOf(shot.wide, shot.high) * fan;
    const isWordy = areWordy(match.values);
    const room = (0.9 * seen * crew.camera.aspect) / (length + (isWordy ? 1 : 0));
    const between = Math.min(room, 0.2 * seen);
    const high = between / 2;
    const { z } = look.boards;
    const y = look.boards.y + high / 2;
    const wide = Math.max(length * between, 4 * high);
    const top = y + high * (isWordy ? 1.65 : 0.6);
    const tall = Math.min(1.4 * high, 0.24 * wide);
    signs.ask(match.question!.prompt, { x: 0, y: top + tall / 2, z, wide, high: tall });
    const spread = match.values.map((_, i) => ({ x: (i - (length - 1) / 2) * between }));
    signs.valuesOver(spread, match.values, { y, z, between, high });
    official.put({ x: zone.wide + 2.4, z: 0, turn: -Math.PI / 2 }).play("idle");
    others.forEach((other, i) => {
      other.put({ x: -zone.wide - 3 - i, z: -1 - i, turn: 1.4 }).play("idle");
    });
  }

  function layPads() {
    const half = zone.wide / match.values.length;
    pads.clear();
    sport.targets.forEach((target, i) => {
      const at = { x: target.x, y: surface + 0.012 };
      const colour = i === sport.aimedAt ? P.straw : P.sky;
      pads.lay({ ...at, z: zone.to }, { ...at, z: zone.from }, 1.9 * half, colour, 0.01);
    });
  }

  /** Seconds from when a player meets the ball. */
  function strokes() {
    const { phase, time, arrival } = sport;
    const far = Number.POSITIVE_INFINITY;
    if (phase === "incoming") return { yours: time - arrival, theirs: time };
    if (phase === "outgoing") return { yours: time, theirs: time - arrival };
    const isReturned = phase === "done" && match.call?.text.startsWith("RETURNED");
    return { yours: far, theirs: isReturned ? rested : far };
  }

  function play(who: Athlete, t: number, speed: number, racket = 0) {
    const held = rackets[racket];
    if (held) grip(held, who, UP);
    who.moveAt(speed);
    who.pose = poseAt(MOVES[look.move], Math.min(t, 9));
  }

  function placeBall(seconds: number) {
    const { x, y, z } = sport.ball;
    ball.position.set(x, y, z);
    if (sport.phase === "done") {
      rested += seconds;
      const isWon = match.call?.tone === "good";
      const floor = surface && Math.abs(z) < 1.37 && !isWon ? surface : 0;
      // A winner bounces on and away; any other ball drops.
      if (isWon) {
        ball.position.z -= rested * court.pace * 3;
        ball.position.y = Math.max(0.05, y + Math.abs(Math.sin(4 * rested)) * 0.7 - 0.5 * rested);
      } else ball.position.y = Math.max(floor + 0.05, y - 3 * rested ** 2);
    } else rested = 0;
    if (look.ball === "shuttle") {
      // The cork flies first.
      const goes = sport.phase === "outgoing" ? 1 : -1;
      ball.rotation.x = goes * (Math.PI / 2 + 0.5 - Math.min(1, sport.time));
    } else ball.rotation.x -= 9 * seconds;
    const wide = 1.6 * look.size * court.ball;
    const isOver = surface && Math.abs(x) < 0.76 && Math.abs(z) < 1.37;
    shadows.cast({ x, z: ball.position.z, y: isOver ? surface : 0, wide, deep: wide });
  }

  return (seconds) => {
    if (match.asked !== asked) layOut();
    layPads();
    signs.pick(sport.aimedAt, seconds);
    const { yours, theirs } = strokes();
    // Beside the ball, so that the racket meets it.
    const aside = look.racket ? -0.45 : -0.2;
    const moved = (sport.x + aside - x) / Math.max(seconds, 1e-3);
    x = sport.x + aside;
    you.put({ x, y: sport.jump, z: court.player, turn: Math.PI });
    play(you, yours, Math.min(4, Math.abs(moved)));
    const { x: theirX, z } = sport.opponent;
    opponent!.put({ x: theirX + 0.45, z, turn: 0 });
    const runs = Math.abs(theirX - before) / Math.max(seconds, 1e-3);
    before = theirX;
    play(opponent!, theirs, Math.min(5, runs), 1);
    if (court.setter) {
      const sets = sport.phase === "incoming" ? sport.time - sport.legs[0]!.time : 9;
      setter!.put({ ...court.setter, z: court.setter.z - 0.3, turn: Math.PI - 0.6 }).play("idle");
      setter!.pose = poseAt(MOVES.smash, sets);
    } else setter!.put({ x: -zone.wide - 2.2, z: 0.4, turn: 1.4 }).play("idle");
    placeBall(seconds);
    const { wanted } = crew;
    // On a narrow picture a child who runs aside would be out of it.
    const eyeX = crew.camera.aspect < 1 ? 1.2 * x : 0.25 * x;
    wanted.eye.set(eyeX, eyeY, eyeZ);
    const { wide, high, middle } = shotNow();
    wanted.towards.set(eyeX * (1 - 1 / fan), middle, depth);
    Object.assign(wanted, { wide, high, pace: 0.5 });
  };
}

/** A net whose upper edge hangs so high, between two posts. */
function hangNet(games: Games, high: number, half: number) {
  const net = games.toy("net");
  const isLow = high < 1.2;
  net.scale.set(half / 5, isLow ? high / 1.07 : 1, 1);
  net.position.y = isLow ? 0 : high - 1.07;
  const posts = new Strips(2);
  for (const x of [half, -half]) posts.lay({ x, y: 0, z: 0 }, { x, y: high, z: 0 }, 0.1, P.navy);
  net.add(posts.mesh);
  posts.mesh.position.y = -net.position.y;
  posts.mesh.scale.set(5 / half, 1 / net.scale.y, 1);
  return net;
}
