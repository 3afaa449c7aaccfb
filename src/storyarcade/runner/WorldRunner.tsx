import { type CSSProperties, type MouseEvent, useEffect, useRef, useState } from "react";
import { muteGameFrame, relayKeyToFrame, setArcadeMuted } from "../../arcade/feed/arcadeMute.ts";
import { Dialog } from "../../core/access/Dialog.tsx";
import { FrameEnd } from "../../core/access/FrameEnd.tsx";
import { leadOut, useLeadOut } from "../../core/access/leadOut.ts";
import { gameTier, useActivityLevel } from "../../core/activityLevel.ts";
import { useNoReload } from "../../core/lazyScreen.tsx";
import { celebrate } from "../../core/media/celebrate.ts";
import { NOT_HERE, whenBack } from "../../core/onDevice.ts";
import type { LaunchGame } from "../../stage3d/contract.ts";
import { NO_SKILL } from "../storyGames/chooseSkill.ts";
import { AREA, CANVAS, COLUMN, DARK, SECOND, WIDE, WINDOW } from "./look.ts";
import { Notice } from "./Notice.tsx";
import { QuestionOverlay } from "./QuestionOverlay.tsx";
import type { WorldStart, WorldVisit } from "./startWorld.ts";
import { TouchPad, typeKey } from "./TouchPad.tsx";
import type { WorldOutcome } from "./types.ts";
import { useWorld, type WorldView } from "./useWorld.ts";
import { WorldBar } from "./WorldBar.tsx";
import { WorldIntro } from "./WorldIntro.tsx";

interface WorldRunnerProps extends WorldVisit {
  year?: number;
  onExit: () => void;
  /** Opens another world in place of this one. */
  onLaunch?: LaunchGame;
}

const SKILLS_MS = 6000;

type Start = Omit<WorldStart, "canvas" | "signal">;

/** Plays one world in the whole window: what it is, the world with its header, and how it went. */
export function WorldRunnerScreen({ year, onExit, onLaunch, ...visit }: WorldRunnerProps) {
  const { entry, runner } = visit;
  useNoReload();
  const { level, record } = useActivityLevel(`arcade3d-${entry.id}`);
  const tier = gameTier(year, level);
  const keys = typeof runner.keys === "function" ? runner.keys(tier, level) : runner.keys;
  const actionOf = (childLevel: number) =>
    (typeof runner.action === "function" ? runner.action(childLevel) : runner.action) ?? "GO";
  const [start, setStart] = useState<(Start & { n: number; keys: string; about: string }) | null>(
    null,
  );
  const [outcome, setOutcome] = useState<WorldOutcome | null>(null);
  const wayOut = useRef<HTMLButtonElement>(null);
  const area = useRef<HTMLDivElement>(null);
  const { view, focusWorld, isIndoors, rest, keepClear } = useWorld(visit, area, start);
  const coarse = matchMedia("(pointer: coarse)").matches;

  // The world comes while its card is read. A failure is told when it is played.
  useEffect(() => void runner.load().catch(() => {}), []);

  const isAway = !!start && view.phase === "away";
  // What it asks about comes with the network, too.
  const patience = runner.world || visit.skill.id !== NO_SKILL ? 0 : SKILLS_MS;
  useEffect(() => (isAway ? whenBack(play, patience) : undefined), [isAway, patience]);

  const frame = () => area.current?.querySelector("iframe");
  const play = () => {
    setOutcome(null);
    setStart({
      n: (start?.n ?? 0) + 1,
      keys,
      about: visit.skill.label,
      tier,
      childLevel: level,
      year,
      launchGame: onLaunch,
      onFinish(end) {
        const result = runner.end(end);
        setOutcome(result);
        if (result.won) celebrate();
        void record(result.score || 0, result.won);
      },
    });
  };
  const again = () => {
    if (keys === start?.keys) return play();
    // Another level, another game: its keys are read first.
    setOutcome(null);
    setStart(null);
  };
  const turnSound = (muted: boolean) => {
    setArcadeMuted(muted);
    muteGameFrame(frame());
  };
  /** After a press by mouse or finger the keys belong to the world again. */
  const giveBack = ({ detail }: MouseEvent) => {
    if (detail > 0 && start && !outcome) focusWorld();
  };

  // In a hall Escape leads out of the hall first.
  useLeadOut(() => (isIndoors() ? null : wayOut.current));

  return (
    <Dialog label={entry.title} backdrop={WINDOW} style={COLUMN}>
      <WorldBar
        title={entry.title}
        about={`${start?.about ?? visit.skill.label} · level ${start?.tier ?? tier}`}
        pills={start ? view.pills : []}
        wayOut={wayOut}
        onExit={onExit}
        turnSound={turnSound}
        onClick={giveBack}
      />
      <div
        ref={area}
        onLoadCapture={({ target }) => {
          if (target instanceof HTMLIFrameElement && !runner.town)
            leadOut(target, () => wayOut.current);
        }}
        style={AREA}
      >
        {start && (
          // biome-ignore lint/a11y/noInteractiveElementToNoninteractiveRole: its keys are the game's
          <canvas
            key={start.n}
            role="application"
            aria-label={entry.title}
            tabIndex={runner.iframe ? -1 : 0}
            style={CANVAS}
          />
        )}
        {!start && (
          <WorldIntro
            entry={entry}
            runner={runner}
            keys={keys}
            action={actionOf(level)}
            coarse={coarse}
            play={play}
          />
        )}
        {start && <WorldDelay view={view} play={play} onExit={onExit} />}
        {start && view.phase === "play" && !outcome && (
          // biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: only hands the focus back
          <div onClick={giveBack}>
            <QuestionOverlay
              {...view}
              coarse={coarse}
              rest={rest}
              keepClear={keepClear}
              how={entry.answers}
              isPage={!!runner.iframe}
            />
            {coarse && !runner.isTouched && (!runner.world || runner.town) && (
              <TouchPad
                action={actionOf(start.childLevel)}
                extra={runner.padKeys?.filter(
                  ([code]) => code !== "ShiftLeft" || /shift/i.test(start.keys),
                )}
                send={(code, down) =>
                  runner.iframe ? relayKeyToFrame(frame(), code, down) : typeKey(code, down)
                }
              />
            )}
          </div>
        )}
        {outcome && (
          <WorldEnd
            outcome={outcome}
            runner={runner}
            again={again}
            explore={() => setOutcome(null)}
            onExit={onExit}
          />
        )}
      </div>
      {start && runner.iframe && <FrameEnd next={wayOut} />}
    </Dialog>
  );
}

