import { useEffect, useMemo, useRef } from "react";
import { apiRequest } from "../core/api.ts";
import type { ScreenView } from "../core/lazyScreen.tsx";
import { sayTouchedInSilence } from "../core/media/audioFirst.ts";
import { BEGUN_INSIDE, saveResume } from "../core/resume.ts";
import type { Go, NavEntry } from "../core/screens.ts";
import { readKid } from "../core/session.ts";
import { signOut } from "../core/signOut.ts";
import { OfflineBanner } from "../sw-register/OfflineBanner.tsx";
import { AppHeader } from "./header/AppHeader.tsx";
import { SessionCompleteDialog } from "./header/SessionCompleteDialog.tsx";
import { NavBar } from "./hubs/NavBar.tsx";
import { countUse } from "./hubs/usage.ts";
import { pushNav, type ViewEvent } from "./navigation.ts";
import { ScreenTimeNotice } from "./ScreenTimeNotice.tsx";
import { LAZY_SCREENS, screenRow } from "./screenTable.ts";

interface SignedInLayoutProps {
  at: NavEntry;
  setAt: (at: NavEntry) => void;
}

/** What every signed-in screen stands in: header, main area, tab bar. */
export function SignedInLayout({ at, setAt }: SignedInLayoutProps) {
  const { screen, ctx } = at;
  const main = useRef<HTMLElement>(null);
  // Another context is another visit: a session must not go on with the questions of the last one.
  const visit = useMemo(() => screen + JSON.stringify(ctx), [screen, ctx]);
  const kid = useMemo(readKid, [screen]);
  const show = (next: string) => setAt({ screen: next, ctx });

  const go: Go = (next, nextCtx) => {
    // Before anything is drawn: on a slow phone the request would leave a fifth of a second later.
    screenRow(next)?.view.preload();
    pushNav(next, nextCtx);
    if (!BEGUN_INSIDE.includes(next)) saveResume(next, nextCtx);
    countUse(next);
    setAt({ screen: next, ctx: nextCtx ?? null });
    const detail = nextCtx?.subject ? { subject: nextCtx.subject } : null;
    const seen: ViewEvent = { event: `view:${next}`, detail };
    apiRequest("POST", "/event", seen).catch(() => {});
  };

  useEffect(() => {
    const timer = setTimeout(() => {
      for (const row of Object.values(LAZY_SCREENS)) if (row.early) row.view.preload();
    }, 300);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    // Before the press does what it does: a question that it brings up is read next.
    document.addEventListener("click", sayTouchedInSilence, true);
    return () => document.removeEventListener("click", sayTouchedInSilence, true);
  }, []);

  const arrived = useRef(false);
  useEffect(() => {
    window.scrollTo(0, 0);
    // What was pressed has gone with its screen: the keyboard goes on at the top of the new one.
    if (arrived.current && document.activeElement === document.body) {
      main.current?.focus({ preventScroll: true });
    }
    arrived.current = true;
  }, [at]);

  const row = screenRow(screen);
  const View: ScreenView | undefined = row?.view;
  const props = row?.props?.({ kid, year: kid?.yearGroup, ctx, go, show });

  return (
    <>
      {/* biome-ignore lint/a11y/useValidAnchor: following a "#" address would be a step of the history */}
      <a
        href="#zq-main"
        className="zq-skip"
        onClick={(event) => {
          event.preventDefault();
          main.current?.focus();
        }}
      >
        Skip to the main content
      </a>
      <OfflineBanner />
      <AppHeader
        kid={kid}
        go={go}
        screen={screen}
        onLogout={() => {
          signOut();
          setAt({ screen: "login", ctx: null });
        }}
      />
      <ScreenTimeNotice />
      <main id="zq-main" ref={main} tabIndex={-1}>
        {View && (
          <View key={visit} {...props} {...(row?.back ? { back: () => show(row.back!) } : {})} />
        )}
      </main>
      <SessionCompleteDialog go={go} />
      <NavBar screen={screen} go={go} yearGroup={kid?.yearGroup} />
    </>
  );
}
