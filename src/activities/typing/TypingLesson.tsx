import { type FormEvent, useState } from "react";
import { isDoubleTap } from "../../core/access/doubleTap.ts";
import { errorText } from "../../core/api.ts";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, COLORS, touchPrimaryButton } from "../../core/design/tokens.ts";
import { told } from "../../core/ownWords.ts";
import { type Earned, ONCE_SENT, postDone } from "../../core/progress.ts";
import { useBusy } from "../../core/useBusy.ts";
import { type LessonEnd, LessonResult } from "./LessonResult.tsx";
import { TypedLine } from "./TypedLine.tsx";
import { TypingField } from "./TypingField.tsx";
import type { TypingLessonRecord, TypingResult } from "./types.ts";
import { typingProgress, withResult } from "./typingProgress.ts";
import { lessonResult, lineResult } from "./typingScore.ts";

interface TypingLessonProps {
  lesson: TypingLessonRecord;
  back: () => void;
}

/** What was typed of a line, and when its first key was pressed. */
interface Typed {
  text: string;
  startedAt: number | null;
}

const NOTHING: Typed = { text: "", startedAt: null };

/** A lesson: its lines are typed and checked one after the other. */
export function TypingLesson({ lesson, back }: TypingLessonProps) {
  const { id, title, lines, target } = lesson;
  const [position, setPosition] = useState(0);
  const [typed, setTyped] = useState(NOTHING);
  const [results, setResults] = useState<TypingResult[]>([]);
  const [end, setEnd] = useState<LessonEnd | null>(null);
  const [busy, run] = useBusy();
  const line = told(lines[position] as string);
  const isChecked = results.length > position;
  const isLast = position === lines.length - 1;

  if (end) {
    return (
      <ScreenFrame title={`⌨️ ${title}`} theme="practice" back={back}>
        <LessonResult end={end} target={target} back={back} />
      </ScreenFrame>
    );
  }

  const check = () => {
    const now = Date.now();
    const seconds = (now - (typed.startedAt ?? now)) / 1000;
    setResults([...results, lineResult(line, typed.text, seconds)]);
  };
  const goOn = () => {
    setPosition(position + 1);
    setTyped(NOTHING);
  };
  const finish = async () => {
    const result = lessonResult(results);
    typingProgress.set(withResult(typingProgress.get(), id, result));
    const show = (reply: Earned | null) => {
      const error = reply ? undefined : `Saved. Your ⭐ come ${ONCE_SENT}.`;
      setEnd({ ...result, awarded: reply?.awarded ?? 0, ...(error && { error }) });
    };
    try {
      show(await postDone("/kid/typing", result, show));
    } catch (failure) {
      setEnd({ ...result, awarded: 0, error: errorText(failure) });
    }
  };
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (!isChecked) {
      if (typed.text.length >= line.length) check();
    } else if (isLast) run(finish);
    else goOn();
  };

  return (
    <ScreenFrame
      title={`⌨️ ${title}`}
      theme="practice"
      back={back}
      right={
        <b style={{ opacity: 0.9 }}>
          {position + 1}/{lines.length}
        </b>
      }
    >
      <form onSubmit={submit} style={CARD}>
        <TypedLine line={line} typed={typed.text} />
        <TypingField
          typed={typed.text}
          onType={(text) => setTyped({ text, startedAt: typed.startedAt ?? Date.now() })}
          placeholder="Start typing…"
          isLocked={isChecked}
        />
        {(isChecked || typed.text.length >= line.length) && (
          <button
            type="submit"
            aria-busy={busy}
            onMouseDown={(press) => press.preventDefault()}
            onClick={(press) => {
              // The second tap would skip what the first has shown.
              if (isDoubleTap(press)) press.preventDefault();
            }}
            style={{
              ...touchPrimaryButton(isChecked ? COLORS.success : COLORS.primary),
              width: "100%",
              marginTop: 12,
              opacity: busy ? 0.6 : 1,
            }}
          >
            {!isChecked ? "Check line ✓" : isLast ? "Finish lesson 🏁" : "Next line →"}
          </button>
        )}
      </form>
    </ScreenFrame>
  );
}
