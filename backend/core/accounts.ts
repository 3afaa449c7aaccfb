import { randomBytes, scryptSync } from "node:crypto";
import type { RegionId } from "../../src/core/region.ts";
import { addGift } from "../rewards/gifts.ts";
import { DEMO_CHILDREN, DEMO_GIFT } from "./settings.ts";
import { type Child, giveOut, type Store } from "./store.ts";

export const hashPin = (pin: string, salt: string) => scryptSync(pin, salt, 32, { N: 1024 });

export function makeChild(
  details: Pick<Child, "id" | "kidId" | "name" | "yearGroup" | "family">,
  pin: string,
): Child {
  const salt = randomBytes(16).toString("hex");
  const child = { ...details, pin: { salt, hash: hashPin(pin, salt).toString("hex") }, data: {} };
  giveOut(child);
  return child;
}

const DEMO_FAMILY = "demo";

/** Makes sure that a region has its demo family, and a gift for them. Returns the new children. */
export function addDemoFamily(store: Store, region: RegionId): Child[] {
  const { children } = store.region(region);
  const family = Object.values(children);
  const missing = DEMO_CHILDREN.filter(({ kidId }) => !family.some((one) => one.kidId === kidId));
  const added = missing.map(({ pin, ...demo }) =>
    makeChild({ id: `kid-${demo.name.toLowerCase()}`, ...demo }, pin),
  );
  for (const child of [...family, ...added]) {
    // Older versions took all of a region's children for one family.
    if (child.family || !DEMO_CHILDREN.some(({ kidId }) => kidId === child.kidId)) continue;
    child.family = DEMO_FAMILY;
    giveOut(child);
  }
  for (const child of added) children[child.id] = child;
  const first = [...family, ...added].find(({ kidId }) => kidId === DEMO_CHILDREN[0]?.kidId)!;
  addGift(store, region, first, DEMO_GIFT.points, DEMO_GIFT.code);
  return added;
}
