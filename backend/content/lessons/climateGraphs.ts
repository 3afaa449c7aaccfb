import type { WrittenLesson } from "./types.ts";

export const climateGraphs: WrittenLesson = {
  skillId: "geography-climate-graphs",
  title: "A year on one page",
  objective: "You will read a climate graph and tell a visitor what to pack.",
  hook: "It rains, and somebody says: “What a terrible climate!” But one wet Tuesday is weather. Climate is what you get when you watch the weather for thirty years and take the average. One graph can hold it all.",
  bigIdea: "Weather is like your mood today. Climate is like your character.",
  cycles: [
    {
      shows: "📊 read the title | ⬆️ the highest | ⬇️ the lowest",
      explain:
        "Before you look at any bar, read three things: the title, the label on the left and the label at the bottom. Then look for the highest bar and the lowest one.",
      model:
        "The graph says Mumbai, and the bars show rain in millimetres. The highest bar by far is July. The bars of winter are almost flat. So it has a wet summer and a dry winter.",
      check: {
        ask: "The bars of a place have nearly the same height all year. What does that tell you?",
        answer: "It rains about as much in every month.",
        why: "Where no month stands out, there is no dry season and no wet one.",
      },
    },
    {
      shows: "☀️ 20 °C | ❄️ −6 °C",
      explain:
        "The temperature usually comes as a line. Take the lowest point from the highest point. That is the range, and it tells you how different the seasons are.",
      model:
        "In the warmest month it is 20 °C, and in the coldest it is −6 °C. The range is 26 degrees. Pack for two worlds!",
      check: {
        ask: "A city has 27 °C in its warmest month and 25 °C in its coldest. What is the range?",
        answer: "2 degrees.",
        why: "There is hardly a difference between summer and winter. The city must be near the Equator.",
      },
    },
  ],
  representation: {
    kind: "graph",
    params: {
      kind: "bar",
      xs: [1, 2, 3, 4],
      ys: [10, 60, 1500, 600],
      categories: ["Dec–Feb", "Mar–May", "Jun–Aug", "Sep–Nov"],
      xLabel: "months",
      yLabel: "rain in mm",
      title: "Rain in a monsoon climate",
    },
    caption: "Most of the year's rain falls in one season.",
    says: "One bar towers over the others. That is the monsoon: a wind from the sea that brings rain for months and then turns round.",
  },
  misconception: {
    error: "It snowed in April, so the climate is not getting warmer.",
    whyTempting: "What we feel on our own skin seems more real than an average.",
    howToCatch:
      "Ask how many years the sentence is about. One day says nothing about thirty years.",
  },
  method: {
    rule: "Read the title and the axes. Then compare the highest and the lowest value.",
    concept: "Climate is the pattern of many years. A graph shows you this pattern at a glance.",
  },
  exam: {
    commandWord: "Describe",
    marks: 2,
    markScheme: [
      "You say what the pattern of the year is.",
      "You back it up with a number from the graph.",
    ],
  },
  transfer: {
    ask: "A friend wants to hike in a place with 5 mm of rain in July and 120 mm in November. When should she go?",
    answer: "In July. But she should carry water.",
    why: "5 mm is hardly a shower. Dry hills are pleasant to walk on, and thirsty work.",
  },
  recap: "Title, axes, highest, lowest. Then say it in one sentence, with a number.",
  nextStep: { skillId: "geography-coasts", says: "Coasts: how the sea shapes the land" },
  accessibility: {
    kind: "spatial",
    says: "Imagine that each bar is a glass standing outside for a month. The taller the bar, the fuller the glass. In which month would you find it overflowing?",
  },
};
