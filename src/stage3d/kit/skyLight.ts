import { Color, type DataTexture, DataUtils, HemisphereLight } from "three";

/** So many rows of the picture are looked at: clouds are larger than what lies between. */
const ROWS = 32;

/**
 * The light of a sky picture, from above and from below. Dull toys show no more of a sky than that, and
 * preparing its reflections is the longest part of a cheap phone's start.
 */
export function skyLight({ image }: Pick<DataTexture, "image">): HemisphereLight {
  const { data, width, height } = image as { data: Uint16Array; width: number; height: number };
  const light = new HemisphereLight(0, 0);
  const colour = new Color();
  const step = Math.PI / ROWS;
  for (let row = 0; row < ROWS; row++) {
    const up = Math.PI / 2 - (row + 0.5) * step;
    for (let column = 0; column < 2 * ROWS; column++) {
      const x = Math.floor(((column + 0.5) * width) / (2 * ROWS));
      const pixel = 4 * (Math.floor(((row + 0.5) * height) / ROWS) * width + x);
      const [r, g, b] = [0, 1, 2].map((i) => DataUtils.fromHalfFloat(data[pixel + i]!));
      colour.setRGB(r!, g!, b!).multiplyScalar(step * step * Math.cos(up) * Math.abs(Math.sin(up)));
      (up > 0 ? light.color : light.groundColor).add(colour);
    }
  }
  return light;
}
