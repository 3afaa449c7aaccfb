import { useEffect, useRef } from "react";
import { UNSEEN } from "../../core/access/Unseen.tsx";
import { INK } from "../../core/design/tokens.ts";
import { audioFirstOn, SAYS_ITSELF, tellNext } from "../../core/media/audioFirst.ts";
import { shownWords } from "../../core/media/shownWords.ts";
import { useMissed } from "../../core/media/useTold.ts";
import { AnswerBoard } from "./AnswerBoard.tsx";
import { DrillWords } from "./cards/DrillWords.tsx";
import { PlayCard } from "./cards/PlayCard.tsx";
import { StarTrack } from "./cards/StarTrack.tsx";
import { QuestionClock, RaceClock } from "./clocks.tsx";
import type { Game } from "./game.ts";
import type { Difficulty, Outcome, Question, QuestionDrill } from "./types.ts";
import { say } from "./useDrill.ts";

const HEADER = ["Round {round} / {rounds}", "*Score {score}*"] as const;

/** What would have been right, where the colours of the options alone tell it. */
function missedIn({ answer, reveal }: Question, outcome: Outcome | null): string | undefined {
  if (!outcome || outcome.right || reveal || answer.by !== "choosing") return undefined;
  for (const option of answer.from)
    if (typeof option !== "string" && option.key === answer.right)
      return option.label ?? option.key;
  return answer.right;
}

/** The line under the question is as high as its longest text: nothing moves under the finger. */
function OutcomeLine({ question, outcome }: { question: Question; outcome: Outcome | null }) {
  const { tip, praise, reveal, facts } = question;
  const line = useRef<HTMLDivElement>(null);
  useMissed(missedIn(question, outcome));
  const verdict = outcome && (outcome.right ? praise : reveal);
  useEffect(
    () => (verdict && audioFirstOn() ? tellNext(shownWords(line.current!)) : undefined),
    [verdict],
  );
  if (!tip && !praise && !reveal) return null;
  const lines = [
    { words: tip, colour: INK.muted, isShown: !verdict },
    { words: praise, colour: INK.success, isShown: verdict && outcome.right },
    { words: reveal, colour: INK.danger, isShown: verdict && !outcome.right, facts },
  ];
  return (
    <div
      ref={line}
      role="status"
      style={{ display: "grid", margin: "8px 0", fontSize: 15, lineHeight: 1.45 }}
    >
      {lines.map(({ words = "", colour, isShown, facts: more }) => (
        <span
          key={colour}
          style={{
            gridArea: "1 / 1",
            minHeight: "1.45em",
            color: colour,
            fontWeight: colour === INK.muted ? 400 : 700,
            visibility: isShown ? "visible" : "hidden",
          }}
        >
          <DrillWords words={words} values={{ given: outcome?.given ?? "" }} />
          {more && (
            <span style={{ display: "block", fontSize: 13, fontWeight: 400, color: INK.muted }}>
              {more}
            </span>
          )}
        </span>
      ))}
    </div>
  );
}

function Hint({ label, says }: NonNullable<Question["hint"]>) {
  return (
    <button
      type="button"
      {...SAYS_ITSELF}
      onClick={() => say(says)}
      style={{
        minHeight: 44,
        marginTop: 8,
        padding: "0 12px",
        fontSize: 14,
        color: INK.muted,
        background: "none",
        border: "none",
        cursor: "pointer",
      }}
    >
      {label}
    </button>
  );
}

/** A sum is large, a sentence small enough for a phone. */
function sizeOf(words: string): number {
  if (words.length <= 7) return 44;
  if (words.length <= 12) return 34;
  return words.length <= 20 ? 26 : 20;
}

interface QuestionCardProps extends Difficulty {
  drill: QuestionDrill;
  game: Game;
  answer: (outcome: Outcome) => void;
  skip: () => void;
  /** The clock of the whole game ran out. */
  timeUp: () => void;
}

/** A question of the game, or the outcome of the answer to it. */
export function QuestionCard(props: QuestionCardProps) {
  const { drill, game, tier, level, answer, skip, timeUp } = props;
  const { question, outcome, round, score } = game;
  const { length, header = HEADER, Above, Picture, feedbackBorder } = drill;
  const rounds = "rounds" in length ? length.rounds : undefined;
  const values = { round: round + 1, rounds, score };
  const isRace = "seconds" in length;
  // In a race the outcome of the last answer still flashes over the next question.
  const shown = drill.delay === undefined ? null : outcome;
  const picture = { question, outcome: shown, tier, level, score };
  return (
    <>
      <PlayCard
        left={<DrillWords words={header[0]} values={values} />}
        right={
          isRace ? (
            <RaceClock seconds={length.seconds} onEnd={timeUp} />
          ) : (
            <DrillWords words={header[1]} values={values} />
          )
        }
        outcome={feedbackBorder === false ? null : outcome}
        asked={question}
      >
        {rounds && <StarTrack results={game.results} rounds={rounds} />}
        {"clock" in length && length.clock && !game.isOver && (
          <QuestionClock
            key={round}
            seconds={length.clock}
            onEnd={() => answer({ right: false })}
          />
        )}
        {Above && <Above {...picture} />}
        {question.symbol && <div style={{ fontSize: 52, lineHeight: 1.2 }}>{question.symbol}</div>}
        {/* The focus stays on the button that was pressed. */}
        <div aria-live="polite">
          {question.lead && (
            <div style={{ fontSize: 15, lineHeight: 1.4, color: INK.muted }}>
              <DrillWords words={question.lead} />
            </div>
          )}
          {question.words && (
            <div
              style={{
                margin: "6px 0 12px",
                color: question.ink && INK[question.ink],
                fontSize: sizeOf(question.words),
                fontWeight: 800,
                lineHeight: 1.3,
              }}
            >
              {question.words}
            </div>
          )}
        </div>
        {Picture && <Picture {...picture} />}
        {question.hint?.isUnderQuestion && <Hint {...question.hint} />}
        <OutcomeLine question={question} outcome={shown} />
        <AnswerBoard
          drill={drill}
          {...picture}
          isOpen={game.isOpen}
          answer={(right, given) => answer({ right, given })}
          skip={skip}
        />
        {question.hint && !question.hint.isUnderQuestion && <Hint {...question.hint} />}
      </PlayCard>
      {/* Colours and tones tell it to nobody who hears the page read. In a race one verdict follows another. */}
      <p role="status" style={UNSEEN}>
        {outcome && <span key={round}>{outcome.right ? "Right!" : "Not quite."}</span>}
      </p>
    </>
  );
}
