import type { Level, MadeQuestion, Random, Topic } from "../types.ts";
import { datesAndCenturies } from "./datesAndCenturies.ts";
import {
  askFact,
  type Claim,
  type DatedEvent,
  IN_ORDER,
  type Lesson,
  matchFacts,
  meanings,
  orderEvents,
  orderSteps,
  peopleWho,
  type Reasoned,
  sortInto,
  tickAll,
  timelineOf,
  trueOrFalse,
  WORD_MEANINGS,
} from "./facts.ts";
import { sources } from "./sources.ts";

const LONG_AGO: readonly Reasoned[] = [
  [
    "an oil lamp to light the bedroom",
    "There was no electricity, so people read by a small flame.",
  ],
  ["a well to fetch water from", "Many homes had no tap."],
  ["a cart to bring the milk", "There were no vans yet."],
  ["a feather to write with", "People dipped the tip of a feather into ink."],
  ["a tub and a board to wash clothes", "Clothes were washed by hand."],
  ["a chamber pot under the bed", "Many homes had no toilet indoors."],
];

const TODAY: readonly Reasoned[] = [
  ["a lamp with a switch", "It needs electricity."],
  ["a machine that washes clothes", "It needs electricity."],
  ["a van that brings parcels", "It has an engine."],
  ["a tablet to learn with", "Computers are quite new."],
  ["a video call to Grandma", "It needs the internet."],
  ["a fridge to keep food cold", "It needs electricity."],
];

const ALWAYS: readonly Reasoned[] = [
  ["a ball to play with", "Children have always played with balls."],
  ["a book full of stories", "There were books long ago, and there are books now."],
  ["a skipping rope", "Children skipped long ago and still do."],
  ["a wooden spoon for cooking", "People have cooked with wooden spoons for a very long time."],
];

const LONG_AGO_LESSON: Lesson = {
  hint: "Think of a home without electricity.",
  method: "Ask of each thing: does it need electricity, an engine or a computer?",
  rule: "Things that need electricity, engines or computers are newer.",
  ruleId: "what-does-it-need",
  concept:
    "When a new thing is invented, everyday life changes. That is how we can tell times apart.",
  visual: {
    kind: "timeline",
    params: {
      start: 1900,
      end: 2030,
      years: [1905, 1935, 1965, 2005],
      events: ["candles and coal fires", "electric lamps", "washing machines", "smartphones"],
    },
    caption: "How homes changed in about a hundred years.",
  },
};

function longAgo(level: Level, random: Random): MadeQuestion {
  if (level === 2) {
    return sortInto(
      "Which things belong to long ago, which to today, and which to both?",
      { "long ago": LONG_AGO, today: TODAY, both: ALWAYS },
      6,
      {
        ...LONG_AGO_LESSON,
        visual: {
          kind: "venn",
          params: { a: "long ago", b: "today", onlyA: 6, both: 4, onlyB: 6 },
          caption: "Some things belong to both times.",
        },
      },
      random,
    );
  }
  return sortInto(
    "Your great-great-grandparents were children long ago. What did people use then, and what do we use today?",
    { "long ago": LONG_AGO, today: TODAY },
    level === 0 ? 3 : 5,
    LONG_AGO_LESSON,
    random,
  );
}

const WELL_KNOWN = peopleWho([
  ["Florence Nightingale", "made army hospitals clean and safe"],
  ["Neil Armstrong", "was the first person to walk on the Moon"],
  ["Louis Braille", "invented a way to read with the fingers"],
  ["Amelia Earhart", "was the first woman to fly alone across the Atlantic"],
  ["Mary Anning", "found fossils of huge sea reptiles"],
  ["Rosa Parks", "would not obey an unfair rule about bus seats"],
  ["Isaac Newton", "studied why things fall to the ground"],
  ["Queen Victoria", "ruled Britain for more than 63 years"],
  ["Christopher Columbus", "sailed from Spain to the Caribbean in 1492"],
  ["William Caxton", "brought the first printing press to England"],
  ["Guy Fawkes", "took part in a plot to blow up Parliament"],
  ["Edith Cavell", "helped soldiers to escape in the First World War"],
]);

