import { COLORS } from "../../core/design/tokens.ts";
import type { TeachCardKind } from "../teachCards/teachCards.ts";

interface KindLook {
  emoji: string;
  /** Key of its name among the app's texts. */
  name: string;
  color: string;
}

export const TEACH_CARD_KINDS: Record<TeachCardKind, KindLook> = {
  rule: { emoji: "💡", name: "the_rule", color: COLORS.primary },
  concept: { emoji: "🧠", name: "why_it_works", color: COLORS.accent },
  step: { emoji: "🪜", name: "step", color: COLORS.teal },
  worked: { emoji: "✍️", name: "worked_example", color: COLORS.warning },
  link: { emoji: "🔗", name: "step_by_step", color: COLORS.success },
};
