import { prefersReducedMotion } from "../../core/access/motion.ts";
import { cachedSprite, sharpness } from "../../core/canvas/cachedSprite.ts";
import { pixelRatio } from "../../core/canvas/followSize.ts";
import { blend, P } from "../../core/design/toyPalette.ts";
import { Brush } from "../../toyworld/cast/brush.ts";
import type { CastMember } from "../../toyworld/cast/cast.ts";
import { drawCharacter, drawShadow } from "../../toyworld/cast/drawCharacter.ts";
import type { RigPose } from "../../toyworld/cast/figure.ts";
import { paintScene, type Stage } from "../../toyworld/scenes/paintScene.ts";

export type Ctx = CanvasRenderingContext2D;

const FONT = "Lexend, system-ui, sans-serif";
/** What children read is at least so many pixels high, however small the picture. */
const LEAST_PX = 13;

/** On a phone on its side the answers stand beside the picture: it has width to give away, and no height. */
export const areAnswersBeside = () =>
  matchMedia("(max-height: 480px) and (orientation: landscape)").matches;

let askedAt = Number.NEGATIVE_INFINITY;
let screen = { isCalm: false, isBeside: false };

/** Whether less motion is wanted, and where the answers are. To ask on every frame would cost as much as a figure. */
function screenAt(t: number) {
  if (Math.abs(t - askedAt) > 1000) {
    askedAt = t;
    screen = { isCalm: prefersReducedMotion(), isBeside: areAnswersBeside() };
  }
  return screen;
}

const wantsCalm = (t: number) => screenAt(t).isCalm;

export function backdrop(
  ctx: Ctx,
  hero: CastMember,
  W: number,
  H: number,
  t: number,
  stage: Stage = {},
) {
  paintScene(ctx, W, H, hero.biome, t, {
    calm: wantsCalm(t),
    afloat: swims(hero),
    ...stage,
  });
}

export const swims = ({ rig, pal }: CastMember) => rig === "swimmer" || pal.kind === "boat";

/** Now and then, each at another time. */
export const blinks = (t: number, offset = 0, every = 200) => (t / 16 + offset) % every < 5;

export const flies = ({ rig, pal }: CastMember) => rig === "flyer" || pal.kind === "rocket";

/** Who would vanish behind the rim of a basket. */
export const isLow = ({ rig }: CastMember) =>
  rig === "swimmer" || rig === "blob" || rig === "vehicle";

/** How far a figure reaches up from where it stands. */
export const heightOf = ({ pal, rig }: CastMember, scale: number) =>
  scale * (88 + (pal.neck ?? 0) + (rig === "flyer" ? 34 : 0));

interface Standing {
  pose?: RigPose;
  scale?: number;
  facing?: number;
  turn?: number;
  /** How high over its shadow. */
  lift?: number;
}

/** A figure with its shadow on what it stands on. */
export function stand(ctx: Ctx, one: CastMember, x: number, y: number, how: Standing = {}) {
  const { pose = {}, scale = 0.85, facing = 1, turn = 0, lift = 0 } = how;
  if (!swims(one) || lift > 0) drawShadow(ctx, x, y - 4 * scale, scale, lift);
  drawCharacter(ctx, one, pose, x, y - lift, scale, facing, turn);
}

/** A thing painted once. `wide` is part of its name where it comes in several widths. */
export function thing(
  ctx: Ctx,
  name: string,
  wide: number,
  high: number,
  paint: (brush: Brush) => void,
  ink: string = P.ink,
) {
  const sharp = Math.min(4, Math.ceil(sharpness(ctx) - 0.2));
  return cachedSprite(`${name}|${wide}`, wide, high, (pen) => paint(new Brush(pen, ink)), sharp);
}

export function put(
  ctx: Ctx,
  sprite: { _w: number; _h: number } & CanvasImageSource,
  x: number,
  y: number,
  size = 1,
  turn = 0,
) {
  const [w, h] = [sprite._w * size, sprite._h * size];
  if (turn === 0) {
    ctx.drawImage(sprite, x - w / 2, y - h / 2, w, h);
    return;
  }
  ctx.save();
  ctx.translate(x, y);
  ctx.rotate(turn);
  ctx.drawImage(sprite, -w / 2, -h / 2, w, h);
  ctx.restore();
}

