interface EmojiProps {
  x: number;
  y: number;
  size: number;
  /** Most animals look to the left, and the hero goes to the right. */
  mirrored?: boolean;
  children: string;
}

/** An emoji in a picture. The games' own sprites follow the shape of their stage, which is not this one. */
export const Emoji = ({ x, y, size, mirrored = false, children }: EmojiProps) => (
  <text
    transform={`translate(${x} ${y})${mirrored ? " scale(-1 1)" : ""}`}
    fontSize={size}
    textAnchor="middle"
    dominantBaseline="central"
  >
    {children}
  </text>
);
