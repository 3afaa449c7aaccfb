import {
  type CSSProperties,
  type ReactNode,
  useCallback,
  useEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from "react";
import { catcherGame } from "../../arcade/kit/mechanics.ts";
import { PlayPanel } from "../../arcade/kit/PlayPanel.tsx";
import type { MechanicQuestion } from "../../arcade/kit/types.ts";
import { INK, textInk } from "../../core/design/tokens.ts";
import { useTold } from "../../core/media/useTold.ts";
import { mechanicIdFor, mechanicRegistry } from "../registry.ts";
import { chapterOf, type SubskillRecord } from "../sagas.ts";
import { CutScene } from "./CutScene.tsx";
import { makeDrone } from "./drone.ts";
import { HowTo } from "./HowTo.tsx";
import { type HoneTarget, honeContentSource, type Supply } from "./honeSource.ts";
import type { Place } from "./Landscape.tsx";
import { Opening } from "./Opening.tsx";
import { RunFoot } from "./RunFoot.tsx";
import { RunFrame } from "./RunFrame.tsx";
import { biomeFor } from "./scenery.ts";
import {
  createStory,
  honeTier,
  narrationOf,
  playedYear,
  STORY_BEATS,
  type StoryMoment,
  TRIUMPH,
  tierProfileFor,
} from "./story.ts";
import { honeTheme, placeOf } from "./theme.ts";

/** What a run was answered like, by the first answer to each question. */
export interface HoneTally {
  correct: number;
  answered: number;
}

interface HoneRunProps {
  record: SubskillRecord | null;
  target: HoneTarget;
  /** So many rounds that end right master the skill. */
  levels?: number;
  year?: number;
  /** Where it is played, if not in the saga's own place. */
  at?: Place;
  /** The emoji of the gear. */
  gear: string;
  /** What stands above the game, where that is not the saga's chapter. */
  heading?: { title: ReactNode; skill: string; leave: string };
  onLeave: () => void;
  /** Called once. The child may have left by then: it has mastered the skill all the same. */
  onMastered: (tally: HoneTally) => void;
  /** The skill has no questions that a game can ask. */
  onDead: () => void;
}

/** The hit is seen before the story goes on. */
const HIT_MS = 450;
const TRIUMPH_MS = 2600;
const TOLD_MS = 4500;
/** After so long a wait a first sum bridges the rest of it. */
const PATIENCE_MS = 3000;

/** On its side a phone has no room for the foot: there the game itself tells what was right. */
const isLow = () => matchMedia("(max-height: 500px)").matches;

/**
 * One play-through in which a skill is honed: its saga's game on real questions, and a story that moves
 * on with each right answer. It has no defeat. Another run is another view, with a new key.
 */
export function HoneRun(props: HoneRunProps) {
  const { record, target, levels = 5, year, at, gear, heading, onLeave } = props;
  const latest = useRef(props);
  latest.current = props;

  const profile = tierProfileFor(year);
  const [run] = useState(() => {
    const story = createStory(levels);
    const place = at ? { ...at, weather: profile.ambient } : placeOf(record, profile.ambient);
    return { story, place, theme: honeTheme(record, place, story) };
  });
  const { story, place, theme } = run;
  const { beat } = useSyncExternalStore(story.watch, story.now);
  const entry = mechanicRegistry[mechanicIdFor(record)] ?? catcherGame;
  const { Mechanic } = entry;

  const [game, setGame] = useState(0);
  const [supply, setSupply] = useState<Supply>("coming");
  const [cut, setCut] = useState<{ from: StoryMoment; to: StoryMoment } | null>(null);
  const [missed, setMissed] = useState<MechanicQuestion | null>(null);
  /** Until the first answer the child is told how the game is played. */
  const [isNew, setNew] = useState(true);
  const [hasMovedOn, setMovedOn] = useState(false);
  useTold(isNew || beat > 0 ? undefined : record?.storyIntro);

  const drone = useDrone(record, beat);

  const source = useMemo(() => {
    const tally: HoneTally = { correct: 0, answered: 0 };

    function strike(): void {
      const from = story.now();
      story.strike();
      const to = story.now();
      if (to.beat === from.beat) return;
      if (to.beat === TRIUMPH) {
        drone.current?.triumph();
        // Not cancelled when the child leaves: what is mastered is mastered.
        setTimeout(() => latest.current.onMastered({ ...tally }), TRIUMPH_MS);
      }
      setTimeout(() => {
        setCut({ from, to });
        setMovedOn(true);
      }, HIT_MS);
    }

    return honeContentSource(target, {
      onAnswer(question, correct, endedRight) {
        setNew(false);
        setMissed(endedRight || isLow() ? null : { ...question });
        if (story.now().beat === TRIUMPH) return;
        tally.answered += 1;
        if (correct) tally.correct += 1;
        if (endedRight) strike();
      },
      onSupply(now) {
        setSupply(now);
        if (now === "none") latest.current.onDead();
      },
    });
  }, []);
  useEffect(() => {
    void Mechanic.preload?.();
    source.prime();
    return source.stop;
  }, []);

  const hasBegun = useBeginning(supply);
  const isLost = supply === "lost";

  useEffect(() => {
    if (!missed) return undefined;
    const timer = setTimeout(() => setMissed(null), TOLD_MS);
    return () => clearTimeout(timer);
  }, [missed]);

  const endCut = useCallback(() => setCut(null), []);
  const finish = () => {
    if (story.now().beat !== TRIUMPH) setGame((count) => count + 1);
  };

  const { accent } = place;
  const chapter = record ? `${record.item} · ${record.subskill}` : "Power";
  return (
    <RunFrame
      place={place}
      beat={beat}
      title={`${gear} ${chapter} · Ch. ${record ? chapterOf(record) : 1}/6`}
      skill={`Honing: ${target.label}`}
      {...heading}
      onLeave={onLeave}
    >
      <PlayPanel theme={theme} leave={onLeave}>
        {hasBegun && !isLost ? (
          <Mechanic
            key={game}
            theme={theme}
            content={source}
            tier={honeTier(year)}
            stage={Math.min(5, beat + 1)}
            twist={{ speed: profile.pace, options: profile.options }}
            year={playedYear(year)}
            rounds={levels}
            paused={!!cut}
            hostTells={!isLow()}
            onFinish={finish}
          />
        ) : (
          <Opening place={place} moment={story.now()} hero={theme.actor}>
            {isLost ? "Waiting for the network…" : record?.subskill}
          </Opening>
        )}
        <RunFoot beat={beat} accent={accent} isFirst={!hasMovedOn}>
          {missed ? (
            <Missed question={missed} accent={accent} />
          ) : isNew ? (
            <HowTo game={entry} accent={accent} />
          ) : beat === 0 ? (
            record?.storyIntro
          ) : undefined}
        </RunFoot>
        {cut && (
          <CutScene
            key={cut.to.beat}
            place={place}
            hero={theme.actor}
            from={cut.from}
            to={cut.to}
            id={record?.id ?? target.id}
            label={STORY_BEATS[cut.to.beat]!.label}
            text={narrationOf(cut.to.beat, record, new Date().getDate())}
            stays={cut.to.beat === TRIUMPH}
            onEnd={endCut}
          />
        )}
      </PlayPanel>
    </RunFrame>
  );
}

/** The hum of a place, which rises with the danger of the story. */
function useDrone(record: SubskillRecord | null, beat: number) {
  const drone = useRef<ReturnType<typeof makeDrone> | null>(null);
  useEffect(() => {
    const made = makeDrone(biomeFor(record));
    drone.current = made;
    return made.stop;
  }, []);
  useEffect(() => drone.current?.setDanger(STORY_BEATS[beat]!.danger), [beat]);
  return drone;
}

/** The game starts with a real question; when the network is gone, with nothing else. */
function useBeginning(supply: Supply): boolean {
  const [hasBegun, setBegun] = useState(false);
  useEffect(() => {
    if (hasBegun) return undefined;
    if (supply === "there") setBegun(true);
    if (supply !== "coming") return undefined;
    const timer = setTimeout(() => setBegun(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [supply, hasBegun]);
  return hasBegun;
}

function Missed({ question, accent }: { question: MechanicQuestion; accent: string }) {
  return (
    <>
      {/* The next question is there by now, often with the same number among its answers. */}
      <span style={ASKED}>{question.prompt}</span>💡 It was{" "}
      <b style={{ color: textInk(accent) }}>{question.answer}</b> — you'll catch it next strike!
    </>
  );
}

const ASKED: CSSProperties = {
  display: "block",
  maxWidth: "min(88vw, 700px)",
  overflow: "hidden",
  color: INK.muted,
  whiteSpace: "nowrap",
  textOverflow: "ellipsis",
};
