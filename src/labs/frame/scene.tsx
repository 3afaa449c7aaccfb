import type { ComponentProps } from "react";
import type { Point } from "../../core/points.ts";
import { Arrow, GENTLY, LabPicture, times } from "./drawing.tsx";

type Paint = readonly [top: string, bottom: string];

/** Grounds of the pictures. All but the last two are light enough for dark words. */
export const GROUNDS = {
  day: ["#bfe4ff", "#f2faff"],
  room: ["#fff0d2", "#fffbf2"],
  bench: ["#e2e8f0", "#f8fafc"],
  night: ["#0b1030", "#27346b"],
  screen: ["#0f172a", "#1e293b"],
} satisfies Record<string, Paint>;

interface SceneProps extends ComponentProps<typeof LabPicture> {
  on: Paint;
  /** The floor's upper edge and its colours. */
  floor?: [y: number, ...Paint];
}

/** A picture with a ground, in which a `Ball` and a `Block` are lit from above. */
export function Scene({ on, floor, children, ...picture }: SceneProps) {
  const { w, h } = picture;
  return (
    <LabPicture {...picture}>
      <defs>
        <Downwards paint={on} />
        {floor && <Downwards paint={[floor[1], floor[2]]} />}
        <linearGradient id="lab-block" x2="0" y2="1">
          <stop stopColor="#ffffff" stopOpacity={0.42} />
          <stop offset={0.45} stopColor="#ffffff" stopOpacity={0.04} />
          <stop offset={1} stopColor="#0f172a" stopOpacity={0.26} />
        </linearGradient>
        <radialGradient id="lab-ball" cx={0.35} cy={0.3} r={0.75}>
          <stop stopColor="#ffffff" stopOpacity={0.7} />
          <stop offset={0.45} stopColor="#ffffff" stopOpacity={0} />
          <stop offset={1} stopColor="#0f172a" stopOpacity={0.45} />
        </radialGradient>
      </defs>
      <rect width={w} height={h} rx={10} fill={paintOf(on)} />
      {floor && (
        <path
          d={`M0 ${floor[0]}H${w}V${h - 10}Q${w} ${h} ${w - 10} ${h}H10Q0 ${h} 0 ${h - 10}Z`}
          fill={paintOf([floor[1], floor[2]])}
        />
      )}
      {children}
    </LabPicture>
  );
}

/** Named after its colours: two pictures on one page may share it, but never disagree about it. */
const nameOf = (paint: Paint) => `lab${paint.join("").replaceAll("#", "-")}`;

export const paintOf = (paint: Paint) => `url(#${nameOf(paint)})`;

/** For a `<defs>`: a paint that changes from its upper to its lower colour. */
function Downwards({ paint }: { paint: Paint }) {
  return (
    <linearGradient id={nameOf(paint)} x2="0" y2="1">
      <stop stopColor={paint[0]} />
      <stop offset={1} stopColor={paint[1]} />
    </linearGradient>
  );
}

interface BlockProps {
  x: number;
  y: number;
  w: number;
  h: number;
  colour: string;
  rx?: number;
}

export function Block({ x, y, w, h, colour, rx = 3 }: BlockProps) {
  const shape = { x, y, width: w, height: h, rx };
  return (
    <g>
      <rect {...shape} fill={colour} {...GENTLY} />
      <rect {...shape} fill="url(#lab-block)" />
    </g>
  );
}

export function Ball({ at: [x, y], r, colour }: { at: Point; r: number; colour: string }) {
  return (
    <g>
      <circle cx={x} cy={y} r={r} fill={colour} {...GENTLY} />
      <circle cx={x} cy={y} r={r} fill="url(#lab-ball)" />
    </g>
  );
}

/** An arrow whose length is a force or a speed: a short one is slender, so that it still is an arrow. */
export function Force(props: Omit<ComponentProps<typeof Arrow>, "width">) {
  const [[x1, y1], [x2, y2]] = [props.from, props.to];
  return <Arrow {...props} width={Math.min(4, Math.hypot(x2 - x1, y2 - y1) / 3.5)} />;
}

export function Cloud({ at: [x, y] }: { at: Point }) {
  return (
    <path
      d={`M${x - 18} ${y}a8 8 0 0 1 7 -10a10 10 0 0 1 19 -1a7 7 0 0 1 8 11Z`}
      fill="#ffffff"
      opacity={0.85}
    />
  );
}

/** The dark screen of an instrument, with its faint grid: lines glow on it. */
export function Screen({ children, ...picture }: Omit<SceneProps, "on" | "floor">) {
  const { w, h } = picture;
  return (
    <Scene {...picture} on={GROUNDS.screen}>
      <g fill="none" strokeLinejoin="round">
        {times(w / 20 - 1).map((i) => (
          <path key={i} d={`M${20 + 20 * i} 4V${h - 4}`} stroke="#334155" strokeWidth={0.8} />
        ))}
        {children}
      </g>
    </Scene>
  );
}
