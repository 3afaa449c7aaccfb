import type { Ideas } from "./types.ts";

export const statisticsIdeas: Ideas = {
  "two-way-tables": {
    hook: "30 children, 14 of them girls. 9 girls and 11 boys have a pet. How many boys have none? Your head spins!",
    told: [
      "Draw a table. Girls and boys stand at the side, “pet” and “no pet” at the top, and all the totals at the edge.",
      "Begin where only one number is missing. 30 − 14 = 16 boys. 11 of them have a pet, so 5 have none.",
    ],
    shows: ["👧 14 girls | 👦 16 boys"],
    ask: ["And how many girls have no pet?", "5", "14 − 9 = 5."],
    mistake: ["I start at the top left.", "Start in the row or column with only one gap."],
    recap: "Each row and each column adds up to its total.",
  },
  "median-mode-range": {
    hook: "Nine people sit in a bus. Then a football star gets on, and “on average” everybody is a millionaire. What went wrong?",
    told: [
      "One huge number pulls the mean up. The median does not care: stand them all in order, and take the one in the middle.",
      "The mode is what comes most often. That is what a shoe shop wants to know.",
      "The range says how far apart things are: largest − smallest.",
    ],
    shows: ["👶 small | 🧒 the median | 🧍 tall", "👟 the size most people wear"],
    ask: ["What is the median of 7, 2, 9, 3, 3?", "3", "In order: 2, 3, 3, 7, 9."],
    mistake: [
      "The median of 7, 2, 9, 3, 3 is 9, it stands in the middle.",
      "Put them in order first.",
    ],
    recap: "Median: middle. Mode: most. Range: from end to end.",
  },
  "mean-from-a-table": {
    hook: "How many pets does a family in your street have? You ask 50 families. Must you write down 50 numbers?",
    told: [
      "No, you make a table: 20 families have 0 pets, 20 have 1, and 10 have 3.",
      "Now find all the pets: 20 × 0 + 20 × 1 + 10 × 3 = 50.",
      "50 pets in 50 families: the mean is 1.",
    ],
    shows: ["🏠 0 pets | 🐱 1 pet | 🐶🐱🐹 3 pets"],
    ask: [
      "2 players scored no goal, and 2 scored 3 each. What is the mean?",
      "1.5",
      "6 goals, 4 players.",
    ],
    mistake: [
      "The table has 3 rows, so I divide by 3.",
      "Divide by the number of families, not by the number of rows.",
    ],
    recap: "Everything they have ÷ how many they are.",
  },
  "venn-diagrams": {
    hook: "12 children like football, and 9 like chess. But there are only 15 children! Is somebody lying?",
    told: [
      "No. 6 of them like both, and they were counted twice. 12 + 9 − 6 = 15.",
      "Draw two circles that overlap. Begin in the middle, with the 6. Then 6 like only football, and 3 only chess.",
      "Whoever likes neither stands outside both circles.",
    ],
    shows: ["⚽ 12 | ♟️ 9"],
    picture: {
      kind: "venn",
      params: { a: "football", b: "chess", onlyA: 6, both: 6, onlyB: 3 },
      says: "Those who like both stand in the middle. Now you can count everybody once: 6 + 6 + 3 = 15.",
    },
    ask: ["10 have a cat, and 3 of them also have a dog. How many have only a cat?", "7", "10 − 3"],
    mistake: [
      "10 have a cat, so I write 10 into the outer part.",
      "The 10 are the whole circle, with the middle. Fill the middle first.",
    ],
    recap: "From the middle outwards.",
  },
  "combined-events": {
    hook: "You toss a coin twice. What is the chance of heads both times?",
    told: [
      "Heads-heads, heads-tails, tails-heads, tails-tails: it is one of four, 1/4. The first coin shows heads half of the time, and the second in half of those cases: 1/2 × 1/2.",
      "So multiply along the branches of the tree. If more than one way suits you, add them. Heads just once: 1/4 + 1/4.",
      "Careful when you take something out and keep it. Then there is less for the second time.",
    ],
    shows: ["", "", "🧦 one is gone"],
    ask: ["What is the chance of two sixes with two dice?", "1/36", "1/6 × 1/6"],
    mistake: [
      "Three times heads, so now it must be tails.",
      "The coin remembers nothing. It is 1/2 each time.",
    ],
    recap: "This and that: multiply. This or that: add.",
  },
  "pie-charts": {
    hook: "24 children choose a class pet. 12 want a cat. What does that look like on a pie?",
    told: [
      "Half of the pie! All the children together are the whole turn of 360°. So each child gets 360° ÷ 24 = 15°.",
      "6 of them want a fish. That is 6 × 15° = 90°, a quarter of the pie.",
    ],
    shows: ["🥧 360° for everybody", "🐟 90°, a quarter"],
    ask: ["9 of 36 people choose tea. What angle does tea get?", "90°", "A quarter of 360°."],
    mistake: [
      "A larger slice means more people than in the other pie.",
      "Only if both pies stand for equally many. Look at the totals.",
    ],
    recap: "The whole turn is everybody. Share it out.",
  },
  "scatter-graphs": {
    hook: "On days when more ice cream is sold, more people get sunburnt. Does ice cream burn your skin?",
    told: [
      "No! Both have the same cause: the sun shines. A scatter graph shows that two things go together. It does not show why.",
      "Each point is one day. If the points climb to the right, the correlation is positive. If they fall, it is negative. A shapeless cloud means that there is none.",
      "The line of best fit runs through the middle of the points. With it you can make a good guess.",
    ],
    shows: ["🍦 more ice cream | 🕶️ more sun | 🏊 more swimmers"],
    picture: {
      kind: "graph",
      params: {
        kind: "points",
        xs: [1, 2, 3, 4, 5, 6],
        ys: [2, 1, 3, 5, 4, 6],
        xLabel: "ice creams",
        yLabel: "sunburns",
      },
      says: "Each point is one day. The points climb to the right, so the correlation is positive.",
    },
    ask: [
      "The older a car, the lower its price. What kind of correlation is it?",
      "Negative.",
      "One rises, the other falls.",
    ],
    mistake: [
      "The line of best fit joins all the points.",
      "It is one straight line, with about as many points above it as below.",
    ],
    recap: "Up together: positive. One up, one down: negative.",
  },
  "cumulative-frequency": {
    hook: "You have 34 points out of 50. Is that good?",
    told: [
      "It depends on the others! Count how many have up to 10 points, up to 20, up to 30, and so on. You always add the new ones to those before. This is the cumulative frequency.",
      "Drawn, it climbs like a long S. Go up to half of the people, across to the curve and down: there is the median. At a quarter and three quarters you find the quartiles.",
    ],
    shows: ["📝 34 out of 50"],
    ask: [
      "80 people took the test. At which height do you read off the median?",
      "40",
      "Half of 80.",
    ],
    mistake: [
      "The median is half of the highest mark.",
      "Halve the people, not the marks. Then read off their mark.",
    ],
    recap: "Up to half of the people, across, down.",
  },
};
