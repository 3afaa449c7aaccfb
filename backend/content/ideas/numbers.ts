import type { Ideas } from "./types.ts";

export const numbersIdeas: Ideas = {
  "one-more-one-less": {
    hook: "🐥 🐥 🐥 Three ducklings swim. Here comes one more! How many now?",
    told: [
      "🐥 🐥 🐥 🐥 Four! One more is the next number when you count.",
      "One duckling dives. Now there are three. One less is the number just before.",
    ],
    shows: ["🐥🐥🐥 3 | 🐥🐥🐥🐥 one more: 4", "🐥🐥🐥🐥 4 | 🐥🐥🐥 one less: 3"],
    picture: {
      kind: "number-line",
      params: { min: 0, max: 10, step: 1, mark: 3, jumps: [{ from: 3, to: 4 }] },
      says: "Three ducklings, and one more: hop to the next number. Four! One less is a hop back.",
    },
    ask: ["What is one more than 6?", "7", "Count on: 6, 7."],
    mistake: ["One more than 5: I say 5 again.", "You have 5 already. Say the next number: 6."],
    recap: "One more: count on. One less: count back.",
  },
  "compare-amounts": {
    hook: "🐶 🐶 🐶 and 🦴 🦴. Does every dog get a bone?",
    told: [
      "Give each dog one bone. One dog has none! So there are more dogs than bones, and fewer bones than dogs.",
      "If nothing is left over, there are the same number.",
    ],
    shows: ["🐶🐶🐶 more | 🦴🦴 fewer", "🐶🐶🐶 3 | 🦴🦴🦴 the same"],
    ask: [
      "🍎 🍎 🍎 🍎 and 🍐 🍐 🍐. Are there more apples or pears?",
      "More apples.",
      "Make pairs. One apple is left over.",
    ],
    mistake: ["The longer row has more.", "Things can stand far apart. Make pairs, or count."],
    recap: "Make pairs. What is left over is more.",
  },
  "tens-and-ones": {
    hook: "Somebody drops 34 pencils. You want to count them fast, and not twice. What do you do?",
    told: [
      "Make bundles of ten! You get three bundles and four single pencils. Three tens and four ones: 34.",
      "That is how we write numbers. The left digit counts the tens, and the right digit the ones.",
    ],
    shows: ["✏️✏️✏️✏️✏️✏️✏️✏️✏️✏️ one ten", { kind: "place-value-chart", params: { value: 34 } }],
    picture: {
      kind: "part-whole",
      params: { whole: 34, parts: [30, 4], labels: ["tens", "ones"] },
      says: "34 pencils: three bundles of ten, and four single ones.",
    },
    ask: ["5 bundles and 2 pencils. How many?", "52", "5 tens are 50, and 2 ones."],
    mistake: [
      "14 and 41 are the same, they have the same digits.",
      "One ten and four ones, or four tens and one. Would you rather have 14 sweets or 41?",
    ],
    recap: "Left: tens. Right: ones.",
  },
  "compare-numbers-to-100": {
    hook: "39 or 51? The 9 looks big. Is 39 more?",
    told: [
      "Look at the tens first. 51 has five tens, and 39 has only three. So 51 is more, whatever the ones say.",
      "If the tens are the same, look at the ones: 47 is more than 43.",
      "The sign < or > is a hungry mouth. It opens to the larger number: 39 < 51.",
    ],
    shows: [
      {
        kind: "number-line",
        params: { min: 30, max: 60, step: 10, marks: [{ at: 39 }, { at: 51 }] },
      },
      {
        kind: "number-line",
        params: { min: 40, max: 50, step: 1, marks: [{ at: 43 }, { at: 47 }] },
      },
      "🐊 opens to the larger number",
    ],
    picture: {
      kind: "number-line",
      params: {
        min: 30,
        max: 60,
        step: 10,
        marks: [
          { at: 39, label: "39" },
          { at: 51, label: "51" },
        ],
      },
      says: "On this line, numbers grow to the right. 51 stands further to the right than 39, so it is more.",
    },
    ask: ["Which is more, 68 or 72?", "72", "7 tens beat 6 tens."],
    mistake: ["29 is more than 31, because of the 9.", "Nine ones are not even one ten."],
    recap: "Tens first, then ones.",
  },
  "value-of-a-digit": {
    hook: "In 555 there are three fives. Which of them would you like to have in sweets?",
    told: [
      "The first one! It stands for 500, the second for 50 and the last for 5. What a digit is worth depends on its place.",
      "Each place is worth ten times as much as the one to its right: ones, tens, hundreds, thousands.",
      "A 0 holds a place free. In 407 there are no tens. Without the 0 it would be 47.",
    ],
    shows: [
      { kind: "place-value-chart", params: { value: 555 } },
      "",
      { kind: "place-value-chart", params: { value: 407 } },
    ],
    picture: {
      kind: "place-value-chart",
      params: { value: 555 },
      says: "Three fives and three places: 500, 50 and 5.",
    },
    ask: ["What is the 6 worth in 1,628?", "600", "It stands in the hundreds."],
    mistake: ["The 3 in 350 is worth 3.", "It stands in the hundreds: 3 hundreds are 300."],
    recap: "The place decides what a digit is worth.",
  },
  "roman-numerals": {
    hook: "Look at an old clock: I, II, III. The Romans had no digits. They used letters, and scratched them into stone.",
    told: [
      "I is 1, V is 5, X is 10, L is 50, C is 100, D is 500 and M is 1,000. Large letters come first, and you add: VI is 5 + 1.",
      "Nobody wants to scratch IIII. So a small letter before a larger one is taken away: IV is 5 − 1, and IX is 10 − 1.",
    ],
    shows: ["👆 I: 1 | ✋ V: 5 | 🙌 X: 10"],
    picture: {
      kind: "part-whole",
      params: { whole: 27, parts: [10, 10, 5, 2], labels: ["X", "X", "V", "II"] },
      says: "XXVII: ten, ten, five and two make 27.",
    },
    ask: ["What is XIV?", "14", "X is 10, and IV is 4."],
    mistake: ["IC is 99.", "I stands only before V and X. 99 is XCIX: 90 and 9."],
    recap: "Small after large: add. Small before large: take away.",
  },
  "round-whole-numbers": {
    hook: "“How many people were at the concert?” “4,987.” Nobody says that. What do they say?",
    told: [
      "About 5,000. A round number is easier to remember, and close enough.",
      "To round to the nearest ten, find the two tens next to your number. 47 lies between 40 and 50, and is closer to 50.",
      "Half-way always goes up. 45 becomes 50.",
    ],
    shows: [
      "",
      { kind: "number-line", params: { min: 40, max: 50, step: 1, mark: 47 } },
      { kind: "number-line", params: { min: 40, max: 50, step: 1, mark: 45 } },
    ],
    picture: {
      kind: "number-line",
      params: { min: 40, max: 50, step: 1, mark: 47 },
      says: "47 has only 3 steps to 50, but 7 steps back to 40. So it becomes 50.",
    },
    ask: ["Round 362 to the nearest 100.", "400", "Half-way is 350, and 362 is past it."],
    mistake: [
      "Rounding down makes 362 into 262.",
      "Down means to the hundred below. It would be 300.",
    ],
    recap: "Find the neighbours. Which is closer? Half-way goes up.",
  },
  "factors-and-multiples": {
    hook: "You have 12 chairs and want equal rows. 2 rows of 6, 3 rows of 4 … With 13 chairs you are stuck!",
    told: [
      "2, 6, 3 and 4 are factors of 12: they fit into it with nothing left over. Factors come in pairs: 1 × 12, 2 × 6, 3 × 4.",
      "Multiples go the other way. Count in twelves: 12, 24, 36. They never end.",
    ],
    shows: [
      { kind: "array-grid", params: { rows: 3, cols: 4 } },
      { kind: "number-line", params: { min: 0, max: 48, step: 12 } },
    ],
    picture: {
      kind: "array-grid",
      params: { rows: 3, cols: 4 },
      says: "12 chairs in 3 rows of 4. So 3 and 4 are factors of 12.",
    },
    ask: ["Is 5 a factor of 20, or a multiple?", "A factor.", "20 is 5 × 4, so 5 fits into it."],
    mistake: ["The factors of 12 are 2, 3, 4 and 6.", "1 and 12 fit in as well."],
    recap: "Factors fit into it, and are few. Multiples grow out of it, and are many.",
  },
  "prime-numbers": {
    hook: "Some cicadas sleep under the ground for exactly 13 or 17 years. Not 12, not 16. Do they know something about numbers?",
    told: [
      "13 chairs only stand in one long row. 13 has just two factors: 1 and itself. Such a number is prime. The first are 2, 3, 5, 7, 11 and 13.",
      "To test a number, try to divide it by 2, 3, 5 and 7. If none of them fits and it is below 121, it is prime.",
      "And the cicadas? An enemy that comes every 2, 3, 4 or 6 years would often meet them after 12 years, but rarely after 13. That may be why.",
    ],
    shows: ["🪑🪑🪑🪑🪑🪑🪑🪑🪑🪑🪑🪑🪑 one long row"],
    ask: ["Is 21 prime?", "No.", "3 × 7 = 21."],
    mistake: ["1 is prime.", "It has only one factor, and a prime has exactly two."],
    recap: "Exactly two factors: 1 and itself.",
  },
  "order-of-operations": {
    hook: "2 + 3 × 4. Ali says 20, Eve says 14. Both worked carefully. How can everybody get the same?",
    told: [
      "People agreed on an order. Multiply and divide come before add and take away. So 3 × 4 first, then + 2: it is 14.",
      "Think of shopping: one drink for 2 Glowbits and three pizzas for 4 each. You would not pay 20.",
      "If you want something else first, put it in brackets: (2 + 3) × 4 = 20.",
    ],
    shows: ["", "🥤 2 | 🍕🍕🍕 3 × 4"],
    picture: {
      kind: "cycle",
      params: { linear: true, stages: ["brackets", "powers", "× and ÷", "+ and −"] },
      says: "Go along this line. Only what the sum has counts.",
    },
    ask: ["10 − 2 × 3 = ?", "4", "2 × 3 = 6 comes first, and 10 − 6 = 4."],
    mistake: [
      "Always add before you take away.",
      "These two are equal partners. Go from left to right: 10 − 3 + 2 = 9.",
    ],
    recap: "Brackets, powers, × and ÷, then + and −.",
  },
  "groups-of-the-same-size": {
    hook: "Three birds. How many legs? 🐦 🐦 🐦",
    told: [
      "Each bird has 2 legs. That is 2 and 2 and 2. Count: 2, 4, 6. Six legs!",
      "Groups of the same size can be counted in jumps. Three groups of 2 make 6.",
    ],
    shows: [
      "🐦 2 legs | 🐦 2 legs | 🐦 2 legs",
      {
        kind: "number-line",
        params: {
          min: 0,
          max: 6,
          step: 1,
          jumps: [
            { from: 0, to: 2 },
            { from: 2, to: 4 },
            { from: 4, to: 6 },
          ],
        },
      },
    ],
    picture: {
      kind: "array-grid",
      params: { rows: 3, cols: 2 },
      says: "A row for each bird, with its 2 legs. 3 rows of 2 make 6.",
    },
    ask: ["2 hands with 5 fingers each. How many fingers?", "10", "5, 10."],
    mistake: ["Three groups of 2: I add 3 and 2.", "Draw them: 🦶🦶 🦶🦶 🦶🦶. That is 6, not 5."],
    recap: "Same size? Count in jumps.",
  },
  "share-equally": {
    hook: "Six strawberries, two friends. “I take five, and you take one.” Is that fair?",
    told: [
      "No! Deal them out like cards: one for you, one for me. Go on until none are left. Everybody has 3.",
      "Sharing equally means that everybody gets the same.",
    ],
    shows: ["👧 🍓🍓🍓 | 👦 🍓🍓🍓"],
    picture: {
      kind: "array-grid",
      params: { rows: 2, cols: 3 },
      says: "A row for each friend. Both have 3 strawberries, and none are left.",
    },
    ask: [
      "8 grapes for 4 children. How many does each get?",
      "2",
      "Deal them out: 4 are gone, and then 4 more.",
    ],
    mistake: ["Sharing 6 between 2 is 6 − 2.", "Nobody takes 2 away. Deal them out."],
    recap: "One for you, one for me, until none are left.",
  },
};
