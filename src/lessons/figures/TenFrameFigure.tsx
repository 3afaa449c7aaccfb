import { TenFramePicture } from "../../questions/visuals/numbers/TenFramePicture.tsx";
import type { PictureProps } from "../../questions/visuals/types.ts";
import { numberOr } from "./figureNumbers.ts";
import { tenFrameCount } from "./validateFigure.ts";

export function TenFrameFigure({ params, accent }: PictureProps) {
  const [counters, add] = [numberOr(params.counters), numberOr(params.add)];
  return (
    <>
      <TenFramePicture params={params} accent={accent} />
      <div style={{ marginTop: 8, fontSize: 14, fontWeight: 750 }}>
        {add > 0
          ? `${counters} + ${add} = ${counters + add}`
          : `${counters} filled, ${tenFrameCount(params) * 10 - counters} empty`}
      </div>
    </>
  );
}
