import { termOf } from "../../ways.ts";
import { point } from "../forms.ts";
import type { ReadingText } from "./types.ts";

/** Texts for children who read on their own. */
export const MIDDLE_TEXTS: readonly ReadingText[] = [
  {
    title: "The Clockmaker's Owl",
    text: `Every evening, when the last customer had left, old Mr Finch locked the door of his clock shop and wound up the brass owl. He had built it from the parts of broken clocks, and it was his finest work. Its eyes were two watch faces. Its feathers were thin strips of copper that rustled when it moved.

One stormy night, there was a crash at the back of the shop. Mr Finch froze. Somebody was climbing through the window!

Before he could reach his stick, the owl shot off its shelf. Its wings clattered like a hundred spoons. All at once, every clock in the shop began to strike: bongs and dings and cuckoos filled the dark. The burglar let out a squeal, tumbled back through the window and fled down the lane with only one shoe.

The owl glided back to its shelf and folded its wings.

“Well,” said Mr Finch, wiping his forehead, “I only taught you to tell the time.”

The owl winked one small, round watch.`,
    truths: [
      "The owl's eyes were watch faces.",
      "The owl was made from parts of broken clocks.",
      "The burglar came through the window.",
      "The burglar lost a shoe.",
      "The owl's feathers were made of copper.",
    ],
    errors: [
      ["The owl was carved from wood.", "It was built from the parts of broken clocks."],
      ["The burglar came through the door.", "The door was locked. He climbed through the window."],
      [
        "Mr Finch chased the burglar with his stick.",
        "The owl moved before he could reach his stick.",
      ],
      ["It was a calm night.", "The text says “One stormy night”."],
      ["The burglar stole a clock.", "He fled with nothing, and even left a shoe behind."],
    ],
    events: [
      "Mr Finch locked the door.",
      "There was a crash at the back of the shop.",
      "The owl shot off its shelf.",
      "The clocks began to strike.",
      "The burglar ran away.",
      "The owl winked.",
    ],
    words: [
      ["finest", "best", "thinnest", "oldest"],
      ["froze", "stood completely still", "felt very cold", "hid under the table"],
      ["fled", "ran away", "fell over", "shouted"],
      ["tumbled", "fell in a clumsy way", "climbed slowly and with care", "jumped for joy"],
      ["glided", "flew smoothly", "walked noisily", "fell heavily"],
    ],
    clues: [
      {
        ask: "How did Mr Finch feel when he heard the crash?",
        answer: "frightened",
        wrong: [
          ["excited", "Excited people move. What did Mr Finch do?"],
          ["cold", "“Froze” has another meaning here: he could not move."],
          ["bored", "A crash in the dark is not boring."],
        ],
        evidence: "Mr Finch froze",
      },
      {
        ask: "How do we know that the burglar left in a great hurry?",
        answer: "He left something of his own behind.",
        wrong: [
          ["He had a clock from the shop under his arm.", "He took nothing at all."],
          ["He closed the window.", "He tumbled through it and ran."],
          ["He said that he was late.", "He only squealed."],
        ],
        evidence: "with only one shoe",
      },
      {
        ask: "What surprised Mr Finch about his owl?",
        answer: "It could do more than he had taught it.",
        wrong: [
          [
            "It had told him the wrong time for years.",
            "Nothing in the text says that the time was wrong.",
          ],
          ["It was made of copper.", "He built it, so he knew that."],
          ["It had broken his clocks.", "The clocks made a noise, but they did not break."],
        ],
        evidence: "I only taught you to tell the time",
      },
    ],
    tasks: [
      {
        question: "How did the owl save the shop? Answer in one or two sentences.",
        model:
          "It flew at the burglar and made all the clocks strike, and the noise frightened him away.",
        criteria: [
          point(
            "what-it-did",
            "Says what the owl did",
            "Say what the owl did when the burglar climbed in.",
            {
              kind: "meaning",
              terms: [
                termOf([
                  "~clock + ring/strike/chime/bong/ding/go_off/went_off/set_off/wake/start/noise/cuckoo/crazy/mad/berserk/same_time/once/alarm/beep/sing/everywhere",
                  "~make/loud/huge/lots_of/much/with/by + noise/sound/fuss/row/commotion/hullabaloo",
                  "~like/as/burglar/best alarm",
                  "~bong/cuckoo/ding/ring_ring",
                  "~everything/everyone/all bong/cuckoo/ring/go_off/off",
                  "~fly/shoot/swoop/jump/leap/dive/charge/attack/go_for burglar/him/at/man",
                  "~owl/it/he scare burglar/him/man/off/away",
                  "~owl/it chase/attack burglar/him/man",
                  "~wing + flap/clatter/beat/rattle/noise",
                  "~wake everyone/everybody",
                  "?~clock/noise/fly/wing/scare/chase/bong",
                ]),
              ],
            },
          ),
          point(
            "result",
            "Says what happened to the burglar",
            "Say what the burglar did in the end.",
            {
              kind: "meaning",
              terms: [
                termOf([
                  "~scare/startle/shock + burglar/him/man/off/away/life/he/out",
                  "~burglar/man/he/they run/flee/leave/fall/tumble/jump/climb/go out/away/off/back",
                  "~burglar/man/he was/is off/gone/out",
                  "~burglar/man/he/they flee",
                  "~run/flee away/off/out",
                  "~scarper/leg_it/legged/bolt/take_off/chicken_out/give_up/hurry/dash",
                  "~not/nothing/couldnt/didnt/before/without/instead_of steal/take/get/rob",
                  "~get_rid",
                  "~lose/leave/drop/one/without shoe",
                  "?~run/flee/leave/scare/away/off/out/burglar/squeal/back",
                ]),
              ],
            },
          ),
        ],
        wrong: termOf([
          "finch grab/grabbed",
          "owl/it slept/asleep/nothing/told",
          "finch lock/locked",
          "owl_fell/owl_broke",
          "burglar stole/took",
          "finch chase/hit/fight/scare",
          "stop clock",
        ]),
        maxWords: 40,
      },
    ],
  },
  {
    title: "The Amazing Octopus",
    text: `An octopus has eight arms, three hearts and blue blood. Two of its hearts pump blood to the gills, where it picks up oxygen. The third sends it round the rest of the body.

An octopus has no bones at all. The only hard part of its body is its beak, which looks a little like a parrot's. This means that even a large octopus can squeeze through a gap as small as its beak. Octopuses in aquariums have been known to slip out of their tanks at night and visit the tank next door for a snack!

These animals are masters of disguise. In less than a second, an octopus can change its colour, and even make its skin bumpy, to match a rock or some seaweed. If an enemy still spots it, the octopus squirts out a cloud of dark ink and shoots away backwards.

Scientists have watched octopuses open jars, find their way through mazes and play with floating bottles. It seems that this strange creature is one of the cleverest in the sea.`,
    truths: [
      "An octopus has three hearts.",
      "The blood of an octopus is blue.",
      "The beak is the only hard part of its body.",
      "An octopus can make its skin bumpy.",
      "Octopuses have played with bottles.",
    ],
    errors: [
      ["An octopus has eight hearts.", "It has eight arms and three hearts."],
      ["An octopus has soft bones.", "It has no bones at all."],
      ["An octopus needs an hour to change its colour.", "It takes less than a second."],
      ["An octopus squirts ink to catch fish.", "It squirts ink when an enemy spots it."],
      ["Its beak is as soft as its arms.", "The beak is the only hard part."],
    ],
    words: [
      ["squeeze", "push through a tight space", "press the juice out of a fruit", "hug a friend"],
      [
        "disguise",
        "looking like something else",
        "being stronger than anyone else",
        "cooking well",
      ],
      ["spots", "notices", "covers with dots", "eats"],
      ["slip", "escape quietly", "fall on ice", "make a mistake"],
      ["match", "look the same as", "play a game against", "set on fire"],
    ],
    clues: [
      {
        ask: "Why should an octopus tank have a tight lid?",
        answer: "The octopus might climb out.",
        wrong: [
          ["The water might get cold.", "The text says nothing about warm water."],
          [
            "Visitors might steal the octopus.",
            "Think about what the octopus itself does at night.",
          ],
          ["The ink might splash out.", "The ink is for enemies in the sea."],
        ],
        evidence: "slip out of their tanks at night",
      },
      {
        ask: "How does a cloud of ink help an octopus?",
        answer: "The enemy cannot see where it goes.",
        wrong: [
          ["The ink tastes good.", "The octopus wants to get away, not to feed its enemy."],
          [
            "The ink makes it look bigger than its enemy.",
            "Picture a dark cloud in the water. What can you see?",
          ],
          ["The ink keeps it warm.", "The text says nothing about warmth."],
        ],
        evidence: "squirts out a cloud of dark ink and shoots away backwards",
      },
      {
        ask: "Why does the writer mention jars and mazes?",
        answer: "to show that octopuses are clever",
        wrong: [
          ["to show that octopuses are strong", "You do not need strength for a maze."],
          ["to show that octopuses are messy", "Read the last sentence of the text."],
          ["to tell us what octopuses eat", "Nobody eats a maze."],
        ],
        evidence: "one of the cleverest in the sea",
      },
    ],
    tasks: [
      {
        question: "Give two ways in which an octopus can protect itself from an enemy.",
        model: "It can change its colour to look like a rock, and it can squirt out ink.",
        wrong: "red/bright everybody/everyone/see | bright_red | ink write/drink",
        criteria: [
          point(
            "ways",
            "Two different ways",
            "Look at the third part of the text: it tells you what an octopus does near an enemy.",
            {
              kind: "meaning",
              terms: [
                termOf([
                  "change/turn/make/alter/different/match/blend/same/copy/go/take + colour/skin/look/shade/texture/appearance",
                  "~pretend/act/disguise/dress/become/turn_into + seaweed/rock/stone/plant",
                  "repaint/paint/cloak/invisibility",
                  "look/go/turn like/lumpy/bumpy/brown sea/floor/rock/bottom",
                  "~pretend not/isnt",
                  "blend_in",
                  "~not/cant/hard/nobody/noone see/spot/find/notice",
                  "hide_in/hides_in/hide_behind/hide_under/hide_among/hide_from/hide_itself/hide_well/hide_away/hide_by/hide_and",
                  "it/octopus/can/to hide",
                  "~play statue/hide_and_seek/dead/dress_up",
                  "camouflage/disguise/invisible/blend_in",
                  "look/colour/bumpy like/same/as rock/seaweed/stone",
                  "rock/stone/seaweed colour",
                  "match/copy/blend/hide + rock/seaweed/stone/surroundings/background",
                ]),
                "ink | black/dark cloud/liquid/stuff/water/mess | ~spray/squirt/shoot/drop + cloud/smoke/smoke_bomb",
                termOf([
                  "~squeeze/slip/pop/fit/get/go/swim/hide/slide/crawl/wedge/disappear/vanish/escape/post gap/hole/crack/place/space/small/through/between/where/anywhere",
                  "~squishy/bendy/boneless",
                ]),
                termOf([
                  "~swim/shoot/escape/zoom/jet/get/go/dart/rocket/vanish/speed/blast/race away/off/backwards/fast",
                  "~leg_it/scarper/shoot_off",
                  "~backwards/reverse",
                  "~fast escape/getaway",
                ]),
              ],
            },
            2,
          ),
        ],
        maxWords: 40,
      },
    ],
  },
  {
    title: "The Wind's Washing Day",
    text: `The wind came round on washing day
And stole our socks and sheets away.
It wore Dad's shirt across the lane
And danced the trousers past the train.

It tried a pillowcase for size
And flapped it at the startled flies.
It hung a skirt upon a tree
And waved a sock at you and me.

We chased it up, we chased it down,
We chased our washing through the town,
Until, worn out, it gave a sigh
And let the last white hanky fly.

So now we pin the washing tight.
The wind just hums, all calm and light.
But look! The tea towel gives a twitch…
It's only waiting. Which one? Which?`,
    truths: [
      "The wind hung a skirt on a tree.",
      "The washing blew through the town.",
      "The last hanky was white.",
      "The family now pins the washing tight.",
      "The wind took Dad's shirt.",
    ],
    errors: [
      ["The wind hung a sock on a tree.", "It hung a skirt there and waved a sock."],
      ["The family stayed at home.", "They chased the washing through the town."],
      ["The wind stole the pins.", "It stole the washing. The pins come later."],
      ["The hanky was red.", "It was “the last white hanky”."],
      ["The trousers fell into the river.", "They danced past the train."],
    ],
    events: [
      "The wind stole the socks and sheets.",
      "The wind hung a skirt on a tree.",
      "The family chased the washing.",
      "The wind let the last hanky go.",
      "The tea towel gave a twitch.",
    ],
    words: [
      ["startled", "surprised and frightened", "ready to begin a long race", "very hungry"],
      ["twitch", "a small, quick movement", "a loud noise in the night", "a wet patch"],
      ["pin", "fasten to the line", "fold neatly in a pile", "wash by hand"],
      ["sigh", "a long, tired breath", "a loud and happy laugh", "a signal"],
      ["hums", "makes a soft, low sound", "smells bad", "blows hard"],
    ],
    clues: [
      {
        ask: "The wind “wore Dad's shirt”. What really happened?",
        answer: "The wind filled the shirt and carried it off.",
        wrong: [
          ["Dad put on the shirt and ran.", "Dad is not in the shirt. Who is carrying it?"],
          [
            "A neighbour took the shirt and ran off with it.",
            "Only the wind takes things in this poem.",
          ],
          ["The shirt was worn and old.", "“Wore” has another meaning here: it had the shirt on."],
        ],
        evidence: "It wore Dad's shirt across the lane",
      },
      {
        ask: "What kind of person is the wind like?",
        answer: "a playful child",
        wrong: [
          ["a busy shopkeeper", "The wind plays with the washing. It does not sell it."],
          ["a tired old man", "It is only tired once, after all its games."],
          ["a strict teacher", "Would a strict teacher wave a sock at you?"],
        ],
        evidence: "And waved a sock at you and me",
      },
      {
        ask: "What will probably happen next?",
        answer: "The wind will steal something again.",
        wrong: [
          ["The wind will never come back.", "It is still there, humming."],
          ["The family will buy a new tea towel.", "Think about what the wind is waiting for."],
          ["It will start to snow.", "Nothing in the poem tells of snow."],
        ],
        evidence: "It's only waiting",
      },
    ],
    tasks: [
      {
        question:
          "The poet writes about the wind as if it were a person. Copy a few words that show this, and say what the wind does in them.",
        model:
          "“It tried a pillowcase for size” shows this, because the wind puts it on like clothes.",
        criteria: [
          point(
            "quotation",
            "Some words from the poem",
            "Copy at least three words in a row that tell what the wind does.",
            {
              kind: "quotes-source",
              minWords: 3,
              maxQuoteWords: 14,
              of: "steal/wear/dance/try/flap/hang/wave/sigh/let/hum/wait",
              isNeeded: true,
            },
          ),
          point(
            "like-a-person",
            "What the wind does that people do",
            "Say what the wind does there that only a person can do.",
            {
              kind: "thought",
              terms: [
                termOf([
                  "~only people/person",
                  "~like/as/is burglar/person/someone/somebody/people/child/man/dancer/dad/my/naughty",
                  "~wind/it/he/she + take/steal/dance/wave/breathe/sigh/tired/wear/dress/try/play/hang/hum/wait/hide/puff/rest/jump/put",
                  "~take/steal clothes/washing/sock/sheet/things",
                  "~dance/wave/breathe_out/sigh/try/wear/put_on/hum with/at/like/on/it/to",
                ]),
              ],
              isNeeded: true,
            },
          ),
        ],
        wrong: "wind nothing | only_air | because it is windy",
        maxWords: 50,
      },
    ],
  },
  {
    title: "Show and Tell",
    text: `Everyone in Tamsin's class had brought something special for Show and Tell. Kit had a shark's tooth. Asha had a medal. Tamsin had her grandmother.

“She's a person, not a thing,” whispered Kit.

Grandma Joy walked to the front. She was small, with silver hair and bright purple trainers.

“When I was young,” she began, “people told me that women could not drive buses in this town. So I took the test. The examiner looked at his watch and yawned.”

“Did you pass?” asked Asha.

“First time,” said Grandma Joy. “On my first morning, a man got on, saw me and got off again. He walked to work in the rain.” She chuckled. “The next day it rained even harder. He got on, and he stayed on. After a year, he brought me a birthday cake.”

The class was so quiet that you could hear the clock. Then Kit put up his hand.

“Please,” he said, “can I swap my shark's tooth for a grandma?”`,
    truths: [
      "Kit brought a shark's tooth.",
      "Grandma Joy wore purple trainers.",
      "Grandma Joy passed her test the first time.",
      "A man got off the bus when he saw her.",
      "Asha brought a medal.",
    ],
    errors: [
      ["Kit brought a medal.", "Asha brought the medal. Kit had a shark's tooth."],
      ["Grandma Joy drove a train.", "She drove a bus."],
      ["Grandma Joy failed her first test.", "She passed “First time”."],
      ["The man brought her flowers.", "He brought her a birthday cake."],
      ["It was sunny on her second day.", "It rained even harder than before."],
    ],
    events: [
      "Grandma Joy took the driving test.",
      "A man got off the bus again.",
      "The man stayed on the bus.",
      "The man brought a birthday cake.",
      "Kit asked for a swap.",
    ],
    words: [
      ["chuckled", "laughed quietly", "coughed into her hand", "shouted"],
      ["swap", "give one thing to get another", "clean with a wet cloth and a brush", "hide"],
      ["examiner", "the person who gives a test", "the person who mends buses", "a doctor"],
      ["harder", "more heavily", "with more difficulty", "less softly to touch"],
      ["began", "started to speak", "asked for money", "sat down"],
    ],
    clues: [
      {
        ask: "What did the examiner think of Grandma Joy before the test?",
        answer: "He did not expect much of her.",
        wrong: [
          ["He thought that she was famous.", "Would you yawn at someone famous?"],
          ["He was afraid of her.", "People do not yawn when they are afraid."],
          ["He knew that she would pass.", "Look at what he did with his watch."],
        ],
        evidence: "looked at his watch and yawned",
      },
      {
        ask: "Why did the man get off the bus on the first morning?",
        answer: "He did not trust a woman to drive.",
        wrong: [
          ["He wanted some exercise.", "He walked in the rain. What did he see just before?"],
          ["He had lost his ticket.", "The text says nothing about a ticket."],
          ["He saw that he was on the wrong bus.", "He got on the same bus the next day."],
        ],
        evidence: "saw me and got off again",
      },
      {
        ask: "How had the man changed after a year?",
        answer: "He liked and respected her.",
        wrong: [
          ["He had learned to drive a bus.", "The text does not say that."],
          ["He was still angry.", "Angry people do not bring cake."],
          ["He had forgotten her.", "He even knew her birthday."],
        ],
        evidence: "he brought me a birthday cake",
      },
      {
        ask: "What does Kit think of Tamsin's grandmother at the end?",
        answer: "She is more special than his tooth.",
        wrong: [
          [
            "She does not belong at Show and Tell.",
            "He thought so at first. What does he ask for now?",
          ],
          ["She is rude.", "He wants a grandma like her."],
          ["She is too quiet.", "The class was quiet because she was so interesting."],
        ],
        evidence: "can I swap my shark's tooth for a grandma",
      },
    ],
    tasks: [
      {
        question:
          "How does Kit change his mind in the story? Say what he thinks first and what he thinks at the end.",
        model:
          "At first he thinks that a person is not right for Show and Tell. At the end he would like to have a grandma like her.",
        criteria: [
          point("before", "What he thinks first", "Say what Kit whispers at the beginning.", {
            kind: "meaning",
            terms: [
              termOf([
                "~person/she/grandma/her/people not/isnt/shouldnt/doesnt/didnt/never/cant thing/count/belong/be/right/bring/object/allow/real/proper",
                "~not/hasnt/isnt/doesnt/didnt/shouldnt/cant person/object/grandma/thing/count/bring/fit/belong/allow/right",
                "~silly/strange/embarrassing/unhappy/doubt/sniffy/sceptical/annoyed/wrong/boring/rubbish/funny/cheat/snooty/rude/mean/unfair/laugh/moan/complain + grandma/person/bring/her/she/idea",
                "?~dull/tooth/person/thing/silly/strange/wrong/cheat/rude/mean/surprise/not/laugh/rule/first/start",
              ]),
            ],
          }),
          point("after", "What he thinks at the end", "Say what Kit asks for at the end.", {
            kind: "meaning",
            terms: [
              termOf([
                "~swap/trade/exchange/give + tooth/grandma/one",
                "~where/how/can get/find/have one/those",
                "~want/wish/like/love/fancy/get/need + grandma/one/own/borrow/like_her",
                "~love/want/like/rather have/swap/take her",
                "~grandma/she/her better/amazing/cool/best/interesting/special/good",
                "~impress/jealous/envy/hook/fascinate/amaze",
                "~his_tooth/tooth_is/tooth_was dull/nothing",
                "~not/wasnt boring",
                "~wow/cool/lucky",
                "~change/change_his mind_about",
                "~grandma/she/her beat/more_than/rather",
                "?~swap/trade/want/like/love/better/good/great/cool/wish/best/beat/end/after/later/finish",
              ]),
            ],
          }),
        ],
        wrong: termOf([
          "first/start swap/great/good/like/love",
          "end/final boring/silly/dangerous/bad/hate",
          "end not thing",
          "first/start ask/hate",
          "first/start his/tooth boring/dull",
          "~end/later/now his_tooth/the_tooth is/was better/best/nicer",
          "want/wanted go/show bus/it",
          "brought/gave/drives her/one cake/bus",
          "women/girls cant/not drive",
        ]),
        maxWords: 60,
      },
    ],
  },
  {
    title: "From Tree to Chocolate Bar",
    text: `Chocolate begins on a tree. Cacao trees grow in hot, wet countries such as Ghana and Ecuador. Their pods, which are about the size of a melon, grow straight out of the trunk. Farmers cut the pods down and scoop out the beans, which are covered in sweet white pulp.

Fresh beans taste bitter, not like chocolate at all. First they are left in heaps for about a week under banana leaves. They grow warm, and their flavour starts to change. Next they are spread out in the sun to dry. Then they are packed into sacks and shipped to factories across the world.

In the factory, the beans are roasted and their shells are blown away. What is left is ground into a thick brown paste. Sugar is added, and milk too for milk chocolate. The mixture is stirred for hours, sometimes for days, until it is silky. Finally it is poured into moulds and cooled.

It takes about forty beans, all that grow in one pod, to make a single large bar.`,
    truths: [
      "Cacao pods grow out of the trunk.",
      "Fresh cacao beans taste bitter.",
      "The beans are dried in the sun.",
      "The beans are roasted in a factory.",
      "One pod gives enough beans for one large bar.",
    ],
    errors: [
      ["Cacao trees grow in cold countries.", "They grow in hot, wet countries."],
      ["Fresh cacao beans taste of chocolate.", "They taste bitter."],
      ["The pods are as small as a pea.", "They are about the size of a melon."],
      [
        "The beans are dried under banana leaves.",
        "They grow warm under leaves, and dry in the sun.",
      ],
      ["Sugar grows inside the beans.", "Sugar is added in the factory."],
    ],
    events: [
      "Farmers cut the pods down.",
      "The beans lie in heaps under leaves.",
      "The beans dry in the sun.",
      "Ships take the beans to factories.",
      "The beans are roasted.",
      "The chocolate is poured into moulds.",
    ],
    words: [
      ["scoop", "take out with a spoon or hand", "throw away", "count one by one"],
      ["bitter", "sharp, and not sweet", "very cold", "soft"],
      ["ground", "crushed into tiny pieces", "put deep in the soil to grow", "stopped from flying"],
      ["silky", "very smooth", "very expensive", "very white"],
      ["shipped", "sent a long way", "broken up with hammers", "washed"],
    ],
    clues: [
      {
        ask: "Could a farmer in Iceland grow cacao outdoors?",
        answer: "No, it is too cold there.",
        wrong: [
          ["Yes, it rains a lot there.", "Rain is not enough. What else do the trees need?"],
          ["No, there are no factories there.", "The factories are often far from the trees."],
          ["Yes, in summer.", "A tree has to live through the winter too."],
        ],
        evidence: "grow in hot, wet countries",
      },
      {
        ask: "Why is the mixture stirred for such a long time?",
        answer: "to make it smooth",
        wrong: [
          ["to keep it warm", "The text gives another reason: “until it is …”."],
          ["to make it sweeter", "Stirring does not make things sweet."],
          ["to cool it down", "It is cooled later, in the moulds."],
        ],
        evidence: "until it is silky",
      },
      {
        ask: "What gives chocolate its taste?",
        answer: "several steps, not the fresh bean alone",
        wrong: [
          [
            "the sweet white pulp that covers the beans",
            "The pulp does not go into the chocolate.",
          ],
          ["the banana leaves", "The leaves keep the beans warm. They are not an ingredient."],
          ["the moulds", "The moulds only give it a shape."],
        ],
        evidence: "their flavour starts to change",
      },
    ],
    tasks: [
      {
        question:
          "What happens to the beans before they leave the farm? Name three things in order.",
        model:
          "First they are scooped out of the pods. Next they lie in heaps for a week. Then they dry in the sun.",
        criteria: [
          point(
            "steps",
            "Three things that happen on the farm",
            "Look at what happens before the word “shipped”.",
            {
              kind: "meaning",
              terms: [
                termOf([
                  "~scoop/take/cut/get/pull/open/pick/remove/split/chop/dig/spoon + pod/out/scoop/from_tree/off_the",
                  "~out_of_the pod",
                  "~pick/harvest/remove",
                  "?~scoop/pod/cut",
                ]),
                termOf([
                  "~put/leave/lie/pile/keep/cover/go/sit/rest/bed/sleep + heap/banana/leaf/leaves/week/warm",
                  "~heap + leaf/leaves/banana/week/warm",
                  "~under/banana leaf/leaves",
                  "~ferment/rot/age/flavour_change",
                  "~blanket/bed/pile leaf/leaves",
                  "~get warm leaf/leaves",
                  "?~heap/leaf/leaves/leafy/warm/week",
                ]),
                termOf([
                  "~suntan/tan/sunbathe",
                  "~dry/roast_in/lie/lay/laid/spread/warm/leave/put/sunbathe/bake/sit + sun/sunshine/out",
                  "~dry/sunbathe",
                  "?~sun/sunshine/tan",
                ]),
                "~put/pack/go/fill/pour/get/tie/load + sack/bag | ~sack | ~pack up/away/them | ~bagged",
              ],
            },
            3,
          ),
        ],
        wrong: termOf([
          "first sack/pack/roast/dry/sun",
          "in back_in/into pod",
          "roast",
          "in_the factory",
          "sugar/milk/mould/melt/paste",
          "wet/freezer",
        ]),
        maxWords: 60,
      },
    ],
  },
];
