import type { WrittenLesson } from "./types.ts";

export const theWaterCycle: WrittenLesson = {
  skillId: "the-water-cycle",
  title: "The journey of a raindrop",
  objective:
    "You will follow one drop of water all the way round, and name each part of its journey.",
  hook: "The water in your glass is older than the dinosaurs. It has been snow on a mountain, fog over a field, and perhaps a sip for a mammoth. It never runs out, because it never stops travelling.",
  bigIdea:
    "There is no new water. The same water goes up, comes down and flows back, again and again.",
  cycles: [
    {
      shows: "☀️ warms | 🌊 the sea | 💨 vapour",
      explain:
        "The Sun warms the sea, and some of the water turns into a gas that you cannot see. It rises into the air. We say: it evaporates.",
      model:
        "After the rain there is a puddle in the playground. By lunchtime it is gone. Nobody mopped it up. The water is in the air now.",
      check: {
        ask: "Where does the water in wet socks go when they dry?",
        answer: "Into the air.",
        why: "It evaporates. That goes faster in warmth and wind.",
      },
    },
    {
      shows: "☁️ a cloud | 🌧️ rain | ❄️ snow",
      explain:
        "High up it is cold. There the gas turns back into tiny drops, and we see them as a cloud. We say: it condenses. When the drops grow heavy, they fall as rain or snow.",
      model:
        "Breathe on a cold window. It turns misty. You have made a little cloud: the water in your breath has condensed.",
      check: {
        ask: "A cold bottle from the fridge gets wet on the outside. Did it leak?",
        answer: "No. The drops came out of the air.",
        why: "The cold bottle cooled the air around it, and the water in the air condensed.",
      },
    },
  ],
  representation: {
    kind: "cycle",
    params: {
      stages: ["sea", "water in the air", "cloud", "rain", "river"],
      arrowLabels: ["evaporates", "condenses", "falls", "runs off", "flows back"],
      title: "The water cycle",
    },
    caption: "Start anywhere. You will come back.",
    says: "Put your finger on the sea and follow the arrows. Up into the air, into a cloud, down as rain, along the river, and home again.",
  },
  misconception: {
    error: "Clouds are made of steam, and rain is new water.",
    whyTempting:
      "Clouds look like the white puff above a kettle, and rain seems to come from nowhere.",
    howToCatch:
      "Steam is a gas, and you cannot see it. What you can see, in the cloud or above the kettle, is tiny drops.",
  },
  method: {
    rule: "Water evaporates when it warms up, and it condenses when it cools down.",
    concept: "The Sun gives water the energy to rise. Without the Sun, the journey would stop.",
  },
  exam: {
    commandWord: "Explain",
    marks: 2,
    markScheme: [
      "You say that the water evaporates, or turns into a gas.",
      "You say that it cools down and condenses into drops.",
    ],
  },
  transfer: {
    ask: "Put a bowl of warm water in the sunshine and cover it with cling film. What will you find under the film?",
    answer: "Little drops of water.",
    why: "The water evaporates, meets the cooler film, condenses and drips back. You have built a water cycle in a bowl.",
  },
  recap:
    "Up as a gas, back into drops, down as rain, home in the river. It is always the same water.",
  nextStep: { skillId: "geography-rivers", says: "Rivers: follow the water to the sea" },
  accessibility: {
    kind: "verbal",
    says: "Say it with your hands. Wiggle your fingers upwards: “up it goes”. Make a ball: “a cloud”. Let your fingers fall: “down it comes”. Slide your hand along: “and back to the sea”.",
  },
};
