import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import {
  type Fact,
  IN_ORDER,
  type Lesson,
  matchFacts,
  orderEvents,
  type Reasoned,
  sortInto,
  timelineOf,
} from "../facts.ts";
import { INDUSTRY_AS_LIVED } from "./industryAsLived.ts";

const MACHINES: readonly Fact[] = [
  [
    "steam engine",
    "factories no longer needed wind or rivers",
    "Steam engines could drive machines anywhere, without wind or a river.",
  ],
  ["power loom", "cloth was woven by machine", "The power loom wove cloth by machine."],
  ["railway", "a journey of days took only hours", "By railway a journey of days took only hours."],
];

const CAUSES: readonly Reasoned[] = [
  ["Merchants had money to build factories", "Somebody had to pay for the first machines."],
  ["Inventors built new machines", "Without machines there would have been no factories."],
  ["Farms grew more food with fewer workers", "So people were free to work elsewhere."],
];

const EFFECTS: readonly Reasoned[] = [
  ["Towns grew fast and became crowded", "People moved there to work in the new factories."],
  ["Children worked long hours in mills", "Factories wanted cheap workers."],
  ["Smoke darkened the air of the towns", "It came from the new factories and their coal."],
];

const INDUSTRY_LESSON: Omit<Lesson, "visual"> = {
  hint: "Ask whether it made the factories possible or came because of them.",
  method: "Put the change into the middle: what led to it, and what came out of it?",
  rule: "A cause comes before a change and helps to bring it about. An effect comes out of it.",
  ruleId: "cause-before-effect",
  concept:
    "Machines made goods cheap and some people rich. They also brought crowded towns and dangerous work, until laws set limits.",
};

export function industrialRevolution(
  level: Level,
  random: Random,
  { region } = HOMES.uk,
): MadeQuestion {
  const { machines, cause, effect, events } = INDUSTRY_AS_LIVED[region];
  const lesson: Lesson = { ...INDUSTRY_LESSON, visual: timelineOf(events) };
  if (level === 0) {
    const all = [...MACHINES, ...machines];
    return matchFacts("What did each of these change? Match them.", all, 4, lesson, random);
  }
  if (level === 1) {
    return sortInto(
      "Was it a cause or an effect of the Industrial Revolution?",
      { cause: [...CAUSES, cause], effect: [...EFFECTS, effect] },
      5,
      lesson,
      random,
    );
  }
  return orderEvents(
    "Put these events of the Industrial Revolution in order.",
    events,
    4,
    { ...lesson, ...IN_ORDER },
    random,
  );
}
