import {
  type CSSProperties,
  type ReactNode,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { coverPage } from "../../core/access/cover.ts";
import { Heard } from "../../core/media/Heard.tsx";
import { DARK } from "./look.ts";

interface NoticeProps {
  /** An emoji, or a picture. */
  emoji: ReactNode;
  title: string;
  isCentred?: boolean;
  /** The middle of the world behind it stays in sight: there the winner cheers. */
  isAside?: boolean;
  /** Milliseconds until it is seen; a screen reader tells it at once. */
  after?: number;
  children?: ReactNode;
  /** What to press: in sight, however much there is to read. */
  ways: ReactNode;
}

/** Who taps as fast as they can goes on tapping when the game has ended. */
const SETTLED_AFTER_MS = 700;

/** A card over the world: keyboard and screen reader go on here. */
export function Notice(props: NoticeProps) {
  const { emoji, title, isCentred, isAside, after = 0, children, ways } = props;
  const veil = useRef<HTMLDivElement>(null);
  const card = useRef<HTMLElement>(null);
  const [isSettled, setSettled] = useState(false);
  useLayoutEffect(() => coverPage(veil.current!), []);
  useEffect(() => {
    card.current?.focus({ preventScroll: true });
    const timer = setTimeout(() => setSettled(true), after + SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  // On a phone on its side three buttons in a pile leave no room for the words.
  const isLow = matchMedia("(max-height: 480px)").matches;
  const isWide = matchMedia("(orientation: landscape)").matches;
  // There the words take the height, and what to press stands beside them.
  const isBeside = isLow && isWide && !isAside && !isCentred;
  return (
    <div
      ref={veil}
      style={{
        ...VEIL,
        ...(isAside && (isWide ? TO_THE_RIGHT : ABOVE)),
        animation: `zq-notice 0.4s ${after}ms backwards`,
      }}
    >
      <style>{"@keyframes zq-notice { from { opacity: 0; } }"}</style>
      <section
        ref={card}
        tabIndex={-1}
        aria-label={title}
        style={{
          ...CARD,
          ...(isBeside && TWO_COLUMNS),
          ...(isAside &&
            (isWide
              ? { margin: "auto 0 auto auto", maxWidth: "min(400px, 46%)" }
              : { marginTop: 0 })),
          pointerEvents: isSettled ? "auto" : "none",
          textAlign: isCentred ? "center" : undefined,
        }}
      >
        <Heard>
          <h2 style={{ margin: 0, fontSize: 22, lineHeight: 1.25 }}>
            <span aria-hidden="true" style={isCentred ? BIG : undefined}>
              {emoji}
            </span>{" "}
            {title}
          </h2>
          <div style={{ flex: "0 1 auto", minHeight: 40, overflowY: "auto" }}>{children}</div>
          <div style={isBeside ? BESIDE : isLow ? SIDE_BY_SIDE : undefined}>{ways}</div>
        </Heard>
      </section>
    </div>
  );
}

const VEIL: CSSProperties = {
  position: "absolute",
  inset: 0,
  zIndex: 3,
  display: "flex",
  padding: 12,
  background: "rgba(20, 18, 28, 0.55)",
};

const TO_THE_RIGHT = {
  background: "linear-gradient(to right, transparent 45%, rgb(20 18 28 / 0.7))",
};
const ABOVE = { background: "linear-gradient(rgb(20 18 28 / 0.7), transparent 55%)" };

const CARD: CSSProperties = {
  boxSizing: "border-box",
  display: "flex",
  flexDirection: "column",
  gap: 6,
  width: "100%",
  maxWidth: 520,
  maxHeight: "100%",
  margin: "auto",
  padding: "16px 18px 18px",
  border: `1px solid ${DARK.line}`,
  borderRadius: 20,
  background: DARK.bar,
  fontSize: 16,
  lineHeight: 1.45,
};

const TWO_COLUMNS: CSSProperties = {
  display: "grid",
  gridTemplate: "auto minmax(0, 1fr) / minmax(0, 1fr) 160px",
  columnGap: 18,
  maxWidth: 760,
};
const BESIDE: CSSProperties = { gridArea: "1 / 2 / 3 / 3", alignSelf: "center" };

const SIDE_BY_SIDE: CSSProperties = {
  display: "grid",
  gridAutoFlow: "column",
  gridAutoColumns: "1fr",
  alignItems: "end",
  gap: 8,
};

/** Above the title, not before it. */
const BIG: CSSProperties = { display: "grid", justifyContent: "center", fontSize: 52 };
