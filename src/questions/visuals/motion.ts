import type { CSSProperties } from "react";

/** Only pictures inside an element of this class move. */
export const MOVING = "zq-picture-moves";

export const PICTURE_MOTION = `
@keyframes zq-picture-enter { from { opacity: 0; transform: translateY(6px); } }
@keyframes zq-picture-grow { from { transform: scaleX(0); } }
@keyframes zq-picture-pop { from { opacity: 0; transform: scale(0); } }
.${MOVING} { animation: zq-picture-enter .4s ease; }
.${MOVING} .zq-picture-grow { animation: zq-picture-grow .8s ease-out backwards;
  transform-origin: left; }
.${MOVING} .zq-picture-pop { animation: zq-picture-pop .25s ease-out backwards;
  transform-box: fill-box; transform-origin: center; }
`;

function moving(className: string, delay: number, style?: CSSProperties) {
  return { className, style: { ...style, animationDelay: `${delay}s` } };
}

/** Spread on a bar, it grows out of its left edge after a delay in seconds. */
export function growAfter(delay: number, style?: CSSProperties) {
  return moving("zq-picture-grow", delay, style);
}

/** Spread on a mark, it pops up after a delay in seconds. */
export function popAfter(delay: number, style?: CSSProperties) {
  return moving("zq-picture-pop", delay, style);
}
