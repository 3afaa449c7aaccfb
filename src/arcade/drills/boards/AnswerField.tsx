import { GHOST_BUTTON, INK } from "../../../core/design/tokens.ts";
import { KEYS } from "../typedAnswer.ts";
import type { Typing } from "../types.ts";
import { keepFocus, SubmitButton, TypedInput } from "./TypedInput.tsx";
import { useFresh } from "./useFresh.ts";

type FieldProps = Omit<Typing, "by" | "right"> & {
  /** A new one empties the field and gives it the focus. */
  question: unknown;
  /** The outcome of the last answer shows. */
  isClosed?: boolean;
  label?: string;
  onSubmit: (typed: string) => void;
};

/** A line to type into, and the button that sends it. */
export function AnswerField(props: FieldProps) {
  const { question, isClosed = false, label = "Your answer", onSubmit } = props;
  const {
    keys = "digits",
    sendable = /./,
    maxLength,
    lockInput = false,
    waits = false,
    unit,
  } = props;
  const { submit = "Enter ↵", placeholder = "?" } = props;
  const [text, write] = useFresh(question, "");
  const isLocked = isClosed && lockInput !== false;
  const isFaded = (isClosed && lockInput === true) || (waits && !sendable.test(text));
  const field = { question, label, text, write, keys, maxLength, placeholder, isLocked };
  const width = keys === "text" ? "min(100%, 260px)" : placeholder.length > 4 ? 170 : 130;

  return (
    <form
      onSubmit={(event) => {
        event.preventDefault();
        if (!isClosed && sendable.test(text)) onSubmit(text);
      }}
    >
      <div style={{ display: "flex", justifyContent: "center", alignItems: "center", gap: 8 }}>
        {"minusKey" in KEYS[keys] && (
          <button
            type="button"
            aria-label="Minus"
            onMouseDown={keepFocus}
            onClick={() => !isLocked && write(text.startsWith("-") ? text.slice(1) : `-${text}`)}
            style={{ ...GHOST_BUTTON, minWidth: 44, minHeight: 48, padding: 0, fontSize: 22 }}
          >
            −
          </button>
        )}
        <TypedInput {...field} width={width} />
        {unit && <span style={{ fontSize: 18, color: INK.muted }}>{unit}</span>}
      </div>
      <SubmitButton isFaded={isFaded} words={submit} />
    </form>
  );
}
