import type { WrittenLesson } from "./types.ts";

export const averageSpeed: WrittenLesson = {
  skillId: "average-speed",
  title: "How fast, how far, how long?",
  objective: "You will find the speed, the distance or the time when you know the other two.",
  hook: "You see the lightning, and you count: one, two, three. Then comes the thunder. Three seconds mean that the storm is about one kilometre away. With a speed and a time, you have measured a distance from your bed.",
  bigIdea:
    "A speed tells you how far you get in one hour, or in one second. Everything else follows from that.",
  cycles: [
    {
      shows: "🚌 60 km in 1 hour | 🚌🚌 120 km in 2 hours",
      explain:
        "60 km/h means 60 kilometres in every hour. In two hours it is twice as far. So distance is speed times time.",
      model: "A bus goes at 60 km/h for 3 hours. 60 × 3 = 180 km.",
      check: {
        ask: "You cycle at 12 km/h for half an hour. How far do you get?",
        answer: "6 km",
        why: "Half the time, half the way. 12 × 0.5 = 6.",
      },
    },
    {
      shows: "🚆 fast | 🚦 slow",
      explain:
        "To find the speed, share the distance out over the hours. Real journeys have red lights and hills, so this is an average.",
      model:
        "A train covers 240 km in 3 hours. 240 ÷ 3 = 80 km/h. Sometimes it was faster, and in the stations it stood still.",
      check: {
        ask: "A swimmer swims 100 metres in 50 seconds. What is the speed?",
        answer: "2 m/s",
        why: "100 ÷ 50 = 2 metres in every second.",
      },
    },
  ],
  representation: {
    kind: "graph",
    params: {
      xs: [0, 1, 2, 3, 4],
      ys: [0, 80, 80, 160, 240],
      xLabel: "hours",
      yLabel: "km",
      title: "A coach trip",
    },
    caption: "240 km in 4 hours: 60 km/h on average",
    says: "A steep line means that the coach is fast. Where the line is flat, time goes on but the coach does not. It is lunch!",
  },
  misconception: {
    error: "1 hour 30 minutes is 1.3 hours.",
    whyTempting: "The digits 1 and 30 are there already.",
    howToCatch: "An hour has 60 minutes, not 100. 30 minutes are half an hour: 1.5 hours.",
  },
  method: {
    rule: "Speed = distance ÷ time. Use the inverse to find the others: distance = speed × time.",
    concept: "The unit tells you the formula. Kilometres per hour are kilometres divided by hours.",
  },
  archetype: "walkthrough",
  exam: {
    commandWord: "Work out",
    marks: 2,
    markScheme: [
      "You put the numbers into the right formula.",
      "The answer is right, with its unit.",
    ],
  },
  transfer: {
    ask: "You are 3 km from the cinema. You walk at 6 km/h, and the film starts in 25 minutes. Will you make it?",
    answer: "No. You need 30 minutes.",
    why: "3 ÷ 6 = 0.5 hours. Run for a bit!",
  },
  recap:
    "Speed is distance for each hour. Multiply to get the distance, divide to get the speed or the time.",
  nextStep: { skillId: "density", says: "Density works the same way" },
  accessibility: {
    kind: "spatial",
    says: "Picture a road with a flag at the end of every hour. At 60 km/h the flags stand 60 km apart. How many flags do you pass?",
  },
};
