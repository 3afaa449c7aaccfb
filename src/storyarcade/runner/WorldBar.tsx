import type { CSSProperties, MouseEvent, RefObject } from "react";
import { useMuted } from "../../core/media/sound.ts";
import { BAR, DARK, DARK_BUTTON, ONE_LINE } from "./look.ts";

interface WorldBarProps {
  title: string;
  /** What is asked about, and how hard it is. */
  about: string;
  /** Health, points and the like, as the world counts them. */
  pills: readonly string[];
  wayOut: RefObject<HTMLButtonElement | null>;
  onExit: () => void;
  turnSound: (muted: boolean) => void;
  onClick: (event: MouseEvent) => void;
}

/** What stands above a world: the way out, the sound, and how it goes. */
export function WorldBar(props: WorldBarProps) {
  const { title, about, pills, wayOut, onExit, turnSound, onClick } = props;
  const [muted] = useMuted();
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: only hands the focus back
    <header onClick={onClick} style={BAR}>
      <button ref={wayOut} type="button" onClick={onExit} style={DARK_BUTTON}>
        ← Exit
      </button>
      <button
        type="button"
        aria-pressed={muted}
        aria-label={muted ? "sound off — tap for sound" : "sound on — tap to mute"}
        onClick={() => turnSound(!muted)}
        style={DARK_BUTTON}
      >
        {muted ? "🔇" : "🔊"}
      </button>
      <div style={{ flex: "1 1 120px", minWidth: 0, lineHeight: 1.25 }}>
        <strong style={ONE_LINE}>{title}</strong>
        <span style={{ ...ONE_LINE, color: DARK.soft, fontSize: 13 }}>{about}</span>
      </div>
      {pills.length > 0 && (
        <div style={PILLS}>
          {pills.map((pill) => (
            <span key={pill}>{pill}</span>
          ))}
        </div>
      )}
    </header>
  );
}

const PILLS: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  justifyContent: "flex-end",
  gap: "2px 12px",
  marginLeft: "auto",
  fontSize: 15,
  fontWeight: 700,
  fontVariantNumeric: "tabular-nums",
};
