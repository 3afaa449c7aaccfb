import type { Topic } from "../../types.ts";
import { elections } from "../citizenship/elections.ts";
import { lawmaking } from "../lawmaking.ts";
import { nationalDays } from "../nationalDays.ts";

const congress = lawmaking({
  country: "the United States",
  whoDoesWhat: [
    [
      "House of Representatives",
      "its members are elected every two years",
      "Every two years voters elect the whole House of Representatives.",
    ],
    ["Senate", "has two members from every state", "Every state has two senators."],
    [
      "president",
      "signs a bill or sends it back",
      "The president can sign a bill or veto it, which sends it back to Congress.",
    ],
    [
      "Supreme Court",
      "decides whether a law fits the Constitution",
      "The Supreme Court can strike down a law that goes against the Constitution.",
    ],
    ["governor", "leads the government of a state", "Each state has a governor."],
    ["mayor", "leads the government of a city", "Most cities have a mayor."],
  ],
  powers: {
    "Congress makes laws": [
      ["Senators debate a bill", "The Senate is one half of Congress."],
      ["A committee changes the text of a bill", "Committees of Congress do this."],
      ["The House votes on a new tax", "Tax laws begin in the House of Representatives."],
    ],
    "the president carries them out": [
      ["The Secretary of State meets other leaders", "Secretaries work for the president."],
      ["The army gets its orders", "The president commands the armed forces."],
      ["A new head of the space agency is chosen", "The president picks, the Senate agrees."],
    ],
    "the courts judge": [
      ["A jury finds a person not guilty", "Juries sit in courts."],
      ["Nine justices read the Constitution closely", "They are the Supreme Court."],
    ],
  },
  bill: [
    "A member brings the bill into the House of Representatives",
    "A committee studies it and changes the text",
    "The whole House debates it and votes",
    "The Senate debates it and votes",
    "Both houses agree on the same words",
    "The president signs it and it becomes law",
  ],
  stages: ["House", "Senate", "same words", "president"],
});

const days = nationalDays({
  days: [
    [
      "Independence Day",
      "the birth of the country in 1776",
      "Independence Day recalls July 4, 1776.",
    ],
    [
      "Thanksgiving",
      "giving thanks and sharing a meal",
      "At Thanksgiving families share a meal and give thanks.",
    ],
    [
      "Martin Luther King Day",
      "a man who worked for equal rights",
      "Martin Luther King Day is close to his birthday, January 15.",
    ],
    [
      "Veterans Day",
      "everybody who has served in the forces",
      "Veterans Day honors all who have served.",
    ],
    [
      "Memorial Day",
      "the soldiers who died for the country",
      "Memorial Day honors those who have died.",
    ],
    ["Labor Day", "the people who do the country's work", "Labor Day honors workers of all kinds."],
    [
      "Juneteenth",
      "the end of slavery",
      "Juneteenth recalls June 19, 1865, when people in Texas were told that they were free.",
    ],
    [
      "Presidents' Day",
      "George Washington and those who followed",
      "Presidents' Day began as George Washington's birthday.",
    ],
  ],
  sort: {
    question: "In which season is each of these days?",
    groups: {
      winter: [
        ["Martin Luther King Day", "It is in January."],
        ["Presidents' Day", "It is in February."],
        ["New Year's Day", "It is on January 1."],
      ],
      summer: [["Independence Day", "It is on July 4."]],
      fall: [
        ["Thanksgiving", "It is in November."],
        ["Veterans Day", "It is in November."],
        ["Halloween", "It is on October 31."],
      ],
    },
  },
  calendar: [
    "Martin Luther King Day",
    "Presidents' Day",
    "Memorial Day",
    "Independence Day",
    "Labor Day",
    "Thanksgiving",
  ],
});

export const americanCivics: Topic = {
  id: "citizenship-we-the-people",
  title: "We the people",
  year: 7,
  emoji: "🏛️",
  regions: ["us"],
  intro:
    "More than 330 million people live by the same Constitution. Find out who makes the laws, and how you will have a say.",
  skills: [
    {
      id: "citizenship-american-holidays",
      label: "National holidays",
      year: 3,
      emoji: "🎆",
      make: days,
    },
    {
      id: "citizenship-congress-and-laws",
      label: "Congress and laws",
      year: 6,
      emoji: "🏛️",
      make: congress,
    },
    {
      id: "citizenship-american-elections",
      label: "Elections and seats",
      year: 7,
      emoji: "🗳️",
      needs: ["citizenship-congress-and-laws"],
      make: elections({
        election: "most elections to Congress",
        seats: "Congress",
        // Some states vote again when nobody has more than half. Ohio does not.
        voters: "100 people in Ohio",
        member: "representative",
      }),
    },
  ],
};
