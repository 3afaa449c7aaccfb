import type { Ideas } from "./types.ts";

export const literatureIdeas: Ideas = {
  "literature-imagery": {
    hook: "“It was cold.” “The cold bit my ears.” Cold has no teeth. So why does the second one hurt?",
    told: [
      "Writers compare things so that you see or feel them. With “like” or “as” it is a simile: the moon hung like a lantern. Without them it is a metaphor: the moon was a lantern.",
      "The cold that bites acts like a living thing. That is personification. Bella baked big brown buns: the same sound again and again is alliteration.",
      "To name the technique is only half of it. Ask what it does. A lantern gives a warm, friendly light. What if the moon hung like a skull?",
    ],
    shows: [
      "🌕 the moon | 🏮 a lantern",
      "🥶 the cold bites | 🥖 big brown buns",
      "🏮 friendly | 💀 frightening",
    ],
    ask: [
      "“The classroom was a zoo.” What is it, and what does it tell you?",
      "A metaphor: it was loud and wild.",
      "There is no “like”, and nobody was really a monkey.",
    ],
    mistake: ["Every sentence with “like” is a simile.", "“I like cake” compares nothing."],
    recap: "Name it, and then say what it makes you see or feel.",
  },
  "literature-persuasion": {
    hook: "“Would you want your own sister to cross this road?” You have answered in your head already. That was the plan.",
    told: [
      "A question that wants no answer is a rhetorical question. It makes you agree without noticing. “You” speaks to you alone: direct address.",
      "Three words stay in the ear: safe, simple, free. Numbers and experts win your trust, and little stories your heart.",
      "Strong speakers also take up what others say against them, and answer it. That is a counter-argument.",
    ],
    shows: ["❓ who would not? | 👉 you"],
    ask: [
      "“Nine out of ten dentists agree.” What does it use?",
      "Numbers and experts.",
      "You trust them. But ask: who paid the dentists?",
    ],
    mistake: [
      "Persuasion is lying.",
      "Good reasons persuade too. Knowing the techniques lets you tell the difference.",
    ],
    recap: "Reasons for the head, trust, and feelings. Which string is being pulled?",
  },
  "literature-poetry": {
    hook: "Clap while you say “Humpty Dumpty sat on a wall”. Your hands know where the beats are. Nobody taught them.",
    told: [
      "Poems are made for the ear. To write down a rhyme scheme, give each new sound at the end of a line a letter. Shore, train, rain, more: A B B A.",
      "A line can end where the sentence ends, and you rest. Or the sentence runs on over the edge, and pulls you with it. That is enjambment.",
      "A pattern makes a promise. When the poet breaks it, listen: something important is happening.",
    ],
    shows: ["👂 for the ear"],
    ask: [
      "cat, moon, hat, spoon: what is the scheme?",
      "ABAB",
      "Cat rhymes with hat, and moon with spoon.",
    ],
    mistake: [
      "A poem has to rhyme.",
      "Free verse has no rhymes, but it still chooses where each line ends.",
    ],
    recap: "Hear the pattern, and notice where it breaks.",
  },
  "literature-drama": {
    hook: "You know that the cup is poisoned. The king does not. He lifts it. Would you shout?",
    told: [
      "When the audience knows more than a character, it is called dramatic irony. It makes you sit on the edge of your seat.",
      "A book can tell you what somebody thinks. On stage they have to say it. Alone, it is a soliloquy. With others around who do not hear it, it is an aside.",
      "What is not said aloud stands in the stage directions: a door slams, she does not turn round. Imagine them, or you miss half of the play.",
    ],
    shows: ["🎭 they know less than you", "🧍 alone: a soliloquy", "🚪 a door slams"],
    ask: [
      "A hero is alone and wonders aloud whether to fight. What is that?",
      "A soliloquy.",
      "Nobody else is there to hear it.",
    ],
    mistake: [
      "A monologue and a soliloquy are the same.",
      "A monologue is any long speech, also to others. In a soliloquy the character is alone.",
    ],
    recap: "Ask who knows it, and who can hear it.",
  },
  "literature-structure": {
    hook: "A film opens on a hand holding a key. Then we see the arm, the face, the burning house. What if it had started with the house?",
    told: [
      "Writers move a camera as well. They go from far to near, from outside to inside, from now to long ago. The order in which they show things is the structure.",
      "Look for the turns. Where does the focus shift? What is held back? What from the beginning comes back at the end?",
      "Then say why. “The writer starts with only the hand, so we ask ourselves whose it is.”",
    ],
    shows: ["🏔️ far | 🏠 near | ✋ very near"],
    ask: [
      "A story ends with the same sentence that it began with. What may that do?",
      "It closes a circle.",
      "The words are the same, but we read them differently now.",
    ],
    mistake: [
      "Structure means short and long sentences.",
      "That is about sentences. First look at the whole: the order, the shifts, the ending.",
    ],
    recap: "What comes when, and why then?",
  },
  "literature-comparison": {
    hook: "Two people write about the same winter swim. One says it nearly killed her, and the other that it saved him.",
    told: [
      "Don't tell first all about one text and then all about the other. Go point by point, and have both in every paragraph.",
      "First compare what they think: “Both respect the cold, but only A is afraid of it.” Then how they show it: A counts the injured, B makes fun of himself.",
      "Words such as both, whereas, similarly and in contrast hold the two together.",
    ],
    shows: ["⚖️ both in every paragraph", "🥶 both respect the cold"],
    ask: [
      "“Text A is sad. Text B has long sentences.” What is wrong?",
      "It compares two different things.",
      "Put mood beside mood, and sentence beside sentence.",
    ],
    mistake: [
      "Compare means: find the differences.",
      "What they share counts too, and makes the difference clearer.",
    ],
    recap: "One point, two texts, then how each does it.",
  },
  "literature-narrative-voice": {
    hook: "“I am a calm man. Only two of the plates were broken.” Do you believe him?",
    told: [
      "Somebody tells every story, and it is not the author. A first-person narrator is in it and says “I”. We know only what that person knows, and wants us to know.",
      "If the facts do not fit the words, the narrator is unreliable. We begin to read against them.",
      "A third-person narrator may know everything, or stay close to one person. In free indirect style the two voices mix: “She closed the door. What a fool he was!” Who thinks that? She does, in the narrator's grammar.",
    ],
    shows: ["🗣️ I"],
    ask: [
      "“You open the letter. You wish you had not.” Which narrator is it?",
      "A second-person narrator.",
      "It puts you into the story.",
    ],
    mistake: [
      "The narrator says it, so the author thinks it.",
      "Authors invent their narrators, and often disagree with them.",
    ],
    recap: "Who speaks, what do they know, and can we trust them?",
  },
  "literature-language-change": {
    hook: "A thousand years ago “silly” meant blessed. What has happened to the poor word?",
    told: [
      "Its meaning slid downhill: blessed, innocent, helpless, foolish. That is called pejoration. “Nice” went the other way. It once meant ignorant. That is amelioration.",
      "New words come all the time. English borrows them (pyjamas), blends them (brunch), clips them (phone) and makes them out of first letters (laser).",
      "Behind every change there are people: invaders, traders, printers, migrants, teenagers. So say what changed, and also what may have caused it.",
    ],
    shows: ["😇 blessed | 🤪 foolish", "📱 phone | 🥐 brunch"],
    ask: [
      "“Vlog” comes from video and blog. Which process is it?",
      "Blending.",
      "Parts of two words have been mixed.",
    ],
    mistake: [
      "English is getting worse.",
      "People have said that for centuries. It changes, because its speakers do.",
    ],
    recap: "Name the process, give the example, ask who needed it.",
  },
  "literature-critical-readings": {
    hook: "Three people watch the same play. One sees a love story, one a fight over money, and one a dying river. Who is right?",
    told: [
      "Each brought a question along. A feminist reading asks how a text treats women and men. A Marxist reading asks who has the money and the power, and who does the work.",
      "A postcolonial reading looks at empire and at whose voice is missing. An ecocritical one looks at nature, and a psychoanalytic one at hidden wishes and fears.",
      "A reading is no label. It has to be proved from the text, and you may argue with it. The best essays let two readings meet.",
    ],
    shows: ["🔍 each has a question of its own"],
    ask: [
      "“Every servant in the novel is nameless.” Whose question does that answer?",
      "A Marxist reader's.",
      "It shows who counts in this world, and who only works.",
    ],
    mistake: [
      "The critic has said it, so it must be true.",
      "It is one way of seeing. Test it on a scene.",
    ],
    recap: "What does this reading ask? What does it find? What does it miss?",
  },
};