interface WorldDelayProps {
  view: WorldView;
  play: () => void;
  onExit: () => void;
}

/** Why there is no world yet: it is being built, is not on this device, or has failed. */
function WorldDelay({ view, play, onExit }: WorldDelayProps) {
  return (
    <>
      {view.phase === "loading" && (
        <p role="status" style={WAITING}>
          Building the world…
        </p>
      )}
      {view.phase === "away" && (
        <Notice
          emoji="📡"
          title={NOT_HERE.title}
          ways={
            <>
              <button type="button" onClick={play} style={WIDE}>
                Try again
              </button>
              <button type="button" onClick={onExit} style={SECOND}>
                Back to the arcade
              </button>
            </>
          }
        >
          <p>{NOT_HERE.way}</p>
        </Notice>
      )}
      {view.phase === "error" && (
        <Notice
          emoji="🚧"
          title={view.error}
          ways={
            <button type="button" onClick={onExit} style={WIDE}>
              Back to the arcade
            </button>
          }
        />
      )}
    </>
  );
}

interface WorldEndProps extends Pick<WorldVisit, "runner"> {
  outcome: WorldOutcome;
  again: () => void;
  /** A town stays open to who has finished there. */
  explore: () => void;
  onExit: () => void;
}

/** How it went, and where to go from there. */
function WorldEnd({ outcome, runner, again, explore, onExit }: WorldEndProps) {
  return (
    <Notice
      emoji={outcome.won ? "🏆" : "💔"}
      title={outcome.won ? "You made it" : "Not this time"}
      isAside={outcome.won}
      after={outcome.won ? runner.triumph : 0}
      ways={
        <>
          <button type="button" onClick={again} style={WIDE}>
            Again
          </button>
          {runner.town && (
            <button type="button" onClick={explore} style={SECOND}>
              Keep exploring
            </button>
          )}
          <button type="button" onClick={onExit} style={SECOND}>
            All games
          </button>
        </>
      }
    >
      <p>{outcome.line}</p>
    </Notice>
  );
}
const WAITING: CSSProperties = {
  position: "absolute",
  inset: 0,
  display: "grid",
  placeItems: "center",
  margin: 0,
  background: DARK.ground,
  fontSize: 18,
  fontWeight: 700,
};
