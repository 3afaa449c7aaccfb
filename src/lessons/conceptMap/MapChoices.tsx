import { type CSSProperties, useEffect, useRef } from "react";
import { readableInk } from "../../core/design/colour.ts";
import { COLORS, HAIRLINE_STRONG, RADII } from "../../core/design/tokens.ts";

interface Choice<T> {
  value: T;
  name: string;
  color: string;
}

interface MapChoicesProps<T> {
  label: string;
  choices: Choice<T>[];
  chosen: T;
  onChoose: (value: T) => void;
}

/** A row of choices, which scrolls sideways where there are more than fit. */
export function MapChoices<T extends string | number>(props: MapChoicesProps<T>) {
  const { label, choices, chosen, onChoose } = props;
  const row = useRef<HTMLDivElement>(null);
  // The chosen one may lie beyond the edge: a child of Year 10 would see Reception to Year 4.
  useEffect(() => {
    const { current: box } = row;
    const pill = box?.querySelector<HTMLElement>("[aria-pressed=true]");
    if (box && pill) box.scrollLeft = pill.offsetLeft - (box.clientWidth - pill.offsetWidth) / 2;
  }, [chosen, choices.length]);
  return (
    <div ref={row} data-scrolls role="group" aria-label={label} style={ROW}>
      {choices.map(({ value, name, color }) => {
        const isChosen = value === chosen;
        const ground = isChosen ? readableInk(color) : COLORS.surface;
        return (
          <button
            key={value}
            type="button"
            aria-pressed={isChosen}
            onClick={() => onChoose(value)}
            style={{
              ...PILL,
              border: `1.5px solid ${isChosen ? ground : HAIRLINE_STRONG}`,
              background: ground,
              color: isChosen ? "#ffffff" : COLORS.text,
            }}
          >
            {name}
          </button>
        );
      })}
    </div>
  );
}

const ROW: CSSProperties = {
  position: "relative",
  display: "flex",
  gap: 8,
  padding: "2px 2px 8px",
  overflowX: "auto",
};

const PILL: CSSProperties = {
  flexShrink: 0,
  minHeight: 44,
  padding: "8px 15px",
  borderRadius: RADII.pill,
  fontSize: 12.5,
  fontWeight: 800,
  cursor: "pointer",
};
