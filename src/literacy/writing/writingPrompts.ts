interface PromptBand {
  label: string;
  prompts: readonly string[];
}

export const WRITING_PROMPTS: readonly PromptBand[] = [
  {
    label: "Younger (KS1)",
    prompts: [
      "Write about your favourite animal and why you like it.",
      "Describe a perfect day out.",
      "Write a short story that starts: 'One morning I woke up and…'",
      "Describe your bedroom to someone who has never seen it.",
    ],
  },
  {
    label: "Middle (KS2)",
    prompts: [
      "Write a story about discovering a hidden door.",
      "Persuade someone to visit your favourite place.",
      "Describe a storm using all five senses.",
      "Write a diary entry as an explorer who just found something amazing.",
    ],
  },
  {
    label: "Older (KS3)",
    prompts: [
      "Write an opening paragraph that hooks the reader with tension.",
      "Argue for or against: homework should be banned.",
      "Describe a character's mood without naming the emotion — show it.",
      "Write a short scene that ends with a twist.",
    ],
  },
];

/** What a child looks over before handing a piece in. The ticks are theirs alone. */
export const WRITING_CHECKLIST = [
  "Capital letters & full stops",
  "Interesting word choices",
  "Checked my spelling",
  "Organised into paragraphs",
] as const;
