import { finishActivity, type LearnCompletion, postDone } from "../../core/progress.ts";
import type { FactAnswer } from "./factStats.ts";

/** Tells that a round is over and how it went. The device has kept the answers: a refusal costs no belt. */
export async function endRound(answers: FactAnswer[]): Promise<void> {
  const completion: LearnCompletion = { kind: "game" };
  const finished = finishActivity(completion);
  // Not after the reply: by then another child may be here.
  if (answers.length > 0) await postDone("/kid/fluency/record", { facts: answers }).catch(() => {});
  await finished;
}
