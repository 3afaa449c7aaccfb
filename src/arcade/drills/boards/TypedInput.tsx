import { type FormEvent, useLayoutEffect, useRef } from "react";
import { INPUT, touchPrimaryButton } from "../../../core/design/tokens.ts";
import { SAYS_ITSELF } from "../../../core/media/audioFirst.ts";
import { KEYS, type KeysName, keptText } from "../typedAnswer.ts";

interface TypedInputProps {
  /** A new question gives the field the focus; a second field beside it has none. */
  question?: unknown;
  label: string;
  text: string;
  write: (text: string) => void;
  keys?: KeysName;
  maxLength?: number;
  placeholder?: string;
  isLocked?: boolean;
  width: number | string;
}

/** A line that keeps only the characters an answer is made of. */
export function TypedInput(props: TypedInputProps) {
  const { question, label, text, write, width } = props;
  const { keys = "digits", maxLength, placeholder = "?", isLocked = false } = props;
  const input = useRef<HTMLInputElement>(null);

  useLayoutEffect(() => {
    if (question !== undefined) input.current?.focus({ preventScroll: true });
  }, [question]);

  const accept = (event: FormEvent<HTMLInputElement>) => {
    const field = event.currentTarget;
    // Locked, not disabled: a phone would fold its keyboard away after every answer.
    const next = isLocked ? text : keptText(field.value, keys, maxLength);
    field.value = next;
    write(next);
  };

  return (
    <input
      ref={input}
      aria-label={label}
      aria-disabled={isLocked}
      value={text}
      onInput={accept}
      placeholder={placeholder}
      inputMode={KEYS[keys].inputMode}
      enterKeyHint="done"
      autoComplete="off"
      autoCapitalize="off"
      autoCorrect="off"
      spellcheck={false}
      style={{
        ...INPUT,
        width,
        minHeight: 48,
        textAlign: "center",
        fontSize: 24,
        fontWeight: 800,
      }}
    />
  );
}

/** The button that sends what was typed. */
export function SubmitButton({ isFaded, words }: { isFaded: boolean; words: string }) {
  return (
    <button
      type="submit"
      {...SAYS_ITSELF}
      aria-disabled={isFaded}
      onMouseDown={keepFocus}
      style={{ ...touchPrimaryButton(), width: "100%", marginTop: 12, opacity: isFaded ? 0.6 : 1 }}
    >
      {words}
    </button>
  );
}

/** The field keeps the focus, or each answer would cost a tap into it. */
export function keepFocus(event: { preventDefault(): void }) {
  event.preventDefault();
}
