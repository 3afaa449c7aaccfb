import type { MouseEvent, ReactNode } from "react";
import { isDoubleTap } from "../access/doubleTap.ts";
import { shade } from "./colour.ts";
import { bannerPalette, themeFor } from "./themes.ts";
import { COLORS, ELEVATION, GHOST_BUTTON, RADII } from "./tokens.ts";

interface PageProps {
  children?: ReactNode;
  maxWidth?: number;
  /** A light tint that fades into the page colour at the top. */
  wash?: string;
}

/** The page under a screen: full height, one centred column. */
export function Page({ children, maxWidth = 920, wash }: PageProps) {
  const background = wash
    ? `linear-gradient(180deg, ${wash} 0, ${COLORS.bg} 280px, ${COLORS.bg} 100%)`
    : COLORS.bg;
  return (
    <div className="zq-ground" style={{ minHeight: "100vh", background }}>
      <div
        className="fade-up zq-page"
        style={{ maxWidth, margin: "0 auto", padding: "22px 20px 60px" }}
      >
        {children}
      </div>
    </div>
  );
}

const LEADING_EMOJI =
  /^\s*((?:\p{Emoji_Presentation}|\p{Extended_Pictographic})(?:\p{Emoji_Presentation}|\p{Extended_Pictographic}|\u200d|\ufe0f)*)\s*/u;

/** A title's own leading emoji, and the words after it. */
function splitTitle(title: ReactNode): { emoji: string | null; words: ReactNode } {
  const match = typeof title === "string" ? LEADING_EMOJI.exec(title) : null;
  if (!match) return { emoji: null, words: title };
  const words = (title as string).slice(match[0].length).trim();
  return { emoji: match[1] as string, words: words || title };
}

interface ScreenFrameProps {
  title: ReactNode;
  /** In the banner, in place of the title's emoji: many devices show letters for a flag. */
  picture?: ReactNode;
  subtitle?: string;
  /** A section theme's id; without one the screen has a plain title row. */
  theme?: string;
  back: () => void;
  right?: ReactNode;
  children?: ReactNode;
  maxWidth?: number;
}

/** Marks a screen's way back, for games that lead to it. */
export const WAY_BACK = "zq-back";

/** The frame in which every screen draws: a banner in its section's colours, then the screen. */
export function ScreenFrame(props: ScreenFrameProps) {
  const { title, picture, subtitle, theme, back, right, children, maxWidth = 680 } = props;
  // The view that this leads to may have its own way back, in the same place.
  const leave = (press: MouseEvent) => {
    if (!isDoubleTap(press)) back();
  };
  if (!theme) {
    return (
      <Page maxWidth={maxWidth}>
        <div style={{ display: "flex", alignItems: "center", gap: 12, marginBottom: 16 }}>
          <button
            type="button"
            onClick={leave}
            aria-label="Back"
            className={WAY_BACK}
            style={{ ...GHOST_BUTTON, minWidth: 44 }}
          >
            ←
          </button>
          <h1
            className="zq-banner-title"
            style={{ flex: 1, minWidth: 0, margin: 0, fontSize: 18, fontWeight: 900 }}
          >
            {title}
          </h1>
          {right}
        </div>
        {children}
      </Page>
    );
  }
  const section = themeFor(theme);
  const { base, deepStop, ink, inkSoft, scrim } = bannerPalette(section);
  const { emoji, words } = splitTitle(title);
  return (
    <Page maxWidth={maxWidth} wash={section.wash}>
      <div
        style={{
          position: "relative",
          display: "flex",
          flexWrap: "wrap",
          alignItems: "center",
          gap: 12,
          padding: "13px 15px",
          marginBottom: 16,
          borderRadius: RADII.lg,
          color: ink,
          background: `linear-gradient(120deg, ${base}, ${deepStop})`,
          boxShadow: ELEVATION.ledge(shade(section.deep, 0.26)),
        }}
      >
        <span aria-hidden="true" style={GLOSS} />
        <button
          type="button"
          onClick={leave}
          aria-label="Back"
          className={WAY_BACK}
          style={{
            minWidth: 44,
            minHeight: 44,
            fontSize: 18,
            fontWeight: 800,
            color: ink,
            background: scrim,
            border: "none",
            borderRadius: RADII.md,
            cursor: "pointer",
          }}
        >
          ←
        </button>
        {/* Where its longest word does not fit beside the right view, that goes below the title. */}
        <div style={{ flex: "1 1 min-content", minWidth: 0 }}>
          <div style={{ display: "flex", alignItems: "center", gap: 8, minWidth: 112 }}>
            {/* Without the light edge, a dark picture is lost on its banner. */}
            <span
              aria-hidden="true"
              style={{ fontSize: 20, lineHeight: 1.2, filter: "drop-shadow(0 0 1px #ffffff)" }}
            >
              {picture ?? emoji ?? section.emoji}
            </span>
            <h1
              className="zq-banner-title"
              style={{
                ...ONE_LINE,
                margin: 0,
                fontSize: 18.5,
                fontWeight: 800,
                letterSpacing: "-0.025em",
                lineHeight: 1.3,
              }}
            >
              {words}
            </h1>
          </div>
          <div
            className="zq-banner-blurb"
            style={{ ...ONE_LINE, color: inkSoft, fontSize: 12.5, lineHeight: 1.4 }}
          >
            {subtitle || section.blurb}
          </div>
        </div>
        {right && <div style={{ flexShrink: 0, marginLeft: "auto", color: ink }}>{right}</div>}
      </div>
      {children}
    </Page>
  );
}

const ONE_LINE = { overflow: "hidden", textOverflow: "ellipsis", whiteSpace: "nowrap" } as const;

const GLOSS = {
  position: "absolute",
  inset: 0,
  borderRadius: RADII.lg,
  pointerEvents: "none",
  background: "radial-gradient(120% 90% at 0% 0%, rgba(255, 255, 255, 0.16), transparent 55%)",
} as const;
