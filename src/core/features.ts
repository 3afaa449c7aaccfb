import { API_BASE } from "./api.ts";
import { readJson, writeJson } from "./storage.ts";

/** Feature id → on or off. Activity, tile and game ids serve as feature ids. */
type FeatureMap = Record<string, boolean>;

interface AppConfig {
  features?: FeatureMap;
}

const FEATURES_KEY = "zq_features";

/** Until the switches arrive, and without a network, those of the last visit hold. */
let features: FeatureMap = readJson<FeatureMap>("local", FEATURES_KEY) ?? {};

/** Reads the feature switches; a failed read keeps the ones there were. Never fails. */
export async function loadFeatures(): Promise<FeatureMap> {
  try {
    const reply: AppConfig | null = await (await fetch(`${API_BASE}/config`)).json();
    features = reply?.features ?? {};
    writeJson("local", FEATURES_KEY, features);
  } catch {
    // Every feature stays as it was: on, at the start.
  }
  return features;
}

export function featureOn(id: string): boolean {
  return !(Object.hasOwn(features, id) && features[id] === false);
}
