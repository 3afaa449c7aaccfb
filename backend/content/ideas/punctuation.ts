import type { Ideas } from "./types.ts";

export const punctuationIdeas: Ideas = {
  "punctuation-capitals": {
    hook: "we went to the zoo we saw an owl its name was tim. Stop! Where can you take a breath?",
    told: [
      "A full stop tells you: this thought is done. Breathe! Then a capital letter says: here comes a new one.",
      "Names have a capital letter too: Tim, London, Monday. And so has I, even in the middle.",
    ],
    shows: ["", "👦 Tim | 🏙️ London | 📅 Monday"],
    ask: [
      "Which word needs a capital? “my friend is called zoe.”",
      "My, and Zoe.",
      "One starts the sentence, and the other is a name.",
    ],
    mistake: [
      "Every important word has a capital.",
      "Cake is important, but it is not a name. So: cake.",
    ],
    recap: "Start big. Names big. I is always big. End with a stop.",
  },
  "punctuation-end-marks": {
    hook: "You are here. You are here? You are here! Read the three aloud. Your voice does something else each time.",
    told: [
      "The mark at the end tells your voice what to do. A full stop: calm. A question mark: you want an answer. An exclamation mark: loud, or surprised.",
      "Questions often start with who, what, where, when, why or how, or with a verb: Can you swim?",
    ],
    shows: ["😌 calm | 🤔 asking | 😮 loud"],
    ask: ["What a lovely day it is ▢", "!", "It is full of feeling, and it does not ask anything."],
    mistake: [
      "Everything that starts with “what” is a question.",
      "“What a mess!” wants no answer.",
    ],
    recap: "Tell: full stop. Ask: question mark. Shout: exclamation mark.",
  },
  "punctuation-contractions": {
    hook: "When we talk fast, we swallow letters. Do not becomes don't. Where has the o gone?",
    told: [
      "It was left out, and an apostrophe marks the place. I am, I'm. She is, she's. We will, we'll.",
      "The apostrophe stands exactly where the letters are missing. That need not be where the two words meet.",
    ],
    shows: ["✂️ I am: I'm"],
    ask: [
      "How do you write “did not” in short?",
      "didn't",
      "The o has gone, so the apostrophe stands between n and t.",
    ],
    mistake: ["did'nt", "Nothing is missing between d and n. It is the o that is gone: didn't."],
    recap: "A letter out, an apostrophe in.",
  },
  "punctuation-commas": {
    hook: "“Let's eat Grandma.” Help! One little mark can save her.",
    told: [
      "“Let's eat, Grandma.” The comma keeps apart what does not belong together.",
      "In a list, commas stand between the things, and before the last one there is “and”: eggs, milk, bread and jam.",
      "When a sentence starts with a when or a where, a comma follows before the main part: After lunch, we went out.",
    ],
    shows: ["👵 Let's eat, Grandma.", "🥚 eggs | 🥛 milk | 🍞 bread | 🍓 jam"],
    ask: [
      "Where is the comma missing? “In the morning we packed a tent, a map and a lamp.”",
      "After “morning”.",
      "The when is over there, and the main part begins.",
    ],
    mistake: [
      "Put a comma wherever you breathe.",
      "People breathe in different places. Ask what belongs together.",
    ],
    recap: "Between things in a list. After an opening. And save Grandma.",
  },
  "punctuation-possession": {
    hook: "“The dog's bowl” or “the dogs' bowl”? One mark moves, and suddenly there are more dogs.",
    told: [
      "First write down the owner. One dog: dog. Several dogs: dogs.",
      "Then add 's: the dog's bowl. If the owner already ends in a plural s, add only the apostrophe: the dogs' bowl.",
      "Some plurals have no s: children, men. They get 's: the children's bowl.",
    ],
    shows: [
      "🐶 one dog | 🐶🐶🐶 three dogs",
      "🐶 the dog's bowl | 🐶🐶 the dogs' bowl",
      "👧👦 the children's bowl",
    ],
    ask: [
      "The room of the teachers: how do you write that?",
      "the teachers' room",
      "The owners are teachers, with an s. Add the apostrophe only.",
    ],
    mistake: ["Fresh egg's!", "Nothing belongs to the eggs. It is only a plural: eggs."],
    recap: "Everything before the apostrophe is the owner.",
  },
  "punctuation-speech": {
    hook: "In a comic you see at once who speaks: there is a bubble. And in a book?",
    told: [
      "Books have inverted commas. They open before the first spoken word and close after the last: “Come in!” said Gran.",
      "The mark that ends the speech goes inside, and so does the comma before “said”: “I'm cold,” said Ali.",
      "When somebody else speaks, start a new line.",
    ],
    shows: ["👵 “Come in!”", "🥶 “I'm cold,”"],
    picture: {
      kind: "text-parts",
      params: {
        text: "“Come in!” said Gran.",
        spans: ["“Come in!”", "said Gran"],
        roles: ["spoken", "who says it"],
      },
      says: "Only what Gran really says stands between the marks.",
    },
    ask: [
      "Where do the inverted commas go? Who is there? asked Mum.",
      "“Who is there?” asked Mum.",
      "Only the first three words come out of her mouth.",
    ],
    mistake: [
      "“Who is there? asked Mum.”",
      "She does not say “asked Mum”. Close them before that.",
    ],
    recap: "Only what would stand in the bubble.",
  },
  "punctuation-parenthesis": {
    hook: "My brother (he is four) can name every dinosaur. You could leave out the part in the middle. But it makes the sentence nicer!",
    told: [
      "Such extra information is called a parenthesis. It stands between two brackets, two dashes or two commas.",
      "To test it, take it out. The rest must still be a whole sentence: My brother can name every dinosaur.",
      "Dashes shout a little, brackets whisper, and commas just say it.",
    ],
    shows: ["🦕 my brother (he is four)"],
    ask: [
      "Our bus, which is always late, came early. Take out the extra.",
      "Our bus came early.",
      "It is still a whole sentence.",
    ],
    mistake: ["One comma is enough.", "What opens has to be closed: they come in pairs."],
    recap: "A door in, a door out, and the sentence stands without it.",
  },
  "punctuation-colons": {
    hook: "Tonight we have one problem: the tent is at home. Did you feel the little drum roll before it?",
    told: [
      "That was the colon. It says: here it comes! A whole sentence stands before it, and after it comes a list or an explanation.",
      "A semi-colon joins two sentences that are close friends: I like tea; my sister drinks cocoa. You could write a full stop, but then they would stand further apart.",
    ],
    shows: ["🥁 here it comes", "🍵 tea | ☕ cocoa"],
    ask: ["Bring three things ▢ a torch, a coat and a sandwich.", ":", "A list is coming."],
    mistake: [
      "A semi-colon can stand before a list.",
      "It joins two whole sentences. Before a list you need a colon.",
    ],
    recap: "Colon: here it comes. Semi-colon: and this goes with it.",
  },
};
