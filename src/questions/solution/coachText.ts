import { isAiAvailable } from "./aiStatus.ts";

export const COACH_PITCH = {
  short: "Your Coach can see this exact question and what you answered.",
  long: "Your Coach has the exact question you got wrong, the answer you gave, and the step-by-step method our teachers wrote for it — so it explains this mistake, not a general one.",
  voice: "Answers are read aloud in your device's synthetic voice.",
};

/** The Coach's words: when the AI can answer, and when it cannot. */
const COACH_COPY = new Map<string, [withAi: string, plain: string]>([
  ["mentorButton", ["🤖 Ask your AI Coach", "🎤 Ask your Coach"]],
  ["mentorHeader", ["Your AI Coach", "Your Coach"]],
  [
    "askPrompt",
    [
      "Ask me anything about your schoolwork.",
      "Tell me the topic you're stuck on and I'll show you how it works, one step at a time.",
    ],
  ],
  ["mentorPitch", [COACH_PITCH.long, COACH_PITCH.long]],
]);

export function coachText(key: string): string {
  return COACH_COPY.get(key)?.[isAiAvailable() ? 0 : 1] ?? "";
}
