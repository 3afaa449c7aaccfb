import { type CSSProperties, useEffect, useRef, useState } from "react";
import type { FeedResult } from "../../arcade/feed/questionFeed.ts";
import { apiRequest } from "../../core/api.ts";
import { SaidFirst } from "../../core/media/SaidFirst.tsx";
import { DARK, DARK_BUTTON } from "./look.ts";
import { lessonLines, type ShownQuestion } from "./overlay.ts";

interface QuestionOverlayProps {
  question: ShownQuestion | null;
  /** The last answer, while it is news. */
  result: FeedResult | null;
  /** What in the world carries the answers. */
  how: string;
  skillLabel: string;
  coarse: boolean;
  /** A page in a frame may have its own things at the top: there it lies below, unless thumbs do. */
  isPage: boolean;
  /** Lets the world wait while a lesson is read. */
  rest: (isResting: boolean) => void;
  /** Told how much of the picture's top is covered. */
  keepClear: (top: number) => void;
}

const MOST_HOW = 70;
const LONG_PROMPT = 110;
/** So many letters are one line on a phone that lies on its side. */
const ONE_LINE_LETTERS = 76;

/** Over the world: how the last answer was, and what is asked now. */
export function QuestionOverlay(props: QuestionOverlayProps) {
  const { question, result, how, skillLabel, coarse, isPage, rest, keepClear } = props;
  const { lines, learn, close } = useLesson(question?.prompt);
  const isReading = !!lines;
  useEffect(() => {
    if (!isReading) return;
    rest(true);
    return () => rest(false);
  }, [isReading]);
  const card = useRef<HTMLDivElement>(null);
  const isAbove = coarse || !isPage;
  useEffect(() => {
    if (!isAbove) return;
    const { offsetTop = 0, offsetHeight = 0, parentElement } = card.current ?? {};
    keepClear((parentElement?.offsetTop ?? 0) + offsetTop + offsetHeight);
  });
  if (!question && !result && !lines) return null;
  /** A phone on its side has no height to give away. */
  const isLow = matchMedia("(max-height: 480px)").matches;
  const news = result && (
    <News
      result={result}
      learn={() => learn(result.skillId ?? question?.skillId ?? "")}
      style={!question ? { ...CARD, ...NEWS } : isLow ? { ...NEWS, ...ASIDE } : NEWS}
    />
  );
  return (
    <section
      aria-live="polite"
      aria-label="Question"
      // What is read lies over the touch pad, not under it.
      style={{
        ...PLACE,
        [isAbove ? "top" : "bottom"]: 8,
        justifyContent: isPage ? "flex-start" : "center",
        zIndex: lines ? 3 : 1,
      }}
    >
      {question && (
        <div ref={card} style={isLow ? { ...CARD, ...FLAT } : CARD}>
          {!isLow &&
            (news || (
              <div style={SMALL}>
                <span style={ONE_LINE}>
                  ❓ {question.isWarmup ? "warm-up" : "your question"}
                  {skillLabel && ` · ${skillLabel}`}
                </span>
                {!coarse && <span style={ONE_LINE}>{how.slice(0, MOST_HOW)}</span>}
              </div>
            ))}
          <div style={ASKED}>
            <p
              style={{
                margin: isLow ? 0 : "2px 0 6px",
                fontSize: isLow || question.prompt.length > LONG_PROMPT ? 14.5 : 17,
                fontWeight: 800,
                lineHeight: 1.3,
              }}
            >
              {question.prompt}
            </p>
            <SaidFirst
              texts={[question.prompt, ...question.options.map(({ text }) => text)]}
              style={{ pointerEvents: "auto" }}
            />
          </div>
          {isLow && news}
          {(!isLow || isPage || isNeeded(question)) && (
            <div style={{ display: "flex", flexWrap: "wrap", gap: 6 }}>
              {question.options.map(({ mark, text }) => (
                <span key={mark} style={/\d/.test(mark) ? CHIP : { ...CHIP, ...MEANING }}>
                  <span style={MARK}>{mark}</span> {text}
                </span>
              ))}
            </div>
          )}
        </div>
      )}
      {!question && news}
      {lines && <Lesson lines={lines} close={close} />}
    </section>
  );
}

interface NewsProps {
  result: FeedResult;
  learn: () => void;
  style: CSSProperties;
}

/** How the last answer was. */
function News({ result, learn, style }: NewsProps) {
  return (
    <div style={style}>
      <span style={{ flex: 1, color: result.ok ? DARK.right : DARK.wrong }}>
        {result.ok ? (
          <>
            ✅ <b>Right.</b> {result.ans}
          </>
        ) : (
          <>
            ❌ <b>Not this one.</b> The answer was <b>{result.ans}</b>.
          </>
        )}
      </span>
      <button type="button" onClick={learn} style={LEARN}>
        📖 Learn this
      </button>
    </div>
  );
}

