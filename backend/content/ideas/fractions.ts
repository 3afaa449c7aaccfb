import type { Ideas } from "./types.ts";

export const fractionsIdeas: Ideas = {
  "halves-and-quarters-of-shapes": {
    hook: "“You can have the bigger half!” Wait. Can one half be bigger?",
    told: [
      "No. Two halves are the same size. If one is bigger, they are just two pieces.",
      "Cut each half in half again. Now there are four equal pieces. Each is called a quarter.",
    ],
    shows: [
      { kind: "fraction-bar", params: { parts: 2, shaded: 1 } },
      { kind: "fraction-bar", params: { parts: 4, shaded: 1 } },
    ],
    picture: {
      kind: "fraction-bar",
      params: { parts: 4, shaded: 1 },
      says: "Here are 4 equal pieces. The coloured one is a quarter. Two quarters make a half.",
    },
    ask: [
      "A pizza is cut into 4 equal slices. What is one slice called?",
      "A quarter.",
      "Four equal parts make quarters.",
    ],
    mistake: ["Two pieces are always two halves.", "Only if they are equal. Lay one on the other."],
    recap: "2 equal parts: halves. 4 equal parts: quarters.",
  },
  "name-fractions": {
    hook: "You ate some of the chocolate. “Only a piece!” Your sister wants to know exactly.",
    told: [
      "The bar had 8 equal pieces, and you ate 3. That is 3/8, three eighths.",
      "The bottom number says how many equal parts the whole has: the denominator. The top number says how many you mean: the numerator.",
    ],
    shows: [{ kind: "fraction-bar", params: { parts: 8, shaded: 3 } }],
    picture: {
      kind: "fraction-bar",
      params: { parts: 8, shaded: 3 },
      says: "8 equal pieces, and 3 of them are coloured: three eighths.",
    },
    ask: ["5 equal parts, and 2 are blue. What fraction is blue?", "2/5", "2 of 5 parts."],
    mistake: [
      "2 are blue and 3 are white, so 2/3 is blue.",
      "The bottom number counts all parts, the blue ones too: 2/5.",
    ],
    recap: "Bottom: all equal parts. Top: those you mean.",
  },
  "equivalent-fractions": {
    hook: "Your friend eats 2 of 4 slices of pizza. You eat 4 of 8. Who had more?",
    told: [
      "Nobody! Both ate half of it. 2/4 and 4/8 are two names for the same amount. They are equivalent.",
      "If you cut every slice in two, there are twice as many slices, and you get twice as many. So multiply top and bottom by the same number, and nothing changes.",
      "It also works backwards. 6/8: divide both by 2, and you have 3/4. That is simplifying.",
    ],
    shows: [
      { kind: "fraction-bar", params: { parts: 4, shaded: 2 } },
      { kind: "fraction-bar", params: { parts: 8, shaded: 4 } },
    ],
    picture: {
      kind: "fraction-bar",
      params: { parts: 8, shaded: 4 },
      says: "4 of 8 pieces are coloured. Look where the colour ends: in the middle. 4/8 is a half.",
    },
    ask: ["1/3 = ?/12", "4/12", "3 × 4 = 12, so take 1 × 4 as well."],
    mistake: [
      "1/3 = 4/6, since both got 3 more.",
      "Adding changes the amount. Only × and ÷ keep it.",
    ],
    recap: "The same × or ÷ above and below.",
  },
  "add-fractions-same-denominator": {
    hook: "2 apples and 3 apples are 5 apples. 2 sevenths and 3 sevenths are …?",
    told: [
      "5 sevenths! The denominator is like a name. It tells you what you are counting, and it does not change.",
      "So 2/7 + 3/7 = 5/7. Taking away works in the same way: 5/7 − 1/7 = 4/7.",
      "Seven sevenths are a whole: 7/7 = 1.",
    ],
    shows: [
      { kind: "fraction-bar", params: { parts: 7, shaded: 5 } },
      "",
      { kind: "fraction-bar", params: { parts: 7, shaded: 7 } },
    ],
    picture: {
      kind: "fraction-bar",
      params: { parts: 7, shaded: 5 },
      says: "2 sevenths and 3 more are 5 sevenths. The pieces have not changed.",
    },
    ask: ["3/8 + 4/8 = ?", "7/8", "3 eighths and 4 eighths."],
    mistake: ["2/7 + 3/7 = 5/14", "Are apples and apples suddenly pears? Sevenths stay sevenths."],
    recap: "Add the tops, keep the name.",
  },
  "tenths-and-hundredths": {
    hook: "A runner wins by 0.01 seconds. You cannot even blink so fast. How small is that?",
    told: [
      "Cut one whole into 10 equal parts. Each is a tenth, 0.1. Cut each tenth into 10 again: hundredths, 0.01. A centimetre is a hundredth of a metre.",
      "The point stands after the ones. To its right come the tenths, and then the hundredths. 3.47 is 3 ones, 4 tenths and 7 hundredths.",
    ],
    shows: [
      { kind: "fraction-bar", params: { parts: 10, shaded: 1 } },
      { kind: "place-value-chart", params: { value: 3.47, hi: 0, lo: -2 } },
    ],
    picture: {
      kind: "place-value-chart",
      params: { value: 3.47, hi: 0, lo: -2 },
      says: "3 ones, 4 tenths and 7 hundredths. The point stands after the ones.",
    },
    ask: ["How do you write 3/10 as a decimal?", "0.3", "3 tenths stand right after the point."],
    mistake: [
      "0.12 is more than 0.5, since 12 is more than 5.",
      "Compare tenths first: 1 tenth against 5 tenths.",
    ],
    recap: "After the point: tenths, then hundredths.",
  },
  "order-decimals": {
    hook: "Long jump: 3.9 m against 3.15 m. “15 is more than 9, I've won!” Have you?",
    told: [
      "No. 3.9 has 9 tenths, and 3.15 has only 1. Compare from the left, place by place.",
      "Fill up with zeros to see it better: 3.90 and 3.15. Now 90 hundredths stand against 15.",
    ],
    shows: [
      {
        kind: "number-line",
        params: { min: 3, max: 4, step: 0.1, marks: [{ at: 3.15 }, { at: 3.9 }] },
      },
    ],
    picture: {
      kind: "number-line",
      params: {
        min: 3,
        max: 4,
        step: 0.5,
        marks: [
          { at: 3.15, label: "3.15" },
          { at: 3.9, label: "3.9" },
        ],
      },
      says: "3.15 is only a little more than 3. But 3.9 is nearly 4!",
    },
    ask: ["Which is larger: 0.6 or 0.58?", "0.6", "0.60 against 0.58."],
    mistake: ["Longer decimals are larger.", "Length says nothing. Look at the tenths first."],
    recap: "From the left, place by place. Zeros help.",
  },
  "mixed-numbers": {
    hook: "Seven people want half a pizza each. How many pizzas do you order?",
    told: [
      "7 halves: 7/2. Two halves are a whole pizza. So it is 3 whole ones and a half: 3 1/2.",
      "7/2 is an improper fraction: the top is larger than the bottom. 3 1/2 is a mixed number. It is the same amount of pizza.",
      "Back again: 3 wholes are 6 halves, and 1 more makes 7 halves.",
    ],
    shows: ["🍕 2 halves | 🍕 2 halves | 🍕 2 halves | 🌗 1 half"],
    ask: [
      "Write 9/4 as a mixed number.",
      "2 1/4",
      "4 quarters are a whole. 9 ÷ 4 = 2, and 1 is left.",
    ],
    mistake: ["3 1/2 = 31/2", "Turn the wholes into halves first: 6 + 1 = 7 halves."],
    recap: "How many wholes are in it, and what is left?",
  },
  "what-per-cent-means": {
    hook: "“Battery 20%.” Twenty what? Twenty minutes? Twenty bars?",
    told: [
      "Per cent means “out of a hundred”. Imagine the full battery as a hundred little squares. 20 of them still have charge.",
      "100% is everything, 50% is half, 25% is a quarter, 10% is a tenth.",
      "So you can compare things of different size. 9 out of 10 is 90%, and 40 out of 50 is 80%. The first is better.",
    ],
    shows: [
      { kind: "percent-grid", params: { pct: 20 } },
      { kind: "percent-grid", params: { pct: 50 } },
    ],
    picture: {
      kind: "percent-grid",
      params: { pct: 20 },
      says: "The full battery is a hundred little squares. 20 of them still have charge.",
    },
    ask: [
      "7 out of 100 socks have a hole. What per cent?",
      "7%",
      "Per cent counts out of a hundred.",
    ],
    mistake: ["5% is 0.5.", "It is 5 hundredths: 0.05. 0.5 is half, so 50%."],
    recap: "Out of a hundred.",
  },
  "fractions-decimals-percentages": {
    hook: "Half price! 50% off! You pay 0.5 of it! Three shops, three signs. Where is it cheapest?",
    told: [
      "It is the same everywhere. 1/2, 0.5 and 50% are three coats for one number.",
      "From a fraction to a decimal, divide: 3/4 = 3 ÷ 4 = 0.75. From a decimal to a percentage, multiply by 100: 75%.",
      "Back again: 75% is 75/100, and that simplifies to 3/4.",
    ],
    shows: [
      { kind: "fraction-bar", params: { parts: 2, shaded: 1 } },
      { kind: "percent-grid", params: { pct: 75 } },
    ],
    picture: {
      kind: "percent-grid",
      params: { pct: 75 },
      says: "75 of 100 squares: 75%. That is 0.75, and it is three of four quarters, too.",
    },
    ask: ["What is 1/5 in per cent?", "20%", "1/5 = 20/100."],
    mistake: ["1/4 = 1.4 = 14%", "The line means divide: 1 ÷ 4 = 0.25 = 25%."],
    recap: "Divide for the decimal, × 100 for the percentage.",
  },
  "compare-fractions": {
    hook: "A restaurant in America once sold a burger with 1/3 of a pound of meat. People would not buy it. They thought that 1/4 was more! Why?",
    told: [
      "4 is more than 3, they said. But the more pieces you cut, the smaller each one is. So 1/3 is more than 1/4.",
      "What about 2/3 and 3/5? Cut both into pieces of the same size. Fifteenths fit: 10/15 and 9/15. Now you see it: 2/3 is more.",
    ],
    shows: [
      { kind: "fraction-bar", params: { parts: 3, shaded: 1 } },
      { kind: "fraction-bar", params: { parts: 15, shaded: 10 } },
    ],
    ask: ["Which is more, 3/4 or 5/8?", "3/4", "3/4 is the same as 6/8."],
    mistake: [
      "5/8 is more than 3/4, since 5 and 8 are larger.",
      "Count only pieces of the same size: 5/8 and 6/8.",
    ],
    recap: "Same pieces first. Then compare the tops.",
  },
  "multiply-fractions": {
    hook: "Half a pizza is left, and you take a third of it. How much of a whole pizza is that?",
    told: [
      "Cut the half into three. Six such pieces make a whole pizza, so yours is a sixth. A third of a half: 1/3 × 1/2 = 1/6.",
      "“Of” means times. Multiply the tops, and multiply the bottoms: 2/3 × 4/5 = 8/15.",
    ],
    shows: [{ kind: "fraction-bar", params: { parts: 6, shaded: 1 } }],
    picture: {
      kind: "fraction-bar",
      params: { parts: 6, shaded: 1 },
      says: "The pizza as a bar of six pieces. Half of it is three pieces, and a third of that is one: a sixth.",
    },
    ask: ["What is half of 3/4?", "3/8", "1 × 3 at the top, 2 × 4 at the bottom."],
    mistake: [
      "First I need the same denominator.",
      "That is for adding and taking away. Here you just multiply.",
    ],
    recap: "Top × top, bottom × bottom.",
  },
  "divide-fractions": {
    hook: "3 ÷ 1/2. Is that 1 1/2?",
    told: [
      "Ask it in words: how many halves are in 3 pizzas? 6! Dividing by a half gives twice as many.",
      "So ÷ 1/2 is the same as × 2, and ÷ 3/4 is the same as × 4/3. Turn the second fraction over, and multiply.",
    ],
    shows: ["🍕 2 halves | 🍕 2 halves | 🍕 2 halves"],
    picture: {
      kind: "number-line",
      params: {
        min: 0,
        max: 3,
        step: 1,
        jumps: [0, 0.5, 1, 1.5, 2, 2.5].map((from) => ({ from, to: from + 0.5 })),
      },
      says: "Six jumps of a half reach 3. So 3 ÷ 1/2 = 6.",
    },
    ask: ["4 ÷ 1/3 = ?", "12", "There are 3 thirds in each whole."],
    mistake: [
      "Dividing makes things smaller.",
      "Only by numbers above 1. From one jug you can fill more small cups than large ones.",
    ],
    recap: "How many fit? Turn the second over, and multiply.",
  },
  "multiply-decimals": {
    hook: "0.5 × 8 = 4. But doesn't multiplying make things larger?",
    told: [
      "0.5 is a half, and half of 8 is 4. Times a number below 1 means: only a part of it.",
      "For 0.3 × 0.4, forget the points first: 3 × 4 = 12. But 0.3 is ten times smaller than 3, and 0.4 is ten times smaller than 4. So the answer is a hundred times smaller: 0.12.",
    ],
    shows: [{ kind: "fraction-bar", params: { parts: 2, shaded: 1 } }],
    ask: ["0.2 × 0.3 = ?", "0.06", "2 × 3 = 6, and a hundred times smaller."],
    mistake: ["0.3 × 0.3 = 0.9", "A part of 0.3 cannot be more than 0.3. It is 0.09."],
    recap: "Without the points first. Then count the places.",
  },
};
