import type { CSSProperties, ReactNode } from "react";
import { readableInk } from "../../core/design/colour.ts";
import { COLORS, RADII } from "../../core/design/tokens.ts";
import { growAfter } from "../../questions/visuals/motion.ts";
import { openBox, seriesColours } from "../../questions/visuals/palette.ts";
import type { PictureProps } from "../../questions/visuals/types.ts";
import { SpanLabel } from "./brackets.tsx";
import { formatFigureAmount, numberOr } from "./figureNumbers.ts";
import { PartsBar } from "./PartsBar.tsx";

const ROWS: CSSProperties = { display: "grid", gap: 6 };
const ROW: CSSProperties = { display: "flex", alignItems: "start", gap: 3 };

interface BarProps {
  /** Its part of the row; a bar is never too narrow for its number. */
  share?: number;
  look: CSSProperties;
  delay?: number;
  children: ReactNode;
}

function Bar({ share = 1, look, delay = 0, children }: BarProps) {
  return (
    <div
      {...growAfter(delay, {
        flex: `${share} 1 0`,
        minWidth: "max-content",
        padding: "7px 6px",
        border: "2px solid transparent",
        borderRadius: RADII.sm,
        fontSize: 14,
        fontWeight: 800,
        ...look,
      })}
    >
      {children}
    </div>
  );
}

interface Amounts {
  x: number;
  y: number;
  /** The amount in words, or "?" when it is the one that is asked for. */
  say: (value: number, name?: string) => string;
  /** How the first and the second amount look, if they are not asked for. */
  first: (name?: string) => CSSProperties;
  second: (name?: string) => CSSProperties;
}

function Joined({ x, y, say, first, second }: Amounts) {
  return (
    <div style={{ ...ROWS, gap: 3 }}>
      <SpanLabel>{say(x + y, "total")}</SpanLabel>
      <div style={ROW}>
        <Bar share={x} look={first("x")}>
          {say(x, "x")}
        </Bar>
        <Bar share={y} look={second("y")} delay={0.45}>
          {say(y, "y")}
        </Bar>
      </div>
    </div>
  );
}

function TakenAway({ x, y, say, first, second }: Amounts) {
  return (
    <div style={ROWS}>
      <Bar look={first("x")}>{say(x, "x")}</Bar>
      <div style={ROW}>
        <Bar share={x - y} look={second("rem")} delay={0.45}>
          {say(x - y, "rem")}
        </Bar>
        <Bar share={y} look={openBox(COLORS.danger)} delay={0.9}>
          − {say(y)}
        </Bar>
      </div>
    </div>
  );
}

function Compared({ x, y, say, first, second }: Amounts) {
  const [longer, shorter] = x > y ? [x, y] : [y, x];
  const gap = longer - shorter;
  const difference = say(gap, "diff");
  const label = difference === "?" ? difference : `difference ${difference}`;
  return (
    <div style={ROWS}>
      <Bar look={first()}>{say(longer)}</Bar>
      <div style={ROW}>
        <Bar share={shorter} look={second()} delay={0.45}>
          {say(shorter)}
        </Bar>
        {gap > 0 && (
          <div style={{ flex: `${gap} 1 0`, minWidth: 0 }}>
            <div
              style={{
                ...openBox(COLORS.warning),
                height: 36,
                marginBottom: 4,
                borderRadius: RADII.sm,
              }}
            />
            <SpanLabel below toLeft colour={COLORS.warning}>
              {label}
            </SpanLabel>
          </div>
        )}
      </div>
      {/* Even a narrow piece for nothing would make one bar look shorter. */}
      {gap === 0 && <strong style={{ fontSize: 13 }}>{label}</strong>}
    </div>
  );
}

const MODELS = new Map<unknown, (amounts: Amounts) => ReactNode>([
  ["add", Joined],
  ["sub", TakenAway],
  ["compare", Compared],
]);

export function BarModelFigure({ params, accent }: PictureProps) {
  const { op, unknown, sym, group } = params;
  const Model = MODELS.get(op);
  if (!Model) return <PartsBar params={params} worth={params.total} accent={accent} />;
  const [first, second] = seriesColours(accent).map((colour) => (name?: string) => {
    if (name && name === unknown) return openBox(COLORS.warning);
    return { background: readableInk(colour), color: "#ffffff" };
  }) as [Amounts["first"], Amounts["second"]];
  return (
    <Model
      x={numberOr(params.x)}
      y={numberOr(params.y)}
      say={(value, name) =>
        name && name === unknown ? "?" : formatFigureAmount(value, sym, group !== false)
      }
      first={first}
      second={second}
    />
  );
}
