import type { Ideas } from "./types.ts";

export const spellingIdeas: Ideas = {
  "spelling-silent-letters": {
    hook: "Why on earth does “knight” begin with a k?",
    told: [
      "Because people once said it! Hundreds of years ago you could hear the k, and the gh as well. Then people stopped saying them, but the printed books kept them.",
      "Others were put in on purpose. Scholars knew that “doubt” comes from the Latin word “dubitare”. So they gave it a b that nobody says.",
      "Silent letters live in families: knee, knock and know. Write, wrong and wrist. Lamb, thumb and climb.",
    ],
    shows: ["⚔️ knight", "", "🔑 knock | ✍️ write | 👍 thumb | 🐑 lamb"],
    ask: ["Which letter is silent in “wrist”?", "The w.", "You hear “rist”."],
    mistake: [
      "I write what I hear: “nife”.",
      "Your ear cannot find this k. Learn it with its family: knife, knee, knock.",
    ],
    recap: "Not heard, but written. Learn them by families.",
  },
  "spelling-homophones": {
    hook: "“I ate the hole pizza.” How do you eat a hole?",
    told: [
      "“Hole” and “whole” sound the same and mean different things. Such words are called homophones.",
      "Your ear cannot help you, so ask what the sentence means. All of the pizza? Then it is “whole”.",
      "Little bridges help: you hear with your ear. A piece of pie.",
    ],
    shows: ["🕳️ hole | 🍕 whole", "", "👂 hear | 🥧 a piece of pie"],
    ask: ["The children lost there, their or they're ball?", "their", "The ball belongs to them."],
    mistake: [
      "The spell checker will find it.",
      "“Hole” is a real word, so it sees nothing wrong. You have to.",
    ],
    recap: "Same sound. Ask for the meaning.",
  },
  "spelling-prefixes": {
    hook: "Happy. Unhappy. Two little letters, and the smile is gone!",
    told: [
      "Such a piece at the front is a prefix. “un” and “dis” turn a word round. “re” means again, “mis” means wrongly, and “pre” means before.",
      "So you can read words that you have never met. A misprint? Something printed wrongly.",
      "The word behind it never changes: mis + spell has two s's, and dis + appear has only one.",
    ],
    shows: ["🔒 lock | 🔓 unlock"],
    ask: ["What do you do when you rewrite something?", "You write it again.", "“re” means again."],
    mistake: ["“unecessary” with one n.", "un + necessary: both bring their own n."],
    recap: "Prefix + whole word. Nothing gets lost.",
  },
  "spelling-suffixes": {
    hook: "Hopeful. Hopeless. The same hope in both, and one of them is sad. Why?",
    told: [
      "Look at the end. “ful” means full of it, and “less” means without it.",
      "“ness” makes a noun: kind, kindness. “ly” tells how something is done: slow, slowly.",
      "Most words just take the ending. Only a y after a consonant turns into an i: happy, happiness.",
    ],
    shows: ["🤕 painful | 😀 painless", "🐢 slow: slowly", "😀 happy: happiness"],
    ask: ["Which word means “without fear”?", "fearless", "“less” means without."],
    mistake: [
      "“carefull”, because it means full of care.",
      "The word “full” has two l's, and the ending has one: careful.",
    ],
    recap: "The ending tells what the word does.",
  },
  "spelling-common-words": {
    hook: "Why is there an o in “people”? Nobody says it!",
    told: [
      "It is a stamp from a long journey. The word comes from the Latin “populus”, and the o has stayed.",
      "Most words have only one such catch. Find it, and learn just that part. In “said” it is the “ai”, and in “friend” the “ie”.",
      "Say it as it is written, just for yourself: Wed-nes-day. It sounds silly, and that is why it helps.",
    ],
    shows: ["👥 people", "", "📅 Wed-nes-day"],
    ask: ["What is the catch in “because”?", "“au”", "You hear an o there."],
    mistake: [
      "If I read the word often, I can spell it.",
      "Cover it, write it, and check it. Your hand has to learn it, too.",
    ],
    recap: "Find the catch. Learn that part.",
  },
};
