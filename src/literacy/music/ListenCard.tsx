import type { ReactNode } from "react";
import { CARD, GHOST_BUTTON, INK, touchPrimaryButton } from "../../core/design/tokens.ts";
import { SAYS_ITSELF } from "../../core/media/audioFirst.ts";
import type { Level } from "./questions.ts";

interface ListenCardProps {
  prompt: string;
  level: Level;
  /** An answered question keeps its level. */
  isAnswered: boolean;
  onLevel: (level: Level) => void;
  button: string;
  onPlay: () => void;
}

/** What to listen for, how hard it is, and the sound once more. */
export function ListenCard(props: ListenCardProps): ReactNode {
  const { prompt, level, isAnswered, onLevel, button, onPlay } = props;
  return (
    <>
      <div style={{ display: "flex", alignItems: "center", gap: 12, marginBottom: 12 }}>
        <h2 style={{ flex: 1, margin: 0, fontSize: 17, lineHeight: 1.35 }}>{prompt}</h2>
        <button
          type="button"
          aria-disabled={isAnswered}
          onClick={() => {
            if (!isAnswered) onLevel(level === "easy" ? "full" : "easy");
          }}
          style={{
            ...GHOST_BUTTON,
            padding: "8px 12px",
            ...(isAnswered && { color: INK.muted, boxShadow: "none", cursor: "default" }),
          }}
        >
          {level === "easy" ? "Easier" : "Harder ✓"}
        </button>
      </div>
      <div style={{ ...CARD, textAlign: "center" }}>
        <button
          type="button"
          onClick={onPlay}
          {...SAYS_ITSELF}
          style={{ ...touchPrimaryButton(), width: "100%", minHeight: 64, fontSize: 18 }}
        >
          {button}
        </button>
        <p style={{ margin: "10px 0 0", fontSize: 14, color: INK.muted }}>Tap to hear it again</p>
      </div>
    </>
  );
}
