/** The ways of saying one thing, each a statement such as "sound slower/later": `findWay` reads them. */
export type Ways = string | readonly string[];

/** The ways as one term of a mark scheme. */
export const termOf = (ways: Ways): string => (typeof ways === "string" ? ways : ways.join(" | "));
