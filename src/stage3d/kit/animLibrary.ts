import {
  AnimationClip,
  AnimationMixer,
  Bone,
  type AnimationClip as Clip,
  Matrix4,
  type Object3D,
  Quaternion,
  QuaternionKeyframeTrack,
  type Skeleton,
  SkinnedMesh,
  Vector3,
  VectorKeyframeTrack,
} from "three";
import type { Character, CharacterModel } from "./characters.ts";
import { keptOnce, loadModel } from "./models.ts";

const FINGERS = ["Index", "Middle", "Ring", "Pinky", "Thumb"];

/** What the shared moves call the bones of our people. */
const LIBRARY_BONE_MAP: Record<string, string> = {
  Hips: "pelvis",
  Abdomen: "spine_01",
  Torso: "spine_02",
  Chest: "spine_03",
  Neck: "neck_01",
  Head: "head",
  ...Object.fromEntries(
    ["L", "R"].flatMap((side) => {
      const end = `_${side.toLowerCase()}`;
      return [
        [`Shoulder${side}`, `clavicle${end}`],
        [`UpperArm${side}`, `upperarm${end}`],
        [`LowerArm${side}`, `lowerarm${end}`],
        [`Wrist${side}`, `hand${end}`],
        [`UpperLeg${side}`, `thigh${end}`],
        [`LowerLeg${side}`, `calf${end}`],
        [`Foot${side}`, `foot${end}`],
        [`PT${side}`, `ball${end}`],
        ...FINGERS.flatMap((finger) =>
          [1, 2, 3].map((joint) => [
            `${finger}${joint}${side}`,
            `${finger.toLowerCase()}_0${joint}${end}`,
          ]),
        ),
      ];
    }),
  ),
};

const SAMPLES_A_SECOND = 30;
/** A rig with fewer known bones is an animal's. */
const FEWEST = 8;
/** The clip's very end is its beginning again. */
const BEFORE_END = 0.00001;
/** Milliseconds at a time: baking must not hold up the picture. */
const SLICE = 12;

interface Place {
  q: Quaternion;
  p: Vector3;
}

interface RestBone extends Place {
  bone: Object3D;
}

export interface AnimLibrary extends CharacterModel {
  /** How each bone rests, by its name in lower case, taken before anything moved it. */
  rest: Map<string, RestBone>;
}

export function makeLibrary({ scene, animations }: CharacterModel): AnimLibrary {
  scene.updateMatrixWorld(true);
  const rest = new Map<string, RestBone>();
  scene.traverse((bone) => {
    if (!(bone instanceof Bone)) return;
    const [q, p] = [
      bone.getWorldQuaternion(new Quaternion()),
      bone.getWorldPosition(new Vector3()),
    ];
    rest.set(bone.name.toLowerCase(), { bone, q, p });
  });
  return { scene, animations, rest };
}

const loadAnimLibrary = keptOnce(async (path) => makeLibrary(await loadModel(path)));

interface RetargetMeta {
  pelvis: string;
  heightRatio: number;
  Rf: number[];
  mapped: number;
  offChain: string[];
  bones: number;
}

interface Retargeted {
  clips: Map<string, Clip>;
  __meta: RetargetMeta | null;
}

/** What is known of a character's bone before any clip is baked. */
interface Plan {
  bone: Bone;
  parent: Plan | null;
  /** The frame above a bone without a parent, as it was when the skin was bound. */
  rootParent: Place;
  src: RestBone | undefined;
  /** The bone that moves it by the library's own tree, where that is not its parent. */
  carrier: Plan | null;
  isPelvis: boolean;
  bind: Place;
  parentScale: number;
  bindLocal: Place;
  /** Where it is in the sample that is being baked. */
  now: Place;
  turns: number[];
  moves: number[];
}

const skinOf = (root: Object3D): SkinnedMesh | undefined => {
  let found: SkinnedMesh | undefined;
  root.traverse((object) => {
    if (!found && object instanceof SkinnedMesh) found = object;
  });
  return found;
};

const signatureOf = ({ bones, boneInverses }: Skeleton): string =>
  bones
    .map(({ name }, i) => `${name}:${boneInverses[i]!.elements.map((n) => n.toFixed(3)).join(",")}`)
    .join("|");

const invert = (q: Quaternion) => q.clone().invert();
const place = (): Place => ({ q: new Quaternion(), p: new Vector3() });

/** The way a body faces, from its hips and its head. */
function bodyFrame(left: Vector3, right: Vector3, pelvis: Vector3, head: Vector3): Quaternion {
  const y = head.clone().sub(pelvis).normalize();
  const z = left.clone().sub(right).normalize().cross(y).normalize();
  const x = y.clone().cross(z).normalize();
  return new Quaternion().setFromRotationMatrix(new Matrix4().makeBasis(x, y, z));
}

