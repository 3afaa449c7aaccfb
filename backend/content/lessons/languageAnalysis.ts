import type { WrittenLesson } from "./types.ts";

export const languageAnalysis: WrittenLesson = {
  skillId: "literature-language-analysis",
  title: "What are these words doing to me?",
  objective: "You will write about a writer's words so that every sentence earns its place.",
  hook: "“The door closed.” “The door sighed shut.” It is the same door. But the second one makes you feel something, and somebody chose that word on purpose. Your job is to catch them at it.",
  bigIdea: "Do not hunt for methods. Notice what you feel, and then find the words that did it.",
  cycles: [
    {
      shows: "🏚️ The house | 👀 watched us",
      explain:
        "Begin with the effect. Read the passage and ask: am I worried, amused, sorry for somebody? Then underline the few words that made you feel so.",
      model:
        "“The house watched us leave.” I feel uneasy. Which word did that? Watched. Houses cannot watch.",
      check: {
        ask: "“Rain drummed its fingers on the roof.” Which words do the work?",
        answer: "drummed its fingers",
        why: "People drum their fingers when they are impatient. So the rain seems to be waiting for something.",
      },
    },
    {
      explain:
        "Now write three things: a short quotation, what the writer does, and what it makes the reader think or feel. The third one is where the marks are.",
      model:
        "The house “watched” them. The writer gives the house eyes, so it seems alive. It makes us suspect that it does not want to let them go.",
      check: {
        ask: "What is missing? “The writer uses a metaphor to make it more interesting.”",
        answer: "The words themselves, and what they make you feel.",
        why: "“More interesting” could be said of any sentence in any book.",
      },
    },
  ],
  representation: {
    kind: "cycle",
    params: { stages: ["a few words", "what they do", "what you feel"], linear: true, pick: 2 },
    caption: "Spend most of your time on the last box.",
    says: "Three steps, and the last one matters most. If you have little time, leave out the name of the method. Never leave out the effect.",
  },
  misconception: {
    error: "Naming as many methods as you can.",
    whyTempting: "Names like “sibilance” sound clever, and they are easy to learn.",
    howToCatch:
      "Cross out the name of the method. Does your sentence still say something about this text?",
  },
  method: {
    rule: "Quote a few words, say what the writer does, and explain what it makes the reader think or feel.",
    concept: "A method is a tool. Saying that a builder used a hammer does not describe the house.",
  },
  exam: {
    commandWord: "Explain",
    marks: 3,
    markScheme: [
      "A short quotation that fits your point.",
      "What the writer does with these words.",
      "What it makes the reader think or feel, and why.",
    ],
  },
  transfer: {
    ask: "“Her smile arrived a moment late.” What does that tell you?",
    answer: "She had to make herself smile.",
    why: "A real smile does not need to travel. “Arrived” makes it something that was sent for.",
  },
  recap: "Feel it, find the words, say how they do it. Short quotation, long thought.",
  nextStep: { skillId: "literature-structure", says: "Structure: how a whole text is built" },
  accessibility: {
    kind: "verbal",
    says: "Read the sentence aloud. Then swap one word for a plain one and read it again. Tell somebody what got lost. You have just said your answer. Now write it down.",
  },
};
