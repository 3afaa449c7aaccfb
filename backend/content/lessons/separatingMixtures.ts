import type { WrittenLesson } from "./types.ts";

export const separatingMixtures: WrittenLesson = {
  skillId: "separating-mixtures",
  title: "Getting things apart again",
  objective: "You will plan how to take a mixture apart, one step at a time.",
  hook: "Somebody has dropped the salt into the sandpit. Is it lost for ever? No! You can get back every grain. People who make salt from the sea do the same thing, with a whole ocean.",
  bigIdea: "Find something that is different about the two parts, and use it.",
  cycles: [
    {
      shows: "🍝 sieve | 🧲 pull out | ☕ filter",
      explain:
        "Ask three questions. Are the pieces of different sizes? Then sieve. Is one part magnetic? Then use a magnet. Is one part a solid that does not dissolve in the water? Then filter.",
      model:
        "Small pins have fallen into the rice. They slip through the holes of a sieve together with the grains. But steel sticks to a magnet, and rice does not. Out they come!",
      check: {
        ask: "How do you get the pebbles out of dry sand?",
        answer: "With a sieve.",
        why: "The sand falls through the holes, and the pebbles are too big.",
      },
    },
    {
      shows: "🧂 salt | 💧 in water | ☀️ it dries",
      explain:
        "Some solids dissolve. Stir salt into water and it seems to vanish. But it is still there, in pieces far too small for any filter. Let the water evaporate, and the salt stays behind.",
      model:
        "A saucer of salty water stands on the window sill. After a few days the water has gone, and white crystals sparkle on the saucer.",
      check: {
        ask: "Can you filter the sugar out of sweet tea?",
        answer: "No.",
        why: "The sugar has dissolved, so it runs through the filter with the tea.",
      },
    },
  ],
  representation: {
    kind: "cycle",
    params: {
      stages: ["add water", "filter", "let it dry"],
      linear: true,
      title: "Salt and sand",
    },
    caption: "Each step takes out one part.",
    says: "This is how to rescue the salt from the sand. First add water and stir. Then pour it through a filter, and the sand stays behind. Then let the water dry away, and there is your salt.",
  },
  misconception: {
    error: "When sugar dissolves, it has gone.",
    whyTempting: "You cannot see it any more.",
    howToCatch:
      "Is the tea sweet? Then the sugar is still in it. Weigh the cup before and after: nothing is missing.",
  },
  method: {
    rule: "To separate a mixture, find something that is true of one part and not of the other.",
    concept:
      "In a mixture the parts are only side by side. Each one stays what it was, so you can get it back.",
  },
  exam: {
    commandWord: "Describe",
    marks: 3,
    markScheme: [
      "Add water, so that the salt dissolves.",
      "Filter the mixture, so that the sand stays behind.",
      "Let the water evaporate, so that the salt is left.",
    ],
  },
  transfer: {
    ask: "Iron filings, sand and sugar have been mixed. What do you do first?",
    answer: "Pull out the iron with a magnet.",
    why: "Do it while everything is dry. After that it is just like salt and sand.",
  },
  recap:
    "What is different? Size: sieve. Magnetic: magnet. Not dissolved: filter. Dissolved: let it dry.",
  nextStep: { skillId: "changes-that-last", says: "Changes that nobody can undo" },
  accessibility: {
    kind: "concrete",
    says: "Mix dry rice and flour in a bowl. Now get them apart with things from the kitchen. Say what is different about them before you choose your tool.",
  },
};
