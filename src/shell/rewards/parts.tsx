import { type CSSProperties, type ReactNode, useEffect } from "react";
import {
  COLORS,
  ELEVATION,
  GHOST_BUTTON,
  HAIRLINE,
  INK,
  ON_COLOR,
  RADII,
  TYPE_SCALE,
} from "../../core/design/tokens.ts";
import { percentOf } from "../../core/numbers.ts";
import { useBusy } from "../../core/useBusy.ts";

interface SectionProps {
  title: string;
  /** Said more quietly beside the title. */
  note?: string;
  /** For what leads here from elsewhere on the screen. */
  id?: string;
  children: ReactNode;
}

export function Section({ title, note, id, children }: SectionProps) {
  return (
    <section
      id={id}
      tabIndex={id ? -1 : undefined}
      aria-label={title}
      style={{ marginTop: 28, scrollMarginTop: 76, outline: "none" }}
    >
      <div role="heading" aria-level={2} style={{ ...TYPE_SCALE.heading, margin: "0 2px 10px" }}>
        {title}
        {note && <span style={{ color: INK.muted, fontSize: 14, fontWeight: 500 }}> {note}</span>}
      </div>
      {children}
    </section>
  );
}

interface BarProps {
  label: string;
  part: number;
  total: number;
  color?: string;
  height?: number;
  style?: CSSProperties;
}

/** How much of a total there is. */
export function Bar({ label, part, total, color = COLORS.primary, height = 8, style }: BarProps) {
  const percent = percentOf(part, total);
  return (
    <div
      role="progressbar"
      aria-label={label}
      aria-valuenow={percent}
      style={{
        height,
        // In high contrast, the ground of an empty bar is gone.
        border: `1px solid ${HAIRLINE}`,
        borderRadius: RADII.pill,
        background: COLORS.border,
        overflow: "hidden",
        ...style,
      }}
    >
      <div
        style={{
          width: `${percent}%`,
          height: "100%",
          borderRadius: RADII.pill,
          background: color,
          transition: "width 0.4s",
        }}
      />
    </div>
  );
}

interface ActionButtonProps {
  act: () => Promise<unknown>;
  children: ReactNode;
  disabled?: boolean;
  style?: CSSProperties;
}

const TWO_TAPS_MS = 600;

/** Waits out the second of two quick taps: it may come after the reply to the first. */
export const afterTwoTaps = () => new Promise<void>((done) => setTimeout(done, TWO_TAPS_MS));

/** A button that spends or earns: until its action is through, another press does nothing. */
export function ActionButton({ act, children, disabled, style }: ActionButtonProps) {
  const [busy, run] = useBusy();
  return (
    <button
      type="button"
      disabled={disabled}
      aria-busy={busy}
      onClick={() => run(() => Promise.all([act(), afterTwoTaps()]))}
      style={{
        ...GHOST_BUTTON,
        flexShrink: 0,
        minHeight: 44,
        padding: "0 14px",
        ...style,
        ...(disabled && GREYED),
        ...(busy && { opacity: 0.6 }),
      }}
    >
      {children}
    </button>
  );
}

const GREYED: CSSProperties = {
  border: `1px solid ${HAIRLINE}`,
  background: COLORS.surfaceHi,
  color: INK.muted,
  boxShadow: "none",
  cursor: "default",
};

export interface Message {
  text: string;
  failed?: boolean;
}

const READ_MS = 10_000;

interface MessageLineProps {
  message: Message | null;
  onRead: () => void;
}

/** What came of the last press. It stays in sight, however far down the child has scrolled. */
export function MessageLine({ message, onRead }: MessageLineProps) {
  useEffect(() => {
    if (!message) return undefined;
    const timer = setTimeout(onRead, READ_MS);
    return () => clearTimeout(timer);
  }, [message]);
  return (
    <div role="status" style={ABOVE_THE_TABS}>
      {message && (
        <div
          className="fade-up"
          style={{
            maxWidth: 460,
            padding: "12px 18px",
            borderRadius: RADII.lg,
            background: message.failed ? INK.danger : COLORS.text,
            color: ON_COLOR.primary,
            boxShadow: ELEVATION.lg,
            fontSize: 15,
            fontWeight: 650,
            lineHeight: 1.4,
            overflowWrap: "anywhere",
          }}
        >
          {message.text}
        </div>
      )}
    </div>
  );
}

const ABOVE_THE_TABS: CSSProperties = {
  position: "fixed",
  zIndex: 50,
  right: 12,
  bottom: "calc(90px + env(safe-area-inset-bottom, 0px))",
  left: 12,
  display: "flex",
  justifyContent: "center",
  pointerEvents: "none",
};
