import { historyIdeas } from "./history.ts";
import type { Idea, Ideas } from "./types.ts";

export const india: Ideas = {
  "geography-indian-land": {
    hook: "It is May. Your cousin in Chennai sweats in the shade. Your aunt in Ladakh puts on a woollen cap. How can one country have both?",
    told: [
      "India reaches from snow to the warm ocean. In the north stand the Himalayas, the highest mountains in the world. Below them great rivers water wide plains.",
      "Further south the land is high and dry: the Deccan. On both sides of it the sea waits, the Arabian Sea in the west and the Bay of Bengal in the east.",
    ],
    shows: [
      "🏔️ Himalayas | 🏞️ rivers | 🌊 the ocean",
      "🌊 Arabian Sea | 🏜️ Deccan | 🌊 Bay of Bengal",
    ],
    ask: [
      "You travel from the Himalayas to Kanyakumari. In which direction?",
      "South.",
      "The mountains are in the north, and Kanyakumari lies at the southern tip.",
    ],
    mistake: ["It is hot everywhere in India.", "High in the Himalayas the snow never melts."],
    recap: "Himalayas, plains, Deccan, and the sea on three sides.",
  },
  "geography-indian-states": {
    hook: "You take a train from Chennai to Kolkata. At each stop the signs, the food and the songs are different. And yet you never leave the country. How is that?",
    told: [
      "India has 28 states and 8 union territories. Most states belong to people who share a language.",
      "Each state has a capital, where its own government works. It looks after schools, hospitals and the police.",
    ],
    shows: ["🗣️ a language of its own", "🏫 schools | 🏥 hospitals | 👮 police"],
    ask: [
      "What is the capital of the state of Karnataka?",
      "Bengaluru.",
      "There the government of Karnataka works.",
    ],
    mistake: [
      "All laws are made in New Delhi.",
      "Many are made in the states, in their own capitals.",
    ],
    recap: "28 states, each with a capital and a voice of its own.",
  },
  "history-famous-indians": {
    hook: "Look at a banknote. Who is the man with the round glasses, and why does everybody carry his picture?",
    told: [
      "It is Mahatma Gandhi, who led India to freedom without weapons. We remember people for what they changed.",
      "Some opened doors for others, such as Savitribai Phule with her school for girls. Some found things out, such as C. V. Raman, who asked why the sea is blue.",
    ],
    shows: ["👓 Mahatma Gandhi", "🏫 Savitribai Phule | 🌊 C. V. Raman"],
    ask: [
      "Why do we remember Savitribai Phule?",
      "She opened a school for girls.",
      "In 1848 hardly any girl was allowed to learn.",
    ],
    mistake: [
      "Only kings and queens are remembered.",
      "Teachers, players and scientists are, too.",
    ],
    recap: "We remember people for what they changed.",
  },
  "history-indus-valley": {
    hook: "Workers dig for stones to build a railway, about 150 years ago. They find bricks, thousands of them, all of one size. Who made them?",
    told: [
      "People who lived there more than 4,000 years ago! Their cities had straight streets, wells and covered drains. Many homes had a bathroom.",
      "They traded by boat and stamped their goods with little seals. We can see their writing on them, but nobody can read it yet.",
    ],
    shows: ["🧱 straight streets | 💧 wells | 🛁 bathrooms", "⛵ by boat | 🦄 a seal"],
    ask: [
      "How do we know that the cities were planned?",
      "The streets cross at right angles.",
      "Streets that just happen wind about.",
    ],
    mistake: ["People so long ago lived in caves.", "These lived in brick houses with drains."],
    recap: "Straight streets, drains, seals: the first cities of India.",
  },
  "history-indian-empires": {
    hook: "A king wins a great war. He walks over the battlefield and sees what he has done. He never fights again. Who was he?",
    told: [
      "He was Ashoka, after the war in Kalinga. He had words of peace carved into rocks and pillars, and the lions of one pillar are on every coin today.",
      "Others left other things: the Cholas their temples, Vijayanagara its markets, the Mughals gardens and the Taj Mahal, the Marathas their forts on the hills.",
    ],
    shows: ["🦁 Ashoka's lions", "🛕 temples | 🕌 the Taj Mahal | 🏰 forts"],
    ask: [
      "What changed Ashoka?",
      "The war in Kalinga.",
      "He saw how many people had died, and regretted it.",
    ],
    mistake: ["One empire ruled all of India.", "None ever ruled every part of it."],
    recap: "Empires come and go. What they build can stay.",
  },
  "history-freedom-struggle": {
    hook: "A man of sixty walks 390 km to the sea. He picks up a little salt. For that, more than 60,000 people go to prison. Why?",
    told: [
      "The British had made it a crime to make your own salt, and put a tax on it. Gandhi broke that law in front of the whole world, and without hurting anybody.",
      "Others had fought before and beside him, with weapons, words or songs. In 1947 India became free. It was also divided, and millions lost their homes.",
    ],
    shows: ["🧂 salt | 🚶 a long march"],
    ask: [
      "Why did Gandhi choose salt?",
      "Everybody needs it.",
      "So everybody, rich or poor, understood what was unfair.",
    ],
    mistake: ["One man made India free.", "Millions took part, over ninety years."],
    recap: "Many people, many ways, one aim: to rule themselves.",
  },
  "citizenship-indian-holidays": {
    hook: "Tanks, camels and dancing children on one street in New Delhi! Which day is it?",
    told: [
      "It is 26 January, Republic Day. On that day in 1950 the Constitution came into force, and the people became their own rulers.",
      "Other days belong to a faith or to a harvest. Kerala has Onam, Tamil Nadu has Pongal, Assam has Bihu. And neighbours bring each other sweets, whoever's festival it is.",
    ],
    shows: ["🇮🇳 26 January", "🌾 a harvest | 🍬 sweets"],
    ask: [
      "What happened on 15 August 1947?",
      "India became free.",
      "That is Independence Day. Republic Day is in January.",
    ],
    mistake: [
      "Independence Day and Republic Day are the same.",
      "One is about freedom, the other about the Constitution.",
    ],
    recap: "Some days belong to all of India, some to a faith or a harvest.",
  },
  "citizenship-lok-sabha-and-laws": {
    hook: "You want a law: every school must have a garden. You write to the prime minister. Can she simply say yes?",
    told: [
      "No. Parliament makes the laws, and it has two houses. You will vote for the Lok Sabha one day. Most of the Rajya Sabha is chosen by the states.",
      "Both houses must agree, and then the president signs. If a law goes against the Constitution, the Supreme Court can strike it down.",
    ],
    shows: ["🏛️ Lok Sabha | 🏛️ Rajya Sabha", "✍️ signed | ⚖️ a law"],
    ask: [
      "Who elects the members of the Lok Sabha?",
      "The people.",
      "Everybody who is 18 or older can vote.",
    ],
    mistake: ["The president makes the laws.", "Parliament makes them. The president signs."],
    recap: "Parliament makes, the government carries out, the courts judge.",
  },
  "citizenship-indian-elections": {
    hook: "Your class votes on a trip. Zoo: 12 votes. Museum: 10. Dam: 8. The zoo wins, and 18 of you did not want it. Is that fair?",
    told: [
      "A seat in the Lok Sabha is won in the same way. Whoever has the most votes gets it, even with less than half of them.",
      "It is quick and clear, and every area knows who speaks for it. But the other votes win nothing there. So some countries share out the seats by votes instead.",
    ],
    shows: ["🗳️ most votes | 🪑 the seat"],
    ask: [
      "Three people stand. They get 45, 30 and 25 votes. Who wins the seat?",
      "The one with 45.",
      "The most votes are enough. It need not be more than half.",
    ],
    mistake: ["You need more than half to win.", "You need more than each of the others."],
    recap: "The most votes win the seat.",
  },
};

