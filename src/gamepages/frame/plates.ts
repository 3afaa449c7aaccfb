import {
  CanvasTexture,
  Group,
  type PerspectiveCamera,
  Sprite,
  SpriteMaterial,
  SRGBColorSpace,
  Vector3,
} from "three";
import { FONT } from "../../stage3d/kit/lettering.ts";

export interface PlateStyle {
  ink: string;
  /** What it is painted on; without it the letters stand by themselves, with a rim. */
  ground?: string;
  rim?: string;
  /** From 0, square, to 1. */
  round?: number;
}

const WIDE = 512;
const HIGH = 128;
/** The least height on a screen, as a share of its shorter side: 22 points on a small phone. */
const LEAST = 0.072;

/** What is written on rings, crates and creatures: large enough to be read from wherever the child is. */
export class Plates {
  readonly group = new Group();
  readonly sprites: Sprite[];
  private readonly right = new Vector3();
  private readonly seen = new Vector3();
  private readonly written: string[];
  private readonly wide: number[];

  constructor(
    count: number,
    private readonly style: PlateStyle,
  ) {
    this.sprites = Array.from({ length: count }, () => {
      const canvas = Object.assign(document.createElement("canvas"), { width: WIDE, height: HIGH });
      const map = new CanvasTexture(canvas);
      map.colorSpace = SRGBColorSpace;
      const paint = { map, transparent: true, fog: false, toneMapped: false, depthTest: false };
      const sprite = new Sprite(new SpriteMaterial(paint));
      sprite.renderOrder = 5;
      sprite.visible = false;
      return sprite;
    });
    this.written = this.sprites.map(() => "");
    this.wide = this.sprites.map(() => 1);
    this.group.add(...this.sprites);
  }

  write(i: number, text: string, style = this.style): void {
    const sprite = this.sprites[i];
    if (!sprite || this.written[i] === text) return;
    this.written[i] = text;
    const map = sprite.material.map as CanvasTexture<HTMLCanvasElement>;
    const pen = map.image.getContext("2d")!;
    const { ink, ground, rim = ink, round = 0.5 } = style;
    pen.clearRect(0, 0, WIDE, HIGH);
    const widthAt = (size: number) => {
      pen.font = `600 ${size}px ${FONT}`;
      return pen.measureText(text).width;
    };
    const size = Math.min(88, (88 * (WIDE - 70)) / Math.max(1, widthAt(88)));
    const plate = Math.max(HIGH, widthAt(size) + 56);
    pen.textAlign = "center";
    pen.textBaseline = "middle";
    if (ground) {
      pen.beginPath();
      pen.roundRect((WIDE - plate) / 2 + 6, 6, plate - 12, HIGH - 12, (round * HIGH) / 2);
      pen.fillStyle = ground;
      pen.fill();
      pen.lineWidth = 7;
      pen.strokeStyle = rim;
      pen.stroke();
    } else {
      pen.lineJoin = "round";
      pen.lineWidth = 20;
      pen.strokeStyle = rim;
      pen.strokeText(text, WIDE / 2, HIGH / 2 + 5);
    }
    pen.fillStyle = ink;
    pen.fillText(text, WIDE / 2, HIGH / 2 + 5);
    map.needsUpdate = true;
    this.wide[i] = plate / HIGH;
  }

  /**
   * Hangs one somewhere, as high as this, and larger where that would be too small to read; but never
   * wider than the room that its neighbours leave.
   */
  put(i: number, at: Vector3, high: number, camera: PerspectiveCamera, room = 99): void {
    const sprite = this.sprites[i];
    if (!sprite) return;
    const away = at.distanceTo(camera.position);
    const view = 2 * away * Math.tan((camera.fov * Math.PI) / 360);
    const wanted = Math.max(high, LEAST * view * Math.min(1, camera.aspect));
    const size = Math.min(wanted, room / this.wide[i]!);
    sprite.position.copy(at);
    this.pullIn(sprite, (size * this.wide[i]!) / 2, camera);
    sprite.scale.set((size * WIDE) / HIGH, size, 1);
    sprite.visible = true;
  }

  /** Half an answer at the picture's edge would be another one. */
  private pullIn({ position }: Sprite, half: number, camera: PerspectiveCamera) {
    this.right.setFromMatrixColumn(camera.matrixWorld, 0);
    this.seen.copy(position).applyMatrix4(camera.matrixWorldInverse);
    const { x, z } = this.seen;
    const edge = -z * Math.tan((camera.fov * Math.PI) / 360) * camera.aspect;
    const over = Math.abs(x) + half - edge;
    // What is out of sight stays there.
    if (over > 0 && over < 2 * half) position.addScaledVector(this.right, -Math.sign(x) * over);
  }

  hide(from = 0): void {
    for (const sprite of this.sprites.slice(from)) sprite.visible = false;
  }
}
