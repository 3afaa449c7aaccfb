/** A piece of writing with fewer is not marked. */
export const FEWEST_WORDS = 10;

/** Words as a child counts them: what stands between blanks and line breaks. */
export function countWords(text: string): number {
  return text.match(/\S+/g)?.length ?? 0;
}
