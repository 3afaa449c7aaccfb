import { type ReactNode, useEffect, useRef, useState } from "react";
import { Dialog } from "../../core/access/Dialog.tsx";
import { type CatalogReply, getCatalog } from "../../core/cachedReads.ts";
import { IconButton } from "../../core/design/Icon.tsx";
import { CARD, COLORS, INK, INPUT, RADII, TYPE_SCALE } from "../../core/design/tokens.ts";
import { getRegion, subjectMeta } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import { inSingular, searchPlaces, searchSkills } from "./search.ts";

interface SearchDialogProps {
  open: boolean;
  onClose: () => void;
  go: Go;
}

/** Finds every place of the app and every topic to practise. */
export function SearchDialog({ open, ...props }: SearchDialogProps) {
  return open ? <Search {...props} /> : null;
}

/** With examples where they fit: on a phone they would break off in the middle of a word. */
function placeholder(): string {
  const wide = matchMedia("(min-width: 560px)").matches;
  return `Search for anything${wide ? " — fractions, chess, rewards…" : ""}`;
}

function Search({ onClose, go }: Omit<SearchDialogProps, "open">) {
  const [query, setQuery] = useState("");
  const [catalogue, setCatalogue] = useState<CatalogReply | null>(null);
  const [loading, setLoading] = useState(true);
  const results = useRef<HTMLDivElement>(null);

  useEffect(() => {
    let open = true;
    getCatalog()
      .then((reply) => open && setCatalogue(reply))
      .catch(() => {})
      .finally(() => open && setLoading(false));
    return () => {
      open = false;
    };
  }, []);

  const places = searchPlaces(query, getRegion());
  let topics = searchSkills(query, catalogue);
  if (places.length + topics.length === 0) topics = searchSkills(inSingular(query), catalogue);
  const choose: Go = (screen, ctx) => {
    onClose();
    go(screen, ctx);
  };

  let hint: ReactNode = "";
  if (query === "") hint = "Type to find a topic, a game, a test — anything in the app.";
  else if (places.length + topics.length === 0) {
    hint = loading ? (
      "Looking…"
    ) : (
      <>
        Nothing matched “<span translate={false}>{query}</span>”. Try a shorter word.
      </>
    );
  }

  return (
    <Dialog
      label="Search"
      onClose={onClose}
      backdrop={{ alignItems: "flex-start", padding: "10vh 12px 12px" }}
      style={{ ...CARD, width: "100%", maxWidth: 520, padding: 12 }}
    >
      <div style={{ display: "flex", gap: 8 }}>
        <input
          aria-label="Search"
          placeholder={placeholder()}
          value={query}
          onInput={(event) => setQuery(event.currentTarget.value)}
          onKeyDown={(event) => {
            if (event.key !== "Enter") return;
            // The same key press would go on to press what it has led to.
            event.preventDefault();
            // Also puts a phone's keyboard away, which covers what was found.
            results.current?.querySelector("button")?.focus();
          }}
          autoComplete="off"
          enterKeyHint="search"
          style={{
            ...INPUT,
            flex: 1,
            minWidth: 0,
            minHeight: 46,
            padding: "11px 10px",
            fontSize: 16,
          }}
        />
        <IconButton name="x" label="Close" size={46} onClick={onClose} />
      </div>
      <div ref={results} style={{ maxHeight: "52vh", overflowY: "auto", marginTop: 10 }}>
        <p role="status" style={{ margin: 0, color: INK.muted, fontSize: 14 }}>
          {hint && <span style={{ display: "block", padding: "10px 6px" }}>{hint}</span>}
        </p>
        <Results title="Places">
          {places.map(({ label, sub, emoji, area, route, ctx }) => (
            <Row
              key={label}
              emoji={emoji}
              area={area}
              label={label}
              sub={sub}
              onClick={() => choose(route, ctx)}
            />
          ))}
        </Results>
        <Results title="Topics to practise">
          {topics.map(({ skillId, label, sub, subject }) => (
            <Row
              key={skillId}
              emoji="✏️"
              label={label}
              sub={sub.replace(subject, subjectMeta(subject)[1])}
              onClick={() => choose("practice", { subject, skills: [{ id: skillId, label }] })}
            />
          ))}
        </Results>
      </div>
    </Dialog>
  );
}

function Results({ title, children }: { title: string; children: ReactNode[] }) {
  if (children.length === 0) return null;
  return (
    <section aria-label={title}>
      <div
        role="heading"
        aria-level={2}
        style={{ ...TYPE_SCALE.eyebrow, color: INK.muted, padding: "10px 8px 4px" }}
      >
        {title}
      </div>
      {children}
    </section>
  );
}

interface RowProps {
  emoji: string;
  label: string;
  sub: string;
  area?: string;
  onClick: () => void;
}

function Row({ emoji, label, sub, area, onClick }: RowProps) {
  return (
    <button
      type="button"
      onClick={onClick}
      style={{
        display: "flex",
        alignItems: "center",
        gap: 12,
        width: "100%",
        minHeight: 52,
        padding: "7px 8px",
        border: "none",
        borderRadius: RADII.md,
        // The list that scrolls would cut off a ring around the row.
        outlineOffset: -2,
        background: "transparent",
        color: COLORS.text,
        textAlign: "left",
        cursor: "pointer",
      }}
    >
      <span aria-hidden="true" style={{ fontSize: 22, lineHeight: 1.2 }}>
        {emoji}
      </span>
      <span style={{ flex: 1, minWidth: 0 }}>
        <span style={{ display: "block", fontSize: 15, fontWeight: 700 }}>{label}</span>
        <span style={{ display: "block", fontSize: 12.5, color: INK.muted }}>{sub}</span>
      </span>
      {area && <span style={{ ...TYPE_SCALE.eyebrow, color: INK.dim }}>{area}</span>}
    </button>
  );
}
