import { arcadeSfx } from "../../../core/media/arcadeSfx.ts";
import type { FinishRecord, WorldOptions } from "../../contract.ts";
import { castHero } from "../../kit/hero.ts";
import { makeHitFx } from "../../kit/hitFx.ts";
import { openWorld } from "../../kit/openWorld.ts";
import { leapTo, type News, newTrek, step } from "./rules.ts";
import { buildScene } from "./scene.ts";

interface ChasmEnd extends FinishRecord {
  won: boolean;
  right: number;
  asked: number;
  falls: number;
}

interface ChasmOptions extends WorldOptions<ChasmEnd> {
  hero?: string;
}

/** Leap as far as the stone that answers stands, before the ledge gives way. */
export function makeChasm3D(canvas: HTMLCanvasElement, options: ChasmOptions = {}) {
  const look = { sky: 0xf7a98a, ground: 0x8a4a4a, shadowMap: 0 };
  return openWorld(canvas, options, look, async ({ stage, input, level, ...world }) => {
    const trek = newTrek({ level, ask: world.ask });
    const hero = await castHero(options.hero, "frog", 2.7);
    const scene = await buildScene(stage, trek, hero);
    const fx = makeHitFx();

    function tell(news: News) {
      scene.tell(news);
      const { right, asked, falls, end } = trek;
      if (news.kind === "leap") arcadeSfx.boing();
      if (news.kind === "fall") {
        arcadeSfx.miss();
        fx.hit({ shake: 1.4, slow: 0.5, hold: 0.15 });
      }
      if (news.kind === "answer") {
        if (news.ok) {
          arcadeSfx.hit(right);
          fx.hit({ shake: 0.5, slow: 1, hold: 0 });
        }
        world.answered(news.ok, news.question);
      }
      if (news.kind !== "end") return;
      if (end === "won") arcadeSfx.fanfare();
      world.finish({ won: end === "won", right, asked, falls });
    }

    return {
      step(dt) {
        fx.step(dt);
        const isHeld = input.pressed("action") || input.pressed("jump");
        step(trek, { side: input.x, isHeld }, world.slowly(dt, isHeld) * fx.slow);
        for (const news of trek.news.splice(0)) tell(news);
      },
      arrange: (seconds) => scene.arrange(seconds, fx),
      status() {
        const { span, of, right, asked, falls, charge, crumble, ledge, stones, end } = trek;
        return {
          game: "chasm",
          span,
          of,
          right,
          asked,
          falls,
          charge: Math.round(100 * charge) / 100,
          crumble: Math.round(10 * crumble) / 10,
          leaping: !!trek.leap || trek.falling > 0,
          prompt: end ? undefined : trek.question.prompt,
          n: trek.question.n,
          options: end ? undefined : stones.map(({ value }) => value),
          stem: scene.board.ndc(stage.camera),
          stones: stones.map(({ value, ok, x }) => ({ v: value, ok, at: Math.round(x - ledge.x) })),
        };
      },
      hooks: {
        debugLeapTo(target: boolean | string | number) {
          const stone = trek.stones.find(({ ok, value }) =>
            typeof target === "boolean" ? ok === target : value === String(target),
          );
          if (!stone || trek.leap || trek.falling || trek.end) return false;
          input.state.action = false;
          trek.z = stone.z;
          leapTo(trek, stone.x);
          return true;
        },
        debugCharge(charge: number) {
          trek.charge = charge;
          input.state.action = true;
        },
      },
      dispose: () => scene.board.dispose(),
    };
  });
}
