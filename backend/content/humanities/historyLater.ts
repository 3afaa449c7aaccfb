import type { Level, MadeQuestion, Random, Topic } from "../types.ts";
import {
  askFact,
  type DatedEvent,
  type Fact,
  IN_ORDER,
  type Lesson,
  matchFacts,
  orderEvents,
  orderSteps,
  type Reasoned,
  sortInto,
  tickAll,
  timelineOf,
  WORD_MEANINGS,
} from "./facts.ts";
import {
  INK,
  labelTheParts,
  nameThePart,
  type Picture,
  pressThePart,
  type Stroke,
} from "./pictures.ts";
import { type Explained, explainWhy } from "./reasons.ts";

const STONE = "#d6d3d1";

/** A wall or tower with a toothed top. */
function battlements(x: number, y: number, w: number, h: number): Stroke[] {
  const teeth = Math.floor(w / 12);
  return [
    { t: "rect", x, y, w, h, fill: STONE, stroke: INK, sw: 1.5 },
    ...Array.from({ length: Math.ceil(teeth / 2) }, (_, i): Stroke => {
      const side = w / (2 * Math.ceil(teeth / 2) - 1);
      return {
        t: "rect",
        x: x + 2 * i * side,
        y: y - 8,
        w: side,
        h: 8,
        fill: STONE,
        stroke: INK,
        sw: 1.5,
      };
    }),
  ];
}

const CASTLE: Picture = {
  w: 320,
  h: 272,
  draw: [
    { t: "rect", x: 0, y: 0, w: 320, h: 272, fill: "#e0f2fe", stroke: "#e0f2fe" },
    { t: "rect", x: 0, y: 180, w: 320, h: 92, fill: "#bbf7d0", stroke: "#bbf7d0" },
    ...battlements(120, 50, 80, 90),
    ...battlements(56, 120, 208, 62),
    ...battlements(36, 92, 38, 90),
    ...battlements(246, 92, 38, 90),
    ...battlements(134, 106, 52, 76),
    { t: "path", d: "M 146 182 V 150 A 14 14 0 0 1 174 150 V 182 Z", fill: "#57534e", stroke: INK },
    { t: "rect", x: 0, y: 190, w: 320, h: 26, fill: "#60a5fa", stroke: "#2563eb", sw: 1.5 },
    { t: "poly", points: "146,182 174,182 182,222 138,222", fill: "#b45309", stroke: INK, w: 1.5 },
    { t: "line", x1: 55, y1: 120, x2: 55, y2: 142, stroke: INK, w: 4 },
    { t: "line", x1: 265, y1: 120, x2: 265, y2: 142, stroke: INK, w: 4 },
  ],
  parts: [
    {
      name: "keep",
      x: 160,
      y: 72,
      label: [160, 22],
      says: "The keep is the tall, strong tower in the middle: the last place to defend.",
    },
    {
      name: "moat",
      x: 48,
      y: 203,
      label: [52, 250],
      says: "The moat is the water around the castle. It keeps attackers away from the walls.",
    },
    {
      name: "drawbridge",
      x: 160,
      y: 206,
      label: [160, 250],
      says: "The drawbridge crosses the moat. It is pulled up when enemies come.",
    },
    {
      name: "gatehouse",
      x: 160,
      y: 124,
      says: "The gatehouse guards the way in.",
    },
    {
      name: "curtain wall",
      x: 218,
      y: 150,
      label: [268, 250],
      says: "The curtain wall is the high wall that goes all the way round.",
    },
    {
      name: "arrow slit",
      x: 55,
      y: 130,
      label: [52, 66],
      says: "An arrow slit is a narrow gap: easy to shoot out of, hard to shoot into.",
    },
  ],
};

const CASTLE_LESSON: Lesson = {
  hint: "Ask what each part was for: to see, to stop, to shoot or to hide?",
  method: "Imagine that you attack the castle, and see what stops you.",
  rule: "Every part of a castle answers one way of attacking it.",
  ruleId: "each-part-stops-an-attack",
  concept:
    "Castles were homes, but also machines for defence. When attackers found new ways in, builders found new ways to stop them.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["keep", "curtain wall", "gatehouse", "moat"],
      xs: [40, 73, 41, 20],
      ys: [82, 34, 42, 5],
      shape: "castle",
    },
  },
};

