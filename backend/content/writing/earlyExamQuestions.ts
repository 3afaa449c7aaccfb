import { point } from "../english/forms.ts";
import { termOf } from "../ways.ts";
import type { ExamQuestion } from "./examQuestion.ts";

/** For the primary years. */
export const EARLY_EXAM_QUESTIONS: readonly ExamQuestion[] = [
  {
    id: "toms-boots",
    band: "ks1",
    passage: `Tom looked out of the window. Big drops ran down the glass. He put on his red boots and ran to the door.

“Wait!” said Gran. She held up a yellow umbrella.

“I don't want it,” said Tom. “I want to jump in the puddles!”`,
    question: "What is the weather like? How do you know?",
    model: "It is raining. I know because there are big drops on the window.",
    guidance: "Say what you think, then find a clue in the story.",
    minWords: 6,
    good: [
      "its raining because there is water on the glass",
      "It rains. Tom puts his boots on.",
      "It is wet outside. Gran has got an umbrella for him.",
      "Rainy, I know it because he wants to jump in puddles.",
      "It's chucking it down. The window is all wet.",
      "There was rain, you can tell from his red wellies.",
    ],
    bad: [
      "It is sunny and hot because Tom wants to go out.",
      "Tom has a gran and she is very nice to him.",
      "There is no rain. It is snowing and he makes a snowman.",
    ],
    criteria: [
      point("weather", "What the weather is like", "Look at the window in the story. Is it dry?", {
        kind: "meaning",
        terms: [
          termOf([
            "~rain/rainy/wet/pour/shower/drizzle/soaking/stormy",
            "~bad/horrible weather",
            "~chuck/bucket/tip/lash/hammer/pelt it/down",
            "~not/isnt sunny/dry/nice",
          ]),
        ],
      }),
      point("clue", "A clue from the story", "Say what Tom sees, wears or wants to do.", {
        kind: "thought",
        named: 1,
        min: 1,
        isForm: true,
        terms: [
          termOf([
            "~drop/droplet",
            "~puddle",
            "~boot/welly/wellington",
            "~umbrella/brolly/raincoat",
            "~splash",
            "~water",
            "~window/glass wet",
            "?~window/jump/puddle/gran/outside",
          ]),
        ],
      }),
    ],
    wrong: "sunny/snowing/hot | it/is/its/weather dry | not/no rain",
  },
  {
    id: "two-beans",
    band: "ks1",
    passage: `Ana had two beans. She put one in a dark cupboard and one on the window sill. She gave both of them water.

After two weeks Ana looked at them. The bean on the sill was green and strong. The bean in the cupboard was thin and yellow.`,
    question: "What did the bean in the cupboard need? What happened to it without this?",
    model: "It needed light. Without light it grew thin and yellow.",
    minWords: 6,
    good: [
      "It needed the sun. It went all yellow.",
      "light because it was dark in there and it got thin",
      "The bean had no sunshine so it was weak and not green.",
      "It didnt have any light and it turned yelow.",
      "sunshine. it was thin after 2 weeks",
      "It had no light so it nearly died.",
    ],
    bad: [
      "It needed more water and it got big and strong.",
      "Ana had two beans and she liked them both very much.",
      "The bean needed a friend and then it was happy.",
    ],
    criteria: [
      point("need", "What it needed", "Think of the two places. What is missing in a cupboard?", {
        kind: "meaning",
        terms: [
          termOf([
            "~need/want/without/no/more/get/have/give/lack/see/into + light/sun/sunlight/sunshine/daylight",
            "~light/sunlight/sunshine/daylight/sun",
            "~in the/a dark",
            "~dark",
            "~bright/sunny/window/gloomy/shade/black/lamp/ray",
          ]),
        ],
      }),
      point("result", "What happened to it", "Read the last sentence again.", {
        kind: "meaning",
        terms: [
          termOf([
            "~thin/yellow/weak/pale/ill/skinny/droopy/floppy/wilt/wither/string/stringy/unhealthy/feeble/puny/limp/colour/shrivel/sad",
            "~look/get/go/end_up bad/funny/awful/worse/like",
            "~nearly/almost/slowly die",
            "~not/wasnt/didnt/isnt/couldnt green/strong/grow/healthy",
          ]),
        ],
      }),
    ],
    wrong: termOf([
      "need/want more_water/some_water/water/air/friend/the_dark",
      "got/grew/was/is/it big/strong",
      "green_and_strong because",
      "not get/have any_water/water",
    ]),
  },
  {
    id: "minas-boat",
    band: "ks2l",
    passage: `Mina had worked on the boat for three weeks. She had cut the wood, glued it and painted a golden star on its side. Now she set it on the pond.

It rocked, turned once and slid under the water.

Mina did not say a word. She stared at the bubbles until the last one was gone.`,
    question: "How does Mina feel at the end? Explain how you know.",
    model:
      "She is very disappointed, because she had worked on the boat for three weeks and it sank.",
    guidance: "Name the feeling, then prove it from the text.",
    minWords: 8,
    good: [
      "Mina is sad because her boat sank to the bottom.",
      "I think she feels upset as she doesn't speak and just looks at the bubbles.",
      "Gutted! It took her three weeks to make it and now its gone",
      "She must be heartbroken. All her hard work has gone under the water.",
      "She's really let down because it went straight to the bottom.",
      "Unhappy. She watched until there was nothing left to see and she was quiet.",
    ],
    bad: [
      "She is happy because her boat can swim and it has a golden star on it.",
      "Mina made a boat out of wood and glue and paint.",
      "sad, boat, pond, bubbles, star, wood, glue, water",
    ],
    criteria: [
      point("feeling", "What she feels", "How would you feel if this happened to your boat?", {
        kind: "meaning",
        terms: [
          termOf([
            "~sad/dissapointed/crush/shock/cry/hurt/terrible/frustrate/sorry/bad/down/tear/tearful/speechless/sick/annoyed/grief/low/blue/crestfallen/downhearted/lost",
            "~fed_up",
            "~not/isnt/no_longer/never happy/glad/pleased",
            "~let_down/lump_in/in_tears/broken_heart/heart_broke/wants_to_cry",
            "?~all that work/effort",
            "?~waste/weeks/lost/gone/bottom",
          ]),
        ],
      }),
      point("proof", "A proof from the text", "What has she lost? What does she do, or not do?", {
        kind: "thought",
        named: 1,
        min: 2,
        isForm: true,
        terms: [
          termOf([
            "~boat/it go/sink/straight under/bottom/down",
            "~boat + sink/drown/disappear/under/bottom/gone/lose",
            "~it/she sink",
            "~stare/watch + bubble/water/pond/gone",
            "~not/doesnt/didnt/never/without/cant say/speak/talk/word",
            "~three/3/long/hard/all work/week",
            "~take ages/weeks/long",
            "~work + three/hard/long/weeks/ages",
            "~silent/speechless/wordless",
            "~bottom pond",
            "?~sank/bubble/work/weeks/silent/boat",
          ]),
        ],
      }),
    ],
    wrong: "happy/proud/excited | likes watching",
  },
  {
    id: "hedgehog-holes",
    band: "ks2l",
    passage: `At night hedgehogs go for long walks. One hedgehog may walk more than a kilometre to find enough beetles and caterpillars.

In towns this is hard. Every garden has a fence, and a hedgehog cannot climb over it. But a hole as wide as your hand is long will do. Some streets have made a hole in every fence, and now hedgehogs can walk from one end to the other.`,
    question:
      "Why is it a good idea to make a small hole in a garden fence? Give two reasons or facts from the text.",
    model:
      "Hedgehogs cannot climb over a fence, so they need a hole to get through. Then they can walk far enough to find food.",
    minWords: 10,
    good: [
      "So the hedgehogs can get from garden to garden and find something to eat.",
      "Because hedgehogs can't climb and they have to go a long way for there dinner.",
      "If there is a hole they can walk through it and look for beetles all night.",
      "Hedgehogs need lots of bugs. They get stuck when there's a fence in the way.",
      "They can't get over a fence and they need to hunt for beetles.",
      "Then a hedgehog can visit lots of gardens and fill its tummy with insects.",
    ],
    bad: [
      "So that hedgehogs stay out of the garden and do not eat the flowers.",
      "A garden is nice and you can play football in it with your friends.",
      "hedgehogs, fence, hole, garden, beetles, walk, climb, food",
    ],
    criteria: [
      point("through", "What the hole is for", "What can a hedgehog not do with a fence?", {
        kind: "meaning",
        terms: [
          termOf([
            "~hedgehog/they/it/animals get/go/walk/pass/fit/come/move/squeeze/crawl/travel/run/wander through/across/between/from/in/into/out/under/around/next/to/over",
            "~motorway/doorway/front_door",
            "~way/path/road/shortcut/tunnel/bridge through/in/out/from/to/for",
            "~visit/reach/enter/explore garden/other/next/street/neighbour",
            "~cannot/cant/not/unable/bad/rubbish/hopeless/never + climb/jump/over/cross",
            "~fence/it stop/block/keep/in_the_way + them/hedgehog/they/animals",
            "~separate/cut_off/stuck/trap/block/locked/prison/prisoner/door/doorway/gate",
            "?~through/hole/pass/climb/garden/travel/miles/fence/door",
          ]),
        ],
      }),
      point("food", "What they look for", "Why do hedgehogs go for such long walks?", {
        kind: "meaning",
        terms: [
          termOf([
            "~find/look/need/enough/search/hunt/eat/more/catch/reach/fill + food/beetle/caterpillar/bug/insect/dinner/slug/worm/snack/tea",
            "~hungry/tummy/feed/fridge/hunting/grub/restaurant/shopping",
            "~eat",
            "~food",
            "~walk/go/travel far/long/miles/kilometre/kilometer",
            "?~far/long/kilometre/walk/miles/next_door/dinner/night",
          ]),
        ],
      }),
    ],
    wrong: termOf([
      "so/hole/because_it/hedgehogs/they keep/stay out/away",
      "beetles/caterpillars/slugs/insects get_out/escape/are_safe",
      "safe_from_the hedgehog",
      "hole/to stop hedgehogs coming/eating/getting",
      "so/then/hole cant/not get_in/come_in",
      "eat flowers/plants",
      "let rain/water",
    ]),
  },
  {
    id: "wind-and-sun",
    band: "ks2l",
    passage: `The wind and the sun had a quarrel. “I am stronger,” said the wind. “Do you see that man? I will make him take off his coat.”

The wind blew as hard as it could. The man shivered and held his coat more tightly. The wind blew harder still. The man did up every button.

Then it was the sun's turn. It smiled down, gently and warmly. The man wiped his forehead. Before long he took off his coat and sat down in the grass.`,
    question: "Why did the sun win? What can we learn from the story?",
    model:
      "The sun made the man so warm that he took off his coat. We can learn that being gentle works better than force.",
    guidance: "Answer both questions.",
    minWords: 12,
    good: [
      "The man got too hot so he took his coat off. It shows that you should be kind and not use force.",
      "Because it was warm the man didn't need his coat any more. The lesson is that being gentle is better than being rough.",
      "the sun won because it made him hot. you get more by being nice than by pushing people",
      "He was boiling so off came the coat. It teaches you that kindness is stronger than shouting.",
      "The man felt too warm in his coat. If you want something from someone, ask them nicely and don't push.",
      "It got so hot that he had to. The moral is that kindness works.",
    ],
    bad: [
      "The sun won because it blew harder than the wind. We can learn that the strongest always wins.",
      "The wind and the sun had a quarrel and a man was there with a coat on.",
      "The man was cold, so he put on his coat. We learn that winter is a bad time to go for a walk.",
    ],
    criteria: [
      point("why", "Why the sun won", "What did the man feel when the sun shone?", {
        kind: "meaning",
        terms: [
          termOf([
            "~sun/it/man/him/he hot/boil/sweat/sweaty/heat",
            "~hot/heat/warmth + coat/take/man/him/get",
            "~warm/toasty",
            "~because/by/it/sun/was/were/use warmth/gentle/gently/kind/nice/soft/smile/friendly/patient",
            "~sweat/melt/boil/cook/bake/roast",
          ]),
        ],
      }),
      point("lesson", "What the story teaches", "The wind was rough. What was the sun like?", {
        kind: "meaning",
        terms: [
          termOf([
            "~gentle/gentleness/warmth/smile/kind/kindness/nice/calm/friendly/soft/patient/patience/polite/love + better/best/strong/more/work/than/win/further/should/be/help/get/people/always/try/first/do_the_trick/did_the_trick",
            "~not/dont/never/without/instead use/force/rough/bully/violence/push/shout/bossy/angry",
            "~persuade/persuasion/encourage better/not/than/instead",
            "~force/shout/bully + not/never/doesnt/dont/worse",
            "?~gentle/kind/nice/friendly/patient/calm/learn/lesson",
          ]),
        ],
      }),
    ],
    wrong:
      "sun blew | man/he cold | strongest always/one wins | bigger_than | take/wear coat when_its",
  },
  {
    id: "night-train",
    band: "ks2u",
    passage: `The old night train woke with a groan. It coughed twice, blinked its one yellow eye and crawled out of the station. Up in the hills it panted. Down in the valley it hummed to itself. And when the sea came into sight, it gave a long, happy shout.`,
    question:
      "How does the writer make the train seem alive? Use a quotation from the text and explain it.",
    model:
      "The writer says that the train “coughed twice”. Only people and animals cough, so the train sounds like an old man who is getting up.",
    guidance: "Copy a few words, put them in quotation marks and say what they make you think of.",
    minWords: 10,
    good: [
      'It says the train "panted". That is what a dog does when it is tired so it sounds like an animal.',
      "The writer uses personification, for example “gave a long, happy shout”, because trains can't shout but people can.",
      "“blinked its one yellow eye” makes the lamp sound like the eye of a monster.",
      'When the train "woke with a groan" it feels like a real person who doesn\'t want to get out of bed.',
      "“coughed twice” makes me picture an old man with a cold.",
      'It says it "hummed to itself". I do that when I\'m happy, so the train has feelings as well.',
    ],
    bad: [
      "The train is old and it goes from the station up the hills and down to the sea in one night.",
      "The train has a yellow lamp and it is late because the driver overslept that morning.",
      "The train is alive because it goes fast.",
      "train, groan, coughed, yellow, eye, crawled, panted, hummed, shout",
    ],
    wrong: "because it leaves/left | need new | is_old and_it/wheels",
    criteria: [
      point(
        "quotation",
        "Words from the text in quotation marks",
        "Copy a few words that show this, and put quotation marks around them.",
        {
          kind: "quoted",
          of: "wake/groan/cough/blink/eye/crawl/pant/hum/shout/happy",
          isNeeded: true,
        },
      ),
      point(
        "alive",
        "What the words make the train seem like",
        "Who or what does such things: a machine, or somebody alive?",
        {
          kind: "thought",
          terms: ["~people/person/animal/alive/creature"],
          min: 1,
          isNeeded: true,
        },
      ),
    ],
  },
  {
    id: "school-pond",
    band: "ks2u",
    passage: `Dear Mr Hale,
Please do not fill in the school pond. Frogs and dragonflies live there, and our class counts them every spring. It is the only quiet place in the playground.
Ines, Year 5

Dear Ines,
I like frogs too. But last summer a small boy fell into the pond. In hot weather it smells. And where the pond is, there would be room for a climbing frame.
Mr Hale, head teacher`,
    question: "Give one reason for keeping the pond and one reason against it.",
    model:
      "The pond should stay because frogs and dragonflies live there. On the other hand a small boy fell in, so it is dangerous.",
    guidance: "Make clear which reason is for the pond and which is against it.",
    minWords: 10,
    good: [
      "For: animals live in it and they would lose their home. Against: little kids could fall in and get hurt.",
      "You should keep it because it is somewhere quiet to go. But it stinks when it's hot.",
      "One reason to keep it is that the children learn about nature. One reason not to is that they could have a climbing frame instead.",
      "The frogs need it. However, it isn't safe for small children.",
      "If they fill it in the dragonflies will have nowhere to live. But somebody could drown in it.",
      "It's good for learning about animals, but it takes up a lot of space.",
    ],
    bad: [
      "Ines is in Year 5 and Mr Hale is her head teacher. They write letters to each other about school.",
      "The pond should go because the frogs are dangerous, and it should stay because it smells so good in summer.",
      "I once went to a lake with my cousins and we had a picnic with sandwiches and crisps and lemonade.",
    ],
    criteria: [
      point("for", "A reason to keep the pond", "What would Ines and her class lose?", {
        kind: "meaning",
        terms: [
          termOf([
            "~frog/dragonfly/dragonflies/animal/wildlife/nature/creature/insect/habitat + live/home/count/need/die/homeless/lose/see/watch/there/learn/place/nowhere/go/save/keep/protect",
            "~quiet/peaceful/relax/chill + place/only/sit/there/go/playground/spot",
            "~learn/count/science/relax + pond/frog/it/nature/there",
            "?~frog/dragonfly/wildlife/animal/quiet/peaceful/nature/count",
          ]),
        ],
      }),
      point("against", "A reason against it", "What worries Mr Hale?", {
        kind: "meaning",
        terms: [
          termOf([
            "~fall/drown/danger/accident/hurt/slip + in/child/boy/it/someone/you/small/pond",
            "~smell/stink/pong/smelly/stinky/whiff",
            "~climbing_frame/climb/space/room/playground_for/swings/slide",
            "~more/somewhere/new play",
            "~not/isnt safe",
            "?~fall/drown/danger/smell/climb/room",
          ]),
        ],
      }),
    ],
    wrong: termOf([
      "for be/there/it/climb/room/space/smell climbing/smell/fell",
      "for smells/smell",
      "against frogs/dragonflies/quiet/it/is quiet/live/there",
      "against frogs/frog",
      "frogs are/is dangerous",
      "hates frogs/it/nature",
      "smells good/so/nice",
      "year 5",
      "head teacher",
    ]),
  },
  {
    id: "shackleton",
    band: "ks2u",
    passage: `In 1915 the ship Endurance was crushed by the ice near Antarctica. Ernest Shackleton and his 27 men were alone, a thousand kilometres from help.

Shackleton told them to leave everything heavy behind. He threw his own gold coins into the snow. But he kept a banjo, because songs would keep the men cheerful. When one of them lost his mittens, Shackleton gave him his own.

At last he and five others crossed the stormiest sea in the world in a small open boat to fetch help. Every one of his men came home.`,
    question: "What kind of leader was Shackleton? Give an example from the text to prove it.",
    model:
      "He was a caring leader. When one of the men had lost his mittens, Shackleton gave him his own.",
    guidance: "Choose one word for him, then prove it with something he did.",
    minWords: 12,
    good: [
      "I think he was brave because he went across a stormy sea in a little boat to get help.",
      "Shackleton was kind and he cared about the others, for example he gave away his gloves.",
      "He was a good leader who thought of his team. He let them keep the banjo so that they could sing.",
      "Selfless. He threw away his own money first, so the men knew that he was being fair.",
      "He always put the others first, like when he gave a man his mittens.",
      "A generous one, because he let somebody else have his warm gloves in the freezing cold.",
      "He was kind because he gave his mittens away.",
    ],
    bad: [
      "He was selfish because he kept all the gold for himself and left his men behind in the snow.",
      "In 1915 the ship was crushed by the ice and it was very cold there for all of them.",
      "My favourite leader is my football coach. He has a whistle and he shouts at us when we lose.",
    ],
    criteria: [
      point("quality", "A word that fits him", "Was he selfish or did he think of others?", {
        kind: "meaning",
        terms: [
          termOf([
            "~brave/kind/kindness/care/fair/wise/determined/strong/responsible/loyal/inspiring/sensible/love/helpful/tough/calm/positive/amazing/supportive/modest/humble/devoted/optimistic/cheerful/resourceful/protective/hero/human",
            "~look_after",
            "~cheerful",
            "~never/not/didnt give_up/abandon/lose_hope/leave",
            "~people/men matter/meant/important/before/everything",
            "~put/think/look/care of/about/after/first his/others/men/team/crew/everyone",
            "~others/men/team/crew first",
            "~follow/trust him/anywhere",
            "~rather cold/himself/himself_than",
            "~good/great/best/put/rather & mitten/glove/banjo/song/boat/home/help/gold/money",
            "?~best/nice/sort/kind/good/great/rather/like/somebody/someone/who/make_sure/cool/panic/plan/boss/dad/for_you/never",
          ]),
        ],
      }),
      point("example", "Something he did", "Find one thing that he did for his men.", {
        kind: "meaning",

        terms: [
          termOf([
            "~give/lend/share/let + mitten/glove",
            "~mitten/glove + own/man/cold/someone/away",
            "~keep/bring/take/save/play/know + banjo/song/sing/music",
            "~banjo/song/sing-song + cheer/happy/miserable/sing/spirit/men",
            "~throw/leave/drop/bin/go + coin/gold/money/heavy",
            "~27/twenty_seven/every/all home/got_home/survive/back",
            "~banjo + stay/keep/laugh",
            "~cross/sail/row/go/take/brave/through + hurricane/sea/boat/ocean/storm",
            "~fetch/get/bring/find/look/went + help/rescue",
            "~all/every/everyone/whole/men/crew + home/safe/alive/survive/rescue",
            "?~mitten/glove/banjo/boat/gold/home/help",
          ]),
        ],
      }),
    ],
    wrong: termOf([
      "selfish/greedy/coward/cruel",
      "he/leader lazy/careless/bad/rich/musical",
      "lazy/careless/bad/rich leader",
      "left men/them behind",
      "kept gold/coins/money",
    ]),
  },
];
