import { useFreshStart } from "../../../core/access/useFreshStart.ts";
import { CARD, INK, primaryButton, TYPE_SCALE } from "../../../core/design/tokens.ts";

const TONES = new Map([
  ["hard", INK.success],
  ["medium", INK.warning],
]);

interface LevelsFoundProps {
  /** By area. */
  levels: Record<string, string>;
  onDone: () => void;
}

/** What the check found. */
export function LevelsFound({ levels, onDone }: LevelsFoundProps) {
  const start = useFreshStart<HTMLElement>();
  return (
    <section ref={start} tabIndex={-1} aria-label="Your levels">
      <div role="heading" aria-level={2} style={{ ...TYPE_SCALE.heading, margin: "4px 2px 12px" }}>
        Estimated level by area
      </div>
      <ul style={{ display: "grid", gap: 10, margin: 0, padding: 0, listStyle: "none" }}>
        {Object.entries(levels).map(([strand, level]) => (
          <li
            key={strand}
            style={{
              ...CARD,
              display: "flex",
              justifyContent: "space-between",
              gap: 12,
              padding: "14px 16px",
              fontSize: 16,
              fontWeight: 650,
            }}
          >
            {strand}
            <span style={{ color: TONES.get(level) ?? INK.danger }}>
              {level.charAt(0).toUpperCase() + level.slice(1)}
            </span>
          </li>
        ))}
      </ul>
      <p style={{ margin: "16px 0", lineHeight: 1.5 }}>
        We'll start practice at the right level for each area.
      </p>
      <button
        type="button"
        onClick={onDone}
        style={{ ...primaryButton(), width: "100%", minHeight: 54, fontSize: 17 }}
      >
        Done
      </button>
    </section>
  );
}
