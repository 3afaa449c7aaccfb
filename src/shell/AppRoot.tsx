import { useEffect, useLayoutEffect, useState } from "react";
import { loadFeatures } from "../core/features.ts";
import { lazyScreen } from "../core/lazyScreen.tsx";
import { fetchWords, learnWords } from "../core/ownWords.ts";
import type { NavEntry } from "../core/screens.ts";
import { dropToken, isSignedIn, readKid } from "../core/session.ts";
import { setSignInAgain } from "../core/signInAgain.ts";
import { OfflineBanner } from "../sw-register/OfflineBanner.tsx";
import { resumeSync, startOffline } from "../sw-register/offline.ts";
import { showStoredA11y } from "./a11y/profile.ts";
import { LoginScreen } from "./LoginScreen.tsx";
import { resetNav, watchHistory } from "./navigation.ts";

const GiftClaim = lazyScreen(async () => (await import("./progress/GiftClaim.tsx")).GiftClaim);
const Licences = lazyScreen(
  async () => (await import("../lessons/outside/LicencesScreen.tsx")).LicencesScreen,
);
const SignInAgain = lazyScreen(async () => (await import("./SignInAgain.tsx")).SignInAgain);
/** Not part of the entry script: the sign-in screen is on a cheap phone before it has arrived. */
const SignedIn = lazyScreen(async () => {
  // Side by side with the screen that it opens with, which else would be asked for only after it.
  import("./today/HomeScreen.tsx").catch(() => {});
  const [{ SignedInLayout }] = await Promise.all([import("./SignedInLayout.tsx"), learnWords()]);
  return SignedInLayout;
});

const HOME: NavEntry = { screen: "home", ctx: null };
const LOGIN: NavEntry = { screen: "login", ctx: null };

/** A session that the back-end has ended while its child was busy. */
interface EndedSession {
  kid: string | undefined;
  goOn: (isSameChild: boolean) => void;
}

export function AppRoot() {
  const [at, setAt] = useState(() => (isSignedIn() ? HOME : LOGIN));
  const [err, setErr] = useState("");
  const [ended, setEnded] = useState<EndedSession | null>(null);
  /** Another child must find nothing of the last one's on the screen. */
  const [visitors, setVisitors] = useState(0);
  const [, redraw] = useState(0);

  // Before the first paint: text must not grow under the eyes of the child.
  useLayoutEffect(() => void showStoredA11y(), []);
  useEffect(() => {
    loadFeatures().then(() => redraw((n) => n + 1));
    startOffline();
    const stopWatching = watchHistory(setAt);
    if (isSignedIn()) resetNav("home");
    SignedIn.preload();
    fetchWords();
    const stopAsking = setSignInAgain(
      () =>
        new Promise((goOn) => {
          dropToken();
          setErr("");
          setEnded({ kid: readKid()?.id, goOn });
        }),
    );
    return () => {
      stopWatching();
      stopAsking();
    };
  }, []);

  const query = new URLSearchParams(location.search);
  const gift = query.get("gift");
  if (gift) return <GiftClaim code={gift} />;
  if (query.get("screen") === "licences") return <Licences />;
  const onIn = () => {
    const isSameChild = !!ended && ended.kid === readKid()?.id;
    setErr("");
    setEnded(null);
    resumeSync();
    if (!isSameChild) {
      resetNav("home");
      setAt(HOME);
      setVisitors(visitors + 1);
    }
    ended?.goOn(isSameChild);
  };
  const why = ended ? "Please sign in again. What you were doing is still here." : undefined;
  const signIn = (
    <>
      <OfflineBanner />
      <LoginScreen err={err} setErr={setErr} onIn={onIn} why={why} />
    </>
  );
  if (at.screen === "login") return signIn;
  return (
    <>
      <SignedIn key={visitors} at={at} setAt={setAt} />
      {ended && <SignInAgain>{signIn}</SignInAgain>}
    </>
  );
}
