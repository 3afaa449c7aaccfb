import { blend, P } from "../../core/design/toyPalette.ts";
import { clamp } from "../../core/numbers.ts";
import { type Brush, oval } from "../../toyworld/cast/brush.ts";
import type { Catch, Chip } from "./catch.ts";
import {
  backdrop,
  blinks,
  type Ctx,
  hand,
  isLow,
  lettering,
  put,
  stand,
  thing,
  write,
} from "./paint.ts";
import type { Scene } from "./types.ts";

const SKINS = [P.red, P.honey, P.leaf, P.plum];
const SHINES = [P.straw, P.honey, P.sky, P.rose];

function paintFruit(brush: Brush, half: number, colour: string) {
  brush.solid(oval(0, 3, half, 21), colour);
  brush.limb("M0 -17Q1 -24 5 -27", P.bark, 3);
  brush.small("M4 -22Q14 -32 22 -23Q13 -16 4 -22Z", P.leaf, 1.8);
}

function paintBasket(brush: Brush) {
  const body = "M-42 -14L42 -14L33 20Q0 26 -33 20Z";
  brush.solid(body, "#c98d4e");
  brush.inside(body, () => {
    for (const y of [-4, 6, 16])
      brush.line(`M-42 ${y}Q0 ${y + 5} 42 ${y}`, blend(P.bark, P.straw, 0.2), 2.4);
    for (const x of [-28, -14, 0, 14, 28]) brush.line(`M${x} -14L${0.8 * x} 24`, "#a5703c", 2.4);
  });
  brush.limb("M-43 -14Q0 -9 43 -14", "#a5703c", 7);
}

function paintStar(brush: Brush, half: number, colour: string) {
  const points = Array.from({ length: 10 }, (_, i) => {
    const [far, turn] = [i % 2 ? 0.62 : 1, (i * Math.PI) / 5];
    return `${(1.15 * half * far * Math.sin(turn)).toFixed(1)} ${(3 - 32 * far * Math.cos(turn)).toFixed(1)}`;
  });
  brush.solid(`M${points.join("L")}Z`, colour);
}

/** Right and wrong look alike: only the words tell. */
function drawChip(ctx: Ctx, { value, x, y, wobble }: Chip, isFruit: boolean, t: number) {
  const { size, wide } = lettering(ctx, value, 21, 96);
  const half = 5 * Math.ceil(Math.max(24, wide / 2 + 9) / 5);
  const colour = (isFruit ? SKINS : SHINES)[Math.floor(wobble * 5) % 4]!;
  const paint = isFruit ? paintFruit : paintStar;
  const name = `${isFruit}${colour}`;
  const fruit = thing(ctx, name, 2.4 * half + 12, 76, (brush) => paint(brush, half, colour));
  put(ctx, fruit, x, y, 1, 0.08 * Math.sin(t / 300 + wobble));
  write(ctx, value, x, y + 3, size);
}

export function drawCatch({ ctx, W, H, t, state, hero, ending }: Scene<Catch>) {
  backdrop(ctx, hero, W, H, t);
  const { joy, woe, caught, target, chips } = state;
  const x = clamp(state.basket ?? W / 2, 30, W - 30);
  const ground = 0.93 * H;
  /** The longer game is a harvest, the other catches stars. */
  const isFruit = target > 10;
  const pose = {
    gait: (x / 60 + 10) % 1,
    moving: state.going !== 0,
    blink: woe > 0 || blinks(t),
    mood: ending || joy > 0 ? ("happy" as const) : undefined,
  };
  // The basket is held before the figure, low enough for its face to be seen.
  // Who is low sits in it, or the basket would hide all of them.
  stand(ctx, hero, x, ground, { pose, scale: 0.95, lift: isLow(hero) ? 26 : 6 });
  const basketY = ground - 14;
  const gathered = Math.min(5, Math.ceil((5 * caught) / target));
  for (let n = 0; n < gathered; n++) {
    const top = (brush: Brush) => brush.solid(oval(0, 0, 11), (isFruit ? SKINS : SHINES)[n % 4]!);
    put(
      ctx,
      thing(ctx, `top${isFruit}${n % 4}`, 30, 30, top),
      x - 26 + 13 * n,
      basketY - 17 + 3 * (n % 2),
    );
  }
  const basket = thing(ctx, "catcher", 100, 56, paintBasket);
  put(ctx, basket, x, basketY + 2, 1 + 0.15 * joy, 0.2 * woe * Math.sin(t / 40));
  for (const chip of chips) drawChip(ctx, chip, isFruit, t);
  if (state.basket === null) hand(ctx, W / 2 + 0.3 * W * Math.sin(t / 700), ground - 6, t);
}