/** Which of the library's bones each bone of a character follows. */
function mapOf(bones: readonly Bone[]): Map<string, string> {
  const map = new Map(Object.entries(LIBRARY_BONE_MAP));
  const thigh = bones.find(({ name }) => name === "UpperLegL");
  const { parent } = thigh ?? {};
  if (parent instanceof Bone && parent.name !== "Hips") {
    map.delete("Hips");
    map.set(parent.name, "pelvis");
  }
  return map;
}

function planBones(root: Object3D, skeleton: Skeleton, { rest }: AnimLibrary): Plan[] {
  const bones: Bone[] = [];
  root.updateWorldMatrix(true, true);
  root.traverse((bone) => {
    if (bone instanceof Bone) bones.push(bone);
  });
  const map = mapOf(bones);
  const plans = new Map<Object3D, Plan>();
  const byLibraryName = new Map<string, Plan>();
  const binds = new Map<Object3D, Matrix4>();
  for (const bone of bones) {
    const index = skeleton.bones.indexOf(bone);
    const above = binds.get(bone.parent!);
    // What no skin is bound to rests where it stands below its parent.
    const matrix =
      index < 0
        ? (above?.clone() ?? new Matrix4()).multiply(bone.matrix)
        : skeleton.boneInverses[index]!.clone().invert();
    binds.set(bone, matrix);
    const [bind, scale] = [place(), new Vector3()];
    matrix.decompose(bind.p, bind.q, scale);
    const parent = plans.get(bone.parent!) ?? null;
    const parentScale = above ? new Vector3().setFromMatrixScale(above).x || 1 : 1;
    const rootQ = bind.q.clone().multiply(invert(bone.quaternion));
    const rootP = bone.position
      .clone()
      .multiplyScalar(scale.x || 1)
      .applyQuaternion(rootQ);
    const rootParent = { q: rootQ, p: bind.p.clone().sub(rootP) };
    const libraryName = map.get(bone.name);
    const src = libraryName === undefined ? undefined : rest.get(libraryName);
    const plan: Plan = {
      bone,
      parent,
      rootParent,
      src,
      bind,
      parentScale,
      carrier: null,
      isPelvis: libraryName === "pelvis",
      bindLocal: {
        q: invert(parent?.bind.q ?? rootQ).multiply(bind.q),
        p: above ? bind.p.clone().applyMatrix4(above.clone().invert()) : bone.position.clone(),
      },
      now: place(),
      turns: [],
      moves: [],
    };
    plans.set(bone, plan);
    if (src && libraryName) byLibraryName.set(libraryName, plan);
  }
  for (const plan of plans.values()) {
    let above = plan.src?.bone.parent ?? null;
    while (above && !byLibraryName.has(above.name.toLowerCase())) above = above.parent;
    const carrier = above && byLibraryName.get(above.name.toLowerCase());
    if (carrier && carrier !== plan && carrier !== plan.parent) plan.carrier = carrier;
  }
  return [...plans.values()];
}

/** How the library's body stands against the character's, and how much taller one is. */
function compare(plans: Plan[], { rest }: AnimLibrary): { turn: Quaternion; heightRatio: number } {
  const names = ["thigh_l", "thigh_r", "pelvis", "head"];
  const theirs = names.map((name) => rest.get(name)?.p);
  const bindOf = (name: string) => plans.find(({ src }) => src && src === rest.get(name))?.bind.p;
  const ours = names.map(bindOf);
  const same = { turn: new Quaternion(), heightRatio: 1 };
  if (![...theirs, ...ours].every(Boolean)) return same;
  const frame = (points: (Vector3 | undefined)[]) =>
    bodyFrame(...(points as [Vector3, Vector3, Vector3, Vector3]));
  const high = (head: Vector3, foot: Vector3) => head.distanceTo(foot);
  const library = high(theirs[3]!, rest.get("foot_l")?.p ?? theirs[2]!);
  const character = high(ours[3]!, bindOf("foot_l") ?? ours[2]!);
  const isKnown = library > 0.01 && character > 0.01;
  return {
    turn: frame(ours).multiply(invert(frame(theirs))),
    heightRatio: isKnown ? character / library : 1,
  };
}

type Comparison = ReturnType<typeof compare>;

