import { GHOST_BUTTON } from "../../../core/design/tokens.ts";
import { dictated, spellingWord } from "../../../core/facts/spellingWords.ts";
import { SAYS_ITSELF } from "../../../core/media/audioFirst.ts";
import type { Draw, PictureProps, Question, QuestionDrill } from "../types.ts";
import { say } from "../useDrill.ts";

function spellingQuestion({ tier, random }: Draw): Question {
  const word = spellingWord(tier, random);
  return {
    symbol: "🐝",
    says: { text: dictated(word), rate: tier >= 6 ? 0.85 : 0.95, afterMs: 250 },
    praise: "Correct!",
    reveal: `It was “${word}”`,
    answer: {
      by: "typing",
      right: word,
      keys: "text",
      // An empty field is sent too: the child gives up and sees the word.
      sendable: /^/,
      placeholder: "type the word",
      lockInput: true,
    },
  };
}

/** Above the field, where the keyboard of a phone doesn't cover it. */
function HearAgain({ question: { says } }: PictureProps<Question>) {
  return (
    <button
      type="button"
      {...SAYS_ITSELF}
      // The field keeps the focus, and the keyboard stays open.
      onMouseDown={(event) => event.preventDefault()}
      onClick={() => says && say(says)}
      style={{ ...GHOST_BUTTON, minHeight: 44 }}
    >
      🔊 Hear it again
    </button>
  );
}

export const spellingBee: QuestionDrill = {
  length: { rounds: 8, target: () => 7 },
  delay: [500, 1100],
  tones: { right: [740, 70], wrong: [200, 130] },
  ruleSentence: "Listen to {rounds} words and spell them. Get {target} right to level up! 🐝",
  header: ["Score {score}", "Word {round}/{rounds}"],
  unitWord: "spelled right",
  scoreStyle: "inline",
  ask: spellingQuestion,
  Picture: HearAgain,
};
