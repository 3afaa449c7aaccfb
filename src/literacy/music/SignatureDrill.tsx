import type { ReactNode } from "react";
import { CARD, GHOST_BUTTON, INK } from "../../core/design/tokens.ts";
import { SAYS_ITSELF } from "../../core/media/audioFirst.ts";
import { useRound } from "../rounds/useRound.ts";
import { MusicDrill } from "./MusicDrill.tsx";
import {
  game,
  type KeyQuestion,
  keyQuestion,
  type TimeQuestion,
  timeQuestion,
} from "./questions.ts";
import { MAJOR_STEPS, NATURAL_MINOR_STEPS } from "./theory.ts";
import { playBeats, playScale } from "./tones.ts";

type Asked = KeyQuestion | TimeQuestion;

const LARGE = { display: "block", color: INK.primary, lineHeight: 1.3 } as const;

function SignatureCard({ target }: Pick<Asked, "target">): ReactNode {
  const isKey = "key" in target;
  const play = () => {
    if (!isKey) playBeats(target.beats);
    else playScale(target.root, target.mode === "major" ? MAJOR_STEPS : NATURAL_MINOR_STEPS);
  };
  return (
    <div style={{ ...CARD, textAlign: "center", fontSize: 17, lineHeight: 1.5 }}>
      {isKey ? (
        <>
          {`Which ${target.mode === "major" ? "Major" : "Minor"} key has`}
          <span style={{ ...LARGE, fontSize: 20 }}>
            <strong>{target.acc}</strong>?
          </span>
        </>
      ) : (
        <>
          How many beats are in one bar of
          <strong style={{ ...LARGE, fontSize: 44 }}>{target.sig}</strong>
          time?
        </>
      )}
      <button
        type="button"
        onClick={play}
        {...SAYS_ITSELF}
        style={{ ...GHOST_BUTTON, display: "flex", margin: "14px auto 0" }}
      >
        {isKey ? "🔊 Hear the scale" : "🔊 Hear the beats"}
      </button>
    </div>
  );
}

const MODES = {
  key: { title: "🔑 Key signatures", ask: keyQuestion as () => Asked },
  time: { title: "⏱️ Time signatures", ask: timeQuestion as () => Asked },
};

interface SignatureDrillProps {
  mode: keyof typeof MODES;
  back: () => void;
}

export function SignatureDrill({ mode, back }: SignatureDrillProps) {
  const { title, ask } = MODES[mode];
  const draw = () => game(() => ask());
  const round = useRound("Music", draw);
  return (
    <MusicDrill
      title={title}
      back={back}
      round={round}
      draw={draw}
      feedback={({ target }) => `💡 ${target.why}`}
    >
      {({ target }) => <SignatureCard target={target} />}
    </MusicDrill>
  );
}
