import type { Ideas } from "./types.ts";

export const readingIdeas: Ideas = {
  "reading-find-it": {
    hook: "Where are the keys? You look and look. There! Reading can be like that too.",
    told: [
      "When somebody asks about a text, the answer is hiding in it. You don't have to guess.",
      "Listen to the question. “What colour is the hat?” Look for the word hat. Then read that sentence again.",
    ],
    shows: ["🔍 it is in the text", "👒 hat? | 🔍 there!"],
    ask: [
      "“Tom has a red hat. His bag is blue.” What is blue?",
      "The bag.",
      "The second sentence says so.",
    ],
    mistake: [
      "I know it, I don't have to look.",
      "Your memory can play a trick. Put your finger on the place.",
    ],
    recap: "Read the question, find the word, read it again.",
  },
  "reading-what-happened-when": {
    hook: "You put on your shoes, and then your socks. Something has gone wrong!",
    told: [
      "In a story, things happen in an order. Little words show it: first, then, next, after that, at last.",
      "Ask what had to come before. You cannot eat the cake before it is baked.",
    ],
    shows: ["🌅 first | ☀️ then | 🌙 at last", "🥣 mix | 🔥 bake | 🍰 eat"],
    ask: [
      "“Mia fed the cat. Before that, she had found its bowl.” What came first?",
      "She found the bowl.",
      "“Before that” takes you back.",
    ],
    mistake: [
      "What stands first in the text happened first.",
      "Mostly, but “before that” and “earlier” turn it round.",
    ],
    recap: "Look for first, then and at last.",
  },
  "reading-first-clues": {
    hook: "Sami comes home. He slams the door and throws his bag. Nobody tells you how he feels. You know!",
    told: [
      "Writers often do not say it. They show what somebody does, and you work it out, like a detective. That is called an inference.",
      "Find the clue, and ask: when do I do that? You slam doors when you are cross.",
    ],
    shows: ["🕵️ a detective", "🚪 slam! | 😠 cross"],
    ask: [
      "“Ana hid behind Dad and held his hand.” How does she feel?",
      "Shy, or a little afraid.",
      "People hide when they do not feel safe.",
    ],
    mistake: [
      "I can say anything, since it is not in the text.",
      "You need a clue. Show it with your finger.",
    ],
    recap: "Clue + what you know = the answer.",
  },
  "reading-facts": {
    hook: "A quiz on a text is no memory game. You may look! So why do so many people get it wrong?",
    told: [
      "Because they only half look. Take a key word from the question, and run your eyes down the text until you see it. Then read the whole sentence, slowly.",
      "The text may use other words. The question says “animals”, the text says “horses and cows”. Or the answer is made of two sentences.",
      "With “true or false”, check every bit. One wrong word makes it false.",
    ],
    shows: ["🔑 a key word | 👀 run down the text", "🐎🐄 animals"],
    ask: [
      "“An octopus has three hearts and no bones.” True or false: it has soft bones.",
      "False.",
      "No bones means none, not even soft ones.",
    ],
    mistake: [
      "If the words are the same as in the text, it is true.",
      "“The last hanky was white” can be made of words that stand there for something else.",
    ],
    recap: "Key word, find it, read the sentence, check every bit.",
  },
  "reading-word-meanings": {
    hook: "“The gloop was so viscous that the spoon stood up in it.” You may never have met that word. And yet you know what it means!",
    told: [
      "The words around it help you. A spoon only stands up in something thick. So viscous means thick and sticky.",
      "Be careful with words that you do know. A bat can fly, or hit a ball. “Spots” can be dots, or it can mean “sees”.",
      "When you have an idea, put it in place of the word. Does the sentence still make sense?",
    ],
    shows: ["🥄 stands up | 🍯 thick", "🦇 a bat | 🏏 a bat"],
    ask: [
      "“She pegged the socks in the wind.” What does pegged mean?",
      "Fastened to the line.",
      "That is what you do with socks in the wind.",
    ],
    mistake: ["A word means what it always means.", "Only its sentence decides."],
    recap: "Look around it, guess, try it out.",
  },
  "reading-between-the-lines": {
    hook: "A plate with two forks. One chair pushed back in a hurry. The candle is still smoking. What happened here?",
    told: [
      "You were not told, and you have a whole story in your head. You put clues together with what you know about people. That is an inference.",
      "A good answer has three parts: your point, the words from the text that prove it, and what they show.",
      "“He was nervous. The text says that he read the same line four times. That shows that his mind was somewhere else.”",
    ],
    shows: ["🔍 a clue | 💡 what you know"],
    ask: [
      "“She laughed, but she did not look at him.” Is she happy?",
      "Probably not.",
      "The laugh says yes and her eyes say no. “But” tells you to doubt it.",
    ],
    mistake: [
      "I would be happy, so she is happy.",
      "It is about her, not about you. Stay with the clues.",
    ],
    recap: "Point, proof, what it shows.",
  },
  "reading-exact-words": {
    hook: "A river runs. A nose runs. A tap, a clock and a shop run. Hardly any of them has legs.",
    told: [
      "A common word can do many jobs. “The days ran past” means that they went quickly. To find out what it means here, read the sentence before it and the one after.",
      "When a task says “find and copy one word”, first think what it means. Then look for a word in the text that could stand there. Copy that word only, exactly as it is.",
    ],
    shows: ["🏃 ran past: went quickly"],
    ask: [
      "“Her heart was banging.” Find one word that means “beating hard”.",
      "banging",
      "One word, spelt as in the text.",
    ],
    mistake: [
      "Copy the whole sentence, to be sure.",
      "One word was asked for. More than that gets no mark.",
    ],
    recap: "Read around it. Then copy exactly what was asked.",
  },
  "reading-summaries": {
    hook: "“What was the film about?” “Well, there was a man, and he had a hat, and then …” Twenty minutes later your friend has gone.",
    told: [
      "A summary gives the main idea and leaves out the details. Who is it about, what do they want or do, and how does it end?",
      "Try to say it in one breath. The colour of the hat is out, unless everything depends on it.",
      "To choose between summaries, ask of each: is it about the whole text, or about one paragraph only?",
    ],
    shows: ["📚 the whole | 📄 the main idea", "👒 leave it out"],
    ask: [
      "Sum up Cinderella in one sentence.",
      "A girl who is treated badly goes to a ball and finds a prince and a new life.",
      "No pumpkin, no mice, no midnight.",
    ],
    mistake: [
      "The first sentence is the main idea.",
      "Sometimes it only opens the door. Read to the end.",
    ],
    recap: "Who, what, how it ends, in one breath.",
  },
  "reading-proof": {
    hook: "“He did it!” says the detective. “How do you know?” asks the judge. “I just feel it.” Case closed, and he walks free.",
    told: [
      "An answer without proof is only a feeling. The proof is a quotation: a few words, exactly as they stand in the text.",
      "Choose the words that would be missed. To show that somebody is brave, do not quote that she was there, but what she did.",
      "Then explain. How do these words show it? That is where the marks are.",
    ],
    shows: ["💬 a few exact words"],
    ask: [
      "Which proves that Mary did not give up: “Mary went out” or “searched for months”?",
      "searched for months",
      "Whoever gives up does not go on for months.",
    ],
    mistake: ["A long quotation is a strong one.", "Three good words beat three lines."],
    recap: "Say it, quote it, explain it.",
  },
};
