import { Emoji } from "./Emoji.tsx";

/** Emoji that end at the chin, and those that end at the waist. */
const HEADS = ["🤠", "🐸", "🦄", "🐲"];
const BUSTS = ["🧙", "🧝", "🧑‍🎤", "🧑‍🚀", "🥷", "🧑‍🔧", "🕵️", "🤹"];

const CLOTH = "#4a5578";
const DARK = "#2c3350";

/** From the waist at 0 to the ground at 16. */
const Legs = () => (
  <>
    <path d="M-10 -5h20l-1 18h-7l-2 -9l-2 9h-7z" fill={CLOTH} />
    <path d="M-12 16q0 -5 5 -5h5v5zM2 16v-5h5q5 0 5 5z" fill={DARK} />
  </>
);

interface FigureProps {
  x: number;
  /** Where the feet are. */
  ground: number;
  size: number;
  who: string;
}

/** Whoever stands in a landscape: what their emoji leaves out is drawn below it. */
export function Figure({ x, ground, size, who }: FigureProps) {
  const isHead = HEADS.includes(who);
  if (!isHead && !BUSTS.includes(who)) {
    return (
      <Emoji x={x} y={ground - size / 2} size={size} mirrored>
        {who}
      </Emoji>
    );
  }
  return (
    <g transform={`translate(${x} ${ground - 0.32 * size}) scale(${size / 50})`}>
      <Legs />
      {isHead && (
        <path
          d="M-8 -17h16q6 1 7 8l1 6q-3 3 -6 0l-1 -3v5h-18v-5l-1 3q-3 3 -6 0l1 -6q1 -7 7 -8z"
          fill="#c2553a"
        />
      )}
      <Emoji x={0} y={isHead ? -30 : -20} size={isHead ? 34 : 36} mirrored>
        {who}
      </Emoji>
    </g>
  );
}
