import { arcadeSfx } from "../../../core/media/arcadeSfx.ts";
import { engineHum } from "../../../core/media/engineHum.ts";
import type { FinishRecord, WorldOptions } from "../../contract.ts";
import { openWorld } from "../../kit/openWorld.ts";
import { newPilot } from "../../kit/pilot.ts";
import { screenPoint } from "../../kit/signs.ts";
import { drumsAfter, type News, newRun, placeOf, type RoadOptions, step } from "./rules.ts";
import { lookOf } from "./scene/landscape.ts";
import { buildScene } from "./scene.ts";

/** Who is where. */
interface BoardEntry {
  name: string;
  x: number;
  me: boolean;
}

interface LastRoadEnd extends FinishRecord {
  reason: "arrived" | "out-of-fuel";
  dist: number;
  right: number;
  wrong: number;
  taken: number;
  place: number;
}

interface LastRoadOptions extends WorldOptions<LastRoadEnd>, RoadOptions {
  biome?: string;
  /** A dust storm, from 0 to 1. */
  dust?: number;
  night?: boolean;
  noRoad?: boolean;
}

const FULL_SPEED = 45;

/** A fuel truck on a long road: the right drum fills its tank. */
export function makeFuelRun3D(canvas: HTMLCanvasElement, options: LastRoadOptions = {}) {
  const look = lookOf(options);
  const setting = { sky: Number.parseInt(look.haze.slice(1), 16), shadowMap: 0, sight: 0.8 };
  return openWorld(canvas, options, setting, async ({ stage, input, level, ...world }) => {
    const run = newRun({ ...options, level, ask: world.ask });
    const scene = await buildScene(stage, run, look);
    const hum = engineHum();
    const pilot = newPilot(input);

    function tell(news: News) {
      scene.tell(news);
      if (news.kind === "wreck") arcadeSfx.boom();
      if (news.kind === "drum") {
        const { ok, q } = news.drum;
        if (ok) {
          arcadeSfx.hit(run.right);
          arcadeSfx.chime();
        } else arcadeSfx.miss();
        world.answered(ok, q);
      }
      if (news.kind === "end") {
        if (run.end === "arrived") arcadeSfx.fanfare();
        const { right, wrong, taken } = run;
        const dist = Math.round(run.x);
        world.finish({ reason: run.end!, dist, right, wrong, taken, place: placeOf(run) });
      }
    }

    return {
      step(dt) {
        step(
          run,
          { x: pilot.steer(run.z), up: input.drives(), down: input.state.down },
          world.slowly(dt),
        );
        for (const news of run.news.splice(0)) tell(news);
      },
      arrange(seconds) {
        scene.arrange(seconds);
        hum.run(run.speed / FULL_SPEED);
      },
      status() {
        const { next, rivals, right, wrong, taken, stolen, clipped } = run;
        const dist = Math.round(run.x);
        const board: BoardEntry[] = [
          { name: "YOU", x: dist, me: true },
          ...rivals.map(({ name, x }) => ({ name, x: Math.round(x), me: false })),
        ];
        return {
          fuel: Math.round(run.fuel),
          dist,
          speed: Math.round(run.speed),
          right,
          wrong,
          taken,
          stolen,
          clipped,
          prompt: next?.question.prompt,
          n: next?.question.n,
          options: next?.drums.map(({ value }) => value),
          stem: screenPoint(scene.question, stage.camera),
          finish: run.goal,
          place: placeOf(run),
          rivals: rivals.length,
          board: board.sort((a, b) => b.x - a.x),
        };
      },
      hooks: {
        ...pilot.hooks,
        drumsAhead: () =>
          drumsAfter(run, run.x).map(({ value, ok, z, x }) => {
            return { value, ok, z, ahead: Math.round(x - run.x) };
          }),
      },
      dispose: hum.stop,
    };
  });
}
