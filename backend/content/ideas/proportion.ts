import type { Ideas } from "./types.ts";

export const proportionIdeas: Ideas = {
  "percentages-of-amounts": {
    hook: "“35% off!” You stand in the shop without a calculator. Can you do it in your head?",
    told: [
      "You need only one friend: 10%. Divide by 10, and you have it. 10% of 80 is 8.",
      "Build the rest out of it. 30% is three times as much: 24. 5% is half as much: 4. So 35% of 80 is 28.",
    ],
    shows: [
      { kind: "fraction-bar", params: { parts: 10, shaded: 1 } },
      { kind: "fraction-bar", params: { parts: 10, shaded: 3 } },
    ],
    ask: ["What is 15% of 40?", "6", "10% is 4, and 5% is half of that: 2."],
    mistake: [
      "For 10% I divide by 10, so for 20% I divide by 20.",
      "20% is twice as much as 10%. Dividing by 20 gives half as much.",
    ],
    recap: "Find 10%. Build the rest.",
  },
  "write-as-a-percentage": {
    hook: "18 out of 20 in maths, 21 out of 25 in spelling. Which was better?",
    told: [
      "The tests are not equally long, so ask of both: how many would it be out of 100?",
      "18 out of 20 is 90 out of 100: 90%. 21 out of 25 is 84 out of 100: 84%. Maths was better, although 21 is more than 18.",
      "When the numbers are not so kind, divide and then multiply by 100: 7 ÷ 8 × 100 = 87.5%.",
    ],
    shows: ["📝 18 out of 20 | 📝 21 out of 25", { kind: "percent-grid", params: { pct: 90 } }],
    ask: ["3 of 5 lights are on. What percentage is that?", "60%", "3/5 = 60/100."],
    mistake: ["13 out of 20 is 13%.", "13 out of 100 would be. Out of 20 it is 65%."],
    recap: "Out of how many? Turn that into 100.",
  },
  "percentage-increase-decrease": {
    hook: "A hat costs 60 Glowbits. Today it is 20% off. Do you pay 40?",
    told: [
      "No, 20% is not 20. 20% of 60 is 12, so you pay 48.",
      "There is a shorter way. When 20% goes, 80% stays. So multiply by 0.8: 0.8 × 60 = 48.",
      "When something grows by 20%, you have 120% of it. So multiply by 1.2.",
    ],
    shows: ["👟 60 − 12 = 48", { kind: "percent-grid", params: { pct: 80 } }],
    picture: {
      kind: "percent-grid",
      params: { pct: 80 },
      says: "The old price is all 100 squares. 20 of them are off, so you pay 80.",
    },
    ask: ["A plant of 50 cm grows by 10%. How tall is it now?", "55 cm", "1.1 × 50 = 55."],
    mistake: [
      "10% up and then 10% down: back where we were.",
      "100 → 110 → 99. The second 10% is taken from more.",
    ],
    recap: "How many per cent are there afterwards? Multiply by that.",
  },
  "find-the-percentage-change": {
    hook: "Last week your team scored 2 goals, and today 3. The others went from 10 to 12. Who improved more?",
    told: [
      "They scored 2 more, and you only 1. But compare it with the start: 1 of 2 is 50%, and 2 of 10 is only 20%.",
      "So percentage change = change ÷ start × 100.",
    ],
    shows: ["⚽⚽ 2 last week | ⚽⚽⚽ 3 today"],
    ask: ["A price falls from 40 to 30. By what percentage?", "25%", "10 of 40 is a quarter."],
    mistake: [
      "From 40 to 30 it is 10 ÷ 30, so 33%.",
      "Compare with what it was, not with what it is now.",
    ],
    recap: "What has changed, out of what there was?",
  },
  "reverse-percentages": {
    hook: "“20% off, now only 48!” What did it cost before? Your friend adds 20% to 48 and gets 57.60. Is she right?",
    told: [
      "Test it: 20% off 57.60 leaves 46.08. No! The 20% was taken from the old price, and not from 48.",
      "After 20% off, 80% is left. So 48 is 80% of the old price. Then 1% is 48 ÷ 80 = 0.6, and 100% is 60.",
    ],
    shows: ["", { kind: "fraction-bar", params: { parts: 5, shaded: 4 } }],
    ask: [
      "After a rise of 10% a ticket costs 22. What did it cost before?",
      "20",
      "22 is 110%. 1% is 0.2, and 100% is 20.",
    ],
    mistake: [
      "It rose by 10%, so I take 10% off again: 19.80.",
      "10% of 22 is more than 10% of the old price.",
    ],
    recap: "Which percentage is the new amount? Go from there to 100%.",
  },
  "compound-percentage-change": {
    hook: "You put 100 into a bank that pays 10% a year. After 2 years you have 120. Or don't you?",
    told: [
      "You have 121! In the second year you get 10% of 110, and that is 11. There is interest on the interest.",
      "Each year multiplies by 1.1. After 2 years you have 100 × 1.1², and after 10 years 100 × 1.1¹⁰. That is about 259.",
      "It works downwards, too. A phone that loses 20% a year is worth 0.8 × 0.8 = 0.64 of its price after two years.",
    ],
    shows: ["🏦 100 | 🏦 110 | 🏦 121", "", "📱 100% | 📱 80% | 📱 64%"],
    ask: ["200 grows by 5% a year. How much is it after 2 years?", "220.50", "200 × 1.05²"],
    mistake: [
      "It loses 20% a year, so after 5 years it is worth nothing.",
      "It loses 20% of what is left, and something is always left.",
    ],
    recap: "One multiplier for each year.",
  },
  "scale-a-recipe": {
    hook: "The recipe is for 4 people, and 6 are coming. Do you take 2 more of everything? 2 more eggs, 2 more grams of flour?",
    told: [
      "That would be a thin cake. Ask how much one person needs. 200 g of flour for 4 is 50 g for one.",
      "Take it six times: 300 g. Do this with every line of the recipe, and it tastes as it should.",
    ],
    shows: ["🧑 50 g of flour | 🎂 200 g for 4", "🎂 300 g for 6"],
    ask: [
      "Pancakes for 2 take 3 eggs. How many eggs are needed for 6?",
      "9",
      "Three times as many people, three times as many eggs.",
    ],
    mistake: [
      "4 people more, so 4 eggs more.",
      "Then the new people get less egg, or more. Multiply, don't add.",
    ],
    recap: "First for one. Then for all.",
  },
  "best-buys": {
    hook: "“The big pack is always cheaper.” Is it?",
    told: [
      "Shops know that you think so. Check it: 3 apples for 90, or 5 apples for 160?",
      "In the small pack one apple costs 90 ÷ 3 = 30. In the big one it costs 160 ÷ 5 = 32. The small pack wins!",
    ],
    shows: ["🍎🍎🍎 90 | 🍎🍎🍎🍎🍎 160", "🍎 30 each | 🍏 32 each"],
    ask: [
      "2 litres for 3.00, or 5 litres for 7.00?",
      "5 litres for 7.00",
      "One litre costs 1.50 in the first, and 1.40 in the second.",
    ],
    mistake: [
      "The lower price is the better buy.",
      "You may get less for it. Compare the price of one.",
    ],
    recap: "What does one cost?",
  },
  "maps-and-scales": {
    hook: "On the map your walk is only 4 cm long. Will you be home in a second?",
    told: [
      "At the edge of the map stands 1:25,000. So 1 cm on the paper is 25,000 cm outside. That is 250 metres.",
      "Your walk is 4 × 250 m = 1,000 m, a whole kilometre.",
      "The other way round you divide. A path of 500 m is 2 cm long on this map.",
    ],
    shows: ["🗺️ 1 cm | 🚶 250 m", "🗺️ 4 cm | 🚶 1 km"],
    picture: {
      kind: "cycle",
      params: {
        linear: true,
        stages: ["1 cm on the map", "25,000 cm outside", "250 m"],
        arrowLabels: ["× 25,000", "÷ 100", ""],
      },
      says: "From the paper into the world, and then into metres.",
    },
    ask: [
      "The scale is 1:100. A room is 6 cm long on the plan. How long is it really?",
      "6 m",
      "6 × 100 cm = 600 cm.",
    ],
    mistake: [
      "1:50,000 shows things larger than 1:25,000.",
      "It makes them 50,000 times smaller. More land fits on it, and each house is tinier.",
    ],
    recap: "Out into the world: multiply. Onto the paper: divide.",
  },
  "share-in-a-ratio": {
    hook: "You washed 3 cars, and your brother washed 2. Together you earned 30. Is half each fair?",
    told: [
      "Fair is 3 parts for you and 2 for him: the ratio 3:2. That makes 5 equal parts.",
      "30 ÷ 5 = 6 for each part. You get 3 × 6 = 18, and he gets 2 × 6 = 12. Together it is 30, so nothing got lost.",
    ],
    shows: ["👧👧👧 3 parts | 👦👦 2 parts", "👧 18 | 👦 12"],
    picture: {
      kind: "part-whole",
      params: { whole: 30, parts: [18, 12], labels: ["you: 3 parts", "he: 2 parts"] },
      says: "Each part is 6. You get 3 of them, and your brother gets 2.",
    },
    ask: ["Share 20 in the ratio 1:3.", "5 and 15", "4 parts of 5 each."],
    mistake: [
      "3:2, so I divide by 3 for you and by 2 for him.",
      "Then he gets 15 and you only 10! Count all the parts first.",
    ],
    recap: "Count the parts. Find one. Hand them out.",
  },
  "ratios-and-fractions": {
    hook: "Red and blue marbles, in the ratio 1:2. So half of them are red?",
    told: [
      "For each red one there are two blue ones. That makes three marbles, and one of them is red: 1/3.",
      "A ratio compares one part with another part. A fraction compares a part with everything.",
    ],
    shows: ["🔴 1 red | 🔵🔵 2 blue"],
    picture: {
      kind: "fraction-bar",
      params: { parts: 3, shaded: 1 },
      says: "One red marble and two blue ones. One of three is red: a third.",
    },
    ask: [
      "Cats and dogs in a home are 2:3. What fraction are dogs?",
      "3/5",
      "3 of every 5 animals are dogs.",
    ],
    mistake: ["1:4 is the same as 1/4.", "1 and 4 make 5. So it is 1/5 of all."],
    recap: "Add the parts: that is the bottom number.",
  },
  "direct-proportion": {
    hook: "Lightning! You count 3 seconds until the thunder. The storm is about 1 km away. What if you count 6?",
    told: [
      "Then it is 2 km away. Twice the time, twice the distance. Two such things are directly proportional.",
      "Distance ÷ time is always the same number, about 1/3 of a kilometre for each second. Call this number k, and you have y = kx.",
      "Drawn, it is a straight line that begins at zero. No time, no distance.",
    ],
    shows: ["⚡ you see it | 👂 6 seconds later: 2 km away"],
    picture: {
      kind: "graph",
      params: { kind: "line", xs: [0, 3, 6, 9], ys: [0, 1, 2, 3], xLabel: "seconds", yLabel: "km" },
      says: "Twice the time, twice the distance. The line is straight and begins at zero.",
    },
    ask: [
      "y is directly proportional to x. When x = 2, y = 10. What is y when x = 5?",
      "25",
      "k = 10 ÷ 2 = 5, and 5 × 5 = 25.",
    ],
    mistake: [
      "Every straight line shows direct proportion.",
      "Only if it begins at zero. A taxi that costs 3 before it moves is not proportional.",
    ],
    recap: "Twice the one, twice the other.",
  },
  "inverse-proportion": {
    hook: "You paint a fence alone and need 6 hours. Two friends come to help. How long does it take now?",
    told: [
      "Three people need a third of the time: 2 hours. More hands, less time.",
      "Multiply each pair: 1 × 6, 2 × 3, 3 × 2. It is always 6, the whole work. In inverse proportion the product stays the same.",
    ],
    shows: ["👷 6 hours | 👷👷 3 hours | 👷👷👷 2 hours"],
    picture: {
      kind: "graph",
      params: { xs: [1, 2, 3, 4, 6], ys: [6, 3, 2, 1.5, 1], xLabel: "people", yLabel: "hours" },
      says: "People × hours is 6 at every point. The curve falls fast at first, and then more slowly.",
    },
    ask: [
      "4 pumps empty a pool in 9 hours. How long do 6 pumps need?",
      "6 hours",
      "4 × 9 = 36, and 36 ÷ 6 = 6.",
    ],
    mistake: [
      "One goes up and the other down, so it is inverse proportion.",
      "A candle gets shorter as time goes by, and it is not. Check the product.",
    ],
    recap: "Twice the one, half of the other.",
  },
};
