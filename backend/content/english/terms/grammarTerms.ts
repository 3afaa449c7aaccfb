import type { TermFrame } from "../nameTerm.ts";
import { termTable } from "./termTable.ts";

export const PHRASES_AND_CLAUSES = termTable(`
  0 a main clause | a clause that can stand alone as a sentence | It carries the message.
    the dog barked
    she lost her keys
    nobody answered
    we swam in the lake
  0 a subordinate clause | a clause that needs another clause to lean on | It adds when, why or under which condition.
    because it was late
    when the bell rang
    although he was tired
    if you see her
  0 a noun phrase | a group of words around a noun | It names a thing as exactly as the reader needs.
    my oldest friend
    seven tiny kittens
    a very noisy old fridge
    the tall girl in red boots
  0 a prepositional phrase | a group of words that begins with a preposition | It shows where, when or how.
    under the kitchen table
    after lunch
    behind the shed
    with great care
  1 a relative clause [subordinate clause] | a clause that says more about a noun | It saves you a second sentence.
    who lives next door
    which he had lost
    where we first met
    that ate my sandwich
  1 an adverb phrase | a group of words around an adverb | It tells exactly how something happens.
    very slowly
    quite suddenly
    almost silently
    rather awkwardly
  2 a non-finite clause [subordinate clause] | a clause whose verb shows no tense | It packs a second action into the sentence.
    running for the bus
    to win the race
    having lost his way
    singing at the top of her voice
  2 an adjective phrase | a group of words around an adjective | It describes more exactly than one word can.
    extremely proud of her
    full of holes
    taller than me
    very cold indeed
`);

export const PHRASES_FRAME: TermFrame = {
  kind: "phrase or clause",
  concept:
    "A clause has a verb with somebody who does it. A phrase is a group of words without one.",
  trap: "Judging by the length: a clause can be shorter than a phrase.",
  check: "Is there a verb, and somebody or something that does it?",
};

export const SENTENCE_STRUCTURES = termTable(`
  0 a simple sentence | a sentence with one main clause and no other | It is clear, and it can be strong.
    The old dog slept by the fire.
    My aunt paints houses.
    Yesterday we met the new teacher.
    The train left at noon.
  0 a compound sentence | two main clauses joined by a word such as “and”, “but” or “so” | It gives two ideas the same weight.
    I called, but nobody came.
    She sings and he plays.
    It rained, so we stayed in.
    You can walk, or we can wait.
  0 a complex sentence | a main clause with a subordinate clause | It shows how one idea depends on another.
    When it rained, we stayed in.
    I left because I was bored.
    Although he ran, he was late.
    The boy who fell is fine.
  0 a minor sentence | a sentence without a main verb | It sounds like speech, or like a sudden thought.
    Silence at last.
    What a day!
    Not again.
    A cold wind.
  1 a conditional sentence [complex sentence] | a sentence that says what happens if something else does | It lets you weigh what could be.
    If you heat ice, it melts.
    Unless we hurry, we will miss it.
    If I were you, I would wait.
    If it rains, the picnic is off.
  1 a passive sentence [simple sentence] | a sentence whose subject has something done to it | It hides who did it, or puts that last.
    The window was broken by a ball.
    My bike has been stolen.
    The letters are sorted at night.
    Lunch is served at one.
  2 a cleft sentence [complex sentence, simple sentence] | a sentence that is split to stress one part | It points a finger at what matters.
    It was Ravi who found the key.
    What I need is sleep.
    It is the noise that I hate.
    What she wanted was a rest.
`);

export const SENTENCES_FRAME: TermFrame = {
  kind: "kind of sentence",
  concept: "Clauses are the building blocks. How you join them decides what stands out.",
  trap: "Calling every long sentence complex.",
  check: "Count the verbs, and look at the word that joins the clauses.",
};

export const SLIPS = termTable(`
  0 a comma splice | two sentences joined by nothing but a comma | It makes the reader stumble. Use a full stop or a joining word.
    It was late, we went home.
    I love this song, play it again.
    The film was long, I fell asleep.
    She called, nobody answered.
  0 a double negative | two words for “not” where one is meant | The two cancel each other out in formal English.
    I didn't see nobody.
    We don't want no milk.
    He never said nothing.
    They don't want no help.
  0 an agreement error | a verb that does not fit its subject | One dog barks, and two dogs bark.
    The dogs was barking.
    My sister have two cats.
    The box of pens are heavy.
    Everyone were late.
  0 a missing apostrophe | a word without the mark for an owner or a lost letter | Without it, one word turns into another.
    We took Toms car.
    The cats tail is white.
    Its raining again.
    Thats my seat.
  1 a tense shift | a jump between past and present without a reason | The reader no longer knows when it happens.
    She opens the door and saw him.
    He was tired, so he sits down.
    We ran home and eat lunch.
    I knock, but nobody answered.
  1 a dangling modifier | a description that hangs on the wrong thing | It can make a hat run or a soup feel hungry.
    Running home, my hat blew off.
    Hungry and cold, the soup was welcome.
    Looking up, the stars were bright.
    Tired of waiting, the bus came at last.
  2 a sentence fragment | a piece of a sentence that is written as a whole one | In formal writing, it looks unfinished.
    Because I was late.
    The girl with the red bag.
    Running through the rain.
    When the bell rang.
  2 an unclear pronoun | a word such as “she” or “it” that could mean two things | The reader has to guess who is meant.
    When Ann met Eve, she was ill.
    Tom told Ben that he had won.
    Put the cup on the tray and wash it.
    The van hit the tree, but it was fine.
`);

export const SLIPS_FRAME: TermFrame = {
  kind: "slip",
  concept:
    "Most marks for accuracy are lost to the same few slips. Who knows them by name finds them.",
  trap: "Reading what you meant to write, and not what stands there.",
  check: "Read the sentence aloud, slowly, from its first word to its last.",
};
