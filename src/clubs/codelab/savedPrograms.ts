import { ownKey } from "../../core/ownKey.ts";
import { readJson, writeJson } from "../../core/storage.ts";

/** Program name → program text, kept on this device. */
type SavedPrograms = Record<string, string>;

const savesKey = () => ownKey("zq_codelab_saves");

export const LONGEST_NAME = 30;

export function loadSavedPrograms(): SavedPrograms {
  const stored = readJson<unknown>("local", savesKey());
  if (!stored || typeof stored !== "object" || Array.isArray(stored)) return {};
  return Object.fromEntries(
    Object.entries(stored).filter(
      (entry): entry is [string, string] => typeof entry[1] === "string",
    ),
  );
}

/** The name that a program is saved under. One that the child did not choose is always a new one. */
export function nameToSave(typed: string, saved: SavedPrograms): string {
  const name = [...typed.trim()].slice(0, LONGEST_NAME).join("");
  if (name) return name;
  let number = Object.keys(saved).length + 1;
  while (Object.hasOwn(saved, `program-${number}`)) number += 1;
  return `program-${number}`;
}

/** Gives false when the device did not keep the program; what it had before is still there. */
export function saveProgram(typed: string, code: string): boolean {
  const before = loadSavedPrograms();
  const after = { ...before, [nameToSave(typed, before)]: code };
  if (writeJson("local", savesKey(), after)) return true;
  // Otherwise the page alone remembers it, and the shelf shows what is gone tomorrow.
  writeJson("local", savesKey(), before);
  return false;
}
