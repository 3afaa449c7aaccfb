import type { Ideas } from "./types.ts";

export const workingLikeAScientistIdeas: Ideas = {
  "measuring-tools": {
    hook: "“The bath is hot!” says Leo. “No, it's cold!” says Mia. It is the same bath. Who is right?",
    told: [
      "Their skin feels different things. A thermometer does not feel. It shows a number: 38 degrees.",
      "Each tool measures one thing. A ruler: how long. Scales: how heavy. A stopwatch: how much time. A jug with lines: how much water.",
      "Say the unit with your number. “60” could be anything. “60 centimetres” is a desk.",
    ],
    shows: ["🌡️ 38 degrees", "📏 how long | ⚖️ how heavy | ⏱️ how much time"],
    picture: {
      kind: "text-parts",
      params: {
        text: "ruler, scales, stopwatch, thermometer",
        spans: ["ruler", "scales", "stopwatch", "thermometer"],
        roles: ["how long", "how heavy", "how much time", "how warm"],
      },
      says: "Four tools, and what each of them measures.",
    },
    ask: ["What do you take to find out who runs fastest?", "A stopwatch.", "It measures time."],
    mistake: [
      "You start measuring at the end of the ruler.",
      "Start at the 0. It often stands a little way in.",
    ],
    recap: "The right tool, a number and its unit.",
  },
  "reading-results": {
    hook: "“We counted seven!” Seven what? Where? A number alone tells nobody anything.",
    told: [
      "Scientists put their numbers into tables and charts. First read the title: it says what was counted.",
      "Then read the names, and then the numbers. In a bar chart, go from the top of the bar straight across to the scale.",
      "Now compare. “How many more?” means: take the smaller number away from the larger.",
    ],
    shows: [
      "📊 read the title first",
      {
        kind: "graph",
        params: {
          kind: "bar",
          xs: [1, 2, 3],
          ys: [8, 12, 5],
          categories: ["cats", "dogs", "fish"],
        },
      },
    ],
    ask: ["9 robins and 4 crows came. How many more robins?", "5", "9 − 4 = 5."],
    mistake: ["“How many more?” means: add them.", "It asks for the difference, so take away."],
    recap: "Title, names, numbers.",
  },
  "fair-tests": {
    hook: "Ben's paper plane flies further than Ella's. But his is bigger, and he stood on a chair. Is his plane better?",
    told: [
      "Nobody can tell. Two things were different at once: the plane and the height. It was not a fair test.",
      "Change one thing only, and keep everything else the same: the same height, the same thrower, the same paper. Then measure one thing: how far it flies.",
      "And do it more than once. A gust of wind can spoil a single throw.",
    ],
    shows: [
      "✈️ another plane | ✈️ from higher up",
      "✈️ the same height | 📏 how far?",
      "💨 try it again",
    ],
    ask: [
      "You want to know if warm water melts ice faster than cold water. What must be the same?",
      "The ice cubes and the amount of water.",
      "Only the warmth may be different.",
    ],
    mistake: [
      "A test is fair when everybody gets a turn.",
      "That is a fair game. In a fair test one thing changes and the rest stays.",
    ],
    recap: "Change one, measure one, keep the rest.",
  },
  "variables-and-conclusions": {
    hook: "When more ice cream is sold, more people get sunburnt. Does ice cream burn?",
    told: [
      "No: both come with the sun. Two things can go up together without one causing the other. To find out, you need an experiment.",
      "What you change is the independent variable. What you measure is the dependent variable: it depends on the other. What you keep the same are the control variables.",
      "A conclusion says how the two belong together, and goes no further than the results. “The warmer the water, the faster the sugar dissolves, between 10 and 60 °C.”",
    ],
    shows: [
      "☀️ the sun | 🍦 more ice cream | 🏊 more swimmers",
      "",
      "🍬 sugar | 🌡️ warm water: faster",
    ],
    ask: [
      "You test how the length of a pendulum changes its swing. What is the dependent variable?",
      "The time of a swing.",
      "It depends on the length that you choose.",
    ],
    mistake: [
      "If the result is not what I expected, the experiment has failed.",
      "It has told you something. Check the method, and then believe it.",
    ],
    recap: "Change, measure, keep. Then say only what you have seen.",
  },
  "means-and-anomalies": {
    hook: "Three times you measure 24, 25 and 26 cm. Then 78. Has the world changed, or did the ruler slip?",
    told: [
      "Small differences are normal. A reading that does not fit the others is an anomaly. Look for the reason, and if it was a slip, leave it out.",
      "From the rest work out the mean: add them up and divide by how many there are. Too high and too low cancel out.",
      "In a graph you see it as well. A line of best fit runs through the middle of the points. One that lies far away is an anomaly.",
    ],
    shows: ["📏 24, 25, 26 | ❗ 78"],
    ask: [
      "30, 32, 31 and 12 s. What mean would you give?",
      "31 s",
      "12 does not fit. (30 + 32 + 31) ÷ 3 = 31.",
    ],
    mistake: [
      "Leave out the anomaly, but still divide by 4.",
      "Divide by how many you have added: 3.",
    ],
    recap: "Repeat, throw out the slip, take the mean.",
  },
  "using-formulas": {
    hook: "One formula, three questions. You only have to learn one of them.",
    told: [
      "Force = pressure × area. If you know the pressure and the area, you multiply.",
      "If you want the area, undo the multiplying: divide both sides by the pressure. Area = force ÷ pressure.",
      "Put in the numbers with their units, and look at the answer. Can a person weigh 7 tonnes?",
    ],
    shows: ["🐘 a big foot | 👠 a small heel"],
    ask: [
      "Work = force × distance. How do you get the distance?",
      "Work ÷ force",
      "Dividing undoes the × force.",
    ],
    mistake: ["Distance = force ÷ work.", "Try easy numbers: 6 = 2 × 3. Is 3 = 2 ÷ 6? No, 6 ÷ 2."],
    recap: "Write it down, undo, put in the numbers, look if it can be true.",
  },
  "errors-and-uncertainty": {
    hook: "A ruler can be off by half a millimetre. For a football pitch, who cares? For a hair, that is more than the whole hair.",
    told: [
      "So compare the uncertainty with the value: uncertainty ÷ value × 100 gives the percentage uncertainty.",
      "Random errors scatter to both sides. Repeat and take the mean, and they shrink. Systematic errors always pull the same way, like scales that show 2 g when they are empty. No repeating helps: you have to find the cause.",
      "When you multiply or divide values, add their percentage uncertainties.",
    ],
    shows: ["", "⚖️ empty, and it shows 2 g"],
    ask: ["A time is 20 ± 1 s. What is the percentage uncertainty?", "5%", "1 ÷ 20 × 100 = 5."],
    mistake: [
      "Precise readings are accurate.",
      "All can lie close together and all be wrong, if the scales are.",
    ],
    recap: "Scatter: repeat. Always off by the same: check the tool.",
  },
};
