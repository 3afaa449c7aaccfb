import { useEffect, useState } from "react";
import { useCountdown } from "../../core/countdown.ts";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../core/design/themes.ts";
import { GAME_QUESTION_TYPES, type GameSkill } from "../../core/gameSkills.ts";
import { GameClock } from "../parts/GameClock.tsx";
import { fetchGameQuestion } from "../served/fetchGameQuestion.ts";
import { ServedCard } from "../served/ServedCard.tsx";
import { useServedQuestion } from "../served/useServedQuestion.ts";
import { type ReviewEntry, reviewEntry, SPRINT_MS } from "./sprint.ts";

export interface SprintResult {
  review: ReviewEntry[];
  /** Glowbits that the answers have earned. */
  gained: number;
}

interface SprintRunProps {
  back: () => void;
  skills: GameSkill[];
  onEnd: (result: SprintResult) => void;
}

/** A minute of questions, one right after the other. */
export function SprintRun({ back, skills, onEnd }: SprintRunProps) {
  const [deadline] = useState(() => Date.now() + SPRINT_MS);
  const [result, setResult] = useState<SprintResult>({ review: [], gained: 0 });
  const seconds = useCountdown(deadline, () => onEnd(result));
  const served = useServedQuestion();

  const ask = () => served.ask(() => fetchGameQuestion(skills, 0, GAME_QUESTION_TYPES));
  useEffect(() => {
    ask();
  }, []);

  const answer = async () => {
    const { item, response } = served;
    const verdict = await served.grade();
    if (!verdict || !item) return;
    setResult(({ review, gained }) => ({
      review: [...review, reviewEntry(item, response, verdict)],
      gained: gained + ((verdict.correct && verdict.awarded) || 0),
    }));
    ask();
  };

  const count = result.review.filter(({ correct }) => correct).length;
  return (
    <ScreenFrame
      title="⚡ Sprint"
      theme="sprint"
      back={back}
      right={<GameClock seconds={seconds} count={count} />}
    >
      <ServedCard
        served={served}
        theme="sprint"
        waiting="…"
        color={themeFor("sprint").accent}
        onPress={answer}
      >
        Go! →
      </ServedCard>
    </ScreenFrame>
  );
}
