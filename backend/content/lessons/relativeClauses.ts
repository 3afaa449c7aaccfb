import type { WrittenLesson } from "./types.ts";

export const relativeClauses: WrittenLesson = {
  skillId: "grammar-relative-clauses",
  title: "Say more about it, right there",
  objective: "You will slip extra information into a sentence, exactly where it belongs.",
  hook: "“The dog ran away. The dog had stolen my sandwich.” That is two sentences about one dog. A storyteller says it in one breath: “The dog that had stolen my sandwich ran away.”",
  bigIdea:
    "A relative clause is a little sentence that hangs on a noun and tells you more about it.",
  cycles: [
    {
      shows: "👧 who | 🐕 which | 🏠 where",
      explain:
        "Look at the noun that you want to say more about. Put “who” after a person, “which” after a thing or an animal, and “where” after a place. Then say the extra bit.",
      model: "The girl is my cousin. She won the race.\nThe girl who won the race is my cousin.",
      check: {
        ask: "Join these: The cave was dark. The bats slept there.",
        answer: "The cave where the bats slept was dark.",
        why: "A cave is a place, so the clause begins with “where”.",
      },
    },
    {
      shows: "👵 Grandma, who is eighty,",
      explain:
        "Sometimes the reader knows already which one you mean, and the clause is only an extra. Then put a comma before it and a comma after it, like two little hands that hold it.",
      model:
        "Grandma, who is eighty, still climbs trees.\nTake out the clause, and the sentence still stands: Grandma still climbs trees.",
      check: {
        ask: "Where do the commas go? My bike which is older than me still works.",
        answer: "My bike, which is older than me, still works.",
        why: "You can lift out what is between the commas: My bike still works.",
      },
    },
  ],
  representation: {
    kind: "cycle",
    params: {
      stages: ["The girl", "who won the race", "is my cousin."],
      linear: true,
      pick: 1,
      title: "A clause in the middle",
    },
    caption: "The coloured part can be lifted out.",
    says: "Read all three boxes. Then read only the first and the last one. Both times you get a whole sentence.",
  },
  misconception: {
    error: "“The boy which lives next door is nice.”",
    whyTempting: "“Which” seems to fit everything.",
    howToCatch: "Ask: is it a person? Then write “who”. Boys are not things!",
  },
  method: {
    rule: "A relative clause tells more about a noun. It begins with who, which, that, whose, where or when.",
    concept:
      "It does the work of an adjective, but it comes after the noun and has a verb of its own.",
  },
  exam: {
    commandWord: "Underline",
    marks: 1,
    markScheme: [
      "The whole clause, from “who” or “which” up to the word before the main sentence goes on.",
    ],
  },
  transfer: {
    ask: "Add a relative clause to this: My teacher ___ laughed.",
    answer: "My teacher, who had flour on her nose, laughed.",
    why: "Yours will be different. Check it: take it out, and “My teacher laughed” must be left.",
  },
  recap:
    "“Who” for people, “which” for things, “where” for places. Take it out, and a sentence must still stand.",
  nextStep: { skillId: "grammar-active-passive", says: "Active and passive: who did it?" },
  accessibility: {
    kind: "concrete",
    says: "Write “The girl is my cousin.” on a strip of paper and cut it after “girl”. Write “who won the race” on another strip. Push it into the gap, read, and pull it out again.",
  },
};
