import { createContext, type ReactNode, useContext } from "react";
import { UNSEEN } from "../../core/access/Unseen.tsx";
import { COLORS, GHOST_BUTTON, INK } from "../../core/design/tokens.ts";
import { SPACES, type SpaceFacts, type SpaceName } from "../../core/facts/spaces.ts";
import { useMuted } from "../../core/media/sound.ts";
import type { AppLine } from "./messages.ts";

/** Stands for the app where there is none. */
const NOBODY: AppLine = { level: 1, isHeard: false, report() {}, finish() {} };

interface Space extends SpaceFacts {
  name: SpaceName;
  line: AppLine;
}

const SpaceContext = createContext<Space>({ name: "pyturtle", ...SPACES.pyturtle, line: NOBODY });

/** The space that a view stands in: its colour, its name, and the line to the app. */
export const useSpace = () => useContext(SpaceContext);

interface SpaceShellProps {
  space: SpaceName;
  line?: AppLine;
  /** Whether the app shows the page below a bar that has its title. */
  isFramed?: boolean;
  children: ReactNode;
}

/** What all play spaces have round them. */
export function SpaceShell({ space, line = NOBODY, isFramed = false, children }: SpaceShellProps) {
  const facts: SpaceFacts = SPACES[space];
  const { title, emoji, keys } = facts;
  return (
    <SpaceContext.Provider value={{ name: space, ...facts, line }}>
      {/* The app's tabs lie over the lower edge of the page when it is opened from the shelf. */}
      <main style={{ ...PAGE, paddingBottom: isFramed && !line.isHeard ? 104 : 24 }}>
        <header style={{ display: "flex", alignItems: "center", gap: 12, marginBottom: 10 }}>
          <div style={{ flex: 1, minWidth: 0 }}>
            <h1 style={isFramed ? UNSEEN : { margin: 0, fontSize: 22, fontWeight: 800 }}>
              {emoji} {title}
            </h1>
            <p style={{ margin: 0, fontSize: 13.5, lineHeight: 1.4, color: INK.muted }}>
              {keys[0]?.toUpperCase()}
              {keys.slice(1)}
            </p>
          </div>
          {/* The app has a switch of its own above the worlds that it plays. */}
          {facts.hasSound && !line.isHeard && <SoundSwitch />}
        </header>
        {children}
      </main>
    </SpaceContext.Provider>
  );
}

function SoundSwitch() {
  const [isMuted, turn] = useMuted();
  return (
    <button
      type="button"
      aria-pressed={!isMuted}
      aria-label="Sound"
      onClick={turn}
      style={{ ...GHOST_BUTTON, width: 48, padding: 0, fontSize: 20 }}
    >
      {isMuted ? "🔇" : "🔊"}
    </button>
  );
}

const PAGE = {
  boxSizing: "border-box",
  maxWidth: 1180,
  margin: "0 auto",
  padding: "12px 12px 24px",
  color: COLORS.text,
} as const;
