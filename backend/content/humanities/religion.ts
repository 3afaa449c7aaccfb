import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import { bothSides } from "./bothSides.ts";
import {
  askFact,
  type Claim,
  type Fact,
  type Lesson,
  matchFacts,
  type Reasoned,
  sortInto,
  trueOrFalse,
  WORD_MEANINGS,
} from "./facts.ts";

const PLACES: readonly Fact[] = [
  ["Christians", "church", "Many Christians pray and sing together in a church."],
  ["Muslims", "mosque", "Many Muslims pray together in a mosque."],
  ["Jews", "synagogue", "Many Jews pray and study together in a synagogue."],
  ["Hindus", "mandir", "Many Hindus worship in a mandir, and at home."],
  ["Sikhs", "gurdwara", "Sikhs meet in a gurdwara. Everybody is welcome to eat there."],
  ["Buddhists", "vihara", "Many Buddhists meet and meditate in a vihara or temple."],
];

const INSIDE: readonly Fact[] = [
  ["in a church", "a large cross", "A cross reminds Christians of Jesus, so churches have one."],
  [
    "in a mosque",
    "carpets to kneel on for prayer",
    "In a mosque people kneel on carpets and face Makkah.",
  ],
  [
    "in a synagogue",
    "a cupboard for the Torah scrolls",
    "In a synagogue the Torah scrolls are kept in a cupboard called the Ark.",
  ],
  [
    "in a mandir",
    "statues of Hindu gods and goddesses",
    "In a mandir Hindus bring flowers and light to statues of gods and goddesses.",
  ],
  [
    "in a gurdwara",
    "a kitchen with free meals for everybody",
    "The kitchen of a gurdwara is called the langar. Everybody eats together.",
  ],
  [
    "in a vihara",
    "a statue of the Buddha",
    "In a vihara a statue of the Buddha helps people to think of what he taught.",
  ],
];

const PLACES_LESSON: Lesson = {
  hint: "Cross out the places you know. Which one is left?",
  method: "Think of the places of worship near you or in books.",
  rule: "Each religion has special places where people meet, pray or think.",
  ruleId: "special-places",
  concept:
    "A building becomes special through what people do in it. Some people have no religion, and they have special places too.",
  visual: {
    kind: "text-parts",
    params: {
      text: "church, mosque, synagogue, mandir, gurdwara, vihara",
      spans: ["church", "mosque", "synagogue", "mandir", "gurdwara", "vihara"],
      roles: ["Christians", "Muslims", "Jews", "Hindus", "Sikhs", "Buddhists"],
    },
  },
};

function placesOfWorship(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return askFact(
      PLACES,
      1,
      (who) => `Where do many ${who} meet to pray or to think quietly?`,
      PLACES_LESSON,
      random,
    );
  }
  if (level === 1) {
    return random() < 0.5
      ? askFact(PLACES, 0, (where) => `Who meets in a ${where}?`, PLACES_LESSON, random)
      : askFact(INSIDE, 0, (thing) => `Where would you find ${thing}?`, PLACES_LESSON, random);
  }
  return matchFacts(
    "Match the people with their place of worship.",
    PLACES,
    4,
    PLACES_LESSON,
    random,
  );
}

const FESTIVALS: readonly Fact[] = [
  ["Christmas", "the birth of Jesus", "At Christmas Christians celebrate the birth of Jesus."],
  [
    "Easter",
    "Jesus rising from the dead",
    "At Easter Christians celebrate that Jesus rose from the dead.",
  ],
  [
    "Eid al-Fitr",
    "the end of a month of fasting",
    "Eid al-Fitr comes at the end of Ramadan, the month of fasting.",
  ],
  [
    "Diwali",
    "light winning over darkness",
    "At Diwali Hindus, Sikhs and Jains light lamps: light wins over darkness.",
  ],
  [
    "Passover",
    "the escape from slavery in Egypt",
    "At Passover Jews remember the escape from slavery in Egypt.",
  ],
  [
    "Hanukkah",
    "a lamp that burned for eight days",
    "At Hanukkah Jews remember a temple lamp that burned for eight days.",
  ],
  [
    "Vaisakhi",
    "the founding of the Sikh Khalsa",
    "At Vaisakhi Sikhs remember how the Khalsa was founded in 1699.",
  ],
  [
    "Wesak",
    "the life of the Buddha",
    "At Wesak many Buddhists remember the birth, awakening and death of the Buddha.",
  ],
  ["Holi", "the coming of spring", "At Holi Hindus welcome spring and throw coloured powder."],
  [
    "Good Friday",
    "the death of Jesus on the cross",
    "On Good Friday Christians remember the death of Jesus on the cross.",
  ],
  [
    "Eid al-Adha",
    "Ibrahim's obedience to God",
    "At Eid al-Adha Muslims remember Ibrahim's obedience to God.",
  ],
  ["Rosh Hashanah", "the beginning of the Jewish year", "Rosh Hashanah is the Jewish New Year."],
];

