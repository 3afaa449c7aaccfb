import { solidOutline } from "./solids.ts";

const HIDDEN_EDGE = { fill: "none", strokeWidth: 1.2, strokeDasharray: "3 3", opacity: 0.7 };

interface SolidFigureProps {
  kind: string;
  size: number;
}

/** A solid in lines; its colours come from the group around it. */
export function SolidFigure({ kind, size }: SolidFigureProps) {
  const middle = size / 2;
  if (kind === "sphere") {
    return (
      <>
        <circle cx={middle} cy={middle} r={0.34 * size} />
        <ellipse
          cx={middle}
          cy={middle}
          rx={0.34 * size}
          ry={0.12 * size}
          fill="none"
          strokeWidth={1.2}
          opacity={0.7}
        />
      </>
    );
  }
  if (kind === "cylinder") {
    const [rx, ry, top, bottom] = [0.27 * size, 0.095 * size, 0.26 * size, 0.76 * size];
    const [left, right] = [middle - rx, middle + rx];
    return (
      <>
        <path d={`M${left} ${top} V${bottom} A${rx} ${ry} 0 0 0 ${right} ${bottom} V${top} Z`} />
        <ellipse cx={middle} cy={top} rx={rx} ry={ry} />
        <path d={`M${left} ${bottom} A${rx} ${ry} 0 0 1 ${right} ${bottom}`} {...HIDDEN_EDGE} />
      </>
    );
  }
  if (kind === "cone") {
    const [rx, ry, base] = [0.29 * size, 0.1 * size, 0.76 * size];
    const [left, right] = [middle - rx, middle + rx];
    return (
      <>
        <path
          d={`M${middle} ${0.16 * size} L${left} ${base} A${rx} ${ry} 0 0 0 ${right} ${base} Z`}
        />
        <path d={`M${left} ${base} A${rx} ${ry} 0 0 1 ${right} ${base}`} {...HIDDEN_EDGE} />
      </>
    );
  }
  const outline = solidOutline(kind, size) ?? solidOutline("cube", size)!;
  return (
    <>
      {outline.faces.map((face, i) => (
        <polygon key={i} points={face.join(" ")} fillOpacity={i === 0 ? 1 : 0.72 - 0.14 * i} />
      ))}
      {outline.hidden.map(([[x1, y1], [x2, y2]], i) => (
        <line key={i} x1={x1} y1={y1} x2={x2} y2={y2} {...HIDDEN_EDGE} />
      ))}
    </>
  );
}
