import { CARD, INK, touchPrimaryButton } from "./tokens.ts";

interface LoadStateProps {
  error: string | null;
  onRetry: () => void;
  /** Said while there is no error. */
  waiting?: string;
}

/** Stands in for what is not there yet: it is on its way, or the child can ask for it again. */
export function LoadState({ error, onRetry, waiting = "Loading…" }: LoadStateProps) {
  if (error === null) {
    return (
      <p role="status" style={{ margin: "32px 2px", textAlign: "center", color: INK.muted }}>
        {waiting}
      </p>
    );
  }
  return (
    <div role="alert" style={{ ...CARD, marginBottom: 16, textAlign: "center" }}>
      <p style={{ margin: "0 0 14px", color: INK.danger, lineHeight: 1.5 }}>{error}</p>
      <button type="button" onClick={onRetry} style={touchPrimaryButton()}>
        Try again
      </button>
    </div>
  );
}
