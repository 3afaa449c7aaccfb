import type { Topic } from "../../types.ts";
import { elections } from "../citizenship/elections.ts";
import { lawmaking } from "../lawmaking.ts";
import { nationalDays } from "../nationalDays.ts";

const parliament = lawmaking({
  country: "India",
  whoDoesWhat: [
    [
      "Lok Sabha",
      "its members are elected by the people",
      "Voters elect the members of the Lok Sabha.",
    ],
    [
      "Rajya Sabha",
      "most of its members are chosen by the states",
      "The members of the state assemblies elect most of the Rajya Sabha.",
    ],
    ["prime minister", "leads the government", "The prime minister leads the government."],
    [
      "president",
      "is head of state and signs new laws",
      "The president is head of state and signs each new law.",
    ],
    ["Speaker", "keeps order in debates", "The Speaker keeps order in the Lok Sabha."],
    [
      "Supreme Court",
      "decides whether a law fits the Constitution",
      "The Supreme Court can strike down a law that goes against the Constitution.",
    ],
  ],
  powers: {
    "Parliament makes laws": [
      ["The Rajya Sabha suggests a change to a bill", "It is one of the two houses of Parliament."],
      ["Members vote on a new law", "Making laws is the work of Parliament."],
      ["Members question a minister", "Parliament keeps an eye on the government."],
    ],
    "the government runs the country": [
      ["A minister plans new hospitals", "Ministers belong to the government."],
      ["The finance minister prepares the budget", "It is a task of the government."],
      ["The prime minister meets other leaders", "The prime minister leads the government."],
    ],
    "courts apply the law": [
      ["A judge decides on a sentence", "Judges work in courts."],
      ["A citizen asks the High Court for help", "Every state has access to a High Court."],
    ],
  },
  bill: [
    "The bill is introduced in the Lok Sabha",
    "A committee looks at it line by line",
    "The members of the Lok Sabha debate it and vote",
    "The Rajya Sabha debates it and votes",
    "The president signs it and it becomes law",
  ],
  stages: ["Lok Sabha", "committee", "Rajya Sabha", "president"],
});

const days = nationalDays({
  days: [
    [
      "Republic Day",
      "the Constitution of 1950",
      "Republic Day recalls 26 January 1950, when the Constitution came into force.",
    ],
    [
      "Independence Day",
      "the end of British rule in 1947",
      "Independence Day recalls 15 August 1947, when India became free.",
    ],
    [
      "Gandhi Jayanti",
      "the birthday of Mahatma Gandhi",
      "Gandhi Jayanti is on 2 October: Gandhi was born on that day in 1869.",
    ],
    [
      "Diwali",
      "the victory of light over darkness",
      "At Diwali families light rows of little lamps.",
    ],
    [
      "Holi",
      "the coming of spring, with colours",
      "At Holi people throw coloured powder at each other.",
    ],
    [
      "Pongal",
      "thanks for the rice harvest in Tamil Nadu",
      "At Pongal new rice is cooked until it boils over.",
    ],
    [
      "Onam",
      "the harvest in Kerala, with carpets of flowers",
      "At Onam there are boat races, too.",
    ],
    [
      "Id-ul-Fitr",
      "the end of a month of fasting",
      "At Id-ul-Fitr families pray, share sweets and give to the poor.",
    ],
    [
      "Guru Nanak Jayanti",
      "the birthday of the first Sikh Guru",
      "On Guru Nanak Jayanti everybody is welcome to eat in the langar.",
    ],
    ["Children's Day", "the birthday of Jawaharlal Nehru", "Children's Day is on 14 November."],
  ],
  sort: {
    question: "Is it a national holiday or a harvest festival?",
    groups: {
      "national holiday": [
        ["Republic Day", "It is kept in every state."],
        ["Independence Day", "It is kept in every state."],
        ["Gandhi Jayanti", "It is kept in every state."],
      ],
      "harvest festival": [
        ["Pongal", "It gives thanks for the rice harvest in Tamil Nadu."],
        ["Onam", "It is the harvest festival of Kerala."],
        ["Bihu", "It is kept in Assam."],
        ["Baisakhi", "It is kept in Punjab, when the wheat is ripe."],
      ],
    },
  },
  calendar: [
    "Republic Day",
    "Holi",
    "Independence Day",
    "Gandhi Jayanti",
    "Children's Day",
    "Christmas",
  ],
});

export const indianCivics: Topic = {
  id: "citizenship-we-the-people-of-india",
  title: "We, the people of India",
  year: 7,
  emoji: "🏛️",
  regions: ["in"],
  intro:
    "Nearly a billion people can vote here, more than anywhere else. Find out who makes the laws, and how you will have a say.",
  skills: [
    {
      id: "citizenship-indian-holidays",
      label: "National days and festivals",
      year: 3,
      emoji: "🪔",
      make: days,
    },
    {
      id: "citizenship-lok-sabha-and-laws",
      label: "Parliament and laws",
      year: 6,
      emoji: "🏛️",
      make: parliament,
    },
    {
      id: "citizenship-indian-elections",
      label: "Elections and seats",
      year: 7,
      emoji: "🗳️",
      needs: ["citizenship-lok-sabha-and-laws"],
      make: elections({
        election: "an election to the Lok Sabha",
        seats: "the Lok Sabha",
        member: "member",
      }),
    },
  ],
};
