import type { CSSProperties, SVGProps } from "react";
import { alpha } from "./colour.ts";
import { COLORS, RADII } from "./tokens.ts";

/** Paths on a 24 × 24 grid; the filled shapes are named below. */
const PATHS = {
  volume: ["M11 5 6 9H3v6h3l5 4z", "M15.5 8.5a5 5 0 0 1 0 7", "M18.5 5.5a9 9 0 0 1 0 13"],
  bulb: [
    "M9 18h6M10 21h4",
    "M12 3a6 6 0 0 0-3.8 10.6c.8.7 1.3 1.5 1.3 2.4h5c0-.9.5-1.7 1.3-2.4A6 6 0 0 0 12 3z",
  ],
  book: ["M12 6c-2-1.5-5-2-8-2v14c3 0 6 .5 8 2 2-1.5 5-2 8-2V4c-3 0-6 .5-8 2z", "M12 6v14"],
  play: ["M7 4.5v15l12-7.5z"],
  check: ["M4.5 12.5 10 18 20 6.5"],
  arrowRight: ["M4 12h16", "M14 6l6 6-6 6"],
  arrowLeft: ["M20 12H4", "M10 6l-6 6 6 6"],
  chevronRight: ["M9 5l7 7-7 7"],
  chevronDown: ["M5 9l7 7 7-7"],
  x: ["M6 6l12 12", "M18 6 6 18"],
  flag: ["M5 21V4", "M5 4.5c4-2 8 2 13 0v9c-5 2-9-2-13 0"],
  pencil: ["M4 20l1-4.5L16.5 4l3.5 3.5L8.5 19z", "M14 6.5l3.5 3.5"],
  refresh: [
    "M20 11a8 8 0 0 0-14.5-3.5L4 9",
    "M4 4v5h5",
    "M4 13a8 8 0 0 0 14.5 3.5L20 15",
    "M20 20v-5h-5",
  ],
  layers: ["M12 3l9 5-9 5-9-5z", "M3 12.5l9 5 9-5", "M3 16.5l9 5 9-5"],
  target: [
    "M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z",
    "M12 7.5a4.5 4.5 0 1 0 0 9 4.5 4.5 0 0 0 0-9z",
    "M12 11a1 1 0 1 0 0 2 1 1 0 0 0 0-2z",
  ],
  clock: ["M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z", "M12 7v5l3.5 2"],
  sparkle: ["M12 3l2.2 6.8L21 12l-6.8 2.2L12 21l-2.2-6.8L3 12l6.8-2.2z"],
  chart: ["M4 4v16h16", "M8.5 16v-4", "M13 16V8", "M17.5 16v-6"],
  lock: ["M5 11h14v9H5z", "M8 11V8a4 4 0 0 1 8 0v3"],
  spark: ["M13 2 5 13.5h5.5L10 22l9-12h-6z"],
} as const;

export type IconName = keyof typeof PATHS;

const FILLED = new Set<string>(["play", "spark"]);

type IconProps = Omit<SVGProps<SVGSVGElement>, "name" | "stroke"> & {
  name: IconName;
  size?: number;
  /** Line width of outline icons. */
  stroke?: number;
};

/** A line icon in the colour of the text around it, unseen by screen readers. */
export function Icon({ name, size = 18, stroke = 1.9, style, ...rest }: IconProps) {
  if (!Object.hasOwn(PATHS, name)) return null;
  const filled = FILLED.has(name);
  return (
    <svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill={filled ? "currentColor" : "none"}
      stroke={filled ? "none" : "currentColor"}
      strokeWidth={stroke}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden="true"
      style={{ flexShrink: 0, ...(style as CSSProperties) }}
      {...rest}
    >
      {PATHS[name].map((path) => (
        <path key={path} d={path} />
      ))}
    </svg>
  );
}

interface IconButtonProps {
  name: IconName;
  onClick: () => void;
  label: string;
  active?: boolean;
  size?: number;
  iconSize?: number;
  style?: CSSProperties;
}

export function IconButton(props: IconButtonProps) {
  const { name, onClick, label, active = false, size = 40, iconSize = 18, style } = props;
  return (
    <button
      type="button"
      onClick={onClick}
      aria-label={label}
      title={label}
      style={{
        display: "inline-flex",
        alignItems: "center",
        justifyContent: "center",
        flexShrink: 0,
        width: size,
        height: size,
        padding: 0,
        borderRadius: RADII.md,
        cursor: "pointer",
        background: active ? alpha(COLORS.primary, 0.08) : COLORS.surface,
        border: `1px solid ${active ? COLORS.primary : COLORS.border}`,
        color: active ? COLORS.primary : COLORS.muted,
        ...style,
      }}
    >
      <Icon name={name} size={iconSize} />
    </button>
  );
}
