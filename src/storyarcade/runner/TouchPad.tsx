import { type CSSProperties, type PointerEvent, useEffect, useRef } from "react";
import { SAYS_ITSELF } from "../../core/media/audioFirst.ts";
import { DARK } from "./look.ts";
import type { PadKey } from "./types.ts";

/** What a key types, where it is not its own code. */
const TOUCH_KEY_MAP = new Map([
  ["Space", " "],
  ["Digit1", "1"],
  ["Digit2", "2"],
  ["Digit3", "3"],
  ["Digit4", "4"],
  ["KeyM", "m"],
  ["KeyE", "e"],
  ["KeyH", "h"],
  ["ShiftLeft", "Shift"],
]);

/** Presses or lets go a key, as a keyboard would. */
export function typeKey(code: string, down: boolean): void {
  const key = TOUCH_KEY_MAP.get(code) ?? code;
  window.dispatchEvent(
    new KeyboardEvent(down ? "keydown" : "keyup", { code, key, bubbles: true, cancelable: true }),
  );
}

const ARROWS: readonly (readonly [...PadKey, area: string])[] = [
  ["ArrowUp", "▲", "1 / 2"],
  ["ArrowLeft", "◀", "2 / 1"],
  ["ArrowDown", "▼", "2 / 2"],
  ["ArrowRight", "▶", "2 / 3"],
];

interface TouchPadProps {
  /** What stands on the large button. */
  action: string;
  send: (code: string, down: boolean) => void;
  extra?: readonly PadKey[];
}

/** Keys for thumbs, over the lower end of the world. */
export function TouchPad({ action, send, extra = [] }: TouchPadProps) {
  const held = useRef(new Set<string>());
  const press = (code: string, down: boolean) => {
    if (held.current.has(code) === down) return;
    if (down) held.current.add(code);
    else held.current.delete(code);
    send(code, down);
  };
  // A key that is held when the pad goes would stay down for ever.
  useEffect(
    () => () => {
      for (const code of [...held.current]) press(code, false);
    },
    [],
  );

  const key = (code: string, label: string, style: CSSProperties) => {
    const lift = () => press(code, false);
    return (
      <button
        key={code}
        type="button"
        aria-label={code}
        onPointerDown={(event: PointerEvent) => {
          event.preventDefault();
          press(code, true);
        }}
        onPointerUp={lift}
        onPointerCancel={lift}
        onPointerLeave={lift}
        onContextMenu={(event) => event.preventDefault()}
        style={{ ...KEY, ...style }}
      >
        {label}
      </button>
    );
  };
  const isNarrow = matchMedia("(max-width: 480px)").matches;
  return (
    <div style={PAD} {...SAYS_ITSELF}>
      <div style={{ display: "grid", gridTemplateColumns: "repeat(3, 54px)", gap: 4 }}>
        {ARROWS.map(([code, label, gridArea]) => key(code, label, { height: 54, gridArea }))}
      </div>
      {extra.length > 0 && (
        <div style={isNarrow ? ROW_ABOVE : BETWEEN}>
          {extra.map(([code, label]) => key(code, label, { width: 44, height: 44, fontSize: 13 }))}
        </div>
      )}
      {action && key("Space", action, ACTION)}
    </div>
  );
}

const PAD: CSSProperties = {
  position: "absolute",
  inset: "auto 10px max(10px, env(safe-area-inset-bottom))",
  zIndex: 2,
  display: "flex",
  flexWrap: "wrap",
  alignItems: "flex-end",
  justifyContent: "space-between",
  gap: 8,
  // Between the keys the world is touched.
  pointerEvents: "none",
};

const ROW_ABOVE: CSSProperties = {
  order: -1,
  display: "flex",
  justifyContent: "flex-end",
  gap: 4,
  width: "100%",
};

const BETWEEN: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  gap: 4,
  maxWidth: 188,
  // Whoever is played stands in the middle.
  marginLeft: "auto",
};

const ACTION: CSSProperties = {
  // With big text a small phone has less than 86 pixels beside the arrows: below them it would hide the hero.
  width: "min(86px, 100% - 178px)",
  aspectRatio: "1",
  borderRadius: "50%",
  fontSize: 17,
};

const KEY: CSSProperties = {
  padding: 0,
  border: `1px solid ${DARK.line}`,
  borderRadius: 14,
  background: "rgba(20, 18, 28, 0.5)",
  color: DARK.words,
  fontSize: 20,
  fontWeight: 800,
  pointerEvents: "auto",
  touchAction: "none",
  userSelect: "none",
  WebkitUserSelect: "none",
};
