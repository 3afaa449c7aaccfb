import { textMap, textOf, textsOf } from "../../core/fields.ts";
import { clamp } from "../../core/numbers.ts";
import type { Point } from "../../core/points.ts";
import { DiagramFrame, diagramText, WrappedLabel } from "../visuals/drawing.tsx";
import { DIAGRAM_PALETTE } from "../visuals/palette.ts";
import type { PictureProps } from "../visuals/types.ts";
import { figureWords } from "./words.ts";

const { stroke, fillWarm, fillPlain } = DIAGRAM_PALETTE;
const [WIDTH, HEIGHT] = [264, 170];
const WIRE = { left: 26, right: WIDTH - 14, top: 60, bottom: HEIGHT - 12 };
const MOST = 6;

/** From one cell of a battery to the next. */
const CELL = 18;

/** A long and a short plate across the wire, with a gap between them. */
function Cell({ y }: { y: number }) {
  return (
    <>
      <path d={`M${WIRE.left - 15} ${y - 4} h30`} />
      <path d={`M${WIRE.left - 8} ${y + 4} h16`} strokeWidth={5} />
    </>
  );
}

const CONTACT = { strokeWidth: 5, strokeLinecap: "round" } as const;

function Part({ name, x, y }: { name: string; x: number; y: number }) {
  if (name !== "bulb") {
    return (
      <>
        <rect x={x - 17} y={y - 9} width={34} height={18} rx={2} fill={fillPlain} />
        {/* A plain box is a resistor. */}
        {/\bswitch\b/i.test(name) && (
          <>
            <path d={`M${x - 17} ${y + 3} h7 l17 -8 M${x + 17} ${y + 3} h-7`} strokeWidth={2} />
            <path d={`M${x - 10} ${y + 3} h0 M${x + 10} ${y + 3} h0`} {...CONTACT} />
          </>
        )}
      </>
    );
  }
  return (
    <>
      <circle cx={x} cy={y} r={13} fill={fillWarm} />
      <path d={`M${x - 9} ${y - 9} l18 18 m0 -18 l-18 18`} />
    </>
  );
}

/** Cells and other parts in one loop. */
export function CircuitFigure({ params }: PictureProps) {
  const names = Array.isArray(params.components) ? textsOf(params.components) : ["cell", "bulb"];
  const labels = textMap(params.labels);
  const cells = clamp(names.filter((name) => name === "cell").length, 1, 3);
  const parts = names.filter((name) => name !== "cell").slice(0, MOST);
  const slot = (WIRE.right - WIRE.left) / (parts.length || 1);
  const cellLabel = textOf(params.cellLabel) || "cell";
  const middle = (WIRE.top + WIRE.bottom) / 2;
  const [first, last] = [-1, 1].map((end) => middle + (end * CELL * (cells - 1)) / 2) as Point;
  const texts = parts.map((name) => labels[name] || name);
  const longest = Math.floor(slot / 7.5);
  return (
    <DiagramFrame
      w={WIDTH}
      h={HEIGHT}
      max={320}
      label={figureWords(params, "Series circuit", [cellLabel, ...texts])}
    >
      <g fill="none" stroke={stroke} strokeWidth={2.5} strokeLinejoin="round">
        <path d={`M${WIRE.left} ${first - 4} V${WIRE.top} H${WIRE.right} V${WIRE.bottom}`} />
        <path d={`M${WIRE.right} ${WIRE.bottom} H${WIRE.left} V${last + 4}`} />
        {Array.from({ length: cells }, (_, i) => (
          <g key={i}>
            <Cell y={first + CELL * i} />
            {i > 0 && <path d={`M${WIRE.left} ${first + CELL * i - 4} v${8 - CELL}`} />}
          </g>
        ))}
        {parts.map((name, i) => (
          <Part key={i} name={name} x={WIRE.left + slot * (i + 0.5)} y={WIRE.top} />
        ))}
      </g>
      {diagramText(WIRE.left + 22, middle, cellLabel, 13, undefined, "start")}
      {texts.map((text, i) => (
        <WrappedLabel
          key={i}
          x={WIRE.left + slot * (i + 0.5)}
          y={WIRE.top - 32}
          text={text}
          size={13}
          longest={longest}
        />
      ))}
    </DiagramFrame>
  );
}
