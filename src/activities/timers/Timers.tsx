import { useCallback, useEffect, useState } from "react";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { errorText } from "../../core/api.ts";
import { clockText, useCountdown } from "../../core/countdown.ts";
import type { Message } from "../../core/design/MessageBox.tsx";
import { PillToggle } from "../../core/design/PillToggle.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../core/design/themes.ts";
import { CARD, COLORS, GHOST_BUTTON, INK, touchPrimaryButton } from "../../core/design/tokens.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { type Earned, postDone } from "../../core/progress.ts";
import { useBusy } from "../../core/useBusy.ts";
import { ChoiceList } from "../parts/ChoiceList.tsx";
import { praise } from "../parts/praise.ts";
import { BreathingGuide } from "./BreathingGuide.tsx";
import { TimeRing } from "./TimeRing.tsx";
import { TIMER_ACTIVITIES, TIMER_MINUTES, type TimerActivity } from "./timerActivities.ts";

/** Calm and movement by the clock. */
export function Timers({ back }: { back: () => void }) {
  const [activity, setActivity] = useState<TimerActivity | null>(null);
  const [minutes, setMinutes] = useState(5);
  if (activity) {
    const toList = () => setActivity(null);
    return (
      <TimerView activity={activity} minutes={minutes} setMinutes={setMinutes} back={toList} />
    );
  }
  return (
    <ScreenFrame title="🧘 Calm & Move" theme="activities" back={back}>
      <ChoiceList
        intro="Pick an activity and a timer — finishing it earns points automatically, no waiting for a grown-up."
        choices={TIMER_ACTIVITIES}
        subtitle={({ subtitle }) => subtitle}
        onChoose={setActivity}
      />
    </ScreenFrame>
  );
}

interface TimerViewProps {
  activity: TimerActivity;
  minutes: number;
  setMinutes: (minutes: number) => void;
  back: () => void;
}

function TimerView({ activity, minutes, setMinutes, back }: TimerViewProps) {
  const { emoji, title } = activity;
  const [deadline, setDeadline] = useState<number | null>(null);
  const [ended, setEnded] = useState(false);
  return (
    <ScreenFrame title={`${emoji} ${title}`} theme="activities" back={back}>
      <FreshPart key={`${deadline} ${ended}`} label={title}>
        <div style={{ ...CARD, padding: "30px 20px", textAlign: "center" }}>
          {deadline === null ? (
            <SetUp
              emoji={emoji}
              minutes={minutes}
              setMinutes={setMinutes}
              onStart={() => setDeadline(Date.now() + minutes * 60_000)}
            />
          ) : ended ? (
            <Ended type={activity.id} minutes={minutes} back={back} />
          ) : (
            <Running
              activity={activity}
              minutes={minutes}
              deadline={deadline}
              onEnd={() => setEnded(true)}
            />
          )}
        </div>
      </FreshPart>
    </ScreenFrame>
  );
}

interface SetUpProps {
  emoji: string;
  minutes: number;
  setMinutes: (minutes: number) => void;
  onStart: () => void;
}

function SetUp({ emoji, minutes, setMinutes, onStart }: SetUpProps) {
  return (
    <>
      <BigEmoji>{emoji}</BigEmoji>
      <div id="timer-minutes" style={{ margin: "6px 0 14px", fontSize: 17, fontWeight: 750 }}>
        How many minutes?
      </div>
      <div role="group" aria-labelledby="timer-minutes" style={CENTRED_ROW}>
        {TIMER_MINUTES.map((choice) => (
          <PillToggle key={choice} on={choice === minutes} onClick={() => setMinutes(choice)}>
            {choice}
          </PillToggle>
        ))}
      </div>
      <button
        type="button"
        onClick={onStart}
        style={{ ...touchPrimaryButton(themeFor("activities").accent), marginTop: 22 }}
      >
        Start timer →
      </button>
    </>
  );
}

interface RunningProps {
  activity: TimerActivity;
  minutes: number;
  deadline: number;
  onEnd: () => void;
}

function Running({ activity, minutes, deadline, onEnd }: RunningProps) {
  const left = useCountdown(deadline, onEnd);
  const { accent } = themeFor("activities");
  return (
    <>
      <TimeRing left={left / (minutes * 60)} color={accent}>
        <BigEmoji>{activity.emoji}</BigEmoji>
        <div
          role="timer"
          style={{ fontFamily: "monospace", fontSize: 50, fontWeight: 800, lineHeight: 1.2 }}
        >
          {clockText(left)}
        </div>
      </TimeRing>
      {activity.id === "mindfulness" && <BreathingGuide color={accent} />}
      <p style={{ margin: "14px 0 0", color: INK.muted, fontSize: 16 }}>
        Keep going — you've got this! 🌟
      </p>
    </>
  );
}

interface EndedProps {
  type: string;
  minutes: number;
  back: () => void;
}

/** Sends what was done, and says what it has earned. */
function Ended({ type, minutes, back }: EndedProps) {
  const [message, setMessage] = useState<Message | null>(null);
  const [busy, run] = useBusy();

  const send = useCallback(async () => {
    const show = (reply: Earned | null) => setMessage({ text: praise("Done!", reply) });
    try {
      // A phone that has just woken up may have no network yet.
      show(await postDone("/kid/timer", { type, minutes }, show));
    } catch (failure) {
      setMessage({ text: errorText(failure), failed: true });
    }
  }, [type, minutes]);

  useEffect(() => {
    celebrate();
    run(send);
  }, [run, send]);

  return (
    <>
      <BigEmoji>🎉</BigEmoji>
      <p
        role="status"
        style={{
          margin: "8px 0 20px",
          color: message?.failed ? INK.danger : COLORS.text,
          fontSize: 20,
          fontWeight: 800,
          lineHeight: 1.35,
        }}
      >
        {message?.text ?? "Time's up!"}
      </p>
      <div style={CENTRED_ROW}>
        {message?.failed && (
          <button
            type="button"
            onClick={() => run(send)}
            aria-busy={busy}
            style={touchPrimaryButton()}
          >
            Try again
          </button>
        )}
        <button
          type="button"
          onClick={back}
          style={message?.failed ? GHOST_BUTTON : touchPrimaryButton(themeFor("activities").accent)}
        >
          Done
        </button>
      </div>
    </>
  );
}

const CENTRED_ROW = {
  display: "flex",
  flexWrap: "wrap",
  justifyContent: "center",
  gap: 8,
} as const;

function BigEmoji({ children }: { children: string }) {
  return (
    <div aria-hidden="true" style={{ fontSize: 56, lineHeight: 1.2 }}>
      {children}
    </div>
  );
}