const MORE_PEOPLE = peopleWho([
  ["Mary Seacole", "cared for soldiers near the battlefields of the Crimea"],
  ["Grace Darling", "rowed through a storm to save people from a shipwreck"],
  ["George Stephenson", "built early steam railways"],
  ["Tim Berners-Lee", "invented the World Wide Web"],
  ["Emmeline Pankhurst", "led women who demanded the vote"],
  ["Nelson Mandela", "helped to end unfair laws in South Africa and became its president"],
  ["Charles Darwin", "explained how living things change over a very long time"],
  ["Marie Curie", "won Nobel Prizes in both physics and chemistry"],
  ["Mahatma Gandhi", "led a peaceful struggle for a free India"],
  ["Alexander Fleming", "noticed a mould that kills germs: penicillin"],
  ["Ada Lovelace", "wrote instructions for a computing machine in the 1840s"],
  ["Martin Luther King", "spoke of a dream of equal rights in the USA"],
]);

const PEOPLE_LESSON: Lesson = {
  hint: "Which of these things could only have been done by this person, at that time?",
  method: "Remember when and where the person lived.",
  rule: "We remember people for what they changed for others.",
  ruleId: "remembered-for-a-change",
  concept: "Some famous people were brave, some invented things, some asked for fairer rules.",
  visual: timelineOf([
    [1811, "Mary Anning finds a sea reptile"],
    [1854, "Florence Nightingale goes to the war"],
    [1932, "Amelia Earhart crosses the Atlantic"],
    [1969, "Neil Armstrong walks on the Moon"],
  ]),
};

function famousPeople(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return askFact(
      WELL_KNOWN,
      1,
      (name) => `Finish the sentence.\n${name} …`,
      PEOPLE_LESSON,
      random,
    );
  }
  if (level === 1) return askFact(MORE_PEOPLE, 0, (did) => `Who ${did}?`, PEOPLE_LESSON, random);
  // Nightingale and Seacole nursed in the same war, so only one of them takes part.
  return matchFacts(
    "Match each person with what they did.",
    [...WELL_KNOWN.slice(1), ...MORE_PEOPLE],
    4,
    PEOPLE_LESSON,
    random,
  );
}

const FIRE_CLAIMS: readonly Claim[] = [
  [
    "The Great Fire of London began in a bakery.",
    "The Great Fire of London began in a palace.",
    "It began in a bakery in Pudding Lane.",
  ],
  [
    "The Great Fire of London happened in 1666.",
    "The Great Fire of London happened in 1966.",
    "It happened in 1666, more than 350 years ago.",
  ],
  [
    "Most houses in the old city were made of wood.",
    "Most houses in the old city were made of stone.",
    "The houses were made of wood and stood close together.",
  ],
  [
    "People fought the fire with leather buckets.",
    "People fought the fire with red fire engines.",
    "There was no fire brigade. People used leather buckets and long hooks.",
  ],
  [
    "Samuel Pepys wrote about the fire in his diary.",
    "Samuel Pepys made a film of the fire.",
    "There were no cameras then. His diary tells us what he saw.",
  ],
  [
    "Many people fled from the fire by boat.",
    "Many people fled from the fire by train.",
    "People fled by boat, by cart or on foot. There were no trains yet.",
  ],
  [
    "Charles II was king at the time of the fire.",
    "Victoria was queen at the time of the fire.",
    "Charles II was king in 1666. Victoria was born more than 150 years later.",
  ],
  [
    "Houses were pulled down to stop the fire.",
    "Helicopters dropped water to stop the fire.",
    "Where there was no house, the flames found nothing to burn. There were no helicopters yet.",
  ],
  [
    "The old St Paul's Cathedral burned down in the fire.",
    "The fire did not touch the old St Paul's Cathedral.",
    "It burned down. Christopher Wren planned the one that we see today.",
  ],
];

