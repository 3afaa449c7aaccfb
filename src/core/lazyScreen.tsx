import { Component, type ComponentType, type ReactNode, useEffect, useState } from "react";
import { COLORS, primaryButton } from "./design/tokens.ts";

// biome-ignore lint/suspicious/noExplicitAny: each screen takes props of its own
export type ScreenView = ComponentType<any>;

type Loader = () => Promise<ScreenView> | ScreenView;

export function ScreenLoading() {
  return (
    <div role="status" aria-live="polite" style={{ ...CENTRED, color: COLORS.muted }}>
      Loading…
    </div>
  );
}

const CENTRED = { padding: "64px 20px", textAlign: "center" } as const;

let held = 0;

/** Says that a reload would destroy what the child is in the middle of, such as a test. */
export function useNoReload(): void {
  useEffect(() => {
    held += 1;
    return () => {
      held -= 1;
    };
  }, []);
}

/** What the build tells of itself. */
interface AssetsManifest {
  /** The address of the entry script. */
  entry: string;
}

/** The entry script of a page loaded now; null when none can be had or this one has to stay. */
async function nextEntry(): Promise<string | null> {
  if (held > 0 || !navigator.onLine) return null;
  try {
    const signal = AbortSignal.timeout(4000);
    const reply = await fetch("/assets.json", { cache: "no-store", signal });
    const { entry }: Partial<AssetsManifest> = await reply.json();
    return entry ?? null;
  } catch {
    return null;
  }
}

interface BoundaryProps {
  onRetry: () => void;
  children: ReactNode;
}

/** Shows what to do when a screen did not download or failed to draw; the rest stays usable. */
class ScreenErrorBoundary extends Component<BoundaryProps, { err: unknown }> {
  override state = { err: null as unknown };

  static override getDerivedStateFromError(error: unknown) {
    return { err: error ?? new Error("unknown") };
  }

  override render() {
    if (this.state.err === null) return this.props.children;
    return (
      <div role="alert" style={CENTRED}>
        <div aria-hidden="true" style={{ fontSize: 44 }}>
          📡
        </div>
        <h2 style={{ margin: "8px 0", fontSize: 20 }}>This bit didn't download</h2>
        <p style={{ margin: "0 0 18px", color: COLORS.muted }}>
          Check your connection and try again — nothing you've done is lost.
        </p>
        <button type="button" onClick={this.props.onRetry} style={primaryButton()}>
          Try again
        </button>
      </div>
    );
  }
}

export interface LazyScreen {
  (props: Record<string, unknown>): ReactNode;
  /** Fetches the module ahead of its first show; a failure is left to that show. */
  preload(): void;
}

/** A screen whose module is fetched when it is first shown. */
export function lazyScreen(load: Loader): LazyScreen {
  // Once a module is here, its screen shows at once instead of flashing "Loading…".
  let arrived: ScreenView | null = null;
  let coming: Promise<ScreenView> | null = null;

  const fetchView = async () => {
    try {
      coming ??= Promise.resolve(load());
      arrived = await coming;
      return arrived;
    } catch (error) {
      coming = null;
      throw error;
    }
  };

  function Loaded({ viewProps }: { viewProps: Record<string, unknown> }) {
    const [view, setView] = useState<{ View: ScreenView } | null>(arrived && { View: arrived });
    const [failure, setFailure] = useState<{ error: unknown } | null>(null);
    useEffect(() => {
      // Not `arrived`: the module may have come since the draw, and the screen would wait for ever.
      if (view) return undefined;
      let mounted = true;
      fetchView().then(
        (View) => mounted && setView({ View }),
        (error) => mounted && setFailure({ error }),
      );
      return () => {
        mounted = false;
      };
    }, []);
    if (failure) throw failure.error;
    return view ? <view.View {...viewProps} /> : <ScreenLoading />;
  }

  function Screen(props: Record<string, unknown>) {
    const [attempt, setAttempt] = useState(0);
    const retry = async () => {
      const entry = await nextEntry();
      // A page that was left open across a release asks for modules that are gone.
      const isOld = entry && !document.querySelector(`script[src="${entry}"]`);
      if (!isOld && !arrived) await fetchView().catch(() => {});
      // Some browsers ask only once for a module that the network has lost, until the page is new.
      if (entry && (isOld || !arrived)) location.reload();
      else setAttempt(attempt + 1);
    };
    return (
      <ScreenErrorBoundary key={attempt} onRetry={retry}>
        <Loaded viewProps={props} />
      </ScreenErrorBoundary>
    );
  }

  return Object.assign(Screen, { preload: () => void fetchView().catch(() => {}) });
}
