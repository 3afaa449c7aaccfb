import { arcadeSfx } from "../../../core/media/arcadeSfx.ts";
import type { FinishRecord, WorldOptions } from "../../contract.ts";
import { castHero } from "../../kit/hero.ts";
import { makeHitFx } from "../../kit/hitFx.ts";
import { openWorld } from "../../kit/openWorld.ts";
import { type News, newHarvest, step } from "./rules.ts";
import { buildScene } from "./scene.ts";

interface OrchardEnd extends FinishRecord {
  won: boolean;
  caught: number;
  hurt: number;
  missed: number;
}

interface OrchardOptions extends WorldOptions<OrchardEnd> {
  hero?: string;
}

/** Run with the basket under what carries the right answer: all else is stones. */
export function makeOrchard3D(canvas: HTMLCanvasElement, options: OrchardOptions = {}) {
  const look = { sky: 0xa9bccb, ground: 0x4f7a3a, shadowMap: 0 };
  return openWorld(canvas, options, look, async ({ stage, input, level, ...world }) => {
    const harvest = newHarvest({ level, ask: world.ask });
    const hero = await castHero(options.hero, "cow", 4.3);
    const scene = await buildScene(stage, harvest, hero);
    const fx = makeHitFx();

    function tell(news: News) {
      scene.tell(news);
      const { caught, hurt, missed, end } = harvest;
      if (news.kind === "caught") {
        const { ok, question } = news.thing;
        if (ok) {
          arcadeSfx.hit(caught);
          arcadeSfx.chime();
        } else {
          arcadeSfx.miss();
          fx.hit({ shake: 1.3, slow: 0.5, hold: 0.12 });
        }
        world.answered(ok, question);
        return;
      }
      if (end === "won") arcadeSfx.fanfare();
      world.finish({ won: end === "won", caught, hurt, missed });
    }

    return {
      step(dt) {
        fx.step(dt);
        step(harvest, input, dt * fx.slow);
        for (const news of harvest.news.splice(0)) tell(news);
      },
      arrange: (seconds) => scene.arrange(seconds, fx),
      status() {
        const { caught, target, hurt, lives, missed, things, question, values, end } = harvest;
        const whole = Math.round;
        return {
          game: "orchard",
          caught,
          target,
          hurt,
          lives,
          missed,
          falling: things.length,
          prompt: end ? undefined : question.prompt,
          n: question.n,
          options: end ? undefined : values,
          stem: scene.board.ndc(stage.camera),
          at: { x: whole(harvest.x), z: whole(harvest.z) },
          nearest: things
            .toSorted((a, b) => a.y - b.y)
            .slice(0, 3)
            .map(({ value, ok, x, y, z }) => ({
              v: value,
              ok,
              x: whole(x),
              y: whole(y),
              z: whole(z),
            })),
        };
      },
      hooks: {
        keepClear: stage.keepClear,
        debugChase(ok = true) {
          const [thing] = harvest.things.filter((each) => each.ok === ok).sort((a, b) => a.y - b.y);
          if (thing) Object.assign(harvest, { x: thing.x, z: thing.z });
          return !!thing;
        },
      },
      dispose: () => scene.board.dispose(),
    };
  });
}
