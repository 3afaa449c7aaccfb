import type { Ideas } from "./types.ts";

export const advancedMathsIdeas: Ideas = {
  "differentiate-powers": {
    hook: "A car passes you. How fast is it at this very moment? In one moment it does not move at all!",
    told: [
      "Take two moments, close together. Distance ÷ time is nearly its speed now. The closer they are, the better it fits.",
      "On a curve we do the same with two points that move together. For x² the gradient comes out as 2x, and for x³ as 3x². Do you see the pattern?",
      "Multiply by the power, then make the power one less. Newton and Leibniz both found this in the 1600s, and their friends quarrelled for years about who had been first.",
    ],
    shows: ["🏃 here | 🏃 and a moment later"],
    ask: ["Differentiate x⁴.", "4x³", "The 4 comes down, and the power is one less."],
    mistake: [
      "The derivative of 5 is 5.",
      "y = 5 is a level line. It does not climb, so its gradient is 0.",
    ],
    recap: "Power to the front, power less one.",
  },
  "stationary-points": {
    hook: "You walk over hills in thick fog. How do you know that you have reached the top?",
    told: [
      "The ground is level. But it is level at the bottom of a valley, too. At both places the gradient is 0: dy/dx = 0.",
      "So feel how the gradient changes. On a hilltop it goes from up to down: it gets smaller, and d²y/dx² is negative. In a valley it is positive.",
    ],
    shows: ["⛰️ level at the top"],
    ask: ["dy/dx = 2x − 6. Where is the stationary point?", "At x = 3.", "There 2x − 6 is 0."],
    mistake: [
      "Where dy/dx is 0, there is always a hill or a valley.",
      "y = x³ is level at 0 and then climbs on.",
    ],
    recap: "Level ground first. Then ask: hill or valley?",
  },
  "chain-and-product-rules": {
    hook: "A cog turns another one 3 times as fast, and that one turns a third cog twice as fast. How fast is the third?",
    told: [
      "6 times as fast: rates are multiplied. That is the chain rule. The outside changes with the inside, and the inside changes with x.",
      "Take (3x + 1)⁵. The outside gives 5(3x + 1)⁴. The inside grows 3 times as fast as x. Together: 15(3x + 1)⁴.",
      "For a product, think of a rectangle whose two sides both grow. It gains a strip along each of them: u′v + uv′.",
    ],
    shows: ["⚙️ once | ⚙️ 3 times | ⚙️ 6 times"],
    ask: ["Differentiate (2x + 1)³.", "6(2x + 1)²", "3(2x + 1)², times 2 for the inside."],
    mistake: ["(uv)′ = u′v′", "Try x × x. It would give 1 × 1 = 1, but x² gives 2x."],
    recap: "Chain: outside × inside. Product: each takes its turn.",
  },
  "integrate-powers": {
    hook: "You know how fast the water ran into a tub at each moment. How much is in it now?",
    told: [
      "Go back from the speed to the amount. This is differentiating backwards, and it is called integrating.",
      "2x comes from x². But it comes from x² + 7, too, since the 7 disappears. So we write x² + c. For the tub, c is the water that was in it before.",
      "Make the power one more, then divide by the new power. x² becomes x³/3.",
    ],
    shows: ["🛁 how much has run in?"],
    ask: ["Integrate 4x³.", "x⁴ + c", "4x⁴ ÷ 4, and a constant."],
    mistake: ["∫ 2x dx = x²", "And the water that was there before? x² + c."],
    recap: "Power plus one, divide by it, and never forget c.",
  },
  "area-under-a-curve": {
    hook: "You can work out the area of a rectangle. How do you get the area under a hill?",
    told: [
      "Cut it into thin strips. Each is nearly a rectangle, and the thinner they are, the better they fit.",
      "Integrating adds up endlessly many of them at once. Put in the right end, put in the left end, and subtract.",
      "Try it with y = 2x from 0 to 3: x² gives 9 − 0 = 9. It is a triangle, 3 wide and 6 high, so 9 is right!",
    ],
    shows: ["⛰️ cut it into thin strips"],
    ask: ["What is the area under y = 2x from 1 to 2?", "3", "2² − 1² = 3"],
    mistake: [
      "The integral is always the area.",
      "Below the x-axis it comes out negative. Work out such parts on their own.",
    ],
    recap: "Right end less left end.",
  },
  logarithms: {
    hook: "You have 1 grain of rice and double it every day. After how many days are there a million?",
    told: [
      "After only 20! “How many times?” is the question that a logarithm answers. 2³ = 8, so log₂ 8 = 3.",
      "Before there were calculators, people had books full of logarithms. To multiply two large numbers, they only had to add two logarithms: log x + log y = log xy.",
    ],
    shows: ["🍚 1 | 🍚🍚 2 | 🍚🍚🍚🍚 4"],
    ask: ["What is log₁₀ 1,000?", "3", "10³ = 1,000"],
    mistake: ["log 2 + log 3 = log 5", "Adding logarithms multiplies the numbers: log 6."],
    recap: "The logarithm is the power.",
  },
  "binomial-expansion": {
    hook: "You have 5 friends and 2 cinema tickets for them. How many different pairs could you invite?",
    told: [
      "10. The number stands in Pascal's triangle, where each number is the sum of the two above it: 1 5 10 10 5 1. It was known in India, Persia and China long before Pascal.",
      "What has that to do with algebra? (a + b)⁵ is five brackets. For a³b², choose the two brackets that give their b. There are 10 ways, so you get 10a³b².",
    ],
    shows: ["🎟️🎟️ for 2 of 5 friends"],
    ask: ["Expand (1 + x)³.", "1 + 3x + 3x² + x³", "The row 1 3 3 1."],
    mistake: ["(a + b)² = a² + b²", "Two brackets can give ab in two ways: a² + 2ab + b²."],
    recap: "Count the ways to choose.",
  },
  "trigonometric-identities": {
    hook: "You ride on a big wheel with a radius of 1. The wheel has turned you by the angle θ. Where are you?",
    told: [
      "cos θ to the side and sin θ up from the centre. With the radius they make a right-angled triangle. So Pythagoras says: sin²θ + cos²θ = 1, wherever you are.",
      "tan θ is how steep your radius stands: sin θ ÷ cos θ.",
      "In each turn you pass the same height twice, going up and coming down. So sin θ = 0.5 has two answers: 30° and 150°.",
    ],
    shows: ["🎡 across: cos θ, up: sin θ"],
    ask: ["sin²θ = 0.36. What is cos²θ?", "0.64", "Together they are 1."],
    mistake: [
      "The calculator says 30°, so that is the answer.",
      "It gives you one. Look at the wheel for the others.",
    ],
    recap: "Everything is on the wheel.",
  },
  radians: {
    hook: "Why has a circle 360 degrees? Somebody chose the number, thousands of years ago. Is there a more natural one?",
    told: [
      "Take the radius and bend it along the edge of the circle. The angle that it covers is 1 radian, about 57°.",
      "Half-way round fit π such pieces. So 180° = π radians.",
      "Now arcs are easy: radius × angle. And the area of a sector is half of radius² × angle.",
    ],
    shows: ["🍕 as much crust as its side"],
    ask: ["How much is 90° in radians?", "π/2", "Half of 180°."],
    mistake: [
      "sin 2 is about 0.03.",
      "That is for 2 degrees. Without the little ° it means radians: 0.91. Check the mode of your calculator.",
    ],
    recap: "Half a turn is π.",
  },
  "binomial-distribution": {
    hook: "A test has 10 questions with 4 answers each. You guess them all. Can you get half of them right?",
    told: [
      "Each guess is right with a probability of 1/4. Take one pattern, such as the first 5 right and the others wrong: 0.25⁵ × 0.75⁵. That is very little.",
      "But there are 252 such patterns, since you can choose the 5 in so many ways. Together it makes about 0.06.",
      "So ask three things: how many ways, how likely are the hits, and how likely are the misses? Multiply them.",
    ],
    shows: ["📝 10 guesses"],
    ask: ["How many of the 10 do you guess right on average?", "2.5", "n × p = 10 × 1/4"],
    mistake: [
      "10 coins: it is nearly certain that 5 show heads.",
      "5 is the likeliest number, and it still comes only about 1 time in 4.",
    ],
    recap: "Ways × hits × misses.",
  },
  "normal-distribution": {
    hook: "Measure a thousand grown women. Most are near the middle, a few are very tall, and a few very short. What does the graph look like?",
    told: [
      "Like a bell. Many things in nature follow it. This is the normal distribution.",
      "How wide is the bell? That is the standard deviation. About 68% lie within one of them from the mean, and about 95% within two.",
      "z = (x − mean) ÷ standard deviation says how many of them you are away. So you can compare a race with a spelling test.",
    ],
    shows: ["🔔 like a bell"],
    ask: [
      "The mean is 100 and the standard deviation 15. What is z for 130?",
      "2",
      "30 more, and 30 ÷ 15 = 2.",
    ],
    mistake: [
      "Further away than two standard deviations is impossible.",
      "It is rare: about 5 of 100.",
    ],
    recap: "Count the distance in standard deviations.",
  },
};
