import { childName } from "./session.ts";
import { readText, writeText } from "./storage.ts";

/**
 * The key in local storage of something that belongs to the signed-in child. Children who share a
 * device each have a key of their own, for good: on a full device nothing can be moved. The plain key
 * belongs to the child who was here first.
 */
export function ownKey(key: string): string {
  const kid = childName();
  if (!kid) return key;
  const own = `${key}_of_${kid}`;
  if (readText("local", own) !== null) return own;
  const ownerKey = `${key}_kid`;
  const owner = readText("local", ownerKey);
  if (owner) return owner === kid ? key : own;
  // What only this page remembers would give the plain key to somebody else tomorrow.
  if (writeText("local", ownerKey, kid)) return key;
  writeText("local", ownerKey, null);
  return own;
}
