import { useEffect } from "react";
import { COLORS, GHOST_BUTTON } from "../../core/design/tokens.ts";
import type { KidRecord } from "../../core/session.ts";
import { startA11y } from "../a11y/profile.ts";
import type { Go } from "../navigation.ts";

interface AppHeaderProps {
  kid: KidRecord | null;
  onLogout: () => void;
  go: Go;
  screen: string;
}

export function AppHeader({ onLogout }: AppHeaderProps) {
  useEffect(startA11y, []);
  return (
    <header style={{ background: COLORS.surface, borderBottom: `1px solid ${COLORS.border}` }}>
      <div
        className="zq-header-inner"
        style={{ display: "flex", maxWidth: 920, margin: "0 auto", padding: "10px 20px" }}
      >
        <strong style={{ flex: 1, alignSelf: "center" }}>🎓 Glowbits Learning</strong>
        <button type="button" onClick={onLogout} style={GHOST_BUTTON}>
          Log out
        </button>
      </div>
    </header>
  );
}
