import type { ReactNode } from "react";
import { pointsDown, shown, stageSize } from "../arcade/kit/shape.ts";

/** What stands between a place and the game in it: in points from the upper left corner, over the backdrop. */
function Board({ children }: { children: ReactNode }) {
  const { w, h } = shown;
  // The world behind a game is larger than the stage, and stands on its lower edge.
  const size = Math.max(w / stageSize.w, h / stageSize.h);
  const left = (w - size * stageSize.w) / 2;
  const top = h - size * stageSize.h;
  return <g transform={`scale(${1 / size}) translate(${-left} ${-top})`}>{children}</g>;
}

const FOLDS = 4;

/** A map that was folded, with sea, islands and a way to the cross. */
function FoldedMap() {
  const [w, h] = [shown.w - 16, shown.h - 22];
  const fold = w / FOLDS;
  const edge = Array.from({ length: FOLDS + 1 }, (_, k) => `${k * fold} ${k % 2 === 0 ? 0 : 9}`);
  const foot = edge.toReversed().map((at) => {
    const [x, y] = at.split(" ").map(Number);
    return `${x} ${y! + h - 9}`;
  });
  const island = (x: number, y: number, r: number) =>
    `M${x * w - r} ${y * h}q${0.1 * r} ${-0.9 * r} ${0.9 * r} ${-0.7 * r}t${1.1 * r} ${0.5 * r}t${-0.5 * r} ${0.9 * r}t${-1.5 * r} ${-0.7 * r}Z`;
  return (
    <Board>
      <g transform="translate(8 8)" strokeLinecap="round" strokeLinejoin="round">
        <path
          d={`M${[...edge, ...foot].join("L")}Z`}
          fill="#bfe3ea"
          stroke="#f6ead0"
          strokeWidth={9}
        />
        <path
          d={island(0.24, 0.22, 46) + island(0.72, 0.36, 54) + island(0.3, 0.72, 58)}
          fill="#cfe0a8"
          stroke="#7fa56a"
          strokeWidth={2.5}
        />
        <path
          d={`M${0.28 * w} ${0.74 * h}Q${0.1 * w} ${0.42 * h} ${0.45 * w} ${0.5 * h}T${0.76 * w} ${0.35 * h}`}
          fill="none"
          stroke="#a85432"
          strokeWidth={3.5}
          strokeDasharray="1 9"
        />
        <path
          d={`M${0.76 * w - 8} ${0.35 * h - 8}l16 16m0 -16l-16 16`}
          stroke="#c62828"
          strokeWidth={5}
        />
        {Array.from({ length: FOLDS }, (_, k) => (
          <path
            key={k}
            d={`M${edge[k]}L${edge[k + 1]}v${h - 9}L${foot[FOLDS - k]}Z`}
            fill="#3a2a10"
            opacity={k % 2 === 0 ? 0 : 0.09}
          />
        ))}
      </g>
    </Board>
  );
}

/** A board of cork with notes, held together by a red thread. */
function CorkBoard() {
  const { w, h } = shown;
  const [top, tall] = [0.1 * h, 0.68 * h];
  const notes = [
    [0.2, 0.16, -6, "#fef3c7"],
    [0.52, 0.12, 4, "#dbeafe"],
    [0.82, 0.18, -3, "#fce7f3"],
    [0.28, 0.86, 5, "#dcfce7"],
    [0.7, 0.88, -5, "#fef3c7"],
  ] as const;
  const pins = notes.map(([x, y]) => ({ x: x * w, y: top + y * tall - 14 }));
  return (
    <Board>
      <rect
        x={9}
        y={top}
        width={w - 18}
        height={tall}
        rx={8}
        fill="#c99a66"
        stroke="#6b4226"
        strokeWidth={9}
      />
      {notes.map(([x, y, deg, fill]) => (
        <g key={x} transform={`translate(${x * w} ${top + y * tall}) rotate(${deg})`}>
          <rect x={-24} y={-18} width={48} height={36} fill={fill} />
          <path d="M-16 -4h32M-16 4h24M-16 11h28" stroke="#94a3b8" strokeWidth={2} />
        </g>
      ))}
      <path
        d={`M${pins.map(({ x, y }) => `${x} ${y}`).join("L")}`}
        fill="none"
        stroke="#dc2626"
        strokeWidth={2.5}
      />
      {pins.map(({ x, y }) => (
        <circle key={x} cx={x} cy={y} r={5} fill="#dc2626" />
      ))}
    </Board>
  );
}

/** Where the boat of that game floats, on the stage. */
const AFLOAT = 122;

/** The sea, up to the boat. */
function DeepSea() {
  const { w, h, part } = shown;
  const y = pointsDown(AFLOAT - part.y);
  const waves = "q12 -9 24 0t24 0".repeat(Math.ceil(w / 48));
  return (
    <Board>
      <path d={`M0 ${y}${waves}V${h}H0Z`} fill="#1d7fb4" opacity={0.82} />
      <path d={`M0 ${y}${waves}`} fill="none" stroke="#e0f4ff" strokeWidth={3} />
      <path
        d={`M0 ${h}V${h - 26}q${w / 4} -22 ${w / 2} 0t${w / 2} 0V${h}Z`}
        fill="#e2c48d"
        opacity={0.9}
      />
    </Board>
  );
}

export const BOARDS = { FoldedMap, CorkBoard, DeepSea };