/** What is told another way in India than elsewhere. */
export const INDIAN_VERSIONS = new Map<string, Partial<Idea>>([
  [
    "four-seasons",
    {
      hook: "For weeks the ground was hot and cracked. Then dark clouds come, and everybody runs outside to get wet. What is it?",
      told: [
        "The monsoon! First comes summer, and it gets hotter and hotter. Then the wind brings rain from the ocean, and everything turns green.",
        "After the rains it gets cooler. Winter is dry, and in the north there can be fog and even snow. Then it gets warm again, and mango trees bloom: spring.",
      ],
      shows: ["☀️ summer | 🌧️ the monsoon", "🌫️ winter | 🥭 spring"],
      picture: {
        kind: "cycle",
        params: { stages: ["summer ☀️", "monsoon 🌧️", "winter 🌫️", "spring 🌸"] },
        says: "Summer, monsoon, winter, spring. Then it is summer again!",
      },
      ask: ["What comes after summer?", "The monsoon.", "The great heat ends when the rain comes."],
      mistake: [
        "It rains just as much all year.",
        "Most of the rain falls from June to September.",
      ],
      recap: "Summer, monsoon, winter, spring, and summer again.",
    },
  ],
  [
    "history-industrial-revolution",
    {
      hook: "For centuries the whole world wanted cloth from India. A hundred years later, India was buying its shirts from mills in England. What had happened?",
      told: [
        "First came machines for cloth. In England, the spinning jenny let one worker spin many threads at once, and steam engines could drive whole mills of such machines.",
        "Britain had much coal and iron, and merchants had money to spend. India had to send its cotton there and buy the cloth, and many of its weavers lost their work.",
        "In India, railways came in 1853 and cotton mills soon after. Goods became cheap, and some people became rich. But towns grew faster than their drains, and children worked long hours between moving machines.",
        "Slowly, laws changed that. From 1881, Indian factories were not allowed to employ children under seven. Ten years later it was nine.",
      ],
      shows: [
        "🧵 thread | 🔥 steam | 🏭 mills",
        "⛏️ coal | 🚢 cotton",
        "🚂 railways | 🏭 cotton mills",
        "⚖️ new laws",
      ],
      picture: {
        kind: "timeline",
        params: {
          start: 1750,
          end: 1900,
          years: [1764, 1853, 1881],
          events: ["spinning jenny", "first railway in India", "law on children's work"],
        },
        says: "The machines changed life quickly. The law to protect children came more than a hundred years after the first of them.",
      },
    },
  ],
  [
    "history-world-wars",
    {
      told: [
        "They were only the spark. For years the great powers had built up armies and quarrelled over empires. And they had promised to fight for each other. When one went to war, the next had to follow.",
        "The First World War lasted until 1918. More than a million Indians served in it, from the trenches of France to the deserts of Iraq. Many hoped that India would be free in return.",
        "The peace treaty of Versailles blamed Germany and made it pay. In the 1930s millions had no work. Adolf Hitler promised to make Germany great, blamed the Jews, and took all power in 1933.",
        "In 1939 his army attacked Poland, and the Second World War began. The Nazis murdered six million Jews, and many others: this is called the Holocaust. Japan's army came as far as Kohima. The war ended in 1945, and two years later India was free.",
      ],
      shows: historyIdeas["history-world-wars"]?.shows,
    },
  ],
]);
