/** A long text, its paragraphs parted by blank lines. */
export function Paragraphs({ text = "" }: { text?: string }) {
  return text.split(/\n\s*\n/).map((paragraph, i) => (
    <p key={i} style={{ margin: "0 0 12px", lineHeight: 1.65 }}>
      {paragraph}
    </p>
  ));
}
