import { useEffect, useState } from "react";
import { ProgressBar } from "../../core/design/ProgressBar.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { primaryButton, textInk } from "../../core/design/tokens.ts";
import type { GameSkill } from "../../core/gameSkills.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { beep } from "../../core/media/sound.ts";
import { pick } from "../../core/random.ts";
import { FIGURE, GameCard, HEADLINE, WIDE } from "../parts/GameCard.tsx";
import { fetchQuestion } from "../served/fetchGameQuestion.ts";
import { ServedCard } from "../served/ServedCard.tsx";
import { useServedQuestion } from "../served/useServedQuestion.ts";
import { clearStage } from "./questClears.ts";
import {
  type QuestLand,
  STAGE_LENGTH,
  STAGE_LEVELS,
  stageDifficulty,
  stageKey,
  starsFor,
} from "./questLands.ts";

interface QuestStageProps {
  zone: QuestLand;
  /** Counted from 0. */
  idx: number;
  skills: GameSkill[];
  /** The child leaves. */
  onDone: () => void;
}

/** Five questions on a land's skills; three right answers clear the stage. */
export function QuestStage({ zone, idx, skills, onDone }: QuestStageProps) {
  const [index, setIndex] = useState(0);
  const [score, setScore] = useState(0);
  const [stars, setStars] = useState<number | null>(null);
  const served = useServedQuestion();
  const { response, verdict } = served;

  const ask = () => {
    const level = STAGE_LEVELS[stageDifficulty(idx, zone.stages)];
    served.ask(() => fetchQuestion(pick(skills).id, level));
  };
  useEffect(ask, []);

  const check = async () => {
    const result = await served.grade();
    if (!result) return;
    if (result.correct) {
      setScore(score + 1);
      beep(720, 70);
    } else beep(200, 120);
  };

  const isLast = index === STAGE_LENGTH - 1;
  const goOn = () => {
    if (!isLast) {
      setIndex(index + 1);
      ask();
      return;
    }
    const won = starsFor(score);
    setStars(won);
    if (won === 0) return;
    celebrate();
    clearStage(stageKey(zone, idx), won);
  };

  if (stars !== null) {
    return (
      <ScreenFrame title={`${zone.emoji} ${zone.name}`} theme="quest" back={onDone}>
        <GameCard label="Result" emoji={"⭐".repeat(stars) || "💪"}>
          <div role="status">
            <div style={{ ...FIGURE, color: textInk(zone.color) }}>
              {`${score}/${STAGE_LENGTH}`}
            </div>
            <p style={HEADLINE}>
              {stars > 0 ? `Stage ${idx + 1} cleared!` : "Need 3/5 to clear — give it another go!"}
            </p>
          </div>
          <button type="button" onClick={onDone} style={{ ...primaryButton(zone.color), ...WIDE }}>
            {stars > 0 ? "Back to map →" : "Back to map"}
          </button>
        </GameCard>
      </ScreenFrame>
    );
  }
  return (
    <ScreenFrame
      title={`${zone.emoji} Stage ${idx + 1}`}
      theme="quest"
      back={onDone}
      right={<b>{`${score}⭐ · ${index + 1}/${STAGE_LENGTH}`}</b>}
    >
      <ProgressBar
        label="Questions answered"
        part={index}
        total={STAGE_LENGTH}
        color={zone.color}
        style={{ marginBottom: 14 }}
      />
      <ServedCard
        served={served}
        theme="quest"
        waiting="Loading…"
        reveals
        color={zone.color}
        isHeld={!verdict && (response === null || response === "")}
        onPress={verdict ? goOn : check}
      >
        {verdict ? (isLast ? "See result →" : "Next →") : "Check ✓"}
      </ServedCard>
    </ScreenFrame>
  );
}
