import { readableInk, tint } from "../../core/design/colour.ts";
import { COLORS, RADII } from "../../core/design/tokens.ts";
import { counted } from "../../core/text.ts";
import type { WalkthroughPaper } from "../types.ts";

interface Chip {
  text: string;
  tip: string;
  color: string;
  /** How much of the colour the ground takes. */
  share: number;
}

function chipsOf(paper: WalkthroughPaper, accent: string): Chip[] {
  const chips: Chip[] = [
    {
      text: "📄 exam question",
      tip: "This lesson walks through an exam-shaped question",
      color: COLORS.warning,
      share: 0.18,
    },
    {
      text: paper.qualification,
      tip: "The qualification this question shape belongs to",
      color: accent,
      share: 0.12,
    },
    {
      text: paper.board,
      tip: "The board whose question shape this models — never a reproduced paper",
      color: accent,
      share: 0.12,
    },
    {
      text: `“${paper.commandWord}”`,
      tip: "The command word — what the marks are actually for",
      color: COLORS.teal,
      share: 0.16,
    },
    {
      text: counted(paper.marks, "mark"),
      tip: "The tariff: how much answer is enough",
      color: COLORS.success,
      share: 0.16,
    },
  ];
  return chips.filter(({ text }) => text !== "");
}

interface ExamPaperChipsProps {
  paper?: WalkthroughPaper | null;
  accent?: string;
  /** A size smaller, for the title slide. */
  compact?: boolean;
}

/** What kind of exam question a lesson leads through; nothing without a paper. */
export function ExamPaperChips({
  paper,
  accent = COLORS.primary,
  compact = false,
}: ExamPaperChipsProps) {
  if (!paper) return null;
  return (
    <div style={{ display: "flex", flexWrap: "wrap", gap: 6 }}>
      {chipsOf(paper, accent).map(({ text, tip, color, share }) => {
        const ground = tint(color, 1 - share);
        return (
          <span
            key={tip}
            title={tip}
            style={{
              background: ground,
              color: readableInk(color, 4.6, ground),
              borderRadius: RADII.pill,
              padding: compact ? "3px 9px" : "5px 12px",
              fontSize: compact ? 12 : 14,
              fontWeight: 750,
            }}
          >
            {text}
          </span>
        );
      })}
    </div>
  );
}
