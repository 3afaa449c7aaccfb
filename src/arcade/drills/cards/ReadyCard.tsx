import {
  CARD,
  COLORS,
  INK,
  SOFT_GROUNDS,
  touchPrimaryButton,
} from "../../../core/design/tokens.ts";
import { Heard } from "../../../core/media/Heard.tsx";
import type { Cards, Difficulty } from "../types.ts";
import { DrillWords } from "./DrillWords.tsx";

interface ReadyCardProps extends Difficulty {
  drill: Cards;
  emoji?: string;
  best: number;
  target: number;
  rounds?: number;
  onStart: () => void;
}

/** Before the first game: what to do, and how many make a level. */
export function ReadyCard(props: ReadyCardProps) {
  const { drill, emoji, tier, level, best, target, rounds, onStart } = props;
  const { ruleSentence } = drill;
  const sentence =
    typeof ruleSentence === "function" ? ruleSentence({ tier, level }) : ruleSentence;
  return (
    <section style={{ ...CARD, textAlign: "center" }}>
      <div style={{ fontSize: 13, color: INK.muted }}>
        Level {level} · best {best} · tier {tier}
      </div>
      {drill.readyBanner ? (
        <div style={{ marginTop: 12, fontSize: 40 }}>{drill.readyBanner}</div>
      ) : (
        emoji && (
          <div aria-hidden="true" className="zq-pop" style={PICTURE}>
            {emoji}
          </div>
        )
      )}
      <Heard>
        <p style={{ margin: "14px 0", fontSize: 16, lineHeight: 1.5 }}>
          <DrillWords words={sentence} values={{ target, rounds }} />
        </p>
        {drill.readyTip && (
          <p style={{ margin: "0 0 14px", fontSize: 13, color: INK.muted }}>{drill.readyTip}</p>
        )}
        <button
          type="button"
          onClick={onStart}
          style={{ ...touchPrimaryButton(COLORS.success), width: "100%" }}
        >
          ▶ Start
        </button>
      </Heard>
    </section>
  );
}

const PICTURE = {
  display: "grid",
  placeItems: "center",
  width: 104,
  height: 104,
  margin: "12px auto 0",
  borderRadius: "50%",
  background: SOFT_GROUNDS[0],
  color: INK.primary,
  fontSize: 56,
  fontWeight: 800,
  lineHeight: 1,
} as const;
