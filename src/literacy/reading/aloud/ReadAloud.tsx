import { useState } from "react";
import { FreshPart } from "../../../core/access/FreshPart.tsx";
import { LoadState } from "../../../core/design/LoadState.tsx";
import { MessageLine } from "../../../core/design/MessageLine.tsx";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { CARD, softGround } from "../../../core/design/tokens.ts";
import { recognitionMaker } from "../../../core/media/speech.ts";
import { saveResume } from "../../../core/resume.ts";
import { useApiData } from "../../../core/useApiData.ts";
import { LIBRARY_PATH, type LibraryStory, type StoryEntry } from "../readingRecords.ts";
import { STORY_GRID, StoryButton } from "../StoryButton.tsx";
import { useOpened } from "../useOpened.ts";
import { AloudPassage } from "./AloudPassage.tsx";

const MOST_OFFERED = 24;
const MOST_WORDS = 160;

/** A child reads a short passage to the device, which tells how clearly it was read. */
export function ReadAloud({ back }: { back: () => void }) {
  const passage = useOpened<LibraryStory>();
  if (passage.opened) return <AloudPassage story={passage.opened} onClose={passage.close} />;
  return (
    <ScreenFrame title="🎤 Read aloud" theme="reading" back={back}>
      {recognitionMaker() ? (
        <PassageChoice passage={passage} />
      ) : (
        <div style={{ ...CARD, lineHeight: 1.6 }}>
          This device can't listen for reading aloud. Try Chrome on a phone or laptop with a
          microphone. 🎤
        </div>
      )}
    </ScreenFrame>
  );
}

function PassageChoice({ passage }: { passage: ReturnType<typeof useOpened<LibraryStory>> }) {
  const [attempt, setAttempt] = useState(0);
  const { data, error } = useApiData<StoryEntry[]>(LIBRARY_PATH, [attempt]);
  const offered = data
    ?.filter(({ words }) => words > 0 && words <= MOST_WORDS)
    .slice(0, MOST_OFFERED);
  return (
    <FreshPart label="Passages">
      <p style={{ margin: "0 0 14px", lineHeight: 1.5 }}>
        Pick a short passage and read it out loud — I'll listen and tell you how clearly you read!
        🎤
      </p>
      {!offered && <LoadState error={error} onRetry={() => setAttempt(attempt + 1)} />}
      <div style={STORY_GRID}>
        {offered?.map(({ id, title, bandLabel, words }, i) => {
          const path = `${LIBRARY_PATH}/${id}`;
          return (
            <StoryButton
              key={id}
              {...passage.stateOf(path)}
              title={title}
              note={`${bandLabel} · ${words} words`}
              ground={softGround(i)}
              onClick={() => {
                passage.open(path);
                saveResume("readaloud");
              }}
            />
          );
        })}
      </div>
      <MessageLine message={passage.message} onRead={passage.clearMessage} />
    </FreshPart>
  );
}
