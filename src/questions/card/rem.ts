/** The size of words, given for the usual setting: it grows with the child's "big text". */
export function rem(pixels: number): string {
  return `${pixels / 16}rem`;
}
