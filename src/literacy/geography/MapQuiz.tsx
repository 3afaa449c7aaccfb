import { useCallback, useState } from "react";
import { CARD, COLORS, GHOST_BUTTON, INK } from "../../core/design/tokens.ts";
import { useTold } from "../../core/media/useTold.ts";
import { shuffle } from "../../core/random.ts";
import { RoundFrame, RoundResult } from "../rounds/RoundFrame.tsx";
import { useRound } from "../rounds/useRound.ts";
import { MAP_QUIZ_NAMES, mapDisplayName } from "./mapNames.ts";
import { viewAround, WHOLE_MAP } from "./mapPress.ts";
import { WorldMap } from "./WorldMap.tsx";

const draw = () =>
  shuffle(MAP_QUIZ_NAMES)
    .slice(0, 8)
    .map((answer) => ({ topic: "Map skills", answer }));

interface MapQuestionProps {
  target: string;
  picked: string | null;
  isRight: boolean;
  onPick: (name: string) => void;
}

function MapQuestion({ target, picked, isRight, onPick }: MapQuestionProps) {
  const [view, setView] = useState(WHOLE_MAP);
  const isWhole = view.width === WHOLE_MAP.width;
  const pick = useCallback(
    (name: string) => {
      onPick(name);
      // Where the country really lies may be far from what is in sight.
      if (name !== target) setView(viewAround([name, target]));
    },
    [onPick, target],
  );
  const missed =
    picked === null || isRight
      ? undefined
      : `That was ${mapDisplayName(picked)}. ${mapDisplayName(target)} is shown in green.`;
  useTold(missed);
  return (
    <>
      <p style={{ ...CARD, margin: "0 0 12px", padding: 14, fontSize: 17, lineHeight: 1.4 }}>
        Find <strong style={{ color: INK.primary }}>{mapDisplayName(target)}</strong> — tap it on
        the map.
      </p>
      <div style={{ ...CARD, padding: 8 }}>
        <WorldMap view={view} onView={setView} target={target} picked={picked} onPick={pick} />
        <div
          style={{ display: "flex", alignItems: "center", gap: 10, minHeight: 44, marginTop: 8 }}
        >
          {!isWhole && (
            <button
              type="button"
              onClick={() => setView(WHOLE_MAP)}
              style={{ ...GHOST_BUTTON, flexShrink: 0 }}
            >
              🌍 Whole map
            </button>
          )}
          {picked === null && (
            <span style={{ fontSize: 13.5, lineHeight: 1.4, color: INK.muted }}>
              {isWhole
                ? "Where countries lie close together, a tap shows them larger."
                : `Now tap ${mapDisplayName(target)}.`}
            </span>
          )}
        </div>
      </div>
      {picked !== null && (
        <p
          role="status"
          style={{
            ...CARD,
            margin: "12px 0 0",
            padding: 14,
            lineHeight: 1.5,
            fontWeight: 700,
            color: isRight ? INK.success : INK.danger,
          }}
        >
          {missed ? `✗ ${missed}` : "✓ Correct!"}
        </p>
      )}
    </>
  );
}

export function MapQuiz({ back }: { back: () => void }) {
  const round = useRound("Geography", draw);
  return (
    <RoundFrame
      title="🌍 Find it on the map"
      theme="geo"
      back={back}
      round={round}
      color={COLORS.success}
      result={
        <RoundResult
          emoji="🌍"
          round={round}
          button="Play again →"
          onPress={() => round.restart(round.questions)}
        />
      }
    >
      {({ answer }) => (
        <MapQuestion
          target={answer}
          picked={round.picked}
          isRight={round.isRight}
          onPick={round.pick}
        />
      )}
    </RoundFrame>
  );
}