/** Where a bone is in this sample, by where the library's has gone. */
function pose(plan: Plan, { turn, heightRatio }: Comparison): void {
  const { parent, rootParent, src, bind, bindLocal, parentScale, carrier, isPelvis, now } = plan;
  const above = parent?.now ?? rootParent;
  now.p.copy(bindLocal.p).multiplyScalar(parentScale).applyQuaternion(above.q).add(above.p);
  if (!src) {
    now.q.copy(above.q).multiply(bindLocal.q);
    return;
  }
  const change = src.bone.getWorldQuaternion(new Quaternion()).multiply(invert(src.q));
  now.q.copy(turn).multiply(change).multiply(invert(turn)).multiply(bind.q);
  if (isPelvis) {
    const gone = src.bone.getWorldPosition(new Vector3()).sub(src.p).multiplyScalar(heightRatio);
    now.p.copy(bind.p).add(gone.applyQuaternion(turn));
  } else if (carrier) {
    const by = carrier.now.q.clone().multiply(invert(carrier.bind.q));
    now.p.copy(bind.p).sub(carrier.bind.p).applyQuaternion(by).add(carrier.now.p);
  }
  const back = invert(above.q);
  plan.turns.push(...back.clone().multiply(now.q).toArray());
  if (isPelvis || carrier) {
    const moved = now.p.clone().sub(above.p).applyQuaternion(back).divideScalar(parentScale);
    plan.moves.push(...moved.toArray());
  }
}

function bake(clip: Clip, plans: Plan[], library: AnimLibrary, comparison: Comparison): Clip {
  const mixer = new AnimationMixer(library.scene);
  const action = mixer.clipAction(clip).play();
  const count = Math.max(2, Math.round(clip.duration * SAMPLES_A_SECOND) + 1);
  const times = Array.from({ length: count }, (_, i) => (i * clip.duration) / (count - 1));
  for (const plan of plans) [plan.turns, plan.moves] = [[], []];
  for (const time of times) {
    action.time = Math.max(0, Math.min(time, clip.duration - BEFORE_END));
    mixer.update(0);
    library.scene.updateMatrixWorld(true);
    for (const plan of plans) pose(plan, comparison);
  }
  action.stop();
  mixer.uncacheClip(clip);
  const tracks = plans.flatMap(({ bone: { name }, turns, moves }) => [
    ...(turns.length > 0 ? [new QuaternionKeyframeTrack(`${name}.quaternion`, times, turns)] : []),
    ...(moves.length > 0 ? [new VectorKeyframeTrack(`${name}.position`, times, moves)] : []),
  ]);
  return new AnimationClip(clip.name, clip.duration, tracks);
}

const rest = () => new Promise((done) => setTimeout(done));
const round = (value: number, digits: number) => Number(value.toFixed(digits));

async function retarget(
  root: Object3D,
  skeleton: Skeleton,
  library: AnimLibrary,
): Promise<Retargeted> {
  const clips = new Map<string, Clip>();
  const plans = planBones(root, skeleton, library);
  const mapped = plans.filter(({ src }) => src).length;
  if (mapped < FEWEST) return { clips, __meta: null };
  const comparison = compare(plans, library);
  let since = performance.now();
  for (const clip of library.animations) {
    try {
      clips.set(clip.name, bake(clip, plans, library, comparison));
    } catch (error) {
      console.warn("[anim-library] retarget failed", clip.name, error);
    }
    if (performance.now() - since < SLICE) continue;
    await rest();
    since = performance.now();
  }
  const __meta = {
    pelvis: plans.find(({ isPelvis }) => isPelvis)?.bone.name ?? "",
    heightRatio: round(comparison.heightRatio, 4),
    Rf: comparison.turn.toArray().map((part) => round(part, 3)),
    mapped,
    offChain: plans.filter(({ carrier }) => carrier).map(({ bone }) => bone.name),
    bones: plans.length,
  };
  return { clips, __meta };
}

const known = new Map<string, Promise<Retargeted>>();
/** One after another: all of them pose the same library. */
let last: Promise<unknown> = Promise.resolve();

/** The library's moves for a character's skeleton, baked once for all who share it. */
export function retargetClips(root: Object3D, library: AnimLibrary): Promise<Retargeted> {
  const skeleton = skinOf(root)?.skeleton;
  if (!skeleton || !skinOf(library.scene)) {
    return Promise.resolve({ clips: new Map(), __meta: null });
  }
  const signature = signatureOf(skeleton);
  const baking = known.get(signature) ?? last.then(() => retarget(root, skeleton, library));
  known.set(signature, baking);
  last = baking.catch(() => {});
  return baking;
}

/** Teaches somebody the shared moves; tells whether those could be had. */
export async function applyAnimLibrary(character: Character): Promise<boolean> {
  const library = await loadAnimLibrary("anim/ual1").catch(() => null);
  if (!library) return false;
  const { clips } = await retargetClips(character.root, library);
  for (const [name, clip] of clips) character.learn(name, clip);
  character.hasLibrary = true;
  character.refresh();
  return true;
}
