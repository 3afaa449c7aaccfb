import type { MarkCriterion } from "../../../../src/questions/types.ts";
import { termOf } from "../../ways.ts";
import { point } from "../forms.ts";
import type { ExamText, TextPair } from "./types.ts";

const METHOD = point(
  "method",
  "The method that the writer uses",
  "Name what the writer does: is it a simile, a contrast, a verb, a repetition?",
  {
    kind: "thought",
    terms: [
      "~simile/metaphor/personification/personify/verb/adjective/noun/adverb/repetition/repeat/contrast/list/alliteration/imagery/image/symbol/symbolise/onomatopoeia/exaggerate/exaggeration/hyperbole/dialogue/word/phrase/sentence/line/language/number/name/detail/picture/describe/call/compare/like/as_if/as_though/sound/turn/instead/even/not_even/say/tell/put/just/only/that_is/thats/is_what",
    ],
    min: 5,
    isForm: true,
  },
);

/** `shown` are words for what the question is about: whoever misreads the quotation speaks of something else. */
const effect = (shown: string) =>
  point(
    "effect",
    "What it makes the reader think or feel",
    "Go on with “This makes the reader feel …” or “This suggests …”.",
    { kind: "thought", says: `~${shown}`, isNeeded: true },
  );

const INSIGHT: MarkCriterion = point(
  "insight",
  "A thoughtful explanation",
  "Look at one word of your quotation. What does it bring to mind?",
  { kind: "judged", criterion: "Explains the effect of a single word or image" },
);

/** `of` are words of the passages that show what is asked: a quotation from elsewhere proves nothing. */
function analysis(question: string, model: string, of: string, shown: string, wrong: string) {
  const quotation = point(
    "quotation",
    "A short quotation in inverted commas",
    "Choose a few words that prove your point, and put them in inverted commas.",
    { kind: "quoted", of, isNeeded: true },
  );
  return {
    question,
    model,
    guidance: "One detailed paragraph is enough.",
    minWords: 30,
    maxWords: 180,
    rows: 10,
    criteria: [quotation, METHOD, effect(shown), INSIGHT],
    wrong,
  };
}

function structureAnalysis(question: string, model: string, says: string, wrong: string) {
  return {
    question,
    model,
    guidance: "Write about the order of things, not about single words.",
    minWords: 30,
    maxWords: 180,
    rows: 10,
    criteria: [
      point(
        "places",
        "The order in which we see things",
        "Say what stands at the beginning and how that changes later.",
        {
          kind: "meaning",
          terms: [
            termOf([
              "~begin/open/first/before/early/ages/half/straight_away/background/never/end/final/last/close/finish/circle/round/back/no_longer/this_time/later/until/return/slow/step/every/each/zoom/narrow/middle/build/wait/film/camera/repeat/second_time/in_between/turn/move/shift",
              "~then & then",
            ]),
          ],

          isForm: true,
          isNeeded: true,
        },
      ),
      point(
        "effect",
        "What it makes the reader think or feel",
        "Go on with “This makes the reader feel …” or “This suggests …”.",
        { kind: "meaning", terms: [says], isNeeded: true },
      ),
      point(
        "depth",
        "A reason for the order",
        "Say why the writer tells it in this order and not in another.",
        {
          kind: "human",
          why: "There are many good reasons for an order, and each has to be weighed.",
        },
      ),
    ],
    wrong,
  };
}

