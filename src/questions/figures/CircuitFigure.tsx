import { textMap } from "../interactions/payload.ts";
import { textOf, textsOf } from "../marking/fields.ts";
import { DiagramFrame, diagramText, WrappedLabel } from "../visuals/drawing.tsx";
import { DIAGRAM_PALETTE } from "../visuals/palette.ts";
import type { PictureProps } from "../visuals/types.ts";
import { figureWords } from "./words.ts";

const { stroke, fillWarm, fillPlain } = DIAGRAM_PALETTE;
const [WIDTH, HEIGHT] = [264, 170];
const WIRE = { left: 26, right: WIDTH - 14, top: 60, bottom: HEIGHT - 12 };
const MOST = 6;

/** A long and a short plate across the wire, with a gap between them. */
function Cell({ x, y }: { x: number; y: number }) {
  return (
    <>
      <rect x={x - 4} y={y - 4} width={8} height={8} fill={DIAGRAM_PALETTE.fill} />
      <path d={`M${x - 15} ${y - 4} h30`} strokeWidth={2.5} />
      <path d={`M${x - 8} ${y + 4} h16`} strokeWidth={5} />
    </>
  );
}

function Part({ name, x, y }: { name: string; x: number; y: number }) {
  if (name !== "bulb") {
    return <rect x={x - 17} y={y - 9} width={34} height={18} rx={2} fill={fillPlain} />;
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
  const cells = Math.max(1, names.filter((name) => name === "cell").length);
  const parts = names.filter((name) => name !== "cell").slice(0, MOST);
  const slot = (WIRE.right - WIRE.left) / (parts.length || 1);
  const cellLabel = textOf(params.cellLabel) || "cell";
  const middle = (WIRE.top + WIRE.bottom) / 2;
  const texts = parts.map((name) => labels[name] || name);
  const longest = Math.floor(slot / 7.5);
  return (
    <DiagramFrame
      w={WIDTH}
      h={HEIGHT}
      max={320}
      label={figureWords(params, "Series circuit", [cellLabel, ...texts])}
    >
      <g fill="none" stroke={stroke} strokeWidth={2}>
        <rect
          x={WIRE.left}
          y={WIRE.top}
          width={WIRE.right - WIRE.left}
          height={WIRE.bottom - WIRE.top}
          rx={6}
          strokeWidth={2.5}
        />
        {Array.from({ length: Math.min(cells, 3) }, (_, i) => (
          <Cell key={i} x={WIRE.left} y={middle + 18 * (i - (Math.min(cells, 3) - 1) / 2)} />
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
