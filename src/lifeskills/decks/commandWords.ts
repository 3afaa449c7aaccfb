/** A word that opens an exam question, and what it asks for. */
export interface CommandWord {
  word: string;
  /** Where exams use it. */
  regions: string[];
  /** The kind of answer. */
  tier: "recall" | "account" | "reasoning" | "comparison" | "applied" | "judgement";
  /** What an answer has to be. */
  wants: string;
  /** The usual weak answer, and why it earns little. */
  weak: string;
  /** How a child can tell that the answer is of the right kind: goes on after "when:". */
  tell: string;
  /** The word that it is most often taken for. */
  confusedWith: string;
}

const COMMAND_WORDS: CommandWord[] = [
  {
    word: "State",
    tier: "recall",
    regions: ["uk", "in"],
    wants: "One plain fact, with no reasons",
    weak: "Many people write a whole paragraph here. The extra lines earn nothing and cost time.",
    tell: "your answer is one short sentence that could stand in a fact book.",
    confusedWith: "Explain",
  },
  {
    word: "Name",
    tier: "recall",
    regions: ["uk", "us", "in"],
    wants: "The right word, and no more",
    weak: "A description of the thing, however good, is not its name, and only the name earns the mark.",
    tell: "your answer is a word or two that you could put on a label.",
    confusedWith: "Describe",
  },
  {
    word: "Identify",
    tier: "recall",
    regions: ["uk", "us", "in"],
    wants: "The right thing, picked out",
    weak: "People often tell all they know about several things. The mark is for choosing the one that fits.",
    tell: "you could point at your answer in the text, the picture or the table.",
    confusedWith: "Describe",
  },
  {
    word: "Describe",
    tier: "account",
    regions: ["uk", "us", "in"],
    wants: "What something is like or what happens, in detail",
    weak: "Giving reasons is the usual slip. They may be right, but nobody asked why.",
    tell: "someone who can't see the thing could draw it or tell it again from your words.",
    confusedWith: "Explain",
  },
  {
    word: "Explain",
    tier: "reasoning",
    regions: ["uk", "us", "in"],
    wants: "Reasons that show how or why something happens",
    weak: "The usual weak answer only says what happens. Without a reason it is a description and earns little.",
    tell: 'there is a "because" or a "so" in your answer, and it answers the question "why?".',
    confusedWith: "Describe",
  },
  {
    word: "Compare",
    tier: "comparison",
    regions: ["uk", "us", "in"],
    wants: "What is alike and what is different, with both things in view each time",
    weak: "People write all about one thing and then all about the other. That leaves the comparing to the reader.",
    tell: 'your sentences name both things and join them with words such as "both" or "but".',
    confusedWith: "Contrast",
  },
  {
    word: "Contrast",
    tier: "comparison",
    regions: ["uk", "us", "in"],
    wants: "Only the differences, in pairs",
    weak: "Listing what the two have in common is the usual slip. It may be true, but it earns nothing here.",
    tell: 'every point has a "whereas" or a "but" in the middle.',
    confusedWith: "Compare",
  },
  {
    word: "Differentiate",
    tier: "comparison",
    regions: ["in"],
    wants: "The differences between two things, set side by side, point by point",
    weak: "Two definitions, one after the other, are the usual weak answer. They leave the examiner to find the differences.",
    tell: "you could put your answer into a table with two columns, and each row is about one point.",
    confusedWith: "Define",
  },
  {
    word: "Evaluate",
    tier: "judgement",
    regions: ["uk", "us", "in"],
    wants:
      "A decision on how good or how true something is, after you have weighed what speaks for it and against it",
    weak: "Listing good and bad points without deciding is the usual weak answer. The best marks are for the decision.",
    tell: "your last sentence takes a side, and what comes before it shows why.",
    confusedWith: "Justify",
  },
  {
    word: "Discuss",
    tier: "judgement",
    regions: ["uk", "in"],
    wants: "Several sides of the matter, with reasons for each of them",
    weak: "Many answers argue for one side only, so half of the marks can't be given.",
    tell: "people who disagree with each other would both find their best argument in it.",
    confusedWith: "Evaluate",
  },
  {
    word: "Justify",
    tier: "judgement",
    regions: ["uk", "us", "in"],
    wants: "Reasons and evidence that show why an answer is right",
    weak: "Saying the same thing again in stronger words is the usual weak answer. It adds no reason.",
    tell: "somebody who doubts you would have to answer your evidence.",
    confusedWith: "Explain",
  },
  {
    word: "Assess",
    tier: "judgement",
    regions: ["uk"],
    wants:
      "A decision on how important or how successful something was, with the evidence weighed up",
    weak: "Telling what happened, from beginning to end, is the usual weak answer. A story does not weigh anything.",
    tell: 'you have said "very", "partly" or "hardly", and have shown why.',
    confusedWith: "Describe",
  },
  {
    word: "To what extent",
    tier: "judgement",
    regions: ["uk"],
    wants:
      "How far it is true: wholly, partly or hardly at all, with reasons from more than one side",
    weak: "A plain yes or no is the usual weak answer. The question asks how far, so both sides have to be heard.",
    tell: 'your answer could begin with "Mostly, but..." and then prove both halves.',
    confusedWith: "Explain",
  },
  {
    word: "Analyse",
    tier: "judgement",
    regions: ["uk", "us"],
    wants: "The thing taken apart: what its parts are, and what each of them does for the whole",
    weak: "Telling the content again is the usual weak answer. It shows that you have read it, not how it works.",
    tell: "you have picked out single parts and said what each one does.",
    confusedWith: "Describe",
  },
  {
    word: "Suggest",
    tier: "applied",
    regions: ["uk", "us"],
    wants: "A sensible idea of your own that fits the facts you were given",
    weak: "Leaving a gap because you never learned it is the usual way to lose this mark. You are meant to work it out.",
    tell: "your idea fits everything in the question, even if no book has it.",
    confusedWith: "Identify",
  },
  {
    word: "Show that",
    tier: "applied",
    regions: ["uk", "in"],
    wants: "Every step that leads to the result you were given",
    weak: "Writing down the result earns nothing, since it is in the question already. The marks are for the way.",
    tell: "somebody could follow your lines to the result without doing any work of their own.",
    confusedWith: "Calculate",
  },
  {
    word: "Calculate",
    tier: "applied",
    regions: ["uk", "us", "in"],
    wants: "A number, worked out in steps",
    weak: "A bare number is risky: if it is wrong, there is nothing left to give marks for. Often the unit is missing too.",
    tell: "your steps are on the page, and the number at the end has its unit.",
    confusedWith: "Estimate",
  },
  {
    word: "Estimate",
    tier: "applied",
    regions: ["uk", "us", "in"],
    wants: "A sensible rough value, from rounded numbers",
    weak: "Working it out exactly is the usual slip. It takes longer and misses what the question is testing.",
    tell: "you rounded first, and could do the rest in your head.",
    confusedWith: "Calculate",
  },
  {
    word: "Deduce",
    tier: "applied",
    regions: ["uk", "in"],
    wants: "What the given facts must mean",
    weak: "A fact from memory is the usual weak answer. It may be true, but it does not come from what you were given.",
    tell: 'you can put "so it must be..." between the facts in the question and your answer.',
    confusedWith: "State",
  },
  {
    word: "Support a claim",
    tier: "judgement",
    regions: ["us"],
    wants: "Evidence from the source, and how it proves the claim",
    weak: "Saying that you agree, or copying a quotation without a word about it, is the usual weak answer.",
    tell: "you have named your evidence and said what it proves.",
    confusedWith: "Describe",
  },
  {
    word: "Define",
    tier: "recall",
    regions: ["us", "in"],
    wants: "The exact meaning of a term",
    weak: "An example is the usual weak answer. It shows the thing, but does not say what the word means.",
    tell: "your sentence fits everything that the word names, and nothing else.",
    confusedWith: "Describe",
  },
];

export function commandWordsFor(region = "uk"): CommandWord[] {
  return COMMAND_WORDS.filter(({ regions }) => regions.includes(region || "uk"));
}
