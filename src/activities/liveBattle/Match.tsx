import { useEffect, useRef, useState } from "react";
import { LoadState } from "../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { GameCard, HEADLINE } from "../parts/GameCard.tsx";
import { followMatch, NEW_MATCH } from "./followMatch.ts";
import { MatchQuestion } from "./MatchQuestion.tsx";
import { MatchResult } from "./MatchResult.tsx";
import { ProgressRows } from "./ProgressRows.tsx";

interface MatchProps {
  id: string | number;
  back: () => void;
  onAgain: () => void;
}

/** One match, from its first question to the result. */
export function Match({ id, back, onAgain }: MatchProps) {
  const [view, setView] = useState(NEW_MATCH);
  const match = useRef<ReturnType<typeof followMatch> | null>(null);
  useEffect(() => {
    const followed = followMatch(id, setView);
    match.current = followed;
    return followed.leave;
  }, [id]);

  const { state, claim, response, verdict } = view;
  const frame = { title: "⚔️ Live Battle", theme: "battle", back };
  if (!state) {
    return (
      <ScreenFrame {...frame}>
        <LoadState error={null} onRetry={() => {}} />
      </ScreenFrame>
    );
  }
  if (state.status === "done") {
    return (
      <ScreenFrame {...frame}>
        <MatchResult state={state} claim={claim} onAgain={onAgain} onDone={back} />
      </ScreenFrame>
    );
  }
  const { question, me, total = 0, opponent } = state;
  return (
    <ScreenFrame {...frame} right={<b>{`Q${Math.min((me?.idx ?? 0) + 1, total)}/${total}`}</b>}>
      <ProgressRows state={state} />
      {me?.done ? (
        <GameCard label="Waiting" emoji="⏳">
          <p role="status" style={HEADLINE}>
            You've finished! Waiting for{" "}
            <span translate={false}>{opponent?.name || "your opponent"}</span>…
          </p>
        </GameCard>
      ) : question ? (
        <MatchQuestion
          question={question}
          response={response}
          verdict={verdict}
          onChange={(next) => setView((old) => (old.verdict ? old : { ...old, response: next }))}
          onAnswer={async () => match.current?.answer(question.index, response)}
        />
      ) : (
        <LoadState error={null} onRetry={() => {}} />
      )}
    </ScreenFrame>
  );
}
