import { apiRequest } from "../../core/api.ts";
import { filled, isMissing, recordOf } from "../../core/fields.ts";
import { ONCE_SENT, postDone } from "../../core/progress.ts";
import type { ReelManifest } from "../../questions/solution/explainReels.ts";
import type { LessonCompletion } from "../completion.ts";
import { lessonSkillId } from "../record/lessonSkillId.ts";
import type { LessonVideo, MacroskillLesson } from "../types.ts";
import type { LessonNarration } from "./recordedNarration.ts";

/** Something that is made of a lesson when a child asks for it; null when it is not to be had. */
async function fetchMade<T>(
  what: "narration" | "reel",
  lesson: MacroskillLesson,
  more: (skill: string, level: string | undefined) => Record<string, string>,
): Promise<T | null> {
  const skill = lessonSkillId(lesson);
  if (!skill) return null;
  const level = filled(recordOf(lesson.personal).band);
  const query = new URLSearchParams({
    ...(level ? { level } : {}),
    ...(isMissing(lesson.variant) ? {} : { variant: String(lesson.variant) }),
    ...more(skill, level),
  });
  const path = `/lesson/${what}/${encodeURIComponent(skill)}?${query}`;
  return apiRequest<T>("GET", path).catch(() => null);
}

interface NarrationOptions {
  lang: string;
  simple: boolean;
}

export function fetchNarration(lesson: MacroskillLesson, { lang, simple }: NarrationOptions) {
  const more = () => ({ lang, ...(simple ? { simple: "1" } : {}) });
  return fetchMade<LessonNarration>("narration", lesson, more);
}

export function fetchLessonReel(lesson: MacroskillLesson, lang: string) {
  return fetchMade<ReelManifest>("reel", lesson, (skill, level) => ({
    lang,
    // The same film whenever the child watches it again.
    seed: `${skill}:${level ?? "medium"}`,
  }));
}

/** What the back-end says to a finished lesson. */
export interface CompletionReply {
  /** Glowbits. */
  awarded?: number;
  /** Why there are none yet. */
  reason?: string;
}

/** Reports a finished lesson, and tells what comes of it; nothing when it has no topic to count for. */
export function sendLessonCompletion(
  { id, lessonEventId }: MacroskillLesson,
  watched: Pick<LessonCompletion, "seconds" | "checkCorrect" | "slidesViewed">,
  tell: (reply: CompletionReply) => void,
): void {
  if (!id) return;
  const body: LessonCompletion = { macroId: id, lessonEventId: lessonEventId ?? null, ...watched };
  postDone("/kid/lesson-complete", body, tell).then(
    (reply) => tell(reply ?? { reason: `Your reward comes ${ONCE_SENT}.` }),
    () => tell({}),
  );
}

export function reportVideoPlay({ id }: MacroskillLesson, video: LessonVideo): void {
  if (!id) return;
  const body = { ref: id, videoId: video.id ?? video.url ?? video.embedUrl };
  apiRequest("POST", "/kid/video-play", body).catch(() => {});
}
