import { arcadeSfx } from "../../../core/media/arcadeSfx.ts";
import type { FinishRecord, WorldOptions } from "../../contract.ts";
import { castHero } from "../../kit/hero.ts";
import { makeHitFx } from "../../kit/hitFx.ts";
import { openWorld } from "../../kit/openWorld.ts";
import { sideSteps } from "../../kit/presses.ts";
import { hopOnto, type News, newCrossing, step } from "./rules.ts";
import { buildScene } from "./scene.ts";

interface StonesEnd extends FinishRecord {
  won: boolean;
  right: number;
  asked: number;
  wet: number;
  tide?: number;
}

interface StonesOptions extends WorldOptions<StonesEnd> {
  hero?: string;
}

/** Hop onto the stone that answers, before the tide is back. */
export function makeStones3D(canvas: HTMLCanvasElement, options: StonesOptions = {}) {
  const look = { sky: 0xffd9c0, ground: 0xe5bd8e, shadowMap: 0 };
  return openWorld(canvas, options, look, async ({ stage, input, level, ...world }) => {
    const crossing = newCrossing({ level, ask: world.ask });
    const hero = await castHero(options.hero, "glub", 2.7);
    const scene = await buildScene(stage, crossing, hero);
    const fx = makeHitFx();
    const side = sideSteps(input);

    function tell(news: News) {
      scene.tell(news);
      const { right, asked, wet, end, tide } = crossing;
      if (news.kind === "hop") arcadeSfx.boing();
      if (news.kind === "answer") {
        arcadeSfx.splash();
        if (news.ok) arcadeSfx.hit(right);
        else {
          arcadeSfx.miss();
          fx.hit({ shake: 1.1, slow: 0.55, hold: 0.12 });
        }
        world.answered(news.ok, news.question);
      }
      if (news.kind !== "end") return;
      const record = { won: end === "won", right, asked, wet };
      if (end === "won") {
        arcadeSfx.fanfare();
        world.finish({ ...record, tide: Math.round(10 * tide) / 10 });
      } else world.finish(end === "tide" ? { ...record, reason: "tide" } : record);
    }

    return {
      step(dt) {
        fx.step(dt);
        const isHop = input.tapped("up") || input.tapped("action");
        step(crossing, { side: side(), hop: isHop }, world.slowly(dt, isHop) * fx.slow);
        for (const news of crossing.news.splice(0)) tell(news);
      },
      arrange: (seconds) => scene.arrange(seconds, fx),
      status() {
        const { of, right, asked, wet, row, question, end } = crossing;
        return {
          game: "stones",
          step: crossing.step,
          of,
          right,
          asked,
          wet,
          hopping: !!crossing.hop,
          tide: Math.round(100 * crossing.tide) / 100,
          selected: crossing.chosen,
          prompt: end ? undefined : question.prompt,
          n: question.n,
          options: end ? undefined : row.map(({ value }) => value),
          stem: scene.board.ndc(stage.camera),
          stones: row.map(({ value, ok }) => ({ v: value, ok })),
        };
      },
      hooks: {
        keepClear: stage.keepClear,
        debugHop(ok = true) {
          const index = crossing.row.findIndex((stone) => stone.ok === ok);
          hopOnto(crossing, index);
          return index >= 0;
        },
        debugTide(tide: number) {
          crossing.tide = tide;
        },
      },
      dispose: () => scene.board.dispose(),
    };
  });
}
