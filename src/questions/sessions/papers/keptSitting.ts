import { forgetResume } from "../../../core/resume.ts";
import { childName, clearOnChildChange } from "../../../core/session.ts";
import { readJson, readText, writeJson, writeText } from "../../../core/storage.ts";
import type { Sitting } from "./session.ts";

/** The id of the paper that runs in this tab. */
const EXAM_KEY = "hub_exam";

// The next child in this tab would only be refused it, and lose sight of a paper of their own.
clearOnChildChange(() => writeText("session", EXAM_KEY, null));

type KeptPaper = Pick<Sitting, "paper" | "mode" | "deadline">;
type KeptWork = Pick<Sitting, "place" | "answers" | "working"> & { examId: string };

/** Children share a device, and each may have a paper on the go. */
const paperKey = () => `zq_exam_${childName()}`;
/** Apart from the paper, which is long: this is written at every key. */
const workKey = () => `zq_exam_work_${childName()}`;

/**
 * Keeps a paper on the device: the child can go on after a reload or in another tab, also without a
 * network.
 */
export function keepPaper({ paper, mode, deadline }: KeptPaper): void {
  writeText("session", EXAM_KEY, paper.examId);
  writeJson("local", paperKey(), { paper, mode, deadline });
}

export function keepWork({ paper, place, answers, working }: Sitting): void {
  const work: KeptWork = { examId: paper.examId, place, answers, working };
  writeJson("local", workKey(), work);
}

/** Tells of what the child does on a paper in another tab. Returns how to stop it. */
export function onWorkElsewhere(examId: string, tell: (work: KeptWork) => void): () => void {
  const hear = ({ key }: StorageEvent) => {
    if (key !== workKey()) return;
    const work = readJson<KeptWork>("local", key);
    if (work?.examId === examId) tell(work);
  };
  window.addEventListener("storage", hear);
  return () => window.removeEventListener("storage", hear);
}

/** The paper that was left in the middle, as the child left it. */
export function keptSitting(): Sitting | null {
  const kept = readJson<KeptPaper>("local", paperKey());
  const running = runningExamId();
  // Another tab may have started another paper since.
  if (!kept?.paper?.questions?.length || (running && running !== kept.paper.examId)) return null;
  const work = readJson<KeptWork>("local", workKey());
  const { place, answers, working } =
    work?.examId === kept.paper.examId ? work : { place: 0, answers: {}, working: {} };
  return { ...kept, place, answers, working };
}

/** A paper that this tab knows by its id alone. */
export function runningExamId(): string | null {
  return readText("session", EXAM_KEY);
}

export function forgetPaper(): void {
  // Today would offer to go on with it, and start a new one.
  forgetResume("exam");
  writeText("session", EXAM_KEY, null);
  writeText("local", paperKey(), null);
  writeText("local", workKey(), null);
}
