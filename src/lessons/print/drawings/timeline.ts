import { clamp } from "../../../core/numbers.ts";
import { numberOf, textList } from "../../../questions/interactions/payload.ts";
import type { Point } from "../../../questions/interactions/points.ts";
import { listOf, textOf } from "../../../questions/marking/fields.ts";
import { LINE_PITCH, textWidth, wrapLabel } from "../../../questions/visuals/texts.ts";
import { TIMELINE_ENDS, timelineLayout } from "../../../questions/visuals/time/timeline.ts";
import { periodText, yearText } from "../../../questions/visuals/time/years.ts";
import { html } from "../markup.ts";
import {
  box,
  dot,
  drawing,
  GREY,
  INK,
  line,
  polygon,
  SHADE,
  TEXT_SIZE,
  titleLine,
  words,
} from "./ink.ts";
import type { PaperPicture } from "./types.ts";

const WIDTH = 440;
const AXIS = 30;
/** Where the years beside the axis start. */
const YEARS = 58;
const MOST_ENTRIES = 30;

interface Entry {
  year: number;
  /** The year as it is written; a period has none. */
  when: string;
  text: string;
}

/** Time runs down the sheet, so every event has room for its words. */
export const timeline: PaperPicture = (params) => {
  const [start, end] = [numberOf(params.start), numberOf(params.end)];
  if (Number.isNaN(start + end)) return null;
  const dated = (year: number) => yearText(year, params.era);
  const share = (year: number) => (year - start) / (end - start || 1);
  const texts = textList(params.events);
  const events = listOf(params.years).map((value, i): Entry => {
    const year = numberOf(value);
    return { year, when: dated(year), text: texts[i] ?? "" };
  });
  const mark = numberOf(params.mark);
  const [from, to] = [numberOf(params.bandFrom), numberOf(params.bandTo)];
  const dates = periodText(from, to, params.era);
  const period = [textOf(params.bandLabel), dates].filter(Boolean).join(": ");
  const entries = [
    ...events,
    { year: mark, when: dated(mark), text: "" },
    { year: (from + to) / 2, when: "", text: period },
  ]
    .filter(({ year }) => !Number.isNaN(year))
    .sort((a, b) => share(a.year) - share(b.year))
    .slice(0, MOST_ENTRIES);
  const column = Math.max(0, ...entries.map(({ when }) => textWidth(when, TEXT_SIZE))) + 8;
  const labels = entries.map(({ when, text }) => {
    const x = when ? YEARS + column : YEARS;
    const longest = Math.floor((WIDTH - x) / textWidth("a", TEXT_SIZE));
    const lines = Math.max(1, wrapLabel(text, longest).length);
    return { x, longest, height: lines * LINE_PITCH * TEXT_SIZE + 9 };
  });
  const axis = timelineLayout(
    entries.map(({ year }, i) => ({ share: share(year), height: labels[i]!.height })),
  );
  const onAxis = (year: number) => axis.start + clamp(share(year), 0, 1) * (axis.end - axis.start);
  const band = [onAxis(from), onAxis(to)].sort((a, b) => a - b) as Point;
  const height = axis.end + TIMELINE_ENDS;
  return html`${titleLine(textOf(params.title))}${drawing(
    { w: WIDTH, h: height, label: `Timeline from ${dated(start)} to ${dated(end)}` },
    Number.isNaN(from + to)
      ? []
      : box({ x: AXIS - 11, y: band[0], w: 22, h: Math.max(2, band[1] - band[0]), fill: SHADE }),
    line(
      [
        [AXIS, axis.start],
        [AXIS, axis.end],
      ],
      { width: 2.5 },
    ),
    words([2, axis.start - 12], dated(start), { anchor: "start", weight: 600 }),
    words([2, axis.end + 12], dated(end), { anchor: "start", weight: 600 }),
    entries.flatMap(({ year, when, text }, i) => {
      const [at, y] = [axis.dots[i]!, axis.texts[i]!];
      const { x, longest } = labels[i]!;
      const lead = line(
        [
          [AXIS, at],
          [YEARS - 6, y],
        ],
        { width: 1, colour: GREY },
      );
      const isMark = year === mark && !text;
      const sign = isMark
        ? polygon(
            [
              [AXIS + 4, at],
              [AXIS + 16, at - 6],
              [AXIS + 16, at + 6],
            ],
            INK,
          )
        : dot([AXIS, at], 4);
      return [
        lead,
        ...(when ? [sign, words([YEARS, y], when, { anchor: "start", weight: 800 })] : []),
        words([x, y], text, { anchor: "start", weight: 600, longest }),
      ];
    }),
  )}`;
};
