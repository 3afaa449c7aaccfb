import { Color, Fog, Matrix4, Quaternion, Vector3 } from "three";
import { P } from "../../../../art/kit/palette.ts";
import { loadKitModel, loadSky } from "../../kit/kitModels.ts";
import { loadShelf } from "../../kit/models.ts";
import { Chase } from "../../kit/road/chase.ts";
import { DriveEffects } from "../../kit/road/driveEffects.ts";
import { Fleet } from "../../kit/road/fleet.ts";
import { glowOf, poolsOf } from "../../kit/road/glow.ts";
import { RoadPose } from "../../kit/road/roadPose.ts";
import { SkidMarks } from "../../kit/road/skidMarks.ts";
import { Weather } from "../../kit/road/weather.ts";
import { RoadSigns } from "../../kit/roadSigns.ts";
import { SoftShadows } from "../../kit/softShadows.ts";
import type { StageHandle } from "../../kit/stage.ts";
import { mergeStill } from "../../kit/toys.ts";
import { WindLines } from "../../kit/windLines.ts";
import { ROUTE_PALETTES } from "./palettes.ts";
import type { News, Rush, SignRow } from "./rules/rush.ts";
import { Gantry } from "./scene/gantry.ts";
import { landOf, layLand, layRoad } from "./scene/land.ts";
import { buildRoadside } from "./scene/roadside.ts";

const INKS = [P.coral, "#e8a020", P.teal, P.blue];
/** The camera stands behind a whole car, not a kart. */
const EYE = { back: 8.4, up: 3.5 };
/** Cars that are further away are a few pixels. */
const SIGHT = 230;

const FEEL = {
  right: { shake: 0.2, slow: 0.85, hold: 0.05 },
  wrong: { shake: 0.9, slow: 0.5, hold: 0.2 },
  rail: { shake: 0.9, slow: 0.55, hold: 0.12 },
  crash: { shake: 1.1, slow: 0.5, hold: 0.2 },
  shove: { shake: 0.4, slow: 0.8, hold: 0.06 },
};

/** Puts everything where a drive says it is. */
export async function buildScene(stage: StageHandle, rush: Rush, car: string) {
  const { scene, camera, sun } = stage;
  const { road, route, traffic } = rush;
  const palette = ROUTE_PALETTES[route.biome];
  const isNight = !!palette.isNight;
  const path = road.onwards();
  const cars = [car, ...traffic.map(({ name }) => name)];
  const [part, models] = await Promise.all([
    loadShelf("race/roadside", "town/houses", "race/places", "race/things"),
    Promise.all(cars.map((name) => loadKitModel(`cars/${name}`))),
    loadSky(stage, palette.sky, { lights: !isNight, timeout: 4000 }),
  ]);
  stage.groundMesh.visible = false;
  scene.fog = new Fog(palette.haze, palette.hazeFrom, palette.hazeTo);
  sun.color.set(palette.sun[0]);
  sun.intensity = palette.sun[1];
  // What is lost in the haze is not drawn.
  camera.far = palette.hazeTo + 60;

  const land = landOf(road, palette);
  const { meshes, lamps } = buildRoadside(path, land, route, palette, part);
  const fleet = new Fleet(models);
  const shadows = new SoftShadows(traffic.length + 1);
  const effects = new DriveEffects(path, isNight ? "#8d86c8" : P.white);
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
  const flag = mergeStill([{ model: part("finish"), dye: new Color(P.coral) }]);
  path.at(road.len - 2, 0, flag.position);
  flag.rotation.y = path.heading(road.len);
  const home = mergeStill([{ model: part("home"), dye: new Color(P.coral) }]);
  path.at(road.len + 12, road.W + 8, home.position);
  home.rotation.y = path.heading(road.len) + Math.PI / 2;
  scene.add(
    ...layLand(road, land, palette),
    ...layRoad(path, road.lanes, palette),
    ...meshes,
    flag,
    home,
    gantry.group,
    shadows.mesh,
    marks.mesh,
    fleet.group,
    ...effects.meshes,
    wind.mesh,
    ...(weather ? [weather.mesh] : []),
    ...(isNight ? lightLamps(lamps) : []),
    signs.group,
  );

  const parcel = mergeStill([{ model: part("parcel"), dye: new Color(P.red) }]);
  parcel.matrixAutoUpdate = false;
  scene.add(parcel);

  const pose = new RoadPose();
  const [place, patch, lean] = [new Matrix4(), new Matrix4(), new Quaternion()];
  const size = new Vector3(1, 1, 1);
  const onRoof = new Matrix4().makeTranslation(0, 1.66, -0.35);
  const up = new Vector3(0, 1, 0);
  let asked: SignRow | null = null;
  let turn = 0;
  let rolled = 0;

  function put(i: number, s: number, d: number, far: number, aside = 0, steer = 0) {
    pose.lie(path, s, d);
    lean.setFromAxisAngle(up, aside).premultiply(pose.quaternion);
    fleet.put(i, place.compose(pose.position, lean, size), far, steer);
    if (i === 0) parcel.matrix.copy(place).multiply(onRoof);
    const { len } = i ? traffic[i - 1]! : rush;
    shadows.castAt(pose.patch(1.3, 0.62 * len, patch));
  }

  function placeSigns(seconds: number) {
    const { next, end, time, s } = rush;
    gantry.update(next);
    signs.group.visible = false;
    if (!next || end || time < 0) return;
    if (next !== asked) {
      asked = next;
      signs.ask(
        next.question.prompt,
        next.signs.map(({ value }) => value),
      );
    }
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
      turn += (-0.22 * steer - turn) * Math.min(1, 9 * seconds);
      rolled += speed * seconds;
      put(0, s, d, rolled, turn, steer);
      if (isBraking && speed > 20) marks.leave(rush, pose.quaternion);
      wind.update(s, end ? 0 : boost, (along, across, into) => path.at(along, across, into), lean);
      traffic.forEach((each, i) => {
        const ahead = each.s - s;
        // Nobody may stand between the camera and the child's car.
        const isInView = ahead > (Math.abs(each.d - d) < 3.4 ? -3 : -5);
        if (!isInView || ahead > SIGHT) fleet.hide(i + 1);
        else put(i + 1, each.s, each.d, each.far);
      });
      if (end === "arrived") effects.celebrate(rush);
      effects.update(rush, seconds);
      chase.update({ s, d, steer, boost, pace: speed / topSpeed, isOver: !!end }, seconds);
      weather?.update(camera.position, seconds);
      placeSigns(seconds);
    },
  };
}

/** Light below the lamps, and the lamps themselves. */
function lightLamps(lamps: readonly Matrix4[]) {
  const bulbs = lamps.map((lamp) => {
    const at = new Vector3().setFromMatrixPosition(lamp);
    return { at: at.setY(7.2), colour: "#ffd890" };
  });
  return [poolsOf(lamps, 20), glowOf(bulbs, 4)];
}
