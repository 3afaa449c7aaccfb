import type { Level, MadeQuestion, Random } from "../../types.ts";
import { askFact, type Claim, type Fact, type Lesson, matchFacts, trueOrFalse } from "../facts.ts";
import { type Explained, explainWhy } from "../reasons.ts";

const RIGHTS: readonly Fact[] = [
  [
    "the right to learn",
    "let others in the class learn as well",
    "You have the right to learn, and so has everybody in your class.",
  ],
  [
    "the right to be heard",
    "listen when others speak",
    "You have the right to be heard, so you listen to others.",
  ],
  [
    "the right to be safe",
    "not hurt or bully anybody",
    "You have the right to be safe, and so have others.",
  ],
  [
    "the right to play",
    "take turns and share",
    "You have the right to play, so you let others play.",
  ],
  [
    "the right to privacy",
    "ask before you share a photo of someone",
    "You have the right to privacy, so you ask before you share photos.",
  ],
  [
    "the right to your own beliefs",
    "respect what others believe",
    "You have the right to your beliefs, and others have it too.",
  ],
  [
    "the right to rest",
    "be quiet while others sleep",
    "You have the right to rest, so you let others rest too.",
  ],
  [
    "the right to a clean place to live",
    "put litter into the bin",
    "You have the right to a clean place to live, so you help to keep it clean.",
  ],
  [
    "the right to help when you are hurt",
    "fetch an adult when someone falls",
    "You have the right to help, so you get help for others.",
  ],
  [
    "the right to a name",
    "call others by their real names",
    "You have the right to your name, so you do not call others bad ones.",
  ],
];

const RIGHT_CLAIMS: readonly Claim[] = [
  [
    "All children have rights, wherever they live.",
    "Only children in rich countries have rights.",
    "The United Nations wrote down rights for every child in the world.",
  ],
  [
    "You do not lose your rights when you misbehave.",
    "You lose your rights when you misbehave.",
    "There can be consequences, but nobody may take away your right to food, safety or school.",
  ],
  [
    "Adults should listen to children in matters that concern them.",
    "Children have no say until they are 18.",
    "Children have the right to be heard, and adults decide with that in mind.",
  ],
  [
    "Children have a right to rest and play.",
    "Play is a reward, not a right.",
    "Rest and play help children to grow up healthy, so they are a right.",
  ],
  [
    "Governments must help to protect children's rights.",
    "Only parents have to care about children's rights.",
    "Nearly all countries have promised to protect them.",
  ],
  [
    "A child with a disability has the same rights as every other child.",
    "A child with a disability has fewer rights.",
    "Rights are the same for all. Some children need more help to enjoy them.",
  ],
];

export const WHY_TOGETHER: readonly Explained[] = [
  {
    why: "a school needs rules",
    wrong:
      "rules make/makes/are dangerous/unfair/worse/unsafe | rules stop/stops learning/learn | rules help/helps fight/loud",
    verdict:
      "I think safety is the most important reason, because nobody can learn when they are afraid.",
    reasons: [
      {
        label: "they keep children safe",
        ways: "~otherwise/without/would hurt | ~otherwise/without/would get_hurt | safe/safer/safely/safety/protect/protects | @no/stops/stop hurt/injured/accident/accidents/bully/bullying/bullied/fight/fights/fighting/run/running/danger/violence/trouble | ~without/if/everyone/everybody/people/someone/somebody hurt/injured/bully/bullied/bullying/fight/fighting/accidents/dangerous/push",
        says: "Rules stop children from running in the corridors, so fewer of them get hurt.",
      },
      {
        label: "they make things fair",
        ways: "fair/fairer/fairly/equal/equally/turn/share/same",
        says: "Rules make sure that everybody gets a turn, so the games are fair for all.",
      },
      {
        label: "they help everybody to learn",
        ways: "noisy/loud/chaos/naughty + otherwise/without/would/if | learn/learning/concentrate/behave/quiet/order/calm/organised/study | ~without/if/nobody/stop/stops/otherwise/would chaos/noise/noisy/shout/shouting/loud/mess/wild/learn/naughty/work | know what/how/right | chaos",
        says: "Rules keep the classroom quiet, which makes it easier for everybody to learn.",
      },
    ],
  },
  {
    why: "we should listen to people who disagree with us",
    wrong: "always stupid/wrong",
    verdict: "I think learning is the most important reason, because anybody can be wrong.",
    reasons: [
      {
        label: "we may learn something",
        ways: "learn/understand/discover | find_out | know/notice/see/think + something/things/more/different/not/dont/didnt | change mind/minds | might/may/could/maybe/can/sometimes/perhaps right/wrong/better/mistake/mistaken | good/new/other/different/better idea/ideas/view/views/side/opinion/opinions/way/point | you/i/we/they/somebody/someone + right/wrong/mistake/mistakes",
        says: "They may know something that we do not know, so we can learn from them.",
      },
      {
        label: "they have the right to be heard",
        ways: "right/rights + heard/speak/opinion/opinions/say/talk/everyone/everybody/have/has/their/free | respect/respectful/polite/kind/fair/rude/manners/equal | opinion/opinions/view + matter/matters/count/counts/important/allowed/entitled/own/everyone/everybody/different | feel/feelings + heard/sad/hurt/better/important/ignored | feel/feelings + left_out",
        says: "Everybody has the right to be heard, so it is fair to let them finish.",
      },
      {
        label: "it helps to find a solution",
        ways: "~nobody/if/without fight/argue/shout | agree + on/something/both/together/can/find | solve/solution/compromise/peace/peaceful/calm/sort/friends/agreement | make_up | @no/stops/stop fight/fights/fighting/argue/arguing/argument/arguments/quarrel/war/shout/shouting | otherwise/without/nothing/never sorted/shouts/shout/fight/fights/argue/war/solved",
        says: "When both sides listen, they can find a solution, so a quarrel does not become a fight.",
      },
    ],
  },
];

const RIGHTS_LESSON: Lesson = {
  hint: "Put yourself in the other child's place. What would you need from others?",
  method: "Turn the right round: what must others do so that you can have it?",
  rule: "Every right comes with the duty to respect the same right in others.",
  ruleId: "right-and-responsibility",
  concept:
    "Rights are not rewards. They belong to everybody, and they work only when people respect them.",
  visual: { kind: "cycle", params: { stages: ["my right", "your duty", "your right", "my duty"] } },
};

export function rights(level: Level, random: Random): MadeQuestion {
  if (level === 0) return trueOrFalse(RIGHT_CLAIMS, RIGHTS_LESSON, random);
  if (level === 1) {
    return askFact(
      RIGHTS,
      1,
      (right) => `You have ${right}. Which responsibility goes with it?`,
      RIGHTS_LESSON,
      random,
    );
  }
  if (random() < 0.4) {
    return explainWhy(
      WHY_TOGETHER,
      0,
      {
        ...RIGHTS_LESSON,
        hint: "Think of what would happen if it were not so.",
        method: "Name a reason, then say what it leads to.",
      },
      random,
    );
  }
  return matchFacts(
    "Match each right with the responsibility that goes with it.",
    RIGHTS,
    4,
    RIGHTS_LESSON,
    random,
  );
}
