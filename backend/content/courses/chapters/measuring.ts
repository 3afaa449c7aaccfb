/*
 * Supplies the teaching text for three maths chapters, on converting units, on perimeter and area,
 * and on volume and surface, as one constant record looked up by a string key. Nothing is
 * calculated here: the sums inside the strings are finished prose, so changing a number in a
 * problem leaves its working and answer untouched until they are edited too. A chapter leads from
 * an opening question through explanations to worked examples, then condenses the ideas and names
 * typical slips. Array order is reading order, since later paragraphs build on earlier ones. The
 * import is type-only and vanishes at run time, so loading the module just builds the object.
 */
import type { Chapter } from "../types.ts";

/**
 * Strings inside a chapter depend on each other. "The same rectangle" under area is the 7 m by 3 m
 * one from the perimeter section, giving 20 m round and 3 × 7 = 21 m², so those sections cannot be
 * swapped or changed alone. "Fence or grass?" among the misconceptions needs the rabbit run from
 * the overview. The fish tank uses the litre rule from the cuboid section: 50 × 30 × 40 = 60,000
 * cm³, and 60,000 ÷ 1,000 = 60 litres. Keys are typed as plain strings, so renaming one causes no
 * type error where it is looked up by text.
 */
export const MEASURING: Record<string, Chapter> = {
  "metric-units": {
    title: "Small units, big units",
    overview: [
      "A marathon is measured in kilometres, a fingernail in millimetres. Nobody wants to hear that a marathon has 42,195,000 mm.",
      "Metric units all work with 10, 100 and 1,000. If you know what the first part of a word means, you know the unit.",
    ],
    sections: [
      {
        heading: "The parts of the words",
        body: [
          "Kilo means a thousand: 1 kilometre is 1,000 metres, 1 kilogram is 1,000 grams. Centi means a hundredth: 100 centimetres make a metre. Milli means a thousandth: 1,000 millilitres make a litre, and 1,000 millimetres a metre.",
        ],
      },
      {
        heading: "Multiply or divide?",
        body: [
          "Small units are small, so you need many of them. From metres to centimetres the number gets larger: 3.4 m = 340 cm. From grams to kilograms it gets smaller: 750 g = 0.75 kg.",
          "Ask yourself which number has to be larger before you calculate. Then you cannot go the wrong way.",
        ],
      },
      {
        heading: "Something to compare with",
        body: [
          "A door is about 2 m high, a finger 1 cm wide. A bag of sugar weighs 1 kg, a paper clip 1 g. A carton of juice holds 1 litre, a teaspoon 5 ml. With such things in mind you notice an answer that cannot be true.",
        ],
      },
    ],
    examples: [
      {
        problem: "A jug holds 1.5 litres. How many glasses of 250 ml can you fill?",
        working: ["1.5 litres are 1,500 ml.", "1,500 ÷ 250 = 6"],
        answer: "6 glasses",
      },
      {
        problem: "Put in order, shortest first: 0.6 m, 58 cm, 605 mm.",
        working: ["Write all of them in millimetres.", "0.6 m are 600 mm, and 58 cm are 580 mm."],
        answer: "58 cm, 0.6 m, 605 mm",
      },
    ],
    keyIdeas: [
      "Kilo: a thousand. Centi: a hundredth. Milli: a thousandth.",
      "Smaller unit, larger number.",
      "Change everything into one unit before you add or compare.",
    ],
    misconceptions: [
      {
        error: "1 m is 1,000 cm",
        whyTempting: "There are so many thousands in this chapter.",
        howToCatch: "Think of a ruler: 30 cm. About three of them make a metre.",
      },
      {
        error: "2 kg 50 g is 2.5 kg",
        whyTempting: "The digits are a 2 and a 5.",
        howToCatch: "Half a kilogram is 500 g. 50 g are 0.05 kg, so it is 2.05 kg.",
      },
    ],
  },

  "perimeter-and-area": {
    title: "Round the edge, or all over?",
    overview: [
      "You build a run for rabbits. How much fence do you need? That is the perimeter. How much grass do they get? That is the area.",
      "They are two different questions, and two runs with the same fence can have very different amounts of grass.",
    ],
    sections: [
      {
        heading: "Perimeter: walk round it",
        body: [
          "The perimeter is the length of the way round. For a rectangle of 7 m by 3 m you walk 7 + 3 + 7 + 3, which is 20 m. It is quicker to add two sides and double them.",
        ],
      },
      {
        heading: "Area: cover it with squares",
        body: [
          "Cover the same rectangle with squares of one metre. There are 3 rows of 7, so 21 squares: 21 m². That is why you multiply length and width.",
          "Lengths are measured in metres, areas in square metres. The small 2 reminds you of the squares.",
        ],
      },
      {
        heading: "Shapes like an L",
        body: [
          "Cut an L into two rectangles, find both areas and add them. Where you cut does not matter, as long as you find the lengths of the new sides.",
          "Often a length is missing. If the whole side is 10 cm and one part of it is 6 cm, the other part is 4 cm.",
        ],
      },
    ],
    examples: [
      {
        problem: "A rectangle has an area of 48 cm² and is 8 cm long. What is its perimeter?",
        working: ["The width is 48 ÷ 8 = 6", "8 + 6 = 14", "2 × 14 = 28"],
        answer: "28 cm",
      },
      {
        problem:
          "An L-shaped room is 9 m long and 6 m wide, but a corner of 4 m by 2 m is missing. What is its area?",
        working: ["The full rectangle: 9 × 6 = 54", "The missing corner: 4 × 2 = 8", "54 − 8 = 46"],
        answer: "46 m²",
      },
    ],
    keyIdeas: [
      "Perimeter is the way round, and a length. Area is what is inside, counted in squares.",
      "Area of a rectangle = length × width.",
      "Cut difficult shapes into rectangles.",
    ],
    misconceptions: [
      {
        error: "Adding where you should multiply, or the other way round",
        whyTempting: "Both sums use the same two numbers.",
        howToCatch: "Fence or grass? Say which one it is before you start.",
      },
      {
        error: "Using the whole side of an L for one of its parts",
        whyTempting: "It is the number that is written there.",
        howToCatch: "Write the lengths of each small rectangle on its own sides.",
      },
    ],
  },

  "volume-and-surface": {
    title: "Layer by layer",
    overview: [
      "How many sugar cubes fit into a box? Fill the bottom with one layer, and then stack the layers. That is all you need to know about volume.",
    ],
    sections: [
      {
        heading: "Counting cubes",
        body: [
          "A box is 4 cubes long, 3 cubes wide and 2 cubes high. One layer has 4 × 3 = 12 cubes, and two layers have 24.",
          "In a drawing you cannot see all of them. A cube high up must stand on something, so there are others below it. Count column by column.",
        ],
      },
      {
        heading: "Going further: the volume of a cuboid",
        body: [
          "Length × width gives one layer, and × height gives all layers. Volume is measured in cubes: cm³ or m³. A box of 10 cm by 10 cm by 10 cm has 1,000 cm³ and holds exactly one litre.",
        ],
      },
      {
        heading: "Going further: surface and prisms",
        body: [
          "To wrap a box you need its surface. It has six faces, and opposite faces are equal. So find three areas, add them and double.",
          "A prism looks the same all the way through, like a loaf of bread. Find the area of one slice and multiply it by the length. It works for a tin just as well: its slice is a circle.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "A fish tank is 50 cm long, 30 cm wide and 40 cm high. How many litres does it hold?",
        working: [
          "50 × 30 × 40 = 60,000, so it is 60,000 cm³.",
          "1,000 cm³ are one litre.",
          "60,000 ÷ 1,000 = 60",
        ],
        answer: "60 litres",
      },
      {
        problem: "What is the surface of a box of 5 cm by 4 cm by 3 cm?",
        working: ["5 × 4 = 20", "5 × 3 = 15", "4 × 3 = 12", "2 × (20 + 15 + 12) = 94"],
        answer: "94 cm²",
      },
    ],
    keyIdeas: [
      "Volume: cubes in one layer × number of layers.",
      "Behind and below the cubes that you see there are others.",
      "Surface is an area, volume is a number of cubes.",
    ],
    misconceptions: [
      {
        error: "Counting only the cubes that you can see",
        whyTempting: "The others are not in the drawing.",
        howToCatch: "Ask of each cube on top: what is holding it up?",
      },
      {
        error: "A box that is twice as long, wide and high holds twice as much",
        whyTempting: "Everything has doubled.",
        howToCatch:
          "Build it with cubes. One small cube becomes a block of 2 × 2 × 2, and that is 8.",
      },
    ],
  },
};
