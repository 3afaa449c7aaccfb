import { type CSSProperties, useEffect, useMemo, useState } from "react";
import { prefersReducedMotion } from "../../core/access/motion.ts";
import { INK, RADII } from "../../core/design/tokens.ts";
import { rem } from "../card/rem.ts";
import { SOFT } from "../card/softGrounds.ts";
import { type Calc, calcParts, countedUp } from "./calc.ts";

/** How a calculation is written everywhere in a solution. */
export const CALC_TEXT: CSSProperties = {
  fontFamily: 'ui-monospace, "Courier New", monospace',
  fontSize: rem(14),
  fontWeight: 700,
  fontVariantNumeric: "tabular-nums",
  lineHeight: 1.45,
  color: INK.teal,
  overflowWrap: "anywhere",
};

const CHIP: CSSProperties = {
  ...CALC_TEXT,
  display: "inline-block",
  maxWidth: "100%",
  padding: "5px 10px",
  background: SOFT.teal,
  borderRadius: RADII.sm,
};

const WAIT_MS = 450;
const COUNT_MS = 550;
const UNKNOWN = "?";

/** What stands in the result's place until it lands: a question mark, then the numbers on the way. */
function useStandIn({ count }: Calc, plays: boolean): string | null {
  const [standIn, setStandIn] = useState(plays ? UNKNOWN : null);
  useEffect(() => {
    if (!plays) return undefined;
    setStandIn(UNKNOWN);
    let frame = 0;
    const timer = setTimeout(() => {
      if (!count) return setStandIn(null);
      const start = performance.now();
      const step = () => {
        const t = (performance.now() - start) / COUNT_MS;
        setStandIn(t < 1 ? countedUp(count, t) : null);
        if (t < 1) frame = requestAnimationFrame(step);
      };
      return step();
    }, WAIT_MS);
    return () => {
      clearTimeout(timer);
      cancelAnimationFrame(frame);
      setStandIn(null);
    };
  }, [plays, count]);
  return standIn;
}

/** The calculation of a step. While it is fresh its result arrives after a moment's suspense. */
export function CalcChip({ calc, fresh }: { calc: string; fresh: boolean }) {
  const parts = useMemo(() => calcParts(calc), [calc]);
  const plays = fresh && parts.left !== null && !prefersReducedMotion();
  const standIn = useStandIn(parts, plays);
  return (
    <span role="img" aria-label={calc} style={CHIP}>
      {parts.left !== null && `${parts.left} = `.trimStart()}
      <span
        className={plays && standIn === null ? "zq-value-land" : undefined}
        style={{
          display: "inline-block",
          // The chip has its full width from the start, so that nothing moves while it counts.
          minWidth: parts.count ? `${parts.result.length}ch` : undefined,
          opacity: standIn === UNKNOWN ? 0.35 : 1,
        }}
      >
        {standIn ?? parts.result}
      </span>
    </span>
  );
}
