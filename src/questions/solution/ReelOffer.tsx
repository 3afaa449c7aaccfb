import { type ComponentType, useState } from "react";
import { useBusy } from "../../core/useBusy.ts";
import type { QuestionResponse } from "../types.ts";
import { fetchExamExplain, fetchPracticeExplain, type ReelManifest } from "./explainReels.ts";
import { NOTICE, TEAL_BUTTON } from "./solutionStyles.ts";

interface ReelOfferProps {
  practiceId?: string;
  examQuestionId?: string;
  /** The wrong answer to speak to. */
  chosen: QuestionResponse;
}

interface Reel {
  Player: ComponentType<{ manifest: ReelManifest; onClose: () => void }>;
  manifest: ReelManifest;
}

/** The manifest and, with it, the player: neither is downloaded before the child asks. */
async function loadReel({ practiceId, examQuestionId, chosen }: ReelOfferProps) {
  const [manifest, module] = await Promise.all([
    examQuestionId
      ? fetchExamExplain(examQuestionId, { chosen })
      : fetchPracticeExplain(practiceId, { chosen }),
    import("../reel/LessonReel.tsx").catch(() => null),
  ]);
  return manifest && module ? { manifest, Player: module.LessonReel } : null;
}

function focusBack(button: HTMLButtonElement | null): void {
  button?.focus({ preventScroll: true });
}

/** "Watch this explained": a narrated film of the method. */
export function ReelOffer(props: ReelOfferProps) {
  const [state, setState] = useState<"new" | "watched" | "failed" | Reel>("new");
  const [loading, load] = useBusy();
  if (state === "failed") {
    return (
      <div role="status" style={NOTICE}>
        No film for this one right now.
      </div>
    );
  }
  if (typeof state === "object") {
    return <state.Player manifest={state.manifest} onClose={() => setState("watched")} />;
  }
  return (
    <button
      type="button"
      // The film took the focus away from a button that was gone when it closed.
      ref={state === "watched" ? focusBack : undefined}
      disabled={loading}
      onClick={() => load(async () => setState((await loadReel(props)) ?? "failed"))}
      style={TEAL_BUTTON}
    >
      {loading ? "Loading…" : "▶ Watch this explained"}
    </button>
  );
}
