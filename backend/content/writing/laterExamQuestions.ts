import { point } from "../english/forms.ts";
import { termOf } from "../ways.ts";
import type { ExamQuestion } from "./examQuestion.ts";

const quotation = (detect: object) =>
  point(
    "quotation",
    "A short quotation",
    "Copy a few words that prove your point, and put them in quotation marks.",
    { kind: "quoted", ...detect },
  );

const QUOTATION = quotation({ isForm: true });

/** It holds one of these words of the text: a quotation from elsewhere shows nothing. */
const quotationOf = (of: string) => quotation({ of, isNeeded: true });

/** For the secondary years. */
export const LATER_EXAM_QUESTIONS: readonly ExamQuestion[] = [
  {
    id: "spice-market",
    band: "ks3",
    passage: `The market hit me like a wave. Hammers clanged, kettles hissed, a parrot screamed prices at nobody. Colours shouted from every stall: turmeric, lime, a red that hurt the eyes. Somebody's elbow, somebody's basket, somebody's goat. I held on to my grandmother's sleeve and let myself be carried.`,
    question:
      "How does the writer use language to show that the market is overwhelming? Quote from the text, name what the writer does and explain its effect.",
    model:
      "The writer uses the simile “like a wave”. It suggests that the noise and the people crash over the narrator, who cannot stand up against them.",
    guidance: "One quotation, explained well, is worth more than three that are only copied.",
    minWords: 20,
    maxWords: 150,
    good: [
      "The simile “hit me like a wave” shows how powerful the market is, because a wave can knock you over and you can't fight it.",
      'The writer uses onomatopoeia such as "clanged" and "hissed". This makes the reader hear how loud it is from all sides at once.',
      "There is a list: “Somebody's elbow, somebody's basket, somebody's goat”. It makes it feel crowded, as if there was no room to breathe.",
      'Personification is used in "Colours shouted". Colours can\'t shout, so it tells us they are so bright that it is too much for her.',
      "The verbs “clanged” and “screamed” are very loud, so we feel as if we were in the middle of the noise.",
      'Calling the red one "that hurt the eyes" is an exaggeration. It tells us that the place is almost painful.',
    ],
    bad: [
      "The market is in another country and you can buy turmeric and limes and many other things there with your grandmother.",
      "The writer makes the market sound calm and quiet and empty, so that the reader wants to fall asleep there in the sun.",
      "simile, metaphor, personification, list, onomatopoeia, alliteration, adjective, verb, noun, effect, reader, quotation, market, wave, language, technique",
    ],
    criteria: [
      quotationOf("wave/hit/clang/hiss/scream/hurt/somebody/carry/sleeve"),
      point("method", "What the writer does", "Name it: a comparison, a list, a strong verb …", {
        kind: "meaning",
        terms: [
          "~simile/metaphor/personification/personify/onomatopoeia/list/repetition/repeat/verb/adjective/comparison/compare/alliteration/imagery/sense/hyperbole/exaggerate/exaggeration/triple/word",
        ],
        isOwn: true,
        isForm: true,
      }),
      point("effect", "The effect on the narrator or the reader", "What does it make you feel?", {
        kind: "thought",
        isNeeded: true,
      }),
    ],
    wrong: "market/is_a/its_a/place/seem calm/quiet/empty",
  },
  {
    id: "grandads-van",
    band: "ks3",
    passage: `“Drop me at the corner,” said Leon. “Please.” The van had a rubber duck on its roof and GRANDAD'S DUCKS & DRAKES along both sides. Leon slid down in his seat until only his hair could be seen.

At four o'clock it was pouring. The bus had not come. Thirty of them stood under one small roof, and the road had turned into a river. Then, round the bend, came a rubber duck.

“Room for eight!” shouted Grandad. “Ten, if you breathe in!”

Leon was the first to step forward. “That's my grandad,” he said, to nobody and to everyone. And he sat in front, very straight, right under the duck.`,
    question:
      "How do Leon's feelings about his grandfather change? Support your answer with a quotation.",
    model:
      "At first Leon is embarrassed and slides “down in his seat” so that nobody sees him. In the end he is proud: he sits “very straight” and tells everyone who it is.",
    guidance: "Say what he feels at the start, what he feels at the end, and prove one of them.",
    minWords: 20,
    maxWords: 150,
    good: [
      'In the morning he is ashamed of the silly van. After his grandad saves them from the rain he is proud and says "That\'s my grandad".',
      "To begin with Leon doesn't want to be seen with him and asks to be dropped “at the corner”. Later he's really grateful and glad that he came.",
      'Leon was embarrassed at the beginning, he "slid down in his seat". By the end he wants everybody to know that they belong together.',
      'First he hides because the duck is embarrasing. Then he sits "very straight" which shows he is proud of him.',
      "He starts off wishing nobody knew him, but when it pours he is happy to see him. He even says “That's my grandad” in front of everyone.",
      'At the start Leon thinks the van is embarrassing. But at the end he sits "right under the duck" because he\'s not ashamed any longer.',
    ],
    bad: [
      "Leon is proud of the van in the morning, and at the end he is so ashamed that he walks home alone through the rain.",
      "Leon has a grandfather with a van and it rains and the bus is late and then they all go home together for tea.",
      "I like ducks because they are yellow, and my own grandfather has a car that is much faster than any van on our street.",
    ],
    criteria: [
      point("first", "What he feels at first", "Why does he want to get out at the corner?", {
        kind: "meaning",
        terms: [
          termOf([
            "~worry/laugh/joke/looking_cool/invisible/embarrass/blush/red/uncomfortable/awkward/cringe/pretend/shy/disgrace",
            "~hide/slide/duck/sink seat/down/so/nobody/from/himself",
            "~not/doesnt/didnt/dont/nobody/noone/no/never/rather/without want/like/see/know/spot/catch/recognise/friends/walk",
            "~think/find van/duck/it/him/grandad silly/embarrassing/uncool",
            "~wish/hate + van/grandad/him/away/somewhere",
            "?~embarrass/hide/seat/nobody/corner/first/morning/start",
          ]),
        ],
      }),
      point("last", "What he feels in the end", "Where does he sit, and what does he say?", {
        kind: "meaning",
        terms: [
          termOf([
            "~proud/grateful/thankful/glad/appreciate/admire/respect/relieve/relief/thank/show_off/boast/honoured/king/prince/chuffed",
            "~not/no/isnt/stop ashamed/mind/longer/more/care/hide",
            "~everyone/everybody/all/whole_world/tell + know/hear/grandad/see/is/his",
            "~my_grandad",
            "~first_to step",
            "see/realise who/what/how",
            "~lucky/brag/boast/the_world/world_to_see",
            "~happy/love/save/hero + grandad/him/van/sit/be/seen/them/day",
            "?~proud/happy/straight/end/front/love/hero/later/now/finally/home/afternoon",
          ]),
        ],
      }),
      QUOTATION,
    ],
    wrong: termOf([
      "proud/happy at/in first/morning/start",
      "in_the_morning/at_first/at_the_start he/leon is/was/feels/felt proud/happy",
      "not/doesnt like his_grandad/grandad",
      "end ashamed/embarrassed",
      "proud_of_his hair/seat",
      "rains/then embarrassed",
    ]),
  },
  {
    id: "mill-town",
    band: "ks3",
    passage: `When the mill closed in 1981, the whistle stopped. For ninety years it had told the town when to get up. My mother still woke at six, with nowhere to go.

The baker was the first to leave. Nobody had money for cakes. Then the cinema shut, and the young people took the bus to the city and did not come back. In our street every second window was dark.

It took twenty years. Then a painter rented one floor of the mill, because it was cheap and full of light. Today there are sixty workshops in it, a café, and a queue for the baker's bread.`,
    question:
      "Explain two ways in which the town suffered when the mill closed, and one way in which it has recovered.",
    model:
      "People lost their work, so they had no money for the shops, which closed. Young people moved to the city. Today there are workshops in the old mill and the town is busy again.",
    minWords: 15,
    maxWords: 150,
    good: [
      "The shops had to shut as nobody could afford anything, and the young ones moved away. Now artists work in the mill and there's a café.",
      "There were no jobs any more. Lots of houses were empty because families left. These days people queue for bread again.",
      "Firstly, people were unemployed. Secondly, the cinema closed so there was nothing to do. It has got better since painters and other makers rented the building.",
      "People became poor and the town got emptier and emptier. But today the old factory is full of workshops.",
      "Everyone lost their jobs and the shops went out of business. But now there are studios for artists in the mill.",
      "Young people went off to the city, and nobody had any cash for cakes. Nowadays the bakery is busy again.",
    ],
    bad: [
      "The town became rich when the mill closed, and everybody bought cakes. Today it is poor and there is nobody left in it.",
      "The mill had a whistle and it was ninety years old, and the mother of the writer was always awake at six in the morning.",
      "In my town there is a swimming pool with two slides, and on Saturdays we go there with the whole family and eat chips.",
    ],
    criteria: [
      point(
        "suffered",
        "Two ways in which it suffered",
        "Think of work and money, of the shops, and of who went away.",
        {
          kind: "meaning",
          terms: [
            termOf([
              "~@no + work/job/wage/income/money/pay",
              "~work/job/wage/money + go/gone/out/nowhere/less/few/vanish/disappear",
              "~poorer",
              "~unemployed/unemployment/out_of_work/poverty/poor",
              "~earn/pay/wages/income/money less/nothing/nobody/stop/lost",
              "~couldnt/cant/not afford",
            ]),
            termOf([
              "~shop/baker/bakery/cinema/business + close/shut/leave/go/bankrupt/down/left/away",
              "~nobody/no/couldnt/nowhere buy/spend/cinema/film/cake",
            ]),
            termOf([
              "~young/family/people/everyone/kid/teenager leave/left/move/go/away/off/clear_off/city",
              "~empty/emptier/deserted/ghost_town/ghost/dark + town/street/became/place/half/like",
              "~leave/left/move city/town/elsewhere",
              "~ghost_town/deserted/abandoned",
              "~population + fall/shrink/drop/went_down/smaller",
            ]),
            "~empty/abandoned/dark + house/window/home",
          ],
        },
        2,
      ),
      point("recovered", "One way in which it has recovered", "What is in the mill today?", {
        kind: "meaning",
        terms: [
          termOf([
            "~business/company/workshop/artist/painter/coffee/café/cafe/studio/craftspeople/maker + open/mill/rent/now/new/there/come/move/today/in/sixty/start/old/has/have/are",
            "~queue/line + bread/baker/bakery/again/for",
            "~now/today/nowadays/again/days + work/busy/bakery/baker/lively/alive/job/café/workshop/queue/up",
            "~people/baker/life/shops + came/back/again/returned",
            "~mill/it full/used/busy/reopen/again/new",
            "~creative/artists/tourist/visitors",
          ]),
        ],
      }),
    ],
    wrong: termOf([
      "became/got/was rich",
      "today/now poor/empty",
      "recover/better young/people left/leave/bus/city",
      "mill loud/noisy",
    ]),
  },
  {
    id: "time-in-jars",
    band: "ks4",
    passage: `My grandmother kept time in jars:
June in the plums, the frost in leeks,
a whole September, dark as tar,
that shone on toast for fifteen weeks.

We ate the last one in the spring
she did not plant. The lid came free
with one small sigh. And everything
that summer was came back to me.`,
    question:
      "How does the poet present memory in this poem? Refer closely to the language, and say what the poem suggests about the grandmother.",
    model:
      "The metaphor “kept time in jars” presents memories as something that can be preserved like fruit. The spring “she did not plant” suggests that the grandmother has died, so the last jar brings her back for a moment.",
    guidance: "A quotation, the method, what it says about memory, and what has happened.",
    minWords: 25,
    maxWords: 200,
    good: [
      'The poet uses a metaphor, "kept time in jars", to say that the food stores the past. When the jar is opened all the memories come back. The grandmother has probably died because she "did not plant" that year.',
      "Memory is shown as something you can taste. The lid opens “with one small sigh”, which is personification and sounds like the grandma's last breath. She's dead but the jam keeps her alive.",
      "By using the image of “June in the plums” the poet suggests that a whole month is saved inside the fruit. At the end we find out that she has passed away, and eating it lets the speaker remember her.",
      'The simile "dark as tar" makes the jam look rich and heavy like an old memory that sticks to you. The speaker misses the grandmother, who is gone by the spring.',
      'The metaphor of keeping "time in jars" tells us that food can hold on to the past. When they open the last jar it\'s like the grandmother comes back, although she died before the spring.',
      "Memory is like a taste. The poet personifies the jar with “one small sigh” and then summer floods back. It's sad because the grandma isn't there any more.",
    ],
    bad: [
      "The poem is about a grandmother who makes jam and then the family eats it on toast for fifteen weeks until there is none left and they have to go to the shop and buy another jar there.",
      "The grandmother is alive and well and she hates the summer, and the poem shows that memories are worthless and that it is best to throw old food away as quickly as you can before it smells.",
      "Memory, metaphor, simile, personification, jars, plums, leeks, tar, toast, spring, lid, sigh, summer, grandmother, death, loss, time, rhyme, stanza, poet, language, effect, reader, suggests, image, theme, tone, mood, past, quote, line.",
    ],
    criteria: [
      QUOTATION,
      point("method", "The poet's method", "Name what the poet does with these words.", {
        kind: "meaning",
        terms: [
          termOf([
            "~metaphor/metaphorical/simile/personification/personifies/image/imagery/symbol/symbolises/symbolizes/symbolism/comparison/rhyme/enjambment/senses/sibilance",
            "~memory/time/past/summer/month/jar as_if/as_though/like",
          ]),
        ],
        isOwn: true,
        isForm: true,
      }),
      point("memory", "What it says about memory", "What does the jar keep besides fruit?", {
        kind: "meaning",
        isOwn: true,
        terms: [
          termOf([
            "~save/keep/store day",
            "~memory/past/time/month/summer/remember/moment + taste/flavour/flavor/food/jam/flood/come/preserve/store/keep/save/back/return/alive/stick/hold/bottle/capture/eat/bite/touch/inside/jar/fresh/fruit/stay/trapped/sealed/lid/open/physical/object/real/strong/sudden",
            "~remember/memory like/as/is taste/food/jam/fruit/treasure/photo",
            "~past/september/summer not/isnt gone",
            "~past/it on_the_shelf/stored",
            "~taste/smell/jam/food/jar/fruit + remind/bring_back/remember/back/memory",
            "~time_machine/time_travel",
            "?~memory/remember/past",
          ]),
        ],
      }),
      point("loss", "What has happened to the grandmother", "Why did she not plant that spring?", {
        kind: "meaning",
        terms: [
          termOf([
            "~die/dead/death/passed/heaven/buried/loss/grief/grieve/mourn/absence/absent/funeral/passed_away/no_longer/passed_on",
            "~last_breath/last_time/last_one/let_go/spirit/ghost/empty_chair/chair_empty/chair/say_bye/goodbye/saying_bye",
            "~miss/lose/gone + her/woman/person/grandmother/she/speaker/he/someone",
            "~not/isnt/wasnt/couldnt + there/alive/around/here/with/plant/any_more/anymore",
            "?~sad/gone/lost/ill/miss/end/nobody/lump/tear",
          ]),
        ],
        isOwn: true,
      }),
    ],
    wrong: termOf([
      "boil_it/boil_the/close_the_lid/clean_jars",
      "memories are worthless/lose/lost_when",
      "memory something you_lose/lose",
      "grandmother/she alive/is and well",
      "throw away",
      "forgotten what_time/time",
      "grandmother/she forgot everything/it",
      "good_at making",
    ]),
  },
  {
    id: "the-ring",
    band: "ks4",
    passage: `I did not take the ring. Let me say that first, since everybody else will say it last. I was never in the blue room. When I was in the blue room, the drawer was already open, and I only closed it to be tidy. I am a tidy person. Ask anyone. Do not ask Clara.

As for the mud on the carpet, I had changed my shoes by then.`,
    question:
      "“The narrator cannot be trusted.” How far do you agree? Support your view with evidence from the text.",
    model:
      "I agree. The narrator says “I was never in the blue room” and in the next sentence admits to having been there. “Do not ask Clara” suggests that Clara knows the truth and that there is something to hide.",
    guidance: "Give your view, quote the text, and explain what gives the narrator away.",
    minWords: 20,
    maxWords: 200,
    good: [
      'I completely agree because the narrator contradicts himself. He says "I was never in the blue room" but then he tells us what he did when he was there.',
      "The narrator is clearly lying. They claim to be innocent, yet they mention “the mud on the carpet” although nobody had asked about it. That makes them sound guilty.",
      'I agree to a large extent. "Do not ask Clara" tells us that Clara must know something. A person with nothing to hide would not mind who you talk to.',
      "You can't believe a word of it. One moment the speaker was “never” in the room, and the next moment “the drawer was already open”. The story keeps changing.",
      "I agree, since he says “I was never in the blue room” and straight after that he was in it. He keeps slipping up.",
      'Yes, I fully agree with this. "Do not ask Clara" sounds like he\'s scared of what she would say, so he must be covering something up.',
    ],
    bad: [
      "The narrator is a tidy person who likes blue rooms and clean carpets and who has a friend called Clara with a very pretty ring that she got from her mother for her birthday.",
      "I disagree because the narrator always tells the truth and nothing in the story is strange. The police should arrest the carpet and the drawer, since both of them were in the room all the time.",
      "Trust is important in a friendship. If I tell my best friend a secret, then I want her to keep it, and she wants me to do the same for her whenever she tells me one.",
    ],
    criteria: [
      quotationOf(
        "never/was/did_not/first/last/clara/drawer/close/only/mud/shoe/change/by_then/tidy",
      ),
      point(
        "gives-away",
        "What gives the narrator away",
        "Compare two sentences that cannot both be true, or find something that nobody had asked.",
        {
          kind: "thought",
          terms: ["~first/once & then/next/later/straight_after/but/yet"],
          min: 2,
          isNeeded: true,
        },
        1,
      ),
      point("view", "Your view, with a reason", "Say how far you agree, and why.", {
        kind: "meaning",
        terms: [
          "~agree/yes/no/disagree/believe/trust/true/clear/extent/opinion/convinced/doubt/partly/sure/cant/wouldnt/would/must/obvious/lying/guilty",
        ],
        isForm: true,
      }),
    ],
    wrong: termOf([
      "always tells truth",
      "nothing strange",
      "clara cant/cannot/not trusted",
      "clara was/is lying/guilty",
      "evidence/is which_supports",
      "narrator is person/the_person",
    ]),
  },
  {
    id: "last-library",
    band: "ks4",
    passage: `Friends, look at this door. Behind it my father learned to read at the age of forty. Behind it your daughter found the book that made her want to be a doctor. And on Friday the council will lock it.

They say that we cannot afford a library. Can we afford to be without one? It is warm. It is free. It is ours. Sign the list tonight, and let them try to turn the key with four thousand names in their way.`,
    question:
      "How does the speaker persuade the listeners to save the library? Write about two methods, with a quotation and the effect of each.",
    model:
      "The speaker asks a rhetorical question, “Can we afford to be without one?”, which makes the listeners doubt the council's reason. The rule of three in “It is warm. It is free. It is ours.” is easy to remember and makes them feel that the library belongs to them.",
    guidance: "Two methods. For each: name it, quote it, and say what it does to the listeners.",
    minWords: 25,
    maxWords: 220,
    good: [
      'The speaker uses a rhetorical question ("Can we afford to be without one?") which makes people think about it. She also tells a personal story about her father, and this makes the audience feel sympathy.',
      "Firstly there's repetition: “It is warm. It is free. It is ours.” It sticks in your head. Secondly the word “your” speaks directly to the listeners, so they feel involved.",
      'The anecdote about the father who "learned to read at the age of forty" is emotional and makes you care. The number "four thousand names" is a statistic that makes them feel strong together.',
      "By calling them “Friends” the speaker uses direct address and makes everyone feel part of a group. The short sentences in a triple, “It is free”, sound strong and convince people to sign.",
      "She starts with “Friends”, which is direct address and makes them feel close to her. Then she asks a rhetorical question so that they have to think for themselves.",
      "There's a group of three, “It is warm. It is free. It is ours.”, and it makes the library sound perfect. The story about her father touches people's hearts.",
    ],
    bad: [
      "The library has a door and a key and a list, and the council wants to lock it on Friday because there is no money left for it, and the father of the speaker was forty years old.",
      "The speaker wants the listeners to close the library at once, because books are old and dusty and nobody has read one for years. That is why she shouts at them and then goes home to sleep.",
      "Rhetorical question, repetition, triple, statistic, anecdote, emotive language, direct address, alliteration, simile, metaphor, effect, audience, persuade, speaker, library, council, quotation, friends, father, daughter, doctor, names, key, door, list, warm, free, ours, sign, Friday.",
    ],
    criteria: [
      point(
        "methods",
        "Two methods",
        "Look for a question that wants no answer, a story from life, a group of three, or “you”.",
        {
          kind: "meaning",
          isOwn: true,
          terms: [
            "~rhetorical/question/ask",
            termOf([
              "~repetition/repeat/triple/tricolon/triplet/listing/anaphora",
              "~rule/group/power/list of_three/three",
              "~three short/tiny/thing/sentence/time/word/it/phrase",
              "~again_and_again",
            ]),
            termOf([
              "~anecdote/personal/example/experience/a_story",
              "~story/talk/tell/start + father/daughter/family/personal/real/man/people/about/child",
            ]),
            termOf([
              "~direct/address/pronoun/inclusive/word your/you/friend/we/our/us",
              "~direct_address/directly",
              "~pronoun/inclusive",
              "~call + friend/them",
            ]),
            "~statistic/number/figure/fact/thousand/forty",
            "~emotive/imperative/command/order/metaphor/imagery/contrast/comparison/sign_the | ~short/tiny/simple sentence",
          ],

          isForm: true,
        },
        2,
      ),
      quotationOf("warm/free/ours/afford/father/daughter/friend/sign/names/learn/tonight/door"),
      point("effect", "The effect on the listeners", "What do they think, feel or do?", {
        kind: "thought",
        min: 2,
        isNeeded: true,
      }),
    ],
    wrong: termOf([
      "wants listeners/them/people close/lock",
      "nobody read",
      "too_expensive",
      "persuaded/persuasive because_they/because_it",
    ]),
  },
];
