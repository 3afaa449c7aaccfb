import type { CSSProperties } from "react";
import { COLORS } from "../../core/design/tokens.ts";

/** The pictures of word problems: without motion they stand there finished. */
export const WORD_PICTURE = "zq-word-picture";

export const WORD_PICTURE_MOTION = `
@keyframes zq-word-grow { from { transform: scaleX(0); } }
@keyframes zq-word-pop { from { transform: scale(0); } }
@keyframes zq-word-leave { from { background: ${COLORS.danger}; color: #ffffff; } }
.zq-word-grow { animation: zq-word-grow .9s ease-out backwards; transform-origin: left; }
.zq-word-pop { animation: zq-word-pop .25s ease-out backwards; }
.zq-word-leave { animation: zq-word-leave .8s ease-out backwards; }
:is(.reduce-motion, .focus) .${WORD_PICTURE} * { animation: none !important; }
@media (prefers-reduced-motion: reduce) { .${WORD_PICTURE} * { animation: none !important; } }
`;

function moving(className: string) {
  return (delay: number, style?: CSSProperties) => ({
    className,
    style: { ...style, animationDelay: `${delay}s` },
  });
}

/** Spread on a bar, it grows out of its left end after a delay in seconds. */
export const growAfter = moving("zq-word-grow");

/** Spread on a dot or a cell, it pops up after a delay in seconds. */
export const popAfter = moving("zq-word-pop");

/** Spread on a pale piece, it starts out full and fades after a delay in seconds. */
export const leaveAfter = moving("zq-word-leave");
