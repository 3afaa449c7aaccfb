import type { CSSProperties } from "react";
import { alpha } from "../../core/design/colour.ts";
import { COLORS, HAIRLINE, INK, RADII, TYPE_SCALE, textInk } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";
import type { LessonVideo } from "../types.ts";

const PANEL: CSSProperties = {
  flexShrink: 0,
  maxHeight: "45%",
  overflowY: "auto",
  padding: "10px 14px 12px",
  borderTop: `1px solid ${HAIRLINE}`,
  background: COLORS.surface,
};

const ONE_LINE: CSSProperties = {
  overflow: "hidden",
  textOverflow: "ellipsis",
  whiteSpace: "nowrap",
};

const FRAME: CSSProperties = {
  display: "block",
  width: "100%",
  aspectRatio: "16 / 9",
  marginBottom: 8,
  border: "none",
  borderRadius: RADII.sm,
  background: "#000000",
};

interface VideoButtonProps {
  video: LessonVideo;
  isChosen: boolean;
  accent: string;
  onPress: () => void;
}

function VideoButton({ video, isChosen, accent, onPress }: VideoButtonProps) {
  const { title, scope, animated, channel, linkOut } = video;
  const icon = linkOut ? "🔗" : isChosen ? "🔈" : "▶";
  return (
    <button
      type="button"
      aria-pressed={linkOut ? undefined : isChosen}
      onClick={onPress}
      style={{
        display: "flex",
        alignItems: "center",
        gap: 10,
        width: "100%",
        minHeight: 48,
        padding: "6px 10px",
        border: "none",
        borderRadius: RADII.sm,
        background: isChosen ? alpha(accent, 0.1) : "none",
        color: COLORS.text,
        textAlign: "left",
        cursor: "pointer",
      }}
    >
      <span aria-hidden="true">{icon}</span>
      <span style={{ minWidth: 0 }}>
        <span style={{ ...ONE_LINE, display: "block", fontSize: 15, fontWeight: 700 }}>
          {title || "Video"}
        </span>
        <span style={{ display: "block", fontSize: 13, color: INK.muted }}>
          {scope === "skill" && (
            <span style={{ color: textInk(accent) }}>{translate("video_for_this_skill")} · </span>
          )}
          {animated && <span title="animated explainer">🎨 </span>}
          {channel}
          {linkOut && " · opens in a new tab"}
        </span>
      </span>
    </button>
  );
}

interface LessonVideosProps {
  videos: LessonVideo[];
  /** The one that plays in the lesson. */
  chosen: LessonVideo | null;
  accent: string;
  onChoose: (video: LessonVideo) => void;
}

/** The films about a lesson's topic. */
export function LessonVideos({ videos, chosen, accent, onChoose }: LessonVideosProps) {
  if (videos.length === 0) return null;
  return (
    <section aria-label={translate("watch_video")} style={PANEL}>
      <div style={{ ...TYPE_SCALE.eyebrow, fontSize: 11, marginBottom: 6, color: INK.muted }}>
        📺 {translate("watch_video")}
      </div>
      {chosen && (
        <iframe
          src={chosen.embedUrl}
          title={chosen.title || "Video"}
          allow="accelerometer; autoplay; clipboard-write; encrypted-media; gyroscope; picture-in-picture"
          allowFullScreen
          loading="lazy"
          style={FRAME}
        />
      )}
      {videos.map((video, i) => (
        <VideoButton
          key={i}
          video={video}
          isChosen={video === chosen}
          accent={accent}
          onPress={() => onChoose(video)}
        />
      ))}
    </section>
  );
}
