import { useEffect, useState } from "react";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, COLORS } from "../../core/design/tokens.ts";
import { told } from "../../core/ownWords.ts";
import { postDone } from "../../core/progress.ts";
import { pick } from "../../core/random.ts";
import { childCharacters, ghostCharacters, raceOn, startRace } from "./ghostRace.ts";
import { RaceEnd } from "./RaceEnd.tsx";
import { RACE_SENTENCES } from "./raceSentences.ts";
import { TypedLine } from "./TypedLine.tsx";
import { TypingField } from "./TypingField.tsx";
import type { TypingResult } from "./types.ts";

const REDRAW_MS = 80;

interface GhostRaceProps {
  ghostWpm: number;
  back: () => void;
  onAgain: () => void;
}

/** One sentence against a ghost: whoever reaches its end first wins. */
export function GhostRace({ ghostWpm, back, onAgain }: GhostRaceProps) {
  const [race, setRace] = useState(() => startRace(told(pick(RACE_SENTENCES)), ghostWpm));
  const { sentence, typed, result } = race;
  const isRunning = race.startedAt !== null && !result;

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setRace((old) => raceOn(old, Date.now())), REDRAW_MS);
    return () => clearInterval(timer);
  }, [isRunning]);

  useEffect(() => {
    if (!result) return;
    const typing: TypingResult = { wpm: result.wpm, accuracy: result.acc };
    postDone("/kid/typing", typing).catch(() => {});
  }, [result]);

  return (
    <ScreenFrame title="🏁 Typing race" theme="practice" back={back}>
      {result ? (
        <RaceEnd result={result} back={back} onAgain={onAgain} />
      ) : (
        <>
          <div style={{ ...CARD, display: "grid", gap: 10, marginBottom: 12, padding: 16 }}>
            <RaceBar
              name="You"
              emoji="🏎️"
              color={COLORS.success}
              share={childCharacters(race) / sentence.length}
            />
            <RaceBar
              name="The ghost"
              emoji="👻"
              color={COLORS.danger}
              share={ghostCharacters(race) / sentence.length}
            />
          </div>
          <div style={CARD}>
            <TypedLine line={sentence} typed={typed} />
            <TypingField
              typed={typed}
              onType={(text) => setRace((old) => raceOn(old, Date.now(), text))}
              placeholder="Type to start the race…"
            />
          </div>
        </>
      )}
    </ScreenFrame>
  );
}

interface RaceBarProps {
  name: string;
  emoji: string;
  color: string;
  share: number;
}

function RaceBar({ name, emoji, color, share }: RaceBarProps) {
  return (
    <div style={{ display: "flex", alignItems: "center", gap: 8 }}>
      <span aria-hidden="true" style={{ width: 26, fontSize: 18 }}>
        {emoji}
      </span>
      <div
        role="progressbar"
        aria-label={name}
        aria-valuenow={Math.round(100 * share)}
        style={{ flex: 1, height: 12, borderRadius: 6, background: "#e5e7eb", overflow: "hidden" }}
      >
        <div
          style={{
            width: `${100 * share}%`,
            height: "100%",
            background: color,
            transition: "width 0.1s linear",
          }}
        />
      </div>
    </div>
  );
}
