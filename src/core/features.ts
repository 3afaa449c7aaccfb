import { API_BASE } from "./api.ts";

/** Feature id → on or off. Activity, tile and game ids serve as feature ids. */
export type FeatureMap = Record<string, boolean>;

let features: FeatureMap = {};

/** Reads the feature switches; a failed read keeps the ones there were. Never fails. */
export async function loadFeatures(): Promise<FeatureMap> {
  try {
    const reply = await (await fetch(`${API_BASE}/config`)).json();
    features = reply?.features ?? {};
  } catch {
    // Every feature stays as it was: on, at the start.
  }
  return features;
}

export function featureOn(id: string): boolean {
  return !(Object.hasOwn(features, id) && features[id] === false);
}
