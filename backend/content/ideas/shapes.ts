import type { Ideas } from "./types.ts";

export const shapesIdeas: Ideas = {
  "flat-shapes": {
    hook: "A wheel is round. What if it had corners? Bump, bump, bump!",
    told: [
      "A circle has no corners at all. It is round, like a coin. 🔴",
      "A triangle has 3 straight sides and 3 corners. 🔺\nA square has 4 sides, all of the same length. 🟦",
    ],
    shows: ["🔴 circle", "🔺 triangle | 🟦 square"],
    picture: {
      kind: "labelled-diagram",
      params: { parts: ["1", "2", "3"], xs: [50, 2, 98], ys: [98, 3, 3], shape: "triangle" },
      says: "Here is a triangle. Run your finger round it. Can you feel three corners?",
    },
    ask: [
      "Which shape has 3 corners?",
      "A triangle.",
      "Tri means three. A tricycle has three wheels!",
    ],
    mistake: ["A square on its tip is no square.", "Turn your head. It still has 4 equal sides."],
    recap: "Count the sides and the corners.",
  },
  "solid-shapes": {
    hook: "Will it roll? Will it stack? A ball, a box and a tin of beans go to the test.",
    told: [
      "⚽ 📦 🎲\nThe ball rolls everywhere. It is a sphere. The box stacks well. A box is a cuboid, and if all its sides are squares, it is a cube.",
      "🥫\nThe tin can do both: it stands on its flat end, and it rolls on its side. It is a cylinder. A party hat is a cone.",
    ],
    shows: ["⚽ sphere | 📦 cuboid | 🎲 cube", "🥫 cylinder | 🎉 cone"],
    picture: {
      kind: "net",
      params: { solid: "cube" },
      says: "Open a cube and lay it flat. It has 6 sides, and all of them are squares.",
    },
    ask: ["Which shape is a dice?", "A cube.", "It has six equal squares."],
    mistake: ["A ball is a circle.", "A circle is flat, like a drawing. A ball is a sphere."],
    recap: "Sphere rolls, cube stacks, cylinder does both.",
  },
  turns: {
    hook: "Stand up and turn all the way round. You look where you looked before. You have made a full turn!",
    told: [
      "Stop half-way, and you look backwards: a half turn. Half of that is a quarter turn, and you look to the side.",
      "Clockwise is the way in which a clock's hands go. The other way is anticlockwise.",
    ],
    shows: [{ kind: "angle", params: { degrees: 180 } }, "🕐 clockwise"],
    picture: {
      kind: "angle",
      params: { degrees: 90 },
      says: "From one line to the other it is a quarter turn. Make two of them, and it is a half turn.",
    },
    ask: ["Two quarter turns make …?", "A half turn.", "You look the other way now."],
    mistake: [
      "Clockwise always means to the right side of the room.",
      "It means turning like a clock, wherever you look.",
    ],
    recap: "Quarter, half, three quarters, full.",
  },
  "lines-of-symmetry": {
    hook: "Fold a sheet, cut out half a heart, and open it. How does the paper know the other half?",
    told: [
      "The fold is a mirror. What is on one side is on the other too. It is a line of symmetry.",
      "To test a shape, imagine folding it. Do both halves lie exactly on each other? A square has 4 such lines. A circle has more than you can count.",
    ],
    shows: ["🦋 both sides are alike"],
    ask: [
      "How many lines of symmetry does the letter A have?",
      "1",
      "Fold it from top to bottom through the middle.",
    ],
    mistake: [
      "A line that cuts a shape into two equal halves is a line of symmetry.",
      "Fold a long rectangle corner to corner: the halves are equal, but they do not meet.",
    ],
    recap: "Fold it. Does it meet?",
  },
  quadrilaterals: {
    hook: "Is a square a rectangle? Half of your class says no. Let's look at the rules.",
    told: [
      "A shape with four straight sides is a quadrilateral. A rectangle has four right angles. Nothing else is asked for.",
      "A square has four right angles. So it is a rectangle, a special one with equal sides.",
      "A parallelogram has two pairs of parallel sides. A rhombus has four equal sides. A trapezium has one pair of parallel sides.",
    ],
    shows: ["", "🟦 a square is a rectangle, too"],
    ask: ["Is every rectangle a square?", "No.", "Its sides need not be equal."],
    mistake: [
      "A shape can have only one name.",
      "You are a child, a pupil and a human. A square is a rectangle and a rhombus too.",
    ],
    recap: "Read the rule, and check it. Extras do no harm.",
  },
  "types-of-angle": {
    hook: "Open a book a little. Open it wide. Lay it flat. Its pages have not grown. What has?",
    told: [
      "The angle: how far you have turned. A quarter turn is a right angle, 90°. You find it at the corner of a page.",
      "Less than that is acute. More, but less than a straight line, is obtuse.",
    ],
    shows: [
      { kind: "angle", params: { degrees: 90 } },
      { kind: "angle", params: { degrees: 130 } },
    ],
    picture: {
      kind: "angle",
      params: { degrees: 90 },
      says: "This is a right angle. Close it a little, and it is acute. Open it a little, and it is obtuse.",
    },
    ask: ["What kind of angle is 120°?", "Obtuse.", "It lies between 90° and 180°."],
    mistake: [
      "Longer lines make a larger angle.",
      "Only the opening counts. A giant's right angle is 90° too.",
    ],
    recap: "Acute, right, obtuse: from narrow to wide.",
  },
  "angles-in-triangles": {
    hook: "Draw a triangle, any triangle. Tear off its three corners and put them side by side. What do you see?",
    told: [
      "They make a straight line! That is true of every triangle, fat or thin. A straight line is 180°, so the angles add up to 180°.",
      "If you know two of them, you get the third: add the two and take them away from 180°.",
    ],
    shows: [{ kind: "angle", params: { degrees: 180 } }],
    picture: {
      kind: "angle",
      params: { degrees: 50, others: [60], on: "line", unknownLabel: "70°" },
      says: "Three torn corners, side by side: 50°, 60° and 70°. Together they make a straight line.",
    },
    ask: ["Two angles of a triangle are 50° and 60°. What is the third?", "70°", "180 − 110 = 70."],
    mistake: [
      "Larger triangles have larger angles.",
      "Zoom in on one: it grows, and its corners stay the same.",
    ],
    recap: "Three corners, one straight line: 180°.",
  },
  "plotting-points": {
    hook: "A fly on the ceiling kept a man in bed awake. How could he tell somebody exactly where it sat? So they say he invented coordinates.",
    told: [
      "Two numbers are enough. The first says how far along, and the second how far up. (3, 2): 3 along, 2 up.",
      "You start at (0, 0), the origin, where the two axes meet.",
    ],
    shows: [
      { kind: "graph", params: { kind: "points", xs: [0, 3], ys: [0, 2], markX: 3, markY: 2 } },
    ],
    picture: {
      kind: "graph",
      params: {
        kind: "points",
        xs: [0, 3],
        ys: [0, 2],
        markX: 3,
        markY: 2,
        xLabel: "along",
        yLabel: "up",
      },
      says: "Start at (0, 0). Go 3 along and 2 up. Here is (3, 2)!",
    },
    ask: [
      "Which point lies right above (4, 1)?",
      "(4, 2), for example.",
      "As far along, but higher up.",
    ],
    mistake: ["(3, 2) and (2, 3) are the same point.", "Along comes first. The order matters."],
    recap: "Along the corridor, then up the stairs.",
  },
  "rectangle-perimeter": {
    hook: "An ant walks once round the edge of your table. How far does it go?",
    told: [
      "The way round the edge is the perimeter. Walk along: long side, short side, long side, short side. Add them all.",
      "Opposite sides are equal. So you can add one long and one short side, and double it.",
    ],
    shows: [
      "🐜 long + short + long + short",
      { kind: "area-rect", params: { base: 5, height: 2, unit: "m" } },
    ],
    ask: [
      "A garden is 8 m long and 3 m wide. How much fence goes round it?",
      "22 m",
      "8 + 3 = 11, and twice that is 22.",
    ],
    mistake: ["8 + 3 = 11, done.", "The ant has only gone half-way round."],
    recap: "Once round the edge: add all four sides.",
  },
  "rectangle-area": {
    hook: "You want to tile a floor. Do you need to know how long its edge is? No! You need to know how many tiles.",
    told: [
      "Area tells how much a shape covers. We count it in squares. A square of 1 cm by 1 cm is a square centimetre, 1 cm².",
      "You need not count them one by one. In 4 rows of 6 there are 4 × 6 = 24. So area = length × width.",
    ],
    shows: [{ kind: "array-grid", params: { rows: 2, cols: 3 } }],
    picture: {
      kind: "array-grid",
      params: { rows: 4, cols: 6 },
      says: "4 rows with 6 tiles in each. 4 × 6 = 24 tiles cover the floor.",
    },
    ask: [
      "How many square metres does a room of 5 m by 3 m have?",
      "15 m²",
      "3 rows with 5 squares each.",
    ],
    mistake: [
      "Two shapes with the same perimeter have the same area.",
      "5 by 1 and 3 by 3 are both 12 round the edge. But they cover 5 and 9 squares.",
    ],
    recap: "Rows times squares in a row.",
  },
  "radius-and-diameter": {
    hook: "Tie a dog to a post in a meadow. He runs until the rope is tight. What does he draw in the grass?",
    told: [
      "A circle! The post is its centre. The rope is the radius: from the centre to the edge it is always equally far.",
      "Right across, through the centre, runs the diameter. It is two ropes long. The way round is the circumference.",
    ],
    shows: ["🐕 on a rope | ⭕ always equally far"],
    ask: ["The diameter is 10 cm. What is the radius?", "5 cm", "Half of the way across."],
    mistake: [
      "Any line across a circle is a diameter.",
      "It has to go through the centre. No other is as long.",
    ],
    recap: "Diameter = 2 × radius.",
  },
  nets: {
    hook: "Take an empty cereal box and cut along its edges until it lies flat. You have just skinned a cuboid.",
    told: [
      "The flat shape is called its net. Fold it up again, and you get the solid.",
      "A cube has 6 faces, so its net has 6 squares. But not every row of 6 squares works. Fold it in your head: no two faces may land on the same side.",
    ],
    shows: ["📦 cut along the edges"],
    picture: {
      kind: "net",
      params: { solid: "cuboid" },
      says: "The cereal box, cut open. There are 6 faces, always two of the same size.",
    },
    ask: [
      "A net has 2 triangles and 3 rectangles. What does it make?",
      "A triangular prism.",
      "Like a tent: two ends and three sides.",
    ],
    mistake: ["A cube has one net.", "There are eleven of them!"],
    recap: "Unfold, count the faces, fold it back in your head.",
  },
};
