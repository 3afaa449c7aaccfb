import type { Ideas } from "./types.ts";

export const sharpReadersIdeas: Ideas = {
  "grammar-phrases-and-clauses": {
    hook: "“Under the old bridge by the river …” Yes? What happened there? You can go on for a minute and still have said nothing.",
    told: [
      "That was a phrase: a group of words without a verb of its own. “The troll woke up” is a clause. It has a verb and somebody who does it.",
      "A main clause can stand alone. A subordinate clause can't: “because the troll woke up” makes you wait for the rest.",
    ],
    shows: ["🌉 under the bridge | 👹 The troll woke up"],
    ask: [
      "“When the bell rang”: can it stand alone?",
      "No. It is a subordinate clause.",
      "You still want to know what happened then.",
    ],
    mistake: [
      "A clause is long and a phrase is short.",
      "“She ran” is a clause. Look for the verb.",
    ],
    recap: "A verb with its subject makes a clause. If it can stand alone, it is a main clause.",
  },
  "grammar-sentence-structures": {
    hook: "“The lights went out. Nobody moved.” Now try it with “and then” and “because” in it. Which one makes you hold your breath?",
    told: [
      "One main clause is a simple sentence. Two of them joined by “and”, “but” or “so” are a compound sentence: both weigh the same.",
      "Add a clause that leans on the main one, and you get a complex sentence. “When the lights went out, nobody moved.”",
      "None is better than the others. Good writers mix them.",
    ],
    shows: ["", "💡 when the lights went out"],
    ask: [
      "“I called, but nobody came.” Which kind is it?",
      "Compound.",
      "Both halves could stand alone, and “but” joins them.",
    ],
    mistake: [
      "A long sentence is a complex one.",
      "“My old aunt from Leeds paints tall houses in spring” has one clause. It is simple.",
    ],
    recap: "One clause: simple. Two equals: compound. One leans on the other: complex.",
  },
  "grammar-slips": {
    hook: "“Running home, my hat blew off.” Have you ever seen a hat run? The writer has not noticed. The examiner has.",
    told: [
      "Nearly everybody makes the same few slips. A comma can't join two sentences. Verbs must fit their subjects. A story should not jump from past to present.",
      "You do not see them, because you read what you meant. So read aloud, or from the last sentence to the first.",
    ],
    shows: ["", "👂 read it aloud"],
    ask: [
      "“It was late, we went home.” What is wrong?",
      "A comma splice.",
      "These are two sentences. Use a full stop, or “so”.",
    ],
    mistake: [
      "The computer finds my mistakes.",
      "“Its” and “it's” are both real words. Only you know which one you mean.",
    ],
    recap: "Know your own three slips, and hunt for them at the end.",
  },
  "literature-genres": {
    hook: "“The house had been empty for years. So who had lit the candle?” You know already what kind of story this is. How?",
    told: [
      "A genre is a kind of story. Each makes a promise. In a detective story the crime will be solved. In a fable, somebody will learn a lesson.",
      "Writers use what you expect. They keep the promise, or they break it at the best moment.",
    ],
    shows: ["🕵️ the crime is solved | 🦊 a lesson is learned"],
    ask: [
      "A tortoise races a hare and wins. What is it?",
      "A fable.",
      "Animals act like people, and there is a lesson in it.",
    ],
    mistake: [
      "A story with a spaceship is always science fiction.",
      "A ghost can haunt a spaceship, too. Ask what the story is about.",
    ],
    recap: "What does the story promise on its first page? That is its genre.",
  },
  "literature-characters": {
    hook: "“Mr Finch was mean.” Or: “Mr Finch counted the peas on her plate.” Which one do you believe?",
    told: [
      "Writers rarely tell you what somebody is like. They let people speak and act. They show a coat, a room, or how others fall silent.",
      "You put it together yourself, as you do with people you meet. That is why you believe it.",
    ],
    shows: ["🧥 a coat | 🚪 a room"],
    ask: [
      "“He gave his last biscuit to the dog.” How does the writer show that he is kind?",
      "By an action.",
      "Nobody says that he is kind. We see it.",
    ],
    mistake: [
      "Write that the character is brave.",
      "Say how you know: quote what she does, and explain it.",
    ],
    recap: "Speech, actions, looks, thoughts, others. What does each give away?",
  },
  "literature-verse-forms": {
    hook: "Say something about rain, with 5 syllables, then 7, then 5. It is a game with rules, and people have played it for 400 years.",
    told: [
      "A haiku has three short lines. A limerick has five and a joke. A sonnet has fourteen, and near its end the thought turns round.",
      "An ode praises, an elegy mourns, and a ballad tells a story that could be sung.",
    ],
    shows: ["", "👏 an ode | ⚰️ an elegy | 🎵 a ballad"],
    ask: [
      "Fourteen lines about love: what is it likely to be?",
      "A sonnet.",
      "Count the lines first.",
    ],
    mistake: [
      "Naming the form is the answer.",
      "Say what it does. Why squeeze a great love into fourteen lines?",
    ],
    recap: "Count the lines, hear the rhymes, and ask what the form is good for.",
  },
  "literature-plot": {
    hook: "Tell a friend about a film and begin with the end. Why do they put their hands over their ears?",
    told: [
      "A plot is the order in which we find things out. First we meet the people. Then comes a conflict, and the tension climbs to the climax. After that the knots are untied.",
      "Writers play with time. A flashback takes us back. Foreshadowing lets us feel what is coming. A cliffhanger stops just before it comes.",
    ],
    shows: ["👧 people | ⚡ a conflict | ⛰️ the climax", "⏪ a flashback"],
    ask: [
      "A crow sits on the bride's chair on page one. What is the writer doing?",
      "Foreshadowing.",
      "It is a first hint that something will go wrong.",
    ],
    mistake: ["Retell what happens.", "Say where it stands, and what that does to the reader."],
    recap: "Not only what happens, but when we are told.",
  },
  "reading-fact-and-opinion": {
    hook: "“This phone has two cameras. It is the best phone ever made.” Which of the two sentences can you check?",
    told: [
      "A fact can be checked. An opinion is what somebody thinks. Both can stand in one sentence: “The amazing new phone has two cameras.”",
      "Watch out for “everybody”, “always” and “never”. One exception, and the claim is broken. And when you read “they say”, ask: who?",
    ],
    shows: ["📱 two cameras: a fact | 🤩 amazing: an opinion"],
    ask: ["“Green is a boring colour.” Fact or opinion?", "Opinion.", "You can't measure boredom."],
    mistake: ["I agree with it, so it is a fact.", "You can share an opinion. It stays one."],
    recap: "How could I check it? If there is no way, it is no fact.",
  },
  "literature-tone": {
    hook: "“Nice haircut.” Say it as a friend. Now say it as an enemy. The words are the same. What has changed?",
    told: [
      "The tone is the voice that you hear in a text. On paper there is no face, so writers use short sentences, question marks, and words with a colour.",
      "Ask what the speaker feels about the subject. Is it anger, longing, gratitude, doubt? Then find the word that gave it away.",
    ],
    shows: ["😡 anger | 😢 longing | 🤔 doubt"],
    ask: [
      "“Oh, brilliant. You lost the key again.” What is the tone?",
      "Sarcasm.",
      "Nobody finds a lost key brilliant.",
    ],
    mistake: [
      "The tone is what I feel when I read it.",
      "That is the effect. The tone is how the speaker sounds.",
    ],
    recap: "Read it aloud. Which face are you making?",
  },
  "literature-sentences-for-effect": {
    hook: "“We ran and fell and rose and ran and did not look back.” Are you out of breath? Now: “He stopped.”",
    told: [
      "Sentences have a speed. Lists and rows of “and” push you on. A short sentence brings you to a halt.",
      "Writers also change the order. “Into the hall strode the queen” lets you wait for her, as the people in the hall do.",
    ],
    shows: ["🏃 on and on | 🛑 stop", "👸 wait for her"],
    ask: [
      "“Mud, rats, rain and noise filled the trench.” What does the list do?",
      "It crowds the place.",
      "One thing after another comes at you, with no way out.",
    ],
    mistake: [
      "A short sentence creates tension. Always.",
      "It can also be funny, calm or final. Say what it does here.",
    ],
    recap: "Fast or slow, usual or turned round? And why here?",
  },
  "writing-forms": {
    hook: "“Yo, headteacher!” A great first line. For what, exactly? Not for the letter that the exam asks for.",
    told: [
      "The task names a form. A speech talks to listeners: “Friends, look around you.” A news report begins with who, what and where. A review says whether it was worth the money.",
      "The form tells you how to begin, how to end, and how close you may come to the reader.",
    ],
    shows: ["🎤 a speech | 📰 a news report | ⭐ a review"],
    ask: [
      "“Four stars: funny, fast and a little too long.” What is it?",
      "A review.",
      "It judges, so that others can choose.",
    ],
    mistake: [
      "The ideas count, and the form does not.",
      "Examiners give marks for fitting the form and the reader.",
    ],
    recap: "Underline three things in the task: form, reader, purpose.",
  },
  "language-talk": {
    hook: "Write down what your friends really say, with every “um”. It looks like nonsense. But you understood it all. How?",
    told: [
      "Talk is planned while it happens. Fillers hold your place. False starts are repairs. “Mm” and “right” tell the speaker: go on.",
      "Much of it is not about news at all. “Cold today!” – “It is.” Nobody learned anything, and both feel better.",
    ],
    shows: ["", "🥶 Cold today! | 🙂 It is."],
    ask: [
      "“It's a bit late, perhaps.” Why not just “It's late”?",
      "It is a hedge.",
      "It makes the claim softer, so that the other can disagree.",
    ],
    mistake: [
      "People who say “um” speak badly.",
      "It keeps their turn while they think. Newsreaders have a script.",
    ],
    recap: "Ask of each little word: what does it do for the people who talk?",
  },
  "language-varieties": {
    hook: "You answer the phone. After two words your mother knows whether it is Gran or your teacher on the line. What did you change?",
    told: [
      "An accent is about sounds. A dialect has words and grammar of its own. Jargon belongs to a job, slang to a group, and an idiolect to one single person.",
      "Everybody has several voices and picks one without thinking. Those with two languages can even switch in the middle of a sentence.",
    ],
    shows: ["💼 at work | 👵 at home | 👫 with friends"],
    ask: [
      "She says “bath” with a short “a”. Accent or dialect?",
      "Accent.",
      "It is the same word. Only its sound is different.",
    ],
    mistake: ["A dialect is bad English.", "It follows rules, only not those of the schoolbook."],
    recap: "Sounds: accent. Words and grammar: dialect. One person: idiolect.",
  },
  "literature-movements": {
    hook: "Your parents' music was once a scandal. So were poems about daffodils. What had people been reading before?",
    told: [
      "Writers answer each other. After an age of cool reason came the Romantics, with mountains, storms and feelings. After them came realists, who asked: and who does the washing-up?",
      "When the First World War had broken the old certainties, modernists broke the old forms as well.",
    ],
    shows: ["⛰️ the Romantics | 🍽️ the realists"],
    ask: [
      "A poem finds truth in a lonely walk by a lake. Which movement?",
      "Romanticism.",
      "Nature and feeling come before society and reason.",
    ],
    mistake: [
      "Every book of 1820 is Romantic.",
      "A movement is a set of ideas, not a date. Jane Austen wrote at that time, and smiled at it.",
    ],
    recap: "What was this movement tired of, and what did it want instead?",
  },
  "language-first-words": {
    hook: "“I runned!” Nobody in the family has ever said “runned”. So where did the child get it?",
    told: [
      "The child has found a rule: for the past, add -ed. Now it is used everywhere. Such a mistake is a small triumph.",
      "Before that come babbling, single words that mean a whole sentence, and telegrams such as “Daddy go work”. The order is much the same all over the world.",
    ],
    shows: ["👶 goed | 🧒 went"],
    ask: [
      "The moon is “ball”. What is happening?",
      "Overextension.",
      "The word is used for everything round.",
    ],
    mistake: [
      "Children learn to speak by copying.",
      "Then nobody would say “mouses”. They look for rules.",
    ],
    recap: "A child's mistake shows what it has understood.",
  },
  "literature-rhetoric": {
    hook: "“Trust me, I'm a doctor.” “Think of the children!” “Two and two make four.” Three sentences, three ways into your head.",
    told: [
      "The Greeks called them ethos, pathos and logos: who speaks, what you feel, and what follows from what. A good speech uses all three.",
      "Then come the figures. “Fair is foul, and foul is fair” turns on its heel. “Not bad” praises by holding back.",
    ],
    shows: ["🎤 who speaks | 💛 what you feel | 🧠 what follows"],
    ask: [
      "“As a nurse of thirty years, I know these wards.” Which way is it?",
      "Ethos.",
      "You are to believe it because of who says it.",
    ],
    mistake: [
      "Rhetoric is for liars.",
      "It is for everybody who wants to be heard. Know it, and it is harder to fool you.",
    ],
    recap: "Who speaks, what do I feel, does it follow? And then: how is it said?",
  },
};