function Lesson({ lines, close }: { lines: readonly string[]; close: () => void }) {
  return (
    <div style={{ ...CARD, ...LESSON }}>
      <div style={{ display: "flex", alignItems: "center", justifyContent: "space-between" }}>
        <b>📖 Learn this</b>
        <button type="button" aria-label="Close the lesson" onClick={close} style={DARK_BUTTON}>
          ✕
        </button>
      </div>
      <div style={{ maxHeight: "min(300px, 42vh)", overflowY: "auto", lineHeight: 1.45 }}>
        {lines.map((line) => (
          <p key={line} style={{ margin: "6px 0" }}>
            {line}
          </p>
        ))}
      </div>
    </div>
  );
}

/** Whether a flat bar shows the options too: the world has them, but not what letters stand for. */
function isNeeded({ prompt, options }: ShownQuestion): boolean {
  const letters = options.reduce((sum, { text }) => sum + text.length + 6, prompt.length);
  return letters < ONE_LINE_LETTERS || options.some(({ mark }) => /[A-D]/.test(mark));
}

/** The lesson of a skill, until it is closed or something else is asked. */
function useLesson(prompt: string | undefined) {
  const [lines, setLines] = useState<string[] | null>(null);
  /** Which press the lines belong to: a reply that comes late finds another. */
  const asked = useRef(0);
  const close = () => {
    asked.current += 1;
    setLines(null);
  };
  useEffect(close, [prompt]);

  const learn = async (skillId: string) => {
    asked.current += 1;
    const own = asked.current;
    setLines(["finding the lesson…"]);
    const found = await apiRequest("GET", `/lesson/targeted/${encodeURIComponent(skillId)}`).then(
      lessonLines,
      () => ["The lesson could not be fetched just now."],
    );
    if (own !== asked.current) return;
    const none = "Read the question again and try the next one — you will have it.";
    setLines(found.length > 0 ? found : [none]);
  };
  return { lines, learn, close };
}

const PLACE: CSSProperties = {
  position: "absolute",
  left: 8,
  right: 8,
  display: "flex",
  flexWrap: "wrap",
  alignItems: "flex-start",
  gap: 6,
  color: DARK.words,
  fontSize: 15,
  // The world behind it is touched through it.
  pointerEvents: "none",
};

const CARD: CSSProperties = {
  boxSizing: "border-box",
  width: "min(600px, max(66%, min(100%, 420px)))",
  padding: "8px 12px 10px",
  border: `1px solid ${DARK.line}`,
  borderRadius: 14,
  background: DARK.panel,
};

/** On a line of its own: the question stays where it is. */
const LESSON: CSSProperties = {
  width: "min(600px, 100%)",
  // The words of a book would shine through.
  background: DARK.bar,
  pointerEvents: "auto",
};

/** One line of the picture, if the question is no longer. */
const FLAT: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  alignItems: "center",
  gap: "4px 12px",
  width: "auto",
  padding: "4px 10px",
};

const ASKED: CSSProperties = {
  display: "flex",
  alignItems: "center",
  justifyContent: "space-between",
  gap: 8,
};

/** It takes the place of the small line above the question, which does not move while it is read. */
const NEWS: CSSProperties = {
  display: "flex",
  alignItems: "center",
  gap: 8,
  minHeight: 22,
  fontSize: 14,
  lineHeight: 1.3,
};

/** In the flat bar it stands after the answers, which do not move, or below them: it is read to its end. */
const ASIDE: CSSProperties = { order: 1, maxWidth: "100%", marginLeft: "auto" };

/** What a letter stands for can be a sentence, and the world goes on behind it. */
const MEANING: CSSProperties = { padding: "1px 8px", fontSize: 14, lineHeight: 1.3 };

/** Large enough for a thumb, in a line that is not. */
const LEARN: CSSProperties = {
  minHeight: 44,
  margin: "-12px -6px -12px 0",
  padding: "0 8px",
  border: 0,
  background: "none",
  color: DARK.words,
  fontSize: 14,
  fontWeight: 700,
  whiteSpace: "nowrap",
  textDecoration: "underline",
  textUnderlineOffset: 3,
  cursor: "pointer",
  pointerEvents: "auto",
};

const SMALL: CSSProperties = {
  display: "flex",
  alignItems: "center",
  minHeight: 22,
  justifyContent: "space-between",
  gap: 12,
  color: DARK.soft,
  fontSize: 12,
  fontWeight: 700,
};

const ONE_LINE: CSSProperties = {
  overflow: "hidden",
  textOverflow: "ellipsis",
  whiteSpace: "nowrap",
};

/** A line apart: "1" before "1 1/2" would read as one number. */
const MARK: CSSProperties = {
  marginRight: 3,
  paddingRight: 6,
  borderRight: `1px solid ${DARK.soft}`,
  color: DARK.soft,
};
const CHIP: CSSProperties = {
  padding: "3px 9px",
  borderRadius: 9,
  background: "rgba(255, 255, 255, 0.13)",
  fontWeight: 700,
};
