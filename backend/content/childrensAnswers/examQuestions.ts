import type { AnsweredQuestion } from "./types.ts";

/** For the writing studio's exam questions: `skill` is the question's id. */
export const EXAM_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "grandads-van",
    question:
      "How do Leon's feelings about his grandfather change? Support your answer with a quotation.",
    good: [
      "In the beginning Leon is ashamed of the van, so he “slid down in his seat”. In the end he is proud and says “That's my grandad”.",
      "At first he doesn't want his friends to see Grandad's silly van, but when it rescues them from the rain he is “the first to step forward”.",
      "Morning Leon: “Drop me at the corner”. Afternoon Leon: front seat, chin up, under the duck. Funny what a bit of rain can do for your grandad's image.",
      "At first Leon is embarrassed. At the end he is proud. He says “That's my grandad”.",
      "Leon doesn't want his friends to see the van, so he says “Drop me at the corner”. Later he is happy to see his grandad.",
    ],
    bad: [
      "Leon is happy at first because he likes the duck, and then he is cross because “Room for eight!” is not enough.",
      "Leon's feelings change from one feeling to another feeling when “it was pouring”.",
      "The van belongs to a shop which sells ducks and drakes. A drake is a male duck, “DUCKS & DRAKES”.",
      "Leon is hungry at first and at the end he is full, “Room for eight”.",
    ],
  },
  {
    skill: "hedgehog-holes",
    question:
      "Why is it a good idea to make a small hole in a garden fence? Give two reasons or facts from the text.",
    good: [
      "Hedgehogs can get into the garden to find food and they can't climb fences.",
      "So they can walk from one garden to another and eat enough beetles.",
      "It's like giving them a front door! They need to go miles for a good feed.",
      "So that hedgehogs can go through. They need to find food.",
      "The hedgehogs cannot climb over the fence. With a hole they can look for beetles in other gardens.",
      "Fences keep hedgehogs out, and they have to walk far to find beetles.",
    ],
    bad: [
      "It is a good idea because it lets the cold air in and hedgehogs like the cold.",
      "You can put a pipe through the hole and water your flowers.",
      "Hedgehogs go for walks at night and that is a fact from the text.",
      "So that the wind can go through the fence and it does not fall over.",
    ],
  },
  {
    skill: "last-library",
    question:
      "How does the speaker persuade the listeners to save the library? Write about two methods, with a quotation and the effect of each.",
    good: [
      "The speaker uses a rhetorical question, “Can we afford to be without one?”, which makes the listeners think about what they would lose. The rule of three, “It is warm. It is free. It is ours.”, makes them feel that it is their library.",
      "The anecdote about the father who “learned to read at the age of forty” touches the listeners, because it shows that a library can change a life. The direct address “your daughter” makes them feel responsible.",
      "“Friends” – straight away you're on the same team. Then the short sentences hit you one after the other, “It is warm. It is free. It is ours.”, and by the last one you're reaching for a pen.",
      "The speaker uses a rhetorical question, “Can we afford to be without one?”. This makes people think. The speaker also uses repetition to make them remember the message.",
      "The speaker tells a story about her father who “learned to read at the age of forty”. This makes the listeners feel emotional. She also uses the word “your” to speak to them directly.",
    ],
    bad: [
      "The speaker says “the council will lock it”, which is a simile, and it makes the listeners want to go home.",
      "The speaker persuades the listeners by persuading them with persuasive techniques, for example “Friends”.",
      "The library is warm and free, and it has books about doctors. A doctor has to study for many years.",
      "The speaker uses “Friday” because it is the best day of the week and everybody is happy.",
    ],
  },
  {
    skill: "mill-town",
    question:
      "Explain two ways in which the town suffered when the mill closed, and one way in which it has recovered.",
    good: [
      "People lost their jobs so they had no money, and the baker had to leave. The young people moved away to the city. It got better when artists rented workshops in the old mill.",
      "The cinema closed down and lots of houses were empty because people had gone. Now there is a café and sixty workshops in the mill, so there is work again.",
      "It turned into a ghost town, half the windows were dark and nobody had the money for a cake. These days you have to queue for your bread, so things are looking up.",
    ],
    bad: [
      "The town suffered because the mill was so loud that it woke everybody up, and because the painter took all of the room. It recovered when the young people got the bus to the city.",
      "The mill had been open for ninety years and it had a whistle. The whistle told people when to get up, and it was in 1981.",
      "The town suffered in two ways when the mill closed, and after a long time it recovered in one way and then it was better.",
    ],
  },
  {
    skill: "minas-boat",
    question: "How does Mina feel at the end? Explain how you know.",
    good: [
      "She isn't happy, her boat is at the bottom of the pond.",
      "She is sad because her boat sank and she didn't say a word.",
      "Mina feels really dissapointed. She spent three weeks making it and now she just stares at the bubbles.",
      "Like when you've got a lump in your throat and can't talk. All that work and now its at the bottom of the pond.",
    ],
    bad: [
      "She feels proud because she painted a golden star on the side and put her boat on the pond.",
      "Mina is happy because she likes watching the bubbles come up.",
      "You can tell how she feels from the words that the writer uses at the end of the story.",
    ],
  },
  {
    skill: "night-train",
    question:
      "How does the writer make the train seem alive? Use a quotation from the text and explain it.",
    good: [
      "It says it “blinked its one yellow eye”. Trains don't have eyes but animals do.",
      "“crawled out of the station” makes it sound like a tired old dog.",
      "“coughed twice” - poor thing, it wants to stay in bed with a hot drink.",
      "The writer says “it panted”. Dogs pant when they are tired.",
      "“woke with a groan” makes the train sound like a person who wakes up in the morning.",
    ],
    bad: [
      "“the old night train” tells you that the train goes at night.",
      "The train is alive because it has a driver and “the sea” is alive too.",
      "“when the sea came into sight” shows that the passengers can see the sea.",
      "“one yellow” shows that the train is painted yellow.",
    ],
  },
  {
    skill: "school-pond",
    question: "Give one reason for keeping the pond and one reason against it.",
    good: [
      "For: frogs and dragonflies live in it. Against: a little boy fell in last summer.",
      "You should keep it because its a quiet place to go, but it smells when it is hot.",
      "If they fill it in the frogs will be homeless. But then you'd get a climbing frame instead, and thats more fun than a puddle.",
    ],
    bad: [
      "For: there would be room for a climbing frame. Against: frogs live there.",
      "Ines wants to keep the pond and Mr Hale does not want to keep it.",
      "One reason for it is that Ines is in Year 5. One reason against it is that Mr Hale is the head teacher.",
    ],
  },
  {
    skill: "shackleton",
    question: "What kind of leader was Shackleton? Give an example from the text to prove it.",
    good: [
      "He was a brave leader. He crossed a dangerous sea to get help for his men.",
      "Shackleton was unselfish because he gave away his own mittens when it was freezing.",
      "He cared about people and not stuff. Gold in the snow, banjo in the boat!",
      "He was a kind leader. He gave his mittens to another man.",
      "He was a good leader because all of his men came home.",
      "He wasn't selfish at all, he gave his mittens to somebody else.",
    ],
    bad: [
      "He was a rich leader because he had gold coins.",
      "He was a bad leader because all of his men died in the ice.",
      "Shackleton was the leader, so the others had to do what he said.",
      "He was a leader of a ship and ships have a captain.",
    ],
  },
  {
    skill: "spice-market",
    question:
      "How does the writer use language to show that the market is overwhelming? Quote from the text, name what the writer does and explain its effect.",
    good: [
      "The simile “like a wave” shows that it's the opposite of calm. She feels that she will be knocked over.",
      "The verb “clanged” is so loud that you wish it was quiet for a moment.",
      "The writer uses a simile, “The market hit me like a wave”, which makes it sound as if the market knocks her over and she can't stop it.",
      "“Colours shouted from every stall” is personification. It mixes up seeing and hearing, so it feels like everything wants her attention at once.",
      "“Somebody's elbow, somebody's basket, somebody's goat.” The writer keeps repeating somebody's in a list, so its like you're getting bumped from all sides and can't even tell who by.",
    ],
    bad: [
      "The writer uses lots of powerful adjectives and techniques to make the market overwhelming. This creates an image in your mind and makes you want to read on.",
      "At the market there are spices and a parrot and the girl is with her grandmother. Then they buy something and go home.",
      "The word “turmeric” is onomatopoeia because it is the sound that a spice makes, and it shows that the market is very peaceful.",
    ],
  },
  {
    skill: "the-ring",
    question:
      "“The narrator cannot be trusted.” How far do you agree? Support your view with evidence from the text.",
    good: [
      "I agree because he says “Do not ask Clara”. Maybe Clara was in the room and saw him.",
      "I agree completely. He says “I was never in the blue room” and straight after that “When I was in the blue room”, so he contradicts himself and must be lying.",
      "The narrator seems unreliable because he denies it before anyone has accused him, “Let me say that first”. He also tells us “Do not ask Clara”, which suggests that she knows the truth. So I agree to a great extent.",
      "Wouldn't trust them with my lunch money. Who says “I had changed my shoes by then” unless they were the one with the muddy feet? You could say they never actually admit to taking the ring so it isn't proved, but the story has more holes than a sieve.",
    ],
    bad: [
      "I agree that Clara can't be trusted, because she was in the blue room and left mud on the carpet, and then she blamed it on the narrator.",
      "The narrator cannot be trusted to a certain extent, and there is evidence in the text which supports this view. However other readers might have a different view.",
      "I disagree. A narrator is the person who tells the story, so he has to be trusted, otherwise we would not know what happened.",
    ],
  },
  {
    skill: "time-in-jars",
    question:
      "How does the poet present memory in this poem? Refer closely to the language, and say what the poem suggests about the grandmother.",
    good: [
      "The poet uses the metaphor “kept time in jars” to show that memories can be saved like food. The grandmother has probably died, because there was a “spring she did not plant”.",
      "Memory comes back through taste in this poem. When the jar is opened, “everything that summer was came back to me”, and the image of the sigh makes me think that the grandmother is gone and the speaker misses her.",
      "It's weird how one bite can do it. “June in the plums” – the poet squashes a whole month into a bit of fruit, that's a metaphor for how remembering works. And then you notice that nobody's planting any more, and there's a lump in your throat.",
      "The poet uses a metaphor, “kept time in jars”. This shows that memories can be kept. The grandmother is dead.",
      "The taste of the jam brings the memories back, “everything that summer was came back to me”. This imagery also suggests that the grandmother has died.",
    ],
    bad: [
      "The poem shows that memory is bad, because “the frost in leeks” makes them taste horrible, and the grandmother is a bad cook.",
      "The poet presents memory with a metaphor, “time in jars”, and this suggests that the grandmother has a good memory for recipes.",
      "Leeks and plums are healthy, and you should eat five portions of fruit and vegetables every day.",
      "The poem is about jam, “on toast”, and the grandmother likes it for breakfast.",
    ],
  },
  {
    skill: "toms-boots",
    question: "What is the weather like? How do you know?",
    good: [
      "It's raining. Gran gives him an umbrella so that he stays dry.",
      "Rainy. He couldn't jump in puddles if it was dry.",
      "It is raining because there are drops on the window.",
      "Rainy. Tom wants to jump in the pudels.",
      "its chucking it down, gran has got the umbrella out",
    ],
    bad: [
      "It is sunny because the umbrella is yellow.",
      "Its hot because Tom wants to go for a swim.",
      "I know because I looked out of the window",
    ],
  },
  {
    skill: "two-beans",
    question: "What did the bean in the cupboard need? What happened to it without this?",
    good: [
      "It needed sunlight. It went thin and yellow.",
      "The bean didnt get any light so it was weak",
      "It was too gloomy in there. It looked like a piece of old string.",
      "It needed light. It was thin and yellow.",
      "The bean needed the sun. Without the sun it did not grow strong.",
    ],
    bad: [
      "It needed more water and then it was green and strong.",
      "It needed a friend because it was lonely in the cupboard.",
      "One bean was in the cupboard and one was on the sill.",
      "It needed Ana because she is nice.",
    ],
  },
  {
    skill: "wind-and-sun",
    question: "Why did the sun win? What can we learn from the story?",
    good: [
      "When the sun made him hot he took his coat off. The strongest one doesn't always win, it's better to be gentle.",
      "The sun made the man hot so he took his coat off. We learn that being gentle works better than being rough.",
      "Because it got warm and he wanted to take it off himself. You get more from people if you are nice to them and dont force them.",
      "The wind just bullied him and he hung on tighter, but the sun got him all sweaty and off came the coat. So dont shout at people, be friendly. Shouting at my brother never works either!",
    ],
    bad: [
      "The sun won because it blew the coat off the man. It teaches us that the strongest one always wins.",
      "The sun won the quarrel because it was the winner, and we can learn a lot from this story.",
      "Because it is bigger than the wind and further away. We learn that you should take a coat when its windy.",
    ],
  },
];
