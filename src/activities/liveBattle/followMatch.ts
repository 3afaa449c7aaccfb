import { apiRequest } from "../../core/api.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { beep } from "../../core/media/sound.ts";
import type { QuestionResponse } from "../../questions/types.ts";
import type { BattleAnswerReply, BattleClaim, BattleState } from "./types.ts";

const POLL_MS = 1200;
const VERDICT_MS = 1100;

/** What a match shows. */
interface MatchView {
  state: BattleState | null;
  /** Of the question that is on screen. */
  verdict: BattleAnswerReply | null;
  response: QuestionResponse;
  claim: BattleClaim | null;
}

export const NEW_MATCH: MatchView = { state: null, verdict: null, response: null, claim: null };

interface FollowedMatch {
  answer: (index: number, response: QuestionResponse) => Promise<void>;
  leave: () => void;
}

/** Keeps up with a match until it is over or left. Whatever the network loses is asked for again. */
export function followMatch(
  id: string | number,
  show: (change: (old: MatchView) => MatchView) => void,
): FollowedMatch {
  const path = `/battle/${encodeURIComponent(id)}`;
  // Replies may overtake each other: one that was asked for before the newest would turn back time.
  let asked = 0;
  let newest = 0;
  /** An answer is on its way, or its verdict is being read. */
  let isBusy = false;
  let isOver = false;
  let hasLeft = false;
  let pause: ReturnType<typeof setTimeout>;

  const claim = async () => {
    const reply = await apiRequest<BattleClaim>("POST", `${path}/claim`).catch(() => null);
    if (!reply || hasLeft) return;
    show((old) => ({ ...old, claim: reply }));
    if (reply.win) celebrate({ big: true });
  };

  const look = async () => {
    asked += 1;
    const own = asked;
    const state = await apiRequest<BattleState>("GET", `${path}/state`).catch(() => null);
    if (!state || state.error || hasLeft || isOver || own < newest) return;
    newest = own;
    isOver = state.status === "done";
    show((old) => {
      const shown = old.state?.question;
      const isSame = !old.verdict && shown && shown.index === state.question?.index;
      if (isSame) return { ...old, state: { ...state, question: shown } };
      return { ...old, state, verdict: null, response: null };
    });
    if (!isOver) return;
    clearInterval(poll);
    claim();
  };

  const poll = setInterval(() => {
    if (!isBusy) look();
  }, POLL_MS);
  look();

  return {
    async answer(index, response) {
      if (isBusy || isOver) return;
      isBusy = true;
      newest = asked + 1;
      const body = { index, response };
      const verdict = await apiRequest<BattleAnswerReply>("POST", `${path}/answer`, body).catch(
        () => null,
      );
      if (hasLeft) return;
      if (!verdict || verdict.error) {
        isBusy = false;
        return;
      }
      show((old) => ({ ...old, verdict }));
      if (verdict.correct) beep(880, 60);
      pause = setTimeout(() => {
        isBusy = false;
        look();
      }, VERDICT_MS);
    },
    leave() {
      hasLeft = true;
      clearInterval(poll);
      clearTimeout(pause);
    },
  };
}
