import { INK, touchPrimaryButton } from "../../core/design/tokens.ts";

interface LoadFailedProps {
  error: string;
  onRetry: () => void;
}

/** Stands in the place of a question that did not come. */
export function LoadFailed({ error, onRetry }: LoadFailedProps) {
  return (
    <div role="alert" style={{ padding: "48px 20px", textAlign: "center" }}>
      <p style={{ margin: "0 0 18px", fontSize: 16, color: INK.danger }}>{error}</p>
      <button type="button" onClick={onRetry} style={touchPrimaryButton()}>
        Try again
      </button>
    </div>
  );
}
