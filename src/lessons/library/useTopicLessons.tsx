import { type ReactNode, useRef, useState } from "react";
import { apiRequest, errorText } from "../../core/api.ts";
import type { Go } from "../../core/screens.ts";
import { type LessonCloseInfo, postLessonComplete } from "../completion.ts";
import { followNext } from "../followNext.ts";
import { LazyLessonPlayer } from "../player/useLessonOpener.tsx";
import type { MacroskillLesson } from "../types.ts";
import type { TopicFailure } from "./types.ts";

/** What a child's own reading of a lesson has told about its topic. */
interface LessonFacts {
  videos: number;
  skillId?: string;
  skillLabel?: string;
}

interface OpenLesson {
  /** What it was asked for by: a topic or one of its skills. */
  id: string;
  /** The card that it was opened from, which also tells when it cannot be opened. */
  topicId: string;
  lesson: MacroskillLesson;
}

/** The lessons that are opened from the cards of a topic list. */
export function useTopicLessons(go: Go) {
  const [shown, setShown] = useState<OpenLesson | null>(null);
  const [opening, setOpening] = useState<string | null>(null);
  const [failure, setFailure] = useState<TopicFailure | null>(null);
  const [facts, setFacts] = useState<ReadonlyMap<string, LessonFacts>>(new Map());
  const latest = useRef(0);

  const open = async (id: string, topicId: string) => {
    latest.current += 1;
    const own = latest.current;
    setFailure(null);
    setOpening(id);
    try {
      const path = `/lesson/macroskill/${encodeURIComponent(id)}`;
      const lesson = await apiRequest<MacroskillLesson>("GET", path);
      if (own !== latest.current) return;
      const { videos, spineSkillId: skillId, spineSkillLabel: skillLabel } = lesson;
      setFacts((known) =>
        new Map(known).set(id, { videos: videos?.length ?? 0, skillId, skillLabel }),
      );
      setShown({ id, topicId, lesson });
    } catch (error) {
      if (own !== latest.current) return;
      setFailure({ topicId, text: errorText(error, "That lesson could not be opened.") });
    }
    setOpening(null);
  };

  const close = (seconds: number, info: LessonCloseInfo = {}) => {
    if (!shown) return;
    const lessonEventId = info.lessonEventId ?? shown.lesson.lessonEventId ?? null;
    postLessonComplete(shown.id, seconds, { ...info, lessonEventId });
    setShown(null);
    followNext(info.next, shown.lesson, go, (skillId) => open(skillId, shown.topicId));
  };

  const player: ReactNode = shown && (
    <LazyLessonPlayer key={shown.id} data={shown.lesson} theme="practice" onClose={close} />
  );
  return { open, opening, failure, setFailure, facts, player };
}
