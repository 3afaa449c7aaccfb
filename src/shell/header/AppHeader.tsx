import { type CSSProperties, useEffect, useState } from "react";
import { apiRequest } from "../../core/api.ts";
import { COLORS, GHOST_BUTTON, HAIRLINE, INK, primaryButton } from "../../core/design/tokens.ts";
import { lazyScreen } from "../../core/lazyScreen.tsx";
import { onPointsChange } from "../../core/pointsChange.ts";
import type { Go } from "../../core/screens.ts";
import { type KidRecord, updateKid } from "../../core/session.ts";
import { startA11y } from "../a11y/profile.ts";
import { initialOf } from "./initialOf.ts";

const HeaderSheet = lazyScreen(async () => (await import("./HeaderSheet.tsx")).HeaderSheet);

interface Wallet {
  points: number;
  streak?: number;
}

const REFRESH_MS = 20_000;

/**
 * The balance, read on every screen, whenever it changes here, and now and then; a failure keeps the
 * last one.
 */
function useWallet(kid: KidRecord | null, screen: string): Wallet | null {
  const [wallet, setWallet] = useState<Wallet | null>(null);
  const signedIn = kid !== null;
  useEffect(() => {
    if (!signedIn) return undefined;
    let latest: unknown;
    const refresh = () => {
      const reading = apiRequest<Wallet>("GET", "/kid/wallet");
      latest = reading;
      reading.then(
        (reply) => {
          // An older reading must not bring back what has been spent since.
          if (latest !== reading || typeof reply?.points !== "number") return;
          setWallet(reply);
          // Who opens the app again in a tunnel finds what they have now, not what they had at sign-in.
          updateKid({ points: reply.points });
        },
        () => {},
      );
    };
    refresh();
    const stopHearing = onPointsChange(refresh);
    const timer = setInterval(refresh, REFRESH_MS);
    return () => {
      latest = null;
      stopHearing();
      clearInterval(timer);
    };
  }, [signedIn, kid?.id, screen]);
  return wallet;
}

/** What opens over the screen. */
type Sheet = "search" | "me";

interface AppHeaderProps {
  kid: KidRecord | null;
  onLogout: () => void;
  go: Go;
  screen: string;
}

export function AppHeader({ kid, onLogout, go, screen }: AppHeaderProps) {
  const [open, setOpen] = useState<Sheet | null>(null);
  const wallet = useWallet(kid, screen);
  const points = wallet?.points ?? kid?.points ?? 0;
  const streak = wallet?.streak ?? kid?.streak ?? 0;
  const close = () => setOpen(null);

  useEffect(startA11y, []);
  useEffect(() => {
    // Ahead of the first press, but after what the screen itself fetches.
    const timer = setTimeout(HeaderSheet.preload, 700);
    return () => clearTimeout(timer);
  }, []);
  // The phone's back button changes the screen under an open sheet.
  useEffect(close, [screen]);

  return (
    <header
      style={{
        position: "sticky",
        top: 0,
        zIndex: 100,
        background: COLORS.surface,
        borderBottom: `1px solid ${HAIRLINE}`,
      }}
    >
      <div
        className="zq-header-inner"
        style={{
          display: "flex",
          alignItems: "center",
          gap: 8,
          maxWidth: 920,
          margin: "0 auto",
          padding: "10px 20px",
        }}
      >
        <strong style={BRAND}>
          {/* Without something before it, the cap would be cut instead of going to the next line. */}
          <span style={{ height: 26, marginRight: -6 }} />
          <span aria-hidden="true">🎓</span>
          <span>
            Glowbits
            <span className="zq-hide-sm" style={{ color: INK.primary }}>
              {" "}
              Learning
            </span>
          </span>
        </strong>
        {kid && (
          <HeaderChips
            initial={initialOf(kid)}
            points={points}
            streak={streak}
            go={go}
            open={setOpen}
          />
        )}
      </div>
      {open && (
        <HeaderSheet
          open={open}
          onClose={close}
          // The record holds the balance of the sign-in: the sheet would contradict the header.
          kid={kid && { ...kid, points }}
          go={go}
          onLogout={onLogout}
        />
      )}
    </header>
  );
}

interface HeaderChipsProps {
  initial: string;
  points: number;
  streak: number;
  go: Go;
  open: (sheet: Sheet) => void;
}

function HeaderChips({ initial, points, streak, go, open }: HeaderChipsProps) {
  return (
    <div style={CHIPS}>
      <button
        type="button"
        aria-label="Search"
        onClick={() => open("search")}
        style={{ ...CHIP, width: 44, padding: 0, fontSize: 18 }}
      >
        🔍
      </button>
      {streak > 0 && (
        <button type="button" title="Day streak" onClick={() => go("home")} style={CHIP}>
          🔥 {streak}
        </button>
      )}
      <button
        type="button"
        aria-label={`${points.toLocaleString()} Glowbits — open rewards`}
        onClick={() => go("rewardshub")}
        style={CHIP}
      >
        ⭐ {points.toLocaleString()}
      </button>
      <button
        type="button"
        aria-label="Me and settings"
        onClick={() => open("me")}
        style={{
          ...primaryButton(),
          width: 44,
          height: 44,
          padding: 0,
          borderRadius: "50%",
          fontSize: 18,
        }}
      >
        {initial}
      </button>
    </div>
  );
}

/** One line high: on a narrow phone the name, then the cap, wraps out of sight and leaves its room. */
const BRAND: CSSProperties = {
  display: "flex",
  flex: 1,
  flexWrap: "wrap",
  columnGap: 6,
  height: 26,
  overflow: "hidden",
  fontSize: 17,
  fontWeight: 850,
  letterSpacing: "-0.03em",
  lineHeight: "26px",
};

/** A great many Glowbits in bigger text take a second line: nothing is pushed out of the page. */
const CHIPS: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  alignItems: "center",
  justifyContent: "flex-end",
  gap: 6,
};

const CHIP: CSSProperties = {
  ...GHOST_BUTTON,
  gap: 4,
  padding: "0 9px",
  borderRadius: 999,
  fontWeight: 750,
  whiteSpace: "nowrap",
};
