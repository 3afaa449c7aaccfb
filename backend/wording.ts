import type { RegionId } from "../src/core/region.ts";

/** Regions that spell otherwise than the content is written. */
const SPELLING = new Map<RegionId, (text: string) => string>();

/** Fields that name things to the app, not to the child. */
const NAMES = /^(id|type|kind|subject)$|Id$/;
/** The id of a part of a picture is an answer, so it goes along with the answers. */
const NO_NAMES = /^$/;

/** The same content, every text of it in another spelling. */
export function respelled<T>(content: T, spell: (text: string) => string): T {
  const convert = (value: unknown, names: RegExp): unknown => {
    if (typeof value === "string") return spell(value);
    if (Array.isArray(value)) return value.map((item) => convert(item, names));
    if (typeof value !== "object" || value === null) return value;
    return Object.fromEntries(
      Object.entries(value).map(([name, field]) => {
        if (names.test(name)) return [name, field];
        // What is said about an answer is kept under the answer's own text.
        if (name === "feedback" && field) {
          return [
            name,
            Object.fromEntries(
              Object.entries(field).map(([answer, says]) => [spell(answer), convert(says, names)]),
            ),
          ];
        }
        return [name, convert(field, name === "regions" ? NO_NAMES : names)];
      }),
    );
  };
  return convert(content, NAMES) as T;
}

/** Content as the children of a region read it: all that goes out to them passes here. */
export function inWordsOf<T>(region: RegionId, content: T): T {
  const spell = SPELLING.get(region);
  return spell ? respelled(content, spell) : content;
}
