import { numberOf } from "../interactions/payload.ts";
import type { Point } from "../interactions/points.ts";
import { textOf } from "../marking/fields.ts";
import { AngleMark } from "../visuals/AngleMark.tsx";
import { angleBetween } from "../visuals/angles.ts";
import { diagramText } from "../visuals/drawing.tsx";
import { FittedFrame } from "../visuals/FittedFrame.tsx";
import { DIAGRAM_PALETTE } from "../visuals/palette.ts";
import { pointTowards } from "../visuals/turns.ts";
import type { PictureProps } from "../visuals/types.ts";
import { figureWords, isAsked } from "./words.ts";

const { fill, stroke, mark } = DIAGRAM_PALETTE;
const CENTRE: Point = [0, 0];
const RADIUS = 96;

/** The angle at the centre of a circle, and the one at its edge over the same arc. */
export function CircleFigure({ params }: PictureProps) {
  const onCircle = (degrees: unknown, usual: number) =>
    pointTowards(CENTRE, RADIUS, numberOf(degrees, usual));
  const [a, b] = [onCircle(params.aAngle, 200), onCircle(params.bAngle, 340)];
  const p = onCircle(params.pAngle, 80);
  const [atCentre, atEdge] = [textOf(params.centreAngle), textOf(params.circAngle)];
  const inner = angleBetween(CENTRE, a, b);
  const name = pointTowards(CENTRE, 13, inner.from + inner.degrees / 2 + 180);
  return (
    <FittedFrame
      around={[
        [-RADIUS, -RADIUS],
        [RADIUS, RADIUS],
      ]}
      label={figureWords(params, "A circle with centre O", [
        atCentre && `angle at the centre ${atCentre}`,
        atEdge && `angle at the edge ${atEdge}`,
      ])}
    >
      <circle r={RADIUS} fill={fill} stroke={stroke} strokeWidth={2} />
      <path d={`M${a} L${CENTRE} L${b}`} fill="none" stroke={stroke} strokeWidth={2} />
      {[CENTRE, a, b].map(([x, y], i) => (
        <circle key={i} cx={x} cy={y} r={3.5} fill={stroke} />
      ))}
      {diagramText(...name, "O", 13)}
      {atCentre && (
        <AngleMark
          corner={CENTRE}
          text={atCentre}
          unknown={isAsked(atCentre)}
          radius={18}
          {...inner}
        />
      )}
      {atEdge && (
        <>
          <path d={`M${a} L${p} L${b}`} fill="none" stroke={mark} strokeWidth={2} />
          <circle cx={p[0]} cy={p[1]} r={3.5} fill={mark} />
          <AngleMark
            corner={p}
            text={atEdge}
            unknown={isAsked(atEdge)}
            radius={22}
            {...angleBetween(p, a, b)}
          />
        </>
      )}
    </FittedFrame>
  );
}