const FESTIVALS_BY_RELIGION = {
  Christianity: [
    ["Christmas", "It celebrates the birth of Jesus."],
    ["Easter", "It celebrates that Jesus rose from the dead."],
    ["Pentecost", "It celebrates the coming of the Holy Spirit."],
  ],
  Islam: [
    ["Eid al-Fitr", "It ends the fast of Ramadan."],
    ["Eid al-Adha", "It remembers Ibrahim's obedience to God."],
  ],
  Judaism: [
    ["Passover", "It remembers the escape from Egypt."],
    ["Hanukkah", "It remembers the lamp in the Temple."],
    ["Yom Kippur", "It is a day of fasting and of saying sorry."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const FESTIVAL_LESSON: Lesson = {
  hint: "What do people do at this festival? That often tells what it remembers.",
  method: "Think of what people do on that day: light lamps, fast, share a meal.",
  rule: "A festival keeps a story or a belief alive.",
  ruleId: "festivals-keep-stories-alive",
  concept:
    "Lights, food and songs are easy to remember, and the story comes with them. Families celebrate in different ways.",
  visual: {
    kind: "cycle",
    params: { stages: ["story", "festival", "children hear it", "they pass it on"] },
  },
};

function festivals(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return askFact(
      FESTIVALS,
      1,
      (name) =>
        `What do people celebrate or remember ${/Friday|Kippur/.test(name) ? "on" : "at"} ${name}?`,
      FESTIVAL_LESSON,
      random,
    );
  }
  if (level === 1) {
    return matchFacts(
      "Match each festival with what people celebrate or remember.",
      FESTIVALS,
      4,
      FESTIVAL_LESSON,
      random,
    );
  }
  return sortInto(
    "To which religion does each festival belong?",
    FESTIVALS_BY_RELIGION,
    5,
    FESTIVAL_LESSON,
    random,
  );
}

const BOOKS: readonly Fact[] = [
  ["Bible", "Christians", "The Bible is the holy book of Christians."],
  ["Qur'an", "Muslims", "The Qur'an is the holy book of Muslims."],
  ["Torah", "Jews", "The Torah is the holiest text of Jews."],
  ["Guru Granth Sahib", "Sikhs", "The Guru Granth Sahib is the holy scripture of Sikhs."],
  ["Vedas", "Hindus", "The Vedas are among the oldest holy texts of Hindus."],
  ["Pali Canon", "Buddhists", "The Pali Canon holds teachings of the Buddha."],
];

const BOOK_CLAIMS: readonly Claim[] = [
  [
    "The Torah in a synagogue is written by hand on a scroll.",
    "The Torah in a synagogue is always a printed paperback.",
    "A trained scribe writes every letter by hand.",
  ],
  [
    "Sikhs treat the Guru Granth Sahib like a living teacher.",
    "Sikhs keep the Guru Granth Sahib closed all year.",
    "It is read every day and rests on a raised seat under a canopy.",
  ],
  [
    "The Qur'an was first written in Arabic.",
    "The Qur'an was first written in English.",
    "Muslims all over the world learn parts of it in Arabic.",
  ],
  [
    "The Christian Bible has an Old and a New Testament.",
    "The Christian Bible was written by one person in one year.",
    "It is a collection of many books, written over hundreds of years.",
  ],
  [
    "Many Hindu teachings were spoken long before they were written down.",
    "Hindu teachings are all found in one single book.",
    "There are many texts, and the oldest were learned by heart.",
  ],
  [
    "Buddhists study what the Buddha taught.",
    "Buddhists believe that the Buddha made the world.",
    "The Buddha was a human teacher, and Buddhists learn from what he taught. He is no creator to them.",
  ],
];

const BOOK_LESSON: Lesson = {
  hint: "In which place of worship have you seen or heard of this book?",
  method: "Link each book to the place where it is read.",
  rule: "Holy texts carry the stories, songs and rules that a religion lives by.",
  ruleId: "texts-carry-teachings",
  concept:
    "People show what a text means to them by how they treat it: they stand, cover it or wash their hands.",
  visual: {
    kind: "text-parts",
    params: {
      text: "Bible, Qur'an, Torah, Vedas",
      spans: ["Bible", "Qur'an", "Torah", "Vedas"],
      roles: ["Christians", "Muslims", "Jews", "Hindus"],
    },
  },
};

function holyBooks(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return random() < 0.5
      ? askFact(BOOKS, 0, (who) => `Which of these is a holy text for ${who}?`, BOOK_LESSON, random)
      : askFact(BOOKS, 1, (text) => `Who reads from the ${text} in worship?`, BOOK_LESSON, random);
  }
  if (level === 1) {
    return matchFacts(
      "Match each text with the people who read it.",
      BOOKS,
      4,
      BOOK_LESSON,
      random,
    );
  }
  return trueOrFalse(BOOK_CLAIMS, BOOK_LESSON, random);
}

const PILLARS: readonly Fact[] = [
  [
    "shahadah",
    "saying that there is one God and Muhammad is his messenger",
    "Shahadah is the statement of faith.",
  ],
  ["salah", "praying five times a day", "Salah means praying five times a day."],
  [
    "zakat",
    "giving part of one's wealth to people in need",
    "Zakat means giving part of one's wealth to people in need.",
  ],
  ["sawm", "fasting in the month of Ramadan", "Sawm means fasting from dawn to sunset in Ramadan."],
  [
    "hajj",
    "travelling to Makkah as a pilgrim",
    "Hajj is the journey to Makkah, once in a lifetime if possible.",
  ],
];

const FIVE_KS: readonly Fact[] = [
  ["kesh", "uncut hair", "Kesh is uncut hair, a gift that is left as it grows."],
  ["kangha", "a wooden comb", "The kangha is a comb that keeps the hair clean and tidy."],
  ["kara", "a steel bracelet", "The kara is a steel bracelet: a circle without end, like God."],
  ["kachera", "cotton shorts", "The kachera are cotton shorts worn under the clothes."],
  ["kirpan", "a small sword", "The kirpan is a small sword: a reminder to protect the weak."],
];

const PRACTICES = {
  Judaism: [
    ["resting on Shabbat", "Shabbat runs from Friday evening to Saturday evening."],
    ["eating kosher food", "Kosher rules say what may be eaten together."],
    [
      "becoming bar or bat mitzvah",
      "From then on a young person is responsible for keeping the commandments.",
    ],
  ],
  Christianity: [
    [
      "sharing bread and wine in memory of Jesus",
      "This is called Holy Communion, Mass or the Eucharist.",
    ],
    ["baptism with water", "It welcomes a person into the Church."],
    ["saying the Lord's Prayer", "Jesus taught it to his followers."],
  ],
  Hinduism: [
    ["puja at a shrine in the home", "Families offer light, flowers or food to a deity."],
    ["bathing in the River Ganges", "Many Hindus hold the river to be sacred."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const LIVING_LESSON: Lesson = {
  hint: "Ask what the practice reminds people of every day.",
  method: "Look at what people do, and ask what they want to be reminded of.",
  rule: "What people do shows what they believe.",
  ruleId: "practice-shows-belief",
  concept:
    "Not everybody in a religion does the same. Say “many Sikhs” or “some Christians”, not “all”.",
  visual: { kind: "cycle", params: { linear: true, stages: ["belief", "practice", "reminder"] } },
};

function waysOfLiving(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    const lesson = { ...LIVING_LESSON, ...WORD_MEANINGS };
    return random() < 0.5
      ? askFact(
          PILLARS,
          0,
          (what) => `One of the Five Pillars of Islam is ${what}. What is it called?`,
          lesson,
          random,
        )
      : askFact(
          PILLARS,
          1,
          (name) => `One of the Five Pillars of Islam is called ${name}. What does it mean?`,
          lesson,
          random,
        );
  }
  if (level === 1) {
    return matchFacts(
      "Many Sikhs wear the Five Ks. Match each with its meaning.",
      FIVE_KS,
      4,
      { ...LIVING_LESSON, ...WORD_MEANINGS },
      random,
    );
  }
  return sortInto(
    "Which religion is each practice a part of?",
    PRACTICES,
    5,
    LIVING_LESSON,
    random,
  );
}

const VIEWS: readonly Fact[] = [
  ["monotheism", "the belief in one God", "Monotheism is the belief in one God."],
  ["polytheism", "the belief in many gods", "Polytheism is the belief in many gods."],
  ["atheism", "the view that there is no god", "Atheism is the view that there is no god."],
  [
    "agnosticism",
    "the view that we cannot know whether there is a god",
    "Agnosticism is the view that we cannot know whether there is a god.",
  ],
  [
    "humanism",
    "the view that people can live good lives by reason and kindness, without religion",
    "Humanism relies on reason and kindness, without religion.",
  ],
];

const SPEAKERS: readonly Fact[] = [
  ["a monotheist", "There is one God, who made everything.", "A monotheist believes in one God."],
  [
    "a polytheist",
    "Different gods care for the sea, the harvest and the home.",
    "A polytheist believes in many gods.",
  ],
  [
    "an atheist",
    "I do not believe that any god exists.",
    "An atheist does not believe in any god.",
  ],
  [
    "an agnostic",
    "Nobody can prove it either way, so I leave the question open.",
    "An agnostic leaves the question open.",
  ],
  ["a monotheist", "I pray to one God and to no other.", "A monotheist believes in one God."],
  [
    "a polytheist",
    "Today I bring flowers to one goddess, tomorrow to another god.",
    "A polytheist believes in many gods.",
  ],
  [
    "an atheist",
    "The world came about without any gods.",
    "An atheist does not believe in any god.",
  ],
  [
    "an agnostic",
    "Perhaps there is a god, perhaps not. We have no way to find out.",
    "An agnostic leaves the question open.",
  ],
  [
    "a monotheist",
    "A single creator stands behind all things.",
    "A monotheist believes in one God.",
  ],
  [
    "a polytheist",
    "There are many gods, and each has a task.",
    "A polytheist believes in many gods.",
  ],
  [
    "an atheist",
    "Gods are stories that people have made up.",
    "An atheist does not believe in any god.",
  ],
  [
    "an agnostic",
    "I neither believe in a god nor deny it: I cannot know.",
    "An agnostic leaves the question open.",
  ],
];

const VIEWS_LESSON: Lesson = {
  hint: "Look at the parts of the word: “mono” means one, “poly” means many, “a-” means without.",
  method: "Take the word apart: mono- is one, poly- is many, a- is without.",
  rule: "A worldview is the way a person answers the big questions.",
  ruleId: "answers-to-big-questions",
  concept:
    "Everybody has a worldview, religious or not. People who share a name for theirs can still disagree about a lot.",
  visual: {
    kind: "text-parts",
    params: {
      text: "mono-theism, poly-theism, a-theism",
      spans: ["mono-", "poly-", "a-theism"],
      roles: ["one", "many", "without"],
    },
  },
};

function worldviews(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return random() < 0.5
      ? askFact(VIEWS, 0, (what) => `What do we call ${what}?`, VIEWS_LESSON, random)
      : askFact(VIEWS, 1, (name) => `What is ${name}?`, VIEWS_LESSON, random);
  }
  if (level === 1) {
    return matchFacts("Match each word with its meaning.", VIEWS, 4, VIEWS_LESSON, random);
  }
  return askFact(
    SPEAKERS,
    0,
    (says) => `Who would most likely say this?\n“${says}”`,
    VIEWS_LESSON,
    random,
  );
}

export const religionStrand: Strand = {
  strand: "Religion and worldviews",
  topics: [
    {
      id: "religion-places-days-and-books",
      title: "Special places, days and books",
      year: 3,
      emoji: "🕯️",
      intro:
        "People around you pray, celebrate and think in different ways. Knowing what matters to them is the first step to being a good neighbour.",
      skills: [
        {
          id: "religion-places-of-worship",
          label: "Places of worship",
          year: 1,
          emoji: "🕌",
          make: placesOfWorship,
        },
        { id: "religion-festivals", label: "Festivals", year: 3, emoji: "🪔", make: festivals },
        {
          id: "religion-holy-books",
          label: "Holy books",
          year: 4,
          emoji: "📖",
          needs: ["religion-places-of-worship"],
          make: holyBooks,
        },
      ],
    },
    {
      id: "religion-beliefs-and-arguments",
      title: "Beliefs, lives and arguments",
      year: 8,
      emoji: "💬",
      intro:
        "What do people believe, how does it shape their days, and how can we disagree about it and stay friends?",
      skills: [
        {
          id: "religion-ways-of-living",
          label: "Beliefs in daily life",
          year: 6,
          emoji: "🤲",
          needs: ["religion-holy-books"],
          make: waysOfLiving,
        },
        {
          id: "religion-worldviews",
          label: "Religious and non-religious worldviews",
          year: 8,
          emoji: "🌌",
          make: worldviews,
        },
        {
          id: "religion-arguing-both-sides",
          label: "Arguing both sides in writing",
          year: 10,
          emoji: "⚖️",
          needs: ["religion-worldviews"],
          make: bothSides,
        },
      ],
    },
  ],
};
