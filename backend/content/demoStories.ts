/** A request that changes something: its path and its body. */
type Deed = [path: string, body: object];

/** How a child of the demo family has spent the last weeks. */
export interface Story {
  weeks: number;
  /** The hour (UTC) at which they usually begin. */
  hour: number;
  /** How many days ago they did not learn; a streak freeze covers one day alone. */
  daysOff: number[];
  skillsADay: number;
  questionsEach: number;
  /** How often they are right at first when a question is easy, from 0 to 1. */
  knows: number;
  interests: string[];
  inLeague: boolean;
  savesFor: { title: string; target: number };
  /** One after another, each as soon as there is enough for it. */
  wishes: Deed[];
  /** Logged every few days. */
  activities: { type: string; title: string; minutes: number }[];
  /** Has done a few questions today already. */
  hasBegunToday?: boolean;
}

/** By the child's name. */
export const DEMO_STORIES = new Map<string, Story>([
  [
    "Amber",
    {
      weeks: 5,
      hour: 16,
      daysOff: [29, 28, 19, 12],
      skillsADay: 3,
      questionsEach: 7,
      knows: 0.9,
      interests: ["space", "animals", "art"],
      inLeague: true,
      savesFor: { title: "A telescope", target: 600 },
      wishes: [
        ["/kid/redeem-custom/pancakes", {}],
        ["/kid/redeem", { productId: "coins-60" }],
        ["/kid/avatar/buy", { itemId: "fox" }],
        ["/kid/avatar/equip", { itemId: "fox" }],
        ["/kid/give", { charity: "A home for stray pets", points: 50 }],
        ["/kid/avatar/buy", { itemId: "galaxy" }],
        ["/kid/avatar/equip", { itemId: "galaxy" }],
        ["/kid/redeem-custom/film-night", {}],
        ["/kid/redeem", { productId: "stickers" }],
        ["/kid/avatar/buy", { itemId: "crown" }],
        ["/kid/avatar/equip", { itemId: "crown" }],
      ],
      activities: [
        { type: "sport", title: "Football in the park with Dad", minutes: 45 },
        { type: "practice", title: "The first page of my recorder book", minutes: 15 },
        { type: "reading", title: "A book about the moon landing", minutes: 30 },
        { type: "helping", title: "Laid the table and washed the salad", minutes: 20 },
        { type: "creativity", title: "A planet made of papier mâché", minutes: 60 },
        { type: "outdoors", title: "Found three kinds of acorn", minutes: 40 },
        { type: "sport", title: "Learnt to skip backwards", minutes: 20 },
        { type: "reading", title: "How volcanoes work", minutes: 25 },
        { type: "practice", title: "The recorder book, page two", minutes: 15 },
        { type: "helping", title: "Raked up the leaves", minutes: 30 },
        { type: "creativity", title: "A card for Grandma", minutes: 20 },
      ],
      hasBegunToday: true,
    },
  ],
  [
    "Milo",
    {
      weeks: 4,
      hour: 15,
      daysOff: [25, 24, 16, 15, 10, 9, 5],
      skillsADay: 2,
      questionsEach: 6,
      knows: 0.96,
      interests: ["dinosaurs", "cars"],
      inLeague: true,
      savesFor: { title: "A teddy for Teddy", target: 150 },
      wishes: [
        ["/kid/redeem-custom/extra-story", {}],
        ["/kid/redeem", { productId: "coins-20" }],
        ["/kid/avatar/buy", { itemId: "chick" }],
        ["/kid/avatar/equip", { itemId: "chick" }],
        ["/kid/redeem-custom/bubble-bath", {}],
      ],
      activities: [
        { type: "outdoors", title: "Jumped in all the puddles", minutes: 20 },
        { type: "reading", title: "The bear book, twice", minutes: 15 },
        { type: "helping", title: "Put the socks in pairs", minutes: 10 },
        { type: "creativity", title: "A very long dinosaur", minutes: 25 },
        { type: "outdoors", title: "Fed the ducks", minutes: 30 },
        { type: "reading", title: "A story about a lost mitten", minutes: 10 },
        { type: "helping", title: "Watered all the plants", minutes: 10 },
        { type: "creativity", title: "A crown for Teddy", minutes: 20 },
        { type: "sport", title: "Rode my scooter to the shop", minutes: 15 },
      ],
    },
  ],
  [
    "Zara",
    {
      weeks: 6,
      hour: 18,
      daysOff: [36, 35, 29, 28, 22, 21, 15, 14, 8],
      skillsADay: 3,
      questionsEach: 9,
      knows: 0.86,
      interests: ["music", "nature", "cooking"],
      inLeague: false,
      savesFor: { title: "Concert tickets and headphones", target: 1500 },
      wishes: [
        ["/kid/redeem-custom/pick-music", {}],
        ["/kid/give", { charity: "Trees for tomorrow", points: 100 }],
        ["/kid/redeem", { productId: "coins-60" }],
        ["/kid/avatar/buy", { itemId: "headphones" }],
        ["/kid/avatar/equip", { itemId: "headphones" }],
        ["/kid/redeem-custom/lie-in", {}],
        ["/kid/redeem-custom/pizza", {}],
      ],
      activities: [
        { type: "practice", title: "Guitar: the bridge of the new song", minutes: 40 },
        { type: "sport", title: "Five kilometres, no stops", minutes: 35 },
        { type: "helping", title: "Cooked dinner for everyone", minutes: 60 },
        { type: "reading", title: "Two chapters for English", minutes: 45 },
        { type: "practice", title: "Guitar: the whole song, slowly", minutes: 30 },
        { type: "sport", title: "Netball match, and we won", minutes: 60 },
        { type: "creativity", title: "Edited our short film", minutes: 50 },
        { type: "reading", title: "An article about black holes", minutes: 20 },
        { type: "helping", title: "Fixed Milo's bike chain", minutes: 30 },
        { type: "outdoors", title: "Walked the neighbours' dog", minutes: 40 },
        { type: "creativity", title: "Drew the cover for the school magazine", minutes: 45 },
        { type: "sport", title: "Swam forty lengths", minutes: 40 },
        { type: "practice", title: "Guitar: four new chords", minutes: 25 },
        { type: "reading", title: "Half of a detective story", minutes: 60 },
        { type: "helping", title: "Sorted the recycling", minutes: 15 },
      ],
    },
  ],
]);
