import type { WrittenLesson } from "./types.ts";

export const datesAndCenturies: WrittenLesson = {
  skillId: "history-dates-and-centuries",
  title: "Finding your way in time",
  objective: "You will put any year into its century, and work out how long ago things were.",
  hook: "Cleopatra lived closer in time to the first Moon landing than to the building of the Great Pyramid. It sounds wrong, but it is true. Dates help us see what our feelings get muddled.",
  bigIdea: "A timeline is a number line for years.",
  cycles: [
    {
      shows: {
        kind: "timeline",
        params: { start: 0, end: 300, years: [50, 150, 250], events: ["1st", "2nd", "3rd"] },
      },
      explain:
        "The first hundred years, from 1 to 100, were the 1st century. So the 2nd century began in 101. The name is one ahead of the hundreds that you read in the year.",
      model:
        "Isaac Newton split sunlight with a prism in 1666. The year has 16 hundreds. Add one: it was the 17th century.",
      check: {
        ask: "In which century were you born?",
        answer: "The 21st century.",
        why: "Your year has 20 hundreds. Add one.",
      },
    },
    {
      shows: "🚀 3, 2, 1: like BC",
      explain:
        "Years BC count down to the year 1, like a countdown before a rocket starts. So 300 BC is earlier than 200 BC.",
      model:
        "The first great road of Rome was begun in 312 BC, and Julius Caesar died in 44 BC. The road is older, because its number is bigger. 312 − 44 = 268 years lie between them.",
      check: {
        ask: "Which came first: 50 BC or 500 BC?",
        answer: "500 BC",
        why: "Before the year 1, the bigger number is further back.",
      },
    },
  ],
  representation: {
    kind: "timeline",
    params: {
      start: 1000,
      end: 2100,
      years: [1271, 1666, 1969],
      events: ["Marco Polo sets out", "Newton's prism", "first Moon landing"],
      bandFrom: 1601,
      bandTo: 1700,
      bandLabel: "17th century",
    },
    caption: "1666 lies in the 17th century.",
    says: "The shaded stretch is the 17th century. It runs from 1601 to 1700. Newton's prism lies inside it, although its year begins with 16.",
  },
  misconception: {
    error: "1666 was in the 16th century.",
    whyTempting: "It begins with 16.",
    howToCatch: "Think of your own time. Our years begin with 20, and we live in the 21st century.",
  },
  method: {
    rule: "To find the century, count the whole hundreds and add one.",
    concept:
      "A century is a hundred years, and the 1st one ended with the year 100. So 1700 was still the last year of the 17th century.",
  },
  exam: {
    commandWord: "Calculate",
    marks: 1,
    markScheme: ["The right number of years between the two dates."],
  },
  transfer: {
    ask: "An old door says 1742. How many years ago is that, and in which century?",
    answer: "Take 1742 from this year. It was the 18th century.",
    why: "17 hundreds, and one more.",
  },
  recap: "Hundreds and one more gives the century. BC counts down.",
  nextStep: { skillId: "history-anglo-saxons-and-vikings", says: "Anglo-Saxons and Vikings" },
  accessibility: {
    kind: "concrete",
    says: "Unroll some toilet paper and let each sheet be a hundred years. You stand on the last sheet. Walk back ten sheets, and the Vikings are there. Walk back twenty, and you meet the Romans.",
  },
};
