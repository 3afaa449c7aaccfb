/*
 * Provides three chapters of explanatory text about numbers: place value and rounding, negative
 * numbers, and index laws with surds. They sit in one exported record, and a caller picks a
 * chapter by key and reads its parts as ready-made strings. Every importer receives the same
 * object, and const protects only the binding, so a change made to a chapter by one reader would
 * be seen by the others. Mathematical notation is written with Unicode characters such as ⁻², √
 * and −, without markup, so the text depends on UTF-8 and on a font that has these signs.
 */
import type { Chapter } from "../types.ts";

/**
 * Answers are text for display, not values to calculate with: "700,000" has a comma, and "−8 °C"
 * uses the Unicode minus, which Number() does not accept. An error entry shows a slip and must
 * stay beside its howToCatch. It need not be false: √72 = 2√18 is true but unfinished, because 18
 * = 9 × 2 leads on to 6√2. Several slips reuse numbers from the sections. 3,748 rounds to 3,700 to
 * the nearest hundred, while the chain through 3,750 ends at 3,800, so a new number must still
 * give two different results.
 */
export const NUMBER: Record<string, Chapter> = {
  "big-numbers-and-rounding": {
    title: "Read big numbers, then say them simply",
    overview: [
      "A stadium holds 58,309 people. On the news they say “almost 60,000”. Both are right: the first is exact, the second is easy to remember.",
      "In this chapter you learn to read numbers up to ten million, and to round them so that they stay close to the truth.",
    ],
    sections: [
      {
        heading: "Let the commas read for you",
        body: [
          "In 4,305,260 the commas cut the number into groups of three. Read each group like a small number, and say the name of the comma: four million, three hundred and five thousand, two hundred and sixty.",
          "What a digit is worth depends on its place. The 3 in 4,305,260 stands for 300,000, and the 6 stands for 60. A zero keeps a place open: without it, all digits before it would slip one place to the right.",
        ],
      },
      {
        heading: "Which is greater?",
        body: [
          "First count the digits. A number with seven digits is greater than any with six.",
          "With as many digits, start at the left and go on until two digits are different. 472,910 and 475,001 are alike up to 47. Then 2 is less than 5, so 472,910 is the smaller number. What comes after that does not matter any more.",
        ],
      },
      {
        heading: "Rounding is finding the nearest neighbour",
        body: [
          "To round 3,748 to the nearest hundred, find the two hundreds it lies between: 3,700 and 3,800. Half-way is 3,750. As 3,748 has not reached half-way, it rounds down to 3,700.",
          "There is a short cut. Look at the digit after the place you round to. With 5 or more you round up, with 4 or less you round down.",
        ],
      },
      {
        heading: "Decimals round in just the same way",
        body: [
          "6.37 to one decimal place: it lies between 6.3 and 6.4. The next digit is 7, so it rounds up to 6.4.",
          "Sometimes a zero has to stay. 2.98 to one decimal place is 3.0. The zero says that you looked at the tenths, and that there are none.",
        ],
      },
    ],
    examples: [
      {
        problem: "What is the digit 7 worth in 2,714,085?",
        working: [
          "The groups are 2 million, 714 thousand, 085.",
          "In 714 the 7 stands for 700, and this group counts thousands.",
          "700 × 1,000 = 700,000",
        ],
        answer: "700,000",
      },
      {
        problem: "Round 86,512 to the nearest thousand.",
        working: [
          "It lies between 86,000 and 87,000.",
          "The digit after the thousands is 5.",
          "5 or more rounds up.",
        ],
        answer: "87,000",
      },
      {
        problem: "A runner needs 12.64 seconds. Round the time to one decimal place.",
        working: ["12.64 lies between 12.6 and 12.7.", "The next digit is 4, so it rounds down."],
        answer: "12.6 seconds",
      },
    ],
    keyIdeas: [
      "Commas cut a number into groups of three: millions, thousands, the rest.",
      "Compare the number of digits first, then the digits from the left.",
      "Rounding gives the nearest neighbour. Half-way goes up.",
      "Look at one digit only: the one after the place you round to.",
    ],
    misconceptions: [
      {
        error: "Rounding down takes one away: 3,748 becomes 3,600",
        whyTempting: "“Down” sounds as if the digit had to go down.",
        howToCatch:
          "Name both neighbours first. 3,748 lies between 3,700 and 3,800, so 3,600 cannot be right.",
      },
      {
        error: "Rounding in a chain: 3,748 to 3,750, and then to 3,800",
        whyTempting: "Each single step looks correct.",
        howToCatch: "Always go back to the number that you were given.",
      },
    ],
  },

  "below-zero": {
    title: "Numbers on the other side of zero",
    overview: [
      "On a winter night the thermometer shows −6 °C. A diver swims at −12 metres. A car park has levels −1 and −2. Zero is not the end of the number line: it is the middle.",
      "Numbers below zero are called negative, and they have a minus sign in front.",
    ],
    sections: [
      {
        heading: "One line for all numbers",
        body: [
          "Draw a line with 0 in the middle. To the right stand 1, 2, 3. To the left, like in a mirror, stand −1, −2, −3.",
          "Whatever lies further to the right is greater. So −2 is greater than −7, as −2 °C is warmer than −7 °C.",
        ],
      },
      {
        heading: "Crossing zero",
        body: [
          "It is 4 °C, and the temperature falls by 9 degrees. Go down to zero first: that takes 4 degrees. There are 5 left, and they lead to −5 °C.",
          "How far is it from −3 to 6? It is 3 steps up to zero and 6 more: 9 steps in all.",
        ],
      },
      {
        heading: "Going further: adding and taking away",
        body: [
          "Adding a positive number moves you to the right, and taking it away moves you to the left: −5 + 8 = 3, and −5 − 2 = −7.",
          "Adding a negative number is like getting a debt: 6 + (−4) = 2. Taking away a negative number is like losing a debt, and you are better off: 6 − (−4) = 10.",
        ],
      },
    ],
    examples: [
      {
        problem: "Put in order, coldest first: 3 °C, −8 °C, 0 °C, −1 °C.",
        working: [
          "The coldest lies furthest to the left on the number line.",
          "That is −8, followed by −1, 0 and 3.",
        ],
        answer: "−8 °C, −1 °C, 0 °C, 3 °C",
      },
      {
        problem: "At noon it is 5 °C, at midnight −7 °C. By how much has it fallen?",
        working: ["From 5 down to 0: 5 degrees.", "From 0 down to −7: 7 degrees.", "5 + 7 = 12"],
        answer: "12 degrees",
      },
      {
        problem: "Work out −3 − (−10).",
        working: [
          "Taking away a negative is adding: −3 + 10.",
          "Start at −3 and go 10 to the right.",
          "−3 + 10 = 7",
        ],
        answer: "7",
      },
    ],
    keyIdeas: [
      "The further right a number stands, the greater it is.",
      "To cross zero, stop there and then go on.",
      "Taking away a negative number is the same as adding.",
    ],
    misconceptions: [
      {
        error: "−9 is greater than −4",
        whyTempting: "9 is greater than 4, and the minus sign is easily overlooked.",
        howToCatch: "Think of the thermometer: which one is warmer?",
      },
      {
        error: "From −3 to 5 there are 2 steps",
        whyTempting: "Taking 3 from 5 works when both numbers lie on the same side of zero.",
        howToCatch: "Draw the line and count the steps to zero first.",
      },
    ],
  },

  "indices-and-surds": {
    title: "Powers that go backwards, roots that stay exact",
    overview: [
      "You know what 2³ means. But what could 2⁻³ mean, or 9 to the power of a half? The index laws leave only one answer that makes sense, and this chapter finds it.",
      "The second half is about surds: roots such as √2 that no fraction can hit exactly. Written as a root they are short, exact and easy to work with.",
    ],
    sections: [
      {
        heading: "Negative indices: divide instead of multiply",
        body: [
          "Look at the row 2³ = 8, 2² = 4, 2¹ = 2. Each step to the right divides by 2. Go on: 2⁰ = 1, 2⁻¹ = 1/2, 2⁻² = 1/4.",
          "So a negative index means “one over”: 5⁻² is 1 over 5², which is 1/25. It makes the number small, never negative.",
          "A fraction with a negative index turns over first: (2/3)⁻² is (3/2)², which is 9/4.",
        ],
      },
      {
        heading: "Fractional indices: roots",
        body: [
          "What is 9 to the power of 1/2? Multiplied by itself it has to give 9 to the power of 1, because the indices add up. The number that does this is 3. So the power of 1/2 is the square root, the power of 1/3 the cube root.",
          "With 8 to the power of 2/3, the bottom of the fraction is the root and the top is the power. Take the root first, as it keeps the numbers small: the cube root of 8 is 2, and 2² = 4.",
        ],
      },
      {
        heading: "Simplifying surds",
        body: [
          "√a × √b = √(ab). Read backwards, this rule lets you take square numbers out of a root. √50 = √25 × √2 = 5√2.",
          "Surds of the same kind are added like letters: 5√2 + 3√2 = 8√2. But √2 + √3 stays as it is, just as a + b does.",
        ],
      },
      {
        heading: "No root in the denominator",
        body: [
          "6/√3 is easier to use when the bottom is a whole number. Multiply top and bottom by √3: you get 6√3/3, which is 2√3. The value is the same, as you multiplied by √3/√3, and that is 1.",
          "With a denominator like 3 + √2, multiply top and bottom by 3 − √2. The brackets multiply out to 9 − 2 = 7, and the root is gone.",
        ],
      },
    ],
    examples: [
      {
        problem: "Work out 16 to the power of −3/4.",
        working: [
          "The minus means “one over”.",
          "The 4 means the fourth root: the fourth root of 16 is 2.",
          "The 3 means cube it: 2³ = 8.",
        ],
        answer: "1/8",
      },
      {
        problem: "Simplify √72 − √18.",
        working: ["√72 = √36 × √2 = 6√2", "√18 = √9 × √2 = 3√2", "6√2 − 3√2 = 3√2"],
        answer: "3√2",
      },
      {
        problem: "Rationalise the denominator of 10/√5.",
        working: ["Multiply top and bottom by √5.", "10√5/5 = 2√5"],
        answer: "2√5",
      },
    ],
    keyIdeas: [
      "A negative index means “one over”. It does not make the number negative.",
      "In a fractional index the bottom is the root and the top is the power.",
      "To simplify a surd, take out the largest square number.",
      "To clear a root from the denominator, multiply by a fraction that is worth 1.",
    ],
    misconceptions: [
      {
        error: "5⁻² is −25",
        whyTempting: "A minus sign usually makes things negative.",
        howToCatch:
          "Write the row 5², 5¹, 5⁰, 5⁻¹, 5⁻². Each step divides by 5, and you never get below zero.",
      },
      {
        error: "√9 + √16 is √25",
        whyTempting: "It works for multiplying, so why not for adding?",
        howToCatch: "Work both out: 3 + 4 = 7, but √25 is 5.",
      },
      {
        error: "Stopping at √72 = 2√18",
        whyTempting: "A square number has been taken out, and the result is true.",
        howToCatch: "Ask whether a square number still hides under the root. In 18 there is a 9.",
      },
    ],
  },
};
