import {
  type Material,
  Mesh,
  type MeshLambertMaterial,
  MeshStandardMaterial,
  type Object3D,
} from "three";

export interface Surface {
  roughness?: number;
  metalness?: number;
}

/** Gives what was painted plainly the surface of a toy, so that it takes the stage's light. */
export function upgradeMaterials(scene: Object3D, { roughness = 0.8, metalness = 0.04 }: Surface) {
  const known = new Map<Material, Material>();
  const upgraded = (old: Material): Material => {
    const isPlain = "isMeshLambertMaterial" in old || "isMeshPhongMaterial" in old;
    if (!isPlain) return old;
    const { color, map, transparent, opacity, side, flatShading, depthWrite } =
      old as MeshLambertMaterial;
    const material =
      known.get(old) ??
      new MeshStandardMaterial({
        color,
        map,
        transparent,
        opacity,
        side,
        flatShading,
        depthWrite,
        vertexColors: old.vertexColors,
        roughness,
        metalness,
      });
    known.set(old, material);
    return material;
  };
  scene.traverse((mesh) => {
    if (!(mesh instanceof Mesh) || !mesh.material) return;
    mesh.material = Array.isArray(mesh.material)
      ? mesh.material.map(upgraded)
      : upgraded(mesh.material);
  });
}
