import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { planets } from "../drawings/planets.ts";
import {
  allOfKind,
  byLevel,
  explained,
  type Form,
  facts,
  fillGaps,
  hinted,
  type Idea,
  inOrder,
  type Kind,
  matchThem,
  type Pairs,
  some,
  sortThem,
  trueOrFalse,
  whichMeaning,
} from "../makers/forms.ts";
import { findThePart, nameThePart } from "../makers/pictures.ts";
import { mentions, pointsFrom, writeAbout } from "../makers/written.ts";

/* ---- Sun, Earth and Moon ---- */

const spinIdea: Idea = {
  hint: "Take a ball as the Earth and a lamp as the Sun, and turn the ball.",
  rule: "The Earth turns once a day and goes round the Sun once a year. The Moon goes round the Earth about once a month.",
  ruleId: "spins-and-orbits",
  concept: "The Sun does not move round us. We turn, so it seems to rise and set.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["day: faces the Sun", "night: faces away", "axis"],
      xs: [15, 85, 50],
      ys: [50, 50, 98],
      shape: "oval",
      title: "The Sun shines from the left",
    },
  },
  exam: {
    archetype: "Explain day and night.",
    trap: "Day and night come from the Earth's turning, not from its way round the Sun.",
    check: "Does your answer say what turns, and how long it takes?",
    marks: 2,
    commandWord: "Explain",
    earns: ["the Earth turns on its axis", "the side that faces the Sun has day"],
  },
};

const times: Pairs = {
  pairs: {
    "one turn of the Earth": "24 hours",
    "one trip of the Moon round the Earth": "about 4 weeks",
    "one trip of the Earth round the Sun": "about 365 days",
    "the way of sunlight to the Earth": "about 8 minutes",
  },
  says: (what, time) => `${capitalise(what)} takes ${time}.`,
};

const spinCount: Form = (random) => {
  const [label, days] = pick(
    [
      ["a week", 7],
      ["two weeks", 14],
      ["June", 30],
      ["ten days", 10],
      ["three days", 3],
    ] as const,
    random,
  );
  const askHours = random() < 0.4;
  return numberChoice(
    askHours
      ? `How many hours does the Earth take to turn ${days} times?`
      : `How many times does the Earth turn on its axis in ${label}?`,
    askHours ? days * 24 : days,
    askHours
      ? [
          [days * 12, "12 hours are only half a turn."],
          [24, "That is one turn."],
          [days * 365, "365 days is the way round the Sun."],
        ]
      : [
          [1, "Once is for one day."],
          [days * 24, "That is the number of hours."],
          [days * 2, "Day and night together are one turn."],
        ],
    random,
    explained(
      spinIdea,
      askHours
        ? [{ say: "One turn takes 24 hours.", expr: `${days} × 24`, value: days * 24 }]
        : [`There is one turn for each day, and there are ${days} days.`],
      { hint: "How long does one turn take?" },
    ),
  );
};

/* ---- The planets ---- */

const planetIdea: Idea = {
  hint: "My Very Easy Method Just Speeds Up Naming: the first letters are the planets in order.",
  rule: "Eight planets go round the Sun: four small rocky ones and then four giants.",
  ruleId: "eight-planets-in-order",
  concept:
    "The pull of the Sun holds the planets on their way. The farther out, the longer the way and the slower the planet.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["Sun", "4 rocky planets", "4 giants"],
      title: "From the inside out",
    },
  },
};

const order = [
  "Mercury",
  "Venus",
  "Earth",
  "Mars",
  "Jupiter",
  "Saturn",
  "Uranus",
  "Neptune",
] as const;
const places = ["first", "second", "third", "fourth", "fifth", "sixth", "seventh", "eighth"];

