import type { Bank } from "../forms.ts";

/** Words that sound alike, each with its meaning and a sentence where only it is right. */
export const SOUND_ALIKE: Bank<
  readonly (readonly [word: string, meaning: string, sentence: string])[]
> = [
  [
    [
      ["see", "to look at with your eyes", "I can ___ a bird in the tree."],
      ["sea", "the salty water by the beach", "The ship sailed across the ___."],
    ],
    [
      ["hear", "to notice with your ears", "Did you ___ that noise?"],
      ["here", "in this place", "Please come ___ and sit down."],
    ],
    [
      ["blue", "a colour", "Her new coat is ___."],
      ["blew", "what the wind did", "The wind ___ my hat away."],
    ],
    [
      ["knight", "a soldier in armour", "The ___ got on his horse."],
      ["night", "when it is dark", "Owls hunt at ___."],
    ],
    [
      ["won", "came first", "Our team ___ the race."],
      ["one", "the number 1", "I have ___ brother."],
    ],
    [
      ["bear", "a big furry animal", "A brown ___ was asleep in the cave."],
      ["bare", "with nothing on it", "In winter the branches are ___."],
    ],
    [
      ["son", "a boy child", "Mrs Khan has a ___ and a daughter."],
      ["sun", "the star that warms us", "The ___ is shining."],
    ],
    [
      ["to", "in the direction of", "We walked ___ the shop."],
      ["too", "more than is good", "This soup is ___ hot to eat."],
      ["two", "the number 2", "A bike has ___ wheels."],
    ],
  ],
  [
    [
      ["there", "in that place", "Put the box over ___."],
      ["their", "belonging to them", "The twins lost ___ coats."],
      ["they're", "short for ‘they are’", "I think ___ late again."],
    ],
    [
      ["break", "to make something fall to pieces", "Be careful not to ___ the vase."],
      ["brake", "the part that stops a bike", "Pull the ___ before the corner."],
    ],
    [
      ["piece", "a part of something", "Would you like a ___ of cake?"],
      ["peace", "calm, with no fighting", "After the war there was ___."],
    ],
    [
      ["great", "very good or very big", "We had a ___ time at the zoo."],
      ["grate", "to rub into small bits", "First ___ the cheese."],
    ],
    [
      ["weather", "sun, rain, wind and snow", "The ___ is cold today."],
      ["whether", "if", "I do not know ___ to laugh or cry."],
    ],
    [
      ["meet", "to come together with someone", "Let's ___ at the park gate."],
      ["meat", "food from animals", "A vegetarian does not eat ___."],
    ],
    [
      ["plain", "simple, with no pattern", "He wore a ___ white shirt."],
      ["plane", "a machine that flies", "The ___ landed on time."],
    ],
    [
      ["knot", "where a string is tied", "Tie a ___ in the rope."],
      ["not", "the word that says no", "This is ___ my pencil."],
    ],
    [
      ["your", "belonging to you", "Is this ___ pencil case?"],
      ["you're", "short for ‘you are’", "Hurry up, ___ going to be late!"],
    ],
  ],
  [
    [
      ["passed", "went by", "We ___ a windmill on the way."],
      ["past", "the time before now", "In the ___, people travelled by horse."],
    ],
    [
      ["whose", "belonging to whom", "Do you know ___ bag this is?"],
      ["who's", "short for ‘who is’ or ‘who has’", "Guess ___ coming to visit!"],
    ],
    [
      ["stationary", "not moving", "The bus was ___ at the red light."],
      ["stationery", "pens, paper and envelopes", "Keep the ___ in this drawer."],
    ],
    [
      ["aisle", "the way between rows of seats", "The bride walked down the ___."],
      ["isle", "a small island", "They sailed to a lonely ___."],
    ],
    [
      ["principal", "the most important", "The ___ reason was the cost."],
      ["principle", "a rule you believe in", "It is against my ___ to tell lies."],
    ],
    [
      ["its", "belonging to it", "The dog wagged ___ tail."],
      ["it's", "short for ‘it is’ or ‘it has’", "Take a coat, because ___ raining."],
    ],
    [
      ["allowed", "given permission", "You are not ___ to run indoors."],
      ["aloud", "so that others can hear", "She read the poem ___."],
    ],
    [
      ["guessed", "said without being sure", "He ___ the answer at once."],
      ["guest", "a visitor", "Our ___ slept in the spare room."],
    ],
    [
      ["led", "was in front and showed the way", "The guide ___ us out of the cave."],
      ["lead", "a heavy grey metal", "The old pipes were made of ___."],
    ],
    [
      ["affect", "a verb: to change something", "Rain will ___ the harvest."],
      ["effect", "a noun: the result", "The new rule had an ___ at once."],
    ],
  ],
];
