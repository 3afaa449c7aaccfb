import {
  type ComponentType,
  type CSSProperties,
  Fragment,
  useEffect,
  useRef,
  useState,
} from "react";
import { AvatarBadge } from "../../core/design/AvatarBadge.tsx";
import { alpha } from "../../core/design/colour.ts";
import { Page } from "../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../core/design/themes.ts";
import { GHOST_BUTTON, INK, RADII, TYPE_SCALE } from "../../core/design/tokens.ts";
import { featureOn } from "../../core/features.ts";
import { translate } from "../../core/language.ts";
import { SAYS_ITSELF } from "../../core/media/audioFirst.ts";
import { useTold } from "../../core/media/useTold.ts";
import { loadResume } from "../../core/resume.ts";
import type { Go } from "../../core/screens.ts";
import type { KidRecord } from "../../core/session.ts";
import { useLessonOpener } from "../../lessons/player/useLessonOpener.tsx";
import { ageBand, bandShowsBlock } from "../hubs/ageBands.ts";
import { greetingLine } from "./dayWords.ts";
import { HOME_BLOCK_VIEWS } from "./homeBlockViews.ts";
import { applyResumeOverlay, buildHomeLayout } from "./homeLayout.ts";
import { PractiseOffline } from "./PractiseOffline.tsx";
import type { BlockProps, HomeBlockData, HomeLayout } from "./types.ts";
import { useHomeLayout } from "./useHomeLayout.ts";

const LEAST_TAP = 56;

interface HomeScreenProps {
  kid: KidRecord | null;
  go: Go;
}

/** What was begun and can still be opened. */
function resumable() {
  const resume = loadResume();
  return resume && featureOn(resume.screen) ? resume : null;
}

function blockData<K extends keyof HomeBlockData>(layout: HomeLayout | null, kind: K) {
  return layout?.blocks.find((block) => block.kind === kind)?.data as HomeBlockData[K] | undefined;
}

/** Where a signed-in child lands: one clear next thing, and below it the rest of the day. */
export function HomeScreen({ kid, go }: HomeScreenProps) {
  const yearGroup = kid?.yearGroup;
  const { layout, reload, hasMoved } = useHomeLayout(yearGroup);
  const [skip, setSkip] = useState(0);
  const lesson = useLessonOpener(go, reload);
  const problem = useRef<HTMLParagraphElement>(null);

  // The row that was pressed may be far below the words that say why nothing opened.
  useEffect(() => {
    if (lesson.err) problem.current?.scrollIntoView({ block: "center" });
  }, [lesson.err]);

  const resume = resumable();
  const base = layout ?? (resume ? buildHomeLayout({ yearGroup }) : null);
  const drawn = base && applyResumeOverlay(base, { resume, skip });
  const nextUp = blockData(drawn, "nextup");
  useTold(skip > 0 ? nextUp?.item?.label : undefined, skip);

  const open: Go = (screen, ctx) => {
    if (screen === "lesson" && ctx?.macroId) lesson.open(ctx.macroId);
    else go(screen, ctx);
  };
  const blockProps = { go: open, tap: Math.max(LEAST_TAP, ageBand(yearGroup).tap), reload };
  const shortcuts = [
    { screen: "mindmap", emoji: "🗺️", label: translate("mind_map") },
    { screen: "cards", emoji: "🃏", label: translate("rule_cards") },
  ].filter(({ screen }) => featureOn(screen));

  return (
    <Page maxWidth={640} wash={themeFor("practice").wash}>
      <div style={{ display: "flex", alignItems: "center", gap: 12 }}>
        <h1 style={{ ...TYPE_SCALE.display, flex: 1, margin: 0 }}>
          Hi {kid?.name?.trim().split(/\s/)[0] || "there"}! 👋
        </h1>
        {layout?.avatar && <AvatarBadge {...layout.avatar} size={48} />}
      </div>
      <p style={{ margin: "4px 0 16px", minHeight: 23, color: INK.muted, fontSize: 15 }}>
        {layout && greetingLine(blockData(layout, "goal"))}
      </p>
      {lesson.node}
      {lesson.err && (
        <p ref={problem} role="alert" style={{ color: INK.danger, margin: "0 0 16px" }}>
          {lesson.err}
        </p>
      )}
      {drawn ? (
        <div style={{ ...BLOCKS, pointerEvents: hasMoved ? "none" : "auto" }}>
          <PractiseOffline />
          {drawn.blocks
            .filter(({ kind }) => bandShowsBlock(yearGroup, kind))
            .map(({ kind, data }) => {
              const View = HOME_BLOCK_VIEWS[kind] as ComponentType<BlockProps<typeof kind>>;
              return (
                <Fragment key={kind}>
                  <View data={data} {...blockProps} />
                  {kind === "nextup" && nextUp?.item && nextUp.item.kind !== "explore" && (
                    <SkipNextUpButton
                      onPress={() =>
                        nextUp.alternatives.length > 0 ? setSkip(skip + 1) : go("learn")
                      }
                    />
                  )}
                </Fragment>
              );
            })}
          {shortcuts.length > 0 && (
            <div style={{ display: "flex", gap: 10 }}>
              {shortcuts.map(({ screen, emoji, label }) => (
                <button
                  key={screen}
                  type="button"
                  onClick={() => go(screen)}
                  style={{ ...GHOST_BUTTON, flex: 1, minHeight: 48 }}
                >
                  <span aria-hidden="true">{emoji}</span>
                  {label}
                </button>
              ))}
            </div>
          )}
          <button type="button" onClick={() => go("learn")} style={QUIET}>
            See everything →
          </button>
        </div>
      ) : (
        <div role="status" style={WAITING}>
          Getting your day ready…
        </div>
      )}
    </Page>
  );
}

function SkipNextUpButton({ onPress }: { onPress: () => void }) {
  return (
    <button type="button" {...SAYS_ITSELF} onClick={onPress} style={QUIET}>
      Not this? Show me something else
    </button>
  );
}

const BLOCKS: CSSProperties = {
  display: "grid",
  gridTemplateColumns: "minmax(0, 1fr)",
  gap: 24,
};

/** In the place of the first card, and as high: nothing jumps when it arrives. */
const WAITING: CSSProperties = {
  display: "grid",
  placeItems: "center",
  minHeight: 228,
  borderRadius: RADII.xl,
  background: alpha(themeFor("practice").accent, 0.08),
  color: INK.muted,
};

/** A button that takes no attention from the cards, and less room between them. */
const QUIET: CSSProperties = {
  minHeight: 44,
  margin: "-16px 0 -10px",
  padding: "8px 12px",
  border: "none",
  background: "none",
  color: INK.muted,
  fontSize: 14,
  fontWeight: 650,
  cursor: "pointer",
};
