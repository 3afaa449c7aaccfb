import { useEffect, useState } from "react";
import { apiRequest, errorText } from "../../core/api.ts";
import { type Message, MessageBox } from "../../core/design/MessageBox.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../core/design/themes.ts";
import { COLORS, INK } from "../../core/design/tokens.ts";
import { PhotoButton } from "../../core/media/PhotoButton.tsx";
import { ONCE_SENT, postDone } from "../../core/progress.ts";
import { LogForm } from "../parts/LogForm.tsx";
import { LoggedRow } from "../parts/LoggedRow.tsx";
import { praise } from "../parts/praise.ts";
import type {
  ActivityEntry,
  ActivityType,
  ActivityTypes,
  LoggedActivity,
  LogReply,
} from "./activityTypes.ts";

interface ActivityLogProps {
  type: string;
  back: () => void;
}

/** Where a child logs an activity that a parent defined. */
export function ActivityLog({ type, back }: ActivityLogProps) {
  const [photo, setPhoto] = useState<string | null>(null);
  const [uploading, setUploading] = useState(false);
  const [message, setMessage] = useState<Message | null>(null);
  const { activity, entries, error, reload } = useLog(type);
  const { emoji = "⭐", label = "Activity", prompt = "What did you do?", points } = activity;

  const send = async (done: { title: string; minutes: number }) => {
    const entry: ActivityEntry = { type, ...done, ...(photo && { photoUrl: photo }) };
    const reply = await postDone<LogReply>("/kid/activity", entry);
    setPhoto(null);
    reload();
    if (!reply) return `Saved! It goes to a parent ${ONCE_SENT} 👍`;
    return reply.status === "approved" ? praise("Nice!", reply) : "Sent to a parent to approve 👍";
  };

  return (
    <ScreenFrame title={`${emoji} ${label}`} theme="activities" back={back}>
      <MessageBox
        message={message ?? (error ? { text: error, failed: true } : null)}
        color={COLORS.primary}
      />
      <LogForm
        ground={1}
        emoji={emoji}
        question={prompt}
        placeholder="Describe it…"
        minutesHint="minutes"
        minutesStyle={{ width: 112 }}
        button={points ? `Log +${points}⭐` : "Log it"}
        accent={themeFor("activities").accent}
        isLocked={uploading}
        send={send}
        tell={setMessage}
      >
        {activity.photo && (
          <PhotoButton value={photo} onPick={setPhoto} onUploading={setUploading} />
        )}
      </LogForm>
      {!entries && !error && <p style={{ color: INK.muted, textAlign: "center" }}>Loading…</p>}
      {entries?.map((entry) => (
        <LoggedRow key={entry.id} title={entry.title} status={entry.status} />
      ))}
    </ScreenFrame>
  );
}

interface Log {
  activity: Partial<ActivityType>;
  /** What was logged of this type, in the order of the reply; null until it has come. */
  entries: LoggedActivity[] | null;
  error: string | null;
}

function useLog(type: string): Log & { reload: () => void } {
  const [log, setLog] = useState<Log>({ activity: {}, entries: null, error: null });
  const [round, setRound] = useState(0);

  useEffect(() => {
    let current = true;
    const take = (news: Partial<Log>) => current && setLog((old) => ({ ...old, ...news }));
    const read = async () => {
      try {
        const types = await apiRequest<ActivityTypes>("GET", "/activity-types");
        take({ activity: Object.hasOwn(types, type) ? types[type] : {}, error: null });
        const all = await apiRequest<LoggedActivity[]>("GET", "/kid/activity");
        take({ entries: all.filter((entry) => entry.type === type) });
      } catch (failure) {
        take({ error: errorText(failure) });
      }
    };
    read();
    return () => {
      current = false;
    };
  }, [type, round]);

  return { ...log, reload: () => setRound((n) => n + 1) };
}
