/*
 * Supplies the text of five science chapters as one constant object, with no functions and no
 * computation. Each entry pairs a string key with a chapter that runs from an introduction through
 * headed sections and worked examples to key ideas and common mistakes. Code that imports the
 * object picks a chapter by its key and reads the nested arrays, whose order carries the teaching
 * sequence: paragraphs build on one another and the working steps lead to the answer. The import
 * brings in a type only, so it is erased on compilation and this module loads nothing else at run
 * time.
 */
import type { Chapter } from "../types.ts";

/**
 * The annotation checks each entry against Chapter but widens the keys to string, so a misspelt
 * key still compiles and yields undefined at run time. Keys are independent of titles:
 * "how-plants-live" is titled "Feeding the world without moving", so rewording a title leaves
 * lookups intact, while renaming a key breaks them. Figures are plain text that nothing
 * recalculates, so problem, working and answer must change together: 60 g in 80 cm³ gives 60 ÷ 80
 * = 0.75, below water's 1 g per cm³, hence "Yes, it floats"; with 100 g it would be 1.25 and the
 * answer would flip. const prevents reassignment, not mutation, and importers share this one
 * object.
 */
export const SCIENCE: Record<string, Chapter> = {
  "how-plants-live": {
    title: "Feeding the world without moving",
    overview: [
      "An oak tree never goes shopping. It stands in one place for three hundred years, makes its own food, and sends its children away by air, by bird or by squirrel.",
      "Every part of a plant has a job. When you know the jobs, you understand why plants look as they do.",
    ],
    sections: [
      {
        heading: "Four parts, four jobs",
        body: [
          "The roots hold the plant in the ground and take in water. The stem carries the water up and holds the leaves in the light. The leaves make food from water, air and sunlight. The flower is there to make seeds.",
          "So plants need light, water, air, some minerals from the soil, room, and a temperature that suits them.",
        ],
      },
      {
        heading: "Why flowers show off",
        body: [
          "A seed can begin when pollen from one flower gets to the sticky top of another, the stigma. This is pollination. A plant cannot walk over, so it pays somebody else: bees come for the sweet nectar and carry the pollen along.",
          "Grasses let the wind do it. The wind needs no colour and no scent, and so the flowers of grass are small and green.",
        ],
      },
      {
        heading: "Off into the world",
        body: [
          "After pollination the pollen grows down to the egg cell and joins it. That is fertilisation, and a seed develops. Around it a fruit grows, and the petals fall off.",
          "If all seeds fell beside their parent, they would fight for light and water. So they travel: dandelions fly, burrs stick to fur, berries are eaten and dropped somewhere else, and coconuts swim.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "Two bean plants get water. One stands at the window, the other in a dark cupboard. After two weeks the one in the cupboard is long, thin and yellow. Why?",
        working: [
          "Only one thing was different: the light.",
          "Without light the leaves cannot make food.",
          "The plant has used up its store to grow towards a light that never came.",
        ],
        answer: "It had no light to make food.",
      },
      {
        problem: "A seed has a hook. How does it probably travel?",
        working: ["A hook is no use in the air or in water.", "It can catch on fur or on a sock."],
        answer: "on an animal",
      },
    ],
    keyIdeas: [
      "Roots drink, stems carry, leaves make food, flowers make seeds.",
      "Pollination brings pollen to a flower. Fertilisation comes after it.",
      "Seeds travel so that they do not have to compete with their parent.",
    ],
    misconceptions: [
      {
        error: "Plants get their food from the soil",
        whyTempting: "We say that we feed them when we give them fertiliser.",
        howToCatch: "Soil gives water and minerals. The food is made in the leaves, with light.",
      },
      {
        error: "Pollination and seed dispersal are the same",
        whyTempting: "Bees, birds and the wind take part in both.",
        howToCatch: "Ask what is carried: pollen before there is a seed, or the seed itself?",
      },
    ],
  },

  "life-cycles-and-survival": {
    title: "Growing up in different ways",
    overview: [
      "A foal looks like a small horse. A caterpillar looks nothing like a butterfly. All living things are born, grow, have young and die, but there are several ways to do it.",
      "The second half of the chapter asks why a polar bear is white, and what happens over thousands of years.",
    ],
    sections: [
      {
        heading: "Four life cycles",
        body: [
          "Most mammals grow inside their mother, are born alive and drink milk. Birds hatch from eggs with a hard shell, and their parents feed them.",
          "Most frogs lay eggs in water. Out come tadpoles with gills and a tail, and they slowly change into frogs with lungs and legs. A butterfly goes further: egg, caterpillar, pupa, butterfly. Such a complete change is called metamorphosis.",
        ],
      },
      {
        heading: "Fitted to a place",
        body: [
          "An adaptation is something that helps a living thing to survive where it lives. A cactus stores water. A duck has webbed feet. A polar bear has thick fat under its skin, and its pale fur hides it on the ice.",
          "The same feature can be useless elsewhere. Thick fat would be a danger in the desert.",
        ],
      },
      {
        heading: "Going further: evolution",
        body: [
          "Young animals are like their parents, but not exactly. Some hares have slightly paler fur. In the snow the fox sees them less often, so more of them live to have young, and the young are pale, too. After very many generations nearly all are pale.",
          "No hare ever tried to turn white. Those who happened to fit simply left more young. Fossils show how much living things have changed in this way.",
        ],
      },
    ],
    examples: [
      {
        problem: "Put the life of a butterfly in order: pupa, egg, butterfly, caterpillar.",
        working: [
          "It begins with an egg.",
          "The caterpillar hatches and eats.",
          "In the pupa its body is rebuilt.",
        ],
        answer: "egg, caterpillar, pupa, butterfly",
      },
      {
        problem: "A bird has a long, thin beak. What could it be good for?",
        working: [
          "It cannot crack a nut with it.",
          "It reaches into narrow places, such as deep flowers or mud.",
        ],
        answer: "for getting food out of narrow places",
      },
    ],
    keyIdeas: [
      "Life cycles differ in where the young grow and how much they change.",
      "An adaptation helps in one place, not everywhere.",
      "Evolution works on many generations, not on a single animal.",
    ],
    misconceptions: [
      {
        error: "Animals change because they want to",
        whyTempting: "We learn things because we want to.",
        howToCatch: "Can you grow longer arms by wishing? Fur cannot either.",
      },
      {
        error: "A caterpillar is a kind of worm",
        whyTempting: "It is long and soft.",
        howToCatch: "Look for its six true legs near the head. And see what becomes of it.",
      },
    ],
  },

  "changing-materials": {
    title: "Mix it, melt it, get it back",
    overview: [
      "Sugar vanishes in tea. Ice vanishes in the sun. A match vanishes in the flame. Two of these can be undone, and one cannot.",
      "This chapter is about getting things back, and about knowing when it is too late.",
    ],
    sections: [
      {
        heading: "Solid, liquid, gas",
        body: [
          "A solid keeps its shape. A liquid flows and takes the shape of its container. A gas spreads out and fills all the room there is.",
          "Heat turns a solid into a liquid (melting) and a liquid into a gas (evaporating). Cold turns it back: condensing, freezing. It is the same stuff all the time.",
        ],
      },
      {
        heading: "Separating mixtures",
        body: [
          "Look for a difference between the things in the mixture. Different sizes: use a sieve. One of them is magnetic: use a magnet. A solid that has not dissolved in water: use a filter.",
          "Salt that has dissolved goes through every filter, because its pieces are far too small. Let the water evaporate, and the salt stays behind.",
        ],
      },
      {
        heading: "Changes that last",
        body: [
          "When something new is made, you cannot simply go back. Burnt wood is ash, smoke and gas, and no cooling makes it wood again. Baking, rusting and frying an egg belong here.",
          "Signs of such a change are a gas that bubbles up, a new colour or smell, heat or light.",
        ],
      },
    ],
    examples: [
      {
        problem: "How do you separate sand, salt and iron nails?",
        working: [
          "Take out the nails with a magnet.",
          "Stir the rest into water: the salt dissolves, the sand does not.",
          "Filter it: the sand stays in the filter.",
          "Let the water evaporate: the salt remains.",
        ],
        answer: "magnet, water, filter, evaporation",
      },
      {
        problem: "Vinegar and baking powder foam up. Can this change be undone?",
        working: ["The foam is full of gas.", "So something new has been made."],
        answer: "No",
      },
    ],
    keyIdeas: [
      "Melting, freezing, dissolving and evaporating can be undone.",
      "To separate a mixture, use a difference between its parts.",
      "If something new has been made, the change lasts.",
    ],
    misconceptions: [
      {
        error: "Sugar is gone when it has dissolved",
        whyTempting: "You cannot see it any more.",
        howToCatch:
          "Weigh the cup before and after, or ask your tongue if it is only sugar and water.",
      },
      {
        error: "Melting and dissolving are the same",
        whyTempting: "Both times a solid disappears into a liquid.",
        howToCatch: "Melting needs only heat. Dissolving needs a second thing to dissolve in.",
      },
    ],
  },

  "forces-at-work": {
    title: "The pulls and drags of every day",
    overview: [
      "Let go of a ball and it falls. Stop pedalling and your bike slows down. Nothing touches the ball, and nobody brakes the bike, or so it seems.",
      "Forces are at work all the time. This chapter makes them visible, and then puts numbers on speed and density.",
    ],
    sections: [
      {
        heading: "Gravity",
        body: [
          "The Earth pulls everything towards its centre. That is why “down” is down in Australia, too. Weight is the name of this pull, and it is measured in newtons.",
          "On the Moon the pull is about a sixth of ours. You would weigh less there, but there would be just as much of you.",
        ],
      },
      {
        heading: "Friction, air and water",
        body: [
          "Where two things rub against each other, friction slows them down. On ice there is little of it, with rubber soles there is a lot. Without any friction you could not walk, because your feet would slip away.",
          "Air and water hold you back as well. A parachute is wide, so it has to push a lot of air out of the way. A fish is narrow at the front and slips through.",
        ],
      },
      {
        heading: "Going further: speed",
        body: [
          "Speed tells how far you get in a certain time: distance ÷ time. 100 m in 20 s are 5 metres per second. On a graph of distance against time a steeper line means a higher speed.",
        ],
      },
      {
        heading: "Going further: density",
        body: [
          "Why does a heavy log float and a small stone sink? Compare equal amounts: density is mass ÷ volume. Water has 1 g in each cm³. What has less floats, what has more sinks.",
          "A steel ship floats because most of what lies inside its hull is air.",
        ],
      },
    ],
    examples: [
      {
        problem: "A sheet of paper falls slowly, the same sheet as a ball falls fast. Why?",
        working: [
          "Its weight has not changed.",
          "The flat sheet has to push more air out of the way.",
        ],
        answer: "The flat sheet has more air resistance.",
      },
      {
        problem: "A block has a mass of 60 g and a volume of 80 cm³. Does it float in water?",
        working: ["60 ÷ 80 = 0.75", "That is less than 1 g in each cm³."],
        answer: "Yes, it floats.",
      },
    ],
    keyIdeas: [
      "Gravity pulls towards the centre of the Earth.",
      "Friction, air resistance and water resistance work against the motion.",
      "Speed = distance ÷ time. Density = mass ÷ volume.",
    ],
    misconceptions: [
      {
        error: "Heavy things always fall faster",
        whyTempting: "A stone beats a feather.",
        howToCatch:
          "Drop a full and an empty bottle from the height of your shoulders. It is the air that holds back the feather.",
      },
      {
        error: "A moving thing stops because its force is used up",
        whyTempting: "That is how it feels when you are tired.",
        howToCatch: "Slide a coin over a carpet and then over ice. It is friction that stops it.",
      },
    ],
  },

  "the-solar-system": {
    title: "Our place in space",
    overview: [
      "You are sitting still, and yet you travel round the Sun at more than 100,000 kilometres an hour. You do not notice, because everything round you travels along.",
      "Day and night, the year and the changing Moon all come from things that turn.",
    ],
    sections: [
      {
        heading: "Day, month and year",
        body: [
          "The Earth spins once in 24 hours. On the side that faces the Sun it is day, on the other side it is night. The Sun only seems to move.",
          "The Moon goes round the Earth in about a month. It makes no light of its own: we see the part that the Sun lights up. The Earth takes a year to go round the Sun, and it is 365 days and about a quarter. That is why nearly every fourth year has an extra day.",
        ],
      },
      {
        heading: "Eight planets",
        body: [
          "From the Sun outwards: Mercury, Venus, Earth, Mars, Jupiter, Saturn, Uranus, Neptune. The first four are small and made of rock. The other four are giants without solid ground to stand on.",
          "To remember the order, make up a silly sentence with the same first letters: My Very Eager Monkey Juggles Six Unripe Nectarines.",
        ],
      },
      {
        heading: "How far is far?",
        body: [
          "If the Sun were as big as a football, the Earth would be as small as the head of a pin, about 24 big steps away. Neptune would be some 700 steps away. Space is mostly empty.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "It is noon in London. Is it day or night in New Zealand, on the other side of the Earth?",
        working: ["London faces the Sun.", "The other side faces away from it."],
        answer: "night",
      },
      {
        problem: "Which planet takes longer to go round the Sun, Mars or Saturn?",
        working: [
          "Saturn is further away from the Sun.",
          "Its way round is longer, and it moves more slowly.",
        ],
        answer: "Saturn",
      },
    ],
    keyIdeas: [
      "The Earth spins in a day and goes round the Sun in a year.",
      "The Moon goes round the Earth in about a month and only reflects light.",
      "Four small planets of rock, then four giants.",
    ],
    misconceptions: [
      {
        error: "At night the Sun goes round to the other side",
        whyTempting: "You can watch it move across the sky.",
        howToCatch:
          "Turn round on a chair with a lamp in the room. The lamp seems to move as well.",
      },
      {
        error: "The Moon changes its shape because the Earth's shadow falls on it",
        whyTempting: "A crescent looks like a bite taken out by a shadow.",
        howToCatch:
          "That happens only in an eclipse. Hold up a ball beside a lamp and walk round it: you see more or less of its bright side.",
      },
      {
        error: "Summer comes when the Earth is nearer to the Sun",
        whyTempting: "It is warmer near a fire.",
        howToCatch:
          "Then it would be summer everywhere at once. It is the tilt of the Earth that brings the seasons.",
      },
    ],
  },
};
