import type { Ideas } from "./types.ts";

export const writingIdeas: Ideas = {
  "writing-sentences": {
    hook: "“The big dog.” Yes? What about it? I am still waiting!",
    told: [
      "A sentence needs somebody, and it needs what they do. The big dog … barks! Now it is a sentence.",
      "Say it aloud before you write it. Then write: a capital letter, the words, and a full stop.",
    ],
    shows: ["🐕 who? | 🗣️ barks!"],
    ask: ["Is “My little sister” a sentence?", "No.", "What does she do? My little sister sings."],
    mistake: ["A long row of words is a sentence.", "Ask: who is it, and what do they do?"],
    recap: "Who? Does what? Capital, full stop.",
  },
  "writing-stories": {
    hook: "Once there was a girl. She was happy. Nothing happened. The end. Would you read that again?",
    told: [
      "A story needs a problem! First we meet somebody. Then something goes wrong: a boot gets stuck, a cat is lost, it is dark.",
      "Now we want to know what happens. Somebody has an idea and tries it. In the end it works out, and we can breathe again.",
    ],
    shows: ["👢 a boot is stuck | 🐈 a cat is lost", "💡 an idea | 😀 it works"],
    ask: [
      "An owl is afraid of the dark. What could be the way out?",
      "He hears a baby mouse cry, and flies out to help.",
      "He does it although he is afraid.",
    ],
    mistake: [
      "The end is: and then I woke up.",
      "Then nothing was real. Let somebody solve the problem.",
    ],
    recap: "Beginning, problem, way out, ending.",
  },
  "writing-instructions": {
    hook: "“Put the jam on the bread.” So the robot puts the whole jar on the loaf. Whose fault is that?",
    told: [
      "Readers of instructions only know what you tell them. So give every step, in the right order, and one thing at a time.",
      "Start with the verb: Open the jar. Take a knife. Spread the jam.",
      "First list what they need. Nobody likes to find out at step five that there is no string.",
    ],
    shows: ["", "🍓 open the jar | 🔪 take a knife | 🍞 spread the jam", "🧵 string | ✂️ scissors"],
    ask: [
      "Make it an instruction: “You could then maybe fold it.”",
      "Fold the paper.",
      "The verb comes first, and the reader knows what to fold.",
    ],
    mistake: [
      "I know how it works, so I can leave steps out.",
      "Your reader does not. Try it with a friend who does only what you have written.",
    ],
    recap: "What you need, then step by step, verb first.",
  },
  "writing-descriptions": {
    hook: "“He was scared.” Or: “He pulled the blanket over his head and counted his breaths.” In which one are you under the blanket?",
    told: [
      "When you name a feeling, readers nod. When you show it, they feel it. What does the body do? What do the hands do?",
      "Use more than your eyes. What is there to hear, smell, taste and touch? Two good details are enough.",
      "“The kitchen was old” tells. “The tap dripped into a brown stain” shows.",
    ],
    shows: ["😨 shaking hands", "👂 hear | 👃 smell | ✋ touch", "💧 the tap dripped"],
    ask: [
      "Show that Mia is bored, without the word.",
      "Mia counted the tiles on the ceiling, again.",
      "The reader works out the rest.",
    ],
    mistake: [
      "The more adjectives, the better.",
      "A big, old, dark, scary house is only a list. One creaking step does more.",
    ],
    recap: "Don't name the feeling. Show what it does.",
  },
  "writing-letters": {
    hook: "You want the council to mend the swings. “Hi! Your swings are rubbish lol.” How long will they take to answer?",
    told: [
      "Somebody who does not know you judges you by your letter. So greet them properly, and say at once why you are writing.",
      "Then come the details: what, where, since when. Say what you would like to happen, and end politely.",
      "If you know the name, write Dear Ms Khan and end with Yours sincerely. If not, write Dear Sir or Madam and Yours faithfully.",
    ],
    shows: ["👋 greet | ❓ why you write"],
    ask: ["“Dear Sir or Madam” … How does it end?", "Yours faithfully", "There was no name."],
    mistake: [
      "Formal letters must sound complicated.",
      "Short, clear and polite is what people like to answer.",
    ],
    recap: "Greeting, reason, details, wish, goodbye.",
  },
  "writing-links-paragraphs": {
    hook: "A text without paragraphs is a town without street signs. You may get through it. Would you go back?",
    told: [
      "Start a new paragraph when something is new: a new time, place, topic or speaker.",
      "Linking words show the way between sentences. “Furthermore” adds. “However” turns. “Therefore” gives the result. “For example” proves.",
      "Choose by the meaning, not by the sound. With the wrong sign, your reader turns the wrong way.",
    ],
    shows: [
      "🕐 a new time | 📍 a new place | 🗣️ a new speaker",
      "➕ furthermore | ↩️ however | ➡️ therefore",
    ],
    ask: [
      "It was late. ___, nobody wanted to go home. Which link?",
      "However",
      "You would expect the opposite.",
    ],
    mistake: [
      "Every sentence needs a linking word.",
      "Where the link is clear, leave it out. Too many signs hide the road.",
    ],
    recap: "New time, place, topic, speaker: new paragraph. And signs where the road turns.",
  },
  "writing-viewpoint": {
    hook: "“Phones should be banned!” “No, they shouldn't!” “Yes!” “No!” Who has won?",
    told: [
      "Nobody, because nobody gave a reason. An argument starts with a clear view, and gives reasons that matter to the reader.",
      "Prove each reason with an example, a number or a little story. One tired pupil who copies the same line twice says more than “many pupils are tired”.",
      "Then let the other side speak, and answer it. “Some say that practice makes perfect. It does, if you are awake.” Now readers trust you.",
    ],
    shows: ["💬 a view | 💡 a reason", "😴 one tired pupil"],
    ask: [
      "Why should you mention an argument against your own view?",
      "Because readers think of it anyway.",
      "It is better if they hear it from you, with an answer.",
    ],
    mistake: [
      "The louder, the more convincing.",
      "Capital letters and exclamation marks look as if you had run out of reasons.",
    ],
    recap: "View, reason, example, other side, answer.",
  },
};
