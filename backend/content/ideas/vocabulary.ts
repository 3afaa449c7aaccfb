import type { Ideas } from "./types.ts";

export const vocabularyIdeas: Ideas = {
  "vocabulary-opposites": {
    hook: "Let's play the upside-down game. I say hot, you say cold. I say big, you say …?",
    told: [
      "Small! Big and small are opposites. So are up and down, wet and dry, happy and sad.",
      "Opposites talk about the same thing. Hot and cold are both about heat. They stand at its two ends.",
    ],
    shows: ["🐘 big | 🐁 small | 😀 happy | 😢 sad", "🔥 hot | ❄️ cold"],
    ask: ["What is the opposite of empty?", "Full.", "Both say how much is inside."],
    mistake: [
      "The opposite of cat is dog.",
      "A cat is not the end of anything. It has no opposite.",
    ],
    recap: "Same thing, other end.",
  },
  "vocabulary-synonyms": {
    hook: "“It was nice. The food was nice. The people were nice.” Are you asleep yet?",
    told: [
      "Words that mean nearly the same are called synonyms. For nice there are kind, tasty, friendly, lovely, pleasant.",
      "Nearly is not quite. Food can be tasty, and a friend better not. So put the new word into the sentence and listen.",
    ],
    shows: ["🍰 tasty | 👧 friendly"],
    ask: [
      "She was tired. Which fits: weary or lazy?",
      "weary",
      "Lazy people have energy, and don't use it.",
    ],
    mistake: [
      "You can always swap synonyms.",
      "A tall tree, yes. A tall hill? We say a high hill.",
    ],
    recap: "Nearly the same: try it in the sentence.",
  },
  "vocabulary-shades": {
    hook: "Warm, hot, boiling. In which of these would you like to bathe?",
    told: [
      "Words for the same idea can be weak or strong. You can put them on a ladder: cool, cold, freezing.",
      "Writers choose the rung. “He was cross” is a frown. “He was furious” slams doors. A strong word does not need “very”.",
    ],
    shows: ["🧥 cool | 🧣 cold | 🥶 freezing", "🙁 cross | 😡 furious"],
    ask: [
      "Put in order, weakest first: soaked, damp, wet.",
      "damp, wet, soaked",
      "From a used towel to a fall into the pond.",
    ],
    mistake: [
      "The strongest word is always the best.",
      "If every puddle is an ocean, nobody believes you any more.",
    ],
    recap: "Find the rung that is true.",
  },
  "vocabulary-alphabetical-order": {
    hook: "A library has fifty thousand books. You find yours in a minute. How?",
    told: [
      "They stand in the order of the alphabet. A comes before B, so Ahmed stands before Brown.",
      "When the first letters are the same, look at the second. Then at the third. Card, cat, cup: a comes before u, and r before t.",
      "A word that has come to its end stands before the longer one: car, then card.",
    ],
    shows: ["", "🃏 card | 🐱 cat | ☕ cup", "🚗 car | 🃏 card"],
    ask: [
      "Which comes first, snow or snail?",
      "snail",
      "s and n are the same. Then a comes before o.",
    ],
    mistake: ["Short words come first.", "Only the letters count: “elephant” stands before “fox”."],
    recap: "Same letter? Look at the next.",
  },
  "vocabulary-word-roots": {
    hook: "Telephone, microphone, saxophone. What is the same, and what has it to do with your ears?",
    told: [
      "Phone comes from Greek and means sound or voice. Tele means far: a telephone brings a voice from far away.",
      "English has thousands of such parts, from Greek and Latin. Vis means see, port carry, scrib or script write.",
      "With a few of them you can guess words that you have never met. A “transport” carries things across.",
    ],
    shows: ["📞 tele: far | 🗣️ phone: voice", "👀 vis | 🎒 port | ✍️ scrib", "🚚 carries across"],
    ask: [
      "Spect means look. What does an inspector do?",
      "Look into things.",
      "in + spect + or: one who looks in.",
    ],
    mistake: [
      "Same letters, same root.",
      "A portrait carries nothing. Check if the meaning fits as well.",
    ],
    recap: "Find the root, guess the meaning, check it in the sentence.",
  },
  "vocabulary-idioms": {
    hook: "It's raining cats and dogs! Do you need an umbrella, or a lead?",
    told: [
      "An umbrella. It only means that it is raining hard. A saying whose meaning is different from its words is called an idiom.",
      "You cannot work it out word by word. Look at what happens around it. “I was over the moon when I won.” So it must be something happy.",
      "Other languages have their own. In Polish you say “not my circus, not my monkeys”: it is not my problem.",
    ],
    shows: ["🐱🐶 no | 🌧️ yes", "🌕 over it | 😀 happy", "🎪 not my circus | 🐒 not my monkeys"],
    ask: [
      "“The test was a piece of cake.” Was it tasty?",
      "No, it was easy.",
      "Eating cake is no work at all.",
    ],
    mistake: ["“Break a leg!” is rude.", "Actors say it for good luck."],
    recap: "Learn it whole, like one long word.",
  },
  "vocabulary-word-choice": {
    hook: "“Slim”, “thin”, “skinny”. It is the same person. Who said which: a friend, a doctor, an enemy?",
    told: [
      "A word has a meaning, and it also has a feeling. The feeling is called its connotation. “Curious” smiles, and “nosy” frowns.",
      "Words also fit an occasion. To a friend you write “Sorry I missed it”. To an office, “I apologise for my absence”. The second is formal.",
      "So ask twice: who is going to read it, and what should they feel?",
    ],
    shows: ["🙂 curious | 🙁 nosy"],
    ask: [
      "Which is kinder: thrifty or stingy?",
      "thrifty",
      "Both keep their money, but only one of them is praised for it.",
    ],
    mistake: [
      "Formal means long and difficult.",
      "It means polite and clear. “Please reply by Friday” is formal enough.",
    ],
    recap: "Meaning, feeling, occasion.",
  },
};
