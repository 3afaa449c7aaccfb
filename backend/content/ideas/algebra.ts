import type { Ideas } from "./types.ts";

export const algebraIdeas: Ideas = {
  "growing-patterns": {
    hook: "🟩, then 🟩🟩🟩, then 🟩🟩🟩🟩🟩. How many come next?",
    told: [
      "1, 3, 5. There are 2 more each time. So 7 come next.",
      "Look at the jump from one number to the next. Then make the same jump again.",
    ],
    shows: ["🍎 1 | 🍎🍎🍎 3 | 🍎🍎🍎🍎🍎 5"],
    picture: {
      kind: "number-line",
      params: {
        min: 0,
        max: 8,
        step: 1,
        jumps: [
          { from: 1, to: 3 },
          { from: 3, to: 5 },
          { from: 5, to: 7 },
        ],
      },
      says: "From 1 to 3, from 3 to 5, from 5 to 7: it is the same jump each time.",
    },
    ask: ["5, 10, 15, …?", "20", "It jumps by 5 each time."],
    mistake: ["After 4, 6, 8 comes 9.", "9 is only one more. This pattern jumps by 2: 10."],
    recap: "Find the jump. Make it again.",
  },
  "function-machines": {
    hook: "Put 4 into a machine, and 11 comes out. Put in 5, and 13 comes out. What happens inside?",
    told: [
      "It doubles, and then it adds 3: 4 → 8 → 11, and 5 → 10 → 13. A machine does the same to every number.",
      "Now 21 comes out. What went in? Walk backwards and undo each step: 21 − 3 = 18, and half of 18 is 9.",
    ],
    shows: ["🤖 double it, then add 3"],
    ask: ["× 5, then − 1. What comes out when 2 goes in?", "9", "2 × 5 = 10, and 10 − 1 = 9."],
    mistake: [
      "Going back, I undo the first step first.",
      "You put on socks, then shoes. Which do you take off first?",
    ],
    recap: "Forwards: step by step. Backwards: last step first.",
  },
  "like-terms": {
    hook: "3 cats and 2 dogs and 1 more cat. Is that 6 catdogs?",
    told: [
      "It is 4 cats and 2 dogs. Only what is the same can be counted together.",
      "Letters work like that: 3c + 2d + c = 4c + 2d. The last c is one c, and we leave out the 1.",
      "x and x² are different, too. A length and a square are not the same thing, so 2x + 3x² stays as it is.",
    ],
    shows: ["🐱🐱🐱🐱 4c | 🐶🐶 2d"],
    ask: ["Simplify 5a + 2b − a.", "4a + 2b", "5a less one a."],
    mistake: ["3a + 2b = 5ab", "ab means a × b. Different letters stay apart: 3a + 2b."],
    recap: "Same letters together, each with its own sign.",
  },
  substitution: {
    hook: "Some crickets are thermometers! Count their chirps for 8 seconds and add 5. That is about the temperature in °C.",
    told: [
      "In short: T = n + 5. A formula says what to do before you know the number.",
      "You count 15 chirps. Put 15 in the place of n: T = 15 + 5 = 20. It is about 20 °C.",
      "3n means 3 × n. If n is 4, then 3n is 12.",
    ],
    shows: ["🦗 n chirps | 🌡️ n + 5", "🦗 15 | 🌡️ 20 °C"],
    ask: ["What is 2a + 1 when a = 5?", "11", "2 × 5 + 1"],
    mistake: ["If x = 4, then 3x = 34.", "There is a × hidden between them: 3 × 4 = 12."],
    recap: "Put the number where the letter stands.",
  },
  "expanding-brackets": {
    hook: "You pack 3 lunch bags. In each go a roll and 2 apples. What do you need?",
    told: [
      "3 rolls and 6 apples. Everything in the bag is taken three times.",
      "So 3(r + 2) = 3r + 6. The 3 goes to everything inside, and not only to the first.",
    ],
    shows: ["🥖🥖🥖 3 rolls | 🍎🍎🍎🍎🍎🍎 6 apples"],
    ask: ["Expand 4(x − 2).", "4x − 8", "4 times x, and 4 times −2."],
    mistake: ["2(x + 5) = 2x + 5", "You forgot an apple! Each bag has a 5: 2x + 10."],
    recap: "Everybody in the bracket gets the number in front.",
  },
  factorising: {
    hook: "6 pens and 9 stickers. How many equal party bags can you fill, with nothing left over?",
    told: [
      "3 bags, each with 2 pens and 3 stickers. 3 is the largest number that divides both.",
      "So 6p + 9s = 3(2p + 3s). This is expanding backwards: find what all parts share, and put it in front.",
      "It can be a letter, too: x² + 5x = x(x + 5).",
    ],
    shows: ["🖊️🖊️ 2 pens | ⭐⭐⭐ 3 stickers"],
    ask: ["Factorise 8a + 12.", "4(2a + 3)", "4 is the largest number that divides 8 and 12."],
    mistake: [
      "8a + 12 = 2(4a + 6), done.",
      "It is true, but not finished. 4 and 6 share another 2.",
    ],
    recap: "What do they all share? Take all of it out.",
  },
  "x-on-both-sides": {
    hook: "5 bags and 1 ball weigh as much as 3 bags and 9 balls. How many balls are in a bag?",
    told: [
      "Take 3 bags from each side. The scales still balance: 2 bags and 1 ball against 9 balls.",
      "Take 1 ball from each side: 2 bags against 8 balls. So there are 4 in a bag.",
      "In letters: 5x + 1 = 3x + 9, so 2x + 1 = 9, so 2x = 8, and x = 4.",
    ],
    shows: ["🛍️🛍️ 2 bags, 1 ball | ⚽⚽⚽⚽⚽⚽⚽⚽⚽ 9 balls", "🛍️ 4 balls"],
    ask: ["Solve 4x = x + 12.", "x = 4", "Take x from both sides: 3x = 12."],
    mistake: [
      "5x = 3x + 8, so 8x = 8.",
      "Here 3x went from one side and came to the other. Do the same on both: 2x = 8.",
    ],
    recap: "What you do on one side, you do on the other.",
  },
  inequalities: {
    hook: "“Only for people over 120 cm.” How tall are you if you may ride?",
    told: [
      "121 cm? 150 cm? 120.5 cm? There is not one answer, but a whole stretch of them. We write h > 120.",
      "Solve it like an equation: 2x + 1 < 9, so 2x < 8, and x < 4.",
      "One thing is special. 2 < 5 is true. Multiply both by −1: now −2 is more than −5! When you multiply or divide by a negative number, the sign turns round.",
    ],
    shows: ["🎢 h > 120"],
    ask: ["Solve x + 3 > 10.", "x > 7", "Take 3 from both sides."],
    mistake: ["x < 4 means that x is 3.", "It can be 3.9 too, or 0, or −100."],
    recap: "Solve it like an equation. A negative factor turns the sign round.",
  },
  "nth-term": {
    hook: "5, 8, 11, 14, … What is the 100th number? Please don't write them all down!",
    told: [
      "It grows by 3, like the 3 times table: 3, 6, 9, 12. But each number is 2 more.",
      "So the rule is 3n + 2, and n says which place you mean. Test it with the first: 3 × 1 + 2 = 5. Right!",
      "The 100th number is 3 × 100 + 2 = 302.",
    ],
    shows: [
      {
        kind: "number-line",
        params: {
          min: 0,
          max: 15,
          step: 5,
          jumps: [
            { from: 5, to: 8 },
            { from: 8, to: 11 },
            { from: 11, to: 14 },
          ],
        },
      },
    ],
    ask: [
      "What is the nth term of 7, 9, 11, 13, …?",
      "2n + 5",
      "It grows by 2, and 2 × 1 + 5 = 7.",
    ],
    mistake: ["It grows by 3, so the rule is n + 3.", "n + 3 gives 4, 5, 6, and that grows by 1."],
    recap: "Which times table? How far beside it?",
  },
  "drawing-lines": {
    hook: "A taxi costs 3 before it moves, and then 2 for each kilometre. What does its price look like?",
    told: [
      "At 0 km you pay 3. There the line begins. With each kilometre it climbs by 2.",
      "In letters: y = 2x + 3. The number alone says where the line crosses the y-axis. The number before x says how steep it is.",
      "To draw a line, put in a few numbers for x and mark the points. They must lie in a row. If one does not, check it.",
    ],
    shows: ["🚕 3 to get in, 2 for each km"],
    ask: [
      "Where does y = 4x + 1 cross the y-axis?",
      "At 1.",
      "There x is 0, so only the 1 is left.",
    ],
    mistake: [
      "y = 2x + 3 begins at 3 on the x-axis.",
      "y is 3 when x is 0. That is on the y-axis: (0, 3).",
    ],
    recap: "Start at c. Climb by m for each step across.",
  },
  gradients: {
    hook: "A road sign warns of a hill: 20%. How steep is that?",
    told: [
      "For every 100 m forwards you climb 20 m. Gradient = up ÷ across, so 20 ÷ 100 = 0.2.",
      "On a graph choose two points of the line. From (1, 2) to (3, 8) it goes 6 up and 2 across. The gradient is 3.",
      "A line that falls has a negative gradient. A level one has 0.",
    ],
    shows: ["🚴 100 m forwards, 20 m up"],
    ask: ["What is the gradient from (0, 1) to (4, 9)?", "2", "8 up, 4 across."],
    mistake: [
      "Across ÷ up: 2 ÷ 6.",
      "Then a wall would have the gradient 0. Steep must be large: up ÷ across.",
    ],
    recap: "How far up for one step across?",
  },
  "factorising-quadratics": {
    hook: "Two numbers. Added they make 5, and multiplied they make 6. Which are they?",
    told: [
      "2 and 3! You have just factorised x² + 5x + 6. It is (x + 2)(x + 3).",
      "Multiply it out, and you see why: x² + 3x + 2x + 6. The two numbers are added in the middle and multiplied at the end.",
      "If the last number is negative, one of the two is negative: x² + x − 6 = (x + 3)(x − 2).",
    ],
    shows: [{ kind: "part-whole", params: { parts: [2, 3] } }],
    ask: ["Factorise x² + 7x + 10.", "(x + 2)(x + 5)", "2 + 5 = 7, and 2 × 5 = 10."],
    mistake: [
      "x² − 5x + 6 = (x − 6)(x + 1)",
      "−6 × 1 is −6, not 6. Here both are negative: (x − 2)(x − 3).",
    ],
    recap: "Which two numbers? Added: the middle. Multiplied: the end.",
  },
  "quadratic-graphs": {
    hook: "Throw a ball to a friend. It rises, slows down and falls. What curve does it draw in the air?",
    told: [
      "A parabola, the graph of a quadratic. Its two halves are mirror images. So its highest point lies exactly half-way.",
      "Where the curve crosses the x-axis, y is 0. These places are the roots. For y = x² − 4x they are 0 and 4.",
      "Half-way is 2. Put it in: 4 − 8 = −4. So the turning point is (2, −4).",
    ],
    shows: ["⛲ up, and down again"],
    ask: [
      "A parabola crosses the x-axis at 1 and 7. What is x at its turning point?",
      "4",
      "Half-way between 1 and 7.",
    ],
    mistake: [
      "A minus before x² moves the curve down.",
      "It turns the curve over: a hill in place of a valley.",
    ],
    recap: "Two equal halves, and the turning point between them.",
  },
  "simultaneous-equations": {
    hook: "2 teas and a cake cost 7. One tea and a cake cost 5. What does a tea cost?",
    told: [
      "The first table had one tea more and paid 2 more. So a tea costs 2, and the cake costs 3. You have solved two equations at once!",
      "2t + c = 7 and t + c = 5. Subtract the second from the first, and c is gone: t = 2.",
      "If no letter matches, make one match. Multiply a whole equation first.",
    ],
    shows: ["🍵🍵 🍰 7 | 🍵 🍰 5"],
    ask: ["x + y = 10 and x − y = 4. What is x?", "7", "Add them, and y is gone: 2x = 14."],
    mistake: [
      "One equation is enough.",
      "x + y = 10 can be 1 and 9, or 2 and 8, or many more. Two letters need two facts.",
    ],
    recap: "Make one letter match. Let it disappear.",
  },
};