/** Diameter in thousand kilometres, and the length of a year in Earth years. */
const planetFacts: Record<(typeof order)[number], { width: number; year: number }> = {
  Mercury: { width: 5, year: 0.24 },
  Venus: { width: 12, year: 0.62 },
  Earth: { width: 13, year: 1 },
  Mars: { width: 7, year: 1.9 },
  Jupiter: { width: 143, year: 12 },
  Saturn: { width: 120, year: 29 },
  Uranus: { width: 51, year: 84 },
  Neptune: { width: 50, year: 165 },
};

const neighbours: Form = (random) => {
  const i = randInt(1, 6, random);
  const [inner, planet, outer] = [order[i - 1], order[i], order[i + 1]] as [string, string, string];
  const outwards = random() < 0.5;
  const answer = outwards ? outer : inner;
  const why = `The order is ${order.join(", ")}.`;
  return choice(
    `Which planet comes straight after ${planet} when you travel ${outwards ? "away from" : "towards"} the Sun?`,
    answer,
    [
      [
        outwards ? inner : outer,
        `${outwards ? inner : outer} is next to ${planet} as well, but on the other side.`,
      ],
      ...some(
        order.filter((one) => one !== inner && one !== planet && one !== outer),
        2,
        random,
      ).map((one): [string, string] => [one, why]),
    ],
    random,
    explained(planetIdea, [why]),
  );
};

const planetData: Form = (random) => {
  const about = pick(["width", "year"] as const, random);
  const outer = about === "year";
  const shown = order.filter((name) => (outer ? order.indexOf(name) >= 3 : true));
  const chosen = some(shown, 4, random);
  const data = order
    .filter((name) => chosen.includes(name))
    .map((label) => ({ label, value: planetFacts[label][about] }));
  const sorted = [...data].sort((a, b) => b.value - a.value) as [
    (typeof data)[number],
    ...typeof data,
  ];
  const least = random() < 0.5;
  const answer = (least ? sorted.at(-1) : sorted[0]) as (typeof data)[number];
  const says = (value: number, label: string) =>
    about === "width"
      ? `${label} is ${value},000 km wide.`
      : `${label} needs ${value} Earth years.`;
  const question = {
    width: least
      ? "Which of these planets is the smallest?"
      : "Which of these planets is the largest?",
    year: least
      ? "Which of these planets needs the least time to go round the Sun?"
      : "Which of these planets needs the most time to go round the Sun?",
  }[about];
  return choice(
    question,
    answer.label,
    data
      .filter((one) => one !== answer)
      .map(({ label, value }) => [
        label,
        `${says(value, label)} Look for the ${least ? "shortest" : "tallest"} bar.`,
      ]),
    random,
    explained(planetIdea, [says(answer.value, answer.label)], {
      hint: `Look for the ${least ? "shortest" : "tallest"} bar.`,
      diagram: {
        kind: "bar",
        caption: about === "width" ? "Width in thousand km" : "Time round the Sun in Earth years",
        data,
      },
    }),
  );
};

const families: Kind[] = [
  {
    name: "rocky planet",
    tells: "The four inner planets are small and made of rock.",
    members: {
      Mercury: "Mercury is small, rocky and close to the Sun.",
      Venus: "Venus is rocky, under thick clouds.",
      Earth: "Earth is rocky. You are standing on it.",
      Mars: "Mars is rocky, with red dust.",
    },
  },
  {
    name: "giant planet",
    tells: "The four outer planets are giants of gas and ice.",
    members: {
      Jupiter: "Jupiter is a giant of gas, the largest of all.",
      Saturn: "Saturn is a giant of gas with bright rings.",
      Uranus: "Uranus is a giant of ice and gas.",
      Neptune: "Neptune is a giant of ice and gas, far out in the cold.",
    },
  },
  {
    name: "not a planet",
    tells: "Stars, moons and dwarf planets are not planets.",
    members: {
      "the Sun": "The Sun is a star: it makes its own light.",
      "the Moon": "The Moon goes round the Earth, so it is a moon.",
      Pluto: "Pluto is a dwarf planet, since it shares its way with many other icy bodies.",
    },
  },
];

