import type { RegionId } from "../src/core/region.ts";

/** Regions that spell otherwise than the content is written. */
const SPELLING = new Map<RegionId, (text: string) => string>();

/** Fields that name things to the app, not to the child. */
const NAMES = /^(id|type|kind|subject)$|Id$/;

/** The same content, every text of it in another spelling. */
export function respelled<T>(content: T, spell: (text: string) => string): T {
  const convert = (value: unknown): unknown => {
    if (typeof value === "string") return spell(value);
    if (Array.isArray(value)) return value.map(convert);
    if (typeof value !== "object" || value === null) return value;
    return Object.fromEntries(
      Object.entries(value).map(([name, field]) => {
        if (NAMES.test(name)) return [name, field];
        // What is said about an option is kept under the option's own text.
        if (name === "feedback" && field) {
          const entries = Object.entries(field).map(([option, says]) => [
            spell(option),
            convert(says),
          ]);
          return [name, Object.fromEntries(entries)];
        }
        return [name, convert(field)];
      }),
    );
  };
  return convert(content) as T;
}

/** Content as the children of a region read it: all that goes out to them passes here. */
export function inWordsOf<T>(region: RegionId, content: T): T {
  const spell = SPELLING.get(region);
  return spell ? respelled(content, spell) : content;
}
