import { Fog } from "three";
import { loadSky } from "../../../kit/kitModels.ts";
import type { StageHandle } from "../../../kit/stage.ts";
import type { CircuitPalette } from "../palettes.ts";

/** Sky, sun and haze of a place. By night the sky does not light the toys. */
export function applyCircuitSky(stage: StageHandle, palette: CircuitPalette): Promise<unknown> {
  const { scene, sun, camera, groundMesh } = stage;
  groundMesh.visible = false;
  scene.fog = new Fog(palette.haze, palette.hazeFrom, palette.hazeTo);
  const [colour, strength] = palette.sun;
  sun.color.set(colour);
  sun.intensity = strength;
  camera.far = 1500;
  return loadSky(stage, palette.sky, { lights: !palette.isNight, timeout: 4000 });
}
