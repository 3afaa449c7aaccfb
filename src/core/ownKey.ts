import { readKid } from "./session.ts";
import { readText, writeText } from "./storage.ts";

/**
 * The key in local storage of something that belongs to the signed-in child. Children who share a
 * device have their own: the last one's lies under the plain key, and changes places with the next
 * one's.
 */
export function ownKey(key: string): string {
  const kid = readKid()?.id;
  const owner = readText("local", `${key}_kid`);
  if (kid && kid !== owner) {
    if (owner) {
      writeText("local", `${key}_of_${owner}`, readText("local", key));
      writeText("local", key, readText("local", `${key}_of_${kid}`));
      writeText("local", `${key}_of_${kid}`, null);
    }
    writeText("local", `${key}_kid`, kid);
  }
  return key;
}
