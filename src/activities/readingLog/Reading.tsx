import { useState } from "react";
import { type Message, MessageBox } from "../../core/design/MessageBox.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../core/design/themes.ts";
import { ONCE_SENT, postDone } from "../../core/progress.ts";
import { LogForm } from "../parts/LogForm.tsx";
import { LoggedRow } from "../parts/LoggedRow.tsx";
import { useList } from "../parts/useList.ts";
import type { ReadingLogEntry } from "./types.ts";

/** Where a child notes what they have read. */
export function Reading({ back }: { back: () => void }) {
  const [message, setMessage] = useState<Message | null>(null);
  const [entries, reload] = useList<ReadingLogEntry>("/kid/reading", setMessage);
  return (
    <ScreenFrame title="📖 Reading log" theme="reading" back={back}>
      <MessageBox message={message} />
      <LogForm
        ground={2}
        question="What did you read?"
        placeholder="Book or chapter title"
        minutesHint="minutes (optional)"
        minutesStyle={{ flex: "1 1 168px", width: "auto" }}
        button="Log it (+15⭐ when approved)"
        accent={themeFor("reading").accent}
        tell={setMessage}
        send={async (entry) => {
          // Many read where there is no network: on the bus, or in bed.
          const isSent = await postDone("/kid/reading", entry);
          reload();
          return isSent
            ? "Logged! A parent will approve it for points 👍"
            : `Saved! It goes to a parent ${ONCE_SENT} 👍`;
        }}
      />
      {entries?.map(({ id, title, minutes, points, status }) => (
        <LoggedRow
          key={id}
          title={title}
          detail={`${minutes ? `${minutes} min · ` : ""}+${points}⭐`}
          status={status}
        />
      ))}
    </ScreenFrame>
  );
}
