import type { Ideas } from "./types.ts";

export const grammarIdeas: Ideas = {
  "grammar-nouns-verbs-adjectives": {
    hook: "“Dog.” What about it? “Dog barks.” Aha! “Angry dog barks.” Oh dear! Each word tells you more.",
    told: [
      "“Dog” is a noun. Nouns name people, animals, places and things: girl, cat, park, spoon.",
      "“Barks” is a verb. A verb says what somebody does, or is: run, eat, sleep, is.",
      "“Angry” is an adjective. It tells you what a noun is like: red, tiny, loud.",
    ],
    shows: [
      "👧 girl | 🐱 cat | 🌳 park | 🥄 spoon",
      "🏃 run | 🍽️ eat | 😴 sleep",
      "🍎 red | 🐜 tiny | 📢 loud",
    ],
    picture: {
      kind: "text-parts",
      params: {
        text: "The happy dog barks.",
        spans: ["happy", "dog", "barks"],
        roles: ["adjective", "noun", "verb"],
      },
      says: "What is it like? Who is it? What does it do? Each word has its job.",
    },
    ask: [
      "The sleepy bear yawned. Which word is the verb?",
      "yawned",
      "It says what the bear did.",
    ],
    mistake: [
      "“Play” is always a verb.",
      "In “we saw a play” it is a thing, so it is a noun. Look at its job!",
    ],
    recap: "Nouns name, verbs do, adjectives describe.",
  },
  "grammar-adverbs-prepositions": {
    hook: "“She sang.” How? Where? When? A good reporter wants to know all of it.",
    told: [
      "Adverbs answer such questions. She sang loudly. She sang outside. She sang yesterday. She often sang. Many adverbs end in -ly, but not all.",
      "Prepositions are little words that place a thing: on the roof, under the bed, after lunch. A noun comes after them.",
    ],
    shows: ["🎤 sang loudly | 🌳 sang outside", "🐈 on the roof | 🛏️ under the bed"],
    ask: [
      "We waited behind the shed. What kind of word is “behind”?",
      "A preposition.",
      "It leads to a noun: the shed.",
    ],
    mistake: [
      "Every word with -ly is an adverb.",
      "“Friendly” describes a noun, as in “a friendly dog”. It is an adjective.",
    ],
    recap:
      "Adverb: how, when, where, how often. Preposition: on, under, after, with a noun behind it.",
  },
  "grammar-small-words": {
    hook: "“Maya lost Maya's key, so Maya rang Maya's dad.” Nobody talks like that. What do we do?",
    told: [
      "We use pronouns. They stand in for nouns: Maya lost her key, so she rang her dad.",
      "Determiners come before a noun and say which one or how many: the key, a key, this key, three keys.",
      "Conjunctions join words or clauses: and, but, so, because, when.",
    ],
    shows: ["👧 Maya: she | 👨 Dad: he", "🔑 a key | 🔑🔑🔑 three keys"],
    ask: [
      "Some birds sing, but they are hard to see. What kind of word is “they”?",
      "A pronoun.",
      "It stands for “birds”.",
    ],
    mistake: [
      "“This” is always a determiner.",
      "With a noun, yes: this cake. Alone it is a pronoun: I like this.",
    ],
    recap: "Pronouns replace, determiners point, conjunctions join.",
  },
  "grammar-past-tense": {
    hook: "Today I jump. And yesterday? I jumped! Today I go. And yesterday? I goed? No!",
    told: [
      "When something has already happened, the verb changes. Most verbs get -ed: play, played. Look, looked.",
      "Some old verbs do it in their own way: go, went. See, saw. Eat, ate. We use them so often that they have never changed.",
    ],
    shows: ["⚽ play: played | 👀 look: looked", "🚶 go: went | 🍽️ eat: ate"],
    ask: ["Today I swim. Yesterday I …", "swam", "It is one of the old ones."],
    mistake: ["I runned home.", "Say it aloud. “I ran home” is right."],
    recap: "Mostly -ed. The old ones you learn by heart.",
  },
  "grammar-verb-forms": {
    hook: "“I ate when you rang.” “I was eating when you rang.” In which of the two did the phone interrupt your dinner?",
    told: [
      "In the second. “Was eating” shows an action in the middle of going on. This is the progressive: a form of be, and -ing.",
      "“I have eaten” looks back from now: I am not hungry any more. “I had eaten” looks back from a moment in the past. This is the perfect: a form of have, and the past form of the verb.",
    ],
    shows: ["🍝 was eating", "🍽️ have eaten"],
    ask: [
      "They ___ (play) when it began to rain. Which form fits?",
      "were playing",
      "The game was going on when the rain came.",
    ],
    mistake: ["I have saw it.", "After “have” comes the form “seen”: I have seen it."],
    recap: "be + -ing: going on. have + past form: looking back.",
  },
  "grammar-standard-english": {
    hook: "You talk to your gran in one way, and to your mates in another. Which one do you write in a letter to the council?",
    told: [
      "Everybody speaks a little differently at home, and that is fine. For writing to all, people share one form: Standard English.",
      "In it, the verb fits its subject. I was, we were. He does, they do. Find out who is doing it, and choose the verb to match.",
      "It also says “those books”, not “them books”, and “should have”, not “should of”. Should've only sounds like “of”.",
    ],
    shows: ["🏠 at home | ✉️ for everybody"],
    ask: ["We ___ late. Was or were?", "were", "I was, but we were."],
    mistake: ["The box of apples are heavy.", "It is the box that is heavy: one box is."],
    recap: "Who is it? Then make the verb fit.",
  },
  "grammar-modal-verbs": {
    hook: "“You will tidy up.” “You could tidy up.” “You must tidy up.” One word, and everybody knows how much trouble you are in.",
    told: [
      "Will, would, can, could, may, might, shall, should and must are modal verbs. They stand before another verb and change how sure or how necessary it is.",
      "Think of a ladder. It might rain: perhaps. It should rain: I expect so. It will rain: I am sure.",
      "Others speak of rules. You may go: you are allowed to. You should go: it would be good. You must go: there is no way out.",
    ],
    shows: ["", "🌤️ might | 🌥️ should | 🌧️ will", "🟢 may | 🟡 should | 🔴 must"],
    ask: [
      "Which is more certain: “she could win” or “she will win”?",
      "she will win",
      "“Could” only says that it is possible.",
    ],
    mistake: ["He musts go.", "Modal verbs never take an -s: he must go."],
    recap: "A small word says how sure, or how strict.",
  },
  "grammar-sentence-types": {
    hook: "Shut the door. Is the door shut? The door is shut. What a door! It is always the same door, and never the same sentence.",
    told: [
      "A statement tells you something: The door is shut. A question asks: Is the door shut?",
      "A command tells you what to do. It often starts with its verb: Shut the door.",
      "An exclamation starts with What or How and is full of feeling: What a beautiful door it is!",
    ],
    shows: ["🚪 It is shut. | ❓ Is it shut?", "👉 Shut the door.", "😮 What a door it is!"],
    ask: [
      "Wash your hands. What type of sentence is it?",
      "A command.",
      "It tells you what to do.",
    ],
    mistake: [
      "Every sentence with an exclamation mark is an exclamation.",
      "“Stop!” is a command. In school, an exclamation starts with What or How.",
    ],
    recap: "Tell, ask, order, or What and How.",
  },
  "grammar-conjunctions": {
    hook: "“I was hungry. I ate.” It sounds like a robot. Can you glue it together?",
    told: [
      "I was hungry, so I ate. “So” is a conjunction. It joins two parts, and shows how they belong together.",
      "“And” adds something. “But” brings a surprise. “Because” gives the reason. “When” and “until” tell the time.",
      "Some parts cannot stand alone: “because I was hungry” leaves you waiting. That is a subordinate clause. It needs a main clause.",
    ],
    shows: ["🍽️ hungry | ➡️ so | 😋 I ate"],
    picture: {
      kind: "text-parts",
      params: {
        text: "I was hungry, so I ate.",
        spans: ["I was hungry", "so", "I ate"],
        roles: ["first part", "conjunction", "second part"],
      },
      says: "The little word in the middle joins the two parts.",
    },
    ask: [
      "I like snow, ___ I hate being cold. Which word fits?",
      "but",
      "The second part is a surprise.",
    ],
    mistake: [
      "A conjunction always stands in the middle.",
      "It can also begin: When it snows, I stay in.",
    ],
    recap: "Choose the glue that shows the link.",
  },
  "grammar-active-passive": {
    hook: "“I broke the vase.” “The vase was broken.” Which one would you say to your mum?",
    told: [
      "In the first sentence the subject does it: I broke. This is the active voice.",
      "In the second it is done to the subject: the vase was broken. This is the passive voice. It needs a form of be and the past form of the verb.",
      "The passive can hide who did it, or leave out what nobody needs to know: “The bridge was built in 1890.” If you want to say who, add “by”.",
    ],
    shows: ["🙋 I broke it", "🏺 It was broken", "🌉 built in 1890"],
    ask: [
      "The cat chased the mouse. Say it in the passive.",
      "The mouse was chased by the cat.",
      "Now the mouse is the subject, and it is done to it.",
    ],
    mistake: [
      "Every sentence with “was” is passive.",
      "“She was running” is active: she does the running.",
    ],
    recap: "Does the subject do it, or is it done to it?",
  },
};
