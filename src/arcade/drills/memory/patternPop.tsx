import { useEffect, useRef, useState } from "react";
import { beep } from "../../../core/media/sound.ts";
import { PlayCard } from "../cards/PlayCard.tsx";
import type { OwnDrill, PlayProps } from "../types.ts";
import { useLater } from "../useLater.ts";
import {
  longerPattern,
  PATTERN_PADS,
  padTapped,
  patternScore,
  patternStep,
  patternTarget,
  startPattern,
} from "./pattern.ts";

function PatternPlay({ tier, level, finish }: PlayProps) {
  const [game, setGame] = useState(() => startPattern(tier));
  // The tier may rise in the middle of a game when the child's level arrives.
  const [step] = useState(() => patternStep(tier));
  const [lit, setLit] = useState<{ pad: number } | null>(null);
  // Two quick taps come before the view is drawn again.
  const current = useRef(game);
  const later = useLater();

  const show = (next: typeof game) => {
    current.current = next;
    setGame(next);
  };

  const light = (pad: number, ms: number) => {
    const flash = { pad };
    setLit(flash);
    later(() => setLit((now) => (now === flash ? null : now)), ms);
  };

  const { sequence, phase, pads } = game;
  useEffect(() => {
    let next = 0;
    const timer = setInterval(() => {
      const pad = sequence[next++];
      if (pad === undefined) {
        clearInterval(timer);
        show({ ...current.current, phase: "repeat" });
        return;
      }
      light(pad, step - 120);
      beep(PATTERN_PADS[pad]!.tone, step - 120);
    }, step);
    return () => clearInterval(timer);
  }, [sequence]);

  const tap = (pad: number) => {
    const before = current.current;
    const after = padTapped(before, pad);
    if (after === before) return;
    show(after);
    if (after.phase === "over") {
      beep(160, 200);
      finish({ score: patternScore(after, level) });
      return;
    }
    light(pad, 140);
    beep(PATTERN_PADS[pad]!.tone, 90);
    if (after.phase === "done") {
      beep(880, 120);
      later(() => show(longerPattern(after)), 500);
    }
  };

  return (
    <PlayCard
      left={`Length ${sequence.length}`}
      right={`best this game ${sequence.length - 1}`}
      asked={phase === "repeat"}
    >
      <div role="status" style={{ fontSize: 22, fontWeight: 800 }}>
        {phase === "repeat" ? "👆 Your turn!" : "👀 Watch…"}
      </div>
      <div
        style={{
          display: "grid",
          gridTemplateColumns: `repeat(${pads === 3 ? 3 : 2}, 1fr)`,
          gap: 14,
          maxWidth: 340,
          margin: "18px auto 8px",
        }}
      >
        {PATTERN_PADS.slice(0, pads).map(({ name, colour, lit: bright }, pad) => {
          const isLit = lit?.pad === pad;
          return (
            <button
              key={name}
              type="button"
              aria-label={name}
              aria-disabled={phase !== "repeat"}
              onClick={() => tap(pad)}
              style={{
                aspectRatio: "1",
                border: "none",
                borderRadius: 22,
                background: isLit ? bright : colour,
                boxShadow: isLit ? `0 0 0 5px ${bright}, 0 0 26px 8px ${bright}` : "none",
                cursor: "pointer",
                touchAction: "manipulation",
              }}
            />
          );
        })}
      </div>
    </PlayCard>
  );
}

export const patternPop: OwnDrill = {
  target: ({ level }) => patternTarget(level),
  ruleSentence:
    "Watch the pads, then tap them back in order. Repeat a sequence of {target} to level up!",
  unitWord: "longest sequence",
  failLine: "So close — go one longer to level up!",
  Play: PatternPlay,
};
