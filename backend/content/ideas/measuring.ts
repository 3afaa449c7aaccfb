import type { Ideas } from "./types.ts";

export const measuringIdeas: Ideas = {
  "compare-lengths": {
    hook: "🐍 🐍 Two snakes! One is curled up. Which is longer?",
    told: [
      "Pull them straight. Put their tails at the same line. Now look at their heads!",
      "The one that reaches further is longer. The other is shorter.",
    ],
    shows: ["🐍🐍🐍🐍 longer | 🐍🐍🐍 shorter", "✏️✏️✏️ longer | ✏️✏️ shorter"],
    ask: [
      "Our pencils start at the same line. Yours sticks out. Whose is longer?",
      "Yours!",
      "It reaches further.",
    ],
    mistake: ["Mine is higher up, so it is longer.", "Start both at the same line. Then look."],
    recap: "Same start. Who reaches further?",
  },
  "compare-weights": {
    hook: "🎈 🍎 The balloon is bigger. Is it heavier, too?",
    told: [
      "Hold one in each hand. The apple pulls your hand down. It is heavier. The balloon is lighter.",
      "Scales and seesaws show it, too. The heavier side goes down.",
    ],
    shows: ["🍎 heavier | 🎈 lighter", "🐘 down | 🐁 up"],
    ask: ["A seesaw: 🐘 and 🐁. Who goes down?", "The elephant!", "It is heavier."],
    mistake: [
      "Big things are always heavy.",
      "A pillow is big and light. A stone is small and heavy.",
    ],
    recap: "Heavy goes down. Light goes up.",
  },
  "clock-hours": {
    hook: "🕒 A clock has two hands. One is slow, and one is fast. Which tells you what?",
    told: [
      "The short hand is slow. It tells the hour. When the long hand points straight up, it is o'clock.",
      "When the long hand points straight down, half an hour has gone: half past. Now the short hand is half-way to the next number.",
    ],
    shows: [{ kind: "clock", params: { hour: 3, minute: 0 } }],
    picture: {
      kind: "clock",
      params: { hour: 3, minute: 30 },
      says: "The long hand points straight down: half past. The short hand has left the 3 and is half-way to the 4.",
    },
    ask: [
      "Short hand at 4, long hand at 12. What time is it?",
      "4 o'clock",
      "The short hand tells the hour.",
    ],
    mistake: [
      "At half past 3 the short hand points to the 3.",
      "It has gone on a bit. It is half-way between 3 and 4.",
    ],
    recap: "Short: hours. Long: up is o'clock, down is half past.",
  },
  "clock-minutes": {
    hook: "“The bus comes at 20 past 5.” But there is no 20 on the clock!",
    told: [
      "Count in fives. When the long hand is at the 1, it is 5 past. At the 2 it is 10 past, and at the 4 it is 20 past.",
      "On the other side it climbs up again. Now we say what is missing: at the 9 it is a quarter to.",
    ],
    shows: ["", { kind: "clock", params: { hour: 5, minute: 45 } }],
    picture: {
      kind: "clock",
      params: { hour: 5, minute: 20 },
      says: "The long hand is at the 4. Count in fives: 5, 10, 15, 20. It is 20 past 5. Here comes the bus!",
    },
    ask: ["The long hand is at the 10. What do we say?", "10 to", "Two steps of 5 are missing."],
    mistake: [
      "The long hand is at the 3, so it is 3 minutes past.",
      "Each number is 5 minutes: 15, a quarter past.",
    ],
    recap: "Long hand: count in fives.",
  },
  "ruler-lengths": {
    hook: "A ribbon lies on the ruler from 2 to 7. Is it 7 cm long?",
    told: [
      "Hop along it: from 2 to 3, from 3 to 4, and on to 7. That is 5 hops, so 5 cm.",
      "It is easiest to begin at the 0. Look closely: on many rulers the 0 is not right at the edge.",
    ],
    shows: [
      { kind: "number-line", params: { min: 0, max: 10, step: 1, band: { from: 2, to: 7 } } },
    ],
    picture: {
      kind: "number-line",
      params: {
        min: 0,
        max: 10,
        step: 1,
        jumps: [
          { from: 2, to: 3 },
          { from: 3, to: 4 },
          { from: 4, to: 5 },
          { from: 5, to: 6 },
          { from: 6, to: 7 },
        ],
      },
      says: "Count the hops from 2 to 7. There are 5, so the ribbon is 5 cm long.",
    },
    ask: ["A pencil lies from 3 to 9. How long is it?", "6 cm", "6 hops, or 9 − 3."],
    mistake: [
      "I count the lines: 2, 3, 4, 5, 6, 7 are six.",
      "Count the hops between them. There are 5.",
    ],
    recap: "Count the hops, not the lines.",
  },
  "reading-scales": {
    hook: "You need 140 g of flour. But the scales only say 100 and 200!",
    told: [
      "Look at the gap: from 100 to 200 it is 100. Now count the small steps in it. There are 5, so each is worth 20.",
      "Count on: 120, 140. It is the second line after the 100.",
    ],
    shows: [{ kind: "number-line", params: { min: 100, max: 200, step: 20 } }],
    picture: {
      kind: "number-line",
      params: { min: 100, max: 200, step: 20, mark: 140 },
      says: "There are 5 steps from 100 to 200, so each is worth 20. Two steps after the 100 there is 140.",
    },
    ask: ["From 0 to 50 there are 10 small steps. What is one worth?", "5", "50 ÷ 10"],
    mistake: ["Each small line is 1 more.", "Every scale has its own steps. Work out one first."],
    recap: "What is one step worth? Then count on.",
  },
  "24-hour-clock": {
    hook: "“The bus goes at 7.” You stand there in the morning, and nobody comes. What went wrong?",
    told: [
      "It goes in the evening! A day has 24 hours, and a clock face has only 12. So every time comes twice.",
      "The 24-hour clock goes on counting after 12: 13, 14, 15. Then 7 in the evening is 19:00, and nobody can mix it up.",
    ],
    shows: ["☀️ 7 in the morning: 07:00 | 🌙 7 in the evening: 19:00"],
    picture: {
      kind: "number-line",
      params: { min: 0, max: 24, step: 6, mark: 19 },
      says: "This is a whole day. 12 is noon, and the clock goes on counting. 19:00 is 7 hours later.",
    },
    ask: ["What is 15:30 on a 12-hour clock?", "3:30 pm", "15 − 12 = 3, in the afternoon."],
    mistake: ["18:00 is 8 in the evening.", "Take away 12, not 10: it is 6."],
    recap: "In the afternoon: 12 more.",
  },
  "units-of-time": {
    hook: "Why does a minute have 60 seconds, and not 100?",
    told: [
      "About 4,000 years ago the people of Babylon counted in sixties. You can share 60 by 2, 3, 4, 5 and 6. Our minutes and seconds still come from them.",
      "So 60 seconds are a minute, and 60 minutes are an hour. A day has 24 hours, and a week has 7 days.",
    ],
    shows: ["", "⏱️ 60 seconds: a minute | ⏰ 60 minutes: an hour | 📅 7 days: a week"],
    ask: ["How many minutes are there in 2 hours?", "120", "2 × 60"],
    mistake: ["1.5 hours are 1 hour and 50 minutes.", "Half of an hour is half of 60: 30 minutes."],
    recap: "60, 60, 24, 7, 12: seconds, minutes, hours, days, months.",
  },
  "time-gaps": {
    hook: "The film begins at 4:45 and ends at 6:10. How long must you sit still?",
    told: [
      "Hop! To 5 o'clock it is 15 minutes. From 5 to 6 it is an hour. Then 10 minutes more.",
      "Add the hops: 1 hour and 25 minutes.",
    ],
    shows: [{ kind: "clock", params: { hour: 4, minute: 45 } }],
    picture: {
      kind: "clock",
      params: { hour: 4, minute: 45, plus: 85 },
      says: "From 4:45 the long hand goes once all the way round, and then 25 minutes more.",
    },
    ask: ["From 9:50 to 10:15?", "25 minutes", "10 minutes to 10 o'clock, and 15 more."],
    mistake: [
      "610 − 445 = 165, so it takes 1 hour 65 minutes.",
      "An hour has 60 minutes, not 100. Hop over the full hour.",
    ],
    recap: "Hop to the full hour, then on.",
  },
  "length-units": {
    hook: "“I saw a spider that was 20 long!” 20 what? Run now, or laugh?",
    told: [
      "20 millimetres: laugh. 20 metres: run! A number needs its unit.",
      "10 mm are 1 cm, 100 cm are 1 m, and 1,000 m are 1 km.",
      "Small units are short, so you need many of them. From metres to centimetres you multiply: 3 m = 300 cm. The other way you divide.",
    ],
    shows: ["🕷️ 20 mm | 🐋 20 m", "🐜 1 cm | 🚪 1 m | 🏘️ 1 km"],
    ask: ["How many kilometres are 2,500 m?", "2.5 km", "2,500 ÷ 1,000"],
    mistake: [
      "Centimetres are smaller, so the number gets smaller: 3 m = 0.03 cm.",
      "You need more of the small ones. Think of your own height in cm.",
    ],
    recap: "Smaller unit, larger number.",
  },
  "mass-units": {
    hook: "A paper clip weighs about 1 gram. How many balance a bag of sugar of 1 kilogram?",
    told: [
      "1,000! “Kilo” means thousand: 1 kg = 1,000 g.",
      "1,000 kg are a tonne. A small car weighs about that much.",
      "From kilograms to grams you multiply by 1,000. The other way you divide.",
    ],
    shows: [
      "📎 1 g | 🍚 1,000 g = 1 kg",
      "🚗 1,000 kg = 1 t",
      "📎📎📎 many small ones | 🍚 one large one",
    ],
    ask: ["How many grams are 3.5 kg?", "3,500 g", "3.5 × 1,000"],
    mistake: ["1 kg and 50 g are 1.5 kg.", "1.5 kg is 1,500 g. 1,050 g is 1.05 kg."],
    recap: "1,000 g = 1 kg. 1,000 kg = 1 t.",
  },
  "capacity-units": {
    hook: "A teaspoon holds 5 millilitres. How many fill a bottle of 1 litre?",
    told: [
      "200! A litre has 1,000 millilitres, since “milli” means a thousandth.",
      "A glass holds about 250 ml, so four glasses make a litre.",
    ],
    shows: ["🥄 5 ml | 🍾 1,000 ml", "🥛🥛🥛🥛 4 × 250 ml | 🍾 1 litre"],
    ask: ["How many litres are 3,000 ml?", "3", "3,000 ÷ 1,000"],
    mistake: [
      "The taller bottle holds more.",
      "A wide one can hold as much. Read what is on it, or pour it over.",
    ],
    recap: "1,000 ml = 1 litre.",
  },
  density: {
    hook: "Which is heavier, a kilogram of feathers or a kilogram of iron?",
    told: [
      "Neither! But the feathers fill a big sack, and the iron fits into your hand. There is more in the same space. Iron is denser.",
      "Density = mass ÷ volume. Each cubic centimetre of water weighs 1 g, and of iron nearly 8 g.",
      "What is less dense than water floats on it.",
    ],
    shows: [
      "🦆 1 kg of feathers: a big sack | 🔩 1 kg of iron: a handful",
      "💧 1 g | 🔩 8 g",
      "🌳 floats | 🔑 sinks",
    ],
    ask: ["A stone weighs 20 g and takes up 10 cm³. What is its density?", "2 g/cm³", "20 ÷ 10"],
    mistake: [
      "Heavy things sink.",
      "A tree trunk is heavier than a coin, and it floats. Density decides.",
    ],
    recap: "How much is in each cubic centimetre?",
  },
};