export const solarSystemTopic: Topic = {
  id: "the-solar-system",
  title: "The Solar System",
  year: 5,
  emoji: "🪐",
  intro:
    "You are travelling at more than 100,000 kilometres an hour round a star right now. Find out why you do not notice, and who travels with us.",
  skills: [
    {
      id: "sun-earth-and-moon",
      label: "Sun, Earth and Moon",
      year: 5,
      emoji: "🌍",
      needs: ["four-seasons", "light-and-shadows"],
      make: byLevel(
        [
          whichMeaning(spinIdea, times, (what) => `How long does this take: ${what}?`),
          matchThem(spinIdea, times, { ask: "Match each movement with its time.", count: 3 }),
          trueOrFalse(spinIdea, [
            [
              "The Earth is a ball.",
              true,
              "Photos from space show it, and ships vanish over the horizon from the bottom up.",
              "Think of photos that were taken from space.",
            ],
            [
              "The Sun moves round the Earth.",
              false,
              "The Earth goes round the Sun. It only looks the other way round.",
            ],
            [
              "The Moon makes its own light.",
              false,
              "The Moon reflects the light of the Sun.",
              "Why does the Moon look like a thin crescent on some nights?",
            ],
            [
              "The Sun is a star.",
              true,
              "It looks bigger than other stars because it is so near.",
              "The Sun makes its own light. What else does that?",
            ],
            [
              "When it is day here, it is day everywhere.",
              false,
              "The side that faces away from the Sun has night.",
            ],
          ]),
        ],
        [
          spinCount,
          facts(spinIdea, [
            {
              ask: "Why do we have day and night?",
              answer: "The Earth turns on its axis",
              wrong: [
                [
                  "The Earth goes round the Sun",
                  "That takes a year. Day and night change every day.",
                ],
                [
                  "The Sun goes round the Earth",
                  "It looks like it, but it is the Earth that turns.",
                ],
                [
                  "The Moon covers the Sun at night",
                  "That happens only in a rare eclipse, and by day.",
                ],
              ],
              why: "The side that faces the Sun has day, and a turn later it has night.",
            },
            {
              ask: "Why does the Moon seem to change its shape?",
              answer: "We see different amounts of its sunlit side",
              wrong: [
                [
                  "The shadow of the Earth falls on it",
                  "That is an eclipse of the Moon. It is rare and lasts for hours.",
                ],
                [
                  "Clouds cover a part of it",
                  "The shapes come in the same order every month, clouds or not.",
                ],
                ["It really gets smaller and bigger", "The Moon stays a whole ball all the time."],
              ],
              why: "Half of the Moon is always lit. As it goes round us, we see that half from different sides.",
            },
            {
              ask: "It is midday in London. What time of day is it on the opposite side of the Earth, in New Zealand?",
              answer: "about midnight",
              wrong: [
                ["midday as well", "The Sun can light only one half of the Earth."],
                ["early evening", "New Zealand lies almost exactly on the other side."],
                ["breakfast time", "New Zealand lies almost exactly on the other side."],
              ],
              why: "London faces the Sun, so the other side faces away from it.",
            },
            {
              ask: "The Sun rises in the east. Which way does the Earth turn?",
              answer: "from west to east",
              wrong: [
                ["from east to west", "That is how the Sun seems to move, and it is the opposite."],
                ["from north to south", "Then the Sun would not rise in the east."],
                ["It does not turn", "Then the Sun would stay in one place of the sky."],
              ],
              why: "Places in the east turn into the light first, so they are first to see the Sun.",
            },
          ]),
        ],
        [
          fillGaps(spinIdea, [
            {
              text: "The Earth turns once in [24 hours]. That is why we have day and [night]. It goes round the Sun once in a [year].",
              extra: ["month", "summer", "12 hours"],
              why: "One turn makes a day, one trip makes a year.",
            },
            {
              text: "The Moon goes round the [Earth], and the Earth goes round the [Sun]. All of them have the shape of a [ball].",
              extra: ["disc", "Mars", "Moon"],
              why: "Moons go round planets, and planets go round the Sun.",
            },
          ]),
          inOrder(spinIdea, [
            {
              ask: "Put the shapes of the Moon in order, from one new moon on.",
              items: ["new moon", "thin crescent", "half moon", "full moon"],
              leftLabel: "first",
              rightLabel: "two weeks later",
              hint: "At new moon we see nothing of the sunlit side. What comes after nothing?",
              why: "For two weeks we see more and more of the sunlit side.",
            },
            {
              ask: "Put these in order of size.",
              items: ["the Moon", "the Earth", "Jupiter", "the Sun"],
              leftLabel: "smallest",
              rightLabel: "largest",
              hint: "Things that are far away look small. How big are they really?",
              why: "The Sun is so large that more than a million Earths would fit inside.",
            },
          ]),
          writeAbout(spinIdea, [
            {
              ask: "Explain why we have day and night.",
              model:
                "The Earth turns on its axis once every 24 hours. When our side faces the Sun, it is day. When it faces away, it is night.",
              minWords: 12,
              criteria: [
                mentions("spins", "The Earth turns", "Say what the Earth does once a day.", [
                  "turning_earth/spinning_earth/turning_planet",
                  "half lit/bright & spin/turn",
                  "earth/world/planet/it/we/globe turn/spin/rotate/rotation/roll round/around/on/axis/once/every/24/day/slow/and/so/all/while/itself/to/away/in/each/which/constantly/when/towards",
                  "because_of rotation/spin",
                  "earth/world/planet/globe spin/rotate/rotation/turn",
                  "spin/rotation/rotate of/earth/planet/axis",
                  "?turn/spin/rotate/rotation/axis/roll/roundabout/round/move",
                ]),
                mentions(
                  "faces",
                  "The side facing the Sun has day",
                  "Say which side has day, and which has night.",
                  [
                    "our/side/half/bit/part into/in/out_of sun/sunlight/light",
                    "side/half/part/country/we/our/bit/place/were/us face/turned/point/look/towards/away/see/get/lit/has/have/hit sun/sunlight/it/light/from/shadow/dark",
                    "sun/light/sunlight shine/light/reach/hit/only/can side/half/part/one/us/country/place",
                    "half/side/part day/light/lit other/and/while/but night/dark",
                    "?face/towards/away/side/half/sun/light/dark/shadow/lit/sunlight/sunshine/bit/other/back",
                  ],
                ),
              ],
              wrong: [
                "earth not/doesnt/never/stands/stays spin/turn/move/rotate/still",
                "sun go/move/travel/spin/turn/orbit round/around/under earth/us/world",
                "earth stop spinning/turning/rotating",
                "earth fly/go/travel/move away/far sun",
                "earth/it go/orbit/travel/move round/around the_sun every/once/each/in day/24",
                "moon front/cover/block/hide/push/swap/comes_out",
                "clouds cover/hide",
                "sun switch/sleep/tired/bed",
              ],
            },
            {
              ask: "Somebody says that it is summer when the Earth is nearest to the Sun. Explain why that cannot be right.",
              model:
                "When it is summer in Canada, it is winter in Australia, although both are on the same Earth. Summer comes when our half is tilted towards the Sun.",
              minWords: 15,
              hint: "What season is it in Australia when we have summer?",
              criteria: [
                pointsFrom(
                  "proof",
                  "Why it cannot be right",
                  "Say which season Australia has then, and what really makes the seasons.",
                  2,
                  [
                    [
                      "winter/cold/freezing/snow/opposite/different australia/south/southern/half/hemisphere/zealand/africa/argentina/somewhere/others",
                      "australia/south/southern/half/hemisphere/zealand/africa/argentina/brazil winter/cold/opposite/different/snow/summer/christmas/ski/july/december/january/beach",
                      "australia/zealand/africa/they have summer",
                      "july/december/january/christmas australia/zealand/africa/argentina",
                      "summer/winter here/one/north/northern winter/summer there/other/south/southern/australia",
                      "summer/winter here/north/england/britain/ours winter/summer there/south/australia/other/somewhere",
                      "summer/winter in/here/for_us winter/summer in/there/for_them & australia/south/country/half/other/place/hemisphere",
                      "different/opposite/other season/time half/halves/hemisphere/side/countries/places/parts/world/earth/same",
                      "half/halves/hemisphere/side/countries/places different/opposite/same season/time/summer/winter",
                      "half/halves hot/summer/warm same/once/together",
                      "everywhere/everyone/everybody/both/whole/all/every + summer/same_time",
                      "?winter/australia/hemisphere",
                    ],
                    [
                      "same distance/far/sun/near",
                      "same_earth/same_planet/one_planet & winter/summer/season/christmas",
                      "?same_earth/same_planet/same_time",
                    ],
                    [
                      "tilt/axis/angle/slant/lean + sun/summer/season/towards/earth/hemisphere/half/hot/north/we/not/cause/is/make/because",
                      "?tilt/axis/lean",
                    ],
                    [
                      "sunlight/light/ray high/direct/strong/overhead/steep",
                      "direct/strong/overhead sunlight/light/ray",
                      "long day",
                    ],
                    [
                      "~not/isnt/nothing_to_do/doesnt how_far/nearness/distance/how_close/closeness/how_near",
                      "~distance/nearness doesnt/not/isnt/hardly/never/makes_no",
                      "half/hemisphere/side/part/north/we/country/britain/england towards/facing sun",
                    ],
                    "?near/distance/far/same/planet/everybody/everyone/tilt/half/opposite/ask/wear/christmas/australia/sydney/once/all/world/season",
                    ["closest january/december/winter", "january/december/winter near/cold"],
                  ],
                ),
              ],
              wrong: [
                "it_is_right/thats_right/that_is_right",
                "summer earth/we/it tilted_away/tilt_away/leans_away",
                "tilt/lean away & summer & @no winter",
                "sun is/gets/burns hotter/bigger/more/gas",
                "moon",
                "sun_goes_round/sun_goes_around/sun_moves_round/sun_orbits/earth_never_moves",
              ],
            },
          ]),
          facts(spinIdea, [
            {
              ask: "In an eclipse of the Sun it gets dark by day. What has happened?",
              answer: "The Moon stands between us and the Sun",
              wrong: [
                [
                  "The Earth stands between the Sun and the Moon",
                  "That is an eclipse of the Moon, and it happens at night.",
                ],
                [
                  "The Sun has gone out for a moment",
                  "The Sun shines on. Something is in the way.",
                ],
                [
                  "Thick clouds cover the Sun",
                  "Clouds make it grey. An eclipse happens in a clear sky as well.",
                ],
              ],
              why: "The small Moon is near and the large Sun is far away, so the Moon can just cover it.",
              hint: "What could get between you and the Sun?",
            },
            {
              ask: "Why are summer days longer than winter days?",
              answer: "Our half leans towards the Sun",
              wrong: [
                ["The Earth turns more slowly in summer", "It always turns at the same speed."],
                [
                  "The Earth is nearer to the Sun",
                  "It is nearest in January, when we have winter.",
                ],
                ["The Sun is bigger in summer", "The Sun has the same size all year."],
              ],
              why: "Tilted towards the Sun, our place spends more of each turn in the light.",
              hint: "Tilt a globe in front of a lamp and turn it.",
            },
            {
              ask: "We always see the same side of the Moon. Why?",
              answer: "It turns once on each trip round us",
              wrong: [
                ["It does not turn at all", "Then we would see all its sides on its way round us."],
                [
                  "The other side is always in the dark",
                  "The Sun shines on that side too, when we have new moon.",
                ],
                [
                  "We only look at it at night",
                  "You can often see the Moon by day: the same side.",
                ],
              ],
              why: "Walk round a chair and always face it: you turn once on the way.",
              hint: "Walk round a chair and keep looking at it. Do you turn?",
            },
            {
              ask: "When it is 12 noon in London, it is 7 am in New York. Where does the Sun rise first?",
              answer: "in London",
              wrong: [
                ["in New York", "There the morning has only just begun."],
                ["in both at the same moment", "Then their clocks would show the same time."],
                ["It depends on the season", "London lies to the east in every season."],
              ],
              why: "London is five hours ahead, so it turned into the light first.",
              hint: "Where is it later in the day?",
            },
          ]),
          trueOrFalse(spinIdea, [
            [
              "Stars are there by day as well.",
              true,
              "The bright sky outshines them.",
              "Why can you hardly see the light of a torch in bright sunshine?",
            ],
            [
              "The Moon can be seen only at night.",
              false,
              "It is often up by day. Look for it in a blue sky.",
              "Have you ever looked for the Moon in the morning?",
            ],
            [
              "The Earth's axis is tilted.",
              true,
              "That is why we have seasons.",
              "Why do we have summer and winter?",
            ],
            [
              "At the North Pole the Sun does not set in summer.",
              true,
              "The pole is tilted towards the Sun for half of the year.",
            ],
            ["The Sun goes out at night.", false, "It is shining on the other side of the Earth."],
          ]),
        ],
      ),
    },
    {
      id: "the-planets",
      label: "The planets",
      year: 5,
      emoji: "🪐",
      needs: ["sun-earth-and-moon"],
      make: byLevel(
        [
          nameThePart(planetIdea, planets, "The Sun is on the left. Which planet is marked?"),
          findThePart(
            planetIdea,
            planets,
            ({ name }) =>
              `The Sun is on the left. Press the ${places[order.indexOf(name as (typeof order)[number])]} planet from the Sun.`,
          ),
          sortThem(planetIdea, families, { ask: "Sort them.", count: 5 }),
        ],
        [
          neighbours,
          inOrder(planetIdea, [
            {
              ask: "Put the planets in order from the Sun.",
              items: order,
              count: 5,
              leftLabel: "nearest",
              rightLabel: "farthest",
              why: "My Very Easy Method Just Speeds Up Naming.",
            },
          ]),
          planetData,
        ],
        [
          planetData,
          allOfKind(planetIdea, families.slice(0, 2), (kind) => `Choose every ${kind}.`),
          facts(hinted(planetIdea, "Think of the distance from the Sun."), [
            {
              ask: "Why does Neptune take so much longer to go round the Sun than the Earth?",
              answer: "Its way is much longer",
              wrong: [
                ["It is heavier", "Jupiter is heavier still, and faster."],
                ["It turns the other way", "All planets go round the Sun the same way."],
                ["It stops now and then", "Planets never stop."],
              ],
              why: "Far out the pull of the Sun is weaker, so the planet moves slowly on a very long way.",
            },
            {
              ask: "Mercury is nearest to the Sun, but Venus is hotter. Why?",
              answer: "Its thick air keeps the heat in",
              wrong: [
                ["Venus is on fire", "Nothing burns there. Its air holds the heat."],
                ["Venus is nearer to the Earth", "The Earth does not heat other planets."],
                [
                  "Venus makes its own light and heat",
                  "Planets only reflect the light of the Sun.",
                ],
              ],
              why: "Mercury has hardly any air. Venus has a thick blanket of carbon dioxide.",
              hint: "What does a blanket do?",
            },
            {
              ask: "What keeps the planets on their way round the Sun?",
              answer: "the gravity of the Sun",
              wrong: [
                ["the bright light of the Sun", "Light pushes far too weakly."],
                ["the air in space", "There is hardly any air in space."],
                ["their own engines", "Planets have no engines. They just go on moving."],
              ],
              why: "Without gravity the planets would fly off in a straight line.",
              hint: "What keeps you on the ground?",
            },
          ]),
        ],
      ),
    },
  ],
};
