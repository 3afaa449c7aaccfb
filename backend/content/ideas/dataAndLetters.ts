import type { Ideas } from "./types.ts";

export const dataAndLettersIdeas: Ideas = {
  "repeating-patterns": {
    hook: "Clap, stamp, clap, stamp, clap … What comes next?",
    told: [
      "Stamp! You knew it, because it goes round and round. That is a pattern.",
      "🔴 🔴 🔵 🔴 🔴 🔵. Find the bit that comes again: 🔴 🔴 🔵. Then you can go on for ever.",
    ],
    shows: ["👏 clap | 🥾 stamp | 👏 clap | 🥾 stamp"],
    picture: {
      kind: "cycle",
      params: { stages: ["🔴", "🔴", "🔵"] },
      says: "Red, red, blue. Then you are back at the start, and it goes on.",
    },
    ask: ["🐱 🐶 🐱 🐶 🐱 …?", "🐶", "Cat and dog take turns."],
    mistake: ["Whatever I saw last comes next.", "Say it from the start, aloud. Your ears know."],
    recap: "Find the bit that comes again.",
  },
  "balance-scales": {
    hook: "A bag and 2 marbles are as heavy as 7 marbles. What is in the bag? You may not look!",
    told: [
      "The scales are level, so both sides weigh the same. Take 2 marbles off the left and 2 off the right. They are still level.",
      "Now the bag stands alone against 5 marbles. So there are 5 in it.",
    ],
    shows: ["⚖️ level", "🎒 the bag | 🔵🔵🔵🔵🔵 5 marbles"],
    picture: {
      kind: "part-whole",
      params: { whole: 7, parts: [2, 5], labels: ["marbles", "the bag"] },
      says: "Both sides weigh as much as 7 marbles. Take the 2 marbles away, and 5 are left for the bag.",
    },
    ask: [
      "A bag and 3 marbles balance 10 marbles. How many are in the bag?",
      "7",
      "Take 3 from both sides.",
    ],
    mistake: [
      "Take the marbles from one side only.",
      "Then the scales tip. Always do the same on both sides.",
    ],
    recap: "Same on both sides, until the bag stands alone.",
  },
  "letters-for-numbers": {
    hook: "I have some sweets in my hand, and you don't know how many. You still know: with 3 more I have 3 more. How do we write “some”?",
    told: [
      "With a letter. Say n sweets. With 3 more it is n + 3. The letter stands for a number that we do not know, or that can change.",
      "5 bags with n sweets each are 5 × n. We write 5n and leave out the ×.",
      "When somebody tells you that n is 4, put it in: 5n is 5 × 4 = 20.",
    ],
    shows: ["🍬 n sweets | 🍬🍬🍬 3 more", "🛍️🛍️🛍️🛍️🛍️ 5 × n"],
    ask: ["A ticket costs 6 Glowbits. What do t tickets cost?", "6t", "6 × t, whatever t is."],
    mistake: ["If n = 4, then 5n is 54.", "5n means 5 × n: 20."],
    recap: "A letter is a number that hides.",
  },
  pictograms: {
    hook: "Twenty children voted for a pet. Must you draw twenty dogs?",
    told: [
      "You could let one picture stand for two children. The key tells you: 🐶 = 2 children. Then 🐶 🐶 🐶 are 6.",
      "Half a picture is worth half: one child. Always read the key before you count.",
    ],
    shows: ["🐶 2 children | 🐶🐶🐶 6 children"],
    picture: {
      kind: "pictogram",
      params: {
        title: "Our favourite pets",
        categories: ["dogs", "cats"],
        counts: [6, 3],
        each: 2,
        symbol: "🐾",
      },
      says: "One picture stands for 2 children. 6 children like dogs best. Half a picture is one child.",
    },
    ask: ["🍎 = 5 apples. How many are 🍎 🍎 🍎 🍎?", "20", "5, 10, 15, 20."],
    mistake: ["Four pictures are four things.", "Only if the key says so."],
    recap: "Read the key, then count in jumps.",
  },
  "bar-charts": {
    hook: "Which pet is the favourite of the class? In a list you have to search. In a bar chart you see it from the door.",
    told: [
      "The tallest bar wins. To find out how many, go from its top straight across to the scale.",
      "Look at the steps of the scale. They may go up in 2s or 5s. A bar that ends between 10 and 20 may be 15.",
    ],
    shows: [
      {
        kind: "graph",
        params: {
          kind: "bar",
          xs: [1, 2, 3],
          ys: [12, 8, 5],
          categories: ["dogs", "cats", "fish"],
        },
      },
    ],
    picture: {
      kind: "graph",
      params: {
        kind: "bar",
        xs: [1, 2, 3],
        ys: [12, 8, 5],
        categories: ["dogs", "cats", "fish"],
        xLabel: "pet",
        yLabel: "children",
      },
      says: "The bar of the dogs is the tallest. Go from its top straight across to the scale.",
    },
    ask: ["Dogs reach up to 12 and cats up to 8. How many more dogs?", "4", "12 − 8."],
    mistake: [
      "Every line on the scale is one more.",
      "Read two numbers on it first. How much lies between them?",
    ],
    recap: "Top of the bar, across, read the scale.",
  },
  "line-graphs": {
    hook: "At eight it was 5 degrees, and at ten it was 9. What was it at nine? Nobody looked.",
    told: [
      "Join the points with a line, and you can guess: about 7. A line graph shows how something changes, also between the times when it was measured.",
      "Going up means more, and going down means less. The steeper the line, the faster the change. Where it is flat, nothing changes.",
    ],
    shows: ["🌡️ 8 o'clock: 5° | 🌡️ 10 o'clock: 9°"],
    picture: {
      kind: "graph",
      params: {
        kind: "line",
        xs: [8, 9, 10, 11],
        ys: [5, 7, 9, 9],
        markX: 9,
        markY: 7,
        xLabel: "o'clock",
        yLabel: "°C",
      },
      says: "At 9 the line is at 7 degrees. After 10 it is flat: nothing changed.",
    },
    ask: [
      "The line falls steeply between 3 and 4 o'clock. What happened?",
      "It got colder quickly.",
      "Down and steep.",
    ],
    mistake: [
      "The line shows the way of a walk, uphill and downhill.",
      "It shows an amount over time. Read both axes.",
    ],
    recap: "Up from the time, across to the amount.",
  },
  mean: {
    hook: "Three friends have 2, 3 and 7 sweets. They pour all of them into one bowl and share them equally. How many does each get?",
    told: [
      "There are 12 in the bowl, and 12 ÷ 3 = 4. That is the mean: what each would have if all had the same.",
      "So add everything up, and divide by how many there are. Nobody has to have 4 for it.",
    ],
    shows: ["🍬🍬 2 | 🍬🍬🍬 3 | 🍬🍬🍬🍬🍬🍬🍬 7", "🍬🍬🍬🍬 4 | 🍬🍬🍬🍬 4 | 🍬🍬🍬🍬 4"],
    picture: {
      kind: "part-whole",
      params: { whole: 12, parts: [2, 3, 7] },
      says: "All the sweets together are 12. Share them out again among 3 friends, and each has 4.",
    },
    ask: ["What is the mean of 5, 5 and 8?", "6", "18 ÷ 3 = 6."],
    mistake: ["A friend with 0 sweets does not count.", "She also gets a share! Divide by 4."],
    recap: "Pour together, share equally.",
  },
  chances: {
    hook: "You have thrown heads five times in a row. Surely it must be tails now?",
    told: [
      "The coin remembers nothing. The chance is one half, every time.",
      "If all outcomes are equally likely, probability = outcomes that you want ÷ all outcomes. A five on a dice: 1 out of 6.",
      "0 means impossible, and 1 means certain. All chances together make 1. So if it rains with a probability of 0.3, it stays dry with 0.7.",
    ],
    shows: ["", "🎲 a five: 1 out of 6"],
    picture: {
      kind: "fraction-bar",
      params: { parts: 6, shaded: 1 },
      says: "A dice has 6 sides, and all are equally likely. A five is one of them: 1/6.",
    },
    ask: [
      "A bag has 3 red and 2 blue counters. What is the chance of blue?",
      "2/5",
      "2 of 5 counters.",
    ],
    mistake: [
      "3 red and 2 blue, so the chance of blue is 2/3.",
      "Divide by all of them, the blue ones too.",
    ],
    recap: "Wanted ÷ all.",
  },
  "simplify-ratios": {
    hook: "One cup of syrup and four cups of water taste right. For a party you need a bucket. Does it have to taste different?",
    told: [
      "Take 2 cups and 8, or 10 and 40. The mixture stays the same: 1 part to 4 parts. We write 1 : 4. That is a ratio.",
      "10 : 40 and 1 : 4 are the same ratio. To simplify, divide both sides by the same number.",
      "The order counts. Syrup to water is 1 : 4. Water to syrup is 4 : 1.",
    ],
    shows: ["🧃 1 cup | 💧💧💧💧 4 cups"],
    ask: ["Simplify 6 : 9.", "2 : 3", "Divide both by 3."],
    mistake: [
      "1 : 4 means that a quarter is syrup.",
      "There are 5 parts altogether, so it is a fifth.",
    ],
    recap: "Parts to parts. Same ÷ on both sides.",
  },
  "solving-equations": {
    hook: "“I think of a number, double it and add 3. I get 11.” You can find it, by walking backwards.",
    told: [
      "Written down it is 2x + 3 = 11. Undo the last thing first. Take away 3 on both sides: 2x = 8. Divide both sides by 2: x = 4.",
      "An equation is like a pair of scales. Do the same on both sides, and it stays level.",
      "Put your answer back in. 2 × 4 + 3 = 11. It works, so you know that you are right.",
    ],
    shows: ["", "⚖️ the same on both sides"],
    ask: ["3x − 1 = 14. What is x?", "5", "Add 1: 3x = 15. Divide by 3."],
    mistake: ["2x + 3 = 11, so 2x = 14.", "The 3 was added. To undo that, take it away."],
    recap: "Undo the last thing first, on both sides. Then check.",
  },
  pythagoras: {
    hook: "In old Egypt people measured fields with a rope that had 12 knots. 3, 4 and 5 pieces long, it made a triangle with a perfect right angle. Or so the story goes.",
    told: [
      "Draw a square on each side of such a triangle: 9, 16 and 25. The two small ones together are just as large as the big one!",
      "That is true of every right-angled triangle: a² + b² = c². c is the hypotenuse, the longest side, opposite the right angle.",
      "For the hypotenuse, add the squares and take the root. For a short side, take the other square away from the big one first.",
    ],
    shows: [{ kind: "array-grid", params: { rows: 3, cols: 3 } }],
    picture: {
      kind: "part-whole",
      params: { whole: 25, parts: [9, 16], labels: ["3 × 3", "4 × 4"] },
      says: "The squares on the short sides have 9 and 16 little squares. Together that is 25, or 5 × 5: the square on the longest side.",
    },
    ask: [
      "The short sides are 6 and 8. How long is the hypotenuse?",
      "10",
      "36 + 64 = 100, and its root is 10.",
    ],
    mistake: [
      "Always add the two squares.",
      "If you know the hypotenuse already, you have to take away.",
    ],
    recap: "Two small squares make the big one.",
  },
};
