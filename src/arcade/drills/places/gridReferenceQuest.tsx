import { INK } from "../../../core/design/tokens.ts";
import type { PictureProps, QuestionDrill } from "../types.ts";
import { type GridReferenceTask, gridReferenceTask } from "./gridReferenceTask.ts";
import { TreasureMap } from "./TreasureMap.tsx";

/** Stays from the first wrong answer to the end of the game. */
function Reminder({ question, outcome, score }: PictureProps<GridReferenceTask>) {
  const answered = question.round + (outcome ? 1 : 0);
  if (score >= answered) return null;
  return (
    <div
      role="status"
      style={{
        marginBottom: 10,
        padding: "8px 10px",
        borderRadius: 12,
        background: "#fff1f2",
        color: INK.danger,
        fontSize: 15,
        fontWeight: 700,
        lineHeight: 1.4,
      }}
    >
      💡 Eastings first — along the corridor ➡️ — then northings, up the stairs ⬆️!
    </div>
  );
}

export const gridReferenceQuest: QuestionDrill<GridReferenceTask> = {
  levelKey: "arc-grid-references",
  length: { rounds: 8, base: 5 },
  delay: [850, 1700],
  tones: { right: [740, 70] },
  readyBanner: "🗺️",
  ruleSentence:
    "Find the treasure's *4-figure grid reference*! Eastings first (along the corridor ➡️), then northings (up the stairs ⬆️). {rounds} rounds — get {target} right to level up.",
  unitWord: "treasures found",
  scoreStyle: "small",
  ask: gridReferenceTask,
  Above: ({ question }) => <TreasureMap {...question} />,
  Picture: Reminder,
};
