import { useState } from "react";
import { apiRequest } from "../../core/api.ts";
import { useNoReload } from "../../core/lazyScreen.tsx";
import { whyUnmarked } from "./drafts.ts";
import { ExamQuestion } from "./ExamQuestion.tsx";
import { checked } from "./pieces.ts";
import { usePieces } from "./usePieces.ts";
import { WritingEditor } from "./WritingEditor.tsx";
import { WritingMenu } from "./WritingMenu.tsx";
import type { WritingFeedback } from "./writingRecords.ts";

/** A child writes to a prompt, hears what to mend, and writes again. */
export function Writing({ back }: { back: () => void }) {
  const [isExam, setExam] = useState(false);
  const [prompt, setPrompt] = useState<string | null>(null);
  const { pieceFor, change, isKept } = usePieces();
  useNoReload();

  const check = async (of: string, body: string) => {
    change(of, (piece) => ({ ...piece, message: "", isChecking: true }));
    try {
      const sent = { prompt: of, body };
      const reply = await apiRequest<WritingFeedback>("POST", "/kid/writing", sent);
      change(of, (piece) => ({ ...checked(piece, reply), handedIn: body }));
    } catch (error) {
      const message = whyUnmarked(error, isKept);
      change(of, (piece) => ({ ...piece, message, isChecking: false }));
    }
  };

  if (isExam) return <ExamQuestion back={() => setExam(false)} />;
  if (prompt === null) {
    return <WritingMenu back={back} onPrompt={setPrompt} onExam={() => setExam(true)} />;
  }
  const piece = pieceFor(prompt);
  return (
    <WritingEditor
      prompt={prompt}
      piece={piece}
      isKept={isKept}
      onChange={(next) => change(prompt, next)}
      onCheck={() => check(prompt, piece.text)}
      onClose={() => setPrompt(null)}
    />
  );
}
