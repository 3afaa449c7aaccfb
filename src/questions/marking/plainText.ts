/**
 * Straight quotation marks and single blanks. Tablets turn typed marks into curly ones and children
 * press the space bar twice; neither may cost a mark.
 */
export function plainText(text: string): string {
  return text
    .replace(/[‘’]/g, "'")
    .replace(/[“”]/g, '"')
    .replace(/\s{2,}|[^\S ]/g, " ");
}
