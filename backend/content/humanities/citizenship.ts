import { pick, randInt, shuffled } from "../../../src/core/random.ts";
import { choice, type Mistake, numberChoice, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import {
  askFact,
  type Claim,
  type Fact,
  type Lesson,
  matchFacts,
  orderSteps,
  type Reasoned,
  sortInto,
  trueOrFalse,
} from "./facts.ts";
import { type Explained, explainWhy } from "./reasons.ts";

function pounds(value: number): string {
  const [whole = "", pence] = (Number.isInteger(value) ? String(value) : value.toFixed(2)).split(
    ".",
  );
  return `£${whole.replace(/\B(?=(\d{3})+$)/g, ",")}${pence ? `.${pence}` : ""}`;
}

const NEEDS_AND_WANTS = {
  need: [
    ["clean water", "Nobody can live without it."],
    ["food every day", "Your body needs it."],
    ["a warm, dry home", "It protects you."],
    ["medicine when you are ill", "It helps you to get well."],
    ["a coat in winter", "It keeps you warm."],
  ],
  want: [
    ["a new computer game", "It is fun, but you can live without it."],
    ["a bag of sweets", "It tastes nice, but your body does not need it."],
    ["a second bike", "One bike is enough to ride."],
    ["a toy robot", "It is fun, but you can live without it."],
    ["a ticket for the cinema", "It is a treat."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const NEEDS_LESSON: Lesson = {
  hint: "Could you stay healthy and safe without it?",
  method: "Ask of each thing: could I stay healthy and safe without it?",
  rule: "Needs come first. Wants come from what is left.",
  ruleId: "needs-come-first",
  concept:
    "Money runs out, so people choose. Wanting things is fine; it helps to know that they can wait.",
  visual: {
    kind: "pictogram",
    params: {
      categories: ["needs", "wants", "saved"],
      counts: [6, 3, 1],
      symbol: "🪙",
      title: "Where 10 coins may go",
      pick: 0,
    },
  },
};

function needsAndWants(level: Level, random: Random): MadeQuestion {
  if (level < 2) {
    return sortInto(
      "Is it a need or a want?",
      NEEDS_AND_WANTS,
      level === 0 ? 3 : 5,
      NEEDS_LESSON,
      random,
    );
  }
  const [one = 0, two = 0] = [randInt(2, 6, random), randInt(2, 6, random)];
  const left = randInt(2, 8, random);
  const all = one + two + left;
  const { hint: _, method, ...teach } = NEEDS_LESSON;
  return numberChoice(
    `You have ${pounds(all)}. You need lunch for ${pounds(one)} and a bus ticket for ${pounds(two)}. How much is left for things you want?`,
    left,
    [
      [one + two, "That is what you spend on needs. What is left?"],
      [all - one, "You forgot the bus ticket."],
      [all - two, "You forgot the lunch."],
    ],
    random,
    {
      show: pounds,
      hint: "Pay for the needs first.",
      ...taught({
        ...teach,
        steps: [
          { say: method },
          { say: "Add the needs.", expr: `£${one} + £${two}`, value: pounds(one + two) },
          { say: "Take them away.", expr: `£${all} − £${one + two}`, value: pounds(left) },
        ],
      }),
    },
  );
}

const RIGHTS: readonly Fact[] = [
  [
    "the right to learn",
    "let others in the class learn as well",
    "You have the right to learn, and so has everybody in your class.",
  ],
  [
    "the right to be heard",
    "listen when others speak",
    "You have the right to be heard, so you listen to others.",
  ],
  [
    "the right to be safe",
    "not hurt or bully anybody",
    "You have the right to be safe, and so have others.",
  ],
  [
    "the right to play",
    "take turns and share",
    "You have the right to play, so you let others play.",
  ],
  [
    "the right to privacy",
    "ask before you share a photo of someone",
    "You have the right to privacy, so you ask before you share photos.",
  ],
  [
    "the right to your own beliefs",
    "respect what others believe",
    "You have the right to your beliefs, and others have it too.",
  ],
  [
    "the right to rest",
    "be quiet while others sleep",
    "You have the right to rest, so you let others rest too.",
  ],
  [
    "the right to a clean place to live",
    "put litter into the bin",
    "You have the right to a clean place to live, so you help to keep it clean.",
  ],
  [
    "the right to help when you are hurt",
    "fetch an adult when someone falls",
    "You have the right to help, so you get help for others.",
  ],
  [
    "the right to a name",
    "call others by their real names",
    "You have the right to your name, so you do not call others bad ones.",
  ],
];

const RIGHT_CLAIMS: readonly Claim[] = [
  [
    "All children have rights, wherever they live.",
    "Only children in rich countries have rights.",
    "The United Nations wrote down rights for every child in the world.",
  ],
  [
    "You do not lose your rights when you misbehave.",
    "You lose your rights when you misbehave.",
    "There can be consequences, but nobody may take away your right to food, safety or school.",
  ],
  [
    "Adults should listen to children in matters that concern them.",
    "Children have no say until they are 18.",
    "Children have the right to be heard, and adults decide with that in mind.",
  ],
  [
    "Children have a right to rest and play.",
    "Play is a reward, not a right.",
    "Rest and play help children to grow up healthy, so they are a right.",
  ],
  [
    "Governments must help to protect children's rights.",
    "Only parents have to care about children's rights.",
    "Nearly all countries have promised to protect them.",
  ],
  [
    "A child with a disability has the same rights as every other child.",
    "A child with a disability has fewer rights.",
    "Rights are the same for all. Some children need more help to enjoy them.",
  ],
];

const WHY_TOGETHER: readonly Explained[] = [
  {
    why: "a school needs rules",
    verdict:
      "I think safety is the most important reason, because nobody can learn when they are afraid.",
    reasons: [
      {
        label: "they keep children safe",
        terms: [
          "safe",
          "safer",
          "safety",
          "hurt",
          "accident",
          "accidents",
          "danger",
          "bully",
          "bullying",
        ],
        says: "Rules stop children from running in the corridors, so fewer of them get hurt.",
      },
      {
        label: "they make things fair",
        terms: ["fair", "fairer", "turn", "turns", "same chance", "share"],
        says: "Rules make sure that everybody gets a turn, so the games are fair for all.",
      },
      {
        label: "they help everybody to learn",
        terms: ["learn", "learning", "quiet", "noise", "noisy", "concentrate", "listen"],
        says: "Rules keep the classroom quiet, which makes it easier for everybody to learn.",
      },
    ],
  },
  {
    why: "we should listen to people who disagree with us",
    verdict: "I think learning is the most important reason, because anybody can be wrong.",
    reasons: [
      {
        label: "we may learn something",
        terms: ["learn", "know", "wrong", "idea", "ideas", "new"],
        says: "They may know something that we do not know, so we can learn from them.",
      },
      {
        label: "they have the right to be heard",
        terms: ["right", "rights", "respect", "fair", "polite"],
        says: "Everybody has the right to be heard, so it is fair to let them finish.",
      },
      {
        label: "it helps to find a solution",
        terms: ["solution", "agree", "argue", "argument", "fight", "quarrel", "compromise"],
        says: "When both sides listen, they can find a solution, so a quarrel does not become a fight.",
      },
    ],
  },
];

const RIGHTS_LESSON: Lesson = {
  hint: "Put yourself in the other child's place. What would you need from others?",
  method: "Turn the right round: what must others do so that you can have it?",
  rule: "Every right comes with the duty to respect the same right in others.",
  ruleId: "right-and-responsibility",
  concept:
    "Rights are not rewards. They belong to everybody, and they work only when people respect them.",
  visual: { kind: "cycle", params: { stages: ["my right", "your duty", "your right", "my duty"] } },
};

function rights(level: Level, random: Random): MadeQuestion {
  if (level === 0) return trueOrFalse(RIGHT_CLAIMS, RIGHTS_LESSON, random);
  if (level === 1) {
    return askFact(
      RIGHTS,
      1,
      (right) => `You have ${right}. Which responsibility goes with it?`,
      RIGHTS_LESSON,
      random,
    );
  }
  if (random() < 0.4) {
    return explainWhy(
      WHY_TOGETHER,
      0,
      {
        ...RIGHTS_LESSON,
        hint: "Think of what would happen if it were not so.",
        method: "Name a reason, then say what it leads to.",
      },
      random,
    );
  }
  return matchFacts(
    "Match each right with the responsibility that goes with it.",
    RIGHTS,
    4,
    RIGHTS_LESSON,
    random,
  );
}

function saving(level: Level, random: Random): MadeQuestion {
  const lesson = {
    rule: "Weeks to save = price ÷ what you put aside each week.",
    ruleId: "price-by-weekly-saving",
    concept: "A large wish becomes a row of small steps. That is what a savings plan is.",
  };
  if (level === 2) {
    // Two packs of the same thing; the dearer pack is the better value or not, as it falls.
    const [small, large] = [randInt(2, 4, random), randInt(5, 8, random)];
    const each = shuffled([20, 25, 30, 35, 40], random) as [number, number];
    const price = [small * each[0], large * each[1]] as const;
    const thing = pick(["pens", "apples", "stickers", "pencils"], random);
    const pack = (n: number, pence: number) =>
      `${n} ${thing} for ${pence < 100 ? `${pence}p` : pounds(pence / 100)}`;
    const packs = [pack(small, price[0]), pack(large, price[1])] as const;
    const best = each[0] < each[1] ? 0 : 1;
    return choice(
      `Which is better value: ${packs[0]}, or ${packs[1]}?`,
      packs[best],
      [
        [
          packs[1 - best] as string,
          `Work out the price of one: here it is ${each[1 - best]}p, in the other pack ${each[best]}p.`,
        ],
        [
          "both cost the same for each one",
          `One costs ${each[0]}p in the first pack and ${each[1]}p in the second.`,
        ],
      ],
      random,
      {
        hint: `What does one of the ${thing} cost in each pack?`,
        ...taught({
          steps: [
            {
              say: "Find the price of one in the first pack.",
              expr: `${price[0]}p ÷ ${small}`,
              value: `${each[0]}p`,
            },
            {
              say: "Do the same for the second pack.",
              expr: `${price[1]}p ÷ ${large}`,
              value: `${each[1]}p`,
            },
          ],
          rule: "Compare the price of one, not the price of the pack.",
          ruleId: "compare-the-price-of-one",
          concept:
            "Big packs often look like a bargain. Only the price of one tells whether they are.",
          visual: {
            kind: "graph",
            params: {
              kind: "bar",
              xs: [1, 2],
              ys: each.slice(0, 2),
              categories: packs,
              yLabel: "pence for one",
            },
          },
        }),
      },
    );
  }
  const weekly = randInt(2, 6, random);
  const weeks = randInt(4, 9, random);
  const have = level === 1 ? weekly * randInt(1, 3, random) : 0;
  const price = weekly * weeks + have;
  const thing = pick(
    price < 25
      ? ["a football", "a board game", "a torch"]
      : ["a skateboard", "a tent", "a scooter"],
    random,
  );
  return numberChoice(
    `${thing.charAt(0).toUpperCase()}${thing.slice(1)} costs ${pounds(price)}. ${have ? `You have ${pounds(have)} already and` : "You"} save ${pounds(weekly)} every week. After how many weeks can you buy it?`,
    weeks,
    [
      [
        have ? price / weekly : weeks + 1,
        have ? "You forgot the money you have already." : "Nearly. Count up in steps.",
      ],
      [price - weekly, "You took one week's money away. How often does it fit into the price?"],
      [weeks - 1, "That is one week too early."],
    ],
    random,
    {
      show: (value) => `${value} weeks`,
      hint: have ? "How much is still missing?" : `Count up in steps of ${pounds(weekly)}.`,
      ...taught({
        steps: [
          ...(have
            ? [
                {
                  say: "See how much is missing.",
                  expr: `£${price} − £${have}`,
                  value: pounds(price - have),
                },
              ]
            : []),
          {
            say: "Divide by the weekly saving.",
            expr: `£${price - have} ÷ £${weekly}`,
            value: weeks,
            valueText: `${weeks} weeks`,
          },
        ],
        ...lesson,
        visual: {
          kind: "number-line",
          params: { min: 0, max: price, step: weekly, mark: price },
          caption: "Every step is one week.",
        },
      }),
    },
  );
}

const WHO_DOES_WHAT: readonly Fact[] = [
  [
    "House of Commons",
    "its members are elected by the people",
    "Voters elect the members of the House of Commons, the MPs.",
  ],
  [
    "House of Lords",
    "most of its members are appointed to check new laws",
    "Most members of the House of Lords are appointed. They check new laws.",
  ],
  ["Prime Minister", "leads the government", "The Prime Minister leads the government."],
  [
    "monarch",
    "is head of state and signs new laws",
    "The monarch is head of state and gives the Royal Assent.",
  ],
  ["Speaker", "keeps order in debates", "The Speaker keeps order in the House of Commons."],
  [
    "judge",
    "decides in court what the law means",
    "Judges decide in court and are independent of the government.",
  ],
];

const POWERS = {
  "Parliament makes laws": [
    ["MPs vote on a new law", "Making laws is the work of Parliament."],
    ["The House of Lords suggests a change to a bill", "It is part of Parliament."],
    ["MPs question a minister", "Parliament keeps an eye on the government."],
  ],
  "the government runs the country": [
    ["A minister plans new hospitals", "Ministers belong to the government."],
    ["The Chancellor prepares the budget", "The Chancellor is a minister."],
    ["The Prime Minister meets other leaders", "The Prime Minister leads the government."],
  ],
  "courts apply the law": [
    ["A judge decides on a sentence", "Judges work in courts."],
    ["A jury finds a person not guilty", "Juries sit in courts."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const BILL = [
  "The bill is introduced in the House of Commons",
  "MPs debate its main ideas and vote on them",
  "A committee checks it line by line",
  "MPs vote on the final text",
  "The House of Lords examines it",
  "MPs decide about the changes that the Lords have made",
  "The monarch signs it and it becomes law",
];

const PARLIAMENT_LESSON: Lesson = {
  hint: "Who was elected, who checks, and who signs at the end?",
  method: "Ask who makes the rules, who carries them out and who judges.",
  rule: "Power is shared, so that nobody can make, carry out and judge the rules alone.",
  ruleId: "power-is-shared",
  concept:
    "It takes many steps to make a law. Each step gives somebody the chance to find a mistake.",
  visual: {
    kind: "cycle",
    params: { linear: true, stages: ["Commons", "committee", "Lords", "monarch"] },
    caption: "The way of a bill.",
  },
};

function parliament(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return matchFacts(
      "Match each with its part in running the UK.",
      WHO_DOES_WHAT,
      4,
      PARLIAMENT_LESSON,
      random,
    );
  }
  if (level === 1) {
    return sortInto("Who is at work here?", POWERS, 5, PARLIAMENT_LESSON, random);
  }
  return orderSteps(
    "How does a bill become law? Put the steps in order.",
    BILL,
    5,
    PARLIAMENT_LESSON,
    random,
  );
}

const PARTIES = ["Purple Party", "Orange Party", "Silver Party"];

function elections(level: Level, random: Random): MadeQuestion {
  const exam = {
    archetype: "Judge a voting system",
    trap: "Mixing up the most votes with more than half of the votes.",
    check: "Have you said who gains and who loses under the system?",
    marks: 4,
    commandWord: "Evaluate",
    earns: ["an advantage", "a disadvantage", "a judgement"],
  };
  const lesson = {
    rule: "In a UK general election the candidate with the most votes wins the seat, even with less than half.",
    ruleId: "most-votes-win-the-seat",
    concept:
      "This system is simple and gives every area its own MP. But votes for the others win nothing there, so some countries share out seats by votes instead.",
    exam,
  };
  // The winner is ahead but short of half, as often happens with three parties.
  const winner = randInt(38, 48, random);
  const second = randInt(27, Math.min(winner - 3, 98 - winner), random);
  const shares = [winner, second, 100 - winner - second];
  const names = shuffled(PARTIES, random);
  const result = shuffled(
    names.map((name, i) => ({ label: name, value: shares[i] as number })),
    random,
  );
  const visual = {
    kind: "graph",
    params: {
      kind: "bar",
      xs: [1, 2, 3],
      ys: result.map(({ value }) => value),
      categories: result.map(({ label }) => label),
      yLabel: "votes",
    },
  };
  const [first = "", runnerUp = "", last = ""] = names;
  if (level === 0) {
    return choice(
      "100 people voted for one seat in Parliament. Who wins it?",
      first,
      [
        [runnerUp, `The ${runnerUp} has ${second} votes. Another party has more.`],
        [last, `The ${last} has the fewest votes.`],
        [
          "nobody, because no party has more than half",
          "More than half is not needed. The most votes win.",
        ],
      ],
      random,
      {
        diagram: { kind: "bar", caption: "Votes", data: result },
        hint: "Does a party need more than half, or only more than the others?",
        ...taught({
          steps: [
            {
              say: "Find the party with the most votes.",
              expr: "most votes",
              value: `${first}, ${winner}`,
            },
          ],
          ...lesson,
          visual,
        }),
      },
    );
  }
  if (level === 1) {
    return numberChoice(
      `100 people voted for one seat in Parliament. How many of them voted for a candidate who did not win?`,
      100 - winner,
      [
        [winner, "These people voted for the winner."],
        [second, "Count the votes of all the others, not only of the second."],
        [winner - second, "That is how far the winner was ahead."],
      ],
      random,
      {
        diagram: { kind: "bar", caption: "Votes", data: result },
        hint: "Who won? Everybody else is what you are looking for.",
        ...taught({
          steps: [
            {
              say: "Take the winner's votes from all votes.",
              expr: `100 − ${winner}`,
              value: 100 - winner,
            },
          ],
          ...lesson,
          visual,
        }),
      },
    );
  }
  const seats = pick([200, 300, 400, 500], random);
  const party = pick(result, random);
  const share = (party.value * seats) / 100;
  return numberChoice(
    `A parliament with ${seats} seats shares them out by votes. The ${party.label} gets ${party.value}% of the votes. How many seats does it get?`,
    share,
    [
      [party.value, "That is the percentage. Work out this share of all the seats."],
      [
        party.value === winner ? seats : 0,
        "That happens where the winner takes all. Here seats are shared.",
      ],
      [seats - share, "These are the seats of the other parties."],
    ],
    random,
    {
      hint: "What is 1% of the seats?",
      ...taught({
        steps: [
          { say: "Find 1% of the seats.", expr: `${seats} ÷ 100`, value: seats / 100 },
          {
            say: "Multiply by the percentage.",
            expr: `${seats / 100} × ${party.value}`,
            value: share,
          },
        ],
        rule: "In proportional representation the share of seats equals the share of votes.",
        ruleId: "seats-follow-votes",
        concept:
          "Every vote counts towards the result. But it is rare for one party to get more than half, so parties have to work together.",
        visual: { kind: "percent-grid", params: { pct: party.value, of: seats } },
        exam,
      }),
    },
  );
}

type Shift = "demand rises" | "demand falls" | "supply rises" | "supply falls";

const MARKETS: readonly (readonly [event: string, shift: Shift])[] = [
  ["Frost destroys half of the strawberries.", "supply falls"],
  ["A famous singer wears a certain hat, and everybody wants one.", "demand rises"],
  ["A new machine makes bicycles twice as fast.", "supply rises"],
  ["Doctors warn people not to eat a certain sweet.", "demand falls"],
  ["A heatwave begins, and everybody wants a fan.", "demand rises"],
  ["A ship with half of the country's coffee sinks.", "supply falls"],
  ["The summer brings a record harvest of apples.", "supply rises"],
  ["A better phone comes out, and nobody wants the old one.", "demand falls"],
  ["Three new bakeries open in one street.", "supply rises"],
  ["The largest brick factory closes for a year.", "supply falls"],
  ["A town grows, and many more people look for flats.", "demand rises"],
  ["Warm weather comes early, and few people still want coats.", "demand falls"],
];

function effectOf(shift: Shift): string {
  const up = shift === "demand rises" || shift === "supply falls";
  return `It ${up ? "rises" : "falls"}, because ${shift}.`;
}

function supplyAndDemand(level: Level, random: Random): MadeQuestion {
  const [event, shift] = pick(MARKETS, random);
  const up = shift === "demand rises" || shift === "supply falls";
  const question = `${event} What will probably happen to the price?`;
  const teaching = {
    hint: "Ask first: has the number of buyers changed, or the amount for sale?",
    ...taught({
      steps: [
        { say: `See what has changed: ${shift}.` },
        {
          say: "See what that does to the price.",
          expr: shift,
          value: up ? "price rises" : "price falls",
        },
      ],
      rule: "More buyers or fewer goods push a price up. Fewer buyers or more goods push it down.",
      ruleId: "buyers-and-goods-move-prices",
      concept:
        "A price is a kind of balance. When many people want few things, sellers can ask for more.",
      visual: {
        kind: "graph",
        params: {
          kind: "line",
          xs: [1, 2, 3, 4, 5],
          ys: [10, 8, 6, 4, 2],
          xLabel: "amount for sale",
          yLabel: "price",
          title: "The more there is, the lower the price",
        },
      },
    }),
  };
  if (level === 0) {
    const [answer, other] = up ? ["It rises", "It falls"] : ["It falls", "It rises"];
    return {
      type: "binary",
      question,
      answer,
      options: ["It rises", "It falls"],
      feedback: { [other]: effectOf(shift) },
      ...teaching,
    };
  }
  if (level === 1) {
    const shifts: Shift[] = ["demand rises", "demand falls", "supply rises", "supply falls"];
    return choice(
      question,
      effectOf(shift),
      shifts
        .filter((other) => other !== shift)
        .map(
          (other): Mistake => [
            effectOf(other),
            `Look at what changed: ${shift.startsWith("demand") ? "how many people want it" : "how much there is to buy"}.`,
          ],
        ),
      random,
      teaching,
    );
  }
  const rising = shuffled(MARKETS, random).filter(([, s]) => effectOf(s).startsWith("It rises"));
  const falling = shuffled(MARKETS, random).filter(([, s]) => effectOf(s).startsWith("It falls"));
  const asCase = ([text, s]: (typeof MARKETS)[number]): Reasoned => [
    text.replace(/\.$/, ""),
    effectOf(s),
  ];
  const { hint, teach } = teaching;
  const { steps: _, visual, rule = "", ruleId = "", concept = "" } = teach ?? {};
  return sortInto(
    "What happens to the price in each case?",
    {
      "price rises": rising.map(asCase),
      "price falls": falling.map(asCase),
    },
    4,
    {
      hint,
      method: "Ask in each case: are there more or fewer buyers, more or fewer goods?",
      rule,
      ruleId,
      concept,
      visual: visual ?? { kind: "graph" },
    },
    random,
  );
}

function interest(level: Level, random: Random): MadeQuestion {
  const sum = 100 * randInt(2, 9, random);
  const rate = pick([2, 3, 4, 5, 10], random);
  const gain = (sum * rate) / 100;
  const lesson = {
    rule: "Interest for a year = amount × rate ÷ 100.",
    ruleId: "amount-times-rate",
    concept:
      "Interest is the price of money. You receive it when you lend to a bank, and you pay it when you borrow.",
  };
  const grows = [0, 1, 2, 3].map((year) => Math.round(sum * (1 + rate / 100) ** year));
  const visual = {
    kind: "graph",
    params: {
      kind: "bar",
      xs: [0, 1, 2, 3],
      ys: grows,
      categories: ["now", "1 year", "2 years", "3 years"],
      yLabel: "£",
    },
  };
  if (level === 0) {
    return numberChoice(
      `You put ${pounds(sum)} into a savings account that pays ${rate}% interest a year. How much interest do you get after one year?`,
      gain,
      [
        [sum + gain, "That is the whole amount. The question asks only for the interest."],
        [rate, `That would be the interest on ${pounds(100)}.`],
        [gain * 10, "Check the zeros: to find 1%, divide by 100."],
      ],
      random,
      {
        show: pounds,
        hint: "Find 1% first.",
        ...taught({
          steps: [
            { say: "Find 1%.", expr: `${pounds(sum)} ÷ 100`, value: pounds(sum / 100) },
            {
              say: "Multiply by the rate.",
              expr: `${pounds(sum / 100)} × ${rate}`,
              value: pounds(gain),
            },
          ],
          ...lesson,
          visual,
        }),
      },
    );
  }
  if (level === 1) {
    const after = sum + gain;
    const second = (after * rate) / 100;
    return numberChoice(
      `You save ${pounds(sum)} at ${rate}% interest a year and leave the interest in the account. How much is there after two years?`,
      Math.round((after + second) * 100) / 100,
      [
        [
          sum + 2 * gain,
          "You gave the second year the same interest. It is paid on the interest as well.",
        ],
        [after, "That is the amount after one year."],
        [2 * gain, "That is interest only, and without interest on interest."],
      ],
      random,
      {
        show: pounds,
        hint: "Work out the amount after one year. The second year starts from there.",
        ...taught({
          steps: [
            {
              say: "After one year:",
              expr: `${pounds(sum)} + ${pounds(gain)}`,
              value: pounds(after),
            },
            {
              say: `Interest of the second year: ${rate}% of the new amount.`,
              expr: `${pounds(after)} × ${rate} ÷ 100`,
              value: pounds(second),
            },
            {
              say: "Add it.",
              expr: `${pounds(after)} + ${pounds(second)}`,
              value: pounds(after + second),
            },
          ],
          ...lesson,
          visual,
          exam: {
            archetype: "Compound interest",
            trap: "Working out the interest once and doubling it.",
            check: "Is the second year's interest a little larger than the first?",
            marks: 3,
            commandWord: "Calculate",
            earns: ["the amount after one year", "the second year's interest", "the total"],
          },
        }),
      },
    );
  }
  const inflation = pick(
    [1, 2, 3, 4, 5, 6, 8].filter((other) => other !== rate),
    random,
  );
  const less = inflation > rate;
  const answers = {
    less: "You can buy less than before",
    more: "You can buy more than before",
    same: "You can buy exactly as much as before",
  };
  return choice(
    `Your savings earn ${rate}% a year. In the same year prices rise by ${inflation}%. What is true after a year?`,
    less ? answers.less : answers.more,
    [
      [
        less ? answers.more : answers.less,
        less
          ? "You have more pounds, but prices have risen even faster."
          : "Prices have risen, but your savings have grown faster.",
      ],
      [answers.same, "That would be true only if both had risen by the same percentage."],
    ],
    random,
    {
      hint: `Think of something that costs ${pounds(100)} now. What will it cost, and what will ${pounds(100)} of savings have become?`,
      ...taught({
        steps: [
          {
            say: `${pounds(100)} of savings grow.`,
            expr: `£100 + ${rate}%`,
            value: pounds(100 + rate),
          },
          {
            say: `Something that costs ${pounds(100)} becomes dearer.`,
            expr: `£100 + ${inflation}%`,
            value: pounds(100 + inflation),
          },
          {
            say: less
              ? "Now the savings are no longer enough for it."
              : "The savings are enough for it, and something is left.",
          },
        ],
        rule: "Savings keep their value only when the interest rate is at least as high as inflation.",
        ruleId: "interest-against-inflation",
        concept:
          "Money is worth what it can buy. When prices rise, every pound buys a little less.",
        visual: {
          kind: "bar-model",
          params: { op: "compare", x: 100 + rate, y: 100 + inflation, sym: "£" },
        },
      }),
    },
  );
}

const FREE = 12000;
const HIGHER_FROM = 50000;

function incomeTax(level: Level, random: Random): MadeQuestion {
  const income =
    1000 *
    (level === 1
      ? randInt(55, 90, random)
      : level === 0
        ? randInt(15, 45, random)
        : pick([15, 16, 20, 24, 25, 30, 32, 40, 48, 50], random));
  const basic = (Math.min(income, HIGHER_FROM) - FREE) * 0.2;
  const higher = Math.max(0, income - HIGHER_FROM) * 0.4;
  const tax = basic + higher;
  const rules =
    level === 1
      ? `In a country the first ${pounds(FREE)} of a year's income are free of tax. Income above that is taxed at 20%, and the part above ${pounds(HIGHER_FROM)} at 40%.`
      : `In a country the first ${pounds(FREE)} of a year's income are free of tax. The rest is taxed at 20%.`;
  const steps = [
    {
      say: `Find the part that is taxed at 20%.`,
      expr: `${pounds(Math.min(income, HIGHER_FROM))} − ${pounds(FREE)}`,
      value: pounds(Math.min(income, HIGHER_FROM) - FREE),
    },
    {
      say: "Take 20% of it.",
      expr: `${pounds(Math.min(income, HIGHER_FROM) - FREE)} × 0.2`,
      value: pounds(basic),
    },
    ...(higher > 0
      ? [
          {
            say: "Take 40% of the part above the higher limit.",
            expr: `${pounds(income - HIGHER_FROM)} × 0.4`,
            value: pounds(higher),
          },
          { say: "Add both.", expr: `${pounds(basic)} + ${pounds(higher)}`, value: pounds(tax) },
        ]
      : []),
  ];
  const lesson = {
    rule: "Each rate applies only to the part of the income that lies in its band.",
    ruleId: "tax-band-by-band",
    concept:
      "With bands, people who earn more pay a larger share, but nobody ends up with less money because of a pay rise.",
    visual: {
      kind: "bar-model",
      params: { op: "sub", x: income, y: tax, sym: "£" },
    },
    exam: {
      archetype: "Income tax with bands",
      trap: "Taxing the whole income at the highest rate.",
      check: "Is the tax less than the highest rate on everything?",
      marks: 3,
      commandWord: "Calculate",
      earns: ["the taxed part", "the tax of each band", "the total"],
    },
  };
  if (level === 2) {
    const share = (100 * tax) / income;
    return numberChoice(
      `${rules} Somebody earns ${pounds(income)}. What percentage of the whole income goes in tax?`,
      share,
      [
        [
          20,
          "That is the rate on the taxed part. The first part is free, so the share is smaller.",
        ],
        [(100 * FREE) / income, "That is the share of the income that is free of tax."],
        [100 - share, "That is the share the person keeps."],
      ],
      random,
      {
        show: (value) => `${Math.round(value * 10) / 10}%`,
        hint: "Work out the tax first. Then compare it with the whole income.",
        ...taught({
          steps: [
            ...steps,
            {
              say: "Compare the tax with the whole income.",
              expr: `${pounds(tax)} ÷ ${pounds(income)} × 100`,
              value: `${Math.round(share * 10) / 10}%`,
            },
          ],
          ...lesson,
        }),
      },
    );
  }
  return numberChoice(
    `${rules} How much tax does somebody with an income of ${pounds(income)} pay?`,
    tax,
    [
      [
        level === 1 ? (income - FREE) * 0.4 : income * 0.2,
        level === 1
          ? "Only the part above the higher limit is taxed at 40%."
          : `The first ${pounds(FREE)} are free.`,
      ],
      [
        level === 1 ? (income - FREE) * 0.2 : income - FREE,
        level === 1
          ? "The part above the higher limit is taxed at 40%."
          : "That is the part that is taxed. Take 20% of it.",
      ],
      [income - tax, "That is what the person keeps."],
    ],
    random,
    {
      show: pounds,
      step: 100,
      hint: "Split the income into its bands first.",
      ...taught({ steps, ...lesson }),
    },
  );
}

export const citizenshipStrand: Strand = {
  strand: "Citizenship and economics",
  topics: [
    {
      id: "citizenship-fair-shares",
      title: "Fair shares",
      year: 4,
      emoji: "🤝",
      intro:
        "You have wishes, rights and pocket money, and so has everybody else. Learn to choose well and to be fair.",
      skills: [
        {
          id: "economics-needs-and-wants",
          label: "Needs and wants",
          year: 2,
          emoji: "🛒",
          make: needsAndWants,
        },
        {
          id: "economics-saving-and-spending",
          label: "Saving and spending",
          year: 5,
          emoji: "🐷",
          needs: ["economics-needs-and-wants"],
          make: saving,
        },
        {
          id: "citizenship-rights-and-responsibilities",
          label: "Rights and responsibilities",
          year: 5,
          emoji: "🤝",
          make: rights,
        },
      ],
    },
    {
      id: "citizenship-deciding-together",
      title: "Deciding together",
      year: 7,
      emoji: "🗳️",
      intro:
        "Millions of people have to live by the same rules. Democracy is the art of making them together.",
      skills: [
        {
          id: "citizenship-parliament-and-laws",
          label: "Parliament and laws",
          year: 6,
          emoji: "🏛️",
          make: parliament,
        },
        {
          id: "citizenship-elections",
          label: "Elections and seats",
          year: 7,
          emoji: "🗳️",
          needs: ["citizenship-parliament-and-laws"],
          make: elections,
        },
      ],
    },
    {
      id: "economics-prices-interest-and-tax",
      title: "Prices, interest and tax",
      year: 10,
      emoji: "💷",
      intro:
        "Why do prices change, what does borrowing cost, and where does tax come from? These questions will follow you all your life.",
      skills: [
        {
          id: "economics-supply-and-demand",
          label: "Supply and demand",
          year: 9,
          emoji: "🍓",
          make: supplyAndDemand,
        },
        {
          id: "economics-interest-and-inflation",
          label: "Interest and inflation",
          year: 10,
          emoji: "🏦",
          needs: ["economics-saving-and-spending"],
          make: interest,
        },
        {
          id: "economics-income-tax",
          label: "Income tax",
          year: 11,
          emoji: "🧾",
          needs: ["economics-interest-and-inflation"],
          make: incomeTax,
        },
      ],
    },
  ],
};
