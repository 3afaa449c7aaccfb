import type { Ideas } from "./types.ts";

export const shapesInSpaceIdeas: Ideas = {
  "translating-shapes": {
    hook: "Push a cup across the table. It does not turn, and it does not grow. What is new?",
    told: [
      "Only its place. Sliding like this is called a translation. Every corner goes the same way.",
      "Move (2, 3) by 4 right and 1 down. Right adds to the first number, and down takes from the second: (6, 2).",
    ],
    shows: [
      "",
      {
        kind: "graph",
        params: { kind: "points", xs: [0, 2, 6], ys: [0, 3, 2], markX: 6, markY: 2 },
      },
    ],
    picture: {
      kind: "graph",
      params: {
        kind: "points",
        xs: [2, 6],
        ys: [3, 2],
        markX: 6,
        markY: 2,
        xLabel: "x",
        yLabel: "y",
      },
      says: "(2, 3) slides 4 to the right and 1 down. It lands on (6, 2).",
    },
    ask: ["(5, 1) moves 2 left. Where does it land?", "(3, 1)", "Only the first number changes."],
    mistake: [
      "I count the squares between the two shapes.",
      "Choose one corner. Count from it to the same corner of the new shape.",
    ],
    recap: "Follow one corner. The others do the same.",
  },
  "four-quadrants": {
    hook: "You stand at (0, 0). There are numbers to your right and above you. What is on the other sides?",
    told: [
      "More numbers, below zero! To the left and downwards they are negative. So there are four parts, the quadrants.",
      "(−3, 2) is 3 left and 2 up. (−3, −2) is 3 left and 2 down.",
    ],
    shows: [
      "",
      {
        kind: "graph",
        params: { kind: "points", xs: [-3, -3, 0], ys: [2, -2, 0], markX: -3, markY: -2 },
      },
    ],
    picture: {
      kind: "graph",
      params: { kind: "points", xs: [-3, -3, 2], ys: [2, -2, 1], xLabel: "x", yLabel: "y" },
      says: "Two points are 3 to the left. One of them is 2 up, and the other is 2 down. Where is the third one?",
    },
    ask: ["How do you get to (4, −1)?", "4 right, 1 down.", "Across first, then up or down."],
    mistake: ["For (−2, 5) I go 2 down.", "The first number always goes across. Minus means left."],
    recap: "Across, then up. Minus turns the way round.",
  },
  "reflecting-shapes": {
    hook: "On the front of some ambulances the word AMBULANCE is written backwards. Has somebody made a mistake?",
    told: [
      "No! Drivers see it in their mirror, and there it reads the right way round.",
      "A mirror image is as far behind the mirror as the thing is in front of it. Count the squares to the line, and go on by as many.",
      "With the y-axis as mirror, (3, 2) becomes (−3, 2). Only the number across changes its sign.",
    ],
    shows: [
      "🚑 in front of you | 🚗 sees it in a mirror",
      "",
      {
        kind: "graph",
        params: { kind: "points", xs: [-3, 0, 3], ys: [2, 0, 2], markX: -3, markY: 2 },
      },
    ],
    picture: {
      kind: "graph",
      params: { kind: "points", xs: [3, -3], ys: [2, 2], xLabel: "x", yLabel: "y" },
      says: "(3, 2) and (−3, 2) are equally far from the upright axis. It is the mirror.",
    },
    ask: [
      "Reflect (4, 1) in the x-axis.",
      "(4, −1)",
      "It was 1 above the axis, so now it is 1 below.",
    ],
    mistake: [
      "I slide the shape over to the other side.",
      "Raise your left hand in front of a mirror. The one in there raises the right.",
    ],
    recap: "As far behind the mirror as in front of it.",
  },
  "faces-edges-vertices": {
    hook: "Close your eyes and feel a dice. What can your fingers tell you?",
    told: [
      "There are flat parts, the faces. Two faces meet at an edge. The sharp corners are called vertices, and one of them is a vertex.",
      "A dice has 6 faces, 12 edges and 8 vertices.",
      "Leonhard Euler found a trick to check it: faces + vertices − edges = 2. Here it is 6 + 8 − 12 = 2. Try it with a pyramid!",
    ],
    shows: [{ kind: "net", params: { solid: "cube" } }, "🎲 6 faces, 12 edges, 8 vertices"],
    picture: {
      kind: "net",
      params: { solid: "cube" },
      says: "Here are the 6 faces of a dice, laid out flat.",
    },
    ask: [
      "How many faces does a pyramid with a square at the bottom have?",
      "5",
      "4 triangles and the square. Don't forget the one that it stands on.",
    ],
    mistake: [
      "I count what I see in the picture.",
      "Every solid has a back. Turn it round in your head.",
    ],
    recap: "Faces are flat, edges are lines, vertices are points.",
  },
  "triangle-area": {
    hook: "Cut a slice of bread from corner to corner. How much is each piece?",
    told: [
      "Half! So the area of this triangle is half of the rectangle: base × height ÷ 2.",
      "It is true of every triangle. Two copies of it, one of them turned round, always make a parallelogram.",
      "The height stands upright on the base, as you do when you are measured. A sloping side is not the height.",
    ],
    shows: ["🍞 one half | 🍞 the other half"],
    picture: {
      kind: "area-rect",
      params: { base: 10, height: 4, unit: "cm", half: true },
      says: "The triangle is half of the rectangle. 10 × 4 ÷ 2 = 20, so it covers 20 cm².",
    },
    ask: ["Base 10 cm, height 4 cm. What is the area?", "20 cm²", "Half of 40."],
    mistake: [
      "Base × height, done.",
      "That is the whole slice of bread. A triangle is half of it.",
    ],
    recap: "Half of base × height.",
  },
  "parallelogram-area": {
    hook: "Push a stack of cards until it leans to one side. Are there fewer cards now?",
    told: [
      "No! Its front was a rectangle. Now it is a parallelogram, and it covers just as much: base × height.",
      "The height is how high the stack stands, and not how long its sloping edge is.",
      "A trapezium has two parallel sides of different lengths. Take the length half-way between them, times the height.",
    ],
    shows: ["📚 straight | 📚 pushed: it covers just as much"],
    ask: [
      "The parallel sides of a trapezium are 4 cm and 6 cm. It is 3 cm high. What is its area?",
      "15 cm²",
      "Half-way between 4 and 6 is 5, and 5 × 3 = 15.",
    ],
    mistake: [
      "I multiply the two sides of the parallelogram.",
      "Lean it over further: the sides stay, but it gets flatter and flatter. Take the height.",
    ],
    recap: "Base × upright height.",
  },
  "compound-area": {
    hook: "Your room has the shape of an L, and you want a carpet. Is there a formula for an L?",
    told: [
      "You don't need one. Cut the L into two rectangles. One is 5 m by 2 m, the other 3 m by 2 m.",
      "10 m² and 6 m² are 16 m². You can cut it another way. The pieces are different then, and together they are still 16 m².",
    ],
    shows: ["🟦🟦🟦🟦🟦 5 by 2 | 🟩🟩🟩 3 by 2"],
    ask: [
      "An L is made of a rectangle of 4 by 3 and a square of 2 by 2. What is its area?",
      "16",
      "12 + 4 = 16.",
    ],
    mistake: ["Longest side × longest side.", "That covers the missing corner, too. Cut it first."],
    recap: "Cut it, work out the pieces, add them.",
  },
  "counting-cubes": {
    hook: "You see a little tower of blocks, and one block on top of it. What holds it up?",
    told: [
      "Other blocks! A block cannot float. Under each one there are more, even if you cannot see them.",
      "So ask of each tower how high it is, and add the towers. If all layers are equal, count one layer and multiply.",
    ],
    shows: ["🧱🧱🧱 3 | 🧱🧱 2 | 🧱 1"],
    ask: ["3 equal layers with 4 cubes each. How many cubes?", "12", "3 × 4"],
    mistake: [
      "I count the cubes that I can see.",
      "Some are hidden behind or below. Count tower by tower.",
    ],
    recap: "No cube floats.",
  },
  "cuboid-volume": {
    hook: "How many sugar cubes fit into this box? Must you fill it to know?",
    told: [
      "Only the bottom. 4 along and 3 across are 12 cubes in one layer.",
      "The box is 2 layers high, so it holds 24. That is volume: length × width × height, counted in little cubes (cm³).",
    ],
    shows: [{ kind: "array-grid", params: { rows: 3, cols: 4 } }, "📦 2 layers of 12"],
    picture: {
      kind: "array-grid",
      params: { rows: 3, cols: 4 },
      says: "You look into the box from above. The bottom layer has 3 rows of 4 sugar cubes. On top of it lies one more layer.",
    },
    ask: [
      "A box is 5 cm, 2 cm and 3 cm. What is its volume?",
      "30 cm³",
      "5 × 2 = 10 in a layer, and 3 layers.",
    ],
    mistake: ["5 + 2 + 3 = 10", "That is the length of three edges. Count the cubes: multiply."],
    recap: "One layer × how many layers.",
  },
  "surface-area": {
    hook: "You want to wrap a present. You don't care how much fits into it. What do you need to know?",
    told: [
      "How much paper covers it: the surface area. A box has 6 faces, in pairs: top and bottom, front and back, left and right.",
      "For a box of 2 cm by 3 cm by 4 cm the three different faces are 6, 8 and 12. Together 26, and all of it twice: 52 cm².",
    ],
    shows: ["🎁 6 faces to wrap", { kind: "net", params: { solid: "cuboid" } }],
    ask: ["A cube is 2 cm wide. What is its surface area?", "24 cm²", "6 faces of 4 cm² each."],
    mistake: [
      "If two boxes hold the same, they need the same paper.",
      "A cube of 2 × 2 × 2 needs 24. A stick of 1 × 1 × 8 holds as much and needs 34.",
    ],
    recap: "Unfold it. Add all the faces.",
  },
  "prism-volume": {
    hook: "Cut a loaf of toast. All slices have the same shape. How much bread is it?",
    told: [
      "One slice, times the length of the loaf. A solid that is the same all the way through is called a prism. Volume = area of its end × length.",
      "A tin is the same all the way through, too. Its end is a circle, so its volume is π × r² × height.",
    ],
    shows: ["🍞 one slice × its length", "🥫 circle × its height"],
    ask: ["The end is 6 cm², and the prism is 10 cm long. What is its volume?", "60 cm³", "6 × 10"],
    mistake: [
      "A pyramid is a prism as well.",
      "Its slices get smaller and smaller. In a prism they are all alike.",
    ],
    recap: "Area of the end × length.",
  },
};
