import { isDoubleTap } from "../../core/access/doubleTap.ts";
import { UNSEEN } from "../../core/access/Unseen.tsx";
import { CARD, COLORS, RIGHT_GROUND, WRONG_GROUND } from "../../core/design/tokens.ts";
import { useMissed } from "../../core/media/useTold.ts";

interface Option {
  key: string;
  label: string;
}

interface RoundOptionsProps {
  options: readonly Option[];
  answer: string;
  /** The key of the option that was pressed; null until then. */
  picked: string | null;
  onPick: (key: string) => void;
  columns?: number;
  /** After the right option's label, once the question is answered. */
  tick?: string;
  /** Marks with the edge alone, and takes no option away: another press is just not counted. */
  isPlain?: boolean;
  align?: "left" | "center";
}

const LOOKS = {
  open: { edge: COLORS.border, ground: COLORS.surface },
  right: { edge: COLORS.success, ground: RIGHT_GROUND },
  wrong: { edge: COLORS.danger, ground: WRONG_GROUND },
};

function stateOf(key: string, answer: string, picked: string | null): keyof typeof LOOKS {
  if (picked === null) return "open";
  if (key === answer) return "right";
  return key === picked ? "wrong" : "open";
}

/** The answers to choose from. Once one is pressed, the right one and a wrong choice show their colours. */
export function RoundOptions(props: RoundOptionsProps) {
  const {
    options,
    answer,
    picked,
    onPick,
    columns = 1,
    tick = "",
    isPlain,
    align = "center",
  } = props;
  const right = options.find(({ key }) => key === answer)?.label;
  useMissed(picked === null || picked === answer ? undefined : right);
  return (
    <>
      <div
        style={{
          display: "grid",
          gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))`,
          gap: 10,
          marginTop: 14,
        }}
      >
        {options.map(({ key, label }) => {
          const state = stateOf(key, answer, picked);
          return (
            <button
              key={key}
              type="button"
              // Not disabled, which would lose the focus.
              aria-disabled={picked !== null && !isPlain}
              onClick={(press) => {
                if (!isDoubleTap(press) && picked === null) onPick(key);
              }}
              style={{
                ...CARD,
                minHeight: 52,
                textAlign: align,
                padding: "10px 14px",
                fontSize: 16,
                fontWeight: 700,
                lineHeight: 1.35,
                overflowWrap: "anywhere",
                color: COLORS.text,
                background: isPlain ? COLORS.surface : LOOKS[state].ground,
                border: `2px solid ${LOOKS[state].edge}`,
                cursor: picked === null ? "pointer" : "default",
              }}
            >
              {state === "right" ? label + tick : label}
            </button>
          );
        })}
      </div>
      {/* The colours alone tell nothing to a child who listens. */}
      <span role="status" style={UNSEEN}>
        {picked === null ? "" : picked === answer ? "Right!" : `Not quite: ${right}`}
      </span>
    </>
  );
}
