import { useEffect, useState } from "react";
import { useHere } from "../../core/access/useHere.ts";
import { apiRequest, errorText, wasJudged } from "../../core/api.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { watchOtherTabs } from "../../core/otherTabs.ts";
import { useBusy } from "../../core/useBusy.ts";
import { keepExamDraft, readExamDraft, whyUnmarked } from "./drafts.ts";
import type { FreeTextGrade, FreeTextQuestion } from "./writingRecords.ts";

/** One written question after another, each answered once. */
export function useExam() {
  const [begun] = useState(readExamDraft);
  const [served, setServed] = useState<FreeTextQuestion | null>(begun?.served ?? null);
  const [answer, setAnswer] = useState(begun?.answer ?? "");
  const [isKept, setKept] = useState(true);
  const [grade, setGrade] = useState<FreeTextGrade | null>(null);
  const [error, setError] = useState<string | null>(null);
  const [busy, run] = useBusy();
  const isHere = useHere();

  const load = () =>
    run(async () => {
      setError(null);
      setGrade(null);
      setAnswer("");
      try {
        setServed(await apiRequest<FreeTextQuestion>("POST", "/free-text/next", {}));
      } catch (failure) {
        setError(errorText(failure, "No written question is available yet."));
      }
    });

  const submit = () =>
    run(async () => {
      if (!served) return;
      setError(null);
      try {
        const sent = { practiceId: served.practiceId, response: answer };
        const marked = await apiRequest<FreeTextGrade>("POST", "/free-text/grade", sent);
        setGrade(marked);
        keepExamDraft({ served, answer: "" });
        if (isHere() && marked.awarded > 0) celebrate();
      } catch (failure) {
        setError(whyUnmarked(failure, isKept, "Could not mark that."));
        // A question that the back-end no longer knows must not come back for ever.
        if (wasJudged(failure)) keepExamDraft({ served, answer: "" });
      }
    });

  useEffect(() => {
    if (!begun) load();
  }, []);

  const id = served?.practiceId;
  useEffect(
    () => watchOtherTabs(() => id && setAnswer((own) => readExamDraft(id)?.answer ?? own)),
    [id],
  );

  const write = (text: string) => {
    setAnswer(text);
    if (served) setKept(keepExamDraft({ served, answer: text }));
  };

  return { served, answer, isKept, setAnswer: write, grade, error, busy, load, submit };
}
