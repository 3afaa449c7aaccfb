import type { ReactNode } from "react";
import { isRecord, listOf } from "../../core/fields.ts";
import { pointsOf } from "../../core/points.ts";
import { PlotFigure } from "../../questions/figures/PlotFigure.tsx";
import { PUZZLES } from "../../questions/interactions/puzzles/table.tsx";
import { RegionPicture } from "../../questions/interactions/RegionPicture.tsx";
import { regionsOf } from "../../questions/interactions/regions.ts";
import type { Payload } from "../../questions/types.ts";
import { inGrey } from "./drawings/inGrey.ts";
import { GREYS } from "./drawings/questionPictures.tsx";
import { html } from "./markup.ts";
import { letterOf } from "./printItems.ts";
import { boxes, type WorkArea } from "./wordAreas.ts";

type Draw = (payload: Payload) => WorkArea | null;

const PICK = "Write the letter of your answer.";

function area(picture: ReactNode, task: string): WorkArea | null {
  const drawn = inGrey(picture);
  return drawn && { drawn, task };
}

/** A puzzle told in pictures. Options that are words are listed below it, as with any question. */
function puzzle(type: string): Draw {
  const { Panel, figure } = PUZZLES.get(type) ?? {};
  return (payload) =>
    area(
      <>
        {Panel && <Panel payload={payload} colors={GREYS} />}
        {figure && (
          <div className="pp-shapes">
            {listOf(payload.options).map((option, i) => (
              <div key={i}>
                {figure(option, GREYS)}
                <b>{letterOf(i)}</b>
              </div>
            ))}
          </div>
        )}
      </>,
      figure ? PICK : "",
    );
}

const hotspot: Draw = ({ diagram, regions }) => {
  const ids = regionsOf(regions).map(({ id }) => id);
  return area(
    <RegionPicture diagram={diagram} regions={regions} markOf={() => "open"} colors={GREYS}>
      {({ id }) => (
        <div className="pp-region">
          <b>{letterOf(ids.indexOf(id))}</b>
        </div>
      )}
    </RegionPicture>,
    PICK,
  );
};

const graphicGapMatch: Draw = ({ diagram, regions, choices }) => {
  const picture = area(
    <RegionPicture diagram={diagram} regions={regions} markOf={() => "open"} colors={GREYS}>
      {() => <div className="pp-region pp-empty" />}
    </RegionPicture>,
    "Write the right words in the boxes.",
  );
  return picture && { ...picture, drawn: html`${boxes(choices)}${picture.drawn}` };
};

/** A grid to draw on. The points of a record are pairs, those of a figure have names. */
function grid(task: string): Draw {
  return (payload) => {
    const points = pointsOf(payload.points).map(([x, y]) => ({ x, y }));
    const fields = { ...payload, grid: isRecord(payload.grid) ? payload.grid : payload, points };
    return area(<PlotFigure params={fields} accent={GREYS.primary} />, task);
  };
}

/** The question types whose tools are pictures. */
export const PICTURE_AREAS = new Map<string, Draw>([
  ...[...PUZZLES.keys()].map((type) => [type, puzzle(type)] as const),
  ["hotspot", hotspot],
  ["graphic-gap-match", graphicGapMatch],
  ["point-plot", grid("Mark your answer on the grid.")],
  ["draw-line", grid("Draw your line on the grid with a ruler.")],
]);
