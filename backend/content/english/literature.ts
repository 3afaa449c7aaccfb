import { pick, shuffled } from "../../../src/core/random.ts";
import type { VisualSpec } from "../../../src/questions/types.ts";
import { choice, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import {
  chain,
  type Extras,
  inOrder,
  point,
  type Rule,
  sentenceParts,
  some,
  sortInto,
  type WritingTask,
  written,
} from "./forms.ts";
import { nameTerm, type Term, type TermFrame } from "./nameTerm.ts";
import { EXAM_TEXTS, TEXT_PAIRS } from "./texts/exam.ts";

const IMAGERY: readonly Term[] = [
  {
    name: "simile",
    overlaps: ["hyperbole"],
    is: "a comparison that uses ‘like’ or ‘as’",
    does: "It lets the reader see something new through something familiar.",
    from: 0,
    examples: [
      "The lake lay as still as glass.",
      "Her laugh was like a handful of coins.",
      "He ran like a startled deer.",
      "The bread was as hard as a brick.",
      "The moon hung over the barn like a lantern.",
    ],
  },
  {
    name: "metaphor",
    overlaps: ["hyperbole"],
    is: "a comparison that says one thing is another",
    does: "It makes the reader look at something in a new way, without a warning.",
    from: 0,
    examples: [
      "The classroom was a zoo.",
      "Her eyes were two dark pools.",
      "Grandad is the anchor of our family.",
      "The exam was a mountain in front of us.",
      "His heart is a locked box.",
    ],
  },
  {
    name: "personification",
    overlaps: ["pathetic fallacy"],
    is: "writing about a thing as if it were a person",
    does: "It gives a thing feelings or plans, so that the reader cares about it or fears it.",
    from: 0,
    isUncountable: true,
    examples: [
      "The wind begged to be let in.",
      "The old house frowned and closed its eyes.",
      "Winter came in and sat down at our table.",
      "The waves chased one another up the beach.",
      "The sun peeped over the hill.",
    ],
  },
  {
    name: "alliteration",
    is: "the use of words that start with the same sound close together",
    does: "It makes a phrase catchy, or lets its sound fit its meaning.",
    from: 1,
    isUncountable: true,
    examples: [
      "Bella baked big brown buns.",
      "Dark dogs dug in the damp dirt.",
      "Tiny tigers tiptoed to town.",
      "Peter painted purple pansies.",
    ],
  },
  {
    name: "onomatopoeia",
    is: "the use of words that sound like what they mean",
    does: "It lets the reader hear the scene.",
    from: 1,
    isUncountable: true,
    examples: [
      "The bacon sizzled in the pan.",
      "Bang went the door.",
      "Splash! Plop! We were in the water.",
      "Crunch, crunch went the gravel.",
    ],
  },
  {
    name: "hyperbole",
    is: "a wild exaggeration that nobody is meant to believe",
    does: "It shows how strong a feeling is, often with a smile.",
    from: 1,
    isUncountable: true,
    examples: [
      "I have told you a million times.",
      "This bag weighs a ton.",
      "We waited for a thousand years.",
      "I could eat a whole bakery.",
    ],
  },
  {
    name: "oxymoron",
    is: "a pair of words that seem to contradict each other",
    does: "It makes the reader stop and find the truth behind the contradiction.",
    from: 2,
    examples: [
      "There was a deafening silence.",
      "He was an honest thief.",
      "She gave me a look of icy warmth.",
      "It was an open secret.",
    ],
  },
  {
    name: "pathetic fallacy",
    is: "the use of weather or nature to mirror a mood",
    does: "It spreads a feeling over the whole scene.",
    from: 2,
    isUncountable: true,
    examples: [
      "As she read the letter, the sky went dark.",
      "Thunder rolled when the king gave his cruel order.",
      "The sun broke through at the moment they made peace.",
      "It rained all through the week of the funeral.",
    ],
  },
  {
    name: "understatement",
    is: "saying much less than you mean",
    does: "It sounds calm, and so the reader feels the real size of the thing.",
    from: 2,
    examples: [
      "The desert can get a little warm.",
      "It is not the best idea to pat a shark.",
      "Winning the lottery was quite pleasant.",
      "The Atlantic is a bit too wide to swim.",
    ],
  },
];

const IMAGERY_FRAME: TermFrame = {
  kind: "technique",
  concept:
    "Writers leave the plain road on purpose. Each technique is a way to make you see or feel.",
  trap: "Naming the technique and stopping there.",
  check: "Have you said what it makes the reader see or feel?",
};

const PERSUASION: readonly Term[] = [
  {
    name: "rhetorical question",
    is: "a question that needs no answer",
    does: "It makes the listeners answer in their heads, and agree.",
    from: 0,
    examples: [
      "Who would say no to clean air?",
      "Is that the town we want?",
      "How much longer must the river suffer?",
      "What could be more important than sleep?",
    ],
  },
  {
    name: "rule of three",
    is: "a list of three words or phrases",
    does: "Three is enough to sound complete and short enough to remember.",
    from: 0,
    examples: [
      "The plan is cheap, quick and healthy.",
      "It takes courage, patience and a spade.",
      "It will bring clean streets, safe parks and happy children.",
      "It was slow, loud and dirty.",
    ],
  },
  {
    name: "statistic",
    is: "a number that is used as proof",
    does: "A number sounds exact, so people find it hard to argue with.",
    from: 0,
    examples: [
      "Nine out of ten pupils want a longer break.",
      "Last year, 412 cyclists were hurt on our roads.",
      "Eighty per cent of the litter is plastic.",
      "The number of hedgehogs has fallen by half.",
    ],
  },
  {
    name: "direct address",
    is: "speaking straight to the reader with ‘you’ and ‘your’",
    does: "It makes each reader feel that it is up to them.",
    from: 1,
    isUncountable: true,
    examples: [
      "You can change this today.",
      "Your voice counts.",
      "This is your beach, and it needs you.",
      "You have the power to stop it.",
    ],
  },
  {
    name: "anecdote",
    is: "a very short story from real life",
    does: "It turns a big problem into one person whom the reader can picture.",
    from: 1,
    examples: [
      "Last winter, my neighbour Ruth slipped on this very path.",
      "When I was nine, a librarian gave me a book that I still own.",
      "Yesterday I watched a boy wait an hour for the bus.",
      "My grandfather once planted a tree on the day of a storm.",
    ],
  },
  {
    name: "emotive language",
    is: "the choice of words that stir strong feelings",
    does: "It makes people act with their hearts.",
    from: 1,
    isUncountable: true,
    examples: [
      "Helpless puppies are abandoned in the freezing cold.",
      "Innocent creatures suffer in filthy cages.",
      "It is a cruel and heartless decision.",
      "Terrified families fled from the roaring flames.",
    ],
  },
  {
    name: "expert opinion",
    is: "the words of someone who knows the subject well",
    does: "The audience trusts the expert, and so it trusts the speaker.",
    from: 2,
    examples: [
      "Dr Amy Shaw, who has studied sleep for twenty years, agrees.",
      "According to the fire service, one alarm can save a family.",
      "Leading dentists warn against sweet drinks.",
      "Professor Lee calls it the best plan in a generation.",
    ],
  },
  {
    name: "counter-argument",
    is: "a reply to what the other side may say",
    does: "It takes the best weapon out of the opponents' hands.",
    from: 2,
    examples: [
      "Some say that it costs too much. It costs less than doing nothing.",
      "Critics call it a dream. So was flying.",
      "Opponents fear the noise. The new trams are almost silent.",
      "Some say that it is too late. It is never too late to plant a tree.",
    ],
  },
  {
    name: "anaphora",
    is: "the repetition of the same words at the start of sentences",
    does: "It builds a rhythm that carries the audience along.",
    from: 2,
    isUncountable: true,
    examples: [
      "Now is the time to listen. Now is the time to act.",
      "We will not wait. We will not be silent.",
      "No more excuses. No more delays.",
      "Every child matters. Every child deserves a home.",
    ],
  },
];

const PERSUASION_FRAME: TermFrame = {
  kind: "persuasive technique",
  concept:
    "People are moved by reasons, by trust and by feelings. Each technique pulls one of these strings.",
  trap: "Saying only that it “makes the reader want to read on”.",
  check: "Would your explanation fit this technique only, or any other as well?",
};

const DRAMA: readonly Term[] = [
  {
    name: "soliloquy",
    is: "a speech in which a character, alone on stage, thinks aloud",
    does: "It lets the audience into the character's most secret thoughts.",
    from: 0,
    examples: [
      "Alone on the stage, the prince says aloud what he is afraid of.",
      "The servants leave. Now Lady Vane tells nobody but herself that she loves him.",
      "In the empty throne room, the thief wonders whether to give back the crown.",
      "The guard, with no one near him, asks himself whose side he is on.",
    ],
  },
  {
    name: "aside",
    is: "a remark that the audience hears and the other characters do not",
    does: "It makes the audience a partner in the secret.",
    from: 0,
    examples: [
      "“Welcome, dear cousin!” says the duke. Then he turns to the audience: “I cannot stand him.”",
      "While the king counts his gold, the cook whispers to the audience: “It is mine.”",
      "“Of course I am a doctor,” he says, and adds for the audience alone: “Since this morning.”",
      "The maid turns from her mistress and tells the audience, “She has no idea.”",
    ],
  },
  {
    name: "stage direction",
    is: "an instruction in the script that tells actors what to do",
    does: "It shows what the words leave out: movements, sounds and feelings.",
    from: 0,
    examples: [
      "(He hides the letter and turns pale.)",
      "(Exit Rosalba, slamming the door.)",
      "(A long silence. Rain.)",
      "(She laughs, but her hands are shaking.)",
    ],
  },
  {
    name: "dramatic irony",
    is: "a situation in which the audience knows more than a character",
    does: "It creates tension or laughter, because we see what is coming.",
    from: 1,
    isUncountable: true,
    examples: [
      "We know that the cup is poisoned. The king does not, and he raises it.",
      "The audience saw the son come home in disguise. His mother asks the stranger for news of him.",
      "The captain praises his loyal friend, whom we have just watched selling the map.",
      "He searches the whole house for the ring. We can see it on his hat.",
    ],
  },
  {
    name: "prologue",
    is: "a speech before the first scene that introduces the play",
    does: "It sets the mood and tells the audience what to watch for.",
    from: 1,
    examples: [
      "Before the curtain rises, a speaker tells us that two brothers will fight over a field.",
      "The play begins with an old woman who greets the audience and warns it of a sad end.",
      "First of all, an actor steps forward and explains where and when the story takes place.",
    ],
  },
  {
    name: "tragic flaw",
    is: "the weakness that brings down a great character",
    does: "It makes the fall seem both avoidable and certain.",
    from: 1,
    examples: [
      "A brave general is destroyed by his own jealousy.",
      "The wise queen loses everything because she cannot forgive.",
      "He is the best of kings, but his pride leads him into a war that he cannot win.",
      "Her endless ambition costs a gifted leader her friends, her crown and her life.",
    ],
  },
  {
    name: "foil",
    is: "a character whose difference makes another one stand out",
    does: "It shows us the hero more clearly, as a dark cloth shows a jewel.",
    from: 2,
    examples: [
      "Beside his calm brother, we notice how wild the hero's temper is.",
      "The honest servant makes her master's lies look even worse.",
      "Next to his careful friend, the young captain seems all the more reckless.",
    ],
  },
  {
    name: "chorus",
    is: "a group that comments on the action",
    does: "It speaks for the ordinary people and tells us how the events might be judged.",
    from: 2,
    examples: [
      "Between the scenes, twelve old men of the city sing about what has happened.",
      "A group of fishermen's wives speaks with one voice and fears for the hero.",
      "The women of the village never act. Together they watch, judge and mourn.",
    ],
  },
  {
    name: "catharsis",
    is: "the relief an audience feels after strong pity and fear",
    does: "It sends people home shaken, but lighter.",
    from: 2,
    isUncountable: true,
    examples: [
      "After the terrible last scene, the audience weeps and then feels strangely calm.",
      "The spectators have trembled for the hero for two hours. Now the tension leaves them.",
      "People leave the theatre with wet eyes and a lighter heart.",
    ],
  },
];

const DRAMA_FRAME: TermFrame = {
  kind: "dramatic term",
  concept:
    "A play is written to be watched. Its terms are about who knows what, and who can hear it.",
  trap: "Writing about a play as if it were a novel.",
  check: "Have you said what the audience sees, hears or knows?",
};

const VOICES: readonly Term[] = [
  {
    name: "first-person narrator",
    overlaps: ["unreliable narrator", "epistolary form", "stream of consciousness"],
    is: "a narrator who takes part in the story and says ‘I’",
    does: "We come very close to one mind, and see only what it sees.",
    from: 0,
    examples: [
      "I locked the door behind me and never told my sister why.",
      "My father left on a Monday. I remember the smell of his coat.",
      "I was the only one of us who could swim.",
    ],
  },
  {
    name: "second-person narrator",
    is: "a narrator who tells the story to ‘you’, as if you were in it",
    does: "It pulls the reader into the action, willing or not.",
    from: 0,
    examples: [
      "You open the letter. You read it twice, and then you burn it.",
      "You have been here before, although you will not admit it.",
      "You take the last seat on the bus and pretend to be asleep.",
    ],
  },
  {
    name: "omniscient narrator",
    is: "a narrator who knows the thoughts of everyone in the story",
    does: "We can compare minds, and know more than any of the characters.",
    from: 0,
    examples: [
      "Anna thought that he was bored. He, for his part, was wondering how to propose.",
      "The whole street envied the Marlows, who in their hearts envied the whole street.",
      "Neither brother knew that the other had already sold his half of the farm.",
    ],
  },
  {
    name: "unreliable narrator",
    is: "a narrator whom the reader learns not to trust",
    does: "We have to read against the voice and build the true story ourselves.",
    from: 1,
    examples: [
      "I am a calm man. I hardly raised my voice, and only two of the plates were broken.",
      "Everybody adored me at school. It was pure chance that nobody came to my party.",
      "I did not take the money. I merely moved it, and in any case there was not much.",
    ],
  },
  {
    name: "epistolary form",
    is: "a story told in letters, diaries or messages",
    does: "It feels like real evidence, and leaves gaps between the pages.",
    from: 1,
    isUncountable: true,
    examples: [
      "Dear Clara, By the time this reaches you, the ship will have sailed.",
      "14 May. No answer from Vienna. I have written to him for the ninth time.",
      "From: Ida. To: Tom. Subject: What you did to the piano.",
    ],
  },
  {
    name: "free indirect style",
    is: "a third-person narration that slips into a character's own words",
    does: "We hear the character's voice and the narrator's irony at once.",
    from: 2,
    isUncountable: true,
    examples: [
      "Mrs Pell looked at the cake. Was that all? Really, some people had no shame.",
      "He checked his watch. She would come. Of course she would come, she had to.",
      "Edward sat down. Nobody, but nobody, had ever suffered as he was suffering now.",
    ],
  },
  {
    name: "stream of consciousness",
    is: "a flow of thoughts with little order or punctuation",
    does: "We seem to sit inside a mind while it works.",
    from: 2,
    isUncountable: true,
    examples: [
      "and the kettle yes the kettle did I no it was yesterday that blue cup hers and the rain again",
      "white road white sky keep walking what was his name the one with the dog it barked it barked all",
      "must ring must ring her eleven already where do the mornings go that song what was that song",
    ],
  },
];

const VOICES_FRAME: TermFrame = {
  kind: "narrative voice",
  concept:
    "The author chooses who speaks. That choice decides what we can know, and whom we believe.",
  trap: "Calling the narrator by the author's name.",
  check: "Ask who is speaking, and how much this voice can know.",
};

const LANGUAGE_CHANGE: readonly Term[] = [
  {
    name: "compounding",
    is: "joining two whole words into one",
    does: "It gives a new thing a name that everybody understands at once.",
    from: 0,
    isUncountable: true,
    examples: ["toothbrush", "skateboard", "laptop", "rainforest", "headphones"],
  },
  {
    name: "clipping",
    is: "cutting a long word short",
    does: "It saves time with words that are used every day.",
    from: 0,
    isUncountable: true,
    examples: [
      "gym (from gymnasium)",
      "exam (from examination)",
      "fridge (from refrigerator)",
      "photo (from photograph)",
      "flu (from influenza)",
    ],
  },
  {
    name: "blending",
    is: "mixing parts of two words",
    does: "The new word carries both ideas in itself.",
    from: 0,
    isUncountable: true,
    examples: [
      "brunch (breakfast and lunch)",
      "smog (smoke and fog)",
      "motel (motor and hotel)",
      "vlog (video and blog)",
    ],
  },
  {
    name: "borrowing",
    is: "taking a word from another language",
    does: "It shows where speakers have travelled, traded, ruled or eaten.",
    from: 1,
    isUncountable: true,
    examples: [
      "pyjamas (from Hindi and Persian)",
      "ballet (from French)",
      "piano (from Italian)",
      "kindergarten (from German)",
      "tsunami (from Japanese)",
    ],
  },
  {
    name: "eponymy",
    is: "naming a thing after a person",
    does: "It keeps a name alive long after the person is forgotten.",
    from: 1,
    isUncountable: true,
    examples: [
      "sandwich (after the Earl of Sandwich)",
      "cardigan (after the Earl of Cardigan)",
      "diesel (after Rudolf Diesel)",
      "braille (after Louis Braille)",
    ],
  },
  {
    name: "narrowing",
    is: "a change by which a word comes to mean fewer things than before",
    does: "It makes room for other words to take over the wider meaning.",
    from: 2,
    isUncountable: true,
    examples: [
      "“Meat” once meant any kind of food.",
      "“Deer” once meant any kind of animal.",
      "“Girl” once meant a young person, boy or girl.",
      "“Hound” once meant any kind of dog.",
    ],
  },
  {
    name: "broadening",
    is: "a change by which a word comes to mean more things than before",
    does: "It shows how a special word becomes an everyday one.",
    from: 2,
    isUncountable: true,
    examples: [
      "“Holiday” once meant only a holy day.",
      "“Bird” once meant only a young bird.",
      "“Dog” once meant only one strong kind of dog.",
    ],
  },
  {
    name: "pejoration",
    is: "a change by which a word takes on a worse meaning",
    does: "It can show what a society looked down on.",
    from: 2,
    isUncountable: true,
    examples: [
      "“Silly” once meant happy or blessed.",
      "“Villain” once meant a farm worker.",
      "“Awful” once meant full of wonder.",
    ],
  },
  {
    name: "amelioration",
    is: "a change by which a word takes on a better meaning",
    does: "It can show how the standing of a thing or a person has risen.",
    from: 2,
    isUncountable: true,
    examples: [
      "“Nice” once meant foolish.",
      "“Knight” once meant a boy or a servant.",
      "“Pretty” once meant cunning.",
    ],
  },
];

const LANGUAGE_CHANGE_FRAME: TermFrame = {
  kind: "process of language change",
  concept:
    "Languages change because their speakers do: they invent, trade, save breath and change their minds.",
  trap: "Calling a change a mistake. To a linguist it is evidence.",
  check: "Did the form of the word change, or its meaning?",
};

const READINGS: readonly Term[] = [
  {
    name: "feminist reading",
    is: "an interpretation that asks how a text treats women and men",
    does: "It shows whose voices are heard and whose are not.",
    from: 0,
    examples: [
      "Why does the daughter never speak at the dinner table, although the chapter is about her wedding?",
      "The heroine is praised for her patience, her brothers for their plans.",
      "Every woman in the play is described first as somebody's wife.",
    ],
  },
  {
    name: "Marxist reading",
    is: "an interpretation that asks about money, work and class",
    does: "It shows who profits in the world of the text, and who pays.",
    from: 0,
    examples: [
      "The guests dance for forty pages. Who has cooked, and what was the cook paid?",
      "The servants have no surnames, and the factory is never described from the inside.",
      "The happy ending depends on an inheritance, that is, on other people's work.",
    ],
  },
  {
    name: "postcolonial reading",
    is: "an interpretation that asks about empire and its effects",
    does: "It gives the story back to those who were written about.",
    from: 0,
    examples: [
      "The island is called empty, although people have lived there for centuries.",
      "The family's fortune comes from a plantation that the novel mentions only once.",
      "The settlers give the river a new name. The old one is never used again.",
    ],
  },
  {
    name: "ecocritical reading",
    is: "an interpretation that asks how a text sees the natural world",
    does: "It treats the land as more than a background.",
    from: 1,
    examples: [
      "While the families quarrel over the mill, the river runs dry, and only the herons notice.",
      "The forest has no voice in the poem. It is there to be cut or to be admired.",
      "The storm is blamed for the ruin of the farm, not the felling of every hedge.",
    ],
  },
  {
    name: "psychoanalytic reading",
    is: "an interpretation that looks for hidden wishes and fears",
    does: "It finds a second story beneath the first.",
    from: 1,
    examples: [
      "The locked attic of which he dreams is the memory that he refuses to face.",
      "She says that she hates the sea, and yet she paints nothing else.",
      "His fear of mirrors begins on the day on which his brother disappears.",
    ],
  },
  {
    name: "reader-response reading",
    is: "an interpretation that asks how readers make the meaning",
    does: "It explains why one text can move two people in different ways.",
    from: 2,
    examples: [
      "The last page does not say who opens the door, so each of us decides.",
      "Readers who have lost a home hear another poem than those who have not.",
      "We laugh at first. On a second reading, knowing the end, we cannot.",
    ],
  },
  {
    name: "new historicist reading",
    is: "an interpretation that sets a text beside other documents of its time",
    does: "It shows the text as one voice in a wider argument.",
    from: 2,
    examples: [
      "Printed in the same month, a law against beggars uses almost the same words as the villain.",
      "Set beside the court records of 1612, the witches no longer look like mere fantasy.",
      "The hymn makes more sense next to the price of bread in that winter.",
    ],
  },
];

const READINGS_FRAME: TermFrame = {
  kind: "critical reading",
  concept:
    "No reading sees everything. Each asks its own question, and a good essay lets several of them meet.",
  trap: "Listing theories instead of using one to see something new in the text.",
  check: "Could you have made this point without the theory? Then sharpen it.",
};

const RHYME_SCHEME: Rule = {
  ruleId: "rhyme-scheme",
  rule: "A rhyme scheme is the pattern of rhymes at the ends of the lines. Lines with the same letter rhyme.",
  concept: "The pattern sets up an expectation. The poet can please it, delay it or break it.",
};

const METRE: Rule = {
  ruleId: "iambic-pentameter",
  rule: "Iambic pentameter is a line of five beats, each with a weak syllable before a strong one.",
  concept: "It is close to the rhythm of English speech, so it can carry a whole play.",
};

const VERSES: readonly (readonly [scheme: string, verse: string])[] = [
  [
    "AABB",
    "The kettle sings, the kitchen glows,\nThe cat is warming up her toes,\nThe rain can knock, the wind can call,\nWe do not mind the night at all.",
  ],
  [
    "AABB",
    "My uncle kept a wooden leg\nBeside the stove, upon a peg.\nHe never wore it, not one day.\nHe liked it there, he used to say.",
  ],
  [
    "AABB",
    "The baker's lamp is on by three,\nA little sun for him and me.\nHe feeds the fire, I fill the trays,\nAnd that is how we count our days.",
  ],
  [
    "ABAB",
    "The tide comes in without a sound\nAnd fills the prints I left today.\nTomorrow someone will have found\nA beach that has no more to say.",
  ],
  [
    "ABAB",
    "I met a fox in Market Street,\nThe shops were shut, the stars were cold.\nShe looked at me, she looked at meat,\nAnd neither of us could be bold.",
  ],
  [
    "ABAB",
    "The swing is moving on its own,\nThe children have gone in to tea.\nA coat hangs on the garden stone\nAnd seems to watch the apple tree.",
  ],
  [
    "ABBA",
    "I kept a pebble from the shore.\nIt travelled with me on the train,\nStill smelling of the sea and rain.\nI only love it all the more.",
  ],
  [
    "ABBA",
    "The clock has stopped at half past nine.\n“It needs a rest,” my grandma said.\nShe tucked a blanket round its head\nAnd told it, “You are doing fine.”",
  ],
  [
    "ABBA",
    "The geese go over, row on row.\nThey do not stop to say goodbye.\nThey pull the summer through the sky\nAnd leave us here to wait for snow.",
  ],
  [
    "ABCB",
    "The moon was up, the boats were in,\nThe nets hung out to dry,\nAnd on the wall a single gull\nLooked out and wondered why.",
  ],
  [
    "ABCB",
    "My brother built a paper boat\nAnd set it on the stream.\nIt sailed beneath the alder trees\nAnd slipped into a dream.",
  ],
  [
    "ABCB",
    "There was a door behind the clock,\nA door without a key,\nAnd every night at ten to two\nIt opened, just for me.",
  ],
];

const VERSE_TERMS: readonly Term[] = [
  {
    name: "enjambment",
    is: "a sentence that runs over the end of a line without a pause",
    does: "It pulls the reader on, or lets a thought spill over its edge.",
    from: 1,
    isUncountable: true,
    examples: [
      "I climbed until the path gave out and then / the sky began.",
      "She held the letter like a small / and frightened bird.",
      "We ran and did not stop until / the sea was at our feet.",
      "He could not find the word that would / have made her stay.",
    ],
  },
  {
    name: "caesura",
    is: "a strong pause in the middle of a line",
    does: "It breaks the flow and makes the reader stop and think.",
    from: 1,
    examples: [
      "The door was open. Nobody was there.",
      "I knocked. I waited. Still the house said nothing.",
      "She laughed; and then the telephone rang.",
      "My brother – he was six – let go the rope.",
    ],
  },
  {
    name: "refrain",
    is: "a line that comes back again and again",
    does: "It ties the poem together, and its meaning may change each time.",
    from: 1,
    examples: [
      "Every verse ends with the words “And the boats came home”.",
      "The line “Not yet, not yet” closes each of the five stanzas.",
      "After every story, the poet repeats: “So the river told me.”",
    ],
  },
];

const VERSE_FRAME: TermFrame = {
  kind: "feature of verse",
  concept: "A poem speaks with its lines as well as with its words. Where a line ends is a choice.",
  trap: "Naming the feature without saying what it does here.",
  check: "Read it aloud. What happens to your breath?",
};

/** The same thought in iambic pentameter, in four beats, and in a falling rhythm. */
const METRES: readonly (readonly [five: string, four: string, falling: string])[] = [
  [
    "The river bends towards the waiting sea.",
    "The river bends towards the sea.",
    "Never ask the stormy ocean questions.",
  ],
  [
    "I heard the clock complain behind the door.",
    "I heard the clock behind the door.",
    "Turn the rusty key and leave the garden.",
  ],
  [
    "She left a candle burning in the hall.",
    "She left a candle in the hall.",
    "Bring the frightened sailors bread and candles.",
  ],
  [
    "The winter took the apples from the tree.",
    "The winter took the apple tree.",
    "Silver apples shine among the branches.",
  ],
  [
    "We never spoke of what the soldiers said.",
    "We never spoke of what he said.",
    "Who has heard the frozen river singing?",
  ],
  [
    "A single lamp was shining on the quay.",
    "A single lamp was on the quay.",
    "Lonely lanterns tremble round the harbour.",
  ],
  [
    "And still the garden waits for you to come.",
    "And still the garden waits for you.",
    "Softly, slowly, falls the quiet evening.",
  ],
];

function poetry(level: Level, random: Random): MadeQuestion {
  if (level === 1 || (level === 2 && random() < 0.4)) {
    return nameTerm(VERSE_TERMS, VERSE_FRAME, level, random);
  }
  if (level === 2) {
    const [five, four, falling] = pick(METRES, random);
    return choice(
      "Which line is in iambic pentameter?",
      five,
      [
        [four, "This has the right rhythm, but only four beats."],
        [falling, "This has five beats, but it begins with a strong syllable."],
      ],
      random,
      {
        hint: "Tap it on the table: de-DUM, five times.",
        ...taught({
          ...METRE,
          steps: [
            { say: "Say the line slowly and tap the strong syllables." },
            { say: "Count the taps: there must be five, each after a weak syllable.", value: five },
          ],
          visual: {
            kind: "pictogram",
            params: { categories: [five], counts: [5], symbol: "da-DUM ", title: "Five beats" },
          },
        }),
      },
    );
  }
  const [scheme, verse] = pick(VERSES, random);
  const ends = verse.split("\n").map(
    (line) =>
      line
        .replace(/[^\w]+$/, "")
        .split(" ")
        .at(-1) as string,
  );
  const why: Record<string, string> = {
    AABB: "In AABB, each line rhymes with its neighbour.",
    ABAB: "In ABAB, every other line rhymes.",
    ABBA: "In ABBA, the outer lines rhyme, and so do the inner ones.",
    ABCB: "In ABCB, only the second and the fourth line rhyme.",
  };
  return choice(
    `${verse}\n\nWhat is the rhyme scheme?`,
    scheme,
    Object.keys(why)
      .filter((other) => other !== scheme)
      .map((other) => [other, `${why[other]} Compare the last words: ${ends.join(", ")}.`]),
    random,
    {
      hint: "Call the end of the first line A. Every line that rhymes with it is an A too.",
      ...taught({
        ...RHYME_SCHEME,
        steps: [
          { say: "Write down the last word of each line.", expr: ends.join(", ") },
          { say: "Give rhyming words the same letter.", value: scheme },
        ],
        visual: chain(ends.map((end, i) => `${end} ${scheme.charAt(i)}`)),
      }),
    },
  );
}

const ANALYSIS: Rule = {
  ruleId: "language-analysis",
  rule: "Quote a few words, name the method, and explain what it makes the reader think or feel.",
  concept: "The marks are for the effect. A method without its effect is only a label.",
};

const STRUCTURE: Rule = {
  ruleId: "text-structure",
  rule: "The structure of a text is the order in which the writer shows us things.",
  concept: "The same events in another order would make another story, so the order has a purpose.",
};

const COMPARISON: Rule = {
  ruleId: "compare-texts",
  rule: "Compare point by point: say what both writers think, and then how each of them puts it.",
  concept: "Setting two texts side by side shows what is special about each.",
};

function examWriting(
  text: { title: string; text: string } | null,
  task: WritingTask,
  rule: Rule,
  hint: string,
): MadeQuestion {
  return written(task, {
    ...(text ? { passage: { title: text.title, text: text.text } } : {}),
    hint,
    ...taught({
      ...rule,
      steps: [
        { say: "Make a point that answers the question." },
        { say: "Prove it with a short quotation." },
        { say: "Explain the effect, and look closely at one word.", value: task.model },
      ],
      exam: {
        archetype: "Write an analytical paragraph",
        trap: "Retelling the text, or quoting whole sentences.",
        check: "Is more than half of your paragraph explanation?",
        marks: task.criteria.reduce((sum, criterion) => sum + criterion.marks, 0),
        commandWord: "How does the writer",
        earns: task.criteria.map((criterion) => criterion.label),
      },
    }),
  });
}

function languageAnalysis(level: Level, random: Random): MadeQuestion {
  const text = pick(EXAM_TEXTS, random);
  if (level === 2 && random() < 0.7) {
    return examWriting(
      text,
      pick(text.languageTasks, random),
      ANALYSIS,
      "Underline two phrases that you could say a lot about. Use the better one.",
    );
  }
  const { quote, method, effect, wrong } = pick(text.methods, random);
  const extras: Extras = {
    passage: { title: text.title, text: text.text },
    hint: "Find the words in the text and read what stands round them.",
    ...taught({
      ...ANALYSIS,
      steps: [
        { say: "Look closely at the words.", expr: `“${quote}”` },
        { say: "What does the writer do here?", value: method },
        { say: "What does that make you think or feel?", value: effect },
      ],
      visual: sentenceParts(quote, [[quote, method]], 0),
    }),
  };
  if (level === 0) {
    const methods: Record<typeof method, string> = {
      simile: "A simile compares with “like” or “as”.",
      metaphor: "A metaphor says that one thing is another.",
      personification: "Personification treats a thing as a person.",
      repetition: "Repetition uses the same words again.",
      contrast: "A contrast sets two opposites side by side.",
      list: "A list names several things one after another.",
    };
    const others = shuffled(Object.keys(methods) as (typeof method)[], random);
    return choice(
      `“${quote}”\nWhich method is this?`,
      method,
      others.filter((other) => other !== method).map((other) => [other, methods[other]]),
      random,
      extras,
    );
  }
  return choice(`“${quote}”\nWhat does this ${method} suggest?`, effect, wrong, random, extras);
}

/** A line that rises with the tension of a story and falls at its end. */
function tensionGraph(moments: readonly string[]): VisualSpec {
  return {
    kind: "graph",
    params: {
      kind: "line",
      xs: moments.map((_, i) => i),
      ys: [1, 2, 4, 6, 2].slice(0, moments.length),
      categories: moments.map((_, i) => String(i + 1)),
      xLabel: "moments of the text",
      yLabel: "tension",
      title: "How the tension rises",
    },
  };
}

function structure(level: Level, random: Random): MadeQuestion {
  const text = pick(EXAM_TEXTS, random);
  if (level === 2 && random() < 0.6) {
    return examWriting(
      text,
      text.structureTask,
      STRUCTURE,
      "Name what comes first, what changes, and what comes last.",
    );
  }
  const teaching = (value: string) =>
    taught({
      ...STRUCTURE,
      steps: [
        { say: "Note what each part of the text shows you.", expr: text.focus.join(" → ") },
        { say: "Ask why the writer shows it here and not earlier or later.", value },
      ],
      visual: tensionGraph(text.focus),
      exam: {
        archetype: "Explain how a text is structured",
        trap: "Writing about single words. That belongs to the language question.",
        check: "Have you named two places in the text?",
        marks: 8,
        commandWord: "How has the writer structured",
        earns: [
          "What we see first",
          "How and where the focus shifts",
          "Why that interests the reader",
        ],
      },
    });
  if (level === 0 || random() < 0.25) {
    const count = level === 0 ? 4 : 5;
    const shown = some([0, 1, 2, 3, 4], count, random)
      .sort()
      .map((i) => text.focus[i] as string);
    return inOrder("In which order does the writer show us these?", shown, random, {
      passage: { title: text.title, text: text.text },
      hint: "Imagine a film. What does the camera show first?",
      ...teaching(shown.join(" → ")),
    });
  }
  const { ask, answer, wrong } = pick(text.structure, random);
  return choice(ask, answer, wrong, random, {
    passage: { title: text.title, text: text.text },
    hint: "Read the first and the last lines of the text once more.",
    ...teaching(answer),
  });
}

function compare(level: Level, random: Random): MadeQuestion {
  const pair = pick(TEXT_PAIRS, random);
  const extras = (value: string): Extras => ({
    passage: { title: pair.title, text: pair.text },
    hint: "Take one text at a time. Does it say this? Then look at the other one.",
    ...taught({
      ...COMPARISON,
      steps: [
        { say: "Sum up what each writer thinks, in one sentence each." },
        { say: "Look for one thing they share and one in which they differ.", value },
      ],
      visual: {
        kind: "venn",
        params: {
          a: "Text A",
          b: "Text B",
          onlyA: pair.first.length,
          both: pair.both.length,
          onlyB: pair.second.length,
          title: "What the texts share",
        },
      },
    }),
  });
  if (level === 2 && random() < 0.6)
    return examWriting(
      pair,
      pair.task,
      COMPARISON,
      "Plan two points. For each, find one phrase in Text A and one in Text B.",
    );
  if (level === 0 || random() < 0.5) {
    const count = level === 0 ? 1 : 2;
    const bins = ["Text A", "Text B", "both"] as const;
    const items = [pair.first, pair.second, pair.both].flatMap((statements, i) =>
      some(statements, count, random).map((item): [string, string] => [item, bins[i] as string]),
    );
    return sortInto(
      "To which text does each statement belong?",
      bins,
      items,
      random,
      extras(items.map(([item, bin]) => `${bin}: ${item}`).join(" ")),
    );
  }
  const { ask, answer, wrong } = pick(pair.questions, random);
  return choice(ask, answer, wrong, random, extras(answer));
}

/** Statements about literature that are there to be argued with, and words that show a sound answer. */
const CRITICAL_CLAIMS = [
  "“A poem means whatever its reader wants it to mean.”",
  "“We should not read the books of authors who behaved badly.”",
  "“The life of an author has nothing to do with the work.”",
  "“Great literature is always about conflict.”",
  "“Popular books cannot be great literature.”",
  "“A translation is a new book by a second author.”",
] as const;

function criticalReadings(level: Level, random: Random): MadeQuestion {
  if (level < 2 || random() < 0.6) return nameTerm(READINGS, READINGS_FRAME, level, random);
  const claim = pick(CRITICAL_CLAIMS, random);
  const model =
    "At first sight this claim is attractive, because every reader brings a different life to the page. A Marxist critic, for example, notices the servants whom others overlook. However, a text also sets limits: it gives evidence, and not every reading can be supported by it. The claim is therefore only partly true. What matters is whether an interpretation makes us see more of the text than we saw before, and whether it can be defended with the words on the page.";
  return examWriting(
    null,
    {
      question: `${claim} How far do you agree? Refer to a text you have studied or to a critical approach.`,
      model,
      guidance: "State your view, test it against an example, and come to a judgement.",
      minWords: 60,
      maxWords: 400,
      rows: 14,
      criteria: [
        point(
          "judgement",
          "A clear judgement",
          "Say how far you agree, and do not only list both sides.",
          {
            kind: "any-of",
            terms: [
              "partly|largely|to some extent|to a certain extent|i agree|i disagree|therefore|in conclusion|convincing|on balance|true",
            ],
          },
        ),
        point(
          "other-side",
          "Both sides of the question",
          "Find the strongest point against your own view.",
          {
            kind: "any-of",
            terms: ["however|on the other hand|nevertheless|although|yet|whereas"],
          },
        ),
        point(
          "approach",
          "A text or a critical approach",
          "Name a text, an author or a way of reading, and use it.",
          {
            kind: "any-of",
            terms: [
              "marxist|feminist|postcolonial|psychoanalytic|ecocritical|historicist|reader-response|novel|play|poem|shakespeare|chapter|act",
            ],
          },
        ),
        point(
          "argument",
          "A line of argument",
          "Let each sentence follow from the one before.",
          {
            kind: "human",
            why: "The quality of an argument needs a reader who can follow it.",
          },
          2,
        ),
      ],
    },
    {
      ruleId: "critical-argument",
      rule: "Test a claim: say what supports it, what speaks against it, and how far you agree.",
      concept: "A judgement is worth reading when it has met the best argument against it.",
    },
    "Think of one text that proves the claim and of one that does not.",
  );
}

function languageChange(level: Level, random: Random): MadeQuestion {
  const periods = [
    ["Old English", 450],
    ["Middle English", 1100],
    ["Early Modern English", 1500],
    ["Late Modern English", 1700],
  ] as const;
  if (level === 0 && random() < 0.2) {
    return inOrder(
      "Put the periods of English in order.",
      periods.map(([name]) => name),
      random,
      {
        hint: "“Middle” stands in the middle. What comes before “late”?",
        ...taught({
          ruleId: "periods-of-english",
          rule: "English is usually divided into Old, Middle, Early Modern and Late Modern English.",
          concept:
            "The borders follow great events: invasions, the printing press, and the growth of towns and trade.",
          steps: [
            {
              say: "Start with the language of the first English settlers, about 450.",
              value: "Old English",
            },
            { say: "After 1066, French changed it deeply.", value: "Middle English" },
            {
              say: "From about 1500, printing spread one way of writing.",
              value: "Early Modern English",
            },
            {
              say: "From about 1700, dictionaries and grammars fixed it.",
              value: "Late Modern English",
            },
          ],
          visual: {
            kind: "timeline",
            params: {
              start: 400,
              end: 2000,
              years: periods.map(([, year]) => year),
              events: periods.map(([name]) => name),
              title: "Periods of English",
            },
          },
        }),
      },
      ["oldest", "newest"],
    );
  }
  return nameTerm(LANGUAGE_CHANGE, LANGUAGE_CHANGE_FRAME, level, random);
}

export const literatureStrand: Strand = {
  strand: "Literature and language",
  standard: "Key Stage 3, GCSE and A level English",
  topics: [
    {
      id: "language-with-power",
      title: "Language with power",
      year: 7,
      emoji: "⚡",
      intro: "Some words paint, some words push. Learn how it is done, and you can do it too.",
      skills: [
        {
          id: "literature-imagery",
          label: "Similes, metaphors and more",
          year: 7,
          emoji: "🖼️",
          standardCode: "Key Stage 3 English · Imagery",
          make: (level, random) => nameTerm(IMAGERY, IMAGERY_FRAME, level, random),
        },
        {
          id: "literature-persuasion",
          label: "The art of persuasion",
          year: 8,
          emoji: "📢",
          standardCode: "Key Stage 3 English · Rhetoric",
          make: (level, random) => nameTerm(PERSUASION, PERSUASION_FRAME, level, random),
        },
      ],
    },
    {
      id: "poems-and-plays",
      title: "Poems and plays",
      year: 9,
      emoji: "🎭",
      intro:
        "Poems are made for the ear and plays for the stage. Both come alive when you know their tricks.",
      skills: [
        {
          id: "literature-poetry",
          label: "Rhyme, rhythm and line",
          year: 8,
          emoji: "🥁",
          standardCode: "Key Stage 3 English · Poetry",
          needs: ["literature-imagery"],
          make: poetry,
        },
        {
          id: "literature-drama",
          label: "How plays work",
          year: 9,
          emoji: "🎬",
          standardCode: "Key Stage 3 English · Drama",
          make: (level, random) => nameTerm(DRAMA, DRAMA_FRAME, level, random),
        },
      ],
    },
    {
      id: "exam-reading",
      title: "Reading for the exam",
      year: 10,
      emoji: "🎓",
      intro:
        "An unseen text is a stranger with something to say. These three questions get it to talk.",
      skills: [
        {
          id: "literature-language-analysis",
          label: "How does the writer use language?",
          year: 10,
          emoji: "🔬",
          standardCode: "GCSE English Language · AO2",
          needs: ["literature-imagery"],
          make: languageAnalysis,
        },
        {
          id: "literature-structure",
          label: "How is the text structured?",
          year: 10,
          emoji: "📐",
          standardCode: "GCSE English Language · AO2",
          make: structure,
        },
        {
          id: "literature-comparison",
          label: "Compare two views",
          year: 11,
          emoji: "⚖️",
          standardCode: "GCSE English Language · AO3",
          needs: ["literature-language-analysis"],
          make: compare,
        },
      ],
    },
    {
      id: "advanced-english",
      title: "Advanced English",
      year: 12,
      emoji: "🏛️",
      intro: "Who is speaking, where do words come from, and who decides what a text means?",
      skills: [
        {
          id: "literature-narrative-voice",
          label: "Narrative voice",
          year: 12,
          emoji: "🎙️",
          standardCode: "A level English Literature · AO2",
          needs: ["literature-language-analysis"],
          make: (level, random) => nameTerm(VOICES, VOICES_FRAME, level, random),
        },
        {
          id: "literature-language-change",
          label: "How English changes",
          year: 13,
          emoji: "🌱",
          standardCode: "A level English Language · Diachronic change",
          make: languageChange,
        },
        {
          id: "literature-critical-readings",
          label: "Critical readings",
          year: 13,
          emoji: "👓",
          standardCode: "A level English Literature · AO5",
          needs: ["literature-narrative-voice"],
          make: criticalReadings,
        },
      ],
    },
  ],
};