export const EXAM_TEXTS: readonly ExamText[] = [
  {
    title: "The Last Ferry",
    text: `From the hill, the harbour looked like a box of spilled jewels: red lamps, green lamps, the long white necklace of the quay. Nobody up there could have smelled the diesel, or heard the chains.

Down on the quay, four hundred people were waiting for the last ferry. They waited as cattle wait, shifting from foot to foot, each with a bag, a box, a birdcage. Nobody spoke of the mountain behind them. All day it had been clearing its throat.

Halfway along the queue stood a woman in a man's overcoat, and inside the overcoat, pressed against her ribs, was a violin. It had no case. She had burned the case on Tuesday, to boil water. Every few minutes her thumb found a string through the cloth and touched it, as one touches a sleeping child to be sure that it still breathes.

“One bag each,” the sailor was saying. “One bag. One bag.” His voice had worn down to a rasp. When he came to her, he looked at the overcoat, at its strange square shoulder.

“What's that?”

“It's nothing,” she said.

The mountain coughed. A fine grey ash began to fall, softly, on the hats, on the birdcages, on the black water, and four hundred people stopped talking at once. In the silence something hummed: one low, thin note, shaken out of the wood by the trembling ground.

The sailor heard it. He looked at the queue. He looked at his list. He was perhaps nineteen.

“My mother sang,” he said at last, to nobody, and stepped aside.

From the hill, an hour later, there was no harbour to be seen. There was only the dark, and, moving out across it, very small, a single string of lights.`,
    focus: [
      "the harbour, seen from the hill",
      "the crowd on the quay",
      "the woman with the violin",
      "the young sailor",
      "the dark, seen from the hill again",
    ],
    methods: [
      {
        quote: "like a box of spilled jewels",
        method: "simile",
        effect: "From far away, the danger looks beautiful.",
        wrong: [
          [
            "The people in the harbour are rich.",
            "Nobody there has more than a bag. The jewels are lamps.",
          ],
          [
            "Somebody has stolen the lamps from the harbour.",
            "“Spilled” describes the scattered lights, not a crime.",
          ],
        ],
      },
      {
        quote: "it had been clearing its throat",
        method: "personification",
        effect: "The mountain seems about to speak, so something will soon happen.",
        wrong: [
          [
            "The mountain is ill and weak, so that nobody needs to be afraid of it.",
            "When somebody clears their throat, what comes next?",
          ],
          ["A person on the mountain has a cold.", "“It” is the mountain itself."],
        ],
      },
      {
        quote: "as one touches a sleeping child to be sure that it still breathes",
        method: "simile",
        effect: "The violin is as precious to her as a living being.",
        wrong: [
          [
            "She is hiding a small child under her coat from the sailor.",
            "“As one touches” tells you that it is a comparison.",
          ],
          ["The violin is broken.", "Later it gives a note. What does her touch tell you?"],
        ],
      },
      {
        quote: "a bag, a box, a birdcage",
        method: "list",
        effect: "People have had to choose the little that they can save.",
        wrong: [
          [
            "The people are going on holiday.",
            "Look at how they wait, and at the mountain behind them.",
          ],
          [
            "The people have bought more things in the town than they can carry.",
            "Each has only one thing. What have they left behind?",
          ],
        ],
      },
      {
        quote: "One bag. One bag",
        method: "repetition",
        effect: "The sailor is worn out and has said the same words for hours.",
        wrong: [
          [
            "The sailor is proud of his rule and enjoys saying it to the crowd.",
            "Read on: what has happened to his voice?",
          ],
          ["The woman has two bags.", "She has a violin under her coat."],
        ],
      },
    ],
    structure: [
      {
        ask: "How are the first and the last paragraph linked?",
        answer: "Both look down from the hill, but the lights have changed.",
        wrong: [
          [
            "Both describe the violin that the woman hides under her coat.",
            "The violin is only mentioned in the middle.",
          ],
          ["Both are spoken by the sailor.", "He speaks on the quay, not on the hill."],
          ["Both take place on the ferry.", "We never go on board."],
        ],
      },
      {
        ask: "How does the focus move in the first three paragraphs?",
        answer: "from a wide view to one single person",
        wrong: [
          [
            "from one person to a wide view",
            "It is the other way round. What do we see from the hill?",
          ],
          [
            "from the present to the past",
            "The case was burned on Tuesday, but that is only one short look back.",
          ],
          ["from the ships out at sea to the people on the land", "The text begins on land."],
        ],
      },
      {
        ask: "Why does the writer mention “My mother sang” so late, and without an explanation?",
        answer: "so that the reader has to work out why he lets her pass",
        wrong: [
          ["because it is not important", "It changes everything for the woman."],
          ["so that we learn that he is a singer", "It was his mother who sang."],
          [
            "because the sailor has forgotten the rule about one bag each",
            "He looks at his list first. He knows the rule well.",
          ],
        ],
      },
      {
        ask: "What does the short sentence “The mountain coughed.” do at this point of the text?",
        answer: "It breaks into the conversation and raises the tension.",
        wrong: [
          ["It ends the story.", "The story goes on for four more paragraphs."],
          ["It calms the reader.", "What begins to fall straight after it?"],
          [
            "It takes us back to the days before the mountain woke up.",
            "It happens while the two are talking.",
          ],
        ],
      },
    ],
    languageTasks: [
      analysis(
        "How does the writer use language to show what the violin means to the woman?",
        "The writer uses a simile to show how precious the violin is. The woman touches it “as one touches a sleeping child”, which suggests that she cares for it like a mother. The word “sleeping” makes the reader feel that the violin is alive and needs her protection.",
        "sleep/child/rib/breathe/case/burn/boil/touch/nothing/minute/overcoat/press/inside/thumb",
        "precious/love/care/all_she_has/all_that_she/left/protect/safe/baby/mother/treasure/heart/part/alive/life/living/lose/leave/worth/important/only/memory/comfort/gentle/tender/fragile/check/hope/sacrifice/rather/instead/heartbeat/friend/family/valuable/value/soul/person/worry/secret/hide/everything/without/matter/freeze/body/even/close",
        termOf([
          "she/woman hates/sell/stole",
          "~not like/love music/violin",
          "get_rid_of/gets_rid",
          "violin is cheap/broken",
          "she/woman does_not/doesnt care",
          "she/woman throw it",
          "violin means/mean nothing",
          "happy to_leave/leave",
          "ground/mountain is_shaking",
          "pay for_a",
        ]),
      ),
      analysis(
        "How does the writer use language to make the mountain seem threatening?",
        "The writer personifies the mountain when it “had been clearing its throat”. This personification suggests that it is about to speak, and it makes the reader feel uneasy, because nobody knows what it will say. The later verb “coughed” creates even more danger.",
        "cough/throat/speak/ash/tremble/ground/silence/stop/softly/dark/all_day/hum/nobody/fall",
        "alive/person/human/about_to/going_to/soon/next/wait/warning/warn/nervous/scared/afraid/fear/danger/threat/tension/tense/uneasy/creepy/creep/explode/erupt/eruption/angry/power/powerful/worse/sudden/suspense/monster/giant/roar/shout/bury/poison/death/die/kill/escape/helpless/ominous/sinister/panic/worry/bad/coming/ready/shock/frighten/attack/beast/control/doom/tell_off/announce",
        termOf([
          "mountain is/seems/like friendly/harmless/safe/kind/a_friend",
          "reader/us/we feel safe/relaxed/calm",
          "snowing/christmas",
          "could fall off",
          "wants/needs tea/drink",
          "has many lamps",
        ]),
      ),
    ],
    structureTask: structureAnalysis(
      "How does the writer structure this text to interest the reader?",
      "The text begins with a distant view from the hill, where the harbour looks beautiful. Then the focus narrows to the crowd and to one woman, which makes the reader care about her. It ends on the hill again, but now there is only one string of lights. This creates a feeling of loss and of hope.",
      termOf([
        "~hold/keep/kept/wait back/secret/waiting/violin/name",
        "~fear/worry/afraid/scared + caught/catch/found/happen/leave/stay/die",
        "~wait/waiting for bang/something/it/explosion/worst",
        "~harbour/hill + crowd + woman/one/her",
        "~hill/view/above/outside/distance/far + back/again/end/same/begin/down/then/closer/zoom/return/crowd",
        "~circle/circular/cyclical/full_circle/mirror/frame",
        "~zoom/narrow/focus/closer/close_up/move/camera + woman/crowd/queue/person/one/her/violin/quay/people/in/sailor",
        "~light/jewel/beautiful/colour/bright + dark/gone/end/no/lost/black/disappear/destroy/nothing/one/later",
        "~mountain/volcano + background/middle/build/rise/behind/before/cough/rumble/then/meanwhile/interrupt/tension/hint",
        "~wonder/worry/care_about/care_for/hope/tense/tension/suspense/sympathy + woman/her/she/sailor/violin/escape/safe/whether/if/build/rise/happen/people",
        "~sailor/he/she + decide/let/take/forever/last/moment/finally/until",
        "~slow/delay + down/tension/moment/sailor/woman",
        "~not/dont/only/until + tell/know/reveal/find_out/learn + what/why/violin/coat/until/later",
      ]),
      termOf([
        "bores/boring",
        "with_a/at_a party",
        "wedding",
        "joke",
        "famous singer",
        "ferry/ship sinks/sank/burns/fire",
        "childhood/flashback/concert",
        "woman on_the_ship/is_on_the",
        "important things_first/first",
        "good_order",
        "flow",
        "people who_live_there",
        "hot_lava/lava comes",
      ]),
    ),
  },
  {
    title: "Thursdays",
    text: `Mr Adeyemi had never spoken to the boy, but he knew him by his boots. They came over the wall every Thursday at about five, black, unlaced, one size too large, and they went away again at six with his strawberries.

He could have put up a wire. He could have told the committee, who had opinions about boys. Instead, on the first Thursday in June, he left a bowl.

It was an ordinary bowl, blue, with a chip in the rim. He washed the strawberries, hid behind the runner beans, and felt ridiculous.

The boots came over. They stopped. For a long time they pointed at the bowl, as a dog points at a bird. Then a hand came down into view. It took one strawberry, only one, and turned it over and over, as if there might be a trick in it.

The next Thursday there was a bowl again. The Thursday after that there was a bowl and a chair.

“I know you're there,” said the boy to the runner beans. “I can see your hat.”

Mr Adeyemi considered this. He came out. He sat down on an upturned bucket, because the chair was taken, and for a while the two of them looked at the cabbages.

“They've got slugs,” the boy said finally.

“They have,” said Mr Adeyemi.

“My nan put eggshells down. Before.” He did not say before what. He pulled his sleeve over his hand.

Mr Adeyemi had been a headmaster for thirty-one years, and he knew the size of a silence when he met one. He did not try to fill it. He reached behind the rain barrel and brought out a second trowel.

It was nearly dark when the boots went home. They went by the gate.`,
    focus: [
      "the boots that come over the wall",
      "the bowl of strawberries",
      "the boy's hand",
      "the two of them beside the cabbages",
      "the boots that leave by the gate",
    ],
    methods: [
      {
        quote: "as a dog points at a bird",
        method: "simile",
        effect: "The boy is tense and alert, and does not trust what he sees.",
        wrong: [
          [
            "The boy has brought a dog, which is hunting birds in the garden.",
            "It is a comparison: the boots stand still and point.",
          ],
          ["The boy wants to catch a bird.", "What are the boots pointing at?"],
        ],
      },
      {
        quote: "He could have put up a wire. He could have told the committee",
        method: "repetition",
        effect: "We notice all the unfriendly things that he chooses not to do.",
        wrong: [
          [
            "He is an old man who can no longer make up his mind about anything.",
            "The next sentence begins with “Instead”. He has decided.",
          ],
          [
            "He has forgotten to lock the gate.",
            "The sentences are about ways to keep the boy out.",
          ],
        ],
      },
      {
        quote: "the size of a silence",
        method: "metaphor",
        effect: "He understands that something very sad lies behind the boy's words.",
        wrong: [
          [
            "He is good at measuring vegetables.",
            "A silence cannot be measured with a ruler. What does its “size” stand for?",
          ],
          [
            "He does not like noise and is glad when the boy stops talking to him.",
            "It is about this silence, and what the boy leaves out.",
          ],
        ],
      },
      {
        quote: "one strawberry, only one",
        method: "repetition",
        effect: "The boy is careful, although he could take them all.",
        wrong: [
          [
            "There is only one strawberry in the bowl.",
            "There is a whole bowl. That is why it is striking.",
          ],
          [
            "The boy does not really like the taste of strawberries.",
            "He has taken them every Thursday.",
          ],
        ],
      },
      {
        quote: "there was a bowl again. The Thursday after that there was a bowl and a chair",
        method: "repetition",
        effect: "The welcome grows a little every week.",
        wrong: [
          ["Mr Adeyemi is selling his furniture.", "For whom did he put the chair there?"],
          ["The garden is untidy.", "Compare it with the week before."],
        ],
      },
    ],
    structure: [
      {
        ask: "How does the last sentence answer the first paragraph?",
        answer: "The boots came over the wall, and now they leave by the gate.",
        wrong: [
          ["The boots are new now.", "The text says nothing about new boots."],
          ["The boy has stopped coming.", "He goes home, but like a guest and not like a thief."],
          [
            "The wall has been pulled down, so that anybody can walk in now.",
            "The wall is still there. He no longer needs it.",
          ],
        ],
      },
      {
        ask: "Why does the writer show us only the boy's boots, and then his hand, at first?",
        answer: "We get to know him bit by bit, as Mr Adeyemi does.",
        wrong: [
          ["The boy is invisible.", "He is hidden by the wall and the plants, not invisible."],
          [
            "The boots are worth more to the writer than the boy himself.",
            "They are only the first part of him that we see.",
          ],
          [
            "The writer has forgotten his face.",
            "Leaving it out is a choice. What does it do to you?",
          ],
        ],
      },
      {
        ask: "Where is the turning point of the text?",
        answer: "when the boy speaks to the runner beans",
        wrong: [
          ["when Mr Adeyemi washes the strawberries", "At that point the two are still strangers."],
          ["when the boots go home", "That is the ending."],
          ["when the committee is mentioned", "The committee never appears."],
        ],
      },
      {
        ask: "What does the one word “Before.” do as a sentence of its own?",
        answer: "It leaves a gap that the reader fills with a loss.",
        wrong: [
          ["It tells us the date.", "“He did not say before what.”"],
          [
            "It is a mistake, because every sentence needs a verb.",
            "Writers may break a sentence on purpose.",
          ],
          ["It makes the reader laugh.", "Look at what the boy does with his sleeve."],
        ],
      },
    ],
    languageTasks: [
      analysis(
        "How does the writer use language to show that the boy does not trust people easily?",
        "The writer uses a simile: the boots point at the bowl “as a dog points at a bird”. This suggests that the boy is tense and ready to run. When he turns the strawberry over “as if there might be a trick in it”, the reader feels that someone has tricked him before.",
        "boot/stop/point/dog/hand/trick/only/strawberry/hat/sleeve/before/know/wall/unlaced/turn",
        "careful/warn/warning/eye_on/learned/learnt/tense/guard/run/afraid/scared/hurt/trick/used_to/nervous/suspicious/slow/wary/check/alert/let_down/trap/expect/catch/caught/danger/escape/wild/animal/frozen/freeze/still/hide/watch/doubt/unsure/test/cautious/flee/chase/punish/someone/somebody/worry/ready/believe/kindness/kind/nice/bad/protect/hesitate/shy/wait/poison/before",
        termOf([
          "stolen/stole the_boots/his_boots/from_a",
          "boy/he trusts everybody/everyone/people/straight",
          "boy/he relaxed",
          "adeyemi/man/he does not trust_the_boy",
          "all boys steal",
          "boy slug",
          "sell slug",
        ]),
      ),
      analysis(
        "A student said: “Mr Adeyemi is a wise man.” How does the writer use language to show this?",
        "I agree that he is wise. The writer uses the metaphor “the size of a silence” for something that cannot be measured, which suggests that he has listened to many unhappy children. He does not ask questions. This makes the reader feel that the boy is safe with him.",
        "bowl/chair/silence/wire/trowel/bucket/consider/fill/could/try/committee/look/they_have/reach/hide/headmaster/years/instead/gate/come_out",
        "understand/brains/nervous/sudden/patient/patience/time/kind/kindness/gentle/experience/know/listen/respect/push/ask/rush/force/let/calm/clever/think/safe/trust/wait/space/question/quiet/need/feel/choose/wise/wisdom/help/lost/friend/better/more_than/welcome/respond/equal/learn/thoughtful/read/notice/grief/sad/pain",
        termOf([
          "man/he/adeyemi is/was foolish/unkind/cruel/lazy/mean",
          "he/adeyemi doesnt/not care",
          "he shouts/shouted",
          "he coward",
          "scared of_children/of_the_boy",
          "old and_cant/forget/doctor",
          "should_see_a",
          "he/headmasters have lots/money",
          "big boots",
        ]),
      ),
    ],
    structureTask: structureAnalysis(
      "How does the writer structure this text to show how the two become friends?",
      "At first we only see a pair of boots that come over the wall. Then there is a bowl, and later a bowl and a chair, so the welcome grows step by step. At the end the boots leave by the gate. This suggests that the boy is no longer a thief but a guest.",
      termOf([
        "wall/climb/steal + gate",
        "wall & gate",
        "gate + welcome/guest/friend/allow/invite/front/normal/belong/permission/leave/home/trust",
        "trust/friendship/relationship/bond/welcome/they/it/closeness grow/build/develop/closer/change/gradually/step/bit/more/stronger",
        "~slowly/step_by_step/bit_by_bit/little_by_little/each_time/each_week/every_week/every_thursday/each_thursday/thursday_to_thursday/week_by_week/over_time",
        "bowl/first/then/strawberry + chair/trowel/second_trowel",
        "boots + hand/voice/person/face/boy/talk/speak/him/name/whole",
        "~not/no_longer/isnt/stop thief/steal/stranger/hide/enemy",
        "silent/apart/stranger/distance/hide/wall/nobody/nothing/alone/dont_talk/never_talk & talk/together/sit/friend/speak/side/conversation/next_to",
        "get/got_to know + him/boy/each/slowly/speed",
      ]),
      termOf([
        "start/first uses gate",
        "end/finally enemies/steal/climbs/running_away",
        "having_a fight",
        "fall_out/police/window",
        "getting married",
        "were babies",
        "run/running away",
      ]),
    ),
  },
  {
    title: "Table Nine",
    text: `The kitchen of the Hotel Miramar was a ship in a storm, and Chef Duval was its captain. Pans crashed. Steam rolled along the ceiling. “Two soup! One sole! Where is my sole?” he roared, and eleven people answered as one: “Chef!”

The twelfth was Nadia. It was her first night. She had been given an apron that reached down to her shoes, and an onion.

That had been at six. It was now half past eight. There had been other onions since, a whole mountain range of them, and she had chopped them all, weeping like a bride, and nobody had looked at her once.

Then the doors swung open, and the waiter came in backwards, which waiters never do.

“Table nine,” he said quietly, “has sent back the soup.”

Nothing crashed now. A tap dripped. Chef Duval put down his spoon as gently as if it were made of eggshell, and that was worse than the roaring. He tasted the soup. He tasted it again.

“It needs …” he said, and stopped. His face, which had been red all evening, was the colour of flour. “I have a cold,” he whispered. “I have tasted nothing since Tuesday.”

Eleven people studied their shoes.

“Lemon,” said somebody.

It took Nadia a moment to notice that it had been Nadia.

The captain looked at the onion, the apron and, at last, the girl inside it. He held out his spoon.

At ten past nine the waiter came in again, forwards this time, with an empty bowl. Pans crashed. Steam rolled. “Two soup!” roared Chef Duval. “One sole!”

And twelve people answered as one.`,
    focus: [
      "the noise of the busy kitchen",
      "Nadia and her onions",
      "the soup that has been sent back",
      "the spoon that the chef holds out",
      "the noise of the kitchen again",
    ],
    methods: [
      {
        quote: "was a ship in a storm",
        method: "metaphor",
        effect: "The kitchen is wild, and everyone depends on one man's orders.",
        wrong: [
          [
            "The hotel stands so close to the sea that waves come in at the door.",
            "It is a metaphor. What do a kitchen and a ship in a storm share?",
          ],
          [
            "The kitchen is full of water.",
            "Look at the noise and at the captain, not at the water.",
          ],
        ],
      },
      {
        quote: "a whole mountain range of them",
        method: "metaphor",
        effect: "The work seems endless to her.",
        wrong: [
          ["The hotel lies in the mountains.", "“Them” are the onions."],
          ["She enjoys the view.", "She is weeping, and nobody looks at her."],
        ],
      },
      {
        quote: "as gently as if it were made of eggshell",
        method: "simile",
        effect: "The sudden quiet is more frightening than the noise.",
        wrong: [
          [
            "The spoon is so old and valuable that it might break.",
            "“As if” tells you that it is a comparison.",
          ],
          ["The chef is happy with the soup.", "“That was worse than the roaring.”"],
        ],
      },
      {
        quote: "the onion, the apron and, at last, the girl inside it",
        method: "list",
        effect: "Only now does he see her as a person.",
        wrong: [
          [
            "He wants to give her more onions.",
            "Look at what comes last in the list, and at the words “at last”.",
          ],
          [
            "He thinks that her apron is dirty.",
            "He says nothing about it. He holds out his spoon.",
          ],
        ],
      },
      {
        quote: "weeping like a bride",
        method: "simile",
        effect: "She looks sad in a funny way, although only the onions make her cry.",
        wrong: [
          ["She is about to get married.", "“Like” tells you that it is a comparison."],
          [
            "She has cut herself badly with the knife and wants to go home at once.",
            "What is she chopping?",
          ],
        ],
      },
    ],
    structure: [
      {
        ask: "The end repeats the beginning almost word for word. What is different?",
        answer: "Eleven voices have become twelve.",
        wrong: [
          [
            "The chef no longer roars at the people who work for him.",
            "He roars again, and that is a good sign.",
          ],
          ["The pans are silent.", "“Pans crashed.”"],
          ["The kitchen has closed.", "The orders go on as before."],
        ],
      },
      {
        ask: "Why does the writer let the waiter come in backwards the first time, and forwards the second time?",
        answer: "His movement shows bad news and then good news.",
        wrong: [
          ["He is learning to dance.", "Read what he brings with him each time."],
          ["The doors are broken.", "Nothing is said about broken doors."],
          ["He is a new waiter who does not know the doors yet.", "Nadia is the new one."],
        ],
      },
      {
        ask: "“Lemon,” said somebody. Why does the writer not say at once who it was?",
        answer: "We are as surprised as Nadia herself.",
        wrong: [
          ["It does not matter to the story who said it.", "It changes her whole evening."],
          ["It was the chef.", "He cannot taste anything."],
          ["The writer does not know.", "The next sentence tells us."],
        ],
      },
      {
        ask: "Where does the noise stop, and why there?",
        answer: "when the soup comes back, so that everyone listens",
        wrong: [
          ["when Nadia gets her onion, because she is sad", "At that point nobody notices her."],
          ["at the very end, because the work is done", "At the end the pans crash again."],
          ["at the beginning, because the kitchen is empty", "The text begins with crashing pans."],
        ],
      },
    ],
    languageTasks: [
      analysis(
        "How does the writer use language to make the kitchen seem dangerous?",
        "The writer uses the metaphor of “a ship in a storm” for the kitchen. This suggests that anyone who makes a mistake could go under. The verbs “crashed” and “roared” make the reader feel the noise, as if the waves were already coming over the side.",
        "ship/storm/captain/crash/roar/steam/eggshell/worse/flour/study",
        "control/chaos/drown/panic/afraid/scared/fear/tension/tense/loud/noise/violent/violence/mistake/accident/sink/bomb/explode/breath/nervous/hurt/danger/wild/wave/monster/attack/threat/hit/break/disaster/survive/lost/battle/war/trouble/worse/calm_before/silence/quiet/storm/burn/wreck/overboard/wrong/orders/escape/angry/anger/lion/animal/fragile/shock/hell/die/under/anything",
        termOf([
          "kitchen is/seems calm/safe/quiet",
          "reader/us/we feel sleepy/relaxed/calm/safe",
          "nadia/she getting married",
          "water is_expensive",
          "run out of_money",
        ]),
      ),
      analysis(
        "How does the writer use language to show that nobody notices Nadia at first?",
        "The writer gives her a comic list: she gets “an apron that reached down to her shoes, and an onion”. This makes the reader see a child in a costume. The metaphor of a “mountain range” of onions suggests that she is hidden behind her work.",
        "nobody/twelfth/apron/onion/once/somebody/bride/weep/mountain/eleven/inside/last/moment/given/girl/shoes",
        "invisible/anyone/anybody/thank/unfair/parked/wrapped/even_the_onion/small/tiny/unimportant/lonely/loneliness/sorry/ignore/hide/hidden/number/last/behind/furniture/lost/swallow/disappear/costume/alone/left_out/nobody/nothing/see/look/outsider/pity/forgotten/forget/overlook/matter/afterthought/buried/name/object/thing/attention/ghost/isolated/background/separate/little/tool/not_a_person/person/care/worthless/unseen/wall/excluded/new/child",
        termOf([
          "everyone/everybody look/notices nadia/her/because",
          "she/nadia famous",
          "everybody/all love her",
          "lost his_shoe",
          "husband/wedding/got_married/church",
          "chef has lost",
          "nadia/she/waiter late",
        ]),
      ),
    ],
    structureTask: structureAnalysis(
      "How does the writer structure this text to make the ending satisfying?",
      "The text begins with noise and with eleven people who answer as one, and Nadia is left out. In the middle the noise stops, which creates tension and gives her the chance to speak. The end repeats the beginning, but now there are twelve voices. This shows the reader that she belongs.",
      termOf([
        "eleven/11/number + twelve/12/one_more/up/extra",
        "twelve/12/twelfth + include/part/belong/one/answer/her/nadia/join/voices/instead/now/people/team",
        "~circle/circular/cyclical/full_circle/round/mirror/echo",
        "~repeat/same/again/similar/return/back + begin/opening/first/lines/crash/words/noise/shout/end",
        "~part/one/member + team/crew/them/kitchen/group/others/staff",
        "~belong/accept/include/fit_in/join_in/joined",
        "~save/solve/fix/right/answer/lemon + soup/problem/day/dish/kitchen/restaurant/her/nadia/evening",
        "~reward/triumph/victory/hero/win/proud/recognise/notice/respect + her/nadia/she/feel/us/get/end/finally",
        "~ignore/left_out/alone/invisible/nobody/unnoticed + but/then/now/end/finally/later/until",
        "~noise/crash/chaos + silent/stop/again",
        "~tension/suspense/quiet + soup/build/lemon/release/relief/then/before",
      ]),
      termOf([
        "start/first twelve",
        "sent_home",
        "wedding/fired/big_cake",
        "end/ending only eleven",
        "paragraphs and/punctuation",
        "nose is_blocked",
        "beginning a_middle/and_a_middle",
      ]),
    ),
  },
];

