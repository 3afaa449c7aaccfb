import {
  InstancedMesh,
  Mesh,
  MeshPhysicalMaterial,
  type MeshStandardMaterial,
  type Scene,
  SkinnedMesh,
  Texture,
} from "three";
import { rounded } from "../../core/numbers.ts";

/** What a scene gives the graphics card to do and to keep. */
export interface GpuLoad {
  skin: { meshes: number; skeletons: number; bones: number; tris: number };
  texMB: { total: number; count: number; top: [megabytes: number, what: string][] };
  physical: { physical: number; transmissive: number };
  objs: {
    meshes: number;
    instanced: number;
    instances: number;
    skinned: number;
    props: number;
    top: [name: string, count: number][];
  };
}

const SLOTS = [
  ...(["map", "normalMap", "roughnessMap", "metalnessMap"] as const),
  ...(["aoMap", "emissiveMap", "alphaMap"] as const),
];
/** The smaller pictures that are made of it come along. */
const WITH_SMALLER = 1.33;
const MEGABYTE = 2 ** 20;

const trianglesOf = ({ geometry }: Mesh) =>
  Math.round((geometry.index?.count ?? geometry.attributes.position!.count) / 3);

const sum = (values: number[]) => values.reduce((all, value) => all + value, 0);

export function weigh(scene: Scene, props: number): GpuLoad {
  const [all, shown]: [Mesh[], Mesh[]] = [[], []];
  scene.traverse((thing) => thing instanceof Mesh && all.push(thing));
  scene.traverseVisible((thing) => thing instanceof Mesh && shown.push(thing));
  const skinned = shown.filter((mesh) => mesh instanceof SkinnedMesh);
  const instanced = shown.filter((mesh) => mesh instanceof InstancedMesh);
  const plain = shown.filter(
    (mesh) => !skinned.includes(mesh as SkinnedMesh) && !instanced.includes(mesh as InstancedMesh),
  );
  const skeletons = [...new Set(skinned.map(({ skeleton }) => skeleton))];
  const rich = [...new Set(shown.flatMap(({ material }) => material))].filter(
    (material) => material instanceof MeshPhysicalMaterial,
  );
  return {
    skin: {
      meshes: skinned.length,
      skeletons: skeletons.length,
      bones: sum(skeletons.map(({ bones }) => bones.length)),
      tris: sum(skinned.map(trianglesOf)),
    },
    texMB: weighTextures(all),
    physical: {
      physical: rich.length,
      transmissive: rich.filter(({ transmission }) => transmission > 0).length,
    },
    objs: {
      meshes: plain.length,
      instanced: instanced.length,
      skinned: skinned.length,
      props,
      instances: sum(instanced.map(({ count }) => count)),
      top: mostOf(plain.map((mesh) => mesh.name || mesh.parent?.name || mesh.geometry.type)),
    },
  };
}

function weighTextures(meshes: Mesh[]): GpuLoad["texMB"] {
  const found = new Map<Texture, string>();
  for (const mesh of meshes)
    for (const material of [mesh.material].flat())
      for (const slot of SLOTS) {
        const texture: unknown = (material as Partial<MeshStandardMaterial>)[slot];
        if (!(texture instanceof Texture) || found.has(texture)) continue;
        found.set(texture, `${mesh.name || mesh.type}/${material.name || slot}`);
      }
  const weights = [...found].map(([{ image }, name]): [bytes: number, what: string] => {
    const { width = 0, height = 0 } = (image ?? {}) as { width?: number; height?: number };
    return [width * height * 4 * WITH_SMALLER, `${name}:${width}x${height}`];
  });
  return {
    total: Math.round(sum(weights.map(([bytes]) => bytes)) / MEGABYTE),
    count: found.size,
    top: weights
      .sort(([a], [b]) => b - a)
      .slice(0, 14)
      .map(([bytes, what]) => [rounded(bytes / MEGABYTE, 1), what]),
  };
}

function mostOf(names: string[]): [name: string, count: number][] {
  const counts = new Map<string, number>();
  for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1);
  return [...counts].sort(([, a], [, b]) => b - a).slice(0, 8);
}
