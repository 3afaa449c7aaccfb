import { useEffect, useState } from "react";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { OptionGrid } from "../../core/design/OptionGrid.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, INK, TYPE_SCALE, touchPrimaryButton } from "../../core/design/tokens.ts";
import { shuffled } from "../../core/random.ts";
import {
  afterAnswer,
  CHECK_START,
  PLACEMENT_PASSAGES,
  type PlacementPassage,
  type ReadingLevel,
  storeReadingLevel,
} from "./readingLevel.ts";

interface ReadingLevelCheckProps {
  back: () => void;
  /** Called when the child wants the books of the level. */
  onResult?: (level: ReadingLevel) => void;
}

const TITLE = "📊 My reading level";

/** Passages that get harder, until the child stops coping. */
export function ReadingLevelCheck({ back, onResult }: ReadingLevelCheckProps) {
  const [state, setState] = useState(CHECK_START);
  const [level, setLevel] = useState<ReadingLevel | null>(null);

  const answer = (isRight: boolean) => {
    const next = afterAnswer(state, isRight);
    if ("at" in next) return setState(next);
    storeReadingLevel(next);
    setLevel(next);
  };
  const showBooks = (found: ReadingLevel) => {
    onResult?.(found);
    back();
  };

  if (level) {
    return (
      <ScreenFrame title={TITLE} theme="reading" back={back}>
        <Result level={level} onBooks={() => showBooks(level)} />
      </ScreenFrame>
    );
  }
  return (
    <ScreenFrame
      title={TITLE}
      theme="reading"
      back={back}
      right={<strong>{`${state.at + 1}/${PLACEMENT_PASSAGES.length}`}</strong>}
    >
      <Passage key={state.at} passage={PLACEMENT_PASSAGES[state.at]!} onAnswer={answer} />
    </ScreenFrame>
  );
}

interface PassageProps {
  passage: PlacementPassage;
  /** Called a moment after the pick, when the child has seen which answer was right. */
  onAnswer: (isRight: boolean) => void;
}

function Passage({ passage, onAnswer }: PassageProps) {
  const { text, q, opts } = passage;
  const right = opts[passage.answer]!;
  const [options] = useState(() => shuffled(opts));
  const [picked, setPicked] = useState<string | null>(null);
  useEffect(() => {
    if (picked === null) return undefined;
    const isRight = picked === right;
    const timer = setTimeout(() => onAnswer(isRight), isRight ? 650 : 950);
    return () => clearTimeout(timer);
  }, [picked]);

  return (
    <FreshPart label="Passage" lang="en-GB">
      <p style={{ margin: "0 0 12px", color: INK.muted }}>
        Read this on your own, then answer the question. It gets trickier — go as far as you can!
      </p>
      <div style={{ ...CARD, fontSize: 20, lineHeight: 1.7 }}>{text}</div>
      <h2 style={{ ...TYPE_SCALE.heading, margin: "18px 0 10px" }}>{q}</h2>
      <OptionGrid options={options} answer={right} picked={picked} onPick={setPicked} />
    </FreshPart>
  );
}

function Result({ level, onBooks }: { level: ReadingLevel; onBooks: () => void }) {
  return (
    <FreshPart label="Result">
      <div style={{ ...CARD, textAlign: "center", padding: "32px 20px" }}>
        <div aria-hidden="true" style={{ fontSize: 56 }}>
          📚
        </div>
        <h2 style={{ ...TYPE_SCALE.title, margin: "8px 0" }}>{`About ${level.year} level`}</h2>
        <p>
          {level.level >= 5
            ? "You're a confident reader — try the Reading library for longer books."
            : `We'll start you on Phase ${level.phase} decodable books — just right for you.`}
        </p>
        <p style={{ fontSize: 13.5, color: INK.muted }}>
          This is a quick guide to where to start, not a formal assessment.
        </p>
        <button type="button" onClick={onBooks} style={touchPrimaryButton()}>
          Show my books →
        </button>
      </div>
    </FreshPart>
  );
}