const widths = new Map<string, number>();

/** How wide a text is for each unit of its size. */
function widthOf(ctx: Ctx, text: string): number {
  const known = widths.get(text);
  if (known !== undefined) return known;
  ctx.save();
  ctx.font = `800 100px ${FONT}`;
  const width = ctx.measureText(text).width / 100;
  ctx.restore();
  if (widths.size > 400) widths.clear();
  widths.set(text, width);
  return width;
}

/** The size at which a text is written: smaller where room is short, and never too small to read. */
export function lettering(
  ctx: Ctx,
  text: string,
  size: number,
  room = 1e3,
): { size: number; wide: number } {
  const least = (LEAST_PX * pixelRatio()) / sharpness(ctx);
  const width = widthOf(ctx, text);
  const fitting = Math.max(least, Math.min(Math.max(size, least), room / width));
  return { size: fitting, wide: fitting * width };
}

interface Ink {
  ink?: string;
  /** Around the letters, so that they stand out from anything. */
  rim?: string;
}

/** A word or a number in the middle of (x, y). */
export function write(
  ctx: Ctx,
  text: string,
  x: number,
  y: number,
  size: number,
  { ink = P.cream, rim = P.ink }: Ink = {},
) {
  const [wide, high] = [Math.ceil(size * widthOf(ctx, text) + 0.5 * size), Math.ceil(1.5 * size)];
  const sharp = Math.min(4, Math.ceil(sharpness(ctx) - 0.2));
  const name = `word|${text}|${size.toFixed(1)}|${ink}|${rim}`;
  const sprite = cachedSprite(
    name,
    wide,
    high,
    (pen) => {
      pen.font = `800 ${size}px ${FONT}`;
      pen.textAlign = "center";
      pen.textBaseline = "middle";
      pen.lineJoin = "round";
      if (rim) {
        pen.lineWidth = 0.26 * size;
        pen.strokeStyle = rim;
        pen.strokeText(text, 0, 0.05 * size);
      }
      pen.fillStyle = ink;
      pen.fillText(text, 0, 0.05 * size);
    },
    sharp,
  );
  put(ctx, sprite, x, y);
}

/** A rounded board as an outline that the brush can measure. */
function board(x: number, y: number, w: number, h: number, r = 8): string {
  const [right, low] = [x + w, y + h];
  return `M${x + r} ${y}L${right - r} ${y}Q${right} ${y} ${right} ${y + r}L${right} ${low - r}Q${right} ${low} ${right - r} ${low}L${x + r} ${low}Q${x} ${low} ${x} ${low - r}L${x} ${y + r}Q${x} ${y} ${x + r} ${y}Z`;
}

/** Something with a word on it, as wide as the word wants. Gives the width. */
export function sign(
  ctx: Ctx,
  text: string,
  x: number,
  y: number,
  { colour = P.navy, size = 16, ink = P.cream, room = 150, turn = 0 } = {},
): number {
  const letters = lettering(ctx, text, size, room);
  const [wide, high] = [10 * Math.ceil((letters.wide + 22) / 10), Math.ceil(1.75 * letters.size)];
  const plate = thing(
    ctx,
    `sign|${colour}|${high}`,
    wide + 8,
    high + 8,
    (brush) => brush.small(board(-wide / 2, -high / 2, wide, high, 0.36 * high), colour),
    blend(colour, P.ink, 0.7),
  );
  put(ctx, plate, x, y, 1, turn);
  write(ctx, text, x, y, letters.size, { ink, rim: "" });
  return wide;
}

/** Shows those who can't read it where the answers are, and none of them. */
export function pointToAnswers(ctx: Ctx, W: number, H: number, t: number) {
  const press = wantsCalm(t) ? 0 : 8 * Math.abs(Math.sin(t / 260));
  if (screenAt(t).isBeside) write(ctx, "👉", W - 40 + press, H / 2, 42, { rim: "" });
  else write(ctx, "👇", W / 2, H - 40 + press, 42, { rim: "" });
}

/** Shows what to do to those who can't read it: a hand that taps. */
export function hand(ctx: Ctx, x: number, y: number, t: number) {
  const press = wantsCalm(t) ? 0 : 8 * Math.abs(Math.sin(t / 260));
  write(ctx, "👆", x + 6, y + 26 + press, 38, { rim: "" });
}
