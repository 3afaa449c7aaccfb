/** Sentences that ought to be two paragraphs, where the second begins, and why. */
export const PARAGRAPHS: readonly (readonly [
  sentences: readonly string[],
  at: number,
  change: string,
])[] = [
  [
    [
      "We packed the car, drove to the lake and put up the tent.",
      "Dad sang all the way there.",
      "The next morning, I woke to the sound of rain.",
      "Water was dripping on my nose.",
    ],
    2,
    "time",
  ],
  [
    [
      "The kitchen was warm and smelled of soup.",
      "Gran was humming at the stove.",
      "Outside, in the frozen yard, a fox was waiting.",
      "Its breath hung in the air.",
    ],
    2,
    "place",
  ],
  [
    [
      "Foxes are clever hunters.",
      "They can hear a mouse under the snow.",
      "Moles live mostly on worms.",
      "A mole can eat dozens of them in a day.",
    ],
    2,
    "topic",
  ],
  [
    [
      "“Where have you been?” asked Dad.",
      "He looked at the clock.",
      "“I missed the bus,” said Lila.",
      "She took off her wet shoes.",
    ],
    2,
    "speaker",
  ],
  [
    [
      "Tom hid the letter under his bed.",
      "He told nobody.",
      "He hoped that everyone would forget about it.",
      "Three weeks later, a second letter came.",
    ],
    3,
    "time",
  ],
  [
    [
      "The ship left the harbour at dawn.",
      "On the other side of the world, Kai was going to bed.",
      "He put his shell to his ear.",
      "He thought that he could hear a whistle.",
    ],
    1,
    "place",
  ],
  [
    [
      "“This path is the right one,” said Bea.",
      "She pointed at the map.",
      "She was quite sure of herself.",
      "“The map is upside down,” said Theo.",
    ],
    3,
    "speaker",
  ],
  [
    [
      "Volcanoes can destroy whole towns.",
      "Yet millions of people live close to one.",
      "The soil there is good for farming.",
      "Earthquakes come without any warning.",
    ],
    3,
    "topic",
  ],
  [
    [
      "In 1900, most people here worked on farms.",
      "They rose at five.",
      "Today, most of them work in offices.",
      "Many rise at seven.",
    ],
    2,
    "time",
  ],
  [
    [
      "The attic was dark, and thick dust lay on everything.",
      "Nobody had been there for years.",
      "Down in the garden, the party had begun.",
      "Music floated over the hedge.",
    ],
    2,
    "place",
  ],
  [
    [
      "Bicycles need no petrol and make no noise.",
      "They keep you fit as well.",
      "They take up hardly any room.",
      "Buses are better for long journeys.",
    ],
    3,
    "topic",
  ],
  [
    [
      "“Can you keep a secret?” whispered Finn.",
      "“Of course I can,” said Maya.",
      "She moved closer.",
      "She had never told one in her life.",
    ],
    1,
    "speaker",
  ],
];