const FIRE_STORY = [
  "A long, dry summer dries out the wooden houses",
  "A fire starts in a bakery in Pudding Lane",
  "The wind carries the flames from street to street",
  "The roof of St Paul's Cathedral burns",
  "The fire goes out after four days",
  "London is built again with brick and stone",
];

const FIRE_LESSON: Lesson = {
  hint: "Picture London in 1666: narrow streets, wooden houses, no fire engines.",
  method: "Think of what the city was like in 1666.",
  rule: "To see why something happened, ask what things were like just before.",
  ruleId: "what-was-it-like-before",
  concept:
    "One small fire became a great one because wood, wind and narrow streets came together. Afterwards the rules for building were changed.",
  visual: {
    kind: "cycle",
    params: { linear: true, stages: ["dry summer", "bakery fire", "strong wind", "fire is out"] },
  },
};

function greatFire(level: Level, random: Random): MadeQuestion {
  if (level === 0) return trueOrFalse(FIRE_CLAIMS, FIRE_LESSON, random);
  if (level === 1) {
    return tickAll(
      "Why did the Great Fire of London spread so fast?",
      [
        ["The houses were made of wood", "Wood burns easily."],
        ["The streets were very narrow", "The flames could jump across."],
        ["A strong wind was blowing", "It carried sparks to other roofs."],
        ["The summer had been dry", "Dry wood catches fire quickly."],
        ["The houses stood close together", "One house set fire to the next."],
        ["There was no fire brigade", "People had only buckets and hooks."],
      ],
      [
        ["The houses were made of brick", "Brick does not burn. It was used after the fire."],
        ["It was raining hard", "Rain would have helped to put the fire out."],
        ["The streets were very wide", "Wide streets would have stopped the flames."],
        ["There was snow on the roofs", "It was early September."],
      ],
      FIRE_LESSON,
      random,
    );
  }
  return orderSteps(
    "Put the story of the Great Fire of London in order.",
    FIRE_STORY,
    4,
    { ...FIRE_LESSON, ...IN_ORDER },
    random,
  );
}

