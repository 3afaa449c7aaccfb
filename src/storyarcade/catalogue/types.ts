/** A designed story world: its texts, and what kind of world it is. */
export interface WorldEntry {
  /** Also the key of its runner and, behind "arcade3d-", of the child's level. */
  id: string;
  title: string;
  /** Stands on its card, unless its runner has a picture of it. */
  emblem?: string;
  story: string;
  /** A line of help with the keys, at the foot of its card. */
  controls: string;
  /** What in the world carries the answers. */
  answers: string;
  /** What pushes the child. */
  pressure: string;
  cast: string;
  /** Where it is. */
  world: string;
  /** Children see it: it can be played to its end. */
  built?: boolean;
  /** A page of its own, shown in a frame. */
  iframe?: true;
  /** A bench to try things on, without questions. */
  sim?: true;
  town?: true;
  /** Questions come from this subject alone. */
  subject?: string;
  /** Who or what is still to be made before it can be built. */
  castNeeded?: string;
}
