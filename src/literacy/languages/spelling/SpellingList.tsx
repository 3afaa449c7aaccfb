import { useState } from "react";
import { FreshPart } from "../../../core/access/FreshPart.tsx";
import { errorText } from "../../../core/api.ts";
import type { SpellingWord } from "../../../core/dataFiles.ts";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { CARD, INK, TYPE_SCALE, touchPrimaryButton } from "../../../core/design/tokens.ts";
import { type Earned, type LearnCompletion, reportFinish } from "../../../core/progress.ts";
import { yearName } from "../../../core/region.ts";
import { SpellingTask } from "./SpellingTask.tsx";
import type { SpellingMode } from "./spelling.ts";

const COMPLETION: LearnCompletion = { kind: "spelling" };

interface SpellingListProps {
  year: number;
  words: SpellingWord[];
  mode: SpellingMode;
  onMode: (mode: SpellingMode) => void;
  back: () => void;
}

/** One round: every word of a year's list. */
export function SpellingList({ year, words, mode, onMode, back }: SpellingListProps) {
  const [position, setPosition] = useState(0);
  /** Positions, because a word that is right in both modes is still one word. */
  const [right, setRight] = useState<ReadonlySet<number>>(new Set());
  const [awarded, setAwarded] = useState<number | null>(null);
  const [error, setError] = useState("");
  const item = words[position];

  const next = () => {
    setPosition(position + 1);
    if (position + 1 < words.length) return;
    const show = (reply: Earned | null) => setAwarded(reply?.awarded ?? null);
    reportFinish(COMPLETION, show).then(show, (failure) => setError(errorText(failure)));
  };

  if (!item) {
    return (
      <ScreenFrame title="🔊 Spelling" theme="language" back={back}>
        <FreshPart label="Result">
          <div style={{ ...CARD, textAlign: "center", padding: "28px 20px" }}>
            <div aria-hidden="true" style={{ fontSize: 52 }}>
              📝
            </div>
            <p role="status" style={{ ...TYPE_SCALE.heading, margin: "10px 0 18px" }}>
              Set complete! {right.size}/{words.length}
              {awarded !== null && ` · +${awarded}⭐`}
            </p>
            {error && (
              <p role="alert" style={{ margin: "0 0 18px", color: INK.danger }}>
                {error}
              </p>
            )}
            <button type="button" onClick={back} style={touchPrimaryButton()}>
              Choose another year →
            </button>
          </div>
        </FreshPart>
      </ScreenFrame>
    );
  }

  return (
    <ScreenFrame
      title={`🔊 ${yearName(year)} spelling`}
      theme="language"
      back={back}
      right={
        <b>
          {position + 1}/{words.length}
        </b>
      }
    >
      <SpellingTask
        key={`${position} ${mode}`}
        item={item}
        mode={mode}
        onMode={onMode}
        nextLabel={position + 1 < words.length ? "Next word →" : "Finish"}
        onRight={() => setRight(new Set([...right, position]))}
        onNext={next}
      />
    </ScreenFrame>
  );
}
