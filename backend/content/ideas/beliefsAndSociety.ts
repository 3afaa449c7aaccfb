import type { Ideas } from "./types.ts";

export const beliefsAndSocietyIdeas: Ideas = {
  "religion-places-of-worship": {
    hook: "A tower with bells. A round dome. A door with shoes in front of it. What are these places?",
    told: [
      "Here people come together to pray, to sing or to sit quietly. Many Christians go to a church. Many Muslims go to a mosque.",
      "Many Jews go to a synagogue. Many Hindus go to a mandir. Many Sikhs go to a gurdwara, where everybody may eat for free.",
      "When you visit, you show that you care. In some places you take off your shoes. In some you cover your head.",
    ],
    shows: ["⛪ church | 🕌 mosque", "🕍 synagogue | 🛕 mandir", "👞 shoes off | 🧣 head covered"],
    ask: [
      "Why are there shoes outside a mosque?",
      "People take them off.",
      "It keeps the floor clean for prayer.",
    ],
    mistake: [
      "Only people of that religion may go in.",
      "Most places are happy to have visitors. Just ask first.",
    ],
    recap: "Different doors, and behind each of them people who meet, pray and think.",
  },
  "religion-festivals": {
    hook: "Little lamps on every window sill, sweets, new clothes, and fireworks at night. What is going on?",
    told: [
      "It is Diwali! Many Hindus tell how Prince Rama came home after long years. People lit lamps to show him the way. Light wins over darkness.",
      "Other festivals tell other stories. At Passover, Jewish families remember how their people escaped from slavery in Egypt. At Easter, Christians celebrate that Jesus rose from the dead.",
      "Muslims celebrate Eid al-Fitr after Ramadan, a month in which many eat nothing while it is light.",
    ],
    shows: ["🪔 Diwali", "🍷 Passover | 🐣 Easter", "🌙 Eid al-Fitr"],
    ask: [
      "At Passover people eat flat bread. What does it tell them?",
      "The families had to hurry.",
      "In the story there was no time to let the dough rise.",
    ],
    mistake: [
      "A festival is just a party.",
      "Behind the food and the lights there is a story or a belief.",
    ],
    recap: "Find the story, and you understand the festival.",
  },
  "religion-holy-books": {
    hook: "In a gurdwara a book is carried to bed at night, under a canopy. Why would anybody do that for a book?",
    told: [
      "For Sikhs it is more than paper. The Guru Granth Sahib is their teacher, and they honour it like a living person.",
      "Jews read the Torah from a long scroll, written by hand. They do not touch the letters with their fingers, but follow them with a pointer.",
      "Christians read the Bible, Muslims the Qur'an, Hindus the Vedas and many other texts, and many Buddhists the Pali Canon.",
    ],
    shows: ["📖 Guru Granth Sahib", "📜 the Torah", "📖 the Bible | 📖 the Qur'an | 📖 the Vedas"],
    ask: [
      "Many Muslims wash before they touch the Qur'an. What does that show?",
      "Respect.",
      "They believe that its words come from God.",
    ],
    mistake: [
      "Every religion has exactly one holy book.",
      "Hindus have many, and the Bible is a whole library of books.",
    ],
    recap: "Look at how people treat a text, and you see what it means to them.",
  },
  "religion-ways-of-living": {
    hook: "Your friend wears a steel bracelet every day, even for swimming. It is not for show. What is it for?",
    told: [
      "Many Sikhs wear five things that remind them of their faith. The kara, the steel bracelet, is one. A circle has no end, and neither has God.",
      "Many Muslims follow the Five Pillars: saying their faith, praying five times a day, giving to the poor, fasting in Ramadan, and once in their life a journey to Mecca.",
      "Many Jews rest on Shabbat, from Friday evening to Saturday evening. Many Hindus have a shrine at home. Many Christians share bread and wine, as Jesus did with his friends.",
    ],
    shows: [
      "⭕ the kara",
      "🛐 pray | 🤲 give | 🕋 Mecca",
      "🕯️ Shabbat | 🛕 a shrine | 🍞 bread and wine",
    ],
    ask: [
      "Why does it help to do something every day, and not only to believe it?",
      "It reminds you.",
      "What you do again and again becomes a part of you.",
    ],
    mistake: [
      "All Muslims, or all Christians, do the same.",
      "Families differ. Say “many” or “some”.",
    ],
    recap: "First comes what people believe, then what they do, and that reminds them of it.",
  },
  "religion-worldviews": {
    hook: "Why is there something and not nothing? What happens when we die? How should we live? You have thought about this too.",
    told: [
      "How a person answers such questions is called a worldview. Some worldviews are religious. Monotheism is the belief in one God. Polytheism is the belief in many.",
      "Others do without a god. An atheist holds that there is none. An agnostic says that we cannot know.",
      "A humanist thinks that people can live good lives by reason and kindness. Most humanists are atheists or agnostics.",
    ],
    shows: ["🌌 Why is there something?"],
    ask: [
      "“I can't tell whether there is a god, and nobody else can.” Who says this?",
      "An agnostic.",
      "It is about what we can know.",
    ],
    mistake: [
      "Without a religion you have no worldview.",
      "Whoever has an idea of what is true and what is good has one.",
    ],
    recap: "Mono is one, poly is many, a- is without.",
  },
  "religion-arguing-both-sides": {
    hook: "Try this at dinner: argue for something that you think is wrong, so well that your family believes you.",
    told: [
      "That is what a good answer does. It gives the strongest case for a statement, and the strongest case against it. Then the writer decides.",
      "An argument needs a reason. “Some people disagree” says nothing yet. “Some people disagree, because animals can feel pain” does.",
      "Where the question asks for it, bring in a belief or a teaching: “Many Buddhists try to harm no living being.” Then say what follows from it here.",
    ],
    shows: ["⚖️ for and against"],
    ask: [
      "“Yes, because it is good.” What is wrong with this reason?",
      "It says the same thing twice.",
      "Ask why it is good. The answer to that is your reason.",
    ],
    mistake: [
      "My own view is all that counts.",
      "Your view convinces more when it has an answer to the other side.",
    ],
    recap: "For, against, a teaching, and then you.",
  },
  "economics-needs-and-wants": {
    hook: "You are going to live on an island for a year. Your boat holds six things. What do you pack first?",
    told: [
      "You need some things to live: food, water, clothes, a warm and safe home. They are called needs.",
      "Other things are nice to have: a game, sweets, a scooter. They are called wants. You may wish for them very much, but you can live without them.",
      "Money runs out. So pay for needs first, and then choose among your wants.",
    ],
    shows: [
      "🍞 food | 💧 water | 👕 clothes | 🏠 a home",
      "🎮 a game | 🍬 sweets | 🛴 a scooter",
      "🍞 first | 🍬 then",
    ],
    ask: [
      "You need shoes. Do you need the ones with the lights?",
      "No, the lights are a want.",
      "Shoes keep your feet safe. Lights are fun.",
    ],
    mistake: [
      "I need it, because all my friends have it.",
      "Ask: could I live well without it? Then it is a want.",
    ],
    recap: "Needs first, then wants, and a little for later.",
  },
  "citizenship-rights-and-responsibilities": {
    hook: "In your classroom everybody may speak. Now everybody speaks at once. Who can be heard?",
    told: [
      "A right is something that you are owed, just because you are a person. Children have rights too. Almost every country has signed a list of them: to learn, to play, to be safe, to be heard.",
      "But my right needs your help. I can only be heard if you listen. So with every right comes a responsibility.",
    ],
    shows: ["🏫 learn | ⚽ play | 🛡️ be safe | 📣 be heard", "📣 I speak | 👂 you listen"],
    ask: [
      "You have the right to learn. What is your responsibility?",
      "To let others learn as well.",
      "They have the same right.",
    ],
    mistake: [
      "You lose your rights when you behave badly.",
      "Rules may have consequences, but the right to be safe is always yours.",
    ],
    recap: "What is my right is your responsibility, and the other way round.",
  },
  "citizenship-parliament-and-laws": {
    hook: "Who decided that you must wear a seat belt? Somebody had an idea, and hundreds of people argued about it.",
    told: [
      "In the UK, laws are made in Parliament. People in each area vote for one Member of Parliament, an MP. The MPs sit in the House of Commons.",
      "A plan for a law is called a bill. The MPs debate it, a small group goes through it line by line, and they vote. Then the House of Lords checks it and can ask for changes.",
      "At the end the monarch signs it. Now it is an Act of Parliament, and everybody has to keep it.",
    ],
    shows: [
      "🗳️ people vote | 🏛️ for an MP",
      "📜 a bill | 💬 a debate | 🗳️ a vote",
      "✍️ signed | ⚖️ a law",
    ],
    ask: [
      "Is the Prime Minister the same as Parliament?",
      "No.",
      "The Prime Minister leads the government. Parliament makes the laws and keeps an eye on the government.",
    ],
    mistake: [
      "The King decides which laws we have.",
      "He signs what Parliament has passed. No monarch has refused for over 300 years.",
    ],
    recap: "Bill, Commons, Lords, monarch: then it is a law.",
  },
  "economics-supply-and-demand": {
    hook: "In the heatwave the last fan in the shop costs twice as much. In October they are nearly given away. It is the same fan!",
    told: [
      "Demand is how much people want to buy. Supply is how much there is to buy. The price is where the two meet.",
      "Many want it and there is little of it: sellers can ask for more. There is plenty and few want it: they have to ask for less.",
      "The price also sends a signal. When fans are dear, factories make more of them. Then supply grows, and the price comes down.",
    ],
    shows: ["🧍🧍🧍🧍 want one | 📦📦 are there", "☀️ hot: dear | ❄️ cold: cheap"],
    ask: [
      "Frost kills half of the orange harvest. What happens to the price of juice?",
      "It rises.",
      "Supply falls, while people are as thirsty as before.",
    ],
    mistake: [
      "Things are dear because they are useful.",
      "Water is more useful than diamonds. But there is far more of it.",
    ],
    recap: "Scarce and wanted: up. Plenty and unwanted: down.",
  },
  "economics-saving-and-spending": {
    hook: "You want a skateboard for £30. You get £2 a week. You could be sad about it, or you could be clever.",
    told: [
      "Saving means keeping money now, to use it later. £2 a week are £30 after 15 weeks.",
      "A plan that shows what comes in and what goes out is called a budget. What comes in less what goes out is what you can save.",
      "You can get there faster in two ways: spend less, or earn a little more.",
    ],
    shows: ["🐷 £2 a week | 🎁 £30 after 15 weeks", "💰 in | 🛍️ out"],
    ask: [
      "You get £5 a week and spend £3. How long until you have £10?",
      "5 weeks.",
      "You save £2 a week, and £10 ÷ £2 = 5.",
    ],
    mistake: ["I get £5 a week, so I save £5 a week.", "First take away what you spend."],
    recap: "In, less out, is what you save.",
  },
  "citizenship-elections": {
    hook: "A party gets more votes than any other in the whole country, and still loses the election. Is that a mistake in counting?",
    told: [
      "No. The UK is divided into 650 areas, the constituencies. In each of them people vote for one MP, and whoever has the most votes wins the seat. The others get nothing there, even if they lost by a single vote.",
      "What counts in the end is seats, not votes. A party that comes second everywhere has many votes and no seat at all.",
      "A party with more than half of the seats has a majority and can pass its laws. Without one, parties have to work together.",
    ],
    shows: ["🗺️ 650 areas | 🗳️ one MP each"],
    ask: [
      "650 seats. How many are needed for a majority?",
      "326",
      "Half of 650 is 325, and it has to be more than half.",
    ],
    mistake: [
      "To win a seat, you need more than half of the votes there.",
      "You only need more than each of the others.",
    ],
    recap: "Most votes wins the seat. Most seats wins the country.",
  },
  "economics-interest-and-inflation": {
    hook: "Your great-gran bought a loaf of bread for a tiny coin. She also earned very little. Was bread cheap?",
    told: [
      "When you put money in a bank, the bank works with it and pays you for that. This is interest. When you borrow, it is you who pays.",
      "Interest is a percentage of what is there. In the second year you also get interest on the interest of the first.",
      "Prices change too. When they rise in general, that is inflation: the same coin buys less. So compare the two. Is your money growing faster than the prices?",
    ],
    shows: ["🏦 pays you for your money", "", "🍞 once 1 | 🍞 now 2"],
    ask: [
      "Your savings grow by 2% in a year, and prices by 5%. Are you better off?",
      "No.",
      "You have more money, but it buys less than before.",
    ],
    mistake: [
      "Money in a tin is safe.",
      "Nobody takes it, but with every year of inflation it buys less.",
    ],
    recap: "Interest makes money grow, inflation makes it buy less.",
  },
  "economics-income-tax": {
    hook: "Your first pay slip! You earned £1,500, and there is less in your account. Who has taken it, and what do you get for it?",
    told: [
      "Income tax pays for things that we all use: schools, hospitals, roads, help for people in need.",
      "You don't pay on everything. A first part of your income is free of tax. Only what lies above it is taxed.",
      "The next part has a low rate, and what lies above that a higher one. Think of buckets: when one is full, the rest runs into the next. What is in the first buckets stays taxed as it was.",
    ],
    shows: ["🏫 schools | 🏥 hospitals | 🛣️ roads"],
    ask: [
      "A pay rise takes you £100 into the higher rate. On how much do you pay that rate?",
      "On £100.",
      "All that lies below is taxed as before.",
    ],
    mistake: [
      "With a pay rise I may end up with less, because of the higher rate.",
      "The higher rate is only for the part above the line.",
    ],
    recap: "Fill one bucket after the other, and tax each at its own rate.",
  },
};
