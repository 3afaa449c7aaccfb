import type { ReactNode } from "react";
import { COLORS, INK } from "../../../core/design/tokens.ts";

export interface Scale {
  /** The first label, the difference to the next, and how many steps there are. */
  start: number;
  step: number;
  count: number;
  /** Where the pointer stands. */
  value: number;
}

const POINTER = "#dc2626";
const TEXT = { fontSize: 12, fontWeight: 700, fill: COLORS.text };
const TICK = { stroke: COLORS.text, strokeWidth: 1.5 };

/** Every label with its place on the scale, from 0 for the first to 1 for the last. */
const labelsOf = ({ start, step, count }: Scale) =>
  Array.from({ length: count + 1 }, (_, k) => ({ label: start + step * k, part: k / count }));

const pointerOf = ({ start, step, count, value }: Scale) => (value - start) / step / count;

interface FrameProps {
  size: readonly [width: number, height: number];
  maxWidth: number;
  label: string;
  children: ReactNode;
}

function Frame({ size, maxWidth, label, children }: FrameProps) {
  return (
    <svg
      viewBox={`0 0 ${size[0]} ${size[1]}`}
      role="img"
      aria-label={label}
      style={{ display: "block", width: "100%", maxWidth, margin: "0 auto" }}
    >
      {children}
    </svg>
  );
}

function RulerScale(scale: Scale) {
  const xOf = (part: number) => 18 + 264 * part;
  const x = xOf(pointerOf(scale));
  return (
    <Frame size={[300, 86]} maxWidth={360} label="A ruler with an arrow above it">
      <rect x={3} y={54} width={294} height={30} rx={4} fill={COLORS.surfaceHi} />
      <line x1={3} x2={297} y1={54} y2={54} {...TICK} strokeWidth={2} />
      {labelsOf(scale).map(({ label, part }, k) => {
        const middle = xOf(part + 0.5 / scale.count);
        return (
          <g key={k}>
            <line x1={xOf(part)} x2={xOf(part)} y1={54} y2={62} {...TICK} />
            {k < scale.count && <line x1={middle} x2={middle} y1={54} y2={58} {...TICK} />}
            <text x={xOf(part)} y={76} textAnchor="middle" {...TEXT} fontSize={13}>
              {label}
            </text>
          </g>
        );
      })}
      <line x1={x} x2={x} y1={24} y2={36} stroke={POINTER} strokeWidth={3} />
      <path d={`M${x - 6} 36h12L${x} 50z`} fill={POINTER} />
    </Frame>
  );
}

function JugScale(scale: Scale) {
  const yOf = (part: number) => 178 - 160 * part;
  const y = yOf(pointerOf(scale));
  return (
    <Frame size={[220, 200]} maxWidth={240} label="A measuring jug with an arrow at its level">
      <rect x={70} y={y} width={90} height={178 - y} fill="#bfdbfe" />
      <path
        d="M70 18V178H160V34Q160 22 172 18"
        fill="none"
        stroke={INK.muted}
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      <line x1={70} x2={160} y1={y} y2={y} stroke="#2563eb" strokeWidth={2} />
      {labelsOf(scale).map(({ label, part }, k) => (
        <g key={k}>
          <line x1={70} x2={84} y1={yOf(part)} y2={yOf(part)} {...TICK} />
          <text x={64} y={yOf(part)} textAnchor="end" dominantBaseline="central" {...TEXT}>
            {label}
          </text>
        </g>
      ))}
      <line x1={174} x2={184} y1={y} y2={y} stroke={POINTER} strokeWidth={3} />
      <path d={`M164 ${y - 5}v10l10 -5z`} fill={POINTER} />
    </Frame>
  );
}

/** The needle passes behind the number it points at. */
const OVER_NEEDLE = { stroke: COLORS.surface, strokeWidth: 4, paintOrder: "stroke" };

function DialScale(scale: Scale) {
  const place = (part: number, radius: number) => {
    const angle = Math.PI * (1 - part);
    return [120 + radius * Math.cos(angle), 124 - radius * Math.sin(angle)] as const;
  };
  const [needleX, needleY] = place(pointerOf(scale), 70);
  return (
    <Frame size={[240, 150]} maxWidth={280} label="A dial with a needle">
      <path d="M24 124A96 96 0 0 1 216 124" fill="none" {...TICK} strokeWidth={2.5} />
      <line
        x1={120}
        y1={124}
        x2={needleX}
        y2={needleY}
        stroke={POINTER}
        strokeWidth={3}
        strokeLinecap="round"
      />
      {labelsOf(scale).map(({ label, part }, k) => {
        const [x1, y1] = place(part, 96);
        const [x2, y2] = place(part, 84);
        const [x, y] = place(part, 70);
        return (
          <g key={k}>
            <line x1={x1} y1={y1} x2={x2} y2={y2} {...TICK} />
            <text x={x} y={y + 3} textAnchor="middle" {...TEXT} {...OVER_NEEDLE}>
              {label}
            </text>
          </g>
        );
      })}
      <circle cx={120} cy={124} r={5} fill={POINTER} />
    </Frame>
  );
}

export const SCALES = {
  ruler: { name: "ruler", unit: "cm", Drawing: RulerScale },
  jug: { name: "measuring jug", unit: "ml", Drawing: JugScale },
  dial: { name: "dial", unit: "°", Drawing: DialScale },
};

export type ScaleKind = keyof typeof SCALES;

export function ScaleDrawing({ kind, ...scale }: Scale & { kind: ScaleKind }) {
  const { Drawing } = SCALES[kind];
  return <Drawing {...scale} />;
}