function castleParts(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return nameThePart(
      CASTLE,
      "What is the marked part of the castle called?",
      CASTLE_LESSON,
      random,
    );
  }
  if (level === 1) {
    const uses: Record<string, string> = {
      keep: "Where would the last defenders hide? Press it.",
      moat: "What keeps ladders and diggers away from the walls? Press it.",
      drawbridge: "What is pulled up when enemies come? Press it.",
      gatehouse: "Which building guards the way in? Press it.",
      "curtain wall": "Which part goes all the way round the castle? Press it.",
      "arrow slit": "Where can an archer shoot and still be safe? Press it.",
    };
    return pressThePart(CASTLE, ({ name }) => uses[name] ?? name, [52, 40], CASTLE_LESSON, random);
  }
  return labelTheParts(CASTLE, "Give every marked part its name.", 3, CASTLE_LESSON, random);
}

const NORMAN_WORDS: readonly Fact[] = [
  [
    "Domesday Book",
    "a list of who owned what in England",
    "The Domesday Book listed who owned what.",
  ],
  ["motte", "the mound of earth that carried a castle", "A motte was the mound under a castle."],
  [
    "bailey",
    "the yard inside a castle's fence",
    "The bailey was the yard, with stables and a hall.",
  ],
  [
    "feudal system",
    "land given in return for service",
    "In the feudal system the king gave land, and lords gave him soldiers in return.",
  ],
  [
    "Harrying of the North",
    "the burning of villages to punish a revolt",
    "In the Harrying of the North William's army burned villages and food.",
  ],
  [
    "villein",
    "a peasant who had to work for a lord",
    "A villein farmed a little land and had to work for the lord.",
  ],
  [
    "Bayeux Tapestry",
    "the long embroidered cloth that tells of the conquest",
    "The Bayeux Tapestry tells the story of the conquest in stitches.",
  ],
  [
    "baron",
    "a powerful lord who held land from the king",
    "A baron held land from the king and sent him knights.",
  ],
  ["knight", "a soldier trained to fight on horseback", "A knight fought on horseback."],
  [
    "fyrd",
    "the English army of farmers called up to fight",
    "The fyrd was an army of farmers who were called up when they were needed.",
  ],
  ["manor", "a lord's land with its village", "A manor was a lord's land with its village."],
  [
    "housecarl",
    "a trained soldier of the English king's guard",
    "Housecarls were the trained soldiers round the English king.",
  ],
];

const CLAIMS_1066: readonly Fact[] = [
  [
    "Harold Godwinson",
    "the most powerful English earl",
    "Harold Godwinson was the most powerful English earl.",
  ],
  [
    "William of Normandy",
    "said that the old king had promised him the throne",
    "William said that Edward the Confessor had promised him the throne.",
  ],
  [
    "Harald Hardrada",
    "the king of Norway",
    "Harald Hardrada was king of Norway and a famous warrior.",
  ],
  [
    "Edgar the Atheling",
    "the last boy of the old royal family",
    "Edgar belonged to the royal family but was only a boy.",
  ],
];

const CONQUEST = [
  "Edward the Confessor dies and Harold is crowned",
  "The king of Norway lands in the north",
  "Harold wins the Battle of Stamford Bridge",
  "William's ships land at Pevensey",
  "Harold is killed in the Battle of Hastings",
  "William is crowned on Christmas Day",
  "The Domesday Book is written",
];

const CONQUEST_LESSON: Lesson = {
  hint: "Harold had to fight twice in one autumn: first in the north, then in the south.",
  method: "Follow King Harold through the year 1066.",
  rule: "Ask who wanted power, what right they claimed and what force they had.",
  ruleId: "claim-and-force",
  concept:
    "Winning one battle did not make William safe. Castles, new lords and the Domesday Book gave him control.",
  visual: {
    kind: "map",
    params: {
      places: ["London", "Stamford Bridge", "Hastings", "Normandy"],
      land: "england-and-normandy",
      xs: [61, 52, 69, 61],
      ys: [48, 90, 38, 11],
      routes: [0, 1, 1, 0, 0, 2, 3, 2],
      compass: true,
      title: "Autumn 1066",
    },
    caption: "Harold marched north, back to London and on to Hastings.",
  },
  exam: {
    archetype: "Why did one side win?",
    trap: "Telling the story of the battle without saying why it went that way.",
    check: "Does each paragraph begin with a reason?",
    marks: 8,
    commandWord: "Explain",
    earns: ["reasons from both sides", "how each reason changed the result"],
  },
};

