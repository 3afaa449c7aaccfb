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
    wrong: [
      "rules make school/it/children dangerous/unfair/worse/unsafe/noisy/naughty",
      "rules are dangerous/unfair/worse/pointless/bad",
      "rules stop_learning/stop_children_learning/stop_us_learning",
      "rules help/let/allow children/everyone fight/loud/bully",
      "treated_worse/learn_too_much",
      "so_that/so children/pupils/we can hurt/fight/bully",
      "so_that_children can_hurt/cannot_learn",
      "teachers like/love/enjoy/want shout/punish/rest",
      "children can_do_what/do_whatever",
    ],
    verdict:
      "I think safety is the most important reason, because nobody can learn when they are afraid.",
    reasons: [
      {
        label: "they keep children safe",
        ways: [
          "~otherwise/without/would/could/might/will/if/not/so hurt/injure/accident/bully/fight/danger/dangerous/unsafe/push",
          "safe/safety/protect/secure children/everyone/everybody/people/keep/us/be/stay/feel/student/pupil/school/we/and",
          "keep/make/be/stay/feel/for/is safe/safety/safer/secure",
          "@no/stop hurt/injure/accident/bully/fight/run/danger/violence/trouble/dangerous/push/steal",
          "~without/if/would/everyone/everybody crash/bump/bash/trample/squash/trip/fall/collide",
          "~without/no/like referee/ref/traffic_lights/lights/captain/brakes/fence",
          "~big/bigger/biggest/older/oldest/strong/strongest/same kid/children/ones/people/boys always/would/get/take/hog/win/have/just",
          "~without/would/jungle/big + grab/cry/jungle/bully/boss",
          "~without/if/everyone/everybody/people/someone/somebody/children hurt/injure/bully/fight/accident/dangerous/push/steal/run",
          "?safe/hurt/accident/bully/danger/fight/run",
        ],
        says: "Rules stop children from running in the corridors, so fewer of them get hurt.",
      },
      {
        label: "they make things fair",
        ways: [
          "fair/equal/treat/share/equality everyone/everybody/people/children/all/same",
          "for/to/more fair",
          "get/take/has/have a_turn/turns/same_chance/same_rights",
          "everyone/everybody/people/it/things/be/games/is fair/equal/treated",
          "everyone/everybody/all/each same_chance/same_rules/a_turn/treated",
          "?fair/equal/turn/share",
        ],
        says: "Rules make sure that everybody gets a turn, so the games are fair for all.",
      },
      {
        label: "they help everybody to learn",
        ways: [
          "~noise/noisy/loud/chaos/naughty/shout/wild/mess/crazy/disrupt/disturb otherwise/without/teacher/class/hear/concentrate",
          "~otherwise/without/would/if/could/stop/nobody/not/cant/no/be noise/noisy/loud/chaos/naughty/shout/wild/mess/crazy/disrupt/disturb",
          "~nobody/not/cant/couldnt/wouldnt/no_one learn/work/concentrate/teach/listen",
          "learn/concentrate/study/listen/work/hear/teach/focus can/could/everyone/everybody/child/better/properly/class/lesson/people/quiet/in/teacher/help/peace/easier/more",
          "can/could/help/let/able/to/everyone/better/easier/so learn/concentrate/behave/quiet/calm/organised/study/focus/listen",
          "know what/how/right allowed/do/behave/right/wrong/expected/to/is/they_can",
          "keep order/calm/quiet/control",
          "~like/a/thats/be zoo/jungle/circus/madhouse/riot/beehive",
          "?learn/quiet/calm/order/behave/chaos",
        ],
        says: "Rules keep the classroom quiet, which makes it easier for everybody to learn.",
      },
    ],
  },
  {
    why: "we should listen to people who disagree with us",
    wrong: [
      "always_wrong/always_be_wrong/always_stupid/never_right",
      "then/and/so can/could laugh/win/tell_them_off/tease/trick",
      "we_are_always_right/i_am_always_right",
      "have_to_agree/must_agree/have_to_do",
      "who_is_stupid/make_fun",
      "rude/wrong/naughty to_disagree",
      "only we_are/i_am/we/i right",
      "~ears",
      "they/people are_wrong/are_stupid/are_idiots",
      "tell/told them/be off",
      "called_disagreeing",
    ],
    verdict: "I think learning is the most important reason, because anybody can be wrong.",
    reasons: [
      {
        label: "we may learn something",
        ways: [
          "learn/understand/discover/find_out/realise new/something/thing/more/from/them/their/view/why/what/different/better/other/you/could/might/about",
          "can/might/could/may/will/help/you/we learn/understand/discover/realise",
          "know/notice/see/have something/thing/more you_dont/we_dont/that_you/that_we/you_havent/we_havent/we_missed/i_dont",
          "they/he/she know/notice/thought_of/see/have something/more/things/an_idea/different",
          "they/people/both/somebody/other know/notice/see/spot something/bit/half/side/part/what",
          "only listen/hear/talk yourself/ourselves/myself/friend/people/same & miss/know/think/learn/wrong/never/same",
          "~not/never/wouldnt/wont/dont/cant learn anything/nothing/much/new",
          "piece/half/side of puzzle/map/coin/story/mountain/picture/elephant",
          "change mind/opinion/view",
          "mistake/hole/fault/problem in_our/in_my/in_your/in_the plan/idea/thinking/argument",
          "new/fresh air/eyes/light/window",
          "they/you/we/i/maybe/perhaps/somebody/someone/people/other/could/might/may be_right/are_right/be_wrong/were_wrong/have_a_point/are_wrong/is_right/get_it_wrong/be_mistaken/made_a_mistake/always_right/right_all/actually_right/wrong_sometimes",
          "might/may/could/maybe/can/sometimes/perhaps/not_always/isnt_always right/wrong/better/mistake/mistaken/correct",
          "he/she/they/it was_right/were_right/turned_out",
          "know/see/notice stuff/thing/fact you_dont/that_you/we_dont/that_we/i_dont",
          "good/new/other/different/better/both/interesting idea/view/side/opinion/point/perspective/argument",
          "if_i_hadnt/if_you_dont/if_we_dont/if_you_didnt listen",
          "?learn/idea/mistake/understand/mind",
        ],
        says: "They may know something that we do not know, so we can learn from them.",
      },
      {
        label: "they have the right to be heard",
        ways: [
          "right/free/allowed/entitled/deserve/chance/freedom + heard/speak/opinion/say/talk/listen/view/voice",
          "respect/respectful/polite/fair/rude/manners/considerate + listen/everyone/people/is/each/opinion/view/show/ignore/not/only",
          "be kind/nice listen/to",
          "opinion/view/voice + matter/count/important/allowed/entitled/own/everyone/everybody/equal/deserve/valid/right",
          "everyone/everybody/anyone able/allowed/free/should say/speak/think",
          "listen to you/us too/back/as_well/later/next",
          "feel heard/sad/hurt/important/ignored/left_out/respected/valued/upset/bad",
          "~not/dont/never/nobody let/listen/hear feel/get/be angry/left_out/sad/cross/upset/ignored",
          "~shut_them/shut_people/ignore angry/cross/crosser/worse/fight/upset",
          "want/like them/people/others to_listen",
          "?respect/right/fair/polite/rude",
        ],
        says: "Everybody has the right to be heard, so it is fair to let them finish.",
      },
      {
        label: "it helps to find a solution",
        ways: [
          "~find/reach solution/compromise/answer/agreement",
          "see/seen/spot/spotted/notice/noticed/find problem/mistake/hole/fault/danger with/in/your/our/the",
          "need/want someone/somebody/other tell/show/point/see you/me/us",
          "two_heads",
          "come_up/think/make/find/get better/good/new plan/idea/answer/way",
          "better plan/idea/answer/way together/both/than",
          "~nobody/if/without/stop/not/instead/less/never/otherwise/end_up/avoid/wont/dont/doesnt fight/argue/shout/argument/war/fall_out/violence",
          "agree on/something/both/together",
          "can/might/could/may/both agree",
          "compromise/solution/solve/answer/peace/deal/middle + on/something/both/together/can/find/problem/reach/make/get/come_to/work/help/way/everyone/to",
          "find/look_for/reach/make way/plan/thing works/both/everyone/together/us_all",
          "solve/sort/fix/work_out problem/it/things/out/argument/disagreement",
          "make_up",
          "get_on",
          "get_along",
          "stay_friends",
          "work_together",
          "?agree/solution/compromise/peace/argue/fight/solve",
        ],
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