const PREHISTORY = {
  "Stone Age": [
    ["sharp hand axes made of flint", "Flint is a stone that breaks into sharp edges."],
    ["pictures painted on the walls of caves", "The oldest pictures we know are from this time."],
    ["the first farms in Britain", "People began to farm here about 6,000 years ago."],
    ["houses with stone beds at Skara Brae", "These people had no metal tools."],
  ],
  "Bronze Age": [
    ["the first tools made of copper and tin", "Melted together, copper and tin make bronze."],
    ["the first metal swords", "Bronze was the first metal that made good blades."],
    ["moulds for pouring melted bronze", "Bronze can be poured into a shape."],
  ],
  "Iron Age": [
    ["hill forts with high banks around them", "Most hill forts were used by Iron Age tribes."],
    ["strong ploughs with iron tips", "Iron is harder than bronze and easier to find."],
    ["the first coins made in Britain", "They were made near the end of this time."],
    ["Celtic tribes who met the Romans", "The Iron Age in Britain ended when the Romans came."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const PREHISTORY_EVENTS: readonly DatedEvent[] = [
  [-4000, "People in Britain begin to farm"],
  [-3100, "Families live at Skara Brae"],
  [-2500, "The great stones of Stonehenge are put up"],
  [-2150, "People in Britain make tools of bronze"],
  [-800, "People in Britain make tools of iron"],
  [-55, "Julius Caesar lands with his soldiers"],
];

const PREHISTORY_LESSON: Lesson = {
  hint: "The three ages are named after what the best tools were made of.",
  method: "Ask what the tools were made of: stone, bronze or iron.",
  rule: "Stone came first, then bronze, then iron.",
  ruleId: "stone-bronze-iron",
  concept:
    "Each new material made better tools, and better tools changed how people lived. Dates from so long ago are rounded.",
  visual: timelineOf([
    [-4000, "first farms"],
    [-2150, "bronze tools"],
    [-800, "iron tools"],
  ]),
};

function prehistory(level: Level, random: Random): MadeQuestion {
  if (level === 2) {
    return orderEvents(
      "Put these events in order.",
      PREHISTORY_EVENTS,
      4,
      PREHISTORY_LESSON,
      random,
    );
  }
  const { "Bronze Age": _, ...twoAges } = PREHISTORY;
  return sortInto(
    "To which age does each of these belong?",
    level === 0 ? twoAges : PREHISTORY,
    level === 0 ? 4 : 5,
    PREHISTORY_LESSON,
    random,
  );
}

const EGYPT_WORDS = meanings([
  ["pharaoh", "the ruler of ancient Egypt"],
  ["hieroglyphs", "writing made of small pictures"],
  ["papyrus", "a kind of paper made from reeds"],
  ["pyramid", "a huge tomb with four sloping sides"],
  ["mummy", "a dead body kept from decay"],
  ["scribe", "a person whose job was writing"],
  ["sarcophagus", "a stone coffin"],
  ["amulet", "a charm worn for protection"],
  ["shaduf", "a pole with a bucket for lifting water"],
  ["sphinx", "a statue with a lion's body and a human head"],
  ["obelisk", "a tall stone pillar with a pointed top"],
  ["canopic jar", "a pot for the organs of a dead person"],
]);

const EGYPT_LESSON: Lesson = {
  hint: "Think of what the hot, dry land and the great river meant for people.",
  method: "Think of life beside the Nile.",
  rule: "People live by what their land and water give them.",
  ruleId: "land-and-water-shape-life",
  concept:
    "Almost nothing grows in the desert. Every year the Nile flooded and left dark, rich soil, and a great civilisation grew beside it.",
  visual: {
    kind: "cycle",
    params: { stages: ["Nile floods", "rich soil stays", "farmers sow", "harvest"] },
  },
};

function ancientEgypt(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return askFact(
      EGYPT_WORDS,
      1,
      (name) => `What does “${name}” mean?`,
      { ...EGYPT_LESSON, ...WORD_MEANINGS },
      random,
    );
  }
  if (level === 1) {
    return tickAll(
      "Why was the River Nile so important to the ancient Egyptians?",
      [
        ["Its floods left rich soil", "Crops grew well in it."],
        ["Boats could travel on it", "It was the best road through the country."],
        ["It gave water for the fields", "There was hardly any rain."],
        ["Reeds for papyrus grew beside it", "Papyrus was used like paper."],
      ],
      [
        ["It froze in winter", "Egypt is far too warm for that."],
        ["It kept the rain away", "There was hardly any rain in any case."],
        ["Its water was salty", "Nobody could have drunk it or watered fields with it."],
        ["It flowed around the pyramids to guard them", "The pyramids stand in the desert."],
      ],
      EGYPT_LESSON,
      random,
    );
  }
  return matchFacts(
    "Match each word with its meaning.",
    EGYPT_WORDS,
    4,
    { ...EGYPT_LESSON, ...WORD_MEANINGS },
    random,
  );
}

const ROMAN_WORDS = meanings([
  ["aqueduct", "a channel that brings water to a town"],
  ["mosaic", "a picture made of many small coloured stones"],
  ["villa", "a large house in the country"],
  ["forum", "the market and meeting place of a town"],
  ["legion", "an army of about 5,000 soldiers"],
  ["centurion", "an officer in charge of about 80 soldiers"],
  ["hypocaust", "heating under the floor"],
  ["amphitheatre", "an oval building for shows and fights"],
  ["gladiator", "a fighter who was sent into the arena"],
  ["toga", "a long piece of cloth that citizens wore"],
  ["senate", "the council that helped to rule Rome"],
  ["emperor", "the ruler of the whole empire"],
]);

const ROMAN_EVENTS: readonly DatedEvent[] = [
  [-55, "Julius Caesar lands in Britain"],
  [43, "The Roman army conquers the south"],
  [60, "Queen Boudica leads a revolt"],
  [71, "Soldiers build a fort where York stands today"],
  [122, "Soldiers begin to build Hadrian's Wall"],
  [306, "Constantine becomes emperor in York"],
  [410, "Roman rule in Britain ends"],
];

const ROMAN_LESSON: Lesson = {
  hint: "Roman soldiers stayed for more than 350 years. What did they need to live here?",
  method: "Think of what the Romans knew from home.",
  rule: "People who move to a new place bring their ideas with them.",
  ruleId: "people-bring-ideas",
  concept:
    "The Romans came to rule, but they also built roads and towns. Some of our roads still follow theirs.",
  visual: timelineOf([
    [43, "the Romans conquer the south"],
    [122, "Hadrian's Wall is begun"],
    [410, "Roman rule ends"],
  ]),
};

function romans(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return askFact(
      ROMAN_WORDS,
      0,
      (means) => `What did the Romans call ${means}?`,
      { ...ROMAN_LESSON, ...WORD_MEANINGS },
      random,
    );
  }
  if (level === 1) {
    return tickAll(
      "What did the Romans bring to Britain?",
      [
        ["long, straight roads", "Soldiers had to move quickly."],
        ["heating under the floor", "Hot air flowed below the rooms of rich people."],
        ["public baths", "People washed there and met their friends."],
        ["towns with a forum", "The forum was the market and meeting place."],
      ],
      [
        ["potatoes", "They came from South America more than 1,000 years later."],
        ["steam trains", "They were invented long after the Romans had gone."],
        ["castles with a keep", "The Normans built the first of these here."],
        ["the printing press", "Printing reached Britain in 1476."],
      ],
      ROMAN_LESSON,
      random,
    );
  }
  return orderEvents(
    "Put these events of Roman Britain in order.",
    ROMAN_EVENTS,
    4,
    { ...ROMAN_LESSON, ...IN_ORDER },
    random,
  );
}

const SAXON_SIDES = {
  "Anglo-Saxons": [
    ["King Alfred of Wessex", "He defended his kingdom against the Vikings."],
    ["the ship grave at Sutton Hoo", "An Anglo-Saxon king was probably buried there."],
    ["towns with names ending in -ham or -ton", "“Ham” and “tun” are Old English words."],
    ["the name “England”", "It means land of the Angles."],
  ],
  Vikings: [
    ["the raid on Lindisfarne in 793", "Vikings came by ship and robbed the monastery."],
    ["fast longships from Scandinavia", "Their flat bottoms let them sail up rivers."],
    ["Jorvik, the town we call York", "It was a busy Viking trading town."],
    ["villages with names ending in -by", "“By” is a Norse word for a village."],
    ["the Danelaw", "This was the part of England under Danish law."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const SAXON_EVENTS: readonly DatedEvent[] = [
  [410, "Roman rule in Britain ends"],
  [597, "Augustine brings Christianity to Kent"],
  [793, "Vikings raid Lindisfarne"],
  [878, "King Alfred defeats the Vikings"],
  [927, "Athelstan rules all of England"],
  [1016, "Cnut the Dane becomes king of England"],
];

const SAXON_LESSON: Lesson = {
  hint: "The Anglo-Saxons settled first. The Vikings came some 350 years later, from Scandinavia.",
  method: "Ask who settled here first and who came later by longship.",
  rule: "People who move to a new place bring their ideas with them.",
  ruleId: "people-bring-ideas",
  concept:
    "Newcomers left traces that we use every day: in the names of places, in our words and in our laws.",
  visual: timelineOf(SAXON_EVENTS.slice(0, 5)),
};

function saxonsAndVikings(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return sortInto("Who do these belong to?", SAXON_SIDES, 5, SAXON_LESSON, random);
  }
  if (level === 1) {
    const norse = (name: string, end: string, means: string): Reasoned => [
      name,
      `“-${end}” comes from the Norse word for ${means}.`,
    ];
    const english = (name: string, end: string): Reasoned => [
      name,
      `“-${end}” is an Old English ending, from the Anglo-Saxons.`,
    ];
    return tickAll(
      "Place names ending in -by, -thorpe and -toft come from the Vikings. Which of these places have Viking names?",
      [
        norse("Whitby", "by", "a village"),
        norse("Grimsby", "by", "a village"),
        norse("Derby", "by", "a village"),
        norse("Scunthorpe", "thorpe", "a small farm"),
        norse("Lowestoft", "toft", "a plot of land"),
      ],
      [
        english("Birmingham", "ham"),
        english("Nottingham", "ham"),
        english("Southampton", "ton"),
        english("Canterbury", "bury"),
        english("Hastings", "ings"),
      ],
      SAXON_LESSON,
      random,
    );
  }
  return orderEvents(
    "Put these events in order.",
    SAXON_EVENTS,
    4,
    { ...SAXON_LESSON, ...IN_ORDER },
    random,
  );
}

export const earlyHistoryTopics: Topic[] = [
  {
    id: "history-then-and-now",
    title: "Then and now",
    year: 2,
    emoji: "🕯️",
    intro:
      "Long ago, children lived without lamps, cars or phones. Find out what changed since then, and what has stayed the same.",
    skills: [
      {
        id: "history-long-ago-and-today",
        label: "Long ago and today",
        year: 1,
        emoji: "🕯️",
        make: longAgo,
      },
    ],
  },
  {
    id: "history-people-and-a-fire",
    title: "Great people and a great fire",
    year: 2,
    emoji: "🔥",
    regions: ["uk"],
    intro:
      "Some people and some days are never forgotten. Find out what they changed, and why London burned.",
    skills: [
      {
        id: "history-famous-people",
        label: "People we remember",
        year: 2,
        emoji: "🌟",
        make: famousPeople,
      },
      {
        id: "history-great-fire-of-london",
        label: "The Great Fire of London",
        year: 2,
        emoji: "🔥",
        needs: ["history-long-ago-and-today"],
        make: greatFire,
      },
    ],
  },
  {
    id: "history-ancient-worlds",
    title: "Ancient worlds",
    year: 4,
    emoji: "🏺",
    intro:
      "People have farmed, built and told stories for thousands of years. Their tools and tombs still tell us how they lived.",
    skills: [
      {
        id: "history-ancient-egypt",
        label: "Ancient Egypt",
        year: 3,
        emoji: "🐫",
        make: ancientEgypt,
      },
    ],
  },
  {
    id: "history-britain-long-ago",
    title: "Britain long ago",
    year: 4,
    emoji: "🛶",
    regions: ["uk"],
    intro:
      "First came farmers, then Romans, then people in longships. All of them left something that you can still see.",
    skills: [
      {
        id: "history-stone-bronze-iron",
        label: "Stone, Bronze and Iron Age",
        year: 3,
        emoji: "🪨",
        make: prehistory,
      },
      {
        id: "history-romans-in-britain",
        label: "The Romans in Britain",
        year: 4,
        emoji: "🏛️",
        needs: ["history-stone-bronze-iron"],
        make: romans,
      },
      {
        id: "history-anglo-saxons-and-vikings",
        label: "Anglo-Saxons and Vikings",
        year: 5,
        emoji: "🛶",
        needs: ["history-romans-in-britain"],
        make: saxonsAndVikings,
      },
    ],
  },
  {
    id: "history-detectives",
    title: "History detectives",
    year: 5,
    emoji: "🔎",
    intro:
      "Nobody alive today saw the pyramids being built. Historians find out by dating things, comparing sources and asking who made them.",
    skills: [
      {
        id: "history-dates-and-centuries",
        label: "Dates and centuries",
        year: 5,
        emoji: "📅",
        make: datesAndCenturies,
      },
      {
        id: "history-sources",
        label: "Primary and secondary sources",
        year: 6,
        emoji: "📜",
        needs: ["history-dates-and-centuries"],
        make: sources,
      },
    ],
  },
];
