import { FreshPart } from "../../../core/access/FreshPart.tsx";
import { useComeBack } from "../../../core/access/useComeBack.ts";
import type { LanguageLesson } from "../../../core/dataFiles.ts";
import { type Message, MessageBox } from "../../../core/design/MessageBox.tsx";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { COLORS, SOFT_INK, softGround } from "../../../core/design/tokens.ts";
import { counted } from "../../../core/text.ts";
import { type LanguageCode, LESSON_LANGUAGES } from "./lessonLanguages.ts";
import { PRESSED_CARD } from "./lessonStyles.ts";

interface LessonListProps {
  code: LanguageCode;
  lessons: LanguageLesson[];
  /** The one that the child has just been in. */
  lastLesson: number | null;
  message: Message | null;
  onTricky: () => void;
  onLesson: (lesson: number) => void;
  back: () => void;
}

export function LessonList(props: LessonListProps) {
  const { code, lessons, lastLesson, message, onTricky, onLesson, back } = props;
  const { flag, name } = LESSON_LANGUAGES[code];
  const last = useComeBack<HTMLButtonElement>(lastLesson !== null);
  return (
    <ScreenFrame title={`${flag} ${name}`} theme="language" back={back}>
      <FreshPart label="Lessons">
        <button
          type="button"
          onClick={onTricky}
          style={{ ...ROW, marginBottom: 14, background: COLORS.surface }}
        >
          <CardText emoji="🔁" title="Practise your tricky words">
            Type the words you've found hard
          </CardText>
        </button>
        <MessageBox message={message} />
        <div style={{ display: "grid", gap: 10 }}>
          {lessons.map(({ theme, emoji, level, words }, i) => (
            <button
              key={theme}
              ref={i === lastLesson ? last : undefined}
              type="button"
              onClick={() => onLesson(i)}
              style={{ ...ROW, background: softGround(i) }}
            >
              <CardText emoji={emoji} title={theme}>
                {`${counted(words.length, "word")} · Level ${level}`}
              </CardText>
            </button>
          ))}
        </div>
      </FreshPart>
    </ScreenFrame>
  );
}

function CardText(props: { emoji: string; title: string; children: string }) {
  return (
    <>
      <span aria-hidden="true" style={{ fontSize: 30, lineHeight: 1.2 }}>
        {props.emoji}
      </span>
      <span style={{ minWidth: 0 }}>
        <b style={{ display: "block", fontSize: 16 }}>{props.title}</b>
        <span style={{ color: SOFT_INK, fontSize: 14 }}>{props.children}</span>
      </span>
    </>
  );
}

const ROW = {
  ...PRESSED_CARD,
  display: "flex",
  alignItems: "center",
  gap: 14,
  width: "100%",
  textAlign: "left",
} as const;
