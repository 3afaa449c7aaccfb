interface PassageQuestion {
  q: string;
  /** The right one first; a child sees them in another order. */
  options: string[];
}

export interface Passage {
  id: number;
  title: string;
  /** Paragraphs, with a blank line between them. */
  text: string;
  questions: PassageQuestion[];
}

/** Lines of a paragraph are joined, so that the content can be wrapped for whoever edits it. */
export function paragraphsOf(block: string): string {
  return block
    .trim()
    .split(/\n{2,}/)
    .map((paragraph) => paragraph.replaceAll("\n", " "))
    .join("\n\n");
}

/** "? question", then "+ the right option" and "- each wrong one". */
function questionOf(block: string): PassageQuestion {
  const [q = "", ...options] = block.trim().split("\n");
  return { q, options: options.map((option) => option.slice(2)) };
}

/** Passages as they are written: "# id Title", the text, and the questions about it. */
export function passagesOf(written: string): Passage[] {
  return written
    .split(/^# /m)
    .slice(1)
    .map((whole) => {
      const heading = whole.slice(0, whole.indexOf("\n"));
      const [id = "", ...title] = heading.split(" ");
      const [text = "", ...questions] = whole.slice(heading.length).split(/^\? /m);
      return {
        id: Number(id),
        title: title.join(" "),
        text: paragraphsOf(text),
        questions: questions.map(questionOf),
      };
    });
}
