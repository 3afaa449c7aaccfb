import { useEffect, useSyncExternalStore } from "react";
import { COLORS, HAIRLINE_STRONG, INK, RADII } from "../../core/design/tokens.ts";
import {
  type A11yProfile,
  changeA11y,
  currentProfile,
  startA11y,
  watchProfile,
} from "../a11y/profile.ts";
import { OVERLAY_COLOURS } from "../a11y/stylesheet.ts";
import { SheetControl } from "./SheetControl.tsx";

const SWITCHES: [field: keyof A11yProfile, label: string][] = [
  ["lexend", "Clear reading font (Lexend)"],
  ["dys", "Easy-read (dyslexia) font"],
  ["big", "Bigger text"],
  ["contrast", "High contrast"],
  ["motion", "Reduce motion"],
  ["focus", "Focus mode (calm, fewer distractions)"],
  ["ruler", "Reading ruler (line guide)"],
];

const SWATCHES = [["", "#ffffff"], ...Object.entries(OVERLAY_COLOURS)] as [string, string][];

export function AccessibilityPanel() {
  const profile = useSyncExternalStore(watchProfile, currentProfile);
  useEffect(startA11y, []);

  return (
    <SheetControl
      label="Accessibility settings"
      title="Accessibility"
      face={<span aria-hidden="true">♿</span>}
    >
      <strong>Reading & access help</strong>
      {SWITCHES.map(([field, label]) => (
        <label key={field} style={ROW}>
          <input
            type="checkbox"
            checked={profile[field] === true}
            onChange={(event) => changeA11y({ [field]: event.currentTarget.checked })}
            style={{ width: 22, height: 22, flexShrink: 0, margin: 0 }}
          />
          {label}
        </label>
      ))}
      <fieldset style={{ margin: "10px 0", padding: 0, border: "none" }}>
        <legend style={{ padding: 0, fontSize: 14 }}>Colour overlay (visual stress)</legend>
        <div style={{ display: "flex", gap: 8, marginTop: 8 }}>
          {SWATCHES.map(([overlay, colour]) => {
            const chosen = (profile.overlay || "") === overlay;
            return (
              <button
                key={overlay}
                type="button"
                title={overlay || "off"}
                aria-label={overlay || "off"}
                aria-pressed={chosen}
                onClick={() => changeA11y({ overlay })}
                style={{
                  // With bigger text, all five still fit beside each other.
                  flex: "0 1 46px",
                  minWidth: 0,
                  height: 46,
                  padding: 0,
                  border: chosen ? `3px solid ${COLORS.primary}` : `1px solid ${HAIRLINE_STRONG}`,
                  borderRadius: RADII.md,
                  background: colour,
                  color: INK.muted,
                  cursor: "pointer",
                }}
              >
                {overlay === "" && "✕"}
              </button>
            );
          })}
        </div>
      </fieldset>
      <p style={{ margin: 0, color: INK.muted, fontSize: 13 }}>
        Settings are saved and you can pinch to zoom anywhere.
      </p>
    </SheetControl>
  );
}

const ROW = {
  display: "flex",
  alignItems: "center",
  gap: 12,
  minHeight: 44,
  padding: "4px 0",
  lineHeight: 1.35,
  fontSize: 15,
  cursor: "pointer",
} as const;
