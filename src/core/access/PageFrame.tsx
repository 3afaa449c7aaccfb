import { useEffect, useRef, useState } from "react";
import { ON_COLOR, primaryButton } from "../design/tokens.ts";
import { Dialog } from "./Dialog.tsx";
import { FrameEnd } from "./FrameEnd.tsx";
import { leadOut } from "./leadOut.ts";

/** A frame tells nothing of a page that it did not find. Without a network, the page's own words do. */
function useIsMissing(address: string): boolean {
  const [isMissing, setMissing] = useState(false);
  useEffect(() => {
    const asked = new AbortController();
    fetch(address, { method: "HEAD", signal: asked.signal }).then(
      ({ status }) => setMissing(status === 404),
      () => {},
    );
    return () => asked.abort();
  }, [address]);
  return isMissing;
}

interface PageFrameProps {
  /** Of a page of its own, such as "/games/beatlab/?embed=0". */
  address: string;
  title: string;
  /** What the way back is called. */
  back: string;
  /** A few words beside the title. */
  note?: string;
  /** What is said when there is no such page. */
  missing: string;
  close: () => void;
}

/** A page of its own in the whole window, above the tabs. */
export function PageFrame({ address, title, back, note, missing, close }: PageFrameProps) {
  const isMissing = useIsMissing(address);
  const wayBack = useRef<HTMLButtonElement>(null);
  return (
    <Dialog label={title} onClose={close} backdrop={WINDOW} style={COLUMN}>
      <div style={BAR}>
        <button
          ref={wayBack}
          type="button"
          onClick={close}
          style={{ ...primaryButton(), minHeight: 44 }}
        >
          {back}
        </button>
        <strong>{title}</strong>
        <span style={{ fontSize: 12.5, color: ON_COLOR.secondary }}>{note}</span>
      </div>
      {isMissing ? (
        <p role="alert" style={{ margin: "auto", padding: 24, textAlign: "center" }}>
          {missing}
        </p>
      ) : (
        <>
          <iframe
            title={title}
            src={address}
            allow="microphone; autoplay"
            onLoad={({ currentTarget }) => leadOut(currentTarget, () => wayBack.current)}
            style={PAGE}
          />
          <FrameEnd next={wayBack} />
        </>
      )}
    </Dialog>
  );
}

const GROUND = "#1c1917";

/** The tab bar stays free, and so does the end of the page. */
const WINDOW = {
  bottom: "var(--zq-tabs, 0px)",
  padding: 0,
  alignItems: "stretch",
  background: GROUND,
  backdropFilter: "none",
} as const;

const COLUMN = {
  display: "flex",
  flexDirection: "column",
  width: "100%",
  overflow: "hidden",
  color: ON_COLOR.primary,
} as const;

const BAR = {
  display: "flex",
  flexWrap: "wrap",
  alignItems: "center",
  gap: "4px 12px",
  padding: "8px 12px",
} as const;

const PAGE = {
  flex: 1,
  width: "100%",
  minHeight: 0,
  border: "none",
  background: "#ffffff",
} as const;
