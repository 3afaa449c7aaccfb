/** A question that a child can test. */
export interface Investigation {
  who: string;
  asks: string;
  change: string;
  measure: string;
  keep: readonly string[];
  /** What somebody did wrong, and what should have been kept the same. */
  faults: readonly { did: string; fault: string }[];
  /** What the results would look like, from the lowest value of the change to the highest. */
  trend: "rises" | "falls";
}

export const investigations: readonly Investigation[] = [
  {
    who: "Mia",
    asks: "does sugar dissolve faster in warmer water?",
    change: "the temperature of the water",
    measure: "the time until the sugar is gone",
    keep: ["the amount of water", "the amount of sugar", "how fast it is stirred"],
    faults: [
      {
        did: "She uses a full glass of warm water and half a glass of cold water.",
        fault: "the amount of water",
      },
      {
        did: "She puts one spoon into the warm glass and three into the cold one.",
        fault: "the amount of sugar",
      },
      { did: "She stirs the warm glass, but not the cold one.", fault: "how fast it is stirred" },
    ],
    trend: "falls",
  },
  {
    who: "Omar",
    asks: "does a toy car roll farther from a higher ramp?",
    change: "the height of the ramp",
    measure: "how far the car rolls",
    keep: ["the car", "the floor", "how the car is let go"],
    faults: [
      {
        did: "He uses a big car on the high ramp and a small one on the low ramp.",
        fault: "the car",
      },
      {
        did: "He lets it roll onto tiles from the high ramp and onto carpet from the low one.",
        fault: "the floor",
      },
      {
        did: "He pushes the car on the high ramp and just lets it go on the low one.",
        fault: "how the car is let go",
      },
    ],
    trend: "rises",
  },
  {
    who: "Ella",
    asks: "does a bigger parachute fall more slowly?",
    change: "the size of the parachute",
    measure: "the time until it lands",
    keep: [
      "the height of the drop",
      "the weight that hangs on it",
      "the material of the parachute",
    ],
    faults: [
      {
        did: "She drops the big one from the stairs and the small one from a chair.",
        fault: "the height of the drop",
      },
      {
        did: "She makes the big one of plastic and the small one of paper.",
        fault: "the material of the parachute",
      },
      {
        did: "She hangs one clip on the big one and four clips on the small one.",
        fault: "the weight that hangs on it",
      },
    ],
    trend: "rises",
  },
  {
    who: "Kofi",
    asks: "do beans grow taller with more light?",
    change: "the hours of light a day",
    measure: "the height of the plants",
    keep: ["the amount of water", "the kind of bean", "the size of the pot"],
    faults: [
      {
        did: "He waters the plants in the light every day and the others once a week.",
        fault: "the amount of water",
      },
      {
        did: "He puts runner beans in the light and broad beans in the shade.",
        fault: "the kind of bean",
      },
      { did: "He gives the plants in the light the larger pots.", fault: "the size of the pot" },
    ],
    trend: "rises",
  },
  {
    who: "Priya",
    asks: "does a thicker coat of wool keep water hot for longer?",
    change: "the number of layers of wool",
    measure: "how much the water cools in 20 minutes",
    keep: ["the amount of hot water", "the temperature at the start", "the kind of cup"],
    faults: [
      {
        did: "She fills the cup with more layers to the top and the other one halfway.",
        fault: "the amount of hot water",
      },
      {
        did: "She uses a china cup with three layers and a metal cup with one.",
        fault: "the kind of cup",
      },
      {
        did: "She fills the second cup later, when the kettle has cooled a little.",
        fault: "the temperature at the start",
      },
    ],
    trend: "falls",
  },
  {
    who: "Tom",
    asks: "does a longer pendulum swing more slowly?",
    change: "the length of the string",
    measure: "the time of ten swings",
    keep: ["the weight at the end", "how far it is pulled aside", "who counts the swings"],
    faults: [
      {
        did: "He hangs a key on the long string and a marble on the short one.",
        fault: "the weight at the end",
      },
      {
        did: "He pulls the long one far aside and gives the short one only a nudge.",
        fault: "how far it is pulled aside",
      },
    ],
    trend: "rises",
  },
];
