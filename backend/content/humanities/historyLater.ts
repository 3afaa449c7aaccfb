import { HOMES } from "../moneyAndRulers.ts";
import type { Topic } from "../types.ts";
import type { Lesson } from "./facts.ts";
import { castleParts } from "./historyLater/castleParts.ts";
import { coldWar } from "./historyLater/coldWar.ts";
import { industrialRevolution } from "./historyLater/industrialRevolution.ts";
import { normanConquest } from "./historyLater/normanConquest.ts";
import { slaveryAndAbolition } from "./historyLater/slaveryAndAbolition.ts";
import { WHY_IN_HISTORY } from "./historyLater/whyInHistory.ts";
import { worldWars } from "./historyLater/worldWars.ts";
import { explainWhy } from "./reasons.ts";

const EXPLAIN_LESSON: Lesson = {
  hint: "Name one reason. Then finish this sentence: “This mattered because …”",
  method: "Name a reason, then say what it led to.",
  rule: "Reason + “because” or “so” + what it led to = an explanation.",
  ruleId: "name-it-then-explain-it",
  concept:
    "A list of reasons only tells what was there. An explanation shows how one thing led to another.",
  visual: {
    kind: "cycle",
    params: { linear: true, stages: ["Reason", "because …", "Effect", "Weigh up"] },
  },
  exam: {
    archetype: "Explain why",
    trap: "Telling what happened instead of why it happened.",
    check: "Underline your linking words. Is there one for every reason?",
    marks: 4,
    commandWord: "Explain",
    earns: ["each reason that fits", "showing how it led to the event"],
  },
};

export const laterHistoryTopics: Topic[] = [
  {
    id: "history-castles-and-conquest",
    title: "Castles and conquest",
    year: 7,
    emoji: "🏰",
    regions: ["uk"],
    intro:
      "In 1066 several people wanted one throne. The winner built castles all over England to keep it.",
    skills: [
      {
        id: "history-parts-of-a-castle",
        label: "Parts of a castle",
        year: 7,
        emoji: "🏰",
        make: castleParts,
      },
      {
        id: "history-norman-conquest",
        label: "The Norman Conquest",
        year: 7,
        emoji: "👑",
        needs: ["history-anglo-saxons-and-vikings"],
        make: normanConquest,
      },
    ],
  },
  {
    id: "history-industry-and-freedom",
    title: "The age of machines",
    year: 8,
    emoji: "🏭",
    intro:
      "Machines changed how people worked and lived, first in one country and then all over the world.",
    skills: [
      {
        id: "history-industrial-revolution",
        label: "The Industrial Revolution",
        year: 8,
        emoji: "🏭",
        make: industrialRevolution,
      },
    ],
  },
  {
    id: "history-the-end-of-slavery",
    title: "The end of the slave trade",
    year: 8,
    emoji: "⛓️",
    regions: ["uk"],
    intro:
      "British ships carried millions of people into slavery. Some of those people, and others in Britain, fought until it ended.",
    skills: [
      {
        id: "history-slavery-and-abolition",
        label: "The slave trade and its end",
        year: 8,
        emoji: "⛓️",
        make: slaveryAndAbolition,
      },
    ],
  },
  {
    id: "history-a-century-of-conflict",
    title: "A century of conflict",
    year: 10,
    emoji: "🕊️",
    intro:
      "Two world wars and a long cold one changed every country in Europe. Understanding how they began is the best protection against the next.",
    skills: [
      {
        id: "history-world-wars",
        label: "The two world wars",
        year: 9,
        emoji: "🕊️",
        needs: ["history-industrial-revolution"],
        make: worldWars,
      },
      {
        id: "history-explaining-causes",
        label: "Explaining causes in writing",
        year: 10,
        emoji: "✍️",
        needs: ["history-world-wars"],
        make: (level, random, { region } = HOMES.uk) => {
          const told = WHY_IN_HISTORY.filter(({ regions }) => regions?.includes(region) ?? true);
          return explainWhy(told, level, EXPLAIN_LESSON, random);
        },
      },
      {
        id: "history-cold-war",
        label: "The Cold War",
        year: 11,
        emoji: "🧊",
        needs: ["history-world-wars"],
        make: coldWar,
      },
    ],
  },
];
