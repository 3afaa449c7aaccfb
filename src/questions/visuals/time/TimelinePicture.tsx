import { alpha } from "../../../core/design/colour.ts";
import { COLORS } from "../../../core/design/tokens.ts";
import { clamp } from "../../../core/numbers.ts";
import { numberOf, textList } from "../../interactions/payload.ts";
import { listOf, textOf } from "../../marking/fields.ts";
import { DiagramFrame, diagramText, VisualTitle, WrappedLabel } from "../drawing.tsx";
import { popAfter } from "../motion.ts";
import { DIAGRAM_PALETTE } from "../palette.ts";
import { LINE_PITCH, textWidth, wrapLabel } from "../texts.ts";
import type { PictureProps } from "../types.ts";
import { TIMELINE_ENDS, timelineLayout } from "./timeline.ts";
import { periodText, yearText } from "./years.ts";

const WIDTH = 250;
const AXIS = 16;
/** Where the words beside the axis start. */
const WORDS = 42;
const SIZE = 12;
const MOST_LINES = 4;
/** More would make a picture that is scrolled, not seen. */
const MOST_ENTRIES = 12;

interface Entry {
  year: number;
  /** The year as it is written; a period has none. */
  when: string;
  text: string;
  colour: string;
}

/** Time runs down the page: so the events have room beside it on the smallest phone. */
export function TimelinePicture({ params, accent }: PictureProps) {
  const [start, end] = [numberOf(params.start), numberOf(params.end)];
  if (Number.isNaN(start + end)) return null;
  const dated = (year: number) => yearText(year, params.era);
  const share = (year: number) => (year - start) / (end - start || 1);

  const texts = textList(params.events);
  const events = listOf(params.years).map((value, i): Entry => {
    const year = numberOf(value);
    return { year, when: dated(year), text: texts[i] ?? "", colour: accent };
  });
  const mark = numberOf(params.mark);
  const [from, to] = [numberOf(params.bandFrom), numberOf(params.bandTo)];
  const dates = periodText(from, to, params.era);
  const period = [textOf(params.bandLabel), dates].filter(Boolean).join(": ");
  const entries = [
    ...events,
    { year: mark, when: dated(mark), text: "", colour: DIAGRAM_PALETTE.mark },
    { year: (from + to) / 2, when: "", text: period, colour: accent },
  ]
    .filter(({ year }) => !Number.isNaN(year))
    .sort((a, b) => share(a.year) - share(b.year))
    .slice(0, MOST_ENTRIES);

  const column = Math.max(0, ...entries.map(({ when }) => textWidth(when, SIZE))) + 8;
  const labels = entries.map(({ when, text }) => {
    const x = when ? WORDS + column : WORDS;
    const longest = Math.floor((WIDTH - x) / textWidth("a", SIZE));
    const lines = Math.max(1, wrapLabel(text, longest, MOST_LINES).length);
    return { x, longest, height: lines * LINE_PITCH * SIZE + 9 };
  });
  const axis = timelineLayout(
    entries.map(({ year }, i) => ({ share: share(year), height: labels[i]!.height })),
  );
  const onAxis = (year: number) => axis.start + clamp(share(year), 0, 1) * (axis.end - axis.start);
  const band = [onAxis(from), onAxis(to)].sort((a, b) => a - b) as [number, number];
  const said = entries.map(({ when, text }) => [when, text].filter(Boolean).join(" "));
  return (
    <>
      <VisualTitle text={textOf(params.title)} />
      <DiagramFrame
        w={WIDTH}
        h={axis.end + TIMELINE_ENDS}
        label={`Timeline from ${dated(start)} to ${dated(end)}: ${said.join("; ")}`}
      >
        {!Number.isNaN(from + to) && (
          <rect
            x={AXIS - 11}
            y={band[0]}
            width={22}
            height={Math.max(2, band[1] - band[0])}
            rx={4}
            fill={alpha(accent, 0.18)}
            stroke={accent}
            strokeWidth={1.5}
          />
        )}
        <line
          x1={AXIS}
          y1={axis.start}
          x2={AXIS}
          y2={axis.end}
          stroke={DIAGRAM_PALETTE.stroke}
          strokeWidth={2.5}
        />
        {diagramText(2, axis.start - 12, dated(start), 11, COLORS.muted, "start")}
        {diagramText(2, axis.end + 12, dated(end), 11, COLORS.muted, "start")}
        {entries.map(({ when, text, colour }, i) => {
          const [dot, y] = [axis.dots[i]!, axis.texts[i]!];
          const { x, longest } = labels[i]!;
          return (
            <g key={i} {...popAfter(0.15 + 0.18 * i)}>
              <path
                d={`M${AXIS} ${dot} L${WORDS - 12} ${y} H${WORDS - 5}`}
                fill="none"
                stroke={COLORS.dim}
                strokeWidth={1.5}
              />
              {when && <circle cx={AXIS} cy={dot} r={5} fill={colour} />}
              {diagramText(WORDS, y, when, SIZE, colour, "start", 800)}
              <WrappedLabel
                x={x}
                y={y}
                text={text}
                colour={when ? undefined : colour}
                anchor="start"
                longest={longest}
                most={MOST_LINES}
              />
            </g>
          );
        })}
      </DiagramFrame>
    </>
  );
}
