import type { ReactNode } from "react";
import { Arrived } from "../../core/access/Arrived.tsx";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { GoOnButton } from "../../core/design/GoOnButton.tsx";
import { ScoreCard } from "../../core/design/ScoreCard.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { COLORS, INK } from "../../core/design/tokens.ts";
import type { RoundQuestion } from "./round.ts";
import type { RunningRound } from "./useRound.ts";

interface RoundFrameProps<Question extends RoundQuestion> {
  title: string;
  /** In place of the title's emoji. */
  picture?: ReactNode;
  theme: string;
  back: () => void;
  round: RunningRound<Question>;
  /** The words on the last question's button. */
  finish?: string;
  /** Of the button that leads on. */
  color?: string;
  /** In place of the questions, once all are answered. */
  result: ReactNode;
  children: (question: Question) => ReactNode;
}

/** The screen of a round: one question at a time with the way on from it, then the result. */
export function RoundFrame<Question extends RoundQuestion>(props: RoundFrameProps<Question>) {
  const { title, picture, theme, back, round, finish = "Finish", color, result, children } = props;
  const { question, number, length, isLast, picked, isRight, next } = round;
  const verdict = isRight ? COLORS.success : COLORS.primary;
  return (
    <ScreenFrame
      title={title}
      picture={picture}
      theme={theme}
      back={back}
      right={question && <strong>{`${number}/${length}`}</strong>}
    >
      {question ? (
        <FreshPart key={number} label={`Question ${number}`} isHeard>
          {children(question)}
          {picked !== null && (
            <Arrived>
              <GoOnButton color={color ?? verdict} marginTop={14} onPress={next}>
                {isLast ? finish : "Next →"}
              </GoOnButton>
            </Arrived>
          )}
        </FreshPart>
      ) : (
        <FreshPart key="result" label="Result" isHeard>
          {result}
        </FreshPart>
      )}
    </ScreenFrame>
  );
}

interface RoundResultProps {
  emoji: string;
  round: Pick<RunningRound<RoundQuestion>, "score" | "length">;
  ink?: string;
  /** What the score counts. */
  unit?: string;
  button: string;
  color?: string;
  onPress: () => void;
}

export function RoundResult(props: RoundResultProps) {
  const { emoji, round, ink = INK.success, unit, button, color, onPress } = props;
  return (
    <ScoreCard emoji={emoji} score={`${round.score}/${round.length}`} ink={ink} unit={unit}>
      <GoOnButton color={color} onPress={onPress}>
        {button}
      </GoOnButton>
    </ScoreCard>
  );
}
