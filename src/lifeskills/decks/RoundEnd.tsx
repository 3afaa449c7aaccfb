import { FreshPart } from "../../core/access/FreshPart.tsx";
import { GoOnButton } from "../../core/design/GoOnButton.tsx";
import { ScoreCard } from "../../core/design/ScoreCard.tsx";
import { COLORS } from "../../core/design/tokens.ts";

interface RoundEndProps {
  right: number;
  answered: number;
  onAgain: () => void;
}

export function RoundEnd({ right, answered, onAgain }: RoundEndProps) {
  return (
    <FreshPart label="Result" isHeard>
      <ScoreCard
        emoji={answered > 0 && right === answered ? "🏆" : "🌟"}
        score={`${right}/${answered || 1}`}
        unit={answered > 0 ? "right this round" : "lesson complete"}
      >
        <GoOnButton color={COLORS.success} onPress={onAgain}>
          Go again ↻
        </GoOnButton>
      </ScoreCard>
    </FreshPart>
  );
}
