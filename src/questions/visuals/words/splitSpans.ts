interface TextPiece {
  text: string;
  /** The span that the piece is; none for the text between spans. */
  span?: number;
}

/** A text in pieces: the spans found in it, each where it stands first, and what lies between. */
export function splitSpans(text: string, spans: string[]): TextPiece[] {
  const found = spans
    .map((words, span) => ({ words, span, start: words ? text.indexOf(words) : -1 }))
    .filter(({ start }) => start >= 0)
    .sort((a, b) => a.start - b.start);
  const pieces: TextPiece[] = [];
  let end = 0;
  for (const { words, span, start } of found) {
    if (start < end) continue;
    if (start > end) pieces.push({ text: text.slice(end, start) });
    pieces.push({ text: words, span });
    end = start + words.length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}
