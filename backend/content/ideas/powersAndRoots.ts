import type { Ideas } from "./types.ts";

export const powersAndRootsIdeas: Ideas = {
  "squares-cubes-and-roots": {
    hook: "You have 25 square tiles and want to lay one big square. How many tiles go along each side?",
    told: [
      "5, because 5 rows of 5 are 25. That is why 5 × 5 is called “5 squared” and written 5².",
      "Going back from the square to its side is the square root: √25 = 5.",
      "Now build a cube out of little cubes: 5 long, 5 wide and 5 high. It takes 5 × 5 × 5 = 125 of them. That is 5³, “5 cubed”, and the cube root of 125 is 5.",
    ],
    shows: [
      { kind: "array-grid", params: { rows: 5, cols: 5 } },
      "",
      { kind: "net", params: { solid: "cube" } },
    ],
    picture: {
      kind: "array-grid",
      params: { rows: 5, cols: 5 },
      says: "5 rows of 5 make a square of 25. Its side is 5, the root.",
    },
    ask: ["What is √49?", "7", "7 rows of 7 tiles make 49."],
    mistake: ["5² = 10", "10 is two rows of 5. A square has 5 rows of 5: 25."],
    recap: "Square: side × side. Root: back to the side.",
  },
  "index-laws": {
    hook: "Fold a sheet of paper: 2 layers. Again: 4. Again: 8. That is 2³. Now fold it 2 more times. Which power of 2 is it?",
    told: [
      "3 folds and 2 folds are 5 folds: 2³ × 2² = 2⁵. The index counts the doublings. So when you multiply, you add the indices.",
      "Unfold it 2 times, and you divide: 2⁵ ÷ 2² = 2³. Now the indices are subtracted.",
      "(2³)² means 2³ × 2³. Three doublings and three again: 2⁶. For a power of a power you multiply the indices.",
    ],
    shows: ["📄 fold it: 2 | 📄 again: 4 | 📄 again: 8"],
    picture: {
      kind: "cycle",
      params: {
        linear: true,
        stages: ["1 layer", "2 layers", "4 layers", "8 layers"],
        arrowLabels: ["fold", "fold", "fold", ""],
      },
      says: "Three folds, three doublings: 2³ = 8 layers.",
    },
    ask: ["a⁴ × a³ = ?", "a⁷", "4 factors and 3 more."],
    mistake: ["2³ × 2² = 4⁵", "You still double each time, so the base stays 2: 2⁵."],
    recap: "The index counts the factors. If you are not sure, write them out and count.",
  },
  "standard-form": {
    hook: "The Sun is about 150,000,000,000 metres away. Did you count the zeros? Scientists don't want to either.",
    told: [
      "They write 1.5 × 10¹¹. It says: begin with 1.5, and make it ten times larger, eleven times.",
      "It works for small things, too. A red blood cell is about 0.000008 metres wide: 8 × 10⁻⁶. The minus says: ten times smaller, six times.",
      "The first number is at least 1 and less than 10. So everybody writes it in the same way, and the power alone shows how large a number is.",
    ],
    shows: ["☀️ 1.5 × 10¹¹ m away", "🩸 8 × 10⁻⁶ m wide"],
    picture: {
      kind: "cycle",
      params: {
        linear: true,
        stages: ["1.5", "15", "150", "1,500"],
        arrowLabels: ["× 10", "× 10", "× 10", ""],
      },
      says: "Three times × 10. So 1,500 = 1.5 × 10³.",
    },
    ask: [
      "Which is more, 9 × 10⁴ or 2 × 10⁶?",
      "2 × 10⁶",
      "The power decides: 2,000,000 against 90,000.",
    ],
    mistake: ["35 × 10⁴ is in standard form.", "35 is not less than 10. Write 3.5 × 10⁵."],
    recap: "One digit before the point, and the power does the rest.",
  },
  "significant-figures": {
    hook: "“The Moon is 384,400 km away.” Your friend only remembers “nearly 400,000”. Has she got the important part?",
    told: [
      "Yes! The first digit that is not 0 tells most. It is the first significant figure. Here it is the 3, and it is worth 300,000.",
      "To 2 significant figures the Moon is 380,000 km away. The zeros hold the places, so that the number stays as large as it is.",
      "In small numbers the zeros in front don't count. 0.00472 begins to say something at the 4.",
    ],
    shows: ["🌍 here | 🌕 384,400 km"],
    ask: [
      "What is 0.0386 to 1 significant figure?",
      "0.04",
      "The 3 is the first figure, and the 8 after it rounds it up.",
    ],
    mistake: [
      "7,482 to 1 significant figure is 7.",
      "Would you swap 7,482 sweets for 7? Fill the places: 7,000.",
    ],
    recap: "Start at the first digit that is not 0. Keep the number as large as it is.",
  },
  "estimate-calculations": {
    hook: "The calculator says: 52 × 39 = 20,280. One look, and you know that somebody pressed a wrong key. How?",
    told: [
      "52 is nearly 50, and 39 is nearly 40. 50 × 40 is 2,000. The answer must be near that, and not ten times as much.",
      "So round every number to one figure that counts, and work it out in your head. It takes seconds, and it catches the big mistakes.",
      "The sign ≈ means “about”: 52 × 39 ≈ 2,000.",
    ],
    shows: [
      {
        kind: "number-line",
        params: { min: 30, max: 60, step: 10, marks: [{ at: 39 }, { at: 52 }] },
      },
    ],
    picture: {
      kind: "number-line",
      params: {
        min: 1900,
        max: 2100,
        step: 50,
        marks: [
          { at: 2000, label: "estimate" },
          { at: 2028, label: "" },
        ],
      },
      says: "The estimate lands at 2,000. The exact answer, 2,028, is right beside it.",
    },
    ask: ["About how much is 612 ÷ 29?", "About 20.", "600 ÷ 30 = 20."],
    mistake: [
      "First work it out exactly, then round.",
      "That is the long way, and a slip stays hidden. Round first.",
    ],
    recap: "Round first. Then calculate.",
  },
  "error-intervals": {
    hook: "“Bridge: 3.2 m.” Your lorry is 3 m high, “to the nearest metre”. Do you drive through?",
    told: [
      "Better not! To the nearest metre, 3 m can be anything from 2.5 m to nearly 3.5 m.",
      "Rounding moves a number by half a step at most. So go half a step down and half a step up: these are the bounds.",
      "The lower one belongs to it, since 2.5 rounds to 3. The upper one does not: 3.5 would round to 4. So we write 2.5 ≤ x < 3.5.",
    ],
    shows: [
      { kind: "number-line", params: { min: 2, max: 4, step: 0.5, band: { from: 2.5, to: 3.5 } } },
    ],
    picture: {
      kind: "number-line",
      params: { min: 2, max: 4, step: 0.5, band: { from: 2.5, to: 3.5, openTo: true } },
      says: "Everything in the coloured stretch rounds to 3. It starts at 2.5 and stops just before 3.5.",
    },
    ask: [
      "A pencil is 17 cm long, to the nearest centimetre. How short can it be?",
      "16.5 cm",
      "Half a centimetre less still rounds to 17.",
    ],
    mistake: [
      "Then the lorry is at most 3.4 m high.",
      "What about 3.49 m, or 3.499 m? It comes as near to 3.5 as you like.",
    ],
    recap: "Half a step down, half a step up.",
  },
  "negative-and-fractional-indices": {
    hook: "2³ is 8, 2² is 4, 2¹ is 2. Each time you halve. Don't stop now!",
    told: [
      "2⁰ = 1, 2⁻¹ = 1/2, 2⁻² = 1/4. A negative index does not make a number negative. It makes a fraction: 2⁻³ is 1 over 2³.",
      "And 9 to the power 1/2? Multiply it by itself. The indices add up to 1, so the result is 9. Which number times itself is 9? 3! The power 1/2 is the square root.",
      "In 8 to the power 2/3, the bottom is the root and the top is the power. The cube root of 8 is 2, and 2² is 4.",
    ],
    shows: ["", { kind: "array-grid", params: { rows: 3, cols: 3 } }],
    picture: {
      kind: "cycle",
      params: {
        linear: true,
        stages: ["2² = 4", "2¹ = 2", "2⁰ = 1", "2⁻¹ = 1/2"],
        arrowLabels: ["÷ 2", "÷ 2", "÷ 2", ""],
      },
      says: "One less in the index, half as much each time.",
    },
    ask: ["5⁻² = ?", "1/25", "1 over 5²."],
    mistake: ["4⁻² = −16", "The minus turns the number over, not below zero: 1/16."],
    recap: "Minus: one over it. Fraction: a root.",
  },
  "simplify-surds": {
    hook: "Type √2 into a calculator: 1.414213562… It never ends, and it never repeats. How do you write it exactly?",
    told: [
      "You leave it as it is: √2. Such a root is called a surd. It is exact, and a decimal can only come near it.",
      "Some surds hide a whole number. In √12 there is 4 × 3, and √4 is 2. So √12 = 2√3.",
      "Surds of the same kind can be added like apples: 2√3 + 5√3 = 7√3.",
    ],
    shows: ["", "", "🍎 2√3 | 🍎 5√3"],
    ask: ["Simplify √50.", "5√2", "50 = 25 × 2, and √25 is 5."],
    mistake: [
      "√9 + √16 = √25",
      "3 + 4 is 7, and √25 is only 5. Roots are not added under one roof.",
    ],
    recap: "Look for a square number inside, and let it out.",
  },
  "rationalise-denominators": {
    hook: "Work out 1 ÷ 1.414213… by hand. You may need an afternoon. Now work out 1.414213… ÷ 2. Done!",
    told: [
      "Both are the same number! Multiply the top and the bottom of 1/√2 by √2. The bottom becomes √2 × √2 = 2, and you have √2/2.",
      "With a sum below, such as 3 + √2, use its twin 3 − √2. (3 + √2)(3 − √2) = 9 − 2 = 7. The surds cancel each other out.",
    ],
    shows: ["", "👭 3 + √2 and its twin"],
    ask: ["Rationalise 6/√3.", "2√3", "6√3 ÷ 3 = 2√3."],
    mistake: [
      "It is enough to multiply the bottom.",
      "Then the fraction is worth something else. Do the same above and below.",
    ],
    recap: "Multiply above and below, until the bottom is a whole number.",
  },
  "add-subtract-negative-numbers": {
    hook: "In a game you hold two cards, +5 and −3. Your score is 2. Now somebody takes the −3 away from you. Is that bad?",
    told: [
      "No, it is good! Your score jumps from 2 to 5. When something negative is taken away, you gain.",
      "And if somebody gives you a −3? Then you lose 3.",
      "So two signs side by side melt into one: 5 − (−3) = 5 + 3, and 5 + (−3) = 5 − 3.",
    ],
    shows: [
      { kind: "number-line", params: { min: -5, max: 5, step: 1, jumps: [{ from: 2, to: 5 }] } },
      { kind: "number-line", params: { min: -5, max: 5, step: 1, jumps: [{ from: 2, to: -1 }] } },
    ],
    picture: {
      kind: "number-line",
      params: { min: -2, max: 6, step: 1, mark: 2, jumps: [{ from: 2, to: 5 }] },
      says: "Your score is 2. The −3 is taken away from you, and you jump up to 5.",
    },
    ask: ["4 − (−6) = ?", "10", "A −6 is taken away from you, so you gain 6."],
    mistake: [
      "−5 − 3 = 8, since two minuses make a plus.",
      "Only when they stand side by side. You are at −5 and lose 3 more: −8.",
    ],
    recap: "A minus that you get is a loss. A minus that goes is a gain.",
  },
  "multiply-divide-negative-numbers": {
    hook: "A film shows how a bath empties. The water falls by 2 cm a minute. Now play the film backwards!",
    told: [
      "Forwards, after 3 minutes, the water stands 6 cm lower: 3 × (−2) = −6.",
      "Backwards it rises. 3 minutes earlier it stood 6 cm higher: −3 × (−2) = 6. One minus turns the other round.",
      "Dividing follows the same signs, since it only asks the question backwards: −6 ÷ (−2) = 3.",
    ],
    shows: ["🛁 3 min later: 6 cm lower", "🛁 3 min earlier: 6 cm higher"],
    ask: ["−4 × 5 = ?", "−20", "The signs are different, so the answer is negative."],
    mistake: [
      "−3 + (−2) = 5, since two minuses make a plus.",
      "That is for × and ÷. Two losses together are a larger loss: −5.",
    ],
    recap: "× and ÷: same signs plus, different signs minus.",
  },
  "prime-factors": {
    hook: "Words are built of letters. Numbers are built of primes. How do you spell 60?",
    told: [
      "60 = 6 × 10. Split again: 6 = 2 × 3, and 10 = 2 × 5. Now nothing can be split any more: 2 × 2 × 3 × 5.",
      "Your friend begins with 4 × 15. Try it: the same primes come out! Every number has only one spelling.",
      "The short form is 2² × 3 × 5.",
    ],
    shows: ["🧱 2 × 2 × 3 × 5"],
    picture: {
      kind: "cycle",
      params: { linear: true, stages: ["60", "6 × 10", "2 × 3 × 2 × 5"] },
      says: "Split, and split again, until every number is prime.",
    },
    ask: ["Write 20 as a product of primes.", "2² × 5", "20 = 4 × 5, and 4 = 2 × 2."],
    mistake: ["12 = 3 × 4, done.", "4 can still be split: 2² × 3."],
    recap: "Split until only primes are left.",
  },
  "hcf-and-lcm": {
    hook: "In North America some cicadas come out of the ground every 13 years, and others every 17. How often do both come in the same year?",
    told: [
      "Only every 221 years! 221 is the first number in both tables: the lowest common multiple, LCM. It tells you when things meet again.",
      "Two such groups met in 2024. The time before had been in 1803.",
      "The highest common factor, HCF, answers another question. You have 12 pens and 18 stickers for equal party bags, with nothing left over. How many bags can you fill at most? 6, the largest number that divides both.",
    ],
    shows: [
      "🦗 every 13 years | 🦗 every 17 years",
      {
        kind: "timeline",
        params: {
          start: 1800,
          end: 2030,
          years: [1803, 2024],
          events: ["both groups", "both again"],
        },
      },
      "🖊️ 12 pens | ⭐ 18 stickers | 🛍️ 6 bags",
    ],
    picture: {
      kind: "number-line",
      params: {
        min: 0,
        max: 12,
        step: 2,
        jumps: [
          { from: 0, to: 4 },
          { from: 4, to: 8 },
          { from: 8, to: 12 },
          { from: 0, to: 6 },
          { from: 6, to: 12 },
        ],
      },
      says: "Jumps of 4 and jumps of 6 meet for the first time at 12. That is their LCM.",
    },
    ask: ["What is the LCM of 4 and 6?", "12", "4, 8, 12: it is in the table of 6, too."],
    mistake: [
      "“Lowest” must be small, so the LCM of 4 and 6 is 2.",
      "2 is a factor of both. A multiple is never smaller than your numbers.",
    ],
    recap: "Sharing out: HCF. Meeting again: LCM.",
  },
  "remainders-in-real-life": {
    hook: "23 children go rowing, and 4 fit into a boat. 23 ÷ 4 = 5, and 3 are left over. So you order 5 boats?",
    told: [
      "Then 3 children stand on the shore and wave. You need 6 boats. Here the rest needs one more.",
      "Now you have 23 buttons, and a shirt takes 4. How many shirts can you finish? Only 5. Here the rest does not count.",
    ],
    shows: ["⛵⛵⛵⛵⛵ 5 are full | ⛵ one more", "👕👕👕👕👕 5 shirts | 🔘🔘🔘 3 are left"],
    ask: [
      "You have 50 eggs, and a box holds 6. How many boxes can you fill?",
      "8",
      "8 × 6 = 48. The 2 eggs that are left do not fill a box.",
    ],
    mistake: [
      "5.75 is nearly 6, so I always take 6.",
      "For the boats, yes. For the shirts, no. The story decides.",
    ],
    recap: "What happens to the rest? Ask the story.",
  },
};
