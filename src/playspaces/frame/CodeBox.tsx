import { type CSSProperties, type KeyboardEvent, useRef } from "react";
import { COLORS, HAIRLINE_STRONG, INK, RADII } from "../../core/design/tokens.ts";

/** The colours of a language's parts, which its pattern names as groups. */
const PART_COLOURS = {
  note: "#64748b",
  text: "#15803d",
  word: "#a21caf",
  number: "#b45309",
  name: "#1d4ed8",
};

export interface CodeBoxProps {
  label: string;
  value: string;
  set: (value: string) => void;
  /** What Ctrl+Enter does. */
  run?: () => void;
  /** Finds what is coloured: a global pattern with the groups `note`, `text`, `word`, `number`, `name`. */
  language?: RegExp;
  /** After a line that ends so, the next one stands further in: /:\s*$/ in Python. */
  opens?: RegExp;
  /** The line that a message speaks of, from 1 on. */
  badLine?: number | null;
  /** Lines that are seen at least. */
  lines?: number;
}

const INDENT = "    ";

/** Phones write the quotes of letters and hard blanks by themselves, which no language knows. */
const plainSigns = (text: string) =>
  text
    .replace(/[“”„]/g, '"')
    .replace(/[‘’]/g, "'")
    .replace(/\u00a0/g, " ");

/** Types for the child, so that the browser can undo it. */
const type = (text: string) => document.execCommand("insertText", false, text);

/** A box to write programs in: line numbers, colours, and lines that begin where the last one did. */
export function CodeBox(props: CodeBoxProps) {
  const { label, value, set, run, language, opens, badLine, lines = 8 } = props;
  const isLeaving = useRef(false);
  const rows = value.split("\n");

  const onKeyDown = (event: KeyboardEvent<HTMLTextAreaElement>) => {
    const { key, currentTarget: box } = event;
    const isTab = key === "Tab" && !event.shiftKey && !isLeaving.current;
    // Whoever has only a keyboard gets on by Escape and then Tab.
    isLeaving.current = key === "Escape";
    const before = value.slice(
      value.lastIndexOf("\n", box.selectionStart - 1) + 1,
      box.selectionStart,
    );
    if (key === "Enter" && (event.ctrlKey || event.metaKey)) run?.();
    else if (isTab) type(INDENT);
    else if (key === "Enter") type(`\n${/^ */.exec(before)}${opens?.test(before) ? INDENT : ""}`);
    else if (
      key === "Backspace" &&
      before &&
      !before.trim() &&
      box.selectionStart === box.selectionEnd
    ) {
      // Back to the last stop, not one space at a time.
      box.setSelectionRange(
        box.selectionStart - (((before.length - 1) % 4) + 1),
        box.selectionStart,
      );
      document.execCommand("delete");
    } else return;
    event.preventDefault();
  };
  return (
    <div data-scrolls style={{ ...BOX, minHeight: `${lines * 1.5 + 1.5}em` }}>
      <div aria-hidden="true" style={GUTTER}>
        {rows.map((_, i) => (
          <div
            key={i}
            style={i + 1 === badLine ? { color: "#fff", background: COLORS.danger } : {}}
          >
            {i + 1}
          </div>
        ))}
      </div>
      <div style={{ position: "relative", flex: "1 0 auto" }}>
        <pre aria-hidden="true" style={{ ...TEXT, color: COLORS.text }}>
          {coloured(value, language)}
          {"\n"}
        </pre>
        <textarea
          aria-label={label}
          aria-description="Tab moves the line in. Escape, then Tab, leaves the box."
          value={value}
          onInput={({ currentTarget: box }) => {
            const plain = plainSigns(box.value);
            if (plain !== box.value) {
              const at = box.selectionEnd;
              box.value = plain;
              box.setSelectionRange(at, at);
            }
            set(plain);
          }}
          onKeyDown={onKeyDown}
          spellcheck={false}
          autoCapitalize="none"
          autoCorrect="off"
          autoComplete="off"
          wrap="off"
          style={{ ...TEXT, ...OVER }}
        />
      </div>
    </div>
  );
}

function coloured(text: string, language?: RegExp) {
  if (!language) return text;
  const parts = [];
  let end = 0;
  for (const { 0: found, index, groups = {} } of text.matchAll(language)) {
    const [kind] = Object.entries(groups).find(([, part]) => part !== undefined) ?? [];
    parts.push(
      text.slice(end, index),
      <code
        key={index}
        style={{ font: "inherit", color: PART_COLOURS[kind as keyof typeof PART_COLOURS] }}
      >
        {found}
      </code>,
    );
    end = index + found.length;
  }
  return [...parts, text.slice(end)];
}

const BOX: CSSProperties = {
  display: "flex",
  overflow: "auto",
  maxHeight: "62vh",
  border: `1px solid ${HAIRLINE_STRONG}`,
  borderRadius: RADII.md,
  background: "#fff",
  // Smaller, and a phone would zoom in at the first touch.
  font: "16px/1.5 ui-monospace, Menlo, Consolas, 'DejaVu Sans Mono', monospace",
};

const GUTTER: CSSProperties = {
  position: "sticky",
  left: 0,
  zIndex: 1,
  minWidth: "2.6em",
  padding: "12px 0",
  textAlign: "center",
  fontSize: "inherit",
  color: INK.muted,
  background: "#f6f1e8",
  userSelect: "none",
};

/** The same for the words that are seen and for those that are typed: they lie over each other. */
const TEXT: CSSProperties = {
  margin: 0,
  padding: 12,
  font: "inherit",
  letterSpacing: "inherit",
  whiteSpace: "pre",
  tabSize: 4,
};

const OVER: CSSProperties = {
  position: "absolute",
  inset: 0,
  width: "100%",
  height: "100%",
  border: 0,
  borderRadius: 0,
  resize: "none",
  overflow: "hidden",
  color: "transparent",
  caretColor: COLORS.text,
  background: "transparent",
  boxShadow: "none",
};
