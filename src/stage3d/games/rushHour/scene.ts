import { Fog, type Vector3 } from "three";
import { P } from "../../../../art/kit/palette.ts";
import { loadKitModel, loadSky } from "../../kit/kitModels.ts";
import { loadShelf } from "../../kit/models.ts";
import { Chase } from "../../kit/road/chase.ts";
import { DriveEffects } from "../../kit/road/driveEffects.ts";
import { SkidMarks } from "../../kit/road/skidMarks.ts";
import { Weather } from "../../kit/road/weather.ts";
import { RoadSigns } from "../../kit/roadSigns.ts";
import { SoftShadows } from "../../kit/softShadows.ts";
import type { StageHandle } from "../../kit/stage.ts";
import { WindLines } from "../../kit/windLines.ts";
import { ROUTE_PALETTES, type RoutePalette } from "./palettes.ts";
import type { News, Rush, SignRow } from "./rules/rush.ts";
import { Cars } from "./scene/cars.ts";
import { Gantry } from "./scene/gantry.ts";
import { layTown } from "./scene/town.ts";

const INKS = [P.coral, "#e8a020", P.teal, P.blue];
/** The camera stands behind a whole car, not a kart. */
const EYE = { back: 8.4, up: 3.5 };

const FEEL = {
  right: { shake: 0.2, slow: 0.85, hold: 0.05 },
  wrong: { shake: 0.9, slow: 0.5, hold: 0.2 },
  rail: { shake: 0.9, slow: 0.55, hold: 0.12 },
  crash: { shake: 1.1, slow: 0.5, hold: 0.2 },
  shove: { shake: 0.4, slow: 0.8, hold: 0.06 },
};

function light({ scene, camera, sun, groundMesh }: StageHandle, palette: RoutePalette): void {
  groundMesh.visible = false;
  scene.fog = new Fog(palette.haze, palette.hazeFrom, palette.hazeTo);
  sun.color.set(palette.sun[0]);
  sun.intensity = palette.sun[1];
  // What is lost in the haze is not drawn.
  camera.far = palette.hazeTo + 60;
}

/** Puts everything where a drive says it is. */
export async function buildScene(stage: StageHandle, rush: Rush, car: string) {
  const { scene, camera } = stage;
  const { road, route, traffic } = rush;
  const palette = ROUTE_PALETTES[route.biome];
  const path = road.onwards();
  const models = [car, ...traffic.map(({ name }) => name)];
  const [part, bodies] = await Promise.all([
    loadShelf("race/roadside", "town/houses", "race/places", "race/things"),
    Promise.all(models.map((name) => loadKitModel(`cars/${name}`))),
    loadSky(stage, palette.sky, { lights: !palette.isNight, timeout: 4000 }),
  ]);
  light(stage, palette);
  const shadows = new SoftShadows(traffic.length + 1);
  const cars = new Cars(path, rush, shadows, bodies, part("parcel"));
  const effects = new DriveEffects(path, palette.isNight ? "#8d86c8" : P.white);
  const marks = new SkidMarks(path);
  const wind = new WindLines();
  const weather = palette.falls ? new Weather(palette.falls) : null;
  const gantry = new Gantry(path, road.laneD, palette.lines);
  const signs = new RoadSigns({
    inks: INKS,
    question: { wide: road.lanes * 3.6, high: 2.6, y: 8.6 },
    answers: { wide: 3.4, high: 2.2, y: 5.9 },
    ahead: 32,
  });
  const chase = new Chase(stage, path, EYE);
  scene.add(...layTown(rush, path, part), gantry.group, cars.fleet.group, cars.parcel);
  scene.add(shadows.mesh, marks.mesh, ...effects.meshes, wind.mesh, signs.group);
  if (weather) scene.add(weather.mesh);
  let asked: SignRow | null = null;

  function placeSigns(seconds: number) {
    const { next, end, time, s } = rush;
    gantry.update(next);
    signs.group.visible = false;
    if (!next || end || time < 0) return;
    const values = next.signs.map(({ value }) => value);
    if (next !== asked) signs.ask(next.question.prompt, values);
    asked = next;
    const lanes = next.signs.map(({ lane }) => road.laneD(lane));
    const at = (far: number, across: number, into: Vector3) => path.at(s + far, across, into);
    signs.update({ left: next.s - s, lanes, at }, camera, seconds);
  }

  return {
    fx: chase.fx,
    question: signs.question,
    tell(news: News) {
      const { fx } = chase;
      if (news.kind === "lane") {
        fx.hit(news.ok ? FEEL.right : FEEL.wrong);
        if (news.ok) effects.cheer(rush);
        else effects.puff(rush, P.plum);
      } else if (news.kind === "rail" || news.kind === "crash" || news.kind === "shove") {
        fx.hit(FEEL[news.kind]);
        effects.crash(rush);
      } else if (news.kind === "end" && rush.end === "arrived") effects.cheer(rush);
    },
    arrange(real: number, isBraking: boolean) {
      const seconds = real * chase.fx.slow;
      const { s, d, speed, steer, boost, end, topSpeed } = rush;
      shadows.clear();
      cars.update(seconds);
      if (isBraking && speed > 20) marks.leave(rush, cars.pose.quaternion);
      const at = (along: number, across: number, into: Vector3) => path.at(along, across, into);
      wind.update(s, end ? 0 : boost, at, cars.lean);
      if (end === "arrived") effects.celebrate(rush);
      effects.update(rush, seconds);
      chase.update({ s, d, steer, boost, pace: speed / topSpeed, isOver: !!end }, seconds);
      weather?.update(camera.position, seconds);
      placeSigns(seconds);
    },
  };
}