/** `view` are words for what the writers think and feel: that one text is a letter says nothing about it. */
function comparison(question: string, model: string, view: string, wrong: string) {
  return {
    question,
    model,
    guidance: "Compare the writers' views and how they put them. Quote from both texts.",
    minWords: 40,
    maxWords: 250,
    rows: 12,
    criteria: [
      point("both-texts", "Both texts", "Write about Text A and about Text B.", {
        kind: "thought",
        min: 2,
        says: `~a/letter/surgeon/doctor/diary/ship/first/one/older/old/1846/1829/man & b/speech/student/swimmer/column/second/other/girl/modern/today/young/younger & ${view}`,
        isNeeded: true,
      }),
      point(
        "comparing",
        "Words that compare",
        "Join the two texts with “whereas”, “both” or “in contrast”.",
        {
          kind: "meaning",
          terms: [
            termOf([
              "~whereas/while/both/however/similarly/contrast/unlike/but/although/though/opposite/different/differ/difference/yet/they/same/than/swap",
              "a & b",
              "first & second",
              "surgeon/man & swimmer/student/girl",
              "~one & other",
              "other hand",
            ]),
          ],
          isForm: true,
        },
      ),
      point(
        "quotations",
        "Two short quotations",
        "Prove your points with a few words from each text.",
        {
          kind: "quoted",
          count: 2,
          isNeeded: true,
        },
        2,
      ),
      point(
        "methods",
        "How the writers put their views",
        "Say what the writers do with words to convince you.",
        {
          kind: "judged",
          criterion: "Compares the methods of both writers",
        },
        2,
      ),
    ],
    wrong,
  };
}