function normanConquest(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return askFact(
      NORMAN_WORDS,
      0,
      (means) => `What do we call ${means}?`,
      { ...CONQUEST_LESSON, ...WORD_MEANINGS },
      random,
    );
  }
  if (level === 1) {
    return matchFacts(
      "In 1066 several people wanted the English throne. Who was who?",
      CLAIMS_1066,
      random() < 0.5 ? 3 : 4,
      CONQUEST_LESSON,
      random,
    );
  }
  return orderSteps(
    "Put the events of the Norman Conquest in order.",
    CONQUEST,
    5,
    CONQUEST_LESSON,
    random,
  );
}

const MACHINES: readonly Fact[] = [
  [
    "spinning jenny",
    "one worker could spin many threads at once",
    "With the spinning jenny one worker could spin many threads at once.",
  ],
  [
    "steam engine",
    "factories no longer needed wind or rivers",
    "Steam engines could drive machines anywhere, without wind or a river.",
  ],
  ["power loom", "cloth was woven by machine", "The power loom wove cloth by machine."],
  [
    "canal",
    "boats could carry heavy coal to the towns",
    "Canals let boats carry heavy loads of coal.",
  ],
  [
    "railway",
    "people could cross the country in a day",
    "By railway people could cross the country in a day.",
  ],
  [
    "safety lamp",
    "miners could see without causing explosions",
    "The safety lamp gave light in mines without setting gas on fire.",
  ],
];

