import { numberOf } from "../../../questions/interactions/payload.ts";
import type { Point } from "../../../questions/interactions/points.ts";
import { listOf, textOf } from "../../../questions/marking/fields.ts";
import { boxPoint } from "../../../questions/visuals/boxPoint.ts";
import { labelPlaces, pointsAlong } from "../../../questions/visuals/labelPlaces.ts";
import { textWidth } from "../../../questions/visuals/texts.ts";
import { directionTo, pointTowards } from "../../../questions/visuals/turns.ts";
import { html } from "../markup.ts";
import {
  arrowHead,
  box,
  dot,
  drawing,
  INK,
  line,
  polygon,
  TEXT_SIZE,
  titleLine,
  words,
} from "./ink.ts";
import type { PaperPicture } from "./types.ts";

const [WIDTH, HEIGHT] = [400, 300];
const LAND = { x: 30, y: 30, w: 340, h: 240 };
const MOST_PLACES = 30;

interface Place {
  name: string;
  at: Point;
}

export const map: PaperPicture = (params) => {
  // By their number, for routes name them so. A place without a position is left out.
  const places = new Map<number, Place>();
  for (const [i, name] of listOf(params.places).slice(0, MOST_PLACES).entries()) {
    const [x, y] = [params.xs, params.ys].map((list) => numberOf(listOf(list)[i])) as Point;
    const point = boxPoint(x, y, LAND);
    if (!Number.isNaN(x + y)) places.set(i, { name: textOf(name), at: [point.x, point.y] });
  }
  if (places.size === 0) return null;
  const ends = listOf(params.routes).map((place) => places.get(numberOf(place)));
  const routes = ends.flatMap((from, i): [Point, Point][] => {
    const to = ends[i + 1];
    return i % 2 === 0 && from && to && from !== to ? [[from.at, to.at]] : [];
  });
  const list = [...places];
  const names = labelPlaces(
    list.map(([, { name, at }]) => ({ at, size: { w: textWidth(name, TEXT_SIZE) + 4, h: 15 } })),
    {
      frame: { x: WIDTH / 2, y: HEIGHT / 2, w: WIDTH - 16, h: HEIGHT - 16 },
      gap: 8,
      busy: [
        ...routes.flatMap(([from, to]) => pointsAlong([from, to])),
        ...(params.compass
          ? pointsAlong([
              [378, 12],
              [378, 56],
            ])
          : []),
      ],
    },
  );
  const scale = textOf(params.scale);
  return html`${titleLine(textOf(params.title))}${drawing(
    {
      w: WIDTH,
      h: scale ? HEIGHT + 20 : HEIGHT,
      label: `Map: ${list.map(([, { name }]) => name).join(", ")}`,
    },
    box({ x: 1, y: 1, w: WIDTH - 2, h: HEIGHT - 2, width: 1 }),
    routes.flatMap(([from, to]) => {
      const tip = pointTowards(to, 8, directionTo(to, from));
      return [line([from, tip], { width: 1.8, dashed: true }), arrowHead(tip, from)];
    }),
    list.flatMap(([number, { name, at }], i) => {
      const picked = number === params.pick;
      return [
        dot(at, picked ? 7 : 4.5, picked ? INK : "#fff"),
        words(names[i]!, name, { weight: picked ? 800 : 700 }),
      ];
    }),
    params.compass
      ? [
          polygon(
            [
              [378, 10],
              [384, 34],
              [378, 29],
              [372, 34],
            ],
            INK,
          ),
          words([378, 44], "N", { weight: 800 }),
        ]
      : [],
    scale
      ? [
          line(
            [
              [2, HEIGHT + 6],
              [2, HEIGHT + 12],
              [62, HEIGHT + 12],
              [62, HEIGHT + 6],
            ],
            { width: 2 },
          ),
          words([70, HEIGHT + 10], scale, { anchor: "start", weight: 600 }),
        ]
      : [],
  )}`;
};
