import {
  Color,
  Fog,
  Group,
  Mesh,
  MeshBasicMaterial,
  type MeshStandardMaterial,
  TorusGeometry,
} from "three";
import { P } from "../../../../core/design/toyPalette.ts";
import { lerp } from "../../../../core/numbers.ts";
import type { StageHandle } from "../../../kit/stage.ts";
import type { Harvest } from "../rules.ts";
import { Rain } from "./rain.ts";

const STORM = new Color("#a9bccb");
const CLEAR = new Color("#cfeeff");
const BOW = [P.coral, P.orange, P.straw, P.lime, P.sky, P.lilac];

/** A storm; when the basket is full the sky clears, and there is a rainbow. */
export class Weather {
  readonly group = new Group();
  private readonly rain = new Rain();
  private readonly fog = new Fog(STORM, 70, 260);
  private readonly arches = BOW.map(
    (color, i) =>
      new Mesh(
        new TorusGeometry(46 - 2.2 * i, 1.15, 5, 48, Math.PI),
        new MeshBasicMaterial({
          color,
          transparent: true,
          opacity: 0,
          fog: false,
          depthWrite: false,
        }),
      ),
  );
  private readonly bow = new Group();
  private time = 0;
  /** From 0 to 1. */
  private clear = 0;

  constructor(private readonly stage: StageHandle) {
    const { scene, sun, groundMesh } = stage;
    scene.fog = this.fog;
    sun.position.set(16, 34, 20);
    groundMesh.scale.setScalar(4);
    // The lawn lies on it: too near, the two would flicker.
    groundMesh.position.y = -0.3;
    (groundMesh.material as MeshStandardMaterial).color.set(P.moss);
    this.bow.add(...this.arches);
    this.bow.position.set(0, -6, -95);
    this.group.add(this.rain.mesh, this.bow);
  }

  update({ end, x }: Harvest, seconds: number): void {
    this.time += seconds;
    if (end === "won") this.clear = Math.min(1, this.clear + seconds / 2.2);
    const { clear, fog, bow } = this;
    const { sun, scene } = this.stage;
    this.rain.update(this.time, 1 - clear);
    fog.color.copy(STORM).lerp(CLEAR, clear);
    fog.far = lerp(260, 500, clear);
    sun.intensity = lerp(1.5, 2.9, clear);
    scene.backgroundIntensity = lerp(0.78, 1.15, clear);
    scene.environmentIntensity = lerp(0.85, 1.1, clear);
    bow.visible = clear > 0.05;
    bow.position.x = 0.7 * x;
    bow.scale.setScalar(0.6 + 0.4 * clear);
    for (const { material } of this.arches) material.opacity = 0.75 * clear;
  }
}
