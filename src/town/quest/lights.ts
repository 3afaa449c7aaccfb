import {
  BufferAttribute,
  Color,
  CylinderGeometry,
  DoubleSide,
  InstancedMesh,
  MathUtils,
  MeshBasicMaterial,
  Object3D,
  RingGeometry,
  Vector3,
} from "three";
import type { TownContext } from "../context.ts";
import type { TownBuilding } from "../records.ts";

const HIGH = 70;
/** Three tasks, and one more place. */
const BESIDE = [-3.6, 0, 3.6, 0];

/** A beam that fades towards the sky. */
function beam() {
  const column = new CylinderGeometry(1.7, 1, HIGH, 12, 1, true).translate(0, HIGH / 2, 0);
  const { position } = column.attributes;
  const colours = new Float32Array(position!.count * 4).fill(1);
  for (let i = 0; i < position!.count; i++) colours[4 * i + 3] = position!.getY(i) > 1 ? 0.3 : 0.95;
  return column.setAttribute("color", new BufferAttribute(colours, 4));
}

/** Round the house, for who looks from above. */
const ring = () => new RingGeometry(9.5, 12, 32).rotateX(-Math.PI / 2).translate(0, 20, 0);

/** Lights over the houses where something is to do: seen over the roofs, and from above. */
export function lightUp(
  town: TownContext,
  places: () => readonly (TownBuilding | null)[],
  colours: readonly string[],
): void {
  const paint = { transparent: true, depthWrite: false, side: DoubleSide, fog: false };
  const beams = new InstancedMesh(
    beam(),
    new MeshBasicMaterial({ ...paint, vertexColors: true }),
    colours.length,
  );
  const rings = new InstancedMesh(ring(), new MeshBasicMaterial(paint), colours.length);
  for (const mesh of [beams, rings]) {
    colours.forEach((colour, i) => void mesh.setColorAt(i, new Color(colour)));
    mesh.frustumCulled = false;
    town.street.add(mesh);
    town.ends.push(() => mesh.dispose());
  }
  const at = new Object3D();
  const point = pointBeside(town, colours);
  town.frames.street.push(() => {
    rings.visible = town.above > 0.2;
    places().forEach((house, i) => {
      at.position.set(house?.x ?? 0, 0, house?.z ?? 0);
      at.scale.setScalar(house ? 1 : 0);
      at.updateMatrix();
      rings.setMatrixAt(i, at.matrix);
      // Two tasks in one house, two beams side by side.
      at.position.x += BESIDE[i]!;
      at.updateMatrix();
      beams.setMatrixAt(i, at.matrix);
    });
    for (const mesh of [beams, rings]) mesh.instanceMatrix.needsUpdate = true;
    point(places());
  });
}

/** A phone shows little of a street: at the picture's edge an arrow tells on which side the next light is. */
function pointBeside(town: TownContext, colours: readonly string[]) {
  const arrow = document.createElement("div");
  arrow.setAttribute("aria-hidden", "true");
  town.host.append(arrow);
  town.ends.push(() => arrow.remove());
  const [eye, to] = [new Vector3(), new Vector3()];
  town.frames.always.push(() => {
    if (town.isInside) arrow.hidden = true;
  });
  return (places: readonly (TownBuilding | null)[]) => {
    const next = places.findIndex(Boolean);
    const house = places[next];
    const { camera } = town;
    camera.getWorldDirection(eye);
    let isSeen = true;
    if (house && town.above < 0.1 && !town.interior.world) {
      to.set(house.x - camera.position.x, 0, house.z - camera.position.z).normalize();
      eye.setY(0).normalize();
      const half = Math.atan(Math.tan(MathUtils.degToRad(camera.fov / 2)) * camera.aspect);
      isSeen = eye.angleTo(to) < half;
    }
    arrow.hidden = isSeen;
    if (isSeen) return;
    const isLeft = eye.x * to.z - eye.z * to.x < 0;
    arrow.textContent = isLeft ? "◀" : "▶";
    arrow.style.cssText = `position: absolute; top: ${town.hasPad ? 22 : 50}%; ${isLeft ? "left" : "right"}: 6px; z-index: 1; width: 40px; font-size: 34px; line-height: 44px; text-align: center; color: ${colours[next]}; text-shadow: 0 0 3px #0f1a2b, 0 0 3px #0f1a2b, 0 2px 8px #0f1a2b; pointer-events: none`;
  };
}
