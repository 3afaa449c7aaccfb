import { useEffect, useState } from "react";
import { apiRequest, errorText } from "../../../core/api.ts";
import { LoadState } from "../../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { ScreenLoading } from "../../../core/lazyScreen.tsx";
import { forgetResume } from "../../../core/resume.ts";
import { useBusy } from "../../../core/useBusy.ts";
import { PracticeQuestion, type Served } from "./PracticeQuestion.tsx";
import { SetStatus } from "./SetStatus.tsx";
import { SetSummary } from "./SetSummary.tsx";
import {
  afterGrade,
  type Background,
  firstTurn,
  isSetComplete,
  newSet,
  nextTurn,
  type Practice,
  prerequisiteTurn,
  startPractice,
  type Turn,
  withBackground,
} from "./session.ts";
import type {
  GradeRequest,
  GradeResult,
  HeartbeatBody,
  PracticeItem,
  PracticeSkill,
} from "./types.ts";

const HEARTBEAT_S = 60;

/** Tells the back-end, for as long as the screen is shown, that the child is practising. */
function useHeartbeat() {
  useEffect(() => {
    const timer = setInterval(() => {
      if (document.hidden) return;
      const beat: HeartbeatBody = { surface: "practice", seconds: HEARTBEAT_S };
      apiRequest("POST", "/kid/heartbeat", beat).catch(() => {});
    }, HEARTBEAT_S * 1000);
    return () => clearInterval(timer);
  }, []);
}

/** On a phone, the title and the set's status do not fit beside each other. */
function useIsNarrow(): boolean {
  const [query] = useState(() => globalThis.matchMedia?.("(max-width: 500px)"));
  const [isNarrow, setIsNarrow] = useState(!!query?.matches);
  useEffect(() => {
    const turn = () => setIsNarrow(!!query?.matches);
    query?.addEventListener("change", turn);
    return () => query?.removeEventListener("change", turn);
  }, []);
  return isNarrow;
}

function read<T>(path: string): Promise<T | null> {
  return apiRequest<T>("GET", path).catch(() => null);
}

/** All at once: on a slow network the first question would wait for each in turn. */
async function readBackground(skill: PracticeSkill): Promise<Background> {
  const id = encodeURIComponent(skill.id);
  const [level, band, due, recommendations] = await Promise.all([
    read<Background["level"]>(`/practice/level/${id}`),
    read<Background["band"]>(`/practice/calibrated-band/${id}`),
    read<Background["due"]>("/kid/review-due"),
    read<Background["recommendations"]>("/kid/recommendations"),
  ]);
  return { level, band, due, recommendations };
}

interface PracticeSessionProps {
  ctx: { skills?: PracticeSkill[]; subject?: string } | null;
  back: () => void;
}

/** Practice that follows the child: question after question, in sets that end in a summary. */
export function PracticeSession({ ctx, back }: PracticeSessionProps) {
  const [practice, setPractice] = useState(() => startPractice(ctx?.skills ?? []));
  const [turn, setTurn] = useState<Turn | null>(null);
  const [served, setServed] = useState<Served | null>(null);
  const [isFinished, setIsFinished] = useState(false);
  const [error, setError] = useState("");
  const [busy, run] = useBusy();
  const { skills } = practice;
  const isNarrow = useIsNarrow();
  useHeartbeat();

  /** Shows a turn's question, and not before what else its screen needs is there. */
  const load = async (next: Turn, needed?: Promise<void>) => {
    setError("");
    const { skill, isReview, level } = next;
    const body = { skillId: skill.id, review: isReview, level };
    try {
      const item = await apiRequest<PracticeItem>("POST", "/practice/next", body);
      await needed;
      setServed({ ...item, turn: next, result: null, cheer: null, needsLesson: false });
    } catch (failure) {
      setError(errorText(failure));
    }
  };

  const goOn = (next: { practice: Practice; turn: Turn }) => {
    setPractice(next.practice);
    setTurn(next.turn);
    setServed(null);
    setIsFinished(false);
    return load(next.turn);
  };

  useEffect(() => {
    const [first] = skills;
    if (!first) return;
    run(async () => {
      const known = readBackground(first).then((all) => withBackground(practice, all));
      const roll = Math.random();
      const turn = firstTurn(practice, () => roll);
      if (turn) {
        setTurn(turn);
        await load(turn, known.then(setPractice));
      } else {
        // One skill has thrown its dice: a second throw would make reviews rare.
        await goOn(nextTurn(await known, skills.length > 1 ? Math.random : () => roll));
      }
    });
  }, []);

  const check = (request: GradeRequest) =>
    run(async () => {
      if (!served || served.result) return;
      setError("");
      try {
        const result = await apiRequest<GradeResult>("POST", "/practice/grade", request);
        const { practice: next, ...outcome } = afterGrade(practice, served.turn, result);
        setPractice(next);
        setServed({ ...served, result, ...outcome });
      } catch (failure) {
        setError(errorText(failure));
      }
    });

  const [only, ...others] = skills;
  const frame = { theme: "practice", subtitle: "Every question explained", back };
  const title = only && others.length === 0 ? only.label : "Practice";

  if (!only) {
    return (
      <ScreenFrame {...frame} title="Practice">
        <p>No topics selected.</p>
      </ScreenFrame>
    );
  }
  if (isFinished) {
    return (
      <ScreenFrame {...frame} title="Great practising! 🎉">
        <SetSummary
          practice={practice}
          onNewSet={() => run(() => goOn(nextTurn(newSet(practice))))}
          onDone={back}
        />
      </ScreenFrame>
    );
  }
  if (!served) {
    return (
      <ScreenFrame {...frame} title="✏️ Practice">
        {error && turn ? (
          <LoadState error={error} onRetry={() => run(() => load(turn))} />
        ) : (
          <ScreenLoading />
        )}
      </ScreenFrame>
    );
  }
  const status = (
    <SetStatus
      practice={practice}
      isReview={served.turn.isReview}
      isGraded={served.result !== null}
    />
  );
  return (
    <ScreenFrame {...frame} title={title} right={!isNarrow && status}>
      {isNarrow && <div style={{ margin: "-4px 0 12px" }}>{status}</div>}
      <PracticeQuestion
        key={served.practiceId}
        served={served}
        practice={practice}
        busy={busy}
        error={error}
        onCheck={check}
        onNext={() => {
          if (isSetComplete(practice)) {
            forgetResume("practice");
            setIsFinished(true);
          } else run(() => goOn(nextTurn(practice)));
        }}
        onPrerequisite={(prerequisite) => run(() => goOn(prerequisiteTurn(practice, prerequisite)))}
      />
    </ScreenFrame>
  );
}
