import { useRef, useState } from "react";
import { gameTier, useActivityLevel } from "../../core/activityLevel.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { DoneCard, type Ended } from "./cards/DoneCard.tsx";
import { NewCard } from "./cards/NewCard.tsx";
import { ReadyCard } from "./cards/ReadyCard.tsx";
import { targetOf } from "./game.ts";
import { QuestionCard } from "./QuestionCard.tsx";
import type { Difficulty, Drill, QuestionDrill, Result } from "./types.ts";
import { useDrill } from "./useDrill.ts";

function lengthOf(drill: Drill): number | undefined {
  if ("Play" in drill) return drill.rounds;
  return "rounds" in drill.length ? drill.length.rounds : undefined;
}

function targetFor(drill: Drill, difficulty: Difficulty, year?: number): number {
  return "Play" in drill ? drill.target(difficulty) : targetOf(drill, difficulty.level, year);
}

interface QuestionPlayProps extends Difficulty {
  drill: QuestionDrill;
  finish: (score: number) => void;
}

/** One game: question after question, until the last one or until the clock runs out. */
function QuestionPlay({ drill, finish, ...difficulty }: QuestionPlayProps) {
  const game = useDrill(drill, difficulty, finish);
  return <QuestionCard drill={drill} {...difficulty} {...game} />;
}

interface DrillFrameProps {
  id: string;
  drill: Drill;
  /** The game's own picture, as the arcade lists it. */
  emoji?: string;
  /** The child's school year. */
  year?: number;
}

/** One drill: the ready card, a game, its result, and another game. */
export function DrillFrame({ id, drill, emoji, year }: DrillFrameProps) {
  const { level, best, plays, record } = useActivityLevel(drill.levelKey ?? id);
  const difficulty = { level, tier: gameTier(year, level) };
  const target = targetFor(drill, difficulty, year);
  const rounds = lengthOf(drill);
  const [game, setGame] = useState(0);
  const [ended, setEnded] = useState<(Ended & { plays: number }) | null>(null);
  // The clock and the last answer may both end a game, and its level may arrive while it is played.
  const latest = useRef({ target, isPlaying: false });
  latest.current.target = target;

  const start = () => {
    latest.current.isPlaying = true;
    setEnded(null);
    setGame(game + 1);
  };

  const finish = (result: Result) => {
    if (!latest.current.isPlaying) return;
    latest.current.isPlaying = false;
    const success = result.success ?? result.score >= latest.current.target;
    setEnded({ ...result, success, target: latest.current.target, rounds, plays });
    if (success) celebrate();
    void record(result.score, success);
  };

  if (ended) {
    // The reply to this game's record counts it, and brings the new level.
    const newLevel = plays > ended.plays ? level : undefined;
    return (
      <NewCard key="done">
        <DoneCard drill={drill} ended={ended} newLevel={newLevel} onAgain={start} />
      </NewCard>
    );
  }
  if (game === 0) {
    const card = { ...difficulty, drill, emoji, best, target, rounds };
    return (
      <NewCard key="ready">
        <ReadyCard {...card} onStart={start} />
      </NewCard>
    );
  }
  return (
    <NewCard key={game}>
      {"Play" in drill ? (
        <drill.Play {...difficulty} finish={finish} />
      ) : (
        <QuestionPlay drill={drill} {...difficulty} finish={(score) => finish({ score })} />
      )}
    </NewCard>
  );
}

/** The drill as the arcade opens it. */
export function drillView(id: string, drill: Drill, emoji: string) {
  return ({ year }: { year?: number }) => (
    <DrillFrame id={id} drill={drill} emoji={emoji} year={year} />
  );
}
