import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { About } from "../../core/access/Unseen.tsx";
import { errorText } from "../../core/api.ts";
import { LoadState } from "../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { INK, touchPrimaryButton } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";
import { subjectMeta } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import type { KidRecord } from "../../core/session.ts";
import { counted } from "../../core/text.ts";
import { columns } from "../library/columns.ts";
import { TopicCard } from "../library/TopicCard.tsx";
import { TopicFilters } from "../library/TopicFilters.tsx";
import { filterFor, findTopics } from "../library/topics.ts";
import type { TopicFailure } from "../library/types.ts";
import { useDrawnCount } from "../library/useDrawnCount.tsx";
import { useTopics } from "../library/useTopics.ts";
import { Note } from "../paths/Note.tsx";
import { DeckView } from "./DeckView.tsx";
import { type OpenDeck, openDeck } from "./deck.ts";

interface RuleCardsProps {
  kid: KidRecord | null;
  go?: Go;
  back: () => void;
  /** A topic whose cards open at once. */
  ctx?: { macroId?: string } | null;
}

/** Flashcards of a topic, made from what its lesson teaches. */
export function RuleCards({ kid, go, back, ctx }: RuleCardsProps) {
  const { topics, error, again } = useTopics();
  const [filter, setFilter] = useState(() => filterFor(kid?.yearGroup));
  const found = useMemo(() => findTopics(topics ?? [], filter), [topics, filter]);
  const { count, end } = useDrawnCount(found);
  const [opened, setOpened] = useState<OpenDeck | null>(null);
  const [opening, setOpening] = useState<string | null>(null);
  const [failure, setFailure] = useState<TopicFailure | null>(null);
  /** Topic id → how many cards it turned out to have. */
  const [sizes, setSizes] = useState<ReadonlyMap<string, number>>(new Map());
  const latest = useRef(0);

  const open = async (topicId: string) => {
    latest.current += 1;
    const own = latest.current;
    setFailure(null);
    setOpening(topicId);
    try {
      const next = await openDeck(topicId);
      if (own !== latest.current) return;
      setSizes((known) => new Map(known).set(topicId, next.deck.cards.length));
      listTop.current = window.scrollY;
      setOpened(next);
    } catch (problem) {
      if (own !== latest.current) return;
      setFailure({ topicId, text: errorText(problem, "The cards could not be made.") });
    }
    setOpening(null);
  };
  const asked = ctx?.macroId;
  useEffect(() => {
    if (asked) open(asked);
  }, [asked]);
  // A deck starts at its top; after it the child is back at its topic.
  const listTop = useRef(0);
  useLayoutEffect(() => window.scrollTo(0, opened ? 0 : listTop.current), [opened]);

  if (opened)
    return <DeckView key={opened.deck.id} opened={opened} go={go} close={() => setOpened(null)} />;

  const drawn = found.slice(0, count);
  const isDrawn = (topicId: string) => drawn.some(({ id }) => id === topicId);
  return (
    <ScreenFrame
      title="🃏 Rule Cards"
      subtitle="Flashcards generated from what each topic actually teaches"
      theme="practice"
      back={back}
      maxWidth={920}
    >
      <Note>
        Pick a topic and get a deck: a worked example on the front, the rule it follows on the back,
        plus the steps and the words behind it. Nobody types these cards — they're built from the
        same stated rule your questions are built from, so they can't disagree with your lessons.
        Cards you find hard come back sooner.
      </Note>
      {opening && !isDrawn(opening) && (
        <LoadState error={null} onRetry={again} waiting="Making your cards…" />
      )}
      {failure && !isDrawn(failure.topicId) && (
        <LoadState error={failure.text} onRetry={() => open(failure.topicId)} waiting="" />
      )}
      {!topics && <LoadState error={error} onRetry={again} waiting={translate("loading")} />}
      {topics && (
        <TopicFilters
          topics={topics}
          filter={filter}
          onChange={setFilter}
          ownYear={kid?.yearGroup}
        />
      )}
      {topics && found.length === 0 && (
        <p style={{ color: INK.muted }}>No topics here — try another year or clear the search.</p>
      )}
      <div style={columns(230)}>
        {drawn.map((topic) => {
          const size = sizes.get(topic.id);
          const isOpening = opening === topic.id;
          return (
            <TopicCard
              key={topic.id}
              topic={topic}
              failure={failure?.topicId === topic.id ? failure.text : null}
              facts={
                size !== undefined && (
                  <b style={{ fontSize: 13, color: size > 0 ? INK.success : INK.dim }}>
                    {size > 0 ? counted(size, "card") : "no cards yet"}
                  </b>
                )
              }
            >
              <button
                type="button"
                disabled={isOpening}
                onClick={() => open(topic.id)}
                style={{
                  ...touchPrimaryButton(subjectMeta(topic.subject)[2]),
                  flex: 1,
                  padding: "8px 14px",
                  fontSize: 14,
                  opacity: isOpening ? 0.6 : 1,
                }}
              >
                {isOpening ? translate("loading") : "🃏 Make my deck →"}
                <About>{topic.name || topic.heading}</About>
              </button>
            </TopicCard>
          );
        })}
      </div>
      {end}
    </ScreenFrame>
  );
}
