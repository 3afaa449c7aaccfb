import type { Chapter } from "../types.ts";

/** For the youngest, to be read together with a grown-up. */
export const FIRST_STEPS: Record<string, Chapter> = {
  "counting-to-20": {
    title: "How many?",
    overview: [
      "Read this with a grown-up. You need ten small things: buttons, bricks or pasta.",
      "Counting answers one question: how many? You say one number for each thing. The last number you say is the answer.",
    ],
    sections: [
      {
        heading: "Touch and count",
        body: [
          "Put five buttons in a row. Touch the first and say “one”. Touch the next and say “two”. Go on to the end.",
          "What did you say last? Five! So there are five buttons.",
          "Now push the buttons into a heap and count again. Still five. Moving things about does not change how many there are.",
        ],
      },
      {
        heading: "One more, one less",
        body: [
          "Count six buttons. Put down another one. Now there are seven: one more than six is the next number.",
          "Take one away again. Back to six: one less is the number before.",
          "Steps are good for this, too. Go up a step and say the next number. Come down and say the number before.",
        ],
      },
      {
        heading: "More, fewer or the same?",
        body: [
          "Put four spoons and five cups on the table. Give every cup a spoon. One cup has none, so there are more cups than spoons, and fewer spoons than cups.",
          "When every cup has its spoon and nothing is left over, there are just as many of both.",
        ],
      },
    ],
    examples: [
      {
        problem: "🐞🐞🐞🐞🐞🐞🐞 How many ladybirds are there?",
        working: ["Touch each ladybird once.", "One, two, three, four, five, six, seven."],
        answer: "7 ladybirds",
      },
      {
        problem: "There are 9 ducks on the pond. One more comes. How many are there now?",
        working: ["One more is the next number.", "After 9 comes 10."],
        answer: "10 ducks",
      },
    ],
    keyIdeas: [
      "One touch, one number.",
      "The last number says how many there are.",
      "One more is the next number. One less is the number before.",
    ],
    misconceptions: [
      {
        error: "Counting one thing twice, or leaving one out",
        whyTempting: "The mouth is quicker than the finger.",
        howToCatch: "Push each thing to the side as you count it.",
      },
      {
        error: "Saying that a long row has more",
        whyTempting: "It takes up more room on the table.",
        howToCatch:
          "Give each thing a partner from the other row, and see which row has some left.",
      },
    ],
  },

  patterns: {
    title: "What comes next?",
    overview: [
      "Red sock, blue sock, red sock, blue sock. That is a pattern: it does the same thing again and again.",
      "When you know the part that comes again, you know what comes next.",
    ],
    sections: [
      {
        heading: "Find the part that comes again",
        body: [
          "Clap, stamp, clap, stamp. The part that comes again is “clap, stamp”.",
          "Now a longer one: apple, apple, pear, apple, apple, pear. Say it aloud, and you can hear where it starts again. The part is “apple, apple, pear”.",
        ],
      },
      {
        heading: "Make your own",
        body: [
          "Take spoons and forks. Choose a part, for example spoon, fork, fork. Lay it down three times.",
          "Ask a grown-up to shut their eyes, and take one thing away. Can they say what is missing?",
        ],
      },
      {
        heading: "Patterns that grow",
        body: [
          "Build a tower of one brick, then one of two, then one of three. This pattern does not go back to the start. It grows by one brick each time.",
          "What would the next tower be? Four bricks.",
        ],
      },
    ],
    examples: [
      {
        problem: "🔴🔵🔴🔵🔴 What comes next?",
        working: ["The part that comes again is 🔴🔵.", "After 🔴 comes 🔵."],
        answer: "🔵",
      },
      {
        problem: "⭐⭐🌙⭐⭐🌙⭐ What comes next?",
        working: [
          "The part that comes again is ⭐⭐🌙.",
          "There is only one ⭐ so far, and two belong together.",
        ],
        answer: "⭐",
      },
    ],
    keyIdeas: [
      "A pattern has a part that comes again and again.",
      "Say it aloud: your ears are good at patterns.",
      "Some patterns grow by the same step each time.",
    ],
    misconceptions: [
      {
        error: "Looking at the last picture only",
        whyTempting: "It is right beside the gap.",
        howToCatch: "Go back to the start and say the whole row.",
      },
    ],
  },

  "shapes-around-us": {
    title: "Shapes are everywhere",
    overview: [
      "A plate is round. A door has four corners. Shapes are all around you, and each has a name.",
      "Some shapes are flat, like a drawing. Others you can pick up, like a ball.",
    ],
    sections: [
      {
        heading: "Flat shapes",
        body: [
          "A circle is round and has no corners. A triangle has three straight sides and three corners.",
          "A square has four sides, all as long as each other. A rectangle has four corners like a square, but two sides can be longer.",
          "Turn the page upside down. The triangle stands on its tip now, and it is still a triangle.",
        ],
      },
      {
        heading: "Solid shapes",
        body: [
          "A ball is a sphere: it rolls every way. A tin is a cylinder: it rolls when it lies down, and it stands on its flat end.",
          "A dice is a cube, with six square faces. A shoe box is a cuboid. A party hat is a cone, with one point.",
        ],
      },
      {
        heading: "Turning round",
        body: [
          "Stand up and look at the door. Turn all the way round until you see the door again: that was a whole turn.",
          "Turn until the door is behind you: half a turn. From the door to the wall at your side is a quarter turn.",
        ],
      },
    ],
    examples: [
      {
        problem: "I have three sides and three corners. What am I?",
        working: ["Count the sides: three.", "The shape with three sides is a triangle."],
        answer: "a triangle",
      },
      {
        problem: "Which rolls better, a ball or a cube?",
        working: ["A ball is round all over.", "A cube has flat faces, and they stop it."],
        answer: "a ball",
      },
    ],
    keyIdeas: [
      "Count the sides and the corners, and you know the flat shape.",
      "Round parts roll, flat parts slide and stand.",
      "A shape keeps its name when you turn it.",
    ],
    misconceptions: [
      {
        error: "Saying that a square on its corner is no square",
        whyTempting: "In books, squares sit flat.",
        howToCatch: "Turn the page until it sits flat again. Nothing else has changed.",
      },
      {
        error: "Calling a ball a circle",
        whyTempting: "Both are round.",
        howToCatch: "Can you hold it in your hand? Then it is a sphere. A circle is flat.",
      },
    ],
  },

  "longer-heavier": {
    title: "Longer, shorter, heavier, lighter",
    overview: [
      "Which pencil is longer? Which bag is heavier? You can find out without any numbers.",
      "You only have to be fair.",
    ],
    sections: [
      {
        heading: "Longer and shorter",
        body: [
          "Take two pencils. Stand them both on the table, side by side. Now look at the tops: the one that sticks out is longer.",
          "Both have to start at the same place. If one lies further along, you cannot tell.",
        ],
      },
      {
        heading: "Heavier and lighter",
        body: [
          "Take an apple in one hand and a feather in the other. Your hand with the apple wants to go down: the apple is heavier.",
          "A balance does the same. The heavier side goes down, and the lighter side goes up. When both sides are level, both things weigh the same.",
        ],
      },
      {
        heading: "Big can be light",
        body: [
          "Blow up a balloon. It is much bigger than a stone, and much lighter. So do not trust your eyes: lift it.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "The red ribbon ends before the blue ribbon. Both start at the same line. Which is longer?",
        working: [
          "Both start at the same place, so look at the ends.",
          "The blue ribbon goes further.",
        ],
        answer: "the blue ribbon",
      },
      {
        problem:
          "On the balance, the side with the teddy goes up and the side with the book goes down. Which is heavier?",
        working: ["The heavier side goes down.", "That is the side with the book."],
        answer: "the book",
      },
    ],
    keyIdeas: [
      "To compare lengths, start at the same line.",
      "The heavier side of a balance goes down.",
      "Big things are not always heavy.",
    ],
    misconceptions: [
      {
        error: "Thinking that the side that goes up is heavier",
        whyTempting: "Up sounds like more.",
        howToCatch: "Sit on a seesaw with a grown-up. Who goes down?",
      },
    ],
  },
};
