import { type CSSProperties, useEffect, useState } from "react";
import { dropSecondTap } from "../core/access/doubleTap.ts";
import { CARD, GHOST_BUTTON, INK, TYPE_SCALE, touchPrimaryButton } from "../core/design/tokens.ts";
import { useBusy } from "../core/useBusy.ts";
import { OfflineRun } from "./OfflineRun.tsx";
import { downloadOfflinePack, loadPack, type Pack } from "./offlinePack.ts";
import { printOfflineWorksheet } from "./packWorksheet.ts";
import { useOfflineStatus } from "./status.ts";
import { answers } from "./words.ts";

/** Saves questions for a day without a network, lets the child practise them, and prints them. */
export function OfflinePracticeCard() {
  const { online, queued } = useOfflineStatus();
  const [pack, setPack] = useState<Pack | null>(null);
  const [message, setMessage] = useState("");
  const [practising, setPractising] = useState(false);
  const [saving, run] = useBusy();

  useEffect(() => {
    let mounted = true;
    loadPack().then(
      (found) => mounted && setPack(found),
      () => {},
    );
    return () => {
      mounted = false;
    };
  }, []);

  const save = () =>
    run(async () => {
      setMessage("");
      try {
        const { length } = await downloadOfflinePack();
        setPack(await loadPack());
        setMessage(
          length > 0
            ? `Saved ${length} questions — practise anytime, even with no wifi. Your answers are saved too, and sent when you're back online.`
            : "There are no questions to save yet. Try again later.",
        );
      } catch {
        setMessage("Couldn't download — try again on wifi.");
      }
    });

  if (pack && practising) {
    return (
      <section {...PLACE}>
        <OfflineRun items={pack.items} onDone={() => setPractising(false)} />
      </section>
    );
  }

  const count = pack?.items.length ?? 0;
  const print = () => {
    if (pack && !printOfflineWorksheet(pack)) {
      setMessage("Allow pop-ups to print the worksheet.");
    }
  };
  return (
    <section {...PLACE}>
      <div style={{ ...TYPE_SCALE.eyebrow, color: INK.muted }}>
        📥 Offline practice{" "}
        {!online && <span style={{ color: INK.warning }}>· you're offline</span>}
      </div>
      <p style={{ margin: "6px 0 14px" }}>
        Going somewhere with no wifi? Save a pack of questions to practise anytime.
      </p>
      <div style={{ display: "flex", flexWrap: "wrap", gap: 10 }}>
        {count > 0 && (
          <button type="button" onClick={() => setPractising(true)} style={touchPrimaryButton()}>
            Practise offline ({count})
          </button>
        )}
        <button
          type="button"
          onClick={save}
          disabled={saving || !online}
          style={{ ...GHOST, ...(online ? {} : { color: INK.dim, cursor: "default" }) }}
        >
          {saving ? "Saving…" : count > 0 ? "Refresh pack" : "Save for offline"}
        </button>
        {count > 0 && (
          <button type="button" onClick={print} style={GHOST}>
            🖨️ Print worksheet
          </button>
        )}
      </div>
      <div role="status">
        {message && <p style={{ margin: "12px 0 0" }}>{message}</p>}
        {queued > 0 && (
          <p style={{ margin: "12px 0 0", color: INK.muted }}>
            💾 {answers(queued)} saved on this device
            {online ? " — sending now…" : ", waiting for wifi"}.
          </p>
        )}
      </div>
    </section>
  );
}

const GHOST: CSSProperties = GHOST_BUTTON;

const PLACE = { "aria-label": "Offline practice", style: CARD, onClickCapture: dropSecondTap };