const CAUSE_OR_EFFECT = {
  cause: [
    [
      "Britain had plenty of coal and iron",
      "They were needed before machines could be built and run.",
    ],
    ["Merchants had money to build factories", "Somebody had to pay for the first machines."],
    ["Inventors built new machines", "Without machines there would have been no factories."],
    ["Farms grew more food with fewer workers", "So people were free to work elsewhere."],
  ],
  effect: [
    ["Towns grew fast and became crowded", "People moved there to work in the new factories."],
    ["Children worked long hours in mills", "Factories wanted cheap workers."],
    ["Smoke darkened the air of the towns", "It came from the new factories and their coal."],
    ["Parliament made laws to protect workers", "The laws answered what factories had done."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const INDUSTRY_EVENTS: readonly DatedEvent[] = [
  [1712, "A steam engine pumps water out of a mine"],
  [1764, "The spinning jenny is invented"],
  [1825, "The first public steam railway opens"],
  [1833, "A law limits children's work in mills"],
  [1842, "A law keeps young children out of the mines"],
  [1870, "A law brings schools to every district"],
];

const INDUSTRY_LESSON: Lesson = {
  hint: "Ask whether it made the factories possible or came because of them.",
  method: "Put the change into the middle: what led to it, and what came out of it?",
  rule: "A cause comes before a change and helps to bring it about. An effect comes out of it.",
  ruleId: "cause-before-effect",
  concept:
    "Machines made goods cheap and some people rich. They also brought crowded towns and dangerous work, until laws set limits.",
  visual: timelineOf(INDUSTRY_EVENTS),
};

function industrialRevolution(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return matchFacts(
      "What did each of these change? Match them.",
      MACHINES,
      4,
      INDUSTRY_LESSON,
      random,
    );
  }
  if (level === 1) {
    return sortInto(
      "Was it a cause or an effect of the Industrial Revolution?",
      CAUSE_OR_EFFECT,
      5,
      INDUSTRY_LESSON,
      random,
    );
  }
  return orderEvents(
    "Put these events of the Industrial Revolution in order.",
    INDUSTRY_EVENTS,
    4,
    { ...INDUSTRY_LESSON, ...IN_ORDER },
    random,
  );
}

const ABOLITION_PEOPLE: readonly Fact[] = (
  [
    ["Olaudah Equiano", "wrote a book about being enslaved as a child"],
    ["William Wilberforce", "spoke against the slave trade in Parliament for many years"],
    ["Toussaint Louverture", "led enslaved people to freedom in what is now Haiti"],
    ["Harriet Tubman", "escaped from slavery and then led others to freedom in the USA"],
    ["Thomas Clarkson", "travelled through Britain to collect evidence from sailors"],
    ["Nanny of the Maroons", "led free communities against British soldiers in Jamaica"],
    ["Phillis Wheatley", "was enslaved as a child and became a famous poet"],
    ["Frederick Douglass", "escaped from slavery and became a great speaker and writer"],
    ["Granville Sharp", "helped enslaved people to fight for their freedom in English courts"],
    ["Josiah Wedgwood", "made a badge against slavery that many people wore"],
    ["Sam Sharpe", "led a great uprising in Jamaica at Christmas 1831"],
  ] as const
).map(([name, did]) => [name, did, `${name} ${did}.`]);

const ABOLITION_EVENTS: readonly DatedEvent[] = [
  [1562, "John Hawkins makes the first English slave-trading voyage"],
  [1789, "Olaudah Equiano publishes the story of his life"],
  [1791, "Enslaved people rise up in what is now Haiti"],
  [1807, "Parliament bans the slave trade"],
  [1833, "Parliament votes to end slavery in most of the empire"],
  [1865, "The USA ends slavery"],
];

const ABOLITION_LESSON: Lesson = {
  hint: "Enslaved people and campaigners in Britain both took part in ending it.",
  method: "Look at those who resisted, those who told the story and those who made the laws.",
  rule: "Great changes have many causes and many people behind them.",
  ruleId: "many-causes-many-people",
  concept:
    "Ships took more than 12 million African people across the Atlantic by force. They were people with names, skills and families, and they resisted from the beginning.",
  visual: {
    kind: "map",
    params: {
      places: ["Britain", "West Africa", "Americas"],
      land: "atlantic",
      xs: [75, 75, 22],
      ys: [91, 46, 57],
      routes: [0, 1, 1, 2, 2, 0],
      compass: true,
      title: "The Atlantic slave trade",
    },
    caption:
      "Goods went to Africa, enslaved people to the Americas, and sugar and cotton to Britain.",
  },
};

function slaveryAndAbolition(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return askFact(
      ABOLITION_PEOPLE,
      1,
      (name) => `Finish the sentence.\n${name} …`,
      ABOLITION_LESSON,
      random,
    );
  }
  if (level === 1) {
    return tickAll(
      "What helped to bring the British slave trade to an end?",
      [
        ["Enslaved people resisted and rebelled", "Uprisings showed that slavery could not last."],
        ["Families refused to buy sugar grown by enslaved people", "It cost the traders money."],
        [
          "Hundreds of thousands signed petitions",
          "Parliament saw how many people were against it.",
        ],
        ["Survivors told what they had lived through", "Readers could no longer look away."],
      ],
      [
        ["Plantation owners asked Parliament to stop it", "They fought to keep it."],
        [
          "Enslaved people were paid for their work",
          "They were not paid, not even when slavery ended.",
        ],
        [
          "All the people of Britain voted on it",
          "Most people could not vote. Parliament decided.",
        ],
        [
          "Traders had never earned money with it",
          "They earned a great deal, which made it hard to end.",
        ],
      ],
      ABOLITION_LESSON,
      random,
    );
  }
  return orderEvents(
    "Put these events in order.",
    ABOLITION_EVENTS,
    4,
    { ...ABOLITION_LESSON, ...IN_ORDER },
    random,
  );
}

const WARS = {
  "First World War": [
    ["the murder of Franz Ferdinand in Sarajevo", "It set off the war in 1914."],
    ["the Battle of the Somme", "It was fought in 1916."],
    ["years in the trenches of the Western Front", "Neither side could move forward for long."],
    ["the Treaty of Versailles at its end", "It was signed in 1919."],
  ],
  "Second World War": [
    ["the Blitz", "German aircraft bombed British cities in 1940 and 1941."],
    ["the Holocaust", "The Nazis murdered six million Jewish people, and many others."],
    ["the D-Day landings", "Allied soldiers landed in Normandy in 1944."],
    ["atomic bombs on two Japanese cities", "They were dropped in August 1945."],
    ["the evacuation from Dunkirk", "More than 300,000 soldiers were rescued in 1940."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const ROAD_TO_WAR: readonly Fact[] = [
  [
    "militarism",
    "building up large armies and navies",
    "Militarism means building up armies and navies and being ready to use them.",
  ],
  [
    "alliances",
    "promises to fight for each other",
    "Alliances turned a quarrel between two countries into a war between many.",
  ],
  [
    "imperialism",
    "competing for colonies",
    "Imperialism made the great powers compete for land overseas.",
  ],
  [
    "nationalism",
    "believing that one's own nation comes first",
    "Nationalism made people put their own nation above all others.",
  ],
];

const WAR_WORDS: readonly Fact[] = [
  ...ROAD_TO_WAR,
  ["armistice", "an agreement to stop fighting", "An armistice is an agreement to stop fighting."],
  ["conscription", "the duty to join the army", "Conscription is the duty to join the army."],
  [
    "appeasement",
    "giving in to demands in the hope of peace",
    "Appeasement means giving in to demands in the hope of peace.",
  ],
  [
    "propaganda",
    "one-sided messages to win people over",
    "Propaganda tells only one side, to win people over.",
  ],
  [
    "rationing",
    "a fixed share of food for everybody",
    "With rationing everybody got a fixed share of food.",
  ],
  [
    "evacuation",
    "moving people out of danger",
    "In the evacuation children were moved out of cities that could be bombed.",
  ],
  [
    "reparations",
    "money that the losers had to pay",
    "Reparations are what the losers of a war have to pay.",
  ],
  [
    "blackout",
    "hiding every light from enemy aircraft",
    "In the blackout every light was hidden from enemy aircraft.",
  ],
];

const WAR_EVENTS: readonly DatedEvent[] = [
  [1914, "Britain enters the First World War"],
  [1916, "The Battle of the Somme is fought"],
  [1919, "The Treaty of Versailles is signed"],
  [1933, "Hitler becomes chancellor of Germany"],
  [1939, "Germany invades Poland"],
  [1944, "Allied soldiers land in Normandy"],
  [1945, "The Second World War ends"],
];

const WAR_LESSON: Lesson = {
  hint: "The First World War was fought from 1914 to 1918, the Second from 1939 to 1945.",
  method: "Place each event on the line between 1914 and 1945.",
  rule: "Tell the spark from the causes: a spark sets off what has been building up.",
  ruleId: "spark-and-causes",
  concept:
    "Wars do not begin on one day. Fears, promises and ambitions build up for years before one event sets them off.",
  visual: timelineOf(WAR_EVENTS),
};

function worldWars(level: Level, random: Random): MadeQuestion {
  if (level === 0) return sortInto("Which war does each belong to?", WARS, 5, WAR_LESSON, random);
  if (level === 1) {
    return random() < 0.5
      ? askFact(
          WAR_WORDS,
          0,
          (means) => `Which word from the time of the world wars means “${means}”?`,
          { ...WAR_LESSON, ...WORD_MEANINGS },
          random,
        )
      : matchFacts(
          "Match these causes of the First World War with their meanings.",
          ROAD_TO_WAR,
          4,
          { ...WAR_LESSON, ...WORD_MEANINGS },
          random,
        );
  }
  return orderEvents(
    "Put these events in order.",
    WAR_EVENTS,
    5,
    { ...WAR_LESSON, ...IN_ORDER },
    random,
  );
}

const WHY_IN_HISTORY: readonly Explained[] = [
  {
    why: "war broke out in Europe in 1914",
    verdict:
      "I think the alliances were the most important reason, because without them the war would have stayed a small one.",
    reasons: [
      {
        label: "alliances between the great powers",
        terms: ["alliance", "alliances", "allies", "promised to fight"],
        says: "The great powers had formed alliances, so a quarrel between Austria-Hungary and Serbia drew in one country after another.",
      },
      {
        label: "an arms race",
        terms: ["arms race", "militarism", "navy", "navies", "armies", "weapons"],
        says: "Countries had built up huge armies and navies, which made war seem possible and even easy to win.",
      },
      {
        label: "the murder in Sarajevo",
        terms: [
          "assassination",
          "assassinated",
          "murder",
          "murdered",
          "Franz Ferdinand",
          "Sarajevo",
        ],
        says: "Franz Ferdinand was murdered in Sarajevo, and as a result Austria-Hungary declared war on Serbia.",
      },
      {
        label: "rivalry for colonies",
        terms: ["empire", "empires", "colony", "colonies", "imperialism"],
        says: "The great powers competed for colonies, so they distrusted each other long before the war.",
      },
    ],
  },
  {
    why: "Britain was the first country to become industrial",
    verdict:
      "I think coal was the most important reason, because machines could not have run without it.",
    reasons: [
      {
        label: "coal and iron",
        terms: ["coal", "iron"],
        says: "Britain had a lot of coal close to the surface, so factories had cheap fuel for their steam engines.",
      },
      {
        label: "money to invest",
        terms: ["money", "invest", "invested", "banks", "capital", "profit", "profits"],
        says: "Merchants had made profits from trade, some of it from slavery, and this meant that they could invest in factories.",
      },
      {
        label: "inventions",
        terms: ["invention", "inventions", "inventors", "machine", "machines", "spinning jenny"],
        says: "Inventors built new machines for spinning, which made thread much faster to produce.",
      },
      {
        label: "transport by water and rail",
        terms: ["canal", "canals", "railway", "railways", "transport", "ports"],
        says: "Canals linked the mines to the towns, so heavy goods could be moved cheaply.",
      },
    ],
  },
  {
    why: "some women in Britain won the right to vote in 1918",
    verdict:
      "I think the campaigns were the most important reason, because without them nobody would have had to answer the question.",
    reasons: [
      {
        label: "campaigns by suffragists and suffragettes",
        terms: [
          "suffragette",
          "suffragettes",
          "suffragist",
          "suffragists",
          "campaign",
          "campaigned",
          "protest",
          "protests",
        ],
        says: "Suffragists and suffragettes had campaigned for decades, so politicians could no longer ignore the question.",
      },
      {
        label: "women's work in the war",
        terms: [
          "war work",
          "war effort",
          "during the war",
          "in the war",
          "men's jobs",
          "worked",
          "factories",
          "munitions",
          "nurses",
          "farms",
        ],
        says: "In the war women worked in munitions factories and on farms, and as a result more people accepted them as equal citizens.",
      },
      {
        label: "new rules for men's votes",
        terms: ["soldiers", "voting law", "electoral", "reform"],
        says: "The voting law had to be changed for returning soldiers, so it was a good moment to include women as well.",
      },
    ],
  },
  {
    why: "Hitler was able to come to power in 1933",
    verdict:
      "I think unemployment was the most important reason, because before the crash very few people had voted for him.",
    reasons: [
      {
        label: "unemployment after the crash of 1929",
        terms: ["unemployment", "unemployed", "depression", "crash", "jobs"],
        says: "After the crash of 1929 millions were unemployed, so many voters turned to a party that promised work.",
      },
      {
        label: "anger about the Treaty of Versailles",
        terms: ["versailles", "treaty", "reparations"],
        says: "Many Germans hated the Treaty of Versailles, and that is why Hitler's promise to undo it was popular.",
      },
      {
        label: "weak governments",
        terms: ["weak", "coalition", "coalitions", "president", "hindenburg", "papen"],
        says: "Governments were weak and changed often, so President Hindenburg was persuaded to make Hitler chancellor.",
      },
      {
        label: "propaganda and violence",
        terms: ["propaganda", "speeches", "posters", "violence"],
        says: "Nazi propaganda gave simple and false answers to every problem, which made many voters look for someone to blame.",
      },
    ],
  },
  {
    why: "the wartime allies became enemies after 1945",
    verdict:
      "I think the opposite beliefs were the most important reason, because they made each side expect the worst of the other.",
    reasons: [
      {
        label: "opposite beliefs",
        terms: [
          "communism",
          "communist",
          "capitalism",
          "capitalist",
          "beliefs",
          "ideology",
          "ideologies",
        ],
        says: "The USSR was communist and the USA was capitalist, so each side saw the other as a threat to its way of life.",
      },
      {
        label: "Soviet control of Eastern Europe",
        terms: ["eastern europe", "poland", "satellite", "iron curtain"],
        says: "Stalin kept control of Eastern Europe, which made the West fear that communism would spread.",
      },
      {
        label: "the atomic bomb",
        terms: ["atomic", "nuclear", "bomb", "bombs"],
        says: "The USA had kept its atomic bomb secret, and this meant that Stalin trusted his ally even less.",
      },
    ],
  },
];

const EXPLAIN_LESSON: Lesson = {
  hint: "Name one reason. Then finish this sentence: “This mattered because …”",
  method: "Name a reason, then say what it led to.",
  rule: "Reason + “because” or “so” + what it led to = an explanation.",
  ruleId: "name-it-then-explain-it",
  concept:
    "A list of reasons only tells what was there. An explanation shows how one thing led to another.",
  visual: {
    kind: "cycle",
    params: { linear: true, stages: ["Reason", "because …", "Effect", "Weigh up"] },
  },
  exam: {
    archetype: "Explain why",
    trap: "Telling what happened instead of why it happened.",
    check: "Underline your linking words. Is there one for every reason?",
    marks: 4,
    commandWord: "Explain",
    earns: ["each reason that fits", "showing how it led to the event"],
  },
};

const SIDES = {
  "with the USA (NATO)": [
    ["the United Kingdom", "It was a founder of NATO in 1949."],
    ["West Germany", "It joined NATO in 1955."],
    ["Canada", "It was a founder of NATO in 1949."],
    ["Italy", "It was a founder of NATO in 1949."],
  ],
  "with the USSR (Warsaw Pact)": [
    ["Poland", "The Warsaw Pact is named after its capital."],
    ["East Germany", "It joined the Warsaw Pact."],
    ["Hungary", "Soviet tanks put down its uprising in 1956."],
    ["Czechoslovakia", "Warsaw Pact troops ended the Prague Spring in 1968."],
    ["Bulgaria", "It was a founder of the Warsaw Pact in 1955."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const COLD_WAR_WORDS: readonly Fact[] = [
  [
    "containment",
    "stopping communism from spreading",
    "Containment was the US aim of stopping communism from spreading.",
  ],
  [
    "Iron Curtain",
    "the border between communist East and West",
    "The Iron Curtain divided Europe into East and West.",
  ],
  ["détente", "a time with less tension", "Détente was a time with less tension, in the 1970s."],
  [
    "arms race",
    "each side trying to have more weapons",
    "In the arms race each side tried to have more weapons.",
  ],
  [
    "proxy war",
    "a war in which the superpowers back opposite sides",
    "In a proxy war the superpowers back opposite sides instead of fighting each other.",
  ],
  ["glasnost", "Gorbachev's policy of openness", "Glasnost was Gorbachev's policy of openness."],
  [
    "perestroika",
    "Gorbachev's rebuilding of the economy",
    "Perestroika was Gorbachev's rebuilding of the economy.",
  ],
  [
    "superpower",
    "a state far stronger than most others",
    "The USA and the USSR were superpowers, far stronger than most others.",
  ],
  [
    "satellite state",
    "a country controlled by a stronger neighbour",
    "A satellite state is controlled by a stronger neighbour.",
  ],
  [
    "deterrence",
    "keeping an enemy from attacking by the threat to strike back",
    "Deterrence keeps an enemy from attacking by the threat to strike back.",
  ],
  [
    "airlift",
    "supplying a city by plane",
    "In the Berlin Airlift planes brought food and coal to West Berlin.",
  ],
  [
    "defector",
    "a person who leaves one side for the other",
    "A defector leaves one side for the other.",
  ],
];

const COLD_WAR_EVENTS: readonly DatedEvent[] = [
  [1945, "The Allies meet at Yalta"],
  [1948, "The Berlin Blockade begins"],
  [1949, "NATO is founded"],
  [1955, "The Warsaw Pact is signed"],
  [1961, "The Berlin Wall is built"],
  [1962, "The Cuban Missile Crisis"],
  [1968, "Troops end the Prague Spring"],
  [1985, "Gorbachev becomes Soviet leader"],
  [1989, "The Berlin Wall is opened"],
  [1991, "The Soviet Union ends"],
];

const COLD_WAR_LESSON: Lesson = {
  hint: "Tension rose until 1962, eased in the 1970s and ended after 1985.",
  method: "Ask how each step changed the tension between the two sides.",
  rule: "Tension rises when one side's safety looks like a threat to the other.",
  ruleId: "safety-looks-like-threat",
  concept:
    "Both superpowers said that they were only defending themselves. Each new weapon or alliance made the other side answer.",
  visual: timelineOf(
    [1948, 1955, 1962, 1989, 1991].flatMap((year) => COLD_WAR_EVENTS.filter(([y]) => y === year)),
  ),
  exam: {
    archetype: "Write an account of a crisis",
    trap: "Listing events without saying how each one raised or lowered the tension.",
    check: "Does every event begin with a link to the one before?",
    marks: 8,
    commandWord: "Write an account",
    earns: ["events in order", "how one event led to the next"],
  },
};

function coldWar(level: Level, random: Random): MadeQuestion {
  if (level === 0)
    return sortInto(
      "On which side were these countries?",
      SIDES,
      5,
      {
        ...COLD_WAR_LESSON,
        hint: "Picture a map of Europe with the Iron Curtain through Germany. Who lay east of it?",
        method: "Ask who lay east of the Iron Curtain.",
      },
      random,
    );
  if (level === 1) {
    return askFact(
      COLD_WAR_WORDS,
      0,
      (means) => `Which term from the Cold War means “${means}”?`,
      { ...COLD_WAR_LESSON, ...WORD_MEANINGS },
      random,
    );
  }
  return orderEvents(
    "Put these events of the Cold War in order.",
    COLD_WAR_EVENTS,
    5,
    { ...COLD_WAR_LESSON, ...IN_ORDER },
    random,
  );
}

export const laterHistoryTopics: Topic[] = [
  {
    id: "history-castles-and-conquest",
    title: "Castles and conquest",
    year: 7,
    emoji: "🏰",
    intro:
      "In 1066 several people wanted one throne. The winner built castles all over England to keep it.",
    skills: [
      {
        id: "history-parts-of-a-castle",
        label: "Parts of a castle",
        year: 7,
        emoji: "🏰",
        make: castleParts,
      },
      {
        id: "history-norman-conquest",
        label: "The Norman Conquest",
        year: 7,
        emoji: "👑",
        needs: ["history-anglo-saxons-and-vikings"],
        make: normanConquest,
      },
    ],
  },
  {
    id: "history-industry-and-freedom",
    title: "Industry and freedom",
    year: 8,
    emoji: "🏭",
    intro:
      "Machines changed how people worked and lived. In the same years people fought to end slavery. Both stories still shape the world.",
    skills: [
      {
        id: "history-industrial-revolution",
        label: "The Industrial Revolution",
        year: 8,
        emoji: "🏭",
        make: industrialRevolution,
      },
      {
        id: "history-slavery-and-abolition",
        label: "The slave trade and its end",
        year: 8,
        emoji: "⛓️",
        make: slaveryAndAbolition,
      },
    ],
  },
  {
    id: "history-a-century-of-conflict",
    title: "A century of conflict",
    year: 10,
    emoji: "🕊️",
    intro:
      "Two world wars and a long cold one changed every country in Europe. Understanding how they began is the best protection against the next.",
    skills: [
      {
        id: "history-world-wars",
        label: "The two world wars",
        year: 9,
        emoji: "🕊️",
        needs: ["history-industrial-revolution"],
        make: worldWars,
      },
      {
        id: "history-explaining-causes",
        label: "Explaining causes in writing",
        year: 10,
        emoji: "✍️",
        needs: ["history-world-wars"],
        make: (level, random) => explainWhy(WHY_IN_HISTORY, level, EXPLAIN_LESSON, random),
      },
      {
        id: "history-cold-war",
        label: "The Cold War",
        year: 11,
        emoji: "🧊",
        needs: ["history-world-wars"],
        make: coldWar,
      },
    ],
  },
];