export const TEXT_PAIRS: readonly TextPair[] = [
  {
    title: "Two views of the railway",
    text: `Text A. From a letter to a newspaper, 1846

Sir, I read with dismay that the railway is to be driven through the valley of the Aller. I have lived there for sixty years. I have heard the nightingale from my bed and the mill from my desk, and I never wished for a faster life. We are told that we shall reach the city in an hour. What, I ask, shall we do there that is worth the price? The hills will be cut open like loaves. The smoke will blacken the linen and the lungs. And when every quiet place has been joined to every noisy one, where will a tired man go to hear himself think? Progress, they call it. I call it a very great hurry to arrive nowhere.

Text B. From a speech by a student, this year

When I was twelve, they closed our station. Nobody shouted. The last train went out half empty on a wet Sunday, and that was that. What did we lose? I can tell you exactly. My sister lost her place at college, because the bus takes two hours. My grandfather lost his Saturdays at the football. And our high street lost eleven shops in six years. People say that a village without trains is peaceful. So is a graveyard. I love our hills, and I love the quiet. But quiet is something you should choose, not something that is done to you. Give us back our forty minutes to the world, and I promise you: we will come home again.`,
    first: [
      "The writer fears that the railway will spoil the hills.",
      "The writer does not wish for a faster life.",
      "The writer is old.",
    ],
    second: [
      "The writer misses the railway.",
      "The writer counts what a village has lost.",
      "The writer thinks that too much quiet can be harmful.",
    ],
    both: [
      "The writer asks the reader questions.",
      "The writer loves the place where they live.",
      "The writer likes the quiet.",
    ],
    questions: [
      {
        ask: "On what do the two writers disagree most?",
        answer: "on what a railway does to a quiet place",
        wrong: [
          ["on whether the hills of their home are beautiful", "Both of them love their hills."],
          [
            "on how long the journey takes",
            "They give different times, but they do not argue about that.",
          ],
          ["on whether football is a good sport", "Only one of them mentions football."],
        ],
      },
      {
        ask: "How does Text B answer people who call a village without trains peaceful?",
        answer: "with a short, bitter comparison",
        wrong: [
          [
            "with a long list of exact numbers",
            "The numbers come earlier. Look at the sentence of four words.",
          ],
          ["with an apology", "The speaker is not sorry. Read “So is a graveyard.”"],
          ["with a question", "The answer is a statement."],
        ],
      },
      {
        ask: "What do the hills “cut open like loaves” suggest in Text A?",
        answer: "The land is treated as something to be used up.",
        wrong: [
          [
            "The valley is famous for the good bread that is baked there.",
            "It is a simile. What happens to a loaf after it is cut?",
          ],
          ["The hills are soft and warm.", "The writer is full of dismay, not of comfort."],
          ["The railway will feed the valley.", "The writer sees only harm in it."],
        ],
      },
    ],
    task: comparison(
      "Compare how the two writers present their views of the railway.",
      "In Text A the writer thinks that the railway will destroy the valley. He says that the hills will be “cut open like loaves”, and this simile makes the work look brutal. In contrast, the speaker in Text B wants the railway back. She does not paint pictures but counts her losses: “eleven shops in six years”. Both love the quiet, but only she has had too much of it.",
      "against/hate/fear/afraid/ruin/destroy/spoil/love/want/miss/angry/anger/sad/progress/dead/graveyard/lose/loss/kill/threat/violent/brutal/mock/opposite/need/harm/peace/peaceful/noise/worry/hurt/wound/attack/bad/good/lonely/life/freedom/disaster/nature/regret/complain/enemy/horrible/awful/bitter/sarcastic/proud/hope/happy/glad/useless/useful/cut_off/faster/speed/prove/persuade/emotion/fact/number/count/picture",
      termOf([
        "text_a/man/gentleman loves/likes/wants/happy railway/it/train",
        "a/text_a in_favour/is_in_favour",
        "text_b hates/against/happy/glad/pleased",
        "glad station/closed/that_the",
        "student hates",
        "first_railways/steam_trains/ran_on_coal",
        "wished_for/always wished",
      ]),
    ),
  },
  {
    title: "Two views of the cold",
    text: `Text A. From the diary of a ship's surgeon, 1829

The cold has become a sixth man at our table. It sits down before we do, and it takes the best of the soup. My ink is frozen every morning, and I thaw it under my arm, like a hen with an egg. Two of the men have lost toes. They laugh about it, and I would give all my instruments to hear them stop. When I was a boy, I thought that the North would be white. It is not white. It is every colour that a bruise can be. I write this down so that somebody may know that we were here, and that we were afraid, and that we were kind to one another.

Text B. From a column in a local paper, this winter

Every Sunday at seven, while sensible people are asleep, I walk into a lake. It is four degrees. My legs tell me that I am an idiot, my lungs refuse to discuss it, and for half a minute I hate everyone who has ever called this “refreshing”. Then something odd happens. The pain goes quiet, the hills come closer, and I feel as if somebody had cleaned all my windows. There are nine of us: teachers, plumbers, and one retired judge in a bobble hat. Afterwards we stand about in towels and drink tea that tastes better than any tea has a right to. I do not say that you should try it. I only say that on Monday mornings, I am the one who is smiling.`,
    first: [
      "The cold is an enemy that never leaves.",
      "The writer is afraid of being forgotten.",
      "Some people have been hurt for life.",
    ],
    second: [
      "The writer goes into the cold by choice.",
      "The cold makes the writer happy in the end.",
      "The writer laughs at their own weakness.",
    ],
    both: [
      "The writer gives the cold or the body a will of its own.",
      "The writer is with other people in the cold.",
      "The writer uses a comparison.",
    ],
    questions: [
      {
        ask: "What is the greatest difference between the two situations?",
        answer: "One writer can leave the cold, the other cannot.",
        wrong: [
          [
            "One writer is a young man, the other an old woman.",
            "The texts do not tell us that about both.",
          ],
          ["One of them has no friends.", "Both have people around them."],
          ["Only one of them feels the cold.", "Both feel it strongly."],
        ],
      },
      {
        ask: "“The cold has become a sixth man at our table.” What does this suggest?",
        answer: "The cold is always there and takes something from them.",
        wrong: [
          ["A new sailor has joined them.", "The sixth man is the cold itself."],
          ["The men enjoy having a guest.", "This guest takes the best of the soup."],
          [
            "There is too little room at the table for all of the sailors.",
            "It is about the soup and the warmth, not about the room.",
          ],
        ],
      },
      {
        ask: "How do the tones of the two texts differ?",
        answer: "Text A is grave, Text B is humorous.",
        wrong: [
          [
            "Text A is angry, Text B is sad.",
            "Look for anger in Text A: there is fear, and kindness.",
          ],
          [
            "Text A is humorous, Text B is grave.",
            "It is the other way round. Who is wearing a bobble hat?",
          ],
          ["Both are cold and formal.", "Both writers open their hearts."],
        ],
      },
    ],
    task: comparison(
      "Compare how the two writers present the cold.",
      "In Text A the cold is an enemy. The surgeon calls it “a sixth man at our table”, as if it were a thief who eats with them. In contrast, the swimmer in Text B chooses the cold and jokes about it. It hurts, but then the writer feels “as if somebody had cleaned all my windows”. Both texts show that people need one another in the cold.",
      "enemy/alive/thief/steal/afraid/fear/scared/hurt/pain/injury/bruise/enjoy/choose/choice/fun/funny/joke/happy/escape/danger/dangerous/suffer/desperate/cheerful/mood/tone/person/die/death/serious/gag/comic/humour/prison/stuck/refreshing/love/hate/monster/guest/friend/kind/torture/threat/killer/positive/negative/clear/sad/horrible/awful/terrible/grin/smile/laugh/visit/nasty/welcome/annoy/proud/hope/choice/leave/go_home/brave/misery/miserable/light/dark/alone/together/attack/cruel",
      termOf([
        "surgeon enjoys/loves/likes_the/likes_it/likes_being/wonderful",
        "swimmer hates/cries/dying",
        "text_a enjoys/fun",
        "text_b dying/afraid/deadly",
        "lake dying",
        "dying_in",
        "need_thick/thick coats",
        "should_never do",
      ]),
    ),
  },
];
