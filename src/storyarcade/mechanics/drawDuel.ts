import { P } from "../../core/design/toyPalette.ts";
import { lerp } from "../../core/numbers.ts";
import { type Brush, oval } from "../../toyworld/cast/brush.ts";
import { guardianOf } from "./copies.ts";
import { type Duel, FULL_CHARGE, FULL_HP } from "./duel.ts";
import { backdrop, blinks, type Ctx, pointToAnswers, put, stand, thing } from "./paint.ts";
import type { Scene } from "./types.ts";

const HEART = "M0 12C-22 -4 -14 -18 0 -8C14 -18 22 -4 0 12Z";
const BOLT = "M4 -14L-9 3L-1 3L-5 14L9 -4L1 -4Z";

/** What is left, or gathered, in a row under the guardian. */
function drawRow(
  ctx: Ctx,
  outline: string,
  colour: string,
  full: number,
  count: number,
  x: number,
  y: number,
) {
  for (let n = 0; n < full; n++) {
    const isOn = n < count;
    const paint = (brush: Brush) => brush.small(outline, isOn ? colour : P.iron);
    const token = thing(ctx, `token${outline.length}${isOn}`, 44, 40, paint);
    put(ctx, token, x + 36 * (n - (full - 1) / 2), y, isOn ? 1 : 0.8);
  }
}

function paintSpark(brush: Brush) {
  brush.glow(0, 0, 24, P.straw, 0.9);
  brush.flat(oval(0, 0, 8), "#fffbe6");
}

export function drawDuel({ ctx, W, H, t, state: duel, hero, ending }: Scene<Duel>) {
  backdrop(ctx, hero, W, H, t, { floor: 0.56 });
  const [x, y] = [0.56 * W, 0.7 * H];
  const scale = W < 420 ? 1.7 : 2.1;
  const isHit = duel.strike > 0 && duel.strike < 0.45;
  const pose = {
    gait: (t / 900) % 1,
    talk: duel.roar > 0 ? 1 : duel.shields > 0 && !ending ? 0.5 : 0,
    blink: isHit || !!ending || (t / 16) % 160 < 6,
    squash: 1 + 0.03 * Math.sin(t / 400) - (isHit ? 0.1 : 0) + 0.08 * duel.roar,
  };
  const fallen = ending ? 0.5 : 0;
  const shake = isHit ? 5 * Math.sin(t / 25) : 0;
  stand(ctx, guardianOf(hero), x + shake, y, { pose, scale, facing: -1, turn: fallen });
  const middle = y - 44 * scale;
  for (let ring = 0; ring < duel.shields; ring++) {
    const far = 52 * scale + 15 * ring;
    ctx.strokeStyle = `rgba(120,170,255,${0.85 - 0.2 * ring})`;
    ctx.lineWidth = 6;
    ctx.beginPath();
    ctx.ellipse(x, middle, far, far * (1 + 0.02 * Math.sin(t / 300 + ring)), 0, 0, 2 * Math.PI);
    ctx.stroke();
    ctx.fillStyle = "rgba(140,190,255,.1)";
    ctx.fill();
  }
  if (duel.shields > 0) drawRow(ctx, BOLT, P.straw, FULL_CHARGE, duel.charge, x, y + 30);
  else drawRow(ctx, HEART, P.red, FULL_HP, duel.hp, x, y + 30);
  const [heroX, heroY] = [Math.max(48, 0.18 * W), 0.93 * H];
  const leap = duel.strike > 0.5 ? 12 * Math.sin((1 - duel.strike) * 2 * Math.PI) : 0;
  const mood = ending || duel.strike > 0 ? ("happy" as const) : undefined;
  const stance = { blink: blinks(t, 60), mood, squash: 1 - 0.1 * duel.roar };
  stand(ctx, hero, heroX, heroY, { pose: stance, scale: 0.9, lift: Math.max(0, leap) });
  if (duel.strike > 0.4) {
    const part = (1 - duel.strike) / 0.6;
    const spark = thing(ctx, "spark", 52, 52, paintSpark);
    put(
      ctx,
      spark,
      lerp(heroX + 20, x, part),
      lerp(heroY - 50, middle, part) - 40 * Math.sin(Math.PI * part),
      1.2,
    );
  }
  if (duel.answered === 0) pointToAnswers(ctx, W, H, t);
}
