/*
 * Holds the teaching text for a set of geometry chapters as one constant object; there are no
 * functions here, and nothing is computed when the module loads. Each chapter moves from a short
 * introduction through explained sections to worked examples, then a recap and typical mistakes
 * with a way to notice them. The Chapter type is imported for checking only and is gone at
 * runtime, so the compiler guards the shape of an entry but not its mathematics. Sums, rounding
 * and units are plain strings, and a changed number has to be carried by hand through the problem,
 * working and answer.
 */
import type { Chapter } from "../types.ts";

/**
 * Each key identifies a chapter, so renaming one breaks any lookup that uses the old string. The
 * Record<string, Chapter> annotation widens the keys to string: a misspelt key still compiles and
 * yields undefined at runtime. Keys with hyphens need quotes. Answers are text with units and
 * rounding included: for the quarter circle, 62.83 ÷ 4 is about 15.71, plus two radii of 10 gives
 * 35.71, stored as "35.7 cm". Signs such as −, × and ² are Unicode characters, so searching for an
 * ASCII hyphen won't find the minus in "180 − 115 = 65".
 */
export const GEOMETRY: Record<string, Chapter> = {
  "symmetry-and-quadrilaterals": {
    title: "Fold it, name it",
    overview: [
      "Fold a paper butterfly down the middle, and its wings match. Fold a kite, and it works as well, but only one way.",
      "Folding tells you a lot about a shape. It also helps to sort the large family of shapes with four sides.",
    ],
    sections: [
      {
        heading: "Lines of symmetry",
        body: [
          "A line of symmetry cuts a shape into two halves that match when you fold along it. A square has four such lines, a rectangle only two, and a circle has more than you can count.",
          "Watch out for the diagonal of a rectangle. Fold there, and the corners stick out.",
        ],
      },
      {
        heading: "The family of four sides",
        body: [
          "A shape with four straight sides is a quadrilateral. To find its name, ask three questions. Which sides are equal? Which are parallel, that is, always the same distance apart? Are there right angles?",
          "A parallelogram has two pairs of parallel sides. If it has right angles, it is a rectangle. If all its sides are equal, it is a rhombus. A square is both. A trapezium has only one pair of parallel sides, and a kite has two pairs of equal sides that meet at a corner.",
        ],
      },
      {
        heading: "Shapes with several names",
        body: [
          "A square keeps all the rules of a rectangle: four right angles, opposite sides equal. So a square is a special rectangle, as a poodle is a special dog. The other way round it does not work: not every dog is a poodle.",
        ],
      },
    ],
    examples: [
      {
        problem: "I have four equal sides but no right angle. What am I?",
        working: [
          "Four equal sides: a rhombus or a square.",
          "No right angle, so it is no square.",
        ],
        answer: "a rhombus",
      },
      {
        problem: "How many lines of symmetry does a rectangle have that is no square?",
        working: [
          "Fold it from left to right: it matches.",
          "Fold it from top to bottom: it matches.",
          "Fold it along a diagonal: the corners stick out.",
        ],
        answer: "2",
      },
    ],
    keyIdeas: [
      "Fold along a line of symmetry, and both halves match.",
      "Equal sides, parallel sides, right angles: these three name every quadrilateral.",
      "A square is also a rectangle and a rhombus.",
    ],
    misconceptions: [
      {
        error: "A rectangle has lines of symmetry along its diagonals",
        whyTempting: "The diagonal cuts it into two equal triangles.",
        howToCatch:
          "Fold a sheet of paper corner to corner. Equal is not enough: the halves have to land on each other.",
      },
      {
        error: "A tilted square is a diamond and no square",
        whyTempting: "On playing cards it is called that.",
        howToCatch: "Turn the page. The sides and angles have not changed.",
      },
    ],
  },

  angles: {
    title: "How far does it turn?",
    overview: [
      "Open a door a little, then wide. The angle between door and wall grows, although the door stays as long as it is. An angle measures a turn.",
      "A whole turn has 360 degrees. From that one number all rules of this chapter follow.",
    ],
    sections: [
      {
        heading: "Names for angles",
        body: [
          "A quarter turn is 90°, a right angle, like the corner of this page. Anything smaller is acute. Between 90° and 180° it is obtuse, and above 180° it is called reflex.",
        ],
      },
      {
        heading: "On a line and round a point",
        body: [
          "Half a turn is 180°, and it looks like a straight line. So angles that sit together on a straight line make 180°. If one is 130°, the other is 50°.",
          "All the angles round a point make a whole turn: 360°. Where two lines cross, the angles opposite each other are equal.",
        ],
      },
      {
        heading: "Going further: in a triangle",
        body: [
          "Cut out a paper triangle, tear off the three corners, and put them side by side. They make a straight line. So the angles in a triangle always add up to 180°, whatever it looks like.",
          "If two sides are equal, the two angles at the ends of the third side are equal, too.",
        ],
      },
    ],
    examples: [
      {
        problem: "Three angles meet on a straight line: 45°, 70° and a. Find a.",
        working: ["Together they make 180°.", "45 + 70 = 115", "180 − 115 = 65"],
        answer: "65°",
      },
      {
        problem:
          "A triangle has two equal sides. The angle between them is 40°. How large are the other two?",
        working: ["180 − 40 = 140 is left for both.", "They are equal: 140 ÷ 2 = 70"],
        answer: "70° each",
      },
    ],
    keyIdeas: [
      "An angle is a turn. The length of its arms does not matter.",
      "On a straight line: 180°. Round a point: 360°. In a triangle: 180°.",
      "Decide first whether an angle is acute or obtuse, and you will notice a wrong reading.",
    ],
    misconceptions: [
      {
        error: "The angle with the longer arms is larger",
        whyTempting: "It takes up more of the page.",
        howToCatch: "Make the arms longer with a ruler. Have they turned?",
      },
      {
        error: "Reading 130° where the angle is 50°",
        whyTempting: "A protractor has two rows of numbers.",
        howToCatch: "Smaller than a corner of this page? Then it has to be below 90°.",
      },
    ],
  },

  coordinates: {
    title: "Two numbers find every place",
    overview: [
      "Row 7, seat 12. B4 on a sea map. With two pieces of information you can find any place on a flat surface.",
      "In maths these are the coordinates, and they are always given in the same order.",
    ],
    sections: [
      {
        heading: "Along the corridor, then up the stairs",
        body: [
          "To find (5, 3), start at the corner where both numbers are 0. Go 5 to the right, then 3 up. The first number always goes sideways, the second up or down.",
        ],
      },
      {
        heading: "Sliding a shape",
        body: [
          "When a shape slides, every corner makes the same move. Slide a triangle 4 to the right and 2 down: add 4 to each first number and take 2 from each second number. (1, 6) becomes (5, 4).",
          "The shape does not grow, turn or flip. It is only somewhere else.",
        ],
      },
      {
        heading: "Going further: on the other side of zero",
        body: [
          "The axes go on to the left and downwards, into the negative numbers. (−3, 2) is 3 to the left and 2 up.",
          "A mirror on the vertical axis swaps left and right. So (−3, 2) becomes (3, 2), and each point is as far from the mirror as before.",
        ],
      },
    ],
    examples: [
      {
        problem: "A square has corners at (2, 1), (5, 1) and (5, 4). Where is the fourth?",
        working: [
          "It is above (2, 1), so the first number is 2.",
          "It is as high as (5, 4), so the second is 4.",
        ],
        answer: "(2, 4)",
      },
      {
        problem: "The point (6, 2) slides 3 to the left and 5 up. Where does it end?",
        working: ["6 − 3 = 3", "2 + 5 = 7"],
        answer: "(3, 7)",
      },
    ],
    keyIdeas: [
      "First across, then up or down.",
      "In a slide, every point makes the same move.",
      "In a mirror, every point is as far behind as it was in front.",
    ],
    misconceptions: [
      {
        error: "Going up first: (5, 3) ends at 3 across and 5 up",
        whyTempting: "Both ways use both numbers.",
        howToCatch:
          "Along the corridor, then up the stairs. You have to get to the stairs before you can climb them.",
      },
      {
        error: "Counting the squares between two shapes to describe a slide",
        whyTempting: "The gap is what you see first.",
        howToCatch: "Choose one corner and follow it to the same corner of the new shape.",
      },
    ],
  },

  circles: {
    title: "The number in every circle",
    overview: [
      "Measure round a bicycle wheel, and then across it. Divide, and you get a little more than 3. Do the same with a coin or with a planet: always the same number. It is called π, and it is about 3.14.",
      "With π you can work out everything about circles, and about the slices cut from them.",
    ],
    sections: [
      {
        heading: "Radius and diameter",
        body: [
          "The radius goes from the centre to the edge. The diameter goes all the way across, through the centre, so it is twice the radius. Read each question carefully: which of the two is given?",
        ],
      },
      {
        heading: "Round the edge, and inside",
        body: [
          "The circumference is π × diameter. It is a length, so it is measured in cm or m.",
          "The area is π × radius². It is a surface, so it is measured in cm² or m². Square the radius first, then multiply by π.",
        ],
      },
      {
        heading: "Slices: arcs and sectors",
        body: [
          "A slice of pizza with an angle of 60° is 60/360 of the whole, a sixth. So its crust is a sixth of the circumference, and its area a sixth of the area.",
          "That is all there is to it: find the fraction of the circle, then take that fraction of the whole. For the perimeter of a slice add the two straight edges.",
        ],
      },
    ],
    examples: [
      {
        problem: "A round table is 1.2 m across. How long is its edge, to one decimal place?",
        working: ["Across is the diameter.", "π × 1.2 ≈ 3.77"],
        answer: "3.8 m",
      },
      {
        problem: "A sector has a radius of 9 cm and an angle of 80°. Find its area in terms of π.",
        working: [
          "The fraction of the circle is 80/360 = 2/9.",
          "The whole circle has π × 9², or 81π.",
          "2/9 × 81 = 18",
        ],
        answer: "18π cm²",
      },
      {
        problem:
          "Find the perimeter of a quarter circle with a radius of 10 cm, to one decimal place.",
        working: [
          "The whole circumference is π × 20, about 62.83.",
          "A quarter of it is about 15.71.",
          "Add two straight edges: 15.71 + 20 = 35.71",
        ],
        answer: "35.7 cm",
      },
    ],
    keyIdeas: [
      "Circumference = π × diameter. Area = π × radius².",
      "A slice is a fraction of the circle: its angle over 360.",
      "Leave π in the answer when it has to be exact.",
    ],
    misconceptions: [
      {
        error: "Using the diameter in the formula for the area",
        whyTempting: "It is the number in the drawing.",
        howToCatch:
          "The area must fit into the square round the circle. If it comes out larger, halve the length first.",
      },
      {
        error: "Working out π × radius and squaring at the end",
        whyTempting: "You type from left to right.",
        howToCatch: "Only the radius is squared. Do it first.",
      },
      {
        error: "Forgetting the straight edges of a slice",
        whyTempting: "The curved part was the hard one.",
        howToCatch: "Let a finger walk round the shape until it is back at the start.",
      },
    ],
  },

  "right-angled-triangles": {
    title: "One right angle is enough",
    overview: [
      "How high does a ladder reach? How steep is a ramp? How far away is a ship? Draw a triangle with a right angle, and two known things give you all the others.",
      "You need two tools: Pythagoras when it is only about sides, and trigonometry as soon as an angle comes in.",
    ],
    sections: [
      {
        heading: "Pythagoras",
        body: [
          "The longest side lies opposite the right angle and is called the hypotenuse. Its square is as large as the other two squares together: a² + b² = c².",
          "Looking for the hypotenuse? Add the squares. Looking for a shorter side? Take away. In both cases take the root at the end.",
        ],
      },
      {
        heading: "Sine, cosine and tangent",
        body: [
          "Stand at the angle that you know or want. The side opposite you is the opposite. The side you are standing on, besides the hypotenuse, is the adjacent.",
          "sin = opposite ÷ hypotenuse, cos = adjacent ÷ hypotenuse, tan = opposite ÷ adjacent. Mark the two sides that take part, and only one of the three fits.",
        ],
      },
      {
        heading: "Finding a side",
        body: [
          "A kite flies on a taut string of 50 m, at 35° to the ground. How high is it? The height is opposite the angle, and the string is the hypotenuse: so it is the sine. sin 35° = height ÷ 50, and the height is 50 × sin 35°, about 28.7 m.",
        ],
      },
      {
        heading: "Finding an angle",
        body: [
          "Now go the other way. A ramp rises 1 m over a distance of 8 m along the ground. tan = 1 ÷ 8, which is 0.125. Which angle has this tangent? The key tan⁻¹ tells you: about 7.1°.",
          "The small −1 does not mean “one over”. It means “back to the angle”.",
        ],
      },
    ],
    examples: [
      {
        problem: "A ladder of 6.5 m stands 2.5 m from the wall. How high does it reach?",
        working: [
          "The ladder is the hypotenuse, so take away.",
          "6.5² is 42.25 and 2.5² is 6.25.",
          "42.25 − 6.25 = 36",
          "The root of 36 is 6.",
        ],
        answer: "6 m",
      },
      {
        problem:
          "In a right-angled triangle the hypotenuse is 12 cm, and the side next to angle x is 9 cm. Find x to one decimal place.",
        working: [
          "Adjacent and hypotenuse: it is the cosine.",
          "9 ÷ 12 = 0.75",
          "cos⁻¹ of 0.75 is about 41.4.",
        ],
        answer: "41.4°",
      },
    ],
    keyIdeas: [
      "The hypotenuse lies opposite the right angle. It is always the longest side.",
      "Only sides: Pythagoras. An angle, too: trigonometry.",
      "Name the sides as seen from your angle, then choose sin, cos or tan.",
      "For an angle use sin⁻¹, cos⁻¹ or tan⁻¹.",
    ],
    misconceptions: [
      {
        error: "Adding the squares whatever is wanted",
        whyTempting: "The rule has a plus in it.",
        howToCatch: "A shorter side has to come out shorter than the hypotenuse.",
      },
      {
        error: "Calling the same side “opposite” for both angles",
        whyTempting: "The names look like labels that stick to a side.",
        howToCatch: "Put your finger on the angle, and name the sides from there.",
      },
      {
        error: "A strange result such as −0.43 for sin 35°",
        whyTempting: "The calculator is always right, is it not?",
        howToCatch:
          "It counts in radians. Look for a small D or DEG, and check that sin 30° gives 0.5.",
      },
    ],
  },

  "circle-theorems-and-vectors": {
    title: "Angles in circles, arrows and any triangle",
    overview: [
      "Three tools for harder problems. Circle theorems find angles without measuring. Vectors describe journeys. And the sine and cosine rules do for any triangle what trigonometry did for the one with a right angle.",
    ],
    sections: [
      {
        heading: "The circle theorems",
        body: [
          "Most of them follow from one fact: the angle at the centre is twice the angle at the edge, when both stand on the same arc.",
          "So the angle in a semicircle is 90°, as the angle at the centre is a straight line. Angles at the edge on the same arc are equal. And in a quadrilateral with all four corners on the circle, opposite angles add up to 180°.",
          "Tangents add two more. A tangent meets the radius at 90°, and the two tangents from a point outside are equally long.",
        ],
      },
      {
        heading: "Vectors",
        body: [
          "A vector is a move: so far across, so far up. Write it as a column, with the move across on top. To make two moves one after the other, add them row by row.",
          "A vector times 3 is three times as long and has the same direction. With a minus it points backwards. If one vector is a multiple of another, they are parallel. That is how most proofs with vectors end.",
        ],
      },
      {
        heading: "Any triangle: the sine rule and the cosine rule",
        body: [
          "Call the angles A, B, C, and the sides opposite them a, b, c. Do you know a side and the angle opposite it? Then use the sine rule: a ÷ sin A = b ÷ sin B.",
          "Do you know two sides and the angle between them, or all three sides? Then use the cosine rule: a² = b² + c² − 2bc cos A. With A = 90° the last part is zero, and what remains is Pythagoras.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "A, B and C lie on a circle with centre O. Angle AOB is 124°, and C is on the larger arc. Find angle ACB.",
        working: [
          "Both stand on the arc AB.",
          "The angle at the edge is half of the angle at the centre.",
          "124 ÷ 2 = 62",
        ],
        answer: "62°",
      },
      {
        problem:
          "From P to Q it is 3 across and 5 up, from Q to R it is 4 across and 2 down. What is the move from P to R?",
        working: ["Across: 3 + 4 = 7", "Up: 5 − 2 = 3"],
        answer: "7 across and 3 up",
      },
      {
        problem:
          "Two sides of a triangle are 7 cm and 8 cm, with an angle of 60° between them. How long is the third side?",
        working: [
          "Two sides and the angle between them: the cosine rule.",
          "cos 60° is 0.5.",
          "49 + 64 − 2 × 7 × 8 × 0.5 = 57",
          "The root of 57 is about 7.55.",
        ],
        answer: "7.55 cm",
      },
    ],
    keyIdeas: [
      "At the centre it is twice the angle at the edge.",
      "In an exam, name the theorem you use: it earns marks.",
      "Vectors are parallel when one is a multiple of the other.",
      "A side with its opposite angle: sine rule. Otherwise: cosine rule.",
    ],
    misconceptions: [
      {
        error: "Using the rule for opposite angles when one corner is the centre",
        whyTempting: "The shape has four sides and sits in a circle.",
        howToCatch: "All four corners have to lie on the circle. Put a dot on each.",
      },
      {
        error:
          "In the cosine rule, working out b² + c² − 2bc first and multiplying all of it by cos A",
        whyTempting: "You go from left to right.",
        howToCatch: "Multiplying comes before taking away. Only 2bc is multiplied by cos A.",
      },
    ],
  },

  "constructions-and-loci": {
    title: "Exact drawings with ruler and compasses",
    overview: [
      "Where can a goat graze when it is tied to a post? Where should a mast stand so that three villages are equally far away? The answer is not a number but a set of points, called a locus.",
      "To draw it exactly you need a ruler, a pair of compasses and a sharp pencil. You leave the arcs in the drawing: they show how you did it.",
    ],
    sections: [
      {
        heading: "Equally far from two points",
        body: [
          "Open the compasses to more than half the distance between A and B. Draw an arc round A, above and below the line, and then the same round B. Join the two points where the arcs cross.",
          "This line is the perpendicular bisector. It halves AB at a right angle, and every point on it is equally far from A and B.",
        ],
      },
      {
        heading: "Equally far from two lines",
        body: [
          "To halve an angle, put the point of the compasses into its corner and draw an arc across both arms. From each of the two crossings draw another arc, without changing the compasses. Join the corner to the point where these arcs meet.",
          "Every point on this line is equally far from both arms.",
        ],
      },
      {
        heading: "At a fixed distance",
        body: [
          "All points that are 3 cm from a point make a circle. All points that are 3 cm from a line make two parallel lines. Round a wall with two ends, the lines are joined by half circles.",
          "When several rules hold at once, draw each locus and shade the part where they overlap.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "A goat is tied to the corner of a shed on a rope of 4 m. The shed is 6 m long and 5 m wide. What shape can the goat reach?",
        working: [
          "Without the shed it would be a full circle.",
          "The corner of the shed takes a quarter of it away.",
          "Both walls are longer than the rope, so it never gets round another corner.",
        ],
        answer: "three quarters of a circle with a radius of 4 m",
      },
      {
        problem: "Where is the point that is equally far from three villages A, B and C?",
        working: [
          "Draw the perpendicular bisector of AB.",
          "Draw the perpendicular bisector of BC.",
          "Where they cross, the distance to all three is equal.",
        ],
        answer: "where the two bisectors cross",
      },
    ],
    keyIdeas: [
      "A locus is the set of all points that keep a rule.",
      "Equally far from two points: perpendicular bisector. Equally far from two lines: angle bisector.",
      "Leave all arcs in your drawing.",
    ],
    misconceptions: [
      {
        error: "Changing the compasses between two arcs that belong together",
        whyTempting: "They slip easily.",
        howToCatch: "Measure from both points to the crossing. Both lengths have to be equal.",
      },
      {
        error: "Drawing square corners round the end of a wall",
        whyTempting: "The lines beside it are straight.",
        howToCatch:
          "From the end of the wall to such a corner it is further than the fixed distance.",
      },
    ],
  },
};
