import { type CSSProperties, useCallback, useEffect, useMemo, useRef, useState } from "react";
import { Dialog } from "../../core/access/Dialog.tsx";
import { readableInk } from "../../core/design/colour.ts";
import { IconButton } from "../../core/design/Icon.tsx";
import { themeFor } from "../../core/design/themes.ts";
import { HAIRLINE, INK } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";
import { lazyExtra } from "../../core/lazyExtra.tsx";
import { PLAYER, PLAYER_BACKDROP } from "../../questions/reel/playerLooks.ts";
import type { LessonCloseInfo, LessonNext } from "../completion.ts";
import { lessonPalette } from "../record/lessonPalette.ts";
import type { LessonSlide, LessonVideo, MacroskillLesson } from "../types.ts";
import { Caption } from "./Caption.tsx";
import { LessonControls } from "./LessonControls.tsx";
import { LessonHeader } from "./LessonHeader.tsx";
import { LessonTools } from "./LessonTools.tsx";
import { type CompletionReply, reportVideoPlay, sendLessonCompletion } from "./lessonRequests.ts";
import { prepareLesson } from "./prepareLesson.ts";
import { SlideArea } from "./slides/SlideArea.tsx";
import { isFinished } from "./slideshow.ts";
import { ToolButton } from "./ToolButton.tsx";
import { useSlideshow } from "./useSlideshow.ts";

const LessonVideos = lazyExtra(async () => (await import("./LessonVideos.tsx")).LessonVideos);

export interface LessonPlayerProps {
  data: MacroskillLesson;
  onClose: (seconds: number, info: LessonCloseInfo) => void;
  /** A section theme's id. */
  theme?: string;
  /** The lesson opened by itself, since the child is stuck. */
  stuck?: boolean;
  /** It is a break between the questions of a set, which then go on. */
  isBreak?: boolean;
}

const FOOT: CSSProperties = {
  display: "grid",
  gap: 8,
  flexShrink: 0,
  padding: "10px 14px 8px",
  borderTop: `1px solid ${HAIRLINE}`,
};

/** On a phone that lies on its side everything but the slide stands beside it. */
const SIDEWAYS = `
@media (max-height: 480px) and (min-width: 560px) {
  .zq-lesson {
    display: grid !important;
    grid-template: "head tools" auto "slide tools" auto "slide said" 1fr / minmax(0, 1fr) 272px;
    max-width: none !important;
  }
  .zq-lesson > header { grid-area: head; }
  .zq-lesson > [role="group"] { grid-area: slide; }
  .zq-lesson-said { grid-area: said; align-self: end; min-height: 0; }
  .zq-lesson-foot { grid-area: tools; align-content: start; padding-top: 54px !important; border: none !important; }
}`;

/** Plays a lesson over the page: slides that are told, a question, and what to do next. */
export function LessonPlayer(props: LessonPlayerProps) {
  const { data, onClose, theme = "practice", stuck = false, isBreak = false } = props;
  const prepared = useMemo(() => prepareLesson(data, stuck, isBreak), [data, stuck, isBreak]);
  const { slides, voice, videos } = prepared;
  const sectionAccent = themeFor(theme).accent;
  const accent = readableInk(sectionAccent);
  const palette = lessonPalette(sectionAccent);

  const lead = data.personal?.leadModality;
  const firstFilm = lead === "video" ? videos.find(({ linkOut }) => !linkOut) : undefined;
  /** The film that plays; "list" while the child looks for one. */
  const [film, setFilm] = useState<LessonVideo | "list" | null>(firstFilm ?? null);
  const slideshow = useSlideshow(prepared, lead !== "read" && !firstFilm);
  const { show, pause } = slideshow;
  const [checkCorrect, setCheckCorrect] = useState<boolean | null>(null);
  const [reply, setReply] = useState<CompletionReply | null>(null);

  const [openedAt] = useState(Date.now);
  const seconds = () => Math.round((Date.now() - openedAt) / 1000);
  const completed = isFinished(show, slides);
  const slidesViewed = show.seen.size;

  useEffect(() => {
    if (firstFilm) reportVideoPlay(data, firstFilm);
  }, []);

  useEffect(() => {
    if (completed) {
      const watched = { seconds: seconds(), checkCorrect, slidesViewed };
      sendLessonCompletion(data, watched, setReply);
    }
  }, [completed]);

  const end = useRef((_next: LessonNext | null) => {});
  end.current = (next) => {
    const lessonEventId = data.lessonEventId ?? null;
    onClose(seconds(), { checkCorrect, lessonEventId, slidesViewed, completed, next });
  };
  // Always the same functions: a new one would lift this dialog over a reel that is open in it.
  const close = useCallback(() => end.current(null), []);
  const goOn = useCallback((next: LessonNext) => end.current(next), []);

  const watch = (video: LessonVideo) => {
    reportVideoPlay(data, video);
    pause();
    if (video.linkOut) window.open(video.url, "_blank", "noopener,noreferrer");
    else setFilm(video);
  };
  const play = () => {
    // One thing to listen to at a time, and all the room for the slides.
    setFilm(null);
    slideshow.play();
  };

  const { at, playing } = show;
  const slide = slides[at] as LessonSlide;
  const colour = palette[slide.kind];
  const isLast = at === slides.length - 1;
  return (
    <Dialog
      label={data.title || translate("lesson")}
      onClose={close}
      className="zq-lesson"
      style={{ ...PLAYER, maxWidth: 460, maxHeight: 760 }}
      backdrop={PLAYER_BACKDROP}
    >
      <style>{SIDEWAYS}</style>
      <LessonHeader
        slide={slide}
        isFirst={at === 0}
        personal={data.personal}
        simple={voice.simple}
        progress={(at + 1) / slides.length}
        colour={colour}
        accent={accent}
      />
      <SlideArea
        show={show}
        lesson={data}
        prepared={prepared}
        accent={accent}
        palette={palette}
        theme={theme}
        reply={reply}
        onGraded={setCheckCorrect}
        onNext={goOn}
      />
      {slideshow.caption && <Caption text={slideshow.caption} at={slideshow.wordAt} />}
      <div className="zq-lesson-foot" style={FOOT}>
        <LessonControls
          playing={playing}
          colour={colour}
          isFirst={at === 0}
          closing={isLast ? (slide.kind === "outro" ? translate("close_lesson") : "Done") : null}
          onStep={slideshow.step}
          onPlay={playing ? pause : play}
          onClose={close}
        />
        <LessonTools
          lesson={data}
          voice={voice}
          accent={accent}
          canBeFilmed={prepared.canBeFilmed}
          narration={slideshow.narration}
          onNarration={slideshow.setNarration}
          onAgain={slideshow.again}
          onPause={pause}
        >
          {videos.length > 0 && (
            <ToolButton
              tip={translate("watch_video")}
              name={translate("watch_video")}
              expanded={!!film}
              onPress={() => setFilm(film ? null : "list")}
            >
              📺
            </ToolButton>
          )}
        </LessonTools>
        <div style={{ textAlign: "center", fontSize: 12, color: INK.muted }}>
          {at + 1} / {slides.length} · narrated lesson, made just now
        </div>
      </div>
      {film && (
        <LessonVideos
          videos={videos}
          chosen={film === "list" ? null : film}
          accent={accent}
          onChoose={watch}
        />
      )}
      {/* Last, so that the lesson does not open with the focus on it. */}
      <IconButton
        name="x"
        label="Close lesson"
        size={44}
        onClick={close}
        style={{ position: "absolute", top: 8, right: 6, background: "none", border: "none" }}
      />
    </Dialog>
  );
}
