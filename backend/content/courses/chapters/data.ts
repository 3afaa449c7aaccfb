import type { Chapter } from "../types.ts";

export const DATA: Record<string, Chapter> = {
  "reading-charts": {
    title: "Let the chart do the talking",
    overview: [
      "A good chart answers a question at one glance: who has most, and when was it warmest? But it only tells the truth to those who read the small print at its edge.",
      "In this chapter you read four kinds of chart, from little pictures to lines.",
    ],
    sections: [
      {
        heading: "Read the edge first",
        body: [
          "What is the chart about? What does each axis count, and in which steps? Only then look at the bars.",
          "In a pictogram the key tells what one picture is worth. If one ball stands for 4 goals, half a ball is 2 goals. In a bar chart a bar may end between two lines: then the steps tell you what lies in between.",
        ],
      },
      {
        heading: "Tables with two directions",
        body: [
          "A two-way table sorts things twice, for example by class and by sport. Where row and column meet, you find those who are both. The totals stand at the edge, and they help you to find a missing number.",
        ],
      },
      {
        heading: "Line graphs",
        body: [
          "A line graph shows how something changes as time goes by. Go up from the time to the line, and then across to the number.",
          "A steep line means a quick change, and a flat one means that nothing happens. Between two measured points the line is only a good guess.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "In a pictogram one sun stands for 10 hours of sunshine. May has 6 and a half suns. How many hours is that?",
        working: ["6 suns: 6 × 10 = 60", "Half a sun: 10 ÷ 2 = 5", "60 + 5 = 65"],
        answer: "65 hours",
      },
      {
        problem:
          "A line graph shows a bath. At 7:00 the water is at 40 °C, at 7:20 it is at 34 °C. By how much did it cool, and how much is that in ten minutes?",
        working: ["40 − 34 = 6", "20 minutes are two times ten minutes.", "6 ÷ 2 = 3"],
        answer: "by 6 degrees, 3 degrees in ten minutes",
      },
      {
        problem:
          "28 children chose football or tennis. 15 of them chose football. 7 girls chose tennis. How many boys chose tennis?",
        working: ["Tennis in all: 28 − 15 = 13", "Without the girls: 13 − 7 = 6"],
        answer: "6 boys",
      },
    ],
    keyIdeas: [
      "Title, key and steps come first.",
      "Half a picture is worth half as much.",
      "In a two-way table, rows and columns have to add up to their totals.",
      "On a line graph, steep means fast.",
    ],
    misconceptions: [
      {
        error: "Counting pictures and forgetting the key",
        whyTempting: "One picture looks like one thing.",
        howToCatch: "Write the worth of one picture above the chart.",
      },
      {
        error: "Believing that a bar twice as high always means twice as much",
        whyTempting: "That is what your eyes say.",
        howToCatch: "Look where the axis starts. If it does not start at 0, the bars exaggerate.",
      },
    ],
  },

  probability: {
    title: "A number for luck",
    overview: [
      "Will it rain? Will you throw a six? Nobody knows, but you can say how likely it is, with a number from 0 for “never” to 1 for “always”.",
      "With two events the question gets interesting: how likely are both, and how likely is at least one of them?",
    ],
    sections: [
      {
        heading: "One event",
        body: [
          "When all results are equally likely, count: those you want over all there are. An even number on a dice is 3 out of 6, or 1/2.",
          "Everything that can happen adds up to 1. If it rains with a probability of 0.3, it stays dry with 0.7.",
        ],
      },
      {
        heading: "Venn diagrams",
        body: [
          "Two circles that overlap sort things by two questions. Begin in the middle, with those that belong to both. Then fill in the rest of each circle, and at the end what lies outside.",
        ],
      },
      {
        heading: "Two events: draw a tree",
        body: [
          "Draw a branch for each result of the first event, and on each of them the branches of the second. Write the probability on every branch.",
          "Along a path you multiply. If several paths lead to what you want, you add them up. “And” multiplies, “or” adds.",
        ],
      },
      {
        heading: "With and without putting back",
        body: [
          "A bag holds 5 red and 3 blue counters, and you take two. If the first goes back, nothing changes for the second. If it stays out, there are only 7 left, and one of its colour is missing.",
          "So read carefully, and change the second set of branches: after a red one it is 4/7 for red and 3/7 for blue.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "A bag holds 5 red and 3 blue counters. You take two without putting back. What is the probability that both are red?",
        working: [
          "First red: 5/8",
          "Second red: 4/7, as one is missing",
          "5/8 × 4/7 = 20/56",
          "20/56 = 5/14",
        ],
        answer: "5/14",
      },
      {
        problem:
          "The probability of hitting a target is 0.8. You throw twice. How likely is at least one hit?",
        working: ["The opposite is easier: two misses.", "0.2 × 0.2 = 0.04", "1 − 0.04 = 0.96"],
        answer: "0.96",
      },
    ],
    keyIdeas: [
      "Probability = wanted results over all results, if all are equally likely.",
      "Multiply along the branches, add between the paths.",
      "For “at least one”, work out “none” and take it from 1.",
      "Without putting back, the second set of branches changes.",
    ],
    misconceptions: [
      {
        error: "After five heads in a row, tails has to come",
        whyTempting: "It seems only fair.",
        howToCatch: "A coin has no memory. It is 1/2 each time.",
      },
      {
        error: "Two coins: two heads, two tails or one of each, so 1/3 for each",
        whyTempting: "There are three results with a name.",
        howToCatch: "Draw the tree. One of each happens in two ways, so it is 1/2.",
      },
    ],
  },

  "comparing-data": {
    title: "Pictures that compare",
    overview: [
      "Some pictures show parts of a whole, some show a connection, and some tell who is in the middle. Each kind has its question, and it is worth knowing which.",
      "The last one, the cumulative frequency graph, looks strange at first. Yet it finds the median of two hundred runners with a single line.",
    ],
    sections: [
      {
        heading: "Pie charts: parts of a whole",
        body: [
          "All slices together have 360°. If 30 people were asked, each is worth 12°. 8 people make a slice of 96°.",
          "Careful with two pies. A smaller slice of a larger group can be more people.",
        ],
      },
      {
        heading: "Scatter graphs: is there a connection?",
        body: [
          "Every point is a person, a car or a day. If the points climb from left to right, both things grow together: a positive correlation. If they fall, one grows as the other shrinks.",
          "A line of best fit follows the cloud, with about as many points above as below. Trust it between the points, not far beyond them.",
          "A connection is not yet a cause. Ice cream and sunburn go together, but it is the sun that brings both.",
        ],
      },
      {
        heading: "Cumulative frequency: who is in the middle?",
        body: [
          "Cumulative means adding up as you go: how many runners were in after 20 minutes, after 25, after 30? Plot each sum at the end of its interval and join the points with a smooth curve.",
          "With 200 runners the median is the 100th. Go across from 100 to the curve and down to the time. A quarter and three quarters of the way give the quartiles. The distance between them is the interquartile range, and it tells how far the middle half is spread.",
        ],
      },
      {
        heading: "Comparing two groups",
        body: [
          "Say two things, and use the words of the story. First the median: who was faster on the whole? Then the interquartile range: whose times were closer together?",
        ],
      },
    ],
    examples: [
      {
        problem:
          "40 people were asked about their pets, and 14 have a cat. What angle has the slice for cats?",
        working: ["One person: 360 ÷ 40 = 9", "14 people: 14 × 9 = 126"],
        answer: "126°",
      },
      {
        problem:
          "80 plants were measured. 12 are up to 10 cm high, 30 more up to 20 cm, 28 more up to 30 cm, the rest up to 40 cm. Between which heights is the median?",
        working: [
          "Add up as you go: 12, 42, 70, 80.",
          "The median is the 40th plant.",
          "12 were counted at 10 cm and 42 at 20 cm, so it is between them.",
        ],
        answer: "between 10 cm and 20 cm",
      },
    ],
    keyIdeas: [
      "Pie: parts. Scatter: connection. Cumulative curve: median and quartiles.",
      "Plot cumulative frequency at the end of each interval.",
      "Compare a median and a spread, in the words of the story.",
      "Correlation alone proves no cause.",
    ],
    misconceptions: [
      {
        error: "Plotting the points in the middle of the intervals",
        whyTempting: "That is right for other graphs.",
        howToCatch: "Ask when all of them were in. Only at the end of the interval.",
      },
      {
        error: "Taking the interquartile range as 150 − 50 = 100 runners",
        whyTempting: "These are the numbers that you go across from.",
        howToCatch: "The answer is a time, so read it off the axis with the times.",
      },
    ],
  },
};
