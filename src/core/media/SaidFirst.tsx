import { type CSSProperties, useEffect, useMemo } from "react";
import { IconButton } from "../design/Icon.tsx";
import { audioFirstOn, isSaid, readOut } from "./audioFirst.ts";

interface SaidFirstProps {
  /** What is asked, then what can be answered. */
  texts: readonly (string | number)[];
  /** The next question may ask in the same words. */
  turn?: unknown;
  /** It is not in sight yet. */
  waits?: boolean;
  style?: CSSProperties;
}

/**
 * Reads a game's question aloud as it appears, and again at a press, for a child who cannot read yet. Others
 * see nothing of it.
 */
export function SaidFirst({ texts, turn, waits = false, style }: SaidFirstProps) {
  const isOn = useMemo(audioFirstOn, []);
  const said = texts.filter(isSaid).join("\n");
  useEffect(() => (isOn && said && !waits ? readOut(said) : undefined), [said, turn, waits]);
  if (!isOn || !said) return null;
  return (
    <IconButton
      name="volume"
      size={44}
      label="Read the question aloud"
      onClick={() => readOut(said)}
      style={style}
    />
  );
}
