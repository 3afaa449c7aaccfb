import type { Ideas } from "./types.ts";

export const anglesAndCirclesIdeas: Ideas = {
  "angles-on-a-line": {
    hook: "Skaters jump a 180 or even a 360. What do these numbers say?",
    told: [
      "360° is once all the way round. 180° is half of that: you land looking backwards.",
      "A straight line is half a turn. So the angles on it add up to 180°. All round a point they add up to 360°.",
    ],
    shows: ["🛹 360° is all the way round"],
    picture: {
      kind: "angle",
      params: { degrees: 130, on: "line", unknownLabel: "50°" },
      says: "The two angles share a straight line. 130° and 50° make 180°.",
    },
    ask: [
      "Two angles lie on a straight line. One is 130°. How big is the other?",
      "50°",
      "180 − 130 = 50.",
    ],
    mistake: [
      "It looks like a right angle, so it is 90°.",
      "Drawings can lie. Only a little square in the corner says 90°.",
    ],
    recap: "On a line: 180°. Round a point: 360°.",
  },
  "parallel-line-angles": {
    hook: "A straight path crosses the two rails of a railway. Where do you find equal angles?",
    told: [
      "The rails run in the same direction, so the path meets both at the same angle. These are corresponding angles. Look for an F.",
      "In a Z the two inner corners are equal: alternate angles.",
      "In a C the two inner corners add up to 180°: co-interior angles.",
    ],
    shows: ["🛤️ the path meets both rails alike"],
    ask: [
      "In a Z between parallel lines one angle is 65°. How big is the other?",
      "65°",
      "Alternate angles are equal.",
    ],
    mistake: [
      "In every Z the angles are equal.",
      "Only if the lines are parallel. Look for the little arrows on them.",
    ],
    recap: "F and Z: equal. C: together 180°.",
  },
  "polygon-angles": {
    hook: "Walk round a building with five corners until you look ahead as at the start. How far have you turned?",
    told: [
      "Once round: 360°, however many corners there are. What you turn at each corner is called the exterior angle.",
      "So at each corner of a regular pentagon you turn 360° ÷ 5 = 72°. Inside is what is left of a straight line: 180° − 72° = 108°.",
      "There is another way. Lines from one corner cut a pentagon into 3 triangles. 3 × 180° = 540° is what all its angles make.",
    ],
    shows: ["🚶 once round: 360°", { kind: "angle", params: { degrees: 108 } }],
    picture: {
      kind: "angle",
      params: { degrees: 108, on: "line", unknownLabel: "72°" },
      says: "A corner of the pentagon has 108° inside. The rest of the straight line is what you turn: 72°.",
    },
    ask: ["How big is each exterior angle of a regular hexagon?", "60°", "360 ÷ 6 = 60."],
    mistake: [
      "More corners, more turning: the exterior angles of an octagon make 480°.",
      "You still walk round once. There are more turns, and each is smaller.",
    ],
    recap: "Outside: 360° in all. Inside: 180° for each triangle.",
  },
  "circle-theorems": {
    hook: "You sit at the edge of a round arena and look at a stage across the edge on the other side. You move three seats along. Does the stage look wider now?",
    told: [
      "No! From every seat on your side of the edge you see it under the same angle.",
      "Now go to the centre of the arena. Here the angle is exactly twice as large.",
      "If the stage reaches across the whole middle, the angle at the centre is 180°. So at the edge it is always 90°.",
      "And if four points lie on a circle, opposite angles of their quadrilateral add up to 180°.",
    ],
    shows: ["🎭 the same from every seat"],
    ask: [
      "The angle at the centre is 100°. How big is the angle at the edge, on the same arc?",
      "50°",
      "The centre sees twice as much.",
    ],
    mistake: [
      "Every point inside the circle sees half of the angle at the centre.",
      "Only points on the circle itself do. Check that yours lies on the edge.",
    ],
    recap: "Centre: twice the edge. Same arc: same angle.",
  },
  circumference: {
    hook: "Wind a string once round a tin. Then lay it across the top. How often does it fit?",
    told: [
      "3 times, and a little bit. Try a plate, a coin or a wheel. It is always the same number, about 3.14. We call it π.",
      "So circumference = π × diameter. A wheel 60 cm across rolls about 188 cm in one turn.",
      "More than 2,000 years ago Archimedes caught π with two polygons of 96 sides, one just inside the circle and one just outside.",
    ],
    shows: ["🍽️ 3 times and a bit | 🎡 3 times and a bit"],
    ask: ["A plate is 10 cm across. How far is it round the edge?", "About 31.4 cm", "π × 10"],
    mistake: [
      "The radius is 5, so the circumference is 5π.",
      "That is only half-way round. The diameter is 10: 10π.",
    ],
    recap: "Across × π = all the way round.",
  },
  "circle-area": {
    hook: "One pizza is 30 cm across, and another is 15 cm. How many small ones are as much as the big one?",
    told: [
      "Four! Twice as wide is also twice as high, so there is four times as much pizza.",
      "Cut a pizza into many thin slices and lay them side by side, tip up and tip down. They nearly make a rectangle. It is as high as the radius, and half the circumference long.",
      "So area = π × radius × radius, or πr².",
    ],
    shows: ["🍕 1 | 🍕🍕🍕🍕 twice as wide: 4"],
    ask: ["The radius is 3 cm. What is the area?", "9π, about 28.3 cm²", "3 × 3 = 9, then × π."],
    mistake: [
      "For πr² I multiply π by r, and then square it.",
      "Only the r is squared. First 3² = 9, then × π.",
    ],
    recap: "Radius times radius, times π.",
  },
  sectors: {
    hook: "A slice of pizza has an angle of 45° at its tip. How many such slices are in the pizza?",
    told: [
      "8, since 8 × 45° is 360°. So a slice is 45/360 of the pizza, an eighth.",
      "It has an eighth of the area, and an eighth of the crust. Such a slice is called a sector, and its crust is an arc.",
    ],
    shows: ["🍕 8 slices of 45°"],
    ask: [
      "A circle has an area of 20 cm². What is the area of a sector of 90°?",
      "5 cm²",
      "90/360 is a quarter.",
    ],
    mistake: [
      "The perimeter of a sector is its arc.",
      "Walk round the slice: you also go along two straight sides. Add two radii.",
    ],
    recap: "Angle out of 360: that much of everything.",
  },
  "similar-shapes": {
    hook: "You enlarge a photo with two fingers. What grows, and what stays as it was?",
    told: [
      "All lengths grow by the same factor, and all angles stay. The two pictures are similar.",
      "Twice as wide is also twice as high, so it takes 4 times as much paper. A statue made twice as large in every direction is 8 times as heavy.",
      "That is why there are no giants. Galileo saw it 400 years ago: a giant's weight would grow faster than the strength of his bones.",
    ],
    shows: [
      "🖼️ all lengths grow alike",
      "🗿 twice as high: 8 times as heavy",
      "🦴 too weak for a giant",
    ],
    ask: [
      "A card of 3 cm by 5 cm is enlarged until it is 9 cm wide. How high is it then?",
      "15 cm",
      "3 times as wide, so 3 times as high.",
    ],
    mistake: [
      "3 became 9, that is 6 more. So 5 becomes 11.",
      "Adding spoils the shape. Multiply both by 3.",
    ],
    recap: "Lengths × k, areas × k², volumes × k³.",
  },
  "trigonometry-sides": {
    hook: "How tall is that tree? You stand 20 m away and look up to its top, at an angle of 45°. That is all you need!",
    told: [
      "At 45° it goes up as far as it goes along. So the tree is 20 m taller than your eyes.",
      "At another angle, up ÷ along is another number. But it is always the same for this angle, in small triangles and in large ones. It is called the tangent: opposite ÷ adjacent.",
      "Sine and cosine are two more such numbers. They compare a side with the longest one, the hypotenuse. Your calculator knows them for every angle.",
    ],
    shows: ["🧍 20 m away | 🌲 20 m taller"],
    ask: [
      "You know the hypotenuse and want the side opposite the angle. Which one helps?",
      "The sine.",
      "sin = opposite ÷ hypotenuse.",
    ],
    mistake: [
      "The opposite side is the upright one.",
      "Stand in your angle and look across: that is the opposite side.",
    ],
    recap: "Name the sides as your angle sees them. Then choose sin, cos or tan.",
  },
  "trigonometry-angles": {
    hook: "A ramp for wheelchairs climbs 1 m over a distance of 12 m. Which angle is that?",
    told: [
      "Now you know the sides and look for the angle. 1 ÷ 12 is about 0.083. Which angle has this tangent?",
      "Ask the calculator backwards. tan⁻¹ of 0.083 is nearly 5°.",
      "So name the two sides, choose the ratio, divide, and go back with sin⁻¹, cos⁻¹ or tan⁻¹.",
    ],
    shows: ["♿ 1 up for 12 along"],
    ask: [
      "The opposite side is 5 cm and the hypotenuse 10 cm. How big is the angle?",
      "30°",
      "5 ÷ 10 = 0.5, and sin⁻¹ of 0.5 is 30°.",
    ],
    mistake: ["tan⁻¹ means 1 ÷ tan.", "Here it asks a question: which angle has this tangent?"],
    recap: "Sides in, angle out: use the ⁻¹ key.",
  },
  "sine-and-cosine-rules": {
    hook: "In the 1800s surveyors measured the whole of India. They could not lay a chain over jungle and mountains. What did they do?",
    told: [
      "They measured one long line on flat ground, and after that mostly angles. One side and the angles give you the other sides. Each of them was a side of the next triangle. So they also found the highest mountain on Earth, Everest.",
      "The sine rule needs a side and the angle opposite it: a/sin A = b/sin B.",
      "If you know two sides and the angle between them, or all three sides, take the cosine rule: a² = b² + c² − 2bc cos A. It is Pythagoras with a correction.",
    ],
    shows: ["🏔️ found with triangles"],
    ask: [
      "You know all three sides and look for an angle. Which rule?",
      "The cosine rule.",
      "You know no angle yet, so there is no pair for the sine rule.",
    ],
    mistake: [
      "Side a lies next to angle A.",
      "Side a lies opposite angle A. Mark the pairs before you begin.",
    ],
    recap: "A side and its opposite angle known: sine rule. If not: cosine rule.",
  },
  vectors: {
    hook: "“The treasure lies 50 steps from the old oak.” Would you find it?",
    told: [
      "You could dig for weeks! You must know the direction, too. A length with a direction is a vector.",
      "3 right and 2 up is (3, 2). Then 1 right and 4 down is (1, −4). In all you have gone (4, −2): add across and up, each on its own.",
      "2a is the same way twice. −a is the way back.",
    ],
    shows: ["🗺️ How far? Which way?"],
    ask: ["(2, 5) + (3, −1) = ?", "(5, 4)", "2 + 3 = 5, and 5 − 1 = 4."],
    mistake: [
      "(3, 4) is 7 long.",
      "7 is the way round the corner. Straight across it is 5: ask Pythagoras.",
    ],
    recap: "A vector is a journey. Put them end to end.",
  },
};
