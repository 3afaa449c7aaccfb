import { useState } from "react";
import { apiRequest, errorText } from "../../core/api.ts";
import type { TopicFailure, TopicSkill } from "./types.ts";

/** The skills of the topic that is folded open; those of a topic are read once. */
export function useTopicSkills(tellFailure: (failure: TopicFailure | null) => void) {
  const [expanded, setExpanded] = useState<string | null>(null);
  const [lists, setLists] = useState<ReadonlyMap<string, TopicSkill[]>>(new Map());

  const toggle = async (topicId: string) => {
    setExpanded(expanded === topicId ? null : topicId);
    if (expanded === topicId || lists.has(topicId)) return;
    tellFailure(null);
    try {
      const path = `/macroskill/${encodeURIComponent(topicId)}/skills`;
      const { skills = [] } = await apiRequest<{ skills?: TopicSkill[] }>("GET", path);
      setLists((known) => new Map(known).set(topicId, skills));
    } catch (error) {
      // Folded again, so that the next press asks again.
      setExpanded((now) => (now === topicId ? null : now));
      tellFailure({ topicId, text: errorText(error, "The lessons could not be read.") });
    }
  };
  return { expanded, lists, toggle };
}
